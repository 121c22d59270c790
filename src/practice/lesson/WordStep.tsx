import { StyleSheet } from 'react-native';
import type { FoundationWord } from '../../content/foundation/lesson';
import { AppText } from '../../ui/AppText';
import { C, F, s } from '../../ui/theme';
import { PanelTip, PracticePanel } from './PracticePanel';
import { WordPicture } from './WordPicture';

export const WordStep = ({ word, hint }: { word: FoundationWord; hint: boolean }) => (
  <PracticePanel color={C.peach} icon="chatbubble-ellipses-outline" label="Meet a word">
    <WordPicture word={word} />
    <AppText translate={false} style={styles.word}>
      {word.text}
    </AppText>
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

const styles = StyleSheet.create({
  word: { fontFamily: F.display, fontSize: 56, lineHeight: 70, textAlign: 'center' },
  action: { ...s.body, textAlign: 'center' },
});
