/** How the solar system is laid out: the Sun at 0, 0, and everything around it seen from a little above. */
import { PLANETS, type Planet } from '../land/planets';
import { rng, TAU } from '../rules/numbers';

/** How far each body really is from the Sun, measured by the Earth. It decides how fast it goes round. */
const AU: Readonly<Record<string, number>> = { mercury: 0.39, venus: 0.72, earth: 1, mars: 1.52, belt: 2.7, jupiter: 5.2, saturn: 9.5, uranus: 19.2, neptune: 30 };
const startAngles = [0.7, 2.1, 4, 5.4, 0, 0.4, 2.8, 4.8, 5.8];

/** How wide an orbit is drawn: the outer ones move closer. */
export const dispA = ({ a }: Pick<Planet, 'a'>) => 690 * (a / 690) ** 0.75;

export interface Body {
  planet: Planet;
  distance: number;
  ang: number;
  /** Radians a second. */
  w: number;
}

export const createBodies = (): readonly Body[] =>
  PLANETS.map((planet, index) => ({
    planet,
    distance: dispA(planet),
    ang: startAngles[index]!,
    w: planet.type === 'belt' ? 0 : 0.15 / Math.sqrt(AU[planet.id]!),
  }));

interface Speck {
  distance: number;
  ang: number;
  size: number;
  w: number;
  dark: boolean;
}

/** The rocks of the asteroid belt. */
export function createSpecks(): readonly Speck[] {
  const random = rng(77);
  for (let body = 0; body < PLANETS.length; body += 1) random();
  return Array.from({ length: 620 }, () => ({
    distance: 345 + 50 * random() + (random() - 0.5) * 20,
    ang: TAU * random(),
    size: 0.6 + 2.4 * random() ** 3,
    w: 0.006 + 0.004 * random(),
    dark: random() < 0.5,
  }));
}

/** How the map lies in a window: how flat it is, its scale when all of it is shown, and how far its middle is from the window's. */
export function layOut(vw: number, vh: number) {
  const tilt = vh < 500 ? 0.32 : vw < vh ? 0.76 : 0.54;
  const base = Math.max(0.08, Math.min((vw - 32) / 1520, (vh - 145) / (1380 * tilt + 90)));
  return { tilt, base, offY: vw < 700 ? -12 : -6 };
}
