/** How a thing of the catalogue shows what it does: each family moves its picture in its own way. */
import { clamp } from '../../../lib/clamp';
import type { Surface } from '../../../lib/page/pathArt';
import type { JourneyBody, JourneyChunk } from '../rules/chunk';
import { explorerSpec, type ExplorerEntry } from '../things/catalogue';
import { isBlower } from '../things/families/air';
import { COUNT, DRIVE, LEVEL, PULSE, SWITCH, TURN, WALKS, WET } from '../things/family';
import type { FamilyName } from '../things/familyRows';
import { pinwheel, washTub } from '../things/named';
import { b, c, l, leaf, o, p, type Part } from './art';
import { pictureOf } from './pictures';
import { emojiSprite, glow, partsSprite } from './sprites';
import type { Theme } from './themes';

/**
 * Everything a manner may look at. `state` is the list of numbers in `body.catalogState`, read
 * with the indices from `family` such as `TURN` or `LEVEL`.
 */
interface Shown {
  surface: Surface;
  chunk: JourneyChunk;
  body: JourneyBody;
  entry: ExplorerEntry;
  state: readonly number[];
  time: number;
  /** Eased: how far it is switched on, and how much it has grown. */
  open: number;
  /**
   * Falls back to the raw level while the body has no eased value.
   */
  grown: number;
}

/**
 * How one family moves, in three optional steps around its picture. `behind` runs before the
 * surface is saved, so it must put back any move of its own or the whole thing shifts. `pose` may
 * leave the surface changed, as `drawThing` restores it after the picture.
 */
interface Manner {
  behind?(shown: Shown): void;
  /** Turns and stretches the picture. */
  pose?(shown: Shown): void;
  /**
   * Drawn over the picture once the pose is undone, so it does not turn or stretch with it.
   */
  before?(shown: Shown): void;
}

const friends = ['🐭', '🐥', '🐱', '🐸', '🦉', '🐰'] as const;
const treasures = ['🍬', '🔑', '🧦', '🍎', '🐞', '🦋'] as const;
/**
 * The height at which pictures stand, in their own units. `stretch` holds it still.
 */
const foot = 34;

/** Grows out of the ground. */
function stretch(surface: Surface, across: number, up = across) {
  // Moving to the foot and back makes y = 34 the fixed point, so a growing thing does not sink or
  // lift off.
  surface.translate(0, foot);
  surface.scale(across, up);
  surface.translate(0, -foot);
}

/** Drops below a cloud, a tap or wet clothes. */
function drops({ surface, time }: Shown, from: number, to: number, wide: number, count: number) {
  surface.strokeStyle = '#5fb3dccc';
  surface.lineWidth = 3;
  surface.lineCap = 'round';
  surface.beginPath();
  for (let i = 0; i < count; i++) {
    // Multiples of 0.618 taken modulo 1 scatter the drops over the width without any chance, so
    // each keeps its column from frame to frame.
    const x = ((i * 0.618) % 1) * wide - wide / 2;
    // Each drop falls from `from` to `to` and starts over, with its own offset so that they do not
    // fall in a row.
    const y = from + ((time * 0.9 + i * 0.37) % 1) * (to - from);
    surface.moveTo(x, y);
    surface.lineTo(x - 1.5, y + 9);
  }
  surface.stroke();
}

/** Somebody looks out as soon as it is open. */
const reveals = (inside: readonly string[]): Manner => ({
  behind({ surface, body, open, time }) {
    if (open < 0.03) return;
    surface.save();
    surface.translate(4, -8 - 36 * open + 2 * Math.sin(time * 4));
    // The id picks the guest, so the same thing hides the same one each time: with six guests, id
    // 8 gives index 2.
    emojiSprite(surface, inside[body.catalogId! % inside.length]!, 44);
    surface.restore();
  },
  pose: ({ surface, open }) => {
    surface.rotate(-0.1 * open);
    stretch(surface, 1 + 0.06 * open, 1 - 0.16 * open);
  },
});

const rolls: Manner = { pose: ({ surface, body }) => surface.rotate(body.angle) };
/**
 * Ignores the angle of the body and leans with its speed instead, up to 0.35 radians, which is
 * reached at about 233. In water it also rocks a little.
 */
