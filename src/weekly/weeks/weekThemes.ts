import type { LearningScene } from '../../content/learningScene';
import { learningScenes } from '../../content/weekly/learningScenes';
import { learningObjectSvg } from '../../pictures/learningObjects';

interface WeekTheme {
  color: string;
  /** What stands on the week’s picture where its first activity brings nothing to draw. */
  objects: readonly string[];
  title?: string;
}

export const CLASS_WEEK_THEMES: readonly WeekTheme[] = [
  { color: '#EDF5E8', objects: ['apple', 'flower'] },
  { color: '#FFF0D9', objects: ['leaf', 'sun'] },
  { color: '#E8F0FA', objects: ['rabbit', 'apple'] },
  { color: '#F8E9D9', objects: ['basket', 'mango'], title: 'Little Market' },
  { color: '#EAF3F8', objects: ['mat', 'spoon'], title: 'Little Picnic' },
  { color: '#E7F1D5', objects: ['seed', 'flower'], title: 'Little Garden' },
];

/** Colours and things come round again after six weeks; titles don't. */
export const weekTheme = (number: number) => CLASS_WEEK_THEMES[(number - 1) % CLASS_WEEK_THEMES.length]!;
export const weekTitle = (number: number) => CLASS_WEEK_THEMES[number - 1]?.title;

function sceneObjects(scene: LearningScene | undefined): readonly string[] {
  if (!scene) return [];
  if ('panels' in scene) return scene.panels.flatMap(({ objects }) => objects);
  if ('groups' in scene) return scene.groups.map(({ object }) => object);
  return 'sequence' in scene ? scene.sequence : [];
}

/** The one or two things that stand for a week. */
export function weekObjects(number: number, activityId?: string) {
  const told = sceneObjects(activityId ? learningScenes(activityId)?.teaching : undefined);
  const drawn = [...new Set(told)].filter((object) => learningObjectSvg(object) !== null);
  return drawn.length > 0 ? drawn.slice(0, 2) : weekTheme(number).objects;
}
