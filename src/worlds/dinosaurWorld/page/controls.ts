/*
 * Builds the buttons over the map and hands back the functions that bring them into line with the
 * world. A tap changes the world or the view and then calls wake. The bag and the actions bar
 * aren't changed by the taps themselves: they follow when show is next called, and the zoom
 * buttons likewise through showZoom.
 */
import { drawing, element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { paintFood } from '../drawings/paintFood';
import { FOODS, type Food } from '../foods';
import { distance, nearest } from '../land/bounds';
import type { Animal } from '../rules/animal';
import { likesFood, putDown } from '../rules/feeding';
import { findFood } from '../rules/finding';
import { switchLeading } from '../rules/leading';
import { callAnimal } from '../rules/meeting';
import { addUpTo, select, type World } from '../rules/world';
import type { Window } from './eye';
import { icons } from './icons';

interface Parts {
  touch: Touch;
  world: World;
  window: Window;
  isMuted(): boolean;
  switchSound(): void;
  openGuide(): void;
  wake(): void;
}

function foodPicture(food: Food) {
  const picture = element('canvas', { width: 152, height: 132, 'aria-hidden': 'true' });
  const surface = picture.getContext('2d')!;
  // At this scale the canvas is about 50 by 44 units, and the food stands at (25, 33) in them.
  surface.scale(3, 3);
  paintFood(surface, food, 25, 33, 1);
  return picture;
}

/** The buttons over the land. They speak to screen readers by their names; everybody else sees pictures. */
export function layControls({ touch, world, window: view, isMuted, switchSound, openGuide, wake }: Parts) {
  // Animals already left behind, which the tour passes over as long as another one suits.
  const visited: Animal[] = [];

  // The id matters beyond styling: names that begin with zoom also get everyTap.
  function button(id: string, label: string, icon: string, act: () => void) {
    const made = element('button', { id, type: 'button', 'aria-label': label }, drawing(icon));
    touch.answer(made, {
      everyTap: id.startsWith('zoom'),
      tap() {
        act();
        wake();
      },
    });
    return made;
  }

  const guide = button('book', 'Open dinosaur field guide', icons.guide, openGuide);
  const sound = button('sound', '', icons.soundOn, () => {
    // The label is read back from isMuted, so the switch has to come first.
    switchSound();
    showSound();
  });
  function showSound() {
    const muted = isMuted();
    sound.setAttribute('aria-label', muted ? 'Enable sounds' : 'Mute sounds');
    sound.setAttribute('aria-pressed', String(!muted));
    sound.replaceChildren(drawing(muted ? icons.soundOff : icons.soundOn));
  }

  // The exact inverse of one step in, so in and out cancel each other between the limits.
  const zoomOut = button('zoom-out', 'Zoom out', icons.zoomOut, () => view.camera.zoomBy(1 / 1.23));
  const zoomIn = button('zoom-in', 'Zoom in', icons.zoomIn, () => view.camera.zoomBy(1.23));

  function visitNext() {
    const { selected, eye, near, senses } = world;
    // A selected animal counts as the present stop only within 460 of the view; otherwise the
    // nearest one does, and is passed over.
    const current = selected && distance(selected, eye) <= 460 ? selected : nearest(near.animals, eye);
    const suits = (animal: Animal) => animal !== current && !animal.young && distance(animal, eye) <= 1150;
    // Looks for one not yet visited first. When all that suit have been visited, the nearest of
    // them is taken, so the tour never ends for that reason.
    const next = nearest(near.animals, eye, (animal) => suits(animal) && !visited.includes(animal)) ?? nearest(near.animals, eye, suits);
    if (!next) return senses.hint('Drag to look for more dinosaurs.');
    // The animal being left is noted, not the next one, which gets its turn when the tour moves on
    // from it.
    if (current) addUpTo(10, visited, current);
    select(world, next);
    eye.go({ x: next.x, y: next.y - 46 });
    senses.hint(next.spec.name, 2600);
  }

  const put = button('put', 'Put food down', icons.close, () => putDown(world));
  const bag = element('div', { id: 'bag', hidden: true }, put);

  const call = button('call-dino', 'Hear call', icons.call, () => {
    if (world.selected) callAnimal(world, world.selected);
  });
  const food = button('food-dino', 'Find food', icons.close, () => findFood(world));
  const lead = button('lead-dino', 'Lead me', icons.lead, () => switchLeading(world));
  const name = element('span', { class: 'unseen' });
  const actions = element('div', { id: 'dino-actions', role: 'group', 'aria-label': 'Play with this dinosaur', hidden: true }, name, call, food, lead);

  document.querySelector('main')!.append(
    element('div', { id: 'tools', role: 'group', 'aria-label': 'World controls' }, guide, sound),
    element('div', { id: 'zoom', role: 'group', 'aria-label': 'Map zoom' }, zoomOut, zoomIn),
    bag,
    actions,
    button('next', 'Visit the next dinosaur', icons.next, visitNext),
  );
  // The sound button was made with an empty label, so this gives it its first name and state.
  showSound();

  // What the two pictures show at present, so that a new canvas is made only when the food
  // changes.
  let shownInBag: Food | undefined;
  let shownForDino: Food | undefined;
  return {
    showSound,
    showZoom() {
      zoomOut.disabled = !view.camera.canZoom('out');
      zoomIn.disabled = !view.camera.canZoom('in');
    },
    /** The bag and the actions bar as things are now. */
    show() {
      const { held, selected, leading } = world;
      bag.hidden = !held;
      if (held && held !== shownInBag) {
        put.setAttribute('aria-label', `Put down ${FOODS[held].name}`);
        put.replaceChildren(foodPicture(held), element('span', { 'aria-hidden': 'true' }, '×'));
      }
      shownInBag = held;

      actions.hidden = !selected;
      // The hidden bar keeps its old contents; below here a selected animal is certain.
      if (!selected) return;
      name.textContent = selected.spec.name;
      lead.setAttribute('aria-pressed', String(leading));
      // Held food that this animal likes turns the button into an offer with its picture;
      // otherwise it shows the animal's own food. Just the label and picture change: the tap runs
      // findFood either way.
      const offers = !!held && likesFood(selected, held);
      food.setAttribute('aria-label', offers ? 'Offer food' : 'Find food');
      const wanted = offers ? held : selected.spec.food;
      if (wanted !== shownForDino) food.replaceChildren(foodPicture(wanted));
      shownForDino = wanted;
    },
  };
}
