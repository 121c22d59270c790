/*
 * Lays out a row of ice blocks once and paints them over a sea that fills the view. The blocks'
 * shapes are built around their own left end and the waterline, so painting shifts the surface to
 * a block, fills its three shapes and shifts it back. Glints and bobbing come from t and x alone,
 * so nothing is stored between frames.
 */
import { rgba, shade } from '../../rules/colours';
import { oval } from '../shapes';
import { row, type Build } from './layer';

/** Ice that has broken off and bobs in the sea. */
export const icebergs: Build<'icebergs'> = ({ y, color, water }, bed) => {
  const { r } = bed;
  const bergs = row(bed, (x) => {
    // The order of the draws is part of the layout: gap, width, height. Another call to r() in
    // between deals different icebergs from here on.
    const apart = 180 + 220 * r();
    const [w, h] = [90 + 160 * r(), 26 + 50 * r()];
    return [
      {
        x,
        w,
        block: new Path2D(`M0 8L${0.07 * w} ${-0.62 * h}Q${0.1 * w} ${-0.86 * h} ${0.2 * w} ${-0.9 * h}L${0.52 * w} ${-h}Q${0.62 * w} ${-h} ${0.68 * w} ${-0.8 * h}L${0.84 * w} ${-0.56 * h}Q${0.93 * w} ${-0.5 * h} ${w} 8Z`),
        top: new Path2D(`M${0.09 * w} ${-0.7 * h}Q${0.12 * w} ${-0.87 * h} ${0.2 * w} ${-0.9 * h}L${0.52 * w} ${-h}Q${0.62 * w} ${-h} ${0.67 * w} ${-0.82 * h}L${0.5 * w} ${-0.7 * h}L${0.34 * w} ${-0.76 * h}L${0.24 * w} ${-0.58 * h}Z`),
        side: new Path2D(`M${0.67 * w} ${-0.82 * h}L${0.84 * w} ${-0.56 * h}Q${0.93 * w} ${-0.5 * h} ${w} 8H${0.56 * w}L${0.6 * w} ${-0.4 * h}Z`),
      },
      apart,
    ];
  });
  return {
    paint(surface, { t }, from, to) {
      surface.fillStyle = water;
      surface.fillRect(from, y - 4, to - from, 404);
      surface.fillStyle = rgba(shade(water, -0.12), 0.5);
      surface.fillRect(from, y + 26, to - from, 380);
      surface.fillStyle = rgba('#ffffff', 0.35);
      surface.beginPath();
      // Starting at a multiple of 90 ties the glints to places in the sea. With from at 200 or 260
      // the first x is 180 either way, so they stay put when the view moves.
      for (let x = Math.floor(from / 90) * 90; x < to + 45; x += 90) {
        const drift = 9 * Math.sin(0.5 * t + x);
        oval(surface, x + drift, y + 10 + 5 * Math.sin(x), 18, 1.6);
        oval(surface, x + 45 - drift, y + 34 + 7 * Math.sin(2 * x), 26, 2);
      }
      surface.fill();
      for (const { x, w, block, top, side } of bergs) {
        if (x + w < from || x > to) continue;
        const bob = 1.5 * Math.sin(0.6 * t + x);
        // The pale patch of water is drawn before the shift, so it lies still while the ice bobs.
        surface.fillStyle = rgba('#ffffff', 0.3);
        surface.beginPath();
        oval(surface, x + w / 2, y + 7, 0.56 * w, 5);
        surface.fill();
        surface.translate(x, y + bob);
        surface.fillStyle = color;
        surface.fill(block);
        surface.fillStyle = '#ffffff';
        surface.fill(top);
        surface.fillStyle = rgba('#9cc3dc', 0.45);
        surface.fill(side);
        // Undoes the shift exactly, with the same bob. Otherwise the next iceberg would be drawn
        // relative to this one.
        surface.translate(-x, -y - bob);
      }
    },
  };
};
