import { useRouter } from 'expo-router';
import type { NurseryLanguage } from '../../content/nursery/activity';
import { CompanionNote } from '../../shell/CompanionNote';
import { noWeeks } from './weekWords';

const readWrite: Record<NurseryLanguage, string> = { en: 'Read & Write', hinglish: 'Padho aur likho' };

/** For a child whom the plan has nothing for: what there is instead. */
export function NoWeeks({ language }: { language: NurseryLanguage }) {
  const router = useRouter();
  const way = { title: readWrite[language], icon: 'book-outline', onPress: () => router.push('/read-speak') } as const;
  return <CompanionNote companion="pelu" body={noWeeks(language)} way={way} />;
}
