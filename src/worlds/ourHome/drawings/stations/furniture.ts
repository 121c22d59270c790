/** Everything that opens: cupboards, drawers, jars, chests and baskets. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Home } from '../../home';
import type { Station } from '../../stations';
import { stores, type Store, type StoreKey } from '../../stores';
import { touchRegion, type StationLook } from '../look';
import { fills } from '../patterns';

const { earth, cream, honey, rose, violet, teal } = inks;

/** What a piece is made of, from light to deep, and what fills its doors. */
export interface Finish {
  light: string;
  tone: string;
  deep: string;
  /**
   * Takes the place of light inside a field, so it may be a pattern fill as well as a colour;
   * without it the field is plain light.
   */
  panel?: string;
  /** What is painted on it. */
  mark?: string;
}

/**
 * The const assertion keeps the exact keys and colours, while satisfies still checks that each
 * entry is a full Finish.
 */
export const finishes = {
  teal: { light: '#7CC5B7', tone: '#5DB0A1', deep: '#3B8579' },
  teak: { light: '#E3AE74', tone: '#CF9358', deep: '#9A623A' },
  white: { light: '#FFFDF8', tone: '#F3EADA', deep: '#D5C3A6' },
  rose: { light: '#F4B3B9', tone: '#E58E9B', deep: '#B95F74' },
  blue: { light: '#A5D1EA', tone: '#7DB7DB', deep: '#4C88B3' },
  honey: { light: '#FBD37C', tone: '#F0B450', deep: '#BE7D2B' },
} as const satisfies Record<string, Finish>;

const dark = '#7A5140';
/**
 * Half transparent, so it darkens whatever was painted before it and has to come after that in the
 * string.
 */
const shade = 'rgba(70,40,50,.14)';

/** Brass, with the spot that opens it. */
const grip = (x: number, y: number, upright: boolean) => {
  // An upright grip is 6 by 22, a lying one 28 by 6; both are centred on (x, y).
  const [width, height] = upright ? [6, 22] : [28, 6];
  // The touch region is 6 wider than the brass on every side, so an upright grip answers over 18
  // by 34. It is painted last, on top of the brass it belongs to.
  return box(x - width / 2 + 1, y - height / 2 + 2, width, height, 3, shade) + box(x - width / 2, y - height / 2, width, height, 3, honey[1]) + touchRegion('handle', x - width / 2 - 6, y - height / 2 - 6, width + 12, height + 12);
};

/** A field let into a front; light falls over its upper left edge. */
const field = (x: number, y: number, width: number, height: number, { light, deep, panel }: Finish) => box(x, y, width, height, 4, deep) + box(x + 2, y + 2, width - 2, height - 2, 3, panel ?? light);

/** A board under each row of things. */
const shelves = ({ slots }: Store, width: number) => [...new Set(slots.map(([, down]) => down))].map((down) => box(5, down, width - 10, 5, 1, earth[1]) + box(5, down + 5, width - 10, 4, 0, shade)).join('');

/** A door that has swung out to one side: 1 to the right, -1 to the left. */
const swung = (hinge: number, height: number, side: 1 | -1, { tone, deep }: Finish, reach = 15) =>
  path(`M${hinge} 2L${hinge + side * reach} -5V${height + 5}L${hinge} ${height - 2}Z`, side > 0 ? deep : tone) + grip(hinge + side * (reach - 5), height / 2, true);

/**
 * One signature for all the styles, so that storeLook can call any of them without knowing which
 * it has. The finish is a plain argument, and a style may ignore it.
 */
type Draw = (open: boolean, size: Station, store: Store, finish: Finish) => string;

/**
 * The inner wall keeps 5 clear at each side, the same margin that shelves uses for its boards, so
 * the two have to change together.
 */
const cavity = (width: number, height: number, { deep }: Finish) => box(0, 0, width, height, 6, deep) + box(5, 5, width - 10, height - 10, 3, earth[0]) + box(5, 5, width - 10, 8, 2, shade);

/**
 * Also the base of the wardrobe, which paints its rail over the result.
 */
const doors: Draw = (open, { width, height }, store, finish) => {
  // The doors are hinged 2 in from the edges and reach 15 outwards, so an open cupboard covers x
  // from -13 to its width plus 13. They come last, over the shelves.
  if (open) return cavity(width, height, finish) + shelves(store, width) + swung(2, height, -1, finish) + swung(width - 2, height, 1, finish);
  const half = width / 2;
  // Low cupboards get a thinner frame: a height of 60 gives 7.8, while anything above about 92
  // stays at 12.
  const inset = Math.min(12, height * 0.13);
  // The grips sit 7 to each side of the middle. Their touch regions are 18 wide and so overlap by
  // 4, which leaves no dead strip between the doors.
  return (
    box(0, 0, width, height, 6, finish.deep) + box(2, 2, half - 3, height - 5, 5, finish.tone) + box(half + 1, 2, half - 4, height - 5, 5, finish.tone) +
    field(inset, inset, half - inset * 2, height - inset * 2 - 1, finish) + field(half + inset, inset, half - inset * 2, height - inset * 2 - 1, finish) +
    (finish.mark ?? '') + grip(half - 7, height / 2, true) + grip(half + 7, height / 2, true)
  );
};

