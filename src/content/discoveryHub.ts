/** What the website has to explore and to play. The app shows a few of the games and opens them in the browser. */
import type { DayScene } from './mediaPath';
import type { VisualPart } from './visualPart';

/**
 * Exact, capitalised strings, so 'maths' would not compile. The type stays inside this module;
 * other code reaches it as DiscoveryHubEntry['cat'].
 */
type Category = 'Science' | 'Maths' | 'World' | 'Games' | 'Create';

/**
 * One card of the list. The entries below are all made by `entry`, which fills in what can be
 * derived from the id and the scene.
 */
export interface DiscoveryHubEntry {
  /**
   * Doubles as the end of the address wherever no address is given, so renaming an id also changes
   * where its card leads. It goes into the address as it stands, without encoding, and therefore
   * has to consist of characters that an address can carry.
   */
  id: string;
  title: string;
  /**
   * Chosen entry by entry and independent of the kind of address: 'doodle' is made with `game` but
   * belongs to 'Create', so a search for 'Games' does not find it.
   */
  cat: Category;
  desc: string;
  /**
   * Names the scene, not the entry, and several entries share one: 'numbers' serves Number Garden
   * as well as Fair Pieces. The picture's file name is formed from it.
   */
  art: DayScene;
  /** Its path on the service’s own address. */
  href: string;
  /**
   * The type allows a single value, so `entry` sets it itself and takes no argument for it.
   */
  destination: 'web';
  /**
   * A tuple of exactly one picture: reading `visual[0]` needs no check for undefined, and an empty
   * or a longer list does not compile.
   */
  visual: readonly [VisualPart];
}

/**
 * Works in two stages: the path is fixed first, and the function that comes back makes the entries
 * under it. `href` may use `path` and `id` because a default is worked out after the parameters
 * before it. For 'fractions' with the scene 'numbers' it gives '/learn-and-fun?lab=fractions' and
 * the picture '/assets/my-day-scenes/numbers.svg'. A given `href` replaces the whole address and
 * is not appended to the path.
 */
const entry = (path: string) => (id: string, cat: Category, art: DayScene, title: string, desc: string, href = `${path}${id}`): DiscoveryHubEntry => ({
  id,
  title,
  cat,
  desc,
  art,
  href,
  destination: 'web',
  visual: [{ type: 'image', src: `/assets/my-day-scenes/${art}.svg`, label: 'Lesson picture' }],
});
/**
 * The id becomes the value of the query, as in '/learn-and-fun?lab=splash'.
 */
const lab = entry('/learn-and-fun?lab=');
/**
 * Leads to '/explore?lesson=animal-homes' and the like. 'gk' is the exception: it hands over a
 * complete address of its own and opens under '/learn-and-fun'.
 */
const lesson = entry('/explore?lesson=');
/**
 * The id follows a '#', as in '/fun#memory'. A browser keeps that part to itself and does not send
 * it to the server, so the page has to read it. 'snake-quest' has a path of its own instead.
 */
const game = entry('/fun#');

/**
 * The order is the one written here; nothing sorts it. Each id occurs once, but no type enforces
 * that, so look through the list before adding one. The arguments after the id are category,
 * scene, title and description: the last two are both plain strings, and swapping them would still
 * compile.
 */
