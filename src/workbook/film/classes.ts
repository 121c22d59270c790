/** Films for those who read: tens, lengths, charts, fractions, fair comparisons and plans. */
import { inks } from '../../pictures/palette';
import { box, dot, line, path } from '../../pictures/shapes';
import { closedBox } from '../drawing/boxes';
import { counter, flatPaper, foldedPaper, support } from '../drawing/bridge';
import { bead, beadTones, frame, markColor, tenBeads, type Tones } from '../drawing/marks';
import { chikki, chikkiCut, fractionBar, paperStrip, quarterLine, ruler, unitBlock } from '../drawing/papers';
import { scrapPile, underTable } from '../drawing/scraps';
import { words, wrappedSvgText } from '../drawing/words';
import { starPath } from '../pictures/objects/star';
import { countedUp, demoProgress, fractionComparison, fractionMidpoint, rulerGapModel, tensModel } from './models';
import { arrival, list, page, thing, turnOf, type Frame, type Moment } from './moment';

/**
 * Built once for the module, like the other fixed strings below, so that films reuse the same art
 * on each frame instead of making it again.
 */
const paper = page(inks.cream[0]);

/**
 * The shift of half the width and height puts the card's middle at the origin. Scaling happens
 * about the origin, so without it a card would grow out of its corner as it arrives.
 */
const beadCard = `<g transform="translate(-49 -50)">${tenBeads({ width: 98, height: 100, left: 14, top: 28, apart: 36 })}</g>`;
const looseBead = bead(0, 0, 7, beadTones.sky);
const counterTop = paper + box(5, 196, 350, 48, 0, inks.leaf[0]) + box(5, 240, 350, 12, 0, inks.earth[1]);

/**
 * Ten-cards arrive one by one, each at its own turn, and the loose beads together at 6500 ms.
 * Cards stand 108 apart from x 64 and are 98 wide, so three fit on the canvas. The caption gives
 * the total once the model reports it complete, and until then the number of tens shown.
 */
export function tensFilm({ scene, elapsed, say }: Moment<'place-value'>): Frame {
  const [tens, ones] = scene.groups;
  const { shownTens, shownOnes, complete, total } = tensModel(elapsed, tens, ones);
  return [
    counterTop,
    ...list(tens).map((ten) => ten < shownTens && { art: beadCard, x: 64 + 108 * ten, y: 115, scale: arrival(elapsed, turnOf(ten, tens)) }),
    ...list(ones).map((one) => one < shownOnes && { art: looseBead, x: 35 + 32 * one, y: 220, scale: arrival(elapsed, 6500) }),
    wrappedSvgText(complete ? say(`${total} altogether`, `${total} कुल`) : say(`${shownTens} ten-bundles shown`, `दस के ${shownTens} समूह दिखते हैं`), 180, 315),
  ];
}

const doorstep = paper + box(5, 252, 350, 16, 0, inks.earth[0]) + box(5, 264, 350, 8, 0, inks.earth[1]);
/**
 * Fixed drawings with their position built in, so they are placed without x and y, unlike the
 * bags, which go through thing.
 */
const boxes = [closedBox('blue', 30, 65, 110, 195, 82), closedBox('yellow', 220, 130, 110, 130, 147)] as const;

export function closedFilm({ scene: { objects }, phase, say }: Moment<'visible-hidden'>): Frame {
  // One object that isn't a bag is enough to choose the doorstep and the box-sized frame; an empty
  // list counts as bags.
  const bags = objects.every((object) => object.includes('bag'));
  // Must agree with the positions of the boxes above: changing a box's top or height means
  // changing its pair here, or the frame no longer surrounds it. The caption changes a phase later
  // than the frame does.
  const [top, high] = bags ? [75, 140] : phase === 0 ? [60, 205] : [125, 140];
  return [
    bags ? paper + box(5, 190, 350, 16, 0, inks.earth[0]) + box(5, 202, 350, 8, 0, inks.earth[1]) : doorstep,
    ...objects.map((object, place) => (object.includes('bag') ? thing(object, place ? 225 : 40, 90, 110) : boxes[place ? 1 : 0])),
    frame(phase === 0 ? 25 : 215, top, 120, high, 12),
    wrappedSvgText(phase === 2 ? say('The inside and weight need another check', 'अंदर और वज़न अलग जाँचने होंगे') : say('Compare the visible outside', 'दिखाई देते बाहरी भाग मिलाओ'), 180, 315),
  ];
}

