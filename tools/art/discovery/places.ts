/** Where people meet, learn, travel and look back. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { aarav, arm, child, hanging, harjot, joseph, meera, mother, stepping, tara, zoya, type Stance } from '../activities/cast';
import { written } from '../activities/street';
import { sitter } from '../family/sitter';
import { greyHair, head } from '../people';
import { at, cloud, each, inside, leaf, shadow } from '../shapes';
import { baldev, fatima, lakshmi, postWoman, raju, worker } from './crew';
import { birds, bush, dark, fade, flower, ground, high, hut, palm, ripples, scatter, side, stone, sun, tree, tuft, wide } from './kit';

/**
 * The leaf inks are renamed green because leaf is already imported as the function that draws a
 * single leaf, and both are used below. Each ink is a list of shades picked by index, as in
 * green[2].
 */
const { honey, rose, sky, earth, leaf: green, violet } = inks;

/**
 * Seated with the legs thrown forward. The points are in the figure's own units, so the grip only
 * fits where park puts her: drawn from (-26, -96) at 0.98, the hand at (52, -160) lands on about
 * (25, -253), and the right-hand chain passes x 24 at that height. Move the swing, the figure or
 * its size and the hands must be worked out again. Joseph on the slide borrows this body and gives
 * a whole new arms list, since a spread replaces lists and does not merge them.
 */
const swinging: Stance = { sits: true, head: [-4, -186], neck: [-12, -134], hip: [-24, -44], tilt: -6, mouth: 'laugh', look: [0.7, -0.2], legs: [{ knee: [34, -50], foot: [70, -26], turn: -24 }, { knee: [26, -42], foot: [62, -16], turn: -24 }], arms: [arm([52, -112], [52, -160], 'grip'), arm([-66, -108], [-72, -160], 'grip')] };
/**
 * One pose serves both people on the bench. Raju is drawn with direction 1 and the grandmother
 * with -1, which mirrors it, so the shared sideways look turns them towards each other. The feet
 * are at -10, which at size 0.82 from y 722 comes to about 714, just where the legs of the bench
 * end (706 + 8). Changing a point here moves both of them.
 */
const onBench: Stance = { sits: true, head: [8, -204], neck: [2, -152], hip: [-8, -66], look: [0.7, 0], mouth: 'laugh', legs: [{ knee: [40, -66], foot: [44, -10] }, { knee: [22, -64], foot: [24, -10] }], arms: [arm([50, -104], [48, -74]), arm([-46, -104], [8, -76])] };
/**
 * A copy, so Fatima herself stays as she is for the library. The spread has to come first because
 * later keys win; whatever is not listed here is taken over from her. The as const keeps values
 * such as 'bun' as literal types instead of widening them to string.
 */
const grandmother = { ...fatima, skin: skins[3], hair: 'bun', colour: greyHair, accent: '#FFFDF8', glasses: '#6B4A66', bindi: true } as const;
/**
 * An ordinary tree with three reds passed in for its crown, then green dots laid over it. The dots
 * are placed for size 1 and scaled as a group by the same size from the same foot, so they stay on
 * the crown: in the park, at size 1.35 from (664, 470), the dot at (72, -104) lands near (761,
 * 330).
 */
const gulmohar = (x: number, foot: number, size: number) => tree(x, foot, size, ['#C64A36', '#E2664A', '#F2926B']) + at(x, foot, each([[-70, -100], [-20, -92], [34, -96], [72, -104], [-50, -150], [44, -160]], ([dx, dy]) => dot(dx, dy, 8, green[2])), size);

/** A swing, a slide and a bench in the shade, for everybody. */
const park =
  ground(side, 380, '#A9DBF2', '#F0F9F1') + cloud(130, 90, 1.1) + cloud(560, 70, 0.9) + sun(690, 90, 36) + path('M0 330Q220 270 430 320T768 300V420H0Z', '#BFE09A') + tree(40, 350, 0.7, dark) + bush(470, 344, 0.8, dark) + tree(560, 350, 0.62) + path('M0 372Q380 330 768 366V768H0Z', '#9CCB78') +
  path('M330 768Q420 640 560 580Q700 520 640 450Q600 410 520 380L560 376Q690 410 720 470Q740 560 620 620Q520 680 500 768Z', '#F2DDB0') + gulmohar(664, 470, 1.35) +
  at(186, 560, shadow(0, 4, 170, 18) + line('M-160 0L-116 -330L-72 0M160 0L116 -330L72 0', '#5B94C8', 13) + line('M-122 -330H122', '#3A7CAA', 15) + line('M-104 -326L-96 -132M22 -326L28 -132', '#8D94A8', 5) + box(-100, -142, 134, 12, 4, '#E2574C') + child(meera, -26, -96, 1, swinging, 0.98) + line('M62 -326V-110M106 -326V-110', '#8D94A8', 5) + box(56, -112, 56, 11, 4, '#E2574C')) +
  at(446, 590, shadow(-20, 4, 120, 14) + line('M-54 0V-190M-20 0V-190', '#8D70CB', 11) + line('M-54 -36H-20M-54 -72H-20M-54 -108H-20M-54 -144H-20', '#8D70CB', 8) + child(joseph, -16, -176, 1, { ...swinging, arms: [arm([56, -160], [88, -196], 'open'), arm([-60, -150], [-86, -190], 'open')] }, 0.74) + path('M-36 -190H10Q40 -184 70 -110Q100 -40 152 -28V-4Q80 -10 46 -86Q20 -150 -36 -160Z', '#FBC95A') + line('M-8 -186Q42 -170 74 -96Q104 -34 152 -28', '#E39A2E', 8)) +
  at(668, 706, shadow(0, 4, 110) + line('M-84 -44V8M84 -44V8', earth[3], 9) + box(-96, -108, 192, 14, 5, '#A8703F') + box(-96, -84, 192, 14, 5, '#C98D5E') + box(-102, -54, 204, 16, 5, '#C98D5E')) + worker(raju, 628, 722, 1, onBench, 0.82) + worker(grandmother, 712, 722, -1, { ...onBench, eyes: 'happy' }, 0.82) +
  each([[40, 650, 0], [80, 668, 1], [120, 648, 2], [160, 670, 0], [60, 700, 2], [110, 706, 1], [200, 690, 0], [30, 740, 1], [160, 730, 2]], ([x, y, tone]) => line(`M${x} ${y}v24`, green[3], 4) + flower(x, y, 1.5, [rose[2], honey[2], violet[1]][tone])) + tuft(250, 740, 1.1) + at(420, 690, dot(0, 0, 20, '#C3473D') + dot(-2, -2, 18, '#EF6A58') + line('M-18 -4Q0 10 18 -6', '#FFF3E0', 5)) + birds(330, 130, 1);

