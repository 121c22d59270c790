import type { Piece } from './clay';
import type { Model } from './model';

const bone = { brow: '#ebd9aa', nose: '#e7cfa0', tooth: '#ecd9ae' };
const eye = { white: '#f1e6bb', pupil: '#304641' };

/** Where the neck carries the head. */
export function headPoint({ pose, build, heavy, neckX, neckRise, bodyHeight }: Model) {
  const { graze, strike, call, rest } = pose;
  const high = bodyHeight + neckRise;
  const low = heavy ? 9 : 12;
  return {
    x: neckX + graze * (build === 'long' ? 11 : 5) + 5 * strike + 2 * call,
    h: high + (low - high) * 0.95 * graze + 5 * call - (build === 'long' ? 8 * rest : 0) - 7 * strike,
  };
}

export function paintNeck(model: Model) {
  const { clay, build, heavy, span, width, line, skull, skin, colours } = model;
  const head = headPoint(model);
  const long = build === 'long';
  const root: Piece = [0.49 * span, line(0.5 * span) + 4, 0, 13, heavy ? 12 : 11, 0.78 * width];
  const middle: Piece = [
    root[0] + (head.x - root[0]) * (long ? 0.5 : 0.55),
    root[1] + (head.h - root[1]) * (long ? 0.4 : 0.5) + 2,
    0,
    ...((long ? [8.5, 10, 7.9] : [9, 9, 7.9]) as [number, number, number]),
  ];
  clay.hull([root, middle], skin);
  clay.hull([middle, [head.x - 2, head.h, 0, 0.86 * skull, 0.83 * skull, 0.89 * 0.75 * skull]], skin);
  if (!long) return;
  const z = clay.near * 5.5;
  clay.line([[root[0] + 9, root[1] - 5, z], [middle[0] + 4, middle[1] - 4, z], [head.x, head.h - 3, z * 0.6]], 2.4, colours.belly);
}

export function paintHead(model: Model) {
  const { clay, pose, index, build, skull, muzzle, colours } = model;
  const neck = headPoint(model);
  const x = neck.x + 4;
  const { h } = neck;
  const face = 0.75 * skull;
  const tip = x + 0.6 * skull + muzzle;
  const hunter = build === 'hunter';
  const bill = build === 'bill';

  if (build === 'horn') paintFrill(model, x, h);
  if (build === 'plume' || [20, 21, 22, 41].includes(index)) paintCrest(model, x, h);

  const jawH = h - 0.42 * skull;
  clay.hull([[x + 1, jawH, 0, 0.62 * skull, 0.3 * skull, 0.8 * face], [tip - 2, jawH - 1 - 4.9 * pose.jaw, 0, 3.4, hunter ? 2.6 : 1.9, (bill ? 0.95 : 0.55) * face]], colours.belly);
  if (hunter && pose.jaw > 0.25) {
    for (const tooth of [3, 7, 11]) {
      const z = clay.near * 0.5 * face;
      clay.fin([tip - tooth + 1.6, h - 3, z], [tip - tooth, h - 6.6, z], [tip - tooth - 1.6, h - 3, z], bone.tooth);
    }
  }
  clay.hull([[x, h + 0.6, 0, 0.92 * skull, 0.86 * skull, face], [tip - 2.5, h - 0.4, 0, bill ? 4.4 : 3.8, hunter ? 5.9 : 3.9, (bill ? 1 : 0.56) * face]], colours.skin);
  if (build === 'dome') clay.dot([x - 1, h + 6, 0, 10, 9, 8], colours.belly);

  const near = clay.near * face;
  clay.line([[x - 0.1 * skull, h - 0.42 * skull, 0.86 * near], [x + 0.5 * skull, h - 0.3 * skull, 0.9 * near], [tip, h - 2.6, 0.4 * near]], 1.1, colours.shade);
  for (const side of [-clay.near, clay.near]) {
    if (clay.facing * side < -0.15) continue;
    paintEye(model, x + 0.2 * skull, h + 0.3 * skull, side * 0.84 * face);
    clay.dot([tip - 1.4, h + 1.6, side * 0.36 * face, 0.9, 0.8, 0.6], colours.shade);
  }
  paintHorns(model, x, h, tip);

  return clay.point([tip, h - 3 - 1.7 * pose.jaw, 0.32 * near]);
}

