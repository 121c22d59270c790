/*
 * Assembles a rabbit as SVG markup from a pose. Ears and arms are drawn by one helper for both
 * sides, with side -1 for the left of the picture and 1 for the right, which gets the darker
 * tones. The face sits in a group inside the head, so it can shift with the look and still lean
 * with the tilt.
 */
import { box, dot, line, oval, path } from '../shapes';
import { friendEye, type FriendMood } from './mood';

/**
 * Measured from the origin on the ground, so a spot above it has a negative y.
 */
type Spot = readonly [x: number, y: number];

export interface RabbitPose extends FriendMood {
  /** The paws: the one on the left of the picture first. */
  paws?: readonly [Spot, Spot];
  /** How far each ear leans outwards, in degrees. */
  ears?: readonly [number, number];
  /** The head leans. */
  tilt?: number;
  /** Held before the chest, under the paws. */
  held?: string;
}

const fur = ['#EBD9C3', '#D6BC9E', '#FFF8EE'] as const;
const kurta = ['#4FB0A5', '#37897F', '#FFE3A0'] as const;

/**
 * Multiplying by side makes a positive lean turn either ear away from the middle. At lean 0 the
 * tip stands at 292 + 122 = 414 units.
 */
const ear = (side: number, lean: number) =>
  `<g transform="translate(${side * 36} -292) rotate(${side * lean})">${
    path('M-21 12C-33 -40 -27 -106 0 -122C27 -106 33 -40 21 12Z', side < 0 ? fur[0] : fur[1]) + path('M-11 6C-18 -36 -14 -84 0 -98C14 -84 18 -36 11 6Z', '#F2B3B8')
  }</g>`;

const arm = (side: number, [x, y]: Spot) => {
  const [shoulderX, shoulderY] = [side * 46, -150];
  // Control point of the arm's curve: halfway to the paw, then 17 outwards and 12 down. The left
  // paw's default of -66, -76 gives -73, -101.
  const [elbowX, elbowY] = [(shoulderX + x) / 2 + side * 17, (shoulderY + y) / 2 + 12];
  const way = `M${shoulderX} ${shoulderY}Q${elbowX} ${elbowY} ${x} ${y}`;
  // The point halfway along that curve, by the weights 1/4, 1/2, 1/4; in the same example -64.5,
  // -107.
  const [cuffX, cuffY] = [shoulderX * 0.25 + elbowX * 0.5 + x * 0.25, shoulderY * 0.25 + elbowY * 0.5 + y * 0.25];
  // With its control point midway between shoulder and elbow, the sleeve follows the first half of
  // the arm's curve exactly, and at 33 wide it covers the arm's 25.
  return line(way, side < 0 ? fur[0] : fur[1], 25) + dot(x, y, 15.5, side < 0 ? fur[0] : fur[1]) + line(`M${shoulderX} ${shoulderY}Q${(shoulderX + elbowX) / 2} ${(shoulderY + elbowY) / 2} ${cuffX} ${cuffY}`, side < 0 ? kurta[0] : kurta[1], 33);
};

/**
 * Plain strings made once on loading, around x 0; the face group moves them into place.
 */
const mouths = {
  smile: line('M-15 -212Q-8 -204 0 -212Q8 -204 15 -212', '#8A5A48', 4),
  small: oval(0, -206, 8, 6.5, '#8C3345'),
  open: path('M-13 -212Q0 -207 13 -212Q13 -190 0 -190T-13 -212Z', '#8C3345') + oval(0, -195, 7, 4, '#F2A7B5'),
  laugh: path('M-19 -213Q0 -206 19 -213Q18 -186 0 -186T-19 -213Z', '#8C3345') + oval(0, -192, 10, 5.5, '#F2A7B5') + box(-7, -211, 14, 8, 3, '#fff'),
  oh: oval(0, -203, 6.5, 8, '#8C3345'),
};

/** Rabbit in a kurta, as high as 414 units, standing on the origin. */
export function rabbit({ paws = [[-66, -76], [66, -76]], ears = [7, 7], tilt = 0, held = '', mouth = 'smile', ...mood }: RabbitPose = {}) {
  // The whole face slides by up to 7 units for a look within its range, and friendEye adds 0.45 *
  // 11 for the pupils, so a look of 1 moves them 11.95 in all.
  const [lookX, lookY] = (mood.look ?? [0, 0]).map((way) => way * 7) as [number, number];
  const head =
    ear(-1, ears[0]) +
    ear(1, ears[1]) +
    path('M0 -312C54 -312 88 -282 88 -240C88 -196 50 -170 0 -170C-50 -170 -88 -196 -88 -240C-88 -282 -54 -312 0 -312Z', fur[0]) +
    path('M40 -306C70 -294 88 -270 88 -240C88 -196 50 -170 0 -170C46 -184 66 -240 40 -306Z', fur[1], 'opacity=".7"') +
    `<g transform="translate(${lookX} ${lookY})">${
      oval(-17, -211, 23, 18, fur[2]) +
      oval(17, -211, 23, 18, fur[2]) +
      oval(-55, -216, 13, 9, '#F08A8F', 'opacity=".45"') +
      oval(55, -216, 13, 9, '#F08A8F', 'opacity=".45"') +
      friendEye(-35, -245, 11, mood) +
      friendEye(35, -245, 11, mood) +
      mouths[mouth] +
      path('M-10 -228Q0 -233 10 -228Q7 -217 0 -216Q-7 -217 -10 -228Z', '#E2737F')
    }</g>`;
  // The held thing lies over the kurta and under the arms, so the paws seem to grip it. The head
  // comes last and hides any part of a raised paw behind it.
  return (
    oval(-34, -11, 35, 15, fur[0]) +
    oval(34, -11, 35, 15, fur[1]) +
    path('M-52 -70H52L47 -14H6L0 -40L-6 -14H-47Z', '#F6EBD8') +
    path('M0 -184C34 -184 54 -164 58 -130L67 -48Q34 -38 0 -38T-67 -48L-58 -130C-54 -164 -34 -184 0 -184Z', kurta[0]) +
    path('M30 -178C48 -168 55 -152 58 -130L67 -48Q46 -41 24 -39Q46 -110 30 -178Z', kurta[1]) +
    line('M-65 -56Q-32 -46 0 -46T65 -56', kurta[2], 5) +
    line('M0 -172V-112', kurta[2], 9) +
    dot(0, -150, 2.6, kurta[1]) +
    dot(0, -130, 2.6, kurta[1]) +
    held +
    arm(-1, paws[0]) +
    arm(1, paws[1]) +
    `<g transform="rotate(${tilt} 0 -176)">${head}</g>`
  );
}
