/** Gears, belt wheels and whatever else turns. What turns is painted once; the light on it stays where it is. */
import { box, draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Shaft } from '../rules/works';
import { handColour, shadow, tones, type Tone } from './tones';

/**
 * Builds painters for gears, pulleys, knobs and cranks out of coloured path pieces. A gear or
 * pulley gives round() a recipe for four parts, and the painter that comes back lays them down as
 * shadow, ring, light and spokes, turning all but the light. Painters are kept in maps by tooth
 * count or radius, so a wheel of a known size reuses the one made before. Tones are chosen at each
 * drawing and are no part of those keys.
 */
type Part = 'ring' | 'light' | 'spokes' | 'shadow';
type Look = `${Part} ${Tone}`;
type Paint = Readonly<Record<Part, (tone: Tone) => readonly Piece[]>>;
type Round = Pick<Shaft, 'x' | 'y' | 'angle'>;

/** From the middle of a gear to where its teeth meet others. */
const reachOf = (teeth: number) => 7 * teeth;

/** Something round about the origin, so far to each side, from its teeth to its spokes. */
export function round(reach: number, paint: Paint) {
  // The square must hold all that paint draws, measured from the middle. An 8-tooth gear has its
  // tooth tips at 62 and passes 65.
  const put = stamp<Look>({ left: -reach, top: -reach, right: reach, bottom: reach }, (surface, look) => {
    // Look is a part and a tone with one space between them, so neither may contain a space
    // itself.
    const [part, tone] = look.split(' ') as [Part, Tone];
    draw(surface, paint[part](tone));
  });
  function turned(surface: Surface, x: number, y: number, angle: number, look: Look) {
    const [across, down] = [Math.cos(angle), Math.sin(angle)];
    surface.save();
    // Turns about the origin and then moves to x, y, which is why the stamp is put at 0, 0.
    surface.transform(across, down, -down, across, x, y);
    put(surface, 0, 0, look);
    surface.restore();
  }
  return (surface: Surface, { x, y, angle }: Round, tone: Tone) => {
    // The shadow turns too, so that its teeth match those of the ring. Neither recipe looks at the
    // tone of a shadow, so one fixed tone spares a separate look for each.
    turned(surface, x + 5, y + 8, angle, 'shadow honey');
    turned(surface, x, y, angle, `ring ${tone}`);
    put(surface, x, y, `light ${tone}`);
    turned(surface, x, y, angle, `spokes ${tone}`);
  };
}

export const fan = (count: number, shape: (across: number, down: number, turn: number) => string) =>
  Array.from({ length: count }, (_, index) => {
    // Turns start at 0 and stop one step short of the full circle, so the first shape is never
    // repeated.
    const turn = (2 * Math.PI * index) / count;
    return shape(Math.cos(turn), Math.sin(turn), turn);
  }).join('');

/** The outline of a toothed wheel; its first tooth points to the right. */
export function toothed(teeth: number) {
  const reach = reachOf(teeth);
  const corner = (x: number, y: number, across: number, down: number) => `${(x * across - y * down).toFixed(1)} ${(x * down + y * across).toFixed(1)}`;
  return fan(teeth, (across, down) => {
    const at = (x: number, y: number) => corner(x, y, across, down);
    // Only the first tooth has exactly 1 and 0 here, and it alone starts the path; the rest
    // continue it with lines. With 8 teeth reach is 56, and that tooth runs from 47 -12.5 out to
    // 62 -6.5, along to 62 6.5 and back to 47 12.5.
    return `${across === 1 && !down ? 'M' : 'L'}${at(reach - 9, -12.5)}L${at(reach + 6, -6.5)}L${at(reach + 6, 6.5)}L${at(reach - 9, 12.5)}`;
  }) + 'Z';
}

/** A disc, a little aside when the light or a shadow wants it. */
export const disc = (colour: string, radius: number, x = 0, y = x): Piece => [colour, oval(x, y, radius)];

function spokes(count: number, from: number, to: number) {
  return fan(count, (across, down) => `M${from * across} ${from * down}L${to * across} ${to * down}`);
}

const hub = ([light, main, , deep]: readonly string[], size: number): Piece[] => [disc(main!, size), disc(light!, size * 0.6), disc(deep!, size * 0.3)];

