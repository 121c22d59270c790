/** A workshop as page text, for a page that shows it. Each button names the operation that it stands for. */
import { sum } from '../../../lib/sum';
import { escapeText } from '../../../pictures/svgText';
import { capacity, heldByBundles, mostCounters } from './change';
import type { WorkshopSpec, WorkshopState } from './spec';

/**
 * A count that is negative or NaN draws nothing.
 */
const repeat = (count: number, draw: (index: number) => string) => Array.from({ length: Math.max(0, count) }, (_, index) => draw(index)).join('');
/**
 * Screen readers skip these, so the loose counters, the bowls and the basket give their number in
 * a label or in text.
 */
const counters = (count: number) => repeat(count, () => '<i class="tw-counter" aria-hidden="true"></i>');
const tools = (body: string, more = '') => `<div class="tw-tools${more}">${body}</div>`;
/**
 * The label is a whole attribute and must bring its own leading space, as it directly follows the
 * class.
 */
const ten = (label = '') => `<div class="tw-ten"${label}>${counters(10)}<b>10</b></div>`;

/**
 * Parts are coloured from the left while their index is below the filled number: 3 of 4 colours
 * parts 0, 1 and 2. The label is escaped here, so callers pass plain text.
 */
const strip = (label: string, filled: number, parts: number) =>
  `<div class="tw-strip-label">${escapeText(label)}</div><div class="tw-strip" role="img" aria-label="${filled} of ${parts} equal parts coloured">${repeat(parts, (part) => `<span class="${part < filled ? 'filled' : ''}"></span>`)}</div>`;

interface Shown {
  work: WorkshopState;
  checked: boolean;
}

/** A judged model rests: none of its buttons does anything. */
const buttons =
  (checked: boolean) =>
  (action: string, label: string, { option = '', off = false, more = '' }: { option?: string | number; off?: boolean; more?: string } = {}) =>
    `<button type="button" data-action="work-${action}" data-option="${option}"${more}${checked || off ? ' disabled' : ''}>${label}</button>`;
/**
 * The label and the extra attributes go into the markup unescaped, because a piece's label is
 * itself a span. Text from a spec must be escaped before it is passed to a button.
 */
type Button = ReturnType<typeof buttons>;

function bundleText(_: WorkshopSpec, work: WorkshopState, button: Button) {
  const { ones, tens } = work;
  // Each button is off under the same condition that makes its operation return null: 29 counters
  // held, no loose one, fewer than ten loose ones, or no bundle. If a limit moves in the
  // operations, the condition here has to move with it.
  return (
    `<div class="tw-stall"><div><h3>Ten-bundles</h3><div class="tw-bundles">${tens ? repeat(tens, () => ten(' aria-label="One ten-bundle"')) : '<p class="tl-muted">A bundle goes here.</p>'}</div></div>` +
    `<div><h3>Loose ones</h3><div class="tw-loose" aria-label="${ones} loose counters">${ones ? counters(ones) : '<span class="tl-muted">Add counters below.</span>'}</div></div></div>` +
    tools(
      button('add', '＋ One counter', { off: heldByBundles(work) >= mostCounters }) +
        button('remove', '− One counter', { off: ones === 0 }) +
        button('bundle', 'Bundle ten →', { off: ones < 10 }) +
        button('unbundle', 'Unfold a ten', { off: tens === 0 }),
    ) +
    `<output class="tw-status" aria-live="polite">${tens} ten-bundle${tens === 1 ? '' : 's'} · ${ones} loose ones</output>`
  );
}

