import { useLocalSearchParams, useRouter } from 'expo-router';
import { useReducer } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLessonNarration } from '../../audio/useLessonNarration';
import { useLearningGuide } from '../../companion/LearningGuide';
import { foundationManifest, foundationWordById } from '../../content/foundation/foundations';
import type { FoundationLesson } from '../../content/foundation/lesson';
import { ActivityScreen } from '../../ui/ActivityScreen';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { useClose } from '../../ui/useClose';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { foundationPracticeLine } from '../foundationPracticeLine';
import { FinishCard } from './FinishCard';
import { LessonGuide } from './LessonGuide';
import { lessonStart, mayGoOn, playLesson } from './lessonPlay';
import { LessonTopBar } from './LessonTopBar';
import { StepPanel } from './StepPanel';

export function FoundationPracticeScreen() {
  const { id } = useLocalSearchParams();
  const router = useRouter();
  const { session, child, companion } = useAccount();
  const lesson = foundationManifest.lessons.find((one) => one.id === id);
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
  return <Lesson key={scope} scope={scope} lesson={lesson} />;
}

function Lesson({ scope, lesson }: { scope: string; lesson: FoundationLesson }) {
  const { language, steps } = lesson;
  const { width, height, fontScale } = useWindowDimensions();
  const { buddy } = useLearningGuide();
  const [play, move] = useReducer(playLesson, lessonStart);
  const { place, selected, hint, replays } = play;
  const step = steps[place];
  const word = step?.type === 'word' ? foundationWordById(step.word_id) : undefined;

  const narration = useLessonNarration({
    line: foundationPracticeLine(step, word, { language, selected, help: hint }),
    language,
    buddy: buddy.id,
    enabled: play.narrating && step !== undefined,
    scopeKey: ['foundation', scope, place, replays, hint].join(':'),
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'foundation_practice', contentScope: 'practice' },
  });
  const busy = narration.phase === 'speaking' || narration.phase === 'loading';

  const close = useClose('/read-speak');
  const narrow = width / fontScale < 320;
  const last = place === steps.length - 1;
  const sideBySide = useFlatWindow();
  const arrangement = sideBySide ? styles.sideBySide : height > 900 && styles.centred;

  return (
    <ActivityScreen
      contentKey={place}
      top={
        <LessonTopBar
          title={lesson.title}
          progress={place / steps.length}
          voice={step && { busy, onPress: () => move({ type: busy ? 'hush' : 'listen' }) }}
          onClose={close}
        />
      }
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
      {narration.error && <Notice>{narration.error}</Notice>}
      <View style={[styles.lesson, arrangement]}>
        <View style={sideBySide && styles.share}>
          <LessonGuide buddy={buddy} step={step} word={word} play={play} narration={narration} onListen={() => !busy && move({ type: 'listen' })} />
        </View>
        <View style={sideBySide ? styles.share : styles.step}>
          {step ? <StepPanel lesson={lesson} step={step} word={word} play={play} companion={buddy.name} onMove={move} /> : <FinishCard />}
        </View>
      </View>
    </ActivityScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  share: { flex: 1 },
  lesson: { flexGrow: 1, gap: 16 },
  step: { flexGrow: 1 },
  sideBySide: { flexDirection: 'row' },
  // A tablet is too tall to fill.
  centred: { flexGrow: 0, minHeight: 640, marginVertical: 'auto' },
});
