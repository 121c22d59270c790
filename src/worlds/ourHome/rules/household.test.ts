/*
 * Plays short scenes in a pretend house and compares what has become of its items, state and
 * sounds with what the rules promise. Each scene is one row in a list for its part of the
 * household, and the loop at the end runs them all in the same way. A scene first acts through
 * helpers such as give, tap, letGo and wait, then its outcome reads the house. Waiting is counted
 * in milliseconds of the house's clock, so the numbers here are tied to the durations in the
 * rules.
 */
import { expect, test } from 'vitest';
import { openHouse, type House } from '../pretendHome';
import { switchOn } from './heldTools';

/**
 * The outcome gets the house as well, because some cases must go on acting between two readings:
 * the smoothie is read, then 1900 passes, then it is read again. Array entries are evaluated from
 * left to right, which keeps such readings in order.
 */
type Case = readonly [what: string, play: (house: House) => void, outcome: (house: House) => unknown, expected: unknown];

/**
 * Builds an outcome that copies just the named fields, so a case fails on these and not on
 * unrelated changes. toEqual treats a field that is undefined like one that is absent, so an
 * expected undefined also matches an item that never had the field.
 */
const stateOf =
  (id: string, ...keys: string[]) =>
  ({ item }: House) =>
    Object.fromEntries(keys.map((key) => [key, (item(id) as unknown as Record<string, unknown>)[key]]));

/**
 * Times add up from the moment the heat is on: cooked at 2900, burnt at 2900 + 7600 = 10500. The
 * pan taken off after 2000 waits another 9000, far beyond 2900, and its tomato must still be
 * whole. The same sum guards the oven, which stops when the egg is put in after 2000. Where a
 * vessel is full, the surplus food must end up elsewhere: the fourth in the pan, the second in the
 * jar.
 */
const cooking: Case[] = [
  ['food on the board is sliced', ({ give }) => give('tomato', 'board'), stateOf('tomato', 'prep', 'in'), { prep: 'sliced', in: 'board' }],
  ['the tomato that lies on the board from the start, too', ({ tap }) => tap('board'), stateOf('tomato', 'prep'), { prep: 'sliced' }],
  [
    'a pan on the lit hob cooks its food after 2.9 seconds',
    ({ give, tap, wait }) => (give('tomato', 'pan'), tap('hob'), wait(2900)),
    stateOf('tomato', 'prep'),
    { prep: 'cooked' },
  ],
  [
    'and burns it 7.6 seconds later',
    ({ give, tap, wait }) => (give('tomato', 'pan'), tap('hob'), wait(2900 + 7600)),
    stateOf('tomato', 'prep'),
    { prep: 'burnt' },
  ],
  [
    'off the hob a pan cools down',
    ({ give, letGo, tap, wait }) => (give('tomato', 'pan'), tap('hob'), wait(2000), letGo('pan', 1300, 450), wait(9000)),
    stateOf('tomato', 'prep', 'in'),
    { prep: 'whole', in: 'pan' },
  ],
  [
    'the oven bakes, switches itself off and never burns',
    ({ give, tap, wait }) => (give('fish', 'oven'), tap('oven'), wait(20_000)),
    ({ item, state, heard }) => [item('fish').prep, state.ovenRun, heard.at(-1)],
    ['cooked', false, 'switch'],
  ],
  [
    'it stops while more is put in',
    ({ give, tap, wait }) => (give('fish', 'oven'), tap('oven'), wait(2000), give('egg', 'oven'), wait(9000)),
    ({ item, state }) => [item('fish').prep, state.ovenOpen, state.ovenRun],
    ['whole', true, false],
  ],
  [
    'honey alone does not keep it running',
    ({ give, tap }) => (give('honeypot', 'hive'), give('honeypot', 'plate-c'), give('honey-drop', 'oven'), tap('oven')),
    ({ state }) => state.ovenRun,
    false,
  ],
  [
    'a pan holds three foods',
    ({ give }) => ['apple', 'egg', 'carrot', 'bread'].forEach((food) => give(food, 'pan')),
    ({ item }) => ['apple', 'egg', 'carrot', 'bread'].map((food) => item(food).in === 'pan'),
    [true, true, true, false],
  ],
  ['a jar holds one thing', ({ give }) => (give('apple', 'jar'), give('egg', 'jar')), ({ item }) => [item('apple').in, item('egg').in], ['jar', undefined]],
  [
    'blended fruit is a smoothie until it has been drunk',
    ({ give, wait }) => (give('berries', 'blender'), wait(5600), give('berries', 'asha')),
    ({ item, wait }) => [item('berries').kind, (wait(1900), item('berries').kind), item('berries').in],
    ['smoothie', 'berries', 'pantry'],
  ],
];

/**
 * Several cases depend on the order of their steps. Pippa gets the burnt roast before Asha does,
 * so her missing reaction and Asha's bad taste come from the same food. The spoon is given to the
 * oats, not to the bowl, which tests that offerToItem passes it on to the bowl they lie in. Of two
 * pots held to the hive, the second stays empty because the first has used up the honey.
 */
