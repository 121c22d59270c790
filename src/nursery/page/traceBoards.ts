/** The boards to trace on, 320 × 280 each: the lines, and the little world that they belong to. */
import type { TraceShape } from '../../content/nursery/activity';
import { nurseryArtAt } from '../../pictures/nurseryArt';
import { leaf } from './garden';
import { friendlyFace } from './stage';

/**
 * Lines, art and rider share the board's units. The lines are bare path data, while the art and
 * the rider are SVG markup.
 */
export interface TraceBoard {
  /**
   * The order matters where the art compares a line's index with `done`, as the rain board does.
   */
  strokes: readonly string[];
  /** The colour of the wide path. */
  track: string;
  /** What stands around the lines, of which `done` are finished. */
  art: (done: number) => string;
  /** Who goes along the only line with the finger, drawn standing on (0, 0). */
  rider?: string;
}

/**
 * Reaches 900 units past every side of the board: 320 + 900 = 1220 and 280 + 900 = 1180. This
 * leaves no bare edge when the screen's shape shows more than the box.
 */
const everywhere = (colour: string) => `<path fill="${colour}" d="M-900-900H1220V1180H-900Z"/>`;
/**
 * Drawn around its own origin, then scaled, then moved, so `size` doesn't shift the cloud's place.
 * At size 1.15 the corner (28, 16) lands 32.2 right of `x` and 18.4 below `y`.
 */
const cloud = (x: number, y: number, colour: string, size = 1) =>
  `<path fill="${colour}" transform="translate(${x} ${y}) scale(${size})" d="M-26 16C-44 14-44-8-27-10C-24-28 2-32 12-18C28-26 42-12 36 0C48 8 40 18 28 16Z"/>`;
/**
 * `y` is the far ridge's height at its outer ends; the near one starts 34 lower and is painted
 * over it. With 232 they start at 232 and 266. Both are filled down to 1180, so they cover the
 * ground below the box as well.
 */
const hills = (far: string, near: string, y: number) =>
  `<path fill="${far}" d="M-900 ${y}C-300 ${y - 60} 20 ${y + 8} 110 ${y - 14}S280 ${y - 30} 1220 ${y}V1180H-900Z"/><path fill="${near}" d="M-900 ${y + 34}C-300 ${y + 10} 60 ${y + 40} 160 ${y + 22}S300 ${y + 20} 1220 ${y + 30}V1180H-900Z"/>`;
const sun = (x: number, y: number, size = 24) => `<circle cx="${x}" cy="${y}" r="${size}" fill="#FFDD7A"/>`;
/**
 * Five petals stand 72 degrees apart. The place and size sit on the inner group, because a CSS
 * transform on the same element would override them; the origin on the outer group makes such a
 * transform work from the flower's middle.
 */
const blossom = (x: number, y: number, colour: string, size = 1) =>
  `<g class="blooms" style="transform-origin:${x}px ${y}px"><g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288].map((turn) => `<circle cy="-10" r="8.5" fill="${colour}" transform="rotate(${turn})"/>`).join('')}<circle r="7" fill="#FFD25E"/></g></g>`;

/**
 * One line of 120 short, straight steps that winds inwards from the rim to near the middle; 121
 * points are needed to close off 120 steps.
 */
const spiral = Array.from({ length: 121 }, (_, step) => {
  // Two full turns and an eighth. As y grows downwards in SVG, the growing angle runs clockwise on
  // the screen.
  const turned = (step / 120) * (4 * Math.PI + Math.PI / 4);
  // The distance from (160, 150) shrinks evenly from 100 to 7. The first point is therefore (260,
  // 150) and the last about (164.9, 154.9).
  const away = 100 - (93 * step) / 120;
  // Only the first point moves the pen; each later one draws to its place.
  return `${step ? 'L' : 'M'}${(160 + away * Math.cos(turned)).toFixed(1)} ${(150 + away * Math.sin(turned)).toFixed(1)}`;
}).join('');

/**
 * The shift of 7 lets the wheels reach 9.5 below the origin (-5 + 7.5 + 7), so the car sits a
 * little lower than the line it follows.
 */
