/*
 * Checks which layout `choiceRows` picks for short, pictured or enlarged answers and for narrow
 * lists, and how wide each answer stands in a grid.
 */
import { expect, test } from 'vitest';
import { choiceRows } from './choiceRows';

const none = [false, false, false];
const all = [true, true, true];

test.each([
  ['numbers in a row', { items: ['3', '4', '5'] }, 'row'],
  ['shares in a row', { items: ['12 each', '6 each'] }, 'row'],
  ['Hindi numbers, too', { items: ['३', '४'] }, 'row'],
  ['large type one below the other', { items: ['3', '4', '5'], fontScale: 1.4 }, 'column'],
  ['pictures in a grid', { items: ['cat', 'dog', 'hen'], pictured: all, fontScale: 1.1, width: 320 }, 'grid'],
  ['not on a narrow list', { items: ['cat', 'dog', 'hen'], pictured: all, width: 280 }, 'column'],
  ['nor before it is measured', { items: ['cat', 'dog', 'hen'], pictured: all, width: 0 }, 'column'],
  ['rows of signs need their width', { items: ['🍎 🍎', '🍎', '🍐'], compactGrid: true }, 'column'],
])('%s', (_, choices, kind) => {
  // The case is spread last, so its own values replace these defaults and each row names just what
  // differs from them.
  expect(choiceRows({ pictured: none, width: 320, fontScale: 1, compactGrid: false, ...choices }).kind).toBe(kind);
});

test('three short words share one row, and a third picture stands in the middle', () => {
  const choices = { items: ['cat', 'dog', 'hen'], width: 320, fontScale: 1, compactGrid: true };
  expect(choiceRows({ ...choices, pictured: none })).toMatchObject({ share: '31%', centresLast: false });
  // With all three pictured the thirds are ruled out: two at 48% fill the first line, and 3 % 2 =
  // 1 leaves the last one to be centred.
  expect(choiceRows({ ...choices, pictured: all })).toMatchObject({ share: '48%', centresLast: true });
});
