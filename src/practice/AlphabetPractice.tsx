import { useLocalSearchParams } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { alphabetGroup } from '../content/alphabet/letters';
import { UviAlphabetLesson } from './abc/UviAlphabetLesson';
import { AlphabetLetterPractice } from './letters/AlphabetLetterPractice';

/** The capitals are met in a picture book; every other way to a letter leads to its practice. */
export function AlphabetPractice() {
  const { group, mode } = useLocalSearchParams<{ group?: string; mode?: string }>();
  const { session, child, profileLanguage } = useAccount();
  const { id } = alphabetGroup(group);
  const write = mode === 'write';
  if (id === 'upper' && !write) return <UviAlphabetLesson />;
  // Another child begins at the first letter.
  return <AlphabetLetterPractice key={[session?.user.id, child?.id, profileLanguage, id, write].join('/')} groupId={id} write={write} />;
}
