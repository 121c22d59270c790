/** The moments of a conversation between a child and a companion, and what each says on the screen. */
import type { ConversationLanguage } from '../listening/turn';

/**
 * 'idle' has no texts below because no moment leads to it, which is why the table is only a
 * partial record of the phases.
 */
export type ConversationPhase = 'idle' | 'checking' | 'listening' | 'stopping_capture' | 'thinking' | 'loading' | 'speaking' | 'waiting' | 'error';

/** In Hinglish some texts are the English ones. */
type Words = readonly [english: string, hindi: string, hinglish?: string];

/** “{name}” is the companion's. */
const words = {
  checking: {
    consent: ['Checking your voice choice…', 'आवाज़ की पसंद जाँची जा रही है…', 'Aapki voice choice check ho rahi hai…'],
    readying: ['Getting the microphone ready…', 'माइक तैयार हो रहा है…'],
    microphone: ['Checking the microphone…', 'माइक जाँचा जा रहा है…'],
  },
  listening: { listening: ['I’m listening…', 'मैं सुन रही हूँ…', 'Main sun rahi hoon…'] },
  stopping_capture: { closing: ['Closing the microphone…', 'माइक बंद हो रहा है…'] },
  thinking: {
    preparing: ['Preparing your question…', 'आपका सवाल तैयार हो रहा है…'],
    thinking: ['Let me think…', 'ज़रा सोचने दीजिए…', 'Zara sochne dijiye…'],
  },
  loading: { gettingReady: ['{name} is getting ready…', '{name} तैयार हो रही है…', '{name} taiyaar ho rahi hai…'] },
  speaking: { speaking: ['{name} is speaking…', '{name} बोल रही है…', '{name} bol rahi hai…'] },
  waiting: {
    noWords: [
      'I couldn’t hear words. The microphone is off. Tap when you’re ready.',
      'शब्द सुनाई नहीं दिए। माइक बंद है। तैयार होने पर टैप करें।',
      'Shabd sunai nahi diye. Mic band hai. Taiyaar ho to tap karein.',
    ],
    yourTry: ['Try your idea. Ask me again whenever you need.', 'अपनी कोशिश करो। ज़रूरत हो तो फिर पूछो।', 'Apni koshish karo. Zaroorat ho to phir poocho.'],
  },
  error: {
    choiceChanged: [
      'Your voice choice changed. The microphone is off. Tap to start a new conversation.',
      'आवाज़ की पसंद बदल गई है। माइक बंद है। नई बातचीत के लिए टैप करें।',
      'Voice choice badal gayi hai. Mic band hai. Nayi conversation ke liye tap karein.',
    ],
    choiceUnknown: [
      'Your voice choice could not be checked. The microphone is off. Try again later.',
      'आवाज़ की पसंद जाँची नहीं जा सकी। माइक बंद है। थोड़ी देर बाद कोशिश करें।',
      'Voice choice check nahi ho saki. Mic band hai. Thodi der baad try karein.',
    ],
    notAllowed: [
      'Enable your companion’s voice in Parent space.',
      'अभिभावक क्षेत्र में अपने साथी की आवाज़ चालू करें।',
      'Parent space mein apne companion ki voice on karein.',
    ],
    signedOut: [
      'Please sign in again to talk with your companion.',
      'अपने साथी से बात करने के लिए फिर साइन इन करें।',
      'Apne companion se baat karne ke liye phir sign in karein.',
    ],
    slow: ['The connection took too long. Tap to try again.', 'कनेक्शन में समय लग रहा है। फिर कोशिश करें।', 'Connection mein der ho rahi hai. Phir try karein.'],
    noMicrophone: ['Allow the microphone, then tap to try again.', 'माइक की अनुमति देकर फिर टैप करें।', 'Mic allow karke phir tap karein.'],
    notHeard: ['The microphone turn could not be heard. Tap to try again.', 'माइक की बात सुनाई नहीं दी। फिर कोशिश करें।', 'Mic ki baat sunai nahi di. Phir try karein.'],
    noVoice: [
      '{name}’s voice is unavailable. Tap to try again.',
      '{name} की आवाज़ अभी उपलब्ध नहीं है। फिर कोशिश करें।',
      '{name} ki voice abhi available nahi hai. Phir try karein.',
    ],
    noHelpHere: [
      'Your companion could not open this activity. You can still use Hint.',
      'यहाँ अभी मदद नहीं मिल पाई। हिंट दबाकर देखो।',
      'Yahaan abhi madad nahi mil paayi. Hint dabakar dekho.',
    ],
    otherStep: [
      'That explanation did not match this step. Ask again.',
      'यह जवाब किसी और सवाल का था। फिर से पूछो।',
      'Yeh jawaab kisi aur sawaal ka tha. Phir se poocho.',
    ],
  },
} as const satisfies Partial<Record<ConversationPhase, Record<string, Words>>>;

