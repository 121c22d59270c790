import { useEffect, useEffectEvent, useRef } from 'react';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import type { PracticeLanguage } from '../../ui/PracticeLanguages';
import { spokenNumbers } from './scenes';

interface CountingVoiceOptions {
  /** What is asked: spoken by itself as each round begins. */
  prompt: string;
  round: number;
  /** This round is over: nothing is asked any more. */
  over: boolean;
  language: PracticeLanguage;
  enabled: boolean;
  scopeKey: string;
  onHeard: () => void;
}

/** Varumi, who says what is asked and then counts along. */
export function useCountingVoice({ prompt, round, over, language, enabled, scopeKey, onHeard }: CountingVoiceOptions) {
  const narration = useLessonNarration({
    line: '',
    language: language === 'en' ? 'en' : 'hi',
    buddy: 'pelu',
    enabled,
    scopeKey,
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'nursery_expansion', contentScope: 'practice' },
  });

  const counted = useRef<{ hushed: boolean; last: Promise<unknown> }>({ hushed: false, last: Promise.resolve() });
  const hush = () => {
    counted.current.hushed = true;
    counted.current = { hushed: false, last: Promise.resolve() };
    narration.stop();
  };

  const ask = async () => {
    hush();
    if (await narration.speakText(prompt)) onHeard();
  };
  const begin = useEffectEvent(() => {
    if (enabled && !over) void ask();
  });
  const end = useEffectEvent(hush);
  useEffect(() => {
    begin();
    return () => end();
  }, [enabled, round, language]);

  return {
    ...narration,
    hush,
    ask,
    /** Quick hands hear every number, one after another. */
    count(number: number) {
      const numbers = counted.current;
      numbers.last = numbers.last.then(() => !numbers.hushed && narration.speakText(spokenNumbers[language][number - 1]!));
    },
  };
}
