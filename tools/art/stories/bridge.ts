/** After the rain: a brown river, two friends, and a village full of little ideas. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { darkHair, greyHair } from '../people';
import { at, cloud, each, inside, leaf, shadow } from '../shapes';
import { figure, type Person } from './figure';
import { around, lit, ribbon } from './pen';
import type { StoryArt } from './storyArt';

const { honey, rose, leaf: green, peach, teal, cream, sky, violet } = inks;

/**
 * A shirt with its collar near (0, 0) and its hem at y 106. The other garments here also start at
 * the collar, so their lengths compare directly: the kurta ends at y 138 and the elder's at 150. A
 * pattern goes in through more and is handed to lit with the outline; the collar line is added
 * afterwards and therefore lies on top of it.
 */
const tee = (tones: readonly [string, string], more = '') =>
  lit(around([-13, -3, 0.3], [13, -3, 0.3], [34, 8], [36, 50], [38, 106, 0.2], [-38, 106, 0.2], [-36, 50], [-34, 8]), tones, 11, 0, more) + line('M-13 -1Q0 10 13 -1', tones[1], 5);

/** One long plait, and a raincoat that can be seen from the other side. */
const plait = [0, 1, 2, 3, 4].map((i) => oval(-34 - i * 5, 34 + i * 17, 13 - i * 1.2, 12, i % 2 ? '#4A3742' : darkHair)).join('') + path('M-56 112l-14 -8v18ZM-56 112l14 -8v18Z', rose[2], `stroke="${rose[2]}" stroke-width="5" stroke-linejoin="round"`) + oval(-57, 124, 7, 11, darkHair);
/**
 * The parting is at x 14, right of the middle, so the larger sweep of hair falls to the left, and
 * the pale stroke that gives it a shine lies on that side. The outline runs over the crown at y
 * −65 and ends beside the face at y 4.
 */
const sidePart = path('M14 -53C-2 -34 -32 -28 -47 4C-60 -34 -40 -65 0 -65C40 -65 60 -34 48 4C44 -24 30 -36 14 -53Z', darkHair) + line('M-34 -42C-28 -50 -18 -55 -8 -57', '#5C4350', 4);
/**
 * The cloth comes first, then the front seam, then three buttons 28 apart at y 34, 62 and 90, and
 * the collar last so that it covers the top of the seam. Its light yellow is written again as the
 * sleeve colour in meher; change one and the sleeves no longer match the coat.
 */
const raincoat =
  lit(around([-14, -5, 0.3], [14, -5, 0.3], [36, 8], [40, 50], [60, 128, 0.3], [0, 136], [-60, 128, 0.3], [-40, 50], [-36, 8]), ['#FFD45C', '#EFA92E'], 13, 4) +
  line('M2 6V132', '#D98E1F', 4) + dot(12, 34, 5, '#fff') + dot(13, 62, 5, '#fff') + dot(14, 90, 5, '#fff') + path('M-18 -6Q0 16 18 -6L24 6Q0 30 -24 6Z', '#FFE293');
/**
 * Only the looks are fixed here. Each scene hands figure a pose of its own beside this object, so
 * a change here shows in all four scenes and on the cover.
 */
const meher: Person = { skin: skins[3], hair: [plait, sidePart], clothes: raincoat, sleeve: '#FFD45C', sleeveLength: 0.86, arms: 15, shoes: 'boots', shoeColour: '#3F7FB5' };

/**
 * Waits on the far bank, so this person is in noBridge, onePebble, everybody and the cover, but
 * not in littleThings, which plays in the village. The sleeve repeats the first tone given to tee,
 * as it has to for the shirt to look like one piece.
 */
const friend: Person = { skin: skins[1], hair: 'patka', colour: violet[2], clothes: tee([teal[1], teal[2]], line('M-50 40H50M-50 62H50', '#fff', 8)), sleeve: teal[1], trousers: '#4B5A8A', trouserLength: 0.5, shoes: 'sandals', shoeColour: rose[2] };
/**
 * The chevron is a band 14 high: its lower edge repeats the upper one, 60–34–60, as 74–48–74.
 */
const joseph: Person = { skin: skins[5], hair: 'curls', colour: '#2B2026', clothes: tee(['#6FB2E0', '#4A8FC2'], path('M-30 60L0 34L30 60V74L0 48L-30 74Z', '#fff')), sleeve: '#6FB2E0', trousers: '#C7A56F', trouserLength: 0.55, shoes: 'sneakers', shoeColour: '#E2574C' };
/**
 * The print is seven small flowers, one for each [x, y] row. A petal is drawn 5 above the origin
 * and turned by 0, 90, 180 and 270 degrees, so the four stand around that point. The button line
 * and the golden border are added after lit; the border at y 130 has to stay just above the hem at
 * 138 if the garment changes length.
 */
const kurta =
  lit(around([-13, -4, 0.3], [13, -4, 0.3], [33, 8], [34, 50], [46, 138, 0.2], [-46, 138, 0.2], [-34, 50], [-33, 8]), ['#8FCB86', '#62A765'], 12, 2, each([[-24, 60], [8, 70], [-10, 100], [24, 108], [-34, 116], [16, 30], [-20, 26]], ([x, y]) => [0, 90, 180, 270].map((turn) => at(x, y, oval(0, -5, 3, 5, cream[0]), 1, turn)).join(''))) +
  line('M0 0V40', '#3F7A45', 4) + line('M-48 130H48', honey[1], 7);
const zoya: Person = { skin: skins[1], hair: 'bob', colour: '#4B2E2A', accent: honey[1], clothes: kurta, sleeve: '#8FCB86', sleeveLength: 0.7, trousers: cream[2], shoes: 'sandals', shoeColour: honey[2] };
/**
 * The waistcoat is two mirrored panels over the pale kurta. They stop at x −8 and 8, and the gap
 * between them lets the kurta show down the front. The last path darkens only the outer part of
 * the right panel, following its edge from (42, 10) to (46, 96), so it has to move with that edge.
 */
