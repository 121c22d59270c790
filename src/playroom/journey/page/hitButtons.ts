/** All that can be touched, for those who play without fingers. */
import { clamp } from '../../../lib/clamp';
import type { Touch } from '../../../lib/page/touch';
import { createUnseenButtons } from '../../../lib/page/unseenButtons';
import type { JourneyBody } from '../rules/chunk';
import { engine } from './engine';
import { chunks, isRoomIn, seen, toScreen, view, type Touched } from './journey';

/**
 * The role is asked first, so a thing with a role keeps that one sentence even if the catalogue
 * knows it. What has neither is named by its kind, or as a balloon.
 */
export function labelOf({ role, catalogId, balloon, kind }: JourneyBody) {
  const entry = engine.explorerSpec(catalogId);
  if (role) return 'Push the grass cutter across the lawn';
  if (entry) return `${entry.name} — ${entry.actions.join(', ')}`;
  return `Drag or tap the ${balloon ? 'balloon' : kind}`;
}

export function createHitButtons(layer: HTMLElement, touch: Touch, act: (touched: Touched) => void, isAwake: (chunk: Touched['chunk']) => boolean) {
  const buttons = createUnseenButtons<Touched>(layer, touch, act);
  return {
    jSyncButtons() {
      const near = seen(100);
      const show = (id: string, name: string, touched: Touched, { x, y }: { x: number; y: number }, r: number, level: number) => {
        const across = touched.chunk.x + x;
        // Judged by the centre alone: a big toy whose centre lies more than 100 units outside the
        // window gets no button, even if its edge is nearer.
        if (across <= near.left || across >= near.right || y <= near.top || y >= near.bottom) return;
        // The same bounds as for fingers: at scale 1, a radius of 10 gives a button 48 pixels
        // wide, not 20.
        buttons.show(id, name, touched, { ...toScreen(across, y), size: clamp(2 * r * view.scale, 48, 150), level });
      };
      for (const chunk of chunks.values()) {
        if (!isRoomIn(chunk, near) || !isAwake(chunk)) continue;
        for (const control of chunk.controls) show(control.id, control.label, { chunk, control }, control, control.r, control.action === 'water' ? 0 : 1);
        for (const body of chunk.bodies) show(body.id, labelOf(body), { chunk, body }, body, body.r + 10, 2);
      }
      // Must come after both loops, when everything in reach has been shown.
      buttons.sweep();
    },
  };
}
