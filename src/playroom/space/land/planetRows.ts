/** The bodies of the solar system in the order in which menus show them, and the places to land on each. */
import type { IconName } from '../drawings/icons';
import type { CreatureId } from './creatures';

/**
 * A place is located in one of three ways: by lat and lon together, by body in the belt, or by
 * ring. The type leaves all four optional and does not enforce this, so a row with lat alone would
 * still compile.
 */
export interface PlaceRow {
  /**
   * The key into PLACEMENT, SCENE_STYLE and ENV. It must be unique across all planets and
   * NEW_PLACES, because a lookup built from entries keeps the last of two equal ids. Mind near
   * twins: mpole is on Mercury, mpolar on Mars. An id that PLACEMENT lacks raises no error; the
   * place simply counts as uninhabited and sorts behind the others.
   */
  id: string;
  /**
   * Not a key: nclouds on Neptune and iceclouds on Uranus are both called 'Ice Clouds'.
   */
  name: string;
  icon: IconName;
  /** Degrees, north and east. A place without them lies on an asteroid or in the rings. */
  lat?: number;
  /**
   * Goes with lat. West is negative, so the rows run from -165 to 163. Zero is a real longitude,
   * as for mpolar and hexagon, so test for undefined and not for a falsy value.
   */
  lon?: number;
  /** The asteroid that it is on. */
  body?: string;
  /**
   * Set for rings and urings, which have no coordinates.
   */
  ring?: true;
}

/**
 * PLANETS copies each row and replaces its envs with finished places, so a field added here
 * reaches every user of PLANETS without further work.
 */
export interface PlanetRow {
  /**
   * NEW_PLACES names its planet by this id and is joined by strict equality. A misspelt planet
   * there is a plain string to the compiler, and its place would silently drop out.
   */
  id: string;
  name: string;
  /** What the map calls it, where that is shorter. */
  short?: string;
  /**
   * The belt is the odd one: it has no radius and no spin, and its places name an asteroid instead
   * of coordinates.
   */
  type: 'rock' | 'gas' | 'belt';
  /** The radius of its way round the Sun, and its own, in units of the map. */
  a: number;
  /**
   * Zero for the belt, so do not divide by it unchecked. Rings are measured in it: Saturn's reach
   * from 27 × 1.3 = 35.1 to 27 × 2.25 = 60.75 units of the map.
   */
  r: number;
  /** Degrees by which its picture is turned, and by which the north pole leans towards the viewer. */
  roll: number;
  tilt: number;
  /** Times the pull of the Earth. */
  g: number;
  /**
   * Signed: Venus and Uranus have negative values. The belt leaves it out, so a reader needs a
   * case for undefined.
   */
  spin?: number;
  color: string;
  glow: string;
  /** From the inner to the outer edge, in radii of the body. */
  rings?: readonly [inner: number, outer: number];
  /**
   * Has a meaning only together with rings, though the type does not tie the two. Uranus sets
   * both.
   */
  thinRings?: true;
  /**
   * The order counts. Places from NEW_PLACES are appended after these, and a planet's species are
   * listed in the order in which its places first mention them.
   */
  envs: readonly PlaceRow[];
}

/**
 * PLANETS keeps this order, and the test relies on it by position: index 2 must be the Earth. The
 * rows run outwards, with a rising from 108 to 685. A new inhabited place needs a row here, its
 * homes in PLACEMENT and a style under the same id.
 */