const elderKurta =
  lit(around([-15, -4, 0.3], [15, -4, 0.3], [42, 8], [46, 60], [50, 150, 0.2], [-50, 150, 0.2], [-46, 60], [-42, 8]), ['#FBF3E4', '#E4D5BB'], 14, 0) + path('M-42 10Q-48 70 -46 96L-8 100V0L-16 -4ZM42 10Q48 70 46 96L8 100V0L16 -4Z', '#A5615A') + path('M42 10Q48 70 46 96L28 98Q36 50 26 2Z', '#824843');
/**
 * The shoulders value 42 repeats the x of the shoulder points in elderKurta, and the sleeve and
 * trousers repeat its light tone. Keep them equal when the garment is redrawn.
 */
const grandfather: Person = { skin: skins[3], hair: 'thin', colour: greyHair, beard: '#F4F2F7', adult: true, glasses: '#6B4A66', headSize: 1.02, shoulders: 42, arms: 14, clothes: elderKurta, sleeve: '#FBF3E4', sleeveLength: 0.84, trousers: '#FBF3E4', legs: 17, shoes: 'sandals', shoeColour: '#6F4C30' };
/**
 * The hair is a pair of strings, as for meher, but the first is empty because nothing corresponds
 * to the plait. The second holds the cap of hair and a tuft that rises from it to y −84. The
 * clothes are written in place, as no other person wears them. This person is in all four scenes
 * but not on the cover.
 */
const smallest: Person = {
  skin: skins[2], hair: ['', path('M-49 -4C-56 -44 -34 -62 0 -62C34 -62 56 -44 49 -4C40 -30 20 -38 0 -40C-20 -38 -40 -30 -49 -4Z', darkHair) + path('M-6 -58Q-14 -78 -2 -84Q0 -74 8 -78Q6 -66 8 -58Z', darkHair)],
  clothes: lit(around([-14, -4, 0.3], [14, -4, 0.3], [38, 10], [44, 60], [52, 132, 0.3], [0, 138], [-52, 132, 0.3], [-44, 60], [-38, 10]), ['#E86A5C', '#C24A45'], 13, 3, path('M-14 56L0 28L14 56L0 84Z', cream[0])) + line('M-14 -2Q0 9 14 -2', '#C24A45', 5),
  sleeve: '#E86A5C', sleeveLength: 0.5, arms: 13, legs: 14,
};

/**
 * Picked by position throughout the scenes: 0 fills the river, 1 is a darker ripple and 2 a light
 * one. Keep the order when changing the colours.
 */
const water = ['#74B4C4', '#5798AB', '#A8D7DE'] as const;

/**
 * The foot of the trunk stands at (x, foot), and high is the real height, while scale changes only
 * the thickness and the fronds. areca(90, 340, 190, 0.62) therefore has its crown at (92, 150)
 * with fronds about 74 long. Seven fronds are turned around that point from −100° to 104°,
 * alternating the two tones so that neighbours stay distinct.
 */
const areca = (x: number, foot: number, high: number, scale: number, tones: readonly [string, string] = [green[2], green[3]]) =>
  path(ribbon([x, foot, 9 * scale], [x + 8, foot - high * 0.5, 7 * scale], [x + 2, foot - high, 6 * scale]), '#9C8468') +
  [-100, -66, -32, 4, 38, 72, 104].map((turn, i) => at(x + 2, foot - high, path('M0 4Q-10 -50 -2 -120Q16 -60 8 4Z', tones[i % 2]!), scale, turn)).join('');
/**
 * (x, foot) is the middle of the wall's base. The wall is 160 wide and the roof reaches 20 beyond
 * it on either side, to a ridge at y −134; at scale 1.3 the roof is 260 across. The roof is
 * painted after the wall and window so that its eaves cover the wall's top edge. The right side is
 * darkened on both wall and roof, which keeps the light coming from the left.
 */
const hut = (x: number, foot: number, scale: number, wall: string, door = true) =>
  at(x, foot, box(-80, -84, 160, 86, 3, wall) + box(40, -84, 40, 86, 3, '#2E2A3B', 'opacity=".08"') + (door ? box(-22, -60, 40, 62, 3, '#5B7F8C') : '') + box(34, -58, 26, 24, 3, '#6F4C30') + path('M-100 -78L-64 -134H66L100 -78Z', '#C9694A') + path('M-88 -92H90M-78 -108H80M-70 -122H72', 'none', 'stroke="#A9523A" stroke-width="5"') + path('M66 -134L100 -78H70L50 -134Z', '#A9523A', 'opacity=".6"'), scale);
/**
 * Five blades stand 7 apart around (x, y). A blade that leans more is also shorter, which rounds
 * the tuft: for turn −46 the tip is at x −13.8, y −45.6 before the blade is turned by −23°, while
 * for turn −4 it reaches y −62.4. The two tones alternate.
 */
const tuft = (x: number, y: number, scale: number, tones: readonly [string, string] = [green[2], '#4A8441']) =>
  at(x, y, [-46, -24, -4, 18, 40].map((turn, i) => at((i - 2) * 7, 0, path(`M-7 4Q-4 -40 ${turn * 0.3} ${-64 + Math.abs(turn) * 0.4}Q8 -30 7 4Z`, tones[i % 2]!), 1, turn * 0.5)).join(''), scale);

/**
 * Sits with its feet on y 0, so (x, y) is the spot it sits on. Each pupil is 2 to the right of the
 * white behind it, which makes the frog look right. The feet come last and overlap the sides of
 * the body.
 */
