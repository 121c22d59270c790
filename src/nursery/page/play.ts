/** Plays one activity: its rounds, the child's tries, the companion's words and the end. */
import type { NurseryKind, NurseryText } from '../../content/nursery/activity';
import { drawing, element, type Content } from '../../lib/page/element';
import { replay } from '../../lib/page/motion';
import { createPausableTimers } from '../../lib/page/pausableTimers';
import { createTouch, type Point } from '../../lib/page/touch';
import { placeOtherThan, shuffled } from '../../lib/shuffle';
import { nurseryArtSvg } from '../../pictures/nurseryArt';
import type { NurseryBootData, NurseryPageEvents, NurseryResult } from '../pageMessages';
import { createClue } from './clue';
import { pathOf, removeShownMove, showMove } from './demonstration';
import { tellHost } from './events';
import { drawEnd, drawFrame } from './frame';
import { createHand } from './hand';
import type { Kind, Move, Picture, Scene } from './kind';
import { kinds } from './kinds/kinds';
import { createMotions } from './motions';
import { petals } from './scenery';
import { createSounds } from './sounds';

export interface Play {
  /**
   * Play starts paused, so no tap counts until this is called with true. Calling it with false
   * drops the timers and whatever the child holds.
   */
  setActive(active: boolean): void;
  /** The path of the child's next right move, in page pixels: one point to tap, or several to draw through. */
  nextMove(): readonly Point[] | undefined;
}

