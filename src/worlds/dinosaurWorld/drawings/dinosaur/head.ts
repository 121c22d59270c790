/*
 * Places and paints the neck and head. headPoint is the one source for where the head is:
 * paintNeck stretches the neck to it, paintHead builds the face round it, and paintDinosaur uses
 * it to sort the parts by depth. What is painted later covers what came before, so paintHead
 * starts with frill, crest and nape feathers, goes on with jaws and skull, and ends with eyes and
 * horns. It hands back the mouth as a point on the surface. Species differ by build and by index.
 */
import { isBeaked } from './builds';
import type { Piece } from './clay';
import type { Model } from './model';

const bone = { brow: '#ebd9aa', nose: '#e7cfa0', tooth: '#fff6df', shade: '#c9ad7c' };
const eye = { white: '#f1e6bb', pupil: '#304641' };

/**
 * The root follows line(), so it rises and tips with the back. headPoint and paintNeck both ask
 * here; otherwise the neck would swing about one point and be painted from another.
 */
const neckRoot = ({ span, line }: Model) => ({ x: 0.49 * span, h: line(0.5 * span) + 4 });

/** Where the neck carries the head: on its way to the ground it swings about the shoulders, as long as ever. */
export function headPoint(model: Model) {
  const { pose, build, heavy, neckX, neckRise, bodyHeight } = model;
  const { graze, strike, call, rest, walk, phase } = pose;
  const root = neckRoot(model);
  const rise = bodyHeight + neckRise - root.h;
  const length = Math.hypot(neckX - root.x, rise);
  const drop = (heavy ? 11 : 14) - root.h;
  // The reach of a head that is down at the ground. With length 50 and drop -30 the square root
  // gives 40, so the neck keeps its length. If the drop is longer than the neck, Math.max(0, ...)
  // prevents a NaN and the first operand sets the reach, which stretches the neck.
  const reach = Math.max(neckX + (build === 'long' ? 11 : 5) - root.x, Math.sqrt(Math.max(0, length * length - drop * drop)));
  const up = Math.atan2(rise, neckX - root.x);
  // Angle and distance are blended apart, so graze moves the head along an arc. At graze 1, with
  // strike, call, rest and walk at 0, h ends at root.h + drop: 11 for heavy builds, 14 for the
  // others.
  const angle = up + (Math.atan2(drop, reach) - up) * graze;
  const far = length + (Math.hypot(reach, drop) - length) * graze;
  return {
    x: root.x + far * Math.cos(angle) + 5 * strike + 2 * call,
    h: root.h + far * Math.sin(angle) + 5 * call - (build === 'long' ? 8 * rest : 0) - 7 * strike + 1.2 * walk * Math.sin(2 * phase - 0.9),
  };
}

export function paintNeck(model: Model) {
  const { clay, build, heavy, width, skull, skin, colours } = model;
  const head = headPoint(model);
  const { x, h } = neckRoot(model);
  const long = build === 'long';
  const root: Piece = [x, h, 0, 13, heavy ? 12 : 11, 0.78 * width];
  const [thick, high, wide] = long ? [8.5, 10, 7.9] : [9, 9, 7.9];
  const slim = skull < 9 && !heavy ? 0.72 : 1;
  // Both halves of the neck share this piece, so it can bend here without a gap.
  const middle: Piece = [
    root[0] + (head.x - root[0]) * (long ? 0.5 : 0.55),
    root[1] + (head.h - root[1]) * (long ? 0.4 : 0.5) + 2,
    0,
    thick * slim,
    high * slim,
    wide * slim,
  ];
  const top: Piece = [head.x - 2, head.h, 0, 0.86 * skull, 0.83 * skull, 0.89 * 0.75 * skull];
  // A pale throat shows along the front.
  const pale = ([x, h, z, rx, ry, rz]: Piece): Piece => [x + 1.8, h - 1.6, z, rx, ry, rz];
  // Has to come before the skin, which then covers all but a rim in front and below. Heavy builds
  // go without it unless they are long.
  if (!heavy || long) for (const [one, other] of [[root, middle], [middle, top]] as const) clay.hull([pale(one), pale(other)], colours.belly);
  clay.hull([root, middle], skin);
  clay.hull([middle, top], skin);
}

