import { dot, path } from '../../pictures/shapes';
import { coverKey, type CoverStory } from './coverKey';
import { coverSubjects, sprig } from './coverSubjects';

/** Each story keeps one of these for life. */
const palettes = [
  { skyTop: '#e7d9fa', light: '#fff0d3', ground: '#6c8f7b' },
  { skyTop: '#ccecf1', light: '#fff4d4', ground: '#6f9d8c' },
  { skyTop: '#f8d9c5', light: '#fff3d8', ground: '#8ba27c' },
  { skyTop: '#d8e2fb', light: '#fae8ef', ground: '#86a18c' },
] as const;
const night = { skyTop: '#3f4d78', skyBottom: '#8c8ead', star: '#fff0ca', speck: '#f3dfb7' };
const water = '#acd1d7';

const nightKeys = new Set(['moon', 'rocket', 'window']);
const waterKeys = new Set(['ocean', 'boat', 'frog']);

function seedOf(text: string) {
  let hash = 7;
  for (const character of text) hash = (Math.imul(31, hash) + character.codePointAt(0)!) >>> 0;
  return hash;
}

/** The grain of paper, for views that know how to draw it. */
const paper =
  '<filter id="paper"><feTurbulence type="fractalNoise" baseFrequency=".7" numOctaves="2" stitchTiles="stitch"/><feColorMatrix type="saturate" values="0"/>' +
  '<feComponentTransfer><feFuncA type="linear" slope=".045"/></feComponentTransfer><feBlend in="SourceGraphic" mode="multiply"/></filter>';

/** The drawn cover of a story without a packaged picture. An animated one gathers its subject in a group that a page can move. */
export function coverSvg(story: CoverStory = {}, { animated = false } = {}) {
  const key = coverKey(story);
  const seed = seedOf(story.id || story.title || 'Tembari');
  const { skyTop, light, ground: meadow } = palettes[seed % palettes.length]!;
  const dark = nightKeys.has(key);
  const wet = waterKeys.has(key);
  const ground = wet ? water : meadow;
  const subject = coverSubjects[key];
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 432 324" role="img">' +
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${dark ? night.skyTop : skyTop}"/><stop offset="1" stop-color="${dark ? night.skyBottom : light}"/></linearGradient>${paper}</defs>` +
    '<g filter="url(#paper)">' +
    // Most frames are wider than the picture: its sky and its hills go on beyond its sides.
    path('M-160 0h752v324h-752z', 'url(#sky)') +
    (dark
      ? dot(49, 44, 2, night.star) + dot(376, 48, 3, night.star) + dot(64, 143, 3, night.star) + dot(344, 224, 2, night.star)
      : dot(seed % 2 ? 346 : 74, 68, 32, light, 'opacity=".85"') + path('M28 113q15-23 33-12 23-38 43-5 35-9 40 17', '#fff8ef', 'opacity=".66"')) +
    path('M-92 324L0 267Q110 199 216 266T432 247l160-125v202Z', ground, 'opacity=".55"') +
    path('M-88 324L0 295q118-39 231 0t201-9l160-87v125Z', ground) +
    (animated ? `<g class="cover-subject">${subject}</g>` : subject) +
    (wet ? '' : sprig(30, 269, 0.65) + sprig(392, 276, 0.58)) +
    [[50, 221, 3], [359, 244, 4], [85, 280, 3]].map(([x, y, r]) => dot(x!, y!, r!, dark ? night.speck : light, 'opacity=".75"')).join('') +
    '</g></svg>'
  );
}
