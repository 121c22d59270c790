/*
 * Checks which pictures a question gets and that each of them has been drawn. Exact results for
 * chosen questions come first, then a rule for the first two weeks, then a sweep through the whole
 * manifest. The sweep sends each scene through missing, which asks isDrawn about the names in it,
 * so a failure lists the activity and the thing that lacks a drawing.
 */
import { expect, test } from 'vitest';
import type { LearningScene } from '../content/learningScene';
import { assessmentScene, learningScenes } from '../content/weekly/learningScenes';
import { weeklyManifest } from '../content/weekly/lookups';
import { learningObjectSvg } from '../pictures/learningObjects';
import { learningObjectKind } from '../pictures/pictureKinds';
import { hasActivityArtwork } from './artwork/sheets';
import { isWritten } from './objectNames';

/**
 * The scene expected for a single thing; a question with picture answers has one such scene for
 * each choice.
 */
const one = (object: string) => ({ kind: 'groups', uniformUnits: true, groups: [{ object, count: 1 }] });

// Questions count from 0. Undefined means that there is no record, while a null scene with empty
// choices is a record that shows nothing. The id “constructor” makes sure that a lookup doesn't
// find a property that plain objects inherit.
test.each([
  ['w1-nursery-numbers', 1, { scene: { kind: 'groups', uniformUnits: true, groups: [{ object: '⭐', count: 2 }] } }],
  ['w2-lkg-english', 1, { choices: [one('fish'), one('bird'), one('cat')] }],
  ['w1-lkg-hindi', 1, { scene: one('lotus') }],
  ['w1-ukg-numbers', 1, { scene: { kind: 'pattern', sequence: ['🔵', '🟡', '🔵', '🟡', '🔵', '?'] } }],
  ['w1-ukg-hindi', 2, { scene: one('flower') }],
  ['w2-ukg-numbers', 2, { scene: { kind: 'groups', uniformUnits: true, groups: [{ object: 'leaf', count: 3 }, { object: 'leaf', count: 5 }] } }],
  ['w2-ukg-english', 2, { scene: one('fish') }],
  ['w2-lkg-english', 2, { scene: one('fish') }],
  ['w1-nursery-notice', 0, undefined],
  ['w1-nursery-numbers', 3, undefined],
  ['constructor', 0, undefined],
  ['w3-nursery-numbers', 1, { scene: { kind: 'groups', groups: [{ object: 'apple', count: 1 }, { object: 'apple', count: 1 }] }, choices: [] }],
  ['w3-ukg-numbers', 0, { scene: null, choices: [] }],
  ['w3-class-2-numbers', 2, { scene: { kind: 'share', object: 'apple', total: 10, friends: 2 } }],
  ['w3-class-1-notice', 3, undefined],
])('%s shows for question %d', (activity, question, scenes) => {
  // The strict comparison also tells a key that holds undefined from a key that is absent.
  expect(assessmentScene(activity, question)).toStrictEqual(scenes);
});

/**
 * One source is enough: written kinds, sheets or SVG. The question mark is the gap in a pattern
 * and needs no drawing.
 */
const isDrawn = (object: string) => {
  const kind = learningObjectKind(object);
  return object === '?' || isWritten(kind) || hasActivityArtwork(kind) || learningObjectSvg(kind) !== null;
};

/** What a scene names and nobody has drawn. */
function missing(scene: LearningScene | null | undefined): readonly string[] {
  if (!scene) return [];
  if (scene.kind === 'panels') return scene.panels.flatMap(({ objects }) => objects).filter((object) => !isDrawn(object));
  if (scene.kind === 'pattern') return scene.sequence.filter((object) => !isDrawn(object));
  // An illustration names no object, so its own XML decides, and its label is reported when that
  // is lacking.
  if (scene.kind === 'illustration') return scene.xml ? [] : [scene.label ?? ''];
  // Takes whatever scene has groups, whatever its kind; the kinds with another shape have returned
  // above.
  if ('groups' in scene) return scene.groups.map(({ object }) => object).filter((object) => !isDrawn(object));
  // A scene that leaves its object out is not reported; sharingSpec, for one, puts a grape there.
  return 'object' in scene && scene.object && !isDrawn(scene.object) ? [scene.object] : [];
}

test('in the first two weeks only counting, growing rows and words have records', () => {
  const activities = weeklyManifest.weeks.slice(0, 2).flatMap(({ classes }) => Object.values(classes).flat());
  // One recorded question out of three is enough for an activity to count.
  const recorded = activities.filter(({ id }) => /(?:notice|create|pattern)$/.test(id) && [0, 1, 2].some((place) => assessmentScene(id, place)));
  expect(recorded.map(({ id }) => id)).toEqual(['w1-class-1-pattern', 'w1-class-2-pattern', 'w2-class-1-pattern', 'w2-class-2-pattern']);
});

test('everything that the activities show is drawn', () => {
  const ids = weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat()).map(({ id }) => id);
  // These ids are swept even if the manifest doesn't list them, and the Set drops those that it
  // lists too.
  const fixed = ['nursery', 'lkg', 'ukg', 'class-1', 'class-2'].map((classId) => `w3-${classId}-numbers`).concat(['w3-nursery-notice', 'w3-lkg-notice', 'w3-ukg-notice']);
  const undrawn = [...new Set([...ids, ...fixed])].flatMap((id) => {
    // An activity without a set of its own gives no teaching scene and an empty away list, which
    // add nothing to the result.
    const { teaching, away = [] } = learningScenes(id) ?? {};
    const asked = [0, 1, 2].map((question) => assessmentScene(id, question));
    const scenes = [teaching, ...away.map(({ scene }) => scene), ...asked.flatMap((entry) => [entry?.scene, ...(entry?.choices ?? [])])];
    return scenes.flatMap(missing).map((object) => `${id}: ${object}`);
  });
  // Comparing with an empty list, not a count, makes the failure print each gap.
  expect(undrawn).toEqual([]);
});
