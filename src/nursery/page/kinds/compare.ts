/*
 * Shows one stall for each amount in the round's set and wins when the child taps one with the
 * largest or the smallest amount. A tap on another stall counts as a wrong try and leaves the
 * round open. `wantedAmount` decides both which tap is right and which stall `nextMove` points to,
 * so the two cannot disagree.
 */
import './compare.css';
import { element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

/** A garland of marigolds and mango leaves. */
const toran = `<svg viewBox="0 0 360 56" preserveAspectRatio="xMidYMin slice"><path fill="none" stroke="#C98A3C" stroke-width="2.5" d="M-4 2Q60 26 120 4Q180 28 240 4Q300 26 364 2"/>${Array.from({ length: 25 }, (_, bead) => {
  const x = bead * 15;
  const y = 5 + 9.5 * Math.abs(Math.sin((bead * Math.PI) / 8));
  return bead % 2
    ? `<path fill="#6DA857" d="M${x} ${y}q8 12 0 23q-8 -11 0 -23Z"/>`
    : `<circle cx="${x}" cy="${y + 3}" r="7" fill="#F6A623"/><circle cx="${x}" cy="${y + 3}" r="3.6" fill="#FFC94D"/>`;
}).join('')}</svg>`;

/**
 * Five stripes, dark at both ends, that widen downwards: 16.8 units each at the top, from 8 to 92,
 * and 20 at the bottom, from 0 to 100. The second runs from 24.8–41.6 down to 20–40.
 */
const awning = (dark: string, light: string) =>
  `<svg viewBox="0 0 100 40" preserveAspectRatio="none">${[0, 1, 2, 3, 4]
    .map((stripe) => `<path fill="${stripe % 2 ? light : dark}" d="M${8 + stripe * 16.8} 0h16.8L${20 * (stripe + 1)} 27a10 11 0 0 1 -20 0Z"/>`)
    .join('')}<path fill="#fff" fill-opacity=".25" d="M8 0h84l2 6H6Z"/></svg>`;
/**
 * Used in turn, so a fourth stall gets the first awning again.
 */
const awnings = [awning('#E2657A', '#FFF1E4'), awning('#46A093', '#FFF6DE'), awning('#EBA234', '#FFF8E8')];

/**
 * Anything but "more" asks for the fewest: of 2, 5 and 3, "more" gives 5 and otherwise 2 is
 * wanted.
 */
const wantedAmount = (set: readonly number[], which: string) => (which === 'more' ? Math.max(...set) : Math.min(...set));

/** Which stall has more, or fewer? */
export const compare: Kind<'compare'> = {
  rounds: ({ sets }) => sets.length,
  draw(scene) {
    const { item, sets, which } = scene.config;
    const set = sets[scene.round]!;
    const stalls = set.map((amount, place) => {
      // Every piece needs an element of its own, because one element can stand in only one place.
      const goods = Array.from({ length: amount }, () => scene.art(item));
      const stall = element(
        'button',
        { type: 'button', class: 'stall', 'data-amount': amount, 'aria-label': `Group ${place + 1}` },
        scenery('awning', awnings[place % awnings.length]!),
        element('span', { class: 'goods' }, ...goods),
      );
      scene.onTap(stall, () => {
        // Compares amounts, not places, so stalls with equal amounts are equally right.
        if (amount === wantedAmount(set, which)) {
          stall.classList.add('found');
          // The place counts from zero, while the label counts from one: "Group 2" is reported as
          // "1".
          scene.win(String(place));
        } else {
          scene.wrong(stall);
        }
      });
      return stall;
    });
    // Rows needed in 1 to 4 columns, reckoned from the fullest stall so that all stalls get the
    // same numbers. A largest amount of 5 gives 5, 3, 2 and 2.
    const rows = [1, 2, 3, 4].map((columns) => `--rows-of-${columns}:${Math.ceil(Math.max(...set) / columns)}`);
    return [scenery('toran', toran), element('div', { class: 'stalls', style: rows.join(';') }, ...stalls)];
  },
  nextMove({ element: drawn, config, round }) {
    return { press: drawn.querySelector(`[data-amount="${wantedAmount(config.sets[round]!, config.which)}"]`)! };
  },
};
