/*
 * Links story ids to their scene plans and answers what to show and act on a page.
 * `storyScenePlan` first decides whether a plan fits the pages at hand; its result, null included,
 * goes to `sceneForPage`, and the scene found there can go to `authoredStoryCues`. Nothing here
 * throws for an unknown story, page or phrase: the answer is null or an empty list.
 */
import { bridge } from './bridge';
import { butterfly } from './butterfly';
import { chukchuk } from './chukchuk';
import { ducks } from './ducks';
import { pagesFingerprint } from './fingerprint';
import { golu } from './golu';
import { moon } from './moon';
import { nimo } from './nimo';
import { robot } from './robot';
import type { AuthoredScene, AuthoredScenePlan, StoryGesture } from './scenePlan';
import { tara } from './tara';

export const storyScenePlans: Readonly<Record<string, AuthoredScenePlan>> = {
  'e57f28f7-79d6-4870-bd3b-161d14c36147': tara,
  'ed79fe39-644e-4307-a743-bcda2bebaba3': nimo,
  '5f9c7c4f-3457-4e3f-ac2d-9e10677eac49': butterfly,
  'bridge-friends': bridge,
  'duck-umbrella-en': ducks,
  'e3ad35a6-cdb2-498e-9d38-a22414ebea0e': golu,
  'd0efd25c-2ab3-421e-939c-c2441c375eba': chukchuk,
  'cbd5cbf7-05b8-4ed3-a87c-26acf1401813': moon,
  'literal-robot-en': robot,
};

/** Null unless the pages are, letter by letter, those that the scenes were drawn for. */
export function storyScenePlan(storyId: string, pages: readonly string[]) {
  // A plain lookup would find inherited members for an id such as `toString`.
  const plan = Object.hasOwn(storyScenePlans, storyId) ? storyScenePlans[storyId]! : null;
  // The cheap count goes first, and it also catches empty pages at the end, which the trimmed
  // fingerprint can't see. With a null plan the left side is undefined and never equals a length.
  return plan?.paragraphs === pages.length && plan.fingerprint === pagesFingerprint(pages) ? plan : null;
}

/**
 * Pages count from 0. With ranges `[0, 1]` and `[1, 2]`, page 1 gives index 1. Outside the ranges
 * `findIndex` yields -1, no scene lies there, and the result is null.
 */
export function sceneForPage(plan: AuthoredScenePlan | null, page: number) {
  const index = plan ? plan.scenes.findIndex(({ range: [first, end] }) => first <= page && page < end) : -1;
  const scene = plan?.scenes[index];
  return scene ? { scene, index } : null;
}

/**
 * Three cells of 4:3 side by side and two rows make a picture of 4 by 2, that is 2:1.
 */
const usualGrid = { columns: 3, rows: 2, cellAspectRatio: 4 / 3 };
export const atlasGridOf = ({ atlasGrid = usualGrid }: AuthoredScenePlan) => atlasGrid;

export interface StoryCue {
  /** Where the phrase begins in the text of its page. */
  at: number;
  /**
   * The gesture to act when the text reaches `at`.
   */
  gesture: StoryGesture;
}

/**
 * Positions count UTF-16 units, as `indexOf` does. Only the first place of a phrase on the page
 * counts, and phrases that stand on another page of the scene drop out by their -1.
 */
export const authoredStoryCues = (pageText: string, scene?: AuthoredScene | null): StoryCue[] =>
  (scene?.acting ?? [])
    .map(({ phrase, gesture }) => ({ at: pageText.indexOf(phrase), gesture }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at);