function paintEye({ clay, pose, skull, young, colours }: Model, x: number, h: number, z: number) {
  const size = (young ? 0.32 : 0.25) * Math.max(skull, 9);
  if (pose.blink) return clay.line([[x - size, h, z], [x, h - 0.5, z], [x + size, h, z]], 1.3, eye.pupil);
  clay.dot([x, h, z, size, size, 0.6], eye.white);
  clay.dot([x + 0.24 * size, h, z * 1.06, 0.64 * size, 0.72 * size, 0.5], eye.pupil);
  clay.dot([x + 0.05 * size, h + 0.3 * size, z * 1.1, 0.22 * size, 0.22 * size, 0.2], '#fff');
  clay.line([[x - size, h + 0.9 * size, z], [x + 0.2 * size, h + 1.25 * size, z]], 1, colours.shade);
}

function paintFrill({ clay, index, colours }: Model, x: number, h: number) {
  const high = index === 18 || index === 30 ? 12 : 18;
  const wide = 0.9 * high;
  const spiked = index === 23 || index === 25;
  for (let stud = 0; stud < 7; stud++) {
    const angle = Math.PI * (0.06 + (0.88 * stud) / 6);
    const rimZ = Math.cos(angle) * wide;
    const rimH = h + 4 + Math.sin(angle) * high;
    if (spiked) {
      const out = index === 23 ? 1.62 : 1.3;
      clay.fin([x - 8, rimH - 2, rimZ - 2], [x - 13, h + 4 + Math.sin(angle) * high * out, rimZ * out], [x - 8, rimH, rimZ + 2], colours.belly);
    } else clay.dot([x - 8, rimH, rimZ, 2, 2.4, 2.4], colours.belly);
  }
  clay.dot([x - 7, h + 4, 0, 7, high, wide], colours.accent);
  clay.dot([x - 4, h + 4, 0, 6, high * 0.68, wide * 0.68], colours.skin);
}

const crests: Readonly<Record<number, readonly [back: number, high: number]>> = { 20: [19, 9], 21: [6, 17], 22: [6, 13], 41: [13, 9] };

function paintCrest({ clay, index, skull, colours }: Model, x: number, h: number) {
  const [back, high] = crests[index] ?? [6, 11];
  const top = h + 0.7 * skull;
  if (back > 6) {
    clay.hull([[x + 2, top, 0, 4, 3, 2.4], [x - 0.55 * back, top + 0.8 * high, 0, 3.6, 3, 2.2]], colours.accent);
    clay.hull([[x - 0.55 * back, top + 0.8 * high, 0, 3.6, 3, 2.2], [x - back, top + 0.75 * high, 0, 3, 2.6, 2]], colours.accent);
  } else clay.hull([[x + 3, top - 1, 0, 5, 2, 2.4], [x - back, top + 0.6 * high, 0, 4.5, 0.45 * high, 2]], colours.accent);
}

function paintHorns({ clay, index, build, skull }: Model, x: number, h: number, tip: number) {
  if (index === 10 || index === 25) {
    for (const side of [-clay.near, clay.near]) {
      clay.fin([x + 4, h + 0.6 * skull, 5 * side], [x + 23, h + 0.6 * skull + 13, 8 * side], [x - 1, h + 0.72 * skull, 5 * side], bone.brow);
    }
  }
  if ((build === 'horn' && index !== 18 && index !== 30) || index === 6) {
    const high = index === 23 || index === 24 ? 17 : 10;
    clay.fin([tip - 3, h + 2.6, 0], [tip + 0.5, h + 3 + high, 0], [tip - 9, h + 4, 0], bone.nose);
  }
}
