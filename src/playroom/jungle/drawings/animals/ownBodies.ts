/** Those who are built like nobody else. */
import { draw, oval as round } from '../../../../lib/page/pathArt';
import type { Posed } from '../../rules/animal';
import type { Kind } from '../../rules/species';
import { eye, limb, mouthOf, nodOf, oval, turned, type Spot, type Surface } from './parts';

/**
 * `hold` has already moved, scaled and turned the surface: zero is the ground, up is negative, and
 * the animal looks towards positive x.
 */
export type Body = (surface: Surface, animal: Posed, t: number) => void;

const { sin, cos, abs, min, max, PI } = Math;

const monkey: Body = (surface, animal, t) => {
  const { seed, wave, active, action, peek, reach, age } = animal;
  // Swinging swaps both arms for raised ones and adds the liana. The hands end near its lower end,
  // at about -110, so the three belong together.
  const swings = active > 0 && action === 'swing';
  const [coat, dark, skin] = ['#a4623c', '#7f482d', '#5d4038'];
  // Moves only the outer end of the tail; its root and first bend stay with the body.
  const curl = 5 * sin(1.6 * t + 6 * seed);
  limb(surface, dark, 8, [-16, -14], [-46, -6], [-44 + curl, -40], [-30 + curl, -46], [-30 + curl, -34]);
  // Its liana hangs from higher up in the crown.
  if (swings) limb(surface, '#6d9a52', 5, [-6, -108], [-2, -170], [4, -250]);
  // Far arm and leg.
  if (swings) limb(surface, dark, 9, [6, -52], [2, -78], [8, -108]);
  else limb(surface, dark, 9, [8, -48], [24, -34], [22, -18]);
  limb(surface, dark, 10, [-6, -14], [16, -22], [18, -4]);
  oval(surface, coat, 0, -34, 22, 27, 0.15);
  oval(surface, '#c78a5c', 8, -32, 12, 18, 0.15);
  limb(surface, coat, 10, [-10, -14], [8, -26], [8, -3]);
  // Waving to either side raises the near arm. Reaching holds it at 0.8 or higher, which puts the
  // hand at about -70, against -88 for a full wave.
  const lift = max(abs(wave), reach > 0 ? 0.8 : 0, 0);
  // Peeking makes the head duck and come up again: with `peek` at 1 it moves between -72 and -42.
  turned(surface, 8 + 2 * sin(2 * t + seed), -72 + 30 * peek * (0.5 + 0.5 * sin(5 * age)), 0.12 * sin(1.3 * t + 4 * seed), () => {
    oval(surface, dark, -19, 0, 7);
    oval(surface, dark, 17, -2, 7);
    oval(surface, coat, 0, -1, 20, 18);
    oval(surface, '#d9a780', 4, 3, 14, 12);
    const open = mouthOf(animal);
    if (open > 0.1) oval(surface, skin, 7, 8, 5, 2 + 5 * open);
    else limb(surface, skin, 2, [1, 7], [7, 11], [13, 7]);
    eye(surface, animal, t, -1, -2, 3.2);
    eye(surface, animal, t, 10, -2, 3.2);
  });
  if (swings) limb(surface, coat, 10, [-6, -50], [-14, -80], [-6, -112]);
  else limb(surface, coat, 10, [-8, -50], lift ? [-28, -58] : [-24, -38], lift ? [-26 + 9 * wave, -88 * lift] : [-10, -24]);
};

/** It hangs below its branch, and is in no hurry. */
const sloth: Body = (surface, animal, t) => {
  const [coat, dark, light] = ['#a99878', '#86765c', '#efe2c6'];
  const { wave, seed, peek } = animal;
  const slow = 3 * sin(0.5 * t + 6 * seed);
  // The origin moves up to the branch, so within this drawing y counts downwards from there and
  // the whole body sways around its hold by at most 0.09.
  turned(surface, 0, -104, 0.03 * slow, () => {
    for (const x of [-34, 30]) limb(surface, dark, 12, [0.5 * x, 44], [x - 4, 26], [x, 0]);
    oval(surface, coat, 0, 50, 40, 21);
    oval(surface, '#92a06c', -12, 58, 17, 7, 0.2);
    limb(surface, coat, 13, [-22, 44], [-30, 22], [-22, 0]);
    // One arm slowly reaches out to the child.
    if (wave > 0.05) limb(surface, coat, 13, [20, 48], [44, 52 + 10 * wave], [54 + 8 * wave, 30 + 46 * wave]);
    else limb(surface, coat, 13, [20, 44], [32, 24], [20, 0]);
    // The claws come after the limbs, to lie on top of them. Those on the right stay while the
    // near arm reaches out, because the far arm still holds on there.
    for (const x of [-36, -30, -24, 18, 24, 30]) limb(surface, light, 3, [x, -2], [x + 3, -8], [x + 5, -3]);
    turned(surface, 40, 46 + 8 * peek, 0.15 + 0.5 * peek + 0.02 * slow, () => {
      oval(surface, coat, 0, 0, 19, 18);
      oval(surface, light, 3, 1, 15, 13);
      limb(surface, dark, 6, [-8, 3], [-3, 0]);
      limb(surface, dark, 6, [9, 0], [15, 3]);
      eye(surface, animal, t, -3, -1, 2.7);
      eye(surface, animal, t, 9, -1, 2.7);
      oval(surface, '#5a463c', 3, 4, 3.6, 2.6);
      limb(surface, '#5a463c', 2, [-3, 8], [3, 11 + 2 * wave], [10, 8]);
    });
  });
};

