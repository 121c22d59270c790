import { things } from './things';
import { ZONES, type Thing, type Zone } from './zones';

/** The world is one sheet of paper, four places wide and two high. It goes on for ever: what leaves on one side comes in on the other. */
export const placeWidth = 800;
export const placeHeight = 466;
export const sheetWidth = 3200;
export const sheetHeight = 932;

export interface WorldItem extends Thing {
  zone: Zone;
  /** Side of the square that takes touches. */
  box: number;
}

/** All things in the order of their places, each at its point on the whole sheet. */
export const worldItems = (): WorldItem[] =>
  ZONES.flatMap((zone) =>
    things[zone.id]!.map((thing) => ({
      ...thing,
      zone,
      x: zone.col * placeWidth + thing.x,
      y: zone.row * placeHeight + thing.y,
      box: thing.size * 1.12,
    })),
  );

export const wrap = (value: number, length: number) => ((value % length) + length) % length;

/** The copy of a point that lies nearest to the camera. */
export const nearest = (value: number, camera: number, length: number) => value + Math.round((camera - value) / length) * length;

export function zoneAt(x: number, y: number) {
  const col = Math.floor(wrap(x, sheetWidth) / placeWidth);
  const row = Math.floor(wrap(y, sheetHeight) / placeHeight);
  return ZONES.find((zone) => zone.col === col && zone.row === row)!;
}
