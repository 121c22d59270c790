/*
 * Builds the picker's page from the data handed to it and runs the farewell after a choice. The
 * tiles become links, which the playfield sets afloat; a tap or click comes back through leaveFor.
 * From then on timers hide the other bubbles and post a message for each pop, and a last message
 * names the world to open.
 */
import '../../../../generated/media/font.css';
import './style.css';
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import { element } from '../../../lib/page/element';
import { farewell } from '../farewell';
import type { PickerData, PickerTile } from '../messages';
import { installWorldPlayfield } from './worldPlayfield';

const tileLink = ({ id, label, spoken, picture }: PickerTile) =>
  element(
    'a',
    { class: 'world-tile', href: `#${id}`, 'data-world': id, 'aria-label': spoken },
    element(
      'span',
      { class: 'ball' },
      element('span', { class: 'skin' }, element('img', { src: picture, alt: '', draggable: 'false' })),
      element('span', { class: label.length > 13 ? 'name long' : 'name' }, label),
    ),
  );

/** Small ones that rise in the background, each at its own pace. */
const farBubbles = () =>
  [11, 34, 58, 79, 93].map((across, index) => {
    // Gives 2.4, 5.1, 3.3, 6 and 4.2, so neighbours differ in size.
    const size = 2.4 + ((index * 3) % 5) * 0.9;
    const pace = 17 + ((index * 7) % 11);
    // The negative delay starts each animation partway through, so the bubbles do not all set out
    // together.
    const style = `left:${across}%;width:${size}vmin;height:${size}vmin;animation-duration:${pace}s;animation-delay:${-index * 5.3}s`;
    return element('i', { class: 'far', style });
  });

const { language, tiles } = pageData<PickerData>();
document.documentElement.lang = language;
const gallery = document.querySelector<HTMLElement>('.world-gallery')!;
const links = tiles.map(tileLink);
gallery.append(...farBubbles(), ...links);

/**
 * Never reset: one page makes one choice, and later taps are ignored.
 */
let leaving = false;

function leaveFor(tapped: number) {
  if (leaving) return;
  leaving = true;
  const { pops, openAt } = farewell(links.length, tapped);
  pops.forEach(({ index, at }, order) =>
    setTimeout(() => {
      links[index]!.classList.add('tm-world-card-hidden');
      // Sends the place in the sequence, which sets the pitch, not the tile's index.
      post({ type: 'pop', value: order });
    }, at),
  );
  setTimeout(() => post({ type: 'open', value: tiles[tapped]!.id }), openAt);
}

installWorldPlayfield(gallery, links, { leaving: () => leaving, leaveFor });