const frog: Body = (surface, animal, t) => {
  const { z, sing, phase } = animal;
  // Stretches the legs with the height of the leap and stays at 1 from 50 upwards. Halfway, at 25,
  // the far hind foot has gone from -28 to -47.
  const flies = min(1, z / 50);
  // Pulses between 0.4 and 1 times `sing`, so the throat stays swollen for as long as the song is
  // at its full strength.
  const throat = sing * (0.7 + 0.3 * sin(9 * phase));
  const [coat, dark] = ['#3d4a52', '#2c363d'];
  limb(surface, dark, 10, [-22, -16], [-44 - 12 * flies, -30 + 22 * flies], [-28 - 38 * flies, -3 + 14 * flies]);
  limb(surface, dark, 7, [14, -14], [24, -4], [20 + 10 * flies, -2]);
  oval(surface, coat, -4, -22, 32, 17, -0.3);
  if (throat > 0.05) oval(surface, '#f0e6a8', 24, -17, 8 + 16 * throat, 7 + 14 * throat);
  oval(surface, coat, 20, -32, 18, 14, -0.15);
  // The stripes lie between the body and the near legs, so they must be painted after the one and
  // before the others.
  limb(surface, '#f3d04c', 4.5, [-34, -16], [-8, -42], [22, -44]);
  limb(surface, '#f3d04c', 4.5, [-30, -10], [-4, -28], [30, -34]);
  limb(surface, coat, 11, [-18, -14], [-34 - 14 * flies, -22 + 20 * flies], [-14 - 44 * flies, -3 + 10 * flies]);
  limb(surface, coat, 8, [8, -14], [16, -4], [10 + 14 * flies, -2]);
  draw(surface, [['#5fa8c9', 'M-36-5q8 6 18 2M2-3q8 5 16 1', 4]]);
  oval(surface, coat, 22, -44, 8);
  eye(surface, animal, t, 23, -45, 4.4, '#20262b');
  limb(surface, '#f3d04c', 2, [24, -27], [32, -26], [37, -31]);
};

const butterfly: Body = (surface, { age, seed, wing, motion, eating }, t) => {
  // Stays between 0.25 and 1, so the wings never narrow to a line. They beat faster in flight or
  // on the move.
  const open = 0.25 + 0.75 * abs(sin((wing || motion ? 11 : 3.2) * t + 8 * seed));
  // Hovering lifts and lowers it by up to 12. A meal stops that, which keeps the body at a steady
  // height.
  const rise = eating ? 0 : 12 * sin(1.7 * age + 9 * seed);
  turned(surface, 0, -52 + rise, 0.25 * sin(1.1 * t + seed), () => {
    for (const side of [-1, 1]) {
      // The wing is drawn once, for the right side. A negative width mirrors it for the left, and
      // `open` narrows both alike.
      turned(surface, 0, 0, 0, () =>
        draw(surface, [
          ['#24365c', 'M2 2Q10-46 50-44Q66-38 54-12Q46 6 30 4Q50 12 42 32Q26 46 10 24Q4 14 2 2Z'],
          ['#3f8fe0', 'M4 0Q14-36 46-36Q54-30 44-12Q34 2 4 0Z'],
          ['#58a9ee', 'M5 5Q34 8 34 26Q24 36 12 20Z'],
          ['#bfe2fb', `${round(45, -28, 3)}${round(50, -18, 2.4)}${round(34, 27, 2.6)}`],
        ]), side * open, 1);
    }
    limb(surface, '#2b2a38', 6, [0, -12], [0, 18]);
    limb(surface, '#2b2a38', 2, [-1, -14], [-4, -26], [-10, -30]);
    limb(surface, '#2b2a38', 2, [1, -14], [4, -26], [10, -30]);
  });
};