const hanger = (x: number) => `M${x} 20v5M${x - 13} 36L${x} 25L${x + 13} 36Z`;

/**
 * Keyed by the style of a store, so a style added there without a drawing here fails the type
 * check.
 */
const styles: Record<Store['style'], Draw> = {
  doors,
  // The rail follows the width, but the two hangers hang at fixed places, 34 and 77, whatever the
  // size.
  wardrobe: (open, size, store, finish) => doors(open, size, store, finish) + (open ? line(`M8 20H${size.width - 8}`, dark, 4) + line(hanger(34) + hanger(77), honey[3], 2.5) : ''),
  // Open, a board is drawn at every second slot (indexes 1, 3 and so on), unlike shelves, which
  // draws one per distinct height. Closed, the upper door keeps its 92 and only the lower one
  // grows with the height; the grips stay at 66 and 126, one on each door.
  fridge: (open, { width, height }, store, finish) =>
    open
      ? box(0, 0, width, height, 14, finish.deep) + box(7, 7, width - 14, height - 18, 8, '#F2FAFB') + path(`M24 12H${width - 24}L${width - 12} 63H12Z`, honey[0], 'opacity=".7"') + box(width / 2 - 14, 9, 28, 7, 3, honey[1]) +
        store.slots.filter((_, index) => index % 2).map(([, down]) => box(8, down, width - 16, 5, 2, '#A9D0D8')).join('') + swung(width - 3, height, 1, finish, 22)
      : box(0, 0, width, height, 14, finish.deep) + box(2, 2, width - 7, 92, 12, finish.light) + box(2, 97, width - 7, height - 104, 12, finish.light) + box(14, height - 4, 18, 6, 2, dark) + box(width - 32, height - 4, 18, 6, 2, dark) +
        (finish.mark ?? '') + grip(width - 18, 66, true) + grip(width - 18, 126, true),
  // Pulled out, the front drops to 72% of the height and hangs past the bottom: at a height of 100
  // its light face runs from 72 to 104, with the grip at 90. The mark is painted on the closed
  // front only.
  drawer: (open, { width, height }, _store, finish) =>
    open
      ? box(0, 0, width, height, 5, finish.deep) + path(`M5 4H${width - 5}L${width} ${height * 0.74}H0Z`, dark) + path(`M10 ${height * 0.4}H${width - 10}L${width - 4} ${height * 0.74}H4Z`, earth[1]) +
        box(-4, height * 0.72, width + 8, height * 0.3 + 6, 5, finish.deep) + box(-4, height * 0.72, width + 8, height * 0.3 + 2, 5, finish.light) + grip(width / 2, height * 0.9, false)
      : box(0, 0, width, height, 5, finish.deep) + box(2, 1, width - 4, height - 4, 5, finish.tone) + field(9, 8, width - 18, height - 18, finish) + (finish.mark ?? '') + grip(width / 2, height / 2 - 1, false),
  tin: (open, { width, height }, _store, { tone, deep, mark }) => {
    // One lid serves both states and carries its own touch region, so the region moves and tilts
    // with it when the tin is open.
    const lid = box(3, 0, width - 6, 12, 4, tone) + box(3, 8, width - 6, 4, 2, deep) + touchRegion('handle', 0, -4, width, 20);
    // The mark is moved to the middle of the tin, so a mark for a tin must be drawn around (0, 0).
    // The other styles that show one paint it where it stands, in the coordinates of the piece.
    return (
      box(4, 10, width - 8, height - 10, 9, '#D3EAEE') + box(8, 14, width - 16, height - 18, 6, '#EDF8F9') + (open ? '' : at(width / 2, height / 2 + 7, mark ?? '')) + box(9, 17, 4, height - 28, 2, '#FFFFFF') +
      (open ? at(width - 7, -8, lid, 1, 24) : lid)
    );
  },
  // The grip follows the front, from the middle of the closed tray to its bottom edge when it is
  // out.
  tray: (open, { width, height }, _store, { light, deep }) => box(0, 0, width, height, 5, deep) + box(2, 2, width - 4, height - 4, 4, open ? dark : light) + (open ? box(-3, height - 7, width + 6, 16, 4, deep) + box(-3, height - 7, width + 6, 13, 4, light) : '') + grip(width / 2, open ? height : height / 2, false),
  chest: (open, { width, height }, _store, finish) => {
    // The bottom stays put and only the top moves: at a height of 100 the box is 76 high under a
    // closed lid (top 24) and 38 high when open (top 62).
    const body = (top: number) => box(0, top, width, height - top, 8, finish.deep) + box(0, top, width - 5, height - top - 4, 8, finish.tone) + (finish.mark ?? '');
    // When open, the dark inside runs from 18 to 78 and the body is painted after it from 62 down,
    // hiding its lower part so that it looks like a hollow behind the front.
    return open
      ? box(2, -24, width - 4, 50, 12, finish.deep) + box(9, -17, width - 18, 40, 8, finish.light) + grip(width / 2, -14, false) + box(0, 18, width, 60, 6, dark) + body(62)
      : body(24) + box(-4, 4, width + 8, 30, 12, finish.deep) + box(-4, 4, width + 8, 25, 12, finish.light) + grip(width / 2, 30, false);
  },
  // Takes no finish: its colours come from the weave and the earth tones, so one passed to
  // storeLook changes nothing here.
  basket: (open, { width, height }) => {
    const body = `M3 ${height * 0.4}H${width - 3}L${width - 11} ${height - 9}Q${width - 12} ${height} ${width - 22} ${height}H22Q12 ${height} 11 ${height - 9}Z`;
    const rim = height * 0.4;
    const woven = path(body, fills.weave) + path(`M${width - 20} ${rim}h17L${width - 11} ${height - 9}Q${width - 12} ${height} ${width - 22} ${height}h-8Z`, shade);
    // The raised lid goes down before the woven body, which hides its lower edge, and the mouth
    // comes after both. Closed, the lid is painted over the body instead.
    return open
      ? path(`M8 ${rim}Q6 -8 ${width / 2} -8T${width - 8} ${rim}Z`, earth[2]) + path(`M17 ${rim}Q16 1 ${width / 2} 1T${width - 17} ${rim}Z`, fills.weave) + grip(width / 2, -3, false) + woven + oval(width / 2, rim + 2, width / 2, 12, earth[2]) + oval(width / 2, rim + 3, width / 2 - 7, 8, dark)
      : woven + path(`M0 ${rim + 7}Q0 ${rim - 18} ${width / 2} ${rim - 22}T${width} ${rim + 7}Q${width / 2} ${rim + 14} 0 ${rim + 7}Z`, earth[2]) + path(`M4 ${rim + 1}Q8 ${rim - 16} ${width / 2} ${rim - 19}T${width - 8} ${rim + 1}Q${width / 2} ${rim + 8} 4 ${rim + 1}Z`, earth[1]) + grip(width / 2, rim - 4, false);
  },
};

