/*
 * Draws the covers of the activities in the plan and checks them as text and as pixels. The text
 * must hold no value that failed to resolve, and the clip paths of halves must carry the
 * activity's id. The last test renders covers at 128 by 80 and compares the badge's place with a
 * page worked out from the covers themselves.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { NURSERY_ACTIVITIES, nurseryActivity } from '../content/nursery/plan';
import { nurseryCoverSvg } from './covers';

const cover = (id: string) => nurseryCoverSvg(nurseryActivity(id)!);

test('every activity has a whole cover of its own set-up', () => {
  for (const activity of NURSERY_ACTIVITIES) expect(nurseryCoverSvg(activity), activity.id).not.toMatch(/undefined|NaN|Infinity/);
  expect(() => nurseryCoverSvg({ ...NURSERY_ACTIVITIES[0]!, kind: 'juggle' } as never)).toThrow('Missing activity cover: juggle');
});

test('halves on one screen are cut by their own windows', () => {
  const windows = (id: string) => [...cover(id).matchAll(/clipPath id="([^"]+)"/g)].map((match) => match[1]);
  expect(windows('n3-1-uvi-halves')).toEqual(['half-n3-1-uvi-halves-l', 'half-n3-1-uvi-halves-r']);
});

test('nothing but the page lies under the badge of a finished card', async () => {
  const badge = { left: 50, top: 6, width: 70, height: 19 };
  // A road and the sea are pages of their own.
  const covers = NURSERY_ACTIVITIES.filter(({ config }) => !('shape' in config) || !['road', 'wave'].includes(config.shape));
  const pixels = new Map<string, Buffer>();
  for (const { id } of covers) pixels.set(id, await sharp(Buffer.from(cover(id))).resize(128, 80).removeAlpha().extract(badge).raw().toBuffer());
  for (const companion of ['pelu', 'rupo', 'uvi']) {
    const ids = covers.filter((activity) => activity.companion === companion).map(({ id }) => id);
    // What most of a companion's covers show there is its page.
    const page = pixels.get(ids[0]!)!.map((_, at) => ids.map((id) => pixels.get(id)![at]!).sort((a, b) => a - b)[ids.length >> 1]!);
    for (const id of ids) {
      // Each pixel gives three bytes, so the badge's 70 by 19 place has 3990 values; at most 199
      // of them may differ from the page by more than 20.
      const covered = pixels.get(id)!.filter((value, at) => Math.abs(value - page[at]!) > 20).length;
      expect(covered / page.length, id).toBeLessThan(0.05);
    }
  }
});
