/*
 * Draws the laundry as SVG strings. The washer is the one piece that shows its real contents: it
 * asks the home what lies in it and turns each item into a small shape behind the glass. The
 * washer and its button both read the same washing flag, so they change together. The other stores
 * come from storeLook, and the detergent tray adds its powder and bubbles on top of one.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { contentsOf, type Item } from '../../home';
import { wornColours } from '../../people';
import type { StationLook } from '../look';
import { fills } from '../patterns';
import { finishes, lightSwitch, storeLook } from './furniture';
import { steel } from './kitchen';

const { sky, cream, teal, rose, honey, violet, earth, leaf } = inks;

/**
 * Drawn around (0, 0), so that the washer can place and turn it.
 */
const shirt = (tone: string) => path('M-7 -12Q0 -7 7 -12L18 -4L13 5L9 3V14H-9V3L-13 5L-18 -4Z', tone);
/** What goes round behind the porthole, small but to be recognised. */
const inTheDrum = ({ kind }: Item) => {
  // Shirts and pyjamas share one outline and differ in colour, taken from what people wear. A sock
  // has its own shape, and any other kind falls through to the striped bundle at the end.
  if (kind === 'shirt' || kind === 'pyjamas') return shirt(wornColours[kind]);
  if (kind === 'sock') return path('M-7 -13H4V2L12 9Q11 15 4 14L-7 7Z', teal[2]);
  return box(-13, -8, 26, 17, 4, honey[1]) + box(-13, 1, 26, 4, 0, rose[2]);
};
/**
 * Four spots inside the glass, whose middle is (88, 118); more items share them in turn.
 */
const places = [[70, 108], [106, 128], [98, 96], [76, 138]] as const;
const suds = [[62, 142, 9], [80, 149, 11], [101, 148, 10], [118, 139, 7], [110, 98, 5], [72, 90, 4]].map(([x, y, r]) => dot(x!, y!, r!, '#FFFFFF', 'opacity=".85"')).join('');

