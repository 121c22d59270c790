/** Films of sorting, of what comes first, of clues that add up, and of a sheet that is folded. */
import { shapeStimuli, SHAPE_GROUP_COLOR } from '../../content/workbook/interaction';
import { inks } from '../../pictures/palette';
import { box, line, path } from '../../pictures/shapes';
import { arrowHead, frame, markColor } from '../drawing/marks';
import { firstShapes } from '../drawing/things';
import { words, wrappedSvgText } from '../drawing/words';
import { demoProgress } from './models';
import { page, thing, type Frame, type Moment } from './moment';

const trays = page(inks.cream[0]) + [20, 235].map((x) => box(x, 234, 105, 105, 20, inks.earth[1]) + box(x, 229, 105, 105, 20, inks.earth[0])).join('');

export function shapeFilm({ scene, elapsed, say }: Moment<'shape-sort'>): Frame {
  const turn = Math.min(3, Math.floor(elapsed / 3000));
  const card = shapeStimuli[scene.stepId]![turn]!;
  const way = demoProgress(elapsed - 3000 * turn, 500, 2400);
  const goal = card.kind === 'circle' ? 52 : 250;
  return [
    trays,
    thing('circle', 30, 240, 85, { color: SHAPE_GROUP_COLOR }),
    thing('square', 245, 240, 85, { color: SHAPE_GROUP_COLOR }),
    thing(card.kind, 150 + (goal - 150) * way, 80 + 150 * way, 0.65 * card.size, { color: card.color }),
    wrappedSvgText(say('Sort by outline, not colour', 'रंग नहीं, आकार से समूह'), 180, 35),
  ];
}

const orders: Readonly<Record<string, readonly [first: string, then: string]>> = {
  'LKG03-S01': ['pick-book', 'open-book'],
  'LKG03-S02': ['place-paper', 'draw-paper'],
  'LKG03-S03': ['toy-in-box', 'close-box'],
  'C2A02-S01': ['circle', 'dot-in-circle'],
  'C2A02-S02': ['square', 'star-above-square'],
  'C2A02-S03': ['dot-in-triangle', 'colour-triangle'],
};

const arrow = line('M135 225H216', markColor, 6) + arrowHead(225, 225, 0, markColor);

export function orderFilm({ scene, elapsed, action, reveal, say }: Omit<Moment<'event-order'>, 'scene'> & { scene: { stepId: string } }): Frame {
  const [first, then] = orders[scene.stepId]!;
  return [
    page(inks.cream[0]) + box(20, 80, 320, 110, 22, inks.peach[0]),
    // It comes from behind the first one.
    action > 0.45 && thing(then, 230 - 100 * (1 - reveal), 90, 90, { opacity: demoProgress(elapsed, 5100, 6000) }),
    thing(first, 30 + 100 * (1 - action), 90, 90, { color: firstShapes[first] }),
    arrow + words(75, 260, say('First', 'पहले'), 18) + words(275, 260, say('Then', 'फिर'), 18),
  ];
}

const golden = frame(10, 95, 105, 115, 16, inks.honey[2], 6);
const plain = frame(10, 95, 105, 115, 16);

export function featuresFilm({ scene: { objects }, elapsed, phase, say }: Moment<'features'>): Frame {
  const captions = [say('Use one visible clue', 'एक दिखाई देने वाला संकेत'), say('Add another clue', 'एक और संकेत जोड़ो'), say('Together, identify just one', 'मिलकर सिर्फ एक चीज़ पहचानें')] as const;
  // The first clue rules out the last thing, the second clue the one in the middle.
  const ruledOut = [0, demoProgress(elapsed, 4600, 5600), demoProgress(elapsed, 1600, 2600)];
  return [
    page(inks.cream[0]) + box(5, 214, 350, 12, 0, inks.earth[1]),
    ...objects.map((object, place) => thing(object, 15 + 115 * place, 105, 95, { opacity: 1 - 0.75 * ruledOut[place]! })),
    phase === 0 ? golden : plain,
    wrappedSvgText(captions[phase], 180, 280),
  ];
}

const [paper, back, edge] = [inks.sky[1], inks.sky[0], inks.sky[2]];

export function foldFilm({ elapsed, phase, ending, say }: Moment<'fold'>): Frame {
  const closed = ending === 'S01';
  const down = ending === 'S03';
  const open = closed ? 0 : demoProgress(elapsed, 4500, 9500);
  // The half that swings open comes a little towards the child on its way.
  const near = 16 * Math.sin(Math.PI * open);
  const [width, height] = down ? [200, 110] : [100, 220];
  const wing = down
    ? `M80 160H280L${280 + near} ${160 + 110 * open}H${80 - near}Z`
    : `M180 50L${180 + 100 * open} ${50 - near}V${270 + near}L180 270Z`;
  const crease = down ? 'M80 160H280' : 'M180 50V270';
  const captions = [
    say('Predict before opening', 'खोलने से पहले सोचो'),
    closed ? say('Keep the prediction; open in the next step', 'अंदाज़ा रखो; अगले कदम में खोलेंगे') : say('Open and look', 'खोलकर देखो'),
    closed ? say('Keep the prediction; open in the next step', 'अंदाज़ा रखो; अगले कदम में खोलेंगे') : say('Observe the visible crease', 'दिखाई देती रेखा देखो'),
  ] as const;
  return [
    page(inks.cream[0]),
    box(80, 55, width, height, 3, edge, 'opacity=".5"') + box(80, 50, width, height, 3, back, `stroke="${edge}" stroke-width="2"`),
    open > 0 && path(wing, back, `stroke="${edge}" stroke-width="2" stroke-linejoin="round"`),
    open > 0 && line(crease, inks.sky[3], 4, `stroke-dasharray="9 9" opacity="${open}"`),
    box(80, 50, width, height, 3, paper, `opacity="${1 - open}"`),
    wrappedSvgText(captions[phase], 180, 315),
  ];
}
