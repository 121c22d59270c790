import type { SceneFamily, WorkbookScene } from '../../content/workbook/scenes';
import { beforeAndAfter, pictograph } from './charts';
import type { Drawn } from './drawn';
import { matching, rowsOfThings, shapeCards } from './groups';
import { foldedSheet, fractions, placeValue, strip } from './measures';

const drawings: { [Family in SceneFamily]?: (drawn: Drawn<Family>) => string } = {
  matching,
  quantity: rowsOfThings,
  composition: rowsOfThings,
  pairing: rowsOfThings,
  'shape-sort': shapeCards,
  'place-value': placeValue,
  ruler: strip,
  pictograph,
  fractions,
  'data-and-cause': beforeAndAfter,
  fold: foldedSheet,
};

/** The pictures that are one drawing of 360 by 280; null for those that lay themselves out as the screen allows. */
export function framedArt(scene: WorkbookScene, rest: Omit<Drawn<SceneFamily>, 'scene'>) {
  const draw = drawings[scene.family] as ((drawn: Drawn<SceneFamily>) => string) | undefined;
  return draw ? draw({ scene, ...rest }) : null;
}
