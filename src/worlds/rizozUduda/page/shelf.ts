/*
 * Builds the screen where a child picks a game: a button for each age up to the child's own, and a
 * tile for each lesson of the chosen age. It keeps no state: a tap on an age calls `choose`, and
 * the caller draws the whole shelf again with the new band. A tap on a tile hands its lesson to
 * `start`.
 */
import { drawing, element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { picture } from '../drawings/pictures';
import { lessons, type Lesson, type Words } from '../lessons';
import type { Toy } from '../tasks';
import { texts } from './texts';

interface Shelf {
  touch: Touch;
  write: (words: Words) => string;
  age: number;
  /**
   * The age whose games are on show, while `age` is the child's own and sets how many bands there
   * are.
   */
  band: number;
  done: ReadonlySet<number>;
  /** The child comes from this game, and finds the shelf where it stands. */
  played?: Lesson;
  exit: () => void;
  start: (lesson: Lesson) => void;
  choose: (band: number) => void;
}

/**
 * The type asks for every toy, so a new one does not compile until it has a picture here.
 */
const toyPictures: Record<Toy, string> = {
  garden: 'basket',
  balls: 'ball:3',
  picnic: 'berries:5',
  measure: 'ruler',
  shapes: 'triangle',
  sort: 'red',
  train: 'train:3',
  beads: 'beads',
  abacus: 'abacus',
  tower: 'tower:6',
  shop: 'shop',
  clock: 'clock:3',
};

export function backButton(touch: Touch, name: string, tap: () => void) {
  const button = element('button', { class: 'back' }, element('span', { 'aria-hidden': 'true' }, '‹'), name);
  touch.answer(button, { tap });
  return button;
}

/** The games of one age, and the way to the younger ones. */
export function showShelf(main: HTMLElement, { touch, write, age, band, done, played, exit, start, choose }: Shelf) {
  // The first band is for age two, hence one band fewer than years: a child of six gets five, from
  // 2+ to 6+.
  const bands = Array.from({ length: age - 1 }, (_, index) => {
    const years = index + 2;
    const button = element('button', { class: 'band', 'aria-label': `${write(texts.age)} ${years}`, 'aria-pressed': String(years === band) }, `${years}+`);
    touch.answer(button, { tap: () => choose(years) });
    return button;
  });

  const games = lessons.filter((lesson) => lesson.age === band);
  // Five tints repeat along the row. `pan-y` leaves an upright swipe that begins on a tile to the
  // browser, so the shelf can still be scrolled.
  const tiles = games.map((lesson, index) => {
    const tick = done.has(lesson.number) && element('span', { class: 'tick', role: 'img', 'aria-label': write(texts.completed) }, '✓');
    const tile = element(
      'button',
      { class: 'tile', style: `--tint: var(--tint-${index % 5}); --bob: ${-index * 0.43}s; touch-action: pan-y` },
      drawing(picture(toyPictures[lesson.toy])),
      element('span', { class: 'title' }, write(lesson.title)),
      tick,
    );
    touch.answer(tile, { tap: () => start(lesson) });
    return tile;
  });

  main.className = 'shelf';
  main.replaceChildren(
    element('header', {}, backButton(touch, write(texts.learningZone), exit), element('h1', {}, write(texts.world))),
    element('div', { class: 'bands', role: 'group', 'aria-label': write(texts.ages) }, ...bands),
    element('div', { class: 'tiles' }, ...tiles),
  );
  // The element is the one that games are shown in too, so an old scroll position is cleared
  // first.
  main.scrollTop = 0;
  // A game from another band has index -1, which finds no tile, and the shelf stays at its top.
  if (played) tiles[games.indexOf(played)]?.scrollIntoView({ block: 'center' });
}
