/*
 * Draws a standing figure as one SVG group around an origin between the feet, then places and
 * scales it. Shapes are painted from back to front: shadow, legs, arms, neck, clothes, head, hair
 * and face. Scenes that join hands rely on the arms ending at (-33, -40) and (33, -40) before
 * scaling.
 */
import { PICTURE_PALETTE } from '../palette';
import { escapeText, placedAt } from '../svgText';

const { ink, green } = PICTURE_PALETTE;

interface Look {
  child?: boolean;
  elder?: boolean;
  /** The colour of the clothes. */
  color?: string;
}

const skin = '#C98D5E';
const shade = '#A86C42';

const eye = (x: number) => `<circle cx="${x}" cy="-103" r="2.7" fill="${ink}"/><circle cx="${x - 0.9}" cy="-104" r=".9" fill="#ffffff"/>`;

/** Somebody of a family, standing on (x, y). */
export function personAt(x: number, y: number, { child = false, elder = false, color = green }: Look = {}) {
  // Child wins over elder for the name and the size, but hair and glasses look at elder alone.
  // With both flags set, a small figure named child has grey hair and glasses.
  const who = child ? 'child' : elder ? 'older-caregiver' : 'adult-caregiver';
  const hair = elder ? '#c0c9c6' : '#4e453e';
  const glasses = '<path d="M-13 -103a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M1 -103a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M-1 -104H1" fill="none" stroke="#6f6a8f" stroke-width="1.8"/>';
  return (
    `<g data-person="${who}" ${placedAt(x, y, child ? 0.68 : 1)}><ellipse cx="0" cy="4" rx="32" ry="7" fill="#34594f" opacity=".1"/>` +
    `<path d="M-12 -34V1M12 -34V1" stroke="${ink}" stroke-width="9" stroke-linecap="round"/>` +
    `<path d="M-20 -70Q-34 -58 -33 -40M20 -70Q34 -58 33 -40" fill="none" stroke="${skin}" stroke-width="8" stroke-linecap="round"/>` +
    `<path d="M-5 -84H5V-74H-5Z" fill="${shade}"/><path d="M-14 -78H14Q23 -76 23 -66V-31H-23V-66Q-23 -76 -14 -78Z" fill="${escapeText(color)}"/><path d="M14 -78Q23 -76 23 -66V-31H12Q19 -52 14 -78Z" fill="${ink}" opacity=".13"/>` +
    `<circle cx="0" cy="-103" r="22" fill="${skin}"/><path d="M-23 -101C-25 -122 -12 -128 2 -128C17 -128 25 -118 23 -101C18 -108 14 -112 10 -115C0 -109 -14 -109 -23 -101Z" fill="${hair}"/>` +
    `${eye(-7)}${eye(7)}<path d="M-7 -94Q0 -87 7 -94" fill="none" stroke="${ink}" stroke-width="2.4" stroke-linecap="round"/>${elder ? glasses : ''}</g>`
  );
}
