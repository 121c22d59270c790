import type { PlayroomSnapshot } from '../../saves/snapshot';
import type { WonderState } from '../../saves/wonder';

/** What a picture plays with. */
export interface Room {
  scene: PlayroomSnapshot;
  wonder: WonderState;
  /** It is kept soon. */
  changed(): void;
}