export function play(page: HTMLElement, boot: NurseryBootData): Play {
  const { activity, language, commonAudio } = boot;
  // The table pairs every kind with its own set-up; here any of them will do.
  const kind = kinds[activity.kind] as unknown as Kind<NurseryKind, unknown>;
  // A kind that doesn't count its rounds has one.
  const rounds = kind.rounds?.(activity.config) ?? 1;
  const clips = activity.audio[language];
  const results: NurseryResult[number][] = [];
  const timers = createPausableTimers();
  const motions = createMotions();

  let round = 0;
  let data: unknown;
  let paused = true;
  let won = false;
  let finished = false;
  let attempted = false;
  let lastAnswer: number | undefined;
  let lastPlace: number | undefined;
  let sceneElement = element('section');
  let frame: ReturnType<typeof drawFrame>;

  // The single test for whether the child may act. It is asked at the moment of a tap, so elements
  // that are already drawn go dead on a win or a pause without being rewired.
  const free = () => !paused && !won && !finished;
  const words = (text: NurseryText) => text[language];
  const lineOf = <Line>(lines: readonly Line[]) => lines[Math.min(round, lines.length - 1)]!;
  const post = <Type extends keyof NurseryPageEvents>(type: Type, value: NurseryPageEvents[Type]) => tellHost(activity.id, type, value);

  // Posts the clip's id to the host instead of playing it here. A paused play and an empty id both
  // post nothing.
  function say(id: string, next?: string) {
    if (!paused && id) post('nursery-audio', next ? { id, next } : { id });
  }
  // An empty text clears the line. Otherwise a new span replaces the old one, even for the same
  // words.
  function tell(text: NurseryText | string) {
    const said = typeof text === 'string' ? text : words(text);
    frame.feedback.replaceChildren(...(said ? [element('span', {}, said)] : []));
  }

  function giveHint() {
    tell(activity.hint);
    say(clips.hint);
    clue.restart(3100);
  }

  const sounds = createSounds(() => tell({ en: 'Turn your sound on to hear the notes.', hinglish: 'Notes sunne ke liye sound on karo.' }));
  // Nothing here is pushed about with a finger, so one that wandered has tapped all the same.
  const touch = createTouch({ tapSlides: Infinity, onCancel: forget });
  const hand = createHand(touch, free);
  // These callbacks name `scene`, which is declared further down, so they may run only once it
  // exists. The `!` in `sound` leans on `free`, which refuses a kind without a clue.
  const clue = createClue({
    free: () => free() && kind.clue !== undefined,
    sound: () => say(kind.clue!(scene)),
    onRing: (ringing) => sceneElement.classList.toggle('ringing', ringing),
    later: timers.later,
  });

  // Without a label the key is read out with its dashes as spaces: `red-ball` becomes "red ball".
  const pictureButton = (key: string, { label = key.replaceAll('-', ' '), className = '' }: Picture, inside: Content = scene.art(key)) =>
    element('button', { type: 'button', class: `picture ${className}`, 'data-key': key, 'aria-label': label }, inside);

  const scene: Scene<NurseryKind, unknown> = {
    boot,
    config: activity.config,
    touch,
    hand,
    clue,
    words,
    say,
    tell,
    // Getters, because a kind keeps this one object through every round: a plain property would
    // hold the value from the start.
    get round() {
      return round;
    },
    get data() {
      return data;
    },
    get won() {
      return won;
    },
    get free() {
      return free();
    },
    // Each draw makes a new section, so a kind should read this afresh and not keep the element.
    get element() {
      return sceneElement;
    },
    art: (key) => drawing(nurseryArtSvg(key)),
    tone: (pitch, seconds) => {
      if (!paused) sounds.tone(pitch, seconds);
    },
    pour: () => {
      if (!boot.muted) sounds.pour();
    },
    later: timers.later,
    move: motions.run,
    redraw: draw,

    onTap: (target, tap) => touch.answer(target, { tap: () => free() && tap() }),
    picture(key, onTap, { movable = false, ...look } = {}) {
      const made = pictureButton(key, look);
      if (movable) hand.movable(made, key, { onTap, answers: true });
      else scene.onTap(made, onTap);
      return made;
    },
    item(key, { inside, onTap, onDrop, ...look } = {}) {
      const made = pictureButton(key, look, inside);
      hand.movable(made, key, { onTap, onDrop });
      return made;
    },
    target(label, className, put, { margin = 12, onTap } = {}, ...inside) {
      const made = element('div', { class: `target ${className}`, 'aria-label': label }, ...inside);
      hand.target({ element: made, margin, put });
      // A tap does the work of a drop when something is held; only with an empty hand does the
      // target's own `onTap` run.
      scene.onTap(made, () => {
        if (hand.held) put(hand.held);
        else onTap?.();
      });
      return made;
    },
    button(text, onTap, { quiet = false, disabled = false, icon } = {}) {
      const made = element('button', { type: 'button', class: quiet ? 'action quiet' : 'action', disabled }, icon ? drawing(icon) : null, words(text));
      scene.onTap(made, onTap);
      return made;
    },

    // Posts once for the whole play, not once a round, as the flag is not reset. A win calls it
    // too, so a right first try is also reported.
    attempted() {
      if (attempted) return;
      attempted = true;
      post('nursery-attempt', {});
    },
    wrong(thing, text) {
      if (thing) replay(thing, 'shakes');
      if (text) {
        tell(text);
        clue.restart(700);
      } else giveHint();
      post('nursery-retry', {});
    },
    win,

    // Doubles and the right answer are taken out before shuffling, then the answer goes in at its
    // own place. From a, b, b, c with b correct, two others remain and there are three places;
    // place 1 puts b in the middle.
    answers(candidates, correct) {
      const others = shuffled([...new Set(candidates)].filter((key) => key !== correct));
      lastAnswer = placeOtherThan(others.length + 1, lastAnswer);
      return others.toSpliced(lastAnswer, 0, correct);
    },
    freshPlace(count) {
      lastPlace = placeOtherThan(count, lastPlace);
      return lastPlace;
    },
  };

  /** What is half done when the play stops is not done at all. */
  function forget() {
    hand.letGo();
    kind.letGo?.(scene);
  }

  // Touch, hand and targets are cleared first because they belong to the section about to be
  // replaced. The new section and frame must both stand before `kind.draw`, which may use
  // `scene.element` or `tell`.
  function draw() {
    touch.letGo();
    hand.letGo();
    hand.clearTargets();
    sceneElement = element('section', { class: `scene kind-${activity.kind} week-${activity.week}` });
    frame = drawFrame(page, {
      instruction: words(lineOf(activity.steps)),
      round,
      rounds,
      scene: sceneElement,
      words,
      touch,
      tools: [
        { name: 'speaker', text: { en: 'Hear again', hinglish: 'Phir suno' }, onTap: hearAgain },
        { name: 'hand', text: { en: 'Show me', hinglish: 'Karke dikhao' }, onTap: show },
        { name: 'help', text: { en: 'Help', hinglish: 'Help' }, onTap: help },
      ],
    });
    const parts: Content[] = kind.draw(scene);
    // Only nodes are kept, so a kind may return null for a part it leaves out; a bare string would
    // be dropped too.
    sceneElement.append(...parts.filter((part): part is Node => part instanceof Node));
  }

  function begin() {
    won = false;
    data = undefined;
    // The old round's data is cleared first, so `kind.begin` can't read it through the scene. In
    // the first round no frame exists yet, so `kind.begin` must not call `tell`.
    data = kind.begin?.(scene);
    draw();
  }

  /** While the activity still asks its question, every tool repeats it. */
  function asksQuestion() {
    const question = kind.question?.(scene);
    if (question) say(question);
    // An empty id still counts as a question: nothing is said, yet the tool does nothing else.
    return question !== undefined;
  }

  function hearAgain() {
    if (!free() || asksQuestion()) return;
    say(lineOf(clips.steps));
    clue.restart(3150);
  }

  function help() {
    if (free() && !asksQuestion()) giveHint();
  }

  function show() {
    if (!free() || asksQuestion()) return;
    if (kind.shows === 'hint') return giveHint();
    clue.restart(4200);
    say(commonAudio.demo, lineOf(clips.steps));
    tell(activity.hint);
    // With 'hint' ruled out above, `shows` is a function or absent, and then the next right move
    // is shown.
    const move: Move | undefined = (kind.shows ?? kind.nextMove)(scene);
    if (move) showMove(move, timers.later);
  }

  // Rounds count from 0, so with three rounds this holds once round 2 is won.
  const endsByItself = () => boot.webCompletion === true && won && round + 1 === rounds;

  function win(value: NurseryResult[number]) {
    // A second win in the same round is ignored, which keeps `results` at one entry a round.
    if (won || finished) return;
    scene.attempted();
    won = true;
    results.push(value);
    touch.letGo();
    hand.letGo();
    clue.stop();
    removeShownMove();
    sceneElement.classList.add('won');
    sceneElement.append(petals());
    if (endsByItself()) {
      tell({ en: 'Well done!', hinglish: 'Shaabaash!' });
      return timers.later(800, finish);
    }
    say(commonAudio.success);
    tell({ en: 'You did it!', hinglish: 'Tumne kar liya!' });
    const more = round + 1 < rounds;
    const next = element(
      'button',
      { type: 'button', class: 'next' },
      words(more ? { en: 'Try the next one →', hinglish: 'Ab agla try karo →' } : { en: 'All done ✓', hinglish: 'Ho gaya ✓' }),
    );
    const goOn = () => {
      if (paused) return;
      if (!more) return finish();
      round += 1;
      begin();
      if (kind.clue) clue.restart(500);
      else say(lineOf(clips.steps));
    };
    // Wired to the touch directly, since `scene.onTap` asks for a free play and a won one isn't
    // free. That is why `goOn` checks the pause itself.
    touch.answer(next, { tap: goOn });
    frame.toolbar.replaceWith(next);
  }

  function tellEnd() {
    // A single round whose result is a list is sent without the outer list: [[a, b]] goes as [a,
    // b], while [3] stays [3] and two rounds stay nested.
    const [only] = results;
    post('nursery-complete', { result: results.length === 1 && Array.isArray(only) ? only : results });
  }

  function finish() {
    // The closing timer can be set both by the win and by a return from a pause, so a second call
    // must do nothing.
    if (finished) return;
    finished = true;
    tellEnd();
    if (!boot.webCompletion) say(commonAudio.complete);
    drawEnd(page, words);
  }

  begin();
  post('nursery-ready', { instruction: lineOf(clips.steps) });

  return {
    setActive(active) {
      // True only when the state really turns: a repeated call with the same value neither
      // restarts the clue nor sends the result again.
      const changed = paused === active;
      paused = !active;
      document.body.classList.toggle('paused', paused);
      if (active) {
        motions.resume();
        // The app listens only while it is active, so it may have missed the end.
        if (changed && finished) tellEnd();
        // A pause cancels the timer set by the win, so it is set again here; if the play has
        // already finished, `finish` returns at once.
        if (changed && endsByItself()) timers.later(800, finish);
        if (changed && kind.clue) clue.restart(3150);
        return;
      }
      timers.cancelAll();
      clue.stop();
      removeShownMove();
      touch.letGo();
      forget();
      sounds.pause();
      motions.pause();
    },
    nextMove() {
      const next = page.querySelector('.next');
      // After a win the way on is the button that took the toolbar's place, not a move in the
      // scene.
      if (won && next) return pathOf({ press: next });
      const move = finished ? undefined : kind.nextMove(scene);
      return move && pathOf(move);
    },
  };
}
