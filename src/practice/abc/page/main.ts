/*
 * Joins the book to the page: the story decides what happens when, and the functions given to it
 * pass that on to the picture, Uvi, the texts and the sounds. A frame loop feeds time to the story
 * while nothing holds it. The pause button and the window's visibility both go through one
 * function, which tells the page, the story, the sounds and the loop, in that order.
 */
import '../../../../generated/media/bookFont.css';
import '../../../../generated/media/font.css';
import './style.css';
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { createBook } from './book';
import { letterPages, letters } from './letters';
import { mountPicture } from './picture';
import { createSounds } from './sounds';
import { mountUvi } from './uvi';

declare global {
  interface Window {
    /** Uvi's words by letter ("uviA"), as Base64 texts of MP3 files. */
    abcVoices?: Readonly<Record<string, string>>;
  }
}

const find = <Found extends HTMLElement>(selector: string) => document.querySelector<Found>(selector)!;
const book = find('.book');
const capital = find('.capital');
const small = find('.small');
const word = find('.word strong');
const frame = find('.picture');
const pause = find<HTMLButtonElement>('.pause');
const picture = mountPicture(frame);
const uvi = mountUvi(find('.companion'));

let paused = false;
/**
 * A pause by hand outlasts a trip to another window.
 */
const runs = () => !paused && !document.hidden;

/**
 * On a shared key the page data wins over the voices.
 */
const recordings = { ...window.abcVoices, ...pageData<Readonly<Record<string, string>>>() };
/**
 * The arrow looks up story only when it is called, since story itself needs the speaker first.
 */
const sounds = createSounds({ recordings, runs, onAwake: () => story.sayWords() });

/**
 * createBook opens the first page before it returns, so some of these functions already run here:
 * the picture and Uvi must be mounted above.
 */
const story = createBook(
  {
    turnTo(index) {
      const letter = letters[index]!;
      const { word: says } = letterPages[letter];
      book.dataset.colours = String(index % 4);
      capital.textContent = letter;
      small.textContent = letter.toLowerCase();
      word.textContent = says.toLowerCase();
      frame.setAttribute('aria-label', says);
      find('.counter').textContent = `${index + 1} / ${letters.length}`;
      picture.show(letter);
    },
    greet: uvi.greet,
    speak: uvi.speak,
    move: (_letter, moves) => picture.move(moves),
    isCalm: reducedMotion,
  },
  sounds.speaker,
);

let awake = 0;
const { wake: goOn } = frames((seconds) => {
  story.step(seconds * 1000);
  awake += seconds * 1000;
  if (!reducedMotion()) uvi.blink(awake);
  return runs();
}, 0.1);

/** After the button or the window changed what may run. */
function follow() {
  document.documentElement.classList.toggle('held', !runs());
  // Before the sounds wake: waking may ask for Uvi's words, and a story that doesn't run yet would
  // refuse them.
  story.run(runs());
  sounds.wake();
  if (runs()) goOn();
}

createTouch({ tapSlides: 40, onCancel: () => {} }).answer(pause, {
  tap() {
    paused = !paused;
    pause.textContent = paused ? 'Continue' : 'Pause';
    pause.classList.toggle('waits', paused);
    follow();
  },
});
document.addEventListener('visibilitychange', follow);
// A browser may want to be touched before anything sounds.
for (const sign of ['pointerdown', 'pointerup', 'touchend', 'keydown']) document.addEventListener(sign, sounds.wake, { capture: true, passive: true });

for (const link of document.querySelectorAll<HTMLAnchorElement>('header a')) {
  link.addEventListener('click', (event) => {
    event.preventDefault();
    post(link.dataset.says!);
  });
}

// Sets the first state, and starts the frames if the page is in sight.
follow();
