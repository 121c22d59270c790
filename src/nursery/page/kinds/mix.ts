/*
 * Lets a child put paints into a bowl and stir them into a new colour. Jars, whether tapped or
 * dropped on the bowl, end in pour; the button and the stirring finger both end in stir, which
 * compares the bowl with the round's pair and calls scene.wrong or scene.win. Handlers change
 * scene.data first and redraw after, because draw and bowlArt take the whole picture from it.
 * nextMove reads the same data to find the press that brings the child closer.
 */
import './mix.css';
import type { Dye, NurseryText } from '../../../content/nursery/activity';
import { clamp } from '../../../lib/clamp';
import { drawing, element } from '../../../lib/page/element';
import { away } from '../../../lib/page/touch';
import type { Spot } from '../../../lib/secondTap';
import { round } from '../../../pictures/svgText';
import { hits } from '../hand';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';
import { friendlyFace } from '../stage';

type Mixed = 'orange' | 'purple' | 'green';
interface Bowl {
  /** In the order they were poured. */
  paints: Dye[];
  /** The last touch poured a paint, so it is shown falling in. */
  poured?: boolean;
  /**
   * Set by stir once the right pair is in the bowl. From then on it outranks the poured paints in
   * bowlArt, which adds the face and the splash.
   */
  mixed?: Mixed;
}

const dyes: readonly Dye[] = ['red', 'yellow', 'blue'];
/**
 * Poured and mixed colours share one table, so bowlArt can look up either kind in the same way.
 */
const colours: Readonly<Record<Dye | Mixed, readonly [paint: string, light: string]>> = {
  red: ['#E2574F', '#F2857A'],
  yellow: ['#F8C93F', '#FFE284'],
  blue: ['#4B93D1', '#86BDE8'],
  orange: ['#F59A46', '#FFC07D'],
  purple: ['#9F7BCB', '#C5A9E6'],
  green: ['#79BC6C', '#A9DA96'],
};

/**
 * Goes by exclusion: a pair without red must be yellow and blue, so green; red with yellow is
 * orange; what remains is red with blue, purple. This needs two different dyes, in either order.
 */
const mixOf = (pair: readonly Dye[]): Mixed => (!pair.includes('red') ? 'green' : pair.includes('yellow') ? 'orange' : 'purple');

const table = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g ${round}><g opacity=".8"><path fill="#F2857A" d="M30 66c-14 4-20-12-8-18c-2-14 18-18 24-6c14-4 20 12 8 18c0 12-18 16-24 6Z"/><circle cx="68" cy="34" r="5" fill="#F2857A"/><path fill="#86BDE8" d="M320 118c-12 4-18-8-10-15c-4-12 12-18 19-8c12-4 19 9 9 16c-1 11-13 14-18 7Z"/><circle cx="296" cy="92" r="4" fill="#86BDE8"/><circle cx="342" cy="74" r="6" fill="#FFE284"/><circle cx="18" cy="150" r="7" fill="#FFE284"/><circle cx="38" cy="168" r="3.5" fill="#A9DA96"/></g></g></svg>`;

/** The bowl from the front, its paint as a shining round with a ribbon of what was poured before. */
function bowlArt({ paints, mixed, poured }: Bowl) {
  // Until it is stirred, the bowl takes the colour poured last: red and then yellow shows a yellow
  // surface. An empty bowl shows its own cream tones.
  const [surface, light] = mixed ? colours[mixed] : paints.length ? colours[paints.at(-1)!] : ['#F3E6CF', '#FBF3E4'];
  // With two paints the first one stays visible as the ribbon, so red and then yellow gives a red
  // swirl on yellow. With fewer there is nothing to contrast, and the surface's light tone serves.
  const ribbon = paints.length === 2 ? colours[paints[0]!][0] : light;
  // This can be false or undefined, hence the fallback to an empty string where it is inserted;
  // otherwise that word would land in the markup.
  const falling = poured && !mixed && `<path class="poured" fill="${surface}" d="M93-40C93-44 107-44 107-40L106 56H94Z"/>`;
  return `<svg viewBox="0 0 200 150" aria-hidden="true"><g ${round}>
