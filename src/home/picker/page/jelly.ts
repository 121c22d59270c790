/** A bubble's skin lags behind its motion like jelly: it stretches when thrown and quivers when it bumps. */
interface Jelly {
  x: number;
  y: number;
  vx: number;
  vy: number;
  size: number;
  growth: number;
}

const stiffness = 260;
const damping = 11;
const stretchPerSpeed = 0.00032;
const mostStretch = 0.17;
const heldSize = 1.07;

export const stillJelly = (): Jelly => ({ x: 0, y: 0, vx: 0, vy: 0, size: 1, growth: 0 });

export function quiver(jelly: Jelly, speedX: number, speedY: number, held: boolean, seconds: number) {
  jelly.vx += (stiffness * (speedX * stretchPerSpeed - jelly.x) - damping * jelly.vx) * seconds;
  jelly.vy += (stiffness * (speedY * stretchPerSpeed - jelly.y) - damping * jelly.vy) * seconds;
  jelly.growth += (stiffness * ((held ? heldSize : 1) - jelly.size) - damping * jelly.growth) * seconds;
  jelly.x += jelly.vx * seconds;
  jelly.y += jelly.vy * seconds;
  jelly.size += jelly.growth * seconds;
}

/** Longer along the lag, narrower across it, never turned: pictures stay upright. */
export function jellyTransform({ x, y, size }: Jelly) {
  const lag = Math.hypot(x, y);
  if (lag < 0.004 && Math.abs(size - 1) < 0.003) return '';
  const stretch = Math.min(lag, mostStretch);
  const along = size * (1 + stretch);
  const across = size * (1 - stretch * 0.8);
  const cos = lag ? x / lag : 1;
  const sin = lag ? y / lag : 0;
  const a = along * cos * cos + across * sin * sin;
  const b = (along - across) * cos * sin;
  const d = along * sin * sin + across * cos * cos;
  return `matrix(${a.toFixed(4)},${b.toFixed(4)},${b.toFixed(4)},${d.toFixed(4)},0,0)`;
}