/** A whole street of them, each with its piece of a leaf. One rides on top and keeps watch. */
const ants: Body = (surface, { age, gait, seed }, t) => {
  for (let ant = 0; ant < 6; ant++) {
    // Runs from -1 to 1 and starts over, with the ants a sixth of the way apart. At age and gait
    // 0, ant 0 is at -1 and ant 3 in the middle. Standing still, a round takes 6.25 of `age`.
    const way = ((0.16 * age + 0.02 * gait + ant / 6) % 1) * 2 - 1;
    const [x, y] = [78 * way, -6 + 7 * sin(4 * way + 6 * seed)];
    // Full size up to 0.8 of the way to either end, then down to nothing, which hides the jump
    // back to the start.
    const size = 0.9 * min(1, 5 * (1 - abs(way)));
    turned(surface, x, y, 0.1 * sin(9 * t + ant), () => {
      limb(surface, '#7a4030', 2, [-8, 3], [-5 + 3 * sin(16 * t + ant), 8]);
      limb(surface, '#7a4030', 2, [0, 3], [1 - 3 * sin(16 * t + ant), 8]);
      limb(surface, '#7a4030', 2, [7, 3], [10 + 3 * sin(16 * t + ant), 8]);
      draw(surface, [['#a2563c', `${round(-10, 0, 7, 5)}${round(0, 0, 4.5, 4)}${round(9, -1, 6, 5)}`]]);
      oval(surface, '#2f2320', 11, -2, 1.5);
      draw(surface, [[ant % 2 ? '#7fb45a' : '#93c267', 'M4-5Q-22-10-18-32Q4-40 16-24Q18-10 4-5Z'], ['#e3f0c4', 'M3-7Q0-20-10-30', 1.8]]);
      if (ant === 2) {
        draw(surface, [['#a2563c', `${round(-4, -36, 4, 3)}${round(2, -38, 3.4)}`]]);
        limb(surface, '#a2563c', 1.6, [3, -40], [8 + 2 * sin(6 * t), -46]);
      }
    }, size);
  }
};

const dolphin: Body = (surface, animal, t) => {
  // One beat moves tail and flipper together. The tail takes double the angle, up to 0.32 either
  // way.
  const beat = 0.16 * sin(2.2 * animal.swimPhase);
  turned(surface, 0, -34, 0, () => {
    turned(surface, -44, 4, beat * 2, () => draw(surface, [['#d78a9c', 'M8-6Q-12-8-34-26Q-32-8-24 0Q-34 10-32 26Q-10 12 8 8Z']]));
    draw(surface, [
      ['#eba7b3', 'M-50 4Q-34-26 6-28Q34-28 46-12Q62-8 78-4Q82 1 76 4Q58 8 44 8Q20 24-14 20Q-38 16-50 4Z'],
      ['#f9d3d6', 'M-30 12Q6 12 44 4Q58 4 76 2Q76 5 70 5Q56 9 44 8Q20 24-14 20Q-24 18-30 12Z'],
      ['#d78a9c', 'M-16-23Q-10-34-2-36Q0-30 4-28Z'],
    ]);
    turned(surface, 14, 12, 0.5 + beat, () => draw(surface, [['#d78a9c', 'M-6-2Q0 20-14 28Q-20 12-14-2Z']]));
    eye(surface, animal, t, 38, -9, 3.4);
    limb(surface, '#b96a7d', 2, [46, 1], [60, 2], [73, -1]);
    oval(surface, '#f2bdc4', 33, 0, 4.6, 3);
  });
};

