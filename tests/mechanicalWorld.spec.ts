/** The Mechanical World by touch: a gear finds its peg, a heavy wheel makes light, and a thumb that only rests disturbs nobody. */
import type { FrameLocator, Page } from '@playwright/test';
import mechanicalPage from '../generated/pages/mechanical';
import { firstSnapshot } from '../src/playroom/saves/firstSnapshot';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

/**
 * A string matches part of a name, so "The heavy wheel" is found whatever state follows it.
 */
const thing = (workshop: FrameLocator, name: string | RegExp) => workshop.getByRole('button', { name }).first();

/** Around a middle, from its right side on. */
const around = ({ x, y }: { x: number; y: number }, radius: number, rounds: number) =>
  Array.from({ length: rounds * 12 }, (_, step) => ({ x: x + radius * Math.cos((step * Math.PI) / 6), y: y + radius * Math.sin((step * Math.PI) / 6) }));

async function openWorkshop(page: Page) {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Worlds' }).click();
  // The event is sent directly, without waiting for the link to stand still as a click would.
  await page.frameLocator('iframe[srcdoc*="worlds-catalog"]').getByRole('link', { name: 'Mechanical World' }).dispatchEvent('click');
  const workshop = page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await expect(thing(workshop, 'The big wheel')).toBeVisible();
  return workshop;
}

test('a child lets the mice dance and lights all lamps, with a thumb on the screen', async ({ page, service }) => {
  const workshop = await openWorkshop(page);
  const { draw, rest, lift } = await fingersOn(page);
  const thumb = { x: 12, y: 700 };
  await rest(1, [thumb]);

  // The first gear is beside the mouse's; the one below it reaches nobody.
  const [top, below] = [await middleOf(thing(workshop, 'The gear that the mouse turns')), await middleOf(thing(workshop, 'The gear that lifts the curtain'))];
  await expect(thing(workshop, 'The little theatre: closed')).toBeVisible();
  // Picks up the gear in the column of the first one and the row of the second, passes below both,
  // and drops it at the opposite corner. It lands 6 and 9 beside the exact spot, so a child's
  // rough aim has to be enough.
  await draw(2, [{ x: top.x, y: below.y }, { x: (top.x + below.x) / 2, y: below.y + 30 }, { x: below.x + 6, y: top.y - 9 }]);
  await expect(thing(workshop, 'The little theatre: open')).toBeVisible();

  const next = await middleOf(thing(workshop, 'The room on the right'));
  await draw(2, [next, { x: next.x - 5, y: next.y + 4 }]);
  await expect(thing(workshop, 'The heavy wheel')).toBeVisible();
  // Lets the change of rooms come to rest, because the places measured next are used for several
  // touches.
  await page.waitForTimeout(1200);
  const [pink, green] = [await middleOf(thing(workshop, /^The pink lamp/)), await middleOf(thing(workshop, /^The green lamp/))];
  // One lamp is pulled down by 45 and the other merely tapped; both ways have to work.
  await draw(2, [pink, { x: pink.x, y: pink.y + 20 }, { x: pink.x + 3, y: pink.y + 45 }]);
  await draw(2, [green]);
  const wheel = await middleOf(thing(workshop, 'The heavy wheel'));
  // One turning may not be enough, so the whole block repeats until all three lamps shine in the
  // same attempt. The short limit of 600 ms brings the next turning quickly.
  await expect(async () => {
    // Four rounds are 48 points, 30 degrees apart: from 42 to the right of the middle to about 36
    // right and 21 down, and so on clockwise.
    await draw(2, around(wheel, 42, 4));
    for (const lamp of ['yellow', 'pink', 'green']) await expect(thing(workshop, `The ${lamp} lamp: shining`)).toBeVisible({ timeout: 600 });
  }).toPass();
  await lift(1, thumb);

  // The visit may be reported among others and a little later, hence the polling and the search
  // through all bodies.
  await expect.poll(async () => (await service.log('/rest/v1/rpc/tembari_family_visit')).map(({ body }) => body)).toContainEqual(
    expect.objectContaining({ p_activity: 'world:mechanical', p_ticket: expect.any(String) }),
  );
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
});

test('the workshop is as silent as the garden, and a turned phone never stops between two rooms', async ({ page }) => {
  // Starts from a first snapshot with the sound off, so the page has to take the silence over from
  // the saved scene.
  const document = injectWorldDocument(mechanicalPage, { startWorld: 'mechanical', language: 'en', memory: {}, scene: { ...firstSnapshot(), muted: true } });
  const told = '<script>window.told=[];window.ReactNativeWebView={postMessage:(text)=>told.push(JSON.parse(text))}</script>';
  await page.setContent(document.replace('<head>', `<head>${told}`));
  await page.getByRole('button', { name: 'Turn sound on' }).tap();
  await expect(page.getByRole('button', { name: 'Turn sound off' })).toBeVisible();
  // Exactly one save is expected, made by the tap; a second one, even with the same value, would
  // fail.
  expect(await page.evaluate("told.filter(({ type }) => type === 'save').map(({ scene }) => scene.muted)")).toEqual([false]);

  const mouse = page.getByRole('button', { name: 'The mouse in her wheel' });
  const before = await middleOf(mouse);
  await page.setViewportSize({ width: 800, height: 360 });
  // A ratio of 1 asks for the whole mouse; a view stopped between two rooms could cut her off.
  await expect(mouse).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 360, height: 800 });
  // Back in the upright size she must settle exactly where she was measured before the turn, so no
  // remainder of the scroll may be left.
  await expect.poll(() => middleOf(mouse)).toEqual(before);
});
