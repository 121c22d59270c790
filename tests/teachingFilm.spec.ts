/*
 * Opens a counting lesson as Kabir and plays with its film, once as it comes and once with its
 * page kept from loading. Both tests share the way in and find the controls by their exact names;
 * the captions show which scene is on.
 */
import type { Page } from '@playwright/test';
import { expect, setForeground, signIn, test } from './app';

async function openFilm(page: Page) {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/activity/w1-class-1-numbers');
  await page.getByRole('button', { name: 'Let’s explore' }).tap();
  // The next button stands in the same place: a tap that follows at once would be a small hand's second one.
  await page.waitForTimeout(400);
  await page.getByRole('button', { name: 'I’m ready to learn' }).tap();
  return page.getByTestId('teaching-animation-join');
}

const control = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a child stops the film, counts its shells and starts it again', async ({ page }) => {
  const film = await openFilm(page);
  await expect(film.getByText('Two and two')).toBeVisible();
  // The film is stopped before the shells are tapped. Two of them can be chosen at the same time,
  // and Restart clears the choice.
  await control(page, 'Pause').tap();
  await control(page, 'Shell 1').tap();
  await control(page, 'Shell 3').tap();
  await expect(control(page, 'Shell 1')).toHaveAttribute('aria-selected', 'true');
  await expect(control(page, 'Shell 3')).toHaveAttribute('aria-selected', 'true');

  await control(page, 'Restart').tap();
  await expect(control(page, 'Shell 1')).toHaveAttribute('aria-selected', 'false');
  await expect(film.getByText('Bring them together')).toBeVisible();

  // Whoever comes back finds it where it stopped.
  await setForeground(page, false);
  // After going away and coming back the button says Play, so the film has not gone on by itself.
  await setForeground(page, true);
  await expect(control(page, 'Play')).toBeEnabled();
});

test('without its page, the film is told by three pictures', async ({ page }) => {
  // This has to be set before the lesson opens, or the film's page could already be loaded.
  await page.route('**/teaching-stage*', (route) => route.abort());
  const film = await openFilm(page);
  // The third press arrives at 'Two and two', the caption the first test sees at the start.
  for (const beat of ['Bring them together', 'Count the whole group', 'Two and two']) {
    await control(page, 'Next scene').tap();
    await expect(film.getByText(beat)).toBeVisible();
    await page.waitForTimeout(400);
  }
  await control(page, 'Shell 2').tap();
  await expect(control(page, 'Shell 2')).toHaveAttribute('aria-selected', 'true');
});
