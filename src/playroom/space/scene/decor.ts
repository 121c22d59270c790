/** What lies about on the ground: where, and how each kind looks. */
import type { Surface } from '../../../lib/page/pathArt';
import type { DecorKind, SceneStyle } from '../land/styles';
import { rgba, shade } from '../rules/colours';
import { hash, rng, strSeed } from '../rules/numbers';
import { channel, type Channel } from './lava';
import type { Scenery } from './scenery';
import { fillDome, fillFaces, fillOval, glow, oval, sparkle, starPath, twinkle } from './shapes';
import { W } from './surroundings';

/**
 * One thing on the ground. layDecor makes it, scatter moves it, and the painters read it in every
 * frame. The list is kept in order of x, which paintDecor relies on.
 */
export interface Decoration {
  k: DecorKind;
  x: number;
  color: string | undefined;
  /** From 0 to 1: its shape. */
  r: number;
  /**
   * From 0.6 to 1.4; the dots of salt get 0.5 to 1.3.
   */
  scale: number;
  /**
   * From 0 up to 100. It picks colours and companions and shifts the phase of each movement, so
   * that neighbours don't twinkle in step. A dot of salt has its number instead.
   */
  seed: number;
  /** A light rock has floated away, until then. */
  hidden?: number;
  /** A nugget still shines from a touch. */
  spark?: number;
  /** A channel in the ground, once it has been seen. */
  flow?: Channel;
}

/**
 * The seed comes from the id, so a place gets the same things each time. Every thing draws its x,
 * r, scale and seed in this order; one more draw, or another order, would change all that follow.
 */
export function layDecor(id: string, { decor = [] }: SceneStyle) {
  const r = rng(strSeed(id) + 77);
  const laid = decor.flatMap(([k, count, color]) =>
    Array.from({ length: count }, (): Decoration => ({ k, x: 80 + r() * (W - 160), color, r: r(), scale: 0.6 + 0.8 * r(), seed: 100 * r() })),
  );
  // The salt has a fixed place, with seven dots strewn from 1050 to 1470 around it. The filter has
  // made its own list, so pushing onto laid doesn't disturb the loop.
  for (const spot of laid.filter(({ k }) => k === 'saltspot')) {
    spot.x = 1250;
    for (let dot = 0; dot < 7; dot += 1) laid.push({ k: 'saltdot', x: 1050 + 420 * r(), color: undefined, r: 0.5, scale: 0.5 + 0.8 * r(), seed: dot });
  }
  return sorted(laid);
}

/**
 * Sorts the given list itself and hands it back, so after scatter the caller's own list is
 * changed.
 */
const sorted = (decor: Decoration[]) => decor.sort((one, other) => one.x - other.x);

/** Things lie elsewhere for each landing; the salt stays where it glows. */
export function scatter(decor: Decoration[], seed: number) {
  const r = rng(seed);
  for (const thing of decor) {
    if (thing.k === 'saltspot' || thing.k === 'saltdot') continue;
    // Only the place is drawn anew: shape, size and seed stay, so the same things are found in
    // other spots. The same seed gives the same spots.
    thing.x = 60 + r() * (W - 120);
    // The channel was built from the old place and its ground; paintFlow builds another when it is
    // next in sight.
    thing.flow = undefined;
  }
  return sorted(decor);
}

/**
 * From 3 for the smallest (5 * 0.6) to just under 24 for the largest (17 * 1.4).
 */
export const rockRadius = ({ r, scale }: Decoration) => (5 + 12 * r) * scale;

