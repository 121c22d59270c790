import type { LayerStyle } from '../../land/styles';
import type { Layer } from '../scenery';

type Matching<Style, Kind> = Style extends { kind: string } ? (Kind extends Style['kind'] ? Style : never) : never;
export type StyleOf<Kind extends LayerStyle['kind']> = Matching<LayerStyle, Kind>;

export interface Bed {
  /** Numbers from 0 to 1 that belong to this layer of this place. */
  r: () => number;
  /** How far it reaches. */
  x0: number;
  x1: number;
}

/** Lays a layer out once; its painter then only draws what is in sight. */
export type Build<Kind extends LayerStyle['kind']> = (style: StyleOf<Kind>, bed: Bed) => Omit<Layer, 'p'>;

/** Things in a row from one end to the other, each as far from the last one as it says. */
export function row<Thing>({ x0, x1 }: Pick<Bed, 'x0' | 'x1'>, next: (x: number) => readonly [thing: Thing, apart: number]) {
  const things: Thing[] = [];
  for (let x = x0; x < x1; ) {
    const [thing, apart] = next(x);
    things.push(thing);
    x += apart;
  }
  return things;
}

/** Where the copies of an endless pattern begin that reach into sight. `reach` is how far its things stick out. */
export function* copies(period: number, moved: number, from: number, to: number, reach = 0) {
  const shift = ((moved % period) + period) % period;
  for (let start = Math.floor((from - reach - shift) / period) * period + shift; start < to + reach; start += period) yield start;
}
