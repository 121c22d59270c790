import type { CreatureSpec } from '../land/creatures';
import { TAU } from '../rules/numbers';
import { drawCreature } from './drawCreature';

/** A creature's picture for the bar, or only its shadow while the child hasn't met it. */
export function creaturePortrait(creature: CreatureSpec, px: number, found: boolean, background = '#40506a') {
  const sharpness = Math.min(2, window.devicePixelRatio || 1);
  const image = document.createElement('canvas');
  image.width = image.height = px * sharpness;
  image.style.width = image.style.height = `${px}px`;
  const surface = image.getContext('2d')!;
  surface.scale(sharpness, sharpness);
  surface.translate(px / 2, px / 2);
  if (found) drawCreature(surface, creature, { t: 1.2, f: 1 });
  else {
    surface.fillStyle = background;
    surface.beginPath();
    surface.arc(0, 0, px * 0.35, 0, TAU);
    surface.fill();
  }
  return image;
}
