/*
 * Draws what stands in the common room. The pictures on the television are built once, when the
 * module loads, and the draw of the tv only picks one by its channel. Television and curtain
 * change with their state, and the other things drawn here look the same at all times. Everything
 * is painted from back to front, so the order of the pieces decides what hides what.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { fills } from '../patterns';
import { finishes, lightSwitch, storeLook } from './furniture';

const { earth, leaf, rose, teal, honey, cream, peach } = inks;

/**
 * The head of the note lies at (x, y), and its stem rises 20 from the right side of it.
 */
const note = (x: number, y: number, tone: string) => line(`M${x + 5} ${y}V${y - 20}l9 4`, tone, 3.5) + oval(x, y, 6, 4.6, tone);
/**
 * Drawn around (0, 0) and looking to the right, so that at can set it anywhere on the screen.
 */
const bird = path('M-24 4Q-22 -16 2 -16Q22 -16 24 0Q18 16 -2 16Q-20 16 -24 4Z', rose[2]) + path('M-22 4L-42 -4L-38 12Z', rose[3]) + path('M-12 -2Q2 -8 12 2Q2 16 -12 8Z', rose[1]) + dot(13, -5, 2.6, '#2E2A3B') + path('M23 -4L34 1L23 5Z', honey[2]);
/**
 * The glass runs from 11 to 263 across and from 11 to 129 down. Whatever a channel shows has to
 * stay within that, because nothing here cuts it off.
 */
const screen = (tone: string) => box(11, 11, 252, 118, 6, tone);

/**
 * Each channel begins with its own screen, which covers the one before it in full. Their order is
 * the order of the channel numbers, and a new one also needs its number in the states of the tv.
 */
const channels = [
  screen('#BFE6F6') + dot(60, 40, 15, honey[1]) + path('M11 129V100Q70 64 140 92T263 80V123Q263 129 257 129Z', leaf[1]) + path('M11 129V118Q100 92 180 112T263 108V123Q263 129 257 129Z', leaf[2]) + `<g class="bobs">${at(144, 56, bird)}</g>`,
  screen('#5B4494') + note(58, 62, honey[1]) + note(204, 56, rose[1]) + note(84, 106, teal[1]) + note(196, 108, honey[1]) + `<g class="bobs">${path('M104 52H170L160 106Q137 114 114 106Z', '#D9633F') + line('M108 60L122 104L137 62L152 104L166 60', honey[0], 3) + oval(137, 52, 34, 10, cream[0]) + oval(137, 52, 16, 4.6, '#4A3440')}</g>`,
  screen('#FFE3B0') + box(11, 104, 252, 25, 6, peach[2]) + line('M172 96H224', earth[3], 9) + path('M70 90H184L176 106Q126 116 78 106Z', '#3E4353') + oval(127, 90, 57, 10, '#5C6375') + oval(124, 88, 34, 7, '#FFFFFF') + oval(128, 86, 11, 4.6, honey[2]) + `<g class="steams">${line('M108 70q-8 -9 0 -18M130 66q-8 -9 0 -18M152 70q-8 -9 0 -18', '#FFFFFF', 5)}</g>` + dot(40, 100, 14, '#E4573D') + path('M40 88l-9 -3l7 -3l2 -5l3 5l7 2Z', leaf[2]),
];

/**
 * The square is drawn around its own middle, so a turn tilts it on the spot. The pattern lies over
 * the tone in the same shape, and so every cushion has the same print in another colour.
 */
const cushion = (x: number, tone: string, turn: number) => at(x, 42, box(-20, -20, 40, 40, 10, tone) + box(-20, -20, 40, 40, 10, fills.blockPrint), 1, turn);

