export interface Pendulum {
  /** From hanging straight down, in radians. */
  angle: number;
  speed: number;
  /** How often it would swing to and fro in a second. */
  often: number;
}

const air = 0.1;
const bearing = 0.03;

/** One step of a swing. Answers whether it has passed its lowest point. */
export function swing(pendulum: Pendulum, seconds: number) {
  const before = pendulum.angle;
  pendulum.speed -= (2 * Math.PI * pendulum.often) ** 2 * Math.sin(before) * seconds;
  pendulum.speed *= Math.exp(-air * seconds);
  const rubbed = bearing * seconds;
  pendulum.speed = Math.abs(pendulum.speed) <= rubbed ? 0 : pendulum.speed - Math.sign(pendulum.speed) * rubbed;
  pendulum.angle += pendulum.speed * seconds;
  // The bearing holds what hardly swings any more.
  if (Math.abs(pendulum.angle) < 0.01 && Math.abs(pendulum.speed) < 0.02) Object.assign(pendulum, { angle: 0, speed: 0 });
  return before !== 0 && pendulum.angle !== 0 && Math.sign(before) !== Math.sign(pendulum.angle);
}
