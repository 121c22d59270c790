/**
 * A drawing that is always seen whole, whatever the screen's shape. Its sky and ground go on beyond its own box, and
 * what stands in it is placed by the drawing's own measures.
 */
import './stage.css';
import { drawing, element, type Content } from '../../lib/page/element';
import { round } from '../../pictures/svgText';

export function stage(width: number, height: number, art: string, ...inside: Content[]) {
  const picture = drawing(`<svg viewBox="0 0 ${width} ${height}" aria-hidden="true"><g ${round}>${art}</g></svg>`);
  return element('div', { class: 'stage', style: `--shape:${width / height}` }, element('div', { class: 'stage-box' }, picture, ...inside));
}

/** Where a point of a drawing lies in its box, as a style. */
export const placedIn = (width: number, height: number, x: number, y: number) => `left:${(x / width) * 100}%;top:${(y / height) * 100}%`;

/** Eyes and a mouth that make a friend of a thing. */
export const friendlyFace = (x: number, y: number, size = 1, mood: 'happy' | 'asleep' | 'singing' = 'happy') =>
  `<g transform="translate(${x} ${y}) scale(${size})"><g fill="#FF8F8F" opacity=".45"><ellipse cx="-18" cy="6" rx="4.5" ry="3"/><ellipse cx="18" cy="6" rx="4.5" ry="3"/></g>${
    mood === 'asleep'
      ? '<g fill="none" stroke="#4A2B2B" stroke-width="2.6"><path d="M-15 0q4 3.5 8 0M7 0q4 3.5 8 0M-2.5 6q2.5 2 5 0"/></g>'
      : `<g fill="#4A2B2B"><circle cx="-11" r="3.5"/><circle cx="11" r="3.5"/>${mood === 'singing' ? '<ellipse cy="8" rx="4.5" ry="5.5"/><ellipse cy="11" rx="2.6" ry="2" fill="#E9728A"/>' : ''}</g><g fill="#fff"><circle cx="-12" cy="-1.3" r="1.2"/><circle cx="10" cy="-1.3" r="1.2"/></g>${mood === 'happy' ? '<path fill="none" stroke="#4A2B2B" stroke-width="2.6" d="M-5 5q5 6 10 0"/>' : ''}`
  }</g>`;
