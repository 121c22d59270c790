import type { Page } from '@playwright/test';

/** Gives every basket one thing after the other until the tray is empty. */
export async function shareOut(page: Page) {
  const baskets = page.getByLabel(/^(Basket|टोकरी) \d$/);
  const things = page.getByRole('button', { name: /^\S+ \d+$/ });
  const count = await baskets.count();
  for (let index = 0; index < (await things.count()); index++) {
    const from = (await things.nth(index).boundingBox())!;
    const to = (await baskets.nth(index % count).boundingBox())!;
    await page.mouse.move(from.x + from.width / 2, from.y + from.height / 2);
    await page.mouse.down();
    await page.mouse.move(to.x + to.width / 2, to.y + to.height / 2, { steps: 4 });
    await page.mouse.up();
  }
}