const frog = (x: number, y: number, scale: number) =>
  at(x, y, path(around([-34, 0, 0.3], [-40, -16], [-20, -36], [16, -38], [36, -18], [32, 0, 0.3]), '#7DBB58') + oval(2, -8, 20, 10, '#CDE7B0') + dot(-12, -40, 11, '#7DBB58') + dot(14, -42, 11, '#7DBB58') + dot(-11, -41, 6, '#fff') + dot(15, -43, 6, '#fff') + dot(-9, -41, 3.4, '#2E2A3B') + dot(17, -43, 3.4, '#2E2A3B') + line('M-14 -22Q2 -12 20 -24', '#3B6E3C', 3.4) + path('M-38 2q-10 -12 4 -20l10 18ZM34 2q10 -12 -4 -20l-10 18Z', '#5B9A4B'), scale);

/**
 * The backdrop of the first three scenes; everybody is seen from above and has no sky. It begins
 * at y −90 and its hills run from x −40 to 1240, so their rounded ends fall outside the cell,
 * where the nested svg in stories.ts cuts them off. The hills stop at y 520, and each scene has to
 * lay its own ground over them.
 */
const rainySky =
  box(0, -90, 1200, 780, 0, '#D9E4EA') + path('M0 -90H1200V120Q900 210 560 150T0 190Z', '#C3D1DC') + cloud(180, 40, 2.2, '#EEF2F5') + cloud(620, 10, 2.6, '#EEF2F5') + cloud(1060, 70, 2, '#EEF2F5') + cloud(380, 110, 1.2, '#fff') + cloud(860, 120, 1.1, '#fff') +
  path(around([-40, 260, 0.3], [140, 180], [330, 240], [560, 170], [800, 236], [1010, 180], [1240, 240, 0.3], [1240, 520, 0.3], [-40, 520, 0.3]), '#B9CFC6') + path(around([-40, 310, 0.3], [200, 260], [460, 300], [760, 270], [1010, 250], [1240, 300, 0.3], [1240, 520, 0.3], [-40, 520, 0.3]), '#9DC19B');

/** The end of the old bridge: two posts, a loose rope and planks that lead nowhere. */
const stump = (x: number, y: number, side: number, planks: readonly (readonly [number, number, number])[]) =>
  at(
    x,
    y,
    line('M-26 -10V-112', '#8F6640', 14) + each(planks, ([along, reach, turn]) => at(-50 + along * 0.2, -10 + along, box(0, 0, 60 + reach, 19, 4, '#B88A5E') + box(0, 13, 60 + reach, 7, 3, '#8F6640') + path(`M${60 + reach - 4} 0l22 5l-14 5l12 9h-22Z`, '#B88A5E'), 1, turn * 0.5)) +
      line('M-50 86V-40', '#A97C52', 16) + line('M-26 -104Q40 -70 62 -8Q70 24 58 44', '#E9D3A8', 6) + line('M-50 -32Q10 0 26 60Q30 92 20 110', '#E9D3A8', 6),
    [side, Math.abs(side)],
  );

/**
 * Painted from far to near: sky, huts and palms, land, river, broken bridge, people, grass. The
 * river widens from 140 at y 318 to 710 at y 700, and the people grow with it, from 0.78 on the
 * far bank to 1.34 on the near one. The brown banks repeat the river's edge points, so reshaping
 * the river means editing all three paths. A pose has its ground at y 0 and its feet about 10
 * above, so the point given to at is where the person stands.
 */
const noBridge =
  rainySky + hut(210, 330, 0.62, '#F4DDB8') + hut(1010, 322, 0.6, '#E9C0AE') + areca(90, 340, 190, 0.62) + areca(320, 336, 160, 0.55) + areca(1130, 330, 190, 0.6) + areca(880, 326, 150, 0.5) +
  path('M-40 320Q300 300 520 322L560 700H-40ZM1240 310Q900 300 690 320L720 700H1240Z', '#86BB62') +
  // The river comes towards us and grows.
  path('M536 318Q600 312 676 318Q700 400 860 480Q940 560 960 700H250Q270 560 380 470Q520 390 536 318Z', water[0]) + path('M536 318Q520 390 380 470Q270 560 250 700H190Q220 550 350 462Q500 390 522 320Z', '#B9603F') + path('M676 318Q700 400 860 480Q940 560 960 700H1030Q1000 550 890 470Q730 396 692 318Z', '#A04F35') +
  line('M590 350q26 10 50 0M520 420q50 14 100 0M660 440q40 10 76 0M420 520q60 18 130 0M620 560q80 18 150 -2M760 500q34 8 62 0M340 620q70 20 150 0M560 650q80 18 160 0M810 620q50 12 90 0', water[2], 7) + line('M560 390q30 8 60 0M470 470q40 10 80 0M700 620q40 8 80 0', water[1], 6) +
  line('M404 474Q440 462 470 452M300 590Q316 560 340 534M852 486Q886 512 914 548', '#fff', 9, 'opacity=".75"') +
  // What is left of the bridge.
  stump(372, 452, 1, [[0, 96, -4], [34, 60, 10], [66, 30, -16]]) + stump(850, 428, -0.86, [[0, 80, -4], [34, 46, 8], [64, 70, -12]]) +
  at(560, 566, at(0, 0, box(-104, -4, 208, 22, 4, '#B88A5E') + box(-104, 10, 208, 8, 4, '#8F6640') + path('M104 -4l20 8l-14 4l10 10h-16Z', '#B88A5E') + line('M-130 24Q0 40 140 22', '#fff', 7, 'opacity=".8"'), 1, -5) + frog(-10, -2, 1)) +
  at(946, 446, shadow(0, 0, 44) + figure(friend, { head: [-6, -258], neck: [-2, -206], hip: [4, -112], look: [-0.8, 0.2], brows: 'worried', mouth: 'gasp', tilt: -5, arms: [{ elbow: [64, -226], hand: [78, -300], holds: 'open', flip: true }, { elbow: [-70, -230], hand: [-92, -300], holds: 'open', flip: true }], legs: [{ knee: [20, -60], foot: [22, -10] }, { knee: [-14, -60], foot: [-16, -10], toes: -1 }] }), 0.78) +
  at(196, 560, shadow(0, 0, 70) + figure(meher, { head: [12, -264], neck: [4, -210], hip: [-8, -112], look: [0.9, -0.2], tilt: 6, brows: 'worried', mouth: 'sad', arms: [{ elbow: [74, -180], hand: [30, -158], holds: 'grip' }, { elbow: [-72, -158], hand: [-42, -118], holds: 'grip', flip: true }], legs: [{ knee: [16, -58], foot: [20, -10] }, { knee: [-20, -58], foot: [-20, -10] }] }), 1.34) +
  at(70, 590, shadow(0, 0, 60) + figure(smallest, { head: [4, -196], neck: [2, -146], hip: [-2, -66], look: [0.9, -0.4], tilt: 6, eyes: 'wide', mouth: 'oh', arms: [{ elbow: [54, -130], hand: [66, -160], holds: 'grip' }, { elbow: [-50, -110], hand: [-44, -66] }], legs: [{ knee: [14, -36], foot: [16, -10] }, { knee: [-14, -36], foot: [-16, -10] }] }), 1.16) +
  tuft(1120, 620, 1.4) + tuft(1040, 470, 0.8) + tuft(330, 690, 1.4) + tuft(480, 356, 0.5) + tuft(760, 360, 0.5);

