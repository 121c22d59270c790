/** Eight pegs and a few gears that fit on all of them. Once they reach the last one, a curtain rises. */
import { draw, type Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import { drawLight } from '../drawings/light';
import { drawBelt, drawRope } from '../drawings/lines';
import { drawMouse, type Mouse } from '../drawings/mice';
import { tones, type Tone } from '../drawings/tones';
import { garland } from '../drawings/walls';
import { disc, drawGear, drawPulley, plate } from '../drawings/wheels';
import { LOWER, type Grip, type Handle, type Machine, type Room } from '../machine';
import { belted, meshed, type Joint, type Shaft } from '../rules/works';

/**
 * Lets gears be carried between pegs and works out anew which of them drive each other. Every peg
 * has a shaft of its own, and a gear merely borrows the one on which it sits; touch joins the
 * shafts of neighbouring gears whenever one is lifted or set down. Turning enters by a belt at one
 * peg, and update watches the shaft at another to raise the curtain. Draw reads that height, and
 * also puts each seated gear's at back on its peg, where its handle looks for it.
 */
const apart = 112;
/**
 * Gears reach 7 for each tooth, so two with 8 teeth meet at 56 + 56 = 112, the distance between
 * pegs. One number can't change without the other.
 */
const teeth = 8;
/**
 * Two rows of four, numbered from the left: peg 3 is at 418, 652 and peg 4 at 82, 764, at opposite
 * corners.
 */
const pegs = [0, 1, 2, 3, 4, 5, 6, 7].map((peg) => ({ x: 82 + apart * (peg % 4), y: 652 + apart * Math.floor(peg / 4) }));
/** The mouse turns this one; and this one lifts the curtain. */
const first = 3;
const last = 4;

interface Gear {
  shaft: Shaft;
  tone: Tone;
  /** Where it sits, unless a hand has it. */
  peg: number | undefined;
  /** On its way it is drawn here. */
  at: Point;
}

const dancers: readonly Mouse[] = [{ fur: 'grey', scarf: 'rose' }, { fur: 'white', scarf: 'honey' }, { fur: 'brown', scarf: 'teal' }];
const stage = { left: 122, right: 452, top: 842, bottom: LOWER - 12 };
const middle = (stage.left + stage.right) / 2;
/** What the mice dance to; the gear strikes a note with each tooth. */
const tune = [0, 2, 4, 2, 5, 4, 2, 0, 1, 3, 4, 3, 2, 1, 0, 0];

export function createGearWall(room: Room, source: Shaft): Machine {
  const { works } = room;
  const shafts = pegs.map(({ x, y }) => works.shaft(x, y, { heavy: 0.7, rubs: 0.25 }));
  // The two fixed gears have to stay at the front, because the handles tell them by index. From
  // peg 3 to peg 4 it takes three gears between, exactly as many as are loose; at the start,
  // moving the one on peg 7 to peg 0 closes the chain.
  const gears = ([[first, 'honey'], [last, 'rose'], [2, 'teal'], [7, 'leaf'], [1, 'violet']] as const).map(([peg, tone]): Gear => ({ shaft: shafts[peg]!, tone, peg, at: { ...pegs[peg]! } }));
  works.join(belted(source, 18, shafts[first]!, 18));
  let touching: Joint[] = [];
  /** From 0 to 1: how far the curtain is up. */
  let open = 0;
  let struck = 0;
  const stars = dancers.map((_, place) => room.friend({ name: 'A dancing mouse', x: middle + (place - 1) * 84, y: stage.bottom - 44, r: 42, voice: 'squeak', note: 3 * place }));

  /** Gears side by side turn each other. */
  function touch() {
    // Old joints go first, otherwise shafts would stay coupled after their gear has left.
    works.part(...touching);
    // A carried gear adds undefined to the set, which matches no peg.
    const taken = new Set(gears.map(({ peg }) => peg));
    touching = pegs.flatMap((_, peg) =>
      [peg % 4 < 3 ? peg + 1 : -1, peg < 4 ? peg + 4 : -1].filter((other) => taken.has(peg) && taken.has(other)).map((other) => meshed(shafts[peg]!, teeth, shafts[other]!, teeth)),
    );
    works.join(...touching);
  }
  touch();

  const free = (peg: number) => !gears.some((gear) => gear.peg === peg);
  // Five gears on eight pegs leave at least three free, so there is a first entry. The peg that a
  // gear has just left counts as free as well.
  const nearest = ({ x, y }: Point) => pegs.map((peg, place) => ({ place, far: Math.hypot(peg.x - x, peg.y - y) })).filter(({ place }) => free(place)).sort((a, b) => a.far - b.far)[0]!.place;

  function carry(gear: Gear): Grip {
    // Must come before touch, which would otherwise still count the gear as seated.
    gear.peg = undefined;
    touch();
    room.hear('release', gear.at.x);
    return {
      move(to) {
        // The point is replaced and never changed in place: draw lets at refer to the entry in
        // pegs itself, and writing into it would move the peg.
        gear.at = to;
      },
      end(at) {
        const peg = nearest(at);
        // The shaft changes along with the peg, so the gear takes on the turning of its new place,
        // and touch then joins it there.
        Object.assign(gear, { peg, shaft: shafts[peg] });
        touch();
        room.hear('clack', pegs[peg]!.x);
        room.burst(pegs[peg]!.x, pegs[peg]!.y, 'star', 5);
      },
    };
  }

  const handles = gears.map((gear, index): Handle => {
    // Made afresh for each touch, since a loose gear may sit on another shaft by then.
    const wheel = () => room.wheel(gear.shaft, { name: '', r: 50, flick: 5, teeth });
    return {
      get name() {
        return index < 2 ? ['The gear that the mouse turns', 'The gear that lifts the curtain'][index]! : `A loose gear, ${Math.abs(gear.shaft.speed) > 0.1 ? 'turning' : 'at rest'}`;
      },
      get x() {
        return gear.at.x;
      },
      get y() {
        return gear.at.y;
      },
      r: 52,
      tap: (at) => wheel().tap!(at),
      // A slide turns the two fixed gears but picks up a loose one; a tap treats all of them as
      // wheels.
      grab: (at) => (index < 2 ? wheel().grab!(at) : carry(gear)),
    };
  });

  function drawCurtain(surface: Surface) {
    const { left, right, top, bottom } = stage;
    const [light, main, dark, deep] = tones.rose;
    // Open at 0 puts the hem on the stage floor at 1022. At 1 it is at 868, so a strip of 26 still
    // hangs from the top.
    const hem = bottom - (bottom - top - 26) * open;
    surface.fillStyle = main;
    surface.fillRect(left + 8, top, right - left - 16, hem - top);
    surface.fillStyle = dark;
    for (let x = left + 22; x < right - 20; x += 34) surface.fillRect(x, top, 15, hem - top);
    surface.fillStyle = light;
    surface.fillRect(left + 8, hem - 10, right - left - 16, 5);
    surface.fillStyle = deep;
    surface.fillRect(left + 4, hem - 4, right - left - 8, 8);
    // Handed back so that the rope can end at the hem.
    return hem;
  }

  return {
    handles: [
      {
        get name() {
          return `The little theatre: ${open > 0.6 ? 'open' : 'closed'}`;
        },
        x: middle,
        y: 930,
        r: 90,
        tap() {
          for (const star of stars) star.cheer();
          room.hear('cheer', middle, { volume: 0.6 });
        },
      },
      ...stars,
      ...handles,
    ],
    wall(surface) {
      const { left, right, top, bottom } = stage;
      const [light, main, dark, deep] = tones.earth;
      draw(surface, [
        ...garland(22, 560, 300),
        plate('#2A101433', 34, 604, 444, 216, 26), plate(deep, 28, 596, 444, 216, 26), plate(dark, 28, 594, 444, 210, 26), plate(main, 34, 600, 432, 198, 22),
        ...pegs.flatMap(({ x, y }) => [disc(`${dark}66`, 46, x, y), disc(deep, 13, x + 2, y + 3), disc(light, 11, x, y)]),
        plate('#2A101433', left - 8, top - 22, right - left + 28, bottom - top + 34, 14), plate(tones.honey[3], left - 12, top - 28, right - left + 24, bottom - top + 40, 14),
        plate(tones.honey[2], left - 12, top - 28, right - left + 24, bottom - top + 32, 14), plate('#3A2A5E', left, top - 8, right - left, bottom - top + 8, 8),
        plate(tones.violet[3], left, bottom - 30, right - left, 30, 4),
        ...[0, 1, 2].map((lamp) => disc('#FFE9B033', 58, middle + (lamp - 1) * 84, bottom - 52)),
        ...Array.from({ length: 9 }, (_, bulb) => disc(tones.honey[0], 5, left + 5 + bulb * 40, top - 18)),
      ]);
    },
    update(seconds) {
      const { speed } = shafts[last]!;
      // Whichever way it turns, the rope winds up; the curtain's weight pulls it down again.
      open = Math.min(1, Math.max(0, open + (Math.abs(speed) > 0.2 ? Math.min(0.35, 0.12 * Math.abs(speed)) : -0.22) * seconds));
      const note = Math.floor((Math.abs(shafts[last]!.angle) * teeth) / (2 * Math.PI));
      if (note === struck) return;
      // Noted before the curtain is looked at, so teeth that pass while it is low are skipped and
      // not played later.
      struck = note;
      if (open < 0.6) return;
      room.hear('pluck', middle, { note: tune[note % tune.length]!, volume: 0.5 });
      // Eight teeth make one turn, so notes fly up once in each.
      if (note % 8 === 0) room.burst(middle, stage.top + 70, 'note', 3);
    },
    draw(surface) {
      const { speed } = shafts[last]!;
      const dances = open > 0.5 && Math.abs(speed) > 0.2;
      // Mice are drawn only when there is a gap to see them through, and before the curtain, which
      // covers what is above its hem.
      if (open > 0.02) {
        stars.forEach(({ x, joy, blinks }, place) => {
          const sway = dances ? Math.sin(room.time * 5 + place * 2) : 0;
          drawMouse(surface, x + 6 * sway, stage.bottom - 8 - 5 * Math.abs(sway), dancers[place]!, { size: 0.98, turn: 0.12 * sway, joy: Math.max(joy, dances ? 0.4 : 0), blinks, arms: dances ? [0.6 + 0.4 * sway, 0.6 - 0.4 * sway] : [0, 0] });
        });
      }
      const hem = drawCurtain(surface);
      drawRope(surface, [[pegs[last]!.x + 4, pegs[last]!.y + 18], [middle - 8, 822], [middle, 832], [middle, hem]], tones.cream[3], 4);
      drawPulley(surface, { x: middle - 2, y: 830, angle: -shafts[last]!.angle }, 11, 'iron');
      drawBelt(surface, source, 18, pegs[first]!, 18);
      const carried = gears.filter(({ peg }) => peg === undefined);
      // The peg on which it would land shines.
      for (const { at } of carried) {
        // The same search that end uses, so the light shows where the gear will land.
        const { x, y } = pegs[nearest(at)]!;
        drawLight(surface, x, y, 74, tones.honey[0], 0.9);
      }
      for (const gear of gears) {
        if (gear.peg === undefined) continue;
        // Brings a gear that was just let go onto its peg, for its handle too.
        gear.at = pegs[gear.peg]!;
        drawGear(surface, gear.shaft, teeth, gear.tone);
      }
      // Carried gears come last and pass over the seated ones. They still have the shaft of the
      // peg they left, and its angle.
      for (const { at, shaft, tone } of carried) drawGear(surface, { ...at, angle: shaft.angle }, teeth, tone);
    },
  };
}