export const DISCOVERY_HUB: readonly DiscoveryHubEntry[] = [
  lab('splash', 'Science', 'splash', 'Sink or Float', 'Drop things into the water and see what stays up.'),
  lab('grow', 'Science', 'grow', 'Grow a Plant', 'Give a seed what it needs and watch it rise.'),
  lab('numbers', 'Maths', 'numbers', 'Number Garden', 'Plant, count and find the number that fits.'),
  lab('habitat', 'World', 'habitat', 'Who Lives Here?', 'Bring each animal to a place that suits it.'),
  lab('shapes', 'Maths', 'shapes', 'Shape Builder', 'Turn and join shapes until a picture appears.'),
  game('memory', 'Games', 'memory', 'Memory Match', 'Turn the cards. Find their twins.'),
  lab('circuit', 'Science', 'circuit', 'Light the Lamp', 'Close the circle and let the lamp shine.'),
  lab('fractions', 'Maths', 'numbers', 'Fair Pieces', 'Cut a roti so that everybody gets as much.'),
  lab('patterns', 'Maths', 'shapes', 'Pattern Maker', 'Begin a row and find out how it goes on.'),
  lesson('gk', 'World', 'world', 'Around the World', 'Travel from place to place and collect surprises.', '/learn-and-fun?subject=gk&expedition=1'),
  lesson('animal-homes', 'World', 'habitat', 'Animal Homes', 'Look into nests, burrows and sheds.'),
  lesson('bird-detectives', 'World', 'habitat', 'Bird Detectives', 'Tell the birds of your street by beak and feather.'),
  lesson('flower-friends', 'Science', 'grow', 'Flower Friends', 'See who visits a flower, and why.'),
  lesson('leaf-lookout', 'World', 'grow', 'Leaf Lookout', 'Find leaves that are round, long, smooth or toothed.'),
  lesson('market-basket', 'World', 'numbers', 'Market Basket', 'Fill a basket at the sabzi market and count the coins.'),
  lesson('tiny-neighbours', 'Maths', 'habitat', 'Tiny Neighbours', 'Count legs, wings and spots of small creatures.'),
  lesson('weather-window', 'Science', 'weather', 'Weather Window', 'Look out every day and keep a weather diary.'),
  lesson('sky-wonders', 'Science', 'day-night', 'Sky Wonders', 'Follow the sun, and see the moon change.'),
  lesson('helping-hands', 'World', 'home', 'Helping Hands', 'Meet the people who keep our street going.'),
  lesson('family-circle', 'World', 'home', 'Family Circle', 'Draw your family, large or small, near or far.'),
  lesson('celebration-stories', 'Create', 'creative', 'Celebration Stories', 'Tell how your home celebrates, and hear how others do.'),
  lesson('india-discoveries', 'World', 'world', 'India Discoveries', 'From snowy passes to palm beaches: what grows where?'),
  lesson('kind-words', 'Create', 'creative', 'Kind Words', 'Make a card that will make somebody smile.'),
  lesson('little-investigation', 'Science', 'circuit', 'Little Investigation', 'Guess first, then try it and see.'),
  lesson('ways-to-travel', 'World', 'world', 'Ways to Travel', 'Auto, boat, train or feet: how do we get there?'),
  lesson('home-object-hunt', 'World', 'world', 'Home Object Hunt', 'Find something soft, something round and something old.'),
  lesson('school-bag', 'World', 'classes', 'School Bag', 'Pack for tomorrow without forgetting the tiffin.'),
  lesson('dress-for-day', 'World', 'weather', 'Dress for the Day', 'Look at the sky, then choose what to wear.'),
  lesson('mealtime-stories', 'Create', 'creative', 'Mealtime Stories', 'Every dish on the plate has a story to tell.'),
  lesson('body-moves', 'Science', 'senses', 'Body Moves', 'Bend, stretch and find out where you can fold.'),
  lesson('sense-detectives', 'Science', 'senses', 'Sense Detectives', 'Close your eyes. What do you smell, hear and feel?'),
  lesson('feelings-friends', 'Create', 'creative', 'Feelings Friends', 'Draw a face for each feeling of your day.'),
  lesson('clean-hands', 'World', 'water-day', 'Clean Hands', 'Rub, rinse and sing until all the soap is gone.'),
  lesson('colour-hunt', 'Create', 'creative', 'Colour Hunt', 'Pick a colour and find it five times at home.'),
  lesson('shape-search', 'Maths', 'numbers', 'Shape Search', 'Spot circles and squares between floor and roof.'),
  lesson('subtraction', 'Maths', 'numbers', 'Taking Away', 'Some mangoes are eaten. How many are left?'),
  lesson('division', 'Maths', 'numbers', 'Sharing Out', 'One for you, one for me, until the tray is empty.'),
  game('rainbow-rally', 'Games', 'push-pull', 'Rainbow Rally', 'Steer along the colours to the finish.'),
  game('cloud-hop', 'Games', 'weather', 'Cloud Hop', 'Hop from cloud to cloud without getting wet.'),
  game('snake-quest', 'Games', 'numbers', 'Snake Quest 100', 'Roll, climb and make your way to 100.', '/fun/snake-quest'),
  game('animals', 'Games', 'habitat', 'Animal Parade', 'Hear a voice and find out who comes next.'),
  game('bubbles', 'Games', 'splash', 'Bubble Garden', 'Play in a garden of floating colour.'),
  game('doodle', 'Create', 'creative', 'Doodle Pad', 'An empty page and all the colours you like.'),
  game('stars', 'Games', 'day-night', 'Star Catch', 'Catch a little constellation.'),
];
