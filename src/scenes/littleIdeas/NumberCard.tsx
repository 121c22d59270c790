/*
 * Teaches counting with four shells that can be tapped, or an even step with the row 2, 4, 6, 8.
 * The kind chooses the words and the body together. Taps are not counted or kept: each one plays a
 * sound and shrinks the shell while it is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../../audio/shortSounds/useObjectSound';
import { learningObjectSvg } from '../../pictures/learningObjects';
import { Pressable } from '../../ui/Pressable';
import { ModelCard, ModelNote, ModelTitle, type InLanguage } from './ModelCard';
import { NumberTiles } from './NumberTiles';

/**
 * The outer keys are the values of kind, and each text is then picked by language.
 */
const words = {
  count: {
    title: { en: 'Touch each object once', hi: 'हर वस्तु को एक बार छूकर गिनो' },
    note: { en: 'Point or tap as you count. Do not skip an object.', hi: 'उँगली से दिखाओ या टैप करो। कोई वस्तु छूटनी नहीं चाहिए।' },
  },
  sequence: {
    title: { en: 'Notice the next number step', hi: 'संख्या का अगला कदम देखो' },
    note: { en: 'Say the numbers from left to right and listen for the same step.', hi: 'संख्याएँ बाएँ से दाएँ बोलो और एक जैसा कदम सुनो।' },
  },
};

/**
 * Fetched once when the module loads and used for all four shells. The assertion holds only as
 * long as “shell” has an SVG drawing.
 */
const shell = learningObjectSvg('shell')!;

/**
 * All shells have the same label without a number, so a screen reader names them and leaves the
 * counting to the child.
 */
function Shells({ language }: InLanguage) {
  const sound = useObjectSound();
  return (
    <View style={styles.shells}>
      {[1, 2, 3, 4].map((place) => (
        <Pressable
          key={place}
          accessibilityRole="button"
          accessibilityLabel={language === 'hi' ? 'शंख' : 'Shell'}
          onPress={() => sound.play('shell')}
          style={({ pressed }) => [styles.shell, pressed && styles.pressed]}
        >
          <View aria-hidden>
            <SvgXml xml={shell} width={43} height={43} />
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/** Shells to count, or numbers that grow by the same step. */
export function NumberCard({ kind, language, compact }: InLanguage & { kind: 'count' | 'sequence'; compact: boolean }) {
  const { title, note } = words[kind];
  return (
    <ModelCard style={compact && styles.compact}>
      <ModelTitle>{title[language]}</ModelTitle>
      {kind === 'count' ? <Shells language={language} /> : <NumberTiles numbers={[2, 4, 6, 8]} />}
      <ModelNote>{note[language]}</ModelNote>
    </ModelCard>
  );
}

/**
 * A shell's touch area is at least 48 although its drawing is 43. The pressed scale doesn't alter
 * the layout, so the neighbours stay where they are.
 */
const styles = StyleSheet.create({
  compact: { padding: 8, gap: 6 },
  shells: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 2 },
  shell: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { transform: [{ scale: 0.9 }] },
});