const car =
  '<g transform="translate(0 7)"><path fill="#C94F45" d="M-30-14C-30-24-24-26-16-27L-8-40Q-6-43-2-43H10Q14-43 16-40L23-27C31-26 34-22 34-14V-8Q34-5 30-5H-26Q-30-5-30-8Z"/><path fill="#DDF0FA" d="M-9-28L-3-38H2V-28ZM6-28V-38H11L17-28Z"/><path fill="#FFE08A" d="M28-20h6v6h-6z"/><g fill="#4A4560"><circle cx="-15" cy="-5" r="7.5"/><circle cx="18" cy="-5" r="7.5"/></g><g fill="#D9D5E6"><circle cx="-15" cy="-5" r="3"/><circle cx="18" cy="-5" r="3"/></g></g>';
/**
 * The keel is at y 0, so scaling leaves it on the line. The shift to the right puts the mast at x
 * 7.
 */
const boat =
  '<g transform="translate(7 0) scale(.78)"><path fill="#A97C52" d="M-2-16V-62H2V-16Z"/><path fill="#FFFDF8" d="M4-60C22-48 28-34 28-22H4Z"/><path fill="#F4B93F" d="M-4-54C-16-44-20-32-20-22H-4Z"/><path fill="#E2657A" d="M-32-18H34C30-4 22 0 12 0H-14C-24 0-30-6-32-18Z"/></g>';
/**
 * The legs end at y 0, so this rider needs no shift to stand on its line.
 */
const ant =
  '<g fill="none" stroke="#6B3B34" stroke-width="3"><path d="M-12-8l-5 8M-2-8v8M8-8l5 8M20-20l6-9M16-20l2-10"/><g fill="#9A5348" stroke="none"><ellipse cx="-15" cy="-13" rx="11" ry="8.5"/><circle cx="0" cy="-12" r="6"/><circle cx="14" cy="-15" r="9"/></g><circle cx="17" cy="-17" r="1.6" fill="#fff" stroke="none"/></g>';
/**
 * The yellow balls touch y 0 and the orange ones stop 2 above it, which gives the back its ripple.
 * The shift of -5 makes up for the head, which reaches further out than the tail.
 */
const caterpillar =
  '<g transform="translate(-5 0)"><g fill="#F4B93F"><circle cx="-22" cy="-8" r="8"/><circle cx="0" cy="-8" r="8"/></g><g fill="#E98F55"><circle cx="-11" cy="-10" r="8"/><circle cx="11" cy="-10" r="8"/></g><path fill="none" stroke="#6B3B34" stroke-width="2.5" d="M20-26l-3-9M26-26l5-8"/><circle cx="23" cy="-17" r="11" fill="#F4B93F"/><circle cx="20" cy="-18" r="1.8" fill="#4A2B2B"/><circle cx="28" cy="-18" r="1.8" fill="#4A2B2B"/><path fill="none" stroke="#4A2B2B" stroke-width="1.8" d="M21-13q3 3 6 0"/></g>';
/**
 * Unlike the riders that stand on the line, the kite lies over it: the shift of 18 puts its tip at
 * -40 and its foot at 14.
 */
const kite =
  '<g transform="translate(0 18)"><path fill="#E2657A" d="M0-58L22-32L0-4L-22-32Z"/><path fill="#F4B93F" d="M0-58L22-32H0ZM0-4L-22-32H0Z"/><path stroke="#FFFDF8" stroke-width="2" d="M0-58V-4M-22-32H22"/></g>';
/**
 * Centres the picture on x 0 and lets 6 hundredths of it hang below the line. At size 50 it starts
 * at (-25, -47) and ends 3 below.
 */
const standing = (key: string, size = 50) => nurseryArtAt(key, -size / 2, -size * 0.94, size);

/**
 * The record asks for a board for every `TraceShape`, so a new shape doesn't compile without one.
 * Many pictures repeat numbers from their lines, so a line and its art have to be changed
 * together.
 */
