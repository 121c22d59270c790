/*
 * Reads stories in the browser as a child does: turning pages, listening, leaving and coming back,
 * with and without a network, and on screens of several sizes. Helpers open a story by its address
 * and wait for a page by its label, and most tests go on from there. Turns made in a row need a
 * pause between them, since a quick second tap is ignored. Touches that overlap are made with
 * numbered fingers, so that one can rest while another taps.
 */
import type { Page } from '@playwright/test';
import { expect, setNetwork, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const tara = 'e57f28f7-79d6-4870-bd3b-161d14c36147';
const asha = 'Asha (3 years, Nursery)';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const isAt = (page: Page, place: string, timeout?: number) => expect(page.getByLabel(`Page ${place}`, { exact: true })).toBeVisible({ timeout });
const spokenWord = (page: Page) => page.getByTestId('spoken-word');

/** Upright, without being asked to turn the phone. */
const open = (page: Page, story: string) => page.goto(`/reader/${story}?orientationFallback=true`);

/** Two taps within a moment are one. */
async function turnTo(page: Page, place: string) {
  await button(page, 'Next →').click();
  await isAt(page, place);
  // Outlasts the moment in which a second tap is ignored, so that calls can follow each other in a
  // loop.
  await page.waitForTimeout(360);
}

test('Asha turns pages whose scenes change with the story, comes back to her page, and reads to the end', async ({ page }) => {
  await signIn(page, asha);
  await open(page, tara);
  const scene = page.getByTestId('story-scene');
  const first = await scene.getAttribute('aria-label');
  for (let number = 2; number <= 5; number += 1) await turnTo(page, `${number} of 14`);
  // Pages 2 to 5 share the scene of page 1, and page 6 brings another. The label of the picture is
  // compared, not the picture itself.
  await expect(scene).toHaveAttribute('aria-label', first!);
  await turnTo(page, '6 of 14');
  await expect(scene).not.toHaveAttribute('aria-label', first!);
  await button(page, 'Close story and return to library').click();

  await button(page, 'Continue Tara’s Upside-Down Garden').click();
  await isAt(page, '6 of 14');
  // Starts at 7 because the story was left on page 6 and must open there again.
  for (let number = 7; number <= 14; number += 1) await turnTo(page, `${number} of 14`);
  await button(page, 'Finish story ✓').click();
  await expect(page.getByText('The end')).toBeVisible();
  await button(page, 'Choose another story').click();
  await expect(button(page, /Tara’s Upside-Down Garden/)).toBeVisible();
  // The check before it waits until the library shows the story. Without that wait, a count of 0
  // would also be met by a library that is still empty.
  await expect(button(page, 'Continue Tara’s Upside-Down Garden')).toHaveCount(0);
});

test('the voice marks each word and turns the page, and offers to go on where a child left', async ({ page }) => {
  await signIn(page, asha);
  await open(page, 'bridge-friends');
  await button(page, 'Listen to story').click();
  // A busy machine looks too seldom to see every word.
  await expect(spokenWord(page)).toHaveText(/^(taken|bridge,|Meher’s|best|friend|other|side\.|“We|need|big|idea,”)$/);
  // A page is read in twenty seconds.
  await isAt(page, '2 of 4', 40_000);
  // These words belong to the second page, so the voice must have gone on reading after it turned
  // the page.
  await expect(spokenWord(page)).toHaveText(/^(half|ladder\.|Zoya|short|rope\.|Grandfather|door|lost|house\.|only|little,”)$/);
  await button(page, 'Close story and return to library').click();
  await open(page, 'bridge-friends');
  await button(page, 'Continue story').click();
  await expect(spokenWord(page)).toBeVisible();
  await isAt(page, '2 of 4');
});

test('a story that was saved is read aloud on the road, after a start without the service', async ({ page }) => {
  await signIn(page, asha);
  await open(page, 'bridge-friends');
  await expect(button(page, 'Listen to story')).toBeVisible();
  await button(page, 'Story options').click();
  await button(page, 'Save story').click();
  await expect(button(page, 'Words and voice saved')).toBeVisible();

  await setNetwork(page, false);
  // Loads the page anew without a network, so nothing kept in the memory of the first visit can
  // help.
  await open(page, 'bridge-friends');
  await button(page, 'Listen to story').click();
  await expect(spokenWord(page)).toBeVisible();
});

test('a recording without word times plays and says what is missing; a withdrawn story closes', async ({ page, service }) => {
  await service.set({ publishedStories: ['bridge-friends'], withdrawnStories: [tara] });
  await signIn(page, asha);
  await open(page, 'bridge-friends');
  await button(page, 'Listen to story').click();
  await expect(button(page, 'Pause story')).toBeVisible();
  await expect(page.getByText(/^Word highlighting and page-by-page voice are not ready/)).toBeVisible();
  // Comes after the message about missing highlighting, when the page has already settled on
  // playing without marks.
  await expect(spokenWord(page)).toHaveCount(0);

  await open(page, tara);
  await expect(page.getByText('This story is no longer in the library.')).toBeVisible();
  // Puts the story back into the library, so that 'Try again' has to ask the service anew instead
  // of repeating the earlier refusal.
  await service.set({ withdrawnStories: [] });
  await button(page, 'Try again').click();
  await isAt(page, '1 of 14');
});

test('Kabir taps twice, slides over the page and rests a thumb on the picture', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await open(page, tara);
  await isAt(page, '1 of 14');
  const fingers = await fingersOn(page);
  const next = await middleOf(button(page, 'Next →'));
  // Two strokes of a single point each are two quick taps. They must turn one page, from 1 to 2,
  // and not go on to 3.
  await fingers.drawHastily(1, [[next], [next]]);
  await page.waitForTimeout(400);
  await isAt(page, '2 of 14');

  await fingers.draw(1, [{ x: 300, y: 500 }, { x: 240, y: 504 }, { x: 160, y: 506 }]);
  // Gives a wrong turn time to show; looking at once could still find page 2 before it changed.
  await page.waitForTimeout(400);
  await isAt(page, '2 of 14');

  const thumb = await middleOf(page.getByTestId('story-scene'));
  await fingers.rest(1, [thumb]);
  // The second finger taps while the first stays down on the picture. A page that waited for all
  // fingers to be lifted would remain on page 2.
  await fingers.draw(2, [next]);
  await isAt(page, '3 of 14');
  await fingers.lift(1, thumb);
});

