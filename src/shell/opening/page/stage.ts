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

const letterLooks = [
  ['#6946a4', '-12deg'],
  ['#bb4e38', '10deg'],
  ['#246664', '-7deg'],
  ['#6946a4', '-12deg'],
  ['#bb4e38', '10deg'],
  ['#246664', '-7deg'],
  ['#a06519', '-12deg'],
] as const;

function drawLetters(stage: Element) {
  wordmarkLetters.forEach((outline, index) => {
    const [colour, tilt] = letterLooks[index]!;
    const tile = add(stage, 'span', 'letter', { '--tilt': tilt, '--after': `${70 + 360 * index}ms`, color: colour });
    tile.innerHTML = `<svg xmlns="http://www.w3.org/2000/svg" fill="currentColor"><path d="${outline}"/></svg>`;
    const svg = tile.firstElementChild as SVGSVGElement;
    const { x, width } = svg.querySelector('path')!.getBBox();
    // Every letter keeps the word's own height, so that all of them stand on one line.
    svg.setAttribute('viewBox', `${x} 34 ${width} 112`);
    svg.style.width = `calc(var(--letter) * ${width / 112})`;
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
