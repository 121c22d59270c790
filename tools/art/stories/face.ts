/** Faces that feel something. A character’s own features stay, its mood changes from scene to scene. */
import { ink } from '../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { deeper, greyHair, hairdo, skull, type Face } from '../people';
import { at } from '../shapes';

/**
 * Draws a head from two halves: Features holds what belongs to a character, and Mood what a scene
 * changes. The face function turns both into one string, painting from the hair behind the head to
 * the hair over it, and slides the features across the skull to make the head turn. The eye
 * function and the Mood type also serve the animals, which bring their own heads.
 */
export interface Features {
  skin: string;
  /** A hairdo that many have, or one’s own: what lies behind the head, and what lies over it. */
  hair: Face['hair'] | readonly [behind: string, over: string];
  colour?: string;
  /**
   * Used only with a named hairdo; a pair of one's own drawings already has its colours.
   */
  accent?: string;
  adult?: boolean;
  glasses?: string;
  bindi?: boolean;
  beard?: string;
  moustache?: string;
  /**
   * A colour of one's own also makes the brows thicker, 6 instead of 3.8.
   */
  brow?: string;
  /** Drawn with the features: freckles, a big nose. */
  own?: string;
  /** Leaves the ears to the hair, where an animal wears them. */
  animal?: boolean;
}

export interface Mood {
  /** Where the face turns: -1 to 1 each way. */
  look?: readonly [number, number];
  /**
   * In degrees, for the whole head with its hair.
   */
  tilt?: number;
  eyes?: 'open' | 'wide' | 'nose' | 'happy' | 'shut' | 'tight' | 'half';
  brows?: 'calm' | 'up' | 'worried' | 'cross';
  /**
   * A new name needs a drawing in mouths below and in the elephant's own table.
   */
  mouth?: 'smile' | 'grin' | 'laugh' | 'gasp' | 'oh' | 'sad' | 'flat' | 'wobble' | 'bite';
}

const mouthInk = '#8C3345';
const tongue = '#F2A7B5';

/** One eye, for animals, too. */
export function eye(x: number, kind: Mood['eyes'], [lookX, lookY]: readonly [number, number]) {
  // -1 for the left eye and 1 for the right, so that one formula can mirror both.
  const side = Math.sign(x);
  switch (kind) {
    case 'wide':
      // The pupil moves at most 3.5 across and 4 down; straight to the side it reaches 3.5 + 5.4 =
      // 8.9 of the white's 10.5.
      return oval(x, -1, 10.5, 12, '#fff') + oval(x + lookX * 3.5, -1 + lookY * 4, 5.4, 6.6, ink) + dot(x + lookX * 3.5 - 1.8, -3.5 + lookY * 4, 1.9, '#fff');
    // Both look at something on the nose.
    case 'nose':
      // Both pupils move 4.5 inwards whatever the look: an eye at 18.5 has its pupil at 14.
      return oval(x, -1, 10.5, 12, '#fff') + oval(x - side * 4.5, 3, 5.2, 6.2, ink) + dot(x - side * 4.5 - 1.6, 0.6, 1.8, '#fff');
    case 'happy':
      return line(`M${x - 7} 3q7 -11 14 0`, ink, 4);
    case 'shut':
      return line(`M${x - 7} -1q7 8 14 0`, ink, 3.8);
    case 'tight':
      return line(`M${x + side * 7} -6L${x - side * 5} 0L${x + side * 7} 6`, ink, 3.8);
    case 'half':
      return path(`M${x - 6} -1h12a6 7 0 0 1 -12 0Z`, ink) + line(`M${x - 8} -1.5h16`, ink, 3.4);
    default:
      // Catches 'open' and also undefined, which the elephant passes when a pose names no eyes.
      return oval(x, 0, 5.6, 7.2, ink) + dot(x - 1.8, -2.6, 2, '#fff');
  }
}

const brows = {
  calm: ['M-27 -13q7 -7 15 -4', 'M12 -17q8 -3 15 4'],
  up: ['M-28 -19q7 -9 16 -5', 'M12 -24q9 -4 16 5'],
  worried: ['M-29 -12q9 -3 15 -11', 'M14 -23q6 8 15 11'],
  cross: ['M-29 -20q9 2 17 8', 'M12 -12q8 -6 17 -8'],
};

/**
 * Line mouths take their colour from the caller, since it depends on the skin; the open ones use
 * fixed colours.
 */
