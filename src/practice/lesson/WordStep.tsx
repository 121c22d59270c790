import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { FoundationWord } from '../../content/foundation/lesson';
import { practiceWordArt } from '../../pictures/practiceWordArt';
import { AppText } from '../../ui/AppText';
import { C, F, s } from '../../ui/theme';
import { PanelTip, PracticePanel } from './PracticePanel';

export function WordStep({ word, hint }: { word: FoundationWord; hint: boolean }) {
  const picture = practiceWordArt(word);
  return (
    <PracticePanel color={C.peach} icon="chatbubble-ellipses-outline" label="Meet a word">
      {picture && (
        <View style={styles.plate}>
          <View role="img" aria-label={word.text} testID="foundation-word-picture" style={styles.picture}>
            <SvgXml xml={picture} width="100%" height="100%" />
          </View>
        </View>
      )}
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
}

const styles = StyleSheet.create({
  plate: { alignSelf: 'center', width: 168, height: 168, borderRadius: 84, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  picture: { width: 112, height: 112 },
  word: { fontFamily: F.display, fontSize: 56, lineHeight: 70, textAlign: 'center' },
  action: { ...s.body, textAlign: 'center' },
});
