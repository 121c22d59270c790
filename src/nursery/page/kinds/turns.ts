/*
 * Plays a game of taking turns, in which the child taps whichever friend is waving. The scene's
 * data is the list of turns taken so far, and its length alone decides who waves, where the ball
 * flies and when the game is won. A right tap adds to the list and redraws, which moves the wave
 * to the other side.
 */
import './turns.css';
import { element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

type Turn = 'left' | 'right';
/**
 * The whole game: four throws, starting on the left. Its length is also the winning count.
 */
const order: readonly Turn[] = ['left', 'right', 'left', 'right'];

const park = '<svg viewBox="0 0 360 110"><circle cx="180" cy="60" r="26" fill="#FFDA73"/><g fill="#fff" fill-opacity=".9"><path d="M38 78a14 14 0 0 1 25-10 19 19 0 0 1 34 3 12 12 0 0 1 7 23H45a10 10 0 0 1-7-16Z"/><path d="M262 50a11 11 0 0 1 20-8 15 15 0 0 1 27 3 10 10 0 0 1 5 18H268a8 8 0 0 1-6-13Z"/></g></svg>';

/**
 * Keeps no aspect ratio, so the hedge stretches to fill whatever box it gets.
 */
const hedge = '<svg viewBox="0 0 100 36" preserveAspectRatio="none"><path fill="#5B9A4B" d="M2 36C-1 26 3 17 11 16C14 7 26 5 31 11C37 2 50 2 55 10C62 3 74 5 77 13C88 10 96 16 95 23C100 27 100 32 98 36Z"/><path fill="#77B45B" d="M5 30C5 22 10 19 16 20C20 12 29 11 34 17C40 9 50 10 54 17C61 11 70 12 74 19C60 17 54 24 50 28C40 22 30 24 26 30C18 26 10 26 5 30Z"/><g fill="#FFF3D0"><circle cx="16" cy="27" r="2.2"/><circle cx="46" cy="20" r="2.2"/><circle cx="70" cy="29" r="2.2"/><circle cx="88" cy="22" r="2.2"/></g></svg>';

/** Two friends throw a ball; whoever waves is next. */
export const turns: Kind<'turns', Turn[]> = {
  begin: () => [],
  draw(scene) {
    // After one tap the list holds one turn, so this is order[1], the right friend. After the
    // fourth it is undefined and nobody waves.
    const waits = order[scene.data.length];
    const friend = (side: Turn, key: string, label: string) => {
      const waves = side === waits;
      const made = scene.picture(
        key,
        () => {
          // Tapping the friend who isn't waving leaves the list alone, so the same friend goes on
          // waving.
          if (!waves) {
            return scene.wrong(made);
          }
          scene.attempted();
          // Recorded before the redraw, which works out the next waving friend from the new
          // length.
          scene.data.push(side);
          scene.redraw();
          if (scene.data.length === order.length) scene.win(order);
        },
        { label, className: `player ${side === 'right' ? 'second' : ''} ${waves ? 'waving' : ''}` },
      );
      made.append(scenery('hedge', hedge));
      if (waves) made.append(element('span', { class: 'wave-hand', 'aria-hidden': 'true' }, '👋'));
      return made;
    };
    // With no turn taken yet, the ball is marked as not thrown.
    const ball = element('div', { class: `thrown to-${waits === 'right' ? 'second' : 'first'} ${scene.data.length ? '' : 'not-yet'}` }, scene.art('ball'));
    return [
      scenery('park', park),
      element(
        'div',
        { class: 'players' },
        friend('left', 'friend', scene.words({ en: 'First friend', hinglish: 'Pehla friend' })),
        friend('right', 'mother', scene.words({ en: 'Second friend', hinglish: 'Doosra friend' })),
        ball,
      ),
      element('p', { class: 'turns-line' }, scene.words({ en: 'Tap the waving friend', hinglish: 'Haath hilaane waale friend ko tap karo' })),
    ];
  },
  nextMove: ({ element: drawn }) => ({ press: drawn.querySelector('.waving')! }),
};
