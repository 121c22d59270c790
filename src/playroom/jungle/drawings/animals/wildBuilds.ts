/*
 * Describes how the wild animals look, as a table from a kind to its colours, measures and path
 * shapes, with functions for whatever moves. Path strings are made once at load; the functions run
 * with the current pose and time and paint straight on the surface. They place their parts
 * relative to the points they receive, except for the riders on rhino and capybara and the otter's
 * stone, which use fixed places on the animal. Nothing is remembered between calls, so every
 * movement must follow from t, the seed and the pose.
 */
import { oval as round, type Piece } from '../../../../lib/page/pathArt';
import type { Kind } from '../../rules/species';
import { ambling, wagging, type Build } from './fourLegged';
import { limb, oval, turned, type Spot, type Surface } from './parts';

/**
 * Here round returns path text, whereas oval from the parts paints at once. Joining the texts
 * makes a whole coat of spots one piece in one colour. Spots are a little flat: size 2.6 gives 2.6
 * by 2.08.
 */
const spots = (colour: string, size: number, places: readonly Spot[]): Piece => [colour, places.map(([x, y]) => round(x, y, size, size * 0.8)).join('')];
/**
 * The inner discs lie within the outer ones and come second in the list, since painted first they
 * would be covered.
 */
const ears = (colour: string, inside: string): readonly Piece[] => [
  [colour, `${round(-12, -14, 7)}${round(9, -16, 7)}`],
  [inside, `${round(-12, -13, 3.6)}${round(9, -15, 3.6)}`],
];
/**
 * The deer's young entry has these alone, without the antlers of the grown one.
 */
const leafEars = (colour: string, inside: string): readonly Piece[] => [
  [colour, 'M-10-8Q-30-22-28-8Q-20 2-8-2Z'],
  [inside, 'M-12-7Q-24-14-24-8Q-18-2-11-3Z'],
];

/** Falls in a bow, and rises high for a shower. */
function drawTrunk(surface: Surface, raised: number, eating: number, t: number, seed: number, [x, y]: Spot, colour: string) {
  // The seed shifts the phase, so that two elephants do not sway in step.
  const sway = 5 * Math.sin(1.4 * t + 6 * seed);
  const root: Spot = [x + 19, y + 6];
  // Eating counts half, so a meal lifts the trunk at most halfway: the tip then is at y + 3, near
  // the mouth. Hanging it is at y + 62, and fully raised at y - 56.
  const up = Math.max(raised, 0.5 * eating);
  const bend: Spot = [x + 38 + 12 * up, y + 34 - 30 * up];
  const tip: Spot = [x + 33 + sway + 22 * up, y + 62 - 118 * up];
  // The thick upper piece shares its root with the thinner full length drawn next, and ends a
  // little past the middle between root and bend. Together they look like one trunk that tapers.
  limb(surface, colour, 17, root, [x + 32, y + 14], [(bend[0] + root[0]) / 2 + 5, (bend[1] + root[1]) / 2 + 4]);
  limb(surface, colour, 12, root, bend, tip);
  // This asks for raised and not for up, so eating never starts a shower.
  if (raised < 0.5) return;
  surface.fillStyle = '#a9d9dd';
  surface.beginPath();
  for (let drop = 0; drop < 12; drop++) {
    // Drops are a twelfth of a round apart, which keeps the stream even; after 1 a drop begins
    // again at the tip.
    const fall = (0.9 * t + drop / 12) % 1;
    // The sine of the drop's number gives it a fixed direction that looks random. Multiplied by
    // fall it is 0 at the tip, so the drops leave together and then spread by up to 46.
    const side = Math.sin(7.3 * drop) * 46 * fall;
    // A drop first rises, then falls ever faster. At fall 0.3125 it is about 27 above the tip, at
    // 1 it is 70 below. The limit of 1 ends the rise at fall 0.625; without it the sine would turn
    // negative and push the drop down.
    const [dx, dy] = [tip[0] + side, tip[1] - 34 * Math.sin(Math.PI * Math.min(1, 1.6 * fall)) + 70 * fall * fall];
    // Starts a new outline where the arc begins; otherwise the drops would be joined to each other
    // and the gaps filled.
    surface.moveTo(dx + 3.4, dy);
    surface.arc(dx, dy, 3.4, 0, 7);
  }
  surface.fill();
}

