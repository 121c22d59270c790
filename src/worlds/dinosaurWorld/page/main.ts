/*
 * Builds the page of the dinosaur world and runs it. It connects the eye, soundscape, world,
 * guide, controls, touch and keys through callbacks, many of which name constants declared further
 * down and so must not run before those exist. Each frame moves the view, steps the rules, paints,
 * and then does upkeep. canRun() decides whether the world plays: the host must be active and the
 * guide closed. Whatever changes that has to wake or rest the loop and bring the sound in line.
 */
import '../../../lib/page/page.css';
import './style.css';
import { post } from '../../../lib/page/bridge';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { followHost, isFramed } from '../../../lib/page/host';
import { reducedMotion } from '../../../lib/page/motion';
import { sharpenStamps } from '../../../lib/page/stamps';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { prepareGround } from '../drawings/ground';
import { paintScene, type Painted } from '../drawings/scene';
import { createWorld } from '../rules/createWorld';
import { loadPatches } from '../rules/patches';
import { forgetUnseen, stepWorld } from '../rules/stepWorld';
import { select, type World } from '../rules/world';
import { createSoundscape } from '../sounds/soundscape';
import { HABITATS, type Species } from '../species';
import { layControls } from './controls';
import { createEye } from './eye';
import { createGuide, viewOf } from './guide';
import { answerHands } from './hands';
import { answerKeys } from './keys';

const { calls = '', muted: startsMuted = false } = pageData<{ calls?: string; muted?: boolean } | undefined>() ?? {};
const calm = reducedMotion();
const field = document.querySelector<HTMLCanvasElement>('#field')!;
const surface = field.getContext('2d', { alpha: false })!;
const voice = document.getElementById('voice')!;
let muted = false;
let ready = false;
let painted: Painted = { plants: [], touchables: [] };
/**
 * Lets the very first frame mix the sound, whatever the clock says.
 */
let lastMix = -Infinity;

/**
 * The callbacks name world and controls, which are declared later. That works because they are
 * looked up when called; a call during createEye itself would throw.
 */
const view = createEye(field, { calm, jumped: () => loadPatches(world), changed: () => controls.showZoom() });
const { eye } = view;
const soundscape = createSoundscape({ recording: calls, eye, mayHear: () => !muted && isActive(), mayCall: () => !muted && canRun() });

let hintEnds: ReturnType<typeof setTimeout> | undefined;
const world: World = createWorld(
  eye,
  {
    // The earlier timer is cleared first, or it would blank a newer hint too soon.
    hint(text, lasts = 3500) {
      voice.textContent = text;
      clearTimeout(hintEnds);
      hintEnds = setTimeout(() => (voice.textContent = ''), lasts);
    },
    sound: soundscape.sound,
    changed: () => controls.show(),
  },
  calm,
);

const loop = frames(
  (seconds) => {
    // The camera and edge scrolling come before the rules and the painting, so that a carried
    // dinosaur is placed by the view that is then painted.
    view.camera.step(performance.now());
    hands.scrollAtEdge(seconds);
    stepWorld(world, seconds);
    painted = paintScene(surface, world, view.ratio(), seconds);
    // What may come into view next is painted piece by piece.
    prepareGround(eye.bounds(240));
    forgetUnseen(world, view.camera.isTravelling());
    // The sound follows the view about four times per second of world time, not on each frame.
    if (world.clock - lastMix >= 0.25) mix();
    if (!ready) open();
    return canRun();
  },
  0.095,
  0,
  86,
);

function open() {
  ready = true;
  world.senses.hint('Brush the trembling fern or drop a pebble in the river.');
  reportState();
}

/**
 * Silent until a first frame has been painted. It can report more than once: open() calls it, and
 * so does a status message from the parent, which may have started listening late.
 */
function reportState() {
  if (!ready) return;
  post({ type: 'world-ready' });
  if (isFramed()) window.parent.postMessage({ type: 'dinosaur-ready' }, '*');
}

/**
 * Noting the time here makes the quarter second count anew after a mix from outside the loop, as
 * when the guide opens.
 */
function mix() {
  lastMix = world.clock;
  soundscape.mix(!muted && canRun());
}

function wake() {
  if (canRun()) loop.wake();
}

/** Whatever fingers and keys were doing is over; a carried dinosaur stays where it was. */
function clearInput() {
  touch.letGo();
  world.carry = undefined;
  world.foodAt = undefined;
  world.trace = undefined;
}

/**
 * Input is dropped both on pausing and on resuming, so a finger lifted in between can't leave a
 * dinosaur carried.
 */
function sync() {
  clearInput();
  if (canRun()) return loop.wake();
  loop.rest();
  soundscape.suspend();
}

const touch = createTouch({ tapSlides: Infinity, onCancel: () => clearInput() });
const isActive = followHost(sync, ['dinosaur-lifecycle']);
// The app leaves this world by itself.
delete window.TembariHostBack;
// At the top level window.parent is the window itself, so isFramed() is needed besides the source
// check to ignore the page's own messages.
window.addEventListener('message', ({ source, data }: MessageEvent<{ type?: unknown } | null>) => {
  if (isFramed() && source === window.parent && data?.type === 'dinosaur-status') reportState();
});

const guide = createGuide({
  touch,
  visit({ index }: Species) {
    // Relies on residents standing in the valley list in species order. createWorld fills it that
    // way, and a wild dinosaur that moves in is added at the end.
    const animal = world.valley.animals[index]!;
    select(world, animal);
    eye.go({ x: animal.x, y: animal.y - 48 });
    world.senses.hint(`${animal.spec.name} · ${animal.spec.place}`, 2700);
  },
  explore(habitat) {
    select(world, undefined);
    eye.go(viewOf(habitat));
    world.senses.hint(HABITATS[habitat]!, 2600);
  },
  closed() {
    mix();
    wake();
  },
});
const canRun = () => isActive() && !guide.isOpen();

const controls = layControls({
  touch,
  world,
  window: view,
  isMuted: () => muted,
  switchSound() {
    // Switching the sound on plays a short one at once, so the child hears that it worked.
    muted = !muted;
    post({ type: 'world-mute', muted });
    if (muted) soundscape.suspend();
    else soundscape.sound('food');
  },
  openGuide() {
    // guide.open() must come before mix(): canRun() is then false, and the mix is told to be
    // quiet. With the loop at rest, no later frame would do that.
    clearInput();
    guide.open();
    soundscape.hushCalls();
    loop.rest();
    mix();
  },
  wake,
});

const hands = answerHands(field, {
  touch,
  world,
  window: view,
  painted: () => painted,
  mayPlay: canRun,
  unlock() {
    if (soundscape.needsTouch()) world.senses.sound('ambience');
  },
  wake,
});
answerKeys(field, { world, window: view, mayPlay: canRun, clearInput, wake });

whenSized(field, (width, height) => {
  view.fitWindow(width, height);
  sharpenStamps(view.sharpness() * 1.5);
  wake();
});
loadPatches(world);
// Pressing the button itself takes the same way as a child's tap, so the flag, the host and the
// sound agree. The flag must start as false, since this click flips it.
if (startsMuted) document.getElementById('sound')!.click();
