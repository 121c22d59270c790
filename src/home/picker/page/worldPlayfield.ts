import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { advance, drag, layOut, type Bubble, type Playfield } from '../playfield';
import { jellyTransform, quiver, stillJelly } from './jelly';

interface Hold {
  index: number;
  bubble: Bubble;
  pointer: number;
  fromX: number;
  fromY: number;
  startX: number;
  startY: number;
  movedAt: number;
  moved: boolean;
}

/** A finger wanders this far before a tap becomes a drag. */
const tapReach = 6;
/** The click that follows a drag belongs to the drag. */
const clickAfterDrag = 600;
/** A finger that rested this long lets go without a throw. */
const restBeforeRelease = 100;

/** Sets the bubbles afloat; where the page cannot watch its size they stay on their plain grid. */
export function installWorldPlayfield(gallery: HTMLElement, tiles: HTMLElement[], leaving: () => boolean) {
  if (!('ResizeObserver' in window)) return;
  const skins = tiles.map((tile) => tile.querySelector<HTMLElement>('.skin')!);
  const jellies = tiles.map(stillJelly);
  let field: Playfield | null = null;
  let hold: Hold | null = null;
  let swallow = { index: -1, until: 0 };

  const place = ({ bubbles, radius }: Playfield) =>
    bubbles.forEach(({ x, y }, index) => {
      tiles[index]!.style.transform = `translate3d(${(x - radius).toFixed(2)}px,${(y - radius).toFixed(2)}px,0)`;
    });

  new ResizeObserver(() => {
    const { clientWidth, clientHeight } = gallery;
    if (!clientWidth || !clientHeight) return;
    release(false);
    field = layOut(tiles.length, clientWidth, clientHeight, reducedMotion());
    gallery.classList.add('world-playfield');
    gallery.style.setProperty('--bubble-diameter', `${field.radius * 2}px`);
    place(field);
  }).observe(gallery);

  frames((seconds) => {
    if (!field || leaving()) return true;
    advance(field, seconds);
    place(field);
    if (!field.calm) quiverAll(field, seconds);
    return true;
  }).wake();

  function quiverAll({ bubbles }: Playfield, seconds: number) {
    bubbles.forEach((bubble, index) => {
      const held = hold?.moved === true && hold.bubble === bubble;
      const resting = held && performance.now() - hold!.movedAt > 40;
      quiver(jellies[index]!, resting ? 0 : bubble.vx, resting ? 0 : bubble.vy, held, seconds);
      const transform = jellyTransform(jellies[index]!);
      if (skins[index]!.style.transform !== transform) skins[index]!.style.transform = transform;
    });
  }

  function press(event: PointerEvent, index: number) {
    const modified = event.ctrlKey || event.metaKey || event.shiftKey || event.altKey;
    const bubble = field?.bubbles[index];
    if (!field || !bubble || hold || event.button !== 0 || modified || leaving()) return;
    bubble.vx = 0;
    bubble.vy = 0;
    field.held = bubble;
    swallow = { index: -1, until: 0 };
    hold = {
      index,
      bubble,
      pointer: event.pointerId,
      fromX: event.clientX,
      fromY: event.clientY,
      startX: bubble.x,
      startY: bubble.y,
      movedAt: performance.now(),
      moved: false,
    };
  }

  function move(event: PointerEvent) {
    if (!field || !hold || event.pointerId !== hold.pointer) return;
    const dx = event.clientX - hold.fromX;
    const dy = event.clientY - hold.fromY;
    if (!hold.moved) {
      if (Math.hypot(dx, dy) < tapReach) return;
      hold.moved = true;
      tiles[hold.index]!.setPointerCapture(hold.pointer);
      tiles[hold.index]!.classList.add('held');
    }
    const now = performance.now();
    drag(field, hold.startX + dx, hold.startY + dy, (now - hold.movedAt) / 1000);
    hold.movedAt = now;
    place(field);
    event.preventDefault();
  }

  function release(thrown: boolean) {
    if (!hold) return;
    const { index, bubble, pointer, moved, movedAt } = hold;
    hold = null;
    if (field) field.held = null;
    if (!moved) return;
    const now = performance.now();
    swallow = { index, until: now + clickAfterDrag };
    if (!thrown || now - movedAt > restBeforeRelease) {
      bubble.vx = 0;
      bubble.vy = 0;
    }
    const tile = tiles[index]!;
    tile.classList.remove('held');
    if (tile.hasPointerCapture(pointer)) tile.releasePointerCapture(pointer);
  }

  const end = (thrown: boolean) => (event: PointerEvent) => {
    if (event.pointerId === hold?.pointer) release(thrown);
  };
  tiles.forEach((tile, index) => tile.addEventListener('pointerdown', (event) => press(event, index)));
  document.addEventListener('pointermove', move, { passive: false });
  document.addEventListener('pointerup', end(true));
  document.addEventListener('pointercancel', end(false));
  document.addEventListener('lostpointercapture', end(true));
  document.addEventListener('dragstart', (event) => event.preventDefault());
  document.addEventListener(
    'click',
    (event) => {
      const dragged = tiles[swallow.index];
      if (!event.detail || !dragged?.contains(event.target as Node) || performance.now() > swallow.until) return;
      swallow = { index: -1, until: 0 };
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
}
