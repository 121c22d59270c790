/*
 * Opens a child's maths lessons as an HTML document in a page view, with a talking companion laid
 * over one corner. The outer component checks access and family, then picks the counting game or
 * the lessons. The lessons component loads the document and the finished lessons together and
 * draws the page from both. From then on the page talks in text messages, which hear parses and
 * passes to the table of answers; these drive the narration, the companion's mood, the saving and
 * the way out.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccount } from '../../account/AccountProvider';
import { familyScope, type FamilyScope } from '../../account/family';
import { useLearningAccess } from '../../account/learningAccess';
import { useLoad } from '../../api/useLoad';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { CompanionStage } from '../../companion/CompanionStage';
import { CountingPractice } from '../../nursery/counting/CountingPractice';
import { PageView } from '../../platform/PageView';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { WorldBack } from '../host/WorldBack';
import { readMathsMessage, type MathsMessage } from './channel';
import { childPrefix, keepCompletion, readCompletions } from './completions';

export function MathsWorldScreen({ counting }: { counting: boolean }) {
  const open = useLearningAccess();
  const account = useAccount();
  const family = familyScope(account);
  if (!open || !family) return null;
  const preview = account.previewClassLevel !== null;
  if (counting) return <CountingPractice scene="parcels" owner={family.owner} child={family.child} preview={preview} />;
  // The key holds owner and child, so another child gets a fresh component, and no mood, notice or
  // visit crosses over. An unknown age counts as 3.
  return <RizozUduda key={childPrefix(family)} family={family} age={account.childAge ?? 3} preview={preview} />;
}

interface RizozUdudaProps {
  family: FamilyScope;
  age: number;
  /** An adult looks at another class: nothing is read or kept. */
  preview: boolean;
}

const pageColour = '#fffcf5';

function RizozUduda({ family, age, preview }: RizozUdudaProps) {
  const router = useRouter();
  const close = useClose('/learn');
  const { language } = useAppLanguage();
  const scope = childPrefix(family);
  // One record for both values, so that a retry raises the attempt and clears the end in a single
  // update.
  const [{ attempt, ended }, setVisit] = useState({ attempt: 0, ended: false });
  // The attempt is part of the load's key, so "Try again" asks under a new one: 0 becomes 1. A
  // preview starts with an empty list of finished lessons.
  const journey = useLoad(`${scope}${preview} ${attempt}`, async () => {
    const [{ rizozUdudaDocument }, completed] = await Promise.all([import('./rizozUdudaDocument'), preview ? [] : readCompletions(family)]);
    return { rizozUdudaDocument, completed };
  });
  // There are two ways to fail: the load itself, or a page that breaks after its load went well.
  const failed = ended || journey.failure !== null;

  const [mood, setMood] = useState<'idle' | 'hinting' | 'celebrating'>('idle');
  // Counts reactions because the mood alone can't show a repeat: two hints in a row leave it at
  // 'hinting', yet the reactionKey still changes.
  const [reactions, setReactions] = useState(0);
  const [unsaved, setUnsaved] = useState(false);
  const narration = useLessonNarration({
    line: '',
    language: language === 'hi' ? 'hi-IN' : 'en-IN',
    buddy: 'pelu',
    enabled: true,
    scopeKey: `${scope}maths`,
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'foundation_practice', contentScope: 'practice' },
  });
  // On the stage speech outranks the mood. A say message sets the mood to idle first, so no old
  // hint or cheer returns when the line ends.
  const speaking = narration.phase === 'speaking';

  const react = (next: 'hinting' | 'celebrating') => {
    setMood(next);
    setReactions((count) => count + 1);
  };
  // One answer for each message type, typed to the message it takes. 'ready' has no entry, so it
  // passes through hear without effect.
  const answers: { [Type in MathsMessage['type']]?: (message: Extract<MathsMessage, { type: Type }>) => void } = {
    idle() {
      narration.stop();
      setMood('idle');
    },
    say({ value }) {
      setMood('idle');
      void narration.speakText(value);
    },
    hint: () => react('hinting'),
    // The cheer doesn't wait for the save. If the save fails, the child goes on playing and only
    // the notice below the page appears.
    complete({ value }) {
      narration.stop();
      react('celebrating');
      if (!preview) keepCompletion(family, value).catch(() => setUnsaved(true));
    },
    counting() {
      narration.stop();
      router.push('/learn?world=maths&scene=parcels');
    },
    exit() {
      narration.stop();
      close();
    },
  };
  // Text that doesn't parse is dropped. The cast is needed because TypeScript can't see that the
  // key and the message share one type; the lookup by message.type is what pairs them.
  function hear(text: string) {
    const message = readMathsMessage(text);
    if (message) answers[message.type]?.(message as never);
  }

  // The page leaves through its own exit message, so the back button is drawn only while no page
  // stands there: during the load and after a failure.
  return (
    <View style={styles.screen}>
      <SafeAreaView style={styles.fill}>
        {journey.value && !ended ? (
          <View style={styles.fill}>
            <PageView
              source={{ html: journey.value.rizozUdudaDocument({ age, language, completed: journey.value.completed }) }}
              background={pageColour}
              onMessage={hear}
              onFail={() => {
                // A broken page can no longer send idle, so the voice is stopped here. The attempt
                // stays as it is, and only the button raises it.
                narration.stop();
                setVisit({ attempt, ended: true });
              }}
              label="Rizoz Ududa"
            />
            <CompanionStage
              buddyId="pelu"
              state={speaking ? 'speaking' : mood}
              playing={speaking}
              text={narration.text}
              timing={narration.timing}
              voice={narration.voice}
              reactionKey={reactions}
              style={styles.companion}
            />
          </View>
        ) : (
          <View style={styles.wait}>
            <AppText style={[s.body, styles.sentence]}>
              {failed ? 'Your saved maths journey could not open.' : 'Opening Rizoz Ududa…'}
            </AppText>
            {failed && <Button title="Try again" onPress={() => setVisit({ attempt: attempt + 1, ended: false })} />}
          </View>
        )}
        {unsaved && (
          <AppText accessibilityLiveRegion="polite" style={[s.small, styles.sentence]}>
            This turn could not be saved on this device.
          </AppText>
        )}
      </SafeAreaView>
      {(!journey.value || ended) && <WorldBack onPress={close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: pageColour },
  fill: { flex: 1 },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24 },
  sentence: { textAlign: 'center' },
  // Her corner is free on the page, and touches go through her.
  companion: { position: 'absolute', right: 6, bottom: 2, width: 68, height: 74, minHeight: 0, pointerEvents: 'none' },
});
