import { wholeStage } from '../rigs/rig';

/**
 * What a stage of this size shows, as an SVG view box. A small one is filled by the face; where it is higher than wide,
 * there is also room for the hands, for a jump and for the sign beside the head.
 */
export function viewOf(width: number, height: number) {
  if (height > 144) return wholeStage;
  if (height > width) return `42 -30 360 ${(360 * height) / width}`;
  return `50 4 288 ${Math.max(250, (288 * height) / width)}`;
}