/**
 * Keep at least ten colours here. The shelves wrap by the length of the list, but the bus windows
 * wrap by a fixed 10, and a shorter list would give them undefined. The length should also not be
 * a multiple of three: books steps through it by threes, which visits all ten before repeating,
 * while a list of nine would show only three on a shelf.
 */
const spines = ['#C9576B', '#3F8FB4', '#E8A33C', '#5B9A4B', '#8D70CB', '#D9744F', '#2F7D95', '#F2C14E', '#B8547A', '#46A093'];
/**
 * Fills one shelf from x to the right, with foot as the surface the books stand on. Nothing is
 * random: sizes, colours and gaps all come from the position and the seed, so the same arguments
 * give the same shelf on each run. A width of 14 or less gives an empty string.
 */
const books = (x: number, foot: number, width: number, seed: number) => {
  let out = '';
  // The distance already filled, counted from x. Within this function the name hides the imported
  // at helper, so a book here has to be placed by plain coordinates.
  let at = 0;
  // A book is begun only while more than 14 units, the thinnest book, are left. The widest is 26,
  // so with whole numbers the last one can end up to 11 past the width. The bookcase allows for
  // that: it asks for 10 less than its opening, starts 5 in, and has 12 units of frame beyond.
  for (let i = 0; at < width - 14; i += 1) {
    // Thickness is 14, 18, 22 or 26. With seed 1 the first book gets (0 + 5) % 4 = 1, so 18, and
    // the second (7 + 5) % 4 = 0, so 14. The height never goes over 54 + 4 * 6 = 78, which leaves
    // at least 10 units of air in the 88 unit opening of the bookcase.
    const [thick, tall] = [14 + ((i * 7 + seed * 5) % 4) * 4, 54 + ((i * 5 + seed * 3) % 5) * 6];
    // Seed 1 takes colours 1, 4, 7 and then 10 % 10 = 0, so neighbours differ. The remainder keeps
    // the index inside the list, which is what the exclamation mark relies on; it holds for seeds
    // of zero or more.
    const tone = spines[(i * 3 + seed) % spines.length]!;
    out += box(x + at, foot - tall, thick, tall, 2, tone) + box(x + at, foot - tall + 9, thick, 5, 0, '#FFFFFF', 'opacity=".45"');
    // Books stand 1 apart, except that one in five is followed by a gap of 16; with seed 1 that is
    // after i = 3, 8 and so on. Each round adds at least 15, so the loop always ends.
    at += thick + ((i + seed) % 5 === 4 ? 16 : 1);
  }
  return out;
};
/**
 * Each shelf takes 98 units: an opening of 88 and a board of 10, drawn after the books so that
 * they seem to stand on it. The frame begins 14 above the first opening and ends 8 below the last
 * board; with top 60 and four shelves it runs from 46 to 460. Every shelf moves the seed on by 2,
 * so the case with seed 1 fills its shelves from 1, 3, 5 and 7 and they do not repeat each other.
 */
const bookcase = (x: number, top: number, width: number, shelves: number, seed: number) =>
  box(x - 12, top - 14, width + 24, shelves * 98 + 22, 6, '#8F5D35') + Array.from({ length: shelves }, (_, i) => box(x, top + i * 98, width, 88, 2, '#6F4630') + books(x + 5, top + i * 98 + 88, width - 10, seed + i * 2) + box(x - 6, top + i * 98 + 88, width + 12, 10, 2, '#B97F4E')).join('');

