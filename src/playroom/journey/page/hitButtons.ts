/** All that can be touched, for keyboards and screen readers: unseen buttons that follow their things. */
import { clamp } from '../../../lib/clamp';
import { element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import type { JourneyBody } from '../rules/chunk';
import { engine } from './engine';
import { chunks, isRoomIn, seen, toScreen, view, type Touched } from './journey';

export function labelOf({ role, catalogId, balloon, kind }: JourneyBody) {
  const entry = engine.explorerSpec(catalogId);
  if (role) return 'Push the grass cutter across the lawn';
  if (entry) return `${entry.name} — ${entry.actions.join(', ')}`;
  return `Drag or tap the ${balloon ? 'balloon' : kind}`;
}

export function createHitButtons(layer: HTMLElement, touch: Touch, act: (touched: Touched) => void, isAwake: (chunk: Touched['chunk']) => boolean) {
  const buttons = new Map<string, { button: HTMLButtonElement; touched: Touched; place: string }>();

  function show(id: string, label: string, touched: Touched, x: number, y: number, r: number, level: number) {
    let shown = buttons.get(id);
    if (!shown) {
      const button = element('button', { 'aria-label': label });
      shown = { button, touched, place: '' };
      const mine = shown;
      touch.hearClicks(button, () => act(mine.touched));
      buttons.set(id, shown);
      layer.append(button);
    }
    shown.touched = touched;
    const size = clamp(2 * r * view.scale, 48, 150);
    const at = toScreen(touched.chunk.x + x, y);
    const place = `width:${Math.round(size)}px;height:${Math.round(size)}px;transform:translate(${Math.round(at.x - size / 2)}px,${Math.round(at.y - size / 2)}px);z-index:${level}`;
    if (place !== shown.place) shown.button.style.cssText = shown.place = place;
    return id;
  }

  return {
    jSyncButtons() {
      const near = seen(100);
      const now = new Set<string>();
      const isNear = (x: number, y: number) => x > near.left && x < near.right && y > near.top && y < near.bottom;
      for (const chunk of chunks.values()) {
        if (!isRoomIn(chunk, near) || !isAwake(chunk)) continue;
        for (const control of chunk.controls) {
          const { id, label, x, y, r, action } = control;
          if (isNear(chunk.x + x, y)) now.add(show(id, label, { chunk, control }, x, y, r, action === 'water' ? 0 : 1));
        }
        for (const body of chunk.bodies) {
          if (isNear(chunk.x + body.x, body.y)) now.add(show(body.id, labelOf(body), { chunk, body }, body.x, body.y, body.r + 10, 2));
        }
      }
      for (const [id, { button }] of buttons) {
        if (now.has(id)) continue;
        button.remove();
        buttons.delete(id);
      }
    },
  };
}
