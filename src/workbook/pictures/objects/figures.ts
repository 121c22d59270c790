/** A child, a doll and a teddy: one body, so that what they do is what differs. */
import { inks, skins } from '../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../pictures/shapes';

/**
 * In each pair the tone is the main colour and the shade is for the right side. The optional parts
 * are finished SVG, drawn at fixed places on the shared body, and a part left out adds nothing.
 */
interface Look {
  skin: readonly [tone: string, shade: string];
  cloth: readonly [tone: string, shade: string];
  legs: string;
  feet: string;
  behind?: string;
  /** Over the head, round the face. */
  over?: string;
  /** On the face. */
  worn?: string;
  chest?: string;
}

const eyeInk = '#2E2A3B';
const fur = ['#C08A57', '#9C6A3E'] as const;
const muzzle = '#EFD3AE';
const hair = '#4B2B2A';

const child: Look = {
  skin: [skins[2], skins[3]],
  cloth: [inks.honey[1], inks.honey[2]],
  legs: inks.sky[3],
  feet: inks.rose[2],
  over:
    path('M26 30C23 12 34 4 50 4C66 4 77 12 74 30C60 22 40 22 26 30Z', inks.teal[2]) +
    path('M60 5.5C71 8 76.5 17 74 30C70 27.7 66 26.2 62 25.2C65 17 64 11 60 5.5Z', inks.teal[3]) +
    line('M27 28C42 20 58 20 73 28', inks.teal[0], 6) +
    dot(50, 5, 5, inks.teal[0]),
  chest: dot(50, 64, 1.8, inks.cream[0]) + dot(50, 71, 1.8, inks.cream[0]),
};

const doll: Look = {
  skin: [skins[0], skins[1]],
  cloth: [inks.rose[2], inks.rose[3]],
  legs: skins[1],
  feet: inks.violet[2],
  behind: line('M29 30C20 36 20 46 23 54M71 30C80 36 80 46 77 54', hair, 10) + dot(23, 51, 4, inks.honey[1]) + dot(77, 51, 4, inks.honey[1]),
  over: path('M27 34C22 12 36 5 50 5C64 5 78 12 73 34C66 30 55 22 50 14C45 22 34 30 27 34Z', hair) + line('M37 13C40 11 43 10 46 10', '#7A4A44', 2.6),
  worn: dot(34, 37, 4, '#E8647A', 'opacity=".5"') + dot(66, 37, 4, '#E8647A', 'opacity=".5"'),
  chest: path('M42 55H58L50 62Z', inks.cream[0]) + line('M31 75H69', inks.cream[0], 2.6),
};

/**
 * Skin and cloth are both fur, so the shared body looks undressed. `worn` holds the muzzle and
 * also tells `figure` which smile to draw.
 */
const teddy: Look = {
  skin: fur,
  cloth: fur,
  legs: fur[1],
  feet: fur[0],
  behind: dot(27, 18, 12, fur[0]) + dot(73, 18, 12, fur[1]) + dot(28, 19, 6.5, muzzle) + dot(72, 19, 6.5, muzzle),
  worn: oval(50, 39, 11, 8.5, muzzle) + oval(50, 35, 4, 2.8, eyeInk),
  chest: oval(50, 68, 10, 9, muzzle) + path('M49 55L38 50V61ZM51 55L62 50V61Z', inks.rose[2]) + dot(50, 55.5, 3, inks.rose[3]),
};

/**
 * The lids hang at nearly the same places as the open eyes, so a face keeps its look when it falls
 * asleep.
 */
const closedEyes = line('M36 30Q40.5 34.5 45 30M55 30Q59.5 34.5 64 30', eyeInk, 2.6);
const openEyes = dot(41, 29, 3, eyeInk) + dot(59, 29, 3, eyeInk) + dot(40, 28, 1, '#FFFFFF') + dot(58, 28, 1, '#FFFFFF');

type Deed = 'stands' | 'waves' | 'sleeps';

/**
 * Asleep, the hands lie closer to the body, at 28 and 72 instead of 20.5 and 79.5. A wave lifts
 * only the arm on the right and leaves the other as it is when standing.
 */
