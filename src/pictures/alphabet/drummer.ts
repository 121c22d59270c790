/*
 * Draws a boy with a drum as SVG text, and computes an arm pose for any lift of the hand.
 * drummerArm turns a side and a lift into a path and a palm transform; arm paints them at
 * restingLift, and boy stacks body, head, drum, arms and sleeves from back to front.
 */
import { inks, skins } from '../palette';
import { box, dot, line, oval, path, solid } from '../shapes';
import { blush, eye, part } from './parts';

/**
 * Two decimals keep the path text short: 59.1676 becomes 59.17.
 */
const tidy = (value: number) => Math.round(value * 100) / 100;

/**
 * Puts the left wrist at 80.04 96.04, above the middle of the drumskin at y 112.
 */
export const restingLift = 0.52;

/**
 * The drummer's arm for a hand that is lifted by 0 (on the skin) to about 1, on the picture's left or right: from the shoulder
 * over an elbow that keeps outside to the wrist, and where the palm lies.
 */
export function drummerArm(side: 'left' | 'right', lift: number) {
  // Mirrors the sums about x = 100: the left shoulder is at 69, the right one at 131.
  const out = side === 'left' ? 1 : -1;
  const shoulder = [100 - 31 * out, 88] as const;
  const wrist = [100 - 21 * out + 2 * out * lift, 108 - 23 * lift] as const;
  const [across, down] = [wrist[0] - shoulder[0], wrist[1] - shoulder[1]];
  const span = Math.hypot(across, down);
  // Upper arm and forearm are both 20 long, so the elbow is the tip of a triangle with two equal
  // sides. For the left arm at lift 0 the span is 22.36 and bend 0.74, which puts the elbow near
  // 59.17 105.42. Beyond a span of 40 the root is held at 0 and the elbow stays on the straight
  // line; the 1 prevents a division by zero.
  const bend = Math.sqrt(Math.max(0, 400 - (span / 2) ** 2)) / (span || 1);
  const elbow = [(shoulder[0] + wrist[0]) / 2 - out * down * bend, (shoulder[1] + wrist[1]) / 2 + out * across * bend] as const;
  const point = (x: number, y: number) => `${tidy(x)} ${tidy(y)}`;
  // The palm is turned first, then mirrored, then moved to the wrist, so one angle serves both
  // hands.
  return {
    line:
      `M${point(...shoulder)}Q${point(shoulder[0] * 0.3 + elbow[0] * 0.7, shoulder[1] * 0.3 + elbow[1] * 0.7)} ${point(...elbow)}` +
      `Q${point((elbow[0] + wrist[0]) / 2, (elbow[1] + wrist[1]) / 2 + 1)} ${point(...wrist)}`,
    palm: `translate(${point(...wrist)}) scale(${out} 1) rotate(${tidy(-9 - 23 * lift)})`,
  };
}

const [, , tone, shade] = skins;
export const hair = '#33262E';

/**
 * Both strokes share one path, and the wider one below shows as a rim of 1.5 on each side. A new
 * pose has to set both paths and the palm.
 */
function arm(side: 'left' | 'right') {
  const { line: d, palm } = drummerArm(side, restingLift);
  return (
    `<g data-part="${side}">` +
    `<path data-part="edge" d="${d}" fill="none" stroke="${shade}" stroke-width="12.5"/><path data-part="fill" d="${d}" fill="none" stroke="${tone}" stroke-width="9.5"/>` +
    `<g data-part="palm" transform="${palm}">${oval(5, 1, 9.5, 5.6, shade)}${oval(4.6, 0.4, 8.8, 4.9, tone)}</g></g>`
  );
}

/**
 * A zigzag between y 120 and 156 in steps of 9.5: M62 120L71.5 156L81 120 and so on to 138 120.
 */
const ropes = [62, 81, 100, 119].map((x, index) => `${index ? 'L' : 'M'}${x} 120L${x + 9.5} 156`).join('') + 'L138 120';

/** He sits cross-legged, with room for something in front of him. */
export const sittingBody = [
  path('M40 146C44 132 66 126 84 132V162H52C42 162 36 156 40 146Z', '#F6E7CD'),
  path('M160 146C156 132 134 126 116 132V162H148C158 162 164 156 160 146Z', '#E4CFAE'),
  oval(52, 158, 13, 6, tone),
  oval(148, 158, 13, 6, shade),
  solid('M100 72C124 72 136 80 138 96L140 142H60L62 96C64 80 76 72 100 72Z', [100, 108], inks.teal[2], inks.teal[3], 6),
  path('M88 72H112L100 90Z', tone),
  line('M100 90V104', inks.honey[1], 3),
].join('');

/** His head without its face. */
export const bareHead = [
  box(91, 60, 18, 20, 7, shade),
  dot(68, 46, 7, tone),
  dot(132, 46, 7, shade),
  solid('M100 12C120 12 132 26 132 44C132 64 118 76 100 76C82 76 68 64 68 44C68 26 80 12 100 12Z', [100, 44], tone, shade, 5),
  path('M66 42C62 18 80 6 102 7C124 7 138 20 134 42C130 36 128 30 126 27C112 32 92 32 82 24C76 28 70 34 66 42Z', hair),
  path('M96 9C100 2 110 1 115 5C110 7 106 10 104 14Z', hair),
].join('');

/**
 * Painted after the arms to cover their shoulder ends.
 */
export const sleeves =
  path('M66 79C56 82 54 94 58 102L76 98C80 90 76 80 66 79Z', inks.teal[2]) + path('M134 79C144 82 146 94 142 102L124 98C120 90 124 80 134 79Z', inks.teal[3]);

export const boy = part(
  'whole',
  sittingBody,
  part(
    'head',
    bareHead,
    eye(87, 46, 4.8),
    eye(113, 46, 4.8),
    line('M81 36Q86 33 91 35M109 35Q114 33 119 36', hair, 3),
    blush(78, 57),
    blush(122, 57),
    path('M89 57Q100 62 111 57C110 70 90 70 89 57Z', '#7A2E3A'),
    path('M91.5 58.700Q100 62 108.5 58.700L107.5 61.500Q100 64 92.5 61.500Z', '#FFFFFF'),
  ),
  path('M62 114C62 122 138 122 138 114L131 158C130 166 70 166 69 158Z', '#B4524A'),
  path('M138 114L131 158C130 164 114 165 100 164C118 158 124 138 122 119C132 118 138 117 138 114Z', '#8C3B3F'),
  line(ropes, inks.honey[1], 3.2),
  line('M69 157C76 164 124 164 131 157', inks.honey[2], 5),
  part('drumskin', oval(100, 114, 39, 11, inks.honey[2]), oval(100, 112, 37, 9.5, '#FFF6E6'), oval(100, 112, 16, 4.4, '#5A4150')),
  arm('left'),
  arm('right'),
  sleeves,
);
