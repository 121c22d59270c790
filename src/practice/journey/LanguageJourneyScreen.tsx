/*
 * Chooses the language from the address and then shows either the running lesson or the list, both
 * fed by one `useLanguageJourney`. The outer component works out the scope and uses it as a key,
 * so a change of scope mounts the inner one, and with it the hook, from the start.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { SmallStageBelow } from '../../ui/lesson/useLessonRoom';
import { useClose } from '../../ui/useClose';
import { JourneyLesson } from './JourneyLesson';
import { JourneyList } from './JourneyList';
import { useLanguageJourney } from './useLanguageJourney';

/** The daily journey of a language; an address that names one of its lessons opens its list as well. */
export function LanguageJourneyScreen() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const { session, child, companion } = useAccount();
  // `hi-IN` and `lj-v1-hi-7` both give Hindi; every other id falls back to English.
  const language = /^(hi-IN|lj-v1-hi-\d+)$/.test(id) ? 'hi-IN' : 'en-IN';
  // Another child, companion or language begins at its own list.
  const scope = [session?.user.id, child?.id, language, companion].join('/');
  return <Journey key={scope} scope={scope} language={language} />;
}

function Journey({ scope, language }: { scope: string; language: JourneyLanguage }) {
  const router = useRouter();
  const { child } = useAccount();
  const close = useClose('/(tabs)/explore');
  const journey = useLanguageJourney(child?.id, language);
  const { play, state } = journey;
  // A lesson needs both; with either one missing the list is shown, which can do without a state.
  if (play && state) {
    return (
      <SmallStageBelow value={701}>
        <JourneyLesson scope={scope} language={language} journey={journey} play={play} state={state} />
      </SmallStageBelow>
    );
  }
  return <JourneyList language={language} journey={journey} onClose={close} onSetUp={child ? undefined : () => router.push('/parent')} />;
}
