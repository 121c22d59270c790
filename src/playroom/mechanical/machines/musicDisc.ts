/** A disc with coloured studs. As it turns, each stud that passes under the arm plucks its note; a tap changes the stud. */
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { drawMouse, type Mouse } from '../drawings/mice';
import { tones, type Tone } from '../drawings/tones';
import { disc, drawCrank, drawGear, plate, round, toothed } from '../drawings/wheels';
import type { Handle, Machine, Room } from '../machine';
import { meshed } from '../rules/works';

/**
 * The tooth count feeds the radius, the outline, the join with the lower gear and the wheel
 * handle, so all of them change together.
 */
const teeth = 22;
/**
 * Radius of the disc at 7 units a tooth: 7 × 22 = 154. The small gear follows the same scale, 7 ×
 * 7 = 49.
 */
const reach = 7 * teeth;
const circle = 2 * Math.PI;
const { violet, honey, cream, earth, rose } = tones;
const outline = toothed(teeth);

/**
 * The first argument is larger than reach by 10, which leaves room for the teeth. Shadow and ring
 * share one outline, so they cannot drift apart.
 */
const paintDisc = round(reach + 10, {
  shadow: () => [['rgba(60, 20, 46, 0.34)', outline], ['rgba(60, 20, 46, 0.34)', outline, 4]],
  ring: () => [[violet[2], outline], [violet[2], outline, 4]],
  light: () => [disc(violet[0], 140, -2), disc(violet[1], 139, 0.5), disc(violet[0], 81, -1), disc(cream[1], 80, 0.5)],
  spokes: () => [disc(honey[2], 19), disc(honey[1], 17, -1), disc(honey[3], 5)],
});

/** Upwards, and at last no stud at all. */
const studs: readonly (Tone | undefined)[] = ['rose', 'peach', 'honey', 'leaf', 'teal', 'sky', undefined];
/**
 * The box has to enclose the largest look: the shadow has radius 19 and is shifted by 2 and 4, so
 * it ends at 21 on the right and 23 below. An empty hole has its own look, because undefined
 * cannot serve as a key here.
 */
const putStud = stamp<Tone | 'none'>({ left: -24, top: -24, right: 26, bottom: 28 }, (surface, look) =>
  draw(surface, look === 'none' ? [disc(violet[2], 14), disc(violet[3], 12, 1, 2)] : [disc('#3C276044', 19, 2, 4), disc(tones[look][3], 19), disc(tones[look][2], 18, -0.5, -1), disc(tones[look][1], 13, -1, -2), disc('#FFFFFFAA', 4, -6, -7)]),
);

/**
 * One circle of holes around the centre of the disc.
 */
interface Ring {
  /**
   * Distance from the centre of the disc. It must match a red tip in drawArm, or notes would sound
   * away from the arm.
   */
  from: number;
  /** Which stud sits in each hole. */
  holes: number[];
}

/**
 * Indexed by who in drawDancers, which places exactly two mice half a turn apart.
 */
const partners: readonly Mouse[] = [{ fur: 'white', scarf: 'rose' }, { fur: 'grey', scarf: 'teal' }];

/**
 * Drawn in the coordinates of the wall, so it does not follow the wheel if the shaft is moved.
 */
const horn: Piece[] = [
  ['#6E2E5044', 'M388 716Q420 690 400 640Q470 590 500 640V760Q440 770 420 730Z'],
  [honey[3], 'M372 790Q380 730 420 716L436 736Q404 748 396 796Z'], [honey[2], 'M396 742Q392 664 418 620L486 700Q446 714 414 742Z'], [honey[1], 'M396 742Q392 664 418 620L436 641Q414 680 408 742Z'],
  [honey[3], 'M412 616Q446 590 474 626Q502 664 490 704Q464 716 432 680Q402 644 412 616Z'], [honey[1], 'M412 616Q446 590 474 626Q502 664 490 704Q464 712 434 678Q404 642 412 616Z'], [honey[3], 'M426 628Q448 612 466 636Q484 664 478 690Q460 694 440 668Q420 644 426 628Z'],
];

