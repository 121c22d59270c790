/** The night in which the islands float: a child swipes through it and taps where it wants to go. */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { clamp } from '../../../lib/clamp';
import { createCamera } from '../../../lib/page/camera';
import { blankImage } from '../../../lib/page/images';
import { answerMapHands } from '../../../lib/page/mapHands';
import { draw, oval, place, type Piece } from '../../../lib/page/pathArt';
import { away, type Point, type Touch } from '../../../lib/page/touch';
import { inks } from '../../../pictures/palette';
import { islandGround, islandRock, paintSky, paintStars } from '../drawings/backdrop';
import { disc, glow, stroke } from '../drawings/light';
import { drawLightPlant } from '../drawings/lightPlant';
import { createSparks } from '../drawings/sparks';
import { drawSmall, type Pose } from '../friends/friend';
import { FRIENDS } from '../friends/friends';
import { ISLANDS, placeOf, said, type Language } from '../land/islands';
import type { Memory } from '../rules/memory';

interface Parts {
  field: HTMLCanvasElement;
  touch: Touch;
  memory: Memory;
  language: Language;
  calm: boolean;
  begin(): void;
  open(island: GlowIsland): void;
  /** The sky was touched: how high, from 0 to 1. */
  ring(high: number): void;
}

const { honey, rose, violet, leaf, cream, peach, sky, earth } = inks;
/**
 * One record per island, shared by drawing, tapping and hopping; hop and hopsIn change as time
 * passes. The random start keeps the friends from leaping all at once.
 */
const all = Object.values(ISLANDS).map((island) => ({ island, at: placeOf(island.key), hop: 0, hopsIn: 0.6 + Math.random() * 5 }));
const edges = {
  left: Math.min(...all.map(({ at }) => at.x)), right: Math.max(...all.map(({ at }) => at.x)),
  top: Math.min(...all.map(({ at }) => at.y)), bottom: Math.max(...all.map(({ at }) => at.y)),
};
/**
 * The rectangle around an island's place that takes a tap, in world units: 236 wide and 188 high,
 * reaching a little further up than down.
 */
const reach = { across: 118, up: 96, down: 92 };
/**
 * The picture of an island in world units. Its own origin lies 124 from the left and 128 from the
 * top, so paintIsland and drawIsland have to use the same numbers.
 */
const box = { left: 124, top: 128, width: 248, height: 262 };
/**
 * Seconds that a dive takes.
 */
const dives = 0.5;
/** So much of the world shows both rows. */
const allRows = 640;
/** Of the upper row. */
const namesEnd = 362;

/** One thing on each island that tells it from the others. */
const landmarks: Readonly<Record<GlowIsland, readonly Piece[]>> = {
  moon: [[honey[0], 'M-34 -104A40 40 0 1 0 2 -46A35 35 0 0 1 -34 -104Z'], [honey[1], 'M-34 -104A35 35 0 0 0 2 -46A35 35 0 1 1 -34 -104Z']],
  ribbon: [[earth[2], 'M-62 2V-84', 6], [rose[2], 'M-62 -86Q-36 -98 -14 -80Q-34 -70 -14 -56Q-40 -60 -62 -46Z'], [peach[2], oval(-84, -24, 17) + oval(76, -18, 15)], [earth[3], 'M-84 -8V2M76 -4V4', 5]],
  frog: [[ '#5FA8C4', oval(4, -2, 72, 11)], [leaf[1], `${oval(-44, -2, 15, 4.6)}${oval(50, 1, 13, 4)}`], [leaf[3], 'M-82 2Q-80 -26 -76 -44M-72 4Q-70 -20 -66 -32', 3.6], [earth[2], 'M-76 -52V-38M-66 -40V-28', 7]],
  pin: [[cream[1], 'M-70 2Q-64 -12 -68 -26H-48Q-52 -12 -46 2Z'], [rose[2], 'M-88 -24Q-86 -58 -58 -58T-28 -24Q-58 -16 -88 -24Z'], [cream[0], oval(-70, -40, 5) + oval(-52, -46, 4) + oval(-46, -32, 4.5)], [violet[1], 'M56 -12Q56 -34 74 -34T92 -12Q74 -8 56 -12Z'], [cream[1], 'M74 -12V2', 9]],
  comet: [[violet[2], 'M-78 2V-74H-56', 7], [honey[1], 'M-56 -74Q-44 -74 -42 -54Q-42 -44 -34 -38H-78Q-70 -44 -70 -54Q-68 -74 -56 -74Z'], [honey[3], oval(-56, -35, 5)], [sky[1], 'M58 2L62 -30L70 -40L78 2Z'], [violet[0], 'M78 2L84 -20L92 2Z']],
  shadow: [[earth[3], 'M-88 4V-78M-14 4V-78', 6], [honey[0], 'M-86 -76H-16V-22H-86Z'], [violet[3], 'M-66 -24V-38Q-64 -52 -48 -50Q-36 -52 -34 -40L-30 -28Q-36 -30 -38 -24Z'], [rose[2], 'M-88 -78H-68Q-70 -44 -88 -30ZM-14 -78H-34Q-32 -44 -14 -30Z'], [honey[2], 'M-92 -79H-10', 6]],
};
const crescent: readonly Piece[] = [[honey[0], 'M46 -190A196 196 0 1 0 198 94A168 168 0 0 1 46 -190Z'], [honey[1], 'M46 -190A168 168 0 0 0 198 94A161.4 161.4 0 0 1 46 -190Z'], ['#FBD98A', oval(-124, -26, 18) + oval(-88, 90, 24) + oval(-142, 40, 9) + oval(-92, -90, 11)]];

