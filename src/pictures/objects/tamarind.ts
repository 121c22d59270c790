import { inks } from '../palette';
import { dot, line, oval } from '../shapes';

/** The pod swells over each of its seeds. */
const shell = [[24, 70, 15], [38, 94, 17], [62, 110, 18], [90, 113, 18]] as const;
const bare = [[116, 104, 15], [136, 84, 13]] as const;
const way = `M${shell.map(([x, y]) => `${x} ${y}`).join('L')}`;
const leaflets = [0, 1, 2, 3, 4].map((place) => {
  const [x, y] = [40 + place * 17, 33 - place * 2.6 + place * place * 1.1];
  return oval(x, y - 9, 5.4, 10, inks.leaf[1], `transform="rotate(16 ${x} ${y})"`) + oval(x, y + 10, 5.4, 10, inks.leaf[2], `transform="rotate(-10 ${x} ${y})"`);
});

/** On 160 × 160. One end of its brittle shell is off, so that the sour red inside and its dark seeds are seen. */
export const tamarind =
  line('M22 60Q20 42 30 34Q66 24 112 42', inks.earth[3], 5) +
  leaflets.join('') +
  line('M92 112L116 104L136 84', '#7A2E22', 26) + bare.map(([x, y, size]) => dot(x, y, size, '#7A2E22') + dot(x - 2, y - 2, size * 0.86, '#A3452F')).join('') + line('M96 104Q116 98 134 74', '#C9694A', 3) +
  bare.map(([x, y]) => oval(x, y, 8, 6.4, '#4A1F18', `transform="rotate(-40 ${x} ${y})"`) + dot(x - 3, y - 2.4, 1.8, '#E8B49A')).join('') +
  line(way, '#9A6A3C', 28) + shell.map(([x, y, size]) => dot(x, y, size, '#9A6A3C')).join('') +
  line(way, '#D2A06A', 21, 'transform="translate(-2 -2.4)"') + shell.map(([x, y, size]) => dot(x - 2, y - 2.4, size * 0.83, '#D2A06A')).join('') +
  shell.map(([x, y, size]) => line(`M${x - size * 0.6} ${y - 1}Q${x - size * 0.5} ${y - size * 0.6} ${x} ${y - size * 0.62}`, '#F0CFA0', 3.6)).join('');
