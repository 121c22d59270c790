/** At the far end of all belts, friends from every room ride round and round. */
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { drawBird, drawFrog } from '../drawings/friends';
import { drawLight } from '../drawings/light';
import { drawMouse } from '../drawings/mice';
import { tones, type Tone } from '../drawings/tones';
import { drawGear, plate } from '../drawings/wheels';
import { LOWER, type Machine, type Room } from '../machine';

/**
 * Turns one shaft into a whole carousel: the angle of the wheel places riders, studs, roof stripes
 * and lamps, and its speed brings light, bells and feasts. Taps, slides and the gear above all act
 * on that shaft, and update then reads its speed and angle. The eased value lit passes from update
 * to draw, where it lifts the riders and brightens the lamps. Depth is feigned by the sine of each
 * angle: below zero is behind the pole, above zero in front. For that reason draw has to go from
 * back to front.
 */
const middle = 250;
const roof = { top: 664, rim: 762 };
const floor = 990;
/**
 * Half the width and half the depth of the ellipse on which everything stands.
 */
const [wide, deep] = [168, 26];
const circle = 2 * Math.PI;

type Rider = (surface: Surface, joy: number, time: number) => void;

/**
 * Any joy at all throws the arms up, one of them waving between 0.8 and 1; without joy both hang
 * at 0.3. A rider is drawn about its own origin, since drawRider has already moved and scaled the
 * surface.
 */
const mouse = (fur: 'white' | 'grey' | 'brown', scarf: Tone): Rider => (surface, joy, time) => drawMouse(surface, 0, -4, { fur, scarf }, { size: 0.72, joy: joy * 0.5, arms: joy ? [0.9 + 0.1 * Math.sin(time * 9), 0.9] : [0.3, 0.3] });
const riders: readonly (readonly [cup: Tone, rider: Rider])[] = [
  ['rose', mouse('white', 'teal')],
  ['teal', (surface, joy) => drawFrog(surface, 0, -12, { size: 0.84, joy: joy * 0.4 })],
  ['honey', mouse('brown', 'rose')],
  ['violet', (surface, joy, time) => drawBird(surface, 0, -10, 'sky', joy * Math.max(0, Math.sin(time * 5)), { size: 0.92 })],
  ['leaf', mouse('grey', 'honey')],
  ['peach', (surface, joy, time) => drawBird(surface, 0, -10, 'honey', joy * Math.max(0, Math.cos(time * 5)), { size: 0.92 })],
];

const cupOf = (tone: Tone): Piece[] => {
  const [light, main, dark, darkest] = tones[tone];
  // Layers go from the darkest to the lightest, each a little smaller, so that the earlier ones
  // stay visible as an edge on the right and below.
  return [[darkest, 'M-36 -26H36Q36 12 10 14H-10Q-36 12 -36 -26Z'], [dark, 'M-36 -26H34Q34 8 8 11H-10Q-36 10 -36 -26Z'], [main, 'M-36 -26H14Q14 4 -6 10Q-36 8 -36 -26Z'], plate(light, -39, -31, 78, 9, 4), plate(darkest, -12, 12, 24, 8, 3)];
};
/**
 * Made once from the same list that draw goes through, so a lookup by a rider's tone finds its
 * cup.
 */
const cups = new Map(riders.map(([tone]) => [tone, cupOf(tone)]));

const { rose, cream, honey, earth } = tones;
const longRide = 12;
/** The tune that the turning roof plays. */
const tune = [0, 2, 4, 5, 4, 2, 0, 2, 3, 1, 3, 4, 2, 0, 2, 0];

