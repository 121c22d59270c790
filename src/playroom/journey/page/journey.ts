/** The garden as it is on the screen now: the open rooms, and where one looks. */
import { JHEIGHT, JWIDTH, type JourneyBody, type JourneyChunk, type JourneyControl } from '../rules/chunk';

export const view = {
  width: 0,
  height: 0,
  dpr: 1,
  scale: 1,
  /** What is left beside one room on a wide screen. */
  pad: 0,
  /** Of the garden, at the left and the top edge of the window. */
  cameraX: 0,
  offset: 0,
};

export const chunks = new Map<string, JourneyChunk>();

export interface Range {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** What is in sight, and so many units around it. */
export function seen(around = 0): Range {
  const left = view.cameraX - view.pad / view.scale;
  return { left: left - around, right: left + view.width / view.scale + around, top: view.offset - around, bottom: view.offset + view.height / view.scale + around };
}

export const toScreen = (x: number, y: number) => ({ x: view.pad + (x - view.cameraX) * view.scale, y: (y - view.offset) * view.scale });
export const toGarden = (x: number, y: number) => ({ x: (x - view.pad) / view.scale + view.cameraX, y: y / view.scale + view.offset });

export const isRoomIn = ({ x, y }: JourneyChunk, { left, right, top, bottom }: Range) => x < right && x + JWIDTH > left && y < bottom && y + JHEIGHT > top;

/** The nine places, each by its column and row. */
export const JPLACES: Readonly<Record<string, readonly [column: number, row: number]>> = {
  garden: [0, 0], water: [0, 1], wind: [1, 0], birds: [-1, 4], paint: [-2, 0], rolling: [1, 1], seeds: [2, 0], creek: [0, -1], volcano: [-2, 1],
};

export type Touched = { chunk: JourneyChunk; body: JourneyBody; control?: undefined } | { chunk: JourneyChunk; control: JourneyControl; body?: undefined };
