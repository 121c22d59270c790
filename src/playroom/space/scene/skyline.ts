/*
 * Samples a height function once at even steps and then works from the stored heights alone.
 * Single heights are read by blending two neighbours, while drawing joins the samples with
 * straight lines, so both follow the same edge. Filling and stroking open their own path and let
 * followLine add the points to it.
 */
import type { Surface } from '../../../lib/page/pathArt';

/** The upper edge of something long: a height every so many units. */
export interface Skyline {
  x0: number;
  step: number;
  heights: Float32Array;
}

export const skyline = (x0: number, x1: number, step: number, heightAt: (x: number) => number): Skyline => ({
  x0,
  step,
  heights: Float32Array.from({ length: Math.ceil((x1 - x0) / step) + 1 }, (_, index) => heightAt(x0 + step * index)),
});

export function heightOf({ x0, step, heights }: Skyline, x: number) {
  // Stopping just short of the last sample keeps index + 1 inside the array: with five heights, at
  // is 3.999 at most and index 3. Places beyond either end get the height of that end.
  const at = Math.min(heights.length - 1.001, Math.max(0, (x - x0) / step));
  const index = Math.floor(at);
  return heights[index]! + (heights[index + 1]! - heights[index]!) * (at - index);
}

/** Adds the edge between two places to the path, moved aside if wanted. */
export function followLine(surface: Surface, { x0, step, heights }: Skyline, from: number, to: number, dx = 0, dy = 0) {
  // Rounded outwards, so the line reaches past both places instead of stopping short of them.
  const first = Math.max(0, Math.floor((from - dx - x0) / step));
  const last = Math.min(heights.length - 1, Math.ceil((to - dx - x0) / step));
  for (let index = first; index <= last; index += 1) surface.lineTo(x0 + step * index + dx, heights[index]! + dy);
}

/** Fills everything under the edge, down to a depth. */
export function fillUnder(surface: Surface, line: Skyline, from: number, to: number, colour: string | CanvasGradient, dx = 0, dy = 0, bottom = 1000) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.moveTo(from - line.step, bottom);
  followLine(surface, line, from, to, dx, dy);
  surface.lineTo(to + line.step, bottom);
  surface.fill();
}

export function strokeLine(surface: Surface, line: Skyline, from: number, to: number, colour: string, width: number, dy = 0) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineJoin = 'round';
  surface.beginPath();
  // No moveTo is needed: on an empty path the first lineTo only sets the start.
  followLine(surface, line, from, to, 0, dy);
  surface.stroke();
}
