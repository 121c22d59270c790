/*
 * Draws a door in a tree and plays the scene that follows a knock. A tap only notes the time in
 * opened, and show derives the door, the hand and the guests from that moment on each frame. Once
 * the scene has run its length, show calls enter to leave.
 */
import { at, dot, line, path } from '../../../pictures/shapes';
import { daisy, friend, ink, shadow, standing, tuft, wideLand } from './drawings';
import { move, type Picture } from './picture';
import type { Play } from './sounds';

/**
 * The index decides a guest's jacket, delay and side, so a fourth guest would need a colour and a
 * new spread.
 */
const guests = ['cat', 'rabbit', 'mouse'] as const;
/**
 * In seconds. The last guest sets out after 0.5, which leaves it 1.4 to hop.
 */
const showsFor = 1.9;

/**
 * Painted from back to front: the peeping cat is clipped to the doorway, and the door and the
 * knocking hand lie over the guests.
 */
const art =
  shadow(240, 446, 190) +
  dot(120, 130, 84, '#74a95c') + dot(360, 130, 90, '#74a95c') + dot(240, 78, 100, '#82b65e') + dot(190, 120, 74, '#8fc36c') + dot(302, 70, 54, '#8fc36c') + [[120, 120], [356, 140], [250, 50], [190, 160], [306, 104]].map(([x, y]) => dot(x!, y!, 11, '#e9695c') + dot(x! - 3, y! - 3, 3.4, '#f8b3a6')).join('') +
  path('M150 440Q172 410 168 300Q166 210 150 170H330Q314 210 312 300Q308 410 330 440Q240 456 150 440Z', '#b98a5c') + path('M282 170H330Q314 210 312 300Q308 410 330 440L284 446Q300 300 282 170Z', '#a3774c') +
  path('M184 440V326Q184 266 240 266T296 326V440Z', '#fffaf0') + path('M192 440V326Q192 274 240 274T288 326V440Z', '#ffd978') + '<clipPath id="tree"><path d="M192 440V326Q192 274 240 274T288 326V440Z"/></clipPath>' +
  `<g data-part="peep" clip-path="url(#tree)">${friend('cat', 240, 352, 1.1)}</g>` + guests.map((name, index) => `<g data-part="guest${index}" opacity="0">${at(0, 0, standing(name, ['#e9695c', '#5fa6a0', '#f2c23f'][index]!), 1.15)}</g>`).join('') +
  at(192, 0, `<g data-part="door">${path('M0 440V326Q0 274 48 274T96 326V440Z', '#d9785c')}${line('M32 288V430M64 288V430', '#c4644a', 4)}${dot(48, 326, 16, '#7b4a3c')}${dot(42, 326, 4.5, '#fff')}${dot(55, 326, 4.5, '#fff')}${dot(43, 327, 2.4, ink)}${dot(56, 327, 2.4, ink)}${dot(80, 372, 7, '#f6cf6a')}</g>`) +
  `<g data-part="hand">${path('M-9 2Q-9 -8 0 -8T9 2V28L30 34Q40 38 37 52L32 72Q30 80 22 80H-4Q-12 80 -16 72L-32 46Q-34 38 -26 37Q-20 37 -9 47Z', '#e0a77d')}${path('M-16 78H32V94Q32 100 26 100H-10Q-16 100 -16 94Z', '#5fa6a0')}</g>` + tuft(60, 470) + daisy(96, 452) + daisy(402, 448, '#f7c5cf') + tuft(430, 476);

/** Who is new finds a door to knock at, and friends behind it. */
export function welcome(play: Play, enter: () => void): Picture {
  let now = 0;
  let opened: number | undefined;
  return {
    name: 'Knock, knock!', width: 480, height: 500, land: wideLand('#d6edf1'), art,
    things: [
      {
        label: 'Knock at the door', place: [240, 350, 130, 190],
        tap() {
          // A second tap would restart the count and hold back enter.
          if (opened !== undefined) return;
          opened = now;
          play('wood');
          play('cheer');
        },
      },
    ],
    show({ time, put, soft }) {
      now = time;
      const open = soft('door', Number(opened !== undefined), 7);
      // While closed, the door rattles by up to 2 units for 0.3 of every 2.4 seconds. Opening
      // narrows it to 0.14 of its width towards its left edge, the origin of its group.
      put('door', { transform: `translate(${(opened === undefined && time % 2.4 < 0.3 ? 2 * Math.sin(60 * time) : 0).toFixed(1)} 0) scale(${(1 - 0.86 * open).toFixed(3)} 1)` });
      // Cubing the positive half of the wave makes a short knock with a rest: a sine of 0.5 gives
      // only 0.125.
      const knock = Math.max(0, Math.sin(2.6 * time)) ** 3;
      put('hand', { ...move(262 - 6 * knock, 376 - 16 * knock), opacity: (1 - open).toFixed(2) });
      put('peep', { opacity: (1 - open).toFixed(2) });
      guests.forEach((_, index) => {
        // Guests follow each other by a quarter of a second. They all wait unseen at x 240 and end
        // at 108, 240 and 372.
        const out = soft(`out${index}`, Number(opened !== undefined && time - opened > 0.25 * index), 5);
        put(`guest${index}`, { ...move(240 + (index - 1) * 132 * out, 370 + 20 * out - 46 * Math.abs(Math.sin(5 * time + index)) * out), opacity: Math.min(1, 3 * out).toFixed(2) });
      });
      // Entering replaces the open screen, so show is not drawn again and enter is not repeated.
      if (opened !== undefined && time - opened > showsFor) enter();
    },
  };
}
