/*
 * Makes a button with its drawing for each item of the sheet, and gives back the means to find and
 * pose them by id. The records are shared and changed from outside: the view writes `visible` and
 * `far`, and the frame loop calls `blink`. Before they are handed out, all things are posed at
 * rest.
 */
import { drawing, element } from '../../../lib/page/element';
import { art, motions } from '../drawings/art';
import { beats } from '../rig/curves';
import { movingParts, pose, type MovingPart } from '../rig/pose';
import { worldItems, type WorldItem } from '../sheet';
import { switches } from '../tapping';

export interface Thing extends WorldItem {
  button: HTMLButtonElement;
  parts: readonly MovingPart[];
  /** For whoever has eyes. */
  blink?: (now: number) => void;
  /**
   * Starts false to match the hidden, unfocusable button; the view touches those attributes only
   * when this changes.
   */
  visible: boolean;
  /** Nothing of it can be seen. */
  far: boolean;
}

const blinkEvery = 6900;
/** Eyes close for a moment in each round; neighbours at different times. */
const closing = [0, 1, 0.39, 1, 0.405, 0.1, 0.42, 1, 1, 1] as const;

/**
 * `ahead` is in seconds and shifts the round. Drawings without eyelids get no blink at all.
 */
function createBlink(drawn: SVGSVGElement, ahead: number) {
  const lids = drawn.querySelectorAll<SVGElement>('.eyelid');
  if (!lids.length) return undefined;
  let shown = 1;
  return (now: number) => {
    // Lids move between 0.39 and 0.42 of a round, about 0.2 of 6.9 seconds. Rounding to fiftieths
    // lets frames with no visible change end at the next line.
    const open = Math.round(beats((now / blinkEvery + ahead / 6.9) % 1, closing) * 50) / 50;
    if (open === shown) return;
    shown = open;
    for (const lid of lids) lid.style.transform = open === 1 ? '' : `scaleY(${open})`;
  };
}

/** The 121 things as buttons, each with its drawing at rest. */
export function makeThings() {
  const things = worldItems().map((item): Thing => {
    const { id, name, hint, box, x, y } = item;
    const svg = drawing(`<svg viewBox="0 0 120 120" aria-hidden="true" focusable="false">${art(id)}</svg>`);
    const button = element('button', { id: `toy-${id}`, class: 'thing', 'data-toy': id, 'aria-label': `${name}. ${hint}`, tabindex: -1, 'aria-hidden': 'true' }, svg);
    button.style.width = `${box}px`;
    button.style.height = `${box}px`;
    if (switches.has(id)) button.setAttribute('aria-pressed', 'false');
    const parts = movingParts(svg);
    // A drawing without moving parts stops the start, rather than leaving a button that does
    // nothing.
    if (!parts.length) throw new Error(`Missing action ${id}`);
    // 100 units across the sheet put the blink 1.4 seconds apart.
    return { ...item, button, parts, blink: createBlink(svg, (x * 0.014 + y * 0.003) % 7), visible: false, far: false };
  });
  const byId = new Map(things.map((thing) => [thing.id, thing]));

  // `progress` runs from 0 to 1 on the way between the states `from` and `to`; the id must be one
  // of the sheet's.
  function poseThing(id: string, progress: number, from: number, to: number) {
    for (const part of byId.get(id)!.parts) pose(part, motions, progress, from, to);
  }
  for (const { id } of things) poseThing(id, 0, 0, 0);
  return { all: things, thing: (id: string) => byId.get(id)!, pose: poseThing };
}

export type Things = ReturnType<typeof makeThings>;
