import './trace.css';
import { element } from '../../../lib/page/element';
import { away, type Finger, type Landing, type Point } from '../../../lib/page/touch';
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

const boardOf = (scene: Tracing) => scene.element.querySelector<SVGSVGElement>('.tracing')!;
const strokeOf = (scene: Tracing) => scene.element.querySelector<SVGPathElement>('.to-trace')!;

const along = (stroke: SVGPathElement, count: number): readonly DOMPoint[] => {
  const length = stroke.getTotalLength();
  return Array.from({ length: count + 1 }, (_, step) => stroke.getPointAtLength((length * step) / count));
};

/** Fingers come in page pixels, the line lives in the board's own units. */
const onBoard = (board: SVGSVGElement, { x, y }: Point): Point => new DOMPoint(x, y).matrixTransform(board.getScreenCTM()!.inverse());

const rideTo = (board: SVGSVGElement, { x, y }: Point) => board.querySelector<SVGGElement>('.rider')?.style.setProperty('transform', `translate(${x}px, ${y}px)`);

function land(scene: Tracing, board: SVGSVGElement, at: Landing): Finger | undefined {
  if (!scene.free) return undefined;
  const { data } = scene;
  const start = strokeOf(scene).getPointAtLength(0);
  if (away(onBoard(board, at), start) > near.start) {
    // A palm that comes down beside the drawing finger has tried nothing.
    if (!data.drawing && !at.second) scene.wrong();
    return undefined;
  }
  if (!at.take()) return undefined;
  scene.attempted();
  Object.assign(data, { drawing: true, progress: 0, covered: new Set<number>() });
  board.classList.add('in-use');
  follow(scene, board, onBoard(board, at));
  /** Half a line is no line: its rider waits where the next one begins. */
  const leave = () => {
    if (!data.drawing) return;
    data.drawing = false;
    board.classList.remove('in-use');
    board.querySelector('.ink')!.setAttribute('points', '');
    rideTo(board, { x: start.x, y: start.y - 14 });
  };
  return {
    move(to) {
      if (data.drawing && scene.free) follow(scene, board, onBoard(board, to));
    },
    lift: leave,
    lose: leave,
  };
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
  rideTo(board, { x: points[nearest]!.x, y: points[nearest]!.y - 8 });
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
${rider ? `<g class="rider" style="transform:translate(${next ? `${x}px,${Number(y) - 14}px` : `${end.x}px,${end.y - 8}px`})"><g class="rider-art">${rider}</g></g>` : ''}`;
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
    scene.touch.follow(board, (at) => land(scene, board, at));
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
