/** Roza Vudid: who has been found stays found, and the village is never far. */
import type { Page } from '@playwright/test';
import junglePage from '../generated/pages/jungle';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

async function open(page: Page) {
  await page.goto('/playroom?world=jungle');
  // Its opening is over.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await expect(page.getByText('Opening Roza Vudid…')).toBeHidden();
  const jungle = page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');
  // Animals are looked up among the touch areas of the scene only. The village panel has a button
  // named Sheep too, and without this limit the two could be confused.
  return { jungle, animal: (name: string) => jungle.locator('#jungle-hits').getByRole('button', { name }) };
}

test('a child finds a frog beside a resting thumb, visits the sheep, and finds the frog again another day', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const { jungle, animal } = await open(page);
  // The dolphin comes first on purpose: once she is there the scene has been filled, so the
  // missing frog below means not found yet and not merely not loaded.
  await expect(animal('Pink river dolphin')).toBeAttached();
  await expect(animal('Three-striped poison frog')).not.toBeAttached();
  const { draw, lift, rest } = await fingersOn(page);
  const thumb = { x: 180, y: 640 };
  await rest(0, [thumb]);
  // Its bush, with the slide of a small finger.
  await draw(1, [{ x: 132, y: 290 }, { x: 136, y: 294 }]);
  // The thumb goes up only after the search, so the bush was touched with two fingers on the
  // screen.
  await lift(0, thumb);
  await expect(jungle.getByRole('status')).toHaveText('Where do these tracks lead?');
  await expect(animal('Three-striped poison frog')).toBeAttached();

  await jungle.getByRole('button', { name: 'Village & farm' }).click();
  await jungle.getByRole('button', { name: 'Meet the animals' }).click();
  await jungle.getByRole('group', { name: 'Village & farm' }).getByRole('button', { name: 'Sheep' }).click();
  // Choosing the sheep brings the sheep alone, not the other animals of the farm.
  await expect(animal('Cow')).not.toBeAttached();
  await expect(animal('Sheep')).toBeAttached();
  await jungle.getByRole('button', { name: 'Back to the wild' }).click();
  await expect(animal('Three-striped poison frog')).toBeAttached();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  // Opens the world from its address again, with no search this time, so the frog can only come
  // from what was kept.
  await expect((await open(page)).animal('Three-striped poison frog')).toBeAttached();
});

test('as long as nobody plays, the jungle has nothing new to keep', async ({ page }) => {
  // Has to precede the content, so that the page's timers run on this clock and 24 seconds of play
  // pass without waiting.
  await page.clock.install();
  const told = '<script>window.told=[];window.ReactNativeWebView={postMessage:(text)=>told.push(JSON.parse(text))}</script>';
  // The recorder goes in right after the opening head tag, ahead of the world's own scripts, so
  // that even their first message finds a bridge to go to.
  await page.setContent(injectWorldDocument(junglePage, { startWorld: 'jungle', language: 'en', memory: {} }).replace('<head>', `<head>${told}`));
  const saves = () => page.evaluate("told.filter(({ type }) => type === 'save').length");
  // Saves during the first eight seconds are allowed and only form the baseline; the sixteen
  // seconds after it must add none.
  await page.clock.runFor(8000);
  const before = await saves();
  await page.clock.runFor(16_000);
  expect(await saves()).toBe(before);
});
