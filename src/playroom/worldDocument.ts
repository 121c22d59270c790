import WORLD_HOST_BRIDGE from '../../generated/pages/hostBridge';
import type { ExplorerWorldId, GlowIsland } from '../content/explorerWorlds';
import { scriptJson } from '../lib/page/json';
import { WORLD_IMMERSIVE_CSS, worldObjectStyles } from './bridge/immersiveCss';
import type { GlowMemory } from './saves/glowMemory';
import type { PlayroomSnapshot } from './saves/snapshot';
import type { SpaceWorldMemory } from './saves/spaceMemory';

/** What a page finds as `PLAYROOM_CONFIG` before its own scripts run. */
interface PlayroomConfig {
  startWorld: ExplorerWorldId;
  language: 'en' | 'hi' | 'hinglish';
  /** What the child has found in Space World. */
  memory: SpaceWorldMemory;
  /** What it left in the garden of rooms and in the jungle. */
  scene?: PlayroomSnapshot | null;
  /** Where in the garden it begins. */
  startPlace?: string;
  /** Which island of Duradovu is open at first. */
  startIsland?: GlowIsland;
  /** What Duradovu remembers. */
  glowMemory?: GlowMemory;
}

/** The texts of the worlds’ pages. */
export const EXPLORER_DOCUMENTS: Readonly<Record<ExplorerWorldId, () => Promise<string>>> = {
  duradovu: async () => (await import('../../generated/pages/duradovu')).default,
  journey: async () => (await import('../../generated/pages/journey')).default,
  jungle: async () => (await import('../../generated/pages/jungle')).default,
  space: async () => (await import('../../generated/pages/space')).default,
  mechanical: async () => (await import('../../generated/pages/mechanical')).default,
};

/** The page of one visit: it knows the child's play, and the app can reach it, before anything of its own runs. */
export function injectWorldDocument(document: string, config: PlayroomConfig) {
  const block = `<script>window.PLAYROOM_CONFIG=${scriptJson(config)};${WORLD_HOST_BRIDGE}</script><style>${WORLD_IMMERSIVE_CSS}${worldObjectStyles}</style>`;
  return document.replace(/<head(\s[^>]*)?>/i, (head) => head + block);
}
