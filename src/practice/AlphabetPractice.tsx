import { useLocalSearchParams } from 'expo-router';
import { alphabetGroup } from '../content/alphabet/letters';
import { PreparingScreen } from '../shell/PreparingScreen';
import { UviAlphabetLesson } from './abc/UviAlphabetLesson';

/** The capitals are met in a picture book; every other way to a letter leads to its practice. */
export function AlphabetPractice() {
  const { group, mode } = useLocalSearchParams<{ group?: string; mode?: string }>();
  return alphabetGroup(group).id === 'upper' && mode !== 'write' ? <UviAlphabetLesson /> : <PreparingScreen />;
}
