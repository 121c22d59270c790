/**
 * Hears every step of the workbook, answers it wrongly and rightly, and photographs its question, its answer and its film.
 * In Hindi the first journey of each class is enough, unless `WORKBOOK_HINDI=all`. One journey alone:
 * `PHOTOGRAPHS=1 npx playwright test -g 'NUR01 in English'`.
 */
import { ALL_CLASSES } from '../src/content/classes';
import type { BothLanguages } from '../src/content/workbook/bothLanguages';
import { workbookInteraction } from '../src/content/workbook/specs';
import { stepsForActivity, workbookClassActivities } from '../src/content/workbook/steps';
import { activityWords as words, answerWords } from '../src/workbook/workbookWords';
import { expect, signIn, test } from './app';
import { answerStep, childsFinger, hastenVoices } from './workbookAnswers';

// Without movement the photographs show everything in its place, and films have three still pictures.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const journeys = ALL_CLASSES.flatMap(({ id: classId }) =>
  workbookClassActivities(classId).flatMap(({ id }, place) => [
    { classId, id, language: 'en' as const },
    ...(place === 0 || process.env.WORKBOOK_HINDI === 'all' ? [{ classId, id, language: 'hi' as const }] : []),
  ]),
);

for (const { classId, id, language } of journeys) {
  test(`${id} in ${language === 'hi' ? 'Hindi' : 'English'} can be heard, answered and shown`, async ({ page, service, photograph }) => {
    await hastenVoices(page);
    await service.set({ classes: { Kabir: classId } });
    await signIn(page, 'Kabir (6 years, Class 1)');
    if (language === 'hi') {
      await page.goto('/parent?section=voice');
      await page.getByRole('radio', { name: 'Hinglish' }).tap();
      await expect(page.getByText('Profile language saved.')).toBeVisible();
    }
    await page.goto(`/workbook-activity/${id}`);
    const tap = childsFinger(page);
    const button = (name: keyof typeof words) => page.getByRole('button', { name: (words[name] as BothLanguages)[language], exact: true });
    const told = (kind: keyof typeof answerWords) => expect(page.getByText(answerWords[kind][language])).toBeVisible();

    for (const step of stepsForActivity(id)) {
      const spec = workbookInteraction(step);
      const answer = (right: boolean) =>
        answerStep({ page, tap, language, onReady: () => (right ? photograph(`${step.id}-2-answer`) : Promise.resolve()) }, spec, right);
      await tap(button('hearStep'));
      await button('next').waitFor();
      await photograph(`${step.id}-1-question`);
      // Nobody can be wrong about an own idea or about what was seen.
      const open = spec.unscored || spec.kind === 'observation';
      if (!open) {
        await answer(false);
        await told('other');
        await tap(button('tryAgain'));
      }
      await answer(true);
      await told(open ? 'unscored' : 'target');

      if (spec.unscored) await tap(button('seeHow'));
      else {
        await tap(button('moreHelp'));
        await tap(button('hearFeedback'));
      }
      const film = page.getByText(/ · \d\/3$/);
      await expect(film.locator('..')).toContainText(step.speech.model[language]);
      for (const moment of [1, 2, 3]) {
        if (moment > 1) await tap(page.getByRole('button', { name: language === 'hi' ? 'अगला स्थिर दृश्य' : 'Next still frame' }));
        await expect(film).toContainText(`${moment}/3`);
        await photograph(`${step.id}-3-film-${moment}`, film.locator('xpath=following-sibling::*[1]'));
      }
      await tap(button('next'));
    }
    await expect(page.getByText(words.finished[language])).toBeVisible();
  });
}
