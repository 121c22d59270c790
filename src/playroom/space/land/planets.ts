/** The planets and places as everyone looks them up. */
import type { CreatureId } from './creatures';
import { NEW_PLACES, PLACEMENT, planetRows, type PlaceRow, type PlanetRow } from './planetRows';

export interface Home {
  id: CreatureId;
  x: number;
  /** Only for those that float, swim or fly. */
  y?: number;
}

export interface Place extends PlaceRow {
  planet: string;
  creatures: readonly Home[];
}

export interface Planet extends PlanetRow {
  envs: readonly Place[];
  /** Everyone who lives there, in the order in which one meets them. */
  species: readonly CreatureId[];
}

const placeOn = (planet: string, row: PlaceRow): Place => ({
  ...row,
  planet,
  creatures: (PLACEMENT[row.id] ?? []).map(([id, x, y]) => ({ id, x, y })),
});

export const PLANETS: readonly Planet[] = planetRows.map((row) => {
  const envs = [...row.envs, ...NEW_PLACES.filter(({ planet }) => planet === row.id)].map((place) => placeOn(row.id, place));
  return { ...row, envs, species: [...new Set(envs.flatMap(({ creatures }) => creatures.map(({ id }) => id)))] };
});

const byId = <Row extends { id: string }>(rows: readonly Row[]): Readonly<Record<string, Row>> => Object.fromEntries(rows.map((row) => [row.id, row]));

export const PLANET = byId(PLANETS);
/** Those without inhabitants come last. */
export const ALL_ENVS: readonly Place[] = PLANETS.flatMap(({ envs }) => envs).sort((one, other) => Number(!one.creatures.length) - Number(!other.creatures.length));
export const ENV = byId(ALL_ENVS);

/** Each creature of a place once, in the order of their homes. */
export const speciesOf = ({ creatures }: Place) => [...new Set(creatures.map(({ id }) => id))];
