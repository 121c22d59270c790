import { clamp } from '../../../lib/clamp';
import { createCamera } from '../../../lib/page/camera';
import { element } from '../../../lib/page/element';
import { nearest, sheetHeight, sheetWidth, wrap } from '../sheet';
import { groundMarks } from './marks';
import type { Thing } from './things';

const smallestZoom = 0.74;
const largestZoom = 1.8;
/** Even from farthest away one sees less than the whole sheet, so that nothing shows twice. */
const unseen = 260;
/** Things that drive off, steam or splash reach this far out of their squares. */
const travels = 60;
/** So far from the start the numbers would lose their fractions. */
const tooFar = 10_000_000;

interface Laid {
  element: HTMLElement | SVGElement;
  x: number;
  y: number;
  left: number;
  top: number;
  written: string;
}

const fits = (length: number, whole: number) => length / ((whole - unseen) * smallestZoom);

/** How large one unit of the sheet is drawn before the child zooms. */
export function baseScale(width: number, height: number) {
  const scale = width >= height ? clamp(Math.min(width / 690, (height - 14) / 390), 0.64, 1.77) : clamp(width / 369, 0.8, 1.5);
  return Math.max(scale, fits(width, sheetWidth), fits(height, sheetHeight));
}

/** Where the child looks on the endless sheet. The plane is moved as a whole; what left on one side is laid down on the other. */
export function createView(things: readonly Thing[], changed: () => void) {
  const plane = document.getElementById('plane')!;
  const marks = groundMarks();
  const paper = element('div', { class: 'paper' });
  plane.append(paper, ...marks.map(({ element }) => element), ...things.map(({ button }) => button));
  const laid: Laid[] = [
    { element: paper, x: sheetWidth / 2, y: sheetHeight / 2, left: sheetWidth, top: sheetHeight },
    ...marks,
    ...things.map(({ button, x, y, box }) => ({ element: button, x, y, left: box / 2, top: box / 2 })),
  ].map((one) => ({ ...one, written: '' }));
  let base = 1;
  let drawnAt = 0;
  let sharpening: ReturnType<typeof setTimeout> | undefined;

  /** While it is stretched, browsers only enlarge the picture they have of the plane. Afterwards it must be drawn anew. */
  function sharpen(scale: number) {
    if (scale === drawnAt) return;
    drawnAt = scale;
    clearTimeout(sharpening);
    sharpening = setTimeout(() => {
      plane.classList.add('redrawn');
      requestAnimationFrame(() => requestAnimationFrame(() => plane.classList.remove('redrawn')));
    }, 120);
  }

  const camera = createCamera((width, height) => ({ x: width >= height ? 384 : 196, y: 233 }), {
    travels: 665,
    hold: ({ x, y }) => (Math.abs(x) > tooFar || Math.abs(y) > tooFar ? { x: wrap(x, sheetWidth), y: wrap(y, sheetHeight) } : { x, y }),
    changed,
  });
  const { view } = camera;

  return {
    camera,
    fitWindow(width: number, height: number) {
      const zoom = camera.isOpen() ? 1 / (base * camera.unit()) : 1;
      base = baseScale(width, height);
      camera.stop();
      const spanOf = (zoom: number) => width / (base * zoom);
      camera.resize(width, height, spanOf(zoom), { least: spanOf(largestZoom), most: spanOf(smallestZoom) });
    },

    /** Moves the paper to where the camera looks. */
    project() {
      const scale = 1 / camera.unit();
      const origin = camera.toScreen({ x: 0, y: 0 });
      plane.style.transform = `translate3d(${origin.x.toFixed(2)}px,${origin.y.toFixed(2)}px,0) scale(${scale.toFixed(5)})`;
      sharpen(scale);
      for (const one of laid) {
        const place = `translate(${nearest(one.x, view.x, sheetWidth) - one.left}px,${nearest(one.y, view.y, sheetHeight) - one.top}px)`;
        if (place === one.written) continue;
        one.element.style.transform = place;
        one.written = place;
      }
      for (const thing of things) {
        const { button, x, y, box } = thing;
        const across = Math.abs(nearest(x, view.x, sheetWidth) - view.x) - view.span / 2;
        const down = Math.abs(nearest(y, view.y, sheetHeight) - view.y) - view.extent / 2;
        // Each frame would paint all that lies on the sheet, wherever the child looks.
        const far = Math.max(across, down) > 0.5 * box + travels;
        if (far !== thing.far) button.classList.toggle('far', (thing.far = far));
        const visible = across < 0.22 * box && down < 0.22 * box;
        if (visible === thing.visible) continue;
        thing.visible = visible;
        button.classList.toggle('in-view', visible);
        button.tabIndex = visible ? 0 : -1;
        if (visible) button.removeAttribute('aria-hidden');
        else button.setAttribute('aria-hidden', 'true');
      }
    },
    /** How far to the side of the view a thing stands, from -1 to 1. */
    side: ({ x }: Thing) => clamp((nearest(x, view.x, sheetWidth) - view.x) / Math.max(1, view.span / 2), -1, 1),
  };
}

export type SheetView = ReturnType<typeof createView>;
