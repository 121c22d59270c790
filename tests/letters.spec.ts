/*
 * Covers the letter and counting pages: what is spoken and when, how a child moves between letters
 * and groups, and how touched things are counted. Two sources tell about sound: the service's log
 * holds the texts that were requested, and `listen` tells whether a clip is playing in the page.
 * The second is needed offline, where no request can arrive. `listen` is called before signing in,
 * because it only affects pages loaded afterwards.
 */
import type { Page } from '@playwright/test';
import { expect, setNetwork, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';
import { listen } from './listening';

const speech = '/api/learning/v2/recording';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a letter speaks when it is touched, and never by itself', async ({ page, service }) => {
  const { isSpeaking } = await listen(page);
  const spoken = async () => (await service.log(speech)).map(({ body }) => (body as { text: string }).text);
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/alphabet-practice?group=vowels');
  await button(page, 'Next letter').tap();
  await expect(page.getByText('आ से आम।')).toBeVisible();
  // Or the next tap there would belong to this one.
  await page.waitForTimeout(400);
  // Arriving at a letter, even by a tap, must not ask for its recording.
  expect(await spoken()).toEqual([]);

  await button(page, 'Listen to आम').tap();
  await expect.poll(isSpeaking).toBe(true);
  expect(await spoken()).toEqual(['आ से आम।']);
  await button(page, 'Next letter').tap();
  await expect(page.getByText('आ से आम।')).toBeHidden();
  // Moving on cuts the sentence short. The check after the pause then shows that the new letter
  // has not asked for speech of its own.
  await expect.poll(isSpeaking).toBe(false);
  await page.waitForTimeout(600);
  expect(await spoken()).toEqual(['आ से आम।']);
});

test('letters are heard without a network and without a voice on the device', async ({ page }) => {
  const { isSpeaking } = await listen(page);
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/alphabet-practice?group=lower');
  await expect(button(page, 'Listen to Apple')).toBeVisible();
  // The network goes only once the page is complete. `listen` was given no device voices, so the
  // sound has to come from something that is already there.
  await setNetwork(page, false);
  await button(page, 'Listen').tap();
  await expect.poll(isSpeaking).toBe(true);
});

test('a child goes from letter to letter and from group to group, reading or writing', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/alphabet-practice?group=lower&mode=write');
  await expect(page.getByLabel('Writing pad a')).toBeVisible();
  await page.getByRole('tab', { name: 'Read' }).click();
  await button(page, 'Letters').click();
  await button(page, 'Next').click();
  await button(page, 'n · Nest').click();
  // The letter n is the fourteenth of 26. Opening the list again then shows its second page, where
  // n is, and not the first.
  await expect(page.getByText('14/26')).toBeVisible();
  await button(page, 'Letters').click();
  await expect(page.getByText('2 / 3')).toBeVisible();
  await page.waitForTimeout(400);
  await button(page, 'Next').click();
  await button(page, 'z · Zebra').click();
  await page.getByRole('tab', { name: 'Write' }).click();
  // z is the last of its group, so going on offers the next group instead of a letter. Writing
  // stays chosen across that change, as the writing pad for का shows.
  await button(page, 'Next letter').click();
  await button(page, 'मात्राएँ').click();
  await expect(page.getByLabel('Writing pad का')).toBeVisible();
  await page.waitForTimeout(400);
  await button(page, 'Letters').click();
  await button(page, 'Collections').click();
  await button(page, 'A–Z').click();
  await expect(page.getByLabel('Writing pad A')).toBeVisible();
  await page.getByRole('tab', { name: 'Read' }).click();
  await expect(page.getByText('ABC with Uvi')).toBeVisible();
});

test('apples and baskets are counted aloud, in whatever order they are touched', async ({ page, service }) => {
  const spoken = async () => (await service.log(speech)).map(({ body }) => (body as { text: string }).text);
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/counting');
  await expect(button(page, 'Previous')).toBeDisabled();
  // The page starts at 1, so nineteen taps lead to 20. Waiting for each total keeps a tap from
  // being lost between two numbers.
  for (let number = 2; number <= 20; number += 1) {
    await button(page, 'Next').click();
    await expect(page.getByText(`0 / ${number}`, { exact: true })).toBeVisible();
  }
  await expect.poll(spoken).toContain('Twenty.');
  // Twenty apples lie in two baskets. Touching the second one first still counts as "Ten.", since
  // the total follows what has been touched and not the basket's place.
  await button(page, 'Basket of ten 2').tap();
  await expect(page.getByText('10 / 20')).toBeVisible();
  await expect.poll(spoken).toContain('Ten.');
  // A counted basket is switched off, so it cannot add its ten twice.
  await expect(button(page, 'Basket of ten 2')).toBeDisabled();
  await button(page, 'Basket of ten 1').tap();
  await expect(page.getByText('20 / 20')).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText('0 / 21')).toBeVisible();
  // The numbering runs on from the baskets: 21 is ten, ten and one single apple, which is the
  // third thing to touch.
  await expect(button(page, 'Apple 3')).toBeVisible();
});

test('Kabir taps briskly on “Next” and gets on', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/counting');
  const next = await middleOf(button(page, 'Next'));
  const { draw } = await fingersOn(page);
  for (let tap = 0; tap < 10; tap += 1) {
    await draw(0, [next]);
    await page.waitForTimeout(150);
  }
  // Ten taps from 1 could reach 11 at most. Between three and nine of them have to count: brisk
  // tapping gets on, though some taps may be dropped.
  await expect(page.getByText(/^0 \/ ([4-9]|10)$/)).toBeVisible();
});