export const WILD_BUILDS: Readonly<Partial<Record<Kind, Build>>> = {
  lion: {
    coat: '#e6b566', shade: '#cb954b', snout: '#f6e0b4', body: [-14, -43, 46, 23], head: [40, -66, 20, 18], muzzle: [13, 6, 11, 9],
    behind: [
      ['#a55f35', 'M-14-38Q2-46 16-36Q32-34 32-18Q42-4 32 10Q32 26 16 28Q4 40-12 32Q-30 34-34 18Q-46 6-38-8Q-42-26-26-30Q-22-38-14-38Z'],
      ['#c27a43', 'M-10-28Q4-34 14-26Q26-24 26-10Q32 4 22 14Q14 26-2 24Q-18 28-24 14Q-34 4-28-8Q-28-24-10-28Z'],
      ...ears('#cb954b', '#f0c9a0'),
    ],
    before: [['#7a4a35', 'M16 1h9q0 5-4.500 6q-4.500-1-4.500-6Z']],
    young: { behind: ears('#cb954b', '#f0c9a0') },
    tail: wagging('#cb954b', { long: 46, tuft: '#a55f35', wag: 9 }), grazes: 26, bounce: 2,
  },
  elephant: {
    coat: '#a7a9b4', shade: '#8b8d9b', leg: '#e2dccd', feet: 'hoof', legs: 22, gait: ambling, stride: 10, bounce: 1.5, grazes: 6,
    torso: 'M-76-44Q-78-92-36-98Q10-104 34-88Q48-74 42-46Q34-26-14-26Q-70-22-76-44Z', body: [-16, -58, 56, 36], head: [46, -78, 26, 25], muzzle: null, neck: 34, eye: [8, -5, 3.8],
    behind: [['#8b8d9b', 'M10 8Q22 12 18 24Q8 26 2 18Z']],
    tail: wagging('#8b8d9b', { wide: 5, long: 36, tuft: '#5f606c' }),
    // The order matters: the ear comes last and lies over whatever it meets of tusk and trunk.
    // Babies have no tusk.
    extra(surface, { flap, trunk, eating, seed, baby, age }, t, [x, y]) {
      if (!baby) limb(surface, '#f6eedc', 7, [x + 14, y + 15], [x + 26, y + 28], [x + 37, y + 24]);
      drawTrunk(surface, trunk, Math.min(1, eating), t, seed, [x, y], '#a7a9b4');
      // At rest the ear's width just breathes between 0.93 and 1.07. With flap 1 it can shrink to
      // about 0.48.
      const fan = 1 - 0.45 * flap * Math.abs(Math.sin(9 * t)) - 0.07 * Math.sin(1.3 * age);
      // The height factor 1 must be given, because turned otherwise uses the width factor for both
      // and the ear would shrink as a whole.
      turned(surface, x - 8, y - 8, 0.08, () => {
        oval(surface, '#9496a4', -17, 6, 25, 31);
        oval(surface, '#d0aeb0', -17, 8, 16, 21);
      }, fan, 1);
    },
  },
  giraffe: {
    coat: '#efc57e', shade: '#dba962', leg: '#8f6343', snout: '#f6e2bc', feet: 'hoof', legs: 10, gait: ambling, stride: 20, bounce: 2,
    body: [-14, -86, 40, 23], torso: 'M-54-82Q-54-104-30-106Q4-114 24-106Q32-92 22-74Q-2-60-34-64Q-54-66-54-82Z', head: [46, -176, 17, 11], muzzle: [14, 5, 10, 7], neck: 19, grazes: -12, eye: [1, -3, 3.8],
    markings: [['#b97a45', 'M-50-94l12-8 10 8-4 12-14 2ZM-24-104l16-4 8 8-8 10-14-2ZM4-108l14 2 4 12-12 4-8-8ZM-44-76l12-4 8 8-8 8ZM-20-88l14-2 6 10-8 10-12-4ZM4-88l14 0 0 12-12 4Z']],
    behind: [['#dba962', 'M-6-8L-8-24M3-9L4-25', 4.5], ['#7a5138', `${round(-8, -25, 4)}${round(4, -26, 4)}`], ['#efc57e', 'M-10-5Q-26-14-25-4Q-18 2-9 0Z']],
    neckMarks(surface, [x, y], [toX, toY]) {
      limb(surface, '#a9683c', 6, [x - 9, y], [toX - 9, toY + 4]);
      surface.fillStyle = '#b97a45';
      surface.beginPath();
      // Dividing by 6.4 puts the five marks between about 0.16 and 0.78 of the way, clear of both
      // ends. Odd and even ones shift to opposite sides, so they do not form a straight row.
      for (let mark = 1; mark < 6; mark++) {
        const [mx, my] = [x + ((toX - x) * mark) / 6.4 + (mark % 2 ? 4 : -2), y + ((toY - y) * mark) / 6.4];
        surface.moveTo(mx + 5, my);
        surface.ellipse(mx, my, 5, 5.6, 0.4, 0, 7);
      }
      surface.fill();
    },
    tail: wagging('#dba962', { wide: 4, long: 40, tuft: '#7a5138' }),
    // The tongue shows while it eats or once graze has passed 0.3, and its end licks up and down
    // by 5.
    extra(surface, { graze, eating }, t, [x, y]) {
      // Nobody else has such a tongue.
      if (graze > 0.3 || eating) limb(surface, '#6f5470', 4.5, [x + 22, y + 7], [x + 34, y + 8], [x + 36, y - 4 - 5 * Math.sin(6 * t)]);
    },
  },
  deer: {
    coat: '#d69a5c', shade: '#f3e2c4', leg: '#7a5138', snout: '#efd8b4', feet: 'hoof', legs: 7, stride: 18, bounce: 9, grazes: 52,
    body: [-12, -54, 38, 19], head: [36, -88, 15, 11], muzzle: [11, 4, 8, 6], neck: 15, eye: [1, -2, 4],
    markings: [spots('#fdf2dc', 2.6, [[-40, -58], [-32, -66], [-26, -56], [-18, -66], [-12, -58], [-4, -67], [2, -58], [10, -64], [-36, -50], [-20, -50], [-4, -50]])],
    behind: [['#8f6a4a', 'M-3-8Q-18-24-8-46M-11-26Q-24-30-26-42M2-9Q0-26 16-42M4-26Q14-26 22-30', 4], ...leafEars('#c38748', '#f0c8a4')],
    young: { behind: leafEars('#c38748', '#f0c8a4') },
    // In flight the tail stands up at y - 16. Otherwise the negative half of the sine is cut off,
    // so it rests at y + 7 half of the time and flicks down to y + 11 in between.
    tail: (surface, { seed, fleeing }, t, [x, y]) => limb(surface, '#fdf6e8', 9, [x + 4, y], [x - 4, y - 2], fleeing ? [x - 9, y - 16] : [x - 9, y + 7 + 4 * Math.max(0, Math.sin(7 * t + 9 * seed))]),
  },
  zebra: {
    coat: '#f6f0e4', shade: '#d9d0c2', leg: '#4a444a', snout: '#5b525a', feet: 'hoof', legs: 10, bounce: 5, grazes: 46, body: [-14, -50, 46, 25], head: [42, -82, 18, 14], muzzle: [14, 6, 10, 8], neck: 22, eye: [1, -3, 3.8],
    markings: [['#4a444a', 'M-54-66Q-46-50-56-36M-42-78Q-32-52-44-28M-28-80Q-18-52-28-24M-14-80Q-6-52-14-24M0-80Q6-52 0-24M13-78Q18-52 14-28M25-70Q28-54 26-36', 5.5]],
    behind: [['#f6f0e4', 'M-12-6Q-16-26-8-27Q0-22-3-8Z'], ['#4a444a', 'M-11-18Q-10-27-7-26Q-2-22-4-16Z']],
    before: [['#4a444a', 'M-12-11Q-6-4-12 8M-4-14Q2-8-1-5M5-13Q9-8 8-4', 3]],
    neckMarks(surface, [x, y], [toX, toY]) {
      limb(surface, '#4a444a', 8, [x - 12, y - 8], [(x + toX) / 2 - 13, (y + toY) / 2 - 4], [toX - 10, toY - 14]);
      // Stripes sit at shares of the neck's length, so they spread or close up with it as the head
      // moves.
      for (const part of [0.2, 0.5, 0.8]) {
        const [mx, my] = [x + (toX - x) * part, y + (toY - y) * part];
        limb(surface, '#4a444a', 4.5, [mx - 7, my - 5], [mx, my + 1], [mx + 8, my + 4]);
      }
    },
    tail: wagging('#d9d0c2', { wide: 5, long: 36, tuft: '#4a444a', often: 5 }),
  },
  rhino: {
    coat: '#a9a4a0', shade: '#8b8683', leg: '#d8d0c3', snout: '#b9b4ae', feet: 'hoof', legs: 19, gait: ambling, stride: 9, bounce: 2, grazes: 22,
    body: [-14, -50, 56, 32], torso: 'M-72-46Q-74-82-44-82Q-22-80-8-86Q18-96 36-74Q48-58 40-42Q20-22-22-22Q-66-22-72-46Z', head: [54, -54, 25, 17], muzzle: [20, 5, 13, 11], neck: 34, eye: [3, -3, 3.6],
    markings: [['#8b8683', 'M-40-80Q-30-54-42-26M12-88Q2-58 14-26', 4]],
    behind: [['#8b8683', 'M-18-10Q-26-30-17-31Q-8-26-10-12Z']],
    before: [['#f0e6d2', 'M22-5Q26-30 37-37Q38-16 33-2Z'], ['#e2d5bd', 'M8-11Q9-24 14-27Q18-18 17-10Z']],
    young: { before: [['#f0e6d2', 'M24-4Q26-13 31-15Q33-8 32-2Z']] },
    tail: wagging('#8b8683', { wide: 5, long: 26, tuft: '#6d6866' }),
    // A little friend rides along and looks for flies.
    extra(surface, { seed, motion }, t) {
      // The sine passes 0.97 for roughly a sixth of the time, which makes short hops of 5 with no
      // easing in between.
      const hop = Math.abs(Math.sin(2.3 * t + 9 * seed)) > 0.97 ? 5 : 0;
      // The place is fixed above the rhino's back instead of following the head point. The bird
      // leans forward while the slower sine is above 0.4, a good third of the time.
      turned(surface, -22, -87 - hop - 3 * motion, Math.sin(1.1 * t) > 0.4 ? 0.35 : 0, () => {
        oval(surface, '#7d6247', 0, -3, 8, 5.5, 0.2);
        oval(surface, '#7d6247', 7, -8, 4.4);
        limb(surface, '#d8574b', 3, [10, -8], [14, -7]);
        oval(surface, '#2f2a28', 8, -9, 1.2);
      });
    },
  },
  hippo: {
    coat: '#a48a98', shade: '#8a7080', leg: '#7b6272', snout: '#b79cab', feet: 'hoof', legs: 19, gait: ambling, stride: 8, body: [-16, -44, 58, 33], head: [48, -54, 26, 20], muzzle: [18, 8, 21, 16], neck: 40, grazes: 22, eye: [-2, -12, 3.8],
    behind: [['#8a7080', `${round(-14, -19, 6)}${round(3, -21, 6)}`], ['#cdaab4', `${round(-14, -18, 3)}${round(3, -20, 3)}`]],
    before: [['#8a7080', `${round(27, 0, 2.8)}${round(35, 3, 2.4)}`]],
    extra(surface, { yawn }, _t, [x, y]) {
      // The teeth belong to a yawn; a mouth that opens for eating does not show them.
      if (yawn > 0.3) for (const dx of [10, 26]) oval(surface, '#fbf3e2', x + dx, y + 27, 3.6, 6);
    },
  },
  jaguar: {
    coat: '#e9b65e', shade: '#f6e3b8', snout: '#f9ecd0', body: [-13, -39, 46, 20], head: [40, -56, 19, 17], muzzle: [12, 6, 10, 8], neck: 22, legs: 13, bounce: 2, grazes: 26, stride: 15, gait: [Math.PI, 1.5 * Math.PI, 0, 0.5 * Math.PI],
    markings: [
      ['#7b4b2f', [[-48, -44], [-36, -52], [-38, -38], [-24, -48], [-24, -32], [-10, -54], [-10, -40], [4, -50], [6, -34], [18, -46]].map(([x, y]) => round(x!, y!, 5, 4)).join(''), 3],
      spots('#7b4b2f', 1.8, [[-30, -44], [-16, -44], [-2, -46], [12, -42], [-44, -32]]),
    ],
    behind: ears('#c98d45', '#f4cfa4'),
    before: [['#7b4b2f', `${round(-6, -12, 2)}${round(2, -13, 2)}${round(-12, -4, 2)}${round(-11, 4, 1.8)}`], ['#6a4038', 'M15 1h8q0 4-4 5q-4-1-4-5Z']],
    tail(surface, { seed }, t, [x, y]) {
      // Both strokes end at this place, so the dark end stays on the tail as it swings.
      const tip: Spot = [x - 44, y - 6 + 9 * Math.sin(1.9 * t + 4 * seed)];
      limb(surface, '#e9b65e', 9, [x + 5, y + 4], [x - 26, y + 26], tip);
      // Only about 4 long, but its round caps make it a dark blob. It must follow the light stroke
      // to lie on top.
      limb(surface, '#7b4b2f', 9, [tip[0] + 3, tip[1] + 3], tip);
    },
  },
  tapir: {
    coat: '#8a6a58', shade: '#6f5346', leg: '#4f3d36', snout: '#a07f6b', feet: 'hoof', legs: 13, body: [-14, -44, 48, 27], head: [41, -57, 21, 15], muzzle: [17, 7, 10, 8], neck: 28, grazes: 28,
    behind: [['#6f5346', 'M-12-10Q-20-26-11-28Q-2-24-3-11Z'], ['#f1e7d8', 'M-13-25Q-11-29-8-27', 3]],
    before: [['#4f3d36', 'M-22-10Q-10-26 6-16', 5]],
    young: { markings: [['#f6e6c4', 'M-60-58Q-14-74 34-56M-62-46Q-14-60 36-46M-58-34Q-14-46 32-34', 4]] },
    tail: wagging('#6f5346', { wide: 7, long: 12, wag: 3, often: 6 }),
    // Its nose finds out everything.
    extra(surface, { seed, tilt }, t, [x, y]) {
      // Tilting the head makes it sniff harder: the swing is 4 at tilt 0 and 10 at tilt 0.5. The
      // tip also rises by the swing's size, so it moves in a bow.
      const feel = 4 * Math.sin(5 * t + 6 * seed) * (1 + 3 * Math.abs(tilt));
      limb(surface, '#a07f6b', 11, [x + 22, y + 5], [x + 33, y + 7], [x + 35 + feel, y + 19 - Math.abs(feel)]);
    },
  },
  anteater: {
    coat: '#8d8580', shade: '#756d69', snout: '#9f9791', feet: 'paw', legs: 13, body: [-6, -40, 40, 20], head: [38, -42, 13, 10], muzzle: null, neck: 20, grazes: 20, eye: [1, -2, 3],
    markings: [['#453e42', 'M2-66L24-58L44-30L20-26Z'], ['#f1ebe0', 'M-2-62L22-24', 3.5]],
    behind: [['#756d69', round(-8, -10, 5)], ['#9f9791', 'M-6-9Q26-8 56 6Q58 11 52 11Q22 10-6 9Z']],
    // One filled outline: over the top, down the far end and back underneath. The wave lifts the
    // upper bend while it lowers the end, and motion raises that upper corner by up to 8 at motion
    // 1.
    tail(surface, { seed, motion }, t, [x, y]) {
      const wave = 6 * Math.sin(1.7 * t + 5 * seed);
      surface.fillStyle = '#5d5558';
      surface.beginPath();
      surface.moveTo(x + 8, y - 4);
      surface.quadraticCurveTo(x - 30, y - 40 - wave, x - 52, y - 16 + wave - 8 * motion);
      surface.quadraticCurveTo(x - 60, y + 14, x - 46, y + 32 + wave);
      surface.quadraticCurveTo(x - 20, y + 30, x + 8, y + 12);
      surface.fill();
      // Takes the same wave, so the light streak moves with the hair around it.
      limb(surface, '#7d7477', 4, [x, y], [x - 26, y - 14], [x - 44, y + 10 + wave]);
    },
    extra(surface, { active, action, eating, tilt }, t, [x, y]) {
      // The tongue needs a meal, or an action still active that is foraging; the action's name
      // alone is not enough. Its tip darts between x + 56 and x + 80.
      if (eating || (active && action === 'forage')) limb(surface, '#e08a8c', 3, [x + 53, y + 12], [x + 64, y + 20], [x + 68 + 12 * Math.sin(13 * t), y + 26 + 9 * tilt]);
    },
  },
  armadillo: {
    coat: '#c8a684', shade: '#a98464', leg: '#8d6c52', snout: '#dcbc9c', legs: 9, stride: 8, body: [-8, -32, 42, 25], torso: 'M-52-12Q-54-60-8-60Q36-60 38-14Q-6-4-52-12Z', head: [42, -26, 15, 10], muzzle: [15, 3, 11, 5], neck: 14, grazes: 8, eye: [2, -2, 3.2],
    markings: [['#a98464', 'M-24-60Q-32-36-26-8M-12-62Q-18-36-13-6M1-62Q0-36 2-6M14-60Q18-36 16-6', 4]],
    behind: [['#a98464', 'M-8-6Q-16-26-7-26Q1-22-1-7ZM0-7Q0-24 7-23Q12-17 6-6Z']],
    tail: (surface, { seed }, t, [x, y]) => limb(surface, '#a98464', 6, [x + 6, y + 14], [x - 12, y + 22], [x - 28, y + 24 + 3 * Math.sin(3 * t + seed)]),
  },
  capybara: {
    coat: '#bd8a57', shade: '#9f7044', leg: '#6d4d36', snout: '#a87a4e', legs: 12, stride: 8, body: [-12, -36, 46, 26], torso: 'M-58-28Q-60-62-24-64Q14-66 32-48Q40-24 18-14Q-18-8-46-14Q-56-18-58-28Z', head: [40, -54, 20, 15], muzzle: [14, 5, 13, 12], neck: 28, grazes: 26, bounce: 1,
    behind: [['#9f7044', `${round(-13, -13, 5.5)}${round(-2, -15, 5)}`]],
    // Everybody likes to sit on a capybara.
    extra(surface, { seed, motion, tilt }, t) {
      // Only the sign is used below, so the bird flips from one side to the other at once, about
      // every 3.5 units of t.
      const turn = Math.sin(0.9 * t + 7 * seed);
      // The bird tips twice as far as the capybara tilts, around its own feet on the back.
      turned(surface, -20, -65 - 2 * motion, 2 * tilt, () => {
        oval(surface, '#f0c64e', 0, -6, 9, 7);
        oval(surface, '#f0c64e', 5 * Math.sign(turn), -14, 6);
        // The wing goes to the opposite side from the head, which makes the direction readable.
        oval(surface, '#8a6a3a', -3 * Math.sign(turn), -6, 5, 3.5);
        limb(surface, '#e07f3e', 3.4, [10 * Math.sign(turn), -14], [14 * Math.sign(turn), -13]);
        oval(surface, '#2f2a28', 7 * Math.sign(turn), -15.5, 1.4);
      });
    },
  },
  otter: {
    coat: '#8a6147', shade: '#6f4b37', snout: '#f2dfc3', body: [-16, -26, 52, 16], head: [40, -40, 17, 14], muzzle: [11, 5, 10, 8], neck: 22, legs: 10, stride: 9, bounce: 5, grazes: 12,
    behind: [['#6f4b37', `${round(-12, -9, 4.5)}${round(4, -13, 4.5)}`]], before: [['#4a332a', round(18, 1, 4, 3)], ['#f2dfc3', 'M14 9L30 6M14 11L30 13', 1.3]],
    tail: (surface, { seed }, t, [x, y]) => limb(surface, '#6f4b37', 13, [x + 8, y + 8], [x - 16, y + 14], [x - 42, y + 14 + 7 * Math.sin(2.6 * t + seed)]),
    // On its back it keeps its favourite stone on its belly.
    extra(surface, { roll }) {
      // The absolute value lets the stone appear for a roll in either direction, once it is past
      // 1.2.
      if (Math.abs(roll) > 1.2) oval(surface, '#c9c3b4', 0, -8, 9, 7);
    },
  },
};
