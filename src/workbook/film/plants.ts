/** Films of the plants: what can be seen, the way of the water, care, a fair comparison and a machine's claim. */
import { inks } from '../../pictures/palette';
import { box, dot, line, path } from '../../pictures/shapes';
import { cutPlant, drop, pot } from '../drawing/garden';
import { arrowHead, bead, beadTones, frame, ring } from '../drawing/marks';
import { words, wrappedSvgText } from '../drawing/words';
import { page, paper, thing, type Frame, type Moment, type Three } from './moment';

type PlantMoment = Moment<'plant'>;

/** The right leaf grows on a stalk along the water's way. */
const waterPlant =
  cutPlant({
    ground: 225,
    stem: [180, 230, 75],
    roots: 'M180 230Q150 250 125 292M180 230L220 310M180 230V330',
    hair: 'M152 256Q124 268 95 285M204 278L236 284M180 290L160 318',
    leaves: [[[180, 145], [113, 112]], [[200, 134], [266, 96]], [[180, 86], [172, 50]]],
  }) + line('M182 144L210 128', inks.leaf[2], 6);

/**
 * These points start at the tip of a root hair, go through the stem and end on the right leaf.
 * `guide` repeats them and `waterPlant` is drawn to fit, so move all three together.
 */
const waterWay = [[95, 285], [175, 245], [180, 145], [250, 105]] as const;
const guide = line('M95 285L175 245L180 145L250 105', inks.sky[1], 4, 'stroke-dasharray="1 9"');
const waterDot = bead(0, 0, 9, beadTones.sky);

/**
 * Each of the three legs takes a third of `action`, whatever its length. At 0.5 the way is 1.5, so
 * the drop is halfway along the second leg, at 177.5, 195. The caption follows the leg, not the
 * phase.
 */
function waterFilm({ elapsed, action, say }: PlantMoment): Frame {
  const way = 3 * action;
  // At the end the way is 3, and without the limit there would be no next point. Leg 2 with a full
  // step of 1 puts the drop exactly on the last point.
  const leg = Math.min(2, Math.floor(way)) as 0 | 1 | 2;
  const [from, to] = [waterWay[leg], waterWay[leg + 1]!];
  const along = (axis: 0 | 1) => from[axis] + (to[axis] - from[axis]) * (way - leg);
  const started = elapsed > 500;
  const captions = [say('Soil → roots', 'मिट्टी → जड़ें'), say('Roots → stem', 'जड़ें → तना'), say('Stem → leaves', 'तना → पत्तियाँ')] as const;
  return [waterPlant, wrappedSvgText(captions[leg], 180, 35), started && guide, started && { art: waterDot, x: along(0), y: along(1) }];
}

/**
 * Both plants share these leaves and the same stem, so one set of rings fits either picture.
 */
const leavesToSee = [[[180, 140], [110, 95]], [[180, 180], [260, 133]]] as const;
const wholePlant = cutPlant({
  ground: 240,
  stem: [180, 245, 70],
  roots: 'M180 240V320M180 240L125 302M180 240L235 302',
  hair: 'M150 274L120 272M210 274L240 270M180 290L160 312',
  leaves: leavesToSee,
});
/**
 * No roots are passed here, and the pot stands where the other plant shows them. The third ring
 * therefore falls on the pot, in keeping with its caption.
 */
const realPlant = cutPlant({ ground: 372, stem: [180, 245, 70], leaves: leavesToSee }) + pot({ x: 180, y: 235, rim: 58, foot: 40, high: 75 });
/**
 * One ring for each phase, in the order of the captions: leaf, stem, then the part below.
 */
const spots: Three<Three<number>> = [[126, 110, 38], [180, 170, 38], [180, 265, 47]];

function lookFilm({ scene, phase, say }: PlantMoment): Frame {
  const real = scene.mode === 'PL06';
  const captions = [
    say('Look at a visible leaf', 'दिखाई देती पत्ती देखो'),
    say('Look at the visible stem', 'दिखाई देता तना देखो'),
    real ? say('Inside the plant is not visible', 'पौधे का अंदरूनी भाग नहीं दिखता') : say('Look below the soil in this model', 'इस मॉडल में मिट्टी के नीचे देखो'),
  ] as const;
  return [real ? realPlant : wholePlant, wrappedSvgText(captions[phase], 180, 35, 15), ring(...spots[phase])];
}

/**
 * The petals are 5 units from the middle with a radius of 4.6, so they overlap, and the honey dot
 * drawn last covers where they meet.
 */
const flower = (x: number, y: number, tone: string) =>
  line(`M${x} ${y + 20}V${y}`, inks.leaf[2], 3) +
  [[-5, 0], [5, 0], [0, -5], [0, 5]].map(([dx, dy]) => dot(x + dx!, y + dy!, 4.6, tone)).join('') +
  dot(x, y, 3.4, inks.honey[1]);
const bed =
  page(inks.sky[0]) +
  path('M5 196Q90 182 180 192T355 190V329Q355 355 329 355H31Q5 355 5 329Z', inks.leaf[0]) +
  path('M5 318Q90 300 190 316T355 308V329Q355 355 329 355H31Q5 355 5 329Z', inks.leaf[1], 'opacity=".6"') +
  flower(48, 306, inks.rose[1]) +
  flower(74, 318, '#FFFFFF') +
  flower(298, 312, inks.violet[1]) +
  flower(322, 300, inks.rose[1]);
const sun = dot(0, 0, 31, inks.honey[0]) + dot(0, 0, 24, inks.honey[1]);
/**
 * Left, top, width and height of the frame in each phase: round the sun, the drop, then the plant.
 * Moving one of those in `careFilm` means moving its frame here.
 */
