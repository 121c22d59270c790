/**
 * The pictures of nine activities of the third week. The service knows them by heart and compares them member by member,
 * so they stand as they are: their rows name no pictures and no steps of their own.
 */
import { applesGivenAway, pushComparison } from '../../pictures/illustrations';
import type { ActivityScenes, LearningScene, QuestionScenes } from '../learningScene';
import { grouped, panels } from './scenes';

/** A question without a picture, for itself and for its answers. */
const untold: QuestionScenes = { scene: null, choices: [] };
/**
 * For a question that has a picture itself while its answers stay plain text; the empty list says
 * that no choice is drawn.
 */
const shown = (scene: LearningScene): QuestionScenes => ({ scene, choices: [] });

/**
 * Describes apples of which some are taken away. `givenAway(7, 2, …)` gives `initial` 7, `removed`
 * 2, `remaining` 5 and `distinctUnits` 7, as the apples given away still count as units. `removed`
 * must not be larger than `initial`, or `remaining` turns negative. The label says the numbers in
 * words and is written by hand, so it has to change together with them.
 */
const givenAway = (initial: number, removed: number, label: string): QuestionScenes =>
  shown({
    kind: 'illustration',
    // A getter, so the drawing is made when it is read and not when the module loads. It isn't
    // kept: reading it again draws it again. Being enumerable, it still appears as a plain string
    // when the scene is copied by spread or turned into JSON.
    get xml() {
      return applesGivenAway(initial, removed);
    },
    label,
    initial,
    removed,
    remaining: initial - removed,
    object: 'apple',
    distinctUnits: initial,
  });

/**
 * Writes a number as a row of names with spaces between them, tens before ones: `bundles(2, 5)` is
 * two "shell-bundle" and then five "shell", which stands beside the label "25". Joining one merged
 * array leaves no stray space when either part is 0. Both parts must be whole numbers from 0 up,
 * since `Array` throws a RangeError for other lengths.
 */
const bundles = (tens: number, ones: number) => [...Array<string>(tens).fill('shell-bundle'), ...Array<string>(ones).fill('shell')].join(' ');

/**
 * One object serves both the UKG and the Class 1 notice activity of the third week, so an edit
 * here changes both. The questions go from the things to the pushes to the result: the first draws
 * its three answers, the second shows both things being pushed, and the third shows how far they
 * went. They are matched to the written questions by position, so their order must follow the
 * rows.
 */
const push: ActivityScenes = {
  teaching: panels(['ball', 'A ball'], ['block', 'A block']),
  questions: [
    { scene: null, choices: [grouped([1, 'ball']), grouped([1, 'block']), grouped([1, 'book-single'])] },
    shown(panels(['hands ball', 'Push the ball.'], ['hands block', 'Push the block.'])),
    shown({
      kind: 'illustration',
      // Read on demand like the apples above, so loading the map draws nothing.
      get xml() {
        return pushComparison();
      },
      label: 'A ball and a block start at the same line. The ball went farther.',
      sameStart: true,
    }),
  ],
  away: [
    { scene: panels(['ball block', 'Side by side']), caption: 'Put a ball and a block side by side.' },
    { scene: panels(['hands ball', 'One little push']), caption: 'Give each the same little push.' },
    { scene: panels(['ball block', 'Look again']), caption: 'See where each one stopped.' },
  ],
};

/**
 * Keys are the ids that curriculum.ts builds from week, class and slot. A mistyped key raises no
 * error: the lookup finds nothing, and the activity falls back to its own picture and steps. Each
 * entry has three questions in the order of the written ones, and drawn answers follow the order
 * of the choices. In "w3-ukg-numbers" the first question has no picture, the second shows 7 apples
 * less 2, and the third draws its answers as groups of 3, 2, and 2 with 2. The captions under
 * `away` become the steps that the child sees.
 */
