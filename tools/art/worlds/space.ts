import { inks, ink, skins } from '../../../src/pictures/palette';
import { at, box, cut, dot, face, glow, line, oval, path, picture, sky, star } from './shapes';

const { night, peach, honey, rose, sky: blue, cream, teal, violet } = inks;

const ringBand = (half: 'front' | 'back') => {
  const sweep = half === 'front' ? 0 : 1;
  const arc = (rx: number, ry: number, width: number, stroke: string) =>
    `<path d="M${-rx} 0A${rx} ${ry} 0 0 ${sweep} ${rx} 0" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;
  return arc(262, 66, 30, honey[1]) + arc(226, 54, 14, honey[0]) + arc(286, 74, 8, peach[1]);
};

const planet = at(
  344, 342, 1, -20,
  ringBand('back'),
  cut('planet', 'M-166 0A166 166 0 1 1 166 0A166 166 0 1 1 -166 0Z', peach[1],
    path('M-180 -96Q-60 -70 60 -100T200 -90V-46Q100 -70 0 -44T-180 -50Z', peach[2]),
    path('M-180 10Q-80 36 20 8T200 20V66Q80 40 -20 70T-180 56Z', peach[2]),
    path('M-180 102Q-60 80 60 108T200 100V180H-180Z', '#DD7355'),
    oval(-70, -22, 30, 14, peach[0]), oval(70, -14, 17, 8, peach[0]),
    path('M40 -180A180 180 0 0 1 60 180H200V-180Z', night[3], 'opacity=".2"')),
  ringBand('front'),
);

const rocket = at(
  474, 214, 1.08, 42,
  path('M-22 92Q-30 150 0 192Q30 150 22 92Z', honey[2]), path('M-12 92Q-16 128 0 154Q16 128 12 92Z', honey[0]),
  path('M-42 30Q-84 56 -80 112Q-60 90 -34 84ZM42 30Q84 56 80 112Q60 90 34 84Z', rose[2]),
  cut('rocket', 'M0 -130Q58 -70 52 20Q50 64 36 94H-36Q-50 64 -52 20Q-58 -70 0 -130Z', cream[0],
    path('M-70 -150H70V-66Q0 -86 -70 -66Z', rose[2]), box(-70, 66, 140, 40, 0, rose[2]), path('M18 -140H80V110H14Q40 -20 18 -140Z', night[2], 'opacity=".16"')),
  dot(0, -8, 37, blue[3]), dot(0, -8, 29, blue[0]),
  `<clipPath id="porthole"><circle cx="0" cy="-8" r="29"/></clipPath><g clip-path="url(#porthole)">${at(0, 0, 0.82, -42, face(skins[3]), path('M-32 2Q-36 -36 0 -36T32 2Q20 -20 0 -20T-32 2Z', ink))}</g>`,
);

export const space = picture(
  sky('#2B3078', night[3]),
  glow('nebula', 170, 560, 300, '#5B55B8', 0.5), glow('haze', 560, 130, 280, '#3F66B4', 0.55),
  ...[[96, 200, 12], [196, 92, 16], [320, 60, 8], [620, 380, 13], [650, 90, 9], [90, 430, 9], [560, 560, 15], [240, 590, 9], [420, 640, 8], [140, 620, 13], [660, 610, 8]].map(([x, y, size]) => star(x, y, size, cream[1])),
  ...[[140, 300], [260, 130], [420, 90], [640, 250], [600, 480], [320, 610], [60, 540], [500, 610]].map(([x, y]) => dot(x, y, 3.5, night[0])),
  cut('blue-planet', 'M66 118a44 44 0 1 1 88 0a44 44 0 1 1 -88 0Z', teal[2], path('M60 100Q90 92 100 112T150 130V170H60Z', teal[1]), path('M118 60H170V180H110Q150 130 118 60Z', night[3], 'opacity=".25"')),
  planet,
  line('M196 566Q300 520 380 336', cream[0], 9, 'stroke-dasharray="2 26" opacity=".0"'),
  rocket,
  cut('ground', 'M0 640Q200 560 400 590T720 620V720H0Z', violet[3], oval(160, 660, 56, 15, night[2]), oval(470, 640, 70, 16, night[2]), oval(310, 692, 36, 9, night[2])),
);