const eating: Case[] = [
  ['raw fish is refused', ({ give }) => give('fish', 'asha'), stateOf('asha', 'pose'), { pose: 'stand' }],
  [
    'what is burnt tastes bad, to people only',
    ({ item, give, wait }) => ((item('roast').prep = 'burnt'), give('roast', 'pippa'), give('roast', 'asha'), wait(420)),
    ({ item, heard }) => [item('pippa').happy, item('asha').taste, heard.at(-1)],
    [undefined, 'bad', 'yuck'],
  ],
  [
    'who is woken by a bite sleeps on, covered',
    ({ give, wait }) => (give('leo', 'bed'), give('apple', 'leo'), wait(1280)),
    stateOf('leo', 'pose', 'covered', 'taste'),
    { pose: 'sleep', covered: true, taste: '' },
  ],
  [
    'a plate is served, and stays dirty before who sits at the table',
    ({ give }) => (give('bread', 'plate-c'), give('plate-c', 'nell')),
    ({ item }) => [item('nell').pose, item('plate-c').x - item('nell').x, item('plate-c').dirty, item('bread').in],
    ['eat', 0, true, 'eaten'],
  ],
  [
    'oats with milk come by the spoon',
    ({ give, tap }) => (tap('prepCab'), give('oats', 'breakfast-bowl'), give('milk', 'breakfast-bowl'), give('spoon', 'oats'), give('spoon', 'asha')),
    ({ item }) => [item('oats').in, item('breakfast-bowl').milk, item('spoon').dirty],
    ['eaten', false, true],
  ],
  [
    'honey comes from the hive, once in a while',
    ({ give }) => (give('honeypot', 'hive'), give('pot', 'hive')),
    ({ item, state }) => [item('honeypot').full, item('pot').full, state.honeyReady],
    [true, undefined, false],
  ],
  ['the mouse comes out for cheese', ({ give }) => (give('pip', 'mousehole'), give('cheese', 'mousehole')), stateOf('pip', 'in', 'happy'), { in: undefined, happy: true }],
];

/**
 * A whole wash takes 5700. Paused after 2000 it has 3700 left, and the 9000 spent paused must not
 * count: 3650 after going on it still runs, and 50 later it is over. The shirt is dirty from the
 * start, which the case without detergent relies on.
 */
const washing: Case[] = [
  [
    'without detergent clothes come out wet, crumpled and still dirty',
    ({ give, tap, wait }) => (give('shirt', 'washer'), tap('washbutton'), wait(5700)),
    stateOf('shirt', 'dirty', 'wet', 'wrinkled'),
    { dirty: true, wet: true, wrinkled: true },
  ],
  [
    'with detergent they are clean',
    ({ give, tap, wait }) => (give('soap-flakes', 'detergenttray'), give('shirt', 'washer'), tap('washbutton'), wait(5700)),
    ({ item, state }) => [item('shirt').dirty, state.dose, item('soap-flakes').in],
    [false, false, 'flakeTin'],
  ],
  [
    'a paused wash needs only the time that was left',
    ({ give, tap, wait }) => (give('shirt', 'washer'), tap('washbutton'), wait(2000), tap('washbutton'), wait(9000), tap('washbutton'), wait(3650)),
    ({ state, wait }) => [state.washRun, (wait(50), state.washRun)],
    [true, false],
  ],
  [
    'clothes dry on the line, not on the floor',
    ({ item, give, letGo, wait }) => {
      // Both are made wet by hand, so that no wash is needed before the drying can be tested.
      item('shirt').wet = item('sock').wet = true;
      give('shirt', 'line');
      // Each piece gets its own timer of 3000 when it is hung up.
      give('sock', 'line');
      wait(1000);
      // The sock leaves the line with 2000 of its 3000 still to go.
      letGo('sock', 3100, -60);
      // Now 4000 have passed since both were hung up, so both timers have run out. The sock must
      // still be wet, since drying asks where it is at that moment.
      wait(3000);
    },
    ({ item }) => [item('shirt').wet, item('sock').wet],
    [false, true],
  ],
  [
    'suds first, then water, then the cloth: a plate is clean and dry',
    ({ item, give, tap }) => ((item('plate-c').dirty = true), tap('cleaningCab'), give('dish-soap', 'sponge'), give('sponge', 'plate-c'), give('plate-c', 'sink'), give('tea-towel', 'plate-c')),
    stateOf('plate-c', 'dirty', 'sudsy', 'wet'),
    { dirty: false, sudsy: false, wet: false },
  ],
];

/**
 * The shirt has to be made clean before Tara can wear it into the shower, as dirty clothes are
 * refused. In the bath Dev finds no room, and Asha later gets the place Tara has left, 2110 - 2015
 * = 95 away from Leo. The dryer is set down within reach of Tara's head and waits exactly the 780
 * it needs; drying stays true because it is still on. The book's 25 and -46 are the offsets lapOf
 * uses for someone awake.
 */
