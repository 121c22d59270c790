/*
 * Builds one opening's elements and puts them into the page. The request's id decides the
 * contents: the brand gets the wordmark letter by letter, a world gets its picture, symbols and
 * name. Colours, places and delays go to the stylesheet as custom properties and inline styles, so
 * no timer runs here.
 */
import { drawing, element } from '../../../lib/page/element';
import { wordmarkLetters } from '../../../pictures/wordmark';
import type { OpeningRequest } from '../openingRequest';
import type { OpeningTheme } from './themes';

/** Where each letter stands in the wordmark, how wide it is, and how it comes in. */
const letterLooks = [
  [114.6, 52.5, '#6946a4', '-12deg'],
  [175, 77.4, '#bb4e38', '10deg'],
  [263.5, 117.9, '#246664', '-7deg'],
  [394, 83.1, '#6946a4', '-12deg'],
  [485, 70.3, '#bb4e38', '10deg'],
  [569.5, 45.5, '#246664', '-7deg'],
  [621.9, 23.2, '#a06519', '-12deg'],
] as const;
const letterHeight = 112;

const letters = () =>
  wordmarkLetters.map((outline, index) => {
    // Rows pair with outlines by position, and an outline without a row would throw here. Delays
    // grow by 360 ms: the first letter has 70 ms, the seventh 70 + 360 * 6 = 2230 ms. Widths are
    // shares of the common height, so 52.5 / 112 makes the first about 0.47 of --letter.
    const [left, width, colour, tilt] = letterLooks[index]!;
    return element(
      'span',
      { class: 'letter', style: `--tilt:${tilt};--after:${70 + 360 * index}ms;color:${colour};width:calc(var(--letter) * ${width / letterHeight})` },
      // Every letter keeps the word's own height, so that all of them stand on one line.
      drawing(`<svg viewBox="${left} 34 ${width} ${letterHeight}" fill="currentColor"><path d="${outline}"/></svg>`),
    );
  });

const beats = [
  ['80ms', '18%', '57%'],
  ['430ms', '54%', '25%'],
  ['810ms', '82%', '55%'],
] as const;

const world = (name: string, { symbols = '', motion, faces = 50 }: OpeningTheme, picture?: string) => [
  picture && element('img', { class: 'picture', src: picture, style: `object-position:50% ${faces}%` }),
  ...[...symbols].map((symbol, index) => {
    // There are three beats, so a fourth symbol would find none and throw. The spread above splits
    // by code point, not by UTF-16 unit.
    const [after, left, top] = beats[index]!;
    return element('span', { class: `beat ${motion}`, style: `--after:${after};left:${left};top:${top}` }, symbol);
  }),
  element('span', { class: 'name' }, name),
];

export function drawOpening(theme: OpeningTheme, { id, language, picture }: OpeningRequest) {
  const brand = id === 'tembari';
  const name = theme[language];
  const opening = element(
    'div',
    { class: brand ? 'opening brand' : 'opening', role: 'status', 'aria-label': name, style: `--background:${theme.background};--accent:${theme.accent}` },
    element('div', { class: 'stage', 'aria-hidden': 'true' }, ...(brand ? letters() : world(name, theme, picture))),
  );
  // The caller gets the element back because it starts, fades and removes the opening through it.
  document.body.append(opening);
  return opening;
}
