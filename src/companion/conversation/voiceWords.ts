/** What each failure of a conversation's microphone and speaker says. */
import type { ConversationLanguage, TurnSentences } from '../listening/turn';
import { inLanguage } from './moments';

/**
 * Shared by the cancelled sentence below and by the voice's own checks, so an abort reads the same
 * wherever it is noticed.
 */
export const conversationEnded = 'Conversation ended.';

/**
 * The language is fixed when the sentences are built. createVoice does that once, so another
 * language needs another voice.
 */
export function voiceWords(language: ConversationLanguage) {
  // The order matters: English first, Hindi second, as inLanguage receives them as a plain pair.
  const say = (english: string, hindi: string) => inLanguage([english, hindi], language);
  // Serves two waits: the listener's turn and the fetching of consent in authorize, which passes
  // the same set to within. The speaking set goes to the player, and familyChanged to the check
  // for a changed account.
  const listening: TurnSentences = {
    cancelled: conversationEnded,
    slow: 'The connection took too long. Tap to try again.',
    refused: say('Allow the microphone in your device settings, then tap to try again.', 'अपने फ़ोन की सेटिंग में माइक की अनुमति दें, फिर टैप करें।'),
    silent: say('The microphone could not start. Tap to try again.', 'माइक शुरू नहीं हो पाया। फिर कोशिश करने के लिए टैप करें।'),
    unavailable: say('The microphone is unavailable. Tap to try again.', 'माइक उपलब्ध नहीं है। फिर कोशिश करने के लिए टैप करें।'),
    interrupted: say('The microphone was interrupted. Tap to try again.', 'माइक बीच में रुक गया। फिर कोशिश करने के लिए टैप करें।'),
    stopped: say('The microphone stopped. Tap to try again.', 'माइक रुक गया। फिर कोशिश करने के लिए टैप करें।'),
    unreadable: 'That recording could not be read. Tap to try again.',
  };
  return {
    listening,
    speaking: {
      interrupted: say('Voice playback was interrupted. Tap to try again.', 'आवाज़ बीच में रुक गई। फिर कोशिश करने के लिए टैप करें।'),
      paused: say('Voice playback paused. Tap to try again.', 'आवाज़ रुक गई। फिर कोशिश करने के लिए टैप करें।'),
      stalled: say('Voice stopped loading. Tap to try again.', 'आवाज़ लोड नहीं हो पाई। फिर कोशिश करने के लिए टैप करें।'),
      silent: say('Voice could not start. Tap to try again.', 'आवाज़ शुरू नहीं हो पाई। फिर कोशिश करने के लिए टैप करें।'),
    },
    familyChanged: say('Your family space changed. Tap your companion to start again.', 'आपकी प्रोफ़ाइल बदल गई है। फिर से शुरू करने के लिए अपने साथी पर टैप करें।'),
  };
}
