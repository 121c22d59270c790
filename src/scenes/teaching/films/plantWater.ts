/** A thirsty plant is watered, and one sees the water rise. */
import { glide, mix, part } from '../../../lib/easing';
import { dot, line, oval, path } from '../../../pictures/shapes';
import { along, gone, type Bend, type Spot } from './curve';
import type { Film, Piece } from './film';

/**
 * The layers of earth, the falling drops and the wet patch follow this height. The roots, the stem
 * and the leaves have their own numbers and would have to be moved by hand.
 */
const soilTop = 322;
/** Without the sun, for pictures that speak about light. */
export const garden =
  path('M0 0H840V600H0Z', '#DDF0FA') +
  path(`M0 ${soilTop - 34}Q130 ${soilTop - 66} 300 ${soilTop - 26}T840 ${soilTop - 40}V${soilTop + 20}H0Z`, '#B9DB9A') +
  path(`M0 ${soilTop}Q210 ${soilTop - 12} 420 ${soilTop}T840 ${soilTop}V600H0Z`, '#B98553') +
  path(`M0 ${soilTop + 80}Q210 ${soilTop + 66} 420 ${soilTop + 84}T840 ${soilTop + 78}V600H0Z`, '#A06F42') +
  path(`M0 ${soilTop + 196}Q210 ${soilTop + 184} 420 ${soilTop + 200}T840 ${soilTop + 190}V600H0Z`, '#875934') +
  [[70, 402, 17], [150, 470, 12], [760, 420, 15], [690, 500, 19], [560, 556, 12], [260, 560, 16], [800, 560, 10], [30, 540, 12]].map(([x, y, r]) => oval(x!, y!, r! * 1.3, r!, '#D9B58C') + oval(x! - 2, y! - 2, r! * 0.9, r! * 0.62, '#EBD2B0')).join('') +
  line('M96 512q18 -18 34 0t34 0', '#E58F86', 13) + dot(166, 507, 2.4, '#2E2A3B');

/** From the tip of each root to the foot of the stem. */
const roots: readonly Bend[] = [
  [[250, 430], [330, 408], [420, 330]],
  [[318, 506], [366, 452], [420, 330]],
  [[424, 526], [440, 440], [420, 330]],
  [[528, 500], [478, 450], [420, 330]],
  [[596, 424], [512, 410], [420, 330]],
];
/**
 * It runs from the soil upwards, so a growing progress means rising water. Its foot is 4 lower
 * than the point where the roots meet, which hides the joint.
 */
const stem: Bend = [[420, 334], [434, 236], [420, 130]];
/**
 * The lower leaves drink first, and the earliest starts at 10.2, after the water has reached the
 * top of the stem at 9.8.
 */
const leaves: readonly { foot: Spot; turn: number; size: number; from: number }[] = [
  { foot: [426, 268], turn: -58, size: 1.22, from: 10.2 },
  { foot: [427, 244], turn: 60, size: 1.26, from: 10.7 },
  { foot: [425, 184], turn: -44, size: 1, from: 11.3 },
  { foot: [423, 164], turn: 46, size: 0.96, from: 11.8 },
];
/**
 * The foot is the origin and the tip lies 118 above it, so a leaf can be placed by the point where
 * it grows from the stem.
 */
const leaf = (light: string, deep: string) => path('M0 0C-34 -22 -38 -84 0 -118C38 -84 34 -22 0 0Z', light) + path('M0 0C34 -22 38 -84 0 -118Z', deep);
const veins = line('M0 -8V-88M0 -34L-14 -50M0 -34L14 -50M0 -58L-11 -72M0 -58L11 -72', '#6BC3EE', 5);
const tired = leaf('#C6CF86', '#AEB56B');
/**
 * It has the same outline as the tired leaf, so it can fade in on top of it without a visible
 * edge.
 */
const fresh = leaf('#8FC56B', '#5B9A4B');

/**
 * The spout points to the left, so a negative turn lowers it for pouring.
 */
const can =
  line('M64 -50Q118 -50 104 6', '#B9721F', 13) + path('M-52 -58H62L54 50H-44Z', '#EBA234') + path('M22 -58H62L54 50H14Q34 0 22 -58Z', '#B9721F', 'opacity=".5"') + path('M-46 30L-128 -44L-112 -58L-40 -6Z', '#EBA234') + path('M-142 -36L-110 -74L-100 -62L-132 -26Z', '#D38D26') + oval(5, -58, 57, 11, '#8F5515');
