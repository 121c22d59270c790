/** What every script of the page finds by its name on `globalThis`, and may put its own in place of. */
import type { PlayroomSnapshot } from '../../saves/snapshot';

/** A world with a page of its own, as the pack carries it. */
interface PackedWorld {
  /** All but its script. */
  page: string;
  run(): void;
}

export type LargeWorld = 'journey' | 'jungle';

export interface PlayroomPage {
  PLAYROOM_CONFIG?: { scene?: PlayroomSnapshot | null; onboarding?: unknown; startWorld?: string; language?: string };
  PLAYROOM_WORLDS: Readonly<Record<LargeWorld, PackedWorld>>;
  WORLDS: readonly string[];
  scene: PlayroomSnapshot;
  /** Nothing moves and no touch acts while it is false. */
  running: boolean;
  muted: boolean;
  /** The open screen. */
  page: string;
  /** The page is inside the app. */
  native: boolean;
  onboarding(): void;
  home(): void;
  openJourney(): void;
  openJungle(): void;
  openWorld(name: string): void;
  frame(seconds: number): void;
  /** The scene is kept soon. */
  changed(): void;
  jVerifyOffline(): Promise<void>;
}

export const playroom = globalThis as unknown as PlayroomPage;
