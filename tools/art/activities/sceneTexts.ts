/** The pictures that activities carry as text, by their names. */
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { things } from '../../../src/pictures/nursery/things';
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { centred } from '../../../src/pictures/svgText';
import { darkHair } from '../people';
import { at, each, leaf } from '../shapes';
import type { Person } from '../stories/figure';
import { aarav, arm, child, hanging, kabir, meera, zoya } from './cast';
import { framed, moment } from './places';
import { storyScenes } from './storyScenes';

/**
 * `leaf` is renamed to `green` because the drawing function `leaf` from `../shapes` is in scope
 * here too; `sprout` uses both.
 */
const { leaf: green, honey, rose, cream } = inks;

const ponytail: Person['hair'] = [
  path('M-40 -40C-78 -48 -98 -14 -88 30C-84 50 -72 54 -70 40C-66 10 -56 -6 -40 -10Z', darkHair) + dot(-50, -30, 9, rose[2]),
  path('M2 -52C-12 -34 -34 -26 -47 2C-60 -34 -40 -64 0 -64C40 -64 60 -34 47 2C36 -24 14 -34 2 -52Z', darkHair) + line('M-34 -40C-28 -49 -20 -54 -10 -57', '#5B4650', 4),
];
/**
 * `foot` and `top` are heights on the page, so `top` is the smaller: `sprout(62, 266, 226)` has a
 * stem 40 long, and its two leaves start at y 232, mirrored by the angles -54 and 54.
 */
const sprout = (x: number, foot: number, top: number) => line(`M${x} ${foot}V${top}`, green[2], 5) + leaf(x, top + 6, 28, green[1], green[2], -54, 0.34) + leaf(x, top + 6, 28, green[1], green[2], 54, 0.34);

/**
 * Later pieces cover earlier ones: ground, then children, then the heart. The ground repeats the
 * corner radius 24 of the box, so its lower corners don't stick out. The size, 720 by 380, is
 * given again to `framed` below and has to match.
 */
const kindness =
  box(0, 0, 720, 380, 24, '#FFF6E2') + path('M0 282Q180 262 360 280T720 284V356Q720 380 696 380H24Q0 380 0 356Z', '#CDE7B0') + oval(360, 337, 305, 25, '#8FC56B', 'opacity=".45"') + dot(647, 61, 25, '#FFE9B0') + sprout(62, 266, 226) + sprout(656, 295, 272) +
  child({ ...zoya, skin: skins[3], hair: ponytail }, 245, 328, 1, { mouth: 'laugh', brows: 'up', arms: [arm([66, -178], [82, -232], 'open', { flip: true }), hanging] }, 0.64) +
  child({ ...aarav, skin: skins[1] }, 490, 328, -1, { mouth: 'smile' }, 0.64) +
  path('M368 168C334 148 340 130 355 132Q366 134 368 144Q370 134 381 132C396 130 402 148 368 168Z', '#E8889C');

const banana = centred(things.banana, 32);
/**
 * The food is drawn last and counts from the middle of the dish, so it lies on top; an empty
 * string leaves the dish bare.
 */
const tiffin = (x: number, y: number, food: string) => at(x, y, oval(0, 4, 34, 12, '#8D94A8') + oval(0, 0, 34, 12, '#E3E7EF') + oval(0, 1, 27, 8, '#AEB4C6') + food);

/** Asha's tiffin is empty; Kabir has two bananas, and a sheet to draw on. */
const tiffinTime =
  box(0, 0, 360, 190, 0, '#FFE9B0') + box(0, 116, 360, 74, 0, '#E8C79E') + box(0, 112, 360, 6, 0, cream[0]) + each([[60], [180], [300]], ([x]) => box(x - 24, 16, 48, 34, 4, cream[0]) + dot(x, 33, 10, honey[1])) +
  child({ ...kabir, skin: skins[4] }, 106, 190, 1, { look: [0.9, 0.2], mouth: 'smile', arms: [arm([50, -152], [62, -110]), hanging] }, 0.5) +
  child({ ...meera, skin: skins[2] }, 254, 190, -1, { look: [0.3, 0.9], tilt: 8, mouth: 'sad', brows: 'worried', arms: [arm([50, -152], [58, -110]), hanging] }, 0.5) +
  box(28, 150, 304, 60, 0, rose[1]) + line('M60 166V190M110 166V190M160 166V190M210 166V190M260 166V190M310 166V190', rose[0], 12) + box(18, 139, 324, 30, 9, '#D9A670') +
  box(38, 144, 44, 18, 2, cream[0]) + tiffin(142, 151, at(-7, -5, banana) + at(9, -3, banana, 1, 12)) + tiffin(226, 151, '');

/** Each class's week has a file of its own in `weeks/`: its drawings by their names. */
async function weekScenes() {
  const folder = join(import.meta.dirname, 'weeks');
  // A folder that can't be read counts as empty, and the scenes then come without weeks. Sorting
  // fixes the order in which the files are loaded, which `readdir` doesn't promise and the
  // numbering of clips depends on.
  const files = (await readdir(folder).catch(() => [])).map((file) => file.replace('.ts', '')).sort();
  const drawn: (readonly [name: string, svg: string])[] = [];
  // One after another: drawings number what they clip, and all editions are built anew when one number changes.
  for (const week of files) {
    // The compiler can't check this cast: whatever lies in the folder needs a default export of
    // names and SVG strings.
    const { default: drawings } = (await import(join(folder, `${week}.ts`))) as { default: Readonly<Record<string, string>> };
    // The file name goes in front, as in `class-1-week1/row`, so two weeks can use the same name
    // for a drawing.
    for (const [name, svg] of Object.entries(drawings)) drawn.push([`${week}/${name}`, svg]);
  }
  return drawn;
}

/**
 * Story scenes are bare bodies and get their frame here through `moment`; week drawings are passed
 * on as they come, so a week file has to frame its own.
 */
export const activityScenes = async (): Promise<readonly (readonly [name: string, svg: string])[]> => [
  ['kindness', framed(720, 380, kindness)],
  ['tiffin-time', moment(tiffinTime)],
  ...Object.entries(storyScenes).map(([name, body]) => [name, moment(body)] as const),
  ...(await weekScenes()),
];
