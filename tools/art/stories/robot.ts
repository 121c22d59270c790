/** Lumi’s kitchen, and Dabba, who does exactly what he is told. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each, inside, shadow } from '../shapes';
import { figure } from './figure';
import { lumi, sleepyLumi } from './lumi';
import { around, lit, ribbon } from './pen';
import type { StoryArt } from './storyArt';

/**
 * Each ink is a list of tones picked by index, as in honey[1]; `leaf` goes by the name green from
 * here on.
 */
const { honey, rose, leaf: green, teal, earth, cream } = inks;

/**
 * A place without the third number that pen.ts allows, so `tube` can spread it and add a
 * half-width to get a ribbon point.
 */
type Spot = readonly [x: number, y: number];
/**
 * Light, middle and dark. The first two are handed to `lit` as its pair, and the dark one serves
 * for feet, rims and bands.
 */
const steel = ['#E4E8F0', '#B4BCCD', '#8B93A9'] as const;
/**
 * Light tone first, deep tone second: the order that `lit` expects, so a near limb passes this
 * pair on as it is.
 */
const tape = ['#F0C46A', '#D9A03F'] as const;

/**
 * Places are counted in Dabba's own space: x 0 runs down his middle, the ground is near y 0, and
 * up is negative. The scenes add the position and size.
 */
interface DabbaPose {
  /** Elbow and hand of each arm, the far one first. */
  arms: readonly (readonly [Spot, Spot])[];
  /**
   * Moves both pupils by 8 for each unit, so -0.8 shifts them 6.4 to the left. Values from -1 to 1
   * keep the pupil, 7.5 in radius, within the eye's inner disc of 21.
   */
  look?: Spot;
  mouth?: 'smile' | 'flat' | 'oh';
  /**
   * With 'calm', or nothing given, no brows are drawn at all.
   */
  brows?: 'calm' | 'up' | 'worried';
  /** Between the body and the near arm. */
  held?: string;
  /**
   * Turns the whole figure, with arms and anything held, because it is applied to the finished
   * drawing.
   */
  lean?: number;
}

/** A limb rolled out of tape. */
const tube = (a: Spot, b: Spot, c: Spot, half: number, far: boolean) => {
  // The limb runs from a through the joint b to c, and thins a little at the end: a half-width of
  // 12 becomes 11.04. The result is a closed outline, which `lit` needs both to fill and to clip.
  const shape = ribbon([...a, half], [...b, half], [...c, half * 0.92]);
  // Four rings on each of the two straight stretches, eight in all. `as const` keeps each entry a
  // triple, so that `from` and `to` stay places and `t` stays a number.
  const rings = [0.2, 0.45, 0.7, 0.95].flatMap((t) => [[a, b, t], [b, c, t]] as const).map(([from, to, t]) => {
    // The place at fraction t of the stretch: from [66, -130] to [120, -150], t = 0.2 gives [76.8,
    // -134].
    const [x, y] = [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t];
    // Two joints on the same place have length 0. Dividing by 1 instead gives a ring of no length
    // rather than NaN in the path.
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    // The direction turned by a quarter, 1.3 times the half-width long. With a half-width of 12 a
    // ring reaches 15.6 to either side, past the edge of the limb, so it leaves no gap there; the
    // clip in `lit` trims the rest.
    const [nx, ny] = [(-(to[1] - from[1]) / length) * half * 1.3, ((to[0] - from[0]) / length) * half * 1.3];
    return `M${Math.round(x - nx)} ${Math.round(y - ny)}L${Math.round(x + nx)} ${Math.round(y + ny)}`;
  });
  // The rings go in as the extra drawing, which `lit` puts inside its clipped group. The shift of
  // 4 and 3 is smaller than the default because a limb is narrow and 10 would leave much of it in
  // the deep tone. A far limb takes the deep tape tone as its light one, so it falls back behind
  // the body.
  return lit(shape, far ? [tape[1], '#B9822B'] : tape, 4, 3, line(rings.join(''), far ? '#B9822B' : tape[1], 3));
};
/**
 * The lighter disc is smaller and sits 2 up and to the left, which leaves a deep rim at the lower
 * right, matching the light in `lit`. At radius 14 the hand is wider than the end of the arm and
 * covers it.
 */
const mitt = ([x, y]: Spot, far: boolean) => dot(x, y, 14, far ? '#B9822B' : tape[1]) + dot(x - 2, y - 2, 12, far ? tape[1] : tape[0]) + line(`M${x - 6} ${y - 4}l10 8M${x + 4} ${y - 7}l-8 13`, far ? '#B9822B' : tape[1], 3);

