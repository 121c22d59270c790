/** Dazaro Vudur: what a child carried into the pond floats there tomorrow. */
import type { Page } from '@playwright/test';
import journeyPage from '../generated/pages/journey';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

const gardenOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');

async function open(page: Page) {
  await page.goto('/playroom?place=garden');
  // Its opening is over.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await expect(page.getByText('Opening Growing Garden…')).toBeHidden();
  return gardenOf(page).getByRole('button', { name: 'Drag or tap the apple' });
}

/** Where the apples are, from the top of the window. */
const heights = (apples: ReturnType<ReturnType<typeof gardenOf>['getByRole']>) => apples.evaluateAll((all) => all.map((apple) => Math.round(apple.getBoundingClientRect().top)).sort((a, b) => a - b));

test('an apple that a child lays into the pond beside a resting thumb floats there after a reload', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const apples = await open(page);
  await expect(apples.first()).toBeAttached();
  const [box] = (await Promise.all((await apples.all()).map((apple) => apple.boundingBox()))).filter((found) => found!.x > 0);
  const from = { x: box!.x + box!.width / 2, y: box!.y + box!.height / 2 };
  // Beside the basket that floats there and catches fruit.
  const pond = { x: 122, y: 640 };
  const { move, rest, lift } = await fingersOn(page);
  await rest(0, [{ x: 340, y: 590 }]);
  await rest(1, [from, { x: from.x + 20, y: from.y + 90 }, pond]);
  await page.waitForTimeout(200);
  await move(1, [pond]);
  await lift(1, pond);
  await lift(0, { x: 340, y: 590 });
  await expect.poll(async () => (await heights(apples)).at(-1)).toBeGreaterThan(580);
  // It has come to rest, and is kept.
  await page.waitForTimeout(5000);

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  const again = await open(page);
  await expect.poll(async () => (await heights(again)).at(-1)).toBeGreaterThan(580);
});

test('a room whose record could not be read is played in, but never written over', async ({ page }) => {
  const document = injectWorldDocument(journeyPage, { startWorld: 'journey', language: 'en', memory: {}, startPlace: 'garden' });
  // The app hears everything, and answers nothing by itself.
  const told = '<script>window.told=[];window.ReactNativeWebView={postMessage:(text)=>told.push(JSON.parse(text))}</script>';
  await page.setContent(document.replace('<head>', `<head>${told}`));
  const saved = () => page.evaluate("told.filter(({ type }) => type === 'saveChunk').map(({ key }) => key)");
  const leave = () => page.evaluate('TembariHostLifecycle(false); TembariHostLifecycle(true)');
  const apple = page.getByRole('button', { name: 'Drag or tap the apple' }).first();
  await expect(apple).toBeAttached();
  await apple.dispatchEvent('click');
  await leave();
  expect(await saved()).toEqual([]);
  // Now it is known that there was nothing.
  await page.evaluate("playroomChunkReceived('0,0', null)");
  await leave();
  expect(await saved()).toEqual(['0,0']);
});
