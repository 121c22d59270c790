import { ink } from '../../pictures/palette';
import { escapeText } from '../../pictures/svgText';
import { fontFor } from '../../ui/textFont';

/** Chooses a text by the language of its picture. */
export type Say = (en: string, hi: string) => string;

export const sayIn =
  (language: string): Say =>
  (en, hi) =>
    language === 'hi' ? hi : en;

/** Words in a drawing, in the letters of the app, centred on x. */
export function words(x: number, y: number, text: string | number, size = 16, color: string = ink) {
  const { fontFamily, fontWeight } = fontFor(`${text}`, { fontWeight: 700 });
  return `<text x="${x}" y="${y}" text-anchor="middle" font-family="${fontFamily}" font-weight="${fontWeight}" font-size="${size}" fill="${color}">${escapeText(`${text}`)}</text>`;
}

const longestLine = 34;

/** The joining blank isn't counted, so a line can be one letter longer. */
export function linesOf(text: string) {
  const lines = [''];
  for (const word of text.split(' ')) {
    const line = lines.at(-1)!;
    if (line && line.length + word.length > longestLine) lines.push(word);
    else lines[lines.length - 1] = line ? `${line} ${word}` : word;
  }
  return lines;
}

/** As many lines as the text needs, together centred on y. */
export function wrappedSvgText(text: string, x: number, y: number, size = 18) {
  const lines = linesOf(text);
  const top = y - ((lines.length - 1) / 2) * (size + 3);
  return `<g>${lines.map((line, index) => words(x, top + index * (size + 3), line, size)).join('')}</g>`;
}
