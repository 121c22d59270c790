/** Dazaro Vudur: what a child carried into the pond floats there tomorrow. */
import type { Page } from '@playwright/test';
import journeyPage from '../generated/pages/journey';
import { firstSnapshot } from '../src/playroom/saves/firstSnapshot';
import type { JourneyChunkRecord } from '../src/playroom/saves/journeyState';
import type { PlayroomSnapshot } from '../src/playroom/saves/snapshot';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const gardenOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');

/**
 * Loads the garden, waits until its opening is over and returns a locator for the apples in its
 * frame. The locator can match several apples, and calling this again starts from a freshly loaded
 * page.
 */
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
  // Some apples may lie beyond the left edge, where no finger reaches. The first one whose box
  // begins right of 0 is taken.
  const [box] = (await Promise.all((await apples.all()).map((apple) => apple.boundingBox()))).filter((found) => found!.x > 0);
  const from = { x: box!.x + box!.width / 2, y: box!.y + box!.height / 2 };
  // Beside the basket that floats there and catches fruit.
  const pond = { x: 206, y: 640 };
  const { move, rest, lift } = await fingersOn(page);
  await rest(0, [{ x: 250, y: 470 }]);
  // Finger 1 pulls the apple down in two moves and stays on it, while the thumb rests at (250,
  // 470).
  await rest(1, [from, { x: from.x + 20, y: from.y + 90 }, pond]);
  await page.waitForTimeout(200);
  // After a short wait this move covers no distance, so the finger is still when it lets go and
  // the apple is laid down, not thrown.
  await move(1, [pond]);
  await lift(1, pond);
  await lift(0, { x: 250, y: 470 });
  // The heights are sorted from the top, so the last is the lowest apple. The finger let go at
  // 640, and a top edge below 580 means that the apple stayed down there.
  await expect.poll(async () => (await heights(apples)).at(-1)).toBeGreaterThan(580);
  // It has come to rest, and is kept.
  await page.waitForTimeout(5000);

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  const again = await open(page);
  // The garden was loaded anew, so the low apple has to come from what was kept.
  await expect.poll(async () => (await heights(again)).at(-1)).toBeGreaterThan(580);
});

/** The garden alone, in an app that hears everything and answers nothing by itself. */
async function openAlone(page: Page, scene?: PlayroomSnapshot) {
  // Without a `scene` the garden starts with nothing remembered. The record of a room is then
  // still unknown until a test hands it over through `playroomChunkReceived`.
  const document = injectWorldDocument(journeyPage, { startWorld: 'journey', language: 'en', memory: {}, startPlace: 'garden', scene });
  const told = '<script>window.told=[];window.ReactNativeWebView={postMessage:(text)=>told.push(JSON.parse(text))}</script>';
  await page.setContent(document.replace('<head>', `<head>${told}`));
  const apple = page.getByRole('button', { name: 'Drag or tap the apple' }).first();
  await expect(apple).toBeAttached();
  return {
    apple,
    // The keys of the saved rooms in the order they were sent. The list is not emptied by reading,
    // so it grows until the page is opened again.
    saved: () => page.evaluate<string[]>("told.filter(({ type }) => type === 'saveChunk').map(({ key }) => key)"),
    // Going to rest makes the page save what is due and may be saved. It is woken at once, so that
    // the test can go on.
    leave: () => page.evaluate('TembariHostLifecycle(false); TembariHostLifecycle(true)'),
  };
}

test('a room whose record could not be read is played in, but never written over', async ({ page }) => {
  const { apple, saved, leave } = await openAlone(page);
  // The event is sent straight to the apple, so it need not be in sight or hold still.
  await apple.dispatchEvent('click');
  await leave();
  // Nobody has said yet what is kept for this room. Saving now could replace a record that the
  // page has never seen.
  expect(await saved()).toEqual([]);
  // Now it is known that there was nothing.
  await page.evaluate("playroomChunkReceived('0,0', null)");
  // The answer null means that no record exists, so the change from before may now be saved,
  // without another touch.
  await leave();
  expect(await saved()).toEqual(['0,0']);
});

test('a toy that was saved on its way is saved again where it comes to rest', async ({ page }) => {
  const { apple, saved } = await openAlone(page);
  await page.evaluate("playroomChunkReceived('0,0', null)");
  await apple.dispatchEvent('click');
  // Both calls run in one script, so the page rests before the toy can get to its place. The first
  // save holds it on its way.
  await page.evaluate('jEnsure(); TembariHostLifecycle(false)');
  expect(await saved()).toEqual(['0,0']);
  await page.evaluate('TembariHostLifecycle(true)');
  // Nothing is touched after the waking, so a further save can only come from the toy's own
  // movement.
  await expect.poll(async () => (await saved()).length).toBeGreaterThan(1);
});

test('a room in which something never rests is saved ever more rarely', async ({ page }) => {
  // The clock is replaced before the garden loads, so that the timers of the page follow it from
  // the beginning.
  await page.clock.install();
  const { apple } = await openAlone(page);
  // Until the app has answered, the room stays unsaved.
  await apple.dispatchEvent('click');
  // Attempts are only noted and nothing is written, so the room stays unsaved and is tried again.
  await page.evaluate('var tried = []; jWriteChunk = ({ key }) => tried.push(key)');
  await page.clock.runFor(33_000);
  // Four attempts in 33 seconds show the growing gaps. In about the same time, the test of playing
  // without a pause expects at least seven saves.
  expect(await page.evaluate("tried.filter((key) => key === '0,0').length")).toBe(4);
});

