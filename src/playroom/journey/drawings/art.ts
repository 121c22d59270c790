/** The means that the things are drawn with: flat shapes around a middle point, 36 units to each side. */
import { box, oval, type Piece } from '../../../lib/page/pathArt';

/** An emoji's drawing as a part of ours. */
export interface Borrowed {
  emoji: string;
  x: number;
  y: number;
  /** 1 fills the whole picture. */
  size: number;
}

export type Part = Piece | Borrowed;

/** It turns about its own middle while the thing runs: `rate` times as fast, backwards when negative. */
export interface Turning {
  x: number;
  y: number;
  rate: number;
  parts: readonly Part[];
}

export interface Picture {
  still: readonly Part[];
  turning?: readonly Turning[];
}

export const c = {
  wood: '#c98f57', bark: '#a06d42', plank: '#e3b67f', green: '#6fae5c', moss: '#4c8a4b', lime: '#a3d07a', water: '#69bce0', foam: '#bfe7f5', deep: '#3f93bd',
  metal: '#a8b6c3', steel: '#7c8ea0', shine: '#dae3ea', red: '#e4604e', brick: '#bf4a3e', sun: '#f6c450', amber: '#dd9b34', clay: '#d88a62', sand: '#efd69c',
  dune: '#d9b878', stone: '#a9afb8', rock: '#858d99', white: '#fffaf0', cloud: '#e4eef4', ink: '#4b4a5c', violet: '#a88cd3', plum: '#7f64ad', pink: '#f2a0b4',
  rose: '#d97088', teal: '#52b5a6', sea: '#35897f', soil: '#8a5e40', earth: '#6d4a34', blue: '#5b8fd6', navy: '#3c66a8', glass: '#d4eef6cc',
} as const;

export const o = (colour: string, x: number, y: number, rx: number, ry = rx): Piece => [colour, oval(x, y, rx, ry)];
export const b = (colour: string, x: number, y: number, width: number, height: number, round = 0): Piece => [colour, box(x, y, width, height, Math.min(round, width / 2, height / 2))];
export const p = (colour: string, path: string): Piece => [colour, path];
export const l = (colour: string, width: number, path: string): Piece => [colour, path, width];
export const e = (emoji: string, x: number, y: number, size: number): Borrowed => ({ emoji, x, y, size });
export const turn = (x: number, y: number, rate: number, ...parts: Part[]): Turning => ({ x, y, rate, parts });

/** A wheel with so many spokes, about its own middle. */
export function wheel(r: number, rim: string, inside = '', spokes = 4): Part[] {
  const lines = Array.from({ length: spokes }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / spokes) * r * 0.8, Math.sin((i * Math.PI) / spokes) * r * 0.8];
    return `M${-x} ${-y}L${x} ${y}`;
  });
  return [...(inside ? [o(inside, 0, 0, r * 0.9)] : []), l(rim, r * 0.22, oval(0, 0, r * 0.88)), l(rim, Math.max(2.5, r / 7), lines.join('')), o(rim, 0, 0, r * 0.24)];
}

export function gear(r: number, teeth: number, colour: string, middle: string = c.white): Part[] {
  const step = Math.PI / teeth;
  const corner = (angle: number, reach: number) => `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
  const outline = Array.from({ length: teeth }, (_, i) => {
    const angle = 2 * i * step;
    return `${corner(angle - step * 0.62, r * 0.8)}L${corner(angle - step * 0.34, r)}L${corner(angle + step * 0.34, r)}L${corner(angle + step * 0.62, r * 0.8)}`;
  });
  return [p(colour, `M${outline.join('L')}Z`), o('#ffffff40', -r * 0.15, -r * 0.18, r * 0.5), o(middle, 0, 0, r * 0.25)];
}

/** A ball with the light on its upper left. */
export const ball = (x: number, y: number, r: number, colour: string): Part[] => [o(colour, x, y, r), o('#ffffff66', x - r * 0.32, y - r * 0.36, r * 0.28, r * 0.22)];

export const heap = (colour: string, light: string, width = 34, top = 6): Part[] => [
  p(colour, `M${-width} 34Q${-width * 0.7} ${top} 0 ${top}T${width} 34Z`),
  p(light, `M${-width * 0.7} 24Q${-width * 0.5} ${top + 3} ${-width * 0.05} ${top + 3}Q${-width * 0.35} ${top + 8} ${-width * 0.4} 24Z`),
];

/** A round leaf from its stalk to its tip. */
export const leaf = (colour: string, x: number, y: number, toX: number, toY: number, wide = 0.35): Piece => {
  const [dx, dy] = [toX - x, toY - y];
  const [mx, my] = [(x + toX) / 2, (y + toY) / 2];
  return [colour, `M${x} ${y}Q${mx - dy * wide * 1.6} ${my + dx * wide * 1.6} ${toX} ${toY}Q${mx + dy * wide * 1.6} ${my - dx * wide * 1.6} ${x} ${y}Z`];
};

/** Wood that stands on two feet, with a road on top for balls. */
export const trestle = (road: string): Part[] => [l(c.bark, 5, 'M-24 34V4M24 34V4'), l(c.wood, 11, road), l(c.plank, 4, road)];

/** A spring between two heights. */
export const coil = (x: number, top: number, bottom: number, wide = 12): Piece => {
  const turns = 4;
  const step = (bottom - top) / turns;
  return l(c.steel, 4, `M${x - wide} ${top}${Array.from({ length: turns }, (_, i) => `L${x + (i % 2 ? -wide : wide)} ${top + step * (i + 1)}`).join('')}`);
};

export const eyes = (x: number, y: number, apart = 7): Part[] => [o(c.ink, x - apart, y, 2.6, 3.2), o(c.ink, x + apart, y, 2.6, 3.2)];
export const smile = (x: number, y: number, wide = 5): Piece => l(c.ink, 2, `M${x - wide} ${y}Q${x} ${y + wide} ${x + wide} ${y}`);

/** Emoji that stand in the rooms themselves, or look out of things. */
export const standingEmoji = ['🔔', '🪘', '🌝', '🌚', '🧹', '🐠', '🐟', '🐝', '🌞', '🌛', '🐭', '🐥', '🐱', '🐸', '🦉', '🐰', '🍬', '🔑', '🧦', '🍎', '🎵', '❤️', '🦋', '🐦', '🐞'];
