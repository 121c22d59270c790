/*
 * Checks the finished markup of the concept pictures by looking for exact fragments in it. Each
 * row of the table gives a name, a spec, options and the fragments; the picture is drawn once and
 * searched for each of them. The numbers stand there unrounded, so a change to the layout
 * arithmetic, or to the order of neighbouring attributes, makes rows fail. Two tests after the
 * table cover the breaking of long lines and the page version of a chart.
 */
import { expect, test } from 'vitest';
import { conceptHtml, conceptSvg } from './conceptSvg';
import { wrappedText } from './pieces';
import type { ConceptPictureOptions, ConceptPictureSpec } from './spec';

/**
 * Lets the drawing carry the names a lesson can point at.
 */
const taught = { teaching: true };
/**
 * Makes the picture that of a question: its label comes from askedLabel in most rows, and it has
 * no targets.
 */
const asked = { assessment: true };

// The first column is the name of the test, put in by %s. A worked row is 'one and three': two
// cells of 222 with three blocks across give (222 - 28) / 3 × 0.88 = 56.91, and over 90 that is
// the scale 0.6323 for both groups. The required width is 24 × 480 / (82 × 0.6323) = 222.2,
// rounded up to 223. In 'a lone block' 120 + 60 = 180 is raised to the least width, 208.
test.each<[string, ConceptPictureSpec | undefined, ConceptPictureOptions, readonly string[]]>([
  ['nothing said: a plant', undefined, {}, ['data-animated="false" viewBox="0 0 480 260" role="img" aria-label="An illustrated model to help explain this idea"', 'tm-motion-leaves']],
  ['two blocks', { kind: 'count', groups: [2] }, taught, ['data-required-width="180"', 'viewBox="0 0 300 260"', 'translate(91 123)', 'translate(209 123)', 'scale(1.1537777777777778)', '"model"', '"group-0"', '"unit-0-1"']],
  ['one and three', { kind: 'count', groups: [1, 3] }, {}, ['data-required-width="223"', 'scale(0.6322962962962964)', 'translate(286.3333333333333 ', 'translate(415.6666666666667 ', 'x="245" y="14" width="212" height="214"']],
  ['a lone block', { kind: 'count', groups: [1] }, {}, ['viewBox="0 0 208 260"']],
  ['many blocks', { kind: 'count', groups: [24] }, {}, ['data-required-width="461"']],
  ['asked about berries', { kind: 'count', object: 'strawberry', groups: [1, 2] }, asked, ['data-required-width="264"', 'role="group" aria-label="Picture or model for this question"', 'scale(0.5335)']],
  ['groups with captions', { kind: 'count', groups: [2, 3], labels: ['A', 'B'] }, {}, ['data-required-width="354"']],
  ['counted in rings', { kind: 'count', groups: [3] }, { animated: true }, ['tm-concept-count-3{0%{opacity:0}4.999999999999999%', '29.16666666666666%', '3 2.4000000000000004s ease-in-out 1.6s infinite']],
  ['in Hindi', { kind: 'count', label: 'तीन' }, {}, ['aria-label="समूह 1"', 'aria-label="गिनने की वस्तु"']],
  ['a chart', { kind: 'data' }, taught, ['data-required-width="388"', 'viewBox="0 0 480 258"', 'data-graph-key="true" data-gesture-target="key"', 'data-gesture-target="row-2"']],
  ['a grid', { kind: 'area' }, taught, ['data-required-width="304"', 'x="183" y="55.5" width="38"', '"unit-2-2"']],
  ['five places', { kind: 'place-value', values: ['1', '2', '3', '4', '5'] }, taught, ['data-required-width="448"', '>thousands<', '"digit-4"']],
  ['a quarter', { kind: 'fraction' }, taught, ['data-required-width="131"', 'width="93" height="88"', '"whole-0"', '"piece-0-3"']],
  ['a quarter with its name', { kind: 'fraction', caption: 'One of four' }, {}, ['data-required-width="306"']],
  ['sides', { kind: 'measure' }, taught, ['data-required-width="306"', 'x="85" y="62" width="280" height="140"', 'data-gesture-target="length" data-essential-given="true" x="225" y="30"', 'x="415" y="140"']],
  ['sides that are asked for', { kind: 'measure' }, asked, ['Boundary dimensions: 4 cm along one edge and 2 cm']],
  ['a row that goes on', { kind: 'pattern', items: ['blue', 'gold', 'rose', '?'] }, {}, ['cx="60"', 'cx="300"', 'x="420" y="143"']],
  ['somewhere else', { kind: 'position', position: 'left' }, asked, ['cx="240" cy="38"', 'higher than the box']],
  ['words', { kind: 'word' }, taught, ['y="112.92000000000002">Look · think ·<', 'y="169.24">explain<', '"line-0"']],
  ['a change that would tell the answer', { kind: 'feature-demo', object: 'tree' }, asked, ['tm-motion-leaves']],
  ['three cards', { kind: 'living' }, taught, ['x="170.66666666666666" y="16" width="138.66666666666666"', 'font-size="19"']],
  ['two leaves', { kind: 'veins' }, taught, ['data-veins="branching" data-gesture-target="vein-branching"', '"vein-parallel"', 'Leaf A']],
  ['one leaf', { kind: 'veins', pattern: 'parallel' }, {}, ['data-veins="parallel"', 'Leaf lines']],
  ['animals that are asked for', { kind: 'animal', animals: ['fish', 'frog'] }, asked, ['scale(1.25)', 'data-object="frog"']],
  ['senses', { kind: 'senses' }, taught, ['"sense-eye"', '"sense-ear"', '"sense-touch"']],
  ['a fish', { kind: 'swim' }, taught, ['data-object="fish" data-gesture-target="animal-0"', 'Fish swim using their fins.']],
  ['a family', { kind: 'family' }, taught, ['data-person="older-caregiver"', 'data-person="adult-caregiver"']],
  ['a way of some length', { kind: 'map', distance: '300 m', scale: '1 cm = 100 m' }, taught, ['data-required-width="320"', '<path data-gesture-target="route"', '<text data-gesture-target="scale" data-essential-given="true"']],
  ['a map with its scale', { kind: 'map', scale: '1 cm = 100 m' }, {}, ['data-required-width="306"']],
  ['taking turns', { kind: 'turns' }, {}, ['data-required-width="420"', 'data-shared-ball="true"']],
  ['unsafe words', { label: '& < > " \'' }, {}, ['aria-label="&amp; &lt; &gt; &quot; &#39;"', '<title>&amp; &lt; &gt; &quot; &#39;</title>']],
])('%s', (_, spec, options, parts) => {
  const svg = conceptSvg(spec, options);
  // A plain search for a substring, so quotes, spaces and all digits count.
  for (const part of parts) expect(svg).toContain(part);
  // Holds for every row without teaching, questions included: no part may carry a target there.
  if (!options.teaching) expect(svg).not.toContain('data-gesture-target');
});

// Fifteen characters at size 88 do not fit into a width of 408. The long word must stay whole on
// the first line, and the two short ones share the second.
test('a long line breaks between words only', () => {
  // The pattern picks the text between one tag and the next, so the test does not depend on
  // attributes.
  expect(wrappedText(0, 0, 'Abcdefgh ij klm', 88, 408).match(/>[^<]+</g)).toEqual(['>Abcdefgh<', '>ij klm<']);
});

test('a page has the key of a chart below it', () => {
  // Without names the rows are A, B and C, which the title below repeats.
  const html = conceptHtml({ kind: 'data', key: 2 }, taught);
  // The key is spoken of in the paragraph, so the target and the mark for given words have to be
  // there.
  expect(html).toContain('<p class="study-chart-key" data-gesture-target="key" data-essential-given="true">Each picture = 2</p>');
  expect(html).toContain('<title>Picture graph with rows for A, B, C.</title>');
  // The key must be gone from the drawing itself, or it would be shown twice.
  expect(html).not.toContain('data-graph-key');
});
