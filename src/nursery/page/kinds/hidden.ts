/*
 * Hides the round's toy behind one of three covers and waits for the child to tap the right one.
 * hidingPlace alone decides where the toy is, and both draw and nextMove ask it, so the hand
 * points at the cover that wins. No data is kept: a right tap changes the cover's class and wins
 * without a redraw.
 */
import './hidden.css';
import { drawing, element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

const clouds = '<svg viewBox="0 0 360 100"><circle cx="58" cy="52" r="24" fill="#FFD765"/><path fill="#fff" fill-opacity=".85" d="M226 60a16 16 0 0 1 29-12 22 22 0 0 1 40 4 14 14 0 0 1 8 26H234a12 12 0 0 1-8-18Z"/></svg>';
/**
 * The 23 boards stand 34 apart from x -192 to 22 * 34 - 192 = 556, past both edges of the 360 wide
 * box. Each is 18 wide, which leaves a space of 16, and comes to a point at y 2.
 */
const fence = `<svg viewBox="0 0 360 80" preserveAspectRatio="xMidYMax slice"><path fill="#EFE2C8" d="M-200 24H560v9H-200ZM-200 50H560v9H-200Z"/><path fill="#FBF3E2" d="${Array.from({ length: 23 }, (_, board) => `M${board * 34 - 192} 90V12l9-10 9 10v78Z`).join('')}"/></svg>`;

const bush = '<svg viewBox="0 0 100 150"><ellipse cx="50" cy="145" rx="48" ry="5" fill="#3B6E3C" fill-opacity=".25"/><path fill="#5B9A4B" d="M4 146C-4 128 0 112 5 104C-1 86 8 72 19 70C20 50 38 40 52 46C68 40 84 52 83 70C97 76 101 90 95 103C102 116 102 132 96 146Z"/><path fill="#77B45B" d="M8 128C2 112 6 102 14 98C8 82 18 74 28 76C28 58 42 50 54 56C68 52 76 62 74 74C66 68 56 72 54 82C42 78 32 86 34 98C22 98 14 110 16 126Z"/><g fill="#F7A9C0"><circle cx="34" cy="68" r="5"/><circle cx="70" cy="84" r="5"/><circle cx="24" cy="108" r="5"/><circle cx="58" cy="112" r="5"/><circle cx="84" cy="122" r="5"/><circle cx="40" cy="134" r="5"/></g><g fill="#FFE39A"><circle cx="34" cy="68" r="2"/><circle cx="70" cy="84" r="2"/><circle cx="24" cy="108" r="2"/><circle cx="58" cy="112" r="2"/><circle cx="84" cy="122" r="2"/><circle cx="40" cy="134" r="2"/></g></svg>';

const blanket = '<svg viewBox="0 0 100 150"><ellipse cx="50" cy="145" rx="48" ry="5" fill="#3B6E3C" fill-opacity=".25"/><path fill="none" stroke="#A97C52" stroke-width="5" stroke-linecap="round" d="M6 146V40M94 146V40M3 48H97"/><path fill="#8D70CB" d="M9 46H91V136q-6 8-13.6 0q-6.8 8-13.6 0q-6.8 8-13.6 0q-6.8 8-13.6 0q-6.8 8-13.6 0q-6.800 8-14 0Z"/><path fill="#FBC95A" d="M9 62H91V74H9ZM9 112H91V124H9Z"/><path fill="#F4A9BC" d="M9 78H91V83H9ZM9 103H91V108H9Z"/><g fill="#FFF6E6"><path d="M20 93l6-6 6 6-6 6ZM44 93l6-6 6 6-6 6ZM68 93l6-6 6 6-6 6Z"/></g><path fill="#5B4494" fill-opacity=".25" d="M78 46H91V136q-6 8-13 1Z"/></svg>';

const urn = '<svg viewBox="0 0 100 150"><ellipse cx="50" cy="145" rx="44" ry="5" fill="#3B6E3C" fill-opacity=".25"/><path fill="#5B9A4B" d="M50 66C30 66 18 52 14 36C30 34 42 42 48 52C44 36 50 24 58 16C66 28 66 42 60 54C68 44 80 40 90 44C86 58 72 66 50 66Z"/><path fill="#8FC56B" d="M48 62C34 60 24 50 14 36C30 34 42 42 48 52Z"/><path fill="#E08658" d="M8 74H92C96 104 92 130 82 146H18C8 130 4 104 8 74Z"/><path fill="#C46A41" d="M92 74C96 104 92 130 82 146H58C76 130 82 100 78 74Z"/><rect x="3" y="60" width="94" height="18" rx="8" fill="#F0A074"/><path fill="#CE7549" d="M76 60H89q8 0 8 8v2q0 8-8 8H70q6-3 6-8Z"/><path fill="none" stroke="#FFF1DF" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M13 102l9-9 9 9 9-9 9 9 9-9 9 9 9-9 9 9"/><g fill="#FFF1DF"><circle cx="24" cy="119" r="3"/><circle cx="41" cy="119" r="3"/><circle cx="58" cy="119" r="3"/><circle cx="75" cy="119" r="3"/></g></svg>';

/**
 * The order matters, because hidingPlace answers with an index into this list.
 */
const covers = [bush, blanket, urn];
/**
 * The first round hides the toy at index 1, behind the blanket, and later rounds at index 0,
 * behind the bush. The urn at index 2 stays empty. A new place must be an index that exists in
 * covers.
 */
const hidingPlace = (round: number) => (round === 0 ? 1 : 0);

/** Peekaboo: behind which cover is the toy? */
export const hidden: Kind<'hidden'> = {
  rounds: ({ targets }) => targets.length,
  draw(scene) {
    const toy = scene.config.targets[scene.round]!;
    const places = covers.map((art, place) => {
      // True for one cover in each round. It decides both whether the toy is drawn there and what
      // a tap does.
      const here = place === hidingPlace(scene.round);
      // The label counts from 1 and is worded alike for all covers, so it doesn't give the toy
      // away.
      const cover = element('button', { type: 'button', class: 'cover', 'aria-label': `Look behind cover ${place + 1}` }, drawing(art));
      scene.onTap(cover, () => {
        if (here) {
          // The class marks the cover as found on the standing node, ahead of the win.
          cover.classList.add('found');
          scene.win(toy);
        } else {
          // The tapped cover itself is passed on as the wrong one; the toy stays where it is and
          // the other covers can still be tried.
          scene.wrong(cover);
        }
      });
      // For an empty place here is false, and no toy goes into the document, so just the cover is
      // left.
      return element('div', { class: 'behind' }, here && scene.art(toy), cover);
    });
    return [scenery('clouds', clouds), scenery('fence', fence), element('div', { class: 'hiding' }, ...places)];
  },
  // Relies on the covers standing in the document in the order of the list, which the map in draw
  // provides.
  nextMove: ({ element: drawn, round }) => ({ press: drawn.querySelectorAll('.cover')[hidingPlace(round)]! }),
};