function shareText({ total = 0 }: WorkshopSpec, { bowls }: WorkshopState, button: Button) {
  // Worked out from the bowls at each drawing: a total of 6 with bowls of 4 and 0 leaves 2. At 0
  // the give buttons of all bowls go off together, while taking back depends on each bowl alone.
  const left = total - sum(bowls);
  // The option sent back is the index from 0; the heading and the label count from 1 for the
  // child.
  const bowl = (held: number, index: number) =>
    `<article><h3>Bowl ${index + 1}</h3><div class="tw-bowl" aria-label="${held} counters in bowl ${index + 1}">${counters(held)}</div><output>${held} counters</output>` +
    `${button('give', '+ Give one', { option: index, off: left <= 0 })}${button('take', '− Take back', { option: index, off: held === 0 })}</article>`;
  return `<div class="tw-basket"><b>Basket · ${left} left</b><div aria-hidden="true">${counters(left)}</div></div><div class="tw-bowls">${bowls.map(bowl).join('')}</div>`;
}

/**
 * Draws the fraction, equivalent and recipe kinds alike. The strip to match, the recipe amounts
 * and the choice of a cut are added by kind, and the jar whenever the spec has a number as its
 * stock.
 */
function piecesText(spec: WorkshopSpec, { parts, equal, stock: answer }: WorkshopState, button: Button) {
  const { kind, pieces = 0, max_wholes = 1, target_num = 0, target_den = 0, amounts = [], subtract, unequal, layout = 'strip', stock } = spec;
  // The sign stands before an amount, so the first has none: 1/2 and 1/4 with subtract read as 1/2
  // cup − 1/4 cup.
  const sign = (index: number) => (index === 0 ? '' : subtract ? '−' : '+');
  const whole = (index: number) =>
    `<div><div class="tw-endpoints"><span>${index}</span><span>${index + 1} whole</span></div>` +
    `<div class="tw-pieces${equal ? '' : ' tw-unequal'}" style="--pieces:${pieces}" data-pieces="${pieces}" role="group" aria-label="Whole ${index + 1}, ${pieces} parts">` +
    repeat(pieces, (piece) => {
      // Places run on through all the wholes, as the part operation expects: with 4 pieces to a
      // whole, the third piece of the second whole is 1 × 4 + 2 = 6.
      const option = index * pieces + piece;
      // The visible number starts again at 1 in each whole, while the spoken label counts through:
      // place 6 shows 3 and is read as piece 7. With 5 parts coloured, places 0 to 4 are pressed.
      return button('part', `<span>${piece + 1}</span>`, { option, more: ` aria-label="Colour up to piece ${option + 1}" aria-pressed="${option < parts}"` });
    }) +
    '</div></div>';
  // While the answer is still null, neither button is pressed.
  const decision = (option: 'yes' | 'no', label: string) => button('stock', label, { option, more: ` aria-pressed="${answer === option}"` });
  return (
    (kind === 'equivalent' ? strip('Match this distance', target_num, target_den) : '') +
    (kind === 'recipe' ? `<div class="tw-recipe">${amounts.map(([over, under], index) => `<span>${sign(index)} <b>${over}/${under}</b> cup</span>`).join('')}</div>` : '') +
    (kind === 'fraction' && unequal
      ? `<div class="tw-tools" role="group" aria-label="Choose a cut">${button('equal', 'Equal-size parts')}${button('unequal', 'Unequal-size parts')}</div><p>Current cut: <b>${equal ? 'equal' : 'unequal'}</b></p>`
      : '') +
    '<p class="tw-instruction">Tap a piece to colour up to it. Tap the last coloured piece to take it back.</p>' +
    `<div class="tw-wholes tw-${escapeText(layout)}">${repeat(max_wholes, whole)}</div>` +
    `<output class="tw-status" aria-live="polite">${parts} pieces coloured · each equal piece is 1/${pieces}</output>` +
    tools(button('more', '＋ One piece', { off: parts >= capacity(spec) }) + button('less', '− One piece', { off: parts === 0 })) +
    (typeof stock === 'number'
      ? `<div class="tw-stock">${strip(`In the jar: ${stock}/${pieces} cup`, stock, pieces)}<h3>Is there enough for the recipe?</h3>${tools(decision('yes', 'Yes, enough') + decision('no', 'No, we need more'))}</div>`
      : '')
  );
}

