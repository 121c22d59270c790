/** Films of tens, lengths and parts of a whole. */
import { inks } from '../../pictures/palette';
import { box, dot, line } from '../../pictures/shapes';
import { bead, beadTones, markColor, tenBeads } from '../drawing/marks';
import { chikki, chikkiCut, fractionBar, paperStrip, quarterLine, ruler, unitBlock } from '../drawing/papers';
import { words, wrappedSvgText } from '../drawing/words';
import { countedUp, demoProgress, fractionComparison, fractionMidpoint, rulerGapModel, tensModel } from './models';
import { arrival, list, paper, turnOf, type Frame, type Moment } from './moment';

/**
 * Moved by half its width and height, so that the card's middle is at the origin and it grows from
 * there when it arrives.
 */
const beadCard = `<g transform="translate(-49 -50)">${tenBeads({ width: 98, height: 100, left: 14, top: 28, apart: 36 })}</g>`;
const looseBead = bead(0, 0, 7, beadTones.sky);
const counterTop = paper + box(5, 196, 350, 48, 0, inks.leaf[0]) + box(5, 240, 350, 12, 0, inks.earth[1]);

export function tensFilm({ scene, elapsed, say }: Moment<'place-value'>): Frame {
  const [tens, ones] = scene.groups;
  // Tens come one by one but the ones all together at 6500 ms, the same moment that their
  // `arrival` below must use. For 24 the second ten is there at 5500, so the total is told at
  // 6500. For 36 the third ten comes only after 6833, and until then the caption counts two
  // bundles.
  const { shownTens, shownOnes, complete, total } = tensModel(elapsed, tens, ones);
  return [
    counterTop,
    ...list(tens).map((ten) => ten < shownTens && { art: beadCard, x: 64 + 108 * ten, y: 115, scale: arrival(elapsed, turnOf(ten, tens)) }),
    ...list(ones).map((one) => one < shownOnes && { art: looseBead, x: 35 + 32 * one, y: 220, scale: arrival(elapsed, 6500) }),
    wrappedSvgText(complete ? say(`${total} altogether`, `${total} कुल`) : say(`${shownTens} ten-bundles shown`, `दस के ${shownTens} समूह दिखते हैं`), 180, 315),
  ];
}

const tile = { high: unitBlock(28), low: unitBlock(24) } as const;
const ends = line('M30 62V176M192 62V176', inks.rose[2], 2.5, 'stroke-dasharray="1 7"');
const measuredRibbon = paper + ends + paperStrip(30, 70, 162, 32);

export function rulerFilm({ scene: { start, end, mode }, elapsed, action, say }: Moment<'ruler'>): Frame {
  if (mode === 'gaps-versus-touching') {
    // Five tiles spaced 33.75 apart end at 30 + 4 × 33.75 + 27 = 192, exactly where the strip
    // ends. Closed up to 27 they end at 165, which leaves room for one more. At 8000 ms the sixth
    // starts 60 too far right and slides to 165 by 8400.
    const model = rulerGapModel(elapsed);
    const captions = {
      gapped: say('Five pieces have gaps between them', 'पाँच टुकड़ों के बीच खाली जगह है'),
      closing: say('Close the gaps; the strip is not covered', 'जगह बंद करो; पट्टी अभी पूरी नहीं ढकी'),
      covered: say('Six touching units cover the strip', 'छह सटी इकाइयों से पट्टी ढकती है'),
    };
    // The sixth one slides in from the right.
    const late = 60 * (1 - demoProgress(elapsed, 8000, 8400));
    return [
      measuredRibbon,
      ...list(model.count).map((place) => ({ art: tile.high, x: model.start + place * model.spacing + (place === 5 ? late : 0), y: 140 })),
      wrappedSvgText(captions[model.status], 180, 260, 16),
    ];
  }
  // One unit is 27 wide and 0 lies at x 30, for the strip and the tiles alike. From 2 to 6 the
  // strip starts at 84 and is 108 wide, and its second unit fades in from 3500 ms.
  const length = end - start;
  const counted = countedUp(action, length);
  return [
    paper + ruler({ edge: 68, y: 180, ticks: [165, 192], label: 220, size: 15 }) + paperStrip(30 + 27 * start, 80, 27 * length, 38),
    ...list(length).map(
      (place) =>
        place < counted && {
          art: tile.low,
          x: 30 + 27 * (start + place),
          y: 127,
          opacity: demoProgress(elapsed, turnOf(place, length), turnOf(place, length) + 250),
        },
    ),
    wrappedSvgText(say(`${counted} of ${length} intervals highlighted`, `${length} में से ${counted} इकाइयाँ दिखाई गईं`), 180, 290),
  ];
}

