/** Films of what can be seen, compared fairly, planned and checked. */
import { inks } from '../../pictures/palette';
import { box, dot, line } from '../../pictures/shapes';
import { closedBox } from '../drawing/boxes';
import { counter, flatPaper, foldedPaper, support } from '../drawing/bridge';
import { bead, beadTones, frame } from '../drawing/marks';
import { words, wrappedSvgText } from '../drawing/words';
import { countedUp, demoProgress } from './models';
import { list, page, paper, thing, type Frame, type Moment } from './moment';

const doorstep = paper + box(5, 252, 350, 16, 0, inks.earth[0]) + box(5, 264, 350, 8, 0, inks.earth[1]);
/**
 * Picked by position in the scene's list and not by name: the first object that isn't a bag is
 * drawn blue, a later one yellow.
 */
const boxes = [closedBox('blue', 30, 65, 110, 195, 82), closedBox('yellow', 220, 130, 110, 130, 147)] as const;

export function closedFilm({ scene: { objects }, phase, say }: Moment<'visible-hidden'>): Frame {
  const bags = objects.every((object) => object.includes('bag'));
  // The frame clears the framed object by 5: y 60 to 265 around the tall box, 125 to 265 around
  // the short one. Bags share one height, so there only the frame's x changes. Phases 1 and 2 both
  // frame the second object.
  const [top, high] = bags ? [75, 140] : phase === 0 ? [60, 205] : [125, 140];
  return [
    bags ? paper + box(5, 190, 350, 16, 0, inks.earth[0]) + box(5, 202, 350, 8, 0, inks.earth[1]) : doorstep,
    ...objects.map((object, place) => (object.includes('bag') ? thing(object, place ? 225 : 40, 90, 110) : boxes[place ? 1 : 0])),
    frame(phase === 0 ? 25 : 215, top, 120, high, 12),
    wrappedSvgText(
      phase === 2 ? say('The inside and weight need another check', 'अंदर और वज़न अलग जाँचने होंगे') : say('Compare the visible outside', 'दिखाई देते बाहरी भाग मिलाओ'),
      180,
      315,
    ),
  ];
}

/**
 * Two identical sets of supports, 120 apart: the upper carries the flat sheet, the lower the
 * folded one.
 */
const bridgeGround =
  paper +
  [155, 275].map((y) => box(20, y, 320, 8, 4, inks.leaf[1])).join('') +
  [0, 120].map((down) => support(40, 100 + down, 55, 55) + support(265, 100 + down, 55, 55)).join('');