test('a room that a toy has left is kept together with the one that it came into', async ({ page }) => {
  // In the wide window the drag to x = 690 can end in the next room.
  await page.setViewportSize({ width: 800, height: 360 });
  const { apple, saved } = await openAlone(page);
  // As if the first room closed right afterwards.
  await page.evaluate(`playroomChunkReceived('0,0', null); playroomChunkReceived('1,0', null); var carry = transferJourneyBody;
    transferJourneyBody = (rooms, from, toy) => { const to = carry(rooms, from, toy); if (to !== from) jWriteChunk(from); return to; }`);
  const { draw } = await fingersOn(page);
  // On this way the toy passes from room 0,0 to room 1,0. The wrapped function then writes the
  // first room at once, and the second must follow with it, or a reload could find the toy in
  // neither.
  await draw(0, [await middleOf(apple), { x: 500, y: 180 }, { x: 690, y: 180 }]);
  // The first two saves have to be these two rooms. Sorting leaves open which of them goes first.
  expect((await saved()).slice(0, 2).sort()).toEqual(['0,0', '1,0']);
});

test('whoever plays on without a pause loses no more than a few seconds', async ({ page }) => {
  await page.clock.install();
  const { apple, saved } = await openAlone(page);
  await page.evaluate("playroomChunkReceived('0,0', null)");
  // Eight rounds of 4.1 seconds make 32.8 seconds. If each touch started the wait for saving anew,
  // steady play could put it off again and again.
  for (let round = 0; round < 8; round += 1) {
    await apple.dispatchEvent('click');
    await page.clock.runFor(4100);
  }
  expect((await saved()).length).toBeGreaterThanOrEqual(7);
});

test('a room of an older edition that came with the scene is saved once its own record is known', async ({ page }) => {
  // This first garden only serves to produce a real record, which is then marked with catalogue
  // version 1.
  const first = await openAlone(page);
  await page.evaluate("playroomChunkReceived('0,0', null)");
  await first.apple.dispatchEvent('click');
  await first.leave();
  const record = await page.evaluate<JourneyChunkRecord>("({ ...told.find(({ type }) => type === 'saveChunk').value, catalogVersion: 1 })");
  const scene = firstSnapshot();
  scene.wonder.journey = { offset: 0, x: 0, memory: [record] };
  const { saved, leave } = await openAlone(page, scene);
  // The page hears that the record kept for the room is the same old one that came with the scene.
  await page.evaluate((kept) => (window as unknown as { playroomChunkReceived: (key: string, value: unknown) => void }).playroomChunkReceived('0,0', kept), record);
  await leave();
  // Nobody touched this second garden, so the save comes from the older edition alone.
  expect(await saved()).toEqual(['0,0']);
});

test('a room that was played in before its late answer is saved only if it had begun as it was kept', async ({ page }) => {
  await openAlone(page);
  // The record of an untouched room, from which both rounds below begin.
  const record = await page.evaluate<JourneyChunkRecord>('jCapture(createJourneyCell(0, 0))');
  const scene = firstSnapshot();
  scene.wonder.journey = { offset: 0, x: 0, memory: [record] };
  // In the first round the late answer equals the beginning, so the play is saved. In the second
  // the kept cloud stands at 500, so the room began differently and nothing may be written over
  // it.
  for (const [cloudX, rooms] of [[record.cloudX, ['0,0']], [500, []]] as const) {
    const { apple, saved, leave } = await openAlone(page, scene);
    // The child plays before the answer arrives, which is what makes the comparison necessary.
    await apple.dispatchEvent('click');
    await page.evaluate(`playroomChunkReceived('0,0', ${JSON.stringify({ ...record, cloudX })})`);
    await leave();
    expect(await saved()).toEqual(rooms);
  }
});

test('the sound button stays in the app, shows what was chosen, and its choice is kept at once', async ({ page }) => {
  await openAlone(page, { ...firstSnapshot(), muted: true });
  const mute = page.getByRole('button', { name: 'Mute sounds' });
  await expect(mute).toBeVisible();
  await expect(mute).toHaveText('🔇');
  await mute.tap();
  await expect(mute).toHaveText('🔊');
  // The page was not sent to rest here, so the choice must have been saved by the tap itself. The
  // last save counts, as earlier ones may still say muted.
  expect(await page.evaluate("told.findLast(({ type }) => type === 'save').scene.muted")).toBe(false);
});

test('rain is heard from under its cloud, and softer from farther away', async ({ page }) => {
  await openAlone(page);
  // The calls for sound are noted in place of being played, so that their room, kind and position
  // can be read.
  await page.evaluate("playroomChunkReceived('0,0', null); var heard = []; jAmbient = (...call) => heard.push(call)");
  await page.getByRole('button', { name: 'Move the cloud over the pot' }).dispatchEvent('click');
  await expect.poll(() => page.evaluate('heard.at(-1)')).toEqual(['0,0:rain', 'rain', 0.22, { x: 330, y: 300 }]);
  // The same rain is placed once at x = 330 and once 430 farther left. The farther one must be
  // less near, and its pan smaller, which is more to the left.
  const [here, there] = await page.evaluate<{ pan: number; near: number }[]>('[jWorldSource({ x: 330, y: 300 }), jWorldSource({ x: -100, y: 300 })]');
  expect(there!.near).toBeLessThan(here!.near);
  expect(there!.pan).toBeLessThan(here!.pan);
});
