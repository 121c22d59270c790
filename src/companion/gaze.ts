import type { StagePoint } from './channel';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** So far away a thing lies fully to one side. */
const reach = 160;
const toward = (distance: number) => Math.max(-1, Math.min(1, distance / reach));

/** Where on its own stage a companion looks to see a place of the screen; the eyes are in the upper half of the stage. */
export function gazeAt(place: { x: number; y: number }, stage: Box): StagePoint {
  const across = toward(place.x - stage.x - stage.width / 2);
  const down = toward(place.y - stage.y - stage.height * 0.4);
  return { x: 0.5 + across / 2, y: 0.4 + down * (down < 0 ? 0.4 : 0.6) };
}
