/** A day with city bus number 42, and an umbrella that rides along all day. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { aarav, arm, child, hanging, zoya } from '../cast';
import { glad, moment } from '../places';
import { barChart, didi, street, written } from '../street';
import { thing } from '../thing';

/**
 * Draws eight scenes about a bus and an umbrella, as SVG strings joined in painting order and
 * wrapped by moment. The bus is the shared piece: the street scene uses it large, the ramp and the
 * lanes use it small. When it drives left its body is mirrored by a negative width factor, which
 * also swaps one window for the door, while the number 42 is written outside the mirrored part so
 * that it stays readable. Helpers take a position and mostly draw around it, so scenes only choose
 * places, sizes and turns.
 */
const { honey, rose, cream, earth, sky, night, teal, violet } = inks;
const ink = '#2E2A3B';

/**
 * The hub and the glint are fractions of r, so the wheel keeps its look at other radii.
 */
const wheel = (x: number, y: number, r: number) => dot(x, y, r, '#3A394B') + dot(x, y, r * 0.5, '#AEB4C6') + dot(x - 1, y - 1, r * 0.2, '#F4F6FA');
/**
 * Left is measured in the bus's own coordinates, where 0 is its middle and negative y is up. The
 * streak of light ends at left + 32 whatever the width, so a pane must be wider than that to hold
 * it.
 */
const pane = (left: number, wide = 36) => box(left, -112, wide, 42, 6, sky[1]) + path(`M${left + 4} -74L${left + 24} -108H${left + 32}L${left + 12} -74Z`, '#FFFFFF', 'opacity=".4"');
/** The door is on the left, where people get on: only a bus that drives to the left shows it. */
const bus = (x: number, foot: number, size = 1, way: 1 | -1 = 1) =>
  at(x, foot, path('M-120 -112Q-120 -126 -106 -126H96Q118 -126 120 -96L124 -16H-120Z', rose[3]) + path('M-120 -112Q-120 -126 -106 -126H94Q112 -126 114 -96L116 -26H-120Z', rose[2]) + box(-120, -56, 240, 10, 0, cream[0]) +
    pane(-108) + pane(-66) + pane(-24) + (way < 0 ? box(22, -114, 36, 94, 4, earth[3]) : pane(20)) + pane(66, 44) + box(62, -142, 56, 24, 6, ink) + dot(116, -34, 6, honey[0]) + wheel(-74, -14, 18) + wheel(84, -14, 18), [way * size, size]) +
  written(x + way * 90 * size, foot - 123 * size, '42', 20 * size, honey[1]);

/**
 * The coil is an unfilled circle whose ring comes from the extra stroke attributes; the horn and
 * its mouth are painted over the top of it.
 */
const tuba = (x: number, y: number) => at(x, y, dot(0, 10, 20, 'none', `stroke="${honey[2]}" stroke-width="9"`) + path('M-8 -12L-26 -50H26L8 -12Z', honey[1]) + oval(0, -50, 27, 8, honey[2]) + oval(0, -50, 20, 5, honey[3]));

/**
 * Stop is the x of the bus's middle, not its nose. At size 0.26 the nose reaches about 32 further,
 * so the largest stop used, 308, ends near 340, inside the lane's right edge at 346. The five
 * marks fall at 116, 162, 208, 254 and 300.
 */
const lane = (y: number, name: string, stop: number) => box(70, y, 276, 46, 7, cream[0]) + line(`M70 ${y}v46`, rose[2], 5) + written(34, y + 32, name, 28) + each([[1], [2], [3], [4], [5]], ([mark]) => line(`M${70 + Number(mark) * 46} ${y + 36}v8`, '#AEB4C6', 2.4)) + toy(stop, y + 34, 0.26);
/**
 * The lane function above reads this name before its line is reached. That works because lane runs
 * only when the export below is built; calling lane any earlier would throw.
 */
const toy = bus;

/**
 * With null all three lights burn, which is how the 'lights' scene shows the whole lamp; with a
 * colour the other two turn dull. The post is painted first, so the case hides its upper end.
 */
const lamp = (x: number, y: number, on: 'red' | 'yellow' | 'green' | null) =>
  at(x, y, line('M0 70V122', '#6F7985', 8) + box(-24, -64, 48, 136, 14, ink) + dot(0, -40, 17, on === 'red' || !on ? '#E0443E' : '#5A4A4E') + dot(0, 4, 17, on === 'yellow' || !on ? '#FBC95A' : '#5A5448') + dot(0, 48, 17, on === 'green' || !on ? '#58A84F' : '#48584A') + [-40, 4, 48].map((lit) => oval(-6, lit - 7, 5, 3.400, '#FFFFFF', 'opacity=".5"')).join(''));
/**
 * A bar for one minute, drawn to scale so that lengths can be read off the ticks.
 */
const seconds = (x: number, y: number, wide: number) => {
  const unit = wide / 60;
  // Takes a start and a length in seconds, not a start and an end.
  const part = (from: number, length: number, colour: string) => box(x + from * unit, y, length * unit, 42, 3, colour);
  // The parts must join up and fill 60: 30 green, 5 yellow from 30, 25 red from 35. At a width of
  // 230 one second is about 3.83, so green is 115 wide and the tick for 30 sits exactly where
  // yellow begins.
  return part(0, 30, '#58A84F') + part(30, 5, '#FBC95A') + part(35, 25, '#E0443E') + [0, 10, 20, 30, 40, 50, 60].map((second) => line(`M${x + second * unit} ${y + 46}v7`, ink, 2.4) + written(x + second * unit, y + 72, String(second), 16)).join('');
};

/**
 * The origin lies inside the folded cloth, with the tip at -76 and the handle reaching to 80, so a
 * turn swings both ends.
 */
