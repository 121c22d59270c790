import type { Page } from '@playwright/test';
import { aMomentLater, expect, signIn, test } from './app';
import { fingersOn } from './fingers';

test.beforeEach(({ page }) => signIn(page, 'Asha (3 years, Nursery)'));

const harbourOf = (page: Page) => page.frameLocator('iframe[srcdoc*="TEMBARI_HOST_ACTIVE"]');

async function open(page: Page) {
  await page.goto('/harbor-town');
  const harbour = harbourOf(page);
  await harbour.locator('canvas').waitFor();
  // Its opening is over.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  return harbour;
}

test('the sound stays as the child left it, and the page is asked before the way back', async ({ page }) => {
  const harbour = await open(page);
  const sound = harbour.getByRole('button', { name: 'Sound' });
  await expect(sound).toHaveAttribute('aria-pressed', 'true');
  await expect(harbour.getByRole('button')).toHaveCount(1);
  await sound.click();
  await expect(sound).toHaveAttribute('aria-pressed', 'false');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  await aMomentLater(page);
  await open(page);
  await expect(harbourOf(page).getByRole('button', { name: 'Sound' })).toHaveAttribute('aria-pressed', 'false');
});

/** A busy machine paints slowly, and the harbour's time waits for its pictures. */
const patience = { timeout: 40_000 };

/** When the harbour began a tone of this pitch, in seconds. */
const heard = (page: Page, pitch: number) =>
  harbourOf(page)
    .locator('canvas')
    .evaluate((_, wanted) => (window as unknown as { tones: [number, number][] }).tones.filter(([hertz]) => hertz === wanted).map(([, time]) => time), pitch);

test('beside a resting thumb, a hasty double tap lets the crane load the ferry to the end', async ({ page }) => {
  await page.addInitScript(() => {
    const tones: [number, number][] = [];
    Object.assign(window, { tones });
    const set = AudioParam.prototype.setValueAtTime;
    AudioParam.prototype.setValueAtTime = function (value, time) {
      tones.push([value, performance.now() / 1000]);
      return set.call(this, value, time);
    };
  });
  await open(page);
  const { draw, drawHastily, rest } = await fingersOn(page);
  await rest(0, [{ x: 12, y: 640 }, { x: 15, y: 642 }]);
  // The harbour comes to life just after its opening, and open water answers then.
  await expect
    .poll(async () => {
      await draw(1, [{ x: 30, y: 330 }]);
      return (await heard(page, 680)).length;
    }, patience)
    .toBeGreaterThan(0);
  const crane = { x: 228, y: 300 };
  await drawHastily(1, [4, 9].map((slide) => [crane, { x: crane.x + slide, y: crane.y + 3 }]));
  // It sounds when it sets out and when the crate stands on the deck.
  await expect.poll(async () => (await heard(page, 204)).length, patience).toBe(2);
  const [start, end] = await heard(page, 204);
  expect(end! - start!).toBeGreaterThan(1.4);
});
