/*
 * Lays out a running lesson around the step at `place`, and the finish once no step is left there.
 * Touches become moves or answers for the journey hook, and the changed `play` comes back as
 * props, from which the spoken line, the feedback and the buttons are worked out anew. The same
 * pieces are arranged in two ways: with the guide beside the step, or with everything stacked.
 * Leaving the lesson goes through `reload`, from the top bar as well as from the finish.
 */
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { ActivityHelpButton } from '../../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../../companion/help/ActivityHelpFeedback';
import { useLearningGuide } from '../../companion/LearningGuide';
import { LessonGuide } from '../../companion/LessonGuide';
import { useWatching } from '../../companion/useWatching';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { ActivityScreen } from '../../ui/ActivityScreen';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { LessonTopBar } from '../../ui/lesson/LessonTopBar';
import { Toy } from '../../ui/lesson/Toy';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { dayLight } from './dayLight';
import { JourneyFinish } from './JourneyFinish';
import { JourneyPicture } from './JourneyPicture';
import { helpRequest, journeyMood, type JourneyPlay } from './journeyPlay';
import type { LanguageJourneyState } from './journeyRecords';
import { languageJourneyLine } from './journeyRules';
import { JourneyStep } from './JourneyStep';
import { journeyWords } from './journeyWords';
import type { useLanguageJourney } from './useLanguageJourney';

interface JourneyLessonProps {
  /** Names the family, the child and the language. */
  scope: string;
  language: JourneyLanguage;
  /**
   * Typed from the hook's own return value, so a change there shows up here at compile time.
   */
  journey: ReturnType<typeof useLanguageJourney>;
  play: JourneyPlay;
  /**
   * Needed by the finish alone, for its closing notice.
   */
  state: LanguageJourneyState;
}

