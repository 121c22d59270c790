import type { PlayroomSnapshot } from './snapshot';
import { initialWonder } from './wonder';

/** Of a child that has not played yet. Only a whole one is kept. */
export const firstSnapshot = (): PlayroomSnapshot => ({
  version: 1,
  wonder: initialWonder(),
  water: 0.4,
  cup: 0,
  gate: false,
  muted: false,
  toys: [{ id: 'cup', x: 110, y: 420 }, { id: 'boat', x: 240, y: 300 }, { id: 'sponge', x: 370, y: 420 }],
  blocks: [{ id: 'b1', x: 90, y: 460 }, { id: 'b2', x: 170, y: 460 }, { id: 'b3', x: 250, y: 460 }, { id: 'b4', x: 330, y: 460 }],
  notes: [],
});
