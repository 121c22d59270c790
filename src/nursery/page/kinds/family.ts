/*
 * Draws a living room with a row of relatives on a sofa, where a tap greets somebody and a button
 * then ends the activity. peopleOf turns the boot data into the people to draw, greet records the
 * hello and changes the nodes already on the page, and push moves the row along under a dragging
 * finger. The done button starts disabled and greet switches it on, so a hello has to come before
 * the win.
 */
import './family.css';
import type { NurseryText } from '../../../content/nursery/activity';
import { element } from '../../../lib/page/element';
import { reducedMotion } from '../../../lib/page/motion';
import type { Load } from '../../../lib/page/touch';
import { relativePortrait } from '../../../pictures/nursery/relatives';
import { round } from '../../../pictures/svgText';
import { tellHost } from '../events';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';

/**
 * Empty until the first tap, then the name greeted last. Whether it is set decides if done may win
 * and where nextMove points.
 */
interface Visit {
  greeted?: string;
}
interface Person {
  picture: string;
  name: string;
  colour: string;
}

/**
 * Used when the boot data lists no family, so the row has somebody in it, which push relies on
 * when it looks for the nearest person.
 */
const everyone: readonly (readonly [picture: string, name: NurseryText, colour: string])[] = [
  ['mother', { en: 'Mum', hinglish: 'Mummy' }, '#F7C9B6'],
  ['father', { en: 'Dad', hinglish: 'Papa' }, '#BFE0CB'],
  ['grandma', { en: 'Grandma', hinglish: 'Daadi / Naani' }, '#D9CBF0'],
];

function peopleOf({ boot, words }: Pick<Scene<'family', Visit>, 'boot' | 'words'>): readonly Person[] {
  if (!boot.family.length) return everyone.map(([picture, name, colour]) => ({ picture, name: words(name), colour }));
  // The portrait is looked up by id, then by role, and ends at the friend picture; an empty name
  // gives way to the role. The colour goes into a style attribute, so just a six-digit hex value
  // passes: #a1b2c3 is kept, while #abc or red becomes #F1E4D0.
  return boot.family.map(({ id, role, name, color }) => ({
    picture: relativePortrait(id) ?? relativePortrait(role) ?? 'friend',
    name: name || role,
    colour: /^#[0-9a-f]{6}$/i.test(color) ? color : '#F1E4D0',
  }));
}

/**
 * The wallpaper has 8 columns and 5 rows, with odd rows shifted by 26, half a column. Dot 9 is
 * column 1 of row 1, so it starts at x 52 + 26 - 6 = 72 and y 44 + 16 = 60.
 */
