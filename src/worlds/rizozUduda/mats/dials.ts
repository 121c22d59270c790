/** Things that turn, tip and are paid. */
import { ink } from '../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import { counter, plus, stall } from '../drawings/holders';
import { coral, fills, letters, saffron, woodDeep, woodSide } from '../drawings/paint';
import { coin, parcel, quarter, quarterSize, weight, type Toy } from '../drawings/toys';
import { placeHere, upTo, type Lay, type Thing } from './mat';

/**
 * The dial is square, with its centre at 160. The radii of the discs and the distance of the hours
 * are written as plain numbers, so a new size here moves the centre but does not scale the
 * drawing.
 */
const face = 320;
const middle = face / 2;

/**
 * Multiples of five are filtered out because the hour numbers stand there, which leaves 48 of the
 * 60 ticks. Each is drawn at the top and turned by 6 degrees a minute around the centre.
 */
const dial =
  oval(middle, face - 8, 120, 11, fills.shade) + dot(middle, middle + 2, 156, woodSide) + dot(middle, middle - 2, 155, fills.wood) + dot(middle, middle - 1, 142, woodDeep, 'opacity=".25"') + dot(middle, middle, 140, '#FFF9EC') +
  dot(middle, middle, 84, saffron.light, 'opacity=".28"') +
  upTo(60).filter((minute) => minute % 5).map((minute) => `<path d="M${middle} 24V29" stroke="#C9AE8C" stroke-width="2" transform="rotate(${minute * 6} ${middle} ${middle})"/>`).join('');

/** Drawn upright around the clock's middle, with nothing but its turn to tell the hour. */
const hand: Toy = {
  width: 60,
  height: 190,
  art: line('M1 3V-62', coral.side, 15) + line('M0 0V-62', coral.face, 13) + path('M-15 -58L0 -86L15 -58Z', coral.face, `stroke="${coral.face}" stroke-width="5" stroke-linejoin="round"`) + line('M-2.500 -8V-58', coral.light, 3.4) + dot(0, 2, 15, woodSide) + dot(0, 0, 14, fills.gold),
};

/**
 * An hour that is not chosen keeps a disc of the same size, almost invisible, so both states cover
 * the same area. The hours 3, 6, 9 and 12 are lettered larger.
 */
const hourMark = (hour: number, chosen: boolean): Toy => ({
  width: 52,
  height: 52,
  art: (chosen ? dot(0, 0, 23, coral.face) : dot(0, 0, 23, '#FFFFFF', 'opacity=".01"')) + letters(hour, 0, 0, hour % 3 ? 23 : 28, chosen ? '#FFFFFF' : ink),
});

export const clock: Lay<'clock'> = (_, { play, write }) => ({
  holders: [{ width: face, height: face, back: dial, label: write({ en: 'Clock', hi: 'घड़ी' }) }],
  things: [
    ...upTo(12).map((index): Thing => {
      const hour = index + 1;
      // Twelve is at the top and y grows downwards, hence the sine for x and the subtracted cosine
      // for y. Hour 3 gives a quarter turn and lands at 272, 160; hour 12 lands at 160, 48.
      const angle = (hour * Math.PI) / 6;
      // The mark is coloured only once the game is won, so a wrong hour is never highlighted as if
      // it were right.
      return { key: `hour-${hour}`, toy: hourMark(hour, hour === play.hour && play.won), x: middle + 112 * Math.sin(angle), y: middle - 112 * Math.cos(angle), move: hour, name: write({ en: `Set hour ${hour}`, hi: `घंटा ${hour}` }) };
    }),
    { key: 'hand', toy: hand, x: middle, y: middle, turn: play.hour * 30 },
  ],
  pieces: [],
});

/**
 * Quarters are laid clockwise from the upper right, and the plus waits in the next empty one until
 * the target is reached. The sign tables have four entries, so neither the target nor the amount
 * may go beyond four. With the centre at 82, the first quarter lies at 113, 51 unturned and the
 * second at 113, 113 turned by 90 degrees.
 */
