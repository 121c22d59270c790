import { StyleSheet, View } from 'react-native';
import type { FoundationWord } from '../../content/foundation/lesson';
import { AppText } from '../../ui/AppText';
import { C, F, s } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { PanelTip, PracticePanel } from './PracticePanel';
import { WordPicture } from './WordPicture';

export function WordStep({ word, hint }: { word: FoundationWord; hint: boolean }) {
  const flat = useFlatWindow();
  return (
    <PracticePanel color={C.peach} icon="chatbubble-ellipses-outline" label="Meet a word">
      <View style={[styles.meeting, flat && styles.sideBySide]}>
        <WordPicture word={word} />
        <AppText translate={false} style={styles.word}>
          {word.text}
        </AppText>
      </View>
      {hint && (
        <PanelTip>
          <AppText translate={false} style={s.body}>
            {word.example}
          </AppText>
        </PanelTip>
      )}
      <AppText translate={false} style={styles.action}>
        {word.action}
      </AppText>
    </PracticePanel>
  );
}

const styles = StyleSheet.create({
  meeting: { gap: 10 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 18 },
  word: { fontFamily: F.display, fontSize: 56, lineHeight: 70, textAlign: 'center' },
  action: { ...s.body, textAlign: 'center' },
});
