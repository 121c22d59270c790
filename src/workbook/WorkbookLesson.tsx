/*
 * Runs one journey on screen, from the first step to its end. A visit, created once per mount,
 * supplies the current stay, the session state and the voice; each change of it renders the screen
 * anew. `controlsOf` derives from the state what the buttons, the answers and the help may do.
 * What the child does goes back through `act` or `submit`, which first ask whether the stay is
 * still authorized and pass the epoch of the state on screen.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { LEARNING_NARRATOR, type ClassLevel } from '../account/profileRules';
import type { WorkbookScope } from '../account/resumeCaches';
import { ActivityHelpButton } from '../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../companion/help/ActivityHelpFeedback';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { workbookInteraction, workbookScene } from '../content/workbook/specs';
import { stepsForActivity, WORKBOOK_EDITION, type WorkbookActivity } from '../content/workbook/steps';
import { ActivityScreen } from '../ui/ActivityScreen';
import { InSight } from '../ui/InSight';
import { LessonTopBar } from '../ui/lesson/LessonTopBar';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Notice } from '../ui/Notice';
import type { WorkbookAnswer } from './answers/answer';
import { workbookTitle } from './evidenceText';
import { JourneyEndGuide, LearningNotes } from './JourneyEnd';
import type { WorkbookRecord } from './records/workbookRecord';
import { controlsOf } from './session/controls';
import { createWorkbookVisit, type Stay } from './session/workbookVisit';
import { StepAnswer } from './StepAnswer';
import { StepGuide } from './StepGuide';
import { StepHelp } from './StepHelp';
import { hasPicture, StepPicture } from './StepPicture';
import { useGuideRoom } from './useGuideRoom';
import { useHere } from './useHere';
import { createSharedWorkbookLoader } from './voice/loader';
import { createWorkbookPlayback } from './voice/playback';
import { WorkbookButtons, type Act } from './WorkbookButtons';
import { activityWords as words } from './workbookWords';

interface WorkbookLessonProps {
  activity: WorkbookActivity;
  scope: WorkbookScope;
  classLevel: ClassLevel;
  language: WorkbookLanguage;
  /**
   * Null unless the address named a session that was left with a step for later.
   */
  revisited: WorkbookRecord | null;
  onLeave: () => void;
  onStartAnew: () => void;
}

