/*
 * Lets a child roll one ball down a low and a high ramp and win by having tried both. The geometry
 * at the top feeds everything: the same track gives the ball its resting place, its frames and its
 * spot in the small icons, so these agree when a number changes. Depending on the age, a guess
 * comes first and swaps the whole drawing until it is answered. After that the ball button and the
 * roll button both end in roll, which holds the rolling flag until the ball has arrived.
 */
import './ramp.css';
import type { NurseryText } from '../../../content/nursery/activity';
import { drawing, element } from '../../../lib/page/element';
import type { Load } from '../../../lib/page/touch';
import { nurseryArtAt } from '../../../pictures/nurseryArt';
import { round } from '../../../pictures/svgText';
import type { Kind, Scene } from '../kind';
import { placedIn, stage } from '../stage';

const heights = ['low', 'high'] as const;
type Height = (typeof heights)[number];
interface Roll {
  /** Four-year-olds guess first; nobody judges the guess. */
  guessed: boolean;
  height: Height;
  /**
   * Holds a height once, however often it is rolled, so its length can be compared with the number
   * of ramps.
   */
  rolled: Height[];
  rolling: boolean;
}

const [wide, tall] = [330, 200];
const floor = 172;
const ball = 17;
const foot = { x: 196, y: floor };
const end = 292;
/**
 * Each top lies just above its pile, where a book takes 18 and y grows downwards. The low top is
 * at 130 over two books that reach 136, the high one at 60 over six books that reach 64. Change a
 * top and its books together.
 */
const ramps: Readonly<Record<Height, { top: number; milliseconds: number; books: readonly string[] }>> = {
  low: { top: floor - 42, milliseconds: 1700, books: ['#6BAFD8', '#EE8C66'] },
  high: { top: floor - 112, milliseconds: 900, books: ['#6BAFD8', '#EE8C66', '#8FC56B', '#8D70CB', '#FBC95A', '#DC7088'] },
};
const left = 26;

/** The ball's middle on the way down: lying on the plank, then along the floor. */
function track(height: Height) {
  const { top } = ramps[height];
  const long = Math.hypot(foot.x - left, foot.y - top);
  // The ball's middle lies one radius from the plank, at a right angle to it. The low plank runs
  // 170 across and 42 down, about 175 long, so the offset is about 4 to the right and 16.5 up.
  const off = { x: ((foot.y - top) / long) * ball, y: (-(foot.x - left) / long) * ball };
  // The start is 18 across from the plank's upper end. The third point, 8 past the foot, brings
  // the middle to exactly one radius above the floor, at 155, and it keeps that height to the end.
  return [
    { x: left + 18 + off.x, y: top + (18 * (foot.y - top)) / (foot.x - left) + off.y },
    { x: foot.x + off.x, y: foot.y + off.y },
    { x: foot.x + off.x + 8, y: floor - ball },
    { x: end, y: floor - ball },
  ];
}

function rampArt(height: Height) {
  const { top, books } = ramps[height];
  const pile = books
    .map((colour, index) => {
      const y = floor - 18 * (index + 1);
      // The remainder gives an untidy pile that looks the same in each drawing: the six books
      // start at 20, 27, 23, 30, 26 and 22.
      const x = 20 + ((index * 7) % 11);
      return `<rect x="${x}" y="${y}" width="58" height="17" rx="4" fill="${colour}"/><path fill="#FFFDF8" d="M${x + 46} ${y + 4}h12v9h-12z"/><path fill="#2E2A3B" opacity=".1" d="M${x} ${y + 12}h58v1q0 4-4 4H${x + 4}q-4 0-4-4Z"/>`;
    })
    .join('');
  return `<ellipse cx="110" cy="${floor + 3}" rx="100" ry="6" fill="#2E2A3B" opacity=".13"/>${pile}
<path fill="#D79A62" d="M${left - 8} ${top - 3}L${foot.x} ${foot.y - 2}L${foot.x + 8} ${foot.y + 4}L${foot.x - 14} ${foot.y + 4}L${left - 8} ${top + 8}Z"/><path fill="none" stroke="#F0C493" stroke-width="4" d="M${left - 6} ${top - 1}L${foot.x + 2} ${foot.y}"/>`;
}