/** Whoever is quiet hears the pages turn. */
const library =
  box(0, 0, side, side, 0, '#FBEBCF') + bookcase(30, 60, 216, 4, 1) + bookcase(286, 60, 216, 4, 4) + bookcase(542, 60, 200, 4, 7) + box(0, 476, side, 300, 0, '#D9A877') + box(0, 468, side, 12, 0, '#B97F4E') + oval(370, 640, 380, 110, '#7CC0B6') + oval(370, 636, 350, 96, '#A5DAD1') +
  worker(fatima, 666, 566, -1, { look: [0.6, 0.3], mouth: 'smile', arms: [arm([62, -160], [78, -132], 'grip'), arm([-46, -150], [22, -126], 'grip')] }, 1.3) + child(zoya, 138, 566, -1, { look: [0.5, -0.6], arms: [arm([62, -200], [78, -268], 'grip'), hanging] }, 1.12) + at(62, 262, box(-14, -34, 28, 62, 3, '#E2574C') + box(-14, -24, 28, 6, 0, '#FFFFFF', 'opacity=".5"'), 1, -8) +
  box(560, 452, 230, 190, 8, '#B97F4E') + box(544, 440, 260, 22, 6, '#E2B581') + box(584, 484, 182, 130, 6, '#A06B3F') + at(592, 440, box(-34, -18, 68, 18, 3, '#3F8FB4') + box(-30, -36, 62, 18, 3, '#E8A33C') + box(-34, -52, 64, 16, 3, '#C9576B')) + at(706, 440, path('M-26 0H26V-10H10Q6 -24 8 -36H-8Q-6 -24 -10 -10H-26Z', '#6F4630') + dot(0, -42, 13, '#8F5D35')) +
  sitter(282, 690, 0.92, { face: { skin: skins[1], hair: 'short', eyes: 'down', look: [0, 0.6], mouth: 'smile' }, cloth: '#57B3A6', sleeve: '#3F978B', legs: ['#4B5A8A', '#5D6CA0'], held: path('M-84 -118Q-42 -136 0 -114Q42 -136 84 -118V-52Q42 -70 0 -48Q-42 -70 -84 -52Z', '#8D70CB') + path('M-78 -104L0 -100V-50Q-40 -70 -84 -52Z', '#7A5DB8'), arms: [[[-112, -110], [-80, -86]], [[112, -110], [80, -86]]] }) +
  sitter(478, 716, 0.92, { face: { skin: skins[4], hair: 'plaits', accent: honey[1], eyes: 'down', look: [0, 0.6], mouth: 'laugh' }, cloth: '#F2A7B5', sleeve: '#DC7088', legs: ['#7C4A86', '#935C9E'], held: path('M-84 -118Q-42 -136 0 -114Q42 -136 84 -118V-52Q42 -70 0 -48Q-42 -70 -84 -52Z', '#E8A33C') + path('M-78 -104L0 -100V-50Q-40 -70 -84 -52Z', '#D28A24') + at(42, -88, path('M-20 0Q-6 -16 10 0Q-6 16 -20 0ZM8 0L22 -11V11Z', '#FFFFFF')), arms: [[[-112, -110], [-80, -86]], [[112, -110], [80, -86]]] }) +
  each([[120, 690], [160, 706]], ([x, y], i) => at(x, y, box(-44, -14, 88, 16, 3, i ? '#5B9A4B' : '#D9744F') + line('M-38 -4H38', '#FFFFFF', 3, 'opacity=".6"')));

/**
 * Drawn around its own middle, so a turn spins it in place. The one in the post office is matched
 * to Tara's hand: she is mirrored at (298, 712) with size 1.02, which puts her hand at (94, -206)
 * on about (202, 502), and the envelope centred on (192, 490) covers that point. It comes after
 * her in the string, so it lies over her fingers; move one and the other has to follow.
 */
const envelope = (x: number, y: number, size: number, turn = 0) => at(x, y, box(-32, -22, 64, 44, 4, '#FFFFFF') + line('M-30 -19L0 5L30 -19', '#C9BFD6', 4) + box(18, 6, 10, 11, 1, '#E2574C'), size, turn);
/** The red box by the door swallows letters; the bicycle brings them home. */
const postOffice =
  ground(side, 560, '#BFE3F4', '#F3FAF6') + cloud(120, 80, 1) + tree(716, 470, 1.1) + palm(40, 470, 0.95, 26) +
  box(110, 190, 560, 360, 4, '#FBE3B4') + box(586, 190, 84, 360, 0, '#EBCB8F') + box(90, 166, 600, 34, 6, '#C3473D') + box(90, 166, 600, 12, 5, '#E2695C') + box(196, 82, 388, 92, 10, '#C3473D') + box(206, 92, 368, 72, 6, '#FFF3D2') + written(300, 142, 'डाक घर', 46, '#A5332C') + written(462, 140, 'POST OFFICE', 27, '#A5332C') +
  box(140, 250, 96, 120, 6, '#FFFFFF') + box(150, 260, 76, 100, 3, sky[1]) + line('M188 260V360M150 310H226', '#FFFFFF', 6) +
  box(280, 240, 200, 156, 8, '#8F5D35') + box(292, 252, 176, 144, 4, '#6B4A3A') + at(384, 396, inside(box(-88, -144, 176, 150, 0, '#000'), worker(postWoman, -10, 176, 1, { look: [0.3, 0.3], mouth: 'smile', arms: [arm([60, -160], [70, -136], 'grip'), arm([-50, -150], [-10, -126])] }, 0.98))) + box(266, 388, 228, 22, 5, '#C98D5E') + at(436, 378, box(-26, -26, 52, 34, 3, '#D2A26A') + line('M-26 -10H26M0 -26V8', '#FFFFFF', 4)) +
  box(530, 290, 96, 260, 6, '#46A093') + box(546, 310, 64, 90, 4, '#3A8A7F') + box(546, 420, 64, 110, 4, '#3A8A7F') + dot(608, 420, 6, honey[1]) + box(100, 540, 580, 16, 4, '#D8CFC2') + box(0, 552, side, 220, 0, '#D5C7B2') + box(0, 552, side, 10, 0, '#E9DFCE') +
  at(150, 700, shadow(0, 4, 84) + box(-62, -30, 124, 34, 6, '#2E2A3B') + box(-56, -250, 112, 224, 8, '#D9382E') + box(20, -250, 36, 224, 8, '#B02A22') + path('M-66 -248Q-64 -300 0 -304T66 -248Z', '#E2574C') + path('M20 -301Q62 -292 66 -248H34Q40 -280 20 -301Z', '#B02A22') + box(-72, -254, 144, 14, 7, '#B02A22') + box(-38, -214, 76, 16, 7, '#2E2A3B') + box(-36, -176, 72, 76, 4, '#FFF3D2') + written(0, -142, 'डाक', 32, '#A5332C') + line('M-22 -122H22', '#C9A27A', 4)) +
  child(tara, 298, 712, -1, { look: [0.8, -0.3], mouth: 'smile', arms: [arm([64, -170], [94, -206], 'pinch'), hanging] }, 1.02) + envelope(192, 490, 0.9, -8) +
  at(574, 690, shadow(0, 6, 150) + [-92, 92].map((x) => `<circle cx="${x}" cy="-50" r="52" fill="none" stroke="#3A3544" stroke-width="9"/>` + line(`M${x - 46} -50H${x + 46}M${x} -96V-4M${x - 33} -83L${x + 33} -17M${x + 33} -83L${x - 33} -17`, '#B7BCCB', 2.4)).join('') + line('M-92 -50L-34 -130H54L-8 -50ZM-34 -130L-8 -50M92 -50L50 -146', '#C3473D', 9) + line('M-44 -142H-20', '#4A3730', 13) + line('M36 -150Q56 -160 70 -146', '#3A3544', 8) + dot(-8, -50, 11, '#8D94A8') + path('M-132 -150H-62V-96H-132Z', '#B08A50') + path('M-132 -150H-62V-130Q-97 -112 -132 -130Z', '#D8B57C') + envelope(-110, -158, 0.6, -14) + envelope(-84, -160, 0.6, 10) + path('M-132 -136Q-97 -112 -62 -136V-96H-132Z', '#C49E62')) +
  scatter(7, 5, (x, y) => oval(30 + x * 700, 724 + y * 40, 7, 3, '#BBAB93'));

