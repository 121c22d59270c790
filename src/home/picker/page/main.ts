import './style.css';
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import { farewell } from '../farewell';
import type { PickerData, PickerTile } from '../messages';
import { installWorldPlayfield } from './worldPlayfield';

function element(name: string, className: string, ...inside: Node[]) {
  const made = document.createElement(name);
  made.className = className;
  made.append(...inside);
  return made;
}

function tileLink({ id, label, spoken, picture }: PickerTile) {
  const image = new Image();
  image.src = picture;
  image.alt = '';
  image.draggable = false;
  const skin = element('span', 'skin', image);
  const name = element('span', label.length > 14 ? 'name long' : 'name', document.createTextNode(label));
  const link = element('a', 'world-tile', element('span', 'ball', skin, name)) as HTMLAnchorElement;
  link.href = `#${id}`;
  link.dataset.world = id;
  link.setAttribute('aria-label', spoken);
  return link;
}

/** Small ones that rise in the background, each at its own pace. */
const farBubbles = () =>
  [11, 34, 58, 79, 93].map((across, index) => {
    const bubble = element('i', 'far');
    bubble.style.cssText = `left:${across}%;scale:${0.6 + ((index * 3) % 5) * 0.22};animation-duration:${17 + ((index * 7) % 11)}s;animation-delay:${-index * 5.3}s`;
    return bubble;
  });

const { language, tiles } = pageData<PickerData>();
document.documentElement.lang = language;
const gallery = document.querySelector<HTMLElement>('.world-gallery')!;
const links = tiles.map(tileLink);
gallery.append(...farBubbles(), ...links);

let leaving = false;

function leaveFor(tapped: number) {
  if (leaving) return;
  leaving = true;
  const { pops, openAt } = farewell(links.length, tapped);
  pops.forEach(({ index, at }, order) =>
    setTimeout(() => {
      links[index]!.classList.add('tm-world-card-hidden');
      post({ type: 'pop', value: order });
    }, at),
  );
  setTimeout(() => post({ type: 'open', value: tiles[tapped]!.id }), openAt);
}

installWorldPlayfield(gallery, links, () => leaving);
links.forEach((link, index) =>
  link.addEventListener('click', (event) => {
    event.preventDefault();
    leaveFor(index);
  }),
);
