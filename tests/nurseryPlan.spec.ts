/** Plays every activity of the nursery plan with a real pointer, one right move after another. */
import { expect, test } from '@playwright/test';
import { NURSERY_ACTIVITIES, NURSERY_WEEKS } from '../src/content/nursery/plan';
import type { NurseryPageEvent, NurseryPageEvents } from '../src/nursery/pageMessages';
import { makeMove, openActivity } from './nurseryMoves';

for (const week of NURSERY_WEEKS) {
  test(`a child can finish every activity of week ${week}`, async ({ page }) => {
    test.setTimeout(300_000);
    const events: NurseryPageEvent[] = [];
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    // The page reports through the bridge of a native web view, which the script below imitates by
    // passing each JSON text on to this function. Both are set up once and hold for every activity
    // opened later.
    await page.exposeFunction('hear', (text: string) => events.push(JSON.parse(text)));
    await page.addInitScript(() => {
      window.ReactNativeWebView = { postMessage: (text) => (window as unknown as { hear(text: string): void }).hear(text) };
    });

    for (const activity of NURSERY_ACTIVITIES.filter((planned) => planned.week === week)) {
      // The list is shared by the whole week. Left uncleared, the completion of the activity
      // before would end this one without a move.
      events.length = 0;
      await openActivity(page, activity);
      const finished = () => events.find((event) => event.type === 'nursery-complete');
      // The bound stops an activity that never ends. A call that finds no move ready waits 50 ms
      // and counts, too. Without a completion the result is null, and the soft check names the
      // activity while the week goes on.
      for (let move = 0; move < 120 && !finished(); move += 1) await makeMove(page);
      const { result } = (finished()?.value ?? { result: null }) as NurseryPageEvents['nursery-complete'];
      expect.soft(result, activity.id).toBeInstanceOf(Array);
      expect.soft(result?.length, activity.id).toBeLessThanOrEqual(16);
      expect.soft(events.some((event) => event.type === 'nursery-retry'), `${activity.id} met a wrong answer`).toBe(false);
    }
    expect(errors).toEqual([]);
  });
}
