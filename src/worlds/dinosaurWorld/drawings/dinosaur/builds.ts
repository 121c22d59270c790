import type { Build } from '../../speciesRows';

export interface Measures {
  hip: number;
  /** Half of the body's height, length and width. */
  radius: number;
  span: number;
  width: number;
  tail: number;
  neckX: number;
  /** How high the head is carried above the back's line. */
  neckRise: number;
  skull: number;
  limb: number;
  muzzle: number;
}

const measures = (...[hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle = 8.5]: number[]) =>
  ({ hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle }) as Measures;

const slender = [40, 12, 22, 10, 86, 28, 23, 9.6, 5] as const;
const twoLegged = [42, 17, 27, 16, 82, 30, 19, 9.6, 7.2] as const;

export const BUILDS: Readonly<Record<Build, Measures>> = {
  long: measures(37, 20, 34, 16, 88, 48, 34, 7.4, 6.9),
  shield: measures(24, 15, 31, 20, 66, 36, 2, 10, 6.9),
  horn: measures(30, 18, 27, 16, 47, 35, 11, 13, 6.9, 10),
  plate: measures(33, 21, 27, 16, 82, 39, 1, 8, 6.9),
  swift: measures(...slender, 9),
  runner: measures(...slender),
  plume: measures(...slender),
  claw: measures(...slender),
  hunter: measures(42, 17, 27, 16, 82, 30, 19, 15, 7.2, 16),
  bill: measures(...twoLegged, 17),
  grazer: measures(...twoLegged),
  dome: measures(...twoLegged),
};

/** Single animals that differ from their family. */
export const OWN_MEASURES: Readonly<Record<number, Partial<Measures>>> = {
  2: { tail: 109, neckRise: 26 },
  3: { neckRise: 55 },
  4: { neckRise: 46 },
};

export const isHeavy = (build: Build) => build === 'long' || build === 'plate' || build === 'horn' || build === 'shield';
export const isSlender = (build: Build) => build === 'swift' || build === 'runner' || build === 'plume' || build === 'claw';

export interface Colours {
  skin: string;
  shade: string;
  belly: string;
  accent: string;
}

const palettes = [
  ['#62aa91', '#407f72', '#c5d4a2', '#e7855d'],
  ['#d98856', '#a15e49', '#efc083', '#965037'],
  ['#71aeb7', '#487f90', '#c4d9bd', '#548998'],
  ['#d2a269', '#a77c55', '#f0d298', '#9e774c'],
  ['#869eaf', '#5b7389', '#d2d6bd', '#637b8f'],
  ['#b88b9e', '#87657d', '#eac3b4', '#8d687d'],
  ['#93ac69', '#68834f', '#ced5a0', '#967044'],
  ['#c69370', '#a16b59', '#e4bc89', '#8a5a4f'],
  ['#539b91', '#38786e', '#abccb0', '#336e68'],
  ['#b6a36f', '#867a53', '#dbca9a', '#776d50'],
] as const;

export function coloursOf(index: number): Colours {
  const [skin, shade, belly, accent] = palettes[(index + 3 * Math.floor(index / 10)) % 10]!;
  return { skin, shade, belly, accent };
}
