/*
 * Models the first sound of one word: a cup is drawn beside the word and its sound, and a note
 * then asks for the child's own word. The language picks all four texts at once, and one drawing
 * serves both because both words mean a cup.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { line, oval, path } from '../../pictures/shapes';
import { s } from '../../ui/theme';
import { ModelCard, ModelNote, ModelText, ModelTitle, type InLanguage } from './ModelCard';

/**
 * Body and rim share this edge, so they change together.
 */
const outline = 'stroke="#46627A" stroke-width="4" stroke-linejoin="round"';
/**
 * The handle is one curve drawn twice, 10 wide in dark and 4 wide in light, which leaves an edge
 * of 3 on each side. It comes first so that the body covers its ends.
 */
const cup = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${
  line('M74 38Q96 36 93 54Q90 70 69 69', '#46627A', 10) +
  line('M74 38Q96 36 93 54Q90 70 69 69', '#C3E2F3', 4) +
  path('M12 26H78L70 84Q69 90 62 90H28Q21 90 20 84Z', '#C3E2F3', outline) +
  path('M60 30H76L68.4 83Q68 87.6 62 87.6H50Q62 62 60 30Z', '#9CC9E3') +
  oval(45, 26, 33, 8, '#FFF6E2', outline)
}</svg>`;

const words = {
  en: { title: 'I’ll model the first sound', word: 'Cup', sound: 'starts with /k/', note: 'Now say your word, then listen for its first sound.' },
  hi: { title: 'पहली आवाज़ मैं करके दिखाती हूँ', word: 'कप', sound: 'क की आवाज़', note: 'अब अपना शब्द बोलो, फिर उसकी पहली आवाज़ सुनो।' },
};

export function FirstSoundCard({ language }: InLanguage) {
  const { title, word, sound, note } = words[language];
  return (
    <ModelCard>
      <ModelTitle>{title}</ModelTitle>
      <View style={styles.row}>
        <View aria-hidden>
          <SvgXml xml={cup} width={72} height={72} />
        </View>
        <View style={styles.words}>
          <ModelText style={styles.word}>{word}</ModelText>
          <ModelText style={s.body}>{sound}</ModelText>
        </View>
      </View>
      <ModelNote>{note}</ModelNote>
    </ModelCard>
  );
}

/**
 * The words may shrink, so a long line wraps beside the picture instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flexShrink: 1 },
  word: { fontSize: 21, lineHeight: 29, fontWeight: '700' },
});
