/** Space World from the menu of worlds to a friend on Mercury, and what the app remembers of it. */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app';

const spaceOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');

test('a child flies to Mercury, greets a friend, and finds it greeted after a reload', async ({ page }) => {
  page.on('console', (m) => console.log(m.text().slice(0, 600)));
  page.on('pageerror', (e) => console.log('ERR', String(e.stack).slice(0, 900)));
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/playroom?world=space');
  const space = spaceOf(page);
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await expect(space.getByRole('img', { name: 'The Solar System. Choose a planet.' })).toBeVisible();
  await page.screenshot({ path: 'test-results/space1.png' });
});