/** A pressure cooker on two legs of tape, 250 high to the tip of its whistle. */
const dabba = ({ arms, look = [0, 0], mouth = 'smile', brows = 'calm', held = '', lean = 0 }: DabbaPose) => {
  // Low softness keeps the rim and the base nearly cornered, while the two points at y -90 have
  // none given and so let the sides bulge. `lit` also uses this outline as the clip for the shine
  // and the band.
  const pot = around([-70, -178, 0.2], [70, -178, 0.2], [72, -90], [58, -58, 0.6], [-58, -58, 0.6], [-72, -90]);
  // Discs are laid from large to small, each covering the middle of the last. The white glint
  // moves by the same amount as the pupil, so it stays on it wherever he looks.
  const torch = (x: number) =>
    box(x - 17, -206, 34, 40, 6, '#D9503F') + box(x + 5, -206, 12, 40, 5, '#B93A3B') + dot(x, -150, 29, steel[2]) + dot(x - 1, -151, 26, steel[0]) + dot(x, -150, 21, '#FFF4C9') + dot(x, -150, 15, '#FFE28A') + dot(x + look[0] * 8, -150 + look[1] * 8, 7.5, '#2E2A3B') + dot(x + look[0] * 8 - 2.5, -153 + look[1] * 8, 2.4, '#fff');
  // The three mouths are built and one is picked by name, so a new name in DabbaPose needs an
  // entry here too. They fit the paper plate, which spans x -32 to 32 and y -116 to -84.
  const lips = { smile: line('M-18 -104Q0 -88 18 -104', '#2E2A3B', 5), flat: line('M-14 -99H14', '#2E2A3B', 5), oh: oval(0, -99, 7, 8, '#2E2A3B') }[mouth];
  // The index decides side and depth: 0 starts at the right shoulder and is far, 1 starts at the
  // left and is near. Swapping the entries of a pose therefore swaps what lies behind the body.
  const arm = (index: number) => {
    const pose = arms[index];
    // A pose may list fewer than two arms; the empty text adds nothing to the drawing.
    if (!pose) return '';
    const far = index === 0;
    // The hand's place ends the tube and is also the middle of the mitt, so the two cannot come
    // apart.
    return tube([far ? 66 : -66, -130], pose[0], pose[1], 12, far) + mitt(pose[1], far);
  };
  // The order is the order of painting. Legs come first because their tops, at y -66, reach above
  // the pot's base at -58 and must vanish behind it. The band from -80 to 80 is wider than the pot
  // and is clipped to it. Lid, torches, tape and brows follow, and the paper plate comes just
  // before the lips that lie on it. 'calm' is sorted out before the brows are looked up, since
  // that table has no entry for it.
  const body =
    tube([-28, -66], [-30, -36], [-30, -14], 13, false) + tube([28, -66], [30, -36], [30, -14], 13, true) + path(around([-52, -14, 0.4], [-14, -16], [-10, 2, 0.3], [-54, 2, 0.3]), steel[2]) + path(around([12, -16], [52, -14, 0.4], [54, 2, 0.3], [10, 2, 0.3]), steel[2]) +
    box(66, -172, 62, 18, 8, '#3B3A4A') + box(66, -172, 62, 7, 4, '#5B5A6C') + box(-92, -170, 28, 16, 7, '#3B3A4A') +
    lit(pot, [steel[0], steel[1]], 18, 2, line('M-52 -168V-84', '#fff', 9, 'opacity=".7"') + line('M-80 -70H80', steel[2], 4)) +
    path(around([-76, -178, 0.3], [-60, -200], [0, -212], [60, -200], [76, -178, 0.3]), steel[1]) + path(around([-76, -178, 0.3], [-60, -200], [0, -212], [20, -208], [10, -184], [0, -178, 0.3]), steel[0]) + box(-80, -184, 160, 12, 6, steel[2]) +
    box(-8, -232, 16, 24, 5, '#3B3A4A') + dot(0, -238, 10, '#D9503F') + dot(-3, -241, 3, '#fff', 'opacity=".6"') +
    torch(-32) + torch(32) +
    at(0, -187, box(-62, -9, 124, 17, 3, tape[0]) + line('M-40 -8v14M-10 -8v14M22 -8v14M48 -8v14', tape[1], 2.5)) +
    (brows === 'calm' ? '' : line({ up: 'M-50 -184q16 -12 32 -4M18 -188q18 -8 32 4', worried: 'M-50 -180q18 -2 30 -12M20 -192q12 10 30 12' }[brows], '#2E2A3B', 6)) +
    box(-32, -116, 64, 32, 4, '#FFF6E6') + line('M-30 -114l-6 -6M30 -114l6 -6M-30 -86l-6 6M30 -86l6 6', tape[1], 7) + lips;
  // What he holds comes before the near arm, so that hand closes over it: in the first scene the
  // near hand at [-128, -112] lies on the lower right corner of the sheet.
  return at(0, 0, arm(0) + body + held + arm(1), 1, lean);
};