/** The steps of one lesson. Whether an answer is right is known to the service alone. */
export function JourneyLesson({ scope, language, journey: { busy, error, move, reload, answer, next }, play, state }: JourneyLessonProps) {
  const { child, classLevel } = useAccount();
  const { buddy } = useLearningGuide();
  const { beside, low } = useLessonRoom();
  // `place` counts from 0, while `placed` holds the tiles laid so far on a building step; the two
  // are easily mixed up.
  const { lesson, place, placed, verdict, hint, help, replays } = play;
  const words = journeyWords[language];
  // Undefined once `place` has reached the number of steps, and that is the sign for the finish.
  // With 5 steps, places 0 to 4 are steps and place 5 is the finish, where the progress is 5 / 5.
  // Everything that reads `step` below has to allow for this.
  const step = lesson.steps[place];
  // A missing verdict and a wrong one both give false, so the child can go on trying until an
  // answer is right.
  const found = verdict?.correct === true;
  // Closes the step to further answers during a request and after a right answer. The footer looks
  // at `busy` instead, because the button to the next step has to work once the answer is found.
  const resting = busy || found;

  // One text serves both the voice and the written feedback, so the child reads what is heard.
  const line = languageJourneyLine(step, language, { help, correct: verdict?.correct, hint });
  // Speaks only during a step, with a child chosen and no request running. The key holds the
  // place, the replay count, the help and the verdict, so the same words at another moment still
  // get a key of their own. Before a verdict its last part is empty, since `join` writes undefined
  // as nothing.
  const narration = useLessonNarration({
    line,
    language,
    buddy: buddy.id,
    enabled: play.narrating && step !== undefined && !busy && child !== null,
    scopeKey: ['journey:', scope, lesson.id, place, replays, help, verdict?.correct].join('/'),
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'language_journey', contentScope: 'practice' },
  });
  const speaking = narration.phase === 'speaking';
  // Shared by the top bar, the guide and the footer, so each of them asks for the line in the same
  // way. In the top bar it gives way to pausing while the voice speaks.
  const listen = () => move({ type: 'listen' });
  const { stage, gazeTarget, watch } = useWatching(beside ? { x: 1, y: 0.6 } : { x: 0.85, y: 0.95 });

  // Empty until there is help or a verdict. The key on `Arrives` is the line itself, so a new text
  // arrives afresh, while the live region around it stays in place for screen readers. It is shown
  // once: in the guide when that stands beside the step, otherwise below the step.
  const feedback = (help || verdict) && (
    <View aria-live="polite">
      <Arrives key={line}>
        <Notice>
          <LargeText size={17} font="strong" translate={false}>
            {line}
          </LargeText>
        </Notice>
      </Arrives>
    </View>
  );
  // Where this goes depends on the room. Stacked with enough height, it stands in the notice area;
  // stacked and low, it is handed to the help feedback as `otherwise`; beside the step, it sits in
  // the guide until feedback takes its place. A low room also drops the picture to save height.
  const teaching = step && (
    <View style={styles.teaching}>
      <View style={styles.share}>
        <LargeText size={beside ? 18 : 22} translate={false} accessibilityRole="header" style={styles.left}>
          {step.title}
        </LargeText>
        <LargeText size={16} font="body" translate={false} style={styles.left}>
          {step.teaching}
        </LargeText>
      </View>
      {!low && (
        <Toy>
          <JourneyPicture emoji={lesson.icon} size={64} />
        </Toy>
      )}
    </View>
  );

  // `JourneyStep` is keyed by `place`, so two steps of the same type in a row do not share a
  // mounted component. `endKey` follows an error first, then feedback that stands below the step;
  // feedback in the guide does not change it. The last footer button depends on the step: after a
  // right answer it leads on, a building step needs it to hand in the tiles, and the others use it
  // to listen again, as their answers go out at a touch.
  return (
    <ActivityScreen
      contentKey={place}
      endKey={error ?? (feedback && !beside ? line : null)}
      sky={dayLight(lesson.day).sky}
      festive={!step}
      top={
        <LessonTopBar
          title={lesson.title}
          progress={place / lesson.steps.length}
          voice={step && { busy: speaking, pause: 'Pause', onPress: speaking ? narration.pause : listen }}
          exit={{ icon: 'arrow-back', label: 'My journey', onPress: () => void reload() }}
        >
          {step && <ActivityHelpButton compact readKey={replays} request={helpRequest(play, { classId: classLevel, companion: buddy.id })} onPause={() => move({ type: 'hush' })} />}
        </LessonTopBar>
      }
      notice={
        <>
          {!beside && !low && teaching}
          {!beside && <ActivityHelpFeedback buddyId={buddy.id} otherwise={low && teaching} />}
          {narration.error && <Notice>{narration.error}</Notice>}
        </>
      }
      guide={
        <>
          <LessonGuide
            buddy={buddy}
            narration={narration}
            stageRef={stage}
            gazeTarget={gazeTarget}
            state={journeyMood(play, busy, narration)}
            reactionKey={[place, verdict?.correct, help].join('/')}
            assessment={step !== undefined && step.type !== 'talk' && !found}
            helpLevel="independent"
            onListen={step && listen}
          >
            {step ? (
              <LargeText size={step.prompt.length < 14 ? 28 : 17} font="strong" translate={false} style={styles.left}>
                {step.prompt}
              </LargeText>
            ) : (
              <LargeText size={18} accessibilityRole="header">
                {words.growing}
              </LargeText>
            )}
          </LessonGuide>
          {beside && <ActivityHelpFeedback buddyId={buddy.id} />}
          {beside && (feedback || teaching)}
        </>
      }
      onTouch={watch}
      footer={
        <View style={styles.buttons}>
          {!step && (
            <View style={styles.share}>
              <Button title="Back to my journey" icon="arrow-back" onPress={() => void reload()} />
            </View>
          )}
          {step && !found && (
            <View style={styles.share}>
              <Button variant="secondary" title="Hint" icon="help-circle-outline" disabled={busy} onPress={() => move({ type: 'help' })} />
            </View>
          )}
          {step && (
            <View style={styles.share}>
              {found ? (
                <Button title={place === lesson.steps.length - 1 ? words.finish : words.next} disabled={busy} onPress={next} />
              ) : step.type === 'build' ? (
                <Button title={words.check} loading={busy} disabled={placed.length === 0} onPress={() => void answer(placed)} />
              ) : (
                <Button variant="secondary" title={words.again} icon="refresh" disabled={busy} onPress={listen} />
              )}
            </View>
          )}
        </View>
      }
    >
      {step ? (
        <JourneyStep key={place} step={step} language={language} play={play} resting={resting} onMove={move} onAnswer={(given) => void answer(given)} />
      ) : (
        <JourneyFinish lesson={lesson} language={language} state={state} />
      )}
      {!beside && feedback && <View style={styles.feedback}>{feedback}</View>}
      {error && (
        <View style={styles.feedback}>
          <Notice tone="error">
            <AppText style={s.body}>{error}</AppText>
            <Button variant="secondary" icon="refresh" title="Reload my journey" onPress={() => void reload()} />
          </Notice>
        </View>
      )}
    </ActivityScreen>
  );
}

/**
 * `share` gives equal widths to whatever stands in a row, so the footer works with one button at
 * the finish and two on a step.
 */
const styles = StyleSheet.create({
  teaching: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  left: { textAlign: 'left' },
  feedback: { marginTop: 12 },
  buttons: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  share: { flex: 1 },
});