const umbrella = (x: number, y: number, turn: number, size = 1) =>
  at(x, y, line('M0 -62V-76', earth[3], 5) + path('M0 -64Q15 -30 11 42H-11Q-15 -30 0 -64Z', rose[2]) + path('M0 -64Q15 -30 11 42H3Q8 -24 0 -64Z', rose[3]) + box(-12, 2, 24, 8, 3, honey[1]) + line('M0 42V66Q0 80 12 80Q22 80 22 68', earth[3], 6) + dot(-4, -18, 2.6, ink) + dot(6, -18, 2.6, ink) + line('M-4 -9q5 5 9 0', ink, 2.2), size, turn);
/**
 * Here x is the middle of the seat while the heights are fixed; the cushion comes last and covers
 * the foot of the backrest.
 */
const seat = (x: number) => box(x - 44, 50, 88, 92, 14, teal[3]) + box(x - 44, 50, 76, 82, 14, teal[2]) + box(x - 48, 128, 96, 28, 10, teal[3]) + box(x - 48, 128, 96, 14, 8, teal[1]);

/**
 * Several numbers depend on one another. In 'band-gets-on' the mirrored door has its middle at 240
 * - 40 × 0.96, about 202, which is where didi stands. In 'ramp' the plank drops 46 over 168, close
 * to 15 degrees, so the bus is drawn at 0, 0 and turned by 15 around its own foot. In 'seat-nine'
 * the plates are centred on 70, 180 and 290, the same values given to seat.
 */
export default {
  'band-gets-on': moment(
    street() + cloud(40, 22, 0.34) + bus(240, 168, 0.96, -1) + child(didi, 202, 160, -1, { ...glad, arms: [arm([60, -176], [84, -226], 'open'), hanging] }, 0.3) +
      child({ ...aarav, skin: skins[3] }, 34, 186, 1, { mouth: 'oh', arms: [arm([50, -160], [66, -186], 'grip'), hanging] }, 0.4) + tuba(68, 106) + child({ ...zoya, skin: skins[1] }, 102, 190, 1, { ...glad, arms: [arm([50, -150], [72, -140], 'grip'), hanging] }, 0.36) + at(134, 142, path('M-17 -13H17V15H-17Z', rose[1]) + line('M-17 -13L-6 15L6 -13L17 15', cream[0], 3) + oval(0, -13, 18, 6, cream[0])),
  ),
  riders: moment(barChart([['7 am', 20], ['8 am', 55], ['9 am', 35], ['10 am', 15]], { title: 'People on bus 42', step: 10, most: 60, colour: sky[2] })),
  ramp: moment(box(0, 0, 360, 190, 0, honey[0]) + box(0, 146, 360, 44, 0, earth[1]) + box(20, 116, 74, 15, 3, violet[2]) + box(16, 131, 80, 15, 3, rose[2]) + box(24, 101, 66, 15, 3, teal[2]) + line('M28 96L196 142', earth[3], 9) + at(82, 106, bus(0, 0, 0.3), 1, 15) + path('M200 146V138Q280 130 352 138V146Z', sky[1]) + line('M210 141H344', sky[2], 4, 'stroke-dasharray="2 8"') + line('M118 72q22 2 40 16M150 94l9 -5l-2 -10', '#FFFFFF', 4)),
  lanes: moment(box(0, 0, 360, 190, 0, honey[0]) + lane(14, 'A', 308) + lane(72, 'B', 216) + lane(130, 'C', 122)),
  lights: moment(street(night[0]) + lamp(40, 74, null) + box(82, 30, 268, 108, 10, cream[0]) + seconds(100, 50, 230)),
  'seat-nine': moment(box(0, 0, 360, 190, 0, '#E8DCCB') + box(0, 0, 360, 34, 0, sky[1]) + box(0, 30, 360, 7, 0, '#8D94A8') + box(0, 162, 360, 30, 0, '#9A8F86') + seat(70) + seat(180) + seat(290) + ['8', '9', '10'].map((number, i) => box(52 + i * 110, 10, 36, 24, 5, cream[0]) + written(70 + i * 110, 29, number, 18)).join('') + umbrella(184, 102, 14, 0.8)),
  ticket: moment(box(0, 0, 360, 190, 0, teal[0]) + at(180, 95, box(-146, -70, 298, 148, 10, ink, 'opacity=".14"') + box(-150, -76, 300, 148, 10, honey[0]) + box(-150, -76, 300, 34, 10, rose[2]) + written(-136, -52, 'BUS 42', 22, '#FFFDF8', 'start') + written(136, -52, '2 children', 20, '#FFFDF8', 'end') + written(0, -8, 'Station – Zoo – Station', 24) + written(0, 26, 'today until 6 o’clock', 22) + line('M-136 42H136', earth[2], 3, 'stroke-dasharray="2 9"') + written(0, 64, '₹30', 20), 1, -2)),
  truck: moment(
    street('#FFE9D6') + path('M60 20H300V142H60Z', honey[2]) + path('M60 20H292V134H60Z', honey[1]) + box(60, 20, 240, 14, 0, teal[2]) + box(76, 44, 208, 60, 8, rose[3]) + written(180, 84, 'फिर मिलेंगे!', 32, '#FFFDF8') + thing('lotus', 94, 120, 26) + thing('lotus', 266, 120, 26) + thing('🦚', 180, 118, 30) +
      box(52, 136, 256, 16, 4, teal[3]) + dot(74, 144, 6, '#E0443E') + dot(286, 144, 6, '#E0443E') + box(84, 152, 36, 28, 7, ink) + box(240, 152, 36, 28, 7, ink) + line('M140 152v12M180 152v16M220 152v12', rose[2], 5),
  ),
};
