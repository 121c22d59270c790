/** Activities in the hands of a three-year-old. */
import { expect, test, type Page } from '@playwright/test';
import { NURSERY_ACTIVITIES, nurseryActivity } from '../src/content/nursery/plan';
import { fingersOn, middleOf } from './fingers';
import { makeMove, openActivity } from './nurseryMoves';

const centreOf = (page: Page, thing: string) => middleOf(page.locator(thing));

// Keeps the first activity of each kind, so there is one test per kind. With kinds a, b, a the
// third is dropped, because the search finds index 0 and not 2.
for (const activity of NURSERY_ACTIVITIES.filter(({ kind }, index, all) => all.findIndex((other) => other.kind === kind) === index)) {
  test(`${activity.kind}: a resting thumb, double taps, sliding fingers and half a line spoil nothing`, async ({ page }) => {
    await openActivity(page, activity);
    const { draw, rest } = await fingersOn(page);
    await rest(0, [{ x: 4, y: 420 }, { x: 6, y: 436 }, { x: 8, y: 450 }]);

    // Forty moves are the most a game may take. If it has not ended by then, the loop stops and
    // the check for `.end` below fails.
    for (let move = 0; move < 40 && !(await page.locator('.end').count()); move += 1) {
      // The page names its next move as a path: one point is a tap, two are a carry, more are a
      // line to follow. Without a path the game is not ready yet, and the loop waits briefly and
      // asks again.
      const path = await page.evaluate(() => window.tembariNextMove());
      if (path?.length === 1) {
        const [{ x, y }] = path as [{ x: number; y: number }];
        // Two sliding taps on one spot, first to the right and then to the left, each ending 16
        // pixels away. Only 150 ms lie between them, as in a double tap; the longer pause follows
        // the second.
        for (const slide of [8, -8]) {
          await draw(1, [{ x, y }, { x: x + slide, y: y + 6 }, { x: x + 2 * slide, y }]);
          await page.waitForTimeout(slide > 0 ? 150 : 360);
        }
      } else if (path?.length) {
        const line = path.length > 2;
        // Draws the first half of the line and lets go, then starts anew with the whole of it. Of
        // five points `slice` takes two. A carry has no such half; it gets a middle point, so the
        // finger is also seen on its way.
        if (line) await draw(1, path.slice(0, path.length / 2));
        await draw(1, line ? path : [path[0]!, { x: (path[0]!.x + path[1]!.x) / 2, y: (path[0]!.y + path[1]!.y) / 2 }, path[1]!]);
      } else {
        await page.waitForTimeout(50);
      }
    }
    await expect(page.locator('.end')).toBeVisible();
  });
}

test('one thing is carried at a time, and a touch that the phone takes away does nothing', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-pelu-apples')!);
  const { rest, lift, cancel } = await fingersOn(page);
  const basket = await centreOf(page, '.gathering');
  // Both fingers take a different thing to the basket and stay down. One ghost means that the
  // second finger picked up nothing, and after both are lifted one thing lies inside.
  for (const finger of [0, 1]) await rest(finger, [await centreOf(page, `.tray [data-key="${finger}"]`), basket]);
  await expect(page.locator('.ghost')).toHaveCount(1);
  for (const finger of [0, 1]) await lift(finger, basket);
  await expect(page.locator('[data-inside]')).toHaveCount(1);

  // A finger is down on the button when the touch is cancelled. That must not count as a press, so
  // no feedback may appear.
  await rest(0, [await centreOf(page, '[data-ready]')]);
  await cancel();
  await expect(page.locator('.feedback')).toBeEmpty();
});

test('a thumb that rests on the car leaves it to the next finger', async ({ page }) => {
  await openActivity(page, nurseryActivity('nx-1-pelu-road')!);
  const { draw, rest } = await fingersOn(page);
  // The path is asked for before the thumb touches anything, so it belongs to the untouched road.
  const path = (await page.evaluate(() => window.tembariNextMove()))!;
  const { x, y } = await centreOf(page, '.rider');
  await rest(0, [{ x: x + 20, y }]);
  await page.waitForTimeout(600);
  // The finger starts on the car where it stands now, so the first four points of the path are
  // left out and the rest is followed to the end.
  await draw(1, [await centreOf(page, '.rider'), ...path.slice(4)]);
  await expect(page.locator('.feedback')).toHaveText('You did it!');
});