/**
 * Taken from the table itself, so a new text there becomes a valid moment without a second list to
 * maintain.
 */
type MomentsByPhase = typeof words;
/**
 * Collects the names phase by phase and then joins them. Asking for the keys of all phases at once
 * would give only the names they have in common.
 */
export type Moment = { [Phase in keyof MomentsByPhase]: keyof MomentsByPhase[Phase] }[keyof MomentsByPhase];
/**
 * Only the moments of the error phase. 'noWords' and 'yourTry' belong to waiting, so they are
 * endings but not failures.
 */
export type Failure = keyof MomentsByPhase['error'];

/**
 * Turns the table around, from phase and name to name alone: 'closing' leads to the phase
 * 'stopping_capture' and its texts. A moment's name must therefore be unique across all phases, or
 * the later entry would replace the earlier one without an error.
 */
const moments = Object.fromEntries(
  Object.entries(words).flatMap(([phase, ofPhase]) => Object.entries(ofPhase).map(([name, texts]) => [name, { phase, texts }])),
) as Record<Moment, { phase: ConversationPhase; texts: Words }>;

/** The text of a language, where a text without Hinglish is said in English. */
export const inLanguage = ([english, hindi, hinglish = english]: Words, language: ConversationLanguage) =>
  language === 'hi' ? hindi : language === 'hinglish' ? hinglish : english;

/**
 * For 'speaking' in English with the name Varumi this gives the phase 'speaking' and 'Varumi is
 * speaking…'. Only the first placeholder is replaced, so a text may hold “{name}” once.
 */
export function momentOf(moment: Moment, language: ConversationLanguage, name: string) {
  const { phase, texts } = moments[moment];
  return { phase, message: inLanguage(texts, language).replace('{name}', name) };
}

/** What a companion says when a child has had enough. */
export const goodbyeLine: Words = [
  'Of course. I’ll be right here when you need me.',
  'ज़रूर। जब भी ज़रूरत हो, मैं यहीं हूँ।',
  'Zaroor. Jab bhi zaroorat ho, main yahin hoon.',
];

/** Where in an exchange something failed. */
export type Stage = 'checking' | 'loading' | 'listening' | 'thinking';

const codes: Readonly<Record<string, Failure>> = {
  // These carry a status that would tell of the consent.
  activity_help_unavailable: 'noHelpHere',
  activity_help_scope_changed: 'otherStep',
};
/**
 * Consulted after the statuses, so a timeout that carries a 503 is still told as 'choiceUnknown'.
 * Only without a telling status does it become 'slow'.
 */
const laterCodes: Readonly<Record<string, Failure>> = { timeout: 'slow', network: 'slow', microphone: 'noMicrophone' };

/** What a failure means to a child: the parent's consent comes before anything else. */
export function failureMoment(error: unknown, stage: Stage): Failure {
  // Anything can be thrown: null and undefined become an empty object, and a bare string simply
  // has neither field. Such an error is judged by its stage.
  const { status, code } = (error ?? {}) as { status?: unknown; code?: unknown };
  const name = typeof code === 'string' ? code : '';
  // Must stay ahead of the statuses. Otherwise a 409 with 'activity_help_scope_changed' would be
  // told as 'choiceChanged' instead of 'otherStep'.
  if (codes[name]) return codes[name];
  if (status === 409 || name === 'voice_consent_changed') return 'choiceChanged';
  // These names contain 'consent' and would also match the broader pattern of the next check, so
  // they must be tested before it. After it, a choice that could not be checked would be told as
  // one that was refused.
  if (status === 503 || ['consent_unavailable', 'voice_consent_unavailable'].includes(name)) return 'choiceUnknown';
  // Matches part of a code in any case, so 'voice_consent_required' and 'Voice_Disabled' both
  // count, even with status 0.
  if (status === 403 || /consent|voice_disabled/i.test(name)) return 'notAllowed';
  if (status === 401) return 'signedOut';
  // The stage counts only when neither status nor code has said anything: status 429 with 'busy'
  // becomes 'notHeard' while listening and 'noVoice' at any other stage.
  return laterCodes[name] ?? (stage === 'listening' ? 'notHeard' : 'noVoice');
}
