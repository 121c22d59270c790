/** A night on the train to Nani's village: numbers over the beds, white windows, and somebody who snores. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, star } from '../../shapes';
import { arm as limb, type Person } from '../../stories/figure';
import { aarav, arm, child, hanging, kabir, mother, zoya } from '../cast';
import { moment, nani, outdoors, tile, tree } from '../places';
import { thing } from '../thing';

/**
 * Builds the pictures for a train journey as strings of SVG markup. Small helpers draw the props,
 * and the exported scenes join them with + inside moment, on a field 360 by 190. Join order is
 * paint order: what comes later covers what came before, and several scenes need that to hide
 * something. Nothing is measured or laid out, so positions are numbers that must agree between
 * helpers and scenes, and moving one prop often means moving its partners.
 */
const { leaf: green, sky, honey, rose, earth, teal, cream, night } = inks;

/**
 * The overrides have to follow the spread, since the later key wins; with aarav last, his own
 * values would replace these.
 */
const papa: Person = { ...aarav, skin: skins[2], adult: true, moustache: '#33262E', shoulders: 38, arms: 14, trouserLength: 0.9 };
/**
 * Opaque, so it has to come first in a scene. The fish-is-gone scene writes out these boxes again,
 * with the window from fogged minus its white ovals; a change to either must be copied there or
 * the two windows stop matching.
 */
const coach = box(0, 0, 360, 190, 0, '#D8E8EC') + box(0, 0, 360, 18, 0, '#A9C6CF') + box(0, 160, 360, 30, 0, '#7F9BA6');
/**
 * Here y is the top of the bed, so a blanket given the same y rests on it. The defaults run from x
 * 30 to 330; ticket-please passes 170 and 180, giving 170 to 350 and leaving the left side for the
 * reaching arm.
 */
const berth = (y: number, x = 30, width = 300) => box(x, y, width, 16, 6, '#2F6F86') + box(x, y, width, 7, 4, '#4A93AC') + line(`M${x + 6} ${y + 18}V${y + 26}M${x + width - 6} ${y + 18}V${y + 26}`, '#7F9BA6', 5);
/**
 * Text sits on its baseline, so adding 9 brings the digits to about the middle of the plate. In
 * the seats scene the yellow cloth is painted after the plates and covers 18 completely, leaving
 * 16, 17 and 19 as clues.
 */
const plate = (x: number, y: number, number: string) => box(x - 25, y - 17, 50, 34, 8, '#FFFFFF') + `<text x="${x}" y="${y + 9}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="26" fill="#2F6F86">${number}</text>`;

const seat = (x: number) => box(x - 36, 70, 72, 70, 12, '#2F6F86') + box(x - 36, 70, 60, 60, 12, '#4A93AC') + box(x - 38, 132, 76, 24, 9, '#2F6F86') + box(x - 38, 132, 76, 12, 7, '#5FA6BD');

const stopAt = (x: number, y: number) => at(x, y, path('M-15 -12L0 -25L15 -12Z', rose[3]) + box(-12, -13, 24, 17, 2, cream[2]) + box(-4, -6, 8, 10, 2, earth[2]));
/**
 * Seven stops, 46 apart. The track line in the scene is written separately as 22 to 298 and must
 * follow the ends. The engine stands at 114, index 2, and the test i < 3 greys the stops up to
 * that one, so both move together.
 */
const stops = [22, 68, 114, 160, 206, 252, 298] as const;

/** The glass is white with breath, and a finger has drawn on it. */
const fogged = (drawing: string) => box(76, 20, 208, 132, 18, '#7F9BA6') + box(84, 28, 192, 116, 12, night[2]) + dot(250, 50, 9, honey[0]) + oval(170, 92, 84, 48, '#EAF2F6', 'opacity=".82"') + oval(158, 84, 60, 34, '#FFFFFF', 'opacity=".5"') + drawing + line('M96 40V128', '#FFFFFF', 4, 'opacity=".35"');