function gearOf(teeth: number) {
  const reach = reachOf(teeth);
  const outline = toothed(teeth);
  const body = (colour: string): Piece[] => [[colour, outline], [colour, outline, 4]];
  const hollow = reach * 0.7;
  return round(reach + 9, {
    shadow: () => body(shadow),
    ring: (tone) => body(tones[tone][1]),
    light: (tone) => [disc(tones[tone][0], reach * 0.88, -1.5), disc(tones[tone][1], reach * 0.87, 0.5), disc(tones[tone][2], hollow), disc(tones[tone][3], hollow * 0.93, hollow * 0.05)],
    // More teeth bring more spokes: 6 teeth get 3, 8 get 4 and 12 get 6. They end at the edge of
    // the hollow that the light part has painted beneath them.
    spokes: (tone) => [[tones[tone][1], spokes(teeth < 7 ? 3 : teeth < 12 ? 4 : 6, 0, hollow), 5 + reach * 0.07], ...hub(tones[tone], reach * 0.27)],
  });
}

const gears = new Map<number, ReturnType<typeof round>>();

export function drawGear(surface: Surface, shaft: Round, teeth: number, tone: Tone) {
  // An entry is never dropped, so teeth should come from a small set of fixed numbers.
  let paint = gears.get(teeth);
  if (!paint) gears.set(teeth, (paint = gearOf(teeth)));
  paint(surface, shaft, tone);
}

function pulleyOf(radius: number) {
  return round(radius + 6, {
    shadow: () => [disc(shadow, radius + 4)],
    ring: (tone) => [disc(tones[tone][2], radius + 4)],
    light: (tone) => [disc(tones[tone][0], radius - 1, -1), disc(tones[tone][1], radius - 2, 0.5), ...(radius > 24 ? [disc(tones[tone][2], radius * 0.7, 1)] : [])],
    spokes: (tone) =>
      radius > 24
        ? [[tones[tone][1], spokes(3, 0, radius * 0.72), 7], ...hub(tones[tone], radius * 0.3)]
        : [...Array.from({ length: 3 }, (_, hole) => disc(tones[tone][3], radius * 0.17, radius * 0.5 * Math.cos(hole * 2.1), radius * 0.5 * Math.sin(hole * 2.1))), disc(tones[tone][0], radius * 0.2)],
  });
}

const pulleys = new Map<number, ReturnType<typeof round>>();

/** A smooth wheel that carries a belt or a rope. */
export function drawPulley(surface: Surface, shaft: Round, radius: number, tone: Tone) {
  let paint = pulleys.get(radius);
  if (!paint) pulleys.set(radius, (paint = pulleyOf(radius)));
  paint(surface, shaft, tone);
}

const knob = stamp<'knob'>({ left: -24, top: -24, right: 26, bottom: 28 }, (surface) =>
  draw(surface, [disc(shadow, 20, 2, 5), disc(handColour[2], 20, 0, 1), disc(handColour[1], 19, -0.5, -1), [handColour[0], oval(-6, -8, 7, 5)]]),
);

/** What invites a hand; it swells a little while nobody touches anything. */
export const drawKnob = (surface: Surface, x: number, y: number, size = 1) => knob(surface, x, y, 'knob', size);

/** An arm with a knob at its end. */
export function drawCrank(surface: Surface, { x, y, angle }: Round, reach: number, tone: Tone, size = 1) {
  const [endX, endY] = [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  surface.lineCap = 'round';
  surface.beginPath();
  surface.moveTo(x, y);
  surface.lineTo(endX, endY);
  surface.strokeStyle = tones[tone][3];
  surface.lineWidth = 17;
  surface.stroke();
  // The path is still there after the first stroke, so the narrower one runs down its middle and
  // leaves a dark edge of 3 on each side.
  surface.strokeStyle = tones[tone][1];
  surface.lineWidth = 11;
  surface.stroke();
  drawKnob(surface, endX, endY, size);
}

/**
 * The corner can't exceed half of the shorter side: a plate 10 wide that asks for 8 gets 5.
 */
export const plate = (colour: string, x: number, y: number, width: number, height: number, corner = 8): Piece => [colour, box(x, y, width, height, Math.min(corner, width / 2, height / 2))];
