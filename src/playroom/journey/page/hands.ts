/** How fingers play in the garden: they carry toys, touch what stands there, or look around. Each counts by itself. */
import { clamp } from '../../../lib/clamp';
import { answerMapHands, type Deed, type Meaning } from '../../../lib/page/mapHands';
import { answerMapKeys } from '../../../lib/page/mapKeys';
import type { Landing, Point, Touch } from '../../../lib/page/touch';
import type { Spot } from '../../../lib/secondTap';
import { markTouched, type JourneyBody, type JourneyChunk, type JourneyControl } from '../rules/chunk';
import type { OpenChunks } from '../rules/neighbours';
import { isRooted } from '../things/explorer';
import { DRIVE, SWITCH, TURN } from '../things/family';
import type { FamilyName } from '../things/familyRows';
import { engine } from './engine';
import { chunks, toGarden, toScreen, view, type Touched } from './journey';

interface Parts {
  touch: Touch;
  mayPlay(): boolean;
  isAwake(chunk: JourneyChunk): boolean;
  /** The rooms that a toy can be carried into. */
  roomsAround(chunk: JourneyChunk): OpenChunks;
  /** Fingers land, and the picture changes. */
  landed(): void;
  /** A finger has changed something in a room. */
  played(chunk: JourneyChunk): void;
  tapBody(chunk: JourneyChunk, body: JourneyBody): void;
  tapControl(chunk: JourneyChunk, control: JourneyControl): void;
  touchAir(x: number, y: number): void;
  paintAt(body: JourneyBody, x: number, y: number): void;
  pan(across: number, down: number): void;
  stop(): void;
  glide(across: number, down: number): void;
}

const drags = 7.001;
/** Milliseconds after which a finger holds. */
const holdsFor = 700;
const fastest = 950;
const smallest = 48;
const largest = 150;
/** Where a quick second tap is meant, too. */
const everyTap = new Set<FamilyName>(['air', 'solid', 'block', 'float', 'vehicle', 'spring', 'music', 'basket']);
/**
 * Actions that begin otherwise, such as zip, ignore the second of two quick taps, so a double tap
 * does not open a pocket and close it again.
 */
const everyControl = /^(chime|drum|fan|pump|wheel|water|feed|bubbles|bumper|spring|tree|bell|flower|rebuild|sweep)/;
/** A finger that slides over these plays them one after another. */
const brushed = /^(chime|drum|bell|flower|bumper)/;

/**
 * Answers a radius in screen pixels. At scale 1, a radius of 10 is widened from 20 across to 48
 * and gives 24, while a radius of 100 is cut from 200 to 150 and gives 75.
 */
const reachOf = (r: number) => clamp(2 * r * view.scale, smallest, largest) / 2;

/** What lies under a finger: toys first, and the water last. */
export function find(at: Point, isAwake: Parts['isAwake'], only?: RegExp): Touched | undefined {
  // Each candidate is scored by its distance as a share of its own reach, from 0 to 1, plus a step
  // for its layer. Toys thus score 0 to 1, controls 2 to 3 and water 4 to 5, so a toy hit at its
  // edge still beats a control hit at its centre. With equal scores the one found first stays.
  let found: Touched | undefined;
  let nearest = Infinity;
  const consider = (touched: Touched, x: number, y: number, r: number, last: number) => {
    const spot = toScreen(touched.chunk.x + x, y);
    const away = Math.hypot(at.x - spot.x, at.y - spot.y) / reachOf(r);
    if (away > 1 || away + last >= nearest) return;
    nearest = away + last;
    found = touched;
  };
  for (const chunk of chunks.values()) {
    if (!isAwake(chunk)) continue;
    if (!only) for (const body of chunk.bodies) consider({ chunk, body }, body.x, body.y, body.r + 10, 0);
    for (const control of chunk.controls) {
      if (only && !only.test(control.action)) continue;
      const { action } = control;
      // Clouds and swirls move about, so their present place is read from the room and not from
      // the control.
      const [x, y] = action === 'cloud' ? [chunk.cloudX, control.y] : action === 'swirl' ? [chunk.swirl.x, chunk.swirl.y] : [control.x, control.y];
      consider({ chunk, control }, x, y, control.r, action === 'water' ? 4 : 2);
    }
  }
  return found;
}

