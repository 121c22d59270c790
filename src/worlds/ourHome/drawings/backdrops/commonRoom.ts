/** Where everybody ends up in the evening: pictures of the family, a palm, a cane stool that holds the guitar. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { boards, casement, dhurrie, framed, portrait, shade, skirting, sunlight } from './parts';

const { earth, cream, leaf, honey, rose, teal, violet } = inks;

/**
 * The last stripe runs from 880 to 900, just to the edge of the room. They reach down to 386, a
 * little behind the skirting that starts at 383.
 */
const stripes = Array.from({ length: 23 }, (_, index) => `M${index * 40} 262h20v124h-20Z`).join('');

/**
 * A leaf grows upwards from its own origin, so turning it there fans it out from the top of the
 * stem.
 */
const frond = (turn: number, tone: string) => at(42, 300, path('M-2 0Q-17 -58 0 -112Q15 -56 2 0Z', tone), 1, turn);
/**
 * The outermost leaves come first and the upright one last, in front. The stem then covers the
 * point where they meet, and the rim of the pot covers the foot of the stem.
 */
const palm = oval(42, 397, 34, 5, shade) + [-58, 52, -30, 28, 0].map((turn, index) => frond(turn, index % 2 ? leaf[2] : index === 4 ? leaf[1] : leaf[3])).join('') + line('M42 350V296', leaf[3], 7) + path('M14 344H70L64 390Q62 396 56 396H28Q22 396 20 390Z', honey[2]) + path('M52 344H70L64 390Q62 396 56 396H46Z', honey[3]) + box(10, 340, 64, 9, 4, honey[1]);

/** Woven of cane, narrow in the middle. */
const stool = path('M62 360H126Q112 378 126 396H62Q76 378 62 360Z', fills.weave) + box(58, 356, 72, 8, 4, rose[2]) + box(60, 392, 68, 5, 2, earth[2]);

/** The cabinet stands on it; below lie books and whatever is needed for the television. */
const console = oval(514, 398, 112, 6, shade) + path('M418 306H430V394H420ZM598 306H610L608 394H598Z', '#9A623A') + path('M430 311H598V332H430Z', '#8FBDB9') + box(408, 331, 212, 9, 4, '#DDA067') + box(408, 337, 212, 4, 2, '#9A623A') + path('M520 331V318H566V331Z', rose[2]) + path('M524 318V309H560V318Z', violet[2]) + path('M526 313H558V315H526ZM524 325H562V327H524Z', cream[0]);

/**
 * Drawn around the middle of the frame. The feet stay at 22 while y lowers shoulders and head
 * together: with y = 5 the shoulders top out at 11 and the head sits at -1, with y = 0 at 6 and
 * -6. The rows mix numbers and strings, hence the conversions.
 */
const family = [[-18, 5, '#57A6B0', '#A86C42'], [0, 2, '#E88059', '#7F4D2E'], [17, 8, '#F5AF38', '#C98D5E']].map(([x, y, top, skin]) => path(`M${Number(x) - 9} 22q0 -${16 - Number(y)} 9 -${16 - Number(y)}t9 ${16 - Number(y)}Z`, String(top)) + dot(Number(x), Number(y) - 6, 7, String(skin))).join('');

/**
 * Above 256 nothing is painted, so the room's own wall colour shows there.
 */
export const commonRoomBackdrop = () =>
  box(0, 262, 900, 133, 0, '#B3E0DA') + path(stripes, '#A6D7D0') + box(0, 256, 900, 9, 4, cream[0]) + skirting(cream[1]) + boards('#DDB08A', '#D5A47B', '#BF8C62') + sunlight(610, 150) +
  framed(112, 84, 88, 72, family) + framed(214, 108, 58, 50, portrait.boat, teal[2]) + framed(134, 176, 58, 50, portrait.heart, honey[2]) + casement(658, 80, 112, 118) + palm + stool + console + dhurrie(452, 424, 520, [rose[2], honey[1], teal[2]]);