/** A wall with teeth, as Rajasthan built it. */
const battlement = (x: number, y: number, width: number, height: number, tone: string, deep: string, tooth = 16) =>
  box(x, y, width, height, 0, tone) + path(`M${x + width * 0.72} ${y}H${x + width}V${y + height}H${x + width * 0.8}Z`, deep, 'opacity=".45"') + Array.from({ length: Math.floor(width / (tooth * 1.3)) }, (_, i) => path(`M${x + 2 + i * tooth * 1.3} ${y + 1}v-${tooth * 0.7}q${tooth / 2} -${tooth * 0.9} ${tooth} 0v${tooth * 0.7}Z`, tone)).join('') + line(`M${x} ${y + 12}H${x + width}`, deep, 4, 'opacity=".7"');
/**
 * A tower that is 8 wider on each side at its foot than at its top. Its crown is a battlement 5
 * wider on each side, where the number of teeth is rounded down: a tower of 84 has a crown of 94,
 * and 94 / 19.5 gives 4. The darker strip is on the right, as on the other walls, because the fort
 * has its sun on the left. The two slits follow the width but sit at fixed depths below y, so a
 * tower needs a height of more than 76.
 */
const bastion = (x: number, y: number, width: number, height: number, tone = '#EDBE7C', deep = '#C98D4E') => path(`M${x} ${y}H${x + width}L${x + width + 8} ${y + height}H${x - 8}Z`, tone) + path(`M${x + width * 0.66} ${y}H${x + width}L${x + width + 8} ${y + height}H${x + width * 0.72}Z`, deep, 'opacity=".6"') + battlement(x - 5, y - 12, width + 10, 20, tone, deep, 15) + line(`M${x + width / 2} ${y + 30}v18M${x + width * 0.28} ${y + 62}v14`, '#8F5D35', 5);
/**
 * Built upwards from the middle of its foot, so size changes it without lifting it off the wall.
 * In the fort the feet are at 106 and 108 although the upper wall begins at 118: the straight
 * sides of its teeth rise from 119 by 0.7 * 16, to about 108, and the pavilions stand at that
 * level.
 */
const chhatri = (x: number, foot: number, size: number) => at(x, foot, line('M-20 0V-28M-7 0V-28M7 0V-28M20 0V-28', '#D9A566', 5) + box(-30, -34, 60, 8, 3, '#C98D4E') + path('M-22 -34C-22 -54 -10 -62 0 -66C10 -62 22 -54 22 -34Z', '#F5D29A') + path('M6 -62C14 -56 22 -50 22 -34H8Q12 -50 6 -62Z', '#DDAA66') + line('M0 -66V-76', '#C98D4E', 4) + box(-28, -4, 56, 8, 2, '#C98D4E'), size);
/**
 * The string is painted in order, so it runs from far to near: hills, upper wall with its
 * pavilions, lower wall, towers, gate, steps, people. A part moved earlier disappears behind what
 * follows. Each of the eight steps starts 17 lower and reaches 15 further out on both sides; the
 * first ends at 346 and the second starts at 345, and that one unit of overlap keeps the ground
 * from showing between them. The people are drawn at 0.34 to 0.42, which is what makes the walls
 * look high.
 */