/**
 * Both ovals are flat, about a sixth as high as they are wide, so they seem to lie on the ground.
 * For across 110 the puddle is 18.7 high from its middle, and the bright reflection is centred 22
 * to its left.
 */
const puddle = (x: number, y: number, across: number) => oval(x, y, across, across * 0.17, '#A9CFDA') + oval(x - across * 0.2, y - 2, across * 0.5, across * 0.07, '#DCEEF2');

/** The door that had lost its house: 120 by 250, standing on (0, 0). */
const door = (colours: readonly [string, string, string] = ['#4FA37F', '#37805F', '#7CC3A2']) =>
  box(-60, -250, 120, 250, 6, colours[1]) + box(-60, -250, 110, 250, 6, colours[0]) + each([[-46, -232], [2, -232], [-46, -126], [2, -126]], ([x, y]) => box(x, y, 40, 88, 4, colours[1]) + box(x + 5, y + 5, 35, 83, 3, colours[2], 'opacity=".55"')) + dot(40, -132, 7, honey[1]) + dot(38, -134, 2.4, '#fff') + box(-14, -214, 24, 14, 3, honey[1]);

/**
 * Lies along the x axis from (0, 0), with its rails 44 apart. Each rung sits in the middle of an
 * equal share of the length: ladder(300, 6) has them at 25, 75 and so on to 275, so none falls on
 * an end. The jagged tips at x = length are the broken end. The rails are stroked twice, a thin
 * light line over a thick dark one, to look round.
 */
const ladder = (length: number, rungs: number) =>
  line(`M0 0H${length}M0 44H${length}`, '#B9803F', 13) + line(`M0 -3H${length}M0 41H${length}`, '#DDA862', 6) + Array.from({ length: rungs }, (_, i) => line(`M${(length * (i + 0.5)) / rungs} 3V41`, '#C98F4C', 9)).join('') + path(`M${length} -8l18 6l-10 4l10 6h-18ZM${length} 36l16 5l-9 4l12 6h-19Z`, '#DDA862');

/**
 * Three loops, each 7 lower and 2 narrower in radius than the one before. Every loop is a thick
 * dark ring with a thin pale one 2 higher, which reads as round rope. The loose end is added last.
 * In littleThings it is passed as held, so its position there belongs to the figure and not to the
 * scene.
 */
const coil = (x: number, y: number) => at(x, y, [0, 1, 2].map((i) => oval(i * 3, i * 7, 34 - i * 2, 25, 'none', 'stroke="#C9A063" stroke-width="10"') + oval(i * 3, i * 7 - 2, 34 - i * 2, 25, 'none', 'stroke="#E9CC94" stroke-width="4"')).join('') + line('M30 20Q46 44 34 72', '#C9A063', 9));

/**
 * Stands on y 0 and faces right. The straw starts near the beak at (52, −70), and its leaf is
 * placed by hand at (90, −78), beside the straw's other end, so the two have to be moved together.
 */
const hen = (x: number, y: number, scale: number) =>
  at(x, y, line('M-6 -20V0M8 -20V0M-12 0h10M2 0h12', '#E28B3A', 4) + path(around([-54, -70], [-30, -44], [4, -52], [20, -86], [42, -86], [46, -60], [32, -22], [-10, -12], [-38, -30]), '#FFF6E6') + path(around([-26, -44], [6, -46], [16, -32], [-8, -20]), '#E4CFAE') + path('M22 -86q2 -16 10 -8q4 -12 10 0q6 -4 2 10Z', '#D9402F') + path('M44 -76l16 6l-15 6Z', '#F0A23C') + dot(36, -76, 3, '#2E2A3B') + line('M52 -70Q70 -84 92 -78', '#A97C52', 5) + leaf(90, -78, 18, green[1], green[2], 60), scale);

/**
 * The order decides who holds what. Grandfather is painted first, then the door over him, then six
 * short strokes as fingers over the door. Each finger is 2 further right and 14 lower than the one
 * above, following the door's −5° tilt; turn the door and they no longer sit on its edges. The
 * ladder comes after Zoya and Joseph and so passes in front of them. The grey stone beside the
 * smallest child has the same main grey as the one under the ladder's end in the later scenes.
 */
