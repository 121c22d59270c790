/** The prepared pictures of activities that nothing else draws. */
import { activityScenes } from '../../generated/media/activityScenes';
import type { VisualPart } from '../scenes/visualParts';
import { choicePicture, fishPicture, groupsPicture, plantPicture, seedlingPicture } from './conceptPictures';

type Picture = readonly VisualPart[];

export interface WeeklyArtwork {
  teaching: Picture;
  /** One for each question, and in it one picture for each choice. Empty lists where there is nothing to show. */
  questions: readonly { visual: Picture; choices: readonly Picture[] }[];
}

const toExplore = 'Picture to explore';
const noChoices: readonly Picture[] = [[], [], []];
const asked = (visual: Picture) => ({ visual, choices: noChoices });
const chosen = (...choices: readonly VisualPart[]) => ({ visual: [], choices: choices.map((choice) => [choice]) });
const animal = (name: string): VisualPart => ({ type: 'image', src: `/assets/lesson-options/scene-${name}-v1.webp`, label: toExplore });
const counted = (object: string, count: number): VisualPart => ({ type: 'object-groups', object, groups: [count], label: 'Picture for this question' });

const plant = plantPicture('A young plant stands on the soil. Its roots reach down below.');
const seedling = seedlingPicture(toExplore);
const friends: VisualPart = { type: 'svg', xml: activityScenes['tiffin-time']!, width: 360, height: 190, label: 'Two friends sit side by side. One plate is empty.' };

const activities: ReadonlyMap<string, WeeklyArtwork> = new Map(
  Object.entries({
    'w1-nursery-numbers': {
      teaching: [groupsPicture('Groups containing 2 counters.', { object: 'counting-block', name: 'Wooden counting block', groups: [2] }, true)],
      questions: [asked([counted('apple', 1)]), asked([counted('star', 2)]), asked([groupsPicture(toExplore, { object: 'strawberry', name: 'strawberry', groups: [1, 2] })])],
    },
    'w1-nursery-notice': { teaching: [plant], questions: [asked([seedling]), asked([plant]), asked([seedling])] },
    'w1-nursery-pattern': { teaching: [], questions: [asked([]), asked([]), asked([])] },
    'w1-nursery-create': { teaching: [friends], questions: [asked([friends]), asked([friends]), asked([friends])] },
    'w1-nursery-english': {
      teaching: [fishPicture('A fish swims through water using its fins.', 'Swish, swish!')],
      questions: [
        chosen(animal('dog'), animal('rabbit'), animal('cat')),
        chosen(choicePicture('car'), choicePicture('chair'), choicePicture('banana')),
        chosen(choicePicture('fish'), choicePicture('bird'), choicePicture('elephant')),
      ],
    },
  }),
);

export const weeklyArtwork = (id: string) => activities.get(id);
