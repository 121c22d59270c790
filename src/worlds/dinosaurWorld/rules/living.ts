/*
 * Works out how a dinosaur looks in one frame from its state, the clock and the carry. Targets for
 * turning, resting, grazing and walking are chosen first, then eased from what animal.shown kept
 * of the last frame, then joined with motions taken straight from the clock. It writes nothing but
 * animal.shown. In calm mode the easing jumps to its target and the swaying, breathing and
 * blinking stop.
 */
import { clamp } from '../../../lib/clamp';
import { gaitLength } from '../drawings/dinosaur/legs';
import type { Pose } from '../drawings/dinosaur/model';
import { wetness } from '../land/wetness';
import type { Species } from '../species';
import type { Animal } from './animal';
import type { World } from './world';

/** Animals are drawn this much larger than they count. */
const drawn = 1.15;

export interface Living {
  pose: Pose;
  x: number;
  y: number;
  size: number;
  lift: number;
  tilt: number;
  wades: boolean;
  nibbles: boolean;
}

const sideView = (direction: number) => (direction > 0 ? 0.18 : Math.PI - 0.18);

/** The shorter way round. */
function turned(from: number, to: number, part: number) {
  // Sine and cosine fold the difference into half a turn either way: from 3 to -3 is a turn of
  // about 0.28, not -6.
  const way = Math.atan2(Math.sin(to - from), Math.cos(to - from));
  return from + way * part;
}

/** Who walks looks where it goes. Who stands shows its side, by which a child knows it. */
function facing({ heading, direction, walking }: Animal) {
  const side = sideView(direction);
  if (heading === undefined || walking) return heading ?? side;
  const away = Math.atan2(Math.sin(heading - side), Math.cos(heading - side));
  // One that stands turns at most 0.5 from its side view.
  return side + clamp(away, -0.5, 0.5);
}

/** How low it holds its head while it feeds. Who eats from the trees lifts it high again to chew. */
function forage({ food, index }: Species, clock: number, calm: boolean) {
  // Heads in the trees swing between 0 and 0.84, others between 0.52 and 0.98. The index shifts
  // the rhythm, so a herd doesn't nod in step.
  if (food === 'canopy') return calm ? 0.2 : 0.42 + 0.42 * Math.sin(0.9 * clock + index);
  return calm ? 0.84 : 0.75 + 0.23 * Math.sin(1.45 * clock + index);
}

/** How a dinosaur looks at this moment. */
export function livingAnimal(world: World, animal: Animal, seconds: number, carried = false): Living {
  const { clock, calm, carry, eye } = world;
  const { spec, landing, spar, walking, feed, thirst } = animal;
  const size = animal.size * drawn;
  const sinceCall = clock - animal.called;
  const sinceLook = clock - animal.looked;
  const quiet = !carried && !walking && !landing && !spar && !animal.young && sinceCall > 1 && sinceLook > 1.2;
  const nibbles = quiet && animal.routine === 'forage';
  const foraging = nibbles ? forage(spec, clock, calm) : 0;
  const chews = clock - animal.ate < 1.35 || clock - animal.drank < 1.5;
  // One dip of the head, deepest 0.75 seconds after the bite or drink.
  const mouthful = chews ? Math.sin(Math.PI * clamp((clock - Math.max(animal.ate, animal.drank)) / 1.5, 0, 1)) : 0;
  const call = Math.max(0, 1 - sinceCall / 0.85);
  const lookUp = sinceLook < 1.2 ? 0.8 * Math.sin((Math.PI * sinceLook) / 1.2) : 0;

  const yaw = spar || (feed && !walking) ? sideView(animal.direction) : facing(animal);
  const rest = quiet && animal.routine === 'rest' && !feed && !thirst ? 1 : 0;
  const graze = Math.max(foraging, mouthful);
  const walk = walking && !calm ? 1 : 0;
  // The part of the way covered in this frame: about 0.11 at 60 frames a second. The exponent
  // keeps the easing equally fast at other rates.
  const blend = calm ? 1 : 1 - Math.exp(-7 * seconds);
  // On first sight it starts in its pose, apart from the legs, which ease into walking.
  const before = animal.shown ?? { yaw, rest, graze, walk: 0 };
  const shown = {
    yaw: turned(before.yaw, yaw, blend),
    rest: before.rest + (rest - before.rest) * blend,
    graze: before.graze + (graze - before.graze) * blend,
    walk: before.walk + (walk - before.walk) * blend,
  };
  animal.shown = shown;

  // 11 pixels on screen, but no more than 16 units of land: scale 1 gives 11, scale 0.5 would give
  // 22 and is held at 16.
  const fullLift = Math.min(16, 11 / eye.scale);
  // On dry ground the lift sinks to nothing within 0.22 seconds; in water there is none.
  const settling = landing && !landing.inWater ? Math.max(0, 1 - (clock - landing.start) / 0.22) : 0;
  const place = carried && carry ? carry : animal;
  // The phase comes from the way travelled, with one full cycle per gait length at this size, so
  // the legs keep pace with the ground at any speed.
  return {
    x: place.x,
    y: place.y,
    size,
    lift: carried ? fullLift : fullLift * settling,
    tilt: carried && carry && !calm ? carry.tilt : 0,
    wades: !carried && !!landing?.inWater && wetness(animal.x, animal.y) < 1.04,
    nibbles,
    pose: {
      ...shown,
      time: calm ? 0 : clock,
      phase: (animal.travel / (gaitLength(spec.build) * size)) * 2 * Math.PI,
      call: Math.max(call, lookUp),
      carry: carried ? 1 : 0,
      strike: spar ? Math.sin(Math.PI * clamp((clock - spar.start - 0.36) / 0.76, 0, 1)) : 0,
      breath: calm ? 0 : 0.62 * Math.sin(1.66 * clock + spec.index),
      jaw: Math.max(call * (calm ? 0.7 : 0.5 + 0.5 * Math.abs(Math.sin(10 * clock))), shown.graze * (calm ? 0.3 : 0.5 + 0.5 * Math.sin(10 * clock))),
      blink: !calm && (clock + 0.77 * spec.index) % 4.91 < 0.15,
    },
  };
}
