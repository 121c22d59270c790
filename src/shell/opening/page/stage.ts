import { wordmarkLetters } from '../../../pictures/wordmark';
import type { OpeningRequest } from '../openingRequest';
import type { OpeningTheme } from './themes';

function add<Tag extends keyof HTMLElementTagNameMap>(parent: Element, tag: Tag, className: string, style: Record<string, string> = {}) {
  const element = document.createElement(tag);
  element.className = className;
  for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
  parent.append(element);
  return element;
}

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

function drawLetters(stage: Element) {
  wordmarkLetters.forEach((outline, index) => {
    const [left, width, colour, tilt] = letterLooks[index]!;
    const tile = add(stage, 'span', 'letter', { '--tilt': tilt, '--after': `${70 + 360 * index}ms`, color: colour });
    tile.style.width = `calc(var(--letter) * ${width / letterHeight})`;
    // Every letter keeps the word's own height, so that all of them stand on one line.
    tile.innerHTML = `<svg viewBox="${left} 34 ${width} ${letterHeight}" fill="currentColor"><path d="${outline}"/></svg>`;
  });
}

const beats = [
  ['80ms', '18%', '57%'],
  ['430ms', '54%', '25%'],
  ['810ms', '82%', '55%'],
] as const;

function drawWorld(stage: Element, name: string, { symbols = '', motion }: OpeningTheme, picture?: string) {
  if (picture) add(stage, 'img', 'picture').src = picture;
  [...symbols].forEach((symbol, index) => {
    const [after, left, top] = beats[index]!;
    add(stage, 'span', `beat ${motion}`, { '--after': after, left, top }).textContent = symbol;
  });
  add(stage, 'span', 'name').textContent = name;
}

export function drawOpening(theme: OpeningTheme, { id, language, picture }: OpeningRequest) {
  const brand = id === 'tembari';
  const opening = add(document.body, 'div', brand ? 'opening brand' : 'opening', { '--background': theme.background, '--accent': theme.accent });
  opening.setAttribute('role', 'status');
  opening.setAttribute('aria-label', theme[language]);
  const stage = add(opening, 'div', 'stage');
  stage.setAttribute('aria-hidden', 'true');
  if (brand) drawLetters(stage);
  else drawWorld(stage, theme[language], theme, picture);
  return opening;
}