const staysUpright: Manner = { pose: ({ surface, body, time }) => surface.rotate(clamp(body.vx * 0.0015, -0.35, 0.35) + (body.wet ? 0.06 * Math.sin(time * 2 + body.x) : 0)) };
const sized: Manner = { pose: ({ surface, grown }) => stretch(surface, 0.5 + 0.62 * grown) };
/**
 * The sine keeps the swing within `far` however large the turn becomes; the drive adds a quick
 * shiver.
 */
const swings = (far: number): Manner => ({ pose: ({ surface, state, time }) => surface.rotate(far * Math.sin(state[TURN]!) + 0.05 * state[DRIVE]! * Math.sin(time * 14)) });

/** Round things of one piece turn as a whole. */
const wholeWheels = new Set(['Cog', 'Yo-yo', 'Big wheel', 'Globe', 'Spool of thread']);

/**
 * The type asks for a row for every family, so a new family does not compile until it has its
 * manner here.
 */
const manners: Readonly<Record<FamilyName, Manner>> = {
  solid: rolls,
  block: rolls,
  float: staysUpright,
  vehicle: staysUpright,
  earth: sized,
  ice: sized,
  track: swings(0.45),
  hinge: reveals(friends),
  zip: reveals(treasures),
  plant: {
    pose({ surface, body, state, grown, time }) {
      stretch(surface, 0.68 + 0.42 * grown, 0.62 + 0.5 * grown);
      // A slant instead of a turn: points above and below the middle move opposite ways. The drive
      // adds a fast shake to the slow sway.
      surface.transform(1, 0, 0.03 * Math.sin(time * 1.3 + body.x) + 0.14 * state[DRIVE]! * Math.sin(time * 22), 1, 0, 0);
    },
    before({ surface, entry, grown }) {
      if (!entry.fruits || grown < 0.78) return;
      for (const [x, y] of [[-18, -12], [14, -18], [2, 4]] as const) {
        surface.save();
        surface.translate(x, y);
        emojiSprite(surface, '🍎', 17);
        surface.restore();
      }
    },
  },
  air: {
    pose({ surface, body, time }) {
      // Pinwheels and blowers stay upright here; the other things of the air lean with their
      // speed.
      if (body.catalogId === pinwheel || isBlower(body.catalogId)) return;
      surface.rotate(clamp(body.vx * 0.002, -0.5, 0.5) + 0.1 * Math.sin(time * 2 + body.x));
    },
    before({ surface, body, state, time }) {
      if (!isBlower(body.catalogId) || state[DRIVE]! < 0.1) return;
      surface.strokeStyle = '#ffffffcc';
      surface.lineWidth = 3;
      surface.beginPath();
      for (let i = 0; i < 4; i++) {
        const x = 40 + ((time * 1.6 + i * 0.29) % 1) * 120;
        const y = -24 + i * 15;
        surface.moveTo(x, y);
        surface.quadraticCurveTo(x + 12, y - 6, x + 24, y);
      }
      surface.stroke();
    },
  },
  spring: {
    pose({ surface, state, time }) {
      // A drive of 4 gives the full bounce, in which the height goes between 0.68 and 1.32 while
      // the width changes the other way.
      const bounce = (state[DRIVE]! / 4) * Math.cos(time * 24);
      stretch(surface, 1 + 0.12 * bounce, 1 - 0.32 * bounce);
    },
  },
  vessel: {
    // A tub does not tip. The other vessels tip fully with something in them and only 0.4 as far
    // when empty.
    pose: ({ surface, body, state }) => surface.rotate(body.catalogId === washTub ? 0 : 0.34 * state[TURN]! * (state[LEVEL]! > 0.01 ? 1 : 0.4)),
    before(shown) {
      const { surface, body, state } = shown;
      if (body.catalogId !== washTub && state[SWITCH] && state[LEVEL]! > 0.01) {
        surface.save();
        surface.translate(30, 0);
        drops(shown, 0, 110, 12, 9);
        surface.restore();
      }
      // How much is in it.
      surface.fillStyle = '#ffffffcc';
      surface.fillRect(-44, -16, 8, 34);
      surface.fillStyle = c.deep;
      // The bar is anchored at its lower end, y = 17: a level of 0.5 fills 16 units, from y = 1
      // down. As part of `before` the gauge stays upright while the vessel tips.
      surface.fillRect(-43, 17 - 32 * state[LEVEL]!, 6, 32 * state[LEVEL]!);
    },
  },
  basket: {
    behind({ surface, state }) {
      // Two rows of three at most; the fourth apple starts the upper row. More than six are not
      // shown.
      for (let i = 0; i < Math.min(6, state[COUNT]!); i++) {
        surface.save();
        surface.translate(-18 + (i % 3) * 18, -8 - 11 * Math.floor(i / 3));
        emojiSprite(surface, '🍎', 24);
        surface.restore();
      }
    },
    pose: staysUpright.pose,
  },
  tool: { pose: ({ surface, state, time }) => surface.rotate(state[TURN]! + 0.12 * state[DRIVE]! * Math.sin(time * 16)) },
  weather: {
    behind(shown) {
      const { surface, entry, state } = shown;
      if (!state[SWITCH]) return;
      if (entry.sun) glow(surface, 0, 0, 120, '#ffe28acc');
      else drops(shown, 24, 230, 130, 22);
    },
    pose({ surface, entry, state, time }) {
      if (entry.sun) surface.rotate(0.12 * Math.sin(time));
      else surface.translate(5 * Math.sin(time * 0.8), state[SWITCH] ? 2 * Math.sin(time * 9) : 0);
    },
  },
  machine: {
    pose({ surface, entry, state }) {
      // Where the picture has turning parts of its own, only those turn and the frame stays still.
      if (pictureFor(entry).turning) return;
      surface.rotate(wholeWheels.has(entry.name) ? state[TURN]! : 0.22 * Math.sin(state[TURN]! * 3));
    },
  },
  space: {
    // The light grows with the drive in either direction, from a radius of 60 to 92 at 4, and no
    // further.
    behind: ({ surface, state }) => glow(surface, 0, 0, 60 + 8 * Math.min(4, Math.abs(state[DRIVE]!)), '#fff2b866'),
    pose({ surface, state, time }) {
      surface.translate(0, 4 * Math.sin(time * 1.1));
      surface.rotate(state[TURN]!);
    },
  },
  animal: {
    pose({ surface, state, time, body }) {
      if (state[WALKS]) {
        // The absolute value makes hops: the animal comes down to the ground twice in each sway.
        surface.translate(0, -11 * Math.abs(Math.sin(time * 11)));
        surface.rotate(0.08 * Math.sin(time * 11));
      } else stretch(surface, 1, 1 + 0.025 * Math.sin(time * 2.4 + body.x));
      // The last change to the pose, so it mirrors the picture itself and leaves hop and sway as
      // they are.
      if (state[SWITCH]) surface.scale(-1, 1);
    },
  },
  cloth: {
    pose({ surface, body, time, chunk }) {
      if (!body.anchored) surface.rotate(clamp(body.vx * 0.002, -0.5, 0.5));
      // Wind makes the waving stronger, from 0.08 up to 0.38 at a wind of 150, whichever way it
      // blows.
      surface.transform(1, 0, (0.08 + Math.min(0.3, Math.abs(chunk.wind) / 500)) * Math.sin(time * 2.2 + body.x), 1, 0, 0);
    },
    before(shown) {
      const wet = shown.state[WET]!;
      // Rounded up, so a thing just past 0.05 already drips: 0.5 gives four drops.
      if (wet > 0.05) drops(shown, 26, 90, 44, Math.ceil(7 * wet));
    },
  },
  paint: { pose: ({ surface, body }) => surface.rotate(body.held ? 0.3 : 0) },
  magnet: {
    behind({ surface, state, time }) {
      if (!state[SWITCH]) return;
      // A negative turn pushes, and its rings spread from 45 to 140; otherwise they close in from
      // 140 to 45.
      const pushes = state[TURN]! < 0;
      surface.lineWidth = 4;
      surface.strokeStyle = pushes ? '#5b8fd688' : '#e4604e88';
      for (let i = 0; i < 3; i++) {
        const part = (time * 0.7 + i / 3) % 1;
        surface.beginPath();
        surface.arc(0, 0, 45 + 95 * (pushes ? part : 1 - part), 0, 7);
        surface.stroke();
      }
    },
  },
  music: { pose: ({ surface, state, time }) => surface.rotate(0.2 * state[PULSE]! * Math.sin(time * 30)) },
  light: {
    behind: ({ surface, open }) => void (open > 0.03 && glow(surface, 0, 0, 130 * open, '#ffe9a0ee')),
    pose: swings(0.4).pose,
  },
  kitchen: {
    pose: swings(0.35).pose,
    before({ surface, open, time }) {
      if (open < 0.1) return;
      surface.strokeStyle = '#ffffffb0';
      surface.lineWidth = 5;
      surface.beginPath();
      for (const x of [-12, 2, 15]) {
        const sway = 5 * Math.sin(time * 3 + x);
        surface.moveTo(x, -34);
        surface.quadraticCurveTo(x + sway, -46, x - sway, -34 - 26 * open);
      }
      surface.stroke();
    },
  },
};

