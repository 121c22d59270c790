/** Two children in the world of small number games. */
import type { Page } from '@playwright/test';
import type { MathsConfiguration } from '../src/worlds/rizozUduda/channel';
import { rizozUdudaDocument } from '../src/worlds/rizozUduda/rizozUdudaDocument';
import { aMomentLater, expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

// The sum is 5 + 5 = 10, which is over 7, and then a 2 finishes it. That works out only if the
// refused second 5 is not kept: 5 + 2 = 7, whereas 10 + 2 would be further off than before.
test('apples for seven rupees: ten are too many, and the tick stays', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/learn?world=maths');
  const maths = page.frameLocator('iframe[title="Rizoz Ududa"]');
  const pay = (rupees: number) => maths.getByRole('button', { name: `coin ${rupees}` }).click();
  // Matched at its start only, so the same locator still finds the button when a tick picture adds
  // to its name. Locators look afresh at each use, which is why it also serves after the reload.
  const money = maths.getByRole('button', { name: /^Money/ });
  await money.click();
  // The sentence reaches the service some time after the click, so its log is asked again and
  // again instead of once.
  await expect.poll(async () => JSON.stringify(await service.log())).toContain('These apples cost 7 rupees.');

  await pay(5);
  await pay(5);
  await expect(maths.getByRole('status')).toHaveText('Look again. Try another piece.');
  await pay(2);
  await expect(maths.getByRole('status')).toHaveText('✓ Money');

  // The reload throws away what the page holds in memory. A tick seen after it must come from what
  // was kept elsewhere, and the moment before it leaves time for that.
  await aMomentLater(page);
  await page.reload();
  await expect(money.getByRole('img', { name: 'Completed' })).toBeVisible();
  await maths.getByRole('button', { name: 'Learning Zone' }).click();
  await expect(page).toHaveURL(/\/learn$/);
});

test('three parcels, counted on the boat, tick their game on the shelf', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/learn?world=maths');
  const maths = page.frameLocator('iframe[title="Rizoz Ududa"]');
  await maths.getByRole('button', { name: 'Age 2' }).click();
  await maths.getByRole('button', { name: 'Count to three' }).click();
  // The game button is pressed inside the frame, but parcels and deck are looked up in the page
  // around it. The deck needs `force`, because Playwright otherwise waits for a thing to stand
  // still before it clicks.
  for (const parcel of [1, 2, 3]) {
    await page.getByRole('button', { name: `Parcel ${parcel}` }).click();
    // The boat rocks all the time.
    await page.getByRole('button', { name: 'Boat deck' }).click({ force: true });
  }
  await expect(page.getByText('Three!')).toBeVisible();
  await page.getByRole('button', { name: 'Back to Activities' }).click();
  await maths.getByRole('button', { name: 'Age 2' }).click();
  await expect(maths.getByRole('button', { name: /^Count to three/ }).getByRole('img', { name: 'Completed' })).toBeVisible();
});

/** The page by itself, for a child of this age. */
async function openPage(page: Page, configuration: object) {
  // The clock must be installed before the content is set, so that the page's scripts find the
  // replaced timers when they start. Without that order `runFor` would not move them.
  await page.clock.install();
  // The cast lets a test pass just the fields it cares about; the compiler does not check that the
  // rest are there.
  await page.setContent(rizozUdudaDocument(configuration as MathsConfiguration));
  const fingers = await fingersOn(page);
  return fingers;
}

