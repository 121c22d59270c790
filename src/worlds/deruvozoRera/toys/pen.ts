/** What every toy is drawn with: one dark pen, three tones of a dye, light from the upper left. */
import { glide } from '../../../lib/easing';

/** Light, body and shade of one colour. */
export type Tones = readonly [light: string, body: string, shade: string];

export const ink = '#423a33';

export const dye = {
  clay: ['#f0a982', '#d67c54', '#b05a3c'],
  rose: ['#fa9d9b', '#e5616a', '#bd4255'],
  sun: ['#ffe38f', '#f9c140', '#de9427'],
  cream: ['#fffaec', '#f9ecd0', '#e3cfa6'],
  teal: ['#84d4c7', '#41a99c', '#2b8179'],
  deep: ['#5a8a96', '#2f6170', '#214751'],
  steel: ['#ffffff', '#cdd8dc', '#8fa1a9'],
  leaf: ['#a2d06d', '#68a744', '#477f35'],
  grass: ['#cfe588', '#9fc550', '#779d38'],
  paper: ['#ffffff', '#f8f5ee', '#dcd5c6'],
  blue: ['#94c9ee', '#4d95cf', '#3470a6'],
  ink: ['#7a6e65', '#574d45', '#3b332d'],
  plum: ['#cb93be', '#9d5c90', '#76406b'],
  wood: ['#eac08d', '#c9925b', '#9d6a3c'],
  glass: ['#e6f6fa', '#b5dde8', '#8fc0d0'],
} as const satisfies Record<string, Tones>;

const parsed = new Map<string, Path2D>();

function pathOf(text: string) {
  let path = parsed.get(text);
  if (!path) parsed.set(text, (path = new Path2D(text)));
  return path;
}

export const oval = (x: number, y: number, across: number, down = across) => `M${x - across} ${y}a${across} ${down} 0 1 1 ${across * 2} 0a${across} ${down} 0 1 1 ${-across * 2} 0Z`;

export const box = (x: number, y: number, width: number, height: number, round = 0) =>
  `M${x + round} ${y}h${width - round * 2}a${round} ${round} 0 0 1 ${round} ${round}v${height - round * 2}a${round} ${round} 0 0 1 ${-round} ${round}h${round * 2 - width}a${round} ${round} 0 0 1 ${-round} ${-round}v${round * 2 - height}a${round} ${round} 0 0 1 ${round} ${-round}Z`;

/** How far the pulse has come on its way between two of its levels: what follows starts later than what leads. */
export const stage = glide;

interface Finish {
  /** How thick the object looks: the width of its light and shaded edges. */
  depth?: number;
  width?: number;
  /** Drawn on the surface, under its edges. */
  print?: () => void;
}

/** Where a part is, how it is turned there, and how far it stretches; a negative width mirrors it. */
interface Pose {
  x?: number;
  y?: number;
  turn?: number;
  across?: number;
  down?: number;
  /** The point of the part that it turns about. */
  pivot?: readonly [x: number, y: number];
}

interface Edges {
  lit: Path2D;
  shaded: Path2D;
}

const edges = new Map<string, Edges>();

/** Everything that a shape leaves open when it slides out of the light, or into it. */
function edgesOf(text: string, depth: number) {
  const key = `${depth} ${text}`;
  let both = edges.get(key);
  if (!both) {
    const beside = (x: number, y: number) => {
      const area = new Path2D('M-300 -300H300V300H-300Z');
      area.addPath(pathOf(text), { e: x, f: y });
      return area;
    };
    edges.set(key, (both = { lit: beside(depth * 0.6, depth * 0.55), shaded: beside(-depth, -depth * 0.8) }));
  }
  return both;
}

/** Path texts are parsed once and kept, so that they must not carry moving numbers: parts move by `at`. */
export class Pen {
  constructor(readonly context: CanvasRenderingContext2D) {}

  solid(text: string, [light, body, shade]: Tones, { depth = 3, width = 2.4, print }: Finish = {}) {
    const { context } = this;
    this.fill(text, body);
    if (depth || print) {
      context.save();
      context.clip(pathOf(text));
      print?.();
      const { lit, shaded } = edgesOf(text, depth);
      context.fillStyle = print ? 'rgba(255, 255, 255, .45)' : light;
      context.fill(lit, 'evenodd');
      context.fillStyle = print ? 'rgba(94, 48, 40, .2)' : shade;
      context.fill(shaded, 'evenodd');
      context.restore();
    }
    this.line(text, ink, width);
  }

  fill(text: string, colour: string) {
    this.context.fillStyle = colour;
    this.context.fill(pathOf(text));
  }

  line(text: string, colour: string = ink, width = 2.4) {
    const { context } = this;
    context.lineJoin = context.lineCap = 'round';
    context.strokeStyle = colour;
    context.lineWidth = width;
    context.stroke(pathOf(text));
  }

  /** Something long and round: a strap, a tail, a handle. */
  cord(text: string, colour: string, width: number, outline = 2.2) {
    this.line(text, ink, width + outline * 2);
    this.line(text, colour, width);
  }

  /** Draws a part in a pose of its own. */
  at({ x = 0, y = 0, turn = 0, across = 1, down = Math.abs(across), pivot: [pivotX, pivotY] = [0, 0] }: Pose, draw: () => void) {
    const { context } = this;
    if (!across || !down) return;
    context.save();
    context.translate(x + pivotX, y + pivotY);
    context.rotate(turn);
    context.scale(across, down);
    context.translate(-pivotX, -pivotY);
    draw();
    context.restore();
  }

  /** Draws as much of a line as a hand has written so far. */
  written(text: string, length: number, share: number, colour: string, width: number) {
    if (share <= 0) return;
    this.context.save();
    this.context.setLineDash([length * share, length * 2]);
    this.line(text, colour, width);
    this.context.restore();
  }

  faded(opacity: number, draw: () => void) {
    const { context } = this;
    if (opacity <= 0) return;
    context.save();
    context.globalAlpha *= Math.min(1, opacity);
    draw();
    context.restore();
  }
}
