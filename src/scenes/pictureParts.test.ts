/*
 * Checks how a line is split into words and pictures, using the app's own emoji table. Each row
 * gives a line, its options and the parts expected, in the short form that `brief` makes.
 */
import { expect, test } from 'vitest';
import { EMOJI_PICTURES } from '../pictures/emojiPictures';
import { pictureParts } from './pictureParts';

/**
 * Text becomes a bare string and a picture an array of source and label, with the object as a
 * third entry only where there is one.
 */
const brief = (text: string, options = {}) =>
  pictureParts(text, EMOJI_PICTURES, options).map((part) => (part.kind === 'text' ? part.text : [part.src, part.label, ...(part.object ? [part.object] : [])]));

// The bell has no Hindi name of its own, so its row expects the general word for a picture.
test.each<[string, string, object, unknown[]]>([
  ['pictures between words', 'one 🍎 two', {}, ['one ', ['apple', 'Apple'], ' two']],
  ['the longest picture that fits', '👨‍👩‍👧‍👦', {}, [['icon-1f468-200d-1f469-200d-1f467-200d-1f466', 'man woman girl boy']]],
  ['a sun with its selector', '☀️ sun', {}, [['sun', 'Sun'], ' sun']],
  ['Hindi names', '🍎🔔', { language: 'hi' }, [['apple', 'सेब'], ['icon-1f514', 'तस्वीर']]],
  ['no name that would be the answer', '🍎', { assessmentLabel: 'Picture for this question', language: 'hi' }, [['apple', 'Picture for this question']]],
  ['things to count', '🔵', { illustrated: true }, [['blue', 'Blue circle', 'blue-counter']]],
  ['words alone', 'sat', {}, ['sat']],
  ['nothing', '', {}, []],
])('a line shows %s', (_, text, options, parts) => {
  expect(brief(text, options)).toEqual(parts);
});
