/** The ground under everyone's feet: bands of earth, ice to walk on, or a floor of clouds. */
import type { Surface } from '../../../lib/page/pathArt';
import { mix, rgba, shade } from '../rules/colours';
import { hash, strSeed } from '../rules/numbers';
import { craters, GSTEP, GX0, slabTop, type Slab } from './ground';
import { channel, lavaRibbon, type Channel } from './lava';
import type { Scenery } from './scenery';
import { oval, sparkle, twinkle } from './shapes';
import { fillUnder, strokeLine, type Skyline } from './skyline';

/**
 * One offset for each of the ground's three colours, in the same order. Deeper bands are painted
 * later, over the ones before them.
 */
const depths = [0, 24, 62] as const;

/**
 * Paints back to front: the two parts under the ice, the front over their upper edge, then the
 * thick top and its gleam. The heights at both ends come from slabTop, so the painted ice tilts
 * just as the line one walks on. With w = 200 and tilt = 0.02 the left end lies at top - 2 and the
 * right one at top + 2.
 */
function paintSlab(surface: Surface, slab: Slab, [top, front, under]: readonly [string, string, string]) {
  const { x, w, hue } = slab;
  const [left, right] = [slabTop(slab, x), slabTop(slab, x + w)];
  // Each face is a four-sided shape whose lower edge is 9 shorter on the left and 7 on the right.
  // Here from and to are depths below the tilted ends, not the edges of the view.
  const face = (colour: string, from: number, to: number, inset: number) => {
    surface.fillStyle = colour;
    surface.beginPath();
    surface.moveTo(x + inset, left + from);
    surface.lineTo(x + w - inset, right + from);
    surface.lineTo(x + w - inset - 7, right + to);
    surface.lineTo(x + inset + 9, left + to);
    surface.fill();
  };
  // The second part starts 2 above the end of the first, so no gap opens between them. With hue =
  // 1 they span 30 to 98 and 96 to 134, and the front spans 8 to 58.
  face(under, 30, 64 + 34 * hue, 4);
  face(shade(under, -0.1), 62 + 34 * hue, 84 + 50 * hue, 0.16 * w);
  face(shade(front, 0.08 * hue - 0.04), 8, 44 + 14 * hue, 0);
  surface.lineJoin = 'round';
  surface.lineCap = 'round';
  surface.strokeStyle = shade(top, -0.05 * hue);
  surface.lineWidth = 12;
  surface.beginPath();
  surface.moveTo(x + 6, left + 6);
  surface.lineTo(x + w - 6, right + 6);
  surface.stroke();
  surface.strokeStyle = rgba('#ffffff', 0.7);
  surface.lineWidth = 5;
  surface.beginPath();
  surface.moveTo(x + 0.14 * w, slabTop(slab, x + 0.14 * w) + 4);
  surface.lineTo(x + 0.44 * w, slabTop(slab, x + 0.44 * w) + 4);
  surface.stroke();
}

/**
 * Keeps the heights and slabs of one place, while groundY and t are read from the scenery at each
 * painting. A painter must therefore get the scenery it was made from, or stones and bands would
 * follow different lines.
 */
