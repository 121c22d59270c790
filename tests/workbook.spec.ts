/*
 * Works through workbook steps as two children do, and checks what is kept of them: attempts,
 * skipped steps, a step put off, and an answer given before an absence. Questions are heard to
 * their end before they are answered, so the helper for that comes before the first choice.
 * Reloads and trips to the background show what lasts.
 */
import type { Page } from '@playwright/test';
import { expect, setForeground, signIn, test } from './app';

/**
 * A text has to match in full; a pattern decides for itself how much it matches.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });

/** Hears the question to its end. */
async function hear(page: Page) {
  await button(page, 'Hear this step').click();
  // Pause has to be seen first. Without this, the next line would pass before the voice had even
  // begun.
  await button(page, 'Pause').waitFor();
  await expect(button(page, 'Pause')).toBeHidden();
}

async function skip(page: Page) {
  await button(page, 'More help').click();
  await button(page, 'Skip this step').click();
}

test('Asha finds the same picture, and her mother can read about it later', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/workbook');
  await button(page, 'Find a matching picture').click();

  // The choices stay closed until the question has been heard.
  await expect(button(page, 'Ball')).toBeDisabled();
  await hear(page);
  // One wrong answer and one right one, both without a clue, make the '2 attempts' that the
  // history shows below.
  await button(page, 'Book').click();
  await button(page, 'Check my response').click();
  await expect(page.getByText('Let’s look again. You can try again or ask for a clue.')).toBeInViewport();
  await button(page, 'Try again').click();
  await button(page, 'Ball').click();
  await button(page, 'Check my response').click();
  await expect(page.getByText('You worked it out! Ready for the next step?')).toBeInViewport();
  await button(page, 'Next step').click();
  await skip(page);
  await skip(page);
  await expect(page.getByText('All done for now')).toBeVisible();

  await button(page, 'Back to journeys').click();
  // The history is read twice, first as it stands and then after a reload, and has to say the
  // same.
  for (const again of [false, true]) {
    if (again) await page.reload();
    await button(page, 'Practice history').click();
    await expect(page.getByText(/^Find a matching picture · .+ · Finished$/)).toBeVisible();
    await expect(page.getByText('NUR01-S01: Target shown on this item without a hint · 2 attempts')).toBeVisible();
  }
});

test('Kabir leaves a step for another day, takes it up again and goes on after an absence', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/workbook');
  const journey = button(page, 'Come back later');
  await journey.click();
  await button(page, 'Save this fresh check for later').click();
  await expect(page.getByText('Ready for another day')).toBeVisible();
  await button(page, 'Back to journeys').click();

  await journey.click();
  // The step is taken up again at once, so the time since the earlier session comes to 0 hours.
  await expect(page.getByText('Time since earlier session (device clock): 0 hours.')).toBeVisible();
  await hear(page);
  const answer = button(page, 'roots');
  await expect(answer).toBeEnabled();

  // Going away and coming back brings a greeting, but the question needn't be heard again: the
  // answer can be given at once.
  await setForeground(page, false);
  await setForeground(page, true);
  await expect(page.getByText('Welcome back. Tap below when you are ready.')).toBeVisible();
  await answer.click();
  await expect(page.getByText('You worked it out! Ready for the next step?')).toBeVisible();

  // After a minute the account is checked, and learning begins at Home again.
  await page.evaluate(() => {
    // The real clock is kept before it is replaced, or the new function would call itself without
    // end. Ninety seconds are past the minute.
    const { now } = Date;
    Date.now = () => now() + 90_000;
  });
  await setForeground(page, false);
  await setForeground(page, true);
  await expect(button(page, 'Open profile menu')).toBeVisible();
  await page.evaluate(() => {
    // The address changes without loading a page, which would bring the real clock back. pushState
    // announces nothing itself, so the event is sent by hand.
    window.history.pushState(null, '', '/workbook-activity/PL07');
    window.dispatchEvent(new PopStateEvent('popstate'));
  });
  await expect(page.getByText('You worked it out! Ready for the next step?')).toBeVisible();
});
