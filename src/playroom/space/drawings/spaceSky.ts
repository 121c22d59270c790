import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';

/** The dark behind the map, the globes and the belt. It moves a little with what is before it. */
export function drawSpaceBg(surface: Surface, { vw, vh }: Pick<App, 'vw' | 'vh'>, _dx: number, _dy: number) {
  const sky = surface.createLinearGradient(0, 0, 0, vh);
  sky.addColorStop(0, '#141a31');
  sky.addColorStop(1, '#1f2743');
  surface.fillStyle = sky;
  surface.fillRect(0, 0, vw, vh);
}
