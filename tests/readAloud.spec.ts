/*
 * Drives reading practice in the browser with a child at a microphone and a service whose hearing
 * is set beforehand. One path goes through consent, listening, a missed word and a second reading;
 * the other has neither consent nor network and must still reach the end of the page. Both open
 * the same story and wait for the child's button to be enabled before using it, because it stays
 * off while the line is being read out. What the service logged and whether the microphone opened
 * are checked besides what the page shows.
 */
import type { Page } from '@playwright/test';
import { expect, setNetwork, signIn, test } from './app';
import { fingersOn } from './fingers';
import { allowVoice, childAtMicrophone } from './microphone';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const line = 'The rain had taken the bridge and Meher’s best friend lived on the other side';

async function openStory(page: Page) {
  await page.goto('/reader/bridge-friends?orientationFallback=true');
  await expect(button(page, 'Listen to story')).toBeVisible();
}

/** To the end of what is read to the child. */
const ownTurn = (page: Page, name: string) => expect(button(page, name)).toBeEnabled();

test('Kabir hears the first line, reads it, practises the one word he missed, and reads it whole', async ({ page, service }) => {
  const kabir = await childAtMicrophone(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await allowVoice(page, 'Reading practice voice');
  await openStory(page);
  // Sets what the service will hear before the button is tapped, so the answer is ready when the
  // recording arrives. The listening sign must appear before the child speaks, and its going away
  // marks the end of the recording.
  const read = async (record: string, heard: string) => {
    await service.hear(heard);
    await button(page, record).tap();
    await expect(page.getByLabel('Microphone on · Listening')).toBeVisible();
    await kabir.speak(1000);
    await expect(page.getByLabel('Microphone on · Listening')).toBeHidden();
  };

  await button(page, 'My turn to read').tap();
  await expect(page.getByText('Listen to the line.')).toBeVisible();
  await expect(page.getByTestId('spoken-word')).toBeVisible();
  await ownTurn(page, 'Listen to me read');
  await expect(page.getByText('Your turn. Read the same line.')).toBeVisible();
  // Changes one word, so the service hears "best fiend lived". The practice must then pick out
  // 'friend' and offer that word alone.
  await read('Listen to me read', line.replace('friend', 'fiend'));
  await expect(page.getByTestId('spoken-word')).toHaveText('friend');
  await ownTurn(page, 'Try the word');
  await read('Try the word', 'friend');
  await ownTurn(page, 'Listen to me read');
  await read('Listen to me read', line);
  await expect(page.getByText(/^Your words came through clearly/)).toBeVisible();
  const heard = await service.log('/api/stt');
  // Three recordings were sent: the line, the word and the line again. Each must have been
  // accepted and have carried the purpose the parent agreed to.
  expect(heard.map(({ status, consent }) => [status, consent?.['x-tembari-purpose']])).toEqual(Array(3).fill([200, 'reading_practice']));

  await button(page, 'Next line').tap();
  await expect(page.getByText('Line 2 of 4')).toBeVisible();
  await button(page, 'Close reading practice').tap();
  await button(page, 'Next →').tap();
  await expect(page.getByLabel('Page 2 of 4', { exact: true })).toBeVisible();
  // Checked after practice is closed and the page turned, when nothing should still be listening.
  expect(await kabir.isOpen()).toBe(false);
});

test('without a parent’s consent or a network Kabir reads to the end of the page, and a finger along the words turns none', async ({ page }) => {
  const kabir = await childAtMicrophone(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await openStory(page);
  await button(page, 'Help with idea').tap();
  await button(page, 'Try the same line').tap();
  await expect(page.getByText('Line 2 of 4')).toBeVisible();
  await ownTurn(page, 'Listen to me read');
  await button(page, 'Listen to me read').tap();
  await expect(page.getByText('Ask a parent to enable reading practice voice in Menu → Profile.')).toBeVisible();
  // The message alone would not show this: the microphone must not have been opened at all, not
  // even briefly.
  expect(await kabir.opened()).toBe(0);

  await setNetwork(page, false);
  const fingers = await fingersOn(page);
  // A nearly level slide of 240 pixels to the left, as when a finger follows the words. The page
  // number checked at the end would differ if it had counted as a page turn.
  await fingers.draw(1, [{ x: 300, y: 290 }, { x: 200, y: 292 }, { x: 60, y: 292 }]);
  await button(page, 'Next line').tap();
  await expect(page.getByText('Line 3 of 4')).toBeVisible();
  // A second tap within a moment is none.
  await page.waitForTimeout(400);
  await button(page, 'Next line').tap();
  await page.waitForTimeout(400);
  await button(page, 'We read this part').tap();
  await expect(page.getByLabel('Page 1 of 4', { exact: true })).toBeVisible();
  await expect(button(page, 'My turn to read')).toBeVisible();
});
