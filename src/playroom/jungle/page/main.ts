/*
 * Builds the parts of the page, hands their functions to the shared engine object, and runs the
 * loop that keeps the jungle alive. The first size opens the jungle at its saved view; later sizes
 * only show the same place again. Each frame moves the view, then the animals near it, and then
 * paints. Buttons, navigation and sound follow at a slower beat, and saving at a slower one still.
 * The host starts and rests it all through playroomLifecycle, which shares the active flag with
 * the loop, the sounds and the hands.
 */
import '../../../lib/page/page.css';
import './style.css';
import { byId, drawing } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { leadHerd } from '../rules/herd';
import { arrive } from './arrival';
import { createEffects } from './effects';
import { engine, type PageParts } from './engine';
import { createFeeding } from './feeding';
import { createFinding } from './finding';
import { createHabitats } from './habitats';
import { answerHands } from './hands';
import { createHits } from './hits';
import { animals, camera, nEnsure } from './jungle';
import { nRemember, page, restoreView, scene } from './keeping';
import { createPainting } from './painting';
import { createSounds, N_AUDIO_DATA } from './sounds';
import { createTouching } from './touching';
import { isTravelling, nFitAnimals, nTravel, showPlace, stepTravel, stopTravel } from './travel';
import { createVillage } from './village';

const root = byId('jungle');
const field = byId<HTMLCanvasElement>('jungle-field');
const surface = field.getContext('2d', { alpha: false })!;
const sharpest = 2;
const savesEvery = 5;

/**
 * Only an explicit false lets the page begin at rest; a host that sets nothing gets an active one.
 */
let active = window.TEMBARI_HOST_ACTIVE !== false;
let isOpen = false;
let time = 0;
let sinceSync = 0;
let sinceSave = 0;
let quiet: ReturnType<typeof setTimeout> | undefined;

function nSay(line: string) {
  const bubble = byId('jungle-line');
  bubble.textContent = line;
  // Without this, the timer of an earlier line would wipe a newer one too soon.
  clearTimeout(quiet);
  quiet = setTimeout(() => (bubble.textContent = ''), 3200);
}

const sounds = createSounds(() => active);
const effects = createEffects();
const finding = createFinding();
const touching = createTouching(finding, effects);
const painting = createPainting(surface, finding, effects);
const touch = createTouch({ tapSlides: 20, onCancel: stopTravel });
const feeding = createFeeding(root, touch, effects);
function clearFocus() {
  engine.nCloseFood();
  stopTravel();
}
const village = createVillage(root, touch, clearFocus);
const habitats = createHabitats(root, touch, clearFocus);
const syncHits = createHits(byId('jungle-hits'), touch, finding, touching);
answerHands(field, touch, touching, () => active);

// This must be filled before the first size and the first frame, since both call through engine.
// The village is spread last, so its members win over others of the same name.
Object.assign(engine, {
  N_AUDIO_DATA, openJungle, frameJungle, nEnsure, nRemember, nSay, nCloseFood: feeding.nCloseFood, nFound: finding.nFound, nReveal: finding.nReveal,
  nSound: sounds.nSound, nUnlock: sounds.nUnlock, nTravel, nFitAnimals, ...habitats, ...village,
} satisfies PageParts);

/**
 * The saved view has to be in the camera before showPlace reads it. restoreView also adds the
 * saved food to props, so a second opening would double it; isOpen keeps later sizes from coming
 * here.
 */
function openJungle() {
  restoreView();
  showPlace(camera);
  arrive();
  engine.nUpdateNavigation();
  isOpen = true;
}

/** Only who is near lives; the others wait where they are. */
function nearby() {
  // Half the longer side of the view in land units, plus 500. At 800 by 600, zoom 1 and pitch
  // 0.72, the height counts as 833, so the reach is about 917.
  const reach = 500 + Math.max(camera.width, camera.height / camera.pitch) / camera.zoom / 2;
  return animals.filter(({ x, y }) => Math.abs(x - camera.x) < reach && Math.abs(y - camera.y) < reach);
}

function live(seconds: number) {
  const near = nearby();
  leadHerd(near, time);
  for (const animal of near) engine.nStepAnimal(animal, seconds, reducedMotion());
  engine.nResolveHerdSpace(near);
  feeding.step(seconds, near);
  touching.step(seconds);
  finding.step(seconds);
  effects.step(seconds);
}

/**
 * Travel comes first, so that who is near and what is painted both follow from the camera of this
 * same frame.
 */
function frameJungle(seconds: number) {
  time += seconds;
  stepTravel(seconds);
  live(seconds);
  painting.draw(time, reducedMotion());
  engine.villageSync();
}

const running = frames((seconds) => {
  engine.frameJungle(seconds);
  sinceSync += seconds;
  sinceSave += seconds;
  if (sinceSync > 0.4) {
    sinceSync = 0;
    syncHits();
    engine.nUpdateNavigation();
    sounds.mix();
    if (!isTravelling()) finding.invite();
  }
  if (sinceSave > savesEvery) {
    sinceSave = 0;
    engine.nRemember();
  }
  return active;
});

const sound = (waves: string) =>
  drawing(`<svg viewBox="0 0 32 32" aria-hidden="true"><path fill="#5a7a45" d="M4 12h6l8-7v22l-8-7H4Z"/><path fill="none" stroke="#5a7a45" stroke-width="3" stroke-linecap="round" d="${waves}"/></svg>`);
function applyMuted() {
  const button = byId('jungle-mute');
  sounds.setMuted(scene.muted);
  button.replaceChildren(sound(scene.muted ? 'M22 12l7 8M29 12l-7 8' : 'M22 11q4 5 0 10M26 8q7 8 0 16'));
  button.setAttribute('aria-pressed', String(scene.muted));
}
touch.answer(byId('jungle-mute'), {
  tap() {
    scene.muted = !scene.muted;
    applyMuted();
    // The mute must be lifted before this, because nUnlock starts the ambience only while sound
    // may be heard. Browsers also want a person's touch before they let audio begin.
    if (!scene.muted) engine.nUnlock();
    engine.nRemember();
  },
});

if (page.__TEMBARI_CHILD_UX__) page.__TEMBARI_CHILD_UX__.minZoom = (view = camera) => engine.nClosestZoom(view);

window.playroomLifecycle = (next) => {
  // Saving and letting go happen only on the way from active to resting, so a repeated call to
  // rest does nothing more.
  if (active && !next) {
    touch.letGo();
    stopTravel();
    sounds.hush();
    engine.nRemember();
  }
  active = next;
  if (!active) return;
  // Meanwhile it may have been muted elsewhere.
  applyMuted();
  running.wake();
};
window.addEventListener('blur', touch.letGo);
document.addEventListener('contextmenu', (event) => event.preventDefault());

applyMuted();
whenSized(root, (width, height) => {
  // A screen with a ratio of 3 is painted at 2, so a field 400 wide gets 800 canvas pixels.
  const ratio = Math.min(sharpest, window.devicePixelRatio || 1);
  Object.assign(camera, { width, height });
  field.width = Math.round(width * ratio);
  field.height = Math.round(height * ratio);
  painting.resize(ratio);
  if (isOpen) showPlace(camera);
  else engine.openJungle();
  // Setting a canvas's size empties it, so it is painted at once and does not wait for the next
  // frame.
  painting.draw(time, reducedMotion());
});
running.wake();
