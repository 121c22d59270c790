/*
 * Answers a tap on furniture or a place. Stores go to turnDoor, which speaks for itself; any other
 * station runs its entry in taps, if it has one, and then has its label spoken. The entries share
 * one shape, a function of home, so helpers such as turn and climb build them from a key or a room
 * number.
 */
import { itemNamed, type Home } from '../home';
import { stationAt, type StationKey } from '../stations';
import { isStore } from '../stores';
import { flush, tapToilet, turnDrain, turnWater } from './bathing';
import { ringAlarm, turnQuilt } from './bedtime';
import { blend } from './blending';
import { chopAgain } from './chopping';
import { turnHob, turnOven } from './cooking';
import { harvest, pickFlowers, ringChimes, stirBees, tapBarrel, turnSprinkler } from './gardening';
import { pressWash, turnDetergentDrawer, turnWasherDoor } from './laundry';
import { callMouse } from './pets';
import { changeChannel, stackBlocks, turn } from './playing';
import { turnDoor } from './storing';

/**
 * Called once while the table is built; the function it returns does the visit at each tap. The
 * stairs up stand in room 3 and lead to 5, those down stand in room 5 and lead to 3.
 */
const climb = (room: number) => (home: Home) => {
  home.visit(room);
  home.sound('steps', 0.45);
};

function callBird(home: Home) {
  home.state.fedBird = true;
  home.sound('birds', 0.68);
}

/**
 * The last entry spreads in light1 to light7, each flipping the state of the same name. Those keys
 * are built as plain strings, so the type checker does not compare them with the station names.
 */
const taps: Partial<Record<StationKey, (home: Home) => void>> = {
  waterbarrel: tapBarrel,
  patch: (home) => harvest(home, 'patch'),
  vine: (home) => harvest(home, 'vine'),
  birdfeeder: callBird,
  chimes: ringChimes,
  hive: stirBees,
  flowerbed: pickFlowers,
  sprinkler: turnSprinkler,

  sink: turn('sink'),
  board: chopAgain,
  hob: turnHob,
  oven: turnOven,
  hood: turn('hood'),
  blender: blend,

  bed: turnQuilt,
  lamp: turn('lamp', 'switch', 0.46),
  clock: ringAlarm,

  bath: turnDrain,
  shower: (home) => turnWater(home, 'shower'),
  tap: (home) => turnWater(home, 'tap'),
  basin: turn('basin'),
  toilet: tapToilet,
  flush,
  paperroll: turn('paperroll', 'paper', 0.55),
  'stairs-up': climb(5),

  washer: turnWasherDoor,
  washbutton: pressWash,
  detergenttray: turnDetergentDrawer,

  radio: turn('radio', 'switch', 0.45),
  'stairs-down': climb(3),

  tv: turn('tv', 'switch', 0.47),
  channel: changeChannel,
  curtain: turn('curtain', 'curtain', 0.76),
  mousehole: callMouse,

  // The blocks are looked up at the tap and need not lie on the rug, but they must exist.
  playrug: (home) => stackBlocks(home, itemNamed(home, 'blocks')!, 0.53),

  ...Object.fromEntries(([1, 2, 3, 4, 5, 6, 7] as const).map((room) => [`light${room}`, turn(`light${room}`, 'switch', 0.64)])),
};

export function tapStation(home: Home, key: StationKey) {
  // The detergent tray counts as a store but has its own entry in taps, which would not be reached
  // without this exception.
  if (isStore(key) && key !== 'detergenttray') return turnDoor(home, key);
  const act = taps[key];
  if (act) act(home);
  else home.jolt(key);
  home.say(stationAt(key).label);
}
