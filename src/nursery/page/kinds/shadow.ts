/*
 * Shows a post whose shadow changes as the sun moves between a high and a low place, and is won
 * once both have been asked for. Buttons and a finger on the sun lead to the same moveSun, which
 * updates the state and then adjusts the standing picture through show. It does not redraw, so the
 * elements stay in the page and can animate. A later draw sets the same class and pressed states
 * from the data, so the two must be kept alike.
 */
import './shadow.css';
import type { NurseryText } from '../../../content/nursery/activity';
import { element } from '../../../lib/page/element';
import type { Kind, Scene } from '../kind';
import { friendlyFace, stage } from '../stage';

const places = ['low', 'high'] as const;
type SunPlace = (typeof places)[number];
interface Sun {
  at: SunPlace;
  /**
   * Holds the places the child has asked for, each once. The sun's starting place is not among
   * them.
   */
  tried: SunPlace[];
}

const names: Readonly<Record<SunPlace, NurseryText>> = {
  low: { en: 'Low sun', hinglish: 'Neeche sun' },
  high: { en: 'High sun', hinglish: 'Upar sun' },
};

const rays = Array.from({ length: 10 }, (_, ray) => `<path transform="rotate(${ray * 36})" d="M0-35V-44"/>`).join('');

/** The sun rides on an arc around the post's foot; the post looks after it and its shadow answers. */
const yard = `<rect x="-700" y="-700" width="1730" height="1500" fill="#BFE4F4"/><rect class="dusk" x="-700" y="-700" width="1730" height="1500" fill="#FBD3A4"/>
<g fill="#fff" opacity=".8"><path d="M236 60c-14 0-16-17-3-20c2-13 21-15 26-4c13-4 20 10 13 18c-3 5-7 6-11 6Z"/><path d="M64 10c-11 0-13-14-2-16c2-10 17-12 21-3c10-3 16 8 10 14c-2 4-5 5-8 5Z"/></g>
<path fill="#B9DC9A" d="M-700 160C-300 120-60 150 60 146S260 126 380 146S800 130 1030 150V800H-700Z"/>
<path fill="#F0D3A4" d="M-700 186C-300 178 0 180 165 178S600 182 1030 184V800H-700Z"/><path fill="#E5C18C" d="M-700 262C-200 250 160 262 330 254S800 262 1030 258V800H-700Z"/>
<g fill="none" stroke="#8CBF70" stroke-width="4"><path d="M24 182q0-8-5-12M29 182q0-11 4-15M34 182q1-7 6-10M300 184q0-8-5-12M305 184q0-11 4-15M310 184q1-7 6-10"/></g>
<ellipse cx="168" cy="206" rx="26" ry="7" fill="#5A4636" opacity=".34"/><path class="cast" fill="#5A4636" opacity=".34" d="M156 202C156 196 160 193 166 193L300 196C312 197 312 213 300 213L166 212C160 212 156 208 156 202Z"/>
<g class="sky-path"><g transform="translate(165 34)"><g class="sun-disc"><circle r="46" fill="none"/><g fill="none" stroke="#F6A93B" stroke-width="6">${rays}</g><circle r="27" fill="#FFD25E"/><path fill="#FFE694" d="M-20-8C-16-20-4-24 6-22C-6-18-14-12-16-2Z"/>${friendlyFace(0, 0)}</g></g></g>
<g class="post"><path fill="#DE7E5A" d="M148 104C148 92 155 86 165 86S182 92 182 104V200C182 208 148 208 148 200Z"/><path fill="#fff" opacity=".92" d="M148 142C158 147 172 147 182 142V160C172 165 158 165 148 160ZM148 178C158 183 172 183 182 178V196C172 201 158 201 148 196Z"/><path fill="#6F2F24" opacity=".18" d="M182 104V200C182 206 172 206 165 206C172 190 174 130 170 87C177 89 182 95 182 104Z"/><g class="gaze">${friendlyFace(165, 113, 0.72)}</g></g>`;