/** A hand in pencil, and one finger too many. */
const sixFingers = (x: number, y: number, scale: number, turn = 0, fingers = 6) => {
  // One stroke for each finger, joined into a single path so that it can be drawn twice. It takes
  // at least two fingers, as the spacing divides by one less than their number.
  const spread = Array.from({ length: fingers }, (_, i) => {
    // The fan opens from -150 to -22 degrees, and negative is upwards on the page. Six fingers
    // stand 25.6 degrees apart, five stand 32 apart.
    const angle = ((-150 + (i * 128) / (fingers - 1)) * Math.PI) / 180;
    // The last finger is the thumb, at 30. The others are longest at index 2: six fingers reach
    // 40, 43, 46, 43, 40 and 30.
    const reach = i === fingers - 1 ? 30 : 46 - Math.abs(i - 2) * 3;
    // Strokes start 14 away from the middle, where the palm drawn later hides their roots.
    return `M${Math.round(14 * Math.cos(angle))} ${Math.round(14 * Math.sin(angle) + 10)}L${Math.round(reach * Math.cos(angle))} ${Math.round(reach * Math.sin(angle) + 10)}`;
  }).join('');
  // Dark shapes first, then the same ones smaller in paper white: strokes of 15 and 9 leave a line
  // of 3 on either side, as do the palms of 23 and 20. Drawing finger, palm and wrist each with
  // its own outline would put dark lines across the joins.
  return at(x, y, line(spread, '#4B4A5E', 15) + dot(0, 14, 23, '#4B4A5E') + box(-12, 24, 24, 30, 6, '#4B4A5E') + line(spread, '#FFFDF8', 9) + dot(0, 14, 20, '#FFFDF8') + box(-9, 22, 18, 29, 4, '#FFFDF8'), scale, turn);
};
/**
 * The drawing is placed around the sheet's own middle and is not cut at the paper's edge, so it
 * has to fit within x -58 to 58 and y -64 to 70.
 */
const sheet = (x: number, y: number, scale: number, turn: number, drawing: string) =>
  at(x, y, path('M-58 -64H58V70H-58Z', '#2E2A3B', 'opacity=".12" transform="translate(5 6)"') + box(-58, -64, 116, 134, 3, '#FFFDF8') + drawing, scale, turn);

/**
 * One set of colours for a time of day. In each pair the first tone fills the whole surface and
 * the second is laid on top as pattern: checks, joints between slabs, or cupboard doors.
 */
interface Light {
  wall: string;
  rim: string;
  tiles: readonly [string, string];
  floor: readonly [string, string];
  /**
   * Read by `stove` and not by `room`, though a set without a stove has to give it too.
   */
  wood: readonly [string, string];
}
/**
 * The third scene and the cover take their wall and tile colours straight from here without
 * calling `room`.
 */
const day: Light = { wall: '#FBE5C6', rim: '#FFFDF8', tiles: ['#A9D8CE', '#95C9BF'], floor: ['#D98F6C', '#C87D5B'], wood: ['#5F8FB5', '#4A789D'] };

/** The room that every page comes back to: tiles, a floor of red stone, and the stove to the right. */
const room = ({ wall, rim, tiles, floor }: Light, foot = 480) =>
  box(0, -90, 1200, 780, 0, wall) + box(0, foot - 170, 1200, 172, 0, tiles[0]) +
  Array.from({ length: 21 }, (_, i) => [0, 1, 2].map((row) => ((i + row) % 2 ? box(i * 58, foot - 170 + row * 57, 58, 57, 0, tiles[1]) : '')).join('')).join('') + box(0, foot - 180, 1200, 12, 0, rim) +
  box(0, foot, 1200, 260, 0, floor[0]) + each([[0], [150], [300], [450], [600], [750], [900], [1050], [1200]], ([x]) => path(`M${x} ${foot}L${Number(x) * 1.5 - 300} 700h6L${Number(x) + 5} ${foot}Z`, floor[1])) + box(0, foot + 66, 1200, 4, 0, floor[1]);

