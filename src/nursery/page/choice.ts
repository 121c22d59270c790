/** One picture among several, of which one is right. */
import type { NurseryKind } from '../../content/nursery/activity';
import type { Picture, Scene } from './kind';

export interface Choice extends Picture {
  /** What follows a wrong try; the companion's hint when absent. */
  onWrong?: () => void;
  onRight?: () => void;
}

export function choice<Kind extends NurseryKind, Data>(scene: Scene<Kind, Data>, key: string, target: string | undefined, { onWrong = scene.wrong, onRight, ...look }: Choice = {}) {
  const made = scene.picture(
    key,
    () => {
      if (key !== target) {
        shakeHead(made);
        onWrong();
        return;
      }
      made.classList.add('found');
      onRight?.();
      scene.win(key);
    },
    look,
  );
  return made;
}

/** A wrong try is met by the thing itself, not by a red mark. */
export function shakeHead(thing: HTMLElement) {
  thing.classList.remove('shakes');
  void thing.offsetWidth;
  thing.classList.add('shakes');
}

export const chosen = (scene: { element: HTMLElement }, target: string | undefined) => {
  const press = scene.element.querySelector(`.picture[data-key="${target}"]`);
  return press ? { press } : undefined;
};