const fort =
  ground(wide, high, '#9FD4EE', '#FFF1D3') + sun(92, 70, 30) + cloud(560, 60, 0.8) + birds(250, 60, 0.9) + path('M0 330L120 250L560 240L690 320V460H0Z', '#D9AE72') + path('M560 240L690 320V460H420Z', '#C2935A') +
  battlement(180, 118, 330, 110, '#F3CC8E', '#C98D4E') + each([[214], [262], [310], [358], [406], [454]], ([x]) => path(`M${x} 176V154Q${x + 13} 138 ${x + 26} 154V176Z`, '#8F5D35') + line(`M${x - 4} 180h34`, '#C98D4E', 5)) + chhatri(216, 108, 0.8) + chhatri(346, 106, 1.15) + chhatri(474, 108, 0.8) + battlement(60, 212, 580, 96, '#EDBE7C', '#C98D4E', 18) + bastion(44, 200, 84, 150) + bastion(566, 200, 84, 150) + bastion(210, 206, 70, 130) + bastion(412, 206, 70, 130) +
  box(282, 196, 128, 134, 0, '#F5D29A') + battlement(276, 190, 140, 16, '#F5D29A', '#C98D4E', 16) + path('M306 330V262Q306 232 346 216Q386 232 386 262V330Z', '#C98D4E') + path('M314 330V264Q314 240 346 226Q378 240 378 264V330Z', '#6F4630') + line('M346 228V330M330 238V330M362 238V330', '#8F5D35', 4) + each([[322, 270], [338, 270], [354, 270], [370, 270], [322, 296], [338, 296], [354, 296], [370, 296]], ([x, y]) => dot(x, y, 3, honey[1])) +
  Array.from({ length: 8 }, (_, i) => path(`M${300 - i * 15} ${328 + i * 17}H${392 + i * 15}L${400 + i * 15} ${346 + i * 17}H${292 - i * 15}Z`, i % 2 ? '#E3B878' : '#F3D29C') + line(`M${292 - i * 15} ${345 + i * 17}H${400 + i * 15}`, '#B98244', 3)).join('') +
  worker(baldev, 236, 444, 1, { look: [0.6, -0.3], mouth: 'smile', arms: [arm([64, -190], [92, -240], 'point'), hanging] }, 0.42) + child(aarav, 452, 444, -1, { look: [0.4, -0.6], mouth: 'laugh', legs: stepping, arms: [arm([62, -170], [90, -200], 'open'), hanging] }, 0.36) + child(meera, 500, 450, -1, { look: [0.4, -0.6] }, 0.34) +
  at(60, 440, bush(0, 0, 0.6, ['#7C9050', '#97A962', '#B5C27E'])) + at(640, 446, bush(0, 0, 0.7, ['#7C9050', '#97A962', '#B5C27E'])) + stone(130, 446, 0.5, '#D9BE94', '#B5925F');

/**
 * Measured from the middle of its foot, with the tip of the finial 214 above it. At size 0.94 on
 * foot 272 that tip is near y 71, well below the central finial at 10. The two towers of the tomb
 * stand at 186 and 504, each 159 from its centre line at 345.
 */
const minaret = (x: number, foot: number, size: number) => at(x, foot, path('M-10 0L-7 -170H7L10 0Z', '#FFFFFF') + path('M2 -170H7L10 0H4Z', '#D5DAE8') + [-52, -108, -160].map((y) => box(-13, y, 26, 6, 2, '#E3E6F0')).join('') + box(-6, -186, 12, 16, 1, '#D5DAE8') + path('M-10 -184C-10 -198 -4 -202 0 -206C4 -202 10 -198 10 -184Z', '#FFFFFF') + line('M0 -206V-214', honey[2], 3), size);
/**
 * A pointed arch with x as its middle and y as its foot; tall is measured upwards. The sides are
 * straight for 66 percent of the height and then bend in to the tip. For the great door, 108 tall
 * on foot 272, they bend at about 201 and meet at 164. Smaller arches on the same foot, painted
 * one over the other in darker tones, give the doorway its depth. The houses by the river use it
 * for their windows too.
 */
const niche = (x: number, y: number, width: number, tall: number, tone: string) => path(`M${x - width / 2} ${y}V${y - tall * 0.66}Q${x - width / 2} ${y - tall * 0.84} ${x} ${y - tall}Q${x + width / 2} ${y - tall * 0.84} ${x + width / 2} ${y - tall * 0.66}V${y}Z`, tone);
/**
 * Takes no size: every offset is in the units of the picture. From foot 150 the dome reaches 96
 * and the finial 88. That foot is 2 below the roof line at 148, and since the tomb's body is
 * painted afterwards it covers the lower edge and leaves no gap.
 */
const smallDome = (x: number, foot: number) => box(x - 17, foot - 20, 34, 20, 1, '#E3E6F0') + niche(x, foot, 11, 18, '#AEB6D0') + path(`M${x - 19} ${foot - 20}C${x - 22} ${foot - 40} ${x - 6} ${foot - 46} ${x} ${foot - 54}C${x + 6} ${foot - 46} ${x + 22} ${foot - 40} ${x + 19} ${foot - 20}Z`, '#FFFFFF') + path(`M${x + 4} ${foot - 49}C${x + 10} ${foot - 43} ${x + 22} ${foot - 38} ${x + 19} ${foot - 20}H${x + 8}Q${x + 14} ${foot - 36} ${x + 4} ${foot - 49}Z`, '#D5DAE8') + line(`M${x} ${foot - 54}v-8`, honey[2], 3);
/**
 * Kept apart from its landscape because monument puts the same string in twice. For the water it
 * is flipped about y with an offset of 590, so a height y lands on 590 - y: the foot of the plinth
 * at 292 goes to 298, where the pool begins, and the tip of the great door at 164 goes to 426. If
 * the plinth moves, that 590 has to change by twice as much. The pool's outline cuts off whatever
 * falls outside it, such as the finials.
 */