/**
 * Counted from the middle of the base, so y is the surface it stands on. In here `inside` is the
 * text to draw over the milk and hides the imported function of that name.
 */
const pan = (x: number, y: number, scale: number, inside = '') =>
  at(x, y, box(86, -62, 110, 16, 8, '#3B3A4A') + lit(around([-92, -84, 0.2], [92, -84, 0.2], [84, -10, 0.5], [60, 0, 0.4], [-60, 0, 0.4], [-84, -10, 0.5]), [steel[0], steel[1]], 18, 0) + oval(0, -84, 92, 15, steel[2]) + oval(0, -83, 82, 11, '#FFFDF8') + inside, scale);
/**
 * x is the left edge and `foot` the line where wall meets floor; the front runs on to 110 below
 * it. The burner lies at foot - 176, so with a foot of 480 a pan belongs at about 304, and the
 * first scene puts it at 306.
 */
const stove = (x: number, foot: number, { wood }: Light) =>
  box(x, foot - 130, 400, 240, 0, wood[0]) + box(x, foot - 148, 420, 26, 6, '#F4EFE6') + box(x, foot - 128, 420, 8, 4, '#CFC6B8') + box(x + 20, foot - 92, 160, 170, 6, wood[1]) + box(x + 200, foot - 92, 160, 170, 6, wood[1]) + dot(x + 164, foot - 10, 6, honey[1]) + dot(x + 216, foot - 10, 6, honey[1]) +
  box(x + 60, foot - 172, 250, 26, 8, '#4B4A5E') + box(x + 60, foot - 172, 250, 10, 5, '#6A6980') + dot(x + 96, foot - 156, 6, '#D9503F') + dot(x + 274, foot - 156, 6, '#D9503F') + line(`M${x + 130} ${foot - 176}h110`, '#2E2A3B', 8);
/**
 * Four tongues standing on y, each with a paler one inside, and tips 22 higher. Draw it before the
 * pan so that the pan covers the tips.
 */
const flame = (x: number, y: number) => each([[-40], [-14], [14], [40]], ([dx]) => path(`M${x + Number(dx) - 9} ${y}q0 -14 9 -22q9 8 9 22Z`, '#6BAFD8') + path(`M${x + Number(dx) - 4} ${y}q0 -8 4 -12q4 4 4 12Z`, '#DDF0FA'));

/**
 * Counted from the lower left corner, so y 0 stands a book on a shelf board. Place the next one at
 * x plus `thick` and a small gap: 300 and 26 lead to 328.
 */
const book = (x: number, y: number, high: number, thick: number, colour: string, turn = 0) =>
  at(x, y, box(0, -high, thick, high, 4, colour) + box(0, -high + 12, thick, 7, 0, '#fff', 'opacity=".55"') + box(0, -22, thick, 5, 0, '#fff', 'opacity=".55"') + box(thick - 6, -high, 6, high, 3, '#2E2A3B', 'opacity=".12"'), 1, turn);
/**
 * Its top edge is y 0, which is where books and jars stand. The second stroke of grain needs a
 * length above about 89 to run to the right.
 */
const shelfBoard = (length: number) => box(0, 0, length, 22, 5, '#C58A52') + box(0, 0, length, 9, 4, '#DDA56A') + line(`M30 14H${length * 0.4}M${length * 0.55} 15H${length - 40}`, '#A9703E', 3);
/**
 * Stands on y, with x at its middle. The turn comes early in the list and the scale last, the
 * other way round from `sheet`.
 */
const jar = (x: number, y: number, turn: number, lid: string, spice: string, scale = 1) => at(x, y, box(-20, -52, 40, 52, 8, '#EAF3F4') + box(-16, -34, 32, 31, 5, spice) + box(-23, -64, 46, 16, 5, lid), scale, turn);
/**
 * x and y are the corner of the pane, 180 by 170, without its frame. The view in `more` is given
 * in places on the page and not in places within the window, so moving a window means moving its
 * view too. The bars come afterwards and cross it.
 */
const window = (x: number, y: number, sky: string, more = '') => box(x - 12, y - 12, 204, 194, 8, '#fff') + inside(box(x, y, 180, 170, 4, '#fff'), box(x, y, 180, 170, 0, sky) + more) + line(`M${x + 90} ${y}v170M${x} ${y + 80}h180`, '#fff', 9) + box(x - 22, y + 176, 224, 14, 5, '#E9DCC4');

