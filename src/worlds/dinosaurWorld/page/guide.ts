/*
 * Builds the field guide as one dialog: a section for each habitat, with a button to explore it
 * and a tile for each of its dinosaurs. Every choice closes the dialog and then does its deed. The
 * tiles stay blank until the guide is first opened, which is when they are painted.
 */
import { drawing, element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { STILL } from '../drawings/dinosaur/model';
import { paintDinosaur } from '../drawings/dinosaur/paintDinosaur';
import { REGION_CENTRES, START } from '../land/regions';
import { HABITATS, SPECIES, type Species } from '../species';
import { icons } from './icons';

interface Parts {
  touch: Touch;
  visit(spec: Species): void;
  explore(habitat: number): void;
  closed(): void;
}

/**
 * In the order of HABITATS, since both are read by the same index.
 */
const emoji = ['🌿', '🌲', '🌊', '⛰️', '🌋'];
const picture = { width: 190, height: 114, sharpness: 2 };

function paintTile(tile: HTMLCanvasElement, spec: Species) {
  const surface = tile.getContext('2d')!;
  // This first painting is there to measure the dinosaur; it is wiped before the real one. Wiping
  // must come before the scaling below, while the canvas is still in plain pixels.
  const { box } = paintDinosaur(surface, { spec }, STILL);
  surface.clearRect(0, 0, tile.width, tile.height);
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  // Fits the box into 170 by 96, which leaves a rim of 10 at the sides and 9 above and below. A
  // box of 340 by 120 gets 0.5.
  const scale = Math.min(170 / width, 96 / height);
  surface.scale(picture.sharpness, picture.sharpness);
  surface.translate(picture.width / 2, picture.height / 2);
  surface.scale(scale, scale);
  // Moves the middle of the measured box to the middle of the tile. These transforms stay on the
  // surface, so a tile can be painted this way just once.
  surface.translate(-(box.left + box.right) / 2, -(box.top + box.bottom) / 2);
  paintDinosaur(surface, { spec }, STILL);
}

/** A picture of every dinosaur, and the way to it. */
export function createGuide({ touch, visit, explore, closed }: Parts) {
  const tiles: [HTMLCanvasElement, Species][] = [];

  function choice(label: string, act: () => void, ...inside: Node[]) {
    // Lets a finger that lands on a button still scroll the guide up and down.
    const made = element('button', { type: 'button', 'aria-label': label, style: 'touch-action: pan-y' }, ...inside);
    touch.answer(made, {
      tap() {
        // The browser sends the close event later, so act has run by the time closed is called.
        atlas.close();
        act();
      },
    });
    return made;
  }

  const close = choice('Close guide', () => {}, drawing(icons.close));
  close.id = 'close';
  const atlas = element('dialog', { id: 'atlas', 'aria-label': 'Dinosaur field guide' }, close);
  // SPECIES has to be in the order of the habitats, ten to each: index 2 takes 20 to 29.
  atlas.append(
    ...HABITATS.map((habitat, index) =>
      element(
        'section',
        { 'aria-label': habitat },
        choice(`Explore ${habitat}`, () => explore(index), element('span', { 'aria-hidden': 'true' }, `${emoji[index]} ↗`)),
        element(
          'div',
          { class: 'tiles' },
          ...SPECIES.slice(10 * index, 10 * index + 10).map((spec) => {
            const tile = element('canvas', { width: picture.width * picture.sharpness, height: picture.height * picture.sharpness, 'aria-hidden': 'true' });
            tiles.push([tile, spec]);
            return choice(spec.name, () => visit(spec), tile);
          }),
        ),
      ),
    ),
  );
  atlas.addEventListener('close', closed);
  document.querySelector('main')!.append(atlas);

  return {
    isOpen: () => atlas.open,
    open() {
      atlas.showModal();
      // Taking the tiles out of the list makes later openings paint nothing.
      for (const [tile, spec] of tiles.splice(0)) paintTile(tile, spec);
    },
  };
}

/** Where a habitat is shown: the first one from where every visit begins. */
export const viewOf = (habitat: number) => (habitat ? REGION_CENTRES[habitat]! : START);