const room = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMin slice"><g ${round}><g fill="#F6C98F" opacity=".45">${Array.from({ length: 40 }, (_, dot) => `<path d="M${(dot % 8) * 52 + (Math.floor(dot / 8) % 2) * 26 - 6} ${Math.floor(dot / 8) * 44 + 16}l5 7l-5 7l-5-7Z"/>`).join('')}</g>
<path stroke="#A97C52" stroke-width="5" d="M26 14H168"/><rect x="42" y="18" width="110" height="96" rx="8" fill="#FFFDF8"/><rect x="49" y="25" width="96" height="82" rx="4" fill="#BFE4F4"/><circle cx="120" cy="46" r="11" fill="#FFDD7A"/><path fill="#A2CF80" d="M49 92C74 74 112 76 145 88V103Q145 107 141 107H53Q49 107 49 103Z"/><path stroke="#FFFDF8" stroke-width="5" d="M97 25V107M49 66H145"/><path fill="#E2657A" d="M30 16H62C62 60 54 90 34 122H28Q24 70 30 16ZM164 16H132C132 60 140 90 160 122H166Q170 70 164 16Z"/><path fill="#F2A7B5" d="M30 16H42C42 60 38 90 30 122H28Q24 70 30 16ZM164 16H152C152 60 156 90 164 122H166Q170 70 164 16Z"/>
<path stroke="#8A5A3C" stroke-width="3" d="M262 -4V34"/><path fill="#F4B93F" d="M236 62C238 44 248 34 262 34S286 44 288 62Z"/><ellipse cx="262" cy="63" rx="26" ry="5" fill="#FFF1B8"/><path fill="#FFF1B8" opacity=".25" d="M236 66H288L322 190H202Z"/>
<g transform="translate(318 92) rotate(3)"><rect x="-24" y="-20" width="48" height="40" rx="5" fill="#A97C52"/><rect x="-19" y="-15" width="38" height="30" rx="3" fill="#FFFDF8"/><path fill="#E2657A" d="M0 9C-16-2-8-13 0-6C8-13 16-2 0 9Z"/></g></g></svg>`;

/** As long as the room is wide; the family moves along on it. */
const sofa = '<svg viewBox="0 0 360 200" preserveAspectRatio="none"><path fill="#8A5A3C" d="M38 180h16l-4 18h-10ZM306 180h16l-2 18h-10Z"/><rect x="22" y="8" width="316" height="160" rx="26" fill="#5FB3A5"/><path fill="#7FC8BB" d="M48 8H312Q338 8 338 34Q330 20 312 20H48Q30 20 22 34Q22 8 48 8Z"/><path stroke="#46A093" stroke-width="3" d="M127 24V130M233 24V130"/><rect x="30" y="126" width="300" height="58" rx="12" fill="#46A093"/><rect x="30" y="126" width="300" height="22" rx="11" fill="#6CBDB0"/><rect x="2" y="74" width="42" height="112" rx="19" fill="#4BA395"/><rect x="316" y="74" width="42" height="112" rx="19" fill="#3B8F82"/><path fill="#86CBBE" d="M2 93Q2 74 21 74T40 90Q30 82 21 82T2 93ZM316 93Q316 74 335 74T354 90Q344 82 335 82T316 93Z"/></svg>';

/**
 * draw makes everyone unpressed and done disabled, so the result of a hello is written onto the
 * standing nodes here. Greeting a second person moves the pressed mark and replaces the name.
 */
function greet(scene: Scene<'family', Visit>, { name }: Person, button: HTMLElement) {
  scene.attempted();
  scene.data.greeted = name;
  // Not a redraw: the row stays where the child has moved it.
  for (const person of scene.element.querySelectorAll('.relative')) person.setAttribute('aria-pressed', `${person === button}`);
  scene.element.querySelector('.talk')!.textContent = scene.words({ en: `Say “Hello, ${name}!”`, hinglish: `Bolo “Hello, ${name}!”` });
  scene.element.querySelector<HTMLButtonElement>('[data-done]')!.disabled = false;
}

/** A long row goes along with the finger and comes to rest with somebody in its middle. The browser's own scrolling would take sliding taps away. */
function push(row: HTMLElement): Load {
  // Where the row stood before the drag: move measures from here and back returns here.
  const from = row.scrollLeft;
  const last = row.scrollWidth - row.clientWidth;
  let start: number | undefined;
  let [x, step] = [0, 0];
  const settle = (left: number) => row.scrollTo({ left, behavior: reducedMotion() ? 'auto' : 'smooth' });
  // With snapping on, the browser could pull the row to a snap point between the small steps that
  // move sets.
  row.style.scrollSnapType = 'none';
  return {
    move(to) {
      // The first move sets start and x together, so its step is 0 and the row doesn't jump to the
      // finger.
      start ??= x = to.x;
      // The right side is worked out before x changes, so step is the distance since the previous
      // move, not since the start.
      [x, step] = [to.x, to.x - x];
      // Scrolling runs against the finger: from 100, a finger that went from 200 to 170 gives 130.
      row.scrollLeft = from + start - x;
    },
    drop() {
      // Carries the last step six times further, so a quick flick passes more people than a slow
      // drag. At 130 with a last step of -10 the row aims for 190.
      const thrown = row.scrollLeft - step * 6;
      // The scroll position that would centre each person, kept between 0 and last. Somebody 100
      // wide at offset 300 in a row 360 wide gives 300 - 130 = 170; people near the ends may rest
      // off centre.
      const places = [...row.querySelectorAll<HTMLElement>('.relative')].map(({ offsetLeft, offsetWidth }) =>
        Math.min(last, Math.max(0, offsetLeft + (offsetWidth - row.clientWidth) / 2)),
      );
      // There is no initial value, so at least one person is needed. On a tie the earlier one
      // stays.
      settle(places.reduce((best, place) => (Math.abs(place - thrown) < Math.abs(best - thrown) ? place : best)));
    },
    back: () => settle(from),
  };
}

/** Everyone sits at home and waits for a hello. */
export const family: Kind<'family', Visit> = {
  begin: () => ({}),
  draw(scene) {
    const people = peopleOf(scene).map((person) => {
      const made = element(
        'button',
        { type: 'button', class: 'relative', 'aria-pressed': 'false', style: `--own:${person.colour}` },
        element('span', { class: 'portrait' }, scene.art(person.picture), element('b', { 'aria-hidden': 'true' }, '👋')),
        element('span', { class: 'name' }, person.name),
      );
      // row is declared further down, which works because carry runs after draw has set it.
      scene.touch.answer(made, { tap: () => scene.free && greet(scene, person, made), carry: () => push(row) });
      return made;
    });
    const row = element('div', { class: `relatives${people.length > 3 ? ' many' : ''}` }, ...people);
    const done = scene.button({ en: 'We said hello ✓', hinglish: 'Humne hello bola ✓' }, () => scene.data.greeted && scene.win(['together']), { disabled: true });
    // Leaves a data-done attribute, by which greet and nextMove find this button.
    done.dataset.done = '';
    const names = scene.button({ en: 'Grown-ups: Add family names', hinglish: 'Bade: Family ke naam jodo' }, () => tellHost(scene.boot.activity.id, 'nursery-family', {}), { quiet: true });
    return [
      scenery('living-room', room),
      element('div', { class: 'sofa-corner' }, scenery('sofa', sofa), row),
      element('p', { class: 'talk', 'aria-live': 'polite' }, scene.words({ en: 'Tap someone to say hello.', hinglish: 'Kisi ko tap karke hello bolo.' })),
      element('div', { class: 'deeds' }, done, names),
    ];
  },
  nextMove: ({ element: drawn, data }) => ({ press: drawn.querySelector(data.greeted ? '[data-done]' : '.relative')! }),
};