/**
 * Kept by number, because a picture may be asked for twice in one drawing: by `drawThing` and by
 * the pose of a machine.
 */
const pictures = new Map<number, ReturnType<typeof pictureOf>>();
function pictureFor(entry: ExplorerEntry) {
  const known = pictures.get(entry.number) ?? pictureOf(entry);
  pictures.set(entry.number, known);
  return known;
}

/** Whatever stays where it is put needs something to stand on: a bit of garden in the air. */
const islet = ({ grass, soil }: Theme): Part[] => [
  p(soil, 'M-46 4Q-30 26-8 22Q6 32 20 20Q38 20 46 4Z'), p('#ffffff22', 'M-44 5Q-30 22-12 18Q-24 12-24 5Z'), b(grass, -50, -4, 100, 11, 6),
  leaf(grass, -42, -2, -48, -14), leaf(grass, -36, -2, -34, -16), leaf(grass, 40, -2, 47, -13), o(c.white, 33, -7, 3), o(c.sun, 33, -7, 1.5), l(soil, 2, 'M-14 21V32M12 24V36'),
];
const floats = new Set<FamilyName>(['weather', 'space', 'air', 'cloth']);
/** What rolls must touch the ground with its rim; everything else may be larger than its bones. */
const sizes: Partial<Readonly<Record<FamilyName, number>>> = { solid: 1.04, block: 1.04, weather: 1.8, plant: 1.6, animal: 1.5 };

