/** Rabbit packs for a picnic, and then the wind comes. */
import { glide, hop, mix, part } from '../../../lib/easing';
import { bird } from '../../../pictures/friends/bird';
import { rabbit, type RabbitPose } from '../../../pictures/friends/rabbit';
import { objectDrawings } from '../../../pictures/objects/drawings';
import { dot, line, oval, path } from '../../../pictures/shapes';
import { round } from '../../../pictures/svgText';
import type { Film, Piece } from './film';

/**
 * In the flowers, each petal is rotated around the flower's own centre before it is moved to its
 * place, so the order of translate and rotate matters.
 */
const meadow =
  path('M0 0H840V600H0Z', '#CDEBF5') +
  path('M0 330Q180 250 420 300T840 280V600H0Z', '#B9DB9A') +
  path('M0 400Q260 340 520 380T840 370V600H0Z', '#9CCB78') +
  path('M742 400C752 300 740 220 756 120H800C790 220 800 300 816 404Z', '#A6764C') +
  [[700, 96, 66], [772, 66, 84], [826, 130, 60], [742, 140, 52]].map(([x, y, r]) => dot(x!, y!, r!, '#5B9A4B') + dot(x! - r! * 0.16, y! - r! * 0.18, r! * 0.78, '#7DB85C')).join('') +
  [[70, 470], [130, 540], [800, 480], [610, 556], [36, 400]].map(([x, y]) => [0, 72, 144, 216, 288].map((turn) => oval(0, -9, 6, 9, '#FFFFFF', `transform="translate(${x} ${y}) rotate(${turn})"`)).join('') + dot(x!, y!, 6, '#FBC95A')).join('');

const fruit = (name: string) => `<g ${round}>${objectDrawings[name]}</g>`;
/**
 * The order decides which fruit is packed first and where it lies in the basket.
 */
const fruits = ['apple', 'banana', 'mango'].map(fruit);
const [left, top, right, bottom] = [236, 392, 640, 496];

/** The cloth: the wind lifts its far corner and runs through its middle. */
function cloth(lift: number, seconds: number) {
  // The wave is multiplied by lift, so a cloth that lies flat does not tremble.
  const wave = lift * 16 * Math.sin(seconds * 9);
  // This is the free corner: (614, 392) when flat, and at full lift (548, 264), with the wave
  // moving it up to 16 up or down. The lower edge stays on the grass.
  const [x, y] = [right - 26 - lift * 66, top - lift * 128 + wave];
  const edge = `M${left + 40} ${top}Q${420 - lift * 10} ${top - lift * 34 - wave} ${x} ${y}`;
  // The underside is drawn only once the corner is really up. It repeats the curve of the right
  // edge from the first path, so both must be changed together or a gap opens between them.
  return (
    path(`${edge}Q${right + 16 - lift * 10} ${mix(444, 410, lift)} ${right} ${bottom}L${left - 26} ${bottom}Z`, '#F2A7B5') +
    (lift > 0.03 ? path(`M${x} ${y}Q${right + 16 - lift * 10} ${mix(444, 410, lift)} ${right} ${bottom}Q${right - 60} ${mix(470, 420, lift)} ${x} ${y}Z`, '#DC7088') : '') +
    line(`M${left + 6} ${top + 52}Q420 ${top + 50 - lift * 26 - wave * 0.6} ${right - 10 - lift * 30} ${mix(top + 52, top - 6, lift)}M350 ${top}L322 ${bottom}M470 ${top - lift * 16}L${462} ${bottom}`, '#FFF0F3', 9)
  );
}

/**
 * The basket comes in two parts, so that the fruits can be listed between them and seem to lie
 * inside.
 */
const basketBack = line('M-66 -44Q0 -150 66 -44', '#A86C42', 12) + oval(0, -44, 78, 20, '#6F4C30');
const basketFront = path('M-78 -44Q0 -16 78 -44L60 32Q0 50 -60 32Z', '#D2985F') + line('M-72 -20Q0 6 72 -20M-66 4Q0 28 66 4M-34 -32L-28 38M0 -28V42M34 -32L28 38', '#A86C42', 5);
/**
 * The curl at the end keeps its size, and only the wavy part before it grows with length.
 */
const gust = (length: number) => line(`M0 0C${length * 0.4} -18 ${length * 0.6} 18 ${length} 0q34 -14 26 -32t-30 -6`, '#FFFFFF', 9);
const leaf = path('M0 -15Q15 0 0 15Q-15 0 0 -15Z', '#5B9A4B');
const stone = path('M-34 10Q-38 -22 -6 -26Q34 -28 36 6Q36 18 0 18T-34 10Z', '#A5ADBF') + path('M-20 -10Q-10 -20 6 -19', 'none', 'stroke="#E6E9F0" stroke-width="6" stroke-linecap="round"');

