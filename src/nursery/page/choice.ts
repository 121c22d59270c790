/** One picture among several, of which one is right. */
import type { NurseryKind, NurseryText } from '../../content/nursery/activity';
import type { Answer, Scene } from './kind';

export interface Choice extends Answer {
  /** What answers a wrong try; the activity's hint when absent. */
  hint?: NurseryText;
  onRight?: () => void;
}

export function choice<Kind extends NurseryKind, Data>(scene: Scene<Kind, Data>, key: string, target: string | undefined, { hint, onRight, ...look }: Choice = {}) {
  const made = scene.picture(
    key,
    () => {
      if (key !== target) return scene.wrong(made, hint);
      made.classList.add('found');
      onRight?.();
      scene.win(key);
    },
    look,
  );
  return made;
}

export const chosen = (scene: { element: HTMLElement }, target: string | undefined) => {
  const press = scene.element.querySelector(`.picture[data-key="${target}"]`);
  return press ? { press } : undefined;
};
