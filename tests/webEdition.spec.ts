/*
 * Plays through the web edition under /app on a wide screen with mouse and keys. The tests go from
 * the shelves into activities and back, and check where the web's weeks end and the phone app
 * takes over. Activities run in frames of their own, and some weeks are played through the service
 * beforehand so that a test can begin further on. Sign-in is done here by a local helper, since
 * this edition has its own welcome page.
 */
import type { Page } from '@playwright/test';
import { expect, fillFamily, test } from './app';
import { playWeek } from './classMoves';
import { makeMove } from './nurseryMoves';

// Holds for every test here: a desktop window and no touch, so nothing may depend on a tap.
test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false });

const asha = 'Asha (3 years, Nursery)';
/**
 * Whichever later week was asked for, the way back it carries is week 2.
 */
const continueInApp = /\/continue-in-app\?from=\/app\/week\/2$/;

async function signIn(page: Page, family: string) {
  await page.goto('/app/welcome');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: family }).click();
  // The profile menu shows that sign-in is complete. A new family is sent to fill in its details
  // first, so there is no menu to wait for.
  if (family !== 'New family') await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeVisible();
}

test('a child plays a week’s activity with the mouse, and finds it marked on the shelf', async ({ page }) => {
  await page.goto('/app');
  await page.getByRole('button', { name: 'Weekly Activities' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: asha }).click();
  await expect(page).toHaveURL(/\/app\/little-activities$/);
  await page.getByRole('link', { name: /^Weekly activities/ }).click();
  await page.getByRole('link', { name: 'Red and Yellow' }).click();
  const stage = page.locator('iframe[srcdoc*="tembariNurseryActive"]');
  await expect(stage.contentFrame().getByRole('button', { name: 'Show me' })).toBeVisible();
  // A real frame is needed here, not a locator, because only the frame can tell that it has been
  // detached.
  const frame = (await (await stage.elementHandle())!.contentFrame())!;
  // Moves are made until the activity closes its frame. A move that fails, perhaps because the
  // frame vanished in the middle of it, is passed over and the loop looks again. If the frame
  // never goes, the test's own time limit ends it.
  while (!frame.isDetached()) await makeMove(page, frame).catch(() => undefined);
  await page.getByRole('button', { name: 'My Week' }).click();
  await expect(page.getByRole('link', { name: 'Red and Yellow, finished' })).toBeVisible();

  // Whoever wants two things side by side gets a tab, as everywhere else.
  await expect(page.getByRole('link', { name: 'Picnic Packing' })).toHaveAttribute('href', /^\/app\/nursery\/n3-/);
});