const tile = { high: unitBlock(28), low: unitBlock(24) } as const;
/**
 * The dotted lines stand at the two ends of the ribbon, 30 and 192, so it can be seen whether the
 * pieces reach them.
 */
const ends = line('M30 62V176M192 62V176', inks.rose[2], 2.5, 'stroke-dasharray="1 7"');
/**
 * The ribbon is 162 long, six units of 27.
 */
const measuredRibbon = paper + ends + paperStrip(30, 70, 162, 32);

/**
 * Holds two films. The gaps mode returns early with its own picture and doesn't use start or end;
 * the rest of the method measures a strip laid along the ruler.
 */
export function rulerFilm({ scene: { start, end, mode }, elapsed, action, say }: Moment<'ruler'>): Frame {
  if (mode === 'gaps-versus-touching') {
    const model = rulerGapModel(elapsed);
    const captions = {
      gapped: say('Five pieces have gaps between them', 'पाँच टुकड़ों के बीच खाली जगह है'),
      closing: say('Close the gaps; the strip is not covered', 'जगह बंद करो; पट्टी अभी पूरी नहीं ढकी'),
      covered: say('Six touching units cover the strip', 'छह सटी इकाइयों से पट्टी ढकती है'),
    };
    // The sixth one slides in from the right.
    const late = 60 * (1 - demoProgress(elapsed, 8000, 8400));
    // The model gives how many pieces there are and how far apart they stand, so closing the gaps
    // is a change of spacing. The sixth piece starts 60 further right at 8000 ms and is in line by
    // 8400.
    return [
      measuredRibbon,
      ...list(model.count).map((place) => ({ art: tile.high, x: model.start + place * model.spacing + (place === 5 ? late : 0), y: 140 })),
      wrappedSvgText(captions[model.status], 180, 260, 16),
    ];
  }
  // Counts intervals and not the mark at the end: from 2 to 5 is 3 units, even though the strip
  // stops at 5. That strip starts at x 84 and is 81 long, at 27 per unit.
  const length = end - start;
  // Says how many units are lit so far. The caption uses the same number, so words and blocks
  // agree, while each new block fades in over 250 ms.
  const counted = countedUp(action, length);
  return [
    paper + ruler({ edge: 68, y: 180, ticks: [165, 192], label: 220, size: 15 }) + paperStrip(30 + 27 * start, 80, 27 * length, 38),
    ...list(length).map((place) => place < counted && { art: tile.low, x: 30 + 27 * (start + place), y: 127, opacity: demoProgress(elapsed, turnOf(place, length), turnOf(place, length) + 250) }),
    wrappedSvgText(say(`${counted} of ${length} intervals highlighted`, `${length} में से ${counted} इकाइयाँ दिखाई गईं`), 180, 290),
  ];
}

const chartDot = bead(0, 0, 12, beadTones.sky);
const star = path(starPath(0, 1.5, 15), inks.honey[3], 'stroke-linejoin="round"') + path(starPath(0, 0, 14), inks.honey[1]);
/** What is counted, laid out below the chart: books on their shelf, or cards in the pairs that each get a star. */
const spine = (tones: Tones, place: number) => box(-5.5, -(34 + ((place * 5) % 9)), 11, 34 + ((place * 5) % 9), 2, tones[1]) + box(-5.5, -26, 11, 4, 0, tones[0]);
/**
 * Drawn once, upright from y 0, so that a book placed at the shelf's height stands on it.
 */
const spines = [beadTones.peach, beadTones.leaf, beadTones.violet].map((tones) => list(8).map((place) => spine(tones, place)));
const bookshelf = box(24, 336, 312, 8, 4, inks.earth[1]);
const cards = [box(-9, -9, 18, 18, 3, inks.sky[2]), dot(0, 0, 10, inks.peach[2])];

const twoMarks = bead(-8, 0, 4, beadTones.peach) + bead(8, 0, 4, beadTones.peach);

