/*
 * Lays out the town as a grid of districts and answers whether a point is in the river.
 * makeDistrict derives a whole district from its column and row, in town coordinates, with the
 * river's lines deciding how far down the bridge, crane and buoy lie. The river tests go the other
 * way, from a point back to its column and row, and must use the same offsets as makeDistrict.
 */
import type { Point } from '../../../lib/page/touch';
import { hash } from './hash';
import { HEIGHT, northShore, riverCentre, riverHalf, southShore, WIDTH } from './lines';

type HouseKind = 'shed' | 'market' | 'post' | 'light' | 'mill' | 'depot';
export type Slot = 0 | 1 | 2 | 3 | 4 | 5;
type FairKind = 'balloon' | 'roundabout' | 'ducks' | 'chimes' | 'kite';

export interface House extends Point {
  slot: Slot;
  kind: HouseKind;
  /** Which of the six sets of colours it wears. */
  colours: number;
}

export interface HarborDistrict extends Point {
  key: string;
  column: number;
  row: number;
  style: number;
  seed: number;
  houses: readonly House[];
  /** Where the avenue crosses the river. */
  bridge: Point & { half: number };
  /** The edge of the quay under the crane. */
  crane: Point;
  buoy: Point;
  bed: Point;
  pump: Point;
  market: Point;
  post: Point;
  crossing: number;
  fair: Point & { kind: FairKind };
}

const spots = [[80, 161], [300, 133], [548, 179], [736, 178], [78, 535], [585, 513]] as const;

/**
 * Each row holds all six kinds once; houseOf relies on that to find the market and the post.
 */
const styles: readonly (readonly HouseKind[])[] = [
  ['shed', 'market', 'post', 'light', 'mill', 'depot'],
  ['post', 'shed', 'market', 'mill', 'depot', 'light'],
  ['market', 'depot', 'light', 'post', 'mill', 'shed'],
  ['mill', 'post', 'shed', 'light', 'market', 'depot'],
  ['light', 'market', 'depot', 'shed', 'post', 'mill'],
];
const coloursOfFirst = [1, 0, 1, 0, 2, 2];

const rides: readonly FairKind[] = ['balloon', 'roundabout', 'ducks', 'chimes', 'kite'];

function fairKind(column: number, row: number, style: number): FairKind {
  if (column === 0 && row === 0) return 'balloon';
  if (column === 0 && Math.abs(row) === 1) return 'roundabout';
  return rides[style]!;
}

export const keyOf = (column: number, row: number) => `${column},${row}`;

export function makeDistrict(column: number, row: number): HarborDistrict {
  const [x, y] = [column * WIDTH, row * HEIGHT];
  const first = column === 0 && row === 0;
  // A remainder keeps its sign in JavaScript, so hash has to return whole numbers from 0 up for
  // the styles lookup to work.
  const style = first ? 0 : hash(column, row, 7) % 5;
  const houses = styles[style]!.map(
    (kind, slot): House => ({
      slot: slot as Slot,
      kind,
      x: x + spots[slot]![0],
      y: y + spots[slot]![1],
      colours: style === 0 ? coloursOfFirst[slot]! : hash(column, row, slot + 52) % 6,
    }),
  );
  const houseOf = (kind: HouseKind) => houses.find((house) => house.kind === kind)!;
  // The remainder is 0 to 100, so the bridge shifts by -50 to 50 around 415; the first district
  // keeps it at 415.
  const bridge = x + 415 + (first ? 0 : (hash(column, row, 32) % 101) - 50);
  const market = houseOf('market');
  const post = houseOf('post');
  return {
    key: keyOf(column, row),
    column,
    row,
    x,
    y,
    style,
    seed: hash(column, row, 9),
    houses,
    bridge: { x: bridge, y: y + riverCentre(bridge, row), half: riverHalf(bridge, row) },
    crane: { x: x + 202, y: y + northShore(x + 202, row) + 8 },
    buoy: { x: x + 572, y: y + riverCentre(x + 572, row) + 30 },
    bed: { x: x + 442, y: y + 480 },
    pump: { x: x + 374, y: y + 487 },
    market: { x: market.x, y: market.y + 19 },
    post: { x: post.x, y: post.y },
    crossing: x + 481,
    fair: { x: x + 347, y: y + 659, kind: fairKind(column, row, style) },
  };
}

export const isFirst = ({ column, row }: HarborDistrict) => column === 0 && row === 0;

/** How far a point lies from the middle of its district's river, as a part of the way to the bank. */
function wetness({ x, y }: Point) {
  // Rounding down also fits rows north of the first: y -1 belongs to row -1. The result is 0 in
  // midstream and 1 at the bank.
  const row = Math.floor(y / HEIGHT);
  return Math.abs(y - row * HEIGHT - riverCentre(x, row)) / riverHalf(x, row);
}

/** The wooden jetty under the crane stands in the river, and what lies on it is dry. */
export const JETTY = { left: -70, right: 78, top: -14, bottom: 17 } as const;

function onJetty({ x, y }: Point) {
  const column = Math.floor(x / WIDTH);
  const row = Math.floor(y / HEIGHT);
  // The 202 and the 8 below are the crane's offsets in makeDistrict; move one without the other
  // and the dry patch leaves the crane.
  const across = x - column * WIDTH - 202;
  const down = y - row * HEIGHT - northShore(column * WIDTH + 202, row) - 8;
  return across > JETTY.left && across < JETTY.right && down > JETTY.top && down < JETTY.bottom;
}

/**
 * A point right on the bank, at 1, counts as land, and so does one on the jetty.
 */
export const inRiver = (point: Point) => wetness(point) < 1 && !onJetty(point);

export const southBank = (district: HarborDistrict, x: number) => district.y + southShore(x, district.row);
