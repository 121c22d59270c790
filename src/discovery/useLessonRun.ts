/*
 * Joins the state of one lesson run to its pictures, narration, baskets and saved place. On each
 * render stepOf works out the current step from the run, and the spoken line, the picture list and
 * the draft to save follow from it. Changes to the run go through move, while baskets are held by
 * their own hook and meet the run in the draft and in check. A resumed place flows back the other
 * way, into the baskets and then the run.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useAccount } from '../account/AccountProvider';
import { familyScope } from '../account/family';
import { useLessonNarration } from '../audio/lesson/useLessonNarration';
import { useLearningGuide } from '../companion/LearningGuide';
import { companionById } from '../content/companionPosters';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import { discoveryAnswerCorrect, discoveryComplete, discoverySpeech, discoverySteps } from '../content/discovery/steps';
import { TembariWorkshops } from '../content/discovery/workshop/workshops';
import { useSharingResponse } from '../scenes/useSharingResponse';
import { requiredQuestionImages } from '../weekly/activity/questionPictures';
import { useImageReadiness } from '../weekly/activity/useImageReadiness';
import { firstRun, judge, moved, stepOf, type Run } from './run';
import { draftOf, resumedRun } from './savedPlace';
import { useSavedPlace } from './useSavedPlace';

/** One child’s way through a lesson: what is on the screen, what was done there, and what the companion says to it. */
export function useLessonRun(lesson: DiscoveryLesson) {
  const { guide, entered } = useLocalSearchParams<{ guide?: string; entered?: string }>();
  const account = useAccount();
  const { buddy: usual } = useLearningGuide();
  // The route alone is not enough: the account must list this companion too. A missing account or
  // list gives undefined, which counts as no.
  const withUvi = guide === 'uvi' && account.account?.entitlement.available_companions?.includes('uvi') === true;
  const buddy = withUvi ? companionById('uvi') : usual;

  const steps = discoverySteps(lesson);
  // Read once, at the first render. Step 1 skips the cover for a child who has already entered
  // with this companion; a saved place can still replace it.
  const [run, setRun] = useState(() => firstRun(lesson, withUvi && entered === '1' ? 1 : 0));
  // Takes a function of the newest run, so moves made in quick succession build on each other.
  const move = (next: (run: Run) => Run) => setRun(next);
  const [reloads, setReloads] = useState(0);
  const now = stepOf(lesson, run, steps);
  const { step, question, sharing: spec, item, assessing } = now;

  const family = familyScope(account);
  const owner = [family?.owner, family?.child].join('/');
  // A new key for each step, for the guide opening or closing, and for each reload, so raising the
  // reload count asks for the same pictures under another key.
  const pictureScope = [owner, lesson.id, run.step, run.guideOpen, reloads].join('/');
  const pictures = useImageReadiness(pictureScope, [
    ...requiredQuestionImages(question?.visual, 'question'),
    ...(question?.choices ?? []).flatMap(({ visual }, place) => requiredQuestionImages(visual, `choice-${place}`)),
  ]);

  // The guide lies over the step without changing it, so it takes over the speech while it is
  // open.
  const shown = run.guideOpen ? ({ kind: 'guide', index: 0 } as const) : step;
  const line = discoverySpeech(lesson, shown, { outcome: run.outcome, help: run.help, guideIndex: run.guide, workshopFeedback: run.feedback, workedRevealed: run.revealed });
  // Names the baskets of one step. The lesson version is part of it, so baskets of another version
  // get another key.
  const keyOf = (place: number) => [owner, lesson.id, lesson.version, place].join('/');
  // The scope key holds the replay count, so hearing a line again changes the key even when the
  // words are the same.
  const narration = useLessonNarration({
    line,
    language: lesson.language === 'hi' ? 'hi-IN' : 'en-IN',
    buddy: buddy.id,
    // Nobody can ask to hear anything before the saved place has been read.
    enabled: run.voice && family !== null,
    scopeKey: [`discovery:${owner}/${account.companion}/${lesson.id}`, run.step, run.guide, run.replay, String(run.outcome), run.help].join(':'),
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'discovery', contentScope: 'practice' },
  });
  const busy = narration.phase === 'speaking' || narration.phase === 'loading';

  // The third argument is true while pictures are not ready, after a right answer, and while the
  // companion speaks or loads. Moving something clears the verdict and stops the voice.
  const sharing = useSharingResponse(keyOf(run.step), spec, !pictures.ready || run.outcome === 'correct' || busy, () => move(moved));
  const { loaded, notice } = useSavedPlace({
    family,
    lesson,
    steps,
    place: draftOf(run, lesson, spec ? sharing.placements : undefined),
    onResume(place) {
      // Looks at the step of the resumed place, as the run in this render is still at the old one;
      // the baskets are filled under that step’s key for the same reason.
      const { sharing: shared } = stepOf(lesson, { step: place.index, outcome: null }, steps);
      if (shared) sharing.hydrate(keyOf(place.index), shared, place.sharing);
      // Voice and replay are taken from the present run, because a saved place would switch the
      // voice off and set the count back to 0.
      move(({ voice, replay }) => ({ ...resumedRun(place, lesson), voice, replay }));
    },
  });

  function check() {
    // Stops on steps with nothing to check, after a right answer, and before the pictures can be
    // seen.
    if (!assessing || !pictures.ready) return;
    if (spec) {
      // Nothing is judged in the middle of a drag, and a null result leaves the run as it is.
      const result = sharing.dragging ? null : sharing.check();
      if (result) move((before) => judge(before, item, result.correct));
    } else if (question) {
      // Judges the choice in the newest run, which may be later than the one on the screen.
      move((before) => judge(before, item, discoveryAnswerCorrect(question, before.selected)));
    } else if (lesson.workshop && run.workshop) {
      const { correct, feedback } = TembariWorkshops.evaluate(lesson.workshop, run.workshop);
      move((before) => judge(before, item, correct, feedback));
    }
  }

  return {
    ...now,
    steps,
    run,
    move,
    buddy,
    narration,
    line,
    busy,
    loaded,
    notice,
    pictures: { ...pictures, scope: pictureScope, reload: () => setReloads((count) => count + 1) },
    /** Null where nothing is shared out. */
    baskets: spec && sharing,
    check,
    complete: step.kind === 'done' && discoveryComplete(lesson, run.attempts, run.solved),
  };
}

export type LessonRun = ReturnType<typeof useLessonRun>;