test('keys alone reach a companion’s games, and one sees where they are', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/app/little-activities');
  const rupo = page.getByRole('link', { name: /^Explore with Rupo/ });
  await expect(rupo).toBeVisible();
  // Goes on with Tab until the link has the focus, at most eight times. If it is not reached by
  // then, the outline check below fails.
  for (let steps = 0; steps < 8 && !(await rupo.evaluate((link) => link === document.activeElement)); steps++) await page.keyboard.press('Tab');
  await expect(rupo).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Enter');
  await page.getByRole('link', { name: 'Picnic Packing' }).press('Enter');
  await page.getByRole('button', { name: 'Pause' }).press('Enter');
  await page.getByRole('button', { name: 'My Week' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Play with Rupo' })).toBeVisible();

  // A locked week still answers and says what is missing, while a locked activity in it is
  // disabled.
  await page.getByRole('button', { name: 'Week 2, Sort and try, locked' }).press('Enter');
  await expect(page.getByText('Finish Week 1 first.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Garden Gathering, locked' })).toBeDisabled();
  await page.getByRole('link', { name: 'Back to Activities' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Activities', exact: true })).toBeVisible();
});

test('the three scenes of counting to three stand on the shelf of week 1', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/app/this-week');
  await page.getByRole('button', { name: 'Count to 3' }).click();
  await page.getByRole('link', { name: 'Tea for three' }).click();
  await expect(page.getByText('Give one cup to each of the three guests.')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Drum time' })).toBeVisible();
});

test('what comes after week 2 leads to the phone, and “Back” doesn’t fall into it again', async ({ page }) => {
  await signIn(page, asha);
  for (const address of ['little-activities?week=3', 'this-week?number=4', 'week/3', 'nursery/n3-3-rupo-roll', 'activity/w3-nursery-numbers', 'language-practice/lj-v1-en-11']) {
    // Each address starts from the Learn page, so that there is a known page to go back to. If the
    // redirect left the address itself in the history, Back would land on it and be sent on to the
    // phone again.
    await page.goto('/app/learn');
    await expect(page.getByRole('heading', { name: 'Learn letters & words' })).toBeVisible();
    await page.goto(`/app/${address}`);
    // The address is given as the message, so a failure tells which of them it was.
    await expect(page, address).toHaveURL(continueInApp);
    await page.goBack();
    await expect(page, address).toHaveURL(/\/app\/learn$/);
  }
  await page.goto('/app/this-week');
  await page.getByRole('link', { name: /^Week 3 onwards/ }).click();
  await expect(page.getByRole('heading', { name: 'Week 3 is waiting in the app' })).toBeVisible();
  await page.getByRole('link', { name: 'Back to Week 2' }).click();
  // Coming back has to leave Week 2 chosen, not merely present.
  await expect(page.getByRole('button', { name: /^Week 2/, pressed: true })).toBeVisible();
});

test('a nursery child whose weeks begin with the third is shown the way to them', async ({ page }) => {
  await signIn(page, 'New family');
  await fillFamily(page);
  // The age is what sets this child apart: its weeks begin with the third, which the web doesn't
  // play, so the shelf offers the app and a way back.
  await page.getByRole('radio', { name: '5 years' }).click();
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await page.getByRole('button', { name: 'Open Tembari' }).click();
  await page.getByRole('button', { name: 'Weekly Activities' }).click();
  await page.getByRole('link', { name: /^Weekly activities/ }).click();
  await expect(page.getByRole('heading', { name: 'Week 3 continues in the app' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Back to Activities' })).toBeVisible();
});

test('a school child plays its class weeks, and learns where the third one is', async ({ page, service }) => {
  // The first week is played through the service before anyone signs in, and the clock is then set
  // seven days on (604,800,000 ms), after which Week 2 is open.
  await playWeek(service.address, {});
  await service.clock(Date.now() + 7 * 86_400_000);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/app/little-activities');
  await page.getByRole('link', { name: /^Puzzles with Uvi/ }).click();
  await page.getByRole('button', { name: 'Let’s play' }).click();
  await expect(page.getByRole('heading', { name: 'Week 2' })).toBeVisible();
  await page.getByRole('button', { name: /, Play$/ }).click();
  await expect(page).toHaveURL(/\/app\/activity\/w2-class-1-/);
  // A wide window needs no turning, so the request to turn the device must not be seen.
  await expect(page.getByText('Turn your device')).toBeHidden();

  // The second week is finished behind the open page, which learns of it only by the reload.
  await playWeek(service.address, { week: 2 });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'You finished Week 2' })).toBeVisible();
});

test('letters and numbers are a click away, and “Back” leads up again', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/app/little-activities');
  await page.getByRole('link', { name: /^Learn/ }).click();
  await page.getByRole('button', { name: 'Counting to 100' }).click();
  await expect(page).toHaveURL(/\/app\/counting$/);
  // Back goes up one level at a time: from counting to Learn, and from there to Activities.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Learn letters & words' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Activities', exact: true })).toBeVisible();
});

test('the web edition frames the dinosaurs’ valley, and leads back from it', async ({ page }) => {
  // The valley is opened directly, without signing in.
  await page.goto('/app/dinosaur-world');
  await expect(page.getByText('Opening Dinosaur World')).toBeHidden();
  const valley = page.frameLocator('iframe[title="Dinosaur habitats"]');
  // The opening notice also counts as hidden before it has appeared, so it is this button that
  // shows the valley is really there.
  await expect(valley.getByRole('button', { name: 'Visit the next dinosaur' })).toBeVisible();
  await page.getByRole('link', { name: 'Back to Worlds' }).click();
  await expect(page).toHaveURL(/\/app\/?$/);
});
