import { drawing, element } from '../../../lib/page/element';
import { art, motions } from '../drawings/art';
import { movingParts, pose, type MovingPart } from '../rig/pose';
import { worldItems, type WorldItem } from '../sheet';
import { switches } from '../tapping';

export interface Thing extends WorldItem {
  button: HTMLButtonElement;
  parts: readonly MovingPart[];
  visible: boolean;
}

/** The 121 things as buttons, each with its drawing at rest. */
export function makeThings() {
  const things = worldItems().map((item): Thing => {
    const { id, name, hint, box, x, y } = item;
    const svg = drawing(`<svg viewBox="0 0 120 120" aria-hidden="true" focusable="false">${art(id)}</svg>`);
    const button = element('button', { id: `toy-${id}`, class: 'thing', 'data-toy': id, 'aria-label': `${name}. ${hint}`, tabindex: -1, 'aria-hidden': 'true' }, svg);
    button.style.width = `${box}px`;
    button.style.height = `${box}px`;
    button.style.setProperty('--idle-delay', `${-((x * 0.014 + y * 0.003) % 7)}s`);
    if (switches.has(id)) button.setAttribute('aria-pressed', 'false');
    const parts = movingParts(svg);
    if (!parts.length) throw new Error(`Missing action ${id}`);
    return { ...item, button, parts, visible: false };
  });
  const byId = new Map(things.map((thing) => [thing.id, thing]));

  function poseThing(id: string, progress: number, from: number, to: number) {
    for (const part of byId.get(id)!.parts) pose(part, motions, progress, from, to);
  }
  for (const { id } of things) poseThing(id, 0, 0, 0);
  return { all: things, thing: (id: string) => byId.get(id)!, pose: poseThing };
}

export type Things = ReturnType<typeof makeThings>;