/** One journey, step by step: hear, answer, see how. */
export function WorkbookLesson({ activity, scope, classLevel, language, revisited, onLeave, onStartAnew }: WorkbookLessonProps) {
  const { parentUnlocked } = useAccount();
  // The initializer runs once, so later changes of these props don't reach the visit. The caller
  // has to mount the lesson anew under another `key`.
  const [visit] = useState(() =>
    createWorkbookVisit({
      activityId: activity.id,
      scope,
      classLevel,
      language,
      revisited,
      // Playback and loader get the same `authorized`, so both go by one permission. The loader is
      // bound to this owner and child.
      createAudio: (authorized) => createWorkbookPlayback(authorized, () => classLevel, createSharedWorkbookLoader(scope.owner, scope.child, authorized)),
    }),
  );
  const here = useHere();
  // What `enter` returns is the effect's cleanup. It runs as soon as `here` turns false as well as
  // on unmount, and coming back enters again.
  useEffect(() => (here ? visit.enter() : undefined), [visit, here]);
  const { stay, state, unsaved } = useSyncExternalStore(visit.subscribe, visit.current, visit.current);
  const { flat } = useLessonRoom();
  // Before there is a state the first step stands in, since the hooks below need a step on each
  // render. The `!` relies on an activity with at least one step and on an index within its steps.
  const step = stepsForActivity(activity.id)[state?.stepIndex ?? 0]!;
  const { onlyTold = false } = step;
  // `state` may still be null here. The call can't move below the early return without changing
  // the order of hooks.
  const guideRoom = useGuideRoom(state?.phase === 'answer', onlyTold);
  /** Where help was opened: coming back begins without it. */
  const [helpIn, setHelpIn] = useState<Stay | null>(null);
  /** How often the child has gone on with the step. */
  const [moves, setMoves] = useState(0);
  if (!stay || !state) return null;

  const { stepIndex, responseEpoch, phase, responseLocked } = state;
  const spec = workbookInteraction(step);
  // The one source for what is allowed now; buttons, answers and help all read it, so they can't
  // disagree.
  const controls = controlsOf(state, spec);
  const { entry, over, busy, hasFilm } = controls;
  // Narrower than `over`: it alone fills the progress bar and shows the learning notes, while the
  // end guide appears for `over` and is told which of the two it is.
  const finished = phase === 'finished';
  const scene = workbookScene(step);
  const pictured = hasPicture(spec, scene);
  // Held sideways, she stands beside the answers, or they would lie below the edge.
  const guideFirst = !pictured || (onlyTold && flat);
  // Compares the stay itself, not a flag, so help opened in an earlier stay is closed in the next
  // without being reset.
  const helpOpen = helpIn === stay && !over;

  // The way for all asks except answers. It does nothing once the stay has lost its authorization.
  const act: Act = (ask) => {
    if (!stay.authorized()) return;
    // Whatever the child does next closes the help.
    setHelpIn(null);
    // Serves as `readKey` of the companion's help button; answers given through `submit` don't
    // raise it.
    setMoves(moves + 1);
    // `responseEpoch` is that of this render, so the session learns which state the child was
    // acting on. The result isn't awaited.
    void ask(stay.session, responseEpoch);
  };
  // Hands an answer to the session without closing the help or counting a move.
  const submit = (answer: WorkbookAnswer) => {
    const real = answer.observation === 'real';
    // An answer observed in real life needs the parent's space to be open at the moment it is
    // given; otherwise it is dropped without a word.
    if (!stay.authorized() || (real && !parentUnlocked)) return;
    // `parentConfirmed` comes after the spread, so it overrides whatever the answer itself says:
    // true for `real`, false for the rest.
    stay.session.respond({ ...answer, parentConfirmed: real }, responseEpoch);
  };
  // Stopping isn't awaited, so the child leaves at once even if the audio takes time to end.
  const leave = () => {
    void stay.stop();
    onLeave();
  };
  const startAnew = async () => {
    if (!stay.authorized()) return;
    // Has to finish before the new address is asked for. If it rejects, `onStartAnew` isn't
    // reached and the lesson stays.
    await visit.forget();
    onStartAnew();
  };

  // Built once and placed at one of two spots: above the picture when `guideFirst`, else above the
  // answers. Where there is no room it is hidden by style and stays mounted, so its state isn't
  // lost. Listening is ignored while `busy`.
  const guide = (
    <View style={[styles.guide, pictured && !guideRoom.stays && styles.away]}>
      <StepGuide
        prompt={step.speech.prompt[language]}
        unscored={spec.unscored}
        state={state}
        voice={visit.voice}
        onListen={() => !busy && act((session, epoch) => session.start(epoch))}
      />
    </View>
  );

  // The keys tell `ActivityScreen` what has changed. `contentKey` goes from `s/2/false` to
  // `s/3/false` with the next step, and `endKey` from `answered/1` to `answered/2` with a second
  // attempt; a film still to be shown keeps it null. Progress counts the steps behind the child:
  // at index 2 of 8 it is 0.25, and 1 when finished.
  return (
    <ActivityScreen
      contentKey={[stay.sessionId, stepIndex, over].join('/')}
      topKey={phase === 'error' ? 'error' : null}
      endKey={responseLocked && !hasFilm ? `answered/${entry.attempts}` : null}
      festive={finished || (responseLocked && entry.result === 'target')}
      onBack={leave}
      top={
        <LessonTopBar
          title={workbookTitle(activity, language)}
          progress={finished ? 1 : stepIndex / activity.stepIds.length}
          exit={{ icon: 'arrow-back', label: words.journeys[language], onPress: leave }}
        >
          {!over && (
            <ActivityHelpButton
              compact
              request={{
                scope: {
                  experience: 'workbook',
                  activityId: activity.id,
                  classId: classLevel,
                  language,
                  companion: LEARNING_NARRATOR,
                  stepId: step.id,
                  contentVersion: WORKBOOK_EDITION,
                  revision: `${stepIndex}/${responseEpoch}`,
                },
                visible: {},
                attempt: {},
                support: entry.helpDelivered,
              }}
              readKey={moves}
              onPause={stay.session.suspendForHelp}
              onHelpUsed={stay.session.companionHelp}
            />
          )}
        </LessonTopBar>
      }
      notice={
        phase === 'error' && (
          <>
            {state.error === 'workbook_audio_cleanup_failed_restart_required' && <Notice tone="error">{words.restartNeeded[language]}</Notice>}
            <Notice tone="error">{words.noVoice[language]}</Notice>
          </>
        )
      }
      guide={
        over ? (
          <JourneyEndGuide finished={finished} language={language} />
        ) : (
          <>
            {guideFirst && guide}
            {pictured && (
              <View onLayout={guideRoom.onPicture}>
                <StepPicture scene={scene} spec={spec} state={state} voice={visit.voice} language={language} room={guideRoom.room} />
              </View>
            )}
          </>
        )
      }
      footer={<WorkbookButtons language={language} controls={controls} act={act} onHelp={() => setHelpIn(stay)} onLeave={leave} />}
    >
      {finished && <LearningNotes evidence={state.evidence} language={language} />}
      <View onLayout={guideRoom.onRest}>
        {!over && !guideFirst && guide}
        <ActivityHelpFeedback buddyId={LEARNING_NARRATOR} />
        {!over && (
          <StepAnswer
            step={step}
            scene={scene}
            spec={spec}
            state={state}
            stay={stay}
            controls={controls}
            language={language}
            onSubmit={submit}
            onDefer={() => act((session, epoch) => session.defer(epoch))}
          />
        )}
      </View>
      {unsaved && <Notice>{words.unsaved[language]}</Notice>}
      {helpOpen && (
        <InSight>
          <StepHelp
            language={language}
            controls={controls}
            unscored={spec.unscored}
            responseLocked={responseLocked}
            act={act}
            onStartAnew={() => void startAnew()}
            onClose={() => setHelpIn(null)}
          />
        </InSight>
      )}
    </ActivityScreen>
  );
}

/**
 * `away` takes the guide out of the layout without unmounting it.
 */
const styles = StyleSheet.create({
  guide: { marginBottom: 12 },
  away: { display: 'none' },
});
