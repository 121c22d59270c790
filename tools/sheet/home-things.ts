/** Every station and every thing of Our Home, in each of its states. */
import { itemLooks } from '../../src/worlds/ourHome/drawings/itemLooks';
import { groundShadow, itemMarks } from '../../src/worlds/ourHome/drawings/marks';
import { definitions } from '../../src/worlds/ourHome/drawings/patterns';
import { stationLooks } from '../../src/worlds/ourHome/drawings/stationLooks';
import { hitBox } from '../../src/worlds/ourHome/home';
import { families, isAlive } from '../../src/worlds/ourHome/kinds';
import { openHouse } from '../../src/worlds/ourHome/pretendHome';
import { rooms } from '../../src/worlds/ourHome/rooms';
import { stations } from '../../src/worlds/ourHome/stations';
import { picture } from '../art/shapes';
import type { SheetPicture } from './render';

/**
 * Each picture carries the shared definitions itself, so that a fill that refers to one of them is
 * found.
 */
const framed = (size: number, wall: string, drawn: string) => picture(size, size, `<defs>${definitions}</defs><rect width="${size}" height="${size}" fill="${wall}"/>${drawn}`);
/**
 * A state that is simply true is written as its name, any other with its value: { open: true,
 * level: 2 } on a `pot` reads `pot open level 2`.
 */
const caption = (name: string, state: object) => [name, ...Object.entries(state).map(([key, value]) => (value === true ? key : `${key} ${value}`))].join(' ');

const shownStations = stations.flatMap((station): SheetPicture[] => {
  // A station without listed states is still shown once, with nothing changed.
  const { states = [{}], draw, holds = [] } = stationLooks[station.key];
  return states.map((state) => {
    // The house is opened for each state, as the next lines write into its state and move its
    // things. The things that the station holds must be put in before `draw` looks at the home.
    const { home, item } = openHouse();
    Object.assign(home.state, state);
    for (const id of holds) item(id).in = station.key;
    const { width, height } = station;
    // The square is 1.3 times the longer side, with the station in the middle. A station of 200 by
    // 100 gets a frame of 260, and is moved 30 right and 80 down.
    const frame = Math.max(width, height) * 1.3;
    const [left, top] = [(frame - width) / 2, (frame - height) / 2];
    const drawn = `<g transform="translate(${left} ${top})">${draw(home, station)}</g>`;
    return { name: caption(station.key, state), svg: framed(frame, rooms[station.room]!.wall, drawn) };
  });
});

const shownItems = Object.values(families).flat().flatMap((kind): SheetPicture[] => {
  const { states = [{}], draw } = itemLooks[kind];
  return states.map((state) => {
    const { home } = openHouse();
    // A copy of the first such thing in the house, taken out of whatever it lies in. The state
    // comes last, so that it can override any of these, even `in`.
    const item = { ...home.items.find((other) => other.kind === kind)!, kind, in: undefined, ...state };
    const box = hitBox(item);
    const frame = Math.max(box.width, box.height) * 1.35;
    // The hit box is measured from the thing's origin, which needn't be its middle, so the box is
    // centred and not the origin. A box with left -20, top -50, width 40 and height 50 gets a
    // frame of 67.5, and the origin goes to 33.75, 58.75.
    const [x, y] = [frame / 2 - box.left - box.width / 2, frame / 2 - box.top - box.height / 2];
    // The order is the order of painting: the shadow below, the thing on it, its marks on top.
    const drawn = `<g transform="translate(${x} ${y})">${groundShadow(isAlive(item) ? 28 : 22, false)}${draw(item, home)}${itemMarks(item)}</g>`;
    return { name: caption(kind, state), svg: framed(frame, '#fff6e6', drawn) };
  });
});

export default [...shownStations, ...shownItems];
