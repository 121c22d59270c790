/*
 * Tells a child without nursery weeks where to go instead, as a companion's note with one button.
 * The account decides the way: a nursery learner is led to reading and writing, any other child to
 * the weeks of the school classes.
 */
import { useRouter } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryLanguage } from '../../content/nursery/activity';
import { CompanionNote } from '../../shell/CompanionNote';
import { nurseryLearner } from '../learner';
import { noWeeks } from './weekWords';

const words = {
  en: { classWeeks: 'Your class has weeks of its own!', allWeeks: 'All weeks', readWrite: 'Read & Write' },
  hinglish: { classWeeks: 'Tumhari class ke apne weeks hain!', allWeeks: 'Saare weeks', readWrite: 'Padho aur likho' },
} as const satisfies Record<NurseryLanguage, object>;

/** For a child whom the plan has nothing for: what there is instead. */
export function NoWeeks({ language }: { language: NurseryLanguage }) {
  const router = useRouter();
  const account = useAccount();
  const say = words[language];
  // A nursery learner can arrive here too, when the plan has no weeks for the age. The sentence
  // about class weeks is left out then.
  if (nurseryLearner(account)) {
    const way = { title: say.readWrite, icon: 'book-outline', onPress: () => router.push('/read-speak') } as const;
    return <CompanionNote companion="pelu" body={noWeeks(language)} way={way} />;
  }
  const way = { title: say.allWeeks, icon: 'play', onPress: () => router.push('/all-weeks') } as const;
  return <CompanionNote companion="pelu" body={`${noWeeks(language)} ${say.classWeeks}`} way={way} />;
}
