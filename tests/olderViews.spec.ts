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
  test(`an older web view shows and plays ${id} like a new one`, async ({ page, context }) => {
    await openActivity(page, nurseryActivity(id)!);
    const expected = await things(page);

    const older = await context.newPage();
    const errors: string[] = [];
    older.on('pageerror', (error) => errors.push(error.message));
    await older.addInitScript(() => {
      CSS.supports = () => false;
      for (const name of ['at', 'toReversed', 'toSorted', 'toSpliced']) Reflect.deleteProperty(Array.prototype, name);
    });
    await openActivity(older, nurseryActivity(id)!);
    await expect.poll(() => things(older)).toEqual(expected);
    for (let move = 0; move < 60 && !(await older.locator('.end').count()); move += 1) await makeMove(older);
    await expect(older.locator('.end')).toBeVisible();
    expect(errors).toEqual([]);
  });
}
