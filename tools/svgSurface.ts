/** Takes what a canvas would be told to draw and writes it down as SVG, so that canvas drawings can stand on a sheet. */
class Gradient {
  private stops = '';
  constructor(readonly id: string, private readonly line: readonly number[]) {}
  addColorStop(at: number, colour: string) {
    this.stops += `<stop offset="${at}" stop-color="${colour}"/>`;
  }
  /**
   * Read only when the sheet is written, so stops added after a fill still count. `userSpaceOnUse`
   * keeps the line in the drawing's coordinates, as on a canvas.
   */
  get svg() {
    const [x1, y1, x2, y2] = this.line;
    return `<linearGradient id="${this.id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${this.stops}</linearGradient>`;
  }
}

/**
 * Counted across all surfaces, because ids must not repeat when several drawings share one page.
 */
let gradients = 0;
const short = (values: readonly number[]) => values.map((value) => Math.round(value * 100) / 100).join(' ');

/** Only the strokes, curves and colours that the animals are painted with. */
export function svgSurface() {
  let svg = '';
  let path = '';
  const used = new Set<Gradient>();
  // Remembers a gradient once something is painted with it; one that is never used stays out of
  // `defs`.
  const paint = (colour: string | Gradient) => {
    if (typeof colour === 'string') return colour;
    used.add(colour);
    return `url(#${colour.id})`;
  };
  const surface = {
    fillStyle: '' as string | Gradient,
    strokeStyle: '' as string | Gradient,
    lineWidth: 1,
    lineCap: '',
    lineJoin: '',
    beginPath: () => void (path = ''),
    moveTo: (...to: number[]) => void (path += `M${short(to)}`),
    // SVG paths must begin with a move, so a line on an empty path becomes one.
    lineTo: (...to: number[]) => void (path += `${path ? 'L' : 'M'}${short(to)}`),
    quadraticCurveTo: (...to: number[]) => void (path += `Q${short(to)}`),
    closePath: () => void (path += 'Z'),
    // Two half arcs, since SVG draws nothing for an arc that ends where it starts. With x 10, y
    // 10, rx 4 and no tilt it runs from 6 to 14 and back. The tilt comes in radians and is written
    // in degrees.
    ellipse(x: number, y: number, rx: number, ry: number, tilt: number) {
      const [across, down] = [rx * Math.cos(tilt), rx * Math.sin(tilt)];
      const arc = `A${short([rx, ry, (tilt * 180) / Math.PI])} 1 1 `;
      path += `M${short([x - across, y - down])}${arc}${short([x + across, y + down])}${arc}${short([x - across, y - down])}`;
    },
    // Leaves `path` alone, so a `stroke` that follows outlines the same shape.
    fill: () => void (svg += `<path d="${path}" fill="${paint(surface.fillStyle)}"/>`),
    stroke: () => void (svg += `<path d="${path}" fill="none" stroke="${paint(surface.strokeStyle)}" stroke-width="${surface.lineWidth}" stroke-linecap="round" stroke-linejoin="round"/>`),
    createLinearGradient: (...line: number[]) => new Gradient(`gradient${gradients++}`, line),
  };
  return {
    surface: surface as unknown as CanvasRenderingContext2D,
    drawn: () => `<defs>${[...used].map((gradient) => gradient.svg).join('')}</defs>${svg}`,
  };
}
