/*
 * Plays reading lessons in the browser and listens to what is said in them. Some tests reach a
 * lesson through the menus and others by its address, then move on with the button for the next
 * step, which stays off while a question is unanswered. Speech comes as recordings from the
 * service, or from the device's own voice when the service fails. The tests on speech set up
 * listening before they sign in, and then ask whether anything is sounding or what the device was
 * given to read.
 */
import type { Page } from '@playwright/test';
import { expect, setForeground, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';
import { listen } from './listening';

/**
 * Shared start of the speech addresses: the log and the changed recording add '/recording', while
 * the fault is set on the path as it stands.
 */
const speech = '/api/learning/v2';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('Kabir finds a lesson in Read & Write and plays every kind of step', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await button(page, 'Open profile menu').click();
  await button(page, 'Read & Write').click();
  await button(page, 'Read words').click();
  // A locator is looked up afresh at each use, so this one serves first in the list of lessons and
  // then on the steps within the lesson.
  const next = button(page, 'Next');
  await next.click();
  await button(page, 'C curls and O rolls!').click();

  await expect(page.getByText('Look & say')).toBeVisible();
  await next.click();
  await expect(page.getByText('Make the shape')).toBeVisible();
  await next.click();

  await expect(next).toBeDisabled();
  // A wrong answer brings a hint and leaves the way on closed; 'cat' then opens it, without
  // starting the step over.
  await button(page, 'mat').click();
  await expect(page.getByText('It starts like cot and ends like mat.')).toBeVisible();
  await expect(next).toBeDisabled();
  await button(page, 'cat').click();
  await expect(page.getByText('You found it. Let’s keep exploring.')).toBeVisible();
  await next.click();

  await button(page, 'Add c').click();
  await expect(button(page, 'Add c')).toBeDisabled();
  await expect(page.getByText('Your words go here')).toBeHidden();
  // Emptying the row must bring its placeholder back and free 'Add c' again, which the next press
  // relies on.
  await button(page, 'Start again').click();
  await expect(page.getByText('Your words go here')).toBeVisible();
  await button(page, 'Add c').click();
  await button(page, 'Add at').click();
  await next.click();

  await expect(page.getByTestId('foundation-word-picture').getByRole('img')).toBeVisible();
  await next.click();
  await expect(page.getByText('Pat the floor like a soft mat.')).toBeVisible();
  await next.click();
  await next.click();
  await expect(button(page, 'Read it with Varumi')).toBeVisible();
  await next.click();
  await expect(page.getByRole('heading', { name: 'Nap time, cat!' })).toBeVisible();
  await next.click();
  await button(page, 'on a mat').click();
  await button(page, 'Finish').click();
  await expect(page.getByRole('heading', { name: 'Practice complete' })).toBeVisible();
  await button(page, 'Back to words').click();
  await expect(page.getByRole('heading', { name: 'Read words' })).toBeVisible();
});

test('all answers, and what Varumi says to them, are in view however a phone is held', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  for (const [width, height] of [[360, 640], [800, 360]] as const) {
    await page.setViewportSize({ width, height });
    // Loading the lesson again in each size starts it afresh, so the answer given in the first
    // round is not there in the second.
    await page.goto('/practice/lf-v1-hi-02');
    await button(page, 'Next').click();
    await button(page, 'Next').click();
    // At 0.99 a button may lose a hundredth of its area, as rounding to whole pixels can cause,
    // but no more.
    for (const answer of ['नल', 'कल', 'मन']) await expect(button(page, answer)).toBeInViewport({ ratio: 0.99 });
    // A wrong answer on purpose: the hint it brings says that न comes first and then ल, and it
    // needs room beside the answers.
    await button(page, 'कल').tap();
    await expect(page.getByText('पहले न है, फिर ल।')).toBeInViewport({ ratio: 0.99 });
  }
});