const pencilled = (x: number, y: number, turn: number, scale = 1) => at(x, y, box(-26, -6, 60, 12, 3, honey[1]) + box(-26, -6, 60, 4, 2, honey[0]) + path('M34 -6L50 0L34 6Z', '#F6D9B5') + path('M43 -3L50 0L43 3Z', '#2E2A3B') + box(-36, -6, 12, 12, 3, rose[1]), scale, turn);

/** Lives in the kitchen, and is on every page. */
const gecko = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    line('M-16 -4L-30 -20M-16 4L-28 20M16 -4L30 -18M16 4L32 16', '#A9B871', 6) + path(ribbon([-76, 12, 2], [-50, 2, 5], [-20, 0, 10], [14, 0, 10], [30, 0, 8]), '#B9C77F') + path(around([24, -10], [44, -13], [60, 0], [44, 13], [24, 10]), '#C6D38E') + dot(42, -9, 4.5, '#fff') + dot(42, 9, 4.5, '#fff') + dot(43, -9, 2.6, '#2E2A3B') + dot(43, 9, 2.6, '#2E2A3B') +
      each([[-8, -3], [4, 4], [14, -4], [-18, 3]], ([cx, cy]) => dot(cx, cy, 2.6, '#97A75F')),
    scale,
    turn,
  );

/**
 * The hill fits this pane exactly: 930 + 180 is 1110 and 60 + 170 is 230.
 */
const sunny = window(930, 60, '#BFE3F2', dot(1070, 90, 26, honey[1]) + path('M930 230V180Q990 140 1060 176T1110 170V230Z', green[1]));

/**
 * Later parts cover earlier ones, so the shelf passes in front of Lumi. Books and jar that are
 * still on the shelf are given in its own space and tilt with it; the falling ones have places on
 * the page. The stove takes the same foot, 480, that `room` uses unless told otherwise.
 */
const giveMeAHand =
  room(day) + sunny + stove(900, 480, day) + pan(1078, 306, 0.74) +
  // Two screws are in, two are not.
  each([[150, 130], [560, 130]], ([x, y]) => dot(x, y, 7, '#8B93A9') + line(`M${x - 4} ${y - 4}l8 8`, '#fff', 2)) +
  at(360, 560, shadow(4, 2, 80) + figure(lumi, { head: [10, -262], neck: [4, -208], hip: [-6, -112], look: [0.9, 0.1], tilt: 8, brows: 'worried', mouth: 'wobble', arms: [{ elbow: [82, -262], hand: [74, -354], holds: 'open', turn: -90, flip: true }, { elbow: [-82, -244], hand: [-76, -318], holds: 'open', turn: -80 }], legs: [{ knee: [34, -62], foot: [44, -10] }, { knee: [-34, -62], foot: [-48, -10], toes: -1 }] }), 1.16) +
  at(96, 230, shelfBoard(500) + book(300, 0, 92, 26, '#6BAFD8') + book(328, 0, 78, 22, '#8D70CB', 3) + book(354, 0, 86, 28, '#E0728A', 6) + jar(430, 0, 0, teal[2], '#E0703F'), 1, -14) +
  // What slides, falls.
  jar(112, 330, -34, rose[2], honey[1]) + book(190, 424, 80, 24, '#5B9A4B', 62) + book(60, 500, 74, 22, '#EBA234', -30) + line('M120 250v24M150 262v20M84 262v20', '#fff', 5) +
  at(820, 562, shadow(0, 2, 96) + dabba({ arms: [[[120, -150], [128, -214]], [[-112, -84], [-128, -112]]], look: [-0.8, 0], brows: 'up', held: at(-170, -168, sheet(0, 0, 0.98, -7, sixFingers(0, 0, 1))) }), 1.3) + pencilled(990, 274, -62, 1.2) +
  line('M508 288l-16 -10M504 328h-20M512 372l-16 10', '#fff', 6) + gecko(720, 90, 0.9, 160);

/**
 * Tops are counted from the foot and lie 28 apart for books 27 high. A row mixes numbers with a
 * colour, so Number and String settle the type of each value.
 */
const stack = (x: number, foot: number) =>
  at(x, foot, each([[-86, 172, -30, '#E0728A'], [-74, 150, -58, '#6BAFD8'], [-84, 160, -86, '#8FC56B'], [-66, 134, -114, '#8D70CB']], ([left, across, top, colour]) => box(Number(left), Number(top), Number(across), 27, 4, String(colour)) + box(Number(left) + 14, Number(top), 12, 27, 0, '#fff', 'opacity=".5"') + box(Number(left) + Number(across) - 10, Number(top) + 4, 12, 19, 2, cream[1])));