const caiman: Body = (surface, animal, t) => {
  // Bends the tail into an S: the tip moves by up to 9 while the middle goes 0.4 times as far the
  // other way.
  const sway = 9 * sin(1.8 * animal.swimPhase);
  const open = mouthOf(animal);
  limb(surface, '#5f7a55', 19, [-34, -16], [-60, -10 + 0.4 * sway], [-84, -12 - sway]);
  limb(surface, '#4f6847', 8, [-30, -12], [-38, -2]);
  limb(surface, '#4f6847', 8, [18, -12], [26, -2]);
  draw(surface, [
    ['#6f8c61', 'M-48-14Q-40-34 0-34Q30-34 38-20Q30-4-6-4Q-40-4-48-14Z'],
    ['#4f6847', 'M-42-28l8-9 7 6 8-9 7 7 9-8 7 8 9-6 7 9Z'],
    ['#cfd8a6', 'M-38-9Q-4-13 32-14Q22-4-6-4Q-30-4-38-9Z'],
  ]);
  // Both jaws turn around nearly the same point, the lower one down by 0.35 and the upper one up
  // by 0.45. The eye belongs to the upper jaw and so rises with it.
  turned(surface, 32, -18, 0.35 * open, () => draw(surface, [['#cfd8a6', 'M-4 0L52 0Q56 7 48 8Q20 11-4 8Z']]));
  turned(surface, 32, -20, -0.45 * open, () => {
    draw(surface, [['#6f8c61', 'M-8-8Q0-24 14-15Q34-10 54-8Q58 1 50 3L-6 6Z'], ['#fdf8e8', 'M14 3l3 6 3-6 4 0 3 6 3-6 4 0 3 6 3-6Z'], ['#4f6847', round(49, -6, 2.4, 1.8)]]);
    oval(surface, '#7d9a6d', 4, -15, 8, 7);
    eye(surface, animal, t, 6, -16, 4, '#3a3a24');
  });
};

const turtle: Body = (surface, animal, t) => {
  const { hide, gait, motion, phase } = animal;
  const out = 1 - hide;
  // Added to the far hind and near front foot and taken from the other two, so the legs move in
  // diagonal pairs.
  const step = 6 * sin(gait * 2) * motion;
  const skin = '#9db36c';
  if (out > 0.05) {
    limb(surface, '#7f9455', 13, [-26, -14], [-34 + step, -4]);
    limb(surface, '#7f9455', 13, [20, -14], [30 - step, -4]);
    limb(surface, '#7f9455', 6, [-36, -12], [-50 * out, -7]);
  }
  const [shake, dip] = nodOf(animal, t, 14);
  // It looks whether the child is still there.
  const look = hide > 0.8 ? 0.35 * max(0, sin(2.2 * phase)) : out;
  // Fully out, the head lies at 56; hidden, it draws back to 22. Above a `hide` of 0.8 it peeps
  // out again and again, by up to 12.
  const head: Spot = [22 + 34 * look + shake * out, -24 - 8 * out + dip];
  limb(surface, skin, 14, [18, -18], head);
  oval(surface, skin, head[0] + 4, head[1] - 2, 13, 11);
  eye(surface, animal, t, head[0] + 8, head[1] - 5, 3.2);
  limb(surface, '#6c7f48', 2, [head[0] + 7, head[1] + 3], [head[0] + 12, head[1] + 4], [head[0] + 16, head[1]]);
  if (out > 0.05) {
    limb(surface, skin, 13, [-18, -12], [-22 - step, -4]);
    limb(surface, skin, 13, [10, -12], [16 + step, -4]);
  }
  // The shell goes last, because it has to cover the roots of the limbs and most of a head that is
  // drawn in.
  draw(surface, [
    ['#8a6a46', 'M-46-13Q-42-54-4-56Q34-54 38-13Q-4-3-46-13Z'],
    ['#b08a58', 'M-38-18Q-34-49-4-51Q26-49 30-18Q-4-12-38-18Z'],
    ['#cda970', 'M-14-46l18-1 9 11-8 12-20 0-8-11ZM-36-24l6-9 10 1 5 10-6 6ZM10-22l6-10 9 0 3 11Z'],
    ['#e0c78f', 'M-46-14Q-4-3 38-14Q36-7-4-5Q-42-7-46-14Z'],
  ]);
};

const fishColours = [['#e8734f', '#f6c35c'], ['#4f9fb8', '#c9ecec'], ['#e7b23f', '#fbeeb4']] as const;
/** A little school: it parts before a finger and finds together again. */
const fish: Body = (surface, animal, t) => {
  const { swimPhase, scatter, seed } = animal;
  // The seed picks the colours for the whole school: 0.5 gives the second pair. The remainder
  // keeps a seed of exactly 1 inside the list.
  const [coat, belly] = fishColours[Math.floor(3 * seed) % 3]!;
  for (let one = 0; one < 5; one++) {
    // Spreads the places around their common middle, up to 3.1 times as far. Back at 0 the fish
    // return to their old order, since each place depends only on its number and the time.
    const apart = 1 + 2.1 * scatter;
    const x = (40 * cos(2.5 * one + 1) + 5 * sin(1.3 * t + one)) * apart;
    const y = -26 + (17 * sin(2.5 * one + 1) + 4 * cos(1.7 * t + 2 * one)) * apart;
    turned(surface, x, y, 0.8 * scatter * sin(3 * one), () => {
      // Narrows the tail fin to between 0.4 and 1 of its length, which looks like a beat seen from
      // the side. The number of the fish shifts its phase.
      turned(surface, -13, 0, 0, () => draw(surface, [[coat, 'M4 0L-13-9Q-9 0-13 9Z']]), 0.7 + 0.3 * sin(3 * swimPhase + one), 1);
      draw(surface, [[coat, 'M-14 0Q-2-14 16-2Q18 1 15 3Q-2 12-14 0Z'], [belly, 'M-8 3Q4 3 15 2Q4 10-8 3Z'], [belly, 'M0-7Q3 0 0 7', 3]]);
      oval(surface, '#2f2a2e', 10, -2.5, 1.9);
    }, 1.35);
  }
};

