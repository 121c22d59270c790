/** Opens pages as a phone does whose web view was never updated. */
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { nurseryActivity } from '../src/content/nursery/plan';
import { root } from '../tools/project';
import { expect, signIn, test } from './app';
import { makeMove, openActivity } from './nurseryMoves';

/** Takes from pages what browsers have learnt since the first of them that is still met, and notes what goes wrong. */
async function makeOlder(page: Page) {
  const errors: string[] = [];
  // The list is returned at once and fills while pages run, so callers have to read it after they
  // have played.
  page.on('pageerror', (error) => errors.push(error.message));
  // Init scripts run before a page's own, in frames as well, so its code never meets what is
  // removed here. Documents that are already open stay as they are.
  await page.addInitScript(() => {
    // The app around a page runs in an engine of its own on phones.
    if (location.protocol !== 'about:') return;
    // Pages whose content is set directly and frames with a srcdoc both have the protocol
    // "about:", so this is reached for an activity by itself and inside the app. Every question
    // about a CSS feature from a script is then answered with no.
    CSS.supports = () => false;
    // All typed arrays inherit from one prototype that has no global name. Removing a method there
    // takes it from each of them.
    const bytes = Object.getPrototypeOf(Uint8Array.prototype);
    const newer: [object, string][] = [
      [Object, 'groupBy hasOwn'],
      [Promise, 'try withResolvers'],
      [Array, 'fromAsync'],
      [Array.prototype, 'at findLast findLastIndex toReversed toSorted toSpliced with'],
      [bytes, 'at findLast findLastIndex toReversed toSorted with'],
      [String.prototype, 'at isWellFormed toWellFormed'],
      [Set.prototype, 'difference intersection isSubsetOf isSupersetOf symmetricDifference union'],
      [CanvasRenderingContext2D.prototype, 'createConicGradient reset roundRect'],
      [Path2D.prototype, 'roundRect'],
      [AbortSignal, 'any timeout'],
      [window, 'reportError structuredClone'],
    ];
    // "groupBy hasOwn" removes Object.groupBy and Object.hasOwn. A name that the running browser
    // does not have is passed over without an error.
    for (const [owner, names] of newer) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
  });
  return errors;
}

/**
 * Gives the place and size of what can be touched, in document order. Rounding to whole pixels,
 * 10.4 to 10, keeps tiny differences out of the comparison.
 */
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
    // Has to be measured before makeOlder, whose script stays with the page for good.
    const expected = await things(page);

    const errors = await makeOlder(page);
    await openActivity(page, nurseryActivity(id)!);
    await expect.poll(() => things(page)).toEqual(expected);
    for (let move = 0; move < 60 && !(await page.locator('.end').count()); move += 1) await makeMove(page);
    await expect(page.locator('.end')).toBeVisible();
    expect(errors).toEqual([]);
  });
}

test('an older web view opens the worlds and the books', async ({ page }) => {
  const errors = await makeOlder(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  for (const address of ['alphabet-practice', 'learn?world=maths', 'dinosaur-world', 'deruvozo-rera', 'harbor-town', 'rodavi-diviri', 'our-home', 'playroom?world=space', 'playroom?world=mechanical', 'playroom?place=garden']) {
    await page.goto(`/${address}`);
    await expect(page.frameLocator('iframe:not([srcdoc*="opening-complete"])').first().locator('canvas, svg, img').filter({ visible: true }).first()).toBeVisible();
    // With the address on both sides, a failure shows it next to the errors.
    expect({ address, errors }).toEqual({ address, errors: [] });
  }
});

test('built pages keep what phones need: proportions as two numbers for older web views, and resting fingers that select nothing on iPhones', async () => {
  const folder = join(root, 'generated/pages');
  for (const name of (await readdir(folder)).filter((file) => file.endsWith('.html'))) {
    const text = await readFile(join(folder, name), 'utf8');
    // Refuses one bare number before the closing bracket, as in (min-aspect-ratio: 1.5). In
    // (min-aspect-ratio: 3/2) the slash ends the match, so it passes.
    expect(text, name).not.toMatch(/-aspect-ratio:\s*[\d.]+\s*\)/);
    expect(text, name).toMatch(/-webkit-user-select:\s*none/);
  }
});