/**
 * `more` goes to each of the five discs, so with an opacity given, the places where they overlap
 * look denser.
 */
const puff = (x: number, y: number, scale: number, fill: string, more = '') => at(x, y, each([[-44, 8, 26], [-14, -12, 36], [26, -6, 32], [52, 12, 22], [4, 16, 34]], ([cx, cy, r]) => dot(cx, cy, r, fill, more)), scale);

/** The eye that was asked for. It looks down at what runs past it. */
const paperEye = (x: number, y: number, scale: number) =>
  at(x, y, path(around([-74, 0, 0.4], [-36, -40], [36, -40], [74, 0, 0.4], [36, 38], [-36, 38]), '#2E2A3B', 'opacity=".14" transform="translate(4 6)"') + path(around([-74, 0, 0.4], [-36, -40], [36, -40], [74, 0, 0.4], [36, 38], [-36, 38]), '#FFE08A') + path(around([-60, 0, 0.4], [-28, -27], [28, -27], [60, 0, 0.4], [28, 27], [-28, 27]), '#FFFDF8') + line(around([-60, 0, 0.4], [-28, -27], [28, -27], [60, 0, 0.4], [28, 27], [-28, 27]), '#4B4A5E', 5) + dot(14, 6, 20, '#4B4A5E') + dot(14, 6, 15, '#6BAFD8') + dot(17, 9, 8, '#2E2A3B') + dot(13, 4, 3.5, '#fff') + line('M-46 -30l-12 -12M-18 -38l-5 -15M14 -39l4 -15M44 -31l11 -13', '#4B4A5E', 5) + box(-86, -9, 34, 16, 2, tape[0]) + box(54, -9, 34, 16, 2, tape[0]), scale, -4);

/**
 * The floor starts at 430 here, 50 higher than usual. From the flame on, order carries the scene:
 * the pan hides the tips of the flame, the froth hides the rim, the streams run down over the
 * side, and the eye comes last so that no milk covers it.
 */
const eyeOnTheMilk =
  room(day, 430) + window(700, 20, '#BFE3F2', dot(840, 60, 24, honey[1]) + path('M700 190V140Q760 100 830 136T880 130V190Z', green[1])) +
  // He was told to dust the books.
  box(52, 462, 230, 18, 6, earth[2]) + line('M76 480V560M258 480V560', earth[2], 14) + stack(166, 464) +
  at(404, 566, shadow(0, 2, 90) + dabba({ arms: [[[92, -90], [88, -40]], [[-120, -190], [-124, -250]]], look: [-0.7, 0.2], mouth: 'smile' }), 1.16) +
  at(222, 286, line('M20 -16L76 -46', earth[1], 12) + path('M-64 -14L10 -44L34 0L-34 26Z', '#E0728A') + path('M-64 -14L-34 26L-44 30L-74 -8Z', '#C65B74')) +
  path('M160 300Q150 322 148 346H196Q196 318 184 296Z', '#CDB896', 'opacity=".8"') + path(around([92, 352], [120, 340], [148, 326], [174, 318], [204, 330], [232, 342], [254, 352]), '#CDB896') + path(around([92, 352], [150, 342], [254, 352]), '#B49E7B') +
  puff(66, 366, 0.5, '#DCCDB3', 'opacity=".9"') + puff(282, 362, 0.5, '#DCCDB3', 'opacity=".9"') + each([[110, 310], [232, 306], [84, 330], [262, 328], [134, 296], [60, 420], [292, 430]], ([x, y]) => dot(x, y, 5, '#CDB896')) +
  at(640, 590, shadow(0, 2, 80) + figure(lumi, { head: [6, -262], neck: [2, -208], hip: [-4, -112], look: [0.8, 0.4], tilt: 6, eyes: 'wide', brows: 'worried', mouth: 'gasp', arms: [{ elbow: [78, -214], hand: [48, -286], holds: 'open', turn: -120 }, { elbow: [-76, -214], hand: [-40, -288], holds: 'open', turn: -60 }], legs: [{ knee: [26, -62], foot: [34, -10] }, { knee: [-26, -62], foot: [-36, -10], toes: -1 }] }), 1.2) +
  // The milk.
  box(740, 552, 500, 140, 8, '#4B4A5E') + box(740, 552, 500, 14, 6, '#6A6980') + flame(980, 560) + pan(980, 556, 2.3) +
  puff(930, 350, 1.7, '#FFFDF8') + puff(1050, 346, 1.8, '#FFFDF8') + puff(990, 318, 1.6, '#FFFDF8') + puff(850, 372, 0.9, '#FFFDF8') + puff(1124, 370, 1, '#FFFDF8') + each([[960, 330, 26], [1060, 320, 20], [1010, 292, 16], [900, 350, 14], [1108, 350, 15]], ([x, y, r]) => dot(x, y, r, '#F1E9DA')) +
  path(around([780, 372], [860, 380], [872, 470], [850, 520], [834, 470], [820, 440], [804, 500], [786, 450]), '#FFFDF8') + path(around([1090, 376], [1190, 372], [1182, 460], [1166, 440], [1150, 540], [1126, 552], [1116, 460]), '#FFFDF8') + oval(1142, 562, 56, 11, '#FFFDF8') +
  paperEye(986, 478, 1.2) + line('M900 250q-14 -18 0 -36t0 -36M1000 226q-14 -18 0 -36t0 -36M1096 250q-14 -18 0 -36t0 -36', '#fff', 9, 'opacity=".8"') + gecko(560, 66, 0.9, -150);

