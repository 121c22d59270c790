/** Hair, around a head whose middle is (0, 0), 48 units across: what lies behind it, and what lies over it. */
import { inks } from '../../../../pictures/palette';
import { dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { Person } from '../../people';
import type { Looks } from './cast';

const { rose, cream, honey, sky } = inks;

/** Many locks in one shape. */
const locks = (radius: number, ...places: readonly (readonly [number, number])[]) =>
  places.map(([x, y]) => `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${radius * 2} 0a${radius} ${radius} 0 1 1 ${-radius * 2} 0Z`).join('');

/**
 * Front hair that falls from a parting near the middle down to (-24, 2) and (24, 2), the sides of
 * the head. Bun, braids and combed long hair share it.
 */
const parted = 'M1 -25C-6 -16 -17 -13 -24 2C-31 -17 -20 -32 0 -32C20 -32 31 -17 24 2C18 -12 7 -16 1 -25Z';
/**
 * Reaches down to 38, well below the chin at 22.5, so it belongs behind the head. Wet and combed
 * long hair share it.
 */
const long = 'M0 -33C23 -33 31 -16 29 8C30 24 30 34 24 38C17 34 15 26 16 15H-16C-15 26 -17 34 -24 38C-30 34 -30 24 -29 8C-31 -16 -23 -33 0 -33Z';
const glint = (shine: string) => line('M-17 -20C-13 -25 -8 -28 -3 -29', shine, 2.4);

/**
 * Both halves are needed to draw a head: the first goes under the face, the second is handed to
 * face as its over. An empty string means that nothing shows behind.
 */
type Drawn = readonly [behind: string, over: string];

/**
 * Functions and not finished pictures, because the same style takes its colours from whoever wears
 * it. The Record demands an entry for each kind of hair a person can have.
 */
const styles: Record<Person['hair'], (looks: Looks) => Drawn> = {
  // Nine big locks stand out around the head, and five smaller ones make the fringe. Each place is
  // the middle of a round lock.
  curls: ({ hair, shine }) => [
    path(`M-24 -8C-22 -36 22 -36 24 -8Z${locks(8.5, [-24, -4], [-26, -14], [-19, -24], [-9, -30], [2, -32], [13, -29], [21, -22], [26, -13], [24, -3])}`, hair),
    path(`M-23 -10C-20 -34 20 -34 23 -10Q0 -25 -23 -10Z${locks(6.4, [-18, -16], [-9, -20], [1, -19], [10, -20], [18, -16])}`, hair) + line('M-17 -25q4 -4 8 -3M-2 -31q4 -2 8 0', shine, 2.4),
  ],
  // The bun sits behind the crown, with five small cream rounds where it meets the head.
  bun: ({ hair, shine }) => [dot(0, -34, 10.5, hair) + path(locks(3, [-9, -30], [-4.5, -32.5], [0, -33.5], [4.5, -32.5], [9, -30]), cream[0]), path(parted, hair) + glint(shine)],
  wave: ({ hair, shine }) => [
    '',
    path('M-24.5 3C-31 -14 -25 -28 -13 -29C-8 -39 14 -40 21 -30C31 -26 30 -10 24.5 3C24 -4 22 -10 18 -14C9 -11 1 -15 -5 -21C-9 -14 -20 -12 -24.5 3Z', hair) + line('M-9 -29C-4 -34 6 -35 13 -31', shine, 2.4),
  ],
  // Each braid is three locks, one below the other, and a smaller tip at 36. The honey ties at 31
  // are painted after them, so they lie on top.
  braids: ({ hair, shine }) => [
    path(locks(6, [-26, 10], [-28, 18], [-29, 26], [26, 10], [28, 18], [29, 26]) + locks(4.6, [-30, 36], [30, 36]), hair) + path(locks(3.6, [-33, 31], [-26, 31], [26, 31], [33, 31]), honey[1]),
    path(parted, hair) + glint(shine),
  ],
  bob: ({ hair, shine }) => [
    path('M-28 13C-33 -20 -20 -34 0 -34C20 -34 33 -20 28 13C27 21 17 20 15 14H-15C-17 20 -27 21 -28 13Z', hair),
    path('M-9 -25C-12 -16 -20 -12 -24 2C-31 -17 -20 -32 0 -32C20 -32 31 -17 24 2C21 -11 3 -12 -9 -25Z', hair) + line('M0 -28C8 -28 14 -25 18 -20', shine, 2.4),
  ],
};

/**
 * Names the short styles, so any new style counts as long until it is added here. Long hair gets a
 * shape behind the head when it is wet, towelled or combed.
 */
const isLong = ({ hair }: Person) => hair !== 'curls' && hair !== 'wave';

/** Flat on the head, in strands, and dripping. */
const wet = (person: Person, { hair, shine }: Looks): Drawn => [
  isLong(person) ? path(long, hair) : '',
  path('M-24 7C-29 -14 -19 -29.5 0 -29.5C19 -29.5 29 -14 24 7L20 -9L14 -4L10 -15L3 -6L-2 -16L-9 -5L-13 -14L-20 -3Z', hair) +
    line('M-15 -18L-17 -11M-3 -25L-4 -18M10 -23L13 -16', shine, 2) +
    path('M26 12q5 8 0 10q-5 -2 0 -10ZM-25 16q4 7 0 9q-4 -2 0 -9Z', sky[2]),
];

/** Rubbed dry, it stands on end. */
const towelled = (person: Person, { hair, shine }: Looks): Drawn => [
  isLong(person) ? path('M0 -30C30 -30 33 0 38 16L30 15L33 27L22 21H-22L-33 27L-30 15L-38 16C-33 0 -30 -30 0 -30Z', hair) : '',
  path('M-24 3L-33 -6L-27 -11L-34 -22L-23 -22L-22 -34L-11 -30L-3 -41L4 -31L16 -38L18 -27L31 -27L27 -15L34 -8L24 3C20 -8 14 -13 8 -12L4 -17L-3 -11L-8 -17C-15 -14 -21 -8 -24 3Z', hair) + line('M-13 -24L-9 -19M4 -28L3 -22', shine, 2.2),
];

/** Combed until it shines. */
const styled = (person: Person, { hair, shine }: Looks): Drawn =>
  isLong(person)
    ? [path(long, hair) + line('M-24 6V30M24 6V30', shine, 2), path(parted, hair) + glint(shine) + path(locks(4, [19, -24], [25, -22], [17, -18], [23, -16]), rose[1]) + dot(21, -20, 2.6, honey[1])]
    : [
        '',
        path('M-24.5 3C-30 -12 -26 -24 -16 -28C-2 -42 18 -40 27 -30C31 -22 29 -8 24.5 3C24 -5 22 -11 19 -15C7 -13 -6 -15 -16 -18C-20 -13 -23 -7 -24.5 3Z', hair) +
          line('M-12 -25C-2 -34 10 -34 20 -29M-8 -21C2 -27 12 -27 20 -24', shine, 2.2),
      ];

/**
 * Gives the hair as it is now, in the order that Drawn asks for.
 */
export function hairOf(item: Item, person: Person, looks: Looks): Drawn {
  // While the item has a state of hair, that takes the place of the person's own style. Only the
  // colours and whether it is long carry over.
  const [behind, over] = item.hair ? { wet, towelled, styled }[item.hair](person, looks) : styles[person.hair](looks);
  if (!item.drying) return [behind, over];
  // Three strands blown out to the left, starting at the side of the head and reaching as far as
  // -44.
  const blown = line('M-22 -10Q-36 -14 -42 -7M-22 -18Q-36 -26 -44 -20M-16 -26Q-28 -37 -38 -33', looks.hair, 7);
  // The strands come first, so their roots disappear under the hair behind the head. The front
  // hair stays as it was.
  return [`<g class="swings">${blown}</g>${behind}`, over];
}

/** A cap of foam. */
export const foam = path(locks(9, [-17, -24], [-5, -30], [8, -30], [19, -23]) + locks(6, [-25, -14], [1, -39], [26, -13]), cream[0]) + path(locks(2.6, [-14, -27], [6, -33], [20, -25]), sky[1]) + oval(3, -41, 2, 2, sky[1]);