/** A stone on its flat side, lit from the left. */
export function paintRock(surface: Surface, colour: string, radius: number, shape = 0) {
  // The shadow comes first, so the stone covers the part of it that lies beneath.
  fillOval(surface, rgba('#1c1a22', 0.2), 0.25 * radius, 0.5, 1.25 * radius, 0.26 * radius);
  // From 0.85 to 1.2 of the radius. It hangs on the shape alone, so a stone keeps its height from
  // frame to frame.
  const high = radius * (0.85 + 0.35 * hash(shape));
  surface.fillStyle = shade(colour, -0.12);
  surface.beginPath();
  surface.moveTo(-radius, 0);
  surface.bezierCurveTo(-1.06 * radius, -0.7 * high, -0.55 * radius, -1.06 * high, -0.05 * radius, -high);
  surface.bezierCurveTo(0.55 * radius, -0.96 * high, 1.08 * radius, -0.5 * high, radius, 0);
  surface.quadraticCurveTo(0, 0.24 * radius, -radius, 0);
  surface.fill();
  surface.fillStyle = shade(colour, 0.04);
  surface.beginPath();
  surface.moveTo(-radius, 0);
  // The same curve as in the outline above, so that the lit side ends exactly at the stone's edge.
  // Change both together.
  surface.bezierCurveTo(-1.06 * radius, -0.7 * high, -0.55 * radius, -1.06 * high, -0.05 * radius, -high);
  surface.bezierCurveTo(0.3 * radius, -0.94 * high, 0.42 * radius, -0.66 * high, 0.2 * radius, -0.5 * high);
  surface.bezierCurveTo(-0.1 * radius, -0.34 * high, 0.1 * radius, -0.1 * high, -0.16 * radius, 0.11 * radius);
  surface.quadraticCurveTo(-0.6 * radius, 0.12 * radius, -radius, 0);
  surface.fill();
  fillOval(surface, shade(colour, 0.2), -0.38 * radius, -0.66 * high, 0.26 * radius, 0.12 * high, -0.5);
}

const coralColours = ['#ef9a86', '#f2c46a', '#c7a2d9', '#f4b3c2', '#7fc6b8'];

/** Each is drawn around its place on the ground; what lies flat is turned with the slope. */
type Look = (surface: Surface, thing: Decoration, scenery: Scenery) => void;

/**
 * Runs from half the length on the left to half on the right, with each corner at most half of
 * high from the middle line. Colour and width are the caller's. The first lineTo after beginPath
 * only sets the starting point.
 */
const zigzag = (surface: Surface, steps: number, length: number, high: number, seed: number) => {
  surface.beginPath();
  for (let step = 0; step <= steps; step += 1) surface.lineTo((step / steps - 0.5) * length, high * (hash(seed + step) - 0.5) * (step % 2 ? 1 : -1));
  surface.stroke();
};

/**
 * Looked up before the upright ones, and being listed here is what makes paintDecor turn a thing
 * with the slope. Those that take their colours from the ground need a style that has one.
 */