const marbleTomb =
  minaret(186, 272, 0.94) + minaret(504, 272, 0.94) + smallDome(284, 150) + smallDome(406, 150) +
  box(305, 128, 80, 24, 0, '#EEF0F7') + path('M305 130C286 104 298 66 330 50Q342 42 345 28Q348 42 360 50C392 66 404 104 385 130Z', '#FFFFFF') + path('M356 48C392 66 404 104 385 130H364Q390 84 356 48Z', '#D5DAE8') + line('M345 30V10', honey[2], 4) + dot(345, 20, 4.4, honey[1]) +
  path('M240 162L254 148H436L450 162V272H240Z', '#FFFFFF') + path('M430 148H436L450 162V272H430Z', '#D5DAE8') + path('M240 162L254 148H260V272H240Z', '#EEF0F7') + box(304, 138, 82, 134, 1, '#F6F7FB') + line('M310 270V146H380V270', '#C6CCDE', 2.4) + niche(345, 272, 50, 108, '#C6CCDE') + niche(345, 272, 38, 90, '#8C95B8') + niche(345, 272, 17, 40, '#4E5678') + each([[276, 206], [276, 266], [414, 206], [414, 266]], ([x, y]) => niche(x, y, 28, 44, '#C6CCDE') + niche(x, y, 19, 34, '#8C95B8')) + box(236, 156, 3, 116, 0, '#C6CCDE') +
  box(156, 270, 378, 22, 2, '#F6F7FB') + line('M156 290H534', '#C6CCDE', 4) + Array.from({ length: 17 }, (_, i) => niche(170 + i * 22, 288, 10, 12, '#D5DAE8')).join('');
/** White marble by the Yamuna, twice: once in the air and once in the water. */
const monument =
  ground(wide, 300, '#F9C9B6', '#FFF0DC') + sun(600, 90, 28) + birds(120, 90, 0.9, '#A8798A') + path('M0 276H690V460H0Z', '#8FC56B') + each([[30, 282, 0.5], [80, 284, 0.42], [610, 284, 0.44], [662, 282, 0.52]], ([x, y, size]) => tree(x, y, size, dark)) + marbleTomb +
  path('M150 292H540L690 400V460H0V400Z', '#F0DCBE') + path('M306 296H384L470 460H220Z', '#D8CFC2') + fade('M312 298H378L454 460H236Z', '#F6DDD2', '#7CB8D0') + inside(path('M312 298H378L454 460H236Z', '#000'), at(0, 590, `<g opacity=".42">${marbleTomb}</g>`, [1, -1])) + ripples([[345, 350, 50], [330, 396, 70], [350, 434, 90]], '#FFFFFF', 3) +
  each([[268, 324, 0.4], [238, 358, 0.54], [196, 404, 0.74], [422, 324, 0.4], [452, 358, 0.54], [494, 404, 0.74]], ([x, y, size]) => at(x, y, shadow(0, 0, 16) + path('M0 -96C18 -70 18 -20 12 -6Q0 2 -12 -6C-18 -20 -18 -70 0 -96Z', '#42875A') + path('M0 -96C18 -70 18 -20 12 -6Q7 -3 3 -2Q12 -50 0 -96Z', '#2F6B49'), size)) +
  worker(mother, 106, 440, 1, { look: [0.7, -0.3], arms: [arm([62, -180], [92, -226], 'point'), arm([-50, -150], [-50, -104])] }, 0.46) + child(joseph, 56, 444, 1, { look: [0.7, -0.4], mouth: 'laugh' }, 0.38) + child(harjot, 596, 442, -1, { look: [0.6, -0.4], mouth: 'laugh', arms: [arm([60, -180], [70, -232], 'open'), hanging] }, 0.42);

/**
 * One window with a face, centred on x. Math.abs is needed because -194 % 10 is -4 in JavaScript,
 * which finds no colour; this way it gives 4. Without a colour the key is left out altogether, not
 * passed as undefined. The bus flips its whole body with [-1, 1], so the window at -194 ends up at
 * 426 + 194 = 620, near the rear. The name on its side is written outside that group, or it would
 * read backwards.
 */