const drop = path('M0 -15Q11 0 11 6A11 11 0 0 1 -11 6Q-11 0 0 -15Z', '#3FA0DC') + oval(-4, 3, 2.6, 4, '#FFFFFF', 'opacity=".8"');
const wet = oval(0, 0, 250, 92, '#5E3D22', 'opacity=".5"') + oval(0, 0, 170, 64, '#5E3D22', 'opacity=".35"');

export const plantWater: Film = {
  ground: garden + dot(92, 190, 60, '#FFE9B0', 'opacity=".5"') + dot(92, 190, 42, '#FBC95A'),
  stills: [3.4, 8.6, 14],
  pieces(seconds) {
    // The can tilts with this value, and drops show only above 0.95. So nothing falls while the
    // can is still tipping or already rising.
    const pours = glide(seconds, 0.6, 1.3) * (1 - glide(seconds, 4, 4.8));
    const soaked = glide(seconds, 1.6, 4.8);
    const inRoots = glide(seconds, 5.3, 7.4);
    // The stem begins 0.3 s before the roots are full, so the water does not seem to stop at the
    // foot.
    const inStem = glide(seconds, 7.1, 9.8);
    // Beside the leaves, onto the soil.
    const falling = [0, 1, 2, 3, 4, 5, 6, 7].map((one): Piece => {
      // Eight drops follow each other an eighth of a fall apart. The height uses t * t, so they
      // get faster on the way down, while the sideways drift stays even.
      const t = (seconds * 1.5 + one / 8) % 1;
      return [drop, { x: 590 - t * (one % 4) * 11, y: mix(262 - (one % 4) * 12, soilTop, t * t), scale: 0.8, opacity: pours > 0.95 ? 1 : 0 }];
    });
    // Drops come from the wet soil to the tips, and run on through the roots.
    const drinking = roots.flatMap((root, index) =>
      [0, 0.5].map((half): Piece => {
        // Two drops run through each root, half a round apart, and the 0.17 keeps neighbouring
        // roots from moving in step.
        const t = (seconds * 0.55 + index * 0.17 + half) % 1;
        const [x, y] = along(root, t);
        // A drop fades over the first and last sixth of its way, which hides the jump from the
        // stem back to the tip.
        return [drop, { x, y, scale: 0.62, opacity: seconds > 5 && seconds < 13 ? Math.min(1, t * 6) * Math.min(1, (1 - t) * 6) : 0 }];
      }),
    );
    // The wet patch spreads from under the spout at 565 to the roots at 420. The blue water lies
    // over the pale roots and stem as a thinner line, so their edges remain visible, and at
    // progress 0 it is left out.
    return [
      [wet, { x: mix(565, 420, soaked), y: mix(soilTop + 10, soilTop + 96, soaked), scale: [mix(0.4, 1, soaked), mix(0.2, 1, soaked)], opacity: soaked }],
      [roots.map((root) => line(gone(root, 1), '#F0DCC4', 17)).join('') + line(gone(stem, 1), '#9CC777', 27) + line(gone(stem, 1), '#D9EDC2', 15)],
      [roots.map((root) => (inRoots > 0 ? line(gone(root, inRoots), '#3FA0DC', 8) : '')).join('') + (inStem > 0 ? line(gone(stem, inStem), '#3FA0DC', 13) : '')],
      ...drinking,
      ...leaves.flatMap(({ foot: [x, y], turn, size, from }): Piece[] => {
        // The leaf takes 1.4 s to drink, and this one value sets its angle, its size and its
        // colour.
        const drunk = glide(seconds, from, from + 1.4);
        // A thirsty leaf hangs; one that has drunk stands up.
        const place = { x, y, turn: mix(turn * 2.05, turn, drunk) + 1.6 * Math.sin(seconds * 1.7 + turn), scale: size * mix(0.92, 1.08, drunk) };
        // The three layers share one place and so sway as one leaf. The tired one stays
        // underneath, and the blue veins fade from 13.4 on, leaving the fresh green.
        return [[tired, place], [fresh, { ...place, opacity: drunk }], [veins, { ...place, opacity: drunk * (1 - glide(seconds, 13.4, 14.8)) }]];
      }),
      ...falling,
      [can, { x: mix(820, 735, glide(seconds, 0, 0.9)) + 300 * glide(seconds, 4.4, 5.4), y: 242, turn: -24 * pours, opacity: seconds > 5.4 ? 0 : 1 }],
      [drop, { x: 420, y: along(stem, inStem)[1] - 4, scale: 1.25, opacity: part(seconds, 7.1, 7.4) * (1 - part(seconds, 9.9, 10.3)) }],
    ];
  },
};
