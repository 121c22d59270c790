/*
 * Turns a pose into SVG markup for a bird, with y negative above the ground. The mouth only
 * decides how far the beak opens; the rest of the mood goes on to friendEye. Head and wing are
 * groups turned about pivots of their own, so tilting or flapping leaves the body still.
 */
import { dot, line, oval, path } from '../shapes';
import { friendEye, type FriendMood } from './mood';

export interface BirdPose extends FriendMood {
  /** How far the wing is raised, in degrees. */
  wing?: number;
  /** The head leans. */
  tilt?: number;
  /** The feet are drawn up in flight. */
  flies?: boolean;
  /** Carried in the beak. */
  carries?: string;
}

const blue = ['#7CBCE2', '#3A7CAA', '#E9F5FC', '#9DD0EE'] as const;
const beak = ['#F7BC4C', '#D9822B'] as const;

/** The upper half stays, the lower one opens. */
const openings = { smile: 0, small: 13, open: 26, laugh: 32, oh: 18 };

/** Bird looks to the right, 330 units high, and stands on the origin. */
export function bird({ wing = 0, tilt = 0, flies = false, carries = '', mouth = 'smile', ...mood }: BirdPose = {}) {
  const opening = openings[mouth];
  // The lower beak turns down by the full opening and the upper one up by 0.32 of it: 'open' gives
  // 26 and about 8.3 degrees. Whatever is carried sits in this group, so it leans with the head
  // but does not turn with the beak.
  const head =
    path('M28 -304C20 -326 30 -344 50 -348C50 -334 58 -324 70 -318C58 -316 42 -310 34 -300Z', blue[1]) +
    path('M52 -310C98 -310 130 -280 130 -236C130 -190 98 -166 54 -166C8 -166 -28 -190 -26 -236C-24 -282 10 -310 52 -310Z', blue[0]) +
    path('M-22 -248C-14 -286 16 -306 48 -306C20 -296 -2 -276 -8 -240Z', blue[3]) +
    `<g transform="rotate(${opening} 112 -226)">${path('M110 -232L166 -228Q174 -224 166 -218L110 -204Z', beak[1])}</g>` +
    (opening > 10 ? dot(116, -222, 7, '#8C3345') : '') +
    `<g transform="rotate(${-opening * 0.32} 112 -232)">${path('M108 -252Q150 -250 178 -232Q184 -226 174 -224L108 -222Z', beak[0])}</g>` +
    carries +
    oval(78, -206, 17, 11, '#F2A7B5') +
    friendEye(72, -246, 14, mood);
  // The feet come first, so the body covers their upper ends, and the wing last, over body and
  // head. The wing points left from its pivot, so a positive angle, clockwise in SVG, lifts its
  // tip.
  return (
    (flies
      ? line('M-8 -36l-26 16M24 -34l-26 18', beak[1], 9)
      : line('M-12 -40V-6M-30 -4H8M34 -40V-6M16 -4H54', beak[1], 10)) +
    path('M-86 -126L-172 -164Q-186 -168 -184 -152L-170 -130L-186 -120Q-190 -106 -172 -106L-80 -92Z', blue[1]) +
    path('M10 -250C-18 -196 -86 -200 -103 -142C-112 -74 -46 -28 32 -28C108 -28 140 -92 130 -236Z', blue[0]) +
    path('M128 -196C134 -92 106 -28 32 -28C2 -28 -24 -34 -46 -46C42 -48 74 -120 84 -174C104 -172 120 -178 128 -196Z', blue[2]) +
    `<g transform="rotate(${tilt} 40 -180)">${head}</g>` +
    `<g transform="rotate(${wing} 14 -136)">${
      path('M-84 -158C-46 -182 6 -176 32 -148C22 -92 -34 -70 -104 -84C-84 -100 -92 -130 -84 -158Z', blue[1]) + line('M-58 -140C-36 -148 -16 -146 0 -136M-66 -116C-46 -122 -30 -120 -18 -114', blue[0], 8)
    }</g>`
  );
}