const anaconda: Body = (surface, animal, t) => {
  const { hide, peek, seed, gait, age } = animal;
  const [coat, dark] = ['#8da05a', '#5f7140'];
  const places: Spot[] = [];
  const marks: Spot[] = [];
  // Stretched out in waves; coiled up, it is a heap of rings.
  for (let part = 0; part <= 16; part++) {
    // Sixteen steps of 0.92 make about two and a third rounds when coiled.
    const turn = part * 0.92;
    const long: Spot = [-82 + 8.6 * part, -10 + 9 * sin(0.8 * part - gait * 2 - 0.8 * t + 6 * seed)];
    // The rings shrink from 38 to about 19 across their half width and climb by 27, which heaps
    // them up towards the head.
    const ring: Spot = [(38 - 1.2 * part) * cos(turn), -12 - 1.7 * part + 11 * sin(turn)];
    // `hide` blends the two shapes part by part: 0 is stretched out, 1 coiled up, and 0.5 puts
    // each part halfway between.
    const at: Spot = [long[0] + (ring[0] - long[0]) * hide, long[1] + (ring[1] - long[1]) * hide];
    places.push(at);
    if (part % 2) marks.push(at);
  }
  // Relies on the loop running to 16 inclusive. The head continues from this last part, so it
  // follows the body in both shapes.
  const last = places[16]!;
  const head: Spot = [last[0] + 12, last[1] - 16 - 26 * peek - 5 * abs(sin(0.8 * age))];
  limb(surface, coat, 17, ...places, head);
  surface.fillStyle = dark;
  surface.beginPath();
  for (const [x, y] of marks) {
    // Starts each mark where its ellipse begins, or the path would join it to the one before.
    surface.moveTo(x + 6, y - 2);
    surface.ellipse(x, y - 2, 6, 4.6, 0, 0, 2 * PI);
  }
  surface.fill();
  // The tongue shows for 0.6 out of every 2 of `t`. It is painted before the head, which hides its
  // root.
  if ((0.5 * t + seed) % 1 < 0.3) limb(surface, '#d65f62', 2.4, [head[0] + 18, head[1] + 3], [head[0] + 32, head[1] + 3 + 3 * sin(22 * t)]);
  oval(surface, coat, head[0] + 4, head[1], 17, 11.5, 0.12);
  oval(surface, '#d8c77c', head[0] + 7, head[1] + 5, 12, 5, 0.12);
  eye(surface, animal, t, head[0] + 7, head[1] - 4, 3.4);
};

/** Rolled up, nothing of it can be seen but its shell. */
export function drawBall(surface: Surface, { phase, active, action }: Posed, t: number) {
  // Rolling turns it on and on with the phase; merely hiding makes it tremble by 0.12 at most.
  const rolls = active > 0 && action === 'roll' ? 5 * phase : 0.12 * sin(5 * t);
  turned(surface, -4, -28, rolls, () => {
    oval(surface, '#c8a684', 0, 0, 29);
    draw(surface, [['#a98464', 'M-12-26Q-20 0-10 27M2-29Q-4 0 4 29M15-25Q12 0 16 24', 4], ['#dcbc9c', 'M20-16Q30 0 18 20Q12 2 20-16Z']]);
  });
}

/**
 * `drawWild` looks here before it falls back to `drawRig`, and `holdsMeal` is false for each kind
 * listed. The constants' names serve as the keys, so they must match the kinds. The armadillo is
 * absent because it is a ball only at times.
 */
export const OWN_BODIES: Readonly<Partial<Record<Kind, Body>>> = { monkey, sloth, frog, butterfly, ants, dolphin, caiman, turtle, fish, anaconda };
