/**
 * The faces of the planets. Each grows a little every frame, while the child already plays: first a sketch of every one of them, which
 * is soon there, then the pictures themselves.
 */
import { TEX_FN, type Colour } from './faces';
import { D2R } from './sphere';

/** The whole ground of a body: west to east, north to south. */
export interface Picture {
  id: string;
  width: number;
  height: number;
  /** Red, green, blue and opacity; nothing where it hasn't been painted yet. */
  pixels: Uint8Array;
  /** How many pixels there are so far. */
  painted: number;
}

export interface Texture {
  sketch: Picture;
  picture: Picture;
}

const blank = (id: string, width: number, height: number): Picture => ({ id, width, height, pixels: new Uint8Array(4 * width * height), painted: 0 });
const isFinished = ({ width, height, painted }: Picture) => painted === width * height;

const textures = new Map<string, Texture>();
const sketches: Picture[] = [];
const pictures: Picture[] = [];
const colour: Colour = [0, 0, 0];

/** So few that a slow phone, too, is done with them long before the next frame. */
const atOnce = 64;

function paintSome(picture: Picture) {
  const { id, width, height, pixels } = picture;
  const paint = TEX_FN[id]!;
  const until = Math.min(width * height, picture.painted + atOnce);
  const row = Math.floor(picture.painted / width);
  const lat = 90 - ((row + 0.5) * 180) / height;
  const [north, around] = [Math.sin(lat * D2R), Math.cos(lat * D2R)];
  for (let index = picture.painted; index < until; index += 1) {
    const lon = ((index - row * width + 0.5) * 360) / width - 180;
    paint(lat, lon, [around * Math.sin(lon * D2R), north, around * Math.cos(lon * D2R)], colour);
    pixels[4 * index] = Math.min(255, Math.max(0, colour[0]));
    pixels[4 * index + 1] = Math.min(255, Math.max(0, colour[1]));
    pixels[4 * index + 2] = Math.min(255, Math.max(0, colour[2]));
    pixels[4 * index + 3] = 255;
  }
  picture.painted = until;
}

function putFirst(queue: Picture[], id: string) {
  const at = queue.findIndex((picture) => picture.id === id);
  if (at > 0) queue.unshift(...queue.splice(at, 1));
}

export const TexGen = {
  /** Begins a body's face, unless it has begun. */
  start(id: string): Texture {
    const known = textures.get(id);
    if (known) return known;
    const made = { sketch: blank(id, 64, 32), picture: blank(id, 512, 256) };
    textures.set(id, made);
    sketches.push(made.sketch);
    pictures.push(made.picture);
    return made;
  },
  /** This one is wanted now: it comes before all others. */
  ensure(id: string) {
    TexGen.start(id);
    putFirst(sketches, id);
    putFirst(pictures, id);
  },
  /** As much of a face as there is; nothing before it is sketched. */
  get(id: string) {
    const texture = textures.get(id);
    return texture && isFinished(texture.sketch) ? texture : undefined;
  },
  /** Works for at most so many milliseconds. */
  pump(milliseconds: number) {
    const end = performance.now() + milliseconds;
    do {
      const queue = sketches.length ? sketches : pictures;
      const next = queue[0];
      if (!next) return;
      paintSome(next);
      if (isFinished(next)) queue.shift();
    } while (performance.now() < end);
  },
};
