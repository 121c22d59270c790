/*
 * Plays whole discoveries as two children would: questions with hints, clues, pictures that fail
 * to load, a model built from pieces and seeds carried by finger. Some tests use a fixed lesson,
 * and others search the catalogue for one with the features they need and take the expected texts
 * from it. The class is set at the service before signing in when the lesson belongs to another
 * one. Taps and drags where small movements matter go through fingersOn, the rest through ordinary
 * clicks.
 */
import type { Page } from '@playwright/test';
import { DISCOVERIES } from '../src/content/discovery/catalogue';
import { aMomentLater, expect, loseCalls, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * The last step has another name for the same button, so one helper can press on from start to
 * end.
 */
const next = (page: Page) => button(page, /^(Continue|Finish our discovery)$/).click();

test('Asha counts her way through a discovery: a mistake brings a hint, and a reload costs nothing', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/discovery/nursery-maths');
  await button(page, 'Begin with Varumi').click();
  await expect(page.getByText('One, two', { exact: true })).toBeVisible();
  // The request for a recording may come a little after the page shows its text, so the log is
  // read until there is one.
  await expect.poll(async () => (await service.log('/api/learning/v2/recording')).length).toBeGreaterThan(0);
  await button(page, 'Show me').click();
  await expect(button(page, 'Watch again')).toBeVisible();
  await next(page);

  const check = button(page, 'Check my idea');
  await expect(check).toBeDisabled();
  const fingers = await fingersOn(page);
  const touch = async (name: string) => {
    const { x, y } = await middleOf(page.getByRole('radio', { name, exact: true }));
    // Small fingers slide a little before they lift.
    await fingers.draw(1, [{ x, y }, { x: x + 9, y: y + 4 }]);
  };
  await touch('Picture 3');
  await check.click();
  await expect(page.getByText('Look at each plate and say: one, two. Is an apple missing, or left over?')).toBeVisible();
  // A wrong answer brings the hint but no way on, so the question has to be answered before the
  // discovery continues.
  await expect(button(page, 'Continue')).toHaveCount(0);

  await aMomentLater(page);
  await page.reload();
  // After the reload the child is back at the same question and not at the beginning.
  await expect(page.getByText('Mummy says: take two apples! Which plate do you take?')).toBeVisible();
  await touch('Picture 2');
  await check.click();
  await expect(page.getByText('One, two. Two apples!')).toBeVisible();
  // These are the right answers to the remaining three questions. Between them may lie a part that
  // only shows something, known by its "Show me" button, and one more press passes it.
  for (const answer of ['🍓 🍓', '2', '3']) {
    await next(page);
    if (await button(page, 'Show me').isVisible()) await next(page);
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await check.click();
  }
  await button(page, 'Finish our discovery').click();
  await expect(page.getByText('Discovery complete!')).toBeVisible();
  await button(page, 'Learning details').click();
  // Four questions were answered: three right at once, and the first one after a hint. The mistake
  // must still count after the reload.
  await expect(page.getByText('First tries without help · 3')).toBeVisible();
  await expect(page.getByText('Tried with support · 1')).toBeVisible();

  // Asha is in nursery, so a discovery for another class isn't played but leads her back to her
  // own.
  await page.goto('/discovery/lkg-maths');
  await expect(page.getByText('A discovery for another class')).toBeVisible();
  await button(page, 'Explore my class').click();
  await expect(page).toHaveURL(/\/little-activities$/);
});

test('Kabir finds what the clues mean', async ({ page }) => {
  // Searches for a class 1 lesson with an observation among its teaching steps, so the test
  // follows the content and not a fixed id.
  const { id, teaching } = DISCOVERIES.find((lesson) => lesson.grade === 'class-1' && lesson.teaching.some(({ observation }) => observation))!;
  const place = teaching.findIndex(({ observation }) => observation);
  const { targets, objects, recap } = teaching[place]!.observation!;
  const pick = (object: string) => button(page, objects.find((one) => one.id === object)!.label).click();
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto(`/discovery/${id}`);
  await button(page, 'Begin with Varumi').click();
  // If the observation is at place 2, two presses lead to it from the first step.
  for (let step = 0; step < place; step += 1) await next(page);
  // Picks the first object that the first clue doesn't mean. The clue must then be repeated, and
  // the next pick can still be right.
  await pick(objects.find((one) => one.id !== targets[0]!.object)!.id);
  await expect(page.getByText(`Try again. ${targets[0]!.clue}`)).toBeVisible();
  await pick(targets[0]!.object);
  await button(page, 'Try a different clue').click();
  // The second clue has a target of its own, and the recap is offered after it is found.
  await pick(targets[1]!.object);
  await button(page, 'What did we notice?').click();
  await expect(page.getByText(recap)).toBeVisible();
});