export function chartFilm({ scene: { mode, rows, key }, elapsed, phase, say }: Moment<'pictograph'>): Frame {
  const stars = mode === 'construct-from-table';
  // The band, the lifted things and the small marks all take their row from this one value, which
  // keeps them on the same row.
  const marked = Math.min(phase, rows.length - 1);
  // Rows lie 75 apart, the same step as the band and the counts: the third mark of the second row
  // is at (245, 169).
  const places = rows.flatMap(({ count }, row) => list(Math.floor(count / key)).map((place) => ({ row, x: 135 + 55 * place, y: 94 + 75 * row })));
  // Flattened over the rows so that index runs on without restarting, and the things form one
  // line. Books step 14.5 with 12 more between rows, so with three rows 19 books fit on the shelf.
  // Cards get 9 extra after each two: x 54, 78, then 111.
  const counted = rows.flatMap(({ count }, row) => list(count).map((place) => ({ row, place })));
  const lift = (row: number) => (row === marked ? -6 * demoProgress(elapsed, 4000 * marked, 4000 * marked + 350) : 0);
  // Order matters: the band comes before the counts and marks, which would otherwise be hidden
  // behind it.
  return [
    stars ? paper : paper + bookshelf,
    ...counted.map(({ row, place }, index) =>
      stars
        ? { art: cards[row]!, x: 54 + 24 * index + 9 * Math.floor(index / 2), y: 290 + lift(row) }
        : { art: spines[row]![place]!, x: 44 + 14.5 * index + 12 * row, y: 336 + lift(row) },
    ),
    box(14, 62 + 75 * marked, 332, 66, 16, inks.honey[0]),
    wrappedSvgText(stars ? say(`One star = ${key} cards`, `एक तारा = ${key} कार्ड`) : say(`One dot = ${key} books`, `एक बिंदी = ${key} किताबें`), 180, 35),
    ...rows.map(({ count }, row) => words(40, 100 + 75 * row, count, 18)),
    ...places.map(({ x, y }) => ({ art: stars ? star : chartDot, x, y })),
    ...places.map(({ row, x, y }) => row === marked && { art: twoMarks, x, y: y + 22, scale: arrival(elapsed, 4000 * marked || -1000) }),
  ];
}

/**
 * The upper bar has its cuts built in at 105, 180 and 255, as the equal parts to compare with. The
 * lower one is left whole for the moving cuts.
 */
const sweetBars = paper + chikki(70, 60) + chikki(170, 60) + [75, 150, 225].map((x) => `<g transform="translate(${30 + x} 70)">${chikkiCut(60)}</g>`).join('');
const movingCut = chikkiCut(60);
const pointOnLine = dot(fractionMidpoint, 170, 10, markColor) + dot(fractionMidpoint, 170, 6, inks.honey[1]);
/**
 * Is 72 wide and starts 1.5 in, so two blocks set 75 apart show a gap of 3 between them.
 */
const quarterBlock = box(1.5, 0, 72, 16, 6, inks.leaf[2]) + box(1.5, 0, 72, 13, 6, inks.leaf[1]);

/**
 * Each mode has its own picture: two return early and the two-bar comparison is what remains for
 * any other mode. Captions follow reveal and elapsed in the first, and the phase in the last.
 */
