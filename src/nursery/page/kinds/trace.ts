import './trace.css';
import { element } from '../../../lib/page/element';
import { away, isWithin, type Finger, type Landing, type Point } from '../../../lib/page/touch';
import type { Kind, Scene } from '../kind';
import { stage } from '../stage';
import { traceBoards } from '../traceBoards';

/** One way along a line. */
interface Way {
  points: readonly Point[];
  progress: number;
  /** Without what a hasty finger skipped. */
  covered: number;
  ink: string;
}
interface Line {
  finished: number;
  /** What the finger on the path may be drawing: round lines can be drawn either way. */
  ways: readonly Way[];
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

const along = (stroke: SVGPathElement, count: number): readonly DOMPoint[] => {
  const length = stroke.getTotalLength();
  return Array.from({ length: count + 1 }, (_, step) => stroke.getPointAtLength((length * step) / count));
};

/** Fingers come in page pixels, the line lives in the board's own units. */
const onBoard = (board: SVGSVGElement, { x, y }: Point): Point => new DOMPoint(x, y).matrixTransform(board.getScreenCTM()!.inverse());

const mark = ({ x, y }: Point) => `${x.toFixed(1)},${y.toFixed(1)}`;

const riderOf = (board: SVGSVGElement) => board.querySelector<SVGGElement>('.rider');
/** On the near edge of the wide path. */
const rideTo = (board: SVGSVGElement, { x, y }: Point) => riderOf(board)?.style.setProperty('transform', `translate(${x}px, ${y + 13}px)`);
/** How far along its line a rider waits: so the gold dot stays in sight, and a finger on the rider is on the line, too. */
const headStart = 27;

const wayAlong = (points: readonly Point[], progress = 0): Way => ({ points, progress, covered: progress + 1, ink: '' });

function land(scene: Tracing, board: SVGSVGElement, at: Landing): Finger | undefined {
  if (!scene.free) return undefined;
  const { data } = scene;
  const stroke = strokeOf(scene);
  const rider = riderOf(board);
  // The rider has come so far already.
  const begun = rider ? Math.round((headStart / stroke.getTotalLength()) * samples) : 0;
  // Also one that a thumb rests on, but not one that is on its way.
  const onRider = rider && data.ways.every(({ progress }) => progress <= begun + ahead) && isWithin(at, rider.getBoundingClientRect(), 0);
  if (!onRider && away(onBoard(board, at), stroke.getPointAtLength(0)) > near.start) {
    // A palm that comes down beside the drawing finger has tried nothing.
    if (!data.ways.length && !at.second) scene.wrong();
    return undefined;
  }
  if (!at.take()) return undefined;
  scene.attempted();
  const points = along(stroke, samples);
  const isRound = away(points[0]!, points[samples]!) < 1;
  data.ways = [wayAlong(points, begun), ...(isRound ? [wayAlong(points.toReversed())] : [])];
  board.classList.add('in-use');
  follow(scene, board, onBoard(board, at));
  /** Half a line is no line: its rider waits where the next one begins. */
  const leave = () => {
    if (!data.ways.length) return;
    data.ways = [];
    board.classList.remove('in-use');
    board.querySelector('.ink')!.setAttribute('points', '');
    rideTo(board, stroke.getPointAtLength(headStart));
  };
  return {
    move(to) {
      if (scene.free) follow(scene, board, onBoard(board, to));
    },
    lift: leave,
    lose: leave,
  };
}

/** False where the finger strays from the way or turns back. */
function goesOn(way: Way, finger: Point) {
  const { points, progress } = way;
  let nearest = Math.max(0, progress - behind);
  for (let sample = nearest; sample <= Math.min(samples, progress + ahead); sample += 1) {
    if (away(finger, points[sample]!) < away(finger, points[nearest]!)) nearest = sample;
  }
  if (away(finger, points[nearest]!) > near.path || nearest < progress) return false;
  way.progress = nearest;
  way.covered += Math.min(nearest - progress, behind + 1);
  way.ink += ` ${mark(finger)}`;
  return true;
}

function follow(scene: Tracing, board: SVGSVGElement, finger: Point) {
  const { data } = scene;
  const [way] = data.ways.filter((one) => goesOn(one, finger)).sort((one, other) => other.progress - one.progress);
  if (!way) return;
  const { points, progress, covered, ink } = way;
  // A finger that holds a rider by its roof draws no line there.
  const drawn = riderOf(board) ? points.slice(0, progress + 1).map(mark).join(' ') : ink;
  board.querySelector('.ink')!.setAttribute('points', drawn);
  rideTo(board, points[progress]!);
  if (progress < enough.progress || covered < enough.covered) return;

  const { shape } = scene.config;
  Object.assign(data, { finished: data.finished + 1, ways: [] });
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
  begin: () => ({ finished: 0, ways: [] }),
  draw(scene) {
    const { data, config } = scene;
    const place = stage(wide, high, boardArt(scene));
    const board = place.querySelector('svg')!;
    board.classList.add('tracing');
    board.setAttribute('role', 'img');
    board.setAttribute('aria-label', `Wide ${config.shape} tracing path`);
    board.removeAttribute('aria-hidden');
    const stroke = board.querySelector<SVGPathElement>('.to-trace, .traced')!;
    rideTo(board, stroke.getPointAtLength(data.finished ? stroke.getTotalLength() : headStart));
    scene.touch.follow(board, (at) => land(scene, board, at));
    const anew = scene.button(
      { en: 'Start again ↺', hinglish: 'Phir se karo ↺' },
      () => {
        Object.assign(data, { finished: 0, ways: [] });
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
