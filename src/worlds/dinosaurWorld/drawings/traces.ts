/*
 * Paints the short-lived marks of the world: footprints, the dotted route and particles. Nothing
 * here moves or removes them; each look is worked out from the world's clock and the mark's time
 * of birth, so painting changes no state. Each painter sets the opacity back to 1 when it has
 * painted, since later drawings use the same surface.
 */
import type { Point } from '../land/bounds';
import type { World } from '../rules/world';
import { ellipse, type Surface } from './shapes';

const printLasts = 19;

/** Three toes in the mud. */
export function paintFootprints(surface: Surface, { footprints, clock }: World) {
  for (const { x, y, heading, born, big } of footprints) {
    const size = big ? 1.3 : 1;
    // Halfway through its time a print has an opacity of 0.21. The floor of 0 matters because a
    // canvas ignores a negative alpha and would keep the previous one.
    surface.globalAlpha = 0.42 * Math.max(0, 1 - (clock - born) / printLasts);
    const [cos, sin] = [Math.cos(heading) * size, 0.66 * Math.sin(heading) * size];
    ellipse(surface, x, y, 3 * size, 1.8 * size, '#6d5844');
    // The toes sit ahead of the pad and spread across the heading: at heading 0 and size 1 they
    // are 4.4 to the right, at -1.9, 0 and 1.9 down.
    for (const toe of [-1, 0, 1]) ellipse(surface, x + 4.4 * cos - 2.6 * toe * sin, y + 4.4 * sin + 1.9 * toe * Math.abs(cos), 1.9 * size, 1 * size, '#6d5844', Math.atan2(sin, cos));
  }
  surface.globalAlpha = 1;
}

/** The trail that a child traces, or that its dinosaur walks. */
export function paintTrail(surface: Surface, { trace, selected }: World) {
  // A trace in progress wins over the selected animal, whose goal shows only if its route was
  // drawn.
  const from = trace ? trace.animal : selected?.drawnRoute && selected;
  const points = trace ? trace.points : selected?.goal;
  if (!from || !points) return;
  let last: Point = from;
  surface.globalAlpha = 0.54;
  for (const point of points) {
    const [across, down] = [point.x - last.x, point.y - last.y];
    // A stretch of 50 gets 3 dots. Counting starts at 1, so a corner is not dotted twice and the
    // starting point stays bare.
    const dots = Math.max(1, Math.round(Math.hypot(across, down) / 19));
    for (let dot = 1; dot <= dots; dot++) {
      const part = dot / dots;
      ellipse(surface, last.x + across * part, last.y + down * part, 2.6, 1.8, '#8f7153', Math.atan2(down, across));
    }
    last = point;
  }
  surface.globalAlpha = 1;
}

export function paintParticles(surface: Surface, { particles, clock }: World) {
  surface.strokeStyle = '#effff6';
  for (const { kind, x, y, vx, vy, size, born, life, colour } of particles) {
    const age = clock - born;
    const left = 1 - age / life;
    if (left <= 0) continue;
    if (kind === 'dot') {
      surface.globalAlpha = left;
      // The squared age makes dots fall ever faster, whatever speed they began with.
      ellipse(surface, x + vx * age, y + vy * age + 67 * age * age, size, 0.69 * size, colour);
      continue;
    }
    if (kind === 'dust') {
      surface.globalAlpha = 0.6 * left;
      ellipse(surface, x + vx * age, y + vy * age, size * (1.4 - 0.6 * left), size * (0.9 - 0.4 * left), colour);
      continue;
    }
    surface.lineWidth = 1.8;
    for (const [more, strength] of [[0, 0.86], [4, 0.38]] as const) {
      // For these rings size sets how fast the radius grows, not how large it begins.
      const radius = 5 + 34 * size * age + more;
      surface.globalAlpha = strength * left;
      surface.beginPath();
      surface.ellipse(x, y, radius, 0.4 * radius, 0, 0, 2 * Math.PI);
      surface.stroke();
    }
  }
  surface.globalAlpha = 1;
}
