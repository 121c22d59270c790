/** What runs, flows or sings by itself, where it stands, and how loud it is from where the child looks. */
import { contentsOf, itemNamed, type Home, type Item } from './home';
import { dragSound } from './kinds';
import { originOf, roomAt } from './rooms';
import type { Clip } from './sounds';

interface View {
  x: number;
  y: number;
  /** How much of the house's width is in sight. */
  span: number;
}

interface Loop {
  clip: Clip;
  /** 1 is as loud as it was recorded. */
  level: number;
}

const cooks = (home: Home, vessel: string) => home.state.hob && itemNamed(home, vessel)?.in === 'hob' && contentsOf(home, vessel).length > 0;

/** What each of the television's channels shows. */
const channels: readonly Clip[] = ['birds', 'guitar', 'sizzle'];

function levelAt(x: number, y: number, base: number, view: View) {
  const across = Math.max(0, Math.abs(x - view.x) - 0.29 * view.span) / 684;
  const down = (1.45 * Math.abs(y - view.y)) / 500;
  return base * Math.min(1, Math.max(0, 1 - Math.hypot(across, down)));
}

/** Quieter ones are not worth a player. */
const leastLevel = 0.015;

/** Every sound that should go round now, by the thing that makes it. */
export function soundingLoops(home: Home, view: View, sliding?: Item) {
  const { state } = home;
  const loops = new Map<string, Loop>();
  const add = (key: string, clip: Clip, x: number, y: number, base: number) => {
    const level = levelAt(x, y, base, view);
    if (level > leastLevel) loops.set(key, { clip, level });
  };
  const room = (key: string, clip: Clip, runs: boolean, id: number, x: number, base: number) => {
    const origin = originOf(id);
    if (runs) add(key, clip, origin.x + x, origin.y + 245, base);
  };
  const thing = (key: string, clip: Clip, item: Item | undefined, base: number) => {
    if (item) add(key, clip, item.x, item.y, base);
  };
  const inHand = (id: string) => {
    const item = itemNamed(home, id);
    return item?.on ? item : undefined;
  };

  room('fridge', 'fridge', state.fridge, 1, 88, 0.3);
  room('sink', 'sink', state.sink, 1, 249, 0.66);
  room('basin', 'sink', state.basin, 3, 585, 0.62);
  room('tap', 'sink', state.tap, 3, 155, 0.66);
  room('shower', 'shower', state.shower, 3, 265, 0.63);
  room('washer', 'washer', state.washRun, 4, 232, 0.7);
  room('hood', 'hood', state.hood, 1, 505, 0.42);
  room('oven', 'oven', state.ovenRun, 1, 503, 0.42);
  room('blender', 'blender', state.blendRun, 1, 814, 0.66);
  room('pan', 'sizzle', cooks(home, 'pan'), 1, 535, 0.66);
  room('pot', 'boil', cooks(home, 'pot'), 1, 469, 0.57);
  thing('dryer', 'dryer', inHand('dryer'), 0.62);
  thing('guitar', 'guitar', inHand('guitar'), 0.62);
  room('birds', 'birds', true, 0, 156, 0.22);
  room('bees', 'bees', state.hive || (roomAt(view.x, view.y) === 0 && Math.abs(view.x - 795) < view.span / 4), 0, 798, 0.29);
  room('sprinkler', 'watercan', state.sprinkler, 0, 619, 0.42);
  room('radio', 'radio', state.radio, 5, 800, 0.53);
  room('tv', channels[state.channel - 1]!, state.tv, 6, 435, 0.5);
  if (sliding) thing('dragging', dragSound(sliding), sliding, 0.22);
  return loops;
}
