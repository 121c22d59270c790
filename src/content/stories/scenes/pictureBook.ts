import type { AuthoredScene } from './scenePlan';

/** Stories that only show their pictures share the way they close. */
export const lookAgain = {
  english: 'Which part made you smile? Tell it to someone at home.',
  hindi: 'किस बात पर सबसे ज़्यादा हँसी आई? घर में किसी को सुनाओ।',
} as const;

export const pictureScenes = (key: string, scenes: readonly Pick<AuthoredScene, 'range' | 'title' | 'alt'>[]): AuthoredScene[] =>
  scenes.map((scene, index) => ({ ...scene, image: `/assets/tavro-reader/assets/curated-stories/${key}-${index}.svg`, mood: 'gentle' }));
