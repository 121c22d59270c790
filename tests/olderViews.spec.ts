/** Plays activities as a phone does whose web view was never updated. */
import { expect, test, type Page } from '@playwright/test';
import { nurseryActivity } from '../src/content/nursery/plan';
import { makeMove, openActivity } from './nurseryMoves';

const things = (page: Page) =>
  page.locator('.scene button, .scene .target').evaluateAll((all) =>
    all.map((thing) => {
      const { x, y, width, height } = thing.getBoundingClientRect();
      return [x, y, width, height].map(Math.round);
    }),
  );

for (const id of ['n3-1-rupo-picnic', 'n3-2-pelu-first', 'n3-3-uvi-missing', 'nx-1-pelu-more-apples', 'nx-1-uvi-apple-pieces']) {
  test(`an older web view shows and plays ${id} like a new one`, async ({ page }) => {
    await openActivity(page, nurseryActivity(id)!);
    const expected = await things(page);

    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await page.addInitScript(() => {
      CSS.supports = () => false;
      for (const name of ['at', 'toReversed', 'toSorted', 'toSpliced']) Reflect.deleteProperty(Array.prototype, name);
    });
    await openActivity(page, nurseryActivity(id)!);
    await expect.poll(() => things(page)).toEqual(expected);
    for (let move = 0; move < 60 && !(await page.locator('.end').count()); move += 1) await makeMove(page);
    await expect(page.locator('.end')).toBeVisible();
    expect(errors).toEqual([]);
  });
}
