/** The line on which a place stands: worked out once, and the same on every visit. */
import type { SceneStyle } from '../land/styles';
import { n1 } from '../rules/noise';
import { clamp, rng, smooth, strSeed, TAU } from '../rules/numbers';
import { W } from './surroundings';

/** Heights are kept from here on, one every so many units. */
export const GX0 = -900;
export const GSTEP = 8;

/** A piece of ice that one can walk on. */
export interface Slab {
  x: number;
  w: number;
  top: number;
  tilt: number;
  /** From 0 to 1: no two are quite of one colour. */
  hue: number;
}

const gauss = (x: number, centre: number, width: number) => Math.exp(-(((x - centre) / width) ** 2));

/** How much higher things lie at a place of a tilted sky. Tilted all the way, its ends would be out of sight: it sways back. */
export const lean = (x: number, tilt = 0, wide = W) => tilt * 0.12 * wide * Math.sin((x - wide / 2) / (0.12 * wide));

export const craters = [[620, 170], [1250, 210], [1900, 160]] as const;

function craterDepth(x: number) {
  let depth = 0;
  for (const [centre, radius] of craters) {
    const q = Math.abs(x - centre) / radius;
    if (q >= 1.35) continue;
    if (q < 1) depth += 46 * (1 - q * q);
    depth -= 16 * gauss(q, 1.05, 0.2);
  }
  return depth;
}

function layChunks(id: string, y: number) {
  const r = rng(strSeed(id) + 3);
  const slabs: Slab[] = [];
  for (let x = GX0; x < W - GX0; ) {
    const slab = { x, w: 140 + 170 * r(), top: y - 12 + 30 * r(), tilt: (r() - 0.5) * 0.06, hue: r() };
    slabs.push(slab);
    x += slab.w + 6 + 10 * r();
  }
  return slabs;
}

export const slabTop = ({ x, w, top, tilt }: Slab, at: number) => top + (at - x - w / 2) * tilt;

function profile(id: string, { ground, deck }: SceneStyle, slabs: readonly Slab[]): (x: number) => number {
  if (!ground) return (x) => (deck ? deck.y + 10 * Math.sin(0.006 * x) + 6 * Math.sin(0.017 * x + 1) + lean(x, deck.tilt) : 640);
  const sd = strSeed(id) % 97;
  const { y, amp = 20, rim = 0 } = ground;
  const rough = (x: number) => y + 10 * n1(0.006 * x, sd);
  switch (ground.profile) {
    case 'bowl':
      return (x) => rough(x) + 3 * n1(0.03 * x, sd) - rim * (gauss(x, 120, 300) + gauss(x, W - 120, 300)) + 4.8 * Math.sin(0.02 * x) * gauss(x, W / 2, 500);
    case 'scarp':
      return (x) => rough(x) - 150 * smooth(940, 1100, x + 20 * Math.sin(0.01 * x)) + 70 * smooth(1820, 1990, x);
    case 'craters':
      return (x) => rough(x) + craterDepth(x);
    case 'dunes':
      return (x) => y + 26 * Math.sin(0.0042 * x + 1) + 14 * Math.sin(0.011 * x + 2) + 6 * n1(0.01 * x, sd);
    case 'seabed':
      return (x) => y + 14 * Math.sin(0.003 * x) + 8 * n1(0.01 * x, sd);
    case 'ice':
      return (x) => y + 7 * n1(0.005 * x, sd) + 5 * Math.max(0, Math.sin(0.013 * x));
    case 'terraces':
      return (x) => {
        const s = Math.sin(0.0045 * x + 0.5);
        return y + 9 * Math.round(2 * s) + 8 * s + 4 * n1(0.01 * x, sd);
      };
    // A small world is round under one's feet. One hill as long as the strip would fall out of sight: hill follows hill.
    case 'arc':
      return (x) => y + 27.8 * (1 - Math.cos(((x - W / 2) / 2400) * TAU)) - 30 + 10 * n1(0.008 * x, sd);
    case 'chunks':
      return (x) => slabTop(slabs.find((slab) => slab.x <= x && x < slab.x + slab.w + 16) ?? slabs[0]!, x);
    default:
      return (x) => y + amp * n1(0.004 * x, sd) + 4 * n1(0.02 * x, sd + 5);
  }
}

export function layGround(id: string, style: SceneStyle) {
  const slabs = style.ground?.profile === 'chunks' ? layChunks(id, style.ground.y) : [];
  const heightAt = profile(id, style, slabs);
  const gy = Float32Array.from({ length: Math.ceil((W - 2 * GX0) / GSTEP) + 1 }, (_, index) => heightAt(GX0 + GSTEP * index));
  const groundY = (x: number) => {
    const at = clamp((x - GX0) / GSTEP, 0, gy.length - 1);
    const index = Math.min(gy.length - 2, Math.floor(at));
    return gy[index]! + (gy[index + 1]! - gy[index]!) * (at - index);
  };
  return { gy, slabs, groundY, slope: (x: number) => Math.atan2(groundY(x + 6) - groundY(x - 6), 12) };
}

export type Ground = ReturnType<typeof layGround>;
