/*
 * Gives each round one traveller to bring to its goal, and wins the round when it gets there. A
 * drop near the goal, a drop on the tree and a tap there while the traveller is held all lead to
 * the same `arrive`. That function records the arrival in the round's data and redraws, and `draw`
 * then shows the traveller in the goal instead of at the start. The bird goes up to a branch;
 * every other traveller takes the path.
 */
import './act.css';
import { drawing, element } from '../../../lib/page/element';
import type { Point } from '../../../lib/page/touch';
import { round } from '../../../pictures/svgText';
import { icons } from '../frame';
import { hits, type Held } from '../hand';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

/**
 * The whole progress of a round. `draw` reads it to decide on which side the traveller stands.
 */
interface Trip {
  arrived: boolean;
}

const land = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g ${round}><circle cx="58" cy="58" r="26" fill="#FFDD7A"/><g fill="#fff" opacity=".9"><path d="M150 92c-16 0-18-20-3-22c2-15 23-17 29-5c15-4 22 11 15 20c-3 6-8 7-12 7Z"/><path d="M246 44c-12 0-14-15-3-17c2-11 17-13 22-4c11-3 17 9 11 15c-2 5-6 6-9 6Z"/></g>
<path fill="#C4E3A8" d="M0 216C70 158 140 176 200 202S310 176 360 190V440H0Z"/><g fill="#8CC070"><circle cx="44" cy="186" r="15"/><circle cx="66" cy="192" r="11"/><circle cx="236" cy="186" r="12"/></g><path fill="#A9D489" d="M0 262C80 226 160 236 230 246S320 238 360 240V440H0Z"/></g></svg>`;

/** The path goes from one side to the other, however wide the screen is. */
const path = '<svg viewBox="0 0 360 120" preserveAspectRatio="none"><path fill="#E3BE8A" d="M0 54C60 26 110 40 170 52S300 66 360 40V98C300 116 230 104 170 96S60 84 0 110Z"/><path fill="#F6E0B9" d="M0 50C60 22 110 36 170 48S300 62 360 36V90C300 108 230 96 170 88S60 76 0 102Z"/></svg>';

const tree = `<svg viewBox="0 0 180 330" aria-hidden="true"><g ${round}><path fill="#A4734C" d="M138 330C144 250 142 190 146 122L24 132Q12 132 14 123T28 116L148 94L154 30H180V330Z"/><path fill="#8B5D3B" d="M166 330C170 230 166 120 168 30H180V330Z"/><path fill="#7DB85C" d="M180 0V104C156 112 132 104 130 86C108 88 96 62 110 46C106 18 140 2 180 0Z"/><path fill="#98CB74" d="M180 0V32C156 30 136 42 126 64C112 66 102 56 110 46C106 18 140 2 180 0Z"/><path fill="#8FC56B" d="M36 122C30 108 14 104 4 110C10 126 26 132 36 122Z"/></g></svg>`;

/**
 * The line has dashes of 1 and gaps of 19 with round ends, so its 66 units appear as four dots
 * before the arrowhead.
 */
const arrow = '<svg viewBox="0 0 100 60"><path fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="1 19" d="M8 30H74"/><path fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" d="M70 12L90 30L70 48"/></svg>';

/** Carry something all the way: along the path, or up into the tree. */
export const act: Kind<'act', Trip> = {
  rounds: ({ targets }) => targets.length,
  begin: () => ({ arrived: false }),
  draw(scene) {
    // The round stays below the number of targets, because `rounds` is that number.
    const traveller = scene.config.targets[scene.round]!;
    const flies = traveller === 'bird';
    const { arrived } = scene.data;
    // The flag has to be set before the redraw, which reads it. The win comes last, when the
    // traveller already stands in its goal.
    const arrive = () => {
      scene.data.arrived = true;
      scene.redraw();
      scene.win(traveller);
    };
    // `arrive` ignores what it is handed: the traveller is the only thing here that can be
    // carried.
    const goal = scene.target(
      flies ? 'Tree branch' : 'End of the path',
      `goal${flies ? ' branch' : ''}${arrived ? ' reached' : ''}`,
      arrive,
      {},
      arrived ? scene.art(traveller) : flies ? scene.art('leaf') : drawing(icons.check),
    );
    // Crown, branch and trunk: all of it is the tree.
    const home = drawing(tree);
    // For a traveller on the path the tree is made but never put on the page, so neither this tap
    // nor the test in `onDrop` can find it.
    scene.hand.takesTaps(home, arrive);
    const onDrop = (_: Held, point: Point) => {
      // Looks through all layers under the finger, since the goal or another element may lie over
      // the tree. Near the goal, 12 pixels outside its box still count.
      if (hits(point, goal, 12) || document.elementsFromPoint(point.x, point.y).some((part) => home.contains(part))) arrive();
    };
    // Later entries follow earlier ones on the page, with the scenery first. Once arrived, the
    // traveller is no longer offered for carrying.
    return [
      scenery('act-land', land),
      !flies && scenery('act-path', path),
      element('div', { class: `way${flies ? ' upwards' : ''}`, 'aria-hidden': 'true' }, drawing(arrow)),
      flies ? element('div', { class: 'act-tree' }, home, goal) : goal,
      !arrived && scene.item(traveller, { className: 'bare traveller', onDrop }),
    ];
  },
  // Holds only until the arrival, after which no `.traveller` is left to carry.
  nextMove: ({ element: drawn }) => ({ carry: drawn.querySelector('.traveller')!, to: drawn.querySelector('.goal')! }),
};