<ellipse cx="104" cy="142" rx="66" ry="7" fill="#2E2A3B" opacity=".14"/>
<path fill="#FFF9EC" d="M10 50C12 100 44 138 76 140H124C156 138 188 100 190 50Z"/><path fill="#E9D9BE" d="M190 50C188 100 156 138 124 140H104C140 130 160 96 164 50Z"/>
<path fill="none" stroke="#6BAFD8" stroke-width="5" d="M22 84Q34 76 44 86T68 92T94 94T120 93T146 87T168 80"/>
<ellipse cx="100" cy="50" rx="92" ry="27" fill="#FFFDF8"/><ellipse cx="100" cy="51" rx="83" ry="22" fill="#E0CDAC"/>
<g class="paint${poured ? ' fresh' : ''}"><ellipse cx="100" cy="54" rx="79" ry="18.5" fill="${surface}"/>
<g class="swirl"><g fill="none" stroke="${mixed ? light : ribbon}" stroke-width="6.5"><path d="M100 54c10-5 24 1 14 6c-14 7-44 3-42-6c2-11 42-13 62-5"/><path d="M46 51c2 10 22 14 40 15"/></g></g>
${mixed ? friendlyFace(100, 53, 0.9) : paints.length ? `<path fill="none" stroke="${light}" stroke-width="4" d="M34 47c8-5 18-7 28-8"/>` : ''}</g>
${falling || ''}
<g class="spoon"><path fill="none" stroke="#C48A56" stroke-width="9" d="M138 52L172-22"/><path fill="none" stroke="#E3B27F" stroke-width="3" d="M137 46L168-22"/></g>
${mixed ? `<g class="splash" fill="${surface}"><circle cx="40" cy="26" r="6"/><circle cx="64" cy="8" r="4"/><circle cx="106" cy="2" r="7"/><circle cx="134" cy="14" r="4.5"/><circle cx="162" cy="24" r="6"/></g>` : ''}</g></svg>`;
}

const jar = (dye: Dye) => {
  const [paint, light] = colours[dye];
  return drawing(
    `<svg viewBox="0 0 100 104" aria-hidden="true"><g ${round}><ellipse cx="52" cy="98" rx="38" ry="5" fill="#2E2A3B" opacity=".14"/><path fill="#fff" opacity=".9" d="M14 20H86V84C86 92 80 97 72 97H28C20 97 14 92 14 84Z"/><path fill="${paint}" d="M19 34C30 28 40 40 50 34S70 28 81 34V82C81 88 77 92 71 92H29C23 92 19 88 19 82Z"/><path fill="#2E2A3B" opacity=".1" d="M81 34V82C81 88 77 92 71 92H56C68 86 70 60 68 31.5C73 30.5 77 32 81 34Z"/><path fill="none" stroke="${light}" stroke-width="6" d="M29 50V74"/><path fill="#FFFDF8" d="M10 16C10 10 13 7 18 7H82C87 7 90 10 90 16C90 22 87 25 82 25H18C13 25 10 22 10 16Z"/><path fill="${paint}" d="M30 7H66C66 16 64 18 62 26C61 32 54 32 53 26C52 20 50 18 46 18C40 18 41 24 37 24C32 24 30 16 30 7Z"/></g></svg>`,
  );
};

/**
 * Works as a toggle: a dye already in the bowl is taken out, a new one goes in while there is
 * room. A third dye changes nothing, so the bowl never holds more than two, nor the same one
 * twice.
 */
function pour(scene: Scene<'mix', Bowl>, dye: Dye) {
  scene.attempted();
  const { paints } = scene.data;
  const isIn = paints.includes(dye);
  // Worked out before the paints change, since it is also the permission to push below. With red
  // and blue in the bowl, yellow gives false: it is neither added nor shown falling.
  scene.data.poured = !isIn && paints.length < 2;
  if (isIn) scene.data.paints = paints.filter((paint) => paint !== dye);
  else if (scene.data.poured) paints.push(dye);
  scene.redraw();
}

function stir(scene: Scene<'mix', Bowl>) {
  const { data, config, round: turn } = scene;
  const pair = config.pairs[turn]!;
  // The order of pouring does not matter. As the bowl holds at most two different dyes, finding
  // both wanted ones also means that no other is in it.
  if (!pair.every((dye) => data.paints.includes(dye))) {
    scene.wrong(scene.element.querySelector('.bowl')!);
    return;
  }
  data.mixed = mixOf(pair);
  // Otherwise the redraw below would mark the paint as freshly poured again.
  data.poured = false;
  scene.redraw();
  scene.win(data.mixed);
}

/** How far a finger goes about in the paint until it has stirred, in pixels. */
const stirred = 150;

/** Round and round or to and fro, as a small finger can. One that only rests rolls a little now and then. */
function stirWithFinger(scene: Scene<'mix', Bowl>, bowl: HTMLElement) {
  const spoon = bowl.querySelector<SVGElement>('.spoon')!;
  // Dropping the inline transform puts the spoon back where the drawing and stylesheet have it,
  // whether the finger lifts or the touch is lost.
  const letGo = () => spoon.removeAttribute('style');
  scene.touch.follow(bowl, (start) => {
    if (!scene.free || scene.data.paints.length < 2) return undefined;
    // The drawing is 200 units wide, so the width gives the scale for both directions. In a bowl
    // 300 pixels wide, a finger 225 pixels from the left is at 150 units and moves the spoon 12 to
    // the right.
    const { left, top, width } = spoon.ownerSVGElement!.getBoundingClientRect();
    let last: Spot = start;
    let way = 0;
    return {
      lift: letGo,
      lose: letGo,
      move(to) {
        // The spoon's end stands at (138, 52) in the drawing, and stays in the paint.
        const x = clamp(((to.x - left) * 200) / width, 40, 160);
        const y = clamp(((to.y - top) * 200) / width, 42, 64);
        spoon.style.transform = `translate(${x - 138}px, ${y - 52}px)`;

        const step = away(last, to);
        // A step under 6 pixels returns without moving the last spot, so slow movement still adds
        // up while a trembling finger does not count. Once the way is long enough everything later
        // is ignored, so one touch stirs at most once, even when the paints were wrong.
        if (way >= stirred || step < 6 || !hits(to, bowl, 12)) return;
        // Half a second or more since the last counted step starts the way again from 0. Five
        // steps of 30 pixels in quick succession reach 150 and stir; a rest before the fourth
        // means beginning anew.
        way = to.time - last.time < 500 ? way + step : 0;
        last = to;
        if (way >= stirred) stir(scene);
      },
    };
  });
}

const names: Readonly<Record<Dye, NurseryText>> = {
  red: { en: 'red paint', hinglish: 'laal paint' },
  yellow: { en: 'yellow paint', hinglish: 'peela paint' },
  blue: { en: 'blue paint', hinglish: 'neela paint' },
};

/** Two paints, one bowl, and a new colour. */
export const mix: Kind<'mix', Bowl> = {
  rounds: ({ pairs }) => pairs.length,
  begin: () => ({ paints: [] }),
  draw(scene) {
    const { paints, mixed } = scene.data;
    const pots = dyes.map((dye) => {
      const pot = element('button', { type: 'button', class: 'jar', 'data-paint': dye, 'aria-label': scene.words(names[dye]), 'aria-pressed': `${paints.includes(dye)}` }, jar(dye));
      scene.hand.movable(pot, dye, { onTap: () => pour(scene, dye), answers: true });
      return pot;
    });
    // Any two paints will do here; whether they are the right ones is for stir to tell.
    const spoon = scene.button({ en: 'Stir ↻', hinglish: 'Hilaao ↻' }, () => stir(scene), { disabled: paints.length !== 2 });
    spoon.dataset.stir = '';
    const bowl = element('div', { class: `bowl${mixed ? ' stirred' : ''}` }, drawing(bowlArt(scene.data)));
    // A dropped jar is clicked, so it takes the same way as a tap. Only a jar not yet pressed is
    // clicked, because a second tap would take its paint out again.
    scene.hand.target({ element: bowl, margin: 12, put: ({ element: pot }) => pot.matches('[aria-pressed=false]') && pot.click() });
    stirWithFinger(scene, bowl);
    return [
      scenery('paint-table', table),
      bowl,
      element('div', { class: 'jars' }, ...pots),
      element('div', { class: 'deeds' }, spoon, scene.button({ en: 'Wash the bowl', hinglish: 'Bowl saaf karo' }, () => {
        scene.data.paints = [];
        scene.data.poured = false;
        scene.redraw();
      }, { quiet: true })),
    ];
  },
  nextMove({ element: drawn, config, data, round: turn }) {
    const pair: readonly Dye[] = config.pairs[turn]!;
    // A paint that does not belong comes first, as it blocks the room for the right one. For red
    // and yellow with blue and red in the bowl, the hints are blue, to take it out, then yellow,
    // then the stir button.
    const next = data.paints.find((dye) => !pair.includes(dye)) ?? pair.find((dye) => !data.paints.includes(dye));
    return { press: drawn.querySelector(next ? `[data-paint="${next}"]` : '[data-stir]')! };
  },
};
