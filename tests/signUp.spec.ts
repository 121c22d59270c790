/*
 * Takes a new family from the invite code through the setup form and the spoken welcome to its
 * first Home, and later back in after logging out. Most tests begin with `signIn` as "New family"
 * and let `fillFamily` complete the form, which makes the child Tara, three years old. They then
 * break one step, such as the network, the foreground or the code, and check that nothing typed or
 * done is lost. The saved request is read from the `service` log, because the screen does not show
 * what was sent.
 */
import { expect, fillFamily, setForeground, setNetwork, signIn, test } from './app';
import { makeMove } from './nurseryMoves';

test('a new family comes in with an invite, hears the welcome and meets the Worlds once', async ({ page, service }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Worlds', exact: true }).click();

  const google = page.getByRole('button', { name: 'Continue with Google' });
  await page.getByRole('button', { name: 'Have a referral code?' }).click();
  await page.getByLabel('Referral code').fill('0123456789ab');
  // A code that is typed but not applied holds the sign-in back, so that it cannot be left behind
  // unnoticed. It is typed in small letters and comes back in capitals.
  await expect(google).toBeDisabled();
  await page.getByRole('button', { name: 'Apply code' }).click();
  await expect(page.getByText('✓ Invite applied · 0123456789AB')).toBeVisible();
  await google.click();
  await page.getByRole('button', { name: 'New family' }).click();

  await fillFamily(page);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome to Tembari' })).toBeVisible();

  // Nothing is pressed: the welcome ends by itself, and the choice made as a visitor opens over Home.
  await expect(page.getByRole('heading', { name: 'Worlds' })).toBeVisible();
  // Going back from the Worlds must lead to Home, so Home has to lie beneath them in the history.
  // The reload then shows Home again: the visitor's choice is used up and does not open the Worlds
  // a second time.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'What will you play, Tara?' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'What will you play, Tara?' })).toBeVisible();

  // Phone and invite have to travel in the same call. The code is expected in capitals here too,
  // so it is the applied form that is sent and not the typed one.
  const [saved] = await service.log('/rest/v1/rpc/tembari_set_parent_phone');
  expect(JSON.stringify(saved!.body)).toContain('+919876543210');
  expect(JSON.stringify(saved!.body)).toContain('"tembari_invited_by":"0123456789AB"');
});

test('a family that logs out comes back to what its child has done', async ({ page }) => {
  await signIn(page, 'New family');
  await fillFamily(page);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await page.getByRole('button', { name: 'Open Tembari' }).click();
  const shelf = page.getByRole('button', { name: 'Weekly Activities', exact: true });
  await shelf.click();
  await page.getByRole('button', { name: 'Red and Yellow', exact: true }).click();
  // `makeMove` and `isDetached` need the frame itself, which a frame locator does not give, so the
  // element is fetched first.
  const activity = await page.waitForSelector('iframe[srcdoc*="tembariNurseryActive"]');
  const frame = (await activity.contentFrame())!;
  // Plays until the page takes the frame away. That can happen in the middle of a move, which then
  // fails; the failure is swallowed and the condition ends the loop. An activity that never closes
  // runs into the time limit of the test.
  while (!frame.isDetached()) await makeMove(page, frame).catch(() => undefined);
  await expect(page.getByText('Saved in My Week')).toBeVisible();

  await page.goto('/parent');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByRole('button', { name: 'Worlds', exact: true })).toBeVisible();
  // The account is now listed under the child saved before, no longer as "New family".
  await signIn(page, 'Tara (3 years, Nursery)');
  await shelf.click();
  await expect(page.getByRole('button', { name: 'Red and Yellow, finished' })).toBeVisible();
});

test('a welcome that was left stays silent until it is asked for again', async ({ page }) => {
  await signIn(page, 'New family');
  await fillFamily(page);
  // Waiting starts before the click, as the request may go out at once and would otherwise be
  // missed. It is awaited further down, when the welcome is on the screen.
  const voice = page.waitForRequest(/welcome\/hello/);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome to Tembari' })).toBeVisible();
  await voice;
  const replay = page.getByRole('button', { name: 'Hear Varumi’s welcome' });
  await expect(replay).toBeHidden();
  // Leaving stops the voice, and coming back must not start it again: the replay button appears
  // instead. Pressing it hides it once more.
  await setForeground(page, false);
  await setForeground(page, true);
  await replay.click();
  await expect(replay).toBeHidden();
  await page.getByRole('button', { name: 'Open Tembari' }).click();
  await expect(page.getByRole('heading', { name: 'What will you play, Tara?' })).toBeVisible();
});

test('the space bar chooses and ticks, and the page stays where it is', async ({ page }) => {
  await signIn(page, 'New family');
  const age = page.getByRole('radio', { name: '3 years' });
  // Focusing may scroll the page, so it comes before the measurement. The box is measured against
  // the window; if the space bar scrolled the page as it does by default, the two boxes would
  // differ.
  await age.focus();
  const before = await age.boundingBox();
  await page.keyboard.press('Space');
  await expect(age).toBeChecked();
  expect(await age.boundingBox()).toEqual(before);

  const consent = page.getByRole('checkbox', { name: /I’m the parent or guardian/ });
  // The keys take turns: Space ticks, Enter unticks, Space ticks again. Browsers do not switch a
  // checkbox with Enter by themselves, so the page has to do this.
  for (const [key, ticked] of [['Space', true], ['Enter', false], ['Space', true]] as const) {
    await consent.press(key);
    await expect(consent).toBeChecked({ checked: ticked });
  }
});

test('a setup that cannot be saved keeps what was typed', async ({ page }) => {
  await signIn(page, 'New family');
  await fillFamily(page);
  await setNetwork(page, false);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByLabel('Child’s nickname')).toHaveValue('Tara');
  // The second attempt types nothing anew, so the whole form must have survived the failure, not
  // just the nickname checked above.
  await setNetwork(page, true);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome to Tembari' })).toBeVisible();
});

test('an invite that is wrong or cannot be checked holds the sign-in back until it is skipped', async ({ page }) => {
  // The address holds a space and small letters, and the field shows neither. The code is refused
  // first; without a network the message is another one, since nothing is known about the code
  // then. Both leave Google disabled until the code is skipped.
  await page.goto('/auth?ref=%20ffffffffffff');
  const google = page.getByRole('button', { name: 'Continue with Google' });
  await expect(page.getByText('Check the code or skip.')).toBeVisible();
  await expect(page.getByLabel('Referral code')).toHaveValue('FFFFFFFFFFFF');
  await setNetwork(page, false);
  await page.getByRole('button', { name: 'Apply code' }).click();
  await expect(page.getByText('Could not check the code. Try again or skip.')).toBeVisible();
  await expect(google).toBeDisabled();
  await page.getByRole('button', { name: 'Skip code' }).click();
  await expect(google).toBeEnabled();
});
