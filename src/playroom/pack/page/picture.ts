/** A picture to play in: a drawing in which some parts move, and unseen buttons over what can be touched. */
import { drawing, element } from '../../../lib/page/element';
import type { Load, Point, Touch } from '../../../lib/page/touch';

export interface Thing {
  label: string;
  /** Its middle and its size, in the picture's own units. */
  place: readonly [x: number, y: number, width: number, height: number] | (() => readonly [x: number, y: number, width: number, height: number]);
  tap?(): void;
  /** A finger takes it along. */
  drag?(to: Point, from: Point): void;
  /** The finger let go of it. */
  drop?(): void;
  /** Each tap is meant. */
  everyTap?: boolean;
}

/** What a picture asks for while it is drawn. */
export interface Brush {
  time: number;
  put(part: string, attributes: Readonly<Record<string, string | number>>): void;
  /** Follows a value softly. */
  soft(name: string, value: number, pace?: number): number;
  /** How much a thing still trembles from the last touch, from -1 to 1. */
  tremble(label: string): number;
}

export interface Picture {
  name: string;
  width: number;
  height: number;
  /** As SVG: what never moves, painted once, and what stands in it. Parts that move are named by `data-part`. */
  land: string;
  art: string;
  things: readonly Thing[];
  show(brush: Brush): void;
}

const least = 56;

export const move = (x: number, y: number, more = '') => ({ transform: `translate(${x.toFixed(1)} ${y.toFixed(1)})${more}` });

/** A finger that slides over what can't be taken along wanders on through the land. */
export function openPicture({ name, width, height, land, art, things, show }: Picture, touch: Touch, touched: () => void, wander?: () => Load) {
  const layer = (inside: string) => drawing(`<svg viewBox="0 0 ${width} ${height}" aria-hidden="true">${inside}</svg>`);
  const svg = layer(art);
  const root = element('section', { class: 'picture', 'aria-label': name }, layer(land), svg);
  const parts = new Map<string, { element: Element; is: Record<string, string | number> }>();
  const values = new Map<string, number>();
  const taps = new Map<string, number>();
  let unit = 1;
  let time = 0;
  let passed = 0;

  const buttons = things.map(({ label, place, tap, drag, drop, everyTap }) => {
    const button = element('button', { 'aria-label': label });
    const inPicture = ({ x, y }: Point) => {
      const { left, top } = root.getBoundingClientRect();
      return { x: (x - left) / unit, y: (y - top) / unit };
    };
    touch.answer(button, {
      everyTap,
      tap: tap && (() => {
        touched();
        taps.set(label, time);
        tap();
      }),
      carry: drag
        ? () => {
            touched();
            let last: Point | undefined;
            const end = () => drop?.();
            return {
              move(to) {
                const at = inPicture(to);
                drag(at, last ?? at);
                last = at;
              },
              drop: end,
              back: end,
            };
          }
        : wander,
    });
    root.append(button);
    return { button, place, at: '' };
  });

  const placeButtons = (chosen: typeof buttons) => {
    for (const one of chosen) {
      const [x, y, w, h] = typeof one.place === 'function' ? one.place() : one.place;
      const [across, down] = [Math.max(w * unit, least), Math.max(h * unit, least)];
      const at = `left:${(x * unit - across / 2).toFixed()}px;top:${(y * unit - down / 2).toFixed()}px;width:${across.toFixed()}px;height:${down.toFixed()}px;touch-action:none`;
      if (at !== one.at) one.button.style.cssText = one.at = at;
    }
  };
  const moving = buttons.filter(({ place }) => typeof place === 'function');

  const brush: Brush = {
    get time() {
      return time;
    },
    put(part, attributes) {
      const known = parts.get(part) ?? { element: svg.querySelector(`[data-part="${part}"]`)!, is: {} };
      parts.set(part, known);
      for (const [key, value] of Object.entries(attributes)) {
        if (known.is[key] !== value) known.element.setAttribute(key, String((known.is[key] = value)));
      }
    },
    soft(part, value, pace = 9) {
      const before = values.get(part) ?? value;
      const now = before + (value - before) * (1 - Math.exp(-pace * passed));
      values.set(part, Math.abs(now - value) < 0.001 ? value : now);
      return values.get(part)!;
    },
    tremble(label) {
      const since = time - (taps.get(label) ?? -9);
      return since < 0.9 ? Math.exp(-5 * since) * Math.cos(since * 20) : 0;
    },
  };

  return {
    root,
    width,
    height,
    /** So many pixels are one unit. */
    resize(next: number) {
      unit = next;
      Object.assign(root.style, { width: `${width * unit}px`, height: `${height * unit}px` });
      placeButtons(buttons);
    },
    draw(seconds: number) {
      passed = seconds;
      time += seconds;
      show(brush);
      placeButtons(moving);
    },
  };
}

export type OpenPicture = ReturnType<typeof openPicture>;
