/*
 * Draws a clam that opens after a touch. tap sets on.clam to 1, draw turns that level into the
 * angle of the upper half, and calms gives the rate at which the level sinks, so the shell closes
 * by itself.
 */
import { smooth } from '../../rules/numbers';
import { fillOval, sparkle, twinkle } from '../shapes';
import type { MakeFeature } from './feature';

/**
 * With up at 1 the half arches upwards, at -1 it is mirrored downwards. The edge shape comes first
 * and reaches 76 across against 75 for the coloured one, so a thin outline shows.
 */
const half = (surface: CanvasRenderingContext2D, colour: string, edge: string, up: 1 | -1) => {
  surface.fillStyle = edge;
  surface.beginPath();
  surface.moveTo(0, 3 * up);
  surface.bezierCurveTo(4, -24 * up, 70, -26 * up, 76, 3 * up);
  surface.fill();
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(0, 0);
  // The rim waves, one wave to each rib.
  for (let rib = 0; rib < 5; rib += 1) surface.quadraticCurveTo(15 * rib + 7.5, 7 * up, 15 * rib + 15, 0);
  surface.bezierCurveTo(70, -24 * up, 6, -26 * up, 0, 0);
  surface.fill();
  surface.strokeStyle = edge;
  surface.lineWidth = 2.4;
  surface.lineCap = 'round';
  surface.beginPath();
  for (let rib = 0; rib < 5; rib += 1) {
    surface.moveTo(12 + 13 * rib, -2 * up);
    surface.quadraticCurveTo(20 + 9 * rib, -10 * up, 27 + 5.4 * rib, -16 * up);
  }
  surface.stroke();
};

/** It opens for a touch and shows its pearl. */
export const clam: MakeFeature = (scenery, { x: fx = 0 }) => {
  const { camera, groundY, particles, app, on } = scenery;
  return {
    calms: 0.25,
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy);
      return Math.abs(x - fx) < 50 && Math.abs(y - groundY(fx) + 12) < 40;
    },
    tap() {
      on.clam = 1;
      app.sound.chime(1300);
      particles.burst(fx, groundY(fx) - 20, 'bubble', 10, '#e9fbff', { v: 60, up: 80, life: 1.6, s: 5 });
    },
    draw(surface) {
      const open = smooth(0, 0.25, on.clam ?? 0);
      const y = groundY(fx) - 8;
      surface.save();
      surface.translate(fx - 38, y);
      fillOval(surface, 'rgba(90,70,50,0.22)', 40, 16, 46, 6);
      half(surface, '#c7a2d9', '#a782bf', -1);
      // The pearl goes between the two halves: painted later it would cover the upper one, earlier
      // the lower one.
      if (open > 0) {
        fillOval(surface, '#8a5f9c', 39, 1, 33, 6);
        fillOval(surface, '#e6dfee', 42, -5, 9.5);
        fillOval(surface, '#ffffff', 39, -8, 4);
        sparkle(surface, '#ffffff', 52, -17, 9 * open * twinkle(scenery.t, 0, 5));
      }
      // The origin is the hinge at the left end. Turning after the pearl is drawn moves just the
      // upper half, by up to 0.8 radians, about 46 degrees.
      surface.rotate(-0.8 * open);
      half(surface, '#d8b8e6', '#b08cc6', 1);
      surface.restore();
    },
  };
};
