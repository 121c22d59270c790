/**
 * The garden's engine. Every script of the page finds these functions by their names on `globalThis`, and may put its own in their
 * place: so the page, too, asks here whenever it needs one. Rules call one another directly, the same in the page and in tests.
 */
import { restoreJourney } from '../../saves/journeyState';
import { createJourneyCell } from '../rules/cell';
import { addJourneyBody, jBurst, JHEIGHT, JWIDTH, type JourneyChunk } from '../rules/chunk';
import { rebuildJourneyToys, toggleHomeDoor } from '../rules/home';
import { transferJourneyBody } from '../rules/neighbours';
import { jApplyChunk, jCapture } from '../rules/record';
import { stepJourneyChunk } from '../rules/step';
import { eruptVolcano } from '../rules/volcano';
import { explorerSpec } from '../things/catalogue';
import { decorateExplorerBody, stepExplorer } from '../things/explorer';
import { applyFanAirflow } from '../things/families/air';
import type { jBindInput } from './hands';
import { JPLACES } from './journey';

interface Spot {
  x: number;
  y: number;
}

const rules = {
  JWIDTH, JHEIGHT, JPLACES,
  restoreJourney, createJourneyCell, addJourneyBody, jBurst, jApplyChunk, jCapture,
  stepJourneyChunk, transferJourneyBody, toggleHomeDoor, rebuildJourneyToys, eruptVolcano,
  explorerSpec, decorateExplorerBody, stepExplorer, applyFanAirflow,
};

/** What the page itself puts there as it opens. */
export interface PageParts {
  openJourney(): void;
  jResize(): void;
  /** Opens the rooms around the window, and closes those that were left behind. */
  jEnsure(): void;
  jDraw(): void;
  jPause(): void;
  jShowGestureHint(): void;
  jBindInput: typeof jBindInput;
  jSyncButtons(): void;
  /** Brings what helps to play to where the child is. Answers how many came. */
  jRecoverNearbyTools(): number;
  /** Keeps where the child is. */
  jRemember(): void;
  jWriteChunk(chunk: JourneyChunk): void;
  jSound(name: string, heard?: { volume?: number; note?: number; from?: Spot }): void;
  /** Keeps the sound of one thing going, as loud as it is wanted and from where the thing is; at 0 it ebbs away. */
  jAmbient(id: string, name: 'wind' | 'rain' | 'stream', volume: number, from: Spot): void;
  /** On which side something is heard, and how near, from 0 to 1. */
  jWorldSource(from: Spot): { pan: number; near: number };
  /** Answers whether there is a garden to show. */
  wonderGardenView(): boolean;
  /** Whether there is anything to play with in sight, and not only at its very edge. */
  wonderHasNearbyPlay(): boolean;
}

export const engine: typeof rules & PageParts = Object.assign(globalThis as unknown as PageParts, rules);
