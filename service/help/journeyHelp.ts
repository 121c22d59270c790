/** What a kind teacher beside the child would say about a step of the daily language journey. */
import { languageManifest } from '../../src/content/journey/journey';
import type { LanguageStep } from '../../src/content/journey/lesson';
import { buildingAnswers, placedTiles } from './building';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { journeyHints } from './journeyHints';
import { answerKindly } from './kindly';

const found = { en: ['Yes, that is it! On we go.'], hi: ['हाँ, यही है! चलो, आगे चलें।'] } as const;

/**
 * The version is that of the whole manifest, so a step is found only while the app and this
 * service hold the same one.
 */
function stepOf({ activityId, stepId, contentVersion, language }: HelpScope): LanguageStep | undefined {
  const lesson = languageManifest.lessons.find(({ id }) => id === activityId);
  const known = contentVersion === languageManifest.version && lesson?.language.startsWith(language);
  return known ? lesson!.steps.find(({ id }) => id === stepId) : undefined;
}

function answersTo(step: LanguageStep, { scope: { language, revision } }: HelpQuestion): readonly string[] {
  // The second part of the revision tells whether the step is solved. It is checked first, so that
  // a child who is done gets no more hints.
  if (revision.split('/')[1] === 'true') return found[language];
  const hints = journeyHints[step.prompt] ?? [];
  if (step.type === 'talk') return [...hints, step.mission];
  if (step.type === 'choice') return [...hints, step.hint];
  const placed = placedTiles(revision, step.tiles);
  // `answer` holds places in `tiles`: with the tiles `b`, `a` and the answer 1, 0, the pieces are
  // `a`, `b`. Until a tile lies there, the hints of the prompt come first and the step's own hint
  // last.
  return placed.length ? buildingAnswers(language, step.answer.map((tile) => step.tiles[tile]!), placed) : [...hints, step.hint];
}

export const journeyHelp = {
  knows: (scope: HelpScope) => stepOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const step = stepOf(asked.scope)!;
    return answerKindly(asked, [step.title, step.teaching, step.prompt, step.hint, ...('options' in step ? step.options : [])], answersTo(step, asked));
  },
};
