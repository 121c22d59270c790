/** What the companion says about a child's reading, in the story's language. */
import type { TurnSentences } from '../../companion/listening/turn';

export type StoryTongue = 'en' | 'hi';
/**
 * Looks at the start of the tag, so "hi-IN" gives "hi", and all else, "en-IN" as well as a
 * language without sentences here, falls back to "en".
 */
export const tongueOf = (language: string): StoryTongue => (language.startsWith('hi') ? 'hi' : 'en');

/**
 * One set for both tongues, handed to the listener for each attempt. The sentence for a cancelled
 * turn is thrown when the attempt is aborted, and hear() then returns null without showing it.
 */
export const listeningSentences: TurnSentences = {
  cancelled: 'Reading turn cancelled.',
  slow: 'The voice check took too long. Tap to try again.',
  refused: 'Ask a grown-up to allow the microphone in device settings. You can still read together.',
  silent: 'The microphone could not start.',
  unavailable: 'The microphone is unavailable.',
  interrupted: 'The microphone was interrupted. Try again when you are ready.',
  stopped: 'The microphone stopped. Try again when you are ready.',
  unreadable: 'The recording could not be heard. Please try the line again.',
};
/**
 * Thrown by the check that runs during an attempt: when nobody is signed in, no child is chosen,
 * or the account, child or companion differs from the one it began with.
 */
export const noProfile = 'Choose your child’s profile before reading aloud.';
/**
 * Passed to errorSentence along with the caught error. An error with a sentence of its own, such
 * as a refused consent, shows that one instead.
 */
export const noVoiceCheck = 'Voice checking is unavailable. You can read with a grown-up.';

/**
 * The first five keys are the listener's stage names and are looked up by them, so both tongues
 * need each one. Preparing and recognising share the phase "processing", which leaves the message
 * as the one thing that tells them apart. The last three are verdicts, with unclear tested before
 * correct, and tried for what remains.
 */
export const practiceWords = {
  en: {
    checking: 'Checking your reading microphone…',
    listening: 'Take your time. I’m listening.',
    closing: 'Closing the microphone…',
    preparing: 'Checking your reading…',
    recognising: 'Listening to your words…',
    unclear: 'I couldn’t hear clearly. Nothing was marked wrong. Try again or read with your grown-up.',
    correct: 'Your words came through clearly. Choose the next line when you are ready.',
    tried: 'Good effort. Hear these words, then try the same line.',
  },
  hi: {
    checking: 'Checking your reading microphone…',
    listening: 'आराम से पढ़ो। मैं सुन रही हूँ।',
    closing: 'माइक बंद हो रहा है…',
    preparing: 'तुम्हारी बात जाँच रही हूँ…',
    recognising: 'Listening to your words…',
    unclear: 'साफ़ सुनाई नहीं दिया। कुछ भी गलत नहीं माना गया। फिर पढ़ो या किसी बड़े के साथ पढ़ो।',
    correct: 'तुम्हारे शब्द साफ़ सुनाई दिए। तैयार हो तो अगली पंक्ति चुनो।',
    tried: 'अच्छी कोशिश। इन शब्दों को सुनो, फिर वही पंक्ति पढ़ो।',
  },
} as const;

/** How the companion leads from hearing to reading. */
export const guidance = {
  en: {
    wordAlone: 'Try this word or continue.',
    lineAlone: 'Read together or choose the next line.',
    hearWord: 'Listen to this word.',
    hearLine: 'Listen to the line.',
    sayWord: 'Your turn.',
    readLine: 'Your turn. Read the same line.',
    unheard: 'Listen again or read together.',
    againOrOn: 'Listen again, take another turn, or continue.',
    turnOrOn: 'Take another turn or continue.',
    listenOrOn: 'Listen again or continue.',
  },
  hi: {
    wordAlone: 'यह शब्द बोलो या आगे बढ़ो।',
    lineAlone: 'साथ पढ़ो या अगली पंक्ति चुनो।',
    hearWord: 'यह शब्द सुनो।',
    hearLine: 'पहले पंक्ति सुनो।',
    sayWord: 'अब तुम बोलो।',
    readLine: 'अब यही पंक्ति पढ़ो।',
    unheard: 'फिर सुनो या साथ पढ़ो।',
    againOrOn: 'फिर सुनो, अपनी बारी लो या आगे बढ़ो।',
    turnOrOn: 'दोबारा बोलो या आगे बढ़ो।',
    listenOrOn: 'फिर सुनो या आगे बढ़ो।',
  },
} as const;

/** Said aloud before a word, and after whatever was read. */
export const spokenGuidance = {
  en: { before: 'Let’s try again.', after: 'Now it is your turn.' },
  hi: { before: 'मदद चाहिए तो मेरे साथ पढ़ो।', after: 'अब तुम्हारी बारी है।' },
} as const;
