/** Plays one opening: waits a moment for its sound, moves, fades and tells the app that it is over. */
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import type { OpeningRequest } from '../openingRequest';
import { createSound } from './sound';
import { drawOpening } from './stage';
import './style.css';
import { themes } from './themes';

const fadeTime = 170;

function open(request: OpeningRequest) {
  const theme = themes[request.id];
  if (!theme) return;
  const opening = drawOpening(theme, request);
  const sound = createSound(request.sound);
  const length = request.id === 'tembari' ? 3670 : 1450;
  let phase: 'waiting' | 'playing' | 'over' = 'waiting';
  let silence: (() => void) | null = null;
  let timer = 0;

  const next = (after: number, step: () => void) => {
    clearTimeout(timer);
    timer = window.setTimeout(step, after);
  };

  function finish() {
    clearTimeout(timer);
    opening.remove();
    post('opening-complete');
  }

  function end(fading: boolean) {
    if (phase === 'over') return;
    phase = 'over';
    silence?.();
    if (!fading) return finish();
    opening.classList.add('leaving');
    next(fadeTime, finish);
  }

  function play(buffer?: AudioBuffer) {
    if (phase !== 'waiting') return;
    if (document.hidden) return end(false);
    phase = 'playing';
    silence = buffer ? sound.start(buffer) : null;
    opening.classList.add('playing');
    next(length, () => end(true));
  }

  const playWithSound = () => sound.ready().then(play, () => play());

  /** A touch wakes held-back audio: a silent opening then starts again, aloud. */
  function retry(event: Event) {
    if (!event.isTrusted || request.muted || phase === 'over' || silence) return;
    if (phase === 'playing') {
      phase = 'waiting';
      opening.classList.remove('playing');
      void opening.offsetWidth;
      next(600, play);
    }
    void playWithSound();
  }

  document.addEventListener('visibilitychange', () => {
    if (document.hidden) end(false);
  });
  opening.addEventListener('pointerdown', retry);
  opening.addEventListener('touchend', retry);
  document.addEventListener('keydown', retry);
  if (request.muted) return play();
  next(650, play);
  void playWithSound();
}

open(pageData<OpeningRequest>());
