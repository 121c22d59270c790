/** What the family looks like, in the order of their numbers: everything about them that no game changes. */
import { inks } from '../../../../pictures/palette';

export interface Looks {
  skin: string;
  hair: string;
  /** Where light falls on the hair. */
  shine: string;
  /** Trousers, shorts, leggings or the skirt of a sari. */
  legs: string;
  wears: 'trousers' | 'shorts' | 'sari';
  shoes: string;
  /** How far their own top falls below the hip, and how wide it swings there. */
  hem: readonly [length: number, width: number];
  /** Children have bigger heads. */
  head: readonly [across: number, down: number];
  bindi?: boolean;
  glasses?: string;
  beard?: boolean;
  /** Smiles with an open mouth. */
  beams?: boolean;
  /** The two arms of who just stands there, from the shoulders. */
  arms: readonly [left: string, right: string];
}

const { rose, honey, teal, cream, earth, sky, peach } = inks;
const child = [1.1, 1.06] as const;
const grown = [0.93, 0.97] as const;
const hang = ['M-15 -72Q-25 -62 -23 -47', 'M15 -72Q25 -62 23 -47'] as const;

export const cast: readonly Looks[] = [
  { skin: '#C98D5E', hair: '#3A2630', shine: '#63434C', legs: teal[2], wears: 'shorts', shoes: rose[2], hem: [3, 18], head: child, beams: true, arms: ['M-15 -72Q-29 -66 -30 -53', 'M15 -72Q25 -62 23 -47'] },
  { skin: '#B9794B', hair: '#2E2230', shine: '#57414F', legs: cream[2], wears: 'trousers', shoes: rose[2], hem: [19, 22], head: grown, bindi: true, arms: hang },
  { skin: '#8D5A38', hair: '#2B2128', shine: '#523F45', legs: '#4A5A86', wears: 'trousers', shoes: cream[0], hem: [4, 19], head: grown, beard: true, arms: ['M-16 -72Q-33 -60 -18 -49', 'M16 -72Q25 -62 23 -47'] },
  { skin: '#A86C42', hair: '#33242C', shine: '#5C424A', legs: honey[1], wears: 'trousers', shoes: peach[3], hem: [14, 25], head: child, arms: ['M-15 -72Q-26 -64 -27 -50', 'M15 -72Q26 -64 27 -50'] },
  { skin: '#DDA878', hair: '#D5D0DA', shine: '#F3F0F5', legs: '#4F71A3', wears: 'sari', shoes: earth[3], hem: [0, 18], head: grown, bindi: true, glasses: '#8A4F63', arms: ['M-15 -72Q-26 -60 -10 -52', 'M15 -72Q25 -62 23 -47'] },
  { skin: '#7F4D2E', hair: '#2A1D22', shine: '#51393C', legs: sky[3], wears: 'shorts', shoes: honey[1], hem: [3, 19], head: [1.2, 1.12], beams: true, arms: ['M-15 -71Q-33 -58 -38 -76', 'M15 -72Q26 -64 27 -50'] },
];
