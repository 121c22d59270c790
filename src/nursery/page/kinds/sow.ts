/*
 * Lets the child carry tools to a cut-open garden bed, one right tool for each round. The bed's
 * stage picks the drawing: a right drop raises it by one, redraws and then wins the round, while a
 * wrong one goes back through the scene and leaves the bed as it was. Because the stage starts out
 * equal to the round number, each round opens on the result of the steps before it.
 */
import './sow.css';
import type { NurseryConfigs, NurseryText } from '../../../content/nursery/activity';
import { element } from '../../../lib/page/element';
import { leaf } from '../garden';
import type { Kind } from '../kind';
import { friendlyFace, stage } from '../stage';

/**
 * How far the sowing has come; both the drawing and the look of the used tool are worked out from
 * it.
 */
interface Bed {
  /** 0 an open hole, 1 the bean in it, 2 covered, 3 watered and grown. */
  stage: number;
}
/**
 * Taken from the config's rows of choices, so a tool added there without an entry in the names
 * below fails to compile.
 */
type Tool = NurseryConfigs['sow']['choices'][number][number];

const names: Readonly<Record<Tool, NurseryText>> = {
  bean: { en: 'Bean seed', hinglish: 'Rajma ka beej' },
  soil: { en: 'Soil', hinglish: 'Mitti' },
  can: { en: 'Watering can', hinglish: 'Paani ka can' },
  leaf: { en: 'Leaf', hinglish: 'Patta' },
  stone: { en: 'Pebble', hinglish: 'Kankar' },
  ball: { en: 'Ball', hinglish: 'Gend' },
  twig: { en: 'Twig', hinglish: 'Tehni' },
  basket: { en: 'Basket', hinglish: 'Tokri' },
  bell: { en: 'Bell', hinglish: 'Ghanti' },
};

/**
 * Plain arithmetic scatters the drops, so each load draws the same shower. Drop 9, for example,
 * starts at x 104 + 279 % 74 = 161 and y 6 + 153 % 30 = 9, and its delay is 261 % 240 = 21 ms.
 */
const drops = Array.from({ length: 14 }, (_, drop) => `<path class="sprinkle" style="animation-delay:${(drop * 29) % 240}ms" d="M${104 + ((drop * 31) % 74)} ${6 + ((drop * 17) % 30)}l-2 8"/>`).join('');