/**
 * The three functions must take the same arguments in the same order, so the one for bundles
 * accepts a spec that it does not use. A kind without an entry gets the frame with no model in it.
 */
const bodies: ReadonlyMap<string, typeof piecesText> = new Map(Object.entries({ bundle: bundleText, share: shareText, fraction: piecesText, equivalent: piecesText, recipe: piecesText }));

export function render(spec: WorkshopSpec, { work, checked }: Shown) {
  // Binding checked once here means that the buttons of the model, and the two below it, are all
  // disabled together. Help has no entry among the operations, so the page has to act on it
  // itself; passing it to change would leave the state alone.
  const button = buttons(checked);
  return (
    `<section class="tw-workshop" aria-label="Build your idea"><p class="tl-prompt">${escapeText(spec.prompt)}</p>${bodies.get(spec.kind)?.(spec, work, button) ?? ''}` +
    tools(button('reset', 'Start this model again') + button('help', 'Give me a clue'), ' tw-secondary') +
    '<p class="tl-muted">Take your time. You can change your model before checking.</p></section>'
  );
}

/**
 * What is in shown appears both before and after the solution. The question is seen only before
 * it, the model and the answer only after it.
 */
interface Demonstration {
  heading: string;
  shown?: string;
  question: string;
  model: string;
  answer: string;
}

/**
 * Plain fractions have no entry in the map below, so they get this example.
 */
const anyFraction: Demonstration = {
  heading: 'A different example: one third',
  question: 'What needs to be equal when we split a whole?',
  model: strip('One of three equal parts', 1, 3),
  answer: 'The whole has three equal parts. One coloured part is one third. Keep the pieces equal when building your own amount.',
};

/**
 * The strips and counters are drawn once, when the module loads, and the finished markup is used
 * again for each call.
 */
const demonstrations: ReadonlyMap<string, Demonstration> = new Map(
  Object.entries({
    recipe: {
      heading: 'Combine two recipe amounts',
      shown: strip('One half', 1, 2) + strip('One quarter', 1, 4),
      question: 'How can we use the same size pieces to combine half a cup and a quarter cup?',
      model: strip('Three quarters', 3, 4),
      answer: 'Use the same cup as the whole. One half is two quarters. Two quarters plus one quarter make three quarters. To subtract, remove quarter pieces. Four quarters make one whole; five quarters make one whole and one quarter.',
    },
    bundle: {
      heading: 'A different parcel: eleven',
      question: 'How could we pack eleven using a ten-bundle?',
      model: `<div class="tw-demo-bundle">${ten()}<span>＋</span>${counters(1)}</div>`,
      answer: 'Ten loose counters become one bundle. One more counter makes eleven. Your parcel will hold a different amount.',
    },
    share: {
      heading: 'A practice picnic: two counters, two bowls',
      question: 'We want the same number in each bowl.',
      model: `<div class="tw-demo-share">${repeat(2, () => `<div>${counters(1)}</div>`)}</div>`,
      answer: 'Give one to each bowl. Both have one; all two counters are shared. Your picnic will be different.',
    },
    equivalent: {
      heading: 'A different bridge',
      shown: strip('One half', 1, 2),
      question: 'How many tenths reach the same point?',
      model: strip('Five tenths', 5, 10),
      answer: 'The equal-length wholes and coloured endpoints match. Five tenths is equivalent to one half. You will use different pieces.',
    },
  }),
);

/** The same idea with other numbers: first as a question, then solved. */
export function demo({ kind }: WorkshopSpec, revealed: boolean) {
  const { heading, shown = '', question, model, answer } = demonstrations.get(kind) ?? anyFraction;
  // These texts are put in as they are, so an entry may hold markup but must escape any special
  // character itself.
  return `<h3>${heading}</h3>${shown}${revealed ? `${model}<p>${answer}</p>` : `<p>${question}</p>`}`;
}
