/*
 * Asks the child to put a thing above, beside, in or below a basket. A drop on one of the six
 * places goes to put, which may call it wrong; anywhere else in the picture goes to putElsewhere,
 * which accepts a fitting spot and otherwise does nothing. Both succeed through settle, which
 * stores the spot, redraws and wins. draw then shows the thing where it was left, be it a named
 * place or a free point.
 */
import './position.css';
import type { Place } from '../../../content/nursery/activity';
import { element } from '../../../lib/page/element';
import type { Point } from '../../../lib/page/touch';
import { hits, type Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { placedIn, stage } from '../stage';

interface Table {
  /** Where the thing was rightly put: in a place, or elsewhere in the picture. */
  at?: Place | Point;
}
type Placing = Scene<'position', Table>;

/**
 * Centres on a stage of 300 by 300 units. The order matters to onDrop, which matches each entry
 * with the drawn place of the same index.
 */
const places: readonly (readonly [Place, x: number, y: number])[] = [
  ['above', 150, 42],
  ['left', 49, 140],
  ['inside', 150, 140],
  ['right', 251, 140],
  ['below', 150, 250],
  ['outside', 251, 250],
];

const picnic = `<rect x="-700" y="-700" width="1700" height="1200" fill="#C5E7F6"/><g fill="#fff" opacity=".9"><path d="M30 34c-14 0-16-17-3-20c2-13 21-15 26-4c13-4 20 10 13 18c-3 5-7 6-11 6ZM236 22c-12 0-14-15-3-17c2-11 17-13 22-4c11-3 17 9 11 15c-2 5-6 6-9 6Z"/></g>
<path fill="#C4E3A8" d="M-700 150C-200 90 40 130 120 118S330 96 1000 140V900H-700Z"/><g><path fill="#9A7250" d="M22 88h8v52h-8z"/><circle cx="26" cy="70" r="23" fill="#8CC070"/><circle cx="19" cy="63" r="15" fill="#A5D184"/></g>
<path fill="#A9D489" d="M-700 214C-200 200 60 214 150 210S400 204 1000 212V900H-700Z"/><g fill="none" stroke="#7DB56B" stroke-width="4"><path d="M20 238q0-8-5-12M25 238q0-11 4-15M30 238q1-7 6-10M70 292q0-8-5-12M75 292q0-11 4-15M80 292q1-7 6-10"/></g>
<ellipse cx="150" cy="296" rx="82" ry="6" fill="#2E2A3B" opacity=".12"/><path fill="#A9744A" d="M90 196h14l-5 98q0 3-4 3h-6q-4 0-4-4ZM196 196h14l5 97q0 4-4 4h-6q-4 0-4-3Z"/>
<rect x="0" y="184" width="300" height="17" rx="8" fill="#D79A62"/><rect x="0" y="184" width="300" height="7" rx="3.5" fill="#EDBD8B"/>
<path fill="#F6A5A5" d="M96 184H204L214 216L199 206L183 217L167 206L150 217L133 206L117 217L101 206L86 216Z"/><path fill="#fff" opacity=".6" d="M96 184H110L105 203L101 206L86 216ZM126 184H140V212L133 206L124 212ZM160 184H174L176 212L167 206L160 211ZM190 184H204L214 216L199 206L194 209Z"/>`;

/**
 * Both ends are excluded.
 */
const within = (value: number, from: number, to: number) => value > from && value < to;

/** The lower right is to the right of the basket, below it and outside. */
const fits = (place: Place, target: Place) =>
  place === target || (target === 'outside' ? place !== 'inside' : place === 'outside' && (target === 'right' || target === 'below'));

/** What of the picture round the places fits a word as well: the sun rises up in the sky, not beside the basket. */
const fitsElsewhere: Readonly<Record<Place, (at: Point) => boolean>> = {
  // There is no upper limit, so the sky beyond the stage's top edge counts too.
  above: ({ x, y }) => within(x, 0, 300) && y < 70,
  // Open to the left, where x falls below 0 outside the stage.
  left: ({ x, y }) => x < 100 && y < 300,
  // A free point is never inside; only the basket's own place counts.
  inside: () => false,
  // Farther on the thing itself waits.
  right: ({ x, y }) => within(x, 200, 300) && y < 300,
  // Starts at 205, just under the table top, which ends at 201.
  below: ({ x, y }) => within(x, 0, 300) && within(y, 205, 300),
  // On the basket's rim it would seem to lie inside.
  outside: ({ x, y }) => !within(x, 100, 200) || !within(y, 80, 100),
};

const targetOf = ({ config, round }: Placing) => config.targets[round]!;

/**
 * The win reports the word asked for and not the spot: for outside, a thing put to the left still
 * wins as outside.
 */
function settle(scene: Placing, at: Place | Point) {
  scene.data.at = at;
  scene.redraw();
  scene.win(targetOf(scene));
}

function put(scene: Placing, place: Place) {
  scene.attempted();
  // The place itself is passed on, even if it is not the target. For right, a thing dropped at the
  // lower right stays there.
  if (fits(place, targetOf(scene))) settle(scene, place);
  else scene.wrong();
}

function putElsewhere(scene: Placing, { element: thing }: Held, point: Point) {
  // The thing waits in the picture already: whoever only nudges it has put it nowhere.
  if (!hits(point, scene.element, 0) || hits(point, thing, 24)) return;
  // Turns page pixels into stage units, with the width as the scale for both directions. On a
  // stage 600 pixels wide, a drop 120 to the right and 60 down is at 60, 30, which fits above and
  // left.
  const { left, top, width } = scene.element.querySelector('.stage-box')!.getBoundingClientRect();
  const at = { x: ((point.x - left) / width) * 300, y: ((point.y - top) / width) * 300 };
  if (fitsElsewhere[targetOf(scene)](at)) settle(scene, at);
}

/** Places round a basket on a picnic table. */
export const position: Kind<'position', Table> = {
  rounds: ({ targets }) => targets.length,
  begin: () => ({}),
  draw(scene) {
    const { item } = scene.config;
    const { at } = scene.data;
    // One element that can stand in only one spot. As at is either a place name or a point, just
    // one of the uses below applies.
    const thing = at && element('span', { class: 'put-there' }, scene.art(item));
    const board = places.map(([place, x, y]) => {
      const here = at === place && thing;
      // The thing lies between two pictures of the basket, so the front one can cover it and it
      // seems to be inside.
      const inside = place === 'inside' ? [element('span', { class: 'basket-back' }, scene.art('basket')), here, element('span', { class: 'basket-front' }, scene.art('basket'))] : [here];
      const made = scene.target(`${place} the basket`, `basket-place place-${place}`, () => put(scene, place), { margin: 0 }, ...inside);
      made.setAttribute('style', placedIn(300, 300, x, y));
      return made;
    });
    const elsewhere = typeof at === 'object' && element('div', { class: 'basket-place', style: placedIn(300, 300, at.x, at.y) }, thing);

    const onDrop = (held: Held, point: Point) => {
      // The named places go first; only a drop that hits none of them is measured as a free point.
      const place = places.find((_, index) => hits(point, board[index]!, 0));
      if (place) put(scene, place[0]);
      else putElsewhere(scene, held, point);
    };
    // A small phone's page can still be pushed up there.
    scene.element.style.touchAction = 'auto';
    // Taps on the open picture are judged just like drops there.
    scene.hand.takesTaps(scene.element, (held, point) => putElsewhere(scene, held, point));
    return [stage(300, 300, picnic, ...board, elsewhere), element('div', { class: 'to-place' }, scene.item(item, { className: `bare${at ? ' placed' : ''}`, onDrop }))];
  },
  // The target's own place is shown, though other spots may also be accepted.
  nextMove: ({ element: drawn, config, round }) => ({ carry: drawn.querySelector('.to-place .picture')!, to: drawn.querySelector(`.place-${config.targets[round]}`)! }),
};
