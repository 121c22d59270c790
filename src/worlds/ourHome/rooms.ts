import { clamp } from '../../lib/clamp';
/** The house is one wide picture: two floors of four rooms, the ground between them at height 0. */
export const roomWidth = 900;
export const roomHeight = 500;
export const houseWidth = 3600;
/** What lies on a room's floor is at least that far down. */
export const floorTop = 385;
/** Where things land that fall or find no place. */
export const floorY = 432;

export interface Room {
  id: number;
  name: string;
  column: number;
  upper: boolean;
  wall: string;
}

export const rooms: readonly Room[] = [
  { id: 0, name: 'Vegetable garden', column: 0, upper: false, wall: '#9ce4ed' },
  { id: 1, name: 'Kitchen', column: 1, upper: false, wall: '#fff0ac' },
  { id: 2, name: 'Bedroom', column: 1, upper: true, wall: '#e4ccf4' },
  { id: 3, name: 'Bathroom', column: 2, upper: true, wall: '#cdf2ef' },
  { id: 4, name: 'Laundry', column: 3, upper: true, wall: '#ffdeac' },
  { id: 5, name: 'Dining room', column: 2, upper: false, wall: '#ffedc8' },
  { id: 6, name: 'Common room', column: 3, upper: false, wall: '#c9eeeb' },
  { id: 7, name: 'Play loft', column: 0, upper: true, wall: '#cde6ff' },
];

/** As one reads the plan: the upper floor first. */
export const floorPlan = [7, 2, 3, 4, 0, 1, 5, 6] as const;
/** Once round the house. */
const tour = [0, 1, 5, 6, 4, 3, 2, 7];

export const originOf = (room: number) => {
  const { column, upper } = rooms[room]!;
  return { x: column * roomWidth, y: upper ? -roomHeight : 0 };
};

const roomIn = (column: number, upper: boolean) => floorPlan[(upper ? 0 : 4) + clamp(column, 0, 3)]!;

export const roomAt = (x: number, y: number) => roomIn(Math.floor(x / roomWidth), y < 0);

export const alongTour = (room: number, step: 1 | -1) => tour[(tour.indexOf(room) + step + tour.length) % tour.length]!;

/** The room next door, or the same one where the house ends. */
export function neighbour(room: number, towards: 'left' | 'right' | 'up' | 'down') {
  const { column, upper } = rooms[room]!;
  if (towards === 'up' || towards === 'down') return roomIn(column, towards === 'up');
  return roomIn(column + (towards === 'left' ? -1 : 1), upper);
}