/**
 * The board comes after both figures and hides what is behind it; the fingers and tape come after
 * the board and grip it. That is why Lumi's hands hold 'none'. An x above 300 picks the second
 * hand's tone. The fruit is lifted by 54 to touch the top of the board: 364 + 28 - 54 = 338.
 */
const asHighAsMyChin =
  box(0, -90, 1200, 780, 0, day.wall) + dot(600, 300, 420, '#FDEED6') + dot(600, 300, 270, '#FFF6E6') + box(0, 520, 1200, 180, 0, day.tiles[0]) + Array.from({ length: 14 }, (_, i) => [0, 1].map((row) => ((i + row) % 2 ? box(i * 90, 520 + row * 90, 90, 90, 0, day.tiles[1]) : '')).join('')).join('') + box(0, 508, 1200, 14, 0, '#fff', 'opacity=".8"') +
  sunny + sheet(740, 158, 1.25, 3, sixFingers(0, 0, 1)) + box(714, 66, 54, 18, 3, tape[0]) +
  at(286, 786, figure(lumi, { head: [6, -270], neck: [2, -216], hip: [-4, -116], look: [0.8, 0], brows: 'up', mouth: 'grin', arms: [{ elbow: [72, -146], hand: [66, -214], holds: 'none' }, { elbow: [-70, -146], hand: [-62, -214], holds: 'none' }], legs: [{ knee: [18, -56], foot: [20, -8] }, { knee: [-16, -56], foot: [-18, -8] }] }), 2) +
  at(900, 702, dabba({ arms: [[[116, -160], [112, -246]], [[-116, -160], [-112, -246]]], look: [-0.8, -0.2], brows: 'up', mouth: 'smile' }), 1.4) +
  at(110, 338, shelfBoard(960), [1, 1.35]) +
  // Her fingers, and two rolls of tape.
  each([[138], [158], [178], [394], [414], [434]], ([x]) => line(`M${x} 334V356`, x > 300 ? '#9C6238' : skins[3], 17)) + each([[743], [1057]], ([x]) => box(x - 22, 330, 44, 34, 15, tape[0]) + line(`M${x - 8} 334v26M${x + 8} 334v26`, tape[1], 4)) +
  // Nothing rolls away.
  at(0, -54, dot(604, 364, 28, '#F08A4B') + path('M620 341A28 28 0 0 1 606 392Q632 378 620 341Z', '#D9703A') + dot(594, 354, 6, '#fff', 'opacity=".7"') + line('M604 336v-8', green[3], 5) + path('M606 330q16 -12 26 -2q-14 10 -26 2Z', green[2]) + line('M560 300l-10 -14M604 290v-18M648 300l10 -14', '#fff', 7)) +
  gecko(590, 440, 1.1, 24);

/**
 * The same surfaces as `day`, at night. The last scene passes it to `room`.
 */
const dark: Light = { wall: '#3A4076', rim: '#4C528A', tiles: ['#34396B', '#2F3462'], floor: ['#2A2C58', '#242650'], wood: ['#33406F', '#2B3660'] };

/** His hand, and hers that holds it. */
const twoHands = sixFingers(-10, -6, 0.9, -10) + sixFingers(20, 22, 0.8, 12, 5);

/**
 * The moon is a pale disc with one in the colour of the sky laid over it, 14 to the right and 10
 * higher, which leaves a crescent; change the two sky colours together. The glow comes before
 * Dabba and the sheet, so both stand in front of it.
 */
