/** A child at play in Our Home, with real fingers. */
import { expect, test, type Page } from '@playwright/test';
import ourHomePage from '../generated/pages/ourHome';
import { fingersOn, middleOf } from './fingers';

test.use({ viewport: { width: 800, height: 360 } });

const thing = (page: Page, name: string) => page.locator(`[data-item="${name}"]`);
/**
 * Asking for a role leaves out elements that bear the station's name without one.
 */
const place = (page: Page, name: string) => page.locator(`[data-station="${name}"][role]`);

/**
 * The clock goes in before the page, so that the page's timers are the ones runFor moves. No app
 * stands around the page here, which is why tests call the lifecycle function themselves.
 */
async function enter(page: Page) {
  await page.clock.install();
  await page.setContent(ourHomePage);
  const fingers = await fingersOn(page);
  const placeOf = (name: string) => middleOf(page.locator(`[data-item="${name}"],[data-station="${name}"][role]`));
  return {
    ...fingers,
    placeOf,
    /** Carries a thing to another one. */
    async give(finger: number, from: string, to: string) {
      // Both middles are measured before the finger goes down, since the thing moves with it. From
      // (100, 200) to (300, 180) the finger passes (200, 170): halfway across and 30 above the
      // start.
      const [start, end] = [await placeOf(from), await placeOf(to)];
      await fingers.draw(finger, [start, { x: (start.x + end.x) / 2, y: start.y - 30 }, end]);
    },
  };
}

test('dinner is cooked beside a resting thumb, and waits while the page rests', async ({ page }) => {
  const { give, rest } = await enter(page);
  await rest(0, [{ x: 30, y: 300 }]);
  await give(1, 'tomato', 'pot');
  await place(page, 'hob').press('Enter');
  await page.clock.runFor(2000);

  await page.evaluate(() => window.TembariHostLifecycle!(false));
  // Only time awake may cook: 2 seconds before the rest and 1.2 after it are enough, while these
  // 20 seconds must add nothing. If they counted, the tomato would already be called cooked at the
  // next check.
  await page.clock.runFor(20_000);
  await expect(thing(page, 'tomato')).toHaveAccessibleName('tomato');
  await page.evaluate(() => window.TembariHostLifecycle!(true));
  await page.clock.runFor(1200);
  await expect(thing(page, 'tomato')).toHaveAccessibleName('cooked tomato');
});

test('what the phone takes out of the hand is back in its place', async ({ page }) => {
  const { placeOf, rest, cancel } = await enter(page);
  const start = await placeOf('tomato');
  // The finger stays down at the end of this path, so the tomato is still held when the touch is
  // cancelled.
  await rest(1, [start, { x: start.x + 60, y: start.y + 90 }]);
  await expect(page.locator('#frontItems [data-item="tomato"]')).toBeVisible();
  await cancel();
  await expect(page.locator('#objects [data-item="tomato"]')).toBeVisible();
  await expect.poll(() => placeOf('tomato')).toEqual(start);
});

test('keys carry, too, and keep their place in the house', async ({ page }) => {
  await enter(page);
  await place(page, 'fridge').press('Enter');
  await expect(place(page, 'fridge')).toHaveAttribute('aria-expanded', 'true');
  await thing(page, 'cheese').press('Enter');
  await expect(thing(page, 'cheese')).toHaveAttribute('aria-pressed', 'true');
  await place(page, 'dinetable').press(' ');
  await expect(page.locator('#settings [data-item="cheese"]')).toBeVisible();
  await expect(place(page, 'dinetable')).toBeFocused();
  await page.clock.runFor(500);
  // The key goes to whatever has the focus, which is the table, as checked above.
  await page.keyboard.press('ArrowUp');
  await expect(page.getByRole('status')).toHaveText('Bathroom');
});

test('a small finger below the pans turns the hob on', async ({ page }) => {
  const { draw, placeOf } = await enter(page);
  const { x, y } = await placeOf('hob');
  const { height } = (await place(page, 'hob').boundingBox())!;
  // With its middle at 200 and a height of 40, the hob ends at 220 and the finger lands at 230,
  // outside its box.
  await draw(0, [{ x, y: y + height / 2 + 10 }]);
  await expect(place(page, 'hob').locator('.flickers').first()).toBeVisible();
});