const room = `<rect x="-700" y="-700" width="1730" height="1500" fill="#F7E3EA"/><g fill="#fff" opacity=".5">${Array.from({ length: 60 }, (_, dot) => `<circle cx="${-300 + (dot % 12) * 84 + (Math.floor(dot / 12) % 2) * 42}" cy="${-190 + Math.floor(dot / 12) * 66}" r="7"/>`).join('')}</g>
<g transform="translate(214 -34)"><rect width="92" height="104" rx="12" fill="#fff"/><rect x="7" y="7" width="78" height="90" rx="7" fill="#BFE4F4"/><path fill="#A2CF80" d="M7 76C28 58 60 62 85 74V90Q85 97 78 97H14Q7 97 7 90Z"/><circle cx="66" cy="27" r="10" fill="#FFD871"/><path stroke="#fff" stroke-width="6" d="M46 7V97M7 50H85"/></g>
<rect x="-700" y="150" width="1730" height="900" fill="#E6B98A"/><path stroke="#F4D2AC" stroke-width="6" d="M-700 151H1030"/>
<path fill="#86CBBE" d="M-40 164H370L410 230H-80Z"/><path fill="none" stroke="#CFEBE4" stroke-width="5" stroke-dasharray="14 12" d="M-36 172H366M-70 220H400"/>`;

/** What stays with a finger that has pushed the ball. Without it the finger would try again with each tremble, and keep the other hand waiting. */
const nothingMore: Load = { move() {}, drop() {}, back() {} };

const ballButton = (scene: Scene<'ramp', Roll>) => {
  const start = track(scene.data.height)[0]!;
  const made = element('button', { type: 'button', class: 'rolling-ball', 'aria-label': 'ball', style: placedIn(wide, tall, start.x, start.y) }, scene.art('ball'));
  const go = () => scene.free && roll(scene);
  // One push rolls it once, wherever the finger lifts.
  let pushed = false;
  scene.touch.answer(made, {
    press: () => (pushed = false),
    // If this press has already become a carry, the ball is on its way and the tap must not ask
    // for another roll.
    tap: () => pushed || go(),
    carry() {
      pushed = true;
      go();
      return nothingMore;
    },
    carriesAfter: 20,
  });
  return made;
};

function roll(scene: Scene<'ramp', Roll>) {
  const { data } = scene;
  // Without this, a second call during a roll would report another try and start the frames again.
  if (data.rolling) return;
  scene.attempted();
  data.rolling = true;
  const way = track(data.height);
  // The first point has no way behind it and counts as 0, which keeps the lengths in step with the
  // points.
  const lengths = way.map((point, index) => (index ? Math.hypot(point.x - way[index - 1]!.x, point.y - way[index - 1]!.y) : 0));
  const whole = lengths.reduce((sum, length) => sum + length);
  let gone = 0;
  const frames = way.map(({ x, y }, index) => {
    gone += lengths[index]!;
    // Distance divided by radius is the turn in radians, and 57 is roughly the degrees in one
    // radian, so 17 units of travel turn the ball by 57 degrees. The offset is the share of the
    // whole way covered so far: on the low ramp the plank's foot comes at about 0.63, and the last
    // point comes at 1.
    return { left: `${(x / wide) * 100}%`, top: `${(y / tall) * 100}%`, rotate: `${(gone / ball) * 57}deg`, offset: gone / whole };
  });
  scene.move(scene.element.querySelector('.rolling-ball')!, frames, ramps[data.height].milliseconds, () => {
    data.rolling = false;
    scene.element.querySelector('.catcher')!.classList.add('caught');
    if (!data.rolled.includes(data.height)) data.rolled.push(data.height);
    if (data.rolled.length === heights.length) scene.win(heights);
    else scene.tell({ en: 'Try the other ramp.', hinglish: 'Ab doosra ramp try karo.' });
  });
}