function moveSun(scene: Scene<'shadow', Sun>, to: SunPlace) {
  const { data } = scene;
  scene.attempted();
  data.at = to;
  if (!data.tried.includes(to)) data.tried.push(to);
  // Not a redraw: the sun travels.
  show(scene.element, data);
  // The sun begins high with nothing tried, so sending it low is not enough. Low and then high
  // wins, and so does pressing high, where it already stands, and then low.
  if (data.tried.length === places.length) scene.win(places);
}

/** A finger that pulls the sun down, pushes it up or taps it sends it on its way, as the buttons do. */
function takeSun(scene: Scene<'shadow', Sun>, sun: SVGElement) {
  scene.touch.follow(sun, (start) => {
    // The height from which the present pull is measured. It moves along whenever the finger goes
    // the wrong way, so a pull counts from its turning point and not from the first touch.
    let turned = start.y;
    let sent = false;
    function send() {
      // One finger may do both, but the shadow changes as long as the sun travels.
      if (!scene.free || sun.getAnimations().length) return;
      sent = true;
      moveSun(scene, scene.data.at === 'high' ? 'low' : 'high');
    }
    return {
      move({ y }) {
        // y grows downwards, so a high sun counts movement down and a low sun counts movement up.
        // Say the sun is high and the finger starts at 100, rises to 80 and comes down to 111: the
        // turn is at 80, the way is 31, and the sun is sent. The next move then measures against
        // the new direction, gives a negative way and starts afresh from there.
        const way = scene.data.at === 'high' ? y - turned : turned - y;
        if (way < 0) turned = y;
        if (way > 30) send();
      },
      // A tap or a pull too short to send the sun still sends it on lifting. A finger that has
      // already sent it does nothing more here, and neither does one with start.second set.
      lift: () => sent || start.second || send(),
    };
  });
}

function show(drawn: HTMLElement, { at }: Sun) {
  drawn.querySelector('.stage')!.classList.toggle('low-sun', at === 'low');
  // Needs a button for each place in the drawn element, as draw provides.
  for (const place of places) drawn.querySelector(`[data-sun="${place}"]`)!.setAttribute('aria-pressed', `${place === at}`);
}

/** Move the sun and see what the shadow does. */
export const shadow: Kind<'shadow', Sun> = {
  begin: () => ({ at: 'high', tried: [] }),
  draw(scene) {
    const buttons = places.map((place) => {
      const made = scene.button(names[place], () => moveSun(scene, place), { quiet: true, icon: icon[place] });
      made.dataset.sun = place;
      made.setAttribute('aria-pressed', `${place === scene.data.at}`);
      return made;
    });
    const sky = stage(330, 250, yard);
    // Set here and not through show, which searches the finished drawing, while these nodes have
    // not been handed over yet.
    sky.classList.toggle('low-sun', scene.data.at === 'low');
    takeSun(scene, sky.querySelector('.sun-disc')!);
    return [sky, element('div', { class: 'deeds' }, ...buttons)];
  },
  // Low comes first because the sun starts high, so the first hint makes a visible change. When
  // both places have been tried, it falls back to low.
  nextMove: ({ element: drawn, data }) => ({ press: drawn.querySelector(`[data-sun="${places.find((place) => !data.tried.includes(place)) ?? 'low'}"]`)! }),
};

const little = (x: number, y: number) =>
  `<svg viewBox="0 0 32 32" aria-hidden="true"><path stroke="#8CBF70" stroke-width="3" stroke-linecap="round" d="M3 28H29"/><path stroke="#DE7E5A" stroke-width="4" stroke-linecap="round" d="M18 17V26"/><circle cx="${x}" cy="${y}" r="5.5" fill="#F6B73C"/></svg>`;
/**
 * Stands below its user without harm, because draw reads it when called and not while the module
 * loads.
 */
const icon: Readonly<Record<SunPlace, string>> = { low: little(7, 19), high: little(18, 7) };
