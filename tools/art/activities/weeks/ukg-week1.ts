/** Nani's garden: roots that reach for water, a flower that drinks blue, and one umbrella for two. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, leaf } from '../../shapes';
import { arm, child, hanging, kabir, kite, zoya } from '../cast';
import { answer, framed, glad, holdsUp, moment, outdoors, sad, string, table, tile, wall } from '../places';
import { plantPart } from '../plantPart';
import { thing } from '../thing';

/**
 * Draws garden scenes and sets of answers that differ in one respect, such as root depth, petal
 * colour or who stands in the rain. Each set comes from one helper called with different values,
 * so the rest of the picture stays the same across its answers. Layers are joined as markup
 * strings from back to front, and the default export files the results by name.
 */
const { leaf: green, sky, rose, violet, earth, honey } = inks;

const soil = ['#9A6B45', '#7D5334'] as const;
/**
 * The origin is at the surface and y grows downwards, so length is the depth of the main root.
 * Side roots leave at 20, 30 and 55 percent of it. In dry the surface is at 74 and the water
 * starts near 134: a length of 38 ends at 112, still in soil, while 74 ends at 148, in the water.
 */
const roots = (length: number) =>
  line(`M0 0V${length}M0 ${length * 0.2}Q-18 ${length * 0.3} -22 ${length * 0.6}M0 ${length * 0.3}Q18 ${length * 0.4} 20 ${length * 0.74}M0 ${length * 0.55}Q-10 ${length * 0.66} -11 ${length * 0.9}`, '#F0DCC4', 4.4);
/**
 * Grows upwards from the same origin as roots, with leaf pairs at 34 and 62 percent of the height
 * and one leaf at the tip. The stem starts 2 below the surface so that it joins the root.
 */
const plant = (height: number) =>
  line(`M0 2V${-height}`, green[2], 6) + [0.34, 0.62].map((part) => leaf(0, -height * part, 26, green[1], green[2], -62) + leaf(0, -height * part - 4, 26, green[1], green[2], 62)).join('') + leaf(0, -height + 4, 26, green[1], green[2], 0);

/** The ground is cut open: there is water only at the bottom. */
const dry = (height: number, depth: number) =>
  answer(box(0, 0, 160, 160, 24, '#FFE9B0') + path('M0 74H160V136Q160 160 136 160H24Q0 160 0 136Z', soil[0]) + path('M0 134Q40 128 80 134T160 134V136Q160 160 136 160H24Q0 160 0 136Z', sky[2]) + line('M26 146h22M96 148h26', sky[0], 4) + box(0, 70, 160, 8, 4, soil[1]) + at(80, 74, roots(depth) + plant(height)));

const blooms = { blue: ['#4A8FD0', '#8FC1EC'], white: ['#DDE3EC', '#FFFFFF'], red: ['#C93B48', '#EF7580'] } as const;
/** A flower that stands in blue water. */
const inBlueWater = (colour: keyof typeof blooms) =>
  answer(
    box(0, 0, 160, 160, 24, '#FFF1D6') + line('M80 132Q78 96 80 62', green[2], 6) + leaf(79, 92, 26, green[1], green[2], 58) + path('M54 92H106L101 146Q100 152 94 152H66Q60 152 59 146Z', '#FFFFFF', 'opacity=".55"') + path('M55.500 108H104.500L101 146Q100 152 94 152H66Q60 152 59 146Z', '#3F86D0', 'opacity=".72"') +
      at(80, 48, each([[0], [60], [120], [180], [240], [300]], ([turn]) => at(0, 0, oval(0, -21, 13, 19, blooms[colour][0]) + oval(-1.6, -22, 10.6, 16, blooms[colour][1]), 1, turn)) + dot(0, 0, 10, honey[2]) + dot(-1, -1, 8, honey[1])),
  );

/**
 * Picks from 21 fixed marks those whose starting x lies between from and to, both included. Starts
 * are 10, 33, 56 and so on, with the middle row moved by 10. So rain(0, 14) keeps two marks at x =
 * 10 and rain(150, 160) keeps one at 158, which leaves the space under the shared umbrella dry.
 */
const rain = (from: number, to: number) => line(Array.from({ length: 21 }, (_, i) => [10 + (i % 7) * 23 + (Math.floor(i / 7) % 2) * 10, 14 + Math.floor(i / 7) * 46] as const).filter(([x]) => x >= from && x <= to).map(([x, y]) => `M${x} ${y}l-3 13`).join(''), sky[3], 3, 'opacity=".7"');
const wet = box(0, 0, 160, 160, 24, '#DCE9F1') + path('M0 134Q80 122 160 134V136Q160 160 136 160H24Q0 160 0 136Z', '#9CCB78');
/**
 * Spread glad before this, as the scenes do, so that these arms win over any in the mood.
 */
const holds = [arm([50, -170], [62, -214], 'grip'), hanging] as const;

/**
 * In one-wet the rain is added last and starts at x = 100, so it falls over Kabir at 124 and stays
 * off Zoya at 32.
 */
export default {
  'drinks-below': framed(360, 146, box(0, 0, 360, 146, 0, '#DDF0FA') + path('M0 80H360V146H0Z', soil[0]) + box(0, 75, 360, 10, 5, soil[1]) + at(180, 80, roots(54) + plant(56)) + each([[116, 104], [136, 128], [228, 108], [246, 130], [96, 130]], ([x, y]) => thing('water', x, y, 20))),
  root: plantPart('roots', 246),
  stem: plantPart('stem', 246),
  leaf: plantPart('leaves', 246),
  'short-roots': dry(50, 18),
  'middle-roots': dry(44, 38),
  'long-roots': dry(26, 74),
  'blue-petals': inBlueWater('blue'),
  'white-petals': inBlueWater('white'),
  'red-petals': inBlueWater('red'),
  'one-flies': moment(outdoors() + wall(104) + cloud(60, 30, 0.4) + string(222, 62, 300, 38) + kite(314, 34, 0.34) + child(zoya, 186, 186, 1, { ...glad, look: [0.8, -0.9], tilt: -8, arms: holdsUp }, 0.44) + child(kabir, 62, 184, 1, { ...sad, look: [0.7, -0.4] }, 0.42)),
  'both-dry': answer(wet + rain(0, 14) + rain(150, 160) + thing('☂', 82, 62, 138) + child(zoya, 52, 154, 1, { ...glad, arms: holds }, 0.31) + child(kabir, 110, 154, -1, glad, 0.31)),
  'one-wet': answer(wet + child(kabir, 124, 154, -1, { ...sad, look: [0.4, -0.8] }, 0.31) + thing('☂', 52, 66, 104) + child(zoya, 32, 154, 1, { arms: holds }, 0.31) + rain(100, 160)),
  'umbrella-down': answer(wet + rain(0, 160) + child(zoya, 36, 148, 1, { ...sad, look: [0.4, -0.8] }, 0.35) + child(kabir, 124, 148, -1, { ...sad, look: [0.4, -0.8] }, 0.35) + thing('☂', 80, 126, 56, 172)),
  kamal: moment(table('#CFEBE4') + thing('lotus', 74, 96, 116) + tile('क', 176, 96, rose[2], 62) + tile('?', 244, 96, earth[1], 62) + tile('ल', 312, 96, violet[2], 62)),
};
