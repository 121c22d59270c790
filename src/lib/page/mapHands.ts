import type { Spot } from '../secondTap';
import { createRoaming, type Ground, type RoamingHabits } from './roaming';
import { away, type Landing, type Point, type Touch } from './touch';

/** What a finger does with a thing once it has gone too far for a tap. */
export interface Deed {
  move?(to: Spot): void;
  drop?(at: Spot): void;
  /** It is taken out of the hand. */
  lose?(): void;
  /** It was a tap after all, and nothing has been done. Without it, or when it answers false, the thing is dropped. */
  undo?(): boolean | void;
  /** The map moves under what hangs on the finger. */
  cling?(at: Spot): void;
}

/** What a finger means by landing where it did. */
export interface Meaning {
  /** What a slide begins; otherwise the finger looks around. */
  slide?(to: Spot): Deed | undefined;
  tap?(at: Spot): void;
  /** Small fingers slide while they tap: so short a slide is a tap all the same. */
  wobbles?: { pixels: number; milliseconds: number };
  /** The finger is gone, whatever it did. */
  end?(): void;
}

interface Habits extends RoamingHabits {
  touch: Touch;
  ground: Ground & { pan(across: number, down: number): void };
  land(start: Landing): Meaning | undefined;
  /** Beside a finger that carries something, a thumb may drift so far before it means the map. Without it, the map waits. */
  drifts?: number;
  /** In a window so wide and high: how near its edges the map comes along, and at most how many pixels a second. */
  edge?(width: number, height: number): { margin: Point; speed: Point };
  /** Where two taps mean something more: after the second one. */
  tappedTwice?(at: Spot): void;
  changed(): void;
  lifted?(): void;
}

interface Hold {
  deed: Deed;
  at: Spot;
  letGo(): void;
}

/** A finger that lay there this long while others played was a resting thumb. */
const thumbRests = 500;

/** From -1 at the near edge to 1 at the far one; 0 in between. */
const depth = (at: number, size: number, margin: number) => Math.min(1, Math.max(0, 1 - (size - at) / margin)) - Math.min(1, Math.max(0, 1 - at / margin));

/** How fingers play on a map: they tap things, take them along, or look around. Each counts by itself. */
export function answerMapHands(field: HTMLElement, { touch, ground, land, drifts = Infinity, edge, tappedTwice, changed, lifted, ...habits }: Habits) {
  const roaming = createRoaming(ground, habits);
  const holds = new Set<Hold>();
  /** Counts what fingers have done. */
  let played = 0;

  touch.follow(field, (start) => {
    const meaning = land(start);
    if (!meaning) return undefined;
    const playedBefore = played;
    let hand: ReturnType<typeof roaming.land> | undefined = roaming.land(start);
    let hold: Hold | undefined;
    let last: Spot = start;
    let farthest = 0;
    let slid = false;
    changed();

    function open() {
      if (hold) holds.delete(hold);
      const deed = hold?.deed;
      hold = undefined;
      return deed;
    }

    /** Another finger stretches the map with this one. */
    function letGo() {
      open()?.lose?.();
      hand = roaming.land(last);
    }

    function begin(to: Spot) {
      slid = true;
      played += 1;
      const deed = meaning!.slide?.(to);
      if (!deed) {
        for (const other of [...holds]) other.letGo();
        return;
      }
      hand?.lose();
      hand = undefined;
      holds.add((hold = { deed, at: to, letGo }));
    }

    return {
      move(to) {
        last = to;
        farthest = Math.max(farthest, away(start, to));
        if (!slid && farthest >= (holds.size ? drifts : habits.holdsAfter)) begin(to);
        if (hold) {
          hold.at = to;
          hold.deed.move?.(to);
        } else if (slid) hand?.move(to, to.time);
        changed();
      },
      lift(at) {
        const deed = open();
        hand?.lift(at.time);
        meaning.end?.();
        const { pixels, milliseconds } = meaning.wobbles ?? { pixels: 0, milliseconds: 0 };
        const lasted = at.time - start.time;
        const wobbled = farthest <= pixels && lasted <= milliseconds;
        const isThumb = played !== playedBefore && lasted > thumbRests;
        if (farthest < habits.holdsAfter ? !isThumb : wobbled && (!deed || (deed.undo && deed.undo() !== false))) {
          played += 1;
          meaning.tap?.(at);
          if (start.again) tappedTwice?.(at);
        } else deed?.drop?.(at);
        changed();
        lifted?.();
      },
      lose() {
        open()?.lose?.();
        hand?.lose();
        meaning.end?.();
        lifted?.();
      },
    };
  });

  return {
    /** What a finger carries comes along when it reaches the edge of the window. */
    scrollAtEdge(seconds: number) {
      for (const { deed, at } of holds) {
        if (!deed.cling || !edge) continue;
        const { innerWidth: width, innerHeight: height } = window;
        const { margin, speed } = edge(width, height);
        const across = depth(at.x, width, margin.x) * speed.x * seconds;
        const down = depth(at.y, height, margin.y) * speed.y * seconds;
        if (!across && !down) continue;
        ground.pan(across, down);
        deed.cling(at);
      }
    },
    isHeld: () => holds.size > 0 || roaming.isHeld(),
  };
}