const flat: Partial<Record<DecorKind, Look>> = {
  craters(surface, { r }, { style }) {
    // From 22 to 68. All the ovals are measured by it and lie around 13 below the ground line:
    // first the light rim, then the floor, then the shade and the paler patch within it.
    const w = 22 + 46 * r;
    const ground = style.ground!.colors[0];
    fillOval(surface, shade(ground, 0.14), 0, 13 - 0.05 * w, 1.06 * w, 0.22 * w);
    fillOval(surface, shade(ground, -0.14), 0, 13, w, 0.2 * w);
    fillOval(surface, shade(ground, -0.2), -0.08 * w, 13 - 0.03 * w, 0.78 * w, 0.13 * w);
    fillOval(surface, shade(ground, -0.08), 0.2 * w, 13 + 0.07 * w, 0.5 * w, 0.06 * w);
  },
  cracks(surface, { r, seed }, { style }) {
    surface.strokeStyle = rgba(shade(style.ground!.colors[1], -0.25), 0.6);
    surface.lineWidth = 3;
    surface.translate(0, 12 + 20 * r);
    zigzag(surface, 4, 58, 14, seed);
    surface.lineWidth = 2;
    surface.beginPath();
    surface.moveTo(-4, 0);
    surface.lineTo(6, 10);
    surface.lineTo(3, 17);
    surface.stroke();
    // Undoes the shift above, so the origin is on the ground line again.
    surface.translate(0, -12 - 20 * r);
  },
  icepatch(surface, { r, seed }, { t }) {
    const w = 30 + 40 * r;
    fillOval(surface, '#8fb4d6', 0, 5, 1.05 * w, 0.16 * w);
    fillOval(surface, '#cfe8f6', 0, 4, w, 0.13 * w);
    fillOval(surface, '#f3fbff', -0.3 * w, 2.6, 0.42 * w, 0.045 * w);
    sparkle(surface, '#ffffff', 0.3 * w, -1, 4 + 7 * twinkle(t, seed));
    // Another phase than the first star, so the two don't flash together.
    sparkle(surface, '#a6ecf4', -0.55 * w, 2, 5 * twinkle(t, seed + 2));
  },
  lavacrack(surface, { seed }, { t }) {
    // Swings between 0 and 0.8, so the glow goes out entirely for a moment in each round.
    surface.strokeStyle = rgba('#ff9a4d', 0.4 + 0.4 * Math.sin(2 * t + seed));
    surface.lineWidth = 3;
    surface.translate(0, 12);
    zigzag(surface, 5, 46, 12, seed);
    surface.translate(0, -12);
  },
  ripples(surface, { r, scale }, { style }) {
    surface.strokeStyle = rgba(shade(style.ground!.colors[1], -0.06), 0.6);
    surface.lineWidth = 2.4;
    surface.beginPath();
    for (let line = 0; line < 3; line += 1) {
      // Each line is shorter than the one above it, 24, 19 and 14 before scaling, and lies 6
      // further right and 7 lower.
      const half = (24 - 5 * line) * scale;
      surface.moveTo(-half + 6 * line, 9 + 7 * line + 5 * r);
      surface.quadraticCurveTo(6 * line, 4 + 7 * line + 5 * r, half + 6 * line, 9 + 7 * line + 5 * r);
    }
    surface.stroke();
  },
  pebbles(surface, { r, scale, seed }, { style }) {
    const colour = style.ground!.colors[1];
    for (let stone = 0; stone < 3; stone += 1) {
      const x = (hash(seed + stone) - 0.5) * 34;
      // The second stone has 0.8 of the first one's radius, the third 0.6.
      const radius = (1.6 + 2.2 * r) * scale * (1 - 0.2 * stone);
      fillOval(surface, shade(colour, -0.2), x, 4 + 4 * stone, radius * 1.3, radius * 0.8);
      fillOval(surface, shade(colour, 0.1), x - 0.3 * radius, 3.6 + 4 * stone, radius * 0.8, radius * 0.45);
    }
  },
  duststreak(surface, { r, scale }) {
    surface.strokeStyle = rgba('#b9806a', 0.32);
    surface.lineWidth = 4 * scale;
    surface.beginPath();
    surface.moveTo(-44, 10 + 8 * r);
    surface.bezierCurveTo(-12, 2 + 8 * r, 14, 18 + 8 * r, 48, 8 + 8 * r);
    surface.stroke();
  },
  saltdot: (surface, { scale }) => {
    fillOval(surface, '#cdd9e6', 0, 7, 11 * scale, 3.4 * scale);
    fillOval(surface, '#f8fcff', -1, 6, 10 * scale, 2.8 * scale);
  },
};

/**
 * These stand straight even on a slope: they are moved to the ground but not turned.
 */
