import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { leaf, honey, rose, earth, cream, violet } = inks;

/** Whatever it was, it is a lump of coal now. */
const burnt = path('M-17 0Q-22 -14 -10 -20Q0 -27 11 -19Q22 -12 17 0Z', '#3B3236') + path('M-9 -12L-2 -8M4 -15L9 -9', 'none', 'stroke="#6B5A58" stroke-width="3"');
const slices = (rind: string, inside: string) => [-15, 0, 15].map((x) => oval(x, -9, 8, 10, rind) + oval(x - 1, -10, 5.5, 7.5, inside)).join('');
const grilled = line('M-9 -16L-3 -6M0 -18L6 -8', earth[3], 3);

/** Food is whole, then sliced, cooked and burnt. */
function food(whole: string, sliced?: string, cooked = (sliced ?? whole) + grilled): ItemLook {
  const looks: Record<Item['prep'], string> = { whole, sliced: sliced ?? whole, cooked, burnt };
  return { draw: ({ prep }) => looks[prep], states: [{}, ...(sliced ? [{ prep: 'sliced' } as const] : []), { prep: 'cooked' }, { prep: 'burnt' }] };
}

const glassOf = (drink: string) => path('M-12 -36H12L9 0H-9Z', '#EAF4F8') + path('M-11 -26H11L9 -2H-9Z', drink);
const seven = (fill: string) => [[-13, -4], [-4, -3], [6, -4], [14, -3], [-8, -10], [2, -11], [10, -10]].map(([x, y]) => oval(x!, y!, 5, 3.6, fill)).join('');

export const foodLooks: Readonly<Record<KindOf<'food'>, ItemLook>> = {
  apple: food(dot(0, -16, 16, rose[2]) + dot(-3, -19, 12, '#E98A9C') + line('M0 -31Q1 -37 5 -39', earth[3], 3) + oval(8, -36, 6, 3, leaf[2]), slices(rose[2], cream[1])),
  carrot: food(path('M-22 -5Q-4 -20 16 -15Q22 -9 16 -4Q-4 0 -22 -5Z', honey[2]) + line('M18 -10L29 -17M18 -9L30 -8', leaf[2], 4), slices(honey[2], honey[1])),
  tomato: food(oval(0, -15, 18, 15, '#E4573D') + oval(-3, -18, 13, 10, '#F0755A') + path('M-8 -29L0 -25L8 -29L3 -31L0 -35L-3 -31Z', leaf[2]), slices('#E4573D', '#F6A08A')),
  fish: food(path('M-24 -12Q-6 -28 14 -12L26 -21V-3L14 -12Q-6 4 -24 -12Z', '#7FB4C8') + dot(-14, -14, 2, '#2E2A3B')),
  roast: food(path('M-22 0Q-24 -26 0 -27Q24 -26 22 0Z', earth[2]) + path('M-17 -8Q-16 -22 0 -22Q10 -22 14 -14Q0 -18 -17 -8Z', earth[1])),
  bread: food(path('M-19 0V-18Q-26 -32 -8 -32H8Q26 -32 19 -18V0Z', earth[2]) + path('M-14 -4V-18Q-19 -27 -7 -27H7Q19 -27 14 -18V-4Z', earth[0]), slices(earth[2], earth[0])),
  egg: food(path('M-12 -13Q-10 -30 0 -30Q10 -30 12 -13Q12 0 0 0Q-12 0 -12 -13Z', cream[1]), undefined, oval(0, -6, 21, 7, '#FFFFFF') + oval(1, -8, 8, 5, honey[1])),
  berries: food([[-9, -8], [2, -7], [12, -9], [-3, -17], [8, -18]].map(([x, y]) => dot(x!, y!, 7.5, violet[2]) + dot(x! - 2, y! - 2, 2, violet[0])).join(''), slices(violet[3], violet[1])),
  milk: { draw: () => glassOf('#FFFFFF') },
  smoothie: { draw: () => glassOf(rose[1]) },
  cheese: food(path('M-20 0V-12L18 -24V0Z', honey[1]) + path('M-20 0V-12H18V0Z', honey[2]) + dot(-8, -6, 3, honey[3]) + dot(7, -5, 2.4, honey[3]), slices(honey[2], honey[1])),
  honey: { draw: () => path('M0 -28Q13 -12 11 -7Q8 0 0 0Q-8 0 -11 -7Q-13 -12 0 -28Z', honey[2]) + box(-6, -14, 4, 8, 2, honey[0]) },
  oats: { draw: () => seven(earth[1]) },
  raisins: { draw: () => seven(violet[3]) },
};