const littleThings =
  rainySky + path('M-40 250Q600 220 1240 250V700H-40Z', '#9CCB78') +
  hut(170, 300, 1.3, '#F4DDB8') + hut(520, 286, 1.1, '#E9C0AE') + hut(860, 296, 1.24, '#CFE0D2') + areca(330, 300, 230, 0.9) + areca(690, 290, 210, 0.8) + areca(1010, 300, 250, 0.9) + areca(26, 300, 230, 0.84) +
  path('M-40 330Q600 290 1240 330V700H-40Z', '#86BB62') + path('M-40 420Q600 384 1240 410V700H-40Z', '#E0B98D') + path('M-40 590Q600 570 1240 580V700H-40Z', '#D1A475') +
  path('M1120 400Q1150 480 1110 700H1260V400Z', water[0]) + path('M1120 400Q1150 480 1110 700H1080Q1120 480 1096 402Z', '#B9603F') + line('M1150 450h60M1140 540h60', water[2], 7) +
  puddle(270, 580, 110) + puddle(920, 440, 70) + puddle(660, 584, 84) +
  // Grandfather comes as a door with legs.
  at(322, 548, shadow(0, 4, 90) + figure(grandfather, { head: [54, -302], neck: [24, -250], hip: [0, -150], look: [0.7, 0], tilt: 14, mouth: 'smile', eyes: 'happy', arms: [{ elbow: [70, -190], hand: [54, -170], holds: 'none' }, { elbow: [-30, -190], hand: [-60, -200], holds: 'none' }], legs: [{ knee: [40, -80], foot: [58, -12], turn: -14 }, { knee: [-16, -76], foot: [-44, -14], turn: 16 }] }) +
    at(-8, -46, door(), 0.98, -5) + each([[-78, -190], [-76, -176], [-74, -162], [50, -150], [52, -136], [54, -122]], ([x, y]) => line(`M${x} ${y}h14`, skins[3], 11)), 1.16) +
  at(566, 552, shadow(0, 4, 70) + figure(zoya, { head: [8, -262], neck: [2, -208], hip: [-8, -112], look: [0.7, -0.1], tilt: 4, mouth: 'smile', arms: [{ elbow: [60, -160], hand: [52, -196], holds: 'grip' }, { elbow: [-52, -150], hand: [0, -128], holds: 'grip' }], held: coil(24, -160), legs: [{ knee: [26, -62], foot: [40, -14], turn: -12 }, { knee: [-20, -60], foot: [-44, -16], turn: 20 }] }), 1.12) +
  at(770, 552, shadow(0, 4, 76) + figure(joseph, { head: [14, -298], neck: [6, -244], hip: [-8, -132], look: [0.8, 0], tilt: 4, mouth: 'grin', arms: [{ elbow: [66, -186], hand: [44, -250], holds: 'grip', flip: true }, { elbow: [-64, -180], hand: [-36, -132] }], legs: [{ knee: [28, -74], foot: [44, -14], turn: -12 }, { knee: [-22, -70], foot: [-52, -16], turn: 22 }] }), 1.12) +
  at(632, 292, ladder(300, 6), 0.92, -4) +
  at(1010, 556, shadow(0, 4, 78) + figure(meher, { head: [-8, -264], neck: [-2, -210], hip: [8, -112], look: [-0.8, 0], tilt: -5, brows: 'up', mouth: 'laugh', arms: [{ elbow: [70, -170], hand: [122, -140], holds: 'point' }, { elbow: [-66, -160], hand: [-40, -116] }], legs: [{ knee: [20, -58], foot: [22, -10] }, { knee: [-12, -58], foot: [-16, -10], toes: -1 }] }), 1.18) +
  hen(60, 566, 0.96) +
  at(172, 560, shadow(0, 2, 50) + figure(smallest, { head: [14, -176], neck: [6, -128], hip: [-20, -60], look: [0.5, 0.8], tilt: 12, eyes: 'open', brows: 'up', mouth: 'oh', sits: true, arms: [{ elbow: [44, -76], hand: [50, -30], holds: 'pinch', turn: 80 }, { elbow: [-36, -80], hand: [4, -44] }], legs: [{ knee: [30, -66], foot: [10, -10] }, { knee: [2, -62], foot: [-20, -10] }] }), 0.96) + oval(224, 556, 20, 8, '#8C93A8') + oval(221, 553, 14, 4, '#B5BBCB');

/**
 * Two equal waves 20 apart that mark shaking. The t command mirrors the previous bend, so the
 * upper half curves the other way without a control point of its own.
 */
const wobble = (x: number, y: number, turn: number) => at(x, y, line('M0 0q12 -10 0 -22t0 -22M20 4q12 -10 0 -22t0 -22', '#fff', 6), 1, turn);

/** Ladder and door, tied into one long plank, seen from the side: its corner is at (0, 0). */
const plank =
  line('M44 -44H360', '#B9803F', 11) + line('M44 -46H360', '#E9BE7C', 4) + [0, 1, 2, 3, 4].map((i) => line(`M${40 + i * 58} 0l38 -42`, '#C98F4C', 12)).join('') + line('M2 2H340', '#B9803F', 15) + line('M2 -2H340', '#E9BE7C', 5) +
  path('M300 -2L350 -62H900V-2Z', '#4FA37F') + path('M396 -14L430 -50H560L540 -14ZM580 -14L598 -50H740L736 -14Z', '#37805F') + path('M300 -4H900V22H300Z', '#37805F') + dot(372, -32, 8, honey[1]) +
  [312, 330, 348].map((x) => line(`M${x} 26L${x + 50} -64`, '#C9A063', 13) + line(`M${x - 2} 22L${x + 48} -66`, '#E9CC94', 5)).join('') + line('M330 24Q340 60 326 78M348 26Q366 50 362 70', '#C9A063', 9);

