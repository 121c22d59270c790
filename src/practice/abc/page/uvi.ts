/** Uvi beside the picture: she greets with a nod and a wave, blinks, and speaks with her beak. */
import { drawEyes } from '../../../companion/rigs/face';
import { restPose, type Pose } from '../../../companion/rigs/pose';
import { drawFigure } from '../../../companion/rigs/rig';
import { uvi } from '../../../companion/rigs/uvi';
import { drawing } from '../../../lib/page/element';
import { replay } from '../../../lib/page/motion';
import { inks } from '../../../pictures/palette';
import { path } from '../../../pictures/shapes';
import { isOpen, lipsOf, middle, mouthOutline, type Mouth } from './mouth';

/** Turned a little to the picture, with one wing up to wave. */
const stance: Partial<Pose> = { tilt: -5, turn: -0.25, tail: -0.05, ears: 0.4, smile: 0.8, browRaise: 0.5, leftOut: 70, leftHigh: 326, rightOut: 128, rightHigh: 206, rightOpen: 1 };
const glance = { lookX: -0.26, lookY: 0.08 };

const [, honey, amber] = inks.honey;
const throat = '#5E2230';
const tongue = '#F08A93';

/** The face's own measures stand on the figure's: the beak is where its mouth was. */
const onFace = 'translate(200 190) scale(.95) translate(-118 -157)';

const svg =
  `<svg viewBox="94 50 310 380" aria-hidden="true"><defs><clipPath id="lips"><path/></clipPath></defs>${drawFigure(uvi, stance)}</svg>`;

export function mountUvi(place: Element) {
  const figure = drawing(svg);
  place.append(figure);
  const part = (name: string) => figure.querySelector(`[data-part="${name}"]`)!;
  const eyes = part('eyes');
  const beak = part('mouth');
  beak.innerHTML =
    `<g transform="${onFace}"><path class="lower" fill="${amber}" stroke="${amber}" stroke-width="12" stroke-linejoin="round" stroke-linecap="round" transform="translate(0 3)"/>` +
    `<path class="lips" stroke="${throat}" stroke-linecap="round"/>` +
    `<g class="inside" clip-path="url(#lips)"><rect class="teeth" height="10" rx="4" fill="#FFEFC4"/><ellipse class="tongue" cx="${middle}" fill="${tongue}"/></g>` +
    `<path class="upper" fill="${honey}"/>${path('M107 140C108 134 111 130 115 128', 'none', 'stroke="#FFF3D2" stroke-width="4" stroke-linecap="round"')}</g>`;
  const piece = (name: string) => beak.querySelector(`.${name}`)!;
  const lower = piece('lower');
  const lips = piece('lips');
  const inside = piece('inside');
  const teeth = piece('teeth');
  const tongueShape = piece('tongue');
  const upper = piece('upper');
  const clip = figure.querySelector('clipPath path')!;
  const set = (element: Element, attributes: Record<string, string | number>) => {
    for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, String(value));
  };
  let shown = '';
  let lids = 1;

  return {
    greet() {
      eyes.innerHTML = drawEyes(uvi.eyes, { ...restPose, ...uvi.habit, ...stance, ...glance });
      replay(figure, 'greets');
    },

    /** She blinks every 4.9 seconds; a cycle of the style sheet would redraw her in every frame between. */
    blink(time: number) {
      const open = lidsAt((time / 4900) % 1);
      if (open === lids) return;
      lids = open;
      set(eyes, { transform: `translate(0 ${tidy(eyeLine * (1 - open))}) scale(1 ${open})` });
    },

    speak(mouth: Mouth) {
      const { width, opening, roundness, smile } = mouth;
      const look = `${width} ${opening} ${roundness} ${smile}`;
      if (look === shown) return;
      shown = look;
      const outline = mouthOutline(mouth);
      const open = isOpen(mouth);
      const { top } = lipsOf(mouth);
      set(lips, { d: outline, fill: open ? throat : 'none', 'stroke-width': open ? 1.5 : 3 });
      set(lower, { d: outline });
      set(inside, { visibility: open ? 'visible' : 'hidden' });
      if (open) {
        set(clip, { d: outline });
        set(teeth, { x: middle - 0.35 * width, y: top, width: 0.7 * width, opacity: mouth.teeth });
        set(tongueShape, { cy: 151 + opening, rx: 0.32 * width, ry: Math.max(3, 0.2 * opening) });
      }
      set(upper, { d: upperBeak(mouth) });
    },
  };
}

const eyeLine = uvi.eyes.high;
const tidy = (value: number) => Math.round(value * 100) / 100;

/** How far the eyes are open at a share of the cycle: they close from 0.91 to 0.93 and are open again at 0.95. */
function lidsAt(share: number) {
  const closed = Math.max(0, 1 - Math.abs(share - 0.93) / 0.02);
  return tidy(1 - 0.93 * closed);
}

/** The upper half keeps its place above the lips and follows their corners. */
function upperBeak(mouth: Mouth) {
  const { left, right, corner, upper } = lipsOf(mouth);
  const [edge, tip] = isOpen(mouth) ? [corner, upper + 2] : [157.5 - 6 * mouth.smile, 160 + 6 * mouth.smile];
  const [out, low] = [Math.min(left, middle - 19) - 3, Math.min(edge, 158)];
  const far = 2 * middle - out;
  return (
    `M${middle} 121C${middle + 14} 121 ${far + 1} ${low - 16} ${far} ${low}Q${(far + right) / 2} ${low + 3} ${right} ${low}Q${middle} ${2 * tip - low} ${left} ${low}` +
    `Q${(out + left) / 2} ${low + 3} ${out} ${low}C${out - 1} ${low - 16} ${middle - 14} 121 ${middle} 121Z`
  );
}
