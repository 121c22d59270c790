/** The emoji drawings among the garden's things, as flat shapes for a canvas: a colour and a path on each line. */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { standingEmoji } from '../../src/playroom/journey/drawings/art';
import { borrowedEmoji } from '../../src/playroom/journey/drawings/pictures';
import { roomEmoji } from '../../src/playroom/journey/drawings/themes';
import { EXPLORER_CATALOG } from '../../src/playroom/journey/things/catalogue';
import { root } from '../project';
import { shortPath } from './shortPath';

const folder = join(root, 'node_modules/@twemoji/svg');
/**
 * Spreading the text keeps surrogate pairs whole. A red heart with its variation sign gives 2764,
 * or 2764-fe0f when that sign is kept.
 */
const codeOf = (emoji: string, keep: boolean) => [...emoji].map((sign) => sign.codePointAt(0)!.toString(16)).filter((code) => keep || code !== 'fe0f').join('-');
const read = (name: string) => readFile(join(folder, `${name}.svg`), 'utf8');

type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

/**
 * Without a transform, or with one of another kind, this gives undefined, and the oval then falls
 * back on the matrix that moves nothing.
 */
function matrixOf(transform: string | undefined): Matrix | undefined {
  const [, kind, inside = ''] = /^(\w+)\((.*)\)$/.exec(transform ?? '') ?? [];
  const numbers = inside.split(/[\s,]+/).map(Number);
  if (kind === 'matrix') return numbers as unknown as Matrix;
  if (kind !== 'rotate') return undefined;
  const [degrees = 0, x = 0, y = 0] = numbers;
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  // The last two numbers hold the centre still: for rotate(90 10 0) they are 10 and -10, so the
  // point 10 0 lands on itself.
  return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos];
}

/** An oval out of four curves, so that it can lie askew. */
function ovalPath(x: number, y: number, rx: number, ry: number, [a, b, c, d, e, f]: Matrix = [1, 0, 0, 1, 0, 0]) {
  // Handles this share of a radius long make a cubic curve follow a quarter of a circle closely.
  const bend = 0.5523;
  // Takes a place counted in radii from the centre, and puts it through the matrix before
  // rounding.
  const at = (across: number, down: number) => {
    const [px, py] = [x + rx * across, y + ry * down];
    return `${+(a * px + c * py + e).toFixed(2)} ${+(b * px + d * py + f).toFixed(2)}`;
  };
  return `M${at(-1, 0)}C${at(-1, -bend)} ${at(-bend, -1)} ${at(0, -1)}C${at(bend, -1)} ${at(1, -bend)} ${at(1, 0)}C${at(1, bend)} ${at(bend, 1)} ${at(0, 1)}C${at(-bend, 1)} ${at(-1, bend)} ${at(-1, 0)}Z`;
}

function shapesOf(svg: string) {
  const lines: string[] = [];
  const groups: string[] = [];
  // Definitions and clipping shapes go first, as they aren't painted where they stand.
  for (const [tag, end, name, inside] of svg.replace(/<(defs|clipPath)[\s\S]*?<\/\1>/g, '').matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    const fields = Object.fromEntries([...inside!.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key!, value!]));
    if (name === 'g') {
      // A group without a fill pushes the one around it, so that every closing tag has exactly one
      // entry to take away. A group that closes itself has no such tag and pushes nothing.
      if (end) groups.pop();
      else if (!tag.endsWith('/>')) groups.push(fields['fill'] ?? groups.at(-1) ?? '#000');
      continue;
    }
    if (!['path', 'circle', 'ellipse'].includes(name!) || end) continue;
    const fill = fields['fill'] ?? groups.at(-1) ?? '#000';
    if (fill === 'none') continue;
    const opacity = Number(fields['opacity'] ?? fields['fill-opacity'] ?? 1);
    const full = fill.length === 4 ? `#${[...fill.slice(1)].map((digit) => digit + digit).join('')}` : fill;
    // Two digits of opacity can only follow a colour of six: #FFF at .5 becomes #FFFFFF80. An
    // opaque colour stays as short as it was.
    const colour = opacity < 1 ? full + Math.round(opacity * 255).toString(16).padStart(2, '0') : fill;
    // A circle has only r, which then serves for both radii.
    const [x, y, rx, ry] = [fields['cx'], fields['cy'], fields['rx'] ?? fields['r'], fields['ry'] ?? fields['r']].map((value) => Number(value ?? 0)) as [number, number, number, number];
    lines.push(`${colour} ${shortPath(fields['d'] ?? ovalPath(x, y, rx, ry, matrixOf(fields['transform'])))}`);
  }
  return lines.join('\n');
}

/**
 * The set draws an emoji named by several lists only once. The file name without fe0f is tried
 * first, and the full one if that can't be read.
 */
export const thingArt = () =>
  Promise.all([...new Set([...borrowedEmoji(EXPLORER_CATALOG), ...roomEmoji, ...standingEmoji])].map(async (emoji) => [emoji, shapesOf(await read(codeOf(emoji, false)).catch(() => read(codeOf(emoji, true))))] as const));
