/** Films of things that are found again, counted, paired and shared out. */
import { writtenStep } from '../../content/workbook/steps';
import { inks } from '../../pictures/palette';
import { box, line } from '../../pictures/shapes';
import { frame, markColor, ring } from '../drawing/marks';
import { words, wrappedSvgText } from '../drawing/words';
import { countedUp, demoProgress, toyGrouping } from './models';
import { arrival, list, page, paper, thing, turnOf, type Frame, type Moment } from './moment';

const shelf = (y: number) => box(14, y - 12, 332, 16, 5, inks.earth[0]) + box(14, y, 332, 8, 4, inks.earth[1]);

/**
 * The second box squares off the rounded top corners of the first, so that only the lower ones
 * follow the page. The dark edge comes last to lie over both.
 */
const clothTable = paper + box(5, 152, 350, 203, 26, inks.peach[0]) + box(5, 152, 350, 30, 0, inks.peach[0]) + box(5, 152, 350, 7, 0, inks.peach[1]);
const around = frame(16, 75, 88, 100, 15);

export function matchingFilm({ scene: { objects }, elapsed, reveal, say }: Moment<'matching'>): Frame {
  // The search starts at 1 to find the second copy of the first picture. There has to be one: a
  // result of -1 would send the frame off to the left. With the copy in third place, `match` is 2,
  // the curve ends at x 288 and the frame travels 228.
  const match = objects.indexOf(objects[0]!, 1);
  const foot = 60 + 114 * match;
  // One frame stays on the first picture while a second, with the same art, leaves it after 4000
  // ms and arrives at 10,000. The dotted curve fades in and sags deeper with the same `reveal`.
  return [
    clothTable,
    ...objects.map((object, place) => thing(object, 20 + 114 * place, 85, 74)),
    around,
    elapsed > 4000 && { art: around, x: 114 * match * reveal, y: 0 },
    line(`M60 195Q175 ${225 + 30 * reveal} ${foot} 195`, markColor, 4, `opacity="${reveal}" stroke-dasharray="2 10"`),
    wrappedSvgText(say('Match the picture details', 'चित्र की बातें मिलाओ'), 180, 280),
  ];
}

/**
 * Drawn around the origin, so that scaling it lets it grow from its middle. The 32 added to its
 * place below is half of a picture's size of 64.
 */
const countRing = ring(0, 0, 37);
const onShelf = paper + shelf(168);

export function quantityFilm({ scene: { objects }, elapsed, action, ending, say }: Moment<'quantity'>): Frame {
  const count = ending === 'S03' ? 1 : 2;
  // The first object is marked from the start. With two objects the second follows at 5500 ms,
  // when `action` reaches 0.5 and `arrival` begins to grow its ring and number. The total is told
  // only at 9500, when `action` is 1.
  const marked = countedUp(action, count);
  const x = (place: number) => 26 + (place * 288) / count;
  const size = (place: number) => arrival(elapsed, turnOf(place, count));
  return [
    onShelf,
    ...list(count).map((place) => thing(objects[0]!, x(place), 100, 64)),
    ...list(count).map((place) => place < marked && { art: countRing, x: x(place) + 32, y: 132, scale: size(place) }),
    ...list(count).map((place) => place < marked && { art: words(0, 0, place + 1, 26, markColor), x: x(place) + 32, y: 200, scale: size(place) }),
    wrappedSvgText(action === 1 ? say(`${count} altogether`, `${count} कुल`) : say('Touch each object once', 'हर चीज़ को एक बार छुओ'), 180, 280),
  ];
}

const answerFrame = frame(-62.5, -70, 125, 140, 20);
/** What tells the action, for those who can't read it: a hand that is up, eyes that are closed. */
const signs = { wave: [36, -26], sleep: [-21, -10] } as const;
const signRing = ring(0, 0, 14, inks.honey[2]);

const playroom = paper + box(5, 176, 350, 179, 26, inks.leaf[0]) + box(5, 176, 350, 40, 0, inks.leaf[0]);

/** The picture that the step asks for. */
function asked({ stepId, objects }: Moment<'actions'>['scene']) {
  // Follows the first correct choice of the step's first part to its object, then to that object's
  // place in the scene. The object must be among the scene's pictures, or the place is -1 and
  // `actionsFilm` fails when it reads the name there.
  const [action] = writtenStep(stepId)!.answering.parts;
  return objects.indexOf(action!.choices.find(({ id }) => id === action!.correct[0])!.object!);
}

