/*
 * Runs one game by keeping its state of play and passing every move through `move`. The table
 * reports a move to `act`, which stores the new state, has the mat painted from it and hands the
 * answer back, so that the table knows how the piece should behave. The status line, spoken words
 * and fanfare follow from the same answer. The state lives in a single call of `showLesson`, so
 * trying again means calling it anew.
 */
import { element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import type { Lesson, Words } from '../lessons';
import { matOf } from '../mats/mats';
import { begin, move, type Move } from '../play';
import { knocks, landings, woodKnock, type Sound } from '../sounds';
import type { Mode } from '../tasks';
import { backButton } from './shelf';
import type { Soundbox } from './soundbox';
import { createTable } from './table';
import { texts } from './texts';

interface Shown {
  lesson: Lesson;
  touch: Touch;
  soundbox: Soundbox;
  write: (words: Words) => string;
  say: (words: Words) => void;
  back: () => void;
  again: () => void;
  missed: () => void;
  won: () => void;
}

/**
 * A mode without an entry ends with the common “won” sound.
 */
const fanfares: Partial<Record<Mode, Sound>> = { clock: 'chime', order: 'toot' };

/** One game from its prompt to its tick. */
export function showLesson(main: HTMLElement, { lesson, touch, soundbox, write, say, back, again, missed, won }: Shown) {
  const { task, toy, title, prompt } = lesson;
  // Replaced as a whole by `act`. The callbacks below read this variable when they are called, and
  // so see the newest state.
  let play = begin(task);

  const status = element('p', { class: 'status', role: 'status', 'aria-live': 'polite' });
  const tell = (text: string) => void (status.textContent = text);
  const tool = (name: Words, sign: string, tap: () => void) => {
    const button = element('button', { class: 'tool', 'aria-label': write(name) }, element('span', { 'aria-hidden': 'true' }, sign));
    touch.answer(button, { tap });
    return button;
  };

  const table = createTable({
    touch,
    soundbox,
    landing: landings[toy],
    toy,
    label: write(title),
    choosesTray: task.mode === 'fit' || task.mode === 'share' || task.mode === 'spatial',
    chosen: () => tell(write(texts.touchPlace)),
    // Once the game is won, touches on the mat make no knock.
    knock: () => void (play.won || soundbox.knock(knocks[toy] ?? woodKnock)),
    isOver: () => play.won,
    act,
  });
  const lay = () => matOf(task, { toy, play, write });

  function act(made: Move) {
    // Kept for the comparison with two parts below, because `play` is overwritten before it.
    const before = play;
    const { play: next, answer } = move(task, play, made);
    if (answer === 'nothing') return answer;
    // Must come before the painting: `lay` builds the mat from `play`, and the table asks `isOver`
    // of it.
    play = next;
    table.paint(lay());
    if (answer === 'miss') {
      tell(write(texts.miss));
      missed();
    } else if (answer === 'ten') tell(write(texts.tenFirst));
    else if (task.mode === 'fraction' && next.amount === 2 && before.amount < 2) {
      // Reached only on the way up to two parts: from 1 to 2 it is said, from 2 to 3 the status is
      // cleared.
      tell(write(texts.half));
      say(texts.half);
    } else tell('');
    if (next.won) {
      // Overwrites whatever the branches above have written. The mat is painted by now, so the
      // last piece already lies there and joins in the celebration.
      tell(`✓ ${write(title)}`);
      table.celebrate(made.piece);
      soundbox.play(fanfares[task.mode] ?? 'won', 320);
      won();
    }
    return answer;
  }

  main.className = 'lesson';
  main.replaceChildren(
    element('header', {}, backButton(touch, write(texts.world), back), element('div', { class: 'tools' }, tool(texts.hearAgain, '◖))', () => say(prompt)), tool(texts.tryAgain, '↺', again))),
    // No line ends inside of “कौन-सा”.
    element('h1', {}, write(prompt).replaceAll('-', '-\u2060')),
    table.element,
    status,
  );
  // Creates the holders and pieces; the painting in `act` afterwards only updates them.
  table.open(lay());
}
