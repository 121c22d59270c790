/*
 * Runs the lookup functions against the real picture tables, with nothing mocked, so a renamed or
 * dropped picture fails here as well as a change in the lookup. The first group pins which table
 * answers for a word or an emoji, the second lists keys that must give null, and the last covers
 * practice words, whose id and picture key have to agree.
 */
import { expect, test } from 'vitest';
import { FOUNDATION_WORD_PICTURES, foundationWordArt, learningObjectSvg } from './learningObjects';
import { OBJECT_PICTURES } from './objects/objectPictures';
import { SIMPLE_OBJECT_PICTURES } from './objects/simpleObjects';
import { PICTURE_LIBRARY } from './pictureLibrary';

/**
 * Short names keep the rows below readable. Each row carries the table itself, so the expected
 * picture is read from the real data and need not be copied into the test.
 */
const [objects, simple, library] = [OBJECT_PICTURES, SIMPLE_OBJECT_PICTURES, PICTURE_LIBRARY];

// Each row gives the key asked for, the table that should answer and the entry name there. The
// pairs show the order of the search: the word 'cat' gets the object drawing while its emoji gets
// the library's, and 'tap' stops at the simple objects although the word is also mapped to an
// emoji. 'clap', 'umbrella' and 'berry' go through their emoji to the library. The last rows are
// joined sequences, which must be found as one picture and not by their first emoji.
test.each([
  ['cat', objects, 'cat'],
  ['🐈', library, 'cat'],
  ['flower', objects, 'flower'],
  ['🌸', library, 'icon-1f338'],
  ['grass', objects, 'grass'],
  ['hat', simple, 'hat'],
  ['block', simple, 'block'],
  ['seed', simple, 'seed'],
  ['tap', simple, 'tap'],
  ['clap', library, 'icon-1f44f'],
  ['sun', library, 'sun'],
  ['\u2600\uFE0F', library, 'sun'],
  ['umbrella', library, 'icon-2602'],
  ['berry', library, 'strawberry'],
  ['🐻\u200D❄\uFE0F', library, 'icon-1f43b-200d-2744-fe0f'],
  ['😮\u200D💨', library, 'icon-1f62e-200d-1f4a8'],
] as const)('%s is found in its own table first', (key, table, entry) => {
  // An entry that was renamed or emptied fails here, which tells it apart from a lookup that went
  // to the wrong table.
  expect(table.get(entry)).toBeTruthy();
  // Strings are compared by value, so this proves that the same markup came back; two tables with
  // identical markup for a key could not be told apart.
  expect(learningObjectSvg(key)).toBe(table.get(entry));
});

// Keys are matched exactly: no change of case, no trimming, and a name in the library's own form,
// such as 'icon-1f34a', is not a key. '💤' shows that an emoji which a word is mapped to need not
// have a picture, and 'toString' guards against names that plain objects inherit.
test.each(['Apple', 'apple ', '', 'open-book', 'icon-1f34a', '💤', 'toString'])('"%s" has no picture', (key) => expect(learningObjectSvg(key)).toBeNull());

// Both halves of a word have to match its row: a known id with another image gives null, and so
// does an id that has no row.
test('a practice word shows its picture only under its own picture key', () => {
  // Goes through the exported record itself, so a row added there is tested without a change here.
  for (const [id, image] of Object.entries(FOUNDATION_WORD_PICTURES)) {
    // Fails on null too, so each row must name a key that really leads to a picture.
    expect(foundationWordArt({ id, image })).toContain('<svg');
    // No row has 'apple' as its picture, so the image disagrees with the id each time. A row for
    // an apple would need another key here.
    expect(foundationWordArt({ id, image: 'apple' })).toBeNull();
  }
  // The id has no row, so the image is not even looked at.
  expect(foundationWordArt({ id: 'en-mat', image: 'mat' })).toBeNull();
  // A caller may pass a word that is not there yet; the answer is null and not an exception.
  expect(foundationWordArt(null)).toBeNull();
});
