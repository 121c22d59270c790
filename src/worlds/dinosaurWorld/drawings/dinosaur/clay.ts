/**
 * Shapes that animals are modelled from: round pieces in the animal's own space, seen from above at a slant. x runs along the
 * body to the nose, h upwards, z across. Two pieces and the skin between them make one flat outline, so that a leg stays a leg
 * from every side.
 */
export type Spot = readonly [x: number, h: number, z: number];
export type Piece = readonly [x: number, h: number, z: number, rx: number, ry: number, rz: number];
export type Paint = string | CanvasGradient;

export interface Box {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** How much of the ground's depth is seen. */
const slant = 0.37;
const upright = Math.sqrt(1 - slant * slant);

const steps = 32;
const compass = Float64Array.from({ length: 2 * steps }, (_, index) => (index % 2 ? Math.sin : Math.cos)((Math.floor(index / 2) / steps) * 2 * Math.PI));
/** The pieces of one shape as they are seen, five numbers each: thousands a second need no objects of their own. */
const seen = new Float64Array(5 * 6);

export function createClay(surface: CanvasRenderingContext2D, yaw: number) {
  const c = Math.cos(yaw);
  const s = Math.sin(yaw);
  const box: Box = { left: Infinity, right: -Infinity, top: Infinity, bottom: -Infinity };

  const across = (x: number, z: number) => x * c - z * s;
  const down = (x: number, h: number, z: number) => slant * (x * s + z * c) - upright * h;

  function widen(x: number, y: number) {
    if (x < box.left) box.left = x;
    if (x > box.right) box.right = x;
    if (y < box.top) box.top = y;
    if (y > box.bottom) box.bottom = y;
  }

  /** The ellipse that a piece shows: its middle and its quadratic form. */
  function see(piece: Piece, slot: number) {
    const [x, h, z, rx, ry, rz] = piece;
    const longX = rx * rx;
    const longZ = rz * rz;
    const at = slot * 5;
    seen[at] = across(x, z);
    seen[at + 1] = down(x, h, z);
    seen[at + 2] = longX * c * c + longZ * s * s;
    seen[at + 3] = slant * s * c * (longX - longZ);
    seen[at + 4] = slant * slant * (longX * s * s + longZ * c * c) + upright * upright * ry * ry;
  }

  return {
    surface,
    box,
    facing: c,
    /** The side that is turned to us. */
    near: c >= 0 ? 1 : -1,
    /** What lies nearer is painted later. */
    depth: (x: number, z: number) => x * s + z * c,
    point: ([x, h, z]: Spot) => ({ x: across(x, z), y: down(x, h, z) }),

    hull(pieces: readonly Piece[], fill: Paint) {
      const end = pieces.length * 5;
      for (let slot = 0; slot < pieces.length; slot++) see(pieces[slot]!, slot);
      surface.fillStyle = fill;
      surface.beginPath();
      for (let step = 0; step < steps; step++) {
        const dx = compass[2 * step]!;
        const dy = compass[2 * step + 1]!;
        let farthest = -Infinity;
        let x = 0;
        let y = 0;
        for (let at = 0; at < end; at += 5) {
          const towardsX = seen[at + 2]! * dx + seen[at + 3]! * dy;
          const towardsY = seen[at + 3]! * dx + seen[at + 4]! * dy;
          const reach = Math.sqrt(Math.max(0.00001, dx * towardsX + dy * towardsY));
          const away = seen[at]! * dx + seen[at + 1]! * dy + reach;
          if (away <= farthest) continue;
          farthest = away;
          x = seen[at]! + towardsX / reach;
          y = seen[at + 1]! + towardsY / reach;
        }
        if (step) surface.lineTo(x, y);
        else surface.moveTo(x, y);
        if (step % 8 === 0) widen(x, y);
      }
      surface.closePath();
      surface.fill();
    },

    dot(piece: Piece, fill: Paint) {
      see(piece, 0);
      const [u, v, a, b, d] = seen as unknown as [number, number, number, number, number];
      const spread = Math.hypot(a - d, 2 * b);
      surface.fillStyle = fill;
      surface.beginPath();
      surface.ellipse(u, v, Math.sqrt((a + d + spread) / 2), Math.sqrt(Math.max(0.001, (a + d - spread) / 2)), Math.atan2(2 * b, a - d) / 2, 0, 2 * Math.PI);
      surface.fill();
      const [wide, high] = [Math.sqrt(a), Math.sqrt(d)];
      widen(u - wide, v - high);
      widen(u + wide, v + high);
    },

    line(spots: readonly Spot[], width: number, colour: Paint) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.lineCap = 'round';
      surface.lineJoin = 'round';
      surface.beginPath();
      for (const [x, h, z] of spots) surface.lineTo(across(x, z), down(x, h, z));
      surface.stroke();
    },

    /** A plate, spike, claw, feather or tooth. */
    fin(from: Spot, tip: Spot, back: Spot, colour: Paint) {
      const [ax, ay] = [across(from[0], from[2]), down(...from)];
      const [tx, ty] = [across(tip[0], tip[2]), down(...tip)];
      const [bx, by] = [across(back[0], back[2]), down(...back)];
      surface.fillStyle = colour;
      surface.beginPath();
      surface.moveTo(ax, ay);
      surface.quadraticCurveTo(ax + 0.58 * (tx - ax), ay + 0.33 * (ty - ay), tx, ty);
      surface.quadraticCurveTo(bx + 0.63 * (tx - bx), by + 0.45 * (ty - by), bx, by);
      surface.closePath();
      surface.fill();
      widen(tx, ty);
    },
  };
}

export type Clay = ReturnType<typeof createClay>;
