/*
 * Moves a column of dust to and fro, lets a touch speed it up, and draws it as stacked ovals, arcs
 * and grains. The position comes from scenery.t alone, so hit, update and draw agree on it without
 * storing it. tap raises on.dustdevil, which update reads to spin faster, throw more dust and draw
 * in nearby creatures. update also adds up the turn that draw uses for the arcs.
 */
import { rgba } from '../../rules/colours';
import { hash, TAU } from '../../rules/numbers';
import { oval } from '../shapes';
import { r, type MakeFeature } from './feature';

/**
 * Made once, so a grain keeps its height, length and tone from frame to frame.
 */
const grains = Array.from({ length: 130 }, (_, i) => ({ h: hash(i), start: 2.4 * i, length: 1.5 + 3 * hash(i + 30), tone: Math.floor(3 * hash(i + 20)), isDark: i % 3 === 0 }));

/** A whirl of dust that wanders over the plain. */
export const dustdevil: MakeFeature = (scenery, { x: x0 = 0 }) => {
  const { camera, groundY, particles, on, app, troupe } = scenery;
  let spun = 0;
  // Swings up to 500 to either side of x0; a full round takes about 42 seconds.
  const place = () => x0 + 500 * Math.sin(0.15 * scenery.t);
  return {
    calms: 0.4,
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy);
      const at = place();
      return Math.abs(x - at) < 60 && y > groundY(at) - 220 && y < groundY(at) + 10;
    },
    tap() {
      on.dustdevil = 1;
      app.sound.gust();
    },
    update(seconds) {
      const level = on.dustdevil ?? 0;
      const sp = 1 + 3 * level;
      const x = place();
      // The turn is summed step by step because sp changes: multiplying the time by sp would make
      // the arcs jump whenever the level moves.
      spun += 4 * sp * seconds;
      // At rest this gives about 20 grains a second. At most one comes per update, so at level 1
      // and 60 updates a second the chance, 80/60, is above 1 and each update adds one.
      if (r() < 20 * sp * seconds) particles.add({ k: 'dust', x: x + 30 * (r() - 0.5), y: groundY(x), vx: 80 * sp * (r() - 0.5), vy: -40 - 60 * sp * r(), max: 2, s: 2 + 2 * r(), col: '#cf9f8c' });
      if (level <= 0.5) return;
      for (const creature of troupe.cr) if (creature.id === 'dusty-roller' && Math.abs(creature.x - x) < 300) creature.tx = x + 60 * Math.sin(3 * scenery.t);
    },
    draw(surface) {
      const { t, surge } = scenery;
      const x = place();
      const [from, to] = camera.range();
      if (x + 130 < from || x - 130 > to) return;
      const floor = groundY(x);
      for (let ring = 0; ring < 14; ring += 1) {
        const h = ring / 13;
        surface.fillStyle = rgba('#d4a493', 0.18 + 0.1 * (1 - h));
        surface.beginPath();
        oval(surface, x + 12 * h * Math.sin(1.3 * t + 3 * h), floor - 200 * h, 10 + 55 * h, 9 + 5 * h);
        surface.fill();
      }
      surface.strokeStyle = rgba('#f3d7c6', 0.6);
      surface.lineWidth = 2.5;
      surface.lineCap = 'round';
      surface.beginPath();
      for (let ring = 1; ring < 14; ring += 2) {
        const h = ring / 13;
        const [at, turn] = [x + 12 * h * Math.sin(1.3 * t + 3 * h), (spun + 2 * ring) % TAU];
        const [rx, ry] = [0.85 * (10 + 55 * h), 7 + 4 * h];
        // Without this move the path would join the end of the last arc to the start of the next
        // with a straight line.
        surface.moveTo(at + rx * Math.cos(turn), floor - 200 * h + ry * Math.sin(turn));
        surface.ellipse(at, floor - 200 * h, rx, ry, 0, turn, turn + 1.7);
      }
      surface.stroke();
      for (let look = 0; look < 6; look += 1) {
        surface.fillStyle = rgba(look % 2 ? '#9a6348' : '#e7bb8d', 0.42 + 0.13 * Math.floor(look / 2));
        surface.beginPath();
        for (const { h, start, length, tone, isDark } of grains) {
          // Grains of one colour share a single path, so six fills do for all 130. Tone 2 and dark
          // gives look 5: the brown colour at 0.42 + 0.13 * 2 = 0.68.
          if (2 * tone + Number(isDark) !== look) continue;
          const angle = 4 * t + 3 * surge + start;
          const radius = 12 + 80 * h;
          oval(surface, x + radius * Math.cos(angle) + 25 * h * Math.sin(t + 5 * h), floor - 270 * h + 0.2 * radius * Math.sin(angle), length, 1.1, angle);
        }
        surface.fill();
      }
    },
  };
};
