/*
 * Finds the packaged words and recordings with which a companion opens a talk at home. Text comes
 * from greetingTexts; the sound comes either from the two tables of bundled files or, for some
 * Hinglish greetings, from the nursery recordings. Lookups that find nothing give undefined, which
 * homeConversation.ts takes as the sign to stream or synthesize the line instead.
 */
import type { AudioSource } from 'expo-audio';
import { nurseryRecording } from '../../audio/packaged/nurseryRecordings';
import type { ConversationLanguage } from '../listening/turn';
import { greetingTexts } from './greetingTexts';

/**
 * Both levels are partial, so callers must expect a companion or a language to be absent.
 */
type Recordings = Readonly<Partial<Record<string, Partial<Record<ConversationLanguage, AudioSource>>>>>;

/**
 * Each path is written out in full because the bundler resolves require calls when it builds the
 * app; a path put together at run time would not be found.
 */
const greetings: Recordings = {
  tavro: { en: require('../../../assets/content/greetings/tavro-en.mp3'), hi: require('../../../assets/content/greetings/tavro-hi.mp3') },
  pelu: { en: require('../../../assets/content/greetings/pelu-en.mp3'), hi: require('../../../assets/content/greetings/pelu-hi.mp3') },
  rupo: { en: require('../../../assets/content/greetings/rupo-en.mp3'), hi: require('../../../assets/content/greetings/rupo-hi.mp3') },
  uvi: { en: require('../../../assets/content/greetings/uvi-en.mp3'), hi: require('../../../assets/content/greetings/uvi-hi.mp3') },
};
const returnPrompts: Recordings = {
  tavro: { en: require('../../../assets/content/greetings/tavro-en-return.mp3'), hi: require('../../../assets/content/greetings/tavro-hi-return.mp3') },
  pelu: { en: require('../../../assets/content/greetings/pelu-en-return.mp3'), hi: require('../../../assets/content/greetings/pelu-hi-return.mp3') },
  rupo: { en: require('../../../assets/content/greetings/rupo-en-return.mp3'), hi: require('../../../assets/content/greetings/rupo-hi-return.mp3') },
  uvi: { en: require('../../../assets/content/greetings/uvi-en-return.mp3'), hi: require('../../../assets/content/greetings/uvi-hi-return.mp3') },
};

export const companionGreetingText = (companion: string, language: ConversationLanguage = 'en') =>
  greetingTexts[companion as keyof typeof greetingTexts]?.[language];

/** The recording of a greeting; the nursery activities begin with those in Hinglish. */
export function companionGreeting(companion: string, language: ConversationLanguage = 'en'): AudioSource | undefined {
  // The nursery recording is looked up by its wording too, so it needs the text first.
  const text = companionGreetingText(companion, language);
  const ofNursery = language === 'hinglish' && (companion === 'pelu' || companion === 'rupo' || companion === 'uvi');
  // 'pelu' in Hinglish asks the nursery recordings and does not fall back to the table; 'tavro' in
  // Hinglish goes to the table, which has no such entry, and gets undefined.
  return ofNursery && text ? nurseryRecording(companion, language, text)?.source : greetings[companion]?.[language];
}

export const companionReturnPrompt = (companion: string, language: ConversationLanguage = 'en') => returnPrompts[companion]?.[language];
