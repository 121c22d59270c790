/** Films of sorting, of what comes first, of clues that add up, and of a sheet that is folded. */
import { shapeStimuli, SHAPE_GROUP_COLOR } from '../../content/workbook/interaction';
import { inks } from '../../pictures/palette';
import { box, dot, line, path } from '../../pictures/shapes';
import { arrowHead, frame, markColor } from '../drawing/marks';
import { firstShapes } from '../drawing/things';
import { words, wrappedSvgText } from '../drawing/words';
import { starPath } from '../pictures/objects/star';
import { demoProgress } from './models';
import { arrival, paper, thing, type Frame, type Moment } from './moment';

/**
 * Each tray is a darker box with a lighter one 5 units higher, so a rim shows below. The left
 * edges at 20 and 235 sit 10 units outside the sample shapes at 30 and 245.
 */
const trays = paper + [20, 235].map((x) => box(x, 234, 105, 105, 20, inks.earth[1]) + box(x, 229, 105, 105, 20, inks.earth[0])).join('');

/**
 * Three cards take turns of 3000 ms each, and the last one stays after that. At 7000 ms the turn
 * is 2 and its own clock reads 1000, so the card has left its start at 500 and is due in its tray
 * at 2400.
 */
export function shapeFilm({ scene, elapsed, say }: Moment<'shape-sort'>): Frame {
  const turn = Math.min(3, Math.floor(elapsed / 3000));
  // The step must have at least three cards in `shapeStimuli`, or the film fails here.
  const card = shapeStimuli[scene.stepId]![turn]!;
  const way = demoProgress(elapsed - 3000 * turn, 500, 2400);
  // Only the kind picks the tray, and whatever is not a circle goes right. Halfway along, a circle
  // is at x 101 and y 155.
  const goal = card.kind === 'circle' ? 52 : 250;
  return [
    trays,
    thing('circle', 30, 240, 85, { color: SHAPE_GROUP_COLOR }),
    thing('square', 245, 240, 85, { color: SHAPE_GROUP_COLOR }),
    thing(card.kind, 150 + (goal - 150) * way, 80 + 150 * way, 0.65 * card.size, { color: card.color }),
    wrappedSvgText(say('Sort by outline, not colour', 'रंग नहीं, आकार से समूह'), 180, 35),
  ];
}

/**
 * Keyed by step. A step without a pair makes `orderFilm` throw when it takes the pair apart.
 */
const orders: Readonly<Record<string, readonly [first: string, then: string]>> = {
  'LKG03-S01': ['pick-book', 'open-book'],
  'LKG03-S02': ['place-paper', 'draw-paper'],
  'LKG03-S03': ['toy-in-box', 'close-box'],
  'C2A02-S01': ['circle', 'dot-in-circle'],
  'C2A02-S02': ['square', 'star-above-square'],
  'C2A02-S03': ['dot-in-triangle', 'colour-triangle'],
};

const arrow = line('M135 225H216', markColor, 6) + arrowHead(225, 225, 0, markColor);
const place = (x: number, number: number) => dot(x, 224, 15, markColor) + words(x, 230, number, 18, inks.cream[0]);
const places = place(75, 1) + place(275, 2);

/**
 * Both things start from x 130: `action` takes the first left to 30, then `reveal` takes the
 * second right to 230, above the numbers 1 and 2. Only `stepId` is asked of the scene, so other
 * kinds of scene can use this film too.
 */
export function orderFilm({ scene, elapsed, action, reveal, say }: Omit<Moment<'event-order'>, 'scene'> & { scene: { stepId: string } }): Frame {
  const [first, then] = orders[scene.stepId]!;
  return [
    paper + box(20, 80, 320, 110, 22, inks.peach[0]),
    // It comes from behind the first one.
    action > 0.45 && thing(then, 230 - 100 * (1 - reveal), 90, 90, { opacity: demoProgress(elapsed, 5100, 6000) }),
    thing(first, 30 + 100 * (1 - action), 90, 90, { color: firstShapes[first] }),
    arrow + places + words(75, 260, say('First', 'पहले'), 18) + words(275, 260, say('Then', 'फिर'), 18),
  ];
}