export const planetRows: readonly PlanetRow[] = [
  {
    id: 'mercury', name: 'Mercury', type: 'rock', a: 108, r: 8, roll: 0, tilt: 12, g: 0.38, spin: 0.05, color: '#aaa39a', glow: '#d8d0c2',
    envs: [
      { id: 'caloris', name: 'Big Crater', icon: 'crater', lat: 31, lon: 163 },
      { id: 'scarp', name: 'Tall Cliffs', icon: 'cliff', lat: -50, lon: -40 },
      { id: 'mpole', name: 'Shadow Ice', icon: 'ice', lat: 84, lon: 20 },
    ],
  },
  {
    id: 'venus', name: 'Venus', type: 'rock', a: 152, r: 12, roll: 177, tilt: 12, g: 0.9, spin: -0.03, color: '#e5c482', glow: '#f6dca6',
    envs: [
      { id: 'maat', name: 'Volcano Land', icon: 'volcano', lat: 1, lon: -165 },
      { id: 'maxwell', name: 'Sparkly Peak', icon: 'mountain', lat: 65, lon: 3 },
      { id: 'vclouds', name: 'Cloud Sky', icon: 'cloud', lat: -25, lon: 70 },
    ],
  },
  {
    id: 'earth', name: 'Earth', type: 'rock', a: 200, r: 13, roll: 23, tilt: 14, g: 1, spin: 0.06, color: '#6c9fbe', glow: '#a8d4ee',
    envs: [
      { id: 'ocean', name: 'Big Ocean', icon: 'wave', lat: -5, lon: -150 },
      { id: 'antarctica', name: 'Ice Land', icon: 'ice', lat: -76, lon: 10 },
      { id: 'sahara', name: 'Sandy Desert', icon: 'dune', lat: 23, lon: 10 },
    ],
  },
  {
    id: 'mars', name: 'Mars', type: 'rock', a: 250, r: 10, roll: 25, tilt: 14, g: 0.38, spin: 0.06, color: '#c66e4c', glow: '#eaa585',
    envs: [
      { id: 'olympus', name: 'Giant Volcano', icon: 'volcano', lat: 18, lon: -134 },
      { id: 'valles', name: 'Huge Canyon', icon: 'canyon', lat: -12, lon: -70 },
      { id: 'mpolar', name: 'Ice Cap', icon: 'ice', lat: 83, lon: 0 },
    ],
  },
  {
    id: 'belt', name: 'Asteroid Belt', short: 'Asteroids', type: 'belt', a: 300, r: 0, roll: 0, tilt: 0, g: 0.03, color: '#9f978b', glow: '#cfc5b3',
    envs: [
      { id: 'ceres', name: 'Sparkle Crater', icon: 'sparkle', body: 'Ceres' },
      { id: 'vesta', name: 'Mega Mountain', icon: 'mountain', body: 'Vesta' },
      { id: 'psyche', name: 'Metal Rock', icon: 'metal', body: 'Psyche' },
    ],
  },
  {
    id: 'jupiter', name: 'Jupiter', type: 'gas', a: 410, r: 32, roll: 3, tilt: 10, g: 2.5, spin: 0.12, color: '#d9b48c', glow: '#f0d6b2',
    envs: [
      { id: 'redspot', name: 'Giant Storm', icon: 'storm', lat: -22, lon: 30 },
      { id: 'bands', name: 'Stripy Clouds', icon: 'stripes', lat: 8, lon: -100 },
      { id: 'jpole', name: 'Light Show', icon: 'aurora', lat: 74, lon: 150 },
    ],
  },
  {
    id: 'saturn', name: 'Saturn', type: 'gas', a: 510, r: 27, roll: 27, tilt: 22, g: 1.06, spin: 0.1, color: '#e3cb93', glow: '#f5e4b8', rings: [1.3, 2.25],
    envs: [
      { id: 'rings', name: 'Icy Rings', icon: 'ring', ring: true },
      { id: 'hexagon', name: 'Hexagon Storm', icon: 'hexagon', lat: 80, lon: 0 },
      { id: 'diamonds', name: 'Diamond Rain', icon: 'diamond', lat: -18, lon: 120 },
    ],
  },
  {
    id: 'uranus', name: 'Uranus', type: 'gas', a: 600, r: 19, roll: 98, tilt: 12, g: 0.89, spin: -0.08, color: '#a9dcdc', glow: '#d0f1ef', rings: [1.5, 1.95], thinRings: true,
    envs: [
      { id: 'haze', name: 'Blue Haze', icon: 'haze', lat: 12, lon: 0 },
      { id: 'sideways', name: 'Sideways Sun', icon: 'sun', lat: 70, lon: -90 },
      { id: 'urings', name: 'Dark Rings', icon: 'ring', ring: true },
    ],
  },
  {
    id: 'neptune', name: 'Neptune', type: 'gas', a: 685, r: 18, roll: 28, tilt: 12, g: 1.14, spin: 0.09, color: '#5b7fcf', glow: '#9bb7f0',
    envs: [
      { id: 'wind', name: 'Super Wind', icon: 'wind', lat: 5, lon: 60 },
      { id: 'darkspot', name: 'Dark Storm', icon: 'spot', lat: -22, lon: -40 },
      { id: 'nclouds', name: 'Ice Clouds', icon: 'cloud', lat: -42, lon: 110 },
    ],
  },
];