test('beside a resting thumb, berries go where they are carried, and a full plate takes no more', async ({ page }) => {
  const { rest, draw, cancel } = await openPage(page, { age: 3, language: 'en', completed: [] });
  await page.getByRole('button', { name: 'Equal amounts' }).click();
  const plate = page.getByRole('button', { name: 'Plate 1' });
  const berries = page.getByRole('button', { name: 'berry' });
  // Finger 0 is never lifted here, so it lies on Plate 2 through each carry that finger 1 makes.
  await rest(0, [await middleOf(page.getByRole('button', { name: 'Plate 2' }))]);
  // The numbers are the berries left after each carry. The first three go from 6 to 3 and fill the
  // plate; the fourth is refused, so 3 stays 3. Both middles are measured again each round,
  // because `first()` may be another berry by then.
  for (const left of [5, 4, 3, 3]) {
    const [from, to] = [await middleOf(berries.first()), await middleOf(plate)];
    await draw(1, [from, { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 }, to]);
    await expect(berries).toHaveCount(left);
    await page.clock.runFor(1000);
  }
  await expect(page.getByRole('status')).toHaveText('Look again. Try another piece.');

  // The phone takes a berry out of the hand: it is back in its place. Styles move it in the browser's own time.
  await page.waitForTimeout(500);
  // The place is compared exactly at the end, so it has to be measured once the berry has stopped
  // moving. Finger 2 then holds it 40 to the left and 90 up, without letting go, until the touch
  // is cancelled.
  const start = await middleOf(berries.last());
  await rest(2, [start, { x: start.x - 40, y: start.y - 90 }]);
  await cancel();
  await page.clock.runFor(1000);
  await expect.poll(() => middleOf(berries.last())).toEqual(start);
});

test('whoever taps the same bead briskly goes on counting', async ({ page }) => {
  const { tapBriskly } = await openPage(page, { age: 3, language: 'en', completed: [] });
  await page.getByRole('button', { name: 'Count to ten' }).click();
  // Ten brisk taps bring the track to 4: quick repeats do not count one by one, yet they are not
  // all swallowed as one tap either.
  await tapBriskly(0, await middleOf(page.getByRole('button', { name: 'red' })), 10);
  await expect(page.locator('.track')).toHaveText('4');
});

test('a game is as large at once as it can be, and the shelf still shows it afterwards', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await openPage(page, { age: 4, language: 'en', completed: [] });
  const game = page.getByRole('button', { name: 'Share equally' });
  await game.click();
  const berry = page.getByRole('button', { name: 'berry' }).first();
  await page.waitForTimeout(1000);
  const { width } = (await berry.boundingBox())!;
  // One pixel more makes the page lay itself out again. Had the first layout been too small, the
  // berry would grow now; `toBeCloseTo` with 0 digits allows a difference below half a pixel.
  await page.setViewportSize({ width: 820, height: 1181 });
  await page.waitForTimeout(200);
  expect((await berry.boundingBox())!.width).toBeCloseTo(width, 0);

  // On a screen this small the shelf may not fit, so the game just left has to be within view and
  // not merely in the page.
  await page.setViewportSize({ width: 360, height: 640 });
  await page.getByRole('button', { name: 'Rizoz Ududa' }).click();
  await expect(game).toBeInViewport();
});

test('the shelf shows the child’s own age, and comes back after the last game of it', async ({ page }) => {
  await openPage(page, { age: 4, language: 'hi', completed: [24, 24.5, 0, 51] });
  const ages = page.getByRole('group', { name: 'उम्र के पड़ाव' }).getByRole('button');
  await expect(ages).toHaveText(['2+', '3+', '4+']);
  await expect(ages.nth(2)).toHaveAttribute('aria-pressed', 'true');
  // Four entries in `completed` give one tick among the games shown for this age.
  await expect(page.getByRole('img', { name: 'पूरा' })).toHaveCount(1);
  // Just the age is sent. The Hindi names looked for below show that the language given at the
  // start must outlast such a partial change.
  await page.evaluate(() => window.mathsConfigure!({ age: 2 }));
  await expect(ages).toHaveCount(3);

  await page.getByRole('button', { name: 'बराबर बाँटो' }).click();
  // Berries 0, 2, 4 and 6 go to plate 1, the others to plate 2, so each ends with four. `first()`
  // finds the next berry each time.
  for (const berry of Array.from({ length: 8 }, (_, index) => index)) {
    await page.getByRole('button', { name: 'berry' }).first().click();
    await page.getByRole('button', { name: `प्लेट ${1 + (berry % 2)}` }).click();
  }
  await expect(page.getByRole('status')).toHaveText('✓ बराबर बाँटो');
  // The shelf returns by a timer of the page, which the installed clock carries past. The second
  // tick is the game just finished, beside the one from the configuration.
  await page.clock.runFor(1600);
  await expect(page.getByRole('img', { name: 'पूरा' })).toHaveCount(2);
});
