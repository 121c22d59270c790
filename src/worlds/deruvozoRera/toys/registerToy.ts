import { Pen } from './pen';

/** Paints a toy that stands on the context's origin; the pulse (0 to 1) is its answer to a touch, the clock counts seconds. */
type ToyPainter = (context: CanvasRenderingContext2D, pulse: number, clock: number) => void;
type Drawing = (pen: Pen, pulse: number, clock: number) => void;

export const painters: Record<string, ToyPainter> = {};

/** The toy stands on a soft shadow, whose half-width may follow the pulse. */
export function registerToy(word: string, draw: Drawing, reach: number | ((pulse: number) => number) = 50) {
  painters[word] = (context, pulse, clock) => {
    context.save();
    groundShadow(context, typeof reach === 'number' ? reach : reach(pulse));
    draw(new Pen(context), pulse, clock);
    context.restore();
  };
}

function groundShadow(context: CanvasRenderingContext2D, reach: number) {
  const shadow = context.createRadialGradient(0, 0, 0, 0, 0, 1);
  shadow.addColorStop(0, 'rgba(66, 50, 38, .38)');
  shadow.addColorStop(0.55, 'rgba(66, 50, 38, .24)');
  shadow.addColorStop(1, 'rgba(66, 50, 38, 0)');
  context.save();
  context.translate(0, 1);
  context.scale(reach, 7);
  context.fillStyle = shadow;
  context.fillRect(-1, -1, 2, 2);
  context.restore();
}
