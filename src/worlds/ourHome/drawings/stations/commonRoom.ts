import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';

const { earth, sky, leaf, rose, teal, honey, cream, violet } = inks;

const channels = [
  box(12, 12, 250, 116, 6, sky[1]) + path('M12 128Q90 70 262 110V128Z', leaf[2]) + `<g class="bobs">${oval(130, 60, 18, 14, rose[2])}${dot(146, 48, 10, rose[2])}</g>`,
  box(12, 12, 250, 116, 6, violet[1]) + `<g class="bobs">${path('M106 60H168L158 104H116Z', rose[2])}${oval(137, 60, 31, 9, cream[0])}</g>` + dot(60, 50, 8, honey[1]) + dot(210, 44, 8, honey[1]),
  box(12, 12, 250, 116, 6, honey[0]) + oval(130, 92, 52, 12, '#4B5262') + oval(126, 88, 24, 6, '#FFFFFF') + dot(126, 86, 6, honey[1]) + dot(220, 90, 14, '#E4573D'),
];

export const commonRoomStations = {
  tv: { states: [{}, ...[1, 2, 3].map((channel) => ({ tv: true, channel }))], draw: ({ state }) => box(0, 0, 274, 140, 12, '#3E4353') + (state.tv ? channels[state.channel - 1]! : box(12, 12, 250, 116, 6, '#2E3240')) + dot(252, 134, 4, state.tv ? leaf[1] : '#6C7487') },
  channel: { draw: () => dot(23, 19, 14, teal[2]) + path('M17 11L28 19L17 27Z', '#FFFFFF') },
  sofa: { draw: () => box(0, 0, 302, 82, 22, teal[2]) + box(18, 50, 266, 40, 12, teal[1]) + box(0, 40, 36, 72, 14, teal[3]) + box(266, 40, 36, 72, 14, teal[3]) },
  curtain: { states: [{}, { curtain: true }], draw: ({ state }) => line('M0 4H167', earth[2], 6) + (state.curtain ? box(2, 6, 82, 140, 6, rose[1]) + box(84, 6, 82, 140, 6, rose[2]) : box(2, 6, 24, 140, 6, rose[1]) + box(142, 6, 24, 140, 6, rose[2])) },
  dogbed: { draw: () => oval(70, 30, 70, 21, earth[2]) + oval(70, 26, 54, 14, cream[2]) },
  mousehole: { draw: () => path('M6 53V30Q6 4 28 4Q50 4 50 30V53Z', '#3B3236') },
  light6: lightSwitch('light6'),
  mediaCab: storeLook('mediaCab'),
} satisfies Record<string, StationLook>;