test('a thumb that rolls on a card leaves the others to the next finger', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-uvi-matching')!);
  const { draw, rest } = await fingersOn(page);
  const { x, y } = await centreOf(page, '.card >> nth=0');
  // The thumb rolls 30 pixels on the first card and stays. "Tap its twin." after a tap on the
  // fourth card shows that this one was taken as the first of a pair, and that the thumb had
  // chosen none.
  await rest(0, [{ x, y }, { x: x + 15, y }, { x: x + 30, y }]);
  await draw(1, [await centreOf(page, '.card >> nth=3')]);
  await expect(page.locator('.feedback')).toHaveText('Tap its twin.');
});

test('a finger that has pushed the ball and stays leaves the other ramp to the next one', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-3-rupo-roll')!);
  const { draw, move, rest } = await fingersOn(page);
  const { x, y } = await centreOf(page, '.rolling-ball');
  // The feedback has to come while the finger is still down, because it is never lifted here. The
  // one pixel it moves afterwards must not take hold of the ball again, or the tap on the other
  // ramp would be lost.
  await rest(0, [{ x, y }, { x: x + 30, y }, { x: x + 40, y: y + 10 }]);
  await expect(page.locator('.feedback')).toHaveText('Try the other ramp.');
  // It trembles.
  await move(0, [{ x: x + 41, y: y + 10 }]);
  await draw(1, [await centreOf(page, '[data-ramp=high]')]);
  await expect(page.locator('[data-ramp=high]')).toHaveAttribute('aria-pressed', 'true');
});

test('a thumb that rests on the tree calls no bird there that was let go half-way', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-3-pelu-act')!);
  // Two moves are played first to reach the step that is tested.
  for (let move = 0; move < 2; move += 1) await makeMove(page);
  const { draw, rest, lift } = await fingersOn(page);
  const { x, y } = await centreOf(page, '.traveller');
  await draw(0, [{ x, y }, { x: x + 40, y: y - 40 }]);
  const crown = await centreOf(page, '.act-tree > svg path >> nth=2');
  await rest(1, [crown]);
  // Leaves time for the bird let go on the way to settle while the thumb is on the tree. Neither
  // the resting nor the lifting may then finish the move.
  await page.waitForTimeout(1100);
  await lift(1, crown);
  await expect(page.locator('.feedback')).toBeEmpty();
});

test('a finger that goes to and fro in the paint stirs, and a thumb that rests there does not', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-2-rupo-mix')!);
  for (let paint = 0; paint < 2; paint += 1) await makeMove(page);
  const { draw, rest } = await fingersOn(page);
  const { x, y } = await centreOf(page, '.bowl');
  const toAndFro = [0, 40, 0, 40, 0, 40].map((slide) => ({ x: x + slide, y }));
  // The thumb makes two strokes of 40 pixels, there and back, and stays down: too little to stir.
  // The finger after it makes five, 200 pixels in all, and that is enough.
  await rest(0, toAndFro.slice(0, 3));
  await expect(page.locator('.feedback')).toBeEmpty();
  await draw(1, toAndFro);
  await expect(page.locator('.feedback')).toHaveText('You did it!');
});

test('a mouse that comes back without its button has let go', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-pelu-apples')!);
  // Playwright's own mouse remembers that its button is down and would say so with each move. The
  // raw event reports a move with no button held, and no release comes before it, as when the
  // button is let go outside the window.
  const browser = await page.context().newCDPSession(page);
  const { x, y } = await centreOf(page, '.tray [data-key="0"]');
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y - 60, { steps: 3 });
  await expect(page.locator('.ghost')).toHaveCount(1);
  await browser.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x: 10, y: 10, buttons: 0 });
  await expect(page.locator('.ghost')).toHaveCount(0);
});

test('a keyboard plays, too', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-pelu-apples')!);
  // Enter on the apple picks it, Enter on the basket puts it in, and Enter on the button hands it
  // over, so no dragging is needed. `press` focuses each thing first, which means that all three
  // must be able to take the focus.
  for (const thing of ['.tray [data-key="0"]', '.gathering', '[data-ready]']) await page.locator(thing).press('Enter');
  await expect(page.locator('.feedback')).toHaveText('You did it!');
});
