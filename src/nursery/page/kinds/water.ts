/*
 * Has the child water a plant in two rounds. In the first, the can is carried to the soil or
 * tapped; in the second there is no soil target, and the child picks water from three pictures
 * instead. Each right move ends in the same pour function, which marks the pot as watered, redraws
 * it and wins the round.
 */
import '../garden.css';
import './water.css';
import { element } from '../../../lib/page/element';
import { gardenCaption, gardenPicture } from '../garden';
import type { Kind, Scene } from '../kind';

interface Pot {
  watered: boolean;
}

function pour(scene: Scene<'water', Pot>) {
  // Several gestures lead here, and a second one on a watered pot must not count as an attempt or
  // win again.
  if (scene.data.watered) return;
  scene.attempted();
  // Set before the redraw, since the caption, the wet soil and the pouring can all depend on it.
  scene.data.watered = true;
  scene.pour();
  scene.redraw();
  scene.win('water');
}

/** A thirsty plant: first the can is there, then the child remembers what a plant drinks. */
export const water: Kind<'water', Pot> = {
  rounds: () => 2,
  begin: () => ({ watered: false }),
  draw(scene) {
    const { watered } = scene.data;
    const remembering = scene.round > 0;
    const say = scene.words({ en: 'Water the soil', hinglish: 'Mitti mein paani do' });
    const plant = element('div', { class: 'whole-plant' });
    const soil = remembering ? null : scene.target(say, 'plant-soil', () => pour(scene), { margin: 24, onTap: () => pour(scene) });

    const can = scene.item('can', { label: scene.words({ en: 'Pour water', hinglish: 'Paani do' }), className: 'bare garden-can', onTap: () => pour(scene) });
    // Once the first round's pot is watered, this can appears in the garden while the one to carry
    // is left out below.
    const pouring = watered && !remembering && element('span', { class: 'pouring-can', 'aria-hidden': 'true' }, scene.art('can'));

    const caption = watered
      ? { en: 'Later, the leaves perk up!', hinglish: 'Baad mein patte khil gaye!' }
      : remembering
        ? { en: 'What should go in the soil?', hinglish: 'Mitti mein kya dena chahiye?' }
        : { en: 'Pour onto the soil.', hinglish: 'Mitti mein paani do.' };
    const garden = gardenPicture({ potted: true, wet: watered, fresh: watered, effect: watered ? 'pour' : undefined }, plant, soil, pouring);
    garden.append(gardenCaption(scene.words(caption)));
    scene.hand.takesAnswers(plant);
    if (!remembering) return [garden, !watered && can];

    const answers = ['ball', 'water', 'block'].map((key) => {
      const answer = scene.picture(
        key,
        () => {
          if (key === 'water') return pour(scene);
          scene.wrong(answer);
        },
        { movable: true },
      );
      return answer;
    });
    return [garden, element('div', { class: 'plant-offers' }, ...answers)];
  },
  // Follows the two ways of playing: a press in the second round, a carry in the first.
  nextMove({ element: drawn, round }) {
    if (round > 0) return { press: drawn.querySelector('[data-key="water"]')! };
    return { carry: drawn.querySelector('.garden-can')!, to: drawn.querySelector('.plant-soil')! };
  },
};