const sweetBars = paper + chikki(70, 60) + chikki(170, 60) + [75, 150, 225].map((x) => `<g transform="translate(${30 + x} 70)">${chikkiCut(60)}</g>`).join('');
const movingCut = chikkiCut(60);
const pointOnLine = dot(fractionMidpoint, 170, 10, markColor) + dot(fractionMidpoint, 170, 6, inks.honey[1]);
/**
 * The block is 72 wide with 1.5 free on its left, so neighbours placed 75 apart show a gap of 3.
 */
const quarterBlock = box(1.5, 0, 72, 16, 6, inks.leaf[2]) + box(1.5, 0, 72, 13, 6, inks.leaf[1]);

export function fractionFilm({ scene: { mode }, elapsed, phase, reveal, say }: Moment<'fractions'>): Frame {
  if (mode === 'equal-versus-unequal') {
    // The cuts start at 65, 175 and 275, which makes parts of 35, 110, 100 and 55 on a bar from 30
    // to 330. They end at 105, 180 and 255, in line with the fixed cuts of the bar above, so each
    // part is 75 wide.
    const cuts = [65 + 40 * reveal, 175 + 5 * reveal, 275 - 20 * reveal];
    const caption =
      reveal === 1
        ? say('Fourths need four equal parts', 'चौथाई के लिए चार बराबर हिस्से चाहिए')
        : elapsed < 4000
          ? say('Four pieces can be unequal', 'चार हिस्से अलग माप के हो सकते हैं')
          : say('Compare and equalise the widths', 'चौड़ाई मिलाकर बराबर करो');
    return [sweetBars, ...cuts.map((x) => ({ art: movingCut, x, y: 170 })), wrappedSvgText(caption, 180, 300, 16)];
  }
  if (mode === 'number-line') {
    // The first block's drop is over at 0 ms, so it is lying there when the film opens. The second
    // falls 24 from 4000 to 4350, and together they reach x 180, where the point is. The point
    // comes later in the list to stay on top.
    return [
      paper + quarterLine(170, 215),
      ...[0, 1].map(
        (place) =>
          (place === 0 || elapsed >= 4000) && {
            art: quarterBlock,
            x: 30 + 75 * place,
            y: 132 - 24 * (1 - demoProgress(elapsed, place ? 4000 : -1000, place ? 4350 : 0)),
          },
      ),
      pointOnLine + words(180, 120, '1/2', 18) + words(180, 245, '2/4', 18),
      wrappedSvgText(say('Two names, the same point', 'दो नाम, एक ही बिंदु'), 180, 300),
    ];
  }
  const { quartersShaded, lowerValue } = fractionComparison(elapsed);
  // Picked by the third of the film, whose second part begins at 4000 ms, just when
  // `fractionComparison` shades the second quarter. In the last third only the words change: both
  // bars are already shaded for 150.
  const captions = [
    say('A half is greater than one quarter', 'आधा एक चौथाई से बड़ा है'),
    say('A half covers two quarters', 'आधे में दो चौथाई आते हैं'),
    say('1/2 and 2/4 are the same amount', '1/2 और 2/4 समान मात्रा हैं'),
  ] as const;
  return [
    paper + fractionBar({ y: 70, height: 55, cuts: [150], shaded: 150 }),
    fractionBar({ y: 160, height: 55, cuts: [75, 150, 225], shaded: 75 * quartersShaded }),
    words(15, 108, '1/2', 14) + words(15, 198, lowerValue, 14),
    wrappedSvgText(captions[phase], 180, 290, 16),
  ];
}