/**
 * The four people by the water are painted before the plank, so it passes in front of them; the
 * near bank and the smallest child follow, and the stone comes last. The plank's corner is at
 * (566, 490), and the −3° turn raises its far part: 600 along, the underside is about 31 higher.
 * The child lies down and is drawn largest, at 1.72, as the nearest. The pointing hand (158, −22)
 * lands near (504, 528), just left of the stone, which begins at x 546.
 */
const onePebble =
  rainySky + hut(150, 250, 0.8, '#F4DDB8') + areca(300, 250, 200, 0.8) + areca(30, 256, 220, 0.8) + path('M-40 240Q600 210 1240 240V700H-40Z', '#9CCB78') +
  path('M1000 240Q980 300 900 400Q800 500 780 700H1260V236Z', water[0]) + path('M1000 240Q980 300 900 400Q800 500 780 700H736Q760 490 868 392Q950 300 970 240Z', '#B9603F') + line('M1050 290h70M1010 340h50M1120 360h60M930 560h120M1080 610h90M880 640h80M1010 500h60', water[2], 7) +
  path('M1130 226Q1180 250 1250 250V200H1140Z', '#86BB62') + at(1164, 240, figure(friend, { head: [-6, -258], neck: [-2, -206], hip: [4, -112], look: [-0.8, 0.2], brows: 'up', mouth: 'oh', arms: [{ elbow: [58, -160], hand: [30, -200], holds: 'grip' }, { elbow: [-62, -160], hand: [-36, -200], holds: 'grip' }], legs: [{ knee: [20, -60], foot: [22, -10] }, { knee: [-14, -60], foot: [-16, -10], toes: -1 }] }), 0.42) +
  // They hold their breath.
  at(520, 446, figure(joseph, { head: [6, -280], neck: [2, -226], hip: [-4, -120], look: [0.2, 0.9], tilt: 6, brows: 'worried', mouth: 'wobble', arms: [{ elbow: [56, -150], hand: [52, -90], holds: 'grip' }, { elbow: [-58, -160], hand: [-40, -110] }], legs: [{ knee: [16, -60], foot: [18, -8] }, { knee: [-16, -60], foot: [-18, -8], toes: -1 }] }), 0.94) +
  at(644, 462, figure(zoya, { head: [4, -246], neck: [0, -192], hip: [-2, -92], look: [-0.3, 0.9], eyes: 'wide', brows: 'up', mouth: 'flat', arms: [{ elbow: [54, -160], hand: [24, -186], holds: 'grip' }, { elbow: [-54, -160], hand: [-22, -188], holds: 'grip' }], legs: [{ knee: [16, -50], foot: [18, -8] }, { knee: [-14, -50], foot: [-16, -8], toes: -1 }] }), 0.98) +
  at(884, 462, figure(grandfather, { head: [-4, -300], neck: [0, -246], hip: [2, -120], look: [-0.6, 0.7], brows: 'up', mouth: 'oh', arms: [{ elbow: [66, -190], hand: [74, -120] }, { elbow: [-64, -190], hand: [-56, -90], holds: 'grip' }], legs: [{ knee: [16, -50], foot: [18, -8] }, { knee: [-14, -50], foot: [-16, -8], toes: -1 }] }), 0.98) +
  at(764, 466, figure(meher, { head: [-2, -244], neck: [0, -190], hip: [0, -90], look: [-0.5, 0.9], tilt: -4, eyes: 'tight', mouth: 'wobble', arms: [{ elbow: [62, -170], hand: [34, -222], holds: 'rest', flip: true }, { elbow: [-62, -170], hand: [-36, -222], holds: 'rest' }], legs: [{ knee: [16, -50], foot: [18, -8] }, { knee: [-14, -50], foot: [-16, -8], toes: -1 }] }), 1.02) +
  at(566, 490, plank, 1, -3) + wobble(1010, 380, 10) + wobble(1120, 500, 6) +
  path('M-40 520Q260 470 560 520Q700 548 760 700H-40Z', '#78B058') +
  at(232, 566, shadow(10, 0, 150, 14) + figure(smallest, { head: [112, -92], neck: [66, -58], hip: [-18, -36], look: [0.7, 0.3], tilt: 8, mouth: 'bite', brows: 'cross', arms: [{ elbow: [110, -14], hand: [158, -22], holds: 'point' }, { elbow: [96, -6], hand: [140, -10], holds: 'open' }], legs: [{ knee: [-92, -16], foot: [-110, -78], turn: -150, toes: -1 }, { knee: [-100, -14], foot: [-142, -70], turn: -160, toes: -1 }] }), 1.72) +
  path(around([546, 512], [560, 500], [600, 496], [632, 502], [640, 512], [600, 518]), '#8C93A8') + path(around([552, 508], [566, 500], [600, 497], [616, 502], [590, 508]), '#BFC5D3') + line('M532 478l-14 -12M560 470l-4 -16', '#fff', 6);

/**
 * Seen from above, with a fin on either side and its nose on the positive x axis. The turn is
 * therefore the direction it swims: 72 heads down and slightly right, −104 up and slightly left.
 */
const fish = (x: number, y: number, scale: number, turn: number) => at(x, y, path(around([-40, 0], [-10, -16], [26, -8], [40, 0], [26, 8], [-10, 16]), '#4F8FA3') + path('M-34 0L-62 -18L-54 0L-62 18Z', '#4F8FA3') + path('M0 -14L-14 -30L16 -12ZM0 14L-14 30L16 12Z', '#4F8FA3'), scale, turn);
/**
 * The dark disc shows only as a rim at the lower right, and each lighter disc is smaller and
 * further to the upper left. For r 70 the radii are 70, 70, about 46 and 21.
 */