function packing(seconds: number): RabbitPose {
  // The round of 1.3 s matches the step between the fruits in picnic. They jump at 0.5, 1.8 and
  // 3.1, each half a second into a reach.
  const turn = seconds % 1.3;
  const reach = hop(turn, 0, 1.3);
  return seconds < 4.4 ? { look: [0.7, 0.7], paws: [[-60, -84], [mix(84, 108, reach), mix(-96, -160, reach)]] } : { eyes: 'happy', mouth: 'laugh' };
}

export const picnic: Film = {
  ground: meadow,
  stills: [2.5, 8, 13.6],
  pieces(seconds) {
    // The wind calms down but does not stop: from 11.4 on 0.38 is left, and the cloth's corner
    // stays a little raised.
    const wind = glide(seconds, 5.2, 6.4) * (1 - 0.62 * glide(seconds, 10, 11.4));
    // Unlike wind, this falls to 0 at 11, so gusts and leaves vanish completely.
    const blows = glide(seconds, 5, 5.6) * (1 - glide(seconds, 10, 11));
    const flaps = Math.sin(seconds * 16);
    const lands = glide(seconds, 10.4, 12.6);
    // The bird folds its wings 0.1 s before the landing ends. It is shown from 10 s, while it
    // still waits at x 980, outside the picture, and its negative x scale mirrors it.
    const flying = seconds < 12.5;
    // The rabbit has three moods: packing until 5.3, fright until 11, then a look to the right,
    // where the bird comes down.
    const rabbitNow: RabbitPose = seconds < 5.3 ? packing(seconds) : seconds < 11 ? { eyes: 'wide', mouth: 'oh', look: [0.7, 0.2], paws: [[-100, -196], [104, -190]], ears: [-16, 34], tilt: -3 } : { look: [1, -0.2], paws: [[-66, -80], [96, -150]], ears: [4, 12] };
    return [
      ...[0, 1, 2].map((one): Piece => {
        // The three gusts are a third of a crossing apart, and a crossing takes about 1.7 s.
        // Before 5 s the remainder can be negative, which does not show because blows is still 0.
        // Fading at both ends hides the jump back to the start.
        const t = ((seconds - 5) * 0.6 + one / 3) % 1;
        return [gust(150), { x: mix(-200, 860, t), y: 158 + one * 58, opacity: blows * Math.min(1, t * 5) * Math.min(1, (1 - t) * 4) }];
      }),
      [oval(0, 0, 84, 13, '#3B6E3C', 'opacity=".25"'), { x: 172, y: 452 }],
      [rabbit(rabbitNow), { x: 172, y: 452, scale: 0.74 }],
      [cloth(wind, seconds)],
      [oval(0, 0, 86, 12, '#A5435C', 'opacity=".3"'), { x: 368, y: 462 }],
      [basketBack, { x: 368, y: 424 }],
      ...fruits.map((art, index): Piece => {
        // The fruits travel at 0.5 to 1.4, 1.8 to 2.7 and 3.1 to 4.0. The sine terms are 0 at both
        // ends, so a fruit jumps 110 high, tips by 40 degrees and lands upright.
        const packs = glide(seconds, 0.5 + index * 1.3, 1.4 + index * 1.3);
        // What lay in the grass jumps into the basket.
        return [art, { x: mix(486 + index * 56, 330 + index * 38, packs), y: mix(452, 376 - (index % 2) * 14, packs) - 110 * Math.sin(Math.PI * packs), scale: 0.46, turn: 40 * Math.sin(Math.PI * packs) }];
      }),
      [basketFront, { x: 368, y: 424 }],
      [stone, { x: 716, y: 470, opacity: 1 }],
      ...[0, 1, 2, 3, 4].map((one): Piece => {
        // A leaf needs about 2.4 s to cross. It takes no fading at the ends, since -40 and 880 lie
        // outside the 840 wide picture, and its two full turns bring it back to the angle it
        // started with.
        const t = ((seconds - 5) * 0.42 + one / 5) % 1;
        return [leaf, { x: mix(-40, 880, t), y: 190 + one * 44 + 26 * Math.sin(t * 9 + one), turn: t * 720, opacity: blows }];
      }),
      [
        bird(flying ? { flies: true, wing: 40 + 38 * flaps, look: [0.3, 0.7] } : { look: [0.4, 0.6], tilt: 8 + 5 * Math.round(part(seconds, 13.2, 13.3)), mouth: seconds > 13.2 ? 'small' : 'smile' }),
        { x: mix(980, 652, lands), y: mix(120, 452, lands) - 40 * Math.sin(Math.PI * lands), scale: [-0.5, 0.5], opacity: seconds > 10 ? 1 : 0 },
      ],
    ];
  },
};