const passenger = (x: number, skin: string, hair: Parameters<typeof head>[3]['hair'], colour?: string) => at(x, 0, box(-31, -38, 62, 66, 7, '#FFFFFF') + inside(box(-26, -33, 52, 56, 4, '#000'), box(-26, -33, 52, 56, 4, '#BFE3F4') + oval(0, 34, 26, 20, spines[Math.abs(x) % 10]!) + head(0, 0, 0.44, { skin, hair, ...(colour && { colour }), mouth: 'laugh' })));
/** Its door is on the left, where the pavement is. Bags on the roof, faces at the windows, and two who are still waiting. */
const bus =
  ground(wide, 330, '#A9DBF2', '#F4FAF0') + cloud(90, 60, 0.9) + cloud(610, 50, 0.7) + path('M0 270Q180 200 360 250T690 230V340H0Z', '#B9DB9A') + tree(40, 312, 0.8) + hut(650, 306, 0.7) + palm(600, 310, 0.55, -20) + box(0, 312, wide, 150, 0, '#8D93A3') + line('M10 334H70M120 334H180', '#FFFFFF', 6) + box(0, 414, wide, 50, 0, '#D8CFC2') + box(0, 410, wide, 9, 0, '#EFE7DA') + line('M110 420V460M250 420V460M390 420V460M530 420V460M660 420V460', '#C4B9A8', 3) +
  at(426, 380, shadow(0, 10, 250, 16) + each([[-150, 44, 66, '#A8703F'], [-74, 34, 56, '#3F8FB4'], [-8, 50, 52, '#C9576B'], [56, 36, 70, '#E8A33C']], ([x, tall, w, tone]) => box(Number(x), -262 - Number(tall) + 8, Number(w), Number(tall), 6, String(tone)) + line(`M${Number(x) + Number(w) * 0.3} ${-262 - Number(tall) + 8}V-254M${Number(x) + Number(w) * 0.7} ${-262 - Number(tall) + 8}V-254`, '#FFFFFF', 4, 'opacity=".6"')) + line('M-170 -252V-276M-90 -252V-276M0 -252V-276M90 -252V-276M150 -252V-276M-170 -274H150', '#6C6778', 6) +
    path('M-236 -236Q-236 -252 -220 -252H196Q224 -252 232 -220L244 -130V-30Q244 -14 230 -14H-222Q-236 -14 -236 -30Z', '#E2574C') + path('M-236 -108H246V-30Q244 -14 230 -14H-222Q-236 -14 -236 -30Z', '#C3473D') + box(-236, -128, 481, 20, 0, '#FFF3D2') + path('M168 -226H196Q208 -224 212 -208L224 -138H168Z', '#BFE3F4') + path('M190 -226H200L186 -138H168Z', '#FFFFFF', 'opacity=".5"') +
    at(0, -182, passenger(-194, skins[2], 'plaits') + passenger(-124, skins[4], 'short') + passenger(-54, skins[1], 'scarf', violet[2]) + passenger(16, skins[3], 'turban', '#F2A541')) + box(62, -222, 60, 202, 6, '#FFFFFF') + box(68, -216, 48, 92, 4, '#BFE3F4') + box(68, -116, 48, 88, 4, '#F0776A') + at(176, -180, head(0, 6, 0.4, { skin: skins[3], hair: 'short', moustache: '#33262E', adult: true, look: [0.9, 0] })) + line('M204 -152L192 -136', '#3A3544', 6) +
    box(228, -74, 20, 22, 6, '#FFF3C4') + box(232, -36, 18, 14, 4, '#4A4553') + [-150, 150].map((x) => path(`M${x - 52} -14A52 52 0 0 1 ${x + 52} -14Z`, '#8F2F28') + dot(x, -10, 40, '#3A3544') + dot(x, -10, 21, '#D6D9E3') + dot(x, -10, 7, '#3A3544')).join(''), [-1, 1]) + written(448, 340, 'हमारी बस', 30, '#FFF3D2') +
  line('M26 420V176', '#6C6778', 8) + dot(26, 170, 24, '#3A7CAA') + dot(26, 170, 19, '#FFFFFF') + box(15, 160, 22, 16, 3, '#3A7CAA') + dot(20, 179, 3.4, '#3A7CAA') + dot(32, 179, 3.4, '#3A7CAA') + worker(lakshmi, 72, 446, 1, { look: [0.8, 0], mouth: 'smile' }, 0.6) + child(joseph, 132, 450, 1, { look: [0.8, -0.2], mouth: 'laugh', arms: [arm([60, -190], [80, -246], 'open'), hanging] }, 0.5);

/** He rows, they look over the side; everyone wears a life jacket. */
const lifeJacket = path('M-34 6Q-20 0 -12 -4L0 18L12 -4Q20 0 34 6L40 92H-40Z', '#F58A3C') + line('M0 20V92M-38 50H38', '#FFF3C4', 6);
/**
 * The life jacket is added to the end of each person's clothes, so it is painted over them, and
 * the spread makes a copy, so Raju and Meera go without one in the park. The people come before
 * the hull, which hides their legs, and the blade of the oar comes after it. The rows for the
 * houses mix numbers with a colour, so TypeScript sees each entry as either, and Number and String
 * settle which. A house of width 90 gets floor(90 / 28) = 3 windows.
 */