export function createCarousel(room: Room) {
  const { works } = room;
  const wheel = works.shaft(middle, 608, { heavy: 5, rubs: 0.9 });
  const friends = room.friend({ name: 'The friends on the carousel', x: middle, y: 690, r: 46, voice: 'cheer', greeted: () => works.shove(wheel, 4) });
  // This lies within the first sixth of a turn (0.77 * 6 / 6.28 is about 0.7), so the bell count
  // starts at 0, just as struck does.
  wheel.angle = 0.77;
  let lit = 0;
  /** How long it has been turning without a hand. */
  let rides = 0;
  let struck = 0;
  let celebrated = 0;

  const machine: Machine = {
    handles: [
      {
        name: 'The carousel',
        x: middle,
        y: 890,
        r: 165,
        everyTap: true,
        tap() {
          works.shove(wheel, 4);
          friends.cheer();
          room.hear('whirl', middle);
        },
        /** Whoever stands in front of it pushes it sideways. */
        grab({ x: from }) {
          let last = from;
          wheel.hand = wheel.angle;
          return {
            move({ x }) {
              // Each move adds only the step since the last one, 26 units of sliding to a radian,
              // so the wheel doesn't jump to the finger when a slide begins.
              wheel.hand = (wheel.hand ?? wheel.angle) - (x - last) / 26;
              last = x;
            },
            // While hand is set, the wheel counts as held and rides stays at 0; clearing it lets
            // the count begin again.
            end: () => void (wheel.hand = undefined),
          };
        },
      },
      room.wheel(wheel, { name: 'The gear above the carousel', r: 50, flick: 5, teeth: 6 }),
      friends,
    ],
    wall(surface) {
      draw(surface, [
        ...Array.from({ length: 26 }, (_, star): Piece => ['#FFE9B0', `M${(star * 137) % 480 + 12} ${570 + ((star * 89) % 300)}h.1`, star % 3 ? 3 : 5]),
        ['#FFE9B0', 'M432 606a30 30 0 1 0 26 46a26 26 0 0 1 -26 -46Z'],
        ['#1B264F66', `M${middle - 205} ${LOWER - 4}a205 15 0 1 0 410 0a205 15 0 1 0 -410 0Z`],
      ]);
    },
    update(seconds) {
      const speed = Math.abs(wheel.speed);
      // Eases towards a goal that is full from speed 3 on. At speed 1.5 the goal is 0.5, and a
      // step of 0.1 seconds covers a fifth of the way. The cap of 1 keeps a long step from
      // overshooting.
      lit += (Math.min(1, speed / 3) - lit) * Math.min(1, 2 * seconds);
      // Six notes to a turn, one for each tooth of the gear. The absolute angle keeps the index
      // into the tune from going negative when the wheel has turned backwards.
      const note = Math.floor((Math.abs(wheel.angle) * 6) / circle);
      if (note !== struck && speed > 0.4) room.hear('bell', middle, { note: tune[note % tune.length]! - 5, volume: 0.5 });
      // Kept up to date even when the wheel is too slow to ring, so no old note sounds once it
      // speeds up.
      struck = note;
      celebrated = Math.max(0, celebrated - seconds);
      // One slow moment or one touch of a holding hand sets the ride back to 0.
      rides = speed > 0.4 && wheel.hand === undefined ? rides + seconds : 0;
      // Either somebody makes it fly, or the mouse turns it through all the belts between them.
      if (celebrated || (speed < 7 && rides < longRide)) return;
      // The pause before the next feast: 40 seconds after a long quiet ride, 9 after a fast one. A
      // ride that simply goes on is cheered again when the pause is over, because rides is not
      // reset here.
      celebrated = speed < 7 ? 40 : 9;
      room.hear('cheer', middle);
      for (const x of [100, 250, 400]) room.burst(x, 700, 'paper', 12);
    },
    draw(surface) {
      // Seen from above, the gear's lowest tooth pushes the crown sideways.
      const way = -wheel.angle * 0.34;
      drawPlatform(surface, way);
      const placed = riders.map(([tone, rider], place) => ({ tone, rider, angle: way + (place * circle) / riders.length }));
      // A small sine means far away, so those riders come first and nearer ones cover them.
      placed.sort((one, other) => Math.sin(one.angle) - Math.sin(other.angle));
      const happy = Math.max(friends.joy, lit > 0.3 ? 0.4 : 0);
      for (const { angle, tone, rider } of placed.filter(({ angle: at }) => Math.sin(at) < 0)) drawRider(surface, angle, tone, rider, happy);
      // The pole stands in the middle of the ring, so it has to come after the riders behind it
      // and before those in front.
      drawPole(surface, way);
      for (const { angle, tone, rider } of placed.filter(({ angle: at }) => Math.sin(at) >= 0)) drawRider(surface, angle, tone, rider, happy);
      drawRoof(surface, way);
      drawGear(surface, wheel, 6, 'honey');
    },
  };

  function drawRider(surface: Surface, angle: number, tone: Tone, rider: Rider, joy: number) {
    // Scale runs from 0.72 at the back to 1 at the front.
    const near = 0.86 + 0.14 * Math.sin(angle);
    const x = middle + wide * 0.82 * Math.cos(angle);
    // The bobbing only lifts: the bracket runs from 0 to 2, so a fully lit carousel raises a rider
    // by up to 20, and one at rest by nothing. The angle in the sine keeps neighbours out of step.
    const y = floor - 14 + deep * 0.8 * Math.sin(angle) - 10 * lit * (1 + Math.sin(angle * 2 + room.time * 3));
    surface.strokeStyle = honey[1];
    surface.lineWidth = 5 * near;
    surface.beginPath();
    surface.moveTo(x, roof.rim);
    surface.lineTo(x, y);
    surface.stroke();
    surface.save();
    surface.translate(x, y);
    surface.scale(near, near);
    rider(surface, joy, room.time + angle);
    // The cup comes after its rider and hides the lower part of it.
    draw(surface, cups.get(tone)!);
    surface.restore();
  }

  function drawPlatform(surface: Surface, way: number) {
    // From the lowest layer to the highest, so that each leaves only the front rim of the one
    // beneath in view.
    for (const [y, colour] of [[floor + 24, earth[3]], [floor + 14, honey[3]], [floor + 4, honey[2]]] as const) {
      surface.fillStyle = colour;
      surface.beginPath();
      surface.ellipse(middle, y, wide + 18, deep + 4, 0, 0, circle);
      surface.fill();
    }
    surface.fillStyle = cream[1];
    for (let place = 0; place < 16; place += 1) {
      const angle = way + (place * circle) / 16;
      // Studs at the back are hidden by the platform itself.
      if (Math.sin(angle) < 0.1) continue;
      surface.beginPath();
      surface.arc(middle + (wide + 17) * Math.cos(angle), floor + 15 + (deep + 4) * Math.sin(angle), 4.5, 0, 7);
      surface.fill();
    }
  }

  function drawPole(surface: Surface, way: number) {
    surface.fillStyle = cream[2];
    surface.fillRect(middle - 17, roof.rim - 10, 34, floor - roof.rim);
    surface.fillStyle = rose[1];
    // The double remainder also works for negative turns and gives -44 up to just under 0. With
    // way * 14 at -10 it is 34 - 44 = -10. Stripes repeat every 44, so the jump at the end of the
    // range can't be seen.
    const rise = ((((way * 14) % 44) + 44) % 44) - 44;
    surface.save();
    surface.beginPath();
    surface.rect(middle - 17, roof.rim - 10, 34, floor - roof.rim);
    // Stripes start above the pole and run past its foot; the clip cuts them to its shape.
    surface.clip();
    for (let y = roof.rim + rise - 20; y < floor; y += 44) {
      surface.beginPath();
      surface.moveTo(middle - 17, y + 20);
      surface.lineTo(middle + 17, y);
      surface.lineTo(middle + 17, y + 20);
      surface.lineTo(middle - 17, y + 40);
      surface.fill();
    }
    surface.restore();
  }

  /** Its stripes go round with it. */
  function drawRoof(surface: Surface, way: number) {
    const panels = 12;
    const rimOf = (angle: number) => ({ x: middle + (wide + 22) * Math.cos(angle), y: roof.rim + 14 * Math.sin(angle) });
    surface.fillStyle = rose[3];
    surface.beginPath();
    surface.ellipse(middle, roof.rim + 8, wide + 22, 17, 0, 0, circle);
    surface.fill();
    for (let panel = 0; panel < panels; panel += 1) {
      const from = way + (panel * circle) / panels;
      const to = from + circle / panels;
      // A panel is judged by its middle, with a little leeway, so those just coming round the edge
      // are already there. The colour goes by the panel's number and therefore travels with it;
      // the count has to stay even for the stripes to alternate all the way round.
      if (Math.sin((from + to) / 2) < -0.12) continue;
      const [one, other] = [rimOf(from), rimOf(to)];
      surface.fillStyle = panel % 2 ? cream[0] : rose[2];
      surface.beginPath();
      surface.moveTo(middle, roof.top);
      surface.quadraticCurveTo((middle + one.x) / 2, roof.rim - 34, one.x, one.y);
      surface.lineTo(other.x, other.y);
      surface.quadraticCurveTo((middle + other.x) / 2, roof.rim - 34, middle, roof.top);
      surface.fill();
      surface.fillStyle = panel % 2 ? rose[1] : cream[1];
      surface.beginPath();
      surface.moveTo(one.x, one.y);
      surface.quadraticCurveTo((one.x + other.x) / 2, (one.y + other.y) / 2 + 30, other.x, other.y);
      surface.fill();
    }
    for (let lamp = 0; lamp < 18; lamp += 1) {
      const { x, y } = rimOf(way + (lamp * circle) / 18);
      if (y < roof.rim - 1) continue;
      // Every third lamp glows at any time, the others only once the carousel is well lit.
      if (lamp % 3 === 0 || lit > 0.6) drawLight(surface, x, y, 20, honey[0], lit);
      surface.fillStyle = lit > 0.15 ? honey[0] : honey[2];
      surface.beginPath();
      surface.arc(x, y, 4.6, 0, 7);
      surface.fill();
    }
    // The crown that the gear drives.
    surface.fillStyle = honey[3];
    surface.fillRect(middle - 46, roof.top - 4, 92, 14);
    surface.fillStyle = honey[1];
    const shift = ((((-way * 40) % 22) + 22) % 22) - 22;
    for (let tooth = 0; tooth < 6; tooth += 1) {
      const x = middle - 46 + tooth * 22 + shift;
      // A sixth tooth fills the gap that the shift opens at one end; those that would stick out
      // too far at either side are left out.
      if (x > middle - 50 && x < middle + 38) surface.fillRect(x, roof.top - 10, 11, 18);
    }
  }

  return { ...machine, wheel };
}
