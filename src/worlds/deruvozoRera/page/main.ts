/*
 * Starts the street's page and joins the rules of the dance to sound, picture and touch. The guide
 * reports what happens through cues, which the desk sounds and the stage shows. One frame loop
 * moves either the picker, while the phase is 'choose', or the dance; choosing a toy leads from
 * the first to the second, and the `over` cue leads back. The parts name each other before all of
 * them exist, so they do it inside functions that run later: a direct use of `stage` or `isActive`
 * further up would throw.
 */
import '../../../../generated/media/danceFont.css';
import '../../../lib/page/page.css';
import './style.css';
import { clamp } from '../../../lib/clamp';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { followHost, isInApp, tellHost } from '../../../lib/page/host';
import { createTouch, isWithin, tapMargin, type Landing } from '../../../lib/page/touch';
import { createGuide, echoLetter, letGo, startDance, stepGuide, touchToy } from '../rules/guide';
import { journey } from '../rules/journey';
import { showStreet } from './backdrop';
import { createPicker } from './picker';
import { createSoundDesk } from './soundDesk';
import { createStage } from './stage';

const data = pageData<{ clips?: Readonly<Record<string, string>>; muted?: boolean } | undefined>();

/** Played by itself, the street may have been made quiet before. */
function isMuted() {
  const asked = data?.muted === true;
  if (isInApp()) return asked;
  try {
    // A browser may refuse storage by throwing; then the page data decides. Where it can be read,
    // the stored text decides alone.
    return localStorage.getItem('tembari.gali.quiet') === 'true';
  } catch {
    return asked;
  }
}

const desk = createSoundDesk({ clips: data?.clips ?? {}, muted: isMuted(), isActive: () => isActive() });
const touch = createTouch({ tapSlides: Infinity, onCancel: () => {} });
const toy = document.getElementById('touch')!;

const guide = createGuide({
  marked: () => stage.mark(),
  letter: desk.letter,
  word: (word) => desk.word(word, () => stage.cheer()),
  beat(letter, beat) {
    desk.beat(letter, beat);
    stage.beat(letter, beat);
  },
  complete(word) {
    desk.object(word);
    stage.cheer();
  },
  touched: desk.touchedToy,
  echoed(letter, index) {
    desk.echo(letter, index);
    stage.hop(index);
  },
  over(danced) {
    // Asked before the stage closes and the tray is refilled, so that focus moves on to the toys
    // only if it stood in the dance.
    const hadFocus = stage.hasFocus();
    stage.close();
    picker.offer(danced);
    if (hadFocus) picker.focus();
  },
});

/** Small fingers tap on: they still mean the toy that was there before. */
const isAfterthought = ({ first }: Landing) => first === journey[guide.visit]!.word;

const stage = createStage(guide, (letter, index) => {
  function tap() {
    if (!isActive()) return;
    desk.unlock();
    echoLetter(guide, index);
  }
  touch.follow(letter, (start) => {
    if (isAfterthought(start)) return undefined;
    // One that is in the air is touched where it flies, not only where it will stand.
    const places = [letter, letter.lastElementChild!].map((shape) => shape.getBoundingClientRect());
    // The last child is the glyph, which is moved apart from its button. Both outlines are taken
    // as the finger lands, so a letter that flies on meanwhile still counts as tapped.
    return { lift: (at) => places.some((place) => isWithin(at, place, tapMargin)) && tap() };
  });
  touch.hearClicks(letter, tap);
});

const picker = createPicker({
  touch,
  mayChoose: () => isActive() && guide.phase === 'choose',
  choose(visit, byKeys) {
    desk.unlock();
    desk.stopTune();
    // open() builds the letters from guide.visit, so the visit comes first; mark() and draw() then
    // find the buttons of the right word.
    guide.visit = visit;
    stage.open();
    startDance(guide, visit);
    stage.draw();
    if (byKeys) toy.focus({ preventScroll: true });
  },
});

function activateGuideToy() {
  if (!isActive()) return false;
  desk.unlock();
  return touchToy(guide);
}

/** The finger that touched the toy last holds it, even beside a resting thumb. */
let holds = 0;
touch.follow(toy, (start) => {
  if (isAfterthought(start) || !activateGuideToy()) return undefined;
  holds += 1;
  // Each touch keeps its own number. If a thumb has 1 and a finger then gets 2, the thumb's moves
  // and its lifting change nothing.
  const hold = holds;
  const { hand } = guide;
  hand.held = true;
  function release() {
    if (hold === holds) Object.assign(hand, { held: false, reach: 0 });
  }
  return {
    move({ x }) {
      // A share of the toy's width, at most a third either way: 60 pixels on a toy 300 wide give
      // 0.2, and 150 give 0.33.
      if (hold === holds) hand.reach = clamp((x - start.x) / toy.clientWidth, -0.33, 0.33);
    },
    lift: release,
    lose: release,
  };
});
touch.hearClicks(toy, activateGuideToy);

function letGoOfDance() {
  letGo(guide);
  if (guide.phase !== 'choose') stage.mark();
}

const loop = frames(
  (seconds) => {
    if (guide.phase === 'choose') {
      picker.step(seconds);
      desk.playPickerBeat();
    } else {
      // The loop counts in seconds, the guide in milliseconds.
      stepGuide(guide, seconds * 1000);
      stage.draw();
    }
    return true;
  },
  0.08,
  0,
);

const isActive = followHost((active) => {
  loop.rest();
  if (active) {
    desk.unlock();
    loop.wake();
  } else {
    touch.letGo();
    letGoOfDance();
    desk.suspend();
  }
});
window.addEventListener('blur', letGoOfDance);
// Caught on the way down, ahead of the handlers on the toys. During a dance the toy and the
// letters unlock the sound themselves.
document.addEventListener('pointerdown', () => guide.phase === 'choose' && desk.unlock(), true);

showStreet('kitchen');
void document.fonts.load('700 1em Dance');
desk.unlock();
if (isActive()) loop.wake();
tellHost('world-ready');