const thankYou =
  room(dark) + window(930, 44, '#232754', dot(1054, 96, 34, '#FFF1C4') + dot(1068, 86, 30, '#232754') + dot(962, 80, 3, '#FFF1C4') + dot(990, 150, 3, '#FFF1C4') + dot(1090, 170, 3, '#FFF1C4') + path('M930 230V190Q1000 160 1110 196V230Z', '#1D2048')) + box(906, 32, 228, 204, 8, '#3A4076', 'opacity=".45"') +
  // What his eyes light up.
  path('M330 352L640 128Q760 90 836 200Q870 330 800 430Q720 490 640 446Z', '#FFD980', 'opacity=".26"') + oval(706, 286, 152, 184, '#FFDF94', 'opacity=".6"') + oval(706, 286, 128, 158, '#FFEDBF', 'opacity=".7"') +
  at(290, 566, oval(0, 4, 130, 17, '#15173A', 'opacity=".45"') + dabba({ arms: [[[116, -190], [104, -276]], [[-116, -190], [-104, -276]]], look: [0.8, -0.1], brows: 'up', mouth: 'smile' }), 1.32) +
  at(60, 182, shelfBoard(460) + book(70, 0, 88, 26, '#6BAFD8') + book(98, 0, 76, 22, '#8D70CB') + book(122, 0, 84, 28, '#E0728A') + jar(330, 0, 0, teal[2], '#E0703F') + jar(384, 0, 0, rose[2], honey[1])) + each([[153], [427]], ([x]) => box(x - 21, 176, 42, 32, 15, tape[0]) + line(`M${x - 8} 180v24M${x + 8} 180v24`, tape[1], 4)) +
  sheet(700, 280, 1.75, -2, twoHands) + box(664, 158, 70, 22, 3, tape[0]) +
  at(968, 572, oval(0, 4, 92, 13, '#15173A', 'opacity=".45"') + figure(sleepyLumi, { head: [-10, -256], neck: [-4, -204], hip: [8, -110], look: [-0.9, 0], tilt: -7, mouth: 'smile', brows: 'up', arms: [{ elbow: [58, -150], hand: [46, -100] }, { elbow: [-76, -160], hand: [-124, -214], holds: 'pinch', flip: true }], legs: [{ knee: [22, -58], foot: [26, -10] }, { knee: [-12, -58], foot: [-14, -10], toes: -1 }] }), 1.26) +
  pencilled(796, 296, -214, 1.05) + gecko(566, 80, 0.85, 28);

/**
 * Nine columns and six rows of 140 make 1260 by 840, enough for the 1200 by 800 page. The figures
 * stand at 900 and 880, below its lower edge, so the page cuts them off.
 */
const cover =
  box(0, 0, 1200, 800, 0, day.tiles[0]) + Array.from({ length: 9 }, (_, i) => [0, 1, 2, 3, 4, 5].map((row) => ((i + row) % 2 ? box(i * 140, row * 140, 140, 140, 0, day.tiles[1]) : '')).join('')).join('') + dot(640, 470, 420, '#FBE5C6', 'opacity=".55"') + dot(640, 470, 310, '#FDF1DC', 'opacity=".8"') +
  at(276, 900, figure(lumi, { head: [10, -256], neck: [4, -202], hip: [-4, -100], look: [0.9, -0.4], tilt: 7, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [{ elbow: [70, -138], hand: [98, -108], holds: 'grip' }, { elbow: [-74, -190], hand: [-62, -262], holds: 'open', flip: true }], legs: [{ knee: [18, -50], foot: [20, 0] }, { knee: [-16, -50], foot: [-18, 0] }] }), 2.1) +
  at(700, 880, dabba({ arms: [[[124, -150], [126, -214]], [[-116, -116], [-98, -84]]], look: [-0.2, -0.5], brows: 'up', mouth: 'smile' }), 2.3) + sheet(990, 250, 2.1, 8, sixFingers(0, 0, 1)) + box(962, 352, 54, 62, 24, tape[1]) + box(964, 352, 48, 56, 22, tape[0]) + line('M976 360v40M996 360v40', tape[1], 6);

/**
 * The scenes are finished text by the time this is read. They are built while the module loads, so
 * a helper declared with const has to stand above the first scene that calls it, and the clip
 * numbers from `lit` follow that same order.
 */
export const robot: StoryArt = { scenes: [giveMeAHand, eyeOnTheMilk, asHighAsMyChin, thankYou], cover };
