/** Small phones: what a child needs for an answer is in sight with it, and brisk fingers answer nothing that they weren't asked. */
import { stepsForActivity } from '../src/content/workbook/steps';
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';
import { hastenVoices } from './workbookAnswers';

// The in-sight checks of the first test are measured against this window of 360 by 640, so a
// larger one would prove less. The second test replaces the size as it goes.
test.use({ contextOptions: { reducedMotion: 'reduce' }, viewport: { width: 360, height: 640 } });

test('four books are counted and four toys laid without losing sight of them', async ({ page, service }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Returns once "Next step" shows, so the answers tapped after it come when the step has been
  // heard.
  const hear = async () => {
    await button('Hear this step').click();
    await button('Next step').waitFor();
  };
  await hastenVoices(page);
  await service.set({ classes: { Kabir: 'ukg' } });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/workbook-activity/UKG02');

  await hear();
  await button('Four books').click();
  await expect(button('Check my response')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('img', { name: /^Objects are separated into groups/ }).first()).toBeInViewport({ ratio: 0.8 });

  const skip = async () => {
    await button('More help').click();
    await button('Skip this step').click();
  };
  // Two steps are passed unheard to reach the one with the toys.
  await skip();
  await skip();

  await hear();
  // Both places have the same name, so they are told apart by their order on the page.
  const [left, right] = [button('Put next toy here').first(), button('Put next toy here').last()];
  const { drawHastily } = await fingersOn(page);
  const [onLeft, onRight] = [await middleOf(left), await middleOf(right)];
  // One tap on the left and five on the right make six. The toys are four, one left and three
  // right, so the last two taps are surplus.
  await drawHastily(0, [[onLeft], [onRight], [onRight], [onRight], [onRight], [onRight]]);
  await expect(button('4')).toBeInViewport();
  await expect(right).toBeDisabled();
  await page.waitForTimeout(500);
  // The place is disabled by now. Two more taps on the same spot must not choose an answer, which
  // the disabled "Check my groups" shows.
  await drawHastily(0, [[onRight], [onRight]]);
  await expect(button('Check my groups')).toBeDisabled();
  await button('4').click();
  await button('Check my groups').click();
  await expect(page.getByText('You worked it out!')).toBeVisible();

  // With the recording failing, the hint cannot be spoken, and the message about it has to be in
  // sight without scrolling.
  await service.fault({ path: '/api/learning/v2/recording', status: 500 });
  await button('More help').click();
  await button('Hint').click();
  await expect(page.getByText('I could not play the voice.')).toBeInViewport();
});

test('what only Varumi says of a question stays beside its answers, however the phone is held', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await hastenVoices(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/workbook-activity/PL08');
  await button('Hear this step').click();
  await button('Next step').waitFor({ timeout: 30_000 });
  // The wording comes from the content itself, so a changed prompt needs no change here.
  const { prompt } = stepsForActivity('PL08')[0]!.speech;
  // Upright and small, then on its side, then upright and tall, on the same open page.
  for (const [width, height] of [[360, 640], [800, 360], [360, 800]] as const) {
    await page.setViewportSize({ width, height });
    await expect(page.getByText(prompt.en)).toBeInViewport({ ratio: 1 });
    await expect(button('Not sure')).toBeInViewport({ ratio: 0.9 });
  }
});
