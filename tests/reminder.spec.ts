/*
 * Sets, changes and removes the daily reminder in the parent's pages, and checks the messages
 * shown for it. The first test allows notifications before anything else and follows one reminder
 * through a reload, switching off and a new sign-in. The others look at a parent without that
 * permission and at the way back through the settings. Since the same line tells that nothing is
 * scheduled before a reminder is set and after it is gone, the order of the steps gives that line
 * its meaning.
 */
import { expect, signIn, test } from './app';

const asha = 'Asha (3 years, Nursery)';

test('a parent sets one daily reminder, which goes with the parent', async ({ page }) => {
  await page.context().grantPermissions(['notifications']);
  await signIn(page, asha);
  await page.goto('/parent?next=reminders');
  await expect(page.getByText('No learning reminder is scheduled.')).toBeVisible();
  const hour = page.getByLabel('Hour, 00 to 23');
  const minute = page.getByLabel('Minutes, 00 to 59');
  const save = page.getByRole('button', { name: 'Save daily reminder' });
  await expect(hour).toHaveValue('18');

  // Hours end at 23, so 24 must turn saving off, and a valid hour turns it on again. The minutes
  // are left alone, which gives 8:00.
  await hour.fill('24');
  await expect(save).toBeDisabled();
  await hour.fill('8');
  await save.click();
  await expect(page.getByText('Your daily reminder is saved for 8:00 AM.')).toBeVisible();
  await hour.fill('7');
  await minute.fill('5');
  // Saving again replaces the time: 7 and 5 become 7:05, and after the reload that is the one
  // reminder shown.
  await save.click();
  await expect(page.getByText('Your daily reminder is saved for 7:05 AM.')).toBeVisible();
  await expect(page.getByText('This browser keeps the time but cannot remind you.')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Daily at 7:05 AM.')).toBeVisible();
  // The stored hour comes back with two digits, though it was typed as 7.
  await expect(hour).toHaveValue('07');

  await page.getByRole('button', { name: 'Turn reminders off' }).click();
  await expect(page.getByText('Learning reminders are off on this device.')).toBeVisible();
  await expect(page.getByText('No learning reminder is scheduled.')).toBeVisible();
  // The fields keep their time when reminders are turned off, so saving without typing brings 7:05
  // back. A reminder must be set here, or its absence after the log-out would prove nothing.
  await save.click();
  await expect(page.getByText('Daily at 7:05 AM.')).toBeVisible();

  await page.getByRole('button', { name: 'Back to parent settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Parent Zone' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: asha }).click();
  await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeVisible();
  await page.goto('/reminders');
  // The same child is chosen again on the same device, yet the reminder is gone, because logging
  // out took it away.
  await expect(page.getByText('No learning reminder is scheduled.')).toBeVisible();
});

test('a parent who refused notifications learns what to do', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/reminders');
  await page.getByLabel('Hour, 00 to 23').fill('9');
  // Permission was not granted here as it was in the first test, so saving must fail with advice
  // and leave nothing scheduled.
  await page.getByRole('button', { name: 'Save daily reminder' }).click();
  await expect(page.getByRole('alert')).toContainText('Notifications are blocked. Open your device settings, allow Tembari notifications');
  await expect(page.getByText('No learning reminder is scheduled.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open device notification settings' })).toBeVisible();
  // The hour stays as typed, so the parent can save it after changing the device's settings.
  await expect(page.getByLabel('Hour, 00 to 23')).toHaveValue('9');
});

test('the way back from the reminder leads to the settings, and from there out of them', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/parent?section=privacy');
  await page.getByRole('button', { name: 'Daily learning reminder' }).click();
  await page.getByRole('button', { name: 'Back to parent settings' }).click();
  // The second way back must lead out to learning. Returning to the reminder instead would send
  // the parent round in a circle.
  await page.getByRole('button', { name: 'Back to learning' }).click();
  await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeVisible();
});