const wheel = (x: number) => dot(x, 0, 9, '#3A394B') + dot(x, 0, 4, '#8D94A8');
const wagons = { cow: [rose[2], rose[3]], goat: [teal[2], teal[3]], hen: [honey[2], honey[3]] } as const;
const animals = { cow: '🐄', goat: '🐐', hen: '🐔' } as const;
/**
 * wagon uses the same key to look up a colour in wagons, so a new animal needs an entry in both
 * tables.
 */
type Rider = keyof typeof animals;
/**
 * The animal is painted before the wagon's side, which then hides its lower part. A null rider
 * gives a sky-coloured wagon with a question mark. In loading the riders run cow, goat, hen, cow,
 * goat, null, so the blank stands where the next hen belongs. The coupling is 76 long: at scale
 * 0.72 that is about 55, just under the step of 58.
 */
const wagon = (x: number, foot: number, who: Rider | null, size = 1) =>
  at(x, foot, line('M-38 -12H38', '#3A394B', 5) + (who ? thing(animals[who], 0, who === 'hen' ? -42 : -44, who === 'hen' ? 34 : 46) : '') + path('M-32 -36H32L29 -8H-29Z', who ? wagons[who][0] : sky[2]) + path('M16 -36H32L29 -8H14Z', who ? wagons[who][1] : sky[3]) + wheel(-18) + wheel(18) + (who ? '' : '<text y="-42" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" fill="#5B4494">?</text>'), size);
const engine = (x: number, foot: number, size: number) => thing('🚂', x, foot - size * 0.41, size, 0, true);
/**
 * The top edge of the rail is at 155.5; wagons placed at 150 with scale 0.72 reach down to about
 * 156.5, so their wheels meet it.
 */
const rails = line('M0 158H360', '#6F7985', 5) + line('M12 166H352', earth[2], 5, 'stroke-dasharray="12 16"');
const hills = outdoors('#FFE9D6');

const sole = (x: number, y: number, skin: string, size: number) => at(x, y, oval(0, 0, 13, 17, skin) + each([[-10, -17, 5], [-2, -20, 4.4], [5, -19, 4], [11, -15, 3.6]], ([dx, dy, r]) => dot(dx, dy, r, skin)), size);
/**
 * Ends at x 270 while a default berth goes on to 330, which leaves room for the soles and paws to
 * stick out.
 */
const blanket = (y: number, colour: string, shade: string) => path(`M44 ${y}Q46 ${y - 28} 90 ${y - 30}H250Q268 ${y - 30} 270 ${y}Z`, colour) + path(`M44 ${y}Q44 ${y - 10} 90 ${y - 10}H270V${y}Z`, shade);
const paw = (x: number, y: number) => at(x, y, oval(0, 2, 14, 15, '#D9A183') + oval(0, 6, 7, 6, '#6F4C30') + each([[-8, -6], [0, -9], [8, -6]], ([dx, dy]) => dot(dx, dy, 3.4, '#6F4C30')));

/**
 * Drawn the right way up with its peak to the left. A turn of 196 degrees in drinks-from-cap
 * brings the opening to the top, like a bowl, and the peak round to the right.
 */
const cap = (x: number, y: number, size: number, turn = 0) => at(x, y, path('M-30 10Q-32 -26 0 -28Q32 -26 30 10Z', rose[2]) + path('M0 -28Q32 -26 30 10H8Q12 -16 0 -28Z', rose[3]) + path('M-30 10Q-62 8 -66 20Q-40 24 -2 14Z', rose[3]) + dot(0, -28, 4, rose[3]), size, turn);

const collar = (x: number, y: number) => at(x, y, oval(0, 0, 20, 12, 'none', `stroke="${rose[2]}" stroke-width="7"`) + dot(0, 15, 6, honey[1]));

