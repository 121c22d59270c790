/*
 * Shows a friend with a question mark in its thoughts and offers things that might be meant. The
 * round's entry in the config names the friend and what it needs; the offers are built from that
 * need, and choice is given the right key along with what to do when it is found. nextMove names
 * the same key for the hint.
 */
import './needs.css';
import { element } from '../../../lib/page/element';
import { choice, chosen } from '../choice';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

/**
 * Keyed by what is needed. Each row has to contain its own key, or the right answer would not be
 * on offer; a need without a row gets ball, carrot and nest.
 */
const offered: Readonly<Record<string, readonly string[]>> = {
  nest: ['water', 'nest', 'ball'],
  water: ['water', 'block', 'nest'],
};

const meadow = '<svg viewBox="0 240 360 80" preserveAspectRatio="xMidYMid meet"><g fill="none" stroke="#7FB36B" stroke-width="4" stroke-linecap="round"><path d="M24 268q2-12-4-18M30 268q2-13 8-18M318 250q2-12-4-18M324 250q2-13 8-18M250 286q2-10-3-15M255 286q2-10 7-15"/></g><g fill="#fff"><circle cx="290" cy="272" r="4"/><circle cx="298" cy="277" r="4"/><circle cx="290" cy="282" r="4"/><circle cx="282" cy="277" r="4"/><circle cx="44" cy="298" r="3.4"/><circle cx="51" cy="302" r="3.4"/><circle cx="44" cy="307" r="3.4"/><circle cx="37" cy="302" r="3.4"/></g><circle cx="290" cy="277" r="3.6" fill="#F4B93F"/><circle cx="44" cy="302.5" r="3" fill="#F4B93F"/></svg>';

const cloud = '<svg viewBox="0 0 100 90"><g fill="#fff"><path d="M26 68C10 70 2 56 9 45C2 31 13 18 27 20C33 6 55 4 62 15C78 9 93 20 90 35C101 46 95 64 80 65C72 77 56 77 50 70C42 76 31 75 26 68Z"/><circle cx="18" cy="78" r="6.5"/><circle cx="7" cy="87" r="3"/></g></svg>';

/** A friend thinks of something it needs: the child finds it. */
export const needs: Kind<'needs'> = {
  rounds: ({ targets }) => targets.length,
  draw(scene) {
    const [friend, needed] = scene.config.targets[scene.round]!;
    const thought = element('div', { class: 'thought', 'aria-hidden': 'true' }, scenery('cloud', cloud), element('b', {}, '?'));
    const friendly = scene.art(friend);
    // The bubble counts as well as the friend, so an answer may be brought to either.
    for (const place of [friendly, thought]) scene.hand.takesAnswers(place);
    // Puts the needed thing in place of the question mark, which therefore has to stay the
    // bubble's last child.
    const onRight = () => thought.lastElementChild!.replaceWith(scene.art(needed));
    return [
      scenery('meadow', meadow),
      element('div', { class: 'wish' }, friendly, thought),
      element(
        'div',
        { class: 'offers' },
        ...(offered[needed] ?? ['ball', 'carrot', 'nest']).map((key) => choice(scene, key, needed, { className: 'leaf-plate', movable: true, onRight })),
      ),
    ];
  },
  nextMove: (scene) => chosen(scene, scene.config.targets[scene.round]![1]),
};
