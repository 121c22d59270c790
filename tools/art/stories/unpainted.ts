import { inks } from '../../../src/pictures/palette';
import { dot, path } from '../../../src/pictures/shapes';
import type { StoryArt } from './storyArt';

const morning = (hill: string) => path('M0 -90H1200V990H0Z', inks.sky[0]) + dot(930, 190, 80, inks.honey[1]) + path('M0 520Q340 380 680 480T1200 430V990H0Z', hill);

/** A quiet morning, for a story whose pictures are still being drawn. */
export const unpainted = (scenes: number): StoryArt => ({ scenes: Array.from({ length: scenes }, (_, i) => morning(inks.leaf[i % 2 ? 1 : 2])), cover: morning(inks.leaf[1]) });
