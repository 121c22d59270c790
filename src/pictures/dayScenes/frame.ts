/*
 * Wraps artwork in complete SVG documents of 320 by 190, with a label, a title and the gradients
 * it uses. Both exported builders end in document(), which moves the shared round attributes from
 * the single shapes to one group around them. scene() adds a tinted ground, accents and a shadow
 * beneath the subject, while portrait() leaves the background to its artwork.
 */
import { dot, line, oval } from '../shapes';
import { escapeText, round } from '../svgText';

/**
 * These references resolve only in a document that defines the same ids, as scene() does through
 * softWashes; portrait() defines just skin and shirt.
 */
export const washes = { water: 'url(#water)', mint: 'url(#mint)', lilac: 'url(#lilac)', peach: 'url(#peach)', gold: 'url(#gold)' } as const;
export const shade = '#2E2A3B';

const wash = (id: string, light: string, deep: string) => `<linearGradient id="${id}" x1="0" y1="0" x2=".7" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`;

const softWashes = wash('water', '#C6EAF6', '#6DB5D9') + wash('mint', '#C9ECCF', '#6FBA8D') + wash('lilac', '#DFD2F8', '#9D82D8') + wash('peach', '#FFD8C0', '#EF9470') + wash('gold', '#FFE7A6', '#F2AE3D');

const sparkle = (x: number, y: number, colour: string) => line(`M${x - 5} ${y}H${x + 5}M${x} ${y - 5}V${y + 5}`, colour, 3.2);

/** What every line says is said once, around them all. */
const document = (label: string, title: string, defs: string, art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 190" role="img" aria-label="${escapeText(label)}"><title>${escapeText(title)}</title><defs>${defs}</defs><g ${round}>${art.replaceAll(` ${round}`, '').replace(/ +\/>/g, '/>')}</g></svg>`;

/** A subject on its ground, before a pale round of one colour. */
export const scene = (label: string, tint: string, [warm, cool]: readonly [string, string], subject: string) =>
  document(
    label,
    label,
    softWashes,
    oval(160, 95, 152, 86, tint) + dot(36, 46, 5, warm) + dot(287, 138, 6, cool) + sparkle(278, 34, warm) + sparkle(30, 142, cool) + oval(160, 169, 112, 9, shade, 'opacity=".09"') + subject,
  );

/** For a picture of a person, with washes of its own. */
export const portrait = (label: string, title: string, [skin, shirt]: readonly [readonly [string, string], readonly [string, string]], art: string) =>
  document(label, title, wash('skin', ...skin) + wash('shirt', ...shirt), art);
