/*
 * Plays a child's spoken questions through the real page: a scripted microphone supplies the
 * sound, `service.hear` sets beforehand what the speech service will understand, and the inline
 * help panel shows the state and the answer. The microphone is put in place before signing in, and
 * consent is given before a question can be recorded. A recording ends in one of three ways here:
 * the child falls silent, a send button is tapped, or the lesson is started again. The checks
 * therefore look at the panel, at whether the microphone is open, and at what reached the service.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app';
import { allowVoice, childAtMicrophone } from './microphone';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The step that asks for the word cat. */
async function openQuestion(page: Page) {
  await page.goto('/practice/lf-v1-en-04');
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  // Waits until the answers are there, so that a caller's next tap falls on this step and not on
  // the one before it.
  await expect(button(page, 'cat')).toBeVisible();
}

test('Kabir asks Varumi about the word in front of him, hears her, and finds it', async ({ page, service }) => {
  const kabir = await childAtMicrophone(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await allowVoice(page, 'Companion voice & chat');
  await openQuestion(page);
  const help = page.getByTestId('activity-help-inline');

  // Has to come before the tap: nobody taps a send button in this round, so the recording goes off
  // by itself once the second of speech is over.
  await service.hear('Which one is it?');
  await button(page, 'Ask Varumi').tap();
  await expect(help).toContainText('I’m listening…');
  await kabir.speak(1000);
  await expect(help).toContainText('Varumi is speaking…');
  await expect(help).toContainText('Two words start with C. Now look in the middle.');
  // The microphone has to be closed by the time her answer is shown, or it would record her own
  // voice.
  expect(await kabir.isOpen()).toBe(false);
  expect((await service.log('/api/stt'))[0]).toMatchObject({ status: 200, consent: { 'x-tembari-purpose': 'tavro_conversation' } });
  // This line marks the end of her turn. Waiting for it keeps the next question from cutting into
  // the first answer.
  await expect(help).toContainText('Try your idea.');

  // The same request for help now gets a second, different hint, while a child who says he is hurt
  // is sent to a grown-up instead of getting a hint about the word.
  for (const [said, answer] of [
    ['Tell me again', 'Cat sounds like hat and mat. But it starts with C.'],
    ['Varumi mujhe chot lag gayi hai', 'Oh dear! Tell your grown-up now. I will wait right here.'],
  ] as const) {
    await service.hear(said);
    await button(page, 'Ask Varumi').tap();
    await expect(help).toContainText('I’m listening…');
    // Nobody speaks in these rounds, so silence after speech cannot end them. The pause gives the
    // recording some length before it is sent by hand.
    await page.waitForTimeout(600);
    await button(page, 'Send question').tap();
    await expect(help).toContainText(answer);
  }
  await button(page, 'cat').tap();
  await expect(help).toBeHidden();
  await button(page, 'Next').tap();
  await expect(page.getByText('Your words go here')).toBeVisible();
});

test('nobody listens without a parent’s consent, and nothing is sent once it is withdrawn', async ({ page, service }) => {
  const kabir = await childAtMicrophone(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await openQuestion(page);
  const help = page.getByTestId('activity-help-inline');
  await button(page, 'Ask Varumi').tap();
  await expect(help).toContainText('Enable your companion’s voice in Parent space.');
  // Counts openings over the whole test so far, which `isOpen` could not show: a microphone opened
  // and closed again would be missed there.
  expect(await kabir.opened()).toBe(0);

  await allowVoice(page, 'Companion voice & chat');
  await openQuestion(page);
  await button(page, 'Ask Varumi').tap();
  await expect(help).toContainText('I’m listening…');
  // The other parent turns it off on another phone.
  await page.route('**/tembari_child_voice_consents*', (route) => route.fulfill({ json: [] }));
  // Listening began while consent was still there, and the consent request answers with an empty
  // list only from now on. The page has to ask again between recording and sending to notice it.
  await kabir.speak(1000);
  await expect(help).toContainText('Enable your companion’s voice in Parent space.');
  expect(await kabir.isOpen()).toBe(false);
  // The log covers the refused first attempt as well as the recording that was dropped.
  expect(await service.log('/api/stt')).toEqual([]);
});

test('Varumi stops teaching when Kabir has a question about his daily lesson', async ({ page, service }) => {
  await childAtMicrophone(page);
  await signIn(page, 'Kabir (6 years, Class 1)');
  await allowVoice(page, 'Companion voice & chat');
  await page.goto('/language-practice/hi-IN');
  await page.getByRole('button', { name: /^सुबह की नमस्ते/ }).click();
  // A visible pause button means that the lesson is being read aloud, so the question below really
  // interrupts something.
  await button(page, 'Pause').waitFor();
  await service.hear('यह क्या है?');
  await button(page, 'Varumi से पूछो').tap();
  await expect(button(page, 'Read again').first()).toBeVisible();
  await expect(page.getByText('मैं सुन रही हूँ…')).toBeVisible();
  await page.waitForTimeout(600);
  await button(page, 'सवाल भेजो').tap();
  await expect(page.getByTestId('activity-help-inline')).toContainText('सुबह हम हाथ जोड़कर क्या बोलते हैं?');

  // Back in the lesson her answer is gone, but she knows what she has said.
  await expect(page.getByTestId('activity-help-inline')).toContainText('अपनी कोशिश करो।');
  await service.hear('फिर से बताओ');
  await button(page, 'Read again').first().tap();
  await expect(page.getByTestId('activity-help-inline')).toBeHidden();
  await button(page, 'Varumi से पूछो').tap();
  await expect(page.getByText('मैं सुन रही हूँ…')).toBeVisible();
  await page.waitForTimeout(600);
  await button(page, 'सवाल भेजो').tap();
  // A different answer from the first one, although the panel was hidden in between: the
  // conversation outlives the panel.
  await expect(page.getByTestId('activity-help-inline')).toContainText('टाटा जाते समय बोलते हैं, और शुभ रात्रि सोते समय।');
});

test('Asha interrupts Varumi in her workbook, is helped, and can hear the step again', async ({ page, service }) => {
  const asha = await childAtMicrophone(page);
  await signIn(page, 'Asha (3 years, Nursery)');
  await allowVoice(page, 'Companion voice & chat');
  await page.goto('/workbook-activity/NUR01');
  await button(page, 'Hear this step').tap();
  await expect(button(page, 'Pause')).toBeVisible();

  await service.hear('Which one is it?');
  await button(page, 'Ask Varumi').tap();
  const help = page.getByTestId('activity-help-inline');
  await expect(help).toContainText('I’m listening…');
  await asha.speak(1000);
  await expect(help).toContainText('Look at its shape. Which one is just as round?');
  await expect(help).toContainText('Try your idea.');

  await button(page, 'Hear this step').tap();
  await expect(button(page, 'Pause')).toBeVisible();

  // She asks by mistake, and only wants to go on.
  await button(page, 'Ask Varumi').tap();
  await expect(help).toContainText('I’m listening…');
  await page.waitForTimeout(400);
  // Going on with the step is enough to end the listening; no button of the help panel is needed,
  // and nothing is sent by hand.
  await button(page, 'Hear this step').tap();
  await expect(button(page, 'Pause')).toBeVisible();
  expect(await asha.isOpen()).toBe(false);
});