const bush = (x: number, y: number, r: number) => dot(x + 8, y + 12, r, '#4A8441') + dot(x, y, r, green[2]) + dot(x - r * 0.25, y - r * 0.28, r * 0.66, '#74B055') + dot(x - r * 0.34, y - r * 0.4, r * 0.3, green[1]);
/**
 * The petal is drawn 9 above the origin and turned in steps of 72°, which places five around (x,
 * y). The heart comes last to cover the inner ends.
 */
const bloom = (x: number, y: number, petals: string) => [0, 72, 144, 216, 288].map((turn) => at(x, y, oval(0, -9, 6, 8, petals), 1, turn)).join('') + dot(x, y, 5, honey[1]);

/**
 * Kept as path data rather than a finished shape because everybody needs it twice: filled as
 * water, and as the clip that keeps the bridge's shadow on the water. That shadow spans x 200 to
 * 980 and would otherwise fall on the banks too. The points go down the left edge and up the right
 * one, past the scene at both ends. The brown bank drawn beneath uses the same points moved about
 * 30 outwards, so change both together.
 */
const river = around([280, -120, 0.3], [330, 40], [282, 200], [330, 380], [272, 560], [320, 720, 0.3], [930, 720, 0.3], [900, 560], [950, 400], [890, 220], [940, 60], [890, -120, 0.3]);

/** Bird’s eye: everything lies flat, and the bridge throws its shadow on the water. */
const everybody =
  box(0, -90, 1200, 780, 0, '#9CCB78') + path('M-40 470Q150 420 300 470T420 700H-40Z', '#8CC06A') + path('M900 -90Q980 60 1240 40V-90Z', '#8CC06A') +
  path(around([250, -120, 0.3], [300, 40], [250, 200], [300, 380], [240, 560], [290, 720, 0.3], [960, 720, 0.3], [930, 560], [980, 400], [920, 220], [970, 60], [920, -120, 0.3]), '#B9603F') +
  path(river, water[0]) +
  path(around([420, -120, 0.3], [470, 40], [420, 200], [470, 380], [410, 560], [460, 720, 0.3], [800, 720, 0.3], [770, 560], [820, 400], [760, 220], [810, 60], [760, -120, 0.3]), '#82BFCD') +
  line('M520 40q20 30 0 60t0 60M660 -20q20 30 0 60t0 60M600 500q20 30 0 60t0 60M740 480q20 30 0 60M440 540q16 24 0 50M850 60q16 24 0 50M380 60q14 24 0 46', water[2], 7) + fish(600, 84, 0.9, 72) + fish(700, 566, 0.8, -104) +
  inside(`<path d="${river}"/>`, path('M200 300H560V270H980V480H560V440H200Z', '#4B8CA3', 'opacity=".75"')) +
  // The ladder, the door, the rope.
  line('M176 232H600M176 366H600', '#B9803F', 24) + line('M176 227H600M176 361H600', '#E9BE7C', 10) + [0, 1, 2, 3, 4, 5].map((i) => line(`M${216 + i * 66} 240V358`, '#C98F4C', 18)).join('') +
  box(540, 196, 480, 214, 10, '#37805F') + box(540, 196, 480, 198, 10, '#4FA37F') + each([[562, 216, 190, 70], [562, 304, 190, 70], [776, 216, 216, 70], [776, 304, 216, 70]], ([x, y, w, h]) => box(x, y, w, h, 6, '#37805F') + box(x + 6, y + 6, w - 6, h - 6, 5, '#7CC3A2', 'opacity=".5"')) + dot(768, 378, 12, honey[1]) + dot(764, 374, 4, '#fff') +
  [556, 578, 600].map((x) => line(`M${x} 190Q${x + 8} 300 ${x} 414`, '#C9A063', 17) + line(`M${x - 3} 190Q${x + 5} 300 ${x - 3} 412`, '#E9CC94', 7)).join('') +
  oval(196, 372, 30, 12, '#8C93A8') + oval(192, 368, 22, 7, '#BFC5D3') +
  bush(60, 70, 70) + bush(170, 20, 54) + bush(1130, 560, 76) + bush(1030, 620, 50) + bush(40, 590, 60) + each([[200, 130, 0], [90, 200, 1], [1060, 110, 1], [1150, 160, 0], [1020, 500, 0], [150, 540, 1], [210, 600, 0]], ([x, y, kind]) => bloom(x, y, kind ? rose[1] : cream[0])) +
  at(96, 486, shadow(14, 0, 74, 18) + figure(smallest, { head: [0, -366], neck: [0, -318], hip: [0, -250], look: [0.8, -0.2], mouth: 'laugh', eyes: 'happy', arms: [{ elbow: [54, -340], hand: [74, -390], holds: 'open' }, { elbow: [-54, -340], hand: [-74, -390], holds: 'open', flip: true }] }) + figure(grandfather, { head: [4, -234], neck: [0, -182], hip: [-2, -88], look: [0.9, 0], eyes: 'happy', mouth: 'laugh', arms: [{ elbow: [62, -170], hand: [44, -230], holds: 'grip', flip: true }, { elbow: [-62, -170], hand: [-44, -230], holds: 'grip' }], legs: [{ knee: [20, -46], foot: [24, -8] }, { knee: [-18, -46], foot: [-20, -8] }] }), [1.06, 0.98]) +
  at(300, 372, figure(joseph, { head: [6, -264], neck: [2, -212], hip: [-4, -112], look: [0.9, 0.1], tilt: 5, mouth: 'grin', brows: 'up', arms: [{ elbow: [64, -196], hand: [92, -230], holds: 'open', flip: true }, { elbow: [-64, -190], hand: [-92, -214], holds: 'open' }], legs: [{ knee: [22, -52], foot: [30, -8] }, { knee: [-20, -52], foot: [-32, -8] }] }), [1, 0.92]) +
  at(456, 378, figure(zoya, { head: [6, -238], neck: [2, -186], hip: [-4, -96], look: [0.9, 0.2], tilt: 6, mouth: 'laugh', arms: [{ elbow: [50, -140], hand: [20, -168], holds: 'rest' }, { elbow: [-52, -140], hand: [-18, -166], holds: 'rest', flip: true }], legs: [{ knee: [18, -46], foot: [24, -8] }, { knee: [-16, -46], foot: [-22, -8] }] }), [1, 0.94]) +
  // She knocks, and looks back at them all.
  at(740, 392, figure(meher, { head: [-16, -206], neck: [-4, -154], hip: [6, -62], look: [-0.9, -0.1], tilt: -8, brows: 'up', mouth: 'laugh', arms: [{ elbow: [76, -96], hand: [84, -28], holds: 'grip' }, { elbow: [-66, -104], hand: [-40, -56] }], legs: [{ knee: [52, -26], foot: [10, -12], toes: -1, turn: 10 }, { knee: [-34, -24], foot: [-62, -10], toes: -1, turn: 10 }] }), [1.16, 1.08]) +
  line('M884 372l22 8M878 398l14 18M850 410l2 20M872 344l20 -10', '#fff', 8) +
  at(1092, 420, shadow(0, 0, 60, 15) + figure(friend, { head: [-10, -262], neck: [-4, -210], hip: [6, -112], look: [-0.9, 0.2], tilt: -9, eyes: 'happy', brows: 'up', mouth: 'laugh', arms: [{ elbow: [66, -220], hand: [40, -258], holds: 'open', turn: -100 }, { elbow: [-70, -190], hand: [-106, -206], holds: 'open', flip: true }], legs: [{ knee: [24, -60], foot: [34, -14], turn: -10 }, { knee: [-26, -64], foot: [-24, -12], toes: -1 }] }), [1.06, 0.98]);