test('a thumb that rests on one answer keeps no child from tapping another and going on', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/practice/lf-v1-en-02');
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  const { draw, rest } = await fingersOn(page);
  // Stays down to the end of the test, so both the answer and the next step are tapped with
  // another finger on the screen.
  await rest(1, [await middleOf(button(page, 'mat'))]);
  await draw(2, [await middleOf(button(page, 'sat'))]);
  await expect(page.getByText('You found it. Let’s keep exploring.')).toBeVisible();
  // Keeps the tap on 'Next' from following the answer too closely to count as a separate one.
  await page.waitForTimeout(400);
  await draw(2, [await middleOf(button(page, 'Next'))]);
  await expect(page.getByText('Piece it together')).toBeVisible();
});

test('in Hinglish the buttons change and the words of a lesson stay as they are written', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/language');
  await page.getByRole('radio', { name: 'Hinglish' }).click();
  await expect(page.getByRole('radio', { name: 'Hinglish' })).toBeChecked();
  await page.goto('/practice/lf-v1-en-09');
  // The button's name is now in Hinglish, while 'tiny' and 'Dad' below must still be found in
  // English, because they belong to the lesson.
  const next = button(page, 'Aage');
  await next.click();
  await button(page, 'tiny').click();
  for (let step = 0; step < 4; step += 1) await next.click();
  await expect(page.getByText('Varumi ke saath padho')).toBeVisible();
  await next.click();
  await next.click();
  await button(page, 'Dad').click();
  await expect(button(page, 'Finish')).toBeEnabled();
});

test('Varumi speaks when asked, goes on with the next step, and is silent for whoever left', async ({ page, service }) => {
  const { isSpeaking } = await listen(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/read-speak');
  await button(page, 'Read words').click();
  await button(page, 'Hello, M and S!').click();
  await button(page, 'Read again').click();
  await expect.poll(isSpeaking).toBe(true);
  await button(page, 'Next').click();
  // Looks through the texts of the recordings asked for. The text of the next step must appear
  // without another press of 'Read again'.
  await expect
    .poll(async () => (await service.log(`${speech}/recording`)).map(({ body }) => (body as { text: string }).text))
    .toContain('Follow each letter with your finger.');
  await expect.poll(isSpeaking).toBe(true);

  await setForeground(page, false);
  // Read once and without polling, because the voice must be silent as soon as the app has left
  // the front.
  expect(await isSpeaking()).toBe(false);
  await setForeground(page, true);
  // Leaves time for the voice to start again by itself, which it must not do after the return.
  await page.waitForTimeout(800);
  expect(await isSpeaking()).toBe(false);

  await button(page, 'Read again').click();
  await expect.poll(isSpeaking).toBe(true);
  await button(page, 'Close practice').click();
  await expect(page.getByRole('heading', { name: 'Read words' })).toBeVisible();
  expect(await isSpeaking()).toBe(false);
});

test('without the service the device reads, or says which voice it needs', async ({ page, service }) => {
  await service.fault({ path: speech, status: 503 });
  // The device has a voice for Indian English and none for Hindi. The first lesson can therefore
  // be read aloud, and the second must name the voice to install.
  const { readByDevice } = await listen(page, ['en-IN']);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/practice/lf-v1-en-01');
  await button(page, 'Read again').click();
  await expect.poll(readByDevice).toContain('Mat starts with M.');

  await page.goto('/practice/lf-v1-hi-01');
  await button(page, 'Read again').click();
  await expect(page.getByText('Install the Hindi text-to-speech voice in device settings, then tap Listen.')).toBeVisible();
});

test('a recording with one changed byte is not played', async ({ page }) => {
  await page.route(`**${speech}/recording`, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    const audio = Buffer.from(reply.audio_base64, 'base64');
    // Flips the lowest bit of the middle byte; with 1001 bytes that is the one at index 500. The
    // length stays the same, so a check of the size alone would not notice.
    audio[audio.length >> 1]! ^= 1;
    // The rest of the reply goes on as the service sent it, so what it says about the recording no
    // longer fits the bytes.
    await route.fulfill({ response, json: { ...reply, audio_base64: audio.toString('base64') } });
  });
  const { isSpeaking } = await listen(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/practice/lf-v1-en-01');
  await button(page, 'Read again').click();
  await expect(page.getByText('This recording did not match its verified audio identity.')).toBeVisible();
  expect(await isSpeaking()).toBe(false);
});
