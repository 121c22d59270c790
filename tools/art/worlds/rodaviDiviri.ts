import { inks, ink } from '../../../src/pictures/palette';
import { at, box, cut, dot, fan, line, oval, path, picture } from './shapes';

const { rose, peach, teal, sky: blue, honey, cream, leaf, violet } = inks;

/** A sheet of paper: its shadow falls to the lower right on the sheet below. */
const paper = (d: string, fill: string) => path(d, '#3A1024', 'opacity=".28" transform="translate(7 10)"') + path(d, fill);

const scallops = (radius: number, count: number, fill: string) => {
  const step = (2 * Math.PI) / count;
  const point = (index: number) => `${(360 + radius * Math.cos(index * step)).toFixed(1)} ${(330 + radius * Math.sin(index * step)).toFixed(1)}`;
  const bump = (radius * step * 0.56).toFixed(1);
  const ring = Array.from({ length: count }, (_, index) => `A${bump} ${bump} 0 0 1 ${point(index + 1)}`).join('');
  return paper(`M${point(0)}${ring}Z`, fill);
};

const feather = (length: number, tones: readonly string[]) => {
  const eye = -length + 40;
  return [
    path(`M0 0Q-46 ${-length * 0.62} -34 ${eye}Q-26 ${-length - 6} 0 ${-length - 6}T34 ${eye}Q46 ${-length * 0.62} 0 0Z`, '#3A1024', 'opacity=".2" transform="translate(4 5)"'),
    path(`M0 0Q-46 ${-length * 0.62} -34 ${eye}Q-26 ${-length - 6} 0 ${-length - 6}T34 ${eye}Q46 ${-length * 0.62} 0 0Z`, tones[0]),
    oval(0, eye + 4, 23, 27, tones[1]), oval(0, eye + 7, 15, 17, tones[2]), dot(0, eye + 10, 7, tones[3]),
  ].join('');
};

const peacock = [
  at(360, 452, 1, 0,
    fan(10, -81, 81, () => feather(318, [teal[3], honey[1], blue[2], violet[3]])),
    fan(9, -72, 72, () => feather(248, [teal[2], honey[0], blue[2], violet[3]])),
    fan(8, -63, 63, () => feather(176, [leaf[1], honey[1], teal[2], teal[3]]))),
  paper('M360 218Q408 218 408 262Q408 300 400 336Q440 400 420 462Q400 520 360 520T300 462Q280 400 320 336Q312 300 312 262Q312 218 360 218Z', blue[3]),
  path('M360 350Q398 400 384 462Q374 500 360 500T336 462Q322 400 360 350Z', blue[2]),
  line('M360 218V184M346 220L332 190M374 220L388 190', blue[3], 6), dot(360, 178, 9, honey[1]), dot(329, 184, 9, honey[1]), dot(391, 184, 9, honey[1]),
  oval(341, 256, 12, 14, '#fff'), oval(379, 256, 12, 14, '#fff'), dot(342, 258, 7, ink), dot(378, 258, 7, ink),
  path('M346 276H374L360 302Z', honey[2]), path('M360 276H374L360 302Z', honey[3]),
  line('M342 518V548M378 518V548M330 550H352M368 550H392', honey[3], 9),
].join('');

export const rodaviDiviri = picture(
  `<rect width="720" height="720" fill="#7C2345"/>`,
  scallops(370, 18, '#A5304F'),
  scallops(318, 16, rose[2]),
  scallops(262, 14, rose[1]),
  peacock,
  paper('M-10 590Q120 520 250 560T500 556T730 560V740H-10Z', leaf[2]),
  paper('M-10 640Q160 590 330 626T730 600V740H-10Z', blue[2]),
  at(110, 560, 1, 0, paper('M-34 0V-44L0 -74L34 -44V0Z', peach[1]), box(-9, -26, 18, 28, 8, rose[3])),
  at(616, 560, 1, 0, line('M0 0Q6 -50 -6 -90', honey[3], 10), at(-6, -90, 1, 0, fan(5, -110, 110, () => path('M0 0Q-14 -30 0 -60Q14 -30 0 0Z', leaf[3])))),
  at(200, 660, 1, 0, paper('M-50 0Q-40 -36 10 -32Q44 -28 60 -46Q66 -20 50 0Q20 22 -20 18Q-46 14 -50 0Z', violet[2]), dot(-28, -8, 5, cream[0])),
  at(500, 650, 1, 0, paper('M-46 0H46L30 24H-30Z', rose[2]), paper('M0 -6V-66L40 -6Z', cream[0])),
);
