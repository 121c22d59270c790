import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval } from '../../../../pictures/shapes';
import type { Home } from '../../home';
import type { Station } from '../../stations';
import { stores, type Store, type StoreKey } from '../../stores';
import { touchRegion, type StationLook } from '../look';

const { earth, cream, honey, sky, teal } = inks;

const grip = (x: number, y: number, upright: boolean) => {
  const [width, height] = upright ? [6, 24] : [26, 6];
  return box(x - width / 2, y - height / 2, width, height, 3, earth[3]) + touchRegion('handle', x - width / 2 - 6, y - height / 2 - 6, width + 12, height + 12);
};

/** A board under each row of things. */
const shelves = ({ slots }: Store, width: number) => [...new Set(slots.map(([, down]) => down))].map((down) => box(6, down, width - 12, 4, 1, earth[2])).join('');

type Draw = (open: boolean, size: Station, store: Store) => string;

const doors: Draw = (open, { width, height }, store) =>
  open
    ? box(0, 0, width, height, 6, earth[1]) + box(5, 5, width - 10, height - 10, 4, earth[0]) + shelves(store, width) + box(-12, 2, 14, height - 4, 3, earth[2]) + box(width - 2, 2, 14, height - 4, 3, earth[2]) + grip(-5, height / 2, true) + grip(width + 5, height / 2, true)
    : box(0, 0, width, height, 6, earth[2]) + box(4, 4, width / 2 - 6, height - 8, 4, earth[1]) + box(width / 2 + 2, 4, width / 2 - 6, height - 8, 4, earth[1]) + grip(width / 2 - 9, height / 2, true) + grip(width / 2 + 9, height / 2, true);

const styles: Record<Store['style'], Draw> = {
  doors,
  wardrobe: (open, size, store) => doors(open, size, store) + (open ? line(`M10 20H${size.width - 10}`, earth[3], 4) : ''),
  fridge: (open, { width, height }, store) =>
    open
      ? box(0, 0, width, height, 12, sky[1]) + box(8, 8, width - 16, height - 16, 6, cream[0]) + shelves(store, width) + dot(width / 2, 16, 5, honey[1]) + box(width - 4, 2, 20, height - 4, 6, sky[2]) + grip(width + 9, 130, true)
      : box(0, 0, width, height, 12, sky[1]) + box(5, 92, width - 10, 4, 2, sky[2]) + grip(width - 16, 60, true) + grip(width - 16, 130, true),
  drawer: (open, { width, height }) =>
    open
      ? box(0, 0, width, height, 5, earth[3]) + box(-3, height * 0.72, width + 6, height * 0.5, 5, earth[1]) + grip(width / 2, height * 0.95, false)
      : box(0, 0, width, height, 5, earth[2]) + box(4, 4, width - 8, height - 8, 4, earth[1]) + grip(width / 2, height / 2, false),
  tin: (open, { width, height }) => {
    const lid = box(2, 0, width - 4, 12, 4, teal[2]) + touchRegion('handle', 0, -4, width, 20);
    return box(4, 9, width - 8, height - 9, 8, sky[0]) + (open ? `<g transform="translate(${width - 6} -6) rotate(24)">${lid}</g>` : lid);
  },
  tray: (open, { width, height }) => box(0, 0, width, height, 4, cream[2]) + (open ? box(-2, height - 6, width + 4, 14, 3, cream[0]) : '') + grip(width / 2, open ? height : height / 2, false),
  chest: (open, { width, height }) => box(0, 24, width, height - 24, 8, honey[2]) + (open ? box(0, -12, width, 26, 8, honey[3]) + grip(width / 2, 2, false) : box(-3, 10, width + 6, 26, 8, honey[3]) + grip(width / 2, 28, false)),
  basket: (open, { width, height }) => oval(width / 2, 30, width / 2, 12, earth[3]) + box(4, 30, width - 8, height - 30, 12, earth[1]) + (open ? box(0, 2, width, 12, 5, earth[2]) + grip(width / 2, 8, false) : box(0, 20, width, 14, 5, earth[2]) + grip(width / 2, 27, false)),
};

export const storeLook = (key: StoreKey): StationLook => ({
  states: [{ [key]: false }, { [key]: true }],
  draw: ({ state }: Home, station) => styles[stores[key].style](state[key], station, stores[key]),
});

export const lightSwitch = (key: `light${1 | 2 | 3 | 4 | 5 | 6 | 7}`): StationLook => ({
  states: [{ [key]: true }, { [key]: false }],
  draw: ({ state }) => box(5, 8, 27, 34, 6, cream[0]) + (state[key] ? box(12, 12, 13, 14, 4, honey[2]) : box(12, 24, 13, 14, 4, '#94A2AE')),
});
