/*
 * Pairs each scene plan with the drawings made for it, looked up by the plan's key, so that
 * stories.ts can render them together.
 */
import type { AuthoredScenePlan } from '../../../src/content/stories/scenes/scenePlan';
import { storyScenePlans } from '../../../src/content/stories/scenes/scenePlans';
import { bridge } from './bridge';
import { butterfly } from './butterfly';
import { chukchuk } from './chukchuk';
import { ducks } from './ducks';
import { golu } from './golu';
import { moon } from './moon';
import { nimo } from './nimo';
import { robot } from './robot';
import type { StoryArt } from './storyArt';
import { tara } from './tara';

/**
 * Keys must equal plan.key. The exclamation mark below silences the compiler, so a plan without an
 * entry fails only in stories.ts.
 */
const art: Readonly<Record<string, StoryArt>> = { tara, nimo, butterfly, bridge, ducks, golu, chukchuk, moon, robot };

/** Every plan with its drawings. */
export const illustrated: readonly (readonly [AuthoredScenePlan, StoryArt])[] = Object.values(storyScenePlans).map((plan) => [plan, art[plan.key]!] as const);