const people: Case[] = [
  [
    'the shower bathes whoever is put under it, and their clothes go to the wash',
    ({ item, give }) => ((item('shirt').dirty = false), give('shirt', 'tara'), give('tara', 'shower')),
    ({ item, state }) => [state.shower, item('tara').hair, item('tara').outfit, item('shirt').in, item('shirt').dirty],
    [true, 'wet', undefined, 'hamper', true],
  ],
  [
    'two fit into the bath, side by side, whoever has left it',
    ({ give, letGo }) => (give('tara', 'bath'), give('leo', 'bath'), give('dev', 'bath'), letGo('tara', 2400, -60), give('asha', 'bath')),
    ({ item }) => [item('dev').in, item('leo').x, item('asha').x],
    [undefined, 2110, 2015],
  ],
  [
    'two fit into the bed, and the alarm gets both of them up',
    ({ give, tap }) => (give('tara', 'bed'), give('leo', 'bed'), give('dev', 'bed'), tap('clock')),
    ({ item }) => ['tara', 'leo', 'dev'].map((id) => [item(id).pose, item(id).in]),
    [['stand', undefined], ['stand', undefined], ['stand', undefined]],
  ],
  ['furniture that has nothing to do still feels a finger', ({ tap }) => (tap('seat0'), tap('blender')), ({ heard }) => heard, ['jolt seat0', 'jolt blender']],
  ['dirty clothes are not worn', ({ give }) => give('shirt', 'tara'), stateOf('tara', 'outfit'), { outfit: undefined }],
  [
    'hair is dried where the nozzle points',
    ({ item, home, give, wait }) => (give('tara', 'tap'), Object.assign(item('dryer'), { x: item('tara').x - 40, y: item('tara').y - 60 }), switchOn(home, item('dryer')), wait(780)),
    stateOf('tara', 'hair', 'drying'),
    { hair: 'styled', drying: true },
  ],
  [
    'the book stays in the arms of who reads it',
    ({ give, letGo }) => (give('book', 'dev'), letGo('dev', 1500, -60)),
    ({ item }) => [item('book').x - item('dev').x, item('book').y - item('dev').y],
    [25, -46],
  ],
];

/**
 * Growth needs waiting as well as the right tool, so each case lets the clock run before it looks
 * at the plant. The picked tomato must be in hand and in no container, with the vine back at stage
 * 0.
 */
const garden: Case[] = [
  [
    'a watered vine shoots up, ripens, and gives a tomato into the hand',
    ({ give, tap, wait }) => (give('can', 'vine'), wait(1350), tap('vine')),
    ({ home, item, state }) => [home.selected?.id, item('harvest-tomato').in, state.vine, item('can').full],
    ['harvest-tomato', undefined, 0, false],
  ],
  [
    'flowers want to be dug, sown and watered, and return from their vase',
    ({ give, tap, tapFloor, wait }) => {
      // Seeds come first on purpose, while the bed is not yet dug; the loop then goes through the
      // steps in their proper order.
      give('seeds', 'flowerbed');
      for (const tool of ['trowel', 'seeds', 'can']) give(tool, 'flowerbed');
      tap('flowerbed');
      // A tap that meets neither item nor station puts down what is in hand, so the next steps
      // start with empty hands.
      tapFloor(100, 450);
      give('flowers', 'flowershelf');
      // Tapping the flowers in their vase sends them back, and the bed needs the wait to grow
      // again.
      tap('flowers');
      wait(2400);
    },
    ({ item, state }) => [item('flowers').in, state.flowerStage],
    ['ground', 2],
  ],
];

/**
 * The sounds are compared as a whole list, so the greeting must come before the rustle and nothing
 * else may be heard. Pippa sits on seat3 at first and stays there when the ball is elsewhere; only
 * after she is let go at 3000 does she run to 3139, with the ball 29 to her left.
 */
const pets: Case[] = [
  ['pigeons on the roof stir when they are touched', ({ tapFloor }) => tapFloor(1400, -630), ({ heard }) => heard, ['greet pigeon', 'cloth']],
  ['a ball in another room only bounces', ({ tap, wait }) => (tap('ball'), wait(700)), stateOf('pippa', 'in'), { in: 'seat3' }],
  [
    'the dog fetches the ball in its own room',
    ({ letGo, tap, wait }) => (letGo('pippa', 3000, 430), tap('ball'), wait(680)),
    ({ item }) => [item('pippa').x, item('ball').x - item('pippa').x, item('pippa').happy],
    [3139, -29, true],
  ],
];

test.each([...cooking, ...eating, ...washing, ...people, ...garden, ...pets])('%s', (_what, play, outcome, expected) => {
  // Every case gets a house of its own, since playing changes items and state in place and would
  // otherwise leak into the next one.
  const house = openHouse();
  play(house);
  expect(outcome(house)).toEqual(expected);
});