/**
 * In white-glasses the white discs are laid over the face at 185.6 plus and minus 17. They are not
 * part of the figure, so a new position or scale for nani means placing them again.
 */
export default {
  'night-train': moment(box(0, 0, 360, 190, 0, night[2]) + dot(306, 40, 19, honey[0]) + star(60, 34, 5, honey[1]) + star(130, 56, 4, honey[1]) + star(214, 28, 5, honey[1]) + path('M0 120Q90 96 190 116T360 108V190H0Z', night[3]) + line('M0 166H360', '#8C92C4', 5) + [34, 116, 198].map((x) => box(x - 38, 104, 76, 50, 8, '#3F8AB8') + box(x - 38, 104, 76, 12, 6, '#6BAFD8') + box(x - 28, 120, 56, 18, 4, honey[0]) + at(x, 158, wheel(-20) + wheel(20))).join('') + dot(28, 132, 7, skins[3]) + dot(112, 132, 7, skins[1]) + engine(286, 168, 92)),
  seats: moment(coach + [52, 137, 222, 307].map(seat).join('') + plate(52, 48, '16') + plate(137, 48, '17') + plate(222, 48, '18') + plate(307, 48, '19') + path('M184 24Q222 14 262 28L268 78Q246 92 222 80Q198 94 178 78Z', honey[1]) + path('M222 18Q246 16 262 28L268 78Q246 92 222 80Z', honey[2]) + line('M188 68Q222 82 260 68M190 60Q222 72 258 60', rose[2], 4) + child(kabir, 52, 196, 1, { look: [0.8, -0.3] }, 0.3)),
  stops: moment(hills + line('M22 128H298', '#6F7985', 6) + stops.map((x, i) => dot(x, 128, 9, i < 3 ? '#8D94A8' : '#FFFFFF') + dot(x, 128, 5.500, i < 3 ? '#FFFFFF' : rose[2]) + stopAt(x, 162)).join('') + engine(114, 118, 62) + child(nani, 334, 190, -1, { eyes: 'happy', arms: [arm([58, -200], [78, -262], 'open'), hanging] }, 0.26)),
  'fish-on-glass': moment(coach + fogged(line('M120 92Q150 60 196 92Q150 124 120 92ZM196 92L222 74V110Z', night[2], 6) + dot(140, 86, 4, night[2])) + child(zoya, 40, 216, 1, { mouth: 'smile', look: [0.8, -0.2], arms: [arm([64, -190], [112, -206], 'point'), hanging] }, 0.5)),
  'fish-is-gone': moment(box(0, 0, 360, 190, 0, '#D8E8EC') + box(0, 0, 360, 18, 0, '#A9C6CF') + box(0, 160, 360, 30, 0, '#7F9BA6') + box(76, 20, 208, 132, 18, '#7F9BA6') + box(84, 28, 192, 116, 12, night[2]) + dot(250, 50, 9, honey[0]) + line('M96 40V128', '#FFFFFF', 4, 'opacity=".35"') + child(zoya, 40, 216, 1, { mouth: 'oh', brows: 'worried', look: [0.8, -0.2] }, 0.5)),
  'white-glasses': moment(box(0, 0, 360, 190, 0, '#FFE9D6') + box(250, 20, 84, 70, 8, '#FFFFFF') + box(257, 27, 70, 56, 5, sky[1]) + box(290, 24, 5, 62, 0, '#FFFFFF') + child(nani, 180, 340, 1, { look: [0, 0], brows: 'up', mouth: 'oh' }, 0.94) + [-17, 17].map((x) => dot(185.600 + x, 94, 15, '#FFFFFF', 'opacity=".96"') + line(`M${178 + x} 92q5 -6 10 -5`, '#D8E8EC', 3)).join('')),
  loading: moment(hills + rails + (['cow', 'goat', 'hen', 'cow', 'goat', null] as const).map((who, i) => wagon(34 + i * 58, 150, who, 0.72)).join('')),
  tunnel: moment(hills + rails + (['hen', 'goat', 'cow'] as const).map((who, i) => wagon(30 + i * 50, 150, who, 0.62)).join('') + path('M168 190V104Q176 30 254 30Q334 30 342 104V190Z', green[3]) + path('M168 190V104Q176 30 254 30Q196 54 196 190Z', green[2]) + [190, 320].map((x) => path(`M${x - 24} 162V112Q${x - 22} 84 ${x} 84T${x + 24} 112V162Z`, '#C8B49A') + path(`M${x - 17} 162V114Q${x - 15} 92 ${x} 92T${x + 17} 114V162Z`, '#2E2A3B')).join('') + line('M150 96h-26M138 88l12 8l-12 8', '#FFFFFF', 5)),
  'three-beds': moment(
    coach + berth(56) + blanket(56, rose[1], rose[2]) + sole(284, 40, skins[2], 0.72) + sole(304, 42, skins[2], 0.72) + berth(110) + blanket(110, honey[1], honey[2]) + paw(284, 94) + paw(312, 96) + berth(164) + blanket(164, sky[1], sky[2]) + sole(286, 146, skins[3], 1) + sole(312, 148, skins[3], 1) +
      '<text x="30" y="112" font-family="sans-serif" font-weight="700" font-size="14" fill="#5B4494">z</text><text x="18" y="104" font-family="sans-serif" font-weight="700" font-size="19" fill="#5B4494">Z</text><text x="4" y="92" font-family="sans-serif" font-weight="700" font-size="25" fill="#5B4494">Z</text>',
  ),
  'ticket-please': moment(coach + berth(150, 170, 180) + thing('🐕', 262, 106, 100) + limb({ ...mother, skin: skins[3], sleeve: '#343A72', sleeveLength: 0.6 }, [-20, 96], { elbow: [60, 112], hand: [138, 112], holds: 'open' }, 1.7)),
  'nani-waits': moment(outdoors('#FFE9D6') + tree(316, 150, 0.72) + box(0, 150, 360, 40, 0, '#D2AC82') + box(0, 150, 360, 7, 0, '#F0DCC4') + child(nani, 150, 184, 1, { brows: 'up', look: [0.8, -0.2], arms: [arm([62, -176], [92, -206], 'grip'), hanging] }, 0.48) + line('M196 86Q228 140 250 118', rose[3], 4) + collar(262, 112) + at(286, 176, path('M-26 -14H26L20 4H-20Z', sky[3]) + oval(0, -14, 26, 6, sky[2]) + oval(0, -13, 20, 4, earth[2]))),
  'drinks-from-cap': moment(coach + child(papa, 150, 300, 1, { eyes: 'shut', look: [0.6, -0.2], tilt: -8, mouth: 'flat', arms: [arm([84, -176], [54, -226], 'grip'), hanging] }, 0.76) + cap(196, 112, 0.8, 196) + each([[196, 142], [212, 152], [188, 160]], ([x, y]) => thing('water', x, y, 16)) + child(kabir, 300, 232, -1, { mouth: 'oh', brows: 'up', look: [0.8, -0.4] }, 0.54)),
  hot: moment(coach + thing('☕', 78, 104, 110) + tile('h', 182, 100, rose[2], 60) + tile('?', 248, 100, earth[1], 60) + tile('t', 314, 100, teal[3], 60)),
  whisper: moment(box(0, 0, 360, 190, 0, night[2]) + berth(150) + child(zoya, 120, 190, 1, { look: [0.8, 0], mouth: 'oh', arms: [arm([62, -196], [40, -236], 'open'), hanging] }, 0.5) + child(kabir, 256, 190, -1, { look: [0.6, 0], brows: 'up', arms: [arm([62, -200], [58, -252], 'open'), hanging] }, 0.5) + dot(300, 34, 15, honey[0])),
};
