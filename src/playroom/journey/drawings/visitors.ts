/** Who comes by without being called: butterflies by day, glow-worms at night, and now and then somebody who flies past. */
import type { Surface } from '../../../lib/page/pathArt';
import type { JourneyChunk } from '../rules/chunk';
import { emojiSprite, glow } from './sprites';
import type { Theme } from './themes';

const flyers = ['🐦', '🕊️', '🛩️', '🦜', '🪁', '🎈', '🐝'] as const;
/** Tomorrow it is somebody else. */
const today = Math.floor(Date.now() / 86_400_000);

/**
 * A flap below 1 squeezes the picture sideways, which looks like beating wings.
 */
function visit(surface: Surface, emoji: string, x: number, y: number, size: number, flap: number, leftwards: boolean) {
  surface.save();
  surface.translate(x, y);
  surface.scale(leftwards ? flap : -flap, 1);
  emojiSprite(surface, emoji, size);
  surface.restore();
}

/**
 * Keeps no state: each place follows from time and the room's index alone, so a room can leave the
 * window and come back without a jump.
 */
export function drawVisitors(surface: Surface, chunk: JourneyChunk, time: number, theme: Theme) {
  const own = chunk.index % 17;
  if (theme.night) {
    for (let i = 0; i < 5; i++) {
      const phase = time * 0.3 + i * 2.1 + own;
      // Swings between 0 and 1; the faintest part, up to 0.12, is not drawn at all.
      const light = 0.5 + 0.5 * Math.sin(time * 1.7 + i * 1.3);
      if (light > 0.12) glow(surface, 360 + 300 * Math.sin(phase * 0.7 + i), chunk.y + 520 + 230 * Math.cos(phase * 0.53 + i * 2), 10 + 14 * light, '#f4ffa8cc');
    }
    return;
  }
  for (let i = 0; i < 2; i++) {
    const phase = time * 0.23 + own + i * 3.3;
    const x = 360 + 250 * Math.sin(phase) + 60 * Math.sin(phase * 3.1);
    const y = chunk.y + 430 + i * 180 + 90 * Math.sin(phase * 1.7) + 12 * Math.sin(time * 5 + i);
    visit(surface, '🦋', x, y, 30 - 4 * i, 0.45 + 0.55 * Math.abs(Math.sin(time * 9 + i)), true);
  }
  // Each round lasts 24 seconds, with a flight in the first 7. A room whose `own` is 1 runs 2.6
  // seconds ahead of one with 0.
  const flight = (time + own * 2.6) % 24;
  // In those 7 seconds x goes from 770 to -70, so it enters and leaves beyond the sides.
  if (flight < 7) visit(surface, flyers[(today + own) % flyers.length]!, 770 - flight * 120, chunk.y + 130 + (own % 5) * 24 + 22 * Math.sin(flight * 2.4), 38, 0.96 + 0.04 * Math.sin(time * 16), true);
}
