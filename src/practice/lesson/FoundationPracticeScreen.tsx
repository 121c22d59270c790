/*
 * Plays one foundation lesson, found by the id in the route, from its first step to a finishing
 * card. The outer component settles which lesson is shown and for whom. The inner one keeps the
 * progress in a reducer and derives the step, the spoken line, the bubble and the companion's mood
 * from it at each render. Buttons and panels change nothing themselves: they send moves to
 * playLesson, and the new state flows back down to them. Narration is steered in the same way, by
 * the values handed to its hook.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useReducer } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { ActivityHelpButton } from '../../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../../companion/help/ActivityHelpFeedback';
import { useLearningGuide } from '../../companion/LearningGuide';
import { LessonGuide } from '../../companion/LessonGuide';
import { useWatching } from '../../companion/useWatching';
import { foundationManifest, foundationWordById } from '../../content/foundation/foundations';
import type { FoundationLesson } from '../../content/foundation/lesson';
import { ActivityScreen } from '../../ui/ActivityScreen';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { LargeText } from '../../ui/lesson/LargeText';
import { LessonTopBar } from '../../ui/lesson/LessonTopBar';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { useClose } from '../../ui/useClose';
import { foundationPracticeLine } from '../foundationPracticeLine';
import { ChoiceAnswer } from './ChoiceStep';
import { FinishCard } from './FinishCard';
import { bubbleText, companionMood, helpRequest, isTrial, lessonStart, mayGoOn, playLesson } from './lessonPlay';
import { StepPanel } from './StepPanel';

export function FoundationPracticeScreen() {
  const { id } = useLocalSearchParams();
  const router = useRouter();
  const { session, child, companion } = useAccount();
  // A missing id matches no lesson, and neither does a repeated route parameter, which arrives as
  // an array and equals no string.
  const lesson = foundationManifest.lessons.find((one) => one.id === id);
  // This return has to stay below the hooks above it, so that they run in the same order at each
  // render. The hooks that need a lesson live in Lesson, which can count on having one.
  if (!lesson) {
    return (
      <Screen>
        <Empty
          title="Choose another discovery"
          body="This practice is not available yet."
          action="Read & Write"
          onPress={() => router.replace('/read-speak')}
        />
      </Screen>
    );
  }
  // Another child or companion begins the lesson anew.
  const scope = [session?.user.id, child?.id, companion, lesson.id].join('/');
  // As the key, the scope remounts Lesson when one of its parts changes, and the reducer starts
  // from lessonStart again. It is passed as a prop too, because a component cannot read its own
  // key.
  return <Lesson key={scope} scope={scope} lesson={lesson} />;
}

function Lesson({ scope, lesson }: { scope: string; lesson: FoundationLesson }) {
  const { language, steps } = lesson;
  const { width, fontScale } = useWindowDimensions();
  const { beside } = useLessonRoom();
  const { buddy } = useLearningGuide();
  const { classLevel } = useAccount();
  const [play, move] = useReducer(playLesson, lessonStart);
  const { place, selected, hint, replays } = play;
  // After the last step the place equals the number of steps, so step is undefined. With five
  // steps that happens at place 5, and everything below takes the missing step as the sign that
  // the lesson is finished.
  const step = steps[place];
  // Looked up for word steps alone and undefined on the others, so whatever receives it must cope
  // without a word.
  const word = step?.type === 'word' ? foundationWordById(step.word_id) : undefined;

  // The key holds replays, so asking for the same line twice still gives a new key: it ends in
  // 2:0:false before a tap on listen at place 2 and in 2:1:false after it. Narrating may still be
  // on when the lesson ends, which is why enabled also asks for a step.
  const narration = useLessonNarration({
    line: foundationPracticeLine(step, word, { language, selected, help: hint }),
    language,
    buddy: buddy.id,
    enabled: play.narrating && step !== undefined,
    scopeKey: ['foundation', scope, place, replays, hint].join(':'),
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'foundation_practice', contentScope: 'practice' },
  });
  // Loading counts as busy, so a tap on the voice button calls off a line that is still on its way
  // instead of asking for it once more.
  const busy = narration.phase === 'speaking' || narration.phase === 'loading';

  const close = useClose('/read-speak');
  // Larger text leaves less room, so the width is measured in units of the text size. A window 390
  // wide keeps its button icons at scale 1, but at scale 1.3 it counts as 300 and drops them.
  const narrow = width / fontScale < 320;
  // Changes the button's words and icon alone. Finish sends the same move as Next, which carries
  // the place past the last step.
  const last = place === steps.length - 1;
  const trial = isTrial(step, hint);
  // Undefined at the end of the lesson and null on a step without a line of its own. Both fall
  // back to one of the app's own phrases, and those alone are put through translation.
  const bubble = step && bubbleText(step, word);
  const { stage, gazeTarget, watch } = useWatching(beside ? { x: 1, y: 0.6 } : { x: 0.85, y: 0.95 });
  // Held sideways, there is no height left below the choices.
  const answer = step?.type === 'choice' && <ChoiceAnswer step={step} selected={selected} hint={hint} />;

  // The answers are drawn in one of two places, within the guide or below the panel, never in
  // both. Keying StepPanel by place mounts it anew for each step, so nothing held inside it
  // carries over. Progress counts the steps already left: the third of five shows 2/5, and the
  // finishing card shows 1.
  return (
    <ActivityScreen
      contentKey={place}
      festive={!step}
      top={
        <LessonTopBar
          title={lesson.title}
          progress={place / steps.length}
          voice={step && { busy, pause: 'Pause companion', onPress: () => move({ type: busy ? 'hush' : 'listen' }) }}
          exit={{ icon: 'close-outline', label: 'Close practice', onPress: close }}
        >
          {/* Whoever asks to hear the lesson again has no question any more. */}
          {step && <ActivityHelpButton key={replays} compact request={helpRequest(lesson, play, { classId: classLevel, companion: buddy.id })} onPause={() => move({ type: 'hush' })} />}
        </LessonTopBar>
      }
      guide={
        <>
          <LessonGuide
            buddy={buddy}
            narration={narration}
            stageRef={stage}
            gazeTarget={gazeTarget}
            state={companionMood(step, selected, narration)}
            reactionKey={[place, selected, replays].join('/')}
            assessment={trial}
            helpLevel={trial ? 'independent' : 'full'}
            storyMode={step?.type === 'story'}
            onListen={step && (() => !busy && move({ type: 'listen' }))}
          >
            <LargeText size={(bubble ?? '').length > 90 ? 15 : 17} font="body" translate={bubble == null} style={styles.bubble}>
              {bubble ?? (step ? 'Let’s explore together.' : 'What did you notice?')}
            </LargeText>
          </LessonGuide>
          <ActivityHelpFeedback buddyId={buddy.id} />
          {beside && answer}
        </>
      }
      onTouch={watch}
      notice={narration.error && <Notice>{narration.error}</Notice>}
      footer={
        <View style={styles.buttons}>
          {step ? (
            <>
              <View style={styles.share}>
                <Button variant="secondary" title="Hint" icon={narrow ? undefined : 'help-circle-outline'} onPress={() => move({ type: 'hint' })} />
              </View>
              <View style={styles.share}>
                <Button
                  title={last ? 'Finish' : 'Next'}
                  icon={narrow ? undefined : last ? 'flag-outline' : 'arrow-forward'}
                  disabled={!mayGoOn(step, selected)}
                  onPress={() => move({ type: 'next' })}
                />
              </View>
            </>
          ) : (
            <View style={styles.share}>
              <Button title="Back to words" icon="arrow-back" onPress={close} />
            </View>
          )}
        </View>
      }
    >
      {step ? <StepPanel key={place} lesson={lesson} step={step} word={word} play={play} companion={buddy.name} onMove={move} /> : <FinishCard />}
      {!beside && answer}
    </ActivityScreen>
  );
}

/**
 * Hint and Next both have flex 1 and so get equal widths. On the finishing card the single button
 * takes the whole row.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  share: { flex: 1 },
  bubble: { textAlign: 'left' },
});
