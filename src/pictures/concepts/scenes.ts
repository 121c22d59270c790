/** One scene each: in the water, on the road, at home, on a map. */
import { animalAt } from '../objects/animals';
import { objectAt } from '../objects/pictureSvg';
import { PICTURE_PALETTE } from '../palette';
import { personAt } from './person';
import { card, text, wrappedText } from './pieces';
import type { Drawing, Drawn } from './spec';

const { ink, green, yellow, rose, blue, violet } = PICTURE_PALETTE;

/**
 * The fish sits in three nested groups because a CSS transform replaces the transform attribute on
 * the same element. The outer group places and scales it, the next one travels and the inner one
 * turns it round. Travelling 240 inside the scale of 0.9 moves it 216 units, from x = 116 to x =
 * 332.
 */
const swim = ({ spec }: Drawing): Drawn => ({
  body:
    card(18, 14, 444, 221, '#e3f4f2') +
    '<path d="M19 83Q56 72 93 83T167 83T241 83T315 83T389 83T461 83V210H19Z" fill="#a9d9e6"/><path d="M19 83Q56 72 93 83T167 83T241 83T315 83T389 83T461 83" fill="none" stroke="#ffffff" stroke-width="4" opacity=".7"/>' +
    '<path d="M19 211Q130 202 240 210T461 208V213Q461 235 440 235H40Q19 235 19 213Z" fill="#f0dcc4"/><g fill="#ffffff" opacity=".75"><circle cx="212" cy="112" r="6"/><circle cx="226" cy="97" r="4"/></g>' +
    objectAt('grass', 57, 189, 0.5) + objectAt('grass', 418, 191, 0.45) +
    `<g transform="translate(116 135) scale(.9)"><g class="tm-scene-fish"><g class="tm-swim-facing">${animalAt('fish', 0, 0, 1)}</g></g></g>` +
    wrappedText(240, 254, spec.word ?? 'Fish swim using their fins.', 22, 430),
});

const hub = (x: number) => `<g class="tm-scene-wheel" transform="translate(${x} 22)"><path d="M-6 0H6M0 -6V6" stroke="#ffffff" stroke-width="3" stroke-linecap="round"/></g>`;

/**
 * The pushing hand is at full strength until 18% of the cycle, and the car leaves at that same
 * moment, so the push is seen to cause the movement. The car's place sits on an outer group, apart
 * from its animated one; its 230 at scale 0.87 becomes about 200 units. An empty string in word is
 * kept, since the standard sentence replaces missing values only.
 */
const toyCar = ({ spec }: Drawing): Drawn => ({
  body:
    card(18, 14, 444, 218, '#edf5e9') +
    '<path d="M19 157H461V210Q461 232 440 232H40Q19 232 19 210Z" fill="#a3aeb2"/><path d="M27 199H455" stroke="#ffffff" stroke-width="5" stroke-dasharray="34 20"/><path d="M50 158H420" stroke="#7fa08c" stroke-width="4"/>' +
    `<g class="tm-scene-push"><path d="M22 152L42 146" stroke="${rose}" stroke-width="24" stroke-linecap="round"/><path d="M50 141L66 130M50 144L70 142M52 148L69 153" stroke="#a86c42" stroke-width="8" stroke-linecap="round"/><path d="M42 137Q50 128 54 122" fill="none" stroke="#a86c42" stroke-width="8" stroke-linecap="round"/><circle cx="48" cy="144" r="12" fill="#a86c42"/>${text(51, 100, spec.pushLabel ?? 'Push', 22)}</g>` +
    `<g transform="translate(132 151) scale(.87)"><g class="tm-scene-car">${objectAt('car', 0, 0)}${hub(-36)}${hub(39)}</g></g>` +
    wrappedText(240, 253, spec.word ?? 'A push starts the car moving.', 22, 432),
});

/**
 * A fixed picture that reads nothing from the spec. The animals come last so that they lie over
 * the pond, the bank and the branch at y = 128, which their coordinates are matched to.
 */
const habitat = (): Drawn => ({
  body:
    `<path d="M0 172Q120 150 240 160T480 159V240Q480 260 460 260H20Q0 260 0 240Z" fill="#b5d9a4"/><path d="M14 188Q40 160 110 164Q186 166 190 194Q192 230 112 234Q20 238 14 188Z" fill="${blue}"/><path d="M40 180q14 -7 28 0M128 216q14 -7 28 0" fill="none" stroke="#d9f0f5" stroke-width="4" stroke-linecap="round"/>` +
    `<path d="M357 167V66M357 128H327M357 128H390" fill="none" stroke="#8f6a48" stroke-width="12" stroke-linecap="round"/><circle cx="358" cy="52" r="46" fill="#5da183"/><circle cx="350" cy="44" r="35" fill="${green}"/>` +
    animalAt('fish', 100, 191, 0.62) + animalAt('frog', 253, 167, 0.6) + animalAt('bird', 344, 107, 0.63),
});

/**
 * The sandy shape is painted first, and the smaller grass shape leaves its rim showing as a beach.
 * The river is a stroke in the card's own blue, so it looks like a gap in the land; a new water
 * colour has to be set in both places.
 */
const landAndWater = (): Drawn => ({
  body:
    card(18, 15, 444, 220, '#a7d8e4') +
    '<path d="M67 132C64 84 132 57 208 62C292 54 372 84 372 128C374 176 300 200 220 196C140 204 72 182 67 132Z" fill="#e9d6a8"/><path d="M82 130C82 94 142 72 208 76C284 70 356 94 356 128C356 164 294 184 220 181C146 187 86 168 82 130Z" fill="#b5d9a4"/>' +
    '<path d="M170 64Q196 98 176 124T206 196" fill="none" stroke="#a7d8e4" stroke-width="13" stroke-linecap="round"/><path d="M396 66q12 -7 24 0M404 184q12 -7 24 0M32 62q10 -6 20 0" fill="none" stroke="#ffffff" stroke-width="4" stroke-linecap="round"/>' +
    text(76, 215, 'Water', 22) + text(284, 104, 'Land', 22),
});