export const fraction: Lay<'fraction'> = ({ target }, { play, write }) => {
  const size = 2 * quarterSize + 40;
  const centre = size / 2;
  return {
    holders: [
      {
        width: size,
        height: size + 6,
        back:
          oval(centre, size - 4, centre * 0.9, 12, fills.shade) + dot(centre, centre + 3, centre - 3, woodSide) + dot(centre, centre - 1, centre - 4, fills.wood) + dot(centre, centre, quarterSize + 2, '#7A4B25', 'opacity=".55"') + dot(centre + 0.5, centre + 1.5, quarterSize, fills.hollow) +
          line(`M${centre} ${centre - quarterSize}V${centre + quarterSize}M${centre - quarterSize} ${centre}H${centre + quarterSize}`, '#7A4B25', 2, 'stroke-dasharray="4 7" opacity=".7"') +
          (play.amount < target ? plus(centre + [28, 28, -28, -28][play.amount]!, centre + [-28, 28, 28, -28][play.amount]!, '#FFF1D6') : ''),
        label: write(placeHere),
        tray: 0,
      },
    ],
    things: upTo(play.amount).map((index) => ({
      key: `quarter-${index}`,
      toy: quarter,
      x: centre + ([1, 1, -1, -1][index]! * quarterSize) / 2,
      y: centre + ([-1, 1, 1, -1][index]! * quarterSize) / 2,
      turn: index * 90,
    })),
    pieces: [{ toy: quarter, name: 'quarter' }],
  };
};

const arm = 96;
const beam: Toy = {
  width: 2 * arm + 24,
  height: 30,
  art: box(-arm - 6, -5, 2 * arm + 12, 12, 6, woodSide) + box(-arm - 6, -6, 2 * arm + 12, 9, 4.5, fills.wood) + dot(-arm, -1, 5, '#D9942A') + dot(arm, -1, 5, '#D9942A') + dot(0, 0, 11, woodSide) + dot(-0.5, -1, 9.5, fills.gold),
};
/** Hangs from the end of the beam. */
const pan: Toy = {
  width: 124,
  height: 116,
  art: line('M0 -56L-50 22M0 -56L50 22', '#B98A4E', 2.6) + path('M-58 20H58Q52 42 0 42T-58 20Z', '#B9761F') + path('M-58 20H58Q50 38 0 38T-58 20Z', fills.gold) + oval(0, 20, 58, 6, '#FFE7A3'),
};

export const balance: Lay<'balance'> = ({ target }, { play, write }) => {
  // Three degrees for each unit of difference. With a target of 4 and no weights this is -12,
  // which lowers the parcel's side; at 4 it is level, and beyond that the weights go down.
  const tilt = (play.amount - target) * 3;
  // The ends are worked out with the same angle that turns the beam, around the same pivot at 160,
  // 40. The pans must follow these points instead of being turned, so that they hang straight.
  const end = (side: number) => ({ x: 160 + side * arm * Math.cos((tilt * Math.PI) / 180), y: 40 + side * arm * Math.sin((tilt * Math.PI) / 180) });
  const [left, right] = [end(-1), end(1)];
  // The cords of a pan meet 56 above its middle, so adding 56 to y ties them to the end of the
  // beam.
  return {
    holders: [
      {
        width: 320,
        height: 226,
        back: oval(160, 216, 90, 10, fills.shade) + path('M152 40H168L174 200H146Z', woodSide) + path('M152 40H164L168 200H146Z', fills.wood) + box(94, 196, 132, 20, 9, woodSide) + box(94, 196, 132, 15, 7.5, fills.wood),
        label: write(placeHere),
        tray: 0,
      },
    ],
    things: [
      { key: 'pan-parcel', toy: pan, x: left.x, y: left.y + 56 },
      { key: 'pan-weights', toy: pan, x: right.x, y: right.y + 56 },
      { key: 'beam', toy: beam, x: 160, y: 40, turn: tilt },
      { key: 'parcel', toy: parcel, x: left.x, y: left.y + 53 },
      ...upTo(play.amount).map((index): Thing => ({ key: `weight-${index}`, toy: weight, x: right.x + (index - 1.5) * 26, y: right.y + 57, scale: 0.78 })),
    ],
    pieces: [{ toy: weight, name: 'weight' }],
  };
};

/** The shopkeeper counts what is paid in single rupees. */

export const coins: Lay<'coins'> = ({ target, values }, { play, write }) => ({
  track: [String(play.amount), '/', String(target)],
  holders: [{ width: 250, height: 196, back: stall(250, 190, [[62, 72], [104, 72], [146, 72], [188, 72]]) + counter(250, 92, 96), label: write(placeHere), tray: 0 }],
  things: upTo(play.amount).map((index) => ({ key: `rupee-${index}`, toy: coin('1'), x: 26 + index * 33, y: 134 + (index % 2) * 6, scale: 0.86 })),
  pieces: values.map((value) => ({ toy: coin(String(value)), name: `coin ${value}` })),
});