/** Places that can only be looked at: nobody lives there. */
export const NEW_PLACES: readonly (PlaceRow & { planet: string })[] = [
  { planet: 'mercury', id: 'craterfield', name: 'Crater Fields', icon: 'crater', lat: -10, lon: 70 },
  { planet: 'venus', id: 'lavariver', name: 'Lava Rivers', icon: 'volcano', lat: -15, lon: -55 },
  { planet: 'earth', id: 'earthvolcano', name: 'Volcanic Island', icon: 'volcano', lat: 19, lon: -155 },
  { planet: 'mars', id: 'dustplains', name: 'Dust Plains', icon: 'dune', lat: -25, lon: 100 },
  { planet: 'jupiter', id: 'cyclonesea', name: 'Cyclone Sea', icon: 'storm', lat: 35, lon: 120 },
  { planet: 'saturn', id: 'cloudstorm', name: 'Golden Storm', icon: 'storm', lat: 12, lon: -80 },
  { planet: 'uranus', id: 'iceclouds', name: 'Ice Clouds', icon: 'cloud', lat: -30, lon: 100 },
  { planet: 'neptune', id: 'windtunnels', name: 'Wind Tunnels', icon: 'storm', lat: 25, lon: -110 },
];

/** Who lives where: along the strip, and for those that float, swim or fly how high, from the top. */
export const PLACEMENT: Readonly<Record<string, readonly (readonly [id: CreatureId, x: number, y?: number])[]>> = {
  caloris: [['sizzle-snail', 640], ['crater-hopper', 1250], ['cliff-gecko', 2060]],
  scarp: [['crater-hopper', 640], ['cliff-gecko', 1010], ['sizzle-snail', 1760]],
  mpole: [['peek-mole', 820], ['crater-hopper', 1700]],
  maat: [['lava-tortoise', 650], ['pebble-crab', 1560]],
  maxwell: [['pebble-crab', 640], ['glitter-goat', 1250]],
  vclouds: [['puff-jelly', 700, 250], ['fog-whale', 1500, 210]],
  ocean: [['sea-turtle', 650, 300], ['blue-whale', 1350, 210], ['octopus', 1950, 470]],
  antarctica: [['penguin', 760], ['seal', 1640]],
  sahara: [['dung-beetle', 620], ['camel', 1100], ['fennec-fox', 1650]],
  olympus: [['dusty-roller', 640], ['ridge-ram', 1250]],
  valles: [['sand-wiggler', 760], ['ridge-ram', 1720]],
  mpolar: [['frost-fluff', 700], ['dusty-roller', 1650]],
  ceres: [['boing-bunny', 650], ['salt-sprite', 1250, 390]],
  vesta: [['pebble-roly', 660], ['boing-bunny', 1550]],
  psyche: [['magnet-beetle', 720], ['pebble-roly', 1850]],
  redspot: [['storm-ray', 560, 200], ['swirl-fish', 780, 300]],
  bands: [['zap-jelly', 700, 300], ['storm-ray', 1700, 190]],
  jpole: [['glow-owl', 700, 220], ['zap-jelly', 1800, 330]],
  rings: [['ring-skater', 660], ['gold-glider', 1700, 170]],
  hexagon: [['gold-glider', 560, 190], ['hex-bee', 1300, 260]],
  diamonds: [['gem-gobbler', 700, 300], ['hex-bee', 1900, 240]],
  haze: [['haze-seal', 680, 280], ['glimmer-wisp', 1750, 220]],
  sideways: [['tilt-roly', 650], ['haze-seal', 1700, 250]],
  urings: [['dusk-moth', 680, 230], ['glimmer-wisp', 1650, 300]],
  wind: [['kite-squid', 700, 230], ['whirl-bug', 1800, 300]],
  darkspot: [['blue-puffer', 620, 300], ['whirl-bug', 1300, 270]],
  nclouds: [['blue-puffer', 700, 330], ['kite-squid', 1800, 200]],
};