export const laundryStations = {
  washer: {
    states: [{}, { washRun: true }, { washerOpen: true }],
    holds: ['shirt', 'sock'],
    // The layers build from the case inwards to the glass, and the open door is handled before the
    // contents are looked at, so an open drum shows no clothes.
    draw: (home) => {
      const { washRun, washerOpen } = home.state;
      const body = oval(88, 192, 92, 6, 'rgba(70,40,50,.14)') + box(0, 0, 177, 192, 14, '#CBD8DE') + box(0, 0, 171, 188, 14, '#FBFDFD') + path('M0 42H171V46H0Z', '#DCE7EB') + box(66, 12, 52, 20, 5, washRun ? '#BDE8C0' : '#DCE7EB') + dot(91, 22, 5, washRun ? '#58C45E' : steel[2]) + dot(88, 118, 56, steel[2]) + dot(86, 116, 53, steel[1]);
      if (washerOpen) return body + dot(88, 118, 43, '#4C5568') + dot(91, 121, 37, '#394052') + oval(160, 118, 20, 57, steel[3]) + oval(163, 118, 18, 54, steel[1]) + oval(164, 118, 12, 42, '#BFE3F2');
      // The second item lies at (106, 128), turned by 70. The fifth is back at the first spot,
      // (70, 108), but turned by 280, so it does not lie exactly as the first does.
      const clothes = contentsOf(home, 'washer').map((item, index) => at(places[index % 4]![0], places[index % 4]![1], inTheDrum(item), 1, index * 70)).join('');
      // An empty drum gives an empty string, not null, which is why this is || and not ??. A
      // single wavy line stands in for the clothes.
      const load = clothes || line('M58 122q15 -12 30 0t30 0', sky[2], 5);
      // The load turns about the middle of the glass. Suds, shine and handle are outside that
      // group and stay still, and the shine goes over the clothes to keep them behind the glass.
      return body + dot(88, 118, 43, washRun ? '#9FD3EC' : '#CFE7F1') + `<g class="${washRun ? 'spins' : ''}" style="transform-origin:88px 118px">${load}</g>` + (washRun ? suds : '') + path('M58 100Q66 84 84 80L88 88Q74 92 66 104Z', '#FFFFFF', 'opacity=".8"') + box(130, 106, 9, 26, 4, steel[3]);
    },
  },
  washbutton: { states: [{}, { washRun: true }], draw: ({ state }) => dot(27, 20, 16, state.washRun ? leaf[3] : teal[3]) + dot(26, 18, 15.5, state.washRun ? '#58C45E' : teal[2]) + (state.washRun ? line('M21 13V23M31 13V23', '#FFFFFF', 5) : path('M22 11L33 18L22 25Z', '#FFFFFF', 'stroke="#FFFFFF" stroke-width="3" stroke-linejoin="round"')) },
  line: {
    // The rope hangs in a curve, so the five pegs have their own heights, lowest in the middle at
    // 43 and 27 at both ends.
    draw: () =>
      dot(2, 16, 8, honey[3]) + dot(348, 16, 8, honey[3]) + line('M2 16Q175 70 348 16', '#FFFFFF', 5) + line('M2 18Q175 72 348 18', earth[1], 2) +
      [[46, 27], [111, 38], [173, 43], [238, 38], [302, 27]].map(([x, y], index) => box(x! - 4, y! - 8, 8, 26, 3, [rose[2], teal[2], honey[2], violet[2], sky[2]][index]!) + box(x! - 4, y! + 2, 8, 3, 0, 'rgba(70,40,50,.25)')).join(''),
  },
  hamper: storeLook('hamper'),
  drawer: storeLook('drawer', finishes.rose),
  ironboard: {
    draw: () => oval(120, 86, 90, 5, 'rgba(70,40,50,.14)') + line('M56 18L150 83M166 18L72 83', steel[3], 7) + line('M60 84H84M138 84H162', steel[3], 7) + path('M2 8Q10 1 34 0H212Q228 0 228 8V13Q228 20 214 20H40Q8 20 2 8Z', sky[3]) + path('M2 8Q10 1 34 0H212Q228 0 228 8Q228 14 214 14H40Q10 14 2 8Z', sky[2]) + path('M34 1H212V14H40Z', fills.blockPrint),
  },
  detergenttray: {
    states: [{}, { detergenttray: true }, { detergenttray: true, dose: true }],
    // Reuses the plain tray and paints over it, so opening and its handle work as for any other
    // store.
    draw: (home, station) => {
      const { detergenttray, dose } = home.state;
      // Powder lies in the tray only while it is open; closed, the string is empty and adds
      // nothing.
      const powder = detergenttray ? path('M7 24Q26 8 46 24Z', '#D9ECF7') + line('M18 20h.1M28 17h.1M36 21h.1', sky[2], 3) : '';
      // The bubbles hang on the dose flag alone, and are painted last, over the powder.
      return storeLook('detergenttray', finishes.blue).draw(home, station) + powder + (dose ? [[12, 20, 6], [24, 14, 8], [37, 18, 7], [30, 5, 4]].map(([x, y, r]) => dot(x!, y!, r!, '#FFFFFF', `stroke="${sky[1]}"`)).join('') : '');
    },
  },
  light4: lightSwitch('light4'),
  linenLower: storeLook('linenLower', finishes.rose),
  pegTin: storeLook('pegTin', { ...finishes.teal, mark: path('M-5 -11H-1V12H-7ZM1 -11H5L7 12H1Z', honey[2]) + box(-7, -3, 14, 4, 1, steel[3]) }),
  flakeTin: storeLook('flakeTin', { ...finishes.blue, mark: dot(-4, 4, 7, sky[1]) + dot(6, -2, 5, sky[1]) + dot(-3, -7, 3.4, sky[2]) + dot(-6, 2, 2, cream[0]) }),
} satisfies Record<string, StationLook>;