export function actionsFilm({ scene, elapsed, phase, say }: Moment<'actions'>): Frame {
  const { objects } = scene;
  // The first two thirds frame the first and second picture in turn, whatever the answer is. Only
  // the last third, from 8000 ms, settles on the picture asked for.
  const framed = phase === 2 ? asked(scene) : phase;
  // One full sway takes 1200 ms, and the small ring pulses with it. The breathing below is slower,
  // at 3000 ms.
  const beat = Math.sin((elapsed * Math.PI) / 600);
  const resting = (object: string) => object.includes('sleep');
  const sign = signs[resting(objects[framed]!) ? 'sleep' : 'wave'];
  return [
    playroom,
    // Who waves sways a little, who sleeps breathes.
    ...objects.map((object, place) =>
      thing(object, 35 + 180 * place, 80, 105, resting(object) ? { scale: 1 + 0.012 * Math.sin((elapsed * Math.PI) / 1500) } : { turn: 3 * beat }),
    ),
    { art: answerFrame, x: 87.5 + 180 * framed, y: 135 },
    { art: signRing, x: 87.5 + 180 * framed + sign[0], y: 132.5 + sign[1], scale: 1 + 0.08 * beat },
    wrappedSvgText(resting(objects[framed]!) ? say('Resting, eyes closed', 'आराम करते, आँखें बंद') : say('Hand raised to wave', 'हाथ उठाकर अभिवादन'), 180, 280),
  ];
}

const twoShelves = paper + shelf(112) + shelf(292);
const leftOver = ring(0, 0, 39, inks.rose[2]);

export function pairingFilm({ scene, elapsed, phase, action }: Moment<'pairing'>): Frame {
  const [toys = 0, places = 0] = scene.groups;
  const [toy, place] = scene.objects;
  // Only complete pairs get a string, so a missing group, read as 0, gives none. With two pairs
  // the first string is fully drawn at 0 ms, and the second grows from y 115 to 220 between 5500
  // and 5950.
  const pairs = Math.min(toys, places);
  const paired = countedUp(action, pairs);
  const end = (pair: number) => 115 + 105 * demoProgress(elapsed, turnOf(pair, pairs), turnOf(pair, pairs) + 450);
  return [
    twoShelves,
    ...list(pairs).map((pair) => pair < paired && line(`M${62 + 100 * pair} 115V${end(pair)}`, markColor, 5, 'stroke-dasharray="1 11"')),
    ...list(toys).map((index) => thing(toy!, 30 + 100 * index, 45, 65)),
    ...list(places).map((index) => thing(place!, 30 + 100 * index, 225, 65)),
    phase === 2 && toys > places && { art: leftOver, x: 62 + 100 * (toys - 1), y: 77, scale: arrival(elapsed, 8000) },
  ];
}

const twoMats = page(inks.leaf[0]);
const stillToys = [[60, 148], [268, 150], [205, 165]] as const;
const countedBook = ring(0, 0, 31);

export function compositionFilm({ scene: { mode, objects, groups }, elapsed, action, say }: Moment<'composition'>): Frame {
  if (mode === 'allocate-to-two-mats') {
    // The height of the hop depends on position alone, so the way back has the same arc. It is 0
    // at x 205 and x 100, where the toy rests, and 34 halfway at 152.5.
    const { movingX, status } = toyGrouping(elapsed);
    // It hops over.
    const lift = 34 * Math.sin((Math.PI * (205 - movingX)) / 105);
    const captions = {
      'one-three': say('1 + 3 = 4 toys', '1 + 3 = 4 खिलौने'),
      moving: say('Moving one toy; still 4 toys', 'एक खिलौना चल रहा है; कुल 4 हैं'),
      'two-two': say('2 + 2 = 4 toys', '2 + 2 = 4 खिलौने'),
    };
    return [
      twoMats,
      thing('mat', 20, 85, 150),
      thing('mat', 190, 85, 150),
      thing('toy', movingX, 105 - lift, 48),
      ...stillToys.map(([x, y]) => thing('toy', x, y, 48)),
      wrappedSvgText(captions[status], 180, 285, 17),
      wrappedSvgText(say('No toy is added or removed', 'कोई खिलौना जुड़ा या हटाया नहीं'), 180, 325, 16),
    ];
  }
  const [first = 0, second = 0] = groups;
  // There are two layouts, one book beside three and two beside two; any first group other than 1
  // gets the second. The total of 4 is fixed in the count and the caption, so the groups must add
  // up to it.
  const alone = first === 1;
  const books = alone ? [45, 160, 220, 280] : [35, 100, 210, 275];
  // The four books are numbered across both rooms without starting again, at 0, 3500, 5500 and
  // 7500 ms.
  const marked = countedUp(action, 4);
  const room = (x: number, width: number) => box(x, 109, width, 115, 18, inks.earth[1]) + box(x, 105, width, 115, 18, inks.earth[0]);
  const sum = `${first} + ${second} = 4`;
  return [
    paper + (alone ? room(15, 115) + room(145, 200) : room(15, 145) + room(190, 155)),
    ...books.map((x) => thing(objects[0]!, x, 145, 50)),
    ...books.map((x, place) => place < marked && { art: countedBook, x: x + 25, y: 170, scale: arrival(elapsed, turnOf(place, 4)) }),
    ...books.map((x, place) => place < marked && { art: words(0, 0, place + 1, 16, markColor), x: x + 25, y: 250, scale: arrival(elapsed, turnOf(place, 4)) }),
    wrappedSvgText(say(`${sum} books`, `${sum} किताबें`), 180, 300, 17),
  ];
}
