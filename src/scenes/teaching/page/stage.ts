/*
 * Runs a film inside the page and reports to the app what happens. Commands come in through
 * window.TembariTeaching and change the time, the selection or whether the film plays; the reel
 * then moves time and lights forward and has the screen draw. Messages go back whenever the beat,
 * the playing state or the selection changes. The time in seconds is the one source for the beat,
 * so a jump needs no more than a new time and a call to show.
 */
import '../../../lib/page/page.css';
import { post } from '../../../lib/page/bridge';
import { frames } from '../../../lib/page/frames';
import { TEACHING_CHANNEL, type TeachingCommand } from '../channel';
import { beatSeconds, filmSeconds, type Film } from '../films/film';
import { films } from '../films/films';
import type { TeachingKind } from '../kinds';
import { createScreen } from './screen';

declare global {
  interface Window {
    TembariTeaching?: { receive(command: TeachingCommand): void };
  }
}

const tell = (message: object) => post({ channel: TEACHING_CHANNEL, ...message });
const beatAt = (seconds: number) => Math.min(2, Math.floor(seconds / beatSeconds));

const screen = createScreen();
let film: Film | undefined;
let shownKind: TeachingKind | undefined;
/**
 * While calm, the film shows the still of the current beat instead of moving. It starts out true,
 * so nothing moves before configure has said otherwise.
 */
let calm = true;
let seconds = 0;
let beat = 0;
let playing = false;
let selected: number[] = [];
/** How far each shell is lit: it takes a moment. */
const lit = [0, 0, 0, 0, 0];

/**
 * Moves on by the time passed and returns whether another frame is needed: while the film plays or
 * a shell is still changing its light.
 */
const reel = frames((passed) => {
  if (playing) seconds = Math.min(filmSeconds, seconds + passed);
  let glowing = false;
  lit.forEach((light, shell) => {
    const goal = selected.includes(shell) ? 1 : 0;
    // Four per second, so a light takes a quarter of a second from 0 to 1. The clamp lands exactly
    // on the goal, without which the comparison below would keep the reel awake.
    lit[shell] = goal > light ? Math.min(goal, light + passed * 4) : Math.max(goal, light - passed * 4);
    glowing ||= lit[shell] !== goal;
  });
  show();
  // The equality is reliable because Math.min returns filmSeconds itself at the end.
  if (playing && seconds === filmSeconds) {
    play(false);
    tell({ type: 'ended' });
  }
  return playing || glowing;
}, 0.1);

function show() {
  // At the very end the division would give a fourth beat; the cap in beatAt holds it at 2.
  const now = beatAt(seconds);
  if (film) screen.draw(film, calm ? film.stills[now]! : seconds, lit);
  if (now === beat) return;
  beat = now;
  tell({ type: 'beat', beat });
}

function play(on: boolean) {
  if (playing !== on) {
    playing = on;
    tell({ type: 'state', playing, time: seconds });
  }
  reel.wake();
}

/** The first beat is told even when it was on show: the app hears that the film begins. */
function begin() {
  seconds = 0;
  // No real beat is -1, so show sees a change and tells beat 0.
  beat = -1;
  show();
}

function receive(command: TeachingCommand) {
  switch (command.type) {
    case 'configure':
      // A repeated configure for the same film, after a change of language for instance, keeps its
      // time.
      if (command.kind !== shownKind) {
        shownKind = command.kind;
        film = films[command.kind];
        begin();
      }
      calm = command.reduced;
      show();
      tell({ type: 'configured' });
      return play(command.autoplay);
    case 'play':
      if (seconds === filmSeconds) begin();
      return play(true);
    case 'pause':
      return play(false);
    case 'next':
      // From the last beat this wraps to the start: (2 + 1) % 3 is 0.
      seconds = ((beatAt(seconds) + 1) % 3) * beatSeconds;
      return show();
    case 'restart':
      selected = [];
      begin();
      // Whoever starts again wants to see it.
      return play(!calm);
    case 'select': {
      const { index } = command;
      selected = selected.includes(index) ? selected.filter((one) => one !== index) : [...selected, index];
      tell({ type: 'selection', index, selected });
      return reel.wake();
    }
  }
}

window.TembariTeaching = {
  receive(command) {
    try {
      receive(command);
    } catch {
      // The app answers an error by going over to its posters.
      tell({ type: 'error' });
    }
  },
};
tell({ type: 'ready' });