export const traceBoards: Readonly<Record<TraceShape, TraceBoard>> = {
  rain: {
    strokes: ['M65 45V235', 'M160 45V235', 'M255 45V235'],
    track: '#A9D3EA',
    // The three x values are those of the lines, in the same order. With `done` at 1 the first
    // cloud is white and awake over an open flower, while the other two stay grey and asleep over
    // buds. The stems stand 24 to the right, beside the lines.
    art: (done) =>
      `${everywhere('#DCEBF3')}${hills('#BFDDA6', '#A5D184', 232)}${[65, 160, 255]
        .map((x, line) => `${cloud(x - 2, 26, line < done ? '#FFFFFF' : '#B9CBDA', 1.15)}${friendlyFace(x, 24, 0.8, line < done ? 'happy' : 'asleep')}<path stroke="#6BA750" stroke-width="5" d="M${x + 24} 270V${line < done ? 244 : 256}"/>${line < done ? blossom(x + 24, 240, ['#EE7D8E', '#F59B32', '#A283D2'][line]!) : `<ellipse cx="${x + 24}" cy="254" rx="5" ry="8" fill="#8FC56B"/>`}`)
        .join('')}`,
  },
  hill: {
    strokes: ['M35 225C62 120 108 84 142 142C166 184 188 216 214 178C242 136 256 84 285 55'],
    track: '#F3DDB3',
    rider: standing('rabbit'),
    // The first green shape contains the line's own curve, so the rider runs along the ridge;
    // change both or they part. The flag turns about (306, 14), where it meets its pole.
    art: (done) =>
      `${everywhere('#C5E7F6')}${sun(66, 44)}${cloud(190, 46, '#fff', 0.9)}<path fill="#BFE0A2" d="M-900 240C-200 190 0 236 35 225C62 120 108 84 142 142C166 184 188 216 214 178C242 136 256 84 285 55C300 42 420 0 1220 60V1180H-900Z"/><path fill="#A5D184" d="M-900 262C-200 246 60 270 160 256S320 240 1220 250V1180H-900Z"/><g fill="#7DB56B"><circle cx="100" cy="186" r="11"/><circle cx="116" cy="194" r="8"/><circle cx="266" cy="164" r="12"/></g><path stroke="#8A5A3C" stroke-width="4" d="M306 52V4"/><path class="${done ? 'flutters' : ''}" style="transform-origin:306px 14px" fill="#E2657A" d="M306 4L276 14L306 24Z"/>`,
  },
  circle: {
    strokes: ['M160 40A100 100 0 0 1 160 240A100 100 0 0 1 160 40'],
    track: '#FFF1D2',
    // The traced circle has radius 100 and runs just inside the edge of the disc of radius 102.
    // Its line is made of two half arcs because an SVG arc that ends where it starts draws
    // nothing. Finishing it darkens the spots and wakes and enlarges the face.
    art: (done) =>
      `${everywhere('#F8D9C0')}<g fill="#fff" opacity=".3">${[-60, 0, 60, 120, 180, 240, 300, 360].map((x) => `<path d="M${x} -900h4V1180h-4z"/>`).join('')}</g><path fill="#4A4560" d="M262 196L366 286Q376 296 366 306T346 306L248 214Z"/><circle cx="160" cy="146" r="130" fill="#2E2A3B" opacity=".12"/><circle cx="160" cy="140" r="130" fill="#5B566F"/><circle cx="160" cy="140" r="118" fill="#4A4560"/><circle cx="160" cy="140" r="102" fill="#EFCB94"/><circle cx="160" cy="140" r="84" fill="#F7DCAC"/><g fill="#D6A063" opacity="${done ? 0.8 : 0.35}"><circle cx="118" cy="112" r="8"/><circle cx="206" cy="104" r="6"/><circle cx="208" cy="178" r="9"/><circle cx="126" cy="186" r="6"/><circle cx="160" cy="84" r="5"/></g>${friendlyFace(160, 142, done ? 2 : 1.5, done ? 'happy' : 'asleep')}`,
  },
  road: {
    strokes: ['M35 140H285'],
    track: '#C9C6D6',
    rider: car,
    // Takes no `done`, as nothing here changes at the end. The road spans 112 to 170, so the line
    // at 140 runs close to its middle, and it ends below the house.
    art: () =>
      `${everywhere('#C5E7F6')}${sun(40, -20)}${cloud(240, -10, '#fff')}${hills('#BFE0A2', '#A5D184', 86)}<path fill="#77738C" d="M-900 112H1220V170H-900Z"/><path fill="#F6E3C3" d="M-900 106H1220V113H-900ZM-900 169H1220V176H-900Z"/><g transform="translate(282 60)"><path fill="#FFF6E6" d="M-20 0h44v44h-44z"/><path fill="#E0705A" d="M-28 2L2-24L32 2Z"/><path fill="#8D70CB" d="M-6 18h16v26h-16z"/></g><g><path fill="#9A7250" d="M30 74h7v32h-7z"/><circle cx="33" cy="58" r="21" fill="#7DB56B"/><circle cx="27" cy="51" r="13" fill="#9CCB7C"/></g>${blossom(70, 216, '#EE7D8E', 0.8)}${blossom(196, 236, '#fff', 0.8)}${blossom(262, 210, '#F59B32', 0.8)}`,
  },
  wave: {
    strokes: ['M30 140Q65 62 100 140T170 140T240 140H285'],
    track: '#D4ECF6',
    rider: boat,
    // The water's upper edge repeats the line's waves, so the boat floats on it. Each T mirrors
    // the control point before it: (65, 62) gives (135, 218), then (205, 62), which makes crest,
    // trough, crest.
    art: () =>
      `${everywhere('#FCEBCB')}${sun(254, 4, 30)}${cloud(70, 6, '#fff')}<path fill="#8CCBE6" d="M-900 140H30Q65 62 100 140T170 140T240 140H1220V1180H-900Z"/><path fill="#6DB4D8" d="M-900 196Q-40 176 0 196T80 196T160 196T240 196T320 196T1220 196V1180H-900Z"/><g transform="translate(96 240)"><path fill="#F59B46" d="M-20 0C-8-14 12-14 22 0C12 14-8 14-20 0ZM-18 0L-34-11V11Z"/><circle cx="12" cy="-3" r="2.2" fill="#4A2B2B"/></g><g transform="translate(236 252) scale(-.8 .8)"><path fill="#E2657A" d="M-20 0C-8-14 12-14 22 0C12 14-8 14-20 0ZM-18 0L-34-11V11Z"/><circle cx="12" cy="-3" r="2.2" fill="#4A2B2B"/></g>`,
  },
  zigzag: {
    strokes: ['M30 215L95 65L160 215L225 65L290 215'],
    track: '#8B86BD',
    // Finishing the line lightens the whole sky and sets the face singing. The roof's tip is at
    // 256 - 38 = 218, just under the line's middle turn at (160, 215).
    art: (done) =>
      `${everywhere(done ? '#7A76B4' : '#4F4C85')}${cloud(70, 14, '#8C92C4', 1.7)}${cloud(180, 4, '#A3A8D4', 1.9)}${cloud(280, 18, '#8C92C4', 1.5)}${friendlyFace(182, 0, 1.1, done ? 'singing' : 'happy')}<path fill="#3B3A6B" d="M-900 262C-200 240 60 266 160 254S320 250 1220 258V1180H-900Z"/><g transform="translate(160 256)"><path fill="#E9C59B" d="M-18-18h36v26h-36z"/><path fill="#C75670" d="M-26-16L0-38L26-16Z"/><path fill="#FFE08A" d="M-7-10h14v12h-14z"/></g>`,
  },
  loop: {
    strokes: ['M45 200C118 214 218 188 220 116C221 62 130 56 126 112C122 172 214 152 260 70'],
    track: '#F4FAFD',
    rider: kite,
    // The figure fills 8 to 66 across and starts at y 212, so the line, which begins at (45, 200),
    // rises from just above it.
    art: () => `${everywhere('#A9D9F0')}${sun(40, 36)}${cloud(74, 96, '#fff', 0.8)}${cloud(284, 150, '#fff', 0.9)}${hills('#C4E3A8', '#A5D184', 234)}${nurseryArtAt('brother', 8, 212, 58)}`,
  },
  spiral: {
    strokes: [spiral],
    track: '#F9DFB8',
    // The shell is painted last, over the body. Its inner disc reaches x 270 and the spiral starts
    // at 260, so the whole line lies on the shell.
    art: (done) =>
      `${everywhere('#D5EFE3')}${hills('#BFE0A2', '#A5D184', 222)}<path fill="#F2B48E" d="M28 262C48 236 98 250 188 250H252C268 250 264 196 268 168C270 138 314 138 316 168C318 214 314 268 272 270H48C32 272 22 270 28 262Z"/><path fill="none" stroke="#F2B48E" stroke-width="6" d="M286 150L280 120M302 150L312 122"/><circle cx="279" cy="117" r="6" fill="#E98F68"/><circle cx="313" cy="119" r="6" fill="#E98F68"/>${friendlyFace(296, 174, 0.72, done ? 'happy' : 'asleep')}<circle cx="154" cy="150" r="122" fill="#C98256"/><circle cx="155" cy="150" r="115" fill="#DD9E6E"/>`,
  },
  bridge: {
    strokes: ['M45 90H275', 'M65 90V230', 'M255 90V230'],
    track: '#F0DCC4',
    // Compares with 3 because this board has three lines: a plain test of `done`, as on the boards
    // with one line, would send the rabbit across after the first.
    art: (done) =>
      `${everywhere('#C5E7F6')}${sun(254, 20)}${cloud(110, 16, '#fff', 0.9)}<path fill="#BFE0A2" d="M-900 130C-200 90 60 128 160 116S320 106 1220 128V1180H-900Z"/><path fill="#8CCBE6" d="M-900 168H1220V1180H-900Z"/><path fill="none" stroke="#BFE4F4" stroke-width="5" d="M112 196q12-9 24 0t24 0M150 238q12-9 24 0t24 0M96 266q12-9 24 0"/><path fill="#A5D184" d="M-900 84H34Q46 84 44 96L28 1180H-900ZM1220 84H286Q274 84 276 96L292 1180H1220Z"/><path fill="#8CBF70" d="M-900 84H34Q46 84 44 96H-900ZM1220 84H286Q274 84 276 96H1220Z"/><g class="${done === 3 ? 'crosses' : ''}">${nurseryArtAt('rabbit', -7, 34, 52)}</g>${nurseryArtAt('carrot', 277, 44, 40)}`,
  },
  vine: {
    strokes: ['M34 218C52 150 96 150 104 186S150 214 160 156S196 92 216 122S262 128 282 55'],
    track: '#CBE8B4',
    rider: standing('butterfly', 44),
    // Fifteen upright bars run from -280 to -280 + 14 × 60 = 560. Two of the three flowers open on
    // joints of the line, (104, 186) and (160, 156), and the big one near its end, so they must
    // move with it.
    art: (done) =>
      `${everywhere('#FBEBD2')}<g fill="none" stroke="#E6C79C" stroke-width="7">${Array.from({ length: 15 }, (_, bar) => -280 + bar * 60).map((x) => `<path d="M${x} -300V262"/>`).join('')}${[-120, -60, 0, 60, 120, 180, 240].map((y) => `<path d="M-900 ${y}H1220"/>`).join('')}</g><path fill="#A5D184" d="M-900 262H1220V1180H-900Z"/>${leaf('translate(78 156) rotate(-30) scale(.6)')}${leaf('translate(134 204) rotate(60) scale(.6)')}${leaf('translate(176 112) scale(-.6 .6)')}${leaf('translate(238 130) rotate(70) scale(.6)')}${leaf('translate(272 92) scale(-.6 .6)')}<path fill="#DD7F55" d="M4 226H66L58 268H12Z"/><path fill="#EE9A6C" d="M0 216H70V232H0Z"/>${done ? `${blossom(282, 50, '#A283D2', 1.6)}${blossom(104, 186, '#EE7D8E')}${blossom(160, 156, '#F59B32')}` : ''}`,
  },
  leafedge: {
    strokes: ['M53 203C40 110 140 48 260 62C266 176 160 240 53 203'],
    track: '#D8EFC0',
    rider: caterpillar,
    // The leaf is the line's own outline, filled, and the stalk meets it at (53, 203), where the
    // line both starts and ends. The darker half reuses the second curve, so a change to the line
    // belongs in all three shapes.
    art: (done) =>
      `${everywhere('#FDF1D6')}${sun(286, 10, 28)}<path fill="none" stroke="#5B9A4B" stroke-width="13" d="M53 203C36 220 16 236-12 246L-900 400"/><path fill="#8FC56B" d="M53 203C40 110 140 48 260 62C266 176 160 240 53 203Z"/><path fill="#6BA750" d="M53 203C120 150 190 104 260 62C266 176 160 240 53 203Z"/><path fill="none" stroke="#CDE7B0" stroke-width="5" d="M53 203C120 150 180 110 236 78M104 164L108 116M146 134L152 92M124 152L172 160M166 122L212 122"/>${done ? friendlyFace(150, 146, 1.5) : ''}`,
  },
  blanket: {
    strokes: ['M73 65H245Q262 65 262 82V198Q262 215 245 215H73Q56 215 56 198V82Q56 65 73 65'],
    track: '#FFF6E6',
    rider: ant,
    // The line runs about 20 inside the blanket's edge: 56 against 36 on the left, 262 against 284
    // on the right. The stripes and the food stay within it, clear of the path.
    art: () =>
      `${everywhere('#A9D489')}<g fill="none" stroke="#86BC69" stroke-width="4"><path d="M20 40q0-8-5-12M25 40q0-11 4-15M296 250q0-8-5-12M301 250q0-11 4-15M18 262q0-8-5-12M23 262q0-11 4-15M292 30q0-8-5-12M297 30q0-11 4-15"/></g><rect x="38" y="50" width="246" height="188" rx="26" fill="#2E2A3B" opacity=".12"/><rect x="36" y="44" width="248" height="190" rx="26" fill="#E2657A"/><g fill="#F2A7B5">${[0, 1, 2, 3].map((column) => `<path d="M${78 + column * 48} 80h24v120h-24z"/>`).join('')}${[0, 1, 2].map((row) => `<path d="M70 ${88 + row * 42}h178v20h-178z" opacity=".7"/>`).join('')}</g>${nurseryArtAt('basket', 112, 82, 78)}${nurseryArtAt('banana', 78, 96, 48)}${nurseryArtAt('orange', 84, 140, 42)}${nurseryArtAt('apple', 192, 92, 44)}${nurseryArtAt('tomato', 188, 140, 42)}`,
  },
  handle: {
    strokes: ['M62 210C62 6 258 6 258 210'],
    track: '#F3DDC0',
    rider: standing('bird', 46),
    // The order of painting puts the fruit in the basket: the front covers their lower parts, and
    // the rim comes last. The rim spans 190 to 214, so both ends of the line, at y 210, lie on it.
    art: () =>
      `${everywhere('#DDF0FA')}${cloud(40, 20, '#fff', 0.9)}${cloud(290, 70, '#fff', 0.8)}<path fill="#A9D489" d="M-900 236C-200 220 60 240 160 232S320 226 1220 236V1180H-900Z"/>${nurseryArtAt('orange', 84, 132, 76)}${nurseryArtAt('tomato', 158, 128, 78)}${nurseryArtAt('apple', 122, 116, 76)}<path fill="#CF9961" d="M44 196H276L256 286Q252 300 238 300H82Q68 300 64 286Z"/><path fill="#B27D49" d="M276 196L256 286Q252 300 238 300H196Q226 270 232 196Z"/><g fill="none" stroke="#96683D" stroke-width="4" opacity=".7"><path d="M52 232H268M60 264H260M100 206L108 298M160 206V298M220 206L212 298"/></g><rect x="34" y="190" width="252" height="24" rx="12" fill="#E7B57D"/>`,
  },
};
