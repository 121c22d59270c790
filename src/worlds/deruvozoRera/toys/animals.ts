/*
 * Draws a dog, a hen and a chick as layered vector shapes and hands their draw functions to
 * registerToy as the module loads; nothing is exported. A draw function works out its whole pose
 * from `pulse` and `clock` and keeps nothing between calls, so the same two values give the same
 * picture. `pulse` goes through `stage` to set how strong a movement is, while `clock` drives the
 * repeating swings. Later shapes cover earlier ones, so the order of calls decides what is near
 * and what is far.
 */
import { dye, ink, oval, stage, type Pen, type Tones } from './pen';
import { registerToy } from './registerToy';

const coat: Tones = ['#f3c58c', '#dda260', '#b67a40'];
/**
 * Starts one step down: its middle tone is the darkest tone of `coat`, which sets the far legs and
 * far ear back behind the near ones.
 */
const farCoat: Tones = ['#c58a4c', '#b67a40', '#9a6432'];
/**
 * The origin lies near the top, so turning the path swings the leg from the hip. Its lowest point
 * is 31, and placing it at y -31 puts the sole on the ground at 0.
 */
const leg = 'M-8 -6Q0 -12 8 -6L6 22Q7 30 0 31H-9Q-13 31 -12 26Q-10 23 -6 22Z';

registerToy('dog', (pen, pulse, clock) => {
  const run = stage(pulse, 0.16, 0.6);
  // Scaling by `run` keeps the legs still until the run begins; at full run they swing 0.62 either
  // way.
  const stride = Math.sin(clock * 15 + 1) * 0.62 * run;
  // Shares the phase of `stride`, so the body is highest, by 5, as the legs pass under it and
  // lowest at full swing. The absolute value gives two bobs to one swing cycle; change both phases
  // together.
  const bob = Math.abs(Math.cos(clock * 15 + 1)) * 5 * run;
  const paw = (x: number, y: number, tones: Tones, swing: number) =>
    pen.at({ x, y, turn: swing }, () => pen.solid(leg, tones, { depth: 1.6, print: () => pen.fill('M-20 20H20V40H-20Z', dye.cream[0]) }));
  pen.at({ y: -bob }, () => {
    pen.at({ x: 37, y: -47, turn: Math.sin(clock * (2 + 16 * run)) * (0.08 + 0.22 * run) }, () => pen.cord('M0 0C16 -4 25 -20 15 -31C8 -38 -2 -32 3 -24', coat[1], 7));
    // The dog faces left, and diagonal legs share a sign: the near front leg at -24 moves with the
    // far hind leg at 36. Both far legs and the near front leg come before the body, which hides
    // their tops; the near hind leg comes after it.
    paw(-13, -31, farCoat, -stride);
    paw(36, -31, farCoat, stride);
    paw(-24, -31, coat, stride);
    pen.solid('M-34 -58C-20 -60 -4 -55 12 -55C32 -56 47 -52 47 -36C47 -26 42 -20 33 -21C20 -23 10 -20 -4 -18C-24 -16 -38 -24 -39 -38Q-40 -50 -34 -58Z', coat, {
      depth: 4,
      print: () => pen.fill('M-46 -44C-20 -40 -24 -24 8 -25V0H-46Z', dye.cream[0]),
    });
    paw(27, -31, coat, -stride);
    // A slow idle nod of 0.045 either way, lowered by 0.08 at full run. Everything on the face is
    // drawn in this group, so it follows the nod.
    pen.at({ x: -26, y: -58, turn: Math.sin(clock * 1.6) * 0.045 - run * 0.08 }, () => {
      pen.solid('M6 -28L0 -48Q14 -44 17 -24Z', farCoat, { depth: 1.6 });
      // The condition and the stage both begin at 0.3, so change them together. The tongue
      // lengthens through `down` and is drawn before the head, which covers its root.
      if (pulse > 0.3) pen.at({ x: -25, y: 2, turn: 0.2, down: stage(pulse, 0.3, 0.7) }, () => pen.solid('M-5 0H6Q8 13 1 14Q-6 13 -5 0Z', dye.rose, { depth: 1, width: 1.8 }));
      pen.solid('M4 -31C18 -24 18 -2 6 4C-4 9 -24 9 -36 3C-45 -2 -44 -12 -35 -14C-28 -16 -27 -19 -24 -25C-18 -36 -6 -37 4 -31Z', coat, {
        depth: 3.6,
        print: () => pen.fill('M-50 -6C-36 -10 -22 -10 -14 0Q-10 8 -14 14H-50Z', dye.cream[0]),
      });
      pen.solid('M-7 -31Q-4 -49 4 -52Q18 -42 15 -25Q4 -22 -7 -31Z', coat, { depth: 2, print: () => pen.fill('M-1 -31Q1 -42 5 -46Q12 -38 10 -28Z', dye.rose[0]) });
      pen.fill(oval(-15, -16, 3.1, 3.9), ink);
      pen.fill(oval(-16, -17.4, 1.2), '#ffffff');
      pen.solid(oval(-40, -9, 5, 4.2), dye.ink, { depth: 1, width: 1.6 });
      pen.line('M-36 -4Q-30 3 -21 0', ink, 2);
    });
    // Drawn after the head but outside its group: the collar covers the joint and stays with the
    // body while the head nods.
    pen.cord('M-35 -47Q-22 -44 -10 -53', dye.rose[1], 5, 1.8);
    pen.solid(oval(-27, -41, 4.6), dye.sun, { depth: 1.2, width: 1.8 });
  });
}, 54);

