/*
 * Leads a family in through the Google sign-in and out again, and disturbs it at different points:
 * a cancelled choice, no network, single lost calls, a minute in the background. Each test starts
 * at a page or through `signIn`, makes its disturbance, ends it, and then expects Asha's Home or
 * the visitor's page. What the screen cannot show is taken from the log of the `service` or from
 * the browser's own database. The order matters throughout: a disturbance has to begin after the
 * page it should not touch has loaded.
 */
import { expect, loseCalls, setForeground, setNetwork, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

/**
 * These ids are written into the keys of stored records in the last test, where Asha is the one
 * signed in and Kabir stands for another family on the same device.
 */
const asha = '00000000-0000-4000-8000-000000000001';
const kabir = '00000000-0000-4000-8000-000000000002';
const ashasHome = { name: 'What will you play, Asha?' };

test('a cancelled sign-in can be tried again', async ({ page }) => {
  await page.goto('/welcome');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Sign-in was cancelled or expired. You can choose a Google account again.')).toBeVisible();
  await page.getByRole('button', { name: 'Back to sign-in' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Asha' }).click();
  await expect(page.getByRole('heading', ashasHome)).toBeVisible();
});

test('without a network a visitor reads why and tries again', async ({ page }) => {
  await setNetwork(page, false);
  await page.goto('/welcome');
  const google = page.getByRole('button', { name: 'Continue with Google' });
  await google.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await setNetwork(page, true);
  await google.click();
  await expect(page.getByRole('button', { name: 'Asha' })).toBeVisible();
});

// Each row names the call that gets lost and says whether the way back leads over Home or over the
// button. Both rows must end in the same place, with the invite intact.
for (const [moment, call, home] of [
  ['on the way back from Google', /\/auth\/v1\/token/, false],
  ['while the parent is checked, with a look at Home after it', /\/auth\/v1\/user/, true],
] as const) {
  test(`a network lost ${moment} loses nothing`, async ({ page }) => {
    await page.goto('/auth?ref=0123456789AB');
    const invite = page.getByText('✓ Invite applied · 0123456789AB');
    await expect(invite).toBeVisible();
    await page.getByRole('button', { name: 'Continue with Google' }).click();
    await expect(page.getByRole('button', { name: 'Asha' })).toBeVisible();
    // Calls are lost from here on only, after the list of accounts has loaded, so the failure
    // falls on what follows the choice of Asha.
    const network = await loseCalls(page, call);
    await page.getByRole('button', { name: 'Asha' }).click();
    await expect(page.getByRole('heading', { name: 'Try Google sign-in again' })).toBeVisible();
    network.lost = false;
    if (home) {
      // Neither address carries the code from the first one, so an invite that shows again must
      // have been remembered by the app.
      await page.goto('/');
      await page.goto('/welcome');
    } else await page.getByRole('button', { name: 'Back to sign-in' }).click();
    await expect(invite).toBeVisible();
    await page.getByRole('button', { name: 'Continue with Google' }).click();
    await page.getByRole('button', { name: 'Asha' }).click();
    await expect(page.getByRole('heading', ashasHome)).toBeVisible();
  });
}

test('a family that starts without a network stays signed in until a parent says otherwise', async ({ page }) => {
  // `exact` is needed: without it "Sign out" would also match "Sign out on this device", and a
  // click on two matches fails.
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const start = async () => {
    await setNetwork(page, false);
    await page.reload();
    await expect(page.getByRole('alert')).toBeVisible();
  };
  await signIn(page, 'Asha (3 years, Nursery)');
  await start();
  // A child who taps on and on there is asked, and gives no answer. The next tap on that spot finds the way back.
  const out = button('Sign out on this device');
  // Hovering scrolls the button into view and waits until it is still. The spot measured next
  // stays valid for the raw taps, which do not scroll by themselves.
  await out.hover();
  const spot = await middleOf(out);
  const { tapBriskly } = await fingersOn(page);
  // The first tap brings up the question; the others land on the same spot and must not answer it.
  // After the pause a single tap counts again, and there it closes the question without signing
  // out.
  await tapBriskly(1, spot, 4);
  await expect(button('Stay signed in')).toBeVisible();
  await page.waitForTimeout(400);
  await tapBriskly(1, spot, 1);
  await expect(button('Stay signed in')).toBeHidden();
  await setNetwork(page, true);
  await button('Try again').click();
  await expect(page.getByRole('heading', ashasHome)).toBeVisible();

  await start();
  await out.click();
  await button('Sign out').click();
  await expect(button('Worlds')).toBeVisible();
  await expect(button('Open profile menu')).toBeHidden();
});

test.describe('after more than a minute away', () => {
  // Both addresses go through the same absence. The heading in `place` is what has to be left in
  // the first case and kept in the second.
  for (const [address, stays] of [
    ['/learn', false],
    ['/parent', true],
  ] as const) {
    test(`the account is checked again and ${address} ${stays ? 'stays' : 'gives way to Home'}`, async ({ page, service }) => {
      await signIn(page, 'Asha (3 years, Nursery)');
      await page.goto(address);
      const place = page.getByRole('heading', { name: stays ? 'Parent settings' : 'Learning Zone' });
      await expect(place).toBeVisible();
      const restores = async () => (await service.log('/rest/v1/rpc/tembari_mobile_startup')).length;
      const before = await restores();

      await setForeground(page, false);
      // Moves the page's date on by 61 seconds while it is in the background, just past a minute,
      // without waiting for it.
      await page.clock.setSystemTime(Date.now() + 61_000);
      await setForeground(page, true);
      // The new call has to be seen first. On the parent page the heading is there all along, so
      // looking at it sooner would prove nothing about the check.
      await expect.poll(restores).toBeGreaterThan(before);
      await expect(stays ? place : page.getByRole('heading', ashasHome)).toBeVisible();
      if (!stays) await expect(place).toBeHidden();
    });
  }
});

test('signing out takes the family’s things from the device and leaves another family’s', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/parent');
  await expect(page.getByRole('heading', { name: 'Parent settings' })).toBeVisible();
  // Adds one record for each owner given, then returns all keys as one text; an empty list just
  // reads. The reading is asked for in the same transaction after the writing, so it includes the
  // new records. As text, a simple search for an owner's id is enough, though the id sits inside a
  // nested key.
  const keys = (owners: string[]) =>
    page.evaluate(async (add) => {
      const database = await new Promise<IDBDatabase>((resolve) => {
        const opening = indexedDB.open('tembari');
        opening.onsuccess = () => resolve(opening.result);
      });
      const texts = database.transaction('texts', 'readwrite').objectStore('texts');
      for (const owner of add) texts.put('[]', ['tembari-family-names.db', `tembari.family-names.v1:${JSON.stringify([owner, 'child'])}`]);
      const all = await new Promise<IDBValidKey[]>((resolve) => {
        const asking = texts.getAllKeys();
        asking.onsuccess = () => resolve(asking.result);
      });
      // A connection left open would block a later deletion or upgrade of the database.
      database.close();
      return JSON.stringify(all);
    }, owners);
  // Makes sure that Asha's records are there before logging out; otherwise their absence
  // afterwards would mean nothing.
  expect(await keys([asha, kabir])).toContain(asha);

  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByRole('button', { name: 'Worlds', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeHidden();
  await expect.poll(() => keys([])).not.toContain(asha);
  expect(await keys([])).toContain(kabir);
  // Exactly one call: logging out must reach the service, and must not be sent twice.
  await expect.poll(async () => (await service.log('/auth/v1/logout')).length).toBe(1);
});
