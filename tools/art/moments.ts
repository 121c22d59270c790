/** For moments between two things: a way that was lost, a phone that is put down, a star that is kept. */
import { drawPortrait } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { inks } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { arm, child, hanging, kabir, meera, stepping, tara, zoya } from './activities/cast';
import { glad, holdsUp, nani, outdoors, plantPot, tree } from './activities/places';
import { thing } from './activities/thing';
import type { Drawing } from './drawing';
import { at, cloud, each, picture, shadow, star } from './shapes';

const { honey, sky, rose, violet, cream } = inks;

/**
 * `way` mirrors the board: 1 points right and -1 left, while the height scale stays 1. The post is
 * at x 0, not at the board's middle, so the tip stands out 56 and the blunt end 46.
 */
const board = (y: number, way: 1 | -1, light: string, deep: string) =>
  at(0, y, path('M-46 -13H40L56 0L40 13H-46Z', deep) + path('M-46 -13H40L54 -2Q0 4 -46 2Z', light), [way, 1]);
/**
 * Measured upwards from the foot. Each board is 26 high, so centres at -92 and -60 leave a gap of
 * 6 between them.
 */
const signpost = (x: number, foot: number) =>
  at(x, foot, shadow(0, 0, 26) + box(-5, -112, 10, 112, 4, '#A6764C') + box(-5, -112, 5, 112, 3, '#C2925F') + board(-92, 1, honey[1], honey[2]) + board(-60, -1, '#7CC0B6', '#46A093'));
/**
 * The portrait arrives as a whole svg, and its place and size are written into the opening tag;
 * `replace` changes the first match alone. Width is 0.9 of the height because the view of 396 by
 * 440 has that shape. At height 124 and foot 182 the box starts at about y 61.7 and ends 3.7 below
 * the foot, as 3 percent of it is left under the ground line.
 */
const friend = (x: number, foot: number, height: number) =>
  shadow(x, foot, height * 0.3) + drawPortrait(rupo, { mouthOpen: 0.3, rightOut: 112, rightHigh: 196, rightOpen: 1 }, '2 -4 396 440').replace('<svg ', `<svg x="${x - height * 0.45}" y="${foot - height * 0.97}" width="${height * 0.9}" height="${height}" `);

/** Where two ways part, a friend knows the one that leads home. */
const crossroads =
  outdoors() + cloud(64, 34, 0.5) + cloud(212, 26, 0.36) +
  path('M140 190Q176 148 190 128Q220 110 296 104L300 110Q232 122 222 138Q214 158 236 190Z', '#F0D9AE') + path('M190 128Q150 112 76 110L78 104Q160 104 206 122Z', '#F0D9AE') +
  at(304, 106, thing('house', 0, -24, 62)) + tree(36, 122, 0.5) + signpost(208, 146) + friend(118, 182, 124) + thing('🦋', 312, 44, 26, 12);

/** It sleeps under a blanket of its own. */
const sleepingPhone =
  at(82, 172, shadow(0, 2, 62) + box(-50, -40, 9, 42, 4, '#A6764C') + box(41, -40, 9, 42, 4, '#A6764C') + box(-60, -50, 120, 13, 6, '#C98F5E') + box(-60, -50, 120, 6, 3, '#E2B581')) +
  at(82, 122, box(-38, -25, 76, 25, 9, '#4E4468') + box(-33, -21, 66, 17, 5, '#8D79C9') + line('M-24 -12q4 4 8 0M-8 -12q4 4 8 0', cream[0], 2.6) + path('M6 -27H42Q46 -12 44 2H2Q8 -12 6 -27Z', rose[1]) + path('M6 -27H14Q14 -12 10 2H2Q8 -12 6 -27Z', rose[2]) + each([[26, -18], [34, -8], [22, -6]], ([x, y]) => dot(x, y, 2.6, cream[0]))) +
  line('M54 82h9l-9 10h9M70 62h7l-7 8h7', violet[2], 3.4);
/**
 * The phone and its bed come before the two people, so an arm or foot that reaches them lies in
 * front. `...glad` stands first in the pose, so that the look, legs and arms named after it win
 * over whatever it brings.
 */
