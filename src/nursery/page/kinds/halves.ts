/*
 * Shows the left half of a picture beside a gap, with several right halves to choose from. A piece
 * can reach join through the gap's own target or through its onDrop, and both ways lead to the
 * same check. The right piece sets joined, after which the redraw fills the gap, tapes the picture
 * and marks the scrap as placed.
 */
import './halves.css';
import { element } from '../../../lib/page/element';
import { nurseryArtBody } from '../../../pictures/nurseryArt';
import { round } from '../../../pictures/svgText';
import { hits, type Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { pieceArt } from '../pieceArt';
import { scenery } from '../scenery';

interface Torn {
  joined: boolean;
}

/**
 * Rounds without options in the config fall back to apple and butterfly at first, and to apple and
 * ball later. The round's target must be among the offered keys, or no scrap could complete the
 * picture.
 */
const offered = ({ config, round: turn }: Scene<'halves', Torn>): readonly string[] => config.options?.[turn] ?? (turn ? ['apple', 'ball'] : ['apple', 'butterfly']);

function join(scene: Scene<'halves', Torn>, { key, element: carried }: Held) {
  scene.attempted();
  const target = scene.config.targets[scene.round]!;
  // A wrong half ends here, with joined still false and the gap open.
  if (key !== target) {
    scene.wrong(carried);
    return;
  }
  scene.data.joined = true;
  // joined is set first so that this redraw shows the whole picture before the win is announced.
  scene.redraw();
  scene.win(target);
}

/**
 * Side 0 is the left half and 1 the right; the scraps and the filled gap both use 1.
 */
const half = (key: string, side: 0 | 1) => pieceArt(nurseryArtBody(key), side, 0, 2, 1);

const desk = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g ${round}><g transform="translate(22 30) rotate(-24)"><path fill="#F4B93F" d="M0 0H64V14H0Z"/><path fill="#FFE9B0" d="M64 0L82 7L64 14Z"/><path fill="#4A4560" d="M76 4.5L82 7L76 9.5Z"/><path fill="#E2657A" d="M-12 0H0V14H-12Q-16 14-16 7T-12 0Z"/></g><g transform="translate(322 58) rotate(32)"><path fill="#6BAFD8" d="M0 0H54V13H0Z"/><path fill="#DDF0FA" d="M54 0L70 6.5L54 13Z"/><path fill="#3A7CAA" d="M65 4.5L70 6.5L65 8.5Z"/></g><path fill="#FFFDF8" opacity=".5" d="M12 262l26-6l5 22l-26 6ZM330 246l22 8l-8 20l-22-8Z"/></g></svg>`;

/** A torn picture: which half belongs to it? */
export const halves: Kind<'halves', Torn> = {
  rounds: ({ targets }) => targets.length,
  begin: () => ({ joined: false }),
  draw(scene) {
    const target = scene.config.targets[scene.round]!;
    const { joined } = scene.data;
    // The missing class is there only until the halves are joined, and nextMove finds the gap by
    // it.
    const gap = scene.target('Join the missing half', `half right-half${joined ? '' : ' missing'}`, (held) => join(scene, held), { margin: 0 }, joined && half(target, 1));
    // The label gives a number and not the key, so it doesn't tell which picture the half belongs
    // to.
    const pieces = offered(scene).map((key, index) =>
      scene.item(key, {
        label: `Picture half ${index + 1}`,
        className: `half right-half scrap${joined && key === target ? ' placed' : ''}`,
        inside: half(key, 1),
        onDrop(held, point) {
          // Dropping beside the gap is no attempt: the piece is let go and a hint is given. Only a
          // hit goes on to join.
          if (hits(point, gap, 0)) return join(scene, held);
          scene.hand.letGo();
          scene.tell({ en: 'Try a space inside the picture.', hinglish: 'Picture ke andar ki jagah try karo.' });
        },
      }),
    );
    return [
      scenery('desk', desk),
      element('div', { class: `torn${joined ? ' joined' : ''}` }, element('div', { class: 'half left-half' }, half(target, 0)), gap, joined && element('i', { class: 'tape' }), joined && element('i', { class: 'tape' })),
      element('div', { class: 'scraps' }, ...pieces),
    ];
  },
  nextMove: ({ element: drawn, config, round: turn }) => ({
    carry: drawn.querySelector(`.scrap[data-key="${config.targets[turn]}"]`)!,
    to: drawn.querySelector('.missing')!,
  }),
  shows: 'hint',
};
