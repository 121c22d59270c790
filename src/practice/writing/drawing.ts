import { createPen } from '../../lib/pen';
import { createDrawingBuffer } from './drawingBuffer';
import { inkRide, type InkRide } from './inkRide';
import { trailPoint } from './paper';

export const INKS = [
  { color: '#166E7C', label: 'Ocean blue' },
  { color: '#B94945', label: 'Berry red' },
  { color: '#A45F0E', label: 'Golden orange' },
  { color: '#477843', label: 'Leaf green' },
  { color: '#764E94', label: 'Plum purple' },
] as const;

export interface InkLine {
  id: number;
  color: string;
  path: string;
  /** A finger is still drawing it. */
  growing: boolean;
}

interface DrawingState {
  lines: readonly InkLine[];
  /** The way of the bee, as long as it is on the paper. */
  ride: InkRide | null;
}

interface Frames {
  request: (render: () => void) => number;
  cancel: (frame: number) => void;
}

const mostLines = 32;

/** A sheet of paper, what is drawn on it and in which inks. */
export function createDrawing({ request, cancel }: Frames) {
  const listeners = new Set<() => void>();
  let state: DrawingState = { lines: [], ride: null };
  const show = (change: Partial<DrawingState>) => {
    state = { ...state, ...change };
    for (const listener of listeners) listener();
  };

  /** Until the paper has been measured. */
  let size = { width: 280, height: 230 };
  let ink: string = INKS[0].color;
  /** One for every line, the one under the finger included. */
  let inks: readonly { id: number; color: string }[] = [];
  let lastId = 0;
  let growing = false;

  const buffer = createDrawingBuffer(
    (strokes) => show({ lines: strokes.map((path, place) => ({ ...inks[place]!, path, growing: growing && place === strokes.length - 1 })) }),
    request,
    cancel,
  );
  const pen = createPen({
    start({ x, y }) {
      const point = trailPoint(x, y, size.width, size.height);
      if (!point) return;
      if (state.ride) show({ ride: null });
      if (!growing) inks = [...inks, { id: (lastId += 1), color: ink }];
      growing = true;
      buffer.start(point);
    },
    move({ x, y }) {
      const point = trailPoint(x, y, size.width, size.height);
      if (point) buffer.move(point);
    },
    finish(cutShort) {
      if (!growing) return;
      growing = false;
      inks = inks.slice(-mostLines);
      buffer.finish();
      if (!cutShort) show({ ride: inkRide(state.lines.slice(-1).map(({ path }) => path)) });
    },
  });
  /** Takes lines away; fingers that still lie on the paper draw nothing more. */
  const remove = (left: number, act: () => void) => {
    pen.rest();
    growing = false;
    inks = inks.slice(0, left);
    act();
    show({ ride: null });
  };

  return {
    fingers: pen.events,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    current: () => state,
    measure(paper: { width: number; height: number }) {
      size = paper;
    },
    takeInk(color: string) {
      ink = color;
    },
    undo: () => remove(Math.max(0, buffer.stats().strokes - 1), buffer.undo),
    clear: () => remove(0, buffer.clear),
    flyOver: () => show({ ride: inkRide(state.lines.map(({ path }) => path)) }),
    dispose: buffer.dispose,
  };
}

export type Drawing = ReturnType<typeof createDrawing>;
