/*
 * Follows a school child through the list of weeks: to an activity, on to the next week, through a
 * change of class and a lost connection, and into the progress pages. Where a week must already be
 * played, playWeek does it at the service before the app signs in. The tests then change the
 * clock, the class or the network and check that the pages follow.
 */
import type { Page } from '@playwright/test';
import { weeklyActivities } from '../src/content/weekly/lookups';
import { expect, loseCalls, setForeground, setNetwork, signIn, test } from './app';
import { playWeek } from './classMoves';

const kabir = 'Kabir (6 years, Class 1)';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * An activity that may be opened has a name ending in ", Play", and a locked one ends in ",
 * Locked". This finds only the first kind.
 */
const cards = (page: Page) => button(page, /, Play$/);

test('a school child finds the way from Home to an activity', async ({ page }) => {
  await signIn(page, kabir);
  await button(page, 'Open profile menu').click();
  await button(page, 'My Week').click();
  await expect(button(page, 'Let’s play')).toBeEnabled();
  // A page that reads its weeks anew closes the button after a moment, on a busy machine even under a finger.
  await page.waitForLoadState('networkidle');
  await button(page, 'Let’s play').click();
  await expect(page).toHaveURL(/\/week\/1$/);
  // The week first offers a single activity, and all six appear only on request.
  await expect(cards(page)).toHaveCount(1);
  await button(page, 'Choose another activity').click();
  await expect(cards(page)).toHaveCount(6);
  await button(page, 'How does a plant drink?, Play').click();
  await expect(page).toHaveURL(/\/activity\/w1-class-1-notice$/);
});

test('a finished week hands on to the next one when that opens', async ({ page, service }) => {
  await playWeek(service.address, {});
  await signIn(page, kabir);
  await page.goto('/all-weeks');
  await expect(button(page, 'Play again')).toBeVisible();
  await button(page, 'My progress').click();
  await expect(page).toHaveURL(/\/weekly-progress$/);
  await page.goBack();
  // The name goes on with a date whose year starts with 20, so the test doesn't depend on the day
  // it runs.
  await button(page, /^Week 2, Opens 20/).click();
  // The check needs exactly one match, so a week that isn't open shows one locked card.
  await expect(button(page, /, Locked$/)).toBeDisabled();

  // Seven days, at 86,400,000 milliseconds each, bring the service to the opening of week 2. The
  // page is opened afterwards so that it reads the new state.
  await service.clock(Date.now() + 7 * 86_400_000);
  await page.goto('/week/1');
  await expect(page.getByRole('heading', { name: 'Week complete!' })).toBeVisible();
  await button(page, 'Play Week 2').click();
  await expect(button(page, 'Out in the morning sun, Play')).toBeEnabled();
});

test('a child whose class changes while the weeks are open finds the new class’s weeks', async ({ page, service }) => {
  await signIn(page, kabir);
  await page.goto('/week/1');
  // The titles come from each class's own first activity, so seeing the second one enabled shows
  // that the weeks were really exchanged.
  const [first, later] = (['class-1', 'class-2'] as const).map((classId) => button(page, `${weeklyActivities(classId, 1)[0]!.title}, Play`));
  await expect(first!).toBeEnabled();
  await service.set({ classes: { Kabir: 'class-2' } });
  // Leaving the app and coming back is the only prompt to read the weeks again. The page is
  // neither reloaded nor touched.
  await setForeground(page, false);
  await setForeground(page, true);
  await expect(later!).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('without a connection the weeks stay on show until they can be read again', async ({ page, service }) => {
  await signIn(page, kabir);
  await page.goto('/all-weeks');
  await expect(button(page, 'Let’s play')).toBeEnabled();
  // The page still reads its weeks anew.
  await page.waitForLoadState('networkidle');
  // The connection goes only after the weeks have been read, since there must be a saved response
  // to show.
  await setNetwork(page, false);
  await button(page, 'Let’s play').click();
  await expect(page.getByRole('alert')).toContainText('Showing the last saved response.');
  // The card stays visible but can't be opened while its week comes from the saved response.
  await expect(cards(page)).toBeDisabled();

  await setNetwork(page, true);
  // The connection is back, but one reply has text where the weeks should be. It must be reported
  // like a failure, and since the fault applies once, the second "Try again" gets a proper reply.
  await service.fault({ path: '/api/learning/weekly', body: { weeks: 'soon' }, times: 1 });
  await button(page, 'Try again').click();
  await expect(page.getByRole('alert')).toContainText('Weekly details are unavailable');
  await button(page, 'Try again').click();
  await expect(cards(page)).toBeEnabled();
});

test('a family sees what is done, started and left, and the parent’s report agrees', async ({ page, service }) => {
  // Two activities are finished and a third is only started, which gives the three different
  // counts below.
  await playWeek(service.address, { finished: 2, begun: 3 });
  await signIn(page, kabir);
  await page.goto('/weekly-progress');
  // It fails until it may work: the app asks anew by itself whenever the weeks do.
  const attempts = '**/rest/v1/rpc/tembari_mobile_weekly_attempts';
  const network = await loseCalls(page, attempts);
  await button(page, 'See progress').click();
  await expect(page.getByText('2 of 6 completed')).toBeVisible();
  // Completed and remaining are known without the attempts: 6 - 2 = 4. How many of those four were
  // started isn't, so a dash stands there and not a zero.
  await expect(page.getByText('Started: — · Not started: — · Remaining: 4')).toBeVisible();
  network.lost = false;
  await button(page, 'Try again').click();
  // With the attempts read, the four remaining split into 1 started and 3 not started.
  await expect(page.getByText('Started: 1 · Not started: 3 · Remaining: 4')).toBeVisible();
  await button(page, 'Hide progress').click();
  network.lost = true;
  // Opening the progress again asks again. When that fails, the dashes return and the earlier
  // numbers aren't shown as if they were current.
  await button(page, 'See progress').click();
  await expect(page.getByText('Started: — · Not started: — · Remaining: 4')).toBeVisible();
  await expect(page.getByText('0 of 6 completed').first()).toBeVisible();
  await page.goto('/parent?section=progress');
  // The parent's page must show the same two finished activities.
  await expect(page.getByText('2', { exact: true })).toBeVisible();
});
