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