export const fixedScenes: ReadonlyMap<string, ActivityScenes> = new Map(
  Object.entries<ActivityScenes>({
    'w3-nursery-numbers': {
      teaching: panels(['rabbit apple apple', 'Two apples for Rabbit']),
      questions: [
        { scene: panels(['rabbit', 'Rabbit is hungry.']), choices: [grouped([1, 'apple']), grouped([2, 'apple']), grouped([3, 'apple'])] },
        shown(grouped([1, 'apple'], [1, 'apple'])),
        givenAway(3, 1, 'Three apples were in the basket. One was given away.'),
      ],
      away: [
        { scene: grouped([1, 'block']), caption: 'Put one block down.' },
        { scene: grouped([2, 'block']), caption: 'Put one more beside it.' },
        { scene: grouped([3, 'block']), caption: 'One more! Touch and count.' },
      ],
    },
    'w3-lkg-numbers': {
      teaching: panels(['basket apple rabbit', 'Rabbit’s apple basket']),
      questions: [shown(grouped([5, 'apple'])), givenAway(5, 1, 'Five apples were in the basket. One was given away.'), shown(grouped([3, 'berry'], [1, 'berry']))],
      away: [
        { scene: grouped([5, 'block']), caption: 'Count five blocks.' },
        { scene: grouped([4, 'block']), caption: 'Give one to somebody. Count again.' },
        { scene: grouped([5, 'block']), caption: 'Get it back. How many now?' },
      ],
    },
    'w3-ukg-numbers': {
      teaching: panels(['bird bird tree', 'Birds at the tree']),
      questions: [untold, givenAway(7, 2, 'Seven apples were in the basket. Two were given away.'), { scene: null, choices: [grouped([3, 'apple']), grouped([2, 'apple']), grouped([2, 'apple'], [2, 'apple'])] }],
      away: [
        { scene: grouped([5, 'block']), caption: 'Make a group of five blocks.' },
        { scene: grouped([5, 'block'], [2, 'block']), caption: 'Put two more beside them.' },
        { scene: grouped([7, 'block']), caption: 'Push them together. Count them all.' },
      ],
    },
    'w3-class-1-numbers': {
      teaching: panels(['bird tree bird', 'Birds come to the tree.'], ['seed soil', 'Seeds go into the soil.']),
      questions: [
        untold,
        shown({ kind: 'plant', initial: 10, planted: 3 }),
        { scene: null, choices: [grouped([8, 'apple'], [2, 'apple']), grouped([6, 'apple'], [3, 'apple']), grouped([7, 'apple'], [1, 'apple'])] },
      ],
      away: [
        { scene: grouped([8, 'block']), caption: 'Count eight blocks.' },
        { scene: grouped([10, 'block']), caption: 'Add two. How many now?' },
        { scene: grouped([8, 'block']), caption: 'Take the two away again.' },
      ],
    },
    'w3-class-2-numbers': {
      teaching: panels(['shell-bundle shell', 'A bundle of ten, and one more'], ['rabbit apple bird', 'Apples to share']),
      questions: [
        shown(panels([bundles(4, 3), '43'], [bundles(2, 5), '25'])),
        shown(panels([bundles(7, 6), '76'], [bundles(2, 4), '24'])),
        shown(panels(['rabbit', 'Rabbit'], [Array<string>(10).fill('apple').join(' '), 'Ten apples'], ['bird', 'Bird'])),
      ],
      away: [
        { scene: grouped([10, 'block']), caption: 'Count ten small things.' },
        { scene: panels(['rabbit block bird', 'One for you, one for me']), caption: 'Share them with somebody, one by one.' },
        { scene: grouped([5, 'block'], [5, 'block']), caption: 'Count both shares. Are they the same?' },
      ],
    },
    'w3-nursery-notice': {
      teaching: panels(['rabbit bird', 'Rabbit and Bird']),
      questions: [
        { scene: panels(['rabbit', 'Rabbit is thirsty.']), choices: [panels(['water', 'Water']), grouped([1, 'crayon']), grouped([1, 'stone'])] },
        { scene: panels(['bird egg egg', 'Bird has two eggs.']), choices: [grouped([1, 'shoe']), grouped([1, 'nest']), grouped([1, 'paint'])] },
        shown(panels(['rabbit sleep', 'Rabbit is tired.'])),
      ],
      away: [
        { scene: panels(['rabbit', 'Hop like Rabbit.']), caption: 'Hop like Rabbit. Are you thirsty now?' },
        { scene: panels(['water nest', 'A drink and a nest']), caption: 'Drink some water. Then rest in a nest of pillows.' },
      ],
    },
    'w3-lkg-notice': {
      teaching: panels(['cloth', 'A soft cloth'], ['block', 'A hard block']),
      questions: [
        { scene: panels(['toy', 'A soft toy']), choices: [grouped([1, 'cloth']), grouped([1, 'block']), grouped([1, 'spoon'])] },
        { scene: panels(['block block block', 'A tower of blocks']), choices: [grouped([1, 'cloth']), grouped([1, 'block']), grouped([1, 'sponge'])] },
        shown(panels(['hands cloth', 'Hands feel the cloth.'])),
      ],
      away: [
        { scene: panels(['cloth', 'Soft']), caption: 'Find something soft. Press it.' },
        { scene: panels(['block', 'Hard']), caption: 'Find something hard. Press it, too.' },
      ],
    },
    'w3-ukg-notice': push,
    'w3-class-1-notice': push,
  }),
);