export function fractionFilm({ scene: { mode }, elapsed, phase, reveal, say }: Moment<'fractions'>): Frame {
  if (mode === 'equal-versus-unequal') {
    // Start at 65, 175 and 275, plainly uneven, and end at 105, 180 and 255 when reveal is 1,
    // right under the fixed cuts of the upper bar.
    const cuts = [65 + 40 * reveal, 175 + 5 * reveal, 275 - 20 * reveal];
    // The equal-parts wording waits for reveal to be exactly 1, so it isn't shown while the cuts
    // still move. Before that the caption changes once, at 4000 ms.
    const caption =
      reveal === 1
        ? say('Fourths need four equal parts', 'चौथाई के लिए चार बराबर हिस्से चाहिए')
        : elapsed < 4000
          ? say('Four pieces can be unequal', 'चार हिस्से अलग माप के हो सकते हैं')
          : say('Compare and equalise the widths', 'चौड़ाई मिलाकर बराबर करो');
    return [sweetBars, ...cuts.map((x) => ({ art: movingCut, x, y: 170 })), wrappedSvgText(caption, 180, 300, 16)];
  }
  if (mode === 'number-line') {
    // The first quarter lies there from the start because its drop is timed to end at 0. The
    // second appears at 4000 ms, 24 above its place, and is down by 4350. Together they run from
    // 30 to 180, the x of both labels.
    return [
      paper + quarterLine(170, 215),
      ...[0, 1].map((place) => (place === 0 || elapsed >= 4000) && { art: quarterBlock, x: 30 + 75 * place, y: 132 - 24 * (1 - demoProgress(elapsed, place ? 4000 : -1000, place ? 4350 : 0)) }),
      pointOnLine + words(180, 120, '1/2', 18) + words(180, 245, '2/4', 18),
      wrappedSvgText(say('Two names, the same point', 'दो नाम, एक ही बिंदु'), 180, 300),
    ];
  }
  const { quartersShaded, lowerValue } = fractionComparison(elapsed);
  const captions = [
    say('A half is greater than one quarter', 'आधा एक चौथाई से बड़ा है'),
    say('A half covers two quarters', 'आधे में दो चौथाई आते हैं'),
    say('1/2 and 2/4 are the same amount', '1/2 और 2/4 समान मात्रा हैं'),
  ] as const;
  // Each shaded quarter adds 75, so two make 150, the same length as the shaded half above. The
  // cuts of the lower bar sit at those same steps, so shading ends on a cut.
  return [
    paper + fractionBar({ y: 70, height: 55, cuts: [150], shaded: 150 }),
    fractionBar({ y: 160, height: 55, cuts: [75, 150, 225], shaded: 75 * quartersShaded }),
    words(15, 108, '1/2', 14) + words(15, 198, lowerValue, 14),
    wrappedSvgText(captions[phase], 180, 290, 16),
  ];
}

/**
 * The lower bridge is the upper one moved down by 120, the same number passed to loads for the
 * folded sheet; they have to change together.
 */
const bridgeGround = paper + [155, 275].map((y) => box(20, y, 320, 8, 4, inks.leaf[1])).join('') + [0, 120].map((down) => support(40, 100 + down, 55, 55) + support(265, 100 + down, 55, 55)).join('');

export function bridgeFilm({ scene: { mode }, elapsed, phase, say }: Moment<'fair-comparison'>): Frame {
  const results = mode === 'results';
  // Result scenes show counters in each phase, as their trials are already done. The others keep
  // both sheets empty until the last phase, after the fold has finished.
  const loaded = results || phase === 2;
  const fold = results ? 1 : demoProgress(elapsed, 4000, 4500);
  const [flat, folded] = results ? [phase === 2 ? 4 : 3, 5] : [3, 3];
  // Three captions in phase order. The first two results captions are alike because the first
  // trial stays on view for two phases.
  const captions = results
    ? ([say('Trial 1: flat 3, folded 5', 'कोशिश 1: चपटा 3, मोड़ा 5'), say('Trial 1: flat 3, folded 5', 'कोशिश 1: चपटा 3, मोड़ा 5'), say('Trial 2: flat 4, folded 5', 'कोशिश 2: चपटा 4, मोड़ा 5')] as const)
    : ([say('Same original paper and gap', 'मूल कागज़ और दूरी समान'), say('Change paper form only', 'सिर्फ कागज़ का रूप बदलो'), say('Compare with the same loading rule', 'रखने का एक नियम रखकर मिलाओ')] as const);
  // They are laid down one at a time, and the flat sheet gives way a little under each.
  const landing = (place: number) => (results ? 0 : 8000 + 300 * place);
  // The zero test is what makes results stand still: landing gives 0 there, and treating 0 as a
  // real start time would make those counters fall at the film's opening.
  const landed = (place: number, since = landing(place)) => (since ? demoProgress(elapsed, since, since + 350) : 1);
  const onFlat = (place: number) => landed(place, place === 3 ? 8000 : undefined);
  // Stays 0 while nothing is loaded. It adds up partial landings too, so the sheet sinks along
  // with a falling counter and not in a jump.
  const sag = loaded ? list(flat).reduce((sum, place) => sum + 1.6 * onFlat(place), 0) : 0;
  const loads = (count: number, down: number, foot: number, way: (place: number) => number) =>
    list(5).map((place) => loaded && place < count && way(place) > 0 && { art: counter(0, 0, foot), x: 155 + 18 * place, y: 85 + down - 40 * (1 - way(place)) });
  // Sheets come before the counters so that these are painted on top. At fold 1 the lower sheet's
  // base has drawn in from 80 and 280 to 100 and 260, and its top is at 200.
  return [
    bridgeGround,
    flatPaper(100, sag),
    fold === 0 ? flatPaper(220) : foldedPaper([80, 80 + 20 * fold, 280, 280 - 20 * fold], 220, 220 - 20 * fold),
    ...loads(flat, 0, 12 + sag, onFlat),
    ...loads(folded, 120, 8, landed),
    wrappedSvgText(captions[phase], 180, 35),
  ];
}

