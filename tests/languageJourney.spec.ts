/*
 * Takes children through daily lessons and watches both the page and the requests that reach the
 * service. The lesson manifest supplies the right answers, so `playSteps` can pass the steps that
 * a test is not about, and the tests make their mistakes by hand. Delays, a cut network and a
 * shifted clock on the service create the awkward moments: an answer still under way, a double
 * tap, a new day. Where the number of answers matters, it is counted in the service's log.
 */
import type { Page } from '@playwright/test';
import { languageManifest } from '../src/content/journey/journey';
import { expect, setNetwork, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const day = 86_400_000;
const journey = '/api/learning/languages/children';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const next = { 'en-IN': 'Next little step', 'hi-IN': 'अगला छोटा कदम' };

/** Plays steps of a lesson as a child does who knows everything, up to the button that goes on. */
async function playSteps(page: Page, id: string, from = 0, to = 3) {
  // An unknown lesson id fails right here, since there is nothing to take the fields from.
  const { language, steps } = languageManifest.lessons.find((lesson) => lesson.id === id)!;
  // `to` is exclusive: 0 and 2 play the first two steps, and a start of 2 with the default end of
  // 3 plays the third alone. Steps that are neither a choice nor a word to build need only the
  // button that goes on.
  for (const step of steps.slice(from, to)) {
    if (step.type === 'choice') await button(page, step.options[step.answer]!).click();
    if (step.type === 'build') {
      // The answer is a list of positions in `tiles`, in the order of the word. Two tiles may
      // carry the same letter, hence the first button of that name.
      for (const tile of step.answer) await button(page, step.tiles[tile]!).first().click();
      await button(page, language === 'hi-IN' ? 'मेरा शब्द जाँचें' : 'Check my word').click();
    }
    await button(page, next[language]).click();
  }
}

test('Kabir takes a lesson a day: a mistake brings a hint, a reload costs nothing, and tomorrow brings the next one', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/read-speak');
  await button(page, 'Read words').click();
  await button(page, 'English journey').click();
  await button(page, 'Ding-dong! Who is there?, Start lesson').click();
  await button(page, 'Good night 🌙').click();
  await expect(page.getByText('Your friend is just coming in. Look for the face that smiles.')).toBeVisible();
  // A wrong answer must not open the way on. The step stays open, which is why `playSteps` can
  // start at 0 again below and answer it correctly.
  await expect(button(page, next['en-IN'])).toHaveCount(0);
  await playSteps(page, 'lj-v1-en-1', 0, 2);
  await expect(page.getByText('First sounds')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Continue today’s lesson.')).toBeVisible();
  await button(page, 'Ding-dong! Who is there?, Continue lesson').click();
  // The reload came after two steps, so the lesson must resume at position 2; had it started over,
  // the answers of the third step would not be found.
  await playSteps(page, 'lj-v1-en-1', 2);
  await button(page, 'I tried it myself').click();
  await button(page, 'Finish my lesson').click();
  await expect(page.getByText('Practice saved.')).toBeVisible();
  await expect(page.getByText('hello · sun')).toBeVisible();
  await button(page, 'Back to my journey').click();
  // Only the form of the date is checked, as the day itself depends on when the test runs.
  await expect(page.getByText(/^Your next lesson opens \d{4}-\d\d-\d\d\.$/)).toBeVisible();
  await expect(button(page, 'The moon likes to hum, Locked')).toBeDisabled();

  // The next lesson is opened by the service's day, so its clock is moved, and the reload fetches
  // the journey again.
  await service.clock(Date.now() + day);
  await page.reload();
  await button(page, 'The moon likes to hum, Start lesson').click();
  await playSteps(page, 'lj-v1-en-2', 0, 2);
  // The right letters in the wrong order. Removing m leaves a, and adding m again puts it behind:
  // from "ma" to "am", without clearing the whole word.
  for (const tile of ['m', 'a']) await button(page, tile).click();
  await button(page, 'Check my word').click();
  await expect(page.getByText('Take the letter with the round tummy. The two hills come after it.')).toBeVisible();
  await button(page, 'Remove m').click();
  await button(page, 'm').click();
  await button(page, 'Check my word').click();
  await expect(button(page, next['en-IN'])).toBeVisible();
});

test('Asha’s Hindi answers are judged by the service alone, once for every double tap, and past a resting thumb', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/language-practice/lj-v1-hi-7');
  await button(page, 'सुबह की नमस्ते, Start lesson').click();
  const right = button(page, 'नमस्ते 🙏');
  await expect(right).toBeVisible();
  await setNetwork(page, false);
  await right.click();
  await expect(page.getByText('Could not reach Tembari. Check your connection and try again.')).toBeVisible();
  // Without the service there is no verdict, not even for the right answer, so the lesson must not
  // go on.
  await expect(button(page, next['hi-IN'])).toHaveCount(0);
  await setNetwork(page, true);
  // The answers make room for the sentence: a finger aims when they are at rest.
  await page.waitForTimeout(400);

  const { draw, rest } = await fingersOn(page);
  // Holds the next request for 600 ms, so that the second tap lands while the first answer is
  // still on its way.
  await service.fault({ path: journey, delayMs: 600, times: 1 });
  // This finger stays on a wrong answer to the end of the test. If resting counted as choosing,
  // the log would show it.
  await rest(1, [await middleOf(button(page, 'शुभ रात्रि 🌙'))]);
  const place = await middleOf(button(page, 'नमस्ते 🙏'));
  await draw(2, [place]);
  await draw(2, [place]);
  await expect(button(page, next['hi-IN'])).toBeVisible();
  // Other requests use the same path, so only those with the answer action are counted. The
  // attempt without a network is not among them, as it never reached the service.
  expect((await service.log(journey)).filter(({ body }) => (body as { action?: string } | null)?.action === 'answer')).toHaveLength(1);
});

test('a finger that still rests where a lesson was opened answers nothing in it', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/language-practice/en-IN');
  const { rest, lift } = await fingersOn(page);
  const start = button(page, 'Ding-dong! Who is there?, Start lesson');
  const at = await middleOf(start);
  // Slows down the opening of the lesson just enough for the finger to be down again on the old
  // place before the answers appear under it.
  await service.fault({ path: journey, delayMs: 150 });
  await start.tap();
  await rest(0, [at]);
  await expect(button(page, 'Hello 🙂')).toBeVisible();
  await lift(0, at);
  // Leaves time for a request set off by lifting the finger; without it the empty log would prove
  // little.
  await page.waitForTimeout(400);
  expect((await service.log(journey)).filter(({ body }) => (body as { action?: string } | null)?.action === 'answer')).toEqual([]);
});

test('whoever leaves a lesson while its answer is on the way stays on the list', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/language-practice/en-IN');
  await button(page, 'Ding-dong! Who is there?, Start lesson').click();
  await service.fault({ path: journey, delayMs: 1500, times: 1 });
  await button(page, 'Hello 🙂').click();
  await button(page, 'My journey').click();
  await expect(button(page, 'Ding-dong! Who is there?, Continue lesson')).toBeVisible();
  // Outlasts the delay of 1500 ms, so the late answer has arrived by now and had its chance to
  // pull the child back into the lesson.
  await page.waitForTimeout(1800);
  await expect(page.getByRole('heading', { name: 'English journey' })).toBeVisible();
});
