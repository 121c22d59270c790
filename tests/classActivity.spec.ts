/** A class activity from its cover to "Activity complete!", with real taps. */
import { weeklyActivity } from '../src/content/weekly/lookups';
import { mannerLesson } from '../src/weekly/mannerLessons';
import { expect, loseCalls, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

/**
 * The same id opens the page and names the events sent for each question, while the answers come
 * from the activity's own content. A changed right answer there needs no change here.
 */
const id = 'w1-class-1-numbers';
const { activity } = weeklyActivity(id)!;

test.beforeEach(async ({ page }) => {
  // Each test begins signed in and on this cover. A test about another class sets that class at
  // the service and then opens its own activity.
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto(`/activity/${id}`);
});

test('a child thanks, looks, answers, tries it outside, is kind, and finds it saved once', async ({ page, service }) => {
  // Names match whole, since a loose match would also take a longer name that contains the one
  // asked for, as "Back" would take "Back to my week".
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = (index: number) => page.getByTestId(`activity-choice-${index}`).click();
  await press('Let’s explore');
  await expect(page.getByRole('heading', { name: 'A little thank-you' })).toBeVisible();
  await press('I’m ready to learn');
  for (const idea of [1, 2, 3]) {
    await expect(page.getByText(`Little idea ${idea} of 3`)).toBeVisible();
    // The third idea has no "Next little model" button. Its way on is "Let me try", pressed after
    // the loop.
    if (idea < 3) await press('Next little model →');
  }
  await press('Let me try →');

  const [first] = activity.questions;
  await press('A grown-up helped me');
  // With three choices this is sure to be wrong: answer 0 gives 1, and answer 2 gives (2 + 1) % 3
  // = 0.
  await choose((first.answer + 1) % 3);
  await press('Check my answer');
  await expect(page.getByText('Let’s look again')).toBeVisible();
  await press('Try again');
  // The loop starts at the first question again, which is still open after the wrong try. So that
  // question gets two responses, and the other two get one each.
  for (const [place, { answer }] of activity.questions.entries()) {
    await choose(answer);
    await press('Check my answer');
    // Places 0 and 1 lead to another question. Place 2 is the last and leads away from the screen,
    // so the activity must have three questions.
    await press(place < 2 ? 'Next little challenge →' : 'Try it away from the screen →');
  }
  await press('I tried it');
  const { answer, choices } = mannerLesson(activity.manner);
  await press(choices.en[answer]!);
  await press('Let’s practise together');
  await press('We practised together');

  // While completions go unconfirmed, the child must be told so and stay where saving can be tried
  // again. The setting has to be turned back before the next press, or that would fail as well.
  await service.set({ confirmCompletions: false });
  await press('Save this activity');
  await expect(page.getByText('Your activity has not been confirmed as saved. Please try again.')).toBeVisible();
  await service.set({ confirmCompletions: true });
  // Two quick clicks must send one call. The count of finish calls below shows whether the second
  // click got through.
  await page.getByRole('button', { name: 'Save this activity' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Activity complete!' })).toBeVisible();
  // The thank-you also ends in a call to "/finish", so the path must contain "/activities/" too.
  // Two calls are right: the unconfirmed one and one for the double click.
  const finishes = (await service.log()).filter(({ path }) => path.endsWith('/finish') && path.includes('/activities/'));
  expect(finishes).toHaveLength(2);
  const told = (await service.log('/api/learning/v2/events')).map(({ body }) => body as { item_id: string; interaction_seq: number; event_type: string });
  // Gives a question's events as short texts in the order they reached the service, such as "2
  // response_submitted" for an event with interaction_seq 2.
  const question = (number: number) => told.filter((event) => event.item_id === `${id}:q${number}`).map((event) => `${event.interaction_seq} ${event.event_type}`);
  // A hint that is read aloud reports its start at a moment the test doesn't fix. Those events are
  // left out of the comparison of order, but still count in the numbering checked after it.
  const heard = /^\d+ hint_audio_started$/;
  // Cutting two characters removes one digit and the space, so "1 adult_help_reported" becomes
  // "adult_help_reported". This holds only while a question has fewer than ten events.
  expect(question(1).filter((event) => !heard.test(event)).map((event) => event.slice(2))).toEqual([
    'adult_help_reported',
    'response_submitted',
    'hint_presented',
    'response_submitted',
    'explanation_presented',
  ]);
  // parseInt reads the number in front and leaves the rest. The numbers must run 1, 2, 3 and so
  // on, with none missing, repeated or out of order.
  expect(question(1).map((event) => Number.parseInt(event))).toEqual(question(1).map((_, place) => place + 1));
  // The wish to complete is told once, as part of the last question, although the activity was
  // sent for saving twice.
  expect(question(3)).toEqual(['1 response_submitted', '2 explanation_presented', '3 activity_completion_requested']);
  await press('Back to my week');
  await expect(page).toHaveURL(/week[/=]1$/);
});

test('brisk taps on one button skip nothing that it brings up', async ({ page }) => {
  const { tapBriskly } = await fingersOn(page);
  // The place is measured before the first tap, and all six taps go there, whatever the screen
  // shows by then.
  await tapBriskly(0, await middleOf(page.getByRole('button', { name: 'Let’s explore' })), 6);
  await expect(page.getByRole('heading', { name: 'A little thank-you' })).toBeVisible();
  // The brisk taps are over before this one deliberate tap. It must bring up the first idea, which
  // shows that none of the six had already pressed on.
  await page.waitForTimeout(400);
  await page.getByRole('button', { name: 'I’m ready to learn' }).tap();
  await expect(page.getByText('Little idea 1 of 3')).toBeVisible();
});

test('a finger that landed while a button rested presses nothing that has come since', async ({ page, service }) => {
  const { rest, lift } = await fingersOn(page);
  const start = page.getByRole('button', { name: 'Let’s explore' });
  // Measured while the button is still there, because the finger is lifted at this place after the
  // button has gone.
  const at = await middleOf(start);
  // The slowed answer keeps the cover on screen for a moment after the tap, long enough for a
  // second finger to land on the waiting button.
  await service.fault({ path: '/api/learning/weekly', delayMs: 150 });
  await start.tap();
  await rest(0, [at]);
  await expect(page.getByRole('heading', { name: 'A little thank-you' })).toBeVisible();
  await lift(0, at);
  // Gives a wrongly sent call time to reach the log. Read at once, the log could be empty merely
  // because it was too early.
  await page.waitForTimeout(400);
  expect((await service.log()).filter(({ path }) => path.endsWith('/prayer/finish'))).toEqual([]);
});

test('a child who wants to go is asked first, and an unknown activity leads back', async ({ page }) => {
  await page.getByRole('button', { name: 'Let’s explore' }).click();
  // From the cover the way out asks nothing.
  await expect(page.getByRole('heading', { name: 'A little thank-you' })).toBeVisible();
  for (const way of ['Close activity', 'Back']) {
    // Held sideways, the advice to turn the device has a way out of its own.
    if (way === 'Back') await page.setViewportSize({ width: 800, height: 360 });
    await page.getByRole('button', { name: way, exact: true }).click();
    // This button belongs to the question whether to leave, so the click fails if the way out
    // didn't ask. Pressing it must keep the child in the activity for the next round.
    await page.getByRole('button', { name: 'Keep exploring' }).click();
  }
  await expect(page.getByRole('heading', { name: 'A little thank-you' })).toBeVisible();
  // Every plain JavaScript object inherits a property called "constructor". A careless lookup by
  // key would find that instead of nothing, so this id tests more than a random word would.
  await page.goto('/activity/constructor');
  await expect(page.getByText('This activity is being prepared')).toBeVisible();
});

test('an older child answers with a tap, and sees what it was', async ({ page, service }) => {
  // The class is changed before the page opens, since this activity belongs to class 3 and Kabir
  // starts in class 1.
  await service.set({ classes: { Kabir: 'class-3' } });
  await page.setViewportSize({ width: 360, height: 640 });
  const [{ prompt, hint, answer }] = weeklyActivity('w1-class-3-english')!.activity.questions;
  await page.goto('/activity/w1-class-3-english');
  for (const name of ['Let’s explore', 'I’m ready to learn', 'Let me try →']) await page.getByRole('button', { name }).click();
  const wrong = page.getByTestId(`activity-choice-${(answer + 1) % 3}`);
  const right = page.getByTestId(`activity-choice-${answer}`);
  // No "Check my answer" follows here: for this class the tap itself is the answer.
  await wrong.click();
  await expect(wrong).toBeChecked();
  // It tries again at once, so that the question stays beside the hint.
  for (const text of [prompt, hint]) await expect(page.getByLabel(text, { exact: true })).toBeInViewport({ ratio: 1 });
  await right.click();
  await expect(right).toBeChecked();
  await expect(wrong).not.toBeChecked();
  // Once the right answer is given, the earlier wrong one can't be chosen any more.
  await expect(wrong).toBeDisabled();
});

test('all answers are in sight below one large thing that they are about', async ({ page, service }) => {
  await service.set({ classes: { Kabir: 'lkg' } });
  await page.goto('/activity/w3-lkg-notice');
  await page.getByRole('button', { name: 'Let’s explore' }).click();
  await expect(page.getByText(/^This week opens on /)).toBeVisible();
  // Week 3 opens two weeks after week 1, so the service's clock goes forward 14 days. The page
  // isn't loaded again: the same button must work once the week is open.
  await service.clock(Date.now() + 14 * 24 * 60 * 60 * 1000);
  for (const name of ['Let’s explore', 'I’m ready to learn', 'Let me try →']) await page.getByRole('button', { name }).click();
  // Four fifths of each answer must be visible without scrolling.
  for (const answer of [0, 1, 2]) await expect(page.getByTestId(`activity-choice-${answer}`)).toBeInViewport({ ratio: 0.8 });
});

test('while the thank-you is spoken, its lines can be turned by hand', async ({ page }) => {
  await page.getByRole('button', { name: 'Let’s explore' }).click();
  await expect(page.getByLabel(/^Prayer line 2 /)).toBeVisible();
  await page.getByRole('button', { name: 'Next prayer line' }).click();
  await expect(page.getByLabel(/^Prayer line 3 /)).toBeVisible();
});

test('answers wait until the pictures of a question have come', async ({ page, service }) => {
  // With observations off, the button for reporting a grown-up's help must be absent, as the last
  // line checks.
  await service.set({ classes: { Kabir: 'nursery' }, observations: false });
  const pictures = /\/assets\/.*\.(png|jpg|webp)/;
  await page.goto('/activity/w1-nursery-english');
  await page.getByRole('button', { name: 'Let’s explore' }).click();
  await page.getByRole('button', { name: 'I’m ready to learn' }).click();
  // The pictures are cut off only after the little ideas, so that the first question is where they
  // go missing.
  const network = await loseCalls(page, pictures);
  await page.getByRole('button', { name: 'Let me try →' }).click();
  await expect(page.getByText('A question picture could not load. Try the pictures again before choosing.')).toBeVisible();
  // Forcing the click skips Playwright's wait for an enabled element. The tap really lands, and
  // the button for checking must still stay disabled.
  await page.getByTestId('activity-choice-2').click({ force: true });
  await expect(page.getByRole('button', { name: 'Check my answer' })).toBeDisabled();

  network.lost = false;
  const lost = page.getByRole('button', { name: 'Try loading the picture again' });
  // Being able to load again isn't enough, as each lost picture waits to be asked for. One is
  // fetched alone, which leaves two, and the other button fetches the rest.
  await expect(lost).toHaveCount(3);
  await lost.first().tap({ force: true });
  await expect(lost).toHaveCount(2);
  await page.getByRole('button', { name: 'Reload question pictures' }).click();
  await page.getByTestId('activity-choice-2').click();
  await page.getByRole('button', { name: 'Check my answer' }).click();
  await expect(page.getByText('Let’s see why')).toBeVisible();
  // The service doesn’t want to know how it went.
  await expect(page.getByRole('button', { name: 'A grown-up helped me' })).toHaveCount(0);
});