const upright: Partial<Record<DecorKind, Look>> = {
  rocks(surface, thing, { t }) {
    // The time at which the rock is back, on the same clock as t. Until then neither it nor its
    // companions are drawn.
    if (thing.hidden && thing.hidden > t) return;
    const colour = thing.color ?? '#888888';
    const radius = rockRadius(thing);
    // Stones rarely lie alone.
    if (thing.seed > 35) {
      surface.translate(-1.25 * radius, 1);
      paintRock(surface, shade(colour, 0.05), 0.46 * radius, thing.seed + 1);
      surface.translate(1.25 * radius, -1);
    }
    paintRock(surface, colour, radius, thing.seed);
    // Seeds spread evenly up to 100, so about 35 rocks in 100 lie alone, 25 have the small stone
    // on the left, and 40 have this one on the right as well.
    if (thing.seed < 60) return;
    surface.translate(1.2 * radius, 3);
    paintRock(surface, shade(colour, -0.05), 0.34 * radius, thing.seed + 2);
    surface.translate(-1.2 * radius, -3);
  },
  // Lies 4 to 22 below the ground line, by its seed: with 40 it is 8, as 40 % 18 leaves 4.
  glitter: (surface, { scale, seed }, { t }) => sparkle(surface, '#fff6da', 0, 4 + (seed % 18), 9 * scale * twinkle(t, seed)),
  coral(surface, { r, scale, seed }, { t }) {
    // A seed of 42.7 gives 42, and 42 % 5 is 2: the third colour.
    const colour = coralColours[Math.floor(seed) % 5]!;
    const high = (24 + 34 * r) * scale;
    const sway = 1.6 * Math.sin(0.9 * t + seed);
    surface.lineCap = 'round';
    surface.lineJoin = 'round';
    // Drawn twice: dark and a little to the right, then 1.6 thinner in its own colour on top,
    // which leaves a dark edge. Only the tips have the sway; the foot stays where it is.
    for (const [tone, dx, thinner] of [[shade(colour, -0.14), 1.2, 0], [colour, 0, 1.6]] as const) {
      surface.strokeStyle = tone;
      surface.lineWidth = 6 * scale - thinner;
      surface.beginPath();
      surface.moveTo(dx, 5);
      surface.quadraticCurveTo(dx, -0.5 * high, sway + dx, -high);
      surface.moveTo(dx, -0.3 * high);
      surface.quadraticCurveTo(-0.34 * high, -0.38 * high, sway - 0.36 * high + dx, -0.78 * high);
      surface.moveTo(dx, -0.42 * high);
      surface.quadraticCurveTo(0.32 * high, -0.5 * high, sway + 0.34 * high + dx, -0.9 * high);
      surface.stroke();
    }
    surface.fillStyle = shade(colour, 0.22);
    surface.beginPath();
    // These pairs repeat where the three branches end, so that the dots ride on the swaying tips.
    // A branch that is changed above needs its pair changed too.
    for (const [x, y] of [[0, -1], [-0.36, -0.78], [0.34, -0.9]] as const) oval(surface, sway + x * high, y * high, 4.4 * scale);
    surface.fill();
  },
  shells(surface, { r, scale }) {
    surface.rotate(0.5 * (r - 0.5));
    fillDome(surface, '#d8bfa2', 1, 4, 9 * scale, 9 * scale);
    fillDome(surface, '#f6e6d3', 0, 3.4, 9 * scale, 9 * scale);
    surface.strokeStyle = '#dcb79c';
    surface.lineWidth = 1.3;
    surface.beginPath();
    // Five ribs spread from one point at the foot, 0.55 radians apart, so the outer ones lean 1.1
    // to each side.
    for (let rib = -2; rib <= 2; rib += 1) {
      surface.moveTo(0, 3);
      surface.lineTo(Math.sin(0.55 * rib) * 8 * scale, 3.4 - Math.cos(0.55 * rib) * 8 * scale);
    }
    surface.stroke();
  },
  snowmound(surface, { r, scale }) {
    const w = (26 + 30 * r) * scale;
    fillDome(surface, '#c3d6e6', 0.08 * w, 4, w, 0.42 * w);
    fillDome(surface, '#ffffff', -0.06 * w, 4, 0.9 * w, 0.4 * w);
    fillOval(surface, '#e4eef5', 0.24 * w, 4 - 0.12 * w, 0.34 * w, 0.07 * w, 0.4);
  },
  iceblock(surface, { r, scale }) {
    const [w, h] = [(20 + 18 * r) * scale, (20 + 16 * r) * scale];
    fillOval(surface, rgba('#5d86a6', 0.2), 0.2 * w, 4, 1.2 * w, 4);
    fillFaces(surface, 4, [
      ['#cfe3ee', [[-w, 3], [-0.8 * w, -h], [0.7 * w, -0.86 * h], [w, 3]]],
      ['#a9cbe0', [[0.28 * w, 3], [0.2 * w, -0.62 * h], [0.72 * w, -0.84 * h], [w, 3]]],
      ['#ffffff', [[-0.8 * w, -h], [0.7 * w, -0.86 * h], [0.22 * w, -0.6 * h], [-0.84 * w, -0.72 * h]]],
    ]);
  },
  shrub(surface, { scale, seed }, { t }) {
    surface.lineCap = 'round';
    surface.lineWidth = 2.6;
    // The four dark stems come first, and the three light ones fill the gaps in front of them.
    for (const [tone, stems] of [['#7d8a55', [-3, -1, 1, 3]], ['#9aa565', [-2, 0, 2]]] as const) {
      surface.strokeStyle = tone;
      surface.beginPath();
      for (const stem of stems) {
        const sway = 1.5 * Math.sin(1.6 * t + seed + stem);
        surface.moveTo(stem, 3);
        // Outer stems lean further and end lower: at scale 1, stem 3 ends about 19 to the side and
        // 20 up, where one in the middle would reach 27.
        surface.quadraticCurveTo(2.4 * stem * scale, -9 * scale, (6.4 * stem + sway) * scale, (-27 + 2.4 * Math.abs(stem)) * scale);
      }
      surface.stroke();
    }
    surface.fillStyle = '#d9714f';
    surface.beginPath();
    for (const [x, y] of [[-12, -20], [2, -25], [13, -18]] as const) oval(surface, x * scale, y * scale, 2.8 * scale);
    surface.fill();
  },
  frost(surface, { r, scale }, { t }) {
    surface.translate(0, 5 + 16 * r);
    // Pressed flatter than it is wide, so the star seems to lie on the ground.
    surface.scale(0.8 * scale, 0.5 * scale);
    surface.fillStyle = rgba('#ffffff', 0.7 + 0.3 * Math.sin(t + 9 * r));
    starPath(surface, 6, 3);
    surface.fill();
  },
  saltspot(surface, _, { t, on }) {
    // Nothing has been stirred as long as salt is unset. At 1 the glow has risen from 0.6 to 0.9
    // and the stars are larger.
    const grown = on.salt ?? 0;
    glow(surface, '#f4fbff', 0.6 + 0.3 * grown, 0, -6, 140);
    fillDome(surface, '#b9d3ea', 3, 7, 75, 29);
    fillDome(surface, '#ffffff', 0, 6, 70, 26);
    fillDome(surface, '#e3eef8', 26, 6, 40, 15);
    // The stars follow an arch over the dome: the outer two sit about 9 above the ground line, the
    // middle two about 20.
    for (let star = 0; star < 6; star += 1) sparkle(surface, star % 2 ? '#bfe7ff' : '#ffffff', -56 + 22 * star, -4 - 16 * Math.sin(((star + 0.7) / 6.4) * Math.PI), (6 + 3 * twinkle(t, 2 * star)) * (1 + 0.4 * grown) + 3 * grown);
  },
  nugget(surface, { r, scale, seed, spark = 0 }, { t }) {
    const w = (13 + 12 * r) * scale;
    fillOval(surface, rgba('#2c3038', 0.24), 0.2 * w, 4, 1.2 * w, 0.2 * w);
    fillFaces(surface, 3, [
      ['#8f959f', [[-w, 3], [-0.7 * w, -0.8 * w], [0.1 * w, -1.1 * w], [0.85 * w, -0.6 * w], [w, 3]]],
      ['#b9bec6', [[-w, 3], [-0.7 * w, -0.8 * w], [0.1 * w, -1.1 * w], [0.24 * w, -0.3 * w], [0, 3]]],
      ['#e6eaef', [[-0.7 * w, -0.8 * w], [0.1 * w, -1.1 * w], [-0.05 * w, -0.55 * w]]],
    ]);
    // Any spark above 0 turns the star yellow, and a spark of 1 makes it 16 larger. The value is
    // only read here.
    sparkle(surface, spark ? '#fff2a6' : '#ffffff', -0.3 * w, -0.74 * w, 4 + 4 * twinkle(t, seed) + 16 * spark);
  },
};