const needs: Three<readonly [number, number, number, number]> = [[258, 25, 65, 110], [35, 25, 65, 110], [110, 75, 145, 140]];

/**
 * The sun and the drop are bright only in their own phase. In the last phase both are dim and the
 * frame turns to the plant.
 */
function careFilm({ phase, say }: PlantMoment): Frame {
  const captions = [say('Suitable light', 'सही रोशनी'), say('Suitable water', 'सही पानी'), say('Check this plant’s needs', 'इस पौधे की ज़रूरत जाँचो')] as const;
  return [
    bed,
    thing('plant-stem', 145, 85, 110),
    { art: sun, x: 290, y: 55, opacity: phase === 0 ? 1 : 0.45 },
    { art: drop(0, -21, 43), x: 65, y: 101, opacity: phase === 1 ? 1 : 0.45 },
    frame(...needs[phase], 18),
    wrappedSvgText(captions[phase], 180, 270),
  ];
}

/**
 * Drawn around 0,0, so a card is placed by its middle: at 98, 57.5 it covers 38 to 158 across and
 * 30 to 85 down.
 */
const lightCard = (tone: string, inside: string) => box(-60, -27.5, 120, 55, 14, tone) + inside;
const brightCard = lightCard(
  inks.honey[1],
  dot(0, 0, 15, inks.honey[0]) + line('M0 -23V-21M0 23V21M-23 0H-21M23 0H21M-16 -16L-15 -15M16 -16L15 -15M-16 16L-15 15M16 16L15 15', inks.honey[0], 4),
);
const greyCard = lightCard('#A5A2B2', path('M8 -14A15 15 0 1 0 13 9A13 13 0 0 1 8 -14Z', '#D6D4DE'));
/**
 * The second column is the first one moved 175 to the right. The plants at 65 and 240 and the
 * cards at 98 and 273 keep the same distance, so that the two sides match.
 */
const columns =
  paper +
  [0, 175]
    .map((x) => box(22 + x, 20, 141, 246, 20, inks.leaf[0]) + box(52 + x, 236, 95, 8, 4, inks.sky[2]) + box(52 + x, 236, 60, 3, 1.5, inks.sky[1]))
    .join('');

/**
 * The plants are drawn alike in every phase, and the light card is the one thing that differs.
 * `reveal` dims the grey card from 1 to 0.35.
 */
function fairFilm({ phase, reveal, say }: PlantMoment): Frame {
  const captions = [
    say('Match the plants and water', 'पौधे और पानी समान रखो'),
    say('Change only light', 'सिर्फ रोशनी बदलो'),
    say('Keep the other conditions alike', 'बाकी बातें समान रखो'),
  ] as const;
  return [
    columns,
    thing('plant-stem', 65, 125, 80),
    thing('plant-stem', 240, 125, 80),
    { art: brightCard, x: 98, y: 57.5 },
    { art: greyCard, x: 273, y: 57.5, opacity: 1 - 0.65 * reveal },
    wrappedSvgText(captions[phase], 180, 300),
  ];
}

/** The claim itself stands above the drawing. */
const rootsDrink = cutPlant({
  ground: 225,
  stem: [185, 230, 75],
  roots: 'M185 230Q154 248 125 292M185 230L220 310M185 230V330',
  hair: 'M125 292L95 285M206 278L232 272',
  leaves: [[[185, 150], [115, 112]], [[185, 118], [262, 100]]],
});
/**
 * The head sits at 150, 265, which is also where the small dot of `claimFilm` ends its way. The
 * cream line ties the word to a root.
 */
const intoTheRoot = line('M70 290Q104 300 138 270', inks.sky[1], 7) + arrowHead(150, 265, -28, inks.sky[1]) + line('M245 285L210 275', inks.cream[0], 3);
const smallDot = bead(0, 0, 7, beadTones.sky);

/**
 * One step has its own picture, in which the dot moves with `action`. Every other step that comes
 * here gets a still plant and a drop, and only the caption changes.
 */
function claimFilm({ scene, phase, action, say }: PlantMoment): Frame {
  const aboutRoots = scene.stepId === 'PL08-S03';
  const captions = [
    say('Read this claim', 'यह दावा पढ़ो'),
    aboutRoots ? say('Match the arrow to roots', 'तीर को जड़ों से मिलाओ') : say('Check the plant’s needs', 'पौधे की ज़रूरत जाँचो'),
    say('Check each new claim', 'हर नया दावा जाँचो'),
  ] as const;
  const caption = wrappedSvgText(captions[phase], 180, 35, 16);
  if (aboutRoots) {
    return [
      rootsDrink,
      caption,
      intoTheRoot + words(270, 290, say('roots', 'जड़ें'), 17, inks.cream[0]),
      { art: smallDot, x: 70 + 80 * action, y: 290 - 25 * action },
    ];
  }
  return [
    bed,
    caption,
    thing('plant-stem', 130, 90, 110),
    drop(70, 135, 43),
    wrappedSvgText(say('Check with this plant’s carer', 'इस पौधे के देखभाल करने वाले से जाँचो'), 180, 270, 16),
  ];
}

/**
 * Keyed by mode. A mode that is not listed falls through to `claimFilm`, so a new mode needs an
 * entry to get any other film.
 */
const films: Readonly<Record<string, (moment: PlantMoment) => Frame>> = {
  PL01: lookFilm,
  PL02: waterFilm,
  PL03: careFilm,
  PL04: waterFilm,
  PL05: fairFilm,
  PL06: lookFilm,
  PL07: waterFilm,
};

export const plantFilm = (moment: PlantMoment) => (films[moment.scene.mode] ?? claimFilm)(moment);
