/*
 * Brings the right shape home to a house whose window has its outline, with one house for each
 * target. The round picks both the wanted shape and the house's colours. A right drop marks the
 * shape as home, redraws and reports the win, and the drawing then puts a face in the window and
 * marks the matching walker as placed. A wrong drop leaves the state alone.
 */
import './shapes.css';
import { drawing, element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { friendlyFace, placedIn, stage } from '../stage';

interface House {
  home: boolean;
}

/**
 * The colours in a row are read by position: wall, shaded wall, roof, and the darker tone for eave
 * and chimney.
 */
const walls = [
  ['#FFE3B8', '#F3C98E', '#E0705A', '#B94F42'],
  ['#D5EFE3', '#A9D8C4', '#8D70CB', '#6A4FA6'],
  ['#FBDCE2', '#EFB6C3', '#46A093', '#2F7A6E'],
] as const;

const house = (round: number) => {
  // The remainder starts the colours again after the third house, so round 3 looks like round 0.
  const [wall, shade, roof, eave] = walls[round % walls.length]!;
  return `<rect x="-700" y="-700" width="1700" height="1200" fill="#C9E9F6"/><circle cx="262" cy="30" r="22" fill="#FFDD7A"/>
<g fill="#fff" opacity=".85"><path d="M20 46c-14 0-16-17-3-20c2-13 21-15 26-4c13-4 20 10 13 18c-3 5-7 6-11 6Z"/></g>
<path fill="#BFE0A2" d="M-700 236C-200 190 60 222 150 214S400 200 1000 232V900H-700Z"/><path fill="#A5D184" d="M-700 264C-200 244 60 256 150 254S400 250 1000 262V900H-700Z"/>
<g class="smoke" fill="#fff"><circle cx="216" cy="16" r="8"/><circle cx="226" cy="-2" r="11"/></g>
<path fill="${eave}" d="M203 24h26v56h-26z"/><path fill="${wall}" d="M48 104H252V250Q252 258 244 258H56Q48 258 48 250Z"/><path fill="${shade}" d="M252 104V250Q252 258 244 258H226V104Z"/><path fill="${shade}" opacity=".7" d="M48 104H252V118H48Z"/>
<path fill="${roof}" d="M138 14Q150 4 162 14L276 96Q284 108 270 110H30Q16 108 24 96Z"/><path fill="${eave}" d="M162 14L276 96Q284 108 270 110H214Q204 60 150 8Q156 8 162 14Z" opacity=".5"/>
<g fill="none" stroke="#fff" stroke-width="4" opacity=".4"><path d="M74 82q11 11 22 0t22 0t22 0M104 58q11 11 22 0t22 0"/></g>
<g fill="#EE7D8E"><circle cx="30" cy="256" r="6"/><circle cx="272" cy="254" r="6"/></g><g fill="#F6A623"><circle cx="18" cy="262" r="5"/><circle cx="284" cy="262" r="5"/></g><path fill="none" stroke="#6BA750" stroke-width="5" d="M30 262v8M272 260v8M18 267v6M284 267v6"/>`;
};

/** A shape with a face is somebody who can live somewhere. */
const face = (shape: string) =>
  drawing(
    `<svg class="shape-face" viewBox="0 0 100 100" aria-hidden="true"><path class="legs" fill="none" stroke="#4A2B2B" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M40 81V92H34M60 81V92H66"/>${friendlyFace(50, shape === 'triangle' ? 62 : 47, 0.95)}</svg>`,
  );

/** A house whose window has the form of the one who lives there. */
export const shapes: Kind<'shapes', House> = {
  rounds: ({ targets }) => targets.length,
  begin: () => ({ home: false }),
  draw(scene) {
    const targets: readonly string[] = scene.config.targets;
    const wanted = targets[scene.round]!;
    const { home } = scene.data;
    // Inside draw this name hides the browser's own window object. The last child is false until
    // the shape is home, so the face appears in the window only with the redraw that follows a
    // right drop.
    const window = scene.target(
      'Shape home',
      home ? 'shape-home lives' : 'shape-home',
      ({ key, element: carried }) => {
        if (key !== wanted) {
          scene.wrong(carried);
          return;
        }
        // Must be set before the redraw, which reads it to fill the window and to mark the walker.
        scene.data.home = true;
        scene.redraw();
        scene.win(wanted);
      },
      {},
      scene.art(wanted),
      home && face(wanted),
    );
    // The 300 by 280 is the size given to the stage below, and the two must change together or the
    // window slips off the wall. The point 150, 184 is halfway across and on the wall, which
    // reaches from 104 to 258.
    window.setAttribute('style', placedIn(300, 280, 150, 184));
    // Circle and square are offered in each round, while the triangle joins only if some round
    // wants it. A target outside these three would have no walker, and its house could not be
    // filled.
    const shapesOut = ['circle', 'square', ...(targets.includes('triangle') ? ['triangle'] : [])];
    const row = shapesOut.map((shape) => {
      const made = scene.item(shape, { className: `bare walker${home && shape === wanted ? ' placed' : ''}` });
      made.append(face(shape));
      return made;
    });
    return [stage(300, 280, house(scene.round), window), element('div', { class: 'walkers' }, ...row)];
  },
  // Looks up the walker by the same target that draw takes for this round, so the hint and the
  // judgement agree.
  nextMove: ({ element: drawn, config, round }) => ({
    carry: drawn.querySelector(`.walker[data-key="${config.targets[round]}"]`)!,
    to: drawn.querySelector('.shape-home')!,
  }),
};
