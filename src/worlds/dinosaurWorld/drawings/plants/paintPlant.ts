import { blankImage, print, type Print } from '../../../../lib/page/images';
import type { Bounds } from '../../land/bounds';
import type { Plant, PlantKind } from '../../land/plants';
import type { Surface } from '../shapes';
import { conifer, mesa, treefern } from './trees';
import { cycad, fern, fiddlehead, grass, horsetail, reeds, stone } from './undergrowth';

/** Half its width and its height at size 1, and how it is drawn with its foot at the origin. */
const looks: Readonly<Record<PlantKind, readonly [half: number, high: number, draw: (surface: Surface, seed: number) => void]>> = {
  conifer: [34, 146, conifer],
  treefern: [66, 138, treefern],
  cycad: [52, 64, cycad],
  fern: [36, 36, fern],
  grass: [16, 22, grass],
  reeds: [28, 68, reeds],
  stone: [33, 28, stone],
  horsetail: [26, 70, horsetail],
  fiddlehead: [24, 42, fiddlehead],
  mesa: [78, 84, mesa],
};

const below = 14;
/** Phones show more than one pixel to a unit. */
const sharpness = 2;
const seeds = 9;
/** All drawings of one kind stand in one image, and below them their mirror images. */
const sheets = new Map<PlantKind, Print>();

function sheetOf(kind: PlantKind) {
  const known = sheets.get(kind);
  if (known) return known.image;
  const [half, high, draw] = looks[kind];
  const [width, height] = [2 * half, high + below];
  const { image, surface } = blankImage(seeds * width, 2 * height, sharpness);
  for (let seed = 0; seed < seeds; seed++) {
    surface.save();
    surface.translate(seed * width + half, high);
    draw(surface, seed);
    surface.restore();
  }
  surface.translate(seeds * width, height);
  surface.scale(-1, 1);
  surface.drawImage(image, 0, 0, seeds * width * sharpness, height * sharpness, 0, 0, seeds * width, height);
  const made = print(image);
  sheets.set(kind, made);
  return made.image;
}

const isTree = (kind: PlantKind) => kind === 'conifer' || kind === 'treefern';
const isRock = (kind: PlantKind) => kind === 'stone' || kind === 'mesa';

/** All plants' shadows in one shape: where two meet they are no darker. */
export function paintShadows(surface: Surface, plants: readonly Plant[]) {
  surface.fillStyle = '#4f6a4a3d';
  surface.beginPath();
  const lay = (x: number, y: number, rx: number, ry: number, tilt = 0) => {
    surface.moveTo(x + rx * Math.cos(tilt), y + rx * Math.sin(tilt));
    surface.ellipse(x, y, rx, ry, tilt, 0, 2 * Math.PI);
  };
  for (const { kind, x, y, size } of plants) {
    if (kind === 'grass') continue;
    if (isTree(kind)) {
      lay(x + 13 * size, y, 38 * size, 12 * size, -0.16);
      lay(x + 10 * size, y - 4 * size, 25 * size, 7 * size);
    } else if (kind === 'mesa') lay(x + 14 * size, y, 72 * size, 11 * size, -0.04);
    else lay(x + 3 * size, y, 17 * size, 4 * size);
  }
  surface.fill();
}

/** Whether any of its drawing lies in view, however far it sways. */
export function showsPlant({ left, right, top, bottom }: Bounds, { kind, x, y, size }: Plant) {
  const [half, high] = looks[kind];
  const side = (half + 0.12 * high) * size;
  const sway = 0.12 * half * size + 2;
  return x + side >= left && x - side <= right && y + below * size + sway >= top && y - high * size - sway <= bottom;
}

/** Time 0 stands still. */
export function paintPlant(surface: Surface, { kind, x, y, size, seed, flip, touched }: Plant, time: number) {
  const since = time && touched !== undefined ? time - touched : 1;
  const recoil = since < 0.75 ? Math.sin(22 * since) * Math.exp(-5 * since) : 0;
  const turn = time && !isRock(kind) ? 0.016 * Math.sin(1.42 * time + seed + 0.004 * x) + 0.095 * recoil : 0;
  const hop = isRock(kind) ? 2 * Math.abs(recoil) : 0;
  paintStamp(surface, kind, seed, x, y - hop, size, turn, flip);
}

/** A tip that moves less than this is not seen to move. */
const unseen = 0.6;

/** One plant's drawing with its foot at a place, turned about it. */
export function paintStamp(surface: Surface, kind: PlantKind, seed: number, x: number, y: number, size: number, turn = 0, flip = 1) {
  const [half, high] = looks[kind];
  const [width, height] = [2 * half, high + below];
  // The mirrored row runs from the last drawing to the first.
  const column = flip > 0 ? seed : seeds - 1 - seed;
  const draw = (left: number, top: number) =>
    surface.drawImage(
      sheetOf(kind),
      column * width * sharpness,
      flip > 0 ? 0 : height * sharpness,
      width * sharpness,
      height * sharpness,
      left,
      top,
      width * size,
      height * size,
    );
  if (Math.abs(turn) * high * size < unseen) return draw(x - half * size, y - high * size);
  // Turned and turned back: saving the whole surface for each of two hundred plants takes longer than painting them.
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  surface.transform(cos, sin, -sin, cos, x, y);
  draw(-half * size, -high * size);
  surface.transform(cos, -sin, sin, cos, -x * cos - y * sin, x * sin - y * cos);
}
