/** How fingers, mice and keys play on the picture, whatever level it shows. */
import { answerMapHands } from '../../../lib/page/mapHands';
import { answerMapKeys } from '../../../lib/page/mapKeys';
import type { Point, Touch } from '../../../lib/page/touch';
import type { App, View } from '../app';

interface Parts {
  touch: Touch;
  app: App;
  view(): View;
  /** A finger landed, or a wheel turned. */
  begin(): void;
}

/** A finger that has gone farther than seven pixels no longer taps. */
const holdsAfter = 7.001;

export function answerHands(field: HTMLCanvasElement, { touch, app, view, begin }: Parts) {
  // Counts the fingers now on the picture: `land` adds one and `end` takes it away again. Both
  // `lifted` and `isTouched` rest on this count.
  let fingers = 0;
  // Without a point, as from the plus and minus buttons, it zooms about the view's own centre, or
  // the middle of the window if the view gives none.
  const zoomBy = (times: number, { x, y }: Point = view().centre?.() ?? { x: app.vw / 2, y: app.vh / 2 }) => {
    if (!app.isChanging()) view().zoomBy?.(times, x, y);
  };

  answerMapHands(field, {
    touch,
    holdsAfter,
    // Each level goes on by itself in its own way.
    glides: () => false,
    ground: {
      stop: () => view().stop?.(),
      // The returned function is called with each new position. The stretch counts from the grab,
      // so the view gets only what was added: from 1.2 to 1.5 it zooms by 1.25.
      grab(at) {
        view().stop?.();
        let [last, stretched, time] = [at, 1, performance.now()];
        return (to, stretch = 1) => {
          const now = performance.now();
          if (!app.isChanging()) {
            view().drag?.(to.x - last.x, to.y - last.y, (now - time) / 1000);
            if (stretch !== stretched) {
              zoomBy(stretch / stretched, to);
              view().stop?.();
            }
          }
          // Kept up even while the level changes, so that the picture does not jump by the whole
          // missed way afterwards.
          [last, stretched, time] = [to, stretch, now];
        };
      },
      glide() {},
      pan() {},
    },
    land() {
      begin();
      fingers += 1;
      return {
        slide() {
          field.classList.add('dragging');
          return undefined;
        },
        tap(at) {
          if (!app.isChanging()) view().tap?.(at.x, at.y);
        },
        end: () => void (fingers -= 1),
      };
    },
    tappedTwice: (at) => zoomBy(1.5, at),
    changed() {},
    lifted() {
      // While another finger still rests there, the picture stays in its dragging state and is not
      // released.
      if (fingers) return;
      field.classList.remove('dragging');
      view().release?.();
    },
  });

  answerMapKeys(field, window, {
    camera: {
      stop: () => view().stop?.(),
      pan(across, down) {
        view().drag?.(-across, -down);
        // A drag may leave the view with speed, as on a planet; a key should move it by one step
        // and no more.
        view().stop?.();
      },
      zoomBy,
    },
    mayPlay: () => !app.isChanging(),
    arrow: 60,
    zooms: { '+': 1.3, '-': 1 / 1.3 },
    wheelZooms: 0.008,
    wheelReaches: 100,
    notch: { zooms: 0.003, reaches: 120 },
    press({ key }) {
      if (key === 'Escape') app.back();
      return key === 'Escape';
    },
    changed: begin,
  });

  return { isTouched: () => fingers > 0, zoomBy };
}
