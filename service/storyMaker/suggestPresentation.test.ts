/*
 * Checks the title and the cover that suggestPresentation finds for short stories in English, in
 * Hindi letters and in Hindi written with Latin letters.
 */
import { expect, test } from 'vitest';
import { suggestPresentation } from './suggestPresentation';

test.each([
  ['en', 'Yesterday Aarav went to the zoo with Nani. Aarav saw two elephants.', 'Aarav and the Elephant', 'elephant'],
  ['en', 'we bought a kite. the kite flew away and baba ran after it', 'The Kite', 'kite'],
  ['en', 'The Day It Rained Socks\nIt rained socks. Everybody looked up.', 'The Day It Rained Socks', 'family'],
  ['en', 'Once there was a little girl who loved her brother very much.', 'Our Family Story', 'family'],
  ['hi', 'मुन्नी ने चांद देखा। चांद हँस पड़ा।', 'मुन्नी और चाँद', 'moon'],
  ['hi', 'एक था कुत्ता। कुत्ते के हाथ नहीं थे।', 'कुत्ते की कहानी', 'family'],
  ['hi', 'Kal Aarav aur Nani zoo gaye. Aarav ne hathi dekha.', 'Aarav aur Hathi', 'elephant'],
  ['hi', 'एक राजा था। उसने एक रानी से शादी की।', 'हमारे घर की कहानी', 'family'],
] as const)('a story in "%s": %s', (language, text, title, cover_key) => {
  // Both parts are compared at once: in the row about socks the title is the parent's own first
  // line, while the cover still comes from the text.
  expect(suggestPresentation(text, language)).toEqual({ title, cover_key });
});
