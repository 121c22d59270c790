/*
 * Shows the film, the row of numbers or both, as patternPlan gives them for a week and grade, and
 * ends with the same note in each case.
 */
import { StyleSheet } from 'react-native';
import { TeachingAnimation } from '../teaching/TeachingAnimation';
import { ModelCard, ModelNote, ModelTitle, type InLanguage } from './ModelCard';
import { NumberTiles } from './NumberTiles';
import { patternPlan } from './patternPlan';

const words = {
  en: {
    title: 'The same step each time',
    // The step comes from the first two numbers alone: 2, 4, 6 gives 4 − 2, so “Add 2 each time”.
    // The row must therefore grow evenly.
    step: (by: number) => `Add ${by} each time`,
    note: 'Look from left to right. The same little unit or number step starts again.',
  },
  hi: { title: 'हर बार एक जैसा कदम', step: (by: number) => `हर बार ${by} जोड़ो`, note: 'बाएँ से दाएँ देखो। वही छोटा हिस्सा या कदम फिर शुरू होता है।' },
};

export function PatternCard({ week, grade, language }: InLanguage & { week: number; grade: string }) {
  const { film, numbers } = patternPlan(week, grade);
  const { title, step, note } = words[language];
  return (
    <ModelCard style={styles.card}>
      {film && <TeachingAnimation kind={film} language={language} />}
      {numbers && (
        <>
          <ModelTitle>{title}</ModelTitle>
          <NumberTiles numbers={numbers} />
          <ModelNote>{step(numbers[1] - numbers[0])}</ModelNote>
        </>
      )}
      <ModelNote>{note}</ModelNote>
    </ModelCard>
  );
}

/**
 * Replaces the frame's gap of 10; its padding stays.
 */
const styles = StyleSheet.create({ card: { gap: 12 } });