/**
 * The darker slab lies 4 lower and is drawn first, so just its bottom edge shows as the table's
 * thickness.
 */
const tableTop = (places: number) =>
  box(0, 4, 145, 80, 10, inks.earth[2]) + box(0, 0, 145, 80, 10, inks.earth[0]) + list(places).map((place) => bead(15 + 42 * (place % 3), 18 + 38 * Math.floor(place / 3), 7, beadTones.leaf)).join('');

const dealt = (places: number, cards: number) =>
  list(places)
    .flatMap((place) =>
      list(cards).map((card) => {
        // The start at 29 puts cards 11 below the bead's centre, clear of its radius of 7
        // whichever place it is.
        const [x, y] = [6 + 42 * (place % 3) + 10 * card, 29 + 38 * Math.floor(place / 3)];
        return box(x, y, 7, 9, 1.5, inks.rose[2]) + box(x + 1.5, y + 1.5, 4, 6, 1, inks.cream[0]);
      }),
    )
    .join('');

/**
 * The values of groups are read by position: tables, places per table, cards per place, cards per
 * pack. Tables are laid first and the dealt cards over them, so a table that isn't served yet is
 * simply bare. Prediction scenes describe the groups without giving the total.
 */
export function packsFilm({ scene: { groups, mode }, phase, elapsed, reveal, say }: Moment<'whole-packs'>): Frame {
  const [tables, places, cards, pack] = groups;
  const needed = tables * places * cards;
  // An exact fit leaves nothing over: 40 cards in packs of 10 take 4 packs with 0 left, while 41
  // take 5 and leave 9.
  const packs = Math.ceil(needed / pack);
  const captions =
    mode === 'predict'
      ? ([say(`${places} places per table`, `हर मेज़ पर ${places} जगहें`), say(`${cards} cards per place`, `हर जगह ${cards} कार्ड`), say('Combine the groups before planning packs', 'पैक की योजना से पहले समूह जोड़ो')] as const)
      : ([
          say(`${tables * places} places`, `${tables * places} जगहें`),
          say(`${needed} cards needed`, `${needed} कार्ड चाहिए`),
          say(`${packs} whole packs; ${packs * pack - needed} cards left`, `${packs} पूरे पैक; ${packs * pack - needed} कार्ड बचे`),
        ] as const);
  // Two tables to a row, so table 3 stands at (195, 150). Table and cards share these functions
  // and stay together.
  const [x, y] = [(table: number) => 20 + 175 * (table % 2), (table: number) => 50 + 100 * Math.floor(table / 2)];
  // Tables are numbered from 0, so with four of them a reveal of 0.5 has served tables 0, 1 and 2.
  const served = (table: number) => phase > 0 && table <= Math.floor(reveal * tables);
  const servedSince = (table: number) => 4000 + (6000 * table) / tables;
  return [
    page(inks.leaf[0]),
    ...list(tables).map((table) => ({ art: tableTop(places), x: x(table), y: y(table) })),
    ...list(tables).map((table) => served(table) && { art: dealt(places, cards), x: x(table), y: y(table) - 7 * Math.sin(Math.PI * demoProgress(elapsed, servedSince(table), servedSince(table) + 350)) }),
    wrappedSvgText(captions[phase], 180, 310, 16),
  ];
}

