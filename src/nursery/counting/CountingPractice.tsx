/*
 * Opens a counting scene for one child: it asks whether learning is allowed, loads the attempt and
 * hands it to the play screen. Until there is an attempt, a plain screen says that access is
 * closed, that loading failed, or that it is still going on. A failed load can be tried again from
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { useLoad } from '../../api/useLoad';
import { nurseryLanguage } from '../../content/nursery/plan';
import { AppText, LargestText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { newAttempt } from './attempt';
import { CountingHeader } from './CountingHeader';
import { CountingPlay } from './CountingPlay';
import { practiceWords } from './practiceWords';
import { readCounting } from './records';
import { sceneNames, type CountingScene } from './scenes';

export interface CountingPracticeProps {
  scene: CountingScene;
  /** The parent's and the child's id. */
  owner: string;
  child: string;
  /** Nothing is read or kept. */
  preview?: boolean;
}

/** Counts to three: parcels on a boat, cups for guests, or beats on a drum. */
export function CountingPractice({ scene, owner, child, preview = false }: CountingPracticeProps) {
  const allowed = useLearningAccess();
  const language = nurseryLanguage(useAccount().profileLanguage);
  const close = useClose('/nursery-plan');
  const { flat } = useLessonRoom();
  // Names everything the attempt depends on. It drives the load and also keys CountingPlay, so
  // another child or scene gets a fresh play screen instead of the last one's state.
  const key = JSON.stringify([owner, child, scene, preview]);
  // A preview starts from a new attempt and leaves the records alone. A stored record that cannot
  // be parsed makes readCounting reject, so the child sees the failure notice and not an empty
  // round in its place.
  const { value: attempt, failure, reload } = useLoad(allowed ? key : null, async () => (preview ? newAttempt() : readCounting(owner, child, scene)));

  if (attempt) {
    return (
      <LargestText value={flat ? 1 : 1.3}>
        <CountingPlay key={key} scene={scene} owner={owner} child={child} preview={preview} firstLanguage={language} firstAttempt={attempt} onBack={close} />
      </LargestText>
    );
  }
  const words = practiceWords[language];
  return (
    <Screen showOrientationHint={false}>
      <CountingHeader title={sceneNames[language][scene]} back={words.back} onBack={close} />
      {!allowed ? (
        <Notice>{words.closed}</Notice>
      ) : failure ? (
        <View style={styles.failure}>
          <Notice tone="error">{words.loadFailed}</Notice>
          <Button title={words.loadAgain} icon="refresh" onPress={reload} />
        </View>
      ) : (
        <AppText style={s.body}>{words.loading}</AppText>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ failure: { gap: 12 } });
