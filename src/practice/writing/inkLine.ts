/** How a drawn line looks: its wobbles smoothed. */
import { paperBox } from './paper';

export const inkWidth = 7;

const tidy = (value: number) => Math.round(value * 100) / 100;
const pointText = (x: number, y: number) => `${tidy(x)} ${tidy(y)}`;

/** A part of a line. One that does not begin or end it carries a point more on that side, which only shapes its curve. */
export interface InkPiece {
  points: string;
  begun: boolean;
  goesOn: boolean;
}

const pieceLength = 48;

export const wholeLine = (stroke: string): InkPiece => ({ points: stroke, begun: false, goesOn: false });

/** The line under a finger in pieces of which only the last still changes: long lines grow as fast as short ones. */
export function growingLine(stroke: string): InkPiece[] {
  const points = stroke.split(' L');
  const pieces: InkPiece[] = [];
  for (let from = 0; from === 0 || from + 2 < points.length; from += pieceLength) {
    const to = from + pieceLength;
    const begun = from > 0;
    const goesOn = to + 2 < points.length;
    pieces.push({ points: points.slice(begun ? from - 1 : 0, goesOn ? to + 3 : undefined).join(' L'), begun, goesOn });
  }
  return pieces;
}

/** Half the width of a line, and a little more. */
const margin = 6;
/** A sheet grows in steps, not with every point. */
const grid = 20;
const down = (value: number) => Math.floor((value - margin) / grid) * grid;
const up = (value: number) => Math.ceil((value + margin) / grid) * grid;

/** The path of a piece, and the part of the paper that it needs. */
export function inkSheet({ points, begun, goesOn }: InkPiece) {
  const raw = Array.from(points.matchAll(/(\d+(?:\.\d+)?) (\d+(?:\.\d+)?)/g), ([, x, y]) => [Number(x), Number(y)] as const);
  const end = raw.length - 1;
  const smooth = raw.map(([x, y], place) => {
    const [before, after] = [raw[place - 1], raw[place + 1]];
    return before && after ? ([(before[0] + 2 * x + after[0]) / 4, (before[1] + 2 * y + after[1]) / 4] as const) : ([x, y] as const);
  });
  const at = (place: number) => pointText(...smooth[place]!);
  const halfway = (place: number) => {
    const [[x, y], [nextX, nextY]] = [smooth[place]!, smooth[place + 1]!];
    return pointText((x + nextX) / 2, (y + nextY) / 2);
  };

  const first = begun ? 1 : 0;
  const last = goesOn ? end - 2 : end - 1;
  let path = end === 0 ? `M${at(0)}h0.1` : begun ? `M${halfway(1)}` : `M${at(0)}L${halfway(0)}`;
  for (let place = first + 1; place <= last; place += 1) path += `Q${at(place)} ${halfway(place)}`;
  if (end > 0 && !goesOn) path += `L${at(end)}`;

  const xs = raw.map(([x]) => x);
  const ys = raw.map(([, y]) => y);
  const left = Math.max(0, down(Math.min(...xs)));
  const top = Math.max(0, down(Math.min(...ys)));
  return {
    path,
    left,
    top,
    width: Math.min(paperBox.width, up(Math.max(...xs))) - left,
    height: Math.min(paperBox.height, up(Math.max(...ys))) - top,
  };
}
