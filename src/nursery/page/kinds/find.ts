import { icons } from '../frame';
import type { Kind } from '../kind';

/** Find the picture that the companion names. */
export const find: Kind<'find'> = {
  rounds: ({ targets }) => targets.length,
  draw(scene) {
    const { choices, targets } = scene.config;
    const options = choices.map((key) => scene.picture(key, () => (key === targets[scene.round] ? scene.win(key) : scene.wrong())));
    const row = document.createElement('div');
    row.className = 'row big';
    row.append(...options);
    const { activity, language } = scene.boot;
    const steps = activity.audio[language].steps;
    const clueButton =
      activity.id === 'n3-1-pelu-listen' &&
      scene.button({ en: 'Hear Varumi’s clue', hinglish: 'Varumi ka clue suno' }, () => scene.say(steps[Math.min(scene.round, steps.length - 1)]!), {
        quiet: true,
        icon: icons.speaker,
      });
    return [clueButton, row];
  },
  nextMove(scene) {
    const target = scene.element.querySelector(`[data-key="${scene.config.targets[scene.round]}"]`);
    return target ? { press: target } : undefined;
  },
};
