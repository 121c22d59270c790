/*
 * Draws one worked example in the shared frame. Sharing and shape play an animation under the
 * title, while the other kinds show narration, tens and ones, and an example line. The numbers of
 * pieces are set here by kind and not read from the model, so the model's texts must agree with
 * them.
 */
import { StyleSheet, View } from 'react-native';
import type { ClassTwoModel } from '../../content/weekly/littleIdeas';
import { C, s } from '../../ui/theme';
import { TeachingAnimation } from '../teaching/TeachingAnimation';
import { ModelCard, ModelText, ModelTitle, type InLanguage } from './ModelCard';
import { PlaceValuePieces } from './PlaceValuePieces';

/**
 * A shape model plays the triangle film; the constant types let the lookup by kind be checked.
 */
const films = { sharing: 'sharing', shape: 'triangle' } as const;

/** A worked example for class 2. */
export function ClassTwoCard({ model: { kind, title, narration, example }, language }: InLanguage & { model: ClassTwoModel }) {
  if (kind === 'sharing' || kind === 'shape') {
    return (
      <ModelCard>
        <ModelTitle>{title[language]}</ModelTitle>
        <TeachingAnimation kind={films[kind]} language={language} />
      </ModelCard>
    );
  }
  // Subtraction shows 5 tens and 4 ones with 1 ten and 2 ones taken, so 54 − 12 = 42. The
  // remaining kinds show 38 with nothing taken.
  const takes = kind === 'subtraction';
  return (
    <ModelCard>
      <ModelTitle>{title[language]}</ModelTitle>
      <ModelText style={s.body}>{narration[language]}</ModelText>
      <View style={styles.pieces}>
        <PlaceValuePieces place="tens" count={takes ? 5 : 3} taken={takes ? 1 : 0} language={language} />
        <PlaceValuePieces place="ones" count={takes ? 4 : 8} taken={takes ? 2 : 0} language={language} />
      </View>
      <ModelText style={styles.example}>{example[language]}</ModelText>
    </ModelCard>
  );
}

const styles = StyleSheet.create({
  pieces: { alignItems: 'center', gap: 6 },
  example: { fontSize: 17, lineHeight: 25, fontWeight: '700', color: C.accent, textAlign: 'center' },
});