export const mouths = {
  smile: (dark: string) => line('M-12 19q12 12 24 0', dark, 4),
  grin: (dark: string) => line('M-17 17q17 17 34 0', dark, 4) + line('M-19 14q-1 4 3 5M19 14q1 4 -3 5', dark, 3),
  laugh: () => path('M-17 15q17 5 34 0q-2 21 -17 21t-17 -21Z', mouthInk) + path('M-10 30q10 -8 20 0q-4 6 -10 6t-10 -6Z', tongue) + path('M-13 16.5q13 3 26 0l-1.5 4q-11.5 3 -23 0Z', '#fff'),
  gasp: () => oval(0, 24, 9, 11, mouthInk) + oval(0, 30, 6, 4, tongue),
  oh: () => oval(0, 22, 5.5, 6, mouthInk),
  sad: (dark: string) => line('M-11 26q11 -11 22 0', dark, 4),
  flat: (dark: string) => line('M-10 22h20', dark, 4),
  wobble: (dark: string) => line('M-14 23q5 -6 9 0t9 0t9 -1', dark, 4),
  bite: (dark: string) => line('M-12 20q12 9 24 -1', dark, 4) + path('M8 21q6 -1 5 6q-5 4 -7 -4Z', tongue),
};

/** A head about 100 units wide, its chin at y 45. */
export function face(x: number, y: number, scale: number, who: Features, { look = [0, 0], tilt = 0, eyes = 'open', brows: raised = 'calm', mouth = 'smile' }: Mood = {}) {
  const { skin, adult } = who;
  const shade = deeper(skin, 0.87);
  const dark = deeper(skin, 0.48);
  const [behind, over] = typeof who.hair === 'string' ? hairdo({ skin, hair: who.hair, colour: who.colour, accent: who.accent }) : who.hair;
  const covered = who.hair === 'scarf' || who.animal;
  // A full look shifts the features by 13, or by 6 under a scarf.
  const turn = look[0] * (who.hair === 'scarf' ? 6 : 13);
  // Ears slide against the features: at a full look to the right, the right ear moves from 47 to
  // 37.9 and the left from -47 to -56.1.
  const ear = (side: number) => (covered ? '' : oval(side * 47 - turn * 0.7, 4, 9, 11.5, side < 0 ? skin : shade) + oval(side * 47 - turn * 0.7, 5, 4, 6, deeper(skin, 0.78), 'opacity=".6"'));
  const beardy = Boolean(who.moustache ?? who.beard);
  // Anything in own replaces the plain nose line, so it has to bring a nose if one is wanted. A
  // beard or moustache lowers the mouth by 5.
  const features =
    oval(-30, 15, 10, 6.5, '#E8647A', 'opacity=".32"') +
    oval(30, 15, 10, 6.5, '#E8647A', 'opacity=".32"') +
    eye(-18.5, eyes, look) +
    eye(18.5, eyes, look) +
    (who.own ?? '') +
    (who.own ? '' : line(`M${turn * 0.22 - 3.5} 9q4 5 8 0`, deeper(skin, 0.7), 3.4)) +
    (who.moustache ? path('M0 13C9 7 20 12 25 22C16 25 7 23 0 19C-7 23 -16 25 -25 22C-20 12 -9 7 0 13Z', who.moustache) : '') +
    at(0, beardy ? 5 : 0, mouths[mouth](dark)) +
    (who.glasses ? `<g fill="none" stroke="${who.glasses}" stroke-width="4"><circle cx="-19" cy="0" r="15"/><circle cx="19" cy="0" r="15"/><path d="M-4 -1q4 -4 8 0"/></g>` + line('M-28 -4q2 -5 6 -6M10 -4q2 -5 6 -6', '#fff', 2.4, 'opacity=".7"') : '') +
    brows[raised].map((way) => line(way, who.brow ?? (who.colour === greyHair ? '#A9A2B2' : dark), who.brow ? 6 : 3.8)).join('') +
    (who.bindi ? dot(0, -21, 3.8, '#C93A52') : '');
  // The ear on the side the face turns to is painted before the skull, which covers part of it;
  // the other lies on top. At a full look the features are also squeezed to 0.92 of their width.
  const head =
    behind +
    ear(look[0] > 0 ? 1 : -1) +
    path(skull, skin) +
    path('M24 -48C40 -40 48 -26 48 -6C48 27 27 45 0 45C28 34 42 4 24 -48Z', shade, 'opacity=".55"') +
    (who.beard ? path('M-48 -8C-45 14 -36 22 -22 18C-12 9 12 9 22 18C36 22 45 14 48 -8C51 34 30 62 0 62C-30 62 -51 34 -48 -8Z', who.beard) : '') +
    ear(look[0] > 0 ? -1 : 1) +
    over +
    at(turn, look[1] * 8, features, [1 - Math.abs(look[0]) * 0.08, 1]);
  // Adults get a narrower, longer head: a scale of 1 becomes 0.93 by 1.03.
  return at(x, y, head, adult ? [scale * 0.93, scale * 1.03] : scale, tilt);
}
