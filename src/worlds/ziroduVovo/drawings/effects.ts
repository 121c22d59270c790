/*
 * Paints short-lived effects that move along a path and fade. drawEffects turns age and lifetime
 * into a part from 0 to 1, moves the origin to the effect and hands both on to the drawing for its
 * kind. The drawings work around 0, 0 and may shift, turn or scale the surface freely, because
 * save and restore enclose each of them.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { Effect, EffectKind } from '../rules/effects';
import { drawGull } from './river';

interface Moment {
  /** Its age from 0 to 1. */
  part: number;
  angle: number;
  colour: string;
  /**
   * Unlike part, this does not stretch with the lifetime, so wings beat at the same pace in long
   * and short effects.
   */
  age: number;
}

/**
 * Height of a leap: 0 at both ends, 1 in the middle, and 0.75 at a quarter of the way.
 */
const arc = (part: number) => 4 * part * (1 - part);

function ring(surface: Surface, { part }: Moment) {
  surface.strokeStyle = '#fffbe6';
  surface.lineWidth = 3.4 - 2.8 * part;
  surface.beginPath();
  surface.ellipse(0, 0, 6 + 25 * part, 2 + 8 * part, 0, 0, 2 * Math.PI);
  surface.stroke();
}

function drop(surface: Surface, { part, angle, colour }: Moment) {
  const x = 50 * Math.cos(angle) * part * 0.4 + 32 * part;
  // The angle spreads the drops, and all drift right and down as well. At angle 0 a drop passes
  // (26, -7) halfway and ends at (52, 30).
  const y = 50 * Math.sin(angle) * part * 0.24 - 22 * arc(part) + 30 * part;
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, 2, 3.2, -0.3, 0, 2 * Math.PI);
  surface.fill();
}

function gull(surface: Surface, { part, age }: Moment) {
  drawGull(surface, 115 * part, -42 * part - 34 * arc(part), 1, true, age);
}

function letter(surface: Surface, { part }: Moment) {
  const x = 67 * part;
  const y = -40 - 36 * arc(part);
  surface.translate(x, y);
  surface.rotate(0.5 * Math.sin(part * 9));
  surface.fillStyle = '#fffaf0';
  surface.fillRect(-9, -6, 18, 12);
  surface.strokeStyle = '#df5a49';
  surface.lineWidth = 1.6;
  surface.beginPath();
  surface.moveTo(-9, -6);
  surface.lineTo(0, 1);
  surface.lineTo(9, -6);
  surface.stroke();
}

function butterfly(surface: Surface, { part, angle, colour, age }: Moment) {
  // Never below 0.35, so the wings narrow but do not vanish.
  const beat = 0.35 + 0.65 * Math.abs(Math.sin(13 * age));
  // They unfold as they leave: so many big ones in one place would be a blot.
  const size = Math.min(1, 0.3 + 2.2 * age);
  surface.translate((9 + 34 * part) * Math.cos(angle) + 13 * Math.sin(5 * age + angle), 34 * Math.sin(angle) * part * 0.5 - 26 - 21 * part);
  surface.scale(size, size);
  surface.fillStyle = colour;
  surface.beginPath();
  for (const side of [-1, 1]) {
    surface.ellipse(side * 4 * beat, -2, 4.2 * beat, 5, side * 0.5, 0, 2 * Math.PI);
    // Closing each wing keeps the fill from covering the area between the ellipses.
    surface.closePath();
    surface.ellipse(side * 3 * beat, 3, 2.8 * beat, 3, 0, 0, 2 * Math.PI);
    surface.closePath();
  }
  surface.fill();
  surface.fillStyle = '#4a3440';
  surface.fillRect(-0.8, -5, 1.6, 10);
}

function fish(surface: Surface, { part, angle, colour }: Moment) {
  const way = Math.cos(angle) < 0 ? -1 : 1;
  surface.translate((13 + 34 * part) * way, -25 * arc(part));
  // Mirrors the fish after it is moved, so that its nose, drawn towards +x, leads either way. The
  // turn that follows then tips it from nose up to nose down on both sides.
  surface.scale(way, 1);
  surface.rotate(-0.9 + 1.8 * part);
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(9, 0);
  surface.quadraticCurveTo(0, -7, -8, 0);
  surface.lineTo(-13, -4.5);
  surface.lineTo(-13, 4.5);
  surface.lineTo(-8, 0);
  surface.quadraticCurveTo(0, 7, 9, 0);
  surface.fill();
  surface.fillStyle = '#3b2f3f';
  surface.fillRect(4, -2, 1.8, 1.8);
}

function spark(surface: Surface, { part, angle, colour }: Moment) {
  const size = 5 - 3 * part;
  surface.translate(34 * Math.cos(angle) * part, 34 * Math.sin(angle) * part * 0.6 - 16 * part);
  surface.fillStyle = colour;
  surface.beginPath();
  for (let tip = 0; tip < 8; tip++) {
    // Long and short tips alternate into a four-pointed star: 6.5 and 1.7 at the start.
    const reach = tip % 2 ? size * 0.34 : size * 1.3;
    surface.lineTo(reach * Math.sin((tip * Math.PI) / 4), -reach * Math.cos((tip * Math.PI) / 4));
  }
  surface.fill();
}

const drawings: Record<EffectKind, (surface: Surface, moment: Moment) => void> = { ring, drop, gull, letter, butterfly, fish, spark };

export function drawEffects(surface: Surface, effects: readonly Effect[]) {
  for (const { x, y, kind, colour, angle, age, lasts } of effects) {
    const part = age / lasts;
    surface.save();
    // Fades late: three quarters are left at half the lifetime. Age must not exceed lasts, since
    // canvas ignores a negative alpha and the effect would show again.
    surface.globalAlpha = 1 - part * part;
    surface.translate(x, y);
    drawings[kind](surface, { part, angle, colour, age });
    surface.restore();
  }
}