const boat =
  ground(wide, 220, '#F9D3B0', '#FFF3DC') + sun(560, 90, 32) + birds(300, 60, 0.9, '#A8798A') +
  each([[20, 120, 90, '#E8B98E'], [100, 90, 80, '#D9A07A'], [176, 128, 100, '#F0CBA0'], [270, 104, 70, '#E2AE86'], [336, 136, 110, '#D9A07A']], ([x, top, w, tone]) => box(Number(x), Number(top), Number(w), 110, 2, String(tone)) + Array.from({ length: Math.floor(Number(w) / 28) }, (_, i) => niche(Number(x) + 16 + i * 28, Number(top) + 44, 13, 20, '#A8703F')).join('')) + path('M120 92Q126 30 140 14Q154 30 160 92Z', '#C9674A') + line('M140 14V2', honey[2], 4) + path('M286 106Q292 58 305 44Q318 58 324 106Z', '#B9603F') + line('M305 44V34', honey[2], 4) + [0, 1, 2, 3].map((i) => box(-10, 186 + i * 11, 470 + i * 16, 12, 0, i % 2 ? '#D8BE98' : '#EBD6B4')).join('') + path('M440 190Q560 170 700 186V240H470Z', '#A9C79A') +
  fade('M0 226H690V460H0Z', '#F3D9BC', '#4C9DB9') + ripples([[90, 262, 80], [600, 256, 90], [300, 250, 60], [620, 400, 110], [60, 400, 100]]) + each([[80, 420], [600, 330]], ([x, y]) => at(x, y, oval(0, 4, 18, 6, '#5B9A4B') + path('M-12 0Q0 -10 12 0L8 6H-8Z', '#FBC95A') + path('M0 -20Q7 -10 0 -4Q-7 -10 0 -20Z', '#F58A3C'))) +
  worker({ ...raju, clothes: raju.clothes + lifeJacket }, 470, 392, -1, { look: [0.6, 0], mouth: 'smile', arms: [arm([70, -150], [92, -112], 'grip'), arm([-20, -140], [66, -100], 'grip')] }, 0.76) + line('M540 258L340 410', '#A8703F', 9) +
  child({ ...meera, clothes: meera.clothes + lifeJacket }, 286, 404, -1, { look: [0.5, 0.4], mouth: 'laugh', arms: [arm([62, -150], [90, -108], 'open'), hanging] }, 0.7) + child({ ...harjot, clothes: harjot.clothes + lifeJacket }, 362, 404, -1, { look: [0.7, 0.1], mouth: 'laugh' }, 0.7) +
  path('M120 322Q340 366 596 308Q570 400 480 412H250Q150 400 120 322Z', '#B9603F') + path('M596 308Q570 400 480 412H390Q520 392 556 318Z', '#8F452C') + path('M120 322Q340 366 596 308L592 324Q340 382 126 340Z', '#F2C14E') + line('M176 376Q340 396 520 370', '#8F452C', 5) + path('M346 396L318 442L296 430L334 390Z', '#C98D5E') + ripples([[350, 424, 300], [300, 442, 160]]);

/** One pumps, one drinks; what runs over waters the mint. */
const water =
  ground(wide, 330, '#BFE5F4', '#F3FAEF') + cloud(560, 60, 0.9) + path('M0 250Q200 190 400 236T690 220V340H0Z', '#B9DB9A') + tree(60, 290, 0.9) + hut(600, 284, 0.8) + path('M0 290Q340 260 690 286V460H0Z', '#9CCB78') + oval(366, 404, 250, 44, '#B9B0A4') + oval(366, 398, 250, 42, '#DDD5C8') + oval(380, 402, 120, 17, sky[1]) +
  child(zoya, 178, 410, 1, { look: [0.8, 0], mouth: 'laugh', arms: [arm([64, -200], [92, -232], 'grip'), arm([10, -190], [80, -222], 'grip')] }, 0.86) +
  at(330, 396, box(-22, -8, 44, 12, 3, '#4E7A9E') + box(-12, -190, 24, 186, 4, '#5F93BC') + box(3, -190, 9, 186, 3, '#3F6F96') + box(-24, -222, 48, 40, 6, '#4E7A9E') + line('M0 -206Q-50 -216 -84 -186', '#6C7C92', 11) + line('M12 -148H48Q60 -146 60 -128', '#4E7A9E', 17) + line('M12 -152H46', '#8FB8D6', 5)) +
  path('M380 268H400Q406 320 402 344H378Q374 320 380 268Z', sky[2]) + path('M384 268H391Q394 320 390 344H383Z', '#FFFFFF', 'opacity=".8"') +
  child(aarav, 510, 416, -1, { head: [40, -228], neck: [22, -178], hip: [-6, -104], tilt: 14, look: [0.8, 0.5], mouth: 'oh', arms: [arm([64, -130], [110, -120], 'open'), arm([30, -116], [104, -110], 'open')] }, 0.86) +
  at(390, 404, path('M-40 -54C-62 -40 -56 0 -30 2H30C56 0 62 -40 40 -54Z', '#D9825B') + path('M18 -54H40C62 -40 56 0 30 2H6Q40 -20 18 -54Z', '#B9603F') + box(-34, -66, 68, 14, 6, '#E59A74') + oval(0, -64, 26, 6, sky[1]) + line('M-38 -28Q0 -16 38 -28', '#F5C9A8', 5)) +
  each([[366, 330, 5], [420, 322, 6], [430, 344, 4], [354, 346, 4], [410, 300, 4], [366, 306, 3]], ([x, y, r]) => path(`M${x} ${y - r * 1.8}Q${x + r * 1.4} ${y} ${x} ${y + r}Q${x - r * 1.4} ${y} ${x} ${y - r * 1.8}Z`, sky[2])) + each([[600, 420], [630, 430], [662, 418]], ([x, y]) => [-50, -20, 14, 46].map((turn) => leaf(x, y, 34, green[1], green[2], turn)).join('')) + tuft(40, 440) + tuft(110, 448, 0.8);

/**
 * The values are bare SVG pieces without an svg element, built once when the module loads. The
 * three with quoted keys are drawn on the square ground and the other five on the wide one, with
 * paths written out to 768 by 768 and 690 by 460, so whoever wraps them has to choose the view box
 * to match.
 */
export const places = { 'public-park-v1': park, 'library-v1': library, 'post-office-v1': postOffice, fort, monument, bus, boat, water };