const small = dot(17, 10, 6, 'none', `stroke="${inks.peach[1]}" stroke-width="3" stroke-dasharray="3 4"`);
/** How a child would tell somebody which of the things it is: two clues that can be seen. */
const clues: Readonly<Record<string, readonly [string, string]>> = {
  'yellow-star-cup': [dot(0, 0, 17, '#F3CF67'), path(starPath(0, 1, 19), inks.honey[2])],
  'red-striped-bag': [dot(0, 0, 17, '#D98778'), [-12, 0, 12].map((x) => box(x - 3.5, -16, 7, 32, 3, inks.earth[2])).join('')],
  'large-dotted-ball': [
    dot(-10, 0, 17, inks.peach[2]) + small,
    [[-10, -9], [10, -9], [0, 3], [-11, 14], [12, 13]].map(([x, y]) => dot(x!, y!, 4.5, '#4A3340')).join(''),
  ],
};
/**
 * The divider at 180 leaves two halves of 72, with their middles at 144 and 216. The clues are
 * drawn around 0,0 so that they can be set there.
 */
const bubble = box(108, 20, 144, 56, 24, inks.violet[0]) + path('M96 92L122 70H146Z', inks.violet[0]) + line('M180 36V60', inks.violet[1], 3);

/**
 * Both frames surround the first column only, so the target has to be the first of the objects.
 */
const golden = frame(10, 95, 105, 115, 16, inks.honey[2], 6);
const plain = frame(10, 95, 105, 115, 16);

/**
 * The last thing fades to a quarter under the first clue. The second clue begins to arrive at 4000
 * ms, and the middle thing fades from 4600. The target needs an entry in `clues`.
 */
export function featuresFilm({ scene: { objects, target }, elapsed, phase, say }: Moment<'features'>): Frame {
  const captions = [
    say('Use one visible clue', 'एक दिखाई देने वाला संकेत'),
    say('Add another clue', 'एक और संकेत जोड़ो'),
    say('Together, identify just one', 'मिलकर सिर्फ एक चीज़ पहचानें'),
  ] as const;
  // The first clue rules out the last thing, the second clue the one in the middle.
  const ruledOut = [0, demoProgress(elapsed, 4600, 5600), demoProgress(elapsed, 1600, 2600)];
  return [
    paper + box(5, 214, 350, 12, 0, inks.earth[1]),
    ...objects.map((object, place) => thing(object, 15 + 115 * place, 105, 95, { opacity: 1 - 0.75 * ruledOut[place]! })),
    phase === 0 ? golden : plain,
    bubble,
    { art: clues[target]![0], x: 144, y: 48 },
    phase > 0 && { art: clues[target]![1], x: 216, y: 48, scale: arrival(elapsed, 4000) },
    wrappedSvgText(captions[phase], 180, 280),
  ];
}

const [outside, inside, edge] = [inks.sky[1], inks.sky[0], inks.sky[2]];

export function foldFilm({ elapsed, phase, ending, say }: Moment<'fold'>): Frame {
  const closed = ending === 'S01';
  const down = ending === 'S03';
  // For S01 this stays 0, so neither the wing nor the crease is drawn and the cover remains solid.
  const open = closed ? 0 : demoProgress(elapsed, 4500, 9500);
  // The half that swings open comes a little towards the child on its way.
  const near = 16 * Math.sin(Math.PI * open);
  const [width, height] = down ? [200, 110] : [100, 220];
  // The wing is flat on the crease at 0 and as large as the fixed half at 1. Halfway in the
  // upright fold its free edge is at x 230 and runs from 34 to 286, because `near` is then 16.
  const wing = down ? `M80 160H280L${280 + near} ${160 + 110 * open}H${80 - near}Z` : `M180 50L${180 + 100 * open} ${50 - near}V${270 + near}L180 270Z`;
  const crease = down ? 'M80 160H280' : 'M180 50V270';
  const captions = [
    say('Predict before opening', 'खोलने से पहले सोचो'),
    closed ? say('Keep the prediction; open in the next step', 'अंदाज़ा रखो; अगले कदम में खोलेंगे') : say('Open and look', 'खोलकर देखो'),
    closed ? say('Keep the prediction; open in the next step', 'अंदाज़ा रखो; अगले कदम में खोलेंगे') : say('Observe the visible crease', 'दिखाई देती रेखा देखो'),
  ] as const;
  // The cover comes after the inside of the fixed half and fades as the wing opens, which uncovers
  // that inside.
  return [
    paper,
    box(80, 55, width, height, 3, edge, 'opacity=".5"') + box(80, 50, width, height, 3, inside, `stroke="${edge}" stroke-width="2"`),
    open > 0 && path(wing, inside, `stroke="${edge}" stroke-width="2" stroke-linejoin="round"`),
    open > 0 && line(crease, inks.sky[3], 4, `stroke-dasharray="9 9" opacity="${open}"`),
    box(80, 50, width, height, 3, outside, `opacity="${1 - open}"`),
    wrappedSvgText(captions[phase], 180, 315),
  ];
}
