/*
 * Holds the proportions and colours of the dinosaurs, with small tests for their features. A build
 * gives the measures shared by a family, and a second table, keyed by an animal's index, lists
 * only the values in which that animal differs. Most of the tests look at the build first and then
 * admit single animals by index. Colours depend on the index alone.
 */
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

/**
 * The numbers are matched by position, and the cast hides a missing one from the type checker, so
 * a new measure must take the same place in every row. Only the muzzle may be left out: the long
 * build lists nine numbers and gets 8.5.
 */
const measures = (...[hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle = 8.5]: number[]) =>
  ({ hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle }) as Measures;

/**
 * Nine values, with the muzzle left open for a build to add: swift appends 9, while runner, plume
 * and claw fall back to 8.5.
 */
const slender = [40, 12, 22, 10, 86, 28, 23, 9.6, 5] as const;
/**
 * Bill appends a muzzle of 17 to these. Hunter has to write out its whole row because its skull,
 * 15 in place of 9.6, sits in the middle of the list.
 */
const twoLegged = [42, 17, 27, 16, 82, 30, 19, 9.6, 7.2] as const;

export const BUILDS: Readonly<Record<Build, Measures>> = {
  long: measures(37, 20, 34, 16, 88, 48, 34, 7.4, 6.9),
  shield: measures(25, 17, 31, 21, 66, 37, 2, 11, 7.2),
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

/** What makes one animal of a family unlike the others: a child knows it by its outline. */
export const OWN_MEASURES: Readonly<Record<number, Partial<Measures>>> = {
  1: { skull: 14, muzzle: 17 },
  2: { tail: 109, neckX: 62, neckRise: 28, skull: 6.8 },
  3: { neckRise: 55, neckX: 44, tail: 84 },
  4: { neckRise: 46, skull: 8.4 },
  5: { neckX: 57, neckRise: 36, radius: 22, width: 18 },
  6: { skull: 13.5, radius: 16 },
  8: { radius: 14, skull: 8.6, muzzle: 7 },
  11: { skull: 18, muzzle: 18, radius: 19, width: 18, limb: 8.4 },
  14: { radius: 14.5, skull: 8.8, tail: 90 },
  16: { muzzle: 6, tail: 64, neckRise: 29 },
  18: { skull: 12, tail: 52 },
  19: { hip: 45, neckRise: 41, neckX: 31, skull: 7.6, muzzle: 10, tail: 66, radius: 13 },
  26: { skull: 14.5, muzzle: 17, limb: 7.8 },
  30: { skull: 12, tail: 54 },
  32: { muzzle: 5, tail: 58, neckRise: 25 },
  34: { skull: 9, tail: 78 },
  35: { muzzle: 5.5, tail: 60, neckRise: 31 },
  37: { hip: 43, skull: 7.4, muzzle: 10, neckRise: 26, tail: 70, radius: 10.5 },
  38: { hip: 30, neckRise: 40, neckX: 30, skull: 7.4, muzzle: 13, tail: 52, radius: 12.5 },
  39: { skull: 8.4, muzzle: 7, tail: 74, radius: 10.5 },
  40: { skull: 17, muzzle: 18, radius: 18, limb: 8.2 },
  42: { hip: 44, neckRise: 47, neckX: 33, skull: 7.6, muzzle: 8, tail: 52, radius: 18, width: 16, limb: 6.8 },
  43: { hip: 44, neckRise: 34, neckX: 36, skull: 9, muzzle: 20, tail: 66, radius: 16.5, width: 14, limb: 6.8 },
  44: { hip: 47, neckRise: 45, neckX: 32, skull: 7.4, muzzle: 10, tail: 64, radius: 13.5 },
  45: { neckX: 55, neckRise: 43, skull: 8.2, muzzle: 12 },
  46: { skull: 11.5, muzzle: 22 },
  48: { hip: 44, skull: 7, muzzle: 9, neckRise: 28, tail: 74, radius: 10.5 },
  49: { muzzle: 5, tail: 56, neckRise: 26 },
};

/** Ostrich-like, with a beak and a skirt of feathers. */
const ostriches = new Set([19, 44]);

/**
 * Swift shares the slender measures but has no feathers. The two ostrich-like animals count as
 * feathered whatever their build.
 */
export const isFeathered = (build: Build, index: number) => build === 'plume' || build === 'runner' || build === 'claw' || ostriches.has(index);
/**
 * A beak doesn't imply feathers: grazer and horn have the one without the other, unless the index
 * says otherwise.
 */
export const isBeaked = (build: Build, index: number) => build === 'plume' || build === 'grazer' || build === 'horn' || build === 'claw' || ostriches.has(index) || index === 37 || index === 48;

/**
 * These four builds walk on four legs without exception, since walksOnFour starts from this test.
 */
export const isHeavy = (build: Build) => build === 'long' || build === 'plate' || build === 'horn' || build === 'shield';
const camptosaurus = 7;

/** Duckbills walk on their hands, too: that tells them from the hunters. */
export const walksOnFour = (build: Build, index: number) => isHeavy(build) || build === 'bill' || index === camptosaurus;
/**
 * The same four builds that take their measures from the slender row; a build moved to or from
 * that row needs a change here too.
 */
export const isSlender = (build: Build) => build === 'swift' || build === 'runner' || build === 'plume' || build === 'claw';

export interface Colours {
  skin: string;
  shade: string;
  belly: string;
  accent: string;
}

/**
 * Each row is read by position as skin, shade, belly and accent.
 */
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
  // Every further ten animals shift the choice by three, so that those ten apart differ: index 2
  // takes row 2, 12 takes row 5 and 22 takes row 8. The remainder must match the number of rows,
  // which is ten, and whole indexes from zero upwards always find one.
  const [skin, shade, belly, accent] = palettes[(index + 3 * Math.floor(index / 10)) % 10]!;
  return { skin, shade, belly, accent };
}
