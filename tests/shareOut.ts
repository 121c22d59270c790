import type { Page } from '@playwright/test';
import { middleOf } from './fingers';

/** Gives every basket one thing after the other until the tray is empty. */
export async function shareOut(page: Page) {
  const baskets = page.getByLabel(/^(Basket|टोकरी) \d$/);
  const things = page.getByRole('button', { name: /^\S+ \d+$/ });
  const count = await baskets.count();
  for (let index = 0; index < (await things.count()); index++) {
    const from = await middleOf(things.nth(index));
    const to = await middleOf(baskets.nth(index % count));
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(to.x, to.y, { steps: 4 });
    await page.mouse.up();
  }
}