export function paintHead(model: Model) {
  const { clay, pose, index, build, skull, muzzle, colours } = model;
  const neck = headPoint(model);
  const x = neck.x + 4;
  const { h } = neck;
  const face = 0.75 * skull;
  const tip = x + 0.6 * skull + muzzle;
  const hunter = build === 'hunter';
  // Two species get the broad bill whatever their build; below, it also wins over the narrower
  // beak of isBeaked.
  const bill = build === 'bill' || index === 43 || index === 38;

  if (build === 'horn') paintFrill(model, x, h);
  if (build === 'plume' || [20, 21, 22, 41].includes(index)) paintCrest(model, x, h);

  if (build === 'runner') paintNape(model, x, h);

  const jawH = h - 0.42 * skull;
  // The inside of the mouth goes under both jaws, so only the gap between them shows it. Up to a
  // jaw of 0.1 it is left out.
  if (pose.jaw > 0.1) clay.hull([[x + 0.3 * skull, jawH + 1, 0, 3, 2, 0.5 * face], [tip - 5, h - 3, 0, 2, 2, 0.4 * face], [tip - 5, jawH - 4 * pose.jaw, 0, 2, 1.4, 0.4 * face]], '#b25a5e');
  clay.hull([[x + 1, jawH, 0, 0.62 * skull, 0.3 * skull, 0.8 * face], [tip - 2, jawH - 1 - 4.9 * pose.jaw, 0, 3.4, hunter ? 2.6 : 1.9, (bill ? 0.95 : 0.55) * face]], colours.belly);
  // Teeth hang from the upper jaw and come before the skull, which is painted next and hides their
  // roots.
  if (hunter && pose.jaw > 0.25) {
    for (const tooth of [3, 7, 11]) {
      const z = clay.near * 0.5 * face;
      clay.fin([tip - tooth + 1.8, h - 2.6, z], [tip - tooth, h - 7, z], [tip - tooth - 1.8, h - 2.6, z], bone.tooth);
    }
  }
  clay.hull([[x, h + 0.6, 0, 0.92 * skull, (hunter ? 0.72 : 0.86) * skull, face], [tip - 2.5, h - (hunter ? 0 : 0.4), 0, bill ? 4.4 : 3.8, hunter ? 0.42 * skull : 3.9, (bill ? 1 : 0.56) * face]], colours.skin);
  if (bill) clay.hull([[tip - 5, h - 0.2, 0, 2.6, 3.6, 0.95 * face], [tip + 2, h - 2.6, 0, 2.6, 1.5, 1.05 * face]], colours.shade);
  else if (isBeaked(build, index)) clay.hull([[tip - 5, h - 0.4, 0, 3, 3.6, 0.5 * face], [tip, h - 2.6, 0, 2, 2.2, 0.3 * face]], build === 'horn' ? bone.nose : '#e9b75f');
  if (build === 'dome') paintDome(model, x, h);
  paintBrow(model, x, h, tip);

  const near = clay.near * face;
  const corner = x + 0.06 * skull;
  // Runs from the corner of the mouth (0) to the snout (1). The bend lifts only the corner: 0.1 of
  // the skull at 0, about 0.03 at 0.12, nothing from 0.28 on. z shrinks from 0.92 to 0.4 of near
  // because the snout is narrower than the cheeks.
  const smile = [0, 0.12, 0.28, 0.6, 1].map((part) => {
    const bend = part < 0.28 ? 0.1 * skull * (1 - part / 0.28) ** 2 : 0;
    return [corner + (tip - 1 - corner) * part, h - 0.43 * skull + bend + (0.43 * skull - 2.8) * part, (0.92 - 0.52 * part) * near] as const;
  });
  clay.line(smile, 1.2, colours.shade);
  for (const side of [-clay.near, clay.near]) {
    // The far side comes first and is dropped, eye and nostril together, once it is turned away by
    // more than 0.15. Seen nearly from the front, both sides are painted.
    if (clay.facing * side < -0.15) continue;
    paintEye(model, x + 0.2 * skull, h + 0.28 * skull, side * 0.84 * face);
    clay.dot([tip - (bill ? 5 : 2), h + 1.8, side * 0.36 * face, 0.9, 0.8, 0.6], colours.shade);
  }
  paintHorns(model, x, h, tip);

  // The mouth sinks with the jaw, by 1.7 when it is wide open.
  return clay.point([tip, h - 3 - 1.7 * pose.jaw, 0.32 * near]);
}

