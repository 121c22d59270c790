/** Plays every activity of the nursery plan with a real pointer, one right move after another. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test, type Page } from '@playwright/test';
import { NURSERY_COMMON_AUDIO } from '../src/content/nursery/clips';
import { NURSERY_ACTIVITIES, NURSERY_WEEKS } from '../src/content/nursery/plan';
import type { NurseryActivity } from '../src/content/nursery/activity';
import { withPageData } from '../src/lib/page/data';
import type { NurseryPageEvent, NurseryPageEvents } from '../src/nursery/pageMessages';
import { makeMove } from './nurseryMoves';

const html = readFileSync(join(import.meta.dirname, '../generated/pages/nursery.html'), 'utf8');

async function open(page: Page, activity: NurseryActivity) {
  // A fresh document each time, as on a phone: a reused one no longer captures the pointer.
  await page.goto('about:blank');
  await page.setContent(
    withPageData(html, { activity, age: activity.age, language: 'en', commonAudio: NURSERY_COMMON_AUDIO[activity.companion].en, family: [] }),
  );
  await page.evaluate(() => window.tembariNurseryActive(true));
}

for (const week of NURSERY_WEEKS) {
  test(`a child can finish every activity of week ${week}`, async ({ page }) => {
    test.setTimeout(300_000);
    const events: NurseryPageEvent[] = [];
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await page.exposeFunction('hear', (text: string) => events.push(JSON.parse(text)));
    await page.addInitScript(() => {
      window.ReactNativeWebView = { postMessage: (text) => (window as unknown as { hear(text: string): void }).hear(text) };
    });

    for (const activity of NURSERY_ACTIVITIES.filter((planned) => planned.week === week)) {
      events.length = 0;
      await open(page, activity);
      const finished = () => events.find((event) => event.type === 'nursery-complete');
      for (let move = 0; move < 120 && !finished(); move += 1) await makeMove(page);
      const { result } = (finished()?.value ?? { result: null }) as NurseryPageEvents['nursery-complete'];
      expect.soft(result, activity.id).toBeInstanceOf(Array);
      expect.soft(result?.length, activity.id).toBeLessThanOrEqual(16);
      expect.soft(events.some((event) => event.type === 'nursery-retry'), `${activity.id} met a wrong answer`).toBe(false);
    }
    expect(errors).toEqual([]);
  });
}
