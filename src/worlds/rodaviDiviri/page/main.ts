/*
 * Starts the page: it builds things, sound, actions, view and controls, and joins them through
 * callbacks. One frame loop steps the camera, lays the sheet anew if it moved, then steps the
 * actions, and may rest once nothing stirs. Gestures, controls and resizing therefore call `wake`.
 * Several callbacks use constants declared further down, so they must not run before the set-up
 * has reached those lines.
 */
import '../../../lib/page/page.css';
import './style.css';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { followHost, tellHost } from '../../../lib/page/host';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { createActions } from '../actions';
import { livingIds, switches } from '../tapping';
import { layControls } from './controls';
import { answerHands } from './hands';
import { answerKeys } from './keys';
import { createSoundscape } from './soundscape';
import { makeThings } from './things';
import { createView } from './view';

interface WorldData {
  sounds?: Readonly<Record<string, string>>;
  archive?: string;
  language?: string;
  muted?: boolean;
}

/**
 * Without page data the world still starts, silent for want of recordings and with English labels.
 */
const { sounds = {}, archive = '', language, muted: startsMuted = false } = pageData<WorldData | undefined>() ?? {};
let muted = startsMuted;
const field = document.getElementById('field')!;
const things = makeThings();
const soundscape = createSoundscape({
  recordings: sounds,
  // Asked anew for every sound, so muting or leaving counts at once.
  mayHear: () => !muted && isActive(),
  side: (id) => view.side(things.thing(id)),
});

const actions = createActions({
  pose: things.pose,
  acts(id, acting, state) {
    const { button } = things.thing(id);
    button.classList.toggle('acting', acting);
    // Only switches stay in a state, so only they tell it; any state but 0 counts as pressed.
    if (switches.has(id)) button.setAttribute('aria-pressed', String(state !== 0));
  },
  isVisible: (id) => things.thing(id).visible,
  isCalm: reducedMotion,
  sound: ({ id, take }, cue) => soundscape.play(id, cue, take),
  fadeOthers: soundscape.fadeOthers,
  hush: soundscape.hush,
  warm: soundscape.warm,
});

/**
 * True at the start, so that the first frame lays the sheet and names the place.
 */
let moved = true;
const view = createView(things.all, () => (moved = true));
/**
 * Things that can keep the loop running by merely being in view.
 */
const restless = things.all.filter(({ id, blink }) => blink || livingIds.has(id));

const loop = frames(() => {
  const now = performance.now();
  view.camera.step(now);
  // Comes after the camera's step and before `visible` is read below, since `project` sets it.
  if (moved) {
    view.project();
    controls.showPlace();
  }
  moved = false;
  const acting = actions.step(now);
  // With reduced motion nobody blinks, and resting things don't hold the loop awake.
  const stirring = reducedMotion() ? [] : restless.filter(({ visible }) => visible);
  for (const { blink } of stirring) blink?.(now);
  return acting || view.camera.isTravelling() || stirring.length > 0;
});
const wake = () => {
  if (isActive()) loop.wake();
};

/**
 * On leaving, the loop rests first; then touches, camera, sound and running actions are ended, so
 * that nothing is left half done.
 */
const isActive = followHost((active) => {
  if (active) return loop.wake();
  loop.rest();
  touch.letGo();
  view.camera.stop();
  soundscape.suspend();
  actions.finish();
});

const controls = layControls({
  view,
  hindi: language === 'hi',
  muted,
  archive,
  clips: Object.keys(sounds),
  mute(isMuted) {
    // Set before the calls below, because `mayHear` reads it. The press is also a user gesture,
    // which browsers want before audio may start.
    muted = isMuted;
    soundscape.hush();
    soundscape.unlock();
  },
  interrupt() {
    touch.letGo();
    view.camera.stop();
    soundscape.hush();
    actions.silence();
  },
  changed: wake,
});
/**
 * Touches and keys are ignored while the dialog of places is open.
 */
const mayPlay = () => isActive() && !controls.isOpen();

/** The child has found out that the paper moves. */
function gesture() {
  controls.clearHint();
  wake();
}

const touch = createTouch({ tapSlides: 0, onCancel: () => {} });
answerHands(field, {
  touch,
  view,
  isActive: mayPlay,
  glides: () => !reducedMotion(),
  unlock: soundscape.unlock,
  ahead: actions.ahead,
  act: (id) => actions.tap(id, performance.now()),
  changed: gesture,
});
answerKeys(field, view, mayPlay, gesture);
whenSized(field, (width, height) => {
  view.fitWindow(width, height);
  wake();
});

// Things lie in their places before the host is told that the world is ready.
view.project();
tellHost('world-ready');
wake();