function paintEye({ clay, pose, skull, young, colours }: Model, x: number, h: number, z: number) {
  // The skull counts as at least 9, so small heads keep an eye that can be seen. A young one gains
  // twice, as its skull is already enlarged in the model: an adult skull of 10 gives 2.5, its
  // child's 14.2 gives about 4.7.
  const size = (young ? 0.33 : 0.25) * Math.max(skull, 9);
  if (pose.blink || pose.rest > 0.9) {
    // The closed lid sags in the middle, by 0.42 of the size, and meets the eye's height at both
    // ends.
    const lid = [-1, -0.6, 0, 0.6, 1].map((part) => [x + part * size, h - 0.42 * size * (1 - part * part), z] as const);
    return clay.line(lid, 1.3, eye.pupil);
  }
  clay.dot([x, h, z, size, size, 0.6], eye.white);
  // Pupil and glint multiply z instead of adding to it, which moves them outward on either side of
  // the head.
  clay.dot([x + 0.2 * size, h, z * 1.06, 0.68 * size, 0.76 * size, 0.5], eye.pupil);
  clay.dot([x + 0.02 * size, h + 0.32 * size, z * 1.1, 0.24 * size, 0.24 * size, 0.2], '#fff');
  clay.line([[x - size, h + 0.86 * size, z], [x + 0.2 * size, h + 1.2 * size, z]], 1, colours.shade);
}

/** A shield of bone behind the head, leaning back. */
function paintFrill({ clay, index, colours }: Model, x: number, h: number) {
  const high = index === 18 || index === 30 ? 13 : 22;
  const wide = 0.9 * high;
  const lean = high * 0.85;
  // A point on the edge of the shield: angle 0 and π are its two sides, half of π its top, and out
  // scales the distance from the middle. With high 22 the top lies 23.7 behind x and 26 above h.
  const rim = (angle: number, out = 1) => [x - 5 - lean * Math.sin(angle) * out, h + 4 + Math.sin(angle) * high * out, Math.cos(angle) * wide * out] as const;
  for (let stud = 0; stud < 7; stud++) {
    const angle = Math.PI * (0.04 + (0.92 * stud) / 6);
    // Spikes start at 0.86, inside the edge, so the shield painted after them covers their roots.
    if (index === 23 || index === 25) {
      const [tipX, tipH, tipZ] = rim(angle, index === 23 ? 1.8 : 1.3);
      const [rootX, rootH, rootZ] = rim(angle, 0.86);
      clay.hull([[rootX, rootH, rootZ, 3.6, 3.6, 3.2], [tipX, tipH, tipZ, 0.7, 0.7, 0.7]], stud % 2 ? bone.brow : bone.shade);
    } else clay.dot([...rim(angle, 1.02), 2.4, 2.6, 2.4], colours.belly);
  }
  clay.hull([[x - 1, h + 1, 0, 7, 0.62 * high, 0.8 * wide], [x - 4 - 0.72 * lean, h + 4 + 0.62 * high, 0, 5, 0.4 * high, wide]], colours.accent);
  // The two added digits are an alpha of 0.6, so colours.belly has to be written as #rrggbb.
  clay.hull([[x, h + 2, 0, 6, 0.44 * high, 0.7 * wide], [x - 3 - 0.6 * lean, h + 3 + 0.55 * high, 0, 4, 0.27 * high, 0.7 * wide]], `${colours.belly}99`);
}

const crests: Readonly<Record<number, readonly [back: number, high: number]>> = { 20: [19, 9], 21: [6, 17], 22: [6, 14], 41: [13, 7] };

function paintCrest({ clay, index, skull, colours }: Model, x: number, h: number) {
  // A plume without an entry of its own gets the low default. Only a back above 6 leads to the
  // long tube, so indexes 20 and 41 take it.
  const [back, high] = crests[index] ?? [6, 11];
  const top = h + 0.6 * skull;
  if (back > 6) {
    // A long tube that sweeps back.
    const bend: Piece = [x - 0.6 * back, top + 0.85 * high, 0, 4, 3.6, 2.4];
    const end: Piece = [x - 1.35 * back, top + 0.7 * high, 0, 3.2, 2.8, 2];
    clay.hull([[x + 4, top - 1, 0, 5, 3.6, 3], bend], colours.accent);
    clay.hull([bend, end], colours.accent);
    clay.line([[x + 1, top + 1, clay.near * 2.6], [x - 0.6 * back, top + 0.9 * high, clay.near * 2.4], [x - 1.25 * back, top + 0.76 * high, clay.near * 2]], 1.2, `${colours.belly}99`);
    return;
  }
  if (index === 22) {
    // A hatchet: one blade forward, one spur back.
    clay.hull([[x + 4, top - 2, 0, 5, 3, 2.4], [x + 7, top + 0.7 * high, 0, 7, 4.4, 2]], colours.accent);
    clay.hull([[x + 2, top - 1, 0, 4, 2.6, 2.4], [x - 13, top + 0.3 * high, 0, 2, 1.7, 1.6]], colours.accent);
    return;
  }
  clay.hull([[x + 6, top - 1, 0, 4, 2.4, 2.4], [x - 5, top - 2, 0, 4, 2.4, 2.4], [x - 1, top + 0.62 * high, 0, 5.4, 0.4 * high, 2]], colours.accent);
  clay.line([[x + 3, top + 1, clay.near * 2.4], [x + 1, top + 0.8 * high, clay.near * 2]], 1.3, `${colours.belly}99`);
}

