/*
 * Draws a pond with swaying palms and grass, and sends ripples over the water when touched. tap
 * stores the birth times of the ripples, and draw works out their size and strength from the age,
 * so no update is needed. All movement follows scenery.t. Everything is drawn relative to the
 * ground at the middle of the pond.
 */
import { rgba, shade } from '../../rules/colours';
import { fillOval, oval } from '../shapes';
import type { MakeFeature } from './feature';

/**
 * For each palm: its place from the middle, its height, and the side it leans to.
 */
const palms = [[-70, 110, -1], [60, 130, 1], [85, 150, -1]] as const;
const trunk = '#a47c52';
const leaf = '#6f9a5a';
/** How far each reaches from the top of the trunk. */
const fronds = [[-40, 34], [42, 34], [-66, 14], [68, 12], [-50, -20], [52, -22]] as const;

/**
 * Draws one palm with its foot near height 0. Adding x to the sway keeps the palms out of step.
 * The palm at 60 leaning right has its tip at 86, give or take 3.
 */
function palm(surface: CanvasRenderingContext2D, x: number, high: number, lean: number, t: number) {
  const [top, sway] = [-high, 3 * Math.sin(0.8 * t + x)];
  const tip = x + 26 * lean + sway;
  surface.lineCap = 'round';
  // The wide stroke goes first; the narrow one on top sits further left, so a strip of the first
  // stays visible on the right.
  for (const [colour, width, dx] of [[shade(trunk, -0.14), 11, 1], [trunk, 7, -1.2]] as const) {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.beginPath();
    surface.moveTo(x + dx, 2);
    surface.quadraticCurveTo(x + dx + 2 * lean, 0.6 * top, tip + dx, top);
    surface.stroke();
  }
  fronds.forEach(([across, down], index) => {
    const [dx, dy] = [across + 2 * Math.sin(1.3 * t + index + x), down + 3 * Math.sin(1.1 * t + 2 * index + x)];
    surface.fillStyle = index % 2 ? leaf : shade(leaf, -0.13);
    surface.beginPath();
    surface.moveTo(tip, top - 3);
    // A hanging frond arches 20 above the crown; a rising one lifts its arch by dy as well. The
    // way back bends 17 lower, which gives the leaf its thickness.
    surface.quadraticCurveTo(tip + 0.5 * dx, top + Math.min(dy, 0) - 20, tip + dx, top + dy);
    surface.quadraticCurveTo(tip + 0.5 * dx, top + Math.min(dy, 0) - 3, tip, top + 5);
    surface.fill();
  });
  surface.fillStyle = '#8a5a34';
  surface.beginPath();
  oval(surface, tip - 5, top + 6, 5);
  oval(surface, tip + 5, top + 7, 5);
  surface.fill();
}

/** Water in the desert, under palms. */
export const oasis: MakeFeature = (scenery, { x: fx = 0 }) => {
  let ripples: number[] = [];
  const { camera, groundY, app } = scenery;
  return {
    hit(sx, sy) {
      const { x, y } = camera.toWorld(sx, sy);
      return Math.abs(x - fx) < 130 && y > groundY(fx) - 150 && y < groundY(fx) + 30;
    },
    tap() {
      // One ripple starts now and one a quarter second later; those older than 1.5 seconds are
      // dropped.
      ripples = [...ripples.filter((born) => scenery.t - born < 1.5), scenery.t, scenery.t + 0.25];
      app.sound.splash();
    },
    draw(surface) {
      const { t } = scenery;
      const [from, to] = camera.range();
      if (fx + 200 < from || fx - 200 > to) return;
      surface.save();
      surface.translate(fx, groundY(fx));
      fillOval(surface, '#9fae68', 0, 8, 122, 17);
      fillOval(surface, '#7db8cf', 0, 9, 95, 14);
      fillOval(surface, '#a6d4e2', -10, 7, 72, 8);
      surface.lineWidth = 2.5;
      for (const born of ripples) {
        const k = (t - born) / 1.5;
        // k is the part of its life that has passed: at 0 or less the second ripple is still
        // waiting, at 1 it is over. At 0.5 it is 35 wide and 5 high from the middle, at strength
        // 0.4.
        if (k <= 0 || k >= 1) continue;
        surface.strokeStyle = rgba('#ffffff', 0.8 * (1 - k));
        surface.beginPath();
        oval(surface, 0, 9, 70 * k, 10 * k);
        surface.stroke();
      }
      for (const [x, high, lean] of palms) palm(surface, x, high, lean, t);
      surface.strokeStyle = '#7f9c53';
      surface.lineWidth = 3;
      surface.beginPath();
      for (let blade = 0; blade < 9; blade += 1) {
        // Five blades stand on the left, from -122 to -86, and four on the right, from 83 to 110.
        const x = (blade < 5 ? -122 : 38) + 9 * blade;
        surface.moveTo(x, 18);
        surface.quadraticCurveTo(x, 8, x + 4 * Math.sin(t + blade) + 3, 2);
      }
      surface.stroke();
      surface.restore();
    },
  };
};
