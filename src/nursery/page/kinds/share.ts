/*
 * Shares out pieces between two friends, from a basket that holds them all at first. The state is
 * a list saying where each piece lies, and a log of earlier places for undo. Carrying and tapping
 * both lead to move, which writes the two together and redraws. Nothing is judged on the way: only
 * the ready button compares the shares, so a child may move pieces about freely before deciding.
 */
import './share.css';
import type { NurseryText } from '../../../content/nursery/activity';
import { element } from '../../../lib/page/element';
import type { Kind, Scene } from '../kind';

/** A friend's plate, or the basket that everything comes from. */
type Where = 0 | 1 | 'basket';

interface Picnic {
  /** Where each piece lies. */
  pieces: Where[];
  /**
   * Keeps the place a piece came from, as the place it went to can be read from pieces.
   */
  moves: { piece: number; from: Where }[];
}

const friends: Readonly<Record<string, NurseryText>> = {
  leaf: { en: 'Leaf', hinglish: 'Patta' },
  flower: { en: 'Flower', hinglish: 'Phool' },
  rabbit: { en: 'Rabbit', hinglish: 'Khargosh' },
  teddy: { en: 'Teddy', hinglish: 'Teddy' },
};
const foods: Readonly<Record<string, NurseryText>> = {
  bean: { en: 'bean', hinglish: 'beej' },
  stone: { en: 'pebble', hinglish: 'kankar' },
  apple: { en: 'apple', hinglish: 'seb' },
  orange: { en: 'orange', hinglish: 'santra' },
  carrot: { en: 'carrot', hinglish: 'gaajar' },
};

/**
 * Gives piece numbers and not places: with pieces 0, basket, 0, asking for plate 0 gives 0 and 2.
 */
const lyingAt = (pieces: readonly Where[], where: Where) => pieces.flatMap((at, piece) => (at === where ? [piece] : []));
const sharesOf = ({ pieces }: Picnic): [number, number] => [lyingAt(pieces, 0).length, lyingAt(pieces, 1).length];

function move(scene: Scene<'share', Picnic>, piece: number, to: Where) {
  const { pieces, moves } = scene.data;
  const from = pieces[piece]!;
  // Putting a piece back where it lies is no try and is not logged, so an undo step always changes
  // something.
  if (from === to) return;
  scene.attempted();
  moves.push({ piece, from });
  pieces[piece] = to;
  scene.redraw();
}

/** Fair shares for two friends. */
export const share: Kind<'share', Picnic> = {
  begin: ({ config }) => ({ pieces: Array.from({ length: config.total }, () => 'basket'), moves: [] }),
  draw(scene) {
    const { item, friends: guests, setting, total } = scene.config;
    const { pieces, moves } = scene.data;
    const { words, hand } = scene;
    const pots = setting === 'pots';
    // These classes sit on the scene's own element, which this code does not build anew, so each
    // draw switches them both on and off. Totals of 3 and 4 get neither of the two size classes.
    scene.element.classList.toggle('with-pots', pots);
    scene.element.classList.toggle('plenty', total > 4);
    scene.element.classList.toggle('few', total < 3);

    const lying = (where: Where) =>
      lyingAt(pieces, where).map((piece) => scene.item(String(piece), { label: `${words(foods[item]!)} ${piece + 1}`, inside: scene.art(item), className: 'bare piece' }));

    /** Everything in a place takes the piece in the child's hand. */
    const takes = (place: HTMLElement, where: Where, ...spots: HTMLElement[]) => {
      hand.target({ element: place, margin: 0, put: ({ key }) => move(scene, Number(key), where) });
      // A tap counts only while a piece is held; with an empty hand it does nothing.
      for (const spot of spots) scene.onTap(spot, () => hand.held && move(scene, Number(hand.held.key), where));
      return place;
    };

    const servings = guests.map((guest, place) => {
      const label = `${words(friends[guest]!)} ${words(pots ? { en: 'pot', hinglish: 'ka gamla' } : { en: 'bowl', hinglish: 'ki katori' })}`;
      const face = pots ? [scene.art('pot'), element('span', { class: 'badge' }, scene.art(guest))] : [scene.art(guest)];
      const friend = element('button', { type: 'button', class: 'friend-button', 'aria-label': label }, ...face);
      // The guest's position doubles as the plate number, which is why the config must name
      // exactly two friends.
      const portion = element('div', { class: 'portion' }, ...lying(place as Where));
      return takes(element('div', { class: 'serving' }, friend, portion), place as Where, friend, portion);
    });

    const home = element('button', { type: 'button', class: 'home', 'aria-label': words({ en: `Return to the ${pots ? 'garden' : 'picnic'} basket`, hinglish: 'Tokri mein waapas rakho' }) }, scene.art('basket'));
    const supply = element('div', { class: 'in-basket' }, ...lying('basket'));

    const undo = () => {
      const last = moves.pop();
      // The piece goes back without passing through move, which would log the undo as a new step.
      if (last) pieces[last.piece] = last.from;
      scene.redraw();
    };
    const ready = scene.button({ en: 'Ready ✓', hinglish: 'Taiyaar ✓' }, () => {
      const [first, second] = sharesOf(scene.data);
      // Equal shares are not enough while pieces remain in the basket. With 4 pieces, one each is
      // wrong and two each wins. An odd total could never be shared this way.
      if (first === second && first + second === total) scene.win([first, second]);
      else scene.wrong();
    });
    ready.dataset.ready = '';

    return [
      element('div', { class: 'friends' }, ...servings),
      element(
        'div',
        { class: 'beside' },
        takes(element('div', { class: 'supply' }, home, supply), 'basket', home, supply),
        element('div', { class: 'decide' }, scene.button({ en: 'Undo', hinglish: 'Waapas' }, undo, { quiet: true, disabled: moves.length === 0 }), ready),
      ),
    ];
  },
  nextMove({ element: drawn, data }) {
    const [first, second] = sharesOf(data);
    // On a tie the first friend is served, so pieces from the basket go to the two in turn.
    const poorer = first <= second ? 0 : 1;
    const [left] = lyingAt(data.pieces, 'basket');
    // Piece 0 is a real piece, so an empty basket is told by undefined and not by a falsy value.
    // The same holds for the ?? below.
    if (left === undefined && first === second) return { press: drawn.querySelector('[data-ready]')! };
    // With an empty basket and uneven shares, a piece comes from the fuller plate, which must then
    // hold at least one. At 3 and 1 the first piece on plate 0 goes to the second friend.
    const piece = left ?? lyingAt(data.pieces, poorer === 0 ? 1 : 0)[0]!;
    return { carry: drawn.querySelector(`[data-key="${piece}"]`)!, to: drawn.querySelectorAll('.friend-button')[poorer]! };
  },
};