/** Feathers that stand up behind a raptor's head. */
function paintNape({ clay, skull, colours }: Model, x: number, h: number) {
  // From the rearmost feather to the foremost, each overlapping the one before; all three share
  // their root points.
  for (const [back, high, colour] of [[19, -4, colours.shade], [17, 4, colours.accent], [11, 11, colours.shade]] as const) {
    clay.fin([x + 2, h + 0.5 * skull, 0], [x - back, h + high, 0], [x - 0.8 * skull, h - 0.7 * skull, 0], colour);
  }
}

function paintDome({ clay, colours, young }: Model, x: number, h: number) {
  const size = young ? 0.8 : 1;
  for (const stud of [-1, 0, 1, 2]) clay.dot([x - 9 + 1.6 * stud, h + 2.4 - 0.5 * stud, clay.near * (4 + 1.2 * stud), 1.8, 1.8, 1.6], colours.accent);
  clay.dot([x - 2.5, h + 8.4, 0, 9.4 * size, 7 * size, 7.4 * size], colours.belly);
  clay.dot([x - 4.5, h + 11, clay.near, 4.4, 2.6, 3], '#ffffff66');
}

/** Ridges over the eye, bumps on the nose: what tells one hunter from another. */
function paintBrow({ clay, index, skull, colours }: Model, x: number, h: number, tip: number) {
  if (index === 1) {
    for (const side of [-clay.near, clay.near]) clay.fin([x + 9, h + 0.56 * skull, side * 5], [x + 3, h + 0.98 * skull, side * 6], [x - 2, h + 0.6 * skull, side * 5], colours.accent);
  }
  if (index === 46) for (const bump of [0, 1, 2, 3]) clay.dot([tip - 6 - 5 * bump, h + 4.6 + 1 * bump, 0, 2.2, 2.2, 2], colours.accent);
  if (index === 29) clay.dot([tip - 9, h + 4.6, 0, 6, 4.6, 4], colours.accent);
}

function paintHorns({ clay, index, build, skull, young }: Model, x: number, h: number, tip: number) {
  if (index === 10 || index === 25) {
    // Factors for species and age multiply: a young one of index 25 has 0.72 * 0.4, or 0.288 of
    // the full horn.
    const long = (index === 10 ? 1 : 0.72) * (young ? 0.4 : 1);
    for (const side of [-clay.near, clay.near]) {
      const root = h + 0.62 * skull;
      const paint = side === clay.near ? bone.brow : bone.shade;
      clay.fin([x + 7, root - 1, 6 * side], [x + 7 + 19 * long, root + 17 * long, 9 * side], [x - 1, root + 2.4, 6 * side], paint);
      // Shares base and tip with the fin before it but ends about halfway along the root, which
      // leaves a shaded front edge on the near horn.
      clay.fin([x + 7, root - 1, 6 * side], [x + 7 + 19 * long, root + 17 * long, 9 * side], [x + 3.4, root + 0.6, 6 * side], bone.shade);
    }
  }
  // The nose horn belongs to the horn build except indexes 18 and 30, and to index 6 besides.
  if ((build === 'horn' && index !== 18 && index !== 30) || index === 6) {
    const high = (index === 23 || index === 24 ? 17 : 10) * (young ? 0.5 : 1);
    clay.fin([tip - 3, h + 2.6, 0], [tip + 1, h + 3 + high, 0], [tip - 10, h + 4, 0], bone.nose);
    clay.fin([tip - 3, h + 2.6, 0], [tip + 1, h + 3 + high, 0], [tip - 5.6, h + 3, 0], bone.shade);
  }
}