export const commonRoomStations = {
  tv: {
    states: [{}, ...[1, 2, 3].map((channel) => ({ tv: true, channel }))],
    // Channels count from 1 and the list from 0, so channel 2 shows channels[1]. The number must
    // be from 1 to 3 while the television is on, as the exclamation mark only quiets the type
    // checker. Switched off, a dark glass with two slanting gleams is shown, and the small lamp
    // turns grey.
    draw: ({ state }) => box(5, 7, 274, 144, 14, 'rgba(40,70,80,.16)') + box(0, 0, 274, 146, 14, '#3E4353') + (state.tv ? channels[state.channel - 1]! : screen('#262A38') + path('M30 129L92 11H130L68 129ZM86 129L148 11H160L98 129Z', '#343A4B')) + dot(24, 138, 4, state.tv ? '#58C45E' : '#7C8496'),
  },
  channel: { draw: () => dot(24, 20, 17, teal[3]) + dot(23, 19, 16, teal[1]) + path('M18 11L29 19L18 27Z', '#FFFFFF', 'stroke="#FFFFFF" stroke-width="3" stroke-linejoin="round"') },
  sofa: {
    // The cushions come after the back and before the seats. They reach down to about 62 and the
    // seats begin at 54, so they seem to stand behind them. The arms are last and cover the ends
    // of both.
    draw: () =>
      oval(151, 117, 150, 7, 'rgba(70,40,50,.14)') + path('M24 100h14l-3 16h-8ZM264 100h14l-3 16h-8Z', earth[3]) + box(14, 0, 274, 92, 26, '#D2604F') + box(14, 0, 268, 86, 26, '#EE8A72') + line('M151 10V54', '#DB7360', 4) +
      cushion(64, honey[2], -8) + cushion(238, teal[2], 10) + box(28, 54, 124, 22, 9, '#F7A68E') + box(152, 54, 122, 22, 9, '#F7A68E') + box(24, 72, 254, 32, 8, '#DB7360') + box(0, 36, 36, 72, 16, '#D2604F') + box(0, 36, 32, 68, 15, '#F09A82') + box(266, 36, 36, 72, 16, '#C25545') + box(266, 36, 32, 68, 15, '#E57F69'),
  },
  curtain: {
    states: [{}, { curtain: true }],
    draw: ({ state }) => {
      // One hanging cloth from its left edge and its width, used for all four pieces, wide or
      // narrow.
      const panel = (x: number, width: number) => {
        const fold = width / 4;
        // The lower edge goes back to the left in four waves of one fold each, which is exactly
        // the width, so the closing line is upright. Each t mirrors the bend before it, so the
        // waves go down and up in turn.
        const cloth = `M${x} 6h${width}v138q${-fold / 2} 6 ${-fold} 0t${-fold} 0t${-fold} 0t${-fold} 0Z`;
        // Darker strips half a fold wide give depth. With x at -2 and a width of 30 a fold is 7.5,
        // and the strips begin at 5.5 and 20.5.
        return path(cloth, honey[1]) + path(cloth, fills.blockPrint) + path([1, 3].map((index) => `M${x + fold * index} 8h${fold * 0.5}V144h${-fold * 0.5}Z`).join(''), honey[2], 'opacity=".45"');
      };
      // Drawn, two cloths of 83 meet at 84 and cover the window from 1 to 167. Open, each is 30
      // wide at its own side and held by a rose band.
      const drawn = state.curtain ? panel(1, 83) + panel(84, 83) : panel(-2, 30) + panel(139, 30) + path('M-4 88H30V96H-4ZM137 88H171V96H137Z', rose[2]);
      // The rod comes last, so it hides the upper edges of the cloth.
      return drawn + line('M-6 4H173', earth[3], 7) + dot(-8, 4, 7, honey[2]) + dot(175, 4, 7, honey[2]);
    },
  },
  dogbed: { draw: () => oval(70, 45, 72, 8, 'rgba(70,40,50,.14)') + path('M0 24Q2 50 70 50T141 24Q141 6 70 6T0 24Z', earth[2]) + path('M0 24Q2 45 70 45T141 24Q141 6 70 6T0 24Z', fills.weave) + oval(70, 24, 62, 15, '#9A623A') + oval(70, 27, 56, 13, teal[1]) + oval(64, 24, 44, 8, teal[0]) },
  mousehole: { draw: () => path('M0 45V28Q0 0 28 0T56 28V45Z', earth[1]) + path('M7 45V29Q7 7 28 7T49 29V45Z', '#4A3440') + path('M7 45V29Q7 7 28 7Q18 12 17 30V45Z', '#33242E') + box(4, 45, 48, 7, 3, rose[2]) + line('M10 48H46', cream[0], 2, 'stroke-dasharray="4 5"') + at(28, -8, path('M0 6C-8 0 -4 -6 0 -2C4 -6 8 0 0 6Z', rose[2])) },
  light6: lightSwitch('light6'),
  mediaCab: storeLook('mediaCab', { ...finishes.teak, panel: fills.weave }),
} satisfies Record<string, StationLook>;
