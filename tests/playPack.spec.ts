/** The play pack as one file: whatever opens it finds its way, and a child finds its play again. */
import { expect, test, type Page } from '@playwright/test';
import { PLAYROOM_HTML } from '../src/playroom/pack/playroomPack';
import { fingersOn, middleOf } from './fingers';

const address = 'http://localhost/pack';

async function carryPack(page: Page, config = {}) {
  // The replacement is a function because a plain string would have sequences such as $& in the
  // configuration read as patterns.
  const body = (await PLAYROOM_HTML()).replace('/*PLAYROOM_CONFIG*/', () => `window.PLAYROOM_CONFIG=${JSON.stringify(config)};`);
  // The star lets the address match with a query behind it. When the route is set again for
  // another configuration, Playwright asks the newest handler first, so the latest body is the one
  // served.
  await page.route(`${address}*`, (route) => route.fulfill({ body, contentType: 'text/html' }));
}

test('the pack begins where it is asked to', async ({ page }) => {
  // Covers what happens when the configuration and the query meet: a world from the configuration
  // holds beside ?classic, an unknown world falls back to the journey, and jungle goes before
  // classic.
  const cases: [config: object, query: string, opens: string][] = [
    [{ onboarding: true, startWorld: 'jungle' }, '', 'onboarding'],
    [{ startWorld: 'blocks' }, '?classic', 'blocks'],
    [{}, '?classic', 'home'],
    [{ startWorld: 'nowhere' }, '', 'journey'],
    [{}, '?jungle&classic', 'jungle'],
  ];
  for (const [config, query, opens] of cases) {
    await carryPack(page, config);
    await page.goto(address + query);
    await expect(page.locator('html')).toHaveAttribute('data-page', opens);
  }
});

test('a child plays beside a resting thumb, looks into the garden of rooms, and finds all as it was', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 800 });
  await carryPack(page);
  await page.goto(`${address}?classic`);
  const fingers = await fingersOn(page);
  // Reads the state from the pack's global scene, since positions and the open door are checked as
  // values and not by how they look.
  const wonder = () => page.evaluate(() => (globalThis as unknown as { scene: { wonder: { door: boolean; ducks: { x: number }[] } } }).scene.wonder);
  const middle = (name: string) => middleOf(page.getByRole('button', { name }));
  await fingers.rest(1, [{ x: 355, y: 700 }]);
  const [door, duck] = [await middle('Door'), await middle('White duck')];
  // The finger slips about 6 pixels between down and up, and this must still count as a tap on the
  // door.
  await fingers.draw(2, [door, { x: door.x + 5, y: door.y + 4 }]);
  // Drags the duck 80 pixels to the left in two steps while finger 1 still rests near the right
  // edge, at x 355 of 360.
  await fingers.draw(2, [duck, { x: duck.x - 40, y: duck.y }, { x: duck.x - 80, y: duck.y }]);
  await fingers.lift(1, { x: 355, y: 700 });
  const played = await wonder();
  expect(played.door).toBe(true);
  expect(played.ducks[1]!.x).toBeLessThan(200);

  await page.getByRole('button', { name: 'The garden of rooms' }).click();
  await page.getByRole('button', { name: 'Parent settings' }).click();
  await page.getByRole('button', { name: 'Check the play pack' }).click();
  await expect(page.getByText('The play pack is complete.')).toBeVisible();
  await page.reload();
  // Compares with the state read before the garden was visited, so the ducks must lie exactly
  // where the child left them.
  expect(await wonder()).toMatchObject({ door: true, ducks: played.ducks });
});
