import { parseGlowIsland, type GlowIsland } from '../../content/explorerWorlds';
import { GLOW_LIMITS, isGlowKey, type GlowKey } from '../saves/limits';

/** What Duradovu's page lets the app do. */
interface GlowHooks {
  TembariGlowInnerOpen?(key: GlowIsland): boolean;
  TembariGlowInnerBack?(): boolean;
  TembariGlowCheckpoint?(): void;
}

declare global {
  interface Window extends GlowHooks {
    TembariOpenGlowIsland?: (key: unknown) => boolean;
    TembariGlowStore?: Pick<Storage, 'getItem' | 'setItem'>;
  }
}

const prefix = 'duradovu-v1-';
/** Milliseconds after a touch until what it changed is kept. */
const settles = 450;

interface Parts {
  kept: Readonly<Partial<Record<GlowKey, string>>>;
  isActive(): boolean;
  tell(type: string, value: unknown): void;
}

/** Duradovu's islands open from outside, close by the app's own way back, and remember through the app. */
export function connectGlowPage({ kept, isActive, tell }: Parts) {
  const texts = new Map<string, string>(Object.entries(kept));
  let pending: GlowIsland | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  window.TembariGlowStore = {
    getItem: (name) => (name.startsWith(prefix) ? (texts.get(name.slice(prefix.length)) ?? null) : null),
    setItem(name, data) {
      const key = name.slice(prefix.length);
      if (!name.startsWith(prefix) || !isGlowKey(key) || typeof data !== 'string') return;
      if (data.length > GLOW_LIMITS[key] || texts.get(key) === data) return;
      texts.set(key, data);
      tell('glow-save', { key, data });
    },
  };

  /** An island that can't open yet is tried again when the page wakes. */
  function openPending() {
    const island = pending;
    if (!island || !isActive() || !window.TembariGlowInnerOpen?.(island)) return false;
    pending = undefined;
    tell('glow-island-opened', island);
    return true;
  }
  window.TembariOpenGlowIsland = (key) => {
    const island = parseGlowIsland(key);
    if (!island) return false;
    pending = island;
    return openPending();
  };

  window.addEventListener('pointerup', () => {
    clearTimeout(waiting);
    waiting = setTimeout(() => window.TembariGlowCheckpoint?.(), settles);
  });

  return {
    closesRoom: () => window.TembariGlowInnerBack?.() === true,
    goOn: openPending,
    rest() {
      clearTimeout(waiting);
      window.TembariGlowCheckpoint?.();
    },
  };
}
