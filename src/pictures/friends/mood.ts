/** What the faces of Rabbit and Bird can show. */
import { ink } from '../palette';
import { dot, line, oval } from '../shapes';

export interface FriendMood {
  eyes?: 'open' | 'wide' | 'shut' | 'happy';
  mouth?: 'smile' | 'small' | 'open' | 'laugh' | 'oh';
  /** Where the eyes go: -1 to 1 each way. */
  look?: readonly [x: number, y: number];
}

export function friendEye(x: number, y: number, size: number, { eyes = 'open', look = [0, 0] }: FriendMood) {
  // A quadratic curve reaches half as far as its control point, so at size 14 the lid dips 6.3.
  if (eyes === 'shut') return line(`M${x - size} ${y}q${size} ${size * 0.9} ${size * 2} 0`, ink, size * 0.5);
  if (eyes === 'happy') return line(`M${x - size} ${y + size * 0.3}q${size} ${-size * 1.5} ${size * 2} 0`, ink, size * 0.5);
  // A full look moves the pupil by 0.45 of the size and is not clamped; shut and happy eyes have
  // returned by now and ignore it.
  const [across, down] = [x + look[0] * size * 0.45, y + look[1] * size * 0.45];
  // The white stays put; for a sideways look the pupil's 0.84 + 0.45 still fits within 1.35.
  const white = eyes === 'wide' ? oval(x, y, size * 1.35, size * 1.55, '#fff') : '';
  return white + oval(across, down, size * 0.84, size, ink) + dot(across - size * 0.28, down - size * 0.36, size * 0.3, '#fff');
}