export function countsFilm({ scene: { mode, numbers }, elapsed, phase, say }: Moment<'data-and-cause'>): Frame {
  // Also chooses what lies below the strips: one row gets the things under the table, two rows get
  // scrap piles, and three rows fill that space themselves.
  const rows = mode === 'one-pair' ? 1 : mode === 'table' ? 3 : 2;
  const [before, after] = [numbers.slice(0, rows), numbers.slice(rows)];
  const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0);
  // Turns a phase into a row that exists, also for phase - 1 at the start, which would be -1. With
  // a single row the answer is 0 each time.
  const rowAt = (third: number) => Math.min(rows - 1, Math.max(0, third));
  // With three rows, phase 1 takes the value from 0 to 1 between 4000 and 4350 ms, which moves the
  // frame's y from 52 to 117.
  const marked = rowAt(phase - 1) + (rowAt(phase) - rowAt(phase - 1)) * demoProgress(elapsed, 4000 * phase, 4000 * phase + 350);
  const totals = `${sum(before)} / ${sum(after)}`;
  return [
    paper,
    words(100, 35, say('Before', 'पहले'), 18) + words(260, 35, say('After', 'बाद'), 18),
    ...list(rows).map((row) => {
      // Strips and their numbers share this y, and the frame uses the same 65 step starting 8
      // higher, so it surrounds the row it marks.
      const y = 60 + 65 * row;
      return paperStrip(45, y, 8 * before[row]!, 22, 'rose') + paperStrip(205, y, 8 * after[row]!, 22, 'leaf') + words(35, y + 18, before[row]!, 14) + words(193, y + 18, after[row]!, 14);
    }),
    { art: frame(0, 0, 312, 40, 12), x: 18, y: 52 + 65 * marked },
    rows === 2 && scrapPile(42, sum(before)) + scrapPile(202, sum(after)),
    rows === 1 && underTable(100, 135, before[0]!) + underTable(260, 135, after[0]!),
    phase === 2 && wrappedSvgText(say(`${totals}; check other conditions`, `${totals}; दूसरी बातें भी जाँचो`), 180, 310, 15),
  ];
}

const playingCard = (x: number, y: number) => box(x, y + 1.5, 20, 24, 4, inks.violet[1]) + box(x, y, 20, 24, 4, '#FFFFFF') + dot(x + 10, y + 12, 5, inks.violet[2]);
const privateBanner = box(55, 5, 250, 38, 8, inks.rose[0]) + line('M60 8L300 40', inks.rose[1], 5);

/**
 * Boxes with their cards are drawn from the start, and the counting only recolours them one after
 * another. The sum below is written out in full throughout.
 */
export function groupsFilm({ scene: { groups, mode }, phase, action, say }: Moment<'check-ai-claim'>): Frame {
  const [total, , size] = groups;
  // With 18 cards in sixes this is 3, and the line below reads 3 × 6 = 18.
  const count = total / size;
  // Groups count from 0, so found 2 lights groups 0 and 1.
  const found = countedUp(action, count);
  return [
    paper,
    ...list(count).map((group) => {
      // Boxes are 105 by 90 on a 115 by 105 step, which leaves gaps of 10 and 15 between them;
      // group 4 is at (130, 165).
      const [x, y] = [15 + 115 * (group % 3), 60 + 105 * Math.floor(group / 3)];
      const cards = list(size).map((card) => playingCard(x + 11 + 28 * (card % 3), y + 16 + 31 * Math.floor(card / 3)));
      const edge = group < found ? `stroke="${inks.leaf[2]}" stroke-width="5"` : `stroke="${inks.cream[3]}" stroke-width="2"`;
      return box(x, y, 105, 90, 12, group < found ? inks.leaf[0] : inks.cream[1], edge) + cards.join('');
    }),
    mode === 'math-and-privacy' && phase === 2 && privateBanner + words(180, 31, say('Name / address: not needed', 'नाम / पता: ज़रूरत नहीं'), 15),
    wrappedSvgText(`${count} × ${size} = ${total}`, 180, 315),
  ];
}
