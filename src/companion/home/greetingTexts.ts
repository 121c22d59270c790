/** How companions greet a child at home: once a day with a sentence of their own, and then shortly. */
import type { CompanionId } from '../../content/companions';
import type { ConversationLanguage } from '../listening/turn';

type Texts = Readonly<Record<ConversationLanguage, string>>;

/**
 * The recordings in greetings.ts for English and Hindi are found by companion and language, not by
 * wording, so a sentence changed here still plays its old recording. 'space-fox' has no recording
 * there, and its greeting has to be streamed or synthesized.
 */
export const greetingTexts: Readonly<Record<CompanionId, Texts>> = {
  tavro: {
    en: 'Hi, I’m Tavro! What are you curious about today?',
    hi: 'नमस्ते! मैं ताव्रो हूँ। आज आप क्या जानना चाहते हैं?',
    hinglish: 'Hi, main Tavro hoon! Aaj hum kya khojein?',
  },
  pelu: {
    en: 'Hi, I’m Varumi! Tell me what you’re imagining today.',
    hi: 'नमस्ते! मैं वरुमी हूँ। आज तुम क्या कल्पना कर रहे हो?',
    hinglish: 'Main Varumi hoon. Saath try karein!',
  },
  rupo: {
    en: 'Hi, I’m Rupo! What shall we discover today?',
    hi: 'नमस्ते! मैं रुपो हूँ। आज हम क्या खोजें?',
    hinglish: 'Main Rupo hoon. Chalo discover karein!',
  },
  uvi: {
    en: 'Hi, I’m Uvi! Let’s imagine a colourful story together.',
    hi: 'नमस्ते! मैं उवी हूँ। चलो साथ में एक रंगीन कहानी सोचें।',
    hinglish: 'Main Uvi hoon. Saath dhoondhein!',
  },
  'space-fox': { en: 'Let’s explore a story together.', hi: 'चलो साथ में कहानी पढ़ें।', hinglish: 'Chalo, saath mein story padhein.' },
};

/**
 * homeConversation.ts finds the recording of this prompt by comparing the whole text, so the line
 * must reach it unchanged.
 */
export const returnPrompt: Texts = { en: 'Tell me?', hi: 'बताओ?', hinglish: 'Batao?' };
