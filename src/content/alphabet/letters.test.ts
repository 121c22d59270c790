/*
 * Guards what the letter groups promise: unique ids and symbols, usable strokes for the capitals,
 * and the right spoken sentence for each kind of Hindi entry.
 */
import { expect, test } from 'vitest';
import { ALPHABET_GROUPS, alphabetGroup } from './letters';

test('every letter can be told apart, and every stroke says where it begins', () => {
  const items = ALPHABET_GROUPS.flatMap((group) => group.items);
  // 26 capitals, 26 small letters, 11 vowels, 33 consonants, 10 matras and 4 marks.
  expect(items).toHaveLength(110);
  expect(new Set(items.map(({ id }) => id)).size).toBe(110);
  expect(new Set(items.map(({ symbol }) => symbol)).size).toBe(110);
  // An unknown id yields the capitals, the group whose strokes are checked here.
  for (const { symbol, paths } of alphabetGroup('no such group').items) {
    expect(paths?.length, symbol).toBeGreaterThan(0);
    for (const path of paths ?? []) expect(path).toMatch(/^M\d+ \d+ /);
  }
});

test('a Hindi letter speaks of its word, or of itself where no word begins with it', () => {
  const spoken = Object.fromEntries(ALPHABET_GROUPS.flatMap((group) => group.items.map((item) => [item.symbol, item.spoken])));
  expect(spoken).toMatchObject({
    क: 'क से कमल।',
    त: 'त से तरबूज़।',
    ङ: 'यह ङ है। यह एक व्यंजन है। इसे सुनें और साथ बोलें।',
    का: 'क में आ की मात्रा लगाने पर का बनता है।',
    'क\u0902': 'यह अनुस्वार है।',
  });
});
