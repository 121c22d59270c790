import { strokePath, type PaperPoint } from './paper';

const mostStrokes = 32;
const mostPoints = 1024;
/** A finger trembles; points nearer than this say nothing. */
const apart = 2;

/** Collects what a finger draws, and shows it no more than once a frame. */
export function createDrawingBuffer<Frame>(
  onChange: (strokes: string[]) => void,
  requestFrame: (render: () => void) => Frame,
  cancelFrame: (frame: Frame) => void,
) {
  let strokes: readonly string[] = [];
  /** The line under the finger: its last point, how many it has, and the text of all those before. */
  let last: PaperPoint | null = null;
  let points = 0;
  let before = '';
  let frame: { id: Frame } | null = null;
  let disposed = false;
  let renders = 0;

  const line = () => {
    if (!last) return [];
    // A tap leaves a dot.
    return [points === 1 ? `${strokePath([last])}h0.1` : `${before} L${last.x} ${last.y}`];
  };
  const liftPen = () => {
    last = null;
    points = 0;
    before = '';
  };
  const forgetFrame = () => {
    if (frame) cancelFrame(frame.id);
    frame = null;
  };
  const render = () => {
    frame = null;
    if (disposed) return;
    renders += 1;
    onChange([...strokes, ...line()]);
  };
  const renderSoon = () => {
    frame ??= { id: requestFrame(render) };
  };
  const renderNow = (change: () => void) => {
    if (disposed) return;
    forgetFrame();
    change();
    liftPen();
    render();
  };

  return {
    start(point: PaperPoint) {
      if (disposed) return;
      liftPen();
      last = point;
      points = 1;
      renderSoon();
    },
    move(point: PaperPoint) {
      if (disposed || !last || Math.hypot(point.x - last.x, point.y - last.y) < apart) return;
      // A line that is full keeps its shape, and its end goes on following the finger.
      if (points < mostPoints) {
        before = points === 1 ? strokePath([last]) : `${before} L${last.x} ${last.y}`;
        points += 1;
      }
      last = point;
      renderSoon();
    },
    finish: () =>
      renderNow(() => {
        if (last) strokes = [...strokes.slice(1 - mostStrokes), ...line()];
      }),
    undo: () =>
      renderNow(() => {
        strokes = strokes.slice(0, -1);
      }),
    clear: () =>
      renderNow(() => {
        strokes = [];
      }),
    dispose() {
      disposed = true;
      forgetFrame();
      liftPen();
      strokes = [];
    },
    stats: () => ({ points, strokes: strokes.length, renders }),
  };
}
