/** What is kept of the jungle: where the child looked, how, and what it has discovered. */
import { clamp } from '../../lib/clamp';

/**
 * The type of a prop's kind is derived from this list, and props of other kinds are dropped on
 * restoring.
 */
const propKinds = ['leaf', 'fruit', 'stone', 'grass', 'seed', 'fishfood', 'insects', 'nectar', 'meat', 'plankton', 'shellfish', 'algae', 'detritus'] as const;

export interface WildProp {
  id: string;
  kind: (typeof propKinds)[number];
  x: number;
  y: number;
  z: number;
}

/**
 * Each marker is kept only when the saved number is exactly this one; otherwise its field stays
 * absent.
 */
const markers = { discoveryEdition: 15, infiniteVersion: 1, childExplorerVersion: 1, livingHabitatsVersion: 2, atmosphereVersion: 1, riverArrivalVersion: 1 } as const;
const times = ['morning', 'evening', 'night'] as const;
const weathers = ['rain', 'storm', 'snow'] as const;

export interface WildWorldState extends Partial<Record<keyof typeof markers, number>> {
  worldVersion: number;
  x: number;
  y: number;
  /** 0 until it was chosen. */
  zoom: number;
  mode: 'detail' | 'overview';
  timeOfDay: (typeof times)[number];
  night: boolean;
  mapPitch: number;
  weather?: 'clear' | (typeof weathers)[number];
  discoveries: string[];
  cameraVersion?: 1;
  mapBearing?: number;
  props: WildProp[];
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
/**
 * Returns the member of the list rather than the input, which gives it the narrow type without a
 * cast.
 */
const oneOf = <Value extends string>(values: readonly Value[], value: unknown) => values.find((one) => one === value);

/**
 * Starts from a complete state and replaces single fields with what passes its check, so unusable
 * input still gives a world to begin in.
 */
export function nRestore(value: unknown): WildWorldState {
  const state: WildWorldState = {
    worldVersion: 3, x: 1360, y: 1190, zoom: 0, mode: 'overview', timeOfDay: 'morning', night: false, mapPitch: 0.5, discoveries: [], props: [],
  };
  const saved = Object(value) as Record<string, unknown>;
  // An unknown version returns the defaults with nothing else read: version 6 with x 5 comes back
  // as version 3 with x 1360.
  const version = [3, 4, 5].find((known) => known === saved['worldVersion']);
  if (!version) return state;
  // The same x of 5e11 stays as it is in version 5 and becomes 1e7 in version 4.
  const farthest = version === 5 ? 1e12 : 1e7;
  const place = (at: number) => clamp(at, -farthest, farthest);
  state.worldVersion = version;
  if (isNumber(saved['x'])) state.x = place(saved['x']);
  if (isNumber(saved['y'])) state.y = place(saved['y']);
  // Zero or less leaves zoom at 0, which means not chosen, instead of being raised to 0.035.
  if (isNumber(saved['zoom']) && saved['zoom'] > 0) state.zoom = clamp(saved['zoom'], 0.035, 4);
  // Needs the zoom restored above: without a saved mode, 0.6 gives 'detail' and 0 gives
  // 'overview'.
  state.mode = oneOf(['detail', 'overview'], saved['mode']) ?? (state.zoom >= 0.52 ? 'detail' : 'overview');
  // A valid timeOfDay outranks the saved night flag, and night is then derived from the result.
  // Saved as evening with night true, it comes back with night false.
  state.timeOfDay = oneOf(times, saved['timeOfDay']) ?? (saved['night'] === true ? 'night' : 'morning');
  state.night = state.timeOfDay === 'night';
  state.weather = oneOf(weathers, saved['weather']) ?? 'clear';
  if (Array.isArray(saved['discoveries'])) {
    const texts = saved['discoveries'].filter((text): text is string => typeof text === 'string' && text.length < 160);
    // Duplicates go before the cut, so up to 2048 different texts remain, those nearest the end of
    // the list.
    state.discoveries = [...new Set(texts)].slice(-2048);
  }
  // Without this version the pitch can only be 1 or 0.5, and no bearing is set.
  if (saved['cameraVersion'] === 1) {
    const { mapPitch, mapBearing } = saved;
    state.cameraVersion = 1;
    state.mapPitch = clamp(isNumber(mapPitch) ? mapPitch : 0.66, 0.4, 1);
    // Sine and cosine bring the bearing within half a turn either way: 450 degrees, in radians,
    // becomes 90.
    state.mapBearing = isNumber(mapBearing) ? Math.atan2(Math.sin(mapBearing), Math.cos(mapBearing)) : (70 * Math.PI) / 180;
  } else state.mapPitch = saved['mapPitch'] === 1 ? 1 : 0.5;
  for (const [name, known] of Object.entries(markers)) if (saved[name] === known) state[name as keyof typeof markers] = known;
  if (Array.isArray(saved['props'])) {
    state.props = saved['props'].slice(-24).flatMap((prop) => {
      const { kind, x, y, z } = Object(prop) as Record<string, unknown>;
      const known = oneOf(propKinds, kind);
      return known && isNumber(x) && isNumber(y) ? [{ id: '', kind: known, x: place(x), y: place(y), z: isNumber(z) ? clamp(z, 0, 300) : 0 }] : [];
    });
    // Numbered after the filter, so the ids have no gaps: if a 'rock' before a 'leaf' is dropped,
    // the leaf is saved0.
    state.props.forEach((prop, index) => (prop.id = `saved${index}`));
  }
  return state;
}
