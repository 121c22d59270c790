import { reducedMotion } from '../../../lib/page/motion';

const every = 1300;

function isInWindow(eyes: Element) {
  const { x, y } = eyes.getBoundingClientRect();
  return x > 0 && x < window.innerWidth && y > 0 && y < window.innerHeight;
}

/**
 * Somebody in sight blinks, then somebody else: the family is alive even while nobody plays. Each blink is a short movement
 * of its own, since one that never ends would keep a phone busy.
 */
export function startBlinking(house: Element, isActive: () => boolean) {
  setInterval(() => {
    if (!isActive() || reducedMotion()) return;
    const eyes = [...house.querySelectorAll('[data-item]:not(.hidden, .unseen) .eyes')].filter(isInWindow);
    eyes[Math.floor(Math.random() * eyes.length)]?.animate([{ transform: 'scaleY(1)' }, { transform: 'scaleY(0.1)' }, { transform: 'scaleY(1)' }], 180);
  }, every);
}