export function jBindInput(field: HTMLElement, parts: Parts) {
  const { touch, mayPlay, isAwake, roomsAround, landed, played, tapBody, tapControl, touchAir, paintAt, pan, stop, glide } = parts;
  /** Things in hands, and how often the child has touched each control while it lay there. */
  const carried = new Set<JourneyBody>();

  function carry(touched: { chunk: JourneyChunk; body: JourneyBody }, start: Landing): Deed {
    const { body } = touched;
    // Keeps the toy under the finger as it was gripped. Landing 12 units right of its centre gives
    // a gripX of -12, so it does not jump to the fingertip.
    const grip = toGarden(start.x, start.y);
    const before = { x: body.x, y: body.y, angle: body.angle, anchored: body.anchored, chunk: touched.chunk };
    const [gripX, gripY] = [touched.chunk.x + body.x - grip.x, body.y - grip.y];
    const state = body.catalogState;
    const family = engine.explorerSpec(body.catalogId)?.family;
    let last: Spot = start;
    let [vx, vy] = [0, 0];
    body.anchored = !!body.catalogId && isRooted(body.catalogId);

    function put(at: Spot) {
      const spot = toGarden(at.x, at.y);
      // A toy's x counts from its room's left edge, its y from the garden's top. It is set for the
      // old room first; the transfer answers with the room to go on with, and the next move counts
      // from that one.
      body.x = spot.x + gripX - touched.chunk.x;
      body.y = spot.y + gripY;
      touched.chunk = engine.transferJourneyBody(roomsAround(touched.chunk), touched.chunk, body);
      markTouched(touched.chunk);
      played(touched.chunk);
    }
    return {
      move(to) {
        // Two events with the same time would divide by zero, so at least 8 ms are counted.
        const seconds = Math.max(0.008, (to.time - last.time) / 1000);
        // The new speed weighs 65 percent and the old one 35, which smooths a trembling hand: at a
        // steady 400 the speed goes from 0 to 260, then 351. Clamping before mixing keeps the
        // result within the limit.
        const faster = (speed: number, pixels: number) => 0.35 * speed + 0.65 * clamp(pixels / view.scale / seconds, -fastest, fastest);
        vx = faster(vx, to.x - last.x);
        vy = faster(vy, to.y - last.y);
        last = to;
        put(to);
        if (state) state[TURN] = clamp((to.x - start.x) / view.scale / 100, -1.2, 1.2);
        if (state && family === 'paint') {
          state[SWITCH] = 1;
          state[DRIVE] = Math.min(20, state[DRIVE] + 0.1);
          paintAt(body, touched.chunk.x + body.x, body.y);
        }
      },
      cling: put,
      drop(at) {
        // A finger that has stopped sets things down.
        const flies = at.time - last.time < 90;
        // With the last move at 1000 ms, lifting at 1060 throws the toy, and lifting at 1100
        // leaves it without speed.
        Object.assign(body, { vx: flies ? vx : 0, vy: flies ? vy : 0 });
      },
      undo() {
        const { chunk, ...place } = before;
        // The kept x counts from the first room. Once the toy has gone to another one, nothing is
        // put back and the answer is false.
        if (touched.chunk !== chunk) return false;
        Object.assign(body, place, { vx: 0, vy: 0 });
        return true;
      },
    };
  }

  /** What a slide does with a thing that stands there; most let the finger look around. */
  function slideControl({ chunk, control }: { chunk: JourneyChunk; control: JourneyControl }, start: Landing): Deed | undefined {
    const { action } = control;
    let last: Point = start;
    // Each call also moves the starting point, so a move must ask only once.
    const by = (to: Point) => {
      const way = { x: (to.x - last.x) / view.scale, y: (to.y - last.y) / view.scale };
      last = to;
      return way;
    };
    if (brushed.test(action)) {
      // Remembers the last control under the finger, so resting on a bell rings it once. Over
      // empty ground it is cleared, and coming back rings again. Within this branch the name hides
      // the outer `played`.
      let played: JourneyControl | undefined;
      const brush = (to: Point) => {
        const next = find(to, isAwake, brushed);
        if (next?.control && next.control !== played) tapControl(next.chunk, next.control);
        played = next?.control;
      };
      brush(start);
      return { move: brush };
    }
    switch (action) {
      case 'cloud':
        return {
          move(to) {
            chunk.cloudX = clamp(chunk.cloudX + by(to).x, 70, 650);
            markTouched(chunk);
            played(chunk);
          },
        };
      case 'swirl':
        return {
          move(to) {
            const { x, y } = by(to);
            chunk.swirl.x = clamp(chunk.swirl.x + x, 40, 680);
            // The swirl's y counts in the garden, so its limits start from the room's top; its x
            // counts within the room.
            chunk.swirl.y = clamp(chunk.swirl.y + y, chunk.y + 60, chunk.y + 820);
            chunk.swirl.power = Math.max(chunk.swirl.power, 0.9);
            played(chunk);
          },
        };
      case 'zip': {
        let pulled = 0;
        return {
          move(to) {
            pulled += by(to).y;
            if (Math.abs(pulled) <= 18) return;
            // A pull down asks for an open pocket, a pull up for a closed one; the tap comes only
            // if it is not so already. Steps of 7, 7 and 7 pass 18 at the third, and then the
            // count starts from 0.
            if (chunk.pocketOpen !== pulled > 0) tapControl(chunk, control);
            pulled = 0;
          },
        };
      }
      case 'fan':
      case 'wheel':
      case 'tree':
      case 'water': {
        let far = 0;
        return {
          move(to) {
            const { x, y } = by(to);
            far += Math.hypot(x, y);
            // The way counts in any direction, back and forth too. Steps of 50 and 30 make 80, so
            // one tap follows and the 10 left over are dropped.
            if (far < 70) return;
            far = 0;
            tapControl(chunk, control);
          },
        };
      }
      default:
        return undefined;
    }
  }

  const still: Deed = {};

  const hands = answerMapHands(field, {
    touch,
    holdsAfter: drags,
    drifts: 2 * drags,
    glides: () => true,
    swing: { keeps: 0, shortest: 8 },
    ground: {
      stop,
      pan: (across, down) => pan(across / view.scale, down / view.scale),
      grab(at) {
        let last = at;
        return (to) => {
          // The ground follows the finger, so the camera goes the other way: at scale 1.5, 30
          // pixels to the right pan by -20.
          pan((last.x - to.x) / view.scale, (last.y - to.y) / view.scale);
          last = to;
        };
      },
      glide: (swing) => glide((-swing.x * 1000) / view.scale, (-swing.y * 1000) / view.scale),
    },
    edge: (width, height) => ({ margin: { x: Math.min(56, width / 7), y: Math.min(56, height / 7) }, speed: { x: 340, y: 340 } }),
    changed: () => {},
    land(start): Meaning | undefined {
      if (!mayPlay()) return undefined;
      landed();
      const touched = find(start, isAwake);
      // While a toy is in hand, a slide over the ground does nothing, so the garden is not pulled
      // away under the carrying finger.
      const looks: Meaning = { slide: () => (carried.size ? still : undefined) };
      if (!touched) {
        const { x, y } = toGarden(start.x, start.y);
        return { ...looks, tap: () => touchAir(x, y) };
      }
      const { chunk, body, control } = touched;
      if (control) {
        const isMeant = !start.second || everyControl.test(control.action);
        // A cloud gathers its storm while a finger stays on it.
        const gathers = control.action === 'cloud' ? setInterval(() => tapControl(chunk, control), holdsFor) : undefined;
        // Needed both at the slide and at the end, or the timer would go on tapping the cloud.
        const settle = () => clearInterval(gathers);
        return {
          slide() {
            settle();
            return slideControl({ chunk, control }, start) ?? looks.slide!(start);
          },
          tap: () => isMeant && tapControl(chunk, control),
          end: settle,
          wobbles: { pixels: 18, milliseconds: 260 },
        };
      }
      // Another finger has it.
      if (carried.has(body)) return { slide: () => still };
      // Carrying changes the room in this object, so the tap, too, finds the room where the toy is
      // now.
      const hold = { chunk, body };
      carried.add(body);
      // Set as the finger lands, before it is known whether it taps or carries. The end must take
      // back both marks, or the toy could not be picked up again.
      body.held = true;
      const family = engine.explorerSpec(body.catalogId)?.family;
      return {
        slide: () => carry(hold, start),
        tap: () => (!start.second || !family || everyTap.has(family)) && tapBody(hold.chunk, body),
        wobbles: { pixels: 16, milliseconds: 220 },
        end() {
          carried.delete(body);
          body.held = false;
        },
      };
    },
  });

  answerMapKeys(field, window, {
    camera: { stop, pan: (across, down) => pan(across / view.scale, down / view.scale), zoomBy: () => {} },
    mayPlay,
    arrow: 70,
    zooms: { '+': 1, '-': 1 },
    wheelZooms: 0,
    line: 20,
    press: () => false,
    changed: () => {},
  });

  return hands;
}
