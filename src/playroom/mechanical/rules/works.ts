/**
 * Shafts that turn, and what joins them. Whatever hangs together turns as one: each shaft as fast as its teeth and belts make
 * it, all of them with one weight, one friction and whoever pushes anywhere. Angles grow clockwise; speeds are radians a second.
 */
import { clamp } from '../../../lib/clamp';

export interface Shaft {
  readonly x: number;
  readonly y: number;
  angle: number;
  speed: number;
  /** How hard it is to start and to stop. */
  heavy: number;
  /** What its bearings take away. */
  rubs: number;
  /** What pushes it during the next step: water, a weight, running feet. */
  push: number;
  /** The angle to which a hand turns it. */
  hand: number | undefined;
}

export interface Joint {
  from: Shaft;
  to: Shaft;
  /** Turns of `to` for one turn of `from`; negative when they turn against each other. */
  ratio: number;
  /** Where there are teeth, they must fall into each other's gaps. */
  teeth?: readonly [from: number, to: number];
}

interface Member {
  shaft: Shaft;
  ratio: number;
}
type Train = readonly Member[];

/** Any faster, and its spokes would seem to stand still. */
const fastest = 75;
/** A hand pulls as hard as this, and turns a light wheel at once. */
const strength = 420;
/** Air slows what is fast. */
const air = 0.12;

/** Two wheels with teeth that touch. */
export const meshed = (from: Shaft, teethFrom: number, to: Shaft, teethTo: number): Joint => ({ from, to, ratio: -teethFrom / teethTo, teeth: [teethFrom, teethTo] });
/** Two wheels with a belt around both. */
export const belted = (from: Shaft, radiusFrom: number, to: Shaft, radiusTo: number): Joint => ({ from, to, ratio: radiusFrom / radiusTo });

const circle = 2 * Math.PI;

/** Turns `to` by less than a tooth, so that its teeth stand in the gaps of the other's. */
function fit({ from, to, teeth }: Joint, moves: Shaft) {
  if (!teeth) return;
  const [still, own] = moves === to ? [from, teeth] : [to, [teeth[1], teeth[0]] as const];
  const towards = Math.atan2(moves.y - still.y, moves.x - still.x);
  const tooth = ((towards - still.angle) * own[0]) / circle;
  const wanted = towards + Math.PI - ((0.5 - tooth) * circle) / own[1];
  const step = circle / own[1];
  const off = (wanted - moves.angle) / step;
  moves.angle += (off - Math.round(off)) * step;
}

/** All that turns together. What can't, because it was joined twice in different ways, slips. */
function trainFrom(first: Shaft, joints: ReadonlySet<Joint>, seen: Set<Shaft>): Train {
  const train: Member[] = [{ shaft: first, ratio: 1 }];
  seen.add(first);
  for (const { shaft, ratio } of train) {
    for (const joint of joints) {
      const { from, to } = joint;
      const other = from === shaft ? to : to === shaft ? from : undefined;
      if (!other || seen.has(other)) continue;
      seen.add(other);
      fit(joint, other);
      train.push({ shaft: other, ratio: other === to ? ratio * joint.ratio : ratio / joint.ratio });
    }
  }
  return train;
}

function turn(train: Train, seconds: number) {
  let [weight, momentum, push, rubs, hands, wanted, quickest] = [0, 0, 0, 0, 0, 0, 0];
  for (const { shaft, ratio } of train) {
    weight += shaft.heavy * ratio * ratio;
    momentum += shaft.heavy * shaft.speed * ratio;
    push += shaft.push * ratio;
    rubs += shaft.rubs * Math.abs(ratio);
    quickest = Math.max(quickest, Math.abs(ratio));
    shaft.push = 0;
    if (shaft.hand === undefined) continue;
    hands += 1;
    wanted += ((shaft.hand - shaft.angle) * 16) / ratio;
  }
  let speed = (momentum + push * seconds) / weight;
  const braked = (rubs / weight) * seconds;
  speed = Math.abs(speed) <= braked ? 0 : (speed - Math.sign(speed) * braked) * Math.exp(-air * seconds);
  if (hands) {
    const pull = (strength / weight) * seconds;
    speed += clamp(wanted / hands - speed, -pull, pull);
  }
  speed = clamp(speed, -fastest / quickest, fastest / quickest);
  for (const { shaft, ratio } of train) {
    shaft.speed = speed * ratio;
    shaft.angle += shaft.speed * seconds;
  }
}

export function createWorks() {
  const shafts: Shaft[] = [];
  const joints = new Set<Joint>();
  let trains: readonly Train[] | undefined;

  function allTrains() {
    if (trains) return trains;
    const seen = new Set<Shaft>();
    return (trains = shafts.flatMap((shaft) => (seen.has(shaft) ? [] : [trainFrom(shaft, joints, seen)])));
  }

  return {
    shaft(x: number, y: number, { heavy = 1, rubs = 0.5 }: Partial<Pick<Shaft, 'heavy' | 'rubs'>> = {}): Shaft {
      const made: Shaft = { x, y, heavy, rubs, angle: 0, speed: 0, push: 0, hand: undefined };
      shafts.push(made);
      trains = undefined;
      return made;
    },
    join(...made: readonly Joint[]) {
      for (const joint of made) joints.add(joint);
      trains = undefined;
    },
    part(...parted: readonly Joint[]) {
      for (const joint of parted) joints.delete(joint);
      trains = undefined;
    },
    /** A flick of the finger: all that hangs on the shaft takes part in it. */
    shove(shaft: Shaft, change: number) {
      const train = allTrains().find((one) => one.some((member) => member.shaft === shaft))!;
      const { ratio } = train.find((member) => member.shaft === shaft)!;
      for (const member of train) member.shaft.speed += (change * member.ratio) / ratio;
    },
    step(seconds: number) {
      for (const train of allTrains()) turn(train, seconds);
    },
  };
}

export type Works = ReturnType<typeof createWorks>;
