/*
 * Compares the generated scene drawings with the scene plans: same files in the same order, the
 * scene's alt text as title, and plain ASCII throughout.
 */
import { expect, test } from 'vitest';
import { storySceneSvgs } from '../../../generated/media/storySceneSvgs';
import { storyScenePlans } from '../../content/stories/scenes/scenePlans';

test('the app carries every scene of a picture book in text, for readers of pictures and of words', () => {
  const scenes = Object.values(storyScenePlans).flatMap((plan) => plan.scenes.filter(({ image }) => image));
  expect(Object.keys(storySceneSvgs)).toEqual(scenes.map(({ image }) => image!.split('/').at(-1)));
  for (const [index, svg] of Object.values(storySceneSvgs).entries()) {
    // A drawing whose opening differs from this pattern yields an empty title, which then fails
    // against the alt text.
    const [, title = ''] = /^<svg xmlns="http:\/\/www\.w3\.org\/2000\/svg" viewBox="0 0 640 400" role="img"><title>(.*?)<\/title><rect width="640" height="400" rx="24"/.exec(svg) ?? [];
    // Characters beyond ASCII are written as numeric references, so `&#233;` becomes é before
    // comparing.
    expect(title.replace(/&#(\d+);/g, (_, code) => String.fromCodePoint(Number(code)))).toBe(scenes[index]!.alt);
    expect(/[^ -~]/.test(svg)).toBe(false);
  }
});
