/*
 * Draws a member of the family as an SVG string from the fields of one item. `draw` looks up the
 * size and wraps what `figure` returns, and `figure` stacks hair, body and face with the stool,
 * the food and the heart. `family` is an index into both `people` and `cast`, 0 when it is
 * missing, so the two lists have to keep the same order.
 */
import { inks } from '../../../../pictures/palette';
import { at, box, line, path } from '../../../../pictures/shapes';
import type { Home, Item } from '../../home';
import { isOf } from '../../kinds';
import { people, wornColours } from '../../people';
import { roomHeight } from '../../rooms';
import type { ItemLook } from '../look';
import { body } from '../people/body';
import { cast } from '../people/cast';
import { face } from '../people/face';
import { foam, hairOf } from '../people/hair';
import { foodLooks } from './food';

const { earth, honey, rose } = inks;
const heart = path('M0 -146C-17 -157 -8 -170 0 -161C8 -170 17 -157 0 -146Z', rose[2]);

/** What is left of the food, in the raised hand. */
function bite(person: Item, home: Home) {
  const eaten = { kind: person.bite ?? 'apple', prep: person.taste === 'bad' ? ('burnt' as const) : ('whole' as const) };
  if (person.pose !== 'eat' || !isOf('food', eaten)) return '';
  // The food's `draw` gets the person's fields with `kind` and `prep` laid over them; spread the
  // other way round, the person's own kind would win. Bite `fish` with taste `bad` gives a burnt
  // fish.
  return at(17, -88, foodLooks[eaten.kind as keyof typeof foodLooks].draw({ ...person, ...eaten }, home), 0.52);
}

/** Whoever rinses at a basin stands on a stool, down to the floor of the room. */
function stool({ in: place, y }: Item, scale: number) {
  if (place !== 'sink' && place !== 'basin') return '';
  // Dividing by the scale makes up for the scaled group around the whole figure: with `y` 300 and
  // scale 0.5 the height is 210, which shows as 105 and so ends at 405.
  const height = (405 - (y < 0 ? y + roomHeight : y)) / scale;
  return line(`M-17 4L-20 ${height}M17 4L20 ${height}`, earth[3], 6) + line(`M-19 ${height * 0.6}H19`, earth[3], 4) + box(-25, -2, 50, 9, 4, honey[2]);
}

/** Drawn at scale 1, head 103 above the feet; every member of the family has their own size. */
function figure(item: Item, home: Home) {
  const person = people[item.family ?? 0]!;
  const looks = cast[item.family ?? 0]!;
  const [behind, over] = hairOf(item, person, looks);
  const { behind: torso, before } = body(item, person, looks);
  const head = (drawn: string) => `<g transform="translate(0 -102) scale(${looks.head.join(' ')})">${drawn}</g>`;
  // Later parts cover earlier ones: the hair behind goes under the torso, foam over the face, and
  // `before` over the food.
  return stool(item, person.scale) + head(behind) + torso + head(face(item, looks, over) + (item.soapy ? foam : '')) + bite(item, home) + before + (item.taste === 'good' ? heart : '');
}

export const peopleLooks: Readonly<Record<'person', ItemLook>> = {
  person: {
    states: [
      ...people.map((_, family) => ({ family })),
      ...people.map((_, family) => ({ family, pose: 'sit' as const })),
      { family: 0, pose: 'eat', bite: 'apple', taste: 'good' }, { family: 2, pose: 'eat', bite: 'fish', taste: 'bad' }, { family: 4, pose: 'eat', seated: true, bite: 'bread', taste: 'good' },
      { family: 0, pose: 'sleep', covered: true }, { family: 4, pose: 'sleep' }, { family: 3, pose: 'toilet' },
      { family: 5, pose: 'bath', wrapped: true, hair: 'wet' }, { family: 3, pose: 'bath', wrapped: true, hair: 'wet', soapy: true },
      { family: 1, wrapped: true, hair: 'wet' }, { family: 1, hair: 'towelled' }, { family: 1, hair: 'styled' }, { family: 1, drying: true, hair: 'wet' },
      { family: 0, hair: 'wet' }, { family: 0, hair: 'towelled' }, { family: 0, hair: 'styled' },
      ...people.flatMap((_, family) => [{ family, outfit: wornColours.shirt }, { family, outfit: wornColours.pyjamas }]),
      { family: 3, brushed: true }, { family: 5, rinsing: true },
    ],
    draw(person, home) {
      const { scale } = people[person.family ?? 0]!;
      const drawn = figure(person, home);
      // The rotation is applied before the scale and lays the head to the left of the feet. The
      // breathing group is nested, because a CSS transform on the same element would replace this
      // attribute.
      return `<g transform="scale(${scale})${person.pose === 'sleep' ? ' rotate(-90)' : ''}">${person.pose === 'sleep' ? `<g class="breathes">${drawn}</g>` : drawn}</g>`;
    },
  },
};