export function bridgeFilm({ scene: { mode }, elapsed, phase, say }: Moment<'fair-comparison'>): Frame {
  const results = mode === 'results';
  const loaded = results || phase === 2;
  // In results mode the lower sheet is folded from the start. Otherwise it folds between 4000 and
  // 4500 ms, and counters wait for the last phase.
  const fold = results ? 1 : demoProgress(elapsed, 4000, 4500);
  // Counters on each sheet. Only the flat result differs between the two trials, 3 then 4; outside
  // results mode both sheets take 3.
  const [flat, folded] = results ? [phase === 2 ? 4 : 3, 5] : [3, 3];
  const captions = results
    ? ([
        say('Trial 1: flat 3, folded 5', 'कोशिश 1: चपटा 3, मोड़ा 5'),
        say('Trial 1: flat 3, folded 5', 'कोशिश 1: चपटा 3, मोड़ा 5'),
        say('Trial 2: flat 4, folded 5', 'कोशिश 2: चपटा 4, मोड़ा 5'),
      ] as const)
    : ([
        say('Same original paper and gap', 'मूल कागज़ और दूरी समान'),
        say('Change paper form only', 'सिर्फ कागज़ का रूप बदलो'),
        say('Compare with the same loading rule', 'रखने का एक नियम रखकर मिलाओ'),
      ] as const);
  // They are laid down one at a time, and the flat sheet gives way a little under each.
  const landing = (place: number) => (results ? 0 : 8000 + 300 * place);
  // A start of 0 means the counter is already lying there and counts as fully landed. Otherwise it
  // takes 350 ms from its start: place 1 lands between 8300 and 8650.
  const landed = (place: number, since = landing(place)) => (since ? demoProgress(elapsed, since, since + 350) : 1);
  // Place 3 is the fourth counter, which the flat sheet has only in the second trial, so it drops
  // at 8000 while the first three lie still. Passing undefined for the others brings back the
  // default start.
  const onFlat = (place: number) => landed(place, place === 3 ? 8000 : undefined);
  // Each landed counter adds 1.6, so three sink the sheet by 4.8 and four by 6.4. The same value
  // goes into the counters' own drawing below, which keeps the two in step.
  const sag = loaded ? list(flat).reduce((sum, place) => sum + 1.6 * onFlat(place), 0) : 0;
  // Counters fall the last 40 units as way goes from 0 to 1, and are left out while it is 0 so
  // that none hangs in the air before its turn.
  const loads = (count: number, down: number, foot: number, way: (place: number) => number) =>
    list(5).map(
      (place) => loaded && place < count && way(place) > 0 && { art: counter(0, 0, foot), x: 155 + 18 * place, y: 85 + down - 40 * (1 - way(place)) },
    );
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
 * Places fill three to a row, so place 4 gets its bead at (57, 56). The 80-high top has room for
 * two rows, six places.
 */
const tableTop = (places: number) =>
  box(0, 4, 145, 80, 10, inks.earth[2]) +
  box(0, 0, 145, 80, 10, inks.earth[0]) +
  list(places)
    .map((place) => bead(15 + 42 * (place % 3), 18 + 38 * Math.floor(place / 3), 7, beadTones.leaf))
    .join('');

const dealt = (places: number, cards: number) =>
  list(places)
    .flatMap((place) =>
      list(cards).map((card) => {
        // Uses the same 42 by 38 grid as the beads in tableTop, so the cards land below their own
        // place. At 10 apart, four cards end 37 along and stay clear of the next column.
        const [x, y] = [6 + 42 * (place % 3) + 10 * card, 29 + 38 * Math.floor(place / 3)];
        return box(x, y, 7, 9, 1.5, inks.rose[2]) + box(x + 1.5, y + 1.5, 4, 6, 1, inks.cream[0]);
      }),
    )
    .join('');

export function packsFilm({ scene: { groups, mode }, phase, elapsed, reveal, say }: Moment<'whole-packs'>): Frame {
  const [tables, places, cards, pack] = groups;
  const needed = tables * places * cards;
  // Rounded up because packs are whole: 4 tables of 6 places with 2 cards each need 48, which from
  // packs of 10 takes 5 and leaves 2.
  const packs = Math.ceil(needed / pack);
  const captions =
    mode === 'predict'
      ? ([
          say(`${places} places per table`, `हर मेज़ पर ${places} जगहें`),
          say(`${cards} cards per place`, `हर जगह ${cards} कार्ड`),
          say('Combine the groups before planning packs', 'पैक की योजना से पहले समूह जोड़ो'),
        ] as const)
      : ([
          say(`${tables * places} places`, `${tables * places} जगहें`),
          say(`${needed} cards needed`, `${needed} कार्ड चाहिए`),
          say(`${packs} whole packs; ${packs * pack - needed} cards left`, `${packs} पूरे पैक; ${packs * pack - needed} कार्ड बचे`),
        ] as const);
  const [x, y] = [(table: number) => 20 + 175 * (table % 2), (table: number) => 50 + 100 * Math.floor(table / 2)];
  // The first table is served as soon as phase 1 begins; the others follow as reveal passes their
  // share of the tables.
  const served = (table: number) => phase > 0 && table <= Math.floor(reveal * tables);
  // Start of a table's small hop, 7 up and back in 350 ms. With four tables these are 4000, 5500,
  // 7000 and 8500, which meets the dealing above if reveal runs evenly from 4000 to 10 000 ms.
  const servedSince = (table: number) => 4000 + (6000 * table) / tables;
  return [
    page(inks.leaf[0]),
    ...list(tables).map((table) => ({ art: tableTop(places), x: x(table), y: y(table) })),
    ...list(tables).map(
      (table) =>
        served(table) && {
          art: dealt(places, cards),
          x: x(table),
          y: y(table) - 7 * Math.sin(Math.PI * demoProgress(elapsed, servedSince(table), servedSince(table) + 350)),
        },
    ),
    wrappedSvgText(captions[phase], 180, 310, 16),
  ];
}

const playingCard = (x: number, y: number) =>
  box(x, y + 1.5, 20, 24, 4, inks.violet[1]) + box(x, y, 20, 24, 4, '#FFFFFF') + dot(x + 10, y + 12, 5, inks.violet[2]);
/**
 * The words are added after the banner where it is used, so they lie over the stroke that crosses
 * it.
 */
const privateBanner = box(55, 5, 250, 38, 8, inks.rose[0]) + line('M60 8L300 40', inks.rose[1], 5);

export function groupsFilm({ scene: { groups, mode }, phase, action, say }: Moment<'check-ai-claim'>): Frame {
  const [total, , size] = groups;
  // Expects total to be a multiple of size, as each group is drawn full: 24 in sixes gives 4
  // groups. The middle value of groups is not read.
  const count = total / size;
  const found = countedUp(action, count);
  return [
    paper,
    ...list(count).map((group) => {
      // Three groups to a row, and inside each three cards to a row. Two rows of cards end 71 down
      // the 90-high box, so size can go up to six.
      const [x, y] = [15 + 115 * (group % 3), 60 + 105 * Math.floor(group / 3)];
      const cards = list(size).map((card) => playingCard(x + 11 + 28 * (card % 3), y + 16 + 31 * Math.floor(card / 3)));
      const edge = group < found ? `stroke="${inks.leaf[2]}" stroke-width="5"` : `stroke="${inks.cream[3]}" stroke-width="2"`;
      return box(x, y, 105, 90, 12, group < found ? inks.leaf[0] : inks.cream[1], edge) + cards.join('');
    }),
    mode === 'math-and-privacy' && phase === 2 && privateBanner + words(180, 31, say('Name / address: not needed', 'नाम / पता: ज़रूरत नहीं'), 15),
    // Whoever is still to find the answer counts the groups.
    wrappedSvgText(`${mode === 'own-idea' ? '?' : count} × ${size} = ${total}`, 180, 315),
  ];
}
