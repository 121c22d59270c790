/*
 * Draws one creature, centred and filling about four fifths of a square canvas, and for one not
 * yet found floods the drawn shape with a single colour.
 */
import { blankImage } from '../../../lib/page/images';
import type { CreatureSpec } from '../land/creatures';
import { drawCreature, sinkOf } from './drawCreature';
import { KIND_INFO } from './kinds';

/** A creature's picture for the bar, or only its shadow while the child hasn't met it. */
export function creaturePortrait(creature: CreatureSpec, px: number, found: boolean, background = '#40506a') {
  const { anchor, w, h, cy = 0 } = KIND_INFO[creature.kind];
  const { image, surface } = blankImage(px, px, Math.min(2, window.devicePixelRatio || 1));
  image.style.width = image.style.height = `${px}px`;
  surface.save();
  const scale = (0.78 * px) / Math.max(w, h);
  surface.translate(px / 2, px / 2);
  surface.scale(scale, scale);
  // A figure drawn up from its feet moves down by half its height; the others are shifted by their
  // own middle.
  surface.translate(0, anchor === 'feet' ? h / 2 - sinkOf(creature) : -cy);
  drawCreature(surface, creature, { t: 1.2, f: 1, lx: 0.3 });
  surface.restore();
  if (!found) {
    // This mode paints only where the creature already covers the canvas.
    surface.globalCompositeOperation = 'source-in';
    surface.fillStyle = background;
    surface.fillRect(0, 0, px, px);
  }
  return image;
}