export function createMap({ field, touch, memory, language, calm, begin, open, ring }: Parts) {
  const surface = field.getContext('2d', { alpha: false })!;
  const sparks = createSparks();
  let size = { width: 1, height: 1, sharpness: 1 };
  let backdrop: HTMLCanvasElement | undefined;
  // Painted islands, kept because rock, landmark and name look the same in each frame. Emptied on
  // resize.
  let pictures = new Map<GlowIsland, HTMLCanvasElement>();
  let time = 0;
  /** How far the view has gone towards an island, and which one. */
  let dive: { to: Point; part: number; way: 1 | -1; then(): void } | undefined;
  let threads: readonly (readonly [Point, Point])[] = [];
  let flowers = new Map<GlowIsland, ReturnType<Memory['flowersOn']>>();

  const camera = createCamera(placeOf('pin'), {
    hold: ({ x, y, extent }) => ({
      x: clamp(x, edges.left, edges.right),
      // Where all rows fit, none is hidden by a swipe.
      y: extent > allRows ? clamp(y, 380, 388) : clamp(y, edges.top + 24, edges.bottom + 30),
    }),
    // The view comes to rest at the island nearest to where it would stop; at equal distance the
    // earlier one in the list stays.
    settles: (at) => viewOf(all.reduce((near, one) => (away(at, one.at) < away(at, near.at) ? one : near)).island.key),
    travels: 460,
    glideFades: 260,
    changed() {},
  });
  /** Where the view stands for an island: in a low window the names above it are left out. */
  function viewOf(key: GlowIsland): Point {
    const { x, y } = placeOf(key);
    const { extent } = camera.view;
    // A window that shows both rows needs no shift and centres on the island itself.
    if (extent > allRows) return { x, y };
    // Islands of the lower row get the view's upper edge at 362 or below. With an extent of 500,
    // one at y 500 is seen from max(526, 362 + 250) = 612; one at y 200 from 226.
    return { x, y: Math.max(y + 26, y > namesEnd ? namesEnd + extent / 2 : 0) };
  }
  // Works in world units, so a spot on the screen has to pass through camera.toWorld first. Where
  // two islands overlapped, the earlier one would win.
  const islandAt = (spot: Point) => all.find(({ at }) => Math.abs(spot.x - at.x) < reach.across && spot.y > at.y - reach.up && spot.y < at.y + reach.down);

  answerMapHands(field, {
    touch,
    ground: camera,
    holdsAfter: 9,
    glides: () => !calm,
    land() {
      // A finger that lands during a dive is turned away, so it can't move the view or choose
      // another island.
      if (dive) return undefined;
      begin();
      return {
        wobbles: { pixels: 20, milliseconds: 300 },
        tap(spot) {
          const world = camera.toWorld(spot);
          const island = islandAt(world);
          if (island) return open(island.island.key);
          // The top of the window gives 1 and the bottom 0. The spark goes to the world spot
          // instead, so it stays with the night as the view moves.
          ring(1 - spot.y / size.height);
          sparks.burst(world, honey[0], 12, 120);
        },
      };
    },
    changed() {},
  });

  function paintIsland(key: GlowIsland) {
    const { ground, name } = ISLANDS[key];
    // Device pixels for one world unit, so the picture is as sharp as the canvas it is drawn to at
    // the unit in force when it is painted.
    const sharp = size.sharpness / camera.unit();
    const { image, surface: painter } = blankImage(box.width, box.height, sharp);
    painter.translate(box.left, box.top);
    draw(painter, islandRock);
    draw(painter, islandGround(ground));
    draw(painter, landmarks[key]);
    painter.font = '800 17px ui-rounded, "SF Pro Rounded", system-ui, sans-serif';
    painter.textAlign = 'center';
    const words = said(name, language);
    // Half the width of the name plate: half of the words plus 11 at each end. The font has to be
    // set before, since measureText goes by it.
    const half = painter.measureText(words).width / 2 + 11;
    painter.fillStyle = `${violet[3]}B0`;
    painter.beginPath();
    painter.roundRect(-half, 103, 2 * half, 27, 13.5);
    painter.fill();
    painter.fillStyle = cream[0];
    painter.fillText(words, 0, 122);
    return image;
  }
  // Paints an island when it is first drawn and hands out the same canvas from then on, so islands
  // that stay out of sight cost nothing.
  function pictureOf(key: GlowIsland) {
    const made = pictures.get(key) ?? paintIsland(key);
    pictures.set(key, made);
    return made;
  }

  function drawIsland({ island: { key, light }, at, hop }: (typeof all)[number]) {
    // The island's x shifts the wave, so neighbours float out of step.
    const bob = calm ? 0 : Math.sin(time * 0.9 + at.x) * 5;
    surface.save();
    surface.translate(at.x, at.y + bob);
    glow(surface, 0, -26, 150, light, 0.3);
    surface.drawImage(pictureOf(key), -box.left, -box.top, box.width, box.height);
    // A flower's x runs from 0 to 1 and is spread over 172 units around the middle: 0.5 stands at
    // 0, and 1 at 86. The height after the spread replaces the stored one, as lights are smaller
    // here.
    for (const flower of flowers.get(key) ?? []) drawLightPlant(surface, (flower.x - 0.5) * 172, flower.depth * 0.25, { ...flower, height: flower.height * 0.62, grown: 0.72, rings: 0 }, time, 0);
    // While hop falls from 2 to 0 this rises and sinks twice, which makes two leaps. At 1.5 a
    // second each takes two thirds of a second.
    const high = Math.abs(Math.sin(hop * Math.PI));
    const pose: Pose = { time: time + at.x, blink: (time + at.y) % 3.7 < 0.13 ? 1 : 0, look: { x: Math.sin(time * 0.6 + at.x), y: 0 }, mouth: high, cheer: high, more: 0 };
    drawSmall(surface, FRIENDS[key], key === 'moon' ? 22 : 20, 6 - high * 18, 0.66, pose);
    surface.restore();
  }

  function drawComet() {
    // Nine seconds make one round, and the comet crosses in the first 2.6 of them; for the rest
    // part is above 1 and nothing is drawn.
    const part = (time % 9) / 2.6;
    if (part > 1 || calm) return;
    const [x, y] = [size.width * (1.2 - part * 1.5), size.height * (0.08 + part * 0.2)];
    // Fades in and out over the crossing. No save surrounds this, so the alpha is put back to 1
    // below, or the islands would be drawn faint.
    surface.globalAlpha = Math.sin(part * Math.PI);
    stroke(surface, `${rose[1]}88`, 9);
    surface.beginPath();
    surface.moveTo(x, y);
    surface.quadraticCurveTo(x + 60, y - 16, x + 120, y - 40);
    surface.stroke();
    disc(surface, x, y, 8, cream[0]);
    surface.globalAlpha = 1;
  }

  return {
    camera,
    lookAt(key: GlowIsland) {
      const { x, y } = viewOf(key);
      camera.lookAt(x, y);
    },
    glideTo: (key: GlowIsland) => camera.travelTo(viewOf(key), performance.now()),
    onScreen: (key: GlowIsland) => camera.toScreen(placeOf(key)),
    /** What was planted and joined since. */
    refresh() {
      // Memory holds pairs of island keys; they become pairs of places here, so that draw needn't
      // look them up in each frame.
      threads = (memory.read('threads') ?? []).map(([one, other]) => [placeOf(one), placeOf(other)]);
      flowers = new Map(all.map(({ island: { key } }) => [key, memory.flowersOn(key)]));
    },
    // Starts the zoom that update carries on; then is called once when it is complete. Inwards the
    // camera travels to the island as well, outwards it stays where it is.
    dive(key: GlowIsland, way: 1 | -1, then: () => void) {
      camera.stop();
      const to = viewOf(key);
      if (way > 0) camera.travelTo(to, performance.now());
      dive = { to, part: 0, way, then };
    },
    /** Where the dive would have ended. */
    endDive() {
      // Jumps to the end without calling then, so whoever ends a dive has to do what the callback
      // would have done.
      if (dive) camera.lookAt(dive.to.x, dive.to.y);
      dive = undefined;
      camera.stop();
    },
    isDiving: () => !!dive,
    resize(width: number, height: number, sharpness: number) {
      size = { width, height, sharpness };
      field.width = Math.round(width * sharpness);
      field.height = Math.round(height * sharpness);
      // Taken from the tighter side: 1400 by 700 gives min(4, 1) = 1, and a span of 1400 world
      // units.
      const scale = clamp(Math.min(width / 350, height / 700), 0.76, 2);
      const span = width / scale;
      // A span of 350 can widen to 525. One of 1400 is already beyond the cap of 900, so most
      // stays 1400 and there is no zooming out.
      camera.resize(width, height, span, { least: span * 0.8, most: Math.max(span, Math.min(span * 1.5, 900)) });
      // The sharpness of the old pictures no longer fits; each is painted again when it is next
      // drawn.
      pictures = new Map();
      const { image, surface: painter } = blankImage(width, height, sharpness);
      paintSky(painter, width, height, ['#4B338C', '#BE74C0']);
      paintStars(painter, width, height, Math.round((width * height) / 9000));
      backdrop = image;
    },
    update(seconds: number) {
      time += seconds;
      // The camera goes by the clock, as travelTo was given clock time too; everything else here
      // goes by the seconds passed in.
      camera.step(performance.now());
      sparks.update(seconds);
      for (const one of all) {
        one.hopsIn -= seconds;
        one.hop = Math.max(0, one.hop - seconds * 1.5);
        if (one.hopsIn > 0 || calm) continue;
        one.hopsIn = 2.5 + Math.random() * 6;
        one.hop = 2;
        sparks.burst({ x: one.at.x + 24, y: one.at.y - 50 }, one.island.light, 7, 70);
      }
      if (!dive) return;
      dive.part = Math.min(1, dive.part + seconds / dives);
      if (dive.part < 1) return;
      const { then } = dive;
      // Cleared before the callback runs, so isDiving is already false in there and a dive begun
      // by it would not be wiped out.
      dive = undefined;
      then();
    },
    draw() {
      const { view } = camera;
      const unit = camera.unit();
      surface.setTransform(size.sharpness, 0, 0, size.sharpness, 0, 0);
      if (backdrop) surface.drawImage(backdrop, 0, 0, size.width, size.height);
      // Far away, it hardly moves.
      const far = { x: size.width * 0.5 - (view.x - (edges.left + edges.right) / 2) * 0.16, y: size.height * 0.4 - (view.y - 395) * 0.16 };
      const moonSize = Math.min(size.width, size.height) / 560;
      glow(surface, far.x - 30 * moonSize, far.y, 330 * moonSize, '#FFC6D9', 0.5);
      place(surface, far.x, far.y, () => draw(surface, crescent), { size: moonSize });
      drawComet();

      surface.save();
      surface.translate(size.width / 2, size.height / 2);
      // Outwards the same course runs backwards, from 1 to 0. Squared below, it starts gently and
      // ends at 2.3 times the size.
      const near = dive ? (dive.way > 0 ? dive.part : 1 - dive.part) : 0;
      surface.scale((1 + near * near * 1.3) / unit, (1 + near * near * 1.3) / unit);
      surface.translate(-view.x, -view.y);
      for (const [from, to] of threads) {
        // The point that pulls a thread down lies 70 below the middle; the curve itself sags by
        // half of that, 35.
        const bend = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 + 70 };
        for (let light = 0; light < 13; light += 1) {
          // In two seconds each light moves up by one gap and stands where the next one began, so
          // the jump back to the start of the round can't be seen.
          const part = (light + ((time * 0.5) % 1)) / 13;
          const [a, b, c] = [(1 - part) ** 2, 2 * part * (1 - part), part ** 2];
          glow(surface, a * from.x + b * bend.x + c * to.x, a * from.y + b * bend.y + c * to.y, 11, '#FFE9B0', 0.95);
        }
      }
      // The margin covers what reaches beyond an island's place, so none pops in or out at the
      // edge.
      const [across, down] = [view.span / 2 + 130, view.extent / 2 + 150];
      for (const one of all) if (Math.abs(one.at.x - view.x) < across && Math.abs(one.at.y - view.y) < down) drawIsland(one);
      // Sparks are kept in world units, so they are drawn before the view's transform is undone.
      sparks.draw(surface);
      surface.restore();
    },
  };
}
