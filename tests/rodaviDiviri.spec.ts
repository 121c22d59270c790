/** The paper world under real fingers. */
import { expect, test, type Page } from '@playwright/test';
import rodaviDiviriPage from '../generated/pages/rodaviDiviri';
import { fingersOn, middleOf } from './fingers';

// Holds for each test of the file unless it sets another size itself: a phone lying on its side,
// with touch switched on.
test.use({ viewport: { width: 800, height: 360 }, hasTouch: true });

const thing = (page: Page, id: string) => page.locator(`#toy-${id}`);

async function enter(page: Page) {
  await page.setContent(rodaviDiviriPage);
  const fingers = await fingersOn(page);
  return fingers;
}

test('beside a resting thumb, a door that is tapped twice stands open', async ({ page }) => {
  const { rest, draw } = await enter(page);
  const thumb = await middleOf(thing(page, 'tulsi'));
  await rest(0, [thumb, { x: thumb.x + 3, y: thumb.y + 2 }]);
  const door = await middleOf(thing(page, 'front-door'));
  // The finger strays by 5 and 3, about 5.8 pixels, and this still has to count as a tap. In the
  // next test 9 pixels is already a drag, so the limit must stay between the two.
  await draw(1, [door, { x: door.x + 5, y: door.y + 3 }]);
  await draw(1, [door]);
  await expect(thing(page, 'front-door')).toHaveAttribute('aria-pressed', 'true');
  // Once `acting` is gone the movement is over, so the transform read next is the one the leaf
  // rests in and not one it passes through. The second tap must not have shut the door again.
  await expect(thing(page, 'front-door')).not.toHaveClass(/acting/);
  await expect(thing(page, 'front-door').locator('[data-r="front-leaf"]')).toHaveAttribute('transform', /^matrix\(-0\.41/);
  await expect(thing(page, 'tulsi')).not.toHaveClass(/acting/);
});

test('whoever slides farther drags the sheet, and touches nothing', async ({ page }) => {
  const { draw } = await enter(page);
  const door = await middleOf(thing(page, 'front-door'));
  // The finger ends where it began. What counts is how far it went on the way, 9 pixels, and not
  // the distance between start and end.
  await draw(0, [door, { x: door.x + 9, y: door.y }, door]);
  await expect(thing(page, 'front-door')).not.toHaveClass(/held/);
  await expect(thing(page, 'front-door')).not.toHaveClass(/acting/);
});

test('where the squares of two things overlap, a finger moves the one it sees', async ({ page }) => {
  const { draw } = await enter(page);
  // The point is given as a share of the door's box, so it meets the same part of the drawing
  // whatever the scale.
  const { x, y, width, height } = (await thing(page, 'front-door').boundingBox())!;
  // A post of the door, which Dadi's square covers.
  await draw(0, [{ x: x + width * 0.73, y: y + height * 0.72 }]);
  await expect(thing(page, 'front-door')).toHaveClass(/acting/);
  await expect(thing(page, 'dadi')).not.toHaveClass(/acting/);
});

test('the sheet goes on for ever, and two fingers stretch it', async ({ page }) => {
  const { draw, rest, move } = await enter(page);
  const start = (await middleOf(thing(page, 'clock'))).x;
  // Each round drags 700 pixels to the left. The first is made in any case, because the clock
  // stands at its start then and the loop would end at once. After that it goes on until the clock
  // is back within 250 pixels.
  let dragged = 0;
  // Home lies 3,200 units away in either direction.
  for (; dragged < 8000 && (dragged < 700 || Math.abs((await middleOf(thing(page, 'clock'))).x - start) > 250); dragged += 700) {
    await draw(0, [{ x: 770, y: 200 }, { x: 500, y: 200 }, { x: 200, y: 200 }, { x: 70, y: 200 }]);
    await page.waitForTimeout(120);
  }
  // Three rounds, 2,100 pixels, are the least that passes, so a clock that never moved fails here.
  // A clock that never came back would leave the loop at 8,400 and fail below.
  expect(dragged).toBeGreaterThan(2000);
  expect(dragged).toBeLessThan(8000);

  const before = (await thing(page, 'clock').boundingBox())!.width;
  await rest(0, [{ x: 380, y: 180 }]);
  await rest(1, [{ x: 420, y: 180 }]);
  // The fingers go from 40 pixels apart to 290 and 510, which is 220 apart. The clock needs to
  // grow by half only, so the test does not depend on the exact scale.
  for (const apart of [12, 30, 60, 90]) {
    await move(0, [{ x: 380 - apart, y: 180 }]);
    await move(1, [{ x: 420 + apart, y: 180 }]);
  }
  await expect.poll(async () => (await thing(page, 'clock').boundingBox())!.width).toBeGreaterThan(before * 1.5);
});

test('turning the phone and back leaves everything as large as it was', async ({ page }) => {
  await enter(page);
  const widthOf = async (id: string) => (await thing(page, id).boundingBox())!.width;
  const before = await widthOf('clock');
  await page.setViewportSize({ width: 360, height: 800 });
  await expect.poll(() => widthOf('clock')).toBeGreaterThan(before * 1.2);
  await page.setViewportSize({ width: 800, height: 360 });
  await expect.poll(() => widthOf('clock')).toBeCloseTo(before, 0);
});

test('a page that rests stands still, and its things where they were going', async ({ page }) => {
  const { draw } = await enter(page);
  await draw(0, [await middleOf(thing(page, 'fan'))]);
  await expect(thing(page, 'fan')).toHaveClass(/acting/);
  // Going to rest must set the end of the movement at once: 1080 degrees are three whole turns, so
  // the fan looks as it does when it has run out.
  await page.evaluate(() => window.TembariHostLifecycle!(false));
  await expect(thing(page, 'fan')).not.toHaveClass(/acting/);
  await expect(thing(page, 'fan').locator('[data-r="spin"]')).toHaveAttribute('transform', 'rotate(1080 60 60)');
});

test('on an upright phone Dadi blinks, though nothing else stirs', async ({ page }) => {
  // The size is set before the page is filled, so the page starts upright and is not turned later.
  // The pattern below takes `scaleY(0)` as well as a lid still closing, such as `scaleY(0.4)`.
  await page.setViewportSize({ width: 360, height: 800 });
  await enter(page);
  // It takes a moment only: each frame is looked at.
  await page.waitForFunction(() => /scaleY\(0/.test(document.querySelector('#toy-dadi .eyelid')?.getAttribute('style') ?? ''));
});
