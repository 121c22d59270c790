/**
 * Plays every discovery lesson to its end with all answers right, and photographs each step. One lesson alone:
 * `PHOTOGRAPHS=1 npx playwright test -g 'nursery-maths'`.
 */
import { DISCOVERIES } from '../src/content/discovery/catalogue';
import { discoverySteps } from '../src/content/discovery/steps';
import { ACTIVITY_ORIENTATION } from '../src/ui/activityOrientations';
import { expect, signIn, test } from './app';
import { shareOut } from './shareOut';

// Without movement the photographs show everything in its place.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

// Each lesson becomes a test of its own with its id in the title, so that `-g` can pick out one.
for (const lesson of DISCOVERIES) {
  const { id, grade, questions, workshop } = lesson;
  const sideways = ACTIVITY_ORIENTATION.get(id) === 'landscape';
  test(`the lesson ${id} can be played to its end`, async ({ page, service, photograph }) => {
    // The window is turned before the lesson is opened, so the lesson is laid out sideways from
    // the start.
    if (sideways) await page.setViewportSize({ width: 800, height: 360 });
    await service.set({ classes: { Kabir: grade } });
    await signIn(page, 'Kabir (6 years, Class 1)');
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
    await page.goto(`/discovery/${id}`);
    // `place` numbers the photographs through the whole lesson, while `index` finds the question
    // within `questions`.
    for (const [place, { kind, index }] of discoverySteps(lesson).entries()) {
      if (kind === 'intro') {
        await button(/^Begin with /).waitFor();
        await photograph(`${id}-0-intro`);
        await button(/^Begin with /).click();
        // Nobody listens, and the baskets rest while she speaks.
        await button('Pause').click();
        // The intro is left by its own button, so it must skip the press on Continue at the end of
        // the loop.
        continue;
      }
      // The closing step has no button to press; the checks after the loop belong to it.
      if (kind === 'done') break;
      if (kind === 'question') {
        await button(/^Check (my idea|our baskets)$/).waitFor();
        // The photograph must not show the notice in place of the pictures.
        await expect(page.getByText('Getting the question pictures ready…')).toHaveCount(0);
        await photograph(`${id}-${place}-question-${index}`);
        const { answers } = questions[index]!;
        const choice = (answer: number) => page.getByTestId(`discovery-choice-${answer}`);
        // A question may have several right answers, and each is chosen before the check. If not
        // even choice 0 is in sight, the question is one of sharing out.
        if (await choice(0).isVisible()) for (const answer of answers) await choice(answer).click();
        else await shareOut(page);
        await button(/^Check (my idea|our baskets)$/).click();
      } else if (kind === 'workshop') {
        await photograph(`${id}-${place}-workshop`);
        const { pieces = 1, target_num = 0, target_den = 1 } = workshop!;
        // The fraction is turned into a number of pieces: 3/4 of 8 pieces gives 3 × 8 / 4 = 6, so
        // the button for piece 6 is pressed.
        await button(`Colour up to piece ${(target_num * pieces) / target_den}`).click();
        await button('Check my model').click();
      } else {
        await photograph(`${id}-${place}-${kind}-${index}`);
        // A worked example is photographed twice, before and after its solution. Continue is
        // awaited in between, as the sign that the solution has been shown.
        if (kind === 'worked') {
          await button('Show me how').click();
          await button('Continue').waitFor();
          await photograph(`${id}-${place}-solved`);
        }
      }
      // The last step before the end names this button differently, so both labels are accepted.
      await button(/^(Continue|Finish our discovery)$/).click();
    }
    await expect(page.getByText('Discovery complete!')).toBeVisible();
    await photograph(`${id}-end`);
  });
}
