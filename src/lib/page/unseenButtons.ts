/** What fingers play with on a canvas, for keyboards and screen readers: unseen buttons that follow their things. */
import './unseenButtons.css';
import { element } from './element';
import type { Touch } from './touch';

interface Place {
  /** The middle, in pixels of the window. */
  x: number;
  y: number;
  size: number;
  /** The higher one answers where two overlap. */
  level?: number;
}

export function createUnseenButtons<Thing>(layer: HTMLElement, touch: Touch, act: (thing: Thing) => void) {
  const buttons = new Map<string, { button: HTMLButtonElement; thing: Thing; name: string; style: string }>();
  const shown = new Set<string>();
  layer.classList.add('unseen-buttons');

  function add(id: string, thing: Thing) {
    const added = { button: element('button'), thing, name: '', style: '' };
    touch.hearClicks(added.button, () => act(added.thing));
    buttons.set(id, added);
    layer.append(added.button);
    return added;
  }

  return {
    show(id: string, name: string, thing: Thing, { x, y, size, level = 0 }: Place) {
      shown.add(id);
      const known = buttons.get(id) ?? add(id, thing);
      known.thing = thing;
      if (name !== known.name) known.button.setAttribute('aria-label', (known.name = name));
      const [left, top] = [Math.round(x - size / 2), Math.round(y - size / 2)];
      const style = `width:${Math.round(size)}px;height:${Math.round(size)}px;transform:translate(${left}px,${top}px);z-index:${level}`;
      if (style !== known.style) known.button.style.cssText = known.style = style;
    },
    /** Whatever was not shown since the last time has gone. */
    sweep() {
      for (const [id, { button }] of buttons) {
        if (shown.has(id)) continue;
        button.remove();
        buttons.delete(id);
      }
      shown.clear();
    },
  };
}
