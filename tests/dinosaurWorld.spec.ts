/** The valley of the dinosaurs under real fingers. */
import type { Page } from '@playwright/test';
import dinosaurWorldPage from '../generated/pages/dinosaurWorld';
import { withPageData } from '../src/lib/page/data';
import { beginning } from '../src/worlds/host/pageCalls';
import { expect, test } from './app';
import { fingersOn } from './fingers';

/**
 * Takes the place of the bridge to the native app and keeps each message, parsed, in the order
 * sent. It has to exist before the world's own scripts run, so it goes into the head right after
 * the title.
 */
const ear = '<script>window.heard=[];window.ReactNativeWebView={postMessage:(text)=>heard.push(JSON.parse(text))}</script>';
const heard = (page: Page) => page.evaluate(() => (window as unknown as { heard: object[] }).heard);

/**
 * Builds the page as the host would, with the app's mute setting and whether the world may run
 * yet. It returns the fingers together with the status line, in which the world says what
 * happened.
 */
async function enter(page: Page, { active = true, muted = false } = {}) {
  await page.setContent(beginning(withPageData(dinosaurWorldPage, { muted }), active).replace('</title>', `</title>${ear}`));
  return { ...(await fingersOn(page)), voice: page.getByRole('status') };
}

/** Where the first dinosaur lies when the world opens on a phone held upright. */
const stegosaurus = { x: 90, y: 598 };

test('beside a resting thumb, a tap that slides a little is answered', async ({ page }) => {
  const { rest, draw, voice } = await enter(page);
  await expect(voice).toHaveText('Brush the trembling fern or drop a pebble in the river.');
  // The resting thumb drifts by 2 pixels and stays down. The tap of the other finger must be
  // answered all the same.
  await rest(0, [{ x: 300, y: 700 }, { x: 302, y: 702 }]);
  await draw(1, [stegosaurus, { x: stegosaurus.x + 9, y: stegosaurus.y + 5 }]);
  await expect(voice).toHaveText('Stegosaurus calls.');
  await expect(page.getByRole('group', { name: 'Play with this dinosaur' })).toBeVisible();
});

test('a dinosaur that is carried when a second finger stretches the land, or the app goes away, stays at its place', async ({ page }) => {
  const { rest, move, lift, draw, voice } = await enter(page);
  await expect(voice).not.toBeEmpty();
  // The finger carries the dinosaur to (220, 560) and is still down when the app goes away. The
  // lift that follows comes while the world is paused.
  await rest(0, [stegosaurus, { x: 140, y: 590 }, { x: 220, y: 560 }]);
  await page.evaluate(() => window.TembariHostLifecycle!(false));
  await lift(0, { x: 220, y: 560 });
  await page.evaluate(() => window.TembariHostLifecycle!(true));
  // A tap at the starting place must find the dinosaur there, so the unfinished carry left it
  // where it was.
  await draw(0, [stegosaurus]);
  await expect(voice).toHaveText('Stegosaurus calls.');

  await rest(0, [stegosaurus, { x: 140, y: 590 }, { x: 180, y: 580 }]);
  // Carrying hides the buttons for playing with the dinosaur. Waiting for that makes sure the
  // carry has begun before the second finger lands.
  await expect(page.getByRole('group', { name: 'Play with this dinosaur' })).toBeHidden();
  // From here both fingers move in turns, which stretches the land. The first finger goes far to
  // the left meanwhile, and the dinosaur must not be carried along.
  await rest(1, [{ x: 300, y: 500 }]);
  await move(1, [{ x: 320, y: 480 }]);
  await move(0, [{ x: 150, y: 590 }, { x: 120, y: 600 }, { x: 60, y: 620 }]);
  await move(1, [{ x: 340, y: 460 }]);
  await lift(0, { x: 60, y: 620 });
  await lift(1, { x: 340, y: 460 });
  // After both fingers have lifted, the world must take an ordinary press again and show the next
  // dinosaur's buttons.
  await page.getByRole('button', { name: 'Visit the next dinosaur' }).click();
  await expect(page.getByRole('group', { name: 'Play with this dinosaur' })).toBeVisible();
});

test('a trail is followed although a thumb that rested there lifts, drifts or lands while it is drawn', async ({ page }) => {
  const { rest, move, lift, draw, voice } = await enter(page);
  const lead = page.getByRole('button', { name: 'Lead me' });
  const thumb = { x: 300, y: 700 };
  await expect(voice).not.toBeEmpty();
  await draw(0, [stegosaurus]);
  // The thumb comes down once before the trail is begun and once while it is being drawn. In both
  // cases it then drifts and lifts before the drawing finger does.
  for (const landsFirst of [true, false]) {
    await lead.click();
    await expect(lead).toHaveAttribute('aria-pressed', 'true');
    if (landsFirst) await rest(0, [thumb]);
    await rest(1, [{ x: 170, y: 570 }, { x: 210, y: 560 }]);
    if (!landsFirst) await rest(0, [thumb]);
    await move(0, [{ x: 310, y: 702 }]);
    await lift(0, { x: 310, y: 702 });
    // The thumb's lift must not end the trail. Only the lift of finger 1 does, after which the
    // button is no longer pressed.
    await expect(lead).toHaveAttribute('aria-pressed', 'true');
    await move(1, [{ x: 250, y: 560 }]);
    await lift(1, { x: 250, y: 560 });
    await expect(lead).toHaveAttribute('aria-pressed', 'false');
  }
});

test('the world is ready once it may run, and begins as quiet as the app', async ({ page }) => {
  await enter(page, { active: false, muted: true });
  await expect(page.getByRole('button', { name: 'Enable sounds' })).toBeVisible();
  // The list is compared as a whole: before it may run, the world has told its mute state and
  // nothing else, so it hasn't called itself ready.
  expect(await heard(page)).toEqual([{ type: 'world-mute', muted: true }]);
  await page.evaluate(() => window.TembariHostLifecycle!(true));
  // Readiness comes some time after the host lets the world run, so the messages are read until it
  // is among them.
  await expect.poll(() => heard(page)).toContainEqual({ type: 'world-ready' });
});

test('the guide leads to a dinosaur, its food is found, and it eats', async ({ page }) => {
  const { voice } = await enter(page);
  await page.getByRole('button', { name: 'Open dinosaur field guide' }).click();
  await page.getByRole('button', { name: 'Triceratops' }).click();
  await expect(voice).toHaveText('Triceratops · Three Horn Clearing');
  await page.getByRole('button', { name: 'Find food' }).click();
  // The button to put the food down shows that it has been picked up, which must come before it
  // can be offered.
  await expect(page.getByRole('button', { name: 'Put down cycad fronds' })).toBeVisible();
  await page.getByRole('button', { name: 'Offer food' }).click();
  await expect(voice).toHaveText('Triceratops is munching cycad fronds.');
});

test('a visitor plays there, too, and finds the way out', async ({ page }) => {
  await page.goto('/dinosaur-world');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // The address must end right after the port and a slash, which is the start page. No sign-in
  // comes before this test's visit.
  await expect(page).toHaveURL(/:\d+\/$/);
});