/**
 * Builds the disc, its small gear and the handles. The rings are the shared state: taps write to
 * them, while update and draw read them.
 */
export function createMusicDisc(room: Room) {
  const { works } = room;
  const wheel = works.shaft(188, 800, { heavy: 6, rubs: 0.6 });
  // The offset puts the centres √(130.5² + 155.5²) ≈ 203 apart, which is 7 × (22 + 7), the sum of
  // both radii. With other tooth counts the gears would overlap or part.
  const lower = works.shaft(188 + 130.5, 800 + 155.5, { heavy: 0.6, rubs: 0.3 });
  works.join(meshed(wheel, teeth, lower, 7));
  // The numbers are indexes into studs, and 6 is the empty hole. The outer ring comes first, since
  // update picks the instrument by position.
  const rings: readonly Ring[] = [{ from: 110, holes: [2, 4, 5, 4, 2, 1, 0, 6] }, { from: 52, holes: [0, 6, 3, 6] }];
  const dancers = room.friend({ name: 'The dancing mice', x: 424, y: 962, r: 52, voice: 'squeak', note: 4 });
  // The last step count seen for each ring; a note is due when the count changes.
  const sounded = rings.map(() => 0);
  // How far the arm is lifted: 1 at a pluck, then back to 0 within a fifth of a second.
  let arm = 0;

  // Holes are spread evenly, so hole 2 of 8 sits a quarter turn ahead of the angle of the wheel.
  // Handles and drawing both use this, which keeps the touch area on the stud.
  const angleOf = ({ holes }: Ring, hole: number) => wheel.angle + (hole * circle) / holes.length;
  const handles = rings.flatMap((ring) =>
    ring.holes.map((_, hole): Handle => {
      // Made just for its grab, so that dragging a stud turns the whole disc instead of being lost
      // on the small handle.
      const spin = room.wheel(wheel, { name: '', r: 0 });
      return {
        // A getter, because a tap changes the stud after the handle was made.
        get name() {
          return `A stud on the music disc: ${studs[ring.holes[hole]!] ?? 'none'}`;
        },
        get x() {
          return wheel.x + ring.from * Math.cos(angleOf(ring, hole));
        },
        get y() {
          return wheel.y + ring.from * Math.sin(angleOf(ring, hole));
        },
        r: 38,
        everyTap: true,
        tap() {
          // Goes round through all seven entries: 5 (sky) leads to 6 (empty), and 6 leads back to
          // 0 (rose).
          const next = (ring.holes[hole]! + 1) % studs.length;
          ring.holes[hole] = next;
          if (studs[next]) room.hear('pluck', wheel.x, { note: next });
          else room.hear('release', wheel.x);
        },
        grab: (at) => spin.grab!(at),
      };
    }),
  );

  const machine: Machine = {
    handles: [room.wheel(wheel, { name: 'The music disc', r: reach, flick: 1.8, teeth }), room.wheel(lower, { name: 'The gear of the dancers', r: 50, flick: -5, teeth: 7 }), ...handles, dancers],
    wall(surface) {
      draw(surface, [...horn, plate('#6E2E5044', 378, 1012, 100, 20, 8), plate(earth[3], 372, 1004, 104, 30, 8), plate(earth[2], 372, 1004, 104, 12, 8)]);
    },
    update(seconds) {
      rings.forEach((ring, which) => {
        // The arm lies at angle 0, to the right of the centre. Hole h is there when the angle
        // equals -h steps, so this counts the steps with the sign turned round: it falls while the
        // angle grows.
        const passed = Math.floor((-wheel.angle * ring.holes.length) / circle);
        // Leaves this ring alone; the other ring and the arm still get their turn.
        if (passed === sounded[which]) return;
        const forwards = passed < sounded[which]!;
        sounded[which] = passed;
        const count = ring.holes.length;
        // Floor gives the step below, so when the count falls the hole just crossed is one higher.
        // With 8 holes, a first small forward turn takes the count from 0 to -1 and plays hole 0.
        // The double remainder is needed because % keeps the minus sign: -1 becomes 7.
        const hole = (((forwards ? passed + 1 : passed) % count) + count) % count;
        const stud = ring.holes[hole]!;
        // The count is already stored, so an empty hole passes silently and is not looked at
        // again.
        if (!studs[stud]) return;
        // The inner ring plays a quieter bell, with notes shifted down by 5: stud 3 becomes -2.
        room.hear(which ? 'bell' : 'pluck', 380, { note: which ? stud - 5 : stud, volume: which ? 0.5 : 0.9 });
        // Tested before the arm is raised, so when both rings sound in one update a single note
        // flies up.
        if (arm < 0.2) room.burst(464, 650, 'note', 1);
        arm = 1;
      });
      arm = Math.max(0, arm - 5 * seconds);
    },
    draw(surface) {
      // The small gear goes first so that the disc covers its edge; the studs follow the disc, and
      // the arm lies over them.
      drawGear(surface, lower, 7, 'honey');
      paintDisc(surface, wheel, 'violet');
      for (const ring of rings) {
        ring.holes.forEach((stud, hole) => {
          const angle = angleOf(ring, hole);
          putStud(surface, wheel.x + ring.from * Math.cos(angle), wheel.y + ring.from * Math.sin(angle), studs[stud] ?? 'none');
        });
      }
      drawCrank(surface, lower, 30, 'iron', room.beckons);
      drawArm(surface);
      drawDancers(surface);
    },
  };

  function drawArm(surface: Surface) {
    surface.save();
    surface.translate(384, wheel.y);
    // The tips lie left of the pivot, so a positive turn lifts them: at 144 units out by about 7.
    surface.rotate(0.05 * arm);
    surface.lineCap = 'round';
    for (const [colour, width] of [[honey[3], 16], [honey[1], 10]] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.beginPath();
      surface.moveTo(0, 0);
      surface.lineTo(-150, 0);
      surface.stroke();
    }
    surface.fillStyle = rose[2];
    surface.beginPath();
    // The tips stand at 384 - 86 = 298 and 384 - 144 = 240, which is 110 and 52 from the centre at
    // 188, the radii of the two rings. The end angle 7 exceeds a full turn, so the circle closes.
    surface.arc(-86, 0, 9, 0, 7);
    surface.arc(-144, 0, 9, 0, 7);
    surface.fill();
    surface.fillStyle = honey[3];
    surface.beginPath();
    surface.arc(0, 0, 17, 0, 7);
    surface.fill();
    surface.fillStyle = honey[1];
    surface.beginPath();
    surface.arc(-1, -2, 14, 0, 7);
    surface.fill();
    surface.restore();
  }

  /** They stand on a plate that the small gear turns. */
  function drawDancers(surface: Surface) {
    const way = lower.angle * 0.7;
    surface.fillStyle = rose[3];
    surface.beginPath();
    surface.ellipse(424, 1004, 50, 12, 0, 0, 7);
    surface.fill();
    surface.fillStyle = rose[1];
    surface.beginPath();
    surface.ellipse(424, 1000, 50, 12, 0, 0, 7);
    surface.fill();
    const dances = Math.abs(lower.speed) > 0.2;
    // The mouse with the positive sine stands lower on the page and so nearer; she is drawn last
    // to cover the other.
    const order = Math.sin(way) > 0 ? [1, 0] : [0, 1];
    for (const who of order) {
      const angle = way + who * Math.PI;
      // The flat ellipse of 25 by 7 shows the round plate from the side, and the size swings with
      // the same sine, from 0.67 behind to 0.77 in front.
      drawMouse(surface, 424 + 25 * Math.cos(angle), 1002 + 7 * Math.sin(angle), partners[who]!, {
        size: 0.72 + 0.05 * Math.sin(angle),
        joy: Math.max(dancers.joy, dances ? 0.35 : 0),
        blinks: dancers.blinks,
        arms: dances ? [0.9, 0.9] : [0.3, 0.3],
        turn: dances ? 0.1 * Math.sin(room.time * 6 + who) : 0,
      });
    }
  }
  // The getters live on the handles inside the array, so this copy does not freeze their values.
  return { ...machine, wheel };
}
