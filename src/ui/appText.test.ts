/*
 * Tests how text is prepared for display: which font settings suit its script and style, and how
 * nested children are joined, translated and read as one text. No component is rendered; the
 * helpers get plain values.
 */
import { expect, test } from 'vitest';
import { fontFor } from './textFont';
import { translatePieces, wholeText } from './textPieces';

// Only the listed keys are compared. Hindi text raises a line height that is too small for it, 41
// to 50 at size 32 and 20 to 21 at size 13, but keeps 25 at size 16. One Hindi word is enough to
// change the font of a mixed text.
test.each([
  ['Play', {}, { fontFamily: 'Jakarta-Medium' }],
  ['Play', { fontWeight: '600' }, { fontFamily: 'Jakarta-Bold' }],
  ['Play', { fontWeight: 'bold' }, { fontFamily: 'Jakarta-Bold' }],
  ['Play', { fontWeight: '800' }, { fontFamily: 'Jakarta-ExtraBold' }],
  ['Play', { fontFamily: 'Jakarta-ExtraBold', fontWeight: 'normal' }, { fontFamily: 'Jakarta-ExtraBold', fontWeight: 'normal' }],
  ['Play खेलो', { fontSize: 32, lineHeight: 41, fontWeight: '800' }, { fontFamily: 'sans-serif', fontWeight: '700', lineHeight: 50, letterSpacing: 0 }],
  ['खेलो', { fontSize: 16, lineHeight: 25 }, { fontWeight: '400', lineHeight: 25 }],
  ['खेलो', { fontSize: 13, lineHeight: 20 }, { lineHeight: 21 }],
  ['खेलो', { fontFamily: 'Jakarta-ExtraBold' }, { fontFamily: 'sans-serif', fontWeight: '700' }],
])('%s in %j', (text, style, font) => expect(fontFor(text, style)).toMatchObject(font));

const loud = (text: string) => text.toUpperCase();
/**
 * Has just the `props.children` of a React element, two levels deep; the cast lets it pass as one.
 */
const nested = { props: { children: ['now ', { props: { children: 'खेलो' } }] } } as never;

test('neighbouring texts and numbers are translated as one sentence', () => {
  expect(translatePieces(['week ', 3], loud)).toEqual(['WEEK 3']);
  // The element parts its neighbours: 'a' and 1 join before it, 'b' stands alone after it, and the
  // inner array is joined by itself. The text within the element stays as it was.
  expect(translatePieces(['a', 1, nested, 'b', ['c', 2]], loud)).toEqual(['A1', nested, 'B', ['C2']]);
  // A number on its own remains a number and does not become '7'.
  expect(translatePieces(7, loud)).toBe(7);
});

test('a word deep inside counts for the whole text', () => expect(wholeText(['Play ', nested])).toBe('Play now खेलो'));
