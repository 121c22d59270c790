import { ink, inks, skins } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import { people } from '../../people';
import type { ItemLook } from '../look';

const hairColours = ['#3B2A26', '#2B2430', '#3A2B22', '#2E2226', '#6F6A72', '#4A3226'];

/** Drawn at scale 1, head 103 above the feet; every member of the family has their own size. */
function figure(person: Item) {
  const { pose, wrapped, outfit, taste, covered } = person;
  const { top } = people[person.family ?? 0]!;
  const skin = skins[(person.family ?? 0) % skins.length]!;
  const hair = hairColours[person.family ?? 0]!;
  const sits = person.seated || pose === 'sit' || pose === 'toilet';
  const legs = sits ? line('M-9 -44V-30H-20V-4M9 -44V-30H20V-4', '#5C6B94', 12) : line('M-8 -44V-4M8 -44V-4', '#5C6B94', 12);
  const eyes = pose === 'sleep' ? line('M-10 -104q4 3 8 0M3 -104q4 3 8 0', ink, 2.5) : dot(-7, -104, 2.6, ink) + dot(7, -104, 2.6, ink);
  const mouth = taste === 'bad' ? line('M-6 -91q6 -5 12 0', ink, 2.5) : line('M-6 -94q6 5 12 0', ink, 2.5);
  return (
    (covered ? '' : legs) +
    path('M-17 -82Q0 -90 17 -82L20 -42H-20Z', wrapped ? inks.cream[0] : (outfit ?? top)) +
    line(pose === 'eat' || pose === 'bath' ? 'M-16 -76L-26 -52M16 -76L26 -92' : 'M-16 -76L-26 -52M16 -76L26 -52', skin, 8) +
    dot(0, -103, 21, skin) + path('M-22 -103Q-24 -127 0 -127Q24 -127 22 -103Q12 -117 0 -117Q-12 -117 -22 -103Z', hair) +
    eyes + mouth + oval(-13, -97, 3.5, 2.2, inks.rose[1]) + oval(13, -97, 3.5, 2.2, inks.rose[1]) +
    (taste === 'good' ? path('M0 -146C-9 -156 -16 -146 0 -134C16 -146 9 -156 0 -146Z', inks.rose[2]) : '') +
    (person.soapy ? [-12, 0, 12].map((x) => dot(x, -128, 9, '#FFFFFF')).join('') : '') +
    (person.brushed || person.rinsing ? dot(0, -91, 5, '#FFFFFF') + dot(6, -88, 4, '#FFFFFF') : '') +
    (person.hair === 'wet' ? box(-23, -112, 5, 22, 3, hair) + box(18, -112, 5, 22, 3, hair) : '')
  );
}

export const peopleLooks: Readonly<Record<'person', ItemLook>> = {
  person: {
    states: [
      ...people.map((_, family) => ({ family })),
      ...(['sit', 'eat', 'sleep', 'bath', 'toilet'] as const).map((pose) => ({ family: 0, pose })),
      { family: 1, wrapped: true, hair: 'wet' }, { family: 1, hair: 'towelled' }, { family: 1, hair: 'styled' }, { family: 1, drying: true, hair: 'wet' },
      { family: 2, outfit: '#ed7f73' }, { family: 2, outfit: '#9d87d5' }, { family: 3, taste: 'good' }, { family: 3, taste: 'bad' },
      { family: 3, soapy: true }, { family: 3, brushed: true }, { family: 3, rinsing: true },
    ],
    draw(person) {
      const { scale } = people[person.family ?? 0]!;
      const turned = person.pose === 'sleep' ? ' rotate(-90)' : '';
      return `<g transform="scale(${scale})${turned}">${figure(person)}</g>`;
    },
  },
};
