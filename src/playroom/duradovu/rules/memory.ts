/** What the world remembers while a child stays; only its silence is kept for longer. */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { inks } from '../../../pictures/palette';
import type { TuneNote } from './tune';

/** A light that was planted: across from 0 to 1, how far behind the edge of the ground, and what it sings. */
export interface Flower {
  island: GlowIsland;
  x: number;
  depth: number;
  height: number;
  light: string;
  step: number;
}

/** What was played on an island. */
interface Played {
  island: GlowIsland;
  notes: readonly TuneNote[];
}

interface Kept {
  camera: { x: number; y: number };
  /** Whose tune is on its way. */
  carry: GlowIsland;
  mute: boolean;
  /** What waits on an island: the answer to a tune that was brought elsewhere. */
  deliveries: Partial<Record<GlowIsland, GlowIsland>>;
  flowers: readonly Flower[];
  /** Islands that a tune has joined. */
  threads: readonly (readonly [GlowIsland, GlowIsland])[];
  toys: readonly Played[];
}

/** Lights on one island; another one takes the place of the oldest. */
const mostFlowers = 14;
const prefix = 'duradovu-v1-';

type Store = Pick<Storage, 'getItem' | 'setItem'>;

export function createMemory(store: Store) {
  function read<Key extends keyof Kept>(key: Key): Kept[Key] | undefined {
    try {
      return (JSON.parse(store.getItem(prefix + key) ?? 'null') as Kept[Key] | null) ?? undefined;
    } catch {
      return undefined;
    }
  }
  const write = <Key extends keyof Kept>(key: Key, value: Kept[Key]) => store.setItem(prefix + key, JSON.stringify(value));
  /** The colour of the next light, when it comes from elsewhere. */
  let lent: string | undefined;
  const flowers = () => read('flowers') ?? firstFlowers;

  return {
    read,
    write,
    flowersOn: (island: GlowIsland) => flowers().filter((flower) => flower.island === island),
    plant(flower: Flower) {
      const [others, own] = [flowers().filter(({ island }) => island !== flower.island), flowers().filter(({ island }) => island === flower.island)];
      write('flowers', [...others, ...own.slice(1 - mostFlowers), flower]);
    },
    lendLight: (light: string) => void (lent = light),
    lightOf(island: { light: string }) {
      const light = lent ?? island.light;
      lent = undefined;
      return light;
    },
    tuneOf: (island: GlowIsland) => read('toys')?.find((played) => played.island === island)?.notes ?? [],
    /** Whose tune is offered there: one that waits, or the one that the child brings along. */
    guestOf(island: GlowIsland) {
      const carried = read('carry');
      return read('deliveries')?.[island] ?? (carried === island ? undefined : carried);
    },
    /** A tune has arrived; the island's own one goes back, and is there when the child comes. */
    receive(island: GlowIsland, from: GlowIsland) {
      const waiting = { ...read('deliveries') };
      if (waiting[island] === from) delete waiting[island];
      else waiting[from] = island;
      write('deliveries', waiting);
      write('carry', island);
      const threads = read('threads') ?? [];
      if (!threads.some((ends) => ends.includes(island) && ends.includes(from))) write('threads', [...threads, [from, island]]);
    },
    keepTune(island: GlowIsland, notes: readonly TuneNote[]) {
      if (notes.length) write('toys', [...(read('toys') ?? []).filter((played) => played.island !== island), { island, notes }]);
    },
  };
}

export type Memory = ReturnType<typeof createMemory>;

/** Somebody has begun to plant before the child came. */
const firstFlowers: readonly Flower[] = [
  { island: 'frog', x: 0.2, depth: 4, height: 78, light: inks.rose[1], step: 2 },
  { island: 'frog', x: 0.84, depth: 6, height: 56, light: '#9FE3F2', step: 4 },
  { island: 'pin', x: 0.28, depth: 2, height: 46, light: '#D8F59A', step: 1 },
  { island: 'moon', x: 0.74, depth: 4, height: 50, light: '#FFE9B0', step: 3 },
];
