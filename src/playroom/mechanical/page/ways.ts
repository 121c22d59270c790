/** Signs at the edges lead to the next room, and to the other floor where a low window shows only one. */
import type { Camera } from '../../../lib/page/camera';
import { byId, drawing } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { COLUMN } from '../machine';

interface Parts {
  touch: Touch;
  camera: Camera;
  columns: number;
  /**
   * Called at the start of every tap on a sign, before the camera sets off.
   */
  went(): void;
}

/**
 * A side sign shows only while more than this much of the workshop lies beyond that edge of the
 * view, so a sliver left over doesn't offer a way.
 */
const near = 30;
const arrow = () => drawing('<svg viewBox="0 0 24 24" fill="none" stroke="#573e2e" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round"><path d="M9 5l7 7-7 7"/></svg>');

export function createWays({ touch, camera, columns, went }: Parts) {
  const { view } = camera;
  const [left, right, floor] = ['workshop-left', 'workshop-right', 'workshop-floor'].map(byId) as [HTMLButtonElement, HTMLButtonElement, HTMLButtonElement];
  const isBelow = () => view.y > COLUMN.height / 2;

  /** Room by room, wherever a finger has left the view between them. */
  function walk(way: 1 | -1) {
    went();
    const here = view.x / COLUMN.width - 0.5;
    // Room n has its middle at (n + 0.5) widths, so `here` is a whole number when a room is
    // centred. Centred on room 1, right gives floor(1.1) + 1 = 2 and left ceil(0.9) - 1 = 0.
    // Halfway, at 0.5, they give 1 and 0. The 0.1 counts a view that has almost arrived as there:
    // at 0.95, right leads to 2 instead of creeping to 1.
    const next = way > 0 ? Math.floor(here + 0.1) + 1 : Math.ceil(here - 0.1) - 1;
    camera.travelTo({ x: (next + 0.5) * COLUMN.width, y: view.y }, performance.now());
  }
  for (const [button, way] of [[left, -1], [right, 1]] as const) {
    button.append(arrow());
    touch.answer(button, { tap: () => walk(way), everyTap: true });
  }
  floor.append(arrow());
  touch.answer(floor, {
    tap() {
      went();
      camera.travelTo({ x: view.x, y: isBelow() ? 0 : COLUMN.height }, performance.now());
    },
  });

  function show(button: HTMLButtonElement, shown: boolean) {
    // `hidden` equal to `shown` means the button is in the wrong state; otherwise the page is left
    // untouched.
    if (button.hidden === shown) button.hidden = !shown;
  }

  return {
    follow() {
      show(left, view.x - view.span / 2 > near);
      show(right, view.x + view.span / 2 < COLUMN.width * columns - near);
      show(floor, view.extent < COLUMN.height * 0.8);
      const label = isBelow() ? 'Upstairs' : 'Downstairs';
      // The label doubles as the memory of which floor was last shown, so the label and the
      // arrow's class must change together.
      if (floor.getAttribute('aria-label') === label) return;
      floor.setAttribute('aria-label', label);
      floor.classList.toggle('up', isBelow());
    },
  };
}
