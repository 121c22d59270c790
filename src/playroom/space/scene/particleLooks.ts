/** How each kind of particle looks. Small shapes are painted once for each colour. */
import type { Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { rgba, shade } from '../rules/colours';
import { hash } from '../rules/numbers';
import { paintRock } from './decor';
import type { Particle } from './particles';
import { dots, glow, oval, sparkle } from './shapes';

/**
 * Draws a single particle at its own x and y, in the look that PART holds under the particle's k.
 * The caller in particles.ts sets globalAlpha for the fade before it calls a look, so looks
 * multiply that value and don't replace it. Hearts, diamonds and bubbles are stamps painted about
 * 0,0 and placed at a scale taken from s; other looks borrow dots, glow and sparkle or trace a
 * path directly. Turns and shifts are undone by hand without save and restore, so whatever a look
 * does to the transform it has to take back in reverse order.
 */
type Look = (surface: Surface, particle: Particle) => void;

/**
 * The room a stamp gets around its middle. The shapes reach about 10 units, and the rest keeps
 * lines and soft edges from being cut off: the bubble's rim ends at 9 + 1.7 / 2 = 9.85.
 */
const square = { left: -11, right: 11, top: -11, bottom: 11 };

const hearts = stamp<string>(square, (surface, colour) => {
  surface.fillStyle = colour;
  surface.fill(new Path2D('M0 9.5C-14 0-10.5-9.5-4.8-9.2-2-9-.6-7.2 0-5.6.6-7.2 2-9 4.8-9.2 10.5-9.5 14 0 0 9.5Z'));
  surface.fillStyle = rgba('#ffffff', 0.45);
  surface.fill(new Path2D('M-7.6-4.6c.4-1.8 1.8-2.6 3-2.2s.6 1.6-.6 2.2-1.6 2.4-2.4 2.2-.4-1.2 0-2.2Z'));
});

const diamonds = stamp<string>(square, (surface, colour) => {
  for (const [tone, path] of [
    [colour, 'M0-10 7.5-1.5 0 10-7.5-1.5Z'],
    ['#ffffff', 'M0-10-7.5-1.5-1.5-2.6Z'],
    [shade(colour, -0.14), 'M7.5-1.5 0 10-1.5-2.6Z'],
  ] as const) {
    surface.fillStyle = tone;
    surface.fill(new Path2D(path));
  }
});

const bubbles = stamp<string>(square, (surface, colour) => {
  surface.strokeStyle = colour;
  surface.lineWidth = 1.7;
  surface.fillStyle = rgba(colour, 0.18);
  surface.beginPath();
  surface.arc(0, 0, 9, 0, 2 * Math.PI);
  surface.fill();
  surface.stroke();
  surface.lineWidth = 2.2;
  surface.lineCap = 'round';
  surface.strokeStyle = '#ffffff';
  surface.beginPath();
  surface.arc(0, 0, 5.6, 3.4, 4.5);
  surface.stroke();
});

/**
 * The stamped dot has a radius of 10, so s / 10 makes s the radius itself: s = 4 gives a scale of
 * 0.4 and a dot 4 units from middle to edge.
 */
const dot: Look = (surface, { x, y, s, col }) => dots(surface, x, y, col, s / 10);

/**
 * Lets `paint` draw around 0,0 while the particle's place and turn are applied from outside. The
 * turn is undone before the shift, the reverse of how they were set; in the other order the next
 * particle would be drawn in the wrong place.
 */
function turned(surface: Surface, { x, y, rot }: Particle, paint: () => void) {
  surface.translate(x, y);
  surface.rotate(rot);
  paint();
  surface.rotate(-rot);
  surface.translate(-x, -y);
}

const star: Look = (surface, particle) => turned(surface, particle, () => sparkle(surface, particle.col, 0, 0, 1.3 * particle.s));
const gem: Look = (surface, particle) => turned(surface, particle, () => diamonds(surface, 0, 0, particle.col, particle.s / 10));

/** A puff that grows as it fades. */
const swelling = (grown: number, opacity: number): Look => (surface, { x, y, s, col, life, max }) => {
  surface.globalAlpha *= opacity;
  // Scales from s / 10 at birth towards `grown` times that at the end. With grown = 1.8, half of
  // the life gives 1 + 0.8 * 0.5 = 1.4.
  dots(surface, x, y, col, (s / 10) * (1 + (grown - 1) * (life / max)));
};

function ring(surface: Surface, { x, y, col }: Particle, radius: number, flat: number, width: number) {
  surface.strokeStyle = col;
  surface.lineWidth = width;
  surface.beginPath();
  oval(surface, x, y, radius, radius * flat);
  surface.stroke();
}

export const PART: Readonly<Record<string, Look>> = {
  heat(surface, { x, y, s, col, life }) {
    // Wider and fainter than steam: the air itself trembles.
    surface.lineCap = 'round';
    surface.beginPath();
    // No moveTo is needed: on an empty path the first lineTo sets the start. The wave climbs to 10
    // / 7 of s above y, and `life` in the sine makes it run.
    for (let step = 0; step <= 10; step += 1) surface.lineTo(x + 3.4 * Math.sin(5 * life + 0.9 * step), y - (s * step) / 7);
    // One path is stroked twice, since stroking keeps it. The middle gets both layers and looks
    // denser than the border.
    for (const [width, opacity] of [[10, 0.04], [4, 0.06]] as const) {
      surface.lineWidth = width;
      surface.strokeStyle = rgba(col, opacity);
      surface.stroke();
    }
  },
  // Half a sine wave over the life: nothing at birth, 1.5 * s halfway, nothing again at the end.
  glint: (surface, { x, y, s, col, life, max }) => sparkle(surface, col, x, y, 1.5 * s * Math.sin((life / max) * Math.PI)),
  ember(surface, particle) {
    // glow puts globalAlpha back as it found it, so the dot on top still gets the full fade value.
    glow(surface, particle.col, 0.5, particle.x, particle.y, 4 * particle.s);
    dot(surface, particle);
  },
  snowp: dot,
  pebble(surface, particle) {
    if (particle.s < 4) return dot(surface, particle);
    turned(surface, particle, () => paintRock(surface, particle.col, particle.s));
  },
  dust(surface, particle) {
    surface.globalAlpha *= 0.6;
    dot(surface, particle);
  },
  mist: (surface, { x, y, s, col }) => glow(surface, col, 0.3, x, y, 1.5 * s, 0.6 * s),
  bubble: (surface, { x, y, s, col }) => bubbles(surface, x, y, col, s / 10),
  // The sway is added while drawing and never stored in the particle. Putting s into the phase
  // keeps flakes of different sizes from swinging in step.
  snow: (surface, { x, y, s, col, life }) => dots(surface, x + 6 * Math.sin(2 * life + 3 * s), y, col, s / 10),
  streak(surface, { x, y, s, col }) {
    surface.globalAlpha *= 0.5;
    surface.strokeStyle = col;
    surface.lineWidth = 2;
    surface.lineCap = 'round';
    surface.beginPath();
    surface.moveTo(x, y);
    surface.lineTo(x + s, y);
    surface.stroke();
  },
  diamond: gem,
  gem,
  heart: (surface, { x, y, s, col }) => hearts(surface, x, y, col, s / 7),
  star,
  spark: (surface, { x, y, s, col }) => sparkle(surface, col, x, y, 1.3 * s),
  puff: swelling(1.8, 0.5),
  steam: swelling(2.5, 0.6),
  // The radius starts at 1.5 * s and nears 4.5 * s, three times as much, at the end of the life.
  smoke: (surface, { x, y, s, col, life, max }) => glow(surface, col, 0.8, x, y, 1.5 * s * (1 + (2 * life) / max)),
  lava(surface, particle) {
    glow(surface, '#ff8a3a', 0.5, particle.x, particle.y, 2.4 * particle.s);
    dot(surface, particle);
    // s / 20 is half the scale of the dot beneath, so a pale core sits inside the coloured one.
    dots(surface, particle.x, particle.y, '#fff0b8', particle.s / 20);
  },
  zzz(surface, { x, y, s, life }) {
    surface.font = `900 ${Math.round(s)}px Fredoka, "Arial Rounded MT Bold", system-ui, sans-serif`;
    surface.textAlign = 'center';
    surface.fillStyle = '#fff6e3';
    surface.translate(x, y);
    surface.rotate(0.2 * Math.sin(2 * life));
    surface.fillText('Z', 0, 0);
    // life doesn't change during the call, so this angle cancels the first one exactly.
    surface.rotate(-0.2 * Math.sin(2 * life));
    surface.translate(-x, -y);
  },
  // The radius grows from 0.4 * s to 1.8 * s, and the height is 0.35 of the width, like a ring
  // lying on the ground.
  ring: (surface, particle) => ring(surface, particle, (0.4 + (1.4 * particle.life) / particle.max) * particle.s, 0.35, 3),
  bigring: (surface, particle) => ring(surface, particle, (0.2 + particle.life / particle.max) * particle.s, 1, 6),
  confetti(surface, particle) {
    const { s, col, life } = particle;
    surface.fillStyle = col;
    const sway = 10 * Math.sin(4 * life + s);
    // The sway is applied outside `turned`, so paper swings sideways across the place and not
    // along its own tilted edge.
    surface.translate(sway, 0);
    turned(surface, particle, () => surface.fillRect(-s / 2, -s / 4, s, s / 2));
    surface.translate(-sway, 0);
  },
  bolt(surface, { x, y, len = 240, seed = 1 }) {
    surface.lineCap = 'round';
    surface.lineJoin = 'round';
    surface.beginPath();
    // The first point stays on x itself and later ones are pushed aside by a hash of seed and
    // step. Seven steps cover len: with 240, each falls about 34 units.
    for (let step = 0; step <= 7; step += 1) surface.lineTo(x + (step ? 40 * (hash(seed + step) - 0.5) : 0), y + (len * step) / 7);
    for (const [colour, width] of [['#fff7c8', 5], ['#ffffff', 2]] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.stroke();
    }
  },
};