function choose(scene: Scene<'ramp', Roll>, height: Height) {
  // The end of a roll records whatever height is set at that moment, so a change on the way would
  // credit the wrong ramp.
  if (scene.data.rolling) return;
  scene.data.height = height;
  scene.redraw();
}

const guessNames: Readonly<Record<Height, NurseryText>> = { low: { en: 'Low', hinglish: 'Neecha' }, high: { en: 'High', hinglish: 'Ooncha' } };
const rampNames: Readonly<Record<Height, NurseryText>> = { low: { en: 'Low ramp', hinglish: 'Neeche ramp' }, high: { en: 'High ramp', hinglish: 'Ooncha ramp' } };

const little = (height: Height) => {
  const at = track(height)[0]!;
  return `<svg viewBox="6 26 200 156" aria-hidden="true"><g ${round}>${rampArt(height)}${nurseryArtAt('ball', at.x - ball, at.y - ball, ball * 2)}</g></svg>`;
};

function guess(scene: Scene<'ramp', Roll>) {
  // Both cards and the skip button end here, and which one was pressed is not kept.
  const done = () => {
    scene.data.guessed = true;
    scene.redraw();
  };
  const cards = heights.map((height) => {
    const card = element('button', { type: 'button', class: 'picture guess' }, drawing(little(height)), element('b', {}, scene.words(guessNames[height])));
    scene.onTap(card, done);
    return card;
  });
  return [
    stage(wide, tall, room),
    element('p', { class: 'guess-question' }, scene.words({ en: 'Which ramp will be faster?', hinglish: 'Kaunsa ramp zyada tez hoga?' })),
    element('div', { class: 'guesses' }, ...cards),
    scene.button({ en: 'Just roll', hinglish: 'Bas roll karo' }, done, { quiet: true }),
  ];
}

/** One ball, two ramps: which is faster? */
export const ramp: Kind<'ramp', Roll> = {
  // The guess is shown only when the age is exactly 4; otherwise the ramps appear at once.
  begin: ({ boot }) => ({ guessed: boot.age !== 4, height: 'low', rolled: [], rolling: false }),
  draw(scene) {
    const { guessed, height } = scene.data;
    if (!guessed) return guess(scene);
    const choices = heights.map((other) => {
      const made = scene.button(rampNames[other], () => choose(scene, other), { quiet: true, icon: little(other) });
      made.dataset.ramp = other;
      made.setAttribute('aria-pressed', `${other === height}`);
      return made;
    });
    const go = scene.button({ en: '▶ Roll the ball', hinglish: '▶ Ball roll karo' }, () => roll(scene));
    go.dataset.roll = '';
    const friend = element('span', { class: 'catcher', style: placedIn(wide, tall, end + 16, floor - 22), 'aria-hidden': 'true' }, scene.art('teddy'));
    return [stage(wide, tall, room + rampArt(height), friend, ballButton(scene)), element('div', { class: 'deeds' }, ...choices, go)];
  },
  nextMove({ element: drawn, data }) {
    if (data.rolling) return undefined;
    if (!data.guessed) return { press: drawn.querySelector('.guess')! };
    const other = heights.find((height) => height !== data.height)!;
    // A ramp that has not been rolled is rolled first, and then the other is chosen. From the
    // start this leads through roll, high ramp, roll.
    return { press: drawn.querySelector(data.rolled.includes(data.height) ? `[data-ramp="${other}"]` : '[data-roll]')! };
  },
  question: ({ boot, data }) => (data.guessed ? undefined : `nursery-ramp-guess-${boot.language}`),
};