function arms({ skin: [tone, shade], cloth }: Look, deed: Deed) {
  if (deed === 'sleeps') return line('M35 61L29 74', cloth[0], 9) + dot(28, 77, 4.8, tone) + line('M65 61L71 74', cloth[1], 9) + dot(72, 77, 4.8, shade);
  const raised = line('M65 60L79 49L83 34', cloth[1], 9) + dot(84, 25, 6.5, tone);
  return line('M35 60L22 74', cloth[0], 9) + dot(20.5, 75.5, 4.8, tone) + (deed === 'waves' ? raised : line('M65 60L78 74', cloth[1], 9) + dot(79.5, 75.5, 4.8, shade));
}

/**
 * Later parts cover earlier ones. The arms come before the body, which hides the shoulders, and
 * the head comes over the chest. Eyes and mouth are last, so that neither hair nor muzzle can
 * cover them.
 */
function figure(look: Look, deed: Deed) {
  const { skin: [tone, shade], cloth, legs, feet, behind = '', over = '', worn = '', chest = '' } = look;
  // The teddy is known by its muzzle drawing. Its smile is narrower, 46 to 54, and sits a little
  // higher to fit on that muzzle.
  const smile = worn === teddy.worn ? 'M46 41Q50 45 54 41' : 'M43 40Q50 46 57 40';
  return (
    behind +
    line('M43 78V90M57 78V90', legs, 8) +
    line('M41 92H44M56 92H59', feet, 7) +
    arms(look, deed) +
    path('M40 55H60Q67 55 68 62L72 79Q50 84 28 79L32 62Q33 55 40 55Z', cloth[0]) +
    path('M58 55H60Q67 55 68 62L72 79Q65 81 58 81.6Q64 68 58 55Z', cloth[1]) +
    chest +
    dot(50, 30, 23, tone) +
    path('M64 11.8A23 23 0 0 1 36 48.2A27 27 0 0 0 64 11.8Z', shade, 'opacity=".45"') +
    worn +
    over +
    (deed === 'sleeps' ? closedEyes : openEyes) +
    line(smile, '#6B2F35', 2.4)
  );
}

const bed =
  box(4, 69, 92, 17, 7, inks.violet[1]) +
  box(4, 78, 92, 8, 4, inks.violet[2]) +
  box(2, 54, 50, 18, 9, inks.rose[0]) +
  path('M3 65Q26 72 51 65Q50 72 43 72H11Q4 72 3 65Z', inks.rose[1]);
/**
 * Drawn over the lying figure from x 70 on, so it hides the legs and feet and leaves the head
 * free.
 */
const blanket =
  path('M70 25Q86 16 94 27Q99 34 98 72H70Q76 48 70 25Z', inks.sky[1]) +
  path('M70 25L77 22Q83 48 77 72H70Q76 48 70 25Z', inks.sky[0]) +
  path('M98 58V72H77L78 66Q90 66 98 58Z', inks.sky[2]);
const dreams = line('M38 7H45L38 14H45M51 2H56L51 7H56', inks.violet[2], 2.6);

/**
 * Only the exact name `doll` gives the doll, a start of `teddy-` gives the teddy, and every other
 * name the child. The ending then picks the deed, so `teddy-wave` is a teddy with a raised arm and
 * two small lines beside its hand.
 */
export function standing(kind: string) {
  const look = kind === 'doll' ? doll : kind.startsWith('teddy-') ? teddy : child;
  // The quarter turn to the left takes the middle of the head from 50, 30 to 30, 40, above the
  // pillow, and the feet to the right. The bed must come before the figure and the blanket after
  // it.
  if (kind.endsWith('sleep')) return `${bed}<g transform="rotate(-90 45 45)">${figure(look, 'sleeps')}</g>${blanket}${dreams}`;
  const waving = kind.endsWith('wave');
  return (
    oval(50, 95, 24, 3, '#2E2A3B', 'opacity=".14"') +
    figure(look, waving ? 'waves' : 'stands') +
    (waving ? line('M76 13Q80 9.5 85 10M93 16Q96.5 20 96.5 26', inks.honey[2], 2.8) : '')
  );
}

/**
 * The transforms work from right to left: the middle of the head goes to 0,0, is scaled there, and
 * then moves to `x`, `y`. The head is written out again here, so a change to the one in `figure`
 * has to be made here as well.
 */
export const teddyHead = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) translate(-50 -30)">${teddy.behind}${dot(50, 30, 23, fur[0])}${path('M64 11.8A23 23 0 0 1 36 48.2A27 27 0 0 0 64 11.8Z', fur[1], 'opacity=".45"')}${teddy.worn}${openEyes}${line('M46 41Q50 45 54 41', '#6B2F35', 2.4)}</g>`;