const putAway =
  outdoors('#FFF1DC') + dot(318, 32, 20, honey[1]) + dot(318, 32, 30, honey[1], 'opacity=".3"') + sleepingPhone + thing('🦋', 214, 34, 26, -14) +
  child(nani, 292, 184, -1, { eyes: 'happy', mouth: 'laugh', arms: [arm([64, -150], [98, -136], 'open'), hanging] }, 0.5) +
  child(meera, 196, 186, 1, { ...glad, legs: stepping, look: [0.8, -0.3], arms: [arm([62, -160], [108, -178], 'open'), arm([-56, -160], [-84, -200], 'open')] }, 0.44);

/** Each one shines for something that was done. */
const jar = (x: number, foot: number) =>
  at(x, foot, shadow(0, 2, 52) + path('M-34 -104H34V-92Q50 -86 50 -70V-14Q50 0 36 0H-36Q-50 0 -50 -14V-70Q-50 -86 -34 -92Z', '#E9F5FB') +
    star(-22, -20, 18, honey[1], -10) + star(16, -18, 19, rose[2], 14) + star(-2, -48, 18, '#57B3A6', 4) + star(30, -50, 15, violet[1], -14) + star(-30, -54, 14, sky[2], 18) +
    path('M-34 -104H34V-92Q50 -86 50 -70V-14Q50 0 36 0H-36Q-50 0 -50 -14V-70Q-50 -86 -34 -92Z', sky[1], 'opacity=".28"') + line('M-40 -68V-26', '#FFFFFF', 6) + oval(0, -104, 38, 7, '#BFDDEC') + oval(0, -104, 30, 4.4, '#E9F5FB'));
/**
 * The star beside the raised hand is not part of the child. It and its three rays have places of
 * their own in the picture, around (170, 54), so moving the child or changing her scale means
 * moving them as well.
 */
const kept =
  outdoors() + cloud(58, 32, 0.5) + cloud(316, 44, 0.4) + plantPot(338, 178, thing('🌷', 0, -64, 52)) + jar(196, 176) +
  child(tara, 96, 186, 1, { ...glad, look: [0.7, -0.2], arms: [arm([66, -216], [142, -262], 'grip'), hanging] }, 0.46) + star(170, 54, 17, honey[1], 10) + line('M170 26v-9M194 38l7 -6M146 38l-7 -6', honey[2], 3.6) +
  child(kabir, 284, 186, -1, { ...glad, look: [0.6, -0.6], arms: holdsUp }, 0.44);

/**
 * Three arcs grow from 14 to 26 to 38 units high and open to the right, so `turn` is the way the
 * sound travels. In the picture below they lead to the child at x 186: the bird on the left uses
 * 16, a little downwards, while the drum and the bell on the right use 186 and 170, close to a
 * half turn. The bell hangs high and its sound slants down; the drum stands low and its sound
 * slants up.
 */
const sound = (x: number, y: number, turn: number, colour: string) => at(x, y, line('M0 -7Q6 0 0 7M9 -13Q20 0 9 13M18 -19Q33 0 18 19', colour, 4), 1, turn);
/** Whoever sits still hears a bird, a bell and a drum. */
const listening =
  outdoors('#FFF1DC') + cloud(180, 26, 0.42) + tree(30, 124, 0.62) + line('M48 66Q80 70 108 62', '#A6764C', 5) + thing('🐦', 92, 42, 40) + sound(116, 44, 16, honey[2]) +
  child(zoya, 186, 186, 1, { eyes: 'happy', mouth: 'smile', tilt: -8, arms: [arm([50, -152], [50, -106]), arm([-88, -186], [-62, -250], 'open')] }, 0.48) +
  shadow(290, 166, 36) + thing('🥁', 290, 134, 72) + sound(250, 120, 186, rose[2]) + line('M300 0V24', '#A6764C', 3) + thing('🔔', 302, 44, 46, 12) + sound(272, 52, 170, violet[2]);

/**
 * Scenes are laid out on 360 by 190 units and saved at twice that size, so a stroke of 3 units
 * comes out 6 pixels wide. Both pairs must keep the same proportions. The name becomes the file's
 * name, so renaming a scene here also renames the picture that is looked up elsewhere.
 */
const drawing = (name: string, body: string): Drawing => ({ file: `moments/${name}.webp`, width: 720, height: 380, svg: picture(360, 190, body) });

export const drawings: Drawing[] = [drawing('crossroads', crossroads), drawing('put-away', putAway), drawing('kept', kept), drawing('listening', listening)];