/**
 * Expects the origin at the middle of the body and leaves the surface moved and scaled, so the
 * caller has to save and restore around it. The body must have a known `catalogId` and its
 * `catalogState`.
 */
export function drawThing(surface: Surface, chunk: JourneyChunk, body: JourneyBody, time: number, theme: Theme) {
  const entry = explorerSpec(body.catalogId)!;
  const state = body.catalogState!;
  const { behind, pose, before } = manners[entry.family];
  const picture = pictureFor(entry);
  const shown: Shown = { surface, chunk, body, entry, state, time, open: body.visualOpen ?? state[SWITCH], grown: body.visualGrowth ?? state[LEVEL] };
  // A radius of 36 counts as full size: an unanchored body of 18 whose family has no entry in
  // `sizes` gets 1.25 times 0.5, that is 0.625.
  const size = (sizes[entry.family] ?? (body.anchored ? 1.4 : 1.25)) * (body.r / 36);
  // Together with the move back by 36, this lays y = 36 of the picture on the lower edge of the
  // body at any size, so that larger pictures grow upwards.
  surface.translate(0, body.r);
  surface.scale(size, size);
  surface.translate(0, -36);
  if (body.anchored && !floats.has(entry.family)) {
    surface.translate(0, foot + 2);
    // The key names the grass alone, so two themes with the same grass need the same soil as well.
    partsSprite(surface, `islet${theme.grass}`, islet(theme), 54);
    surface.translate(0, -foot - 2);
  }
  behind?.(shown);
  surface.save();
  const pulse = state[PULSE];
  // Before the pose, so the squash is always upright on the screen even when the picture is
  // turned.
  if (pulse > 0.02) stretch(surface, 1 + 0.1 * pulse, 1 - 0.12 * pulse);
  pose?.(shown);
  partsSprite(surface, `thing${entry.number}`, picture.still);
  picture.turning?.forEach(({ x, y, rate, parts }, index) => {
    surface.save();
    surface.translate(x, y);
    // Each part turns about its own `x`, `y`; `rate` sets how fast against the shared turn, and a
    // negative one turns it backwards.
    surface.rotate(state[TURN] * rate);
    partsSprite(surface, `thing${entry.number}:${index}`, parts);
    surface.restore();
  });
  surface.restore();
  before?.(shown);
}
