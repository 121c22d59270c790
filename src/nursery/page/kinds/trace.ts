import './trace.css';
import { element } from '../../../lib/page/element';
import { away, isWithin, type Finger, type Landing, type Point } from '../../../lib/page/touch';
import type { Kind, Scene } from '../kind';
import { stage } from '../stage';
import { traceBoards } from '../traceBoards';

interface Line {
  finished: number;
  /** A finger is on the path. */
  drawing: boolean;
  progress: number;
  covered: Set<number>;
  /** From its end to its beginning, as only round lines may be drawn. */
  backwards: boolean;
}
type Tracing = Scene<'trace', Line>;

const [wide, high] = [320, 280];
const samples = 40;
const near = { start: 30, path: 26 };
/** How many samples a finger may fall back or skip. */
const [behind, ahead] = [2, 5];
const enough = { progress: 39, covered: 35 };

const boardOf = (scene: Tracing) => scene.element.querySelector<SVGSVGElement>('.tracing')!;
const strokeOf = (scene: Tracing) => scene.element.querySelector<SVGPathElement>('.to-trace')!;

const along = (stroke: SVGPathElement, count: number): DOMPoint[] => {
  const length = stroke.getTotalLength();
  return Array.from({ length: count + 1 }, (_, step) => stroke.getPointAtLength((length * step) / count));
};

/** Fingers come in page pixels, the line lives in the board's own units. */
const onBoard = (board: SVGSVGElement, { x, y }: Point): Point => new DOMPoint(x, y).matrixTransform(board.getScreenCTM()!.inverse());

const mark = ({ x, y }: Point) => `${x.toFixed(1)},${y.toFixed(1)}`;

const riderOf = (board: SVGSVGElement) => board.querySelector<SVGGElement>('.rider');
/** On the near edge of the wide path. */
const rideTo = (board: SVGSVGElement, { x, y }: Point) => riderOf(board)?.style.setProperty('transform', `translate(${x}px, ${y + 13}px)`);
/** A little way along the line: so the gold dot stays in sight, and a finger on the rider is on the line, too. */
const waitingPlace = (stroke: SVGPathElement) => stroke.getPointAtLength(27);

function land(scene: Tracing, board: SVGSVGElement, at: Landing): Finger | undefined {
  if (!scene.free) return undefined;
  const { data } = scene;
  const stroke = strokeOf(scene);
  const rider = riderOf(board);
  // Also one that a thumb rests on, but not one that is on its way.
  const onRider = rider && data.progress <= ahead && isWithin(at, rider.getBoundingClientRect(), 0);
  if (!onRider && away(onBoard(board, at), stroke.getPointAtLength(0)) > near.start) {
    // A palm that comes down beside the drawing finger has tried nothing.
    if (!data.drawing && !at.second) scene.wrong();
    return undefined;
  }
  if (!at.take()) return undefined;
  scene.attempted();
  Object.assign(data, { drawing: true, progress: 0, covered: new Set<number>(), backwards: false });
  board.classList.add('in-use');
  // Its rider has come so far already.
  if (rider) follow(scene, board, waitingPlace(stroke));
  follow(scene, board, onBoard(board, at));
  /** Half a line is no line: its rider waits where the next one begins. */
  const leave = () => {
    if (!data.drawing) return;
    Object.assign(data, { drawing: false, progress: 0 });
    board.classList.remove('in-use');
    board.querySelector('.ink')!.setAttribute('points', '');
    rideTo(board, waitingPlace(stroke));
  };
  return {
    move(to) {
      if (data.drawing && scene.free) follow(scene, board, onBoard(board, to));
    },
    lift: leave,
    lose: leave,
  };
}

/** Round lines may be drawn either way: until it has come round, a finger at the gold dot sets out anew. */
function setOut({ data }: Tracing, ink: Element, line: readonly Point[], finger: Point) {
  const [start, next, last] = [line[0]!, line[1]!, line[samples - 1]!];
  const isBack = away(finger, start) <= near.path && data.progress + ahead < samples;
  if (data.progress > behind && !isBack) return;
  Object.assign(data, { progress: 0, covered: new Set<number>(), backwards: away(finger, last) < away(finger, next) });
  ink.setAttribute('points', mark(start));
}

function follow(scene: Tracing, board: SVGSVGElement, finger: Point) {
  const { data } = scene;
  const ink = board.querySelector('.ink')!;
  const points = along(strokeOf(scene), samples);
  if (away(points[0]!, points[samples]!) < 1) setOut(scene, ink, points, finger);
  if (data.backwards) points.reverse();
  let nearest = Math.max(0, data.progress - behind);
  for (let sample = nearest; sample <= Math.min(samples, data.progress + ahead); sample += 1) {
    if (away(finger, points[sample]!) < away(finger, points[nearest]!)) nearest = sample;
  }
  if (away(finger, points[nearest]!) > near.path || nearest < data.progress) return;
  data.progress = nearest;
  for (let sample = Math.max(0, nearest - behind); sample <= nearest; sample += 1) data.covered.add(sample);
  // A finger that holds a rider by its roof draws no line there.
  ink.setAttribute('points', riderOf(board) ? points.slice(0, nearest + 1).map(mark).join(' ') : `${ink.getAttribute('points')} ${mark(finger)}`);
  rideTo(board, points[nearest]!);
  if (data.progress < enough.progress || data.covered.size < enough.covered) return;

  const { shape } = scene.config;
  Object.assign(data, { finished: data.finished + 1, drawing: false, progress: 0 });
  scene.redraw();
  if (data.finished === traceBoards[shape].strokes.length) scene.win([shape]);
}

function boardArt(scene: Tracing) {
  const { strokes, track, art, rider } = traceBoards[scene.config.shape];
  const { finished } = scene.data;
  const next = strokes[finished];
  const [, x, y] = next?.match(/^M([\d.]+) ([\d.]+)/) ?? [];
  return `${art(finished)}<g fill="none">${strokes.map((path) => `<path stroke="${track}" stroke-width="27" d="${path}"/><path stroke="#fff" stroke-width="5" stroke-dasharray=".1 12" d="${path}"/>`).join('')}
${strokes.slice(0, finished).map((path) => `<path class="traced" stroke="#F4B93F" stroke-width="16" d="${path}"/>`).join('')}
${next ? `<path class="to-trace" d="${next}"/>` : ''}<polyline class="ink" stroke="#F4B93F" stroke-width="16" points=""/></g>
${rider ? `<g class="rider"><g class="rider-art">${rider}</g></g>` : ''}
${next ? `<g transform="translate(${x} ${y})"><circle class="start-ring" r="16" fill="#F4B93F"/><circle r="12" fill="#F4B93F" stroke="#FFF6DC" stroke-width="4"/></g>` : ''}`;
}

/** A wide path for one finger, from the golden dot to the end. */
export const trace: Kind<'trace', Line> = {
  begin: () => ({ finished: 0, drawing: false, progress: 0, covered: new Set(), backwards: false }),
  draw(scene) {
    const { data, config } = scene;
    const place = stage(wide, high, boardArt(scene));
    const board = place.querySelector('svg')!;
    board.classList.add('tracing');
    board.setAttribute('role', 'img');
    board.setAttribute('aria-label', `Wide ${config.shape} tracing path`);
    board.removeAttribute('aria-hidden');
    const stroke = board.querySelector<SVGPathElement>('.to-trace, .traced')!;
    rideTo(board, data.finished ? stroke.getPointAtLength(stroke.getTotalLength()) : waitingPlace(stroke));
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
