/** What is there to look at, to listen to and to play with. */
import { clamp } from '../../../lib/clamp';
import { putAt, type Home, type Item } from '../home';
import type { Clip } from '../sounds';
import { stationAt } from '../stations';

type Switch = { [Key in keyof Home['state']]: Home['state'][Key] extends boolean ? Key : never }[keyof Home['state']];

export const turn =
  (key: Switch, clip?: Clip, gain?: number) =>
  (home: Home): void => {
    home.state[key] = !home.state[key];
    if (clip) home.sound(clip, gain);
  };

/** The button and the remote: the first press switches the television on. */
export function changeChannel(home: Home) {
  const { state } = home;
  if (state.tv) state.channel = (state.channel % 3) + 1;
  state.tv = true;
  home.sound('switch', 0.47);
  return true;
}

export function layBlocks(home: Home, blocks: Item, atX: number) {
  const { x, y } = stationAt('playrug');
  putAt(home, blocks, clamp(atX, x + 37, x + 310), y + 45, 'playrug');
  blocks.stack = true;
  home.sound('woodslide');
  return true;
}

export function stackBlocks(home: Home, blocks: Item, gain: number) {
  blocks.stack = !blocks.stack;
  home.sound('woodslide', gain);
}

export function spin(home: Home, pinwheel: Item) {
  pinwheel.turn = true;
  home.sound('blow', 0.45);
  home.clock.later('pinwheel', 1900, () => void (pinwheel.turn = false));
}