interface Plumage {
  body: Tones;
  neck: Tones;
  wing: Tones;
  /**
   * Leaving this out is what makes the bird a chick. It also decides the wattle, the outline of
   * the neck and the patch that blends neck into body.
   */
  tail?: Tones;
}

/**
 * Shares its crown and back curves with `downyNeck`, so one beak and one pair of eye positions fit
 * both birds. The lower edges differ: feather points here, a smooth curve there.
 */
const hackle = 'M-8 -41C8 -41 12 -28 14 -14C16 -2 22 4 24 10L14 8L10 17L0 10L-8 17L-14 8L-23 10C-24 0 -28 -8 -29 -20C-29 -34 -20 -41 -8 -41Z';
const downyNeck = 'M-8 -41C8 -41 12 -28 14 -14C16 -6 18 0 16 4C6 12 -10 10 -22 1C-25 -4 -28 -10 -29 -20C-29 -34 -20 -41 -8 -41Z';

/** Hen and chick are one bird; only the grown one has a comb and long tail feathers. */
function chicken(pen: Pen, { body, neck, wing, tail }: Plumage, pulse: number, clock: number) {
  const steps = stage(pulse, 0.05, 0.4);
  const stride = Math.sin(clock * 12 + 1);
  // The bob runs 0.6 out of phase with `stride`, so head and feet do not move in lockstep. With
  // both stages at 1 the turn stays between -0.2 and -0.04.
  const peck = Math.sin(clock * 12 + 0.4) * 0.08 * steps + stage(pulse, 0.2, 1) * -0.12;
  // A foot leaves the ground on positive swing alone, by up to 5; on negative swing the maximum
  // holds it down. The two calls pass opposite signs, so the feet lift in turn.
  const foot = (x: number, swing: number) => pen.at({ x, y: -20 - Math.max(0, swing) * 5, turn: swing * 0.45 }, () => pen.cord('M0 0V17M-11 19L0 16L8 19M0 16L-3 20', '#f0a035', 3.4, 1.8));
  foot(16, -stride * steps);
  if (tail) {
    // The sway grows with the index, 0.06, 0.12 and 0.18 times the stride, so the feathers spread
    // and close instead of moving as one piece.
    [0.62, 0.24, -0.14].forEach((fan, index) => pen.at({ x: 38, y: -52, turn: fan + steps * stride * 0.06 * (index + 1) }, () => pen.solid('M-8 4C-10 -16 -4 -32 10 -35C21 -30 18 -10 9 4Z', tail, { depth: 2.6 })));
  } else {
    pen.at({ x: 40, y: -52 }, () => pen.solid('M-8 6Q-2 -20 14 -22Q18 -8 6 8Z', body, { depth: 2 }));
  }
  foot(-2, stride * steps);
  pen.solid('M-36 -60C-34 -76 -12 -76 2 -66C16 -58 34 -62 48 -66C58 -44 44 -14 8 -14C-24 -14 -38 -36 -36 -60Z', body, { depth: 5.5 });
  pen.at({ x: -14, y: -58, turn: peck }, () => {
    if (tail) {
      pen.solid('M-19 -36Q-23 -46 -15 -46Q-11 -53 -5 -47Q3 -50 3 -36Z', dye.rose, { depth: 2 });
      pen.solid('M-28 -18Q-34 -6 -28 -2Q-20 -4 -22 -18Z', dye.rose, { depth: 1.6, width: 2 });
    }
    pen.solid('M-32 -28L-45 -20L-30 -16Z', ['#ffcb6b', '#f0a035', '#cc7a1e'], { depth: 1.6, width: 2.2 });
    pen.solid(tail ? hackle : downyNeck, neck, { depth: 3.6 });
    // The down of a chick hides where its neck begins.
    if (!tail) pen.fill('M-21 -3C-10 -8 4 -12 11 -12C19 -4 24 8 19 14C4 22 -12 18 -17 8Z', body[1]);
    pen.fill(oval(-17, -25, 3.4, 4), ink);
    pen.fill(oval(-18, -26.4, 1.3), '#ffffff');
  });
  // The wing points right from its origin, so the negative turn raises it. At full stage it flaps
  // between -0.3 and -0.7 with the stride.
  pen.at({ x: 6, y: -48, turn: -stage(pulse, 0.1, 0.8) * (0.5 + stride * 0.2) }, () => {
    pen.solid('M-8 -6C4 -12 26 -8 36 -2C32 8 28 10 24 10C22 16 16 18 12 16C4 20 -10 10 -8 -6Z', wing, { depth: 3 });
    pen.line('M10 6Q16 6 20 2M2 4Q6 6 9 4', wing[2], 2.2);
  });
}

const rust: Tones = ['#dd8a58', '#b9603a', '#8c4328'];

registerToy('hen', (pen, pulse, clock) => chicken(pen, { body: rust, neck: dye.sun, wing: ['#c97648', '#9e4f30', '#743720'], tail: ['#a5603e', '#7d4129', '#5b2d1c'] }, pulse, clock), 50);

const down: Tones = ['#fff2a8', '#fddc58', '#e0ae2e'];

// Passes no `tail`, and gives body and neck the same tones so that the patch over the joint blends
// in.
registerToy('chick', (pen, pulse, clock) => pen.at({ across: 0.65 }, () => chicken(pen, { body: down, neck: down, wing: ['#ffe98a', '#f6c93f', '#d49c22'] }, pulse, clock)), 36);
