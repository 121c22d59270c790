import type { Page } from '@playwright/test';
import { exampleParents } from '../service/families';
import { signInParent } from '../service/testSignIn';
import { weeklyActivities } from '../src/content/weekly/lookups';
import type { WeeklyJourneyState } from '../src/weekly/journeyState';
import { expect, setNetwork, signIn, test } from './app';

const kabir = 'Kabir (6 years, Class 1)';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const cards = (page: Page) => button(page, /, Play$/);

/** Plays all six activities of week 1 as the app would. */
async function finishFirstWeek(service: string) {
  const { access_token: token } = await signInParent(service, exampleParents[kabir]);
  const call = async (action: string, body: object): Promise<WeeklyJourneyState> => {
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    const address = `${service}/api/learning/weekly/children/00000000-0000-4000-9000-000000000002${action}`;
    return (await fetch(address, { method: 'POST', headers, body: JSON.stringify({ class_level: 'class-1', ...body }) })).json();
  };
  await call('/prayer/start', {});
  await call('/prayer/finish', { acknowledged: true });
  for (const { id, questions } of weeklyActivities('class-1', 1)) {
    const { session_id } = await call(`/activities/${id}/start`, {});
    const answers = questions.map(({ answer }) => answer);
    await call(`/activities/${id}/finish`, { session_id, answers, manner_acknowledged: true, away_acknowledged: true });
  }
}

test('a school child finds the way from Home to an activity', async ({ page }) => {
  await signIn(page, kabir);
  await button(page, 'Open profile menu').click();
  await button(page, 'My Week').click();
  await button(page, 'Let’s play').click();
  await expect(page.getByRole('heading', { name: 'Week 1' })).toBeVisible();
  await expect(cards(page)).toHaveCount(1);
  await button(page, 'Choose another activity').click();
  await expect(cards(page)).toHaveCount(6);
  await button(page, 'How does a plant drink?, Play').click();
  await expect(page).toHaveURL(/\/activity\/w1-class-1-notice$/);
});

test('a finished week hands on to the next one when that opens', async ({ page, service }) => {
  await finishFirstWeek(service.address);
  await signIn(page, kabir);
  await page.goto('/all-weeks');
  await expect(button(page, 'Play again')).toBeVisible();
  await button(page, /^Week 2, Opens 20/).click();
  await expect(button(page, /, Locked$/)).toBeDisabled();

  await service.clock(Date.now() + 7 * 86_400_000);
  await page.goto('/week/1');
  await expect(page.getByRole('heading', { name: 'Week complete!' })).toBeVisible();
  await button(page, 'Play Week 2').click();
  await expect(button(page, 'Out in the morning sun, Play')).toBeEnabled();
});

test('without a connection the weeks stay on show until they can be read again', async ({ page, service }) => {
  await signIn(page, kabir);
  await page.goto('/all-weeks');
  await expect(button(page, 'Let’s play')).toBeEnabled();
  // The page still reads its weeks anew.
  await page.waitForLoadState('networkidle');
  await setNetwork(page, false);
  await button(page, 'Let’s play').click();
  await expect(page.getByRole('alert')).toContainText('Showing the last saved response.');
  await expect(cards(page)).toBeDisabled();

  await setNetwork(page, true);
  await service.fault({ path: '/api/learning/weekly', body: { weeks: 'soon' }, times: 1 });
  await button(page, 'Try again').click();
  await expect(page.getByRole('alert')).toContainText('Weekly details are unavailable');
  await button(page, 'Try again').click();
  await expect(cards(page)).toBeEnabled();
});