/**
 * The key names both the store and the flag in the state that says whether it is open, so the two
 * must share one name. Closed is listed first.
 */
export const storeLook = (key: StoreKey, finish: Finish = finishes.teak): StationLook => ({
  states: [{ [key]: false }, { [key]: true }],
  // Style and slots are looked up at each draw; width and height come from the station, so one
  // look fits stores of different sizes.
  draw: ({ state }: Home, station) => styles[stores[key].style](state[key], station, stores[key], finish),
});

/** The board beside the door, with its one big switch. */
export const lightSwitch = (key: `light${1 | 2 | 3 | 4 | 5 | 6 | 7}`): StationLook => ({
  states: [{ [key]: true }, { [key]: false }],
  // The lit half of the rocker is the upper one when on, and the grey half the lower one when off.
  // All sizes are fixed; the station is not asked.
  draw: ({ state }) =>
    box(5, 6, 29, 41, 7, shade) + box(3, 4, 29, 40, 7, cream[0]) + box(9, 10, 17, 28, 5, cream[3]) +
    (state[key] ? box(10, 10, 15, 17, 4, honey[2]) + box(10, 10, 15, 12, 4, honey[1]) : box(10, 21, 15, 17, 4, '#7F8C99') + box(10, 24, 15, 14, 4, '#A3AFBA')),
});

/** What is painted on a child's furniture. */
export const painted = {
  // Five petals around the origin, then the heart over them; the whole is moved and scaled
  // together. The pairs are inferred as plain number arrays, hence the ! on both parts.
  flower: (x: number, y: number, size = 1) => at(x, y, [[0, -8], [8, -2], [5, 7], [-5, 7], [-8, -2]].map(([dx, dy]) => dot(dx!, dy!, 5.4, rose[0])).join('') + dot(0, 0, 4.6, honey[1]), size),
  kite: (x: number, y: number) => at(x, y, path('M0 -17L14 0L0 20L-14 0Z', rose[2]) + path('M0 -17L14 0H-14Z', violet[1]) + line('M0 20q8 6 0 12', teal[3], 2)),
};