/** A stream of lava in the ground, as long as it is wide in sight. */
function paintFlow(surface: Surface, thing: Decoration, { t, groundY }: Scenery) {
  // Built once from eleven points, 16 apart, from 80 left of its place to 80 right, each a little
  // under the ground there. It is kept with the thing, so later frames only stroke it.
  thing.flow ??= channel(Array.from({ length: 11 }, (_, index) => {
    const x = thing.x + 16 * index - 80;
    return [x, groundY(x) + 8 + 3 * Math.sin(index)] as const;
  }));
  const pulse = 0.6 + 0.3 * Math.sin(1.6 * t + thing.seed);
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  // Widest first: the dark bed, the glowing stream, then the bright core. In another order the
  // wide strokes would cover the narrow ones.
  for (const [colour, width, opacity] of [['#3a201c', 15, 0.5], ['#ff8f43', 9, pulse], ['#ffd27a', 3, pulse]] as const) {
    surface.strokeStyle = rgba(colour, opacity);
    surface.lineWidth = width;
    surface.stroke(thing.flow.path);
  }
}

/** Kelp that sways close to the child's eyes, before everyone else. */
export function paintForegroundKelp(surface: Surface, { decor, t }: Scenery, from: number, to: number) {
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  for (const { k, x: place, r, seed } of decor) {
    // Spread wider than the ground behind it: 160 becomes 0, and 1000 becomes 1050. The bounds
    // from and to are compared with this value, so they must be in the same units.
    const x = 1.25 * place - 200;
    if (k !== 'kelpfg' || x < from - 50 || x > to + 50) continue;
    const high = 160 + 160 * r;
    // The sway grows with the height of the joint: none at the root, up to 17.6 at the eighth.
    const at = (j: number) => x + 2.2 * j * Math.sin(1.1 * t + seed + 0.5 * j);
    surface.strokeStyle = '#3e7a66';
    surface.lineWidth = 12;
    surface.beginPath();
    for (let j = 0; j <= 8; j += 1) surface.lineTo(at(j), 640 - (high * j) / 8);
    surface.stroke();
    surface.fillStyle = '#4d8f77';
    surface.beginPath();
    // Leaves begin at the second joint and change sides: even ones on the left, odd ones on the
    // right. They use the same function as the stem, so they stay on it.
    for (let j = 2; j <= 8; j += 1) {
      const side = j % 2 ? 1 : -1;
      oval(surface, at(j) + 17 * side, 634 - (high * j) / 8, 19, 7, side * (-0.55 + 0.1 * Math.sin(1.1 * t + j)));
    }
    surface.fill();
  }
}

/**
 * Draws what lies between from and to, with 120 to spare on both sides for things that reach in
 * from outside. As the list is in order of x, the first thing too far right ends the work; an
 * unsorted list would lose things here.
 */
export function paintDecor(surface: Surface, scenery: Scenery, from: number, to: number) {
  for (const thing of scenery.decor) {
    if (thing.x < from - 120) continue;
    if (thing.x > to + 120) return;
    // Its path already holds places on the strip, so it is drawn before the origin moves; after
    // that it would be shifted twice.
    if (thing.k === 'lavaflow') {
      paintFlow(surface, thing, scenery);
      continue;
    }
    const look = flat[thing.k] ?? upright[thing.k];
    // Some kinds have no look here, such as kelpfg, which paintForegroundKelp draws.
    if (!look) continue;
    // Looks may turn, stretch and restyle the surface as they please: restore takes it all back
    // before the next thing.
    surface.save();
    surface.translate(thing.x, scenery.groundY(thing.x));
    if (flat[thing.k]) surface.rotate(scenery.slope(thing.x));
    surface.lineCap = 'round';
    surface.lineJoin = 'round';
    look(surface, thing, scenery);
    surface.restore();
  }
}
