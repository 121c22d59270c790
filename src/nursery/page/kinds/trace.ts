import './trace.css';
import { element } from '../../../lib/page/element';
import type { Point } from '../hand';
import type { Kind, Scene } from '../kind';
import { stage } from '../stage';
import { traceBoards } from '../traceBoards';

interface Line {
  finished: number;
  /** A finger is on the path. */
  drawing: boolean;
  progress: number;
  covered: Set<number>;
}
type Tracing = Scene<'trace', Line>;

const [wide, high] = [320, 280];
const samples = 40;
const near = { start: 30, path: 26 };
const enough = { progress: 39, covered: 35 };

const away = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
const boardOf = (scene: Tracing) => scene.element.querySelector<SVGSVGElement>('.tracing')!;
const strokeOf = (scene: Tracing) => scene.element.querySelector<SVGPathElement>('.to-trace')!;

const along = (stroke: SVGPathElement, count: number): readonly DOMPoint[] => {
  const length = stroke.getTotalLength();
  return Array.from({ length: count + 1 }, (_, step) => stroke.getPointAtLength((length * step) / count));
};

/** Pointers come in page pixels, the line lives in the board's own units. */
function onBoard(board: SVGSVGElement, event: MouseEvent): Point {
  return new DOMPoint(event.clientX, event.clientY).matrixTransform(board.getScreenCTM()!.inverse());
}

/** A quick finger passes several points between two frames; only pages of a secure origin are told of them. */
function pointsOf(event: PointerEvent): readonly PointerEvent[] {
  const points = 'getCoalescedEvents' in event ? event.getCoalescedEvents() : [];
  return points.length ? points : [event];
}

function begin(scene: Tracing, board: SVGSVGElement, event: PointerEvent) {
  if (!scene.free || !event.isPrimary) return;
  const { data } = scene;
  const finger = onBoard(board, event);
  if (away(finger, strokeOf(scene).getPointAtLength(0)) > near.start) {
    scene.wrong();
    return;
  }
  scene.attempted();
  Object.assign(data, { drawing: true, progress: 0, covered: new Set<number>() });
  board.querySelector('.ink')!.setAttribute('points', '');
  board.setPointerCapture(event.pointerId);
  follow(scene, board, finger);
}

function follow(scene: Tracing, board: SVGSVGElement, finger: Point) {
  const { data } = scene;
  const points = along(strokeOf(scene), samples);
  let nearest = Math.max(0, data.progress - 2);
  for (let sample = nearest; sample <= Math.min(samples, data.progress + 5); sample += 1) {
    if (away(finger, points[sample]!) < away(finger, points[nearest]!)) nearest = sample;
  }
  if (away(finger, points[nearest]!) > near.path || nearest < data.progress) return;
  data.progress = nearest;
  for (let sample = Math.max(0, nearest - 2); sample <= nearest; sample += 1) data.covered.add(sample);
  const ink = board.querySelector('.ink')!;
  ink.setAttribute('points', `${ink.getAttribute('points')} ${finger.x.toFixed(1)},${finger.y.toFixed(1)}`);
  board.querySelector('.rider')?.setAttribute('transform', `translate(${points[nearest]!.x} ${points[nearest]!.y - 8})`);
  if (data.progress < enough.progress || data.covered.size < enough.covered) return;

  const { shape } = scene.config;
  Object.assign(data, { finished: data.finished + 1, drawing: false, progress: 0 });
  scene.redraw();
  if (data.finished === traceBoards[shape].strokes.length) scene.win([shape]);
}

/** The end of a line, where its rider waits once it has arrived. */
function endOf(path: string): Point {
  const numbers = path.match(/-?[\d.]+/g)!.map(Number);
  return { x: path.endsWith('H285') ? 285 : numbers.at(-2)!, y: path.endsWith('H285') ? 140 : numbers.at(-1)! };
}

function boardArt(scene: Tracing) {
  const { strokes, track, art, rider } = traceBoards[scene.config.shape];
  const { finished } = scene.data;
  const next = strokes[finished];
  const [, x, y] = next?.match(/^M([\d.]+) ([\d.]+)/) ?? [];
  const end = endOf(strokes.at(-1)!);
  return `${art(finished)}<g fill="none">${strokes.map((path) => `<path stroke="${track}" stroke-width="27" d="${path}"/><path stroke="#fff" stroke-width="5" stroke-dasharray=".1 12" d="${path}"/>`).join('')}
${strokes.slice(0, finished).map((path) => `<path class="traced" stroke="#F4B93F" stroke-width="16" d="${path}"/>`).join('')}
${next ? `<path class="to-trace" d="${next}"/>` : ''}<polyline class="ink" stroke="#F4B93F" stroke-width="16" points=""/></g>
${next ? `<g transform="translate(${x} ${y})"><circle class="start-ring" r="16" fill="#F4B93F"/><circle r="12" fill="#F4B93F" stroke="#FFF6DC" stroke-width="4"/></g>` : ''}
${rider ? `<g class="rider" transform="translate(${next ? `${x} ${Number(y) - 14}` : `${end.x} ${end.y - 8}`})"><g class="rider-art">${rider}</g></g>` : ''}`;
}

/** A wide path for one finger, from the golden dot to the end. */
export const trace: Kind<'trace', Line> = {
  begin: () => ({ finished: 0, drawing: false, progress: 0, covered: new Set() }),
  draw(scene) {
    const { data, config } = scene;
    const place = stage(wide, high, boardArt(scene));
    const board = place.querySelector('svg')!;
    board.classList.add('tracing');
    board.setAttribute('role', 'img');
    board.setAttribute('aria-label', `Wide ${config.shape} tracing path`);
    board.removeAttribute('aria-hidden');
    board.addEventListener('pointerdown', (event) => begin(scene, board, event));
    board.addEventListener('pointermove', (event) => {
      for (const step of pointsOf(event)) if (data.drawing && scene.free) follow(scene, board, onBoard(board, step));
    });
    for (const end of ['pointerup', 'pointercancel'] as const) board.addEventListener(end, () => (data.drawing = false));
    const anew = scene.button(
      { en: 'Start again ↺', hinglish: 'Phir se karo ↺' },
      () => {
        Object.assign(data, { finished: 0, drawing: false, progress: 0 });
        scene.redraw();
      },
      { quiet: true },
    );
    return [place, element('div', { class: 'deeds' }, anew)];
  },
  letGo({ data }) {
    data.drawing = false;
  },
  nextMove(scene) {
    const toPage = boardOf(scene).getScreenCTM()!;
    return {
      follow: along(strokeOf(scene), 30).map((point) => {
        const { x, y } = point.matrixTransform(toPage);
        return { x, y };
      }),
    };
  },
};