/**
 * The last path joins the hands and depends on where the three people stand. The elder's hand is
 * at 155 + 33 = 188, and the child's, at scale 0.68, is at about 242 - 22 = 220. Moving or
 * resizing a person means redrawing these curves.
 */
const family = (): Drawn => ({
  body:
    card(18, 14, 444, 230, '#edf5e9') +
    `<path d="M95 229V102H385V229" fill="#fff6e2"/><path d="M73 108L240 27L407 108" fill="none" stroke="${rose}" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/><rect x="214" y="78" width="52" height="58" rx="5" fill="#cfe8f0"/><path d="M240 78V136M214 107H266" stroke="#ffffff" stroke-width="4"/>` +
    personAt(155, 226, { elder: true, color: violet }) + personAt(242, 229, { child: true, color: yellow }) + personAt(323, 226, { color: green }) +
    '<path d="M188 188Q204 204 219 203M265 203Q279 204 290 188" fill="none" stroke="#c98d5e" stroke-width="7" stroke-linecap="round"/>',
});

/**
 * The bubble is painted after the children, with its tail ending at (166, 139), beside the head of
 * the left one. That child also wears the name card, so the speaker and the written name belong
 * together. The words are fixed and nothing is read from the spec.
 */
const name = (): Drawn => ({
  body:
    card(18, 14, 444, 230, '#edf5e9') + personAt(131, 218, { child: true, color: blue }) + personAt(354, 218, { child: true, color: rose }) +
    '<path d="M169 31H367Q387 31 387 51V92Q387 112 367 112H196L166 139L170 111Q149 109 149 92V51Q149 31 169 31Z" fill="#ffffff"/>' +
    text(269, 68, 'Hi, I’m Mira.', 27) + text(269, 98, 'What’s your name?', 20) + '<rect x="91" y="176" width="80" height="28" rx="8" fill="#fff1cf"/>' + text(131, 196, 'Mira', 21),
});

/** A text that must be read for the picture to make sense. */
const essential = (words: string, target = '') => words.replace('<text ', `<text${target} data-essential-given="true" `);

/**
 * The route has one fixed shape; start, end and distance change the words around it and not the
 * drawing. A given distance or scale is marked as essential, and without a scale a plain note
 * takes its place. The scale target exists only when a scale is given, while the route and north
 * targets are requested each time.
 */
const map = ({ spec: { start = 'Home', end = 'School', distance, scale }, target }: Drawing): Drawn => ({
  body:
    card(20, 15, 440, 215, '#f0f6ec') +
    '<path d="M65 86H404M65 169H404M136 40V193M295 40V193" stroke="#d5e3d2" stroke-width="2"/>' +
    `<path${target('route')} d="M136 87H295V169" fill="none" stroke="${yellow}" stroke-width="7" stroke-linejoin="round"/><circle cx="136" cy="87" r="8" fill="${rose}"/><circle cx="295" cy="169" r="8" fill="${blue}"/>` +
    text(136, 72, start, 20) + text(344, 175, end, 20) +
    `<path${target('north')} d="M420 84V39M412 50L420 39L428 50" fill="none" stroke="${ink}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>${text(420, 29, 'N', 18)}` +
    (distance ? essential(text(254, 124, `Route: ${distance}`, 21)) : '') +
    (scale ? essential(text(225, 215, scale, 22), target('scale')) : text(209, 214, 'Schematic map', 18)),
});

/**
 * Shows the same two children twice, with one shared ball that changes hands between the panels.
 */
function turns({ spec }: Drawing): Drawn {
  // Given labels replace both titles; if there is just one, the second panel has an empty title.
  const titles = spec.labels ?? ['First turn', 'Next turn'];
  const panels = [30, 262].map((left, place) => {
    // The children stand at left + 51 and left + 140. The ball is at 30 + 70 = 100, by the left
    // child, in the first panel and at 262 + 122 = 384, by the right child, in the second. The
    // word "waiting" goes under the other child, so both conditions on place have to change
    // together.
    const ball = left + (place ? 122 : 70);
    return (
      card(left, 15, 188, 225, '#fffdf7') + text(left + 94, 47, titles[place] ?? '', 23) +
      personAt(left + 51, 211, { child: true, color: blue }) + personAt(left + 140, 211, { child: true, color: rose }) +
      `<g data-shared-ball="true"><circle cx="${ball}" cy="166" r="17" fill="${yellow}" stroke="#ad8446" stroke-width="2"/><path d="M${ball - 15} 160Q${ball} 170 ${ball + 15} 160M${ball} 149V183" fill="none" stroke="#ad8446" stroke-width="2"/></g>` +
      text(left + (place ? 51 : 140), 234, 'waiting', 16)
    );
  });
  // The arrow lies in the gap between the panels, which runs from 30 + 188 = 218 to 262.
  return { body: `${panels.join('')}<path d="M224 116H251M242 107L251 116L242 125" fill="none" stroke="#53766b" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>` };
}

/**
 * Scenes are found by these keys, and their values share the signature from Drawing to Drawn even
 * where the drawing is ignored.
 */
export const scenes = { swim, 'toy-car': toyCar, habitat, 'land-water': landAndWater, family, name, map, turns } as const;
