/*
 * Shows the same choices in soap bubbles each round while the target moves on through the config's
 * list. draw and nextMove both read the target at the current round, so the bubble that counts as
 * right is also the one pointed out. One particular activity gets an extra button that speaks a
 * clue.
 */
import './find.css';
import { element } from '../../../lib/page/element';
import { choice, chosen } from '../choice';
import { icons } from '../frame';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

const smallBubbles = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g fill="#fff" fill-opacity=".5" stroke="#fff" stroke-width="1.6">
<circle cx="180" cy="34" r="9"/><circle cx="204" cy="22" r="4"/><circle cx="24" cy="232" r="7"/><circle cx="338" cy="214" r="11"/><circle cx="322" cy="238" r="4.5"/><circle cx="52" cy="404" r="12"/><circle cx="76" cy="420" r="5"/><circle cx="316" cy="398" r="7"/></g></svg>`;

/** Find what the companion names, in one of the soap bubbles. */
export const find: Kind<'find'> = {
  rounds: ({ targets }) => targets.length,
  draw(scene) {
    const { choices, targets } = scene.config;
    const { activity, language } = scene.boot;
    // The recorded steps may be fewer than the rounds, so the button below stops at the last one:
    // with 3 steps, round index 4 still plays index 2.
    const steps = activity.audio[language].steps;
    // In other activities the id test leaves false in the list in place of the clue button.
    return [
      scenery('small-bubbles', smallBubbles),
      activity.id === 'n3-1-pelu-listen' &&
        scene.button({ en: 'Hear Varumi’s clue', hinglish: 'Varumi ka clue suno' }, () => scene.say(steps[Math.min(scene.round, steps.length - 1)]!), {
          quiet: true,
          icon: icons.speaker,
        }),
      element('div', { class: 'area' }, ...choices.map((key) => choice(scene, key, targets[scene.round], { className: 'bubble' }))),
    ];
  },
  nextMove: (scene) => chosen(scene, scene.config.targets[scene.round]),
};
