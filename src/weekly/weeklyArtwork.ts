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
/** A moment of a story. Its drawing is read only when it is shown. */
const story = (name: string, label: string): VisualPart => ({
  type: 'svg',
  get xml() {
    return activityScenes[name]!;
  },
  width: 360,
  height: 190,
  label,
});
const friends = story('tiffin-time', 'Two friends sit side by side. One plate is empty.');
/** The questions tell the rest in words. */
const told = (name: string, label: string): WeeklyArtwork => ({ teaching: [story(name, label)], questions: [asked([]), asked([]), asked([])] });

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
    'w1-nursery-hindi': told('up-with-the-finger', 'एक चिड़िया उड़ती है। तीन बच्चे उँगली ऊपर उठाते हैं।'),
    'w1-lkg-create': told('in-the-tree', 'A kite is stuck in a tree. A boy looks up at it, and a girl comes to him.'),
    'w1-lkg-english': told('cat-hat-mat', 'A cat with a hat sits on a mat.'),
    'w1-lkg-hindi': told('same-start', 'कमल, कलम और कबूतर। हर एक के ऊपर क लिखा है।'),
    'w1-ukg-create': told('both-want', 'Two children hold the same kite.'),
    'w1-ukg-english': told('three-sounds', 'The letters c, a and t stand before a cat.'),
    'w1-ukg-hindi': told('two-letters', 'घ और र के आगे एक घर है।'),
    'w1-class-1-create': told('thirsty-bird', 'A bird sits on a wall in the hot sun. A girl brings a bowl of water.'),
    'w1-class-1-english': told('mat-and-bat', 'A mat and a bat.'),
    'w1-class-1-hindi': told('rhymes', 'नानी, पानी का गिलास और एक रानी।'),
    'w1-class-2-create': told('waits', 'A boy flies a red kite. A girl stands at the wall and waits.'),
    'w1-class-2-english': told('note', 'A short letter lies on a table.'),
    'w1-class-2-hindi': told('neem', 'आँगन में नीम का पेड़ है। नानी और एक बच्चा उसके पास खड़े हैं।'),
    'w2-nursery-notice': told('with-the-plant', 'A girl looks at a little plant and feels its leaf.'),
    'w2-nursery-create': told('up-it-goes', 'The wind blows, and a girl’s kite flies up.'),
    'w2-lkg-notice': told('plant-at-the-pond', 'A boy smells a little plant beside a pond.'),
    'w2-lkg-create': told('at-the-pond', 'A girl flies her kite beside a pond.'),
    'w2-ukg-notice': told('eyes-shut', 'A girl sits at a plant with her eyes closed.'),
    'w2-ukg-create': told('after-the-kite', 'A boy runs after his kite. A puppy stands in the grass.'),
    'w2-class-1-create': told('dark-dog', 'A puppy barks at a dark dog on the wall.'),
    'w2-class-1-english': told('golu', 'A puppy runs after a red ball.'),
    'w2-class-1-hindi': told('copies-me', 'मीना धूप में खड़ी है। ज़मीन पर उसकी परछाई है।'),
    'w2-class-2-create': told('giant', 'A little mouse stands in front of a lamp. Its shadow on the wall is huge, and a cat looks at it.'),
    'w2-class-2-english': told('waters', 'A girl waters a plant in her classroom.'),
    'w2-class-2-hindi': told('feels-the-soil', 'मुनिया गमले की मिट्टी छूकर देखती है।'),
  }),
);

export const weeklyArtwork = (id: string) => activities.get(id);