export function createGroundPainter({ gy, slabs, style, env }: Pick<Scenery, 'gy' | 'slabs' | 'style' | 'env'>) {
  const own = strSeed(env.id) % 97;
  const line: Skyline = { x0: GX0, step: GSTEP, heights: gy };
  const { ground } = style;

  // Goes over the same grid twice, so that each tone needs only one path and one fill. Positions
  // hang on multiples of 37, not on where the view begins, so specks stay put as the camera moves.
  // The dark ones have h above 0.5 and so lie deeper and are larger: h = 0.8 gives 134 below the
  // ground and a half-width of 8.6.
  function specks(surface: Surface, { groundY }: Scenery, from: number, to: number, colours: readonly string[]) {
    for (const isDark of [true, false]) {
      surface.fillStyle = rgba(isDark ? shade(colours[1]!, -0.1) : shade(colours[2]!, 0.08), 0.7);
      surface.beginPath();
      for (let x = Math.floor(from / 37) * 37; x < to; x += 37) {
        const h = hash(0.13 * x);
        if (h > 0.5 === isDark) oval(surface, x + 20 * h, groundY(x + 20 * h) + 30 + 130 * h, 3 + 7 * h, 2 + 3 * h);
      }
      surface.fill();
    }
  }

  /** Stones deep in the earth, and hollows on its skin, where a flat colour would be all there is. */
  function lumps(surface: Surface, { groundY }: Scenery, from: number, to: number, [top, middle, deep]: readonly [string, string, string]) {
    surface.fillStyle = rgba(shade(top, 0.1), 0.55);
    surface.beginPath();
    // Begins a step early: a hollow can reach about 90 to the right of its grid point, more than
    // the step of 83, and would otherwise vanish at the left edge while still partly in view.
    for (let x = Math.floor(from / 83) * 83 - 83; x < to + 60; x += 83) {
      const h = hash(0.7 * x + own);
      oval(surface, x + 50 * h, groundY(x + 50 * h) + 8 + 7 * h, 14 + 26 * h, 1.6 + 1.6 * h, Math.atan2(groundY(x + 50 * h + 9) - groundY(x + 50 * h - 9), 18));
    }
    surface.fill();
    // Three tones make a stone: a dark rim, a body a little smaller, and a light patch up and to
    // the left. The shifts are in parts of the stone's width, so for w = 20 the patch moves 4 left
    // and 5.2 up.
    for (const [tone, dx, dy, size] of [[shade(deep, -0.13), 0, 0, 1], [shade(deep, 0.07), -0.05, -0.08, 0.9], [shade(middle, 0.02), -0.2, -0.26, 0.5]] as const) {
      surface.fillStyle = tone;
      surface.beginPath();
      for (let x = Math.floor(from / 118) * 118 - 118; x < to + 60; x += 118) {
        const h = hash(0.31 * x + own);
        const w = 12 + 24 * hash(0.17 * x + own);
        // The remainder draws a second, seemingly unrelated number from the same hash: h = 0.4
        // gives 0.8, and so a depth of 92 + 67.2. Each tone works out the same values again, which
        // keeps its ovals on the same stones.
        const [at, y] = [x + 80 * h, groundY(x) + 92 + 84 * ((7 * h) % 1)];
        oval(surface, at + dx * w, y + dy * w, w * size, 0.62 * w * size, 0.5 * (h - 0.5));
      }
      surface.fill();
    }
  }

  return function paintGround(surface: Surface, scenery: Scenery, from: number, to: number) {
    if (!ground) return;
    const { colors } = ground;
    // Slabs are laid only for the 'chunks' profile. They stand in for the whole ground, so bands,
    // stones, grooves and shadows are all passed over.
    if (slabs.length) {
      for (const slab of slabs) if (slab.x + slab.w > from && slab.x < to) paintSlab(surface, slab, colors);
      return;
    }
    depths.forEach((depth, band) => fillUnder(surface, line, from, to, colors[band]!, 0, depth));
    lumps(surface, scenery, from, to, colors);
    specks(surface, scenery, from, to, colors);
    strokeLine(surface, line, from, to, shade(colors[0], 0.18), 3, -1.5);
    if (ground.grooves) for (let k = 0; k < 3; k += 1) strokeLine(surface, line, from, to, rgba(shade(colors[1], -0.2), 0.5), 3, 10 + 13 * k);
    if (ground.metal) {
      for (let x = Math.floor(from / 48) * 48; x < to; x += 48) sparkle(surface, rgba('#ffffff', 0.9), x, scenery.groundY(x) + 8, 7 * twinkle(scenery.t, 0.05 * x));
    }
    if (!ground.shadow) return;
    surface.fillStyle = rgba('#141e46', 0.35);
    for (const [centre, radius] of craters) {
      // The shadow runs from the left rim to a little past the middle: for the crater at 620 with
      // radius 170, from 450 to 688. Its upper edge follows the ground, and a curve below brings
      // it back.
      const [left, right] = [centre - radius, centre + 0.4 * radius];
      if (right < from || left > to) continue;
      surface.beginPath();
      for (let x = left; x <= right; x += 10) surface.lineTo(x, scenery.groundY(x));
      surface.quadraticCurveTo(centre - 0.1 * radius, scenery.groundY(centre) + 26, left, scenery.groundY(left));
      surface.fill();
    }
  };
}

/**
 * A piece is 32 steps of 15 long, so its 33rd point is the first point of the next piece and the
 * lava has no gaps.
 */
const piece = 480;

