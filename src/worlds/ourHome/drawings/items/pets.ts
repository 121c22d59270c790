import { inks } from '../../../../pictures/palette';
import { dot, line, oval, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { earth, rose, cream } = inks;
const states = [{}, { pose: 'sit' }, { happy: true }, { scamper: true }] as const;
const hops = ({ scamper }: { scamper?: boolean }, drawn: string) => (scamper ? `<g class="hops">${drawn}</g>` : drawn);

export const petsLooks: Readonly<Record<KindOf<'pets'>, ItemLook>> = {
  dog: {
    states: [...states, { pose: 'rest' }],
    draw: (dog) => {
      const tail = `<g class="${dog.happy ? 'wags' : ''}" style="transform-origin:30px -30px">${line('M28 -28Q42 -36 40 -48', earth[2], 8)}</g>`;
      const head = dot(-28, -44, 17, earth[1]) + oval(-16, -44, 6, 12, earth[3]) + dot(-34, -47, 2.4, '#2E2A3B') + dot(-44, -42, 4, '#2E2A3B') + (dog.happy ? oval(-38, -33, 4, 6, rose[2]) : '');
      if (dog.pose === 'rest') return `<g transform="translate(0 22)">${oval(6, -36, 34, 15, earth[1])}${head}</g>`;
      const body = dog.pose === 'sit' ? path('M-20 0V-40H12Q32 -20 30 0Z', earth[1]) : oval(4, -26, 30, 14, earth[1]) + line('M-16 -20V-4M-6 -20V-4M18 -20V-4M28 -20V-4', earth[1], 9);
      return hops(dog, tail + body + head);
    },
  },
  mouse: { states, draw: (mouse) => hops(mouse, line('M18 -6Q32 -4 30 -18', rose[1], 3) + path('M-26 -6Q-14 -30 8 -26Q26 -20 22 0H-20Z', '#A9A7B8') + dot(-4, -27, 8, rose[1]) + dot(-17, -13, 2, '#2E2A3B') + dot(-26, -7, 3, cream[0])) },
};
