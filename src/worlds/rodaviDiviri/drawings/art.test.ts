/*
 * Reads the animated parts out of each drawing's SVG text and asks poseAttributes how they stand
 * at chosen moments. One test checks that every world item has such parts, that no broken value
 * reaches its markup or its poses, and that the poses really differ; the other compares the end of
 * one action with the start of the following one.
 */
import { expect, test } from 'vitest';
import { poseAttributes } from '../rig/poseText';
import { worldItems } from '../sheet';
import { repeatFromResult } from '../tapping';
import { art, motions } from './art';

const part = /data-r="([^"]+)" data-v="([^"]*)"(?: data-from="([^"]*)" data-to="([^"]*)")?/g;
const broken = /NaN|null|undefined/;
const partsOf = (id: string) =>
  [...art(id).matchAll(part)].map(([, kind, numbers, from, to]) => ({ kind: kind!, numbers: numbers ? numbers.split(',').map(Number) : [], from, to }));

test.each(worldItems().map(({ id }) => id))('%s is drawn whole and moves', (id) => {
  const parts = partsOf(id);
  expect(parts.length).toBeGreaterThan(0);
  expect(broken.test(art(id))).toBe(false);
  const ways = id === 'traffic' ? [[0, 2], [2, 0]] : repeatFromResult.has(id) || id === 'dadi' ? [[0, 1], [1, 2]] : [[0, 1], [1, 0]];
  const poses = ways.map(([from, to]) =>
    [0, 0.1, 0.25, 0.4, 0.55, 0.7, 0.85, 1].map((progress) => JSON.stringify(parts.map((one) => poseAttributes(one, motions, progress, from!, to!)))),
  );
  expect(broken.test(poses.flat().join(''))).toBe(false);
  // At least five of the eight sampled poses must differ, which leaves room for a movement that
  // passes through the same pose twice.
  for (const frames of poses) expect(new Set(frames).size).toBeGreaterThan(4);
});

test('where one action ends the next one begins, without a jump', () => {
  // A part with opacity '0' counts as an empty transform, because an invisible part may change
  // place between two actions without a visible jump.
  const transforms = (id: string, progress: number, from: number, to: number) =>
    partsOf(id).map((one) => poseAttributes(one, motions, progress, from, to)).map(({ transform = '', opacity = '1' }) => (opacity === '0' ? '' : transform));
  for (const id of ['front-door', 'kettle', 'bus', 'rabbit', 'blocks', 'umbrella', 'school-van', 'tiger', 'nest']) {
    expect(transforms(id, 1, 0, 1), id).toEqual(transforms(id, 0, 1, 0));
    expect(transforms(id, 1, 1, 0), id).toEqual(transforms(id, 0, 0, 1));
  }
});
