/*
 * Tells a parent what the child has done in the counting scenes, from the record on this device.
 * The outer component settles whose record to read and in which language to begin; the panel loads
 * it, leaves out untouched scenes and lets the parent change the language. It shows nothing at all
 * until there is something to tell or the loading has failed.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { familyScope, type FamilyScope } from '../../account/family';
import { useLoad } from '../../api/useLoad';
import { nurseryLanguage } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { PracticeLanguages, type PracticeLanguage } from '../../ui/PracticeLanguages';
import { s } from '../../ui/theme';
import type { CountingAttempt } from '../counting/attempt';
import { observation } from '../counting/observation';
import { readCountingWeek } from '../counting/records';
import { countingScenes, countingTitle, sceneNames, takeHome } from '../counting/scenes';

const words = {
  en: {
    failed: 'This device could not load the counting record.',
    again: 'Try again',
    done: 'activities completed on this device',
  },
  hi: {
    failed: 'इस डिवाइस पर गिनती का रिकॉर्ड नहीं खुला।',
    again: 'फिर कोशिश करें',
    done: 'गतिविधियाँ इस डिवाइस पर पूरी हुईं',
  },
  hinglish: {
    failed: 'Is device par counting record nahi khula.',
    again: 'Phir try karein',
    done: 'activities is device par poori hueen',
  },
} as const;

/** What the child has counted on this device, told to the parent. */
export function CountingWeekCards() {
  const account = useAccount();
  const family = familyScope(account);
  // No panel without a family scope, nor while a class level is being previewed.
  if (!family || account.previewClassLevel) return null;
  const language = nurseryLanguage(account.profileLanguage);
  // The key starts the panel afresh for another owner, child or profile language. Without it the
  // language state would keep its first value, since useState reads firstLanguage only once.
  return <CountingPanel key={[family.owner, family.child, language].join('/')} family={family} firstLanguage={language} />;
}

/**
 * Any single sign is enough, so a scene where the child only listened or took a hint is reported
 * too.
 */
const isTouched = ({ placed, taps, heard, hinted, credited }: CountingAttempt) => placed.length > 0 || taps > 0 || heard || hinted || credited;

function CountingPanel({ family: { owner, child }, firstLanguage }: { family: FamilyScope; firstLanguage: PracticeLanguage }) {
  const [language, setLanguage] = useState(firstLanguage);
  // Read anew on every return: the child may have counted meanwhile.
  const { value: records, failure, reload } = useLoad(useIsFocused() ? 'counting' : null, () => readCountingWeek(owner, child));
  // While the records are loading this is empty as well, so the panel stays away instead of
  // appearing and vanishing again.
  const touched = records ? countingScenes.filter((scene) => isTouched(records[scene])) : [];
  // A failure must get past this line, or the parent would never see the message and the button to
  // try again.
  if (!failure && touched.length === 0) return null;

  const say = words[language];
  const line = (text: string, style: object = s.small) => (
    <AppText translate={false} style={style}>
      {text}
    </AppText>
  );
  // The number counts credited scenes but the list shows touched ones, so 0/3 can stand above a
  // scene that was begun and not completed.
  return (
    <View testID="parent-counting-three" style={styles.panel}>
      <AppText translate={false} accessibilityRole="header" style={s.h2}>
        {countingTitle[language]}
      </AppText>
      {failure || !records ? (
        <>
          {line(say.failed)}
          <Button title={say.again} icon="refresh" variant="secondary" onPress={reload} />
        </>
      ) : (
        <>
          {line(`${countingScenes.filter((scene) => records[scene].credited).length}/3 · ${say.done}`)}
          {touched.map((scene) => (
            <View key={scene}>
              {line(sceneNames[language][scene], s.label)}
              {line(observation(scene, records[scene], language), s.body)}
              {line(takeHome[language][scene])}
            </View>
          ))}
          <PracticeLanguages value={language} onPick={setLanguage} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12, borderRadius: 20, padding: 16, backgroundColor: '#F3EEDC' } });
