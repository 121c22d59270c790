import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const next = (page: Page) => button(page, /^(Continue|Finish our discovery)$/).click();

test('Asha counts her way through a discovery: a mistake brings a hint, and a reload costs nothing', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/discovery/nursery-maths');
  await button(page, 'Begin with Varumi').click();
  await expect(page.getByText('One, two', { exact: true })).toBeVisible();
  await expect.poll(async () => (await service.log('/api/learning/v2/recording')).length).toBeGreaterThan(0);
  await button(page, 'Show me').click();
  await expect(button(page, 'Watch again')).toBeVisible();
  await next(page);

  const check = button(page, 'Check my idea');
  await expect(check).toBeDisabled();
  const fingers = await fingersOn(page);
  const touch = async (name: string) => {
    const { x, y, width, height } = (await page.getByRole('radio', { name, exact: true }).boundingBox())!;
    // Small fingers slide a little before they lift.
    await fingers.draw(1, [{ x: x + width / 2, y: y + height / 2 }, { x: x + width / 2 + 9, y: y + height / 2 + 4 }]);
  };
  await touch('Picture 3');
  await check.click();
  await expect(page.getByText('Put a finger on the first apple and say one. Is there another one for two?')).toBeVisible();
  await expect(button(page, 'Continue')).toHaveCount(0);

  await page.reload();
  await expect(page.getByText('Mummy says: take two apples! Which plate do you take?')).toBeVisible();
  await touch('Picture 2');
  await check.click();
  await expect(page.getByText('One, two. Two apples!')).toBeVisible();
  for (const answer of ['🍓 🍓', '2', '3']) {
    await next(page);
    if (await button(page, 'Show me').isVisible()) await next(page);
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await check.click();
  }
  await button(page, 'Finish our discovery').click();
  await expect(page.getByText('Discovery complete!')).toBeVisible();
  await button(page, 'Learning details').click();
  await expect(page.getByText('First tries without help · 3')).toBeVisible();
  await expect(page.getByText('Tried with support · 1')).toBeVisible();

  await page.goto('/discovery/lkg-maths');
  await expect(page.getByText('A discovery for another class')).toBeVisible();
  await button(page, 'Explore my class').click();
  await expect(page).toHaveURL(/\/little-activities$/);
});

test('Kabir finds what the clues mean, looks a question up, and waits for a picture that is late', async ({ page }) => {
  const dogs = /\/dog\.[^/]*webp/;
  await page.route(dogs, (route) => route.abort());
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/discovery/science-c1-ch01-g1');
  await button(page, 'Begin with Varumi').click();
  await button(page, 'Pause').click();
  await next(page);
  await next(page);
  await button(page, 'hen').click();
  await expect(page.getByText('Try again. It has no legs and no wheels. It wants water.')).toBeVisible();
  await button(page, 'plant').click();
  await button(page, 'Try a different clue').click();
  await button(page, 'boat').click();
  await button(page, 'What did we notice?').click();
  await expect(page.getByText('Moving is not enough. Living things eat or drink, and they grow.')).toBeVisible();
  await next(page);
  await next(page);
  await button(page, 'Show me how').click();
  await next(page);

  const dog = page.getByRole('radio', { name: 'Picture 2' });
  await expect(page.getByText('A picture could not load. Try the picture again before choosing.')).toBeVisible();
  await expect(dog).toBeDisabled();
  await page.unroute(dogs);
  await button(page, 'Reload question pictures').click();
  await expect(dog).toBeEnabled();
  await button(page, 'Picture guide').click();
  await expect(page.getByText('Living things need food and water.')).toBeVisible();
  await expect(dog).toHaveCount(0);
  await button(page, 'Back to my question').click();
  await dog.click();
  await button(page, 'Check my idea').click();
  await expect(page.getByText('The dog! She wants food for herself and her puppy.')).toBeVisible();
  await expect(dog).toBeDisabled();
});
