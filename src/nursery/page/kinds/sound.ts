/*
 * Plays a cue and asks the child to pick the picture that belongs to it. The targets in the config
 * decide everything: their number gives the number of rounds, and the entry at the current round
 * names the cue, the right picture and the suggested next move. The radio is itself the replay
 * button, above a row of pictures.
 */
import './sound.css';
import { element } from '../../../lib/page/element';
import { choice, chosen } from '../choice';
import { icons } from '../frame';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

/**
 * The two wave circles have the same centre and radius, just outside the cone, so unstyled they
 * look like one ring.
 */
const radio = `<svg viewBox="0 0 100 76"><ellipse cx="50" cy="73" rx="46" ry="4" fill="#6B4A35" fill-opacity=".2"/><path fill="none" stroke="#6E7890" stroke-width="2" stroke-linecap="round" d="M80 18L92 3"/><circle cx="92" cy="3" r="2.4" fill="#E2657A"/><path fill="none" stroke="#B5482F" stroke-width="4" d="M32 17V12Q32 8 36 8H58Q62 8 62 12V17"/>
<rect x="4" y="15" width="92" height="57" rx="11" fill="#E9805B"/><path fill="#CB6242" d="M85 15Q96 15 96 26V61Q96 72 85 72H15Q8 72 5 66Q10 68 17 68H80Q90 68 90 58V26Q90 18 85 15Z"/><rect x="9" y="20" width="78" height="31" rx="7" fill="#FFF1DB"/>
<g class="cone"><circle cx="34" cy="36" r="14" fill="#5B4A63"/><circle cx="34" cy="36" r="10.5" fill="#77637F"/><circle cx="34" cy="36" r="5" fill="#F6C761"/></g>
<g fill="none" stroke="#6551C9" stroke-width="2.4"><circle class="wave" cx="34" cy="36" r="18"/><circle class="wave" cx="34" cy="36" r="18"/></g>
<rect x="55" y="25" width="26" height="10" rx="3" fill="#9FD3CB"/><path stroke="#E2657A" stroke-width="1.6" d="M66 25V35"/><circle cx="60" cy="43" r="4.4" fill="#E9805B"/><circle cx="75" cy="43" r="4.4" fill="#F6C761"/><path stroke="#fff" stroke-width="1.4" stroke-linecap="round" d="M60 43V40M75 43L77.4 41"/></svg>`;

/** The radio plays a bell or a clap: which picture makes that sound? */
export const sound: Kind<'sound'> = {
  rounds: ({ targets }) => targets.length,
  clue: ({ config, round }) => `nursery-cue-${config.targets[round]}`,
  draw(scene) {
    const replay = scene.button(
      { en: 'Replay sound', hinglish: 'Awaaz phir suno' },
      () => {
        // A tap while the cue is still playing does nothing, so an impatient child doesn't cut the
        // sound off by starting it over.
        if (!scene.clue.playing) scene.clue.restart();
      },
      { quiet: true, icon: icons.speaker },
    );
    replay.classList.add('radio');
    replay.prepend(scenery('radio-body', radio));
    const hint = { en: 'Listen again and try another picture.', hinglish: 'Phir suno aur doosri picture try karo.' };
    // The same three keys are offered in each round, in this order, so a target has to be one of
    // them to have a matching picture.
    const drums = ['bell', 'clap', 'ball'].map((key) => choice(scene, key, scene.config.targets[scene.round], { className: 'drum', hint }));
    return [replay, element('div', { class: 'drums' }, ...drums)];
  },
  nextMove: (scene) => chosen(scene, scene.config.targets[scene.round]),
};
