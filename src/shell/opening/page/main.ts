/** Plays one opening: waits a moment for its sound, moves, fades and tells the app that it is over. */
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import { createSpeaker, type HeardClip, type Voice } from '../../../lib/page/speaker';
import type { OpeningRequest } from '../openingRequest';
import { drawOpening } from './stage';
import './style.css';
import { themes } from './themes';

const fadeTime = 170;

function open(request: OpeningRequest) {
  const theme = themes[request.id];
  if (!theme) return;
  const opening = drawOpening(theme, request);
  const speaker = createSpeaker({ recordings: { opening: request.sound }, mayHear: () => !document.hidden });
  const length = request.id === 'tembari' ? 3670 : 1450;
  let phase: 'waiting' | 'playing' | 'over' = 'waiting';
  let voice: Voice | undefined;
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
    voice?.stop();
    if (!fading) return finish();
    opening.classList.add('leaving');
    next(fadeTime, finish);
  }

  function play() {
    if (phase !== 'waiting') return;
    if (document.hidden) return end(false);
    phase = 'playing';
    opening.classList.add('playing');
    next(length, () => end(true));
  }

  function playSilently() {
    voice?.stop();
    voice = undefined;
    play();
  }

  /** Moves as soon as it is heard. A web view may hold its audio back until the page is touched. */
  function playWithSound() {
    speaker.wake();
    voice?.stop();
    // It is timed to the drawing, together with the silence in it.
    const part = ({ buffer }: HeardClip) => ({ from: 0, lasts: buffer.duration });
    voice = speaker.play('opening', { part, began: play, failed: playSilently });
    if (!voice) play();
  }

  /** A touch wakes held-back audio: a silent opening then starts again, aloud. */
  function retry(event: Event) {
    if (!event.isTrusted || request.muted || phase === 'over' || (phase === 'playing' && voice)) return;
    if (phase === 'playing') {
      phase = 'waiting';
      opening.classList.remove('playing');
      void opening.offsetWidth;
      next(600, playSilently);
    }
    playWithSound();
  }

  document.addEventListener('visibilitychange', () => {
    if (document.hidden) end(false);
  });
  opening.addEventListener('pointerdown', retry);
  opening.addEventListener('touchend', retry);
  document.addEventListener('keydown', retry);
  if (request.muted) return play();
  next(650, playSilently);
  playWithSound();
}

open(pageData<OpeningRequest>());
