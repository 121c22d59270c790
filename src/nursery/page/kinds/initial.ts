/*
 * Shows a cue word on a slate and the choices pegged to a washing line, with a button beside each
 * picture that speaks its word. Listening and answering are kept apart: sayWord only plays a
 * sound, while choice takes the answer.
 */
import './initial.css';
import { drawing, element } from '../../../lib/page/element';
import { choice, chosen } from '../choice';
import { icons } from '../frame';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';

/**
 * The rope is stretched to any width, and the non-scaling stroke keeps its thickness even. It
 * hangs from y 4 at the ends to y 19 in the middle.
 */
const rope = '<svg viewBox="0 0 360 26" preserveAspectRatio="none"><path fill="none" stroke="#B98A5B" stroke-width="3.5" vector-effect="non-scaling-stroke" d="M0 4C90 24 270 24 360 4"/></svg>';

function sayWord(scene: Scene<'initial'>, key: string) {
  const tag = element('button', { type: 'button', class: 'say-word', 'aria-label': `Hear ${key}` }, drawing(icons.speaker), key);
  // The key is part of the recording's name, so each cue and choice needs a recording under that
  // name.
  scene.onTap(tag, () => scene.say(`nursery-word-${key}`));
  return tag;
}

/** Which picture's name begins like the word on the slate? */
export const initial: Kind<'initial'> = {
  rounds: ({ targets }) => targets.length,
  draw(scene) {
    const { cue, choices, targets } = scene.config;
    return [
      element('div', { class: 'slate' }, scene.art(cue), sayWord(scene, cue)),
      element(
        'div',
        { class: 'washing-line' },
        scenery('rope', rope),
        ...choices.map((key) => element('div', { class: 'pegged' }, choice(scene, key, targets[scene.round]), sayWord(scene, key))),
      ),
    ];
  },
  nextMove: (scene) => chosen(scene, scene.config.targets[scene.round]),
};
