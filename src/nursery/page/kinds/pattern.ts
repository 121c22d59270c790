/*
 * Shows a train whose passengers follow a pattern and asks who belongs in the last wagon. The last
 * entry of the round's set is the answer: begin mixes it into the passengers who wait, and draw
 * seats all the others and leaves the last wagon open. Dropping a passenger there either reports a
 * wrong answer or sets aboard, redraws and wins.
 */
import './pattern.css';
import { drawing, element } from '../../../lib/page/element';
import { round } from '../../../pictures/svgText';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

interface Platform {
  waiting: string[];
  /**
   * Decides whether the last wagon shows a question mark or the passenger, and whether that
   * passenger is marked as gone from the platform.
   */
  aboard: boolean;
}

/**
 * Used in turn and started again after the sixth, so a seventh wagon has the first colour.
 */
const colours = ['#E2657A', '#46A093', '#8D70CB', '#EBA234', '#458BC7', '#7DB55C'] as const;

/**
 * The origin is the wheel's own centre, so that a turning wheel stays in its place; without it a
 * rotation would swing it round another point of the drawing.
 */
const wheel = (x: number) => `<g class="wheel" style="transform-origin:${x}px 104px"><circle cx="${x}" cy="104" r="11" fill="#4A4560"/><circle cx="${x}" cy="104" r="5" fill="#FFE08A"/><path stroke="#8D88A5" stroke-width="2.5" d="M${x - 8} 104H${x + 8}M${x} 96V112"/></g>`;
const wagon = (colour: string) =>
  drawing(`<svg viewBox="0 0 100 116" aria-hidden="true"><g ${round}><path stroke="#4A4560" stroke-width="6" d="M-6 90H106"/><rect x="3" y="6" width="94" height="90" rx="15" fill="${colour}"/><path fill="#2E2A3B" opacity=".14" d="M82 6q15 0 15 15v60q0 15-15 15H18q-11 0-14-8h66q12 0 12-14Z"/><rect x="10" y="13" width="80" height="72" rx="10" fill="#FFFDF8"/>${wheel(28)}${wheel(73)}</g></svg>`);

/**
 * The box starts at -34 to leave room for the steam, whose top is at -27. With a height of 150 it
 * ends at 116, as the wagons' box does, so all the wheels share one level.
 */
const engine = `<svg viewBox="0 -34 92 150" aria-hidden="true"><g ${round}><g class="steam" fill="#fff"><circle cx="22" cy="-2" r="8"/><circle cx="36" cy="-16" r="11"/></g><path stroke="#4A4560" stroke-width="6" d="M16 90H98"/><path fill="#4A4560" d="M8 90H22L6 108H0Z"/><path fill="#4A4560" d="M17 18H31V44H17Z"/><path fill="#6C6784" d="M12 12H36V22H12Z"/><path fill="#C94F45" d="M18 40H54V96H18Q8 96 8 84V52Q8 40 18 40Z"/><path fill="#E2685B" d="M18 40H54V56H8V52Q8 40 18 40Z"/><circle cx="8" cy="66" r="6" fill="#FFE08A"/><rect x="46" y="4" width="42" height="92" rx="8" fill="#F4B93F"/><path fill="#C9862A" d="M76 4h4q8 0 8 8v76q0 8-8 8h-4Z"/><rect x="54" y="18" width="20" height="26" rx="6" fill="#DDF0FA"/><path fill="#C94F45" d="M44-6H88Q92-6 92 0T88 6H44Q39 6 39 0T44-6Z"/>${wheel(28)}${wheel(66)}</g></svg>`;

const country = '<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMin slice"><circle cx="296" cy="46" r="24" fill="#FFDD7A"/><g fill="#fff" opacity=".9"><path d="M52 64c-16 0-18-20-3-22c2-15 23-17 29-5c15-4 22 11 15 20c-3 6-8 7-12 7Z"/><path d="M196 40c-12 0-14-15-3-17c2-11 17-13 22-4c11-3 17 9 11 15c-2 5-6 6-9 6Z"/></g><path fill="#C4E3A8" d="M0 150C60 96 130 96 196 128S310 108 360 122V440H0Z"/><path fill="#A9D489" d="M0 178C70 140 150 150 210 164S320 154 360 160V440H0Z"/><g fill="#7DB56B"><circle cx="60" cy="136" r="12"/><circle cx="76" cy="140" r="9"/><circle cx="306" cy="128" r="13"/></g></svg>';

/** A train in which the passengers sit in turns. Who rides in the last wagon? */
export const pattern: Kind<'pattern', Platform> = {
  rounds: ({ sets }) => sets.length,
  begin(scene) {
    const set = scene.config.sets[scene.round]!;
    // Asked for once a round and kept in the data, so the redraw after the right answer shows the
    // same passengers in the same order.
    return { waiting: scene.answers(set, set.at(-1)!), aboard: false };
  },
  draw(scene) {
    const set = scene.config.sets[scene.round]!;
    const last = set.at(-1)!;
    const { waiting, aboard } = scene.data;
    // Every entry but the last gets a closed wagon. In a set of four these take colours 0, 1 and
    // 2, and the open wagon below goes on with 3.
    const wagons = set.slice(0, -1).map((key, index) => element('div', { class: 'wagon', role: 'img', 'aria-label': key.replaceAll('-', ' ') }, wagon(colours[index % colours.length]!), element('span', {}, scene.art(key))));
    const empty = scene.target(
      'Empty space',
      aboard ? 'wagon' : 'wagon empty',
      ({ key, element: carried }) => {
        if (key !== last) {
          scene.wrong(carried);
          return;
        }
        // Set before the redraw, which then seats the passenger in the wagon before the win is
        // reported.
        scene.data.aboard = true;
        scene.redraw();
        scene.win(last);
      },
      { margin: 12 },
      wagon(colours[(set.length - 1) % colours.length]!),
      element('span', {}, aboard ? scene.art(last) : '?'),
    );
    // The wagon count given to the stylesheet includes the open one. A passenger who has boarded
    // keeps a spot on the platform, marked as placed, so the others remain in their order.
    return [
      scenery('country', country),
      element('div', { class: 'train', style: `--wagons:${set.length}` }, element('div', { class: 'engine', 'aria-hidden': 'true' }, drawing(engine)), ...wagons, empty),
      element('div', { class: 'platform' }, ...waiting.map((key) => scene.item(key, { className: `passenger${aboard && key === last ? ' placed' : ''}` }))),
    ];
  },
  // Works only while the last wagon is open, since the empty class goes once someone is aboard.
  nextMove: ({ element: drawn, config, round: turn }) => ({
    carry: drawn.querySelector(`.passenger[data-key="${config.sets[turn]!.at(-1)}"]`)!,
    to: drawn.querySelector('.empty')!,
  }),
  // The hand reads along the row instead of giving the answer away.
  shows: ({ element: drawn }) => ({ carry: drawn.querySelector('.wagon')!, to: drawn.querySelector('.empty')! }),
};