/** Lava runs on under the ground of some places: in pieces, each laid out when it first comes into view. */
export function createMoltenGround() {
  // Pieces stay here once made and keep the heights of the groundY they were first laid with, so
  // each painter must serve one ground only. The key 2 * index + b keeps both flows apart, even
  // left of zero: index -1 gives -2 and -1.
  const pieces = new Map<number, Channel>();
  const flowAt = (b: number, index: number, groundY: (x: number) => number) => {
    const key = 2 * index + b;
    let flow = pieces.get(key);
    if (!flow) {
      const points = Array.from({ length: 33 }, (_, point) => {
        const x = piece * index + 15 * point;
        return [x, groundY(x) + 24 + 58 * b + 15 * Math.sin(0.014 * x + 2 * b)] as const;
      });
      pieces.set(key, (flow = channel(points, index * piece)));
    }
    return flow;
  };
  return function paintMoltenGround(surface: Surface, { t, groundY }: Scenery, from: number, to: number) {
    // The view is widened by 30 so that thick, round ends are not missed. From 0 to 1000 gives
    // first = -1 and count = 4.
    const first = Math.floor((from - 30) / piece);
    const count = Math.floor((to + 30) / piece) - first + 1;
    for (const b of [0, 1]) lavaRibbon(surface, Array.from({ length: count }, (_, index) => flowAt(b, first + index, groundY)), b ? 1.3 * t : t, b ? 28 : 18);
    surface.lineWidth = 2;
    for (let i = 0; i < 15; i += 1) {
      const x = 100 * Math.floor(from / 100) + 100 * i;
      // Leaves the whole function once past the view, so anything to be painted after the rings
      // must not simply be added below the loop.
      if (x > to) return;
      // p climbs from 0 to 1 and starts anew. The ring has faded to nothing by then, so its leap
      // back to a small size is not seen; the hash keeps the rings out of step.
      const p = (0.6 * t + hash(x)) % 1;
      surface.strokeStyle = rgba('#ffeb88', 0.7 * (1 - p));
      surface.beginPath();
      oval(surface, x, groundY(x) + 30, 3 + 13 * p, 2 + 5 * p);
      surface.stroke();
    }
  };
}

/** The floor of a world of clouds: one wave behind everyone, one before them. */
export function paintDeck(surface: Surface, { style: { deck }, groundY, night, t }: Scenery, from: number, to: number, isFront: boolean) {
  if (!deck) return;
  // The one in front lies before the dark that falls on everything else.
  const colour = isFront ? mix(deck.colors[0], '#0d1630', 0.5 * night) : deck.colors[1];
  const pace = isFront ? 0.7 : 0.4;
  // Y grows downwards: the wave behind lies 14 above the ground line and the one before lies 10
  // below it, so feet sink between the two.
  const wave = (x: number) => groundY(x) + (isFront ? 10 : -14) + 5 * Math.sin(0.05 * x + pace * t);
  const [smallest, spread, sinks] = isFront ? [14, 10, 18] : [24, 14, 4];
  const puffs = (paint: (x: number, y: number, radius: number) => void) => {
    for (let x = Math.floor((from - 60) / 70) * 70; x < to + 60; x += 70) {
      const at = x + 10 * Math.sin(x);
      // A remainder keeps the sign of x, hence the second one. At x = -70 with spread 10, -9.1
      // becomes 0.9 and the radius 14.9; without it, puffs left of zero would be smaller than the
      // smallest.
      paint(at, wave(at) + sinks, smallest + ((((0.13 * x) % spread) + spread) % spread));
    }
  };
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(from - 60, 1000);
  for (let x = Math.floor((from - 60) / 14) * 14; x <= to + 60; x += 14) surface.lineTo(x, wave(x));
  surface.lineTo(to + 60, 1000);
  surface.closePath();
  // The puffs join the path of the wave before it is filled, so they melt into it with no edge
  // between.
  puffs((x, y, radius) => oval(surface, x, y, radius));
  surface.fill();
  if (!isFront) return;
  // Farther down one looks onto cloud after cloud.
  for (const [row, opacity] of [[0, 0.5], [1, 0.42]] as const) {
    surface.fillStyle = rgba(row ? shade(colour, -0.05) : shade(colour, 0.25), opacity);
    surface.beginPath();
    for (let x = Math.floor((from - 90) / 96) * 96; x < to + 90; x += 96) {
      // Only the small sway hangs on t. The rest comes from x and row, so each cloud keeps its
      // place when the camera moves.
      const at = x + 40 * hash(x + row) + 6 * Math.sin(0.3 * t + x);
      const w = 34 + 30 * hash(x + 3 + row);
      const y = groundY(at) + 52 + 44 * row + 14 * hash(x + 5);
      oval(surface, at, y, w, 0.24 * w);
      oval(surface, at - 0.3 * w, y - 0.16 * w, 0.5 * w, 0.2 * w);
    }
    surface.fill();
  }
  surface.fillStyle = rgba('#ffffff', 0.25);
  surface.beginPath();
  puffs((x, y) => oval(surface, x - 6, y - 8, 7, 3, -0.4));
  surface.fill();
}
