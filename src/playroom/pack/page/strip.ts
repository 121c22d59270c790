/** Pictures side by side, as one land to wander through: along the longer side of the window, in as many rows as fit. */
import { clamp } from '../../../lib/clamp';
import { element } from '../../../lib/page/element';
import { reducedMotion } from '../../../lib/page/motion';
import { createRoaming } from '../../../lib/page/roaming';
import type { Load, Touch } from '../../../lib/page/touch';
import type { OpenPicture } from './picture';

/** A row is at least so many pixels high, a column so wide. */
const least = { row: 300, column: 380 };
const slows = 3.5;
/** What the buttons need; in a flat window all of them stand in the sky. */
const upright = { top: 68, bottom: 76 };
const flat = { top: 54, bottom: 6 };
const flatHeight = 600;

export function createStrip(pictures: readonly OpenPicture[], touch: Touch) {
  const land = element('div', { class: 'strip' }, ...pictures.map(({ root }) => root));
  const root = element('div', { class: 'ground' }, land);
  let [offset, length, lies, speed] = [0, 0, false, 0];
  /** Pictures in a row and rows, how long one picture is, and how much of the land is in the window. */
  let [each, lanes, size, seen] = [1, 1, 0, 0];
  const place = (next: number) => {
    offset = clamp(next, Math.min(0, -length), 0);
    land.style.transform = lies ? `translateX(${offset}px)` : `translateY(${offset}px)`;
  };
  const along = ({ x, y }: { x: number; y: number }) => (lies ? x : y);

  const roaming = createRoaming(
    {
      stop: () => void (speed = 0),
      grab(at) {
        const from = offset - along(at);
        return (to) => place(from + along(to));
      },
      glide: (swing) => void (speed = along(swing) * 1000),
    },
    { glides: () => !reducedMotion(), holdsAfter: 9 },
  );
  touch.follow(root, (start) => {
    const hand = roaming.land(start);
    return { move: (to) => hand.move(to, to.time), lift: ({ time }) => hand.lift(time), lose: hand.lose };
  });
  root.addEventListener('wheel', ({ deltaX, deltaY }) => place(offset - deltaX - deltaY), { passive: true });
  // Whoever comes by keyboard sees where they are.
  root.addEventListener('focusin', ({ target }) => {
    const picture = (target as Element).closest<HTMLElement>('.picture');
    if (!picture || !(target as Element).matches(':focus-visible')) return;
    root.scrollTo(0, 0);
    place(-(lies ? picture.offsetLeft : picture.offsetTop));
  });

  return {
    root,
    /** A finger that began on a thing goes on through the land. */
    wander(): Load {
      let hand: ReturnType<typeof roaming.land> | undefined;
      return {
        move(to) {
          hand ??= roaming.land(to);
          hand.move(to, performance.now());
        },
        drop: () => hand?.lift(performance.now()),
        back: () => hand?.lose(),
      };
    },
    resize(width: number, height: number) {
      const { width: across, height: down } = pictures[0]!;
      const before = length ? offset / length : 0;
      lies = width > height;
      const margin = lies && height <= flatHeight ? flat : upright;
      const free = height - margin.top - margin.bottom;
      lanes = Math.max(1, lies ? Math.floor(free / least.row) : Math.floor(width / least.column));
      each = Math.ceil(pictures.length / lanes);
      // Where all of them fit, they fill the window.
      const unit = lies ? Math.max(free / lanes / down, width / each / across) : width / lanes / across;
      size = unit * (lies ? across : down);
      seen = lies ? width : height;
      length = Math.max(0, each * size - (lies ? width : free));
      land.style.width = `${Math.ceil((lies ? each : lanes) * across * unit)}px`;
      land.style.top = `${margin.top + Math.max(0, lies ? free - lanes * down * unit : (free - each * size) / 2)}px`;
      pictures.forEach((picture, index) => {
        picture.resize(unit);
        picture.root.classList.toggle('below', index >= (lies ? each : lanes));
      });
      place(before * length);
    },
    step(seconds: number) {
      if (Math.abs(speed) > 4) place(offset + speed * seconds);
      speed *= Math.exp(-slows * seconds);
      // What is out of sight stands still, but for balloons that fly into it.
      pictures.forEach((picture, index) => {
        const start = offset + size * (lies ? index % each : Math.floor(index / lanes));
        if (start < seen + size / 3 && start + size > 0) picture.draw(seconds);
      });
    },
  };
}
