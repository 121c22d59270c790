/*
 * Walks through the app's menus and addresses in a browser page, each test signing in first as one
 * of two children and then finding controls by the names they show. Three tests follow fixed
 * paths: a change of language, a double tap on one spot, and a weekly plan with nothing for the
 * child. The last group takes its addresses from the route files when this module loads, so a new
 * route is visited without a change here unless the filter drops it.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, signIn, test } from './app';
import { middleOf } from './fingers';

test('Hinglish shows at once and after a reload', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Open profile menu' }).click();
  await page.getByRole('button', { name: 'App language' }).click();
  await page.getByRole('radio', { name: 'Hinglish' }).click();
  await expect(page.getByRole('heading', { name: 'App ki language' })).toBeVisible();
  await page.getByRole('button', { name: 'Profile menu mein waapas' }).click();
  await expect(page.getByRole('heading', { name: 'Meri jagah' })).toBeVisible();
  await page.getByRole('button', { name: 'Profile menu band karein' }).click();
  await expect(page.getByRole('heading', { name: 'Aaj kya kheloge?' })).toBeVisible();
  // Labels that change at once could come from state in memory alone; the reload shows that the
  // choice was also kept.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Duniyaan', exact: true })).toBeVisible();
});

test('a double tap opens a screen once and touches nothing on it', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  // The button that closes the menu appears where the one that opened it was.
  const { x, y } = await middleOf(page.getByRole('button', { name: 'Open profile menu' }));
  // The point is measured once, before the menu opens. Raw touches at fixed coordinates land on
  // whatever is there by then, while a click by name would look for the first button again.
  const finger = [x, y] as const;
  await page.touchscreen.tap(...finger);
  await page.touchscreen.tap(...finger);
  // Half a second gives a wrongly accepted second tap time to close the menu. Checked at once, the
  // heading could still be there on its way out.
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'My space' })).toBeVisible();
  // The same point has to work now. This shows that the second tap was ignored and did not just
  // miss the closing button.
  await page.touchscreen.tap(...finger);
  await expect(page.getByRole('heading', { name: 'What will you play, Asha?' })).toBeVisible();
});

test('a child whom the weekly plan has nothing for is led to what there is', async ({ page }) => {
  const nothing = page.getByText('No weekly activities are available for this age yet.');
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.getByRole('button', { name: 'Weekly Activities' }).click();
  await expect(nothing).toBeVisible();

  // The plan has weeks for this age, but not for a child of another class.
  await page.goto('/parent?section=profile');
  await page.getByRole('radio', { name: '5 years' }).click();
  await page.getByRole('button', { name: 'Save child’s details' }).click();
  await expect(page.getByText('Your child’s details are saved.')).toBeVisible();
  await page.goto('/little-activities');
  await expect(page.getByRole('img', { name: 'Age 5' })).toBeVisible();
  await expect(nothing).toBeVisible();
  await page.getByRole('button', { name: 'All weeks' }).click();
  await expect(page.getByRole('button', { name: 'Let’s play' })).toBeVisible();
});

/** Every address that the app has, with something in place of its parameters. The game for two keeps its way home in its own page. */
const addresses = readdirSync(join(import.meta.dirname, '../src/routes'), { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !/_layout|\.web\.|\+not-found|index|play-together/.test(file))
  .map((file) => `/${file.replace('.tsx', '').replace(/\(\w+\)\//, '').replace(/\[\w+\]/, '1')}`);

for (let part = 0; part < 4; part += 1) {
  test(`no address is a dead end (${part + 1} of 4)`, async ({ page }) => {
    await signIn(page, 'Asha (3 years, Nursery)');
    // The index modulo 4 puts each address into exactly one of the four tests: the first takes 0,
    // 4, 8 and so on, the second 1, 5, 9. Each test thus has its own time limit for a quarter of
    // the addresses.
    for (const address of addresses.filter((_, index) => index % 4 === part)) {
      await test.step(address, async () => {
        await page.goto(address);
        const home = page.getByRole('button', { name: /^(Open|Close) profile menu$/ }).first();
        const wayOut = page
          .getByRole('button', { name: /^(Back|Go back|Back to Home|Close|Read & Write|Activity home)/ })
          .or(page.getByTestId('child-nav-home'))
          .first();
        // Some places lead back through the ones around them.
        await expect(async () => {
          // Either button may come first, so the wait takes whichever does. Without a home button
          // the way out is pressed once; if home is still not there, the failed check makes toPass
          // run the block again from the screen now reached, one step further out.
          await home.or(wayOut).first().waitFor({ timeout: 5000 });
          if (!(await home.isVisible())) await wayOut.click({ timeout: 2000 });
          await expect(home).toBeVisible({ timeout: 1000 });
        }).toPass({ timeout: 30_000 });
      });
    }
  });
}
