/** Walks every activity of the class weeks to its saved end, and photographs each question on the way when asked with `PHOTOGRAPHS=1`. */
import { weeklyManifest } from '../src/content/weekly/lookups';
import { activityFamily } from '../src/weekly/activityFamilies';
import { mannerLesson } from '../src/weekly/mannerLessons';
import { expect, signIn, test } from './app';
import { shareOut } from './shareOut';

// Without movement the photographs show everything in its place.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

for (const { number: week, classes } of weeklyManifest.weeks) {
  // The tests are made while the file loads, one for each week and class. A class without
  // activities in a week gets none, since it would have nothing to play.
  for (const [classId, activities] of Object.entries(classes).filter(([, activities]) => activities.length > 0)) {
    test(`week ${week} of ${classId} can be played to its end`, async ({ page, service, photograph }) => {
      // One test plays all activities of its class and week one after the other, so it needs far
      // longer than a single page would.
      test.setTimeout(240_000);
      await service.set({ classes: { Kabir: classId } });
      await signIn(page, 'Kabir (6 years, Class 1)');
      // The clock moves only after the app has asked for its weekly learning at least once.
      await expect.poll(() => service.log('/api/learning/weekly/')).not.toHaveLength(0);
      // Week 1 adds nothing, and week 3 adds 2 × 7 = 14 days.
      await service.clock(Date.now() + (week - 1) * 7 * 24 * 60 * 60 * 1000);
      const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
      for (const { id, questions, manner, language } of activities) {
        await page.goto(`/activity/${id}`);
        await press('Let’s explore');
        const ready = page.getByRole('button', { name: 'I’m ready to learn' });
        const on = page.getByRole('button', { name: /^(Next little model|Let me try) →$/ });
        // `isVisible` does not wait, so one of the two buttons must be there before the next line
        // asks which it is.
        await expect(ready.or(on)).toBeVisible();
        if (await ready.isVisible()) await ready.click();
        // The number of models is not fixed here. The button is pressed until its label changes,
        // and one more press leads to the questions.
        while ((await on.textContent()) !== 'Let me try →') await on.click();
        await on.click();
        for (const [place, { answer }] of questions.entries()) {
          const choice = page.getByTestId(`activity-choice-${answer}`);
          // Older children answer at a tap.
          const checks = activityFamily(id) !== undefined;
          // Where a tap answers at once there is nothing to check, and 'Help me' only shows that
          // the question is ready.
          const button = page.getByRole('button', { name: checks ? /^Check (my answer|our baskets)$/ : 'Help me' });
          await button.waitFor();
          await photograph(`${id}-${place + 1}`);
          // A question without a visible choice for its answer is one of sharing things out.
          if (await choice.isVisible()) await choice.click();
          else await shareOut(page);
          if (checks) await button.click();
          // The code counts on three questions: places 0 and 1 lead to another challenge, place 2
          // to the task away from the screen.
          await press(place < 2 ? 'Next little challenge →' : 'Try it away from the screen →');
        }
        await press('I tried it');
        const lesson = mannerLesson(manner);
        // The label of the right choice is looked up in the language of the activity, because the
        // button is found by its exact words.
        await press(lesson.choices[language][lesson.answer]!);
        await press('Let’s practise together');
        await press('We practised together');
        await press('Save this activity');
        // The save must be seen to be done before the loop loads the next activity.
        await expect(page.getByRole('heading', { name: 'Activity complete!' })).toBeVisible();
      }
    });
  }
}