test('on a tablet, help for a word comes into view after the voice has read, and so do the options', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await signIn(page, asha);
  await open(page, 'bridge-friends');
  await button(page, 'Listen to story').click();
  await expect(spokenWord(page)).toBeVisible();
  await button(page, 'Pause story').click();
  await button(page, 'Help with idea').click();
  // A ratio of 1 asks for the whole button in view, so a help panel cut off at the edge fails.
  await expect(button(page, 'Try the same line')).toBeInViewport({ ratio: 1 });
  await button(page, 'Story options').click();
  await expect(button(page, 'Normal story')).toBeInViewport({ ratio: 1 });
});

test('held sideways, with a thumb on the picture, Asha wakes the scene, sees what comes of it, reads again from the end, and leaves', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 360 });
  await signIn(page, asha);
  await open(page, 'cbd5cbf7-05b8-4ed3-a87c-26acf1401813');
  const fingers = await fingersOn(page);
  const thumb = await middleOf(page.getByTestId('story-scene'));
  await fingers.rest(1, [thumb]);
  await fingers.draw(2, [await middleOf(button(page, 'Tap the button'))]);
  await expect(page.getByText(/^Ting! It shines/)).toBeInViewport({ ratio: 1 });
  await fingers.lift(1, thumb);

  await open(page, 'bridge-friends');
  for (let number = 2; number <= 4; number += 1) {
    // Held sideways, the button has another name than upright, so turnTo cannot be used and its
    // pause is repeated here.
    await button(page, 'Next story page').click();
    await isAt(page, `${number} of 4`);
    await page.waitForTimeout(360);
  }
  await button(page, 'Finish story').click();
  const again = button(page, 'Read it again');
  await expect(again).toBeInViewport({ ratio: 1 });
  // The point was measured on the other story's picture. It serves here as a place on the screen,
  // whatever now lies under it.
  await fingers.rest(1, [thumb]);
  await fingers.draw(2, [await middleOf(again)]);
  await isAt(page, '1 of 4');
  await page.waitForTimeout(400);
  // The first finger has not been lifted since it was set down on the end page, so leaving must
  // work beside it too.
  await fingers.draw(2, [await middleOf(button(page, 'Close story and return to library'))]);
  await expect(button(page, 'All stories')).toBeVisible();
});
