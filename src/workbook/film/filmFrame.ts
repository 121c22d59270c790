/*
 * Turns a scene and a time in milliseconds into one picture. The scene's family picks the film
 * function, and the function gets a moment in which the time is already worked out as a third, two
 * progress values and a language. Nothing is kept between calls, so the same arguments can be
 * drawn in any order, as stills or while playing.
 */
import type { SceneFamily, WorkbookScene } from '../../content/workbook/scenes';
import { sayIn } from '../drawing/words';
import { chartFilm, countsFilm } from './charts';
import { bridgeFilm, closedFilm, groupsFilm, packsFilm } from './checks';
import { actionsFilm, compositionFilm, matchingFilm, pairingFilm, quantityFilm } from './groups';
import { fractionFilm, rulerFilm, tensFilm } from './measures';
import { demoPhase, demoProgress } from './models';
import type { Frame, Moment } from './moment';
import { featuresFilm, foldFilm, orderFilm, shapeFilm } from './orders';
import { plantFilm } from './plants';

/** Stories and notices are told with cards of text instead. */
const films: { [Family in Exclude<SceneFamily, 'story-evidence' | 'source-check'>]: (moment: Moment<Family>) => Frame } = {
  plant: plantFilm,
  matching: matchingFilm,
  quantity: quantityFilm,
  actions: actionsFilm,
  pairing: pairingFilm,
  'shape-sort': shapeFilm,
  'event-order': orderFilm,
  features: featuresFilm,
  composition: compositionFilm,
  fold: foldFilm,
  'place-value': tensFilm,
  'instruction-order': orderFilm,
  'visible-hidden': closedFilm,
  ruler: rulerFilm,
  pictograph: chartFilm,
  fractions: fractionFilm,
  'fair-comparison': bridgeFilm,
  'whole-packs': packsFilm,
  'data-and-cause': countsFilm,
  'check-ai-claim': groupsFilm,
};

/** What a step's film shows at one moment, in a square of 360. */
export function filmFrame(scene: WorkbookScene, elapsed: number, language: string): Frame {
  // The wider type admits families without an entry, so the lookup can give `undefined` and the
  // check below is needed.
  const film = (films as Partial<Record<string, (moment: Moment<SceneFamily>) => Frame>>)[scene.family];
  if (!film) throw new Error(`workbook_demonstration_missing:${scene.family}`);
  // `action` spans the same 8000 ms from 1500 as `turnOf`, so a thing is counted just as its turn
  // comes: the second of four at 3500, where `action` is 0.25.
  return film({
    scene,
    elapsed,
    phase: demoPhase(elapsed),
    action: demoProgress(elapsed, 1500, 9500),
    reveal: demoProgress(elapsed, 4000, 10_000),
    ending: scene.stepId.slice(-3),
    say: sayIn(language),
  });
}