/**
 * Full discs from large to small, each 26 less in radius, so only a ring of every earlier one
 * stays visible. The last disc stays filled, and the caller has to cover it: for r 520 it has
 * radius 390, and the cover paints a pale disc of 364 over it, which leaves a sixth band of the
 * same 26.
 */
const rainbow = (x: number, y: number, r: number) => [rose[1], peach[1], honey[0], green[0], sky[1], violet[1]].map((colour, i) => dot(x, y, r - i * 26, colour)).join('');

/**
 * The bridge is seen from the side, its door's top edge at y 566, and both friends stand at that
 * same y. Their reaching hands meet over the middle: Meher's (112, −196) at scale 1.62 comes to
 * about (593, 248), and the friend's (−108, −200) to about (615, 242). Moving or scaling one of
 * them pulls the hands apart. The people follow the ladder, door and rope, so their feet are not
 * hidden.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#CFE6EE') + rainbow(600, 560, 520) + dot(600, 560, 364, '#DFF0F3') + cloud(130, 430, 1.7) + cloud(1070, 430, 1.7) +
  path(around([-40, 520, 0.3], [200, 470], [600, 510], [1000, 470], [1240, 520, 0.3], [1240, 700, 0.3], [-40, 700, 0.3]), '#A9CFA2') + box(0, 590, 1200, 230, 0, water[0]) + line('M240 690h90M420 740h120M660 700h100M840 750h90M560 780h60M300 770h60', water[2], 9) +
  path('M-20 560Q120 540 190 580Q230 680 200 820H-20ZM1220 560Q1080 540 1010 580Q970 680 1000 820H1220Z', '#86BB62') + path('M190 580Q230 680 200 820H160Q190 680 150 570ZM1010 580Q970 680 1000 820H1040Q1010 680 1050 570Z', '#B9603F') +
  // The bridge: half a ladder, a door, and a rope around both.
  path('M140 580H440V610H140Z', '#DDA862') + each([[170], [226], [282], [338], [394]], ([x]) => box(x, 586, 22, 18, 5, '#B9803F')) + box(420, 566, 650, 50, 8, '#4FA37F') + box(420, 594, 650, 24, 8, '#37805F') + dot(742, 580, 11, honey[1]) +
  [432, 458, 484].map((x) => line(`M${x} 560V622`, '#C9A063', 17) + line(`M${x - 3} 562V618`, '#E9CC94', 7)).join('') + path(around([116, 622], [132, 606], [176, 604], [206, 612], [200, 624], [150, 628]), '#8C93A8') +
  at(412, 566, figure(meher, { head: [16, -262], neck: [6, -208], hip: [-8, -112], look: [0.9, 0], tilt: 6, mouth: 'laugh', brows: 'up', arms: [{ elbow: [72, -176], hand: [112, -196], holds: 'grip' }, { elbow: [-70, -200], hand: [-96, -262], holds: 'open', flip: true }], legs: [{ knee: [18, -58], foot: [30, -10] }, { knee: [-20, -58], foot: [-26, -10] }] }), 1.62) +
  at(790, 566, figure(friend, { head: [-16, -260], neck: [-6, -206], hip: [8, -112], look: [-0.9, 0], tilt: -6, mouth: 'laugh', eyes: 'happy', arms: [{ elbow: [72, -200], hand: [98, -262], holds: 'open' }, { elbow: [-72, -176], hand: [-108, -200], holds: 'grip', flip: true }], legs: [{ knee: [20, -58], foot: [28, -10] }, { knee: [-18, -58], foot: [-28, -10], toes: -1 }] }), 1.62) +
  frog(600, 742, 1.3) + path(around([520, 742], [600, 730], [690, 744], [600, 764]), '#5B9A4B');

/**
 * The order of the scenes matters: stories.ts places them in the atlas by index, so swapping two
 * here swaps their cells while the plan stays as it was.
 */
export const bridge: StoryArt = { scenes: [noBridge, littleThings, onePebble, everybody], cover };