test('nobody answers before the pictures are there, and the picture guide leads back to the question', async ({ page, service }) => {
  // Looks for a chapter without a workshop whose first question has pictures among its choices.
  // All texts and the right answer below come from the lesson found.
  const { id, grade, teaching, questions, guide } = DISCOVERIES.find(({ kind, workshop, questions: [first] }) => kind === 'chapter' && !workshop && first!.choices.some(({ visual }) => visual.some(({ type }) => type === 'image')))!;
  const pictures = /discovery\/pictures\//;
  // The pictures are blocked before the lesson opens, so that none can already be loaded when the
  // question comes.
  const network = await loseCalls(page, pictures);
  await service.set({ classes: { Kabir: grade } });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto(`/discovery/${id}`);
  await button(page, 'Begin with Varumi').click();
  await button(page, 'Pause').click();
  // The condition is "<=", so there is one press more than there are teaching steps: four for
  // three steps. That leads to the part with "Show me how", and the press after it to the
  // question.
  for (let step = 0; step <= teaching.length; step += 1) await next(page);
  await button(page, 'Show me how').click();
  await next(page);

  const [question] = questions;
  const answer = page.getByTestId(`discovery-choice-${question!.answers[0]}`);
  await expect(page.getByText('A picture could not load. Try the picture again before choosing.')).toBeVisible();
  // The right answer itself must be disabled, not only the button that checks it.
  await expect(answer).toBeDisabled();
  network.lost = false;
  await button(page, 'Reload question pictures').click();
  await expect(answer).toBeEnabled();
  await button(page, 'Picture guide').click();
  await expect(page.getByText(guide![0]!.text)).toBeVisible();
  // While the guide is open, the choices are gone. Going back must bring the same question with
  // its pictures ready to be chosen.
  await expect(answer).toHaveCount(0);
  await button(page, 'Back to my question').click();
  await answer.click();
  await button(page, 'Check my idea').click();
  await expect(page.getByText(question!.explanation)).toBeVisible();
  // An answer that has been checked can't be changed.
  await expect(answer).toBeDisabled();
});

test('Kabir colours five of ten pieces with brisk taps, a thumb resting on the phone', async ({ page, service }) => {
  await page.setViewportSize({ width: 800, height: 360 });
  await service.set({ classes: { Kabir: 'class-5' } });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/discovery/maths-c5-ch02-g1');
  await button(page, 'Begin with Varumi').click();
  await button(page, 'Pause').click();
  // The number of steps before the model isn't fixed here. isVisible answers at once without
  // waiting, so each round looks at what is on screen now and presses on.
  while (!(await button(page, 'Check my model').isVisible())) {
    if (await button(page, 'Show me how').isVisible()) await button(page, 'Show me how').click();
    await next(page);
  }
  // One point is a whole path for a finger that taps without sliding. It is measured once, so the
  // button must keep its place while pieces are added.
  const tap = [await middleOf(button(page, '+ One piece'))];
  const thumb = { x: 20, y: 300 };
  const fingers = await fingersOn(page);
  await fingers.rest(1, [thumb]);
  // Five quick taps must count as exactly five pieces. A lost tap would leave 4/10, and the model
  // would no longer match 1/2.
  await fingers.drawHastily(2, Array.from({ length: 5 }, () => tap));
  await fingers.lift(1, thumb);
  await button(page, 'Check my model').click();
  await expect(page.getByText('5/10 and 1/2 reach the same point on equal wholes.')).toBeVisible();
});

test('Kabir carries seeds into the soil on a phone held sideways, and finds the answers in sight', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 360 });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/discovery/class-1-maths');
  await button(page, 'Begin with Varumi').click();
  await next(page);
  await page.getByRole('radio', { name: '5', exact: true }).click();
  await button(page, 'Check my idea').click();
  await next(page);
  await next(page);
  const answer = page.getByRole('radio', { name: '5', exact: true });
  // Before the seeds are moved, the answer lies outside the low screen. This makes the last check
  // mean something, since the answer must have come into sight.
  await expect(answer).not.toBeInViewport();
  const { rest, move, lift } = await fingersOn(page);
  const soil = { x: 700, y: 200 };
  for (const seed of ['Move seed 1', 'Move seed 6']) {
    // Each seed is measured just before it is taken, as moving the first one may shift the others.
    const { x, y, width, height } = (await button(page, seed).boundingBox())!;
    const from = { x: x + width / 2, y: y + height / 2 };
    await rest(1, [from]);
    // Slowly enough for a browser that would rather leave the page.
    for (const part of [0.1, 0.3, 0.5, 0.7, 0.9, 1]) {
      // Each part is a share of the way from the seed to the soil: from x = 100, part 0.5 gives
      // 100 + (700 - 100) * 0.5 = 400.
      await move(1, [{ x: from.x + (soil.x - from.x) * part, y: from.y + (soil.y - from.y) * part }]);
      await page.waitForTimeout(16);
    }
    await lift(1, soil);
  }
  // A seed in the soil can be returned, so two such buttons mean that both seeds arrived and
  // neither drag was taken for scrolling.
  await expect(button(page, /^Return seed \d$/)).toHaveCount(2);
  await expect(answer).toBeInViewport({ ratio: 0.8 });
});