/** The bed cut open, so that a child sees what happens below. */
function bedArt(grown: number) {
  const wet = grown === 3;
  const [soil, crumbs, deep] = wet ? ['#7A4E35', '#946446', '#5F3B28'] : ['#B98A62', '#D0A67E', '#94694A'];
  // The bean falls and looks happy only at stage 1, the moment it is dropped in; at stages 2 and 3
  // it lies asleep.
  const seed = `<g class="${grown === 1 ? 'falls' : ''}"><path fill="#B4574F" d="M121 99C121 88 132 84 140 88C150 83 161 89 160 99C159 110 149 114 140 112C130 115 121 110 121 99Z"/><path fill="#D98A7E" d="M126 96C127 90 134 88 139 90C133 92 129 94 126 96Z"/>${friendlyFace(140, 98, 0.72, grown === 1 ? 'happy' : 'asleep')}</g>`;
  // Painted from back to front, so the order matters. Below stage 2 the soil's outline dips into a
  // hole with the deep colour behind it; from stage 2 on it closes into a mound. The bean comes
  // after the soil, or the soil would hide it, and the cover of stage 2 comes after the bean.
  return `<rect x="-500" y="-500" width="1280" height="900" fill="#D3F0E4"/><circle cx="206" cy="14" r="15" fill="#FFD76E"/><g fill="#fff"><path d="M74 24c-11 0-13-14-2-16c2-10 17-12 21-3c10-3 16 8 10 14c-2 4-5 5-8 5Z"/></g>
<path fill="#BFE0A6" d="M-500 58C-200 30 40 50 110 46S300 30 780 56V200H-500Z"/><g><path fill="#D79A62" d="M-500 44H780V50H-500ZM-500 58H780V63H-500Z"/><path fill="#EDBD8B" d="${Array.from({ length: 46 }, (_, post) => `M${-486 + post * 28} 70V38L${-481 + post * 28} 32L${-476 + post * 28} 38V70Z`).join('')}"/></g>
${grown < 2 ? `<path fill="${deep}" d="M108 71H172L166 126H114Z"/>` : ''}
<path fill="${soil}" d="M-500 70C-100 64 60 72 110 70${grown < 2 ? 'C114 70 116 78 118 92C120 116 128 122 140 122S160 116 162 92C164 78 166 70 170 70' : 'C124 60 156 60 170 70'}C240 68 400 74 780 70V700H-500Z"/>
<g fill="${crumbs}"><ellipse cx="80" cy="92" rx="7" ry="4.5"/><ellipse cx="196" cy="86" rx="5" ry="3.5"/><ellipse cx="100" cy="128" rx="5" ry="3.5"/><ellipse cx="184" cy="122" rx="8" ry="5"/><ellipse cx="214" cy="132" rx="4" ry="3"/></g>
${wet ? '<path class="sprouts" fill="none" stroke="#F7E3C4" stroke-width="3.5" d="M140 108C141 118 138 126 141 136M140 114C134 120 130 120 126 126M140 116C146 122 150 122 155 128"/>' : ''}${grown ? seed : ''}${grown === 2 ? `<path class="covers" fill="${soil}" d="M108 72C124 58 156 58 172 72L164 86H116Z"/>` : ''}
${wet ? `<g class="sprouts"><path fill="none" stroke="#5F9E4A" stroke-width="5" d="M140 90C142 76 138 56 140 40"/>${leaf('translate(140 44) scale(.64)')}${leaf('translate(140 46) scale(-.64 .64)', '#8FC56B', '#5B9A4B')}</g><g fill="none" stroke="#4E9DD0" stroke-width="3">${drops}</g>` : ''}`;
}

/** Sow a bean: seed, soil, water, and days later a sprout. */
export const sow: Kind<'sow', Bed> = {
  rounds: ({ targets }) => targets.length,
  // A bed that begins at round 2 is at stage 2, with the bean already covered.
  begin: ({ round }) => ({ stage: round }),
  draw(scene) {
    const { data, config, round } = scene;
    const wanted = config.targets[round]!;
    const diagram = stage(280, 138, bedArt(data.stage));
    const bed = scene.target(
      scene.words({ en: 'Garden bed', hinglish: 'Kyaari' }),
      'garden-bed',
      ({ key, element: carried }) => {
        // Counted before the check, so right and wrong drops are both attempts.
        scene.attempted();
        if (key !== wanted) {
          scene.wrong(carried);
          return;
        }
        // Has to come before the redraw, which reads the stage to choose the picture.
        data.stage += 1;
        if (key === 'can') scene.pour();
        scene.redraw();
        scene.win(wanted);
      },
      {},
      diagram,
      data.stage === 3 && element('p', { class: 'days-later' }, scene.words({ en: 'Days later', hinglish: 'Kuchh din baad' })),
    );
    // Stage and round are equal until the right tool lands. In round 1 a good drop makes the stage
    // 2, and 2 > 1 marks that tool, and no other, as placed.
    const tools = config.choices[round]!.map((key) => scene.item(key, { label: scene.words(names[key]), className: `bare${data.stage > round && key === wanted ? ' placed' : ''}` }));
    return [bed, element('div', { class: 'tools' }, ...tools)];
  },
  nextMove: ({ element: drawn, config, round }) => ({ carry: drawn.querySelector(`.tools [data-key="${config.targets[round]}"]`)!, to: drawn.querySelector('.garden-bed')! }),
};
