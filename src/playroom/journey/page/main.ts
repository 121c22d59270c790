/*
 * Brings the page to life: it fills the shared engine with the page's own functions, opens the
 * garden once the root has a size, and then moves, draws and saves it from one frame loop. Taps by
 * fingers and on the unseen buttons meet in `play` and `press`, which tell the keeping before they
 * touch anything. The engine must be filled before the hands are bound and the journey opens,
 * since both are called through it. `active` decides whether fingers count and whether the loop
 * goes on.
 */
import '../../../lib/page/page.css';
import './style.css';
import { byId, drawing, element } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { JHEIGHT, JWIDTH, type JourneyBody, type JourneyChunk } from '../rules/chunk';
import { keepBodiesInside } from '../rules/neighbours';
import { createCamera } from './camera';
import { endRain } from './controls';
import { engine, type PageParts } from './engine';
import { jBindInput } from './hands';
import { createHitButtons } from './hitButtons';
import { basketIcon, mapIcon } from './icons';
import { chunks, isRoomIn, JPLACES, seen, view } from './journey';
import { createKeeping, page } from './keeping';
import { createPainting } from './painting';
import { calmAll, hearAmbience, hearChunk, jRecoverNearbyTools, touchAir, touchBody, touchControl } from './playing';
import { createSounds } from './sounds';


const root = byId('journey');
const field = byId<HTMLCanvasElement>('journey-field');
const surface = field.getContext('2d', { alpha: false })!;
const stepTime = 1 / 60;
/** A room opens when it comes so near, and closes when it is so far away. */
const opensAt = 240;
const closesAt = 700;
const savesEvery = 4;

let active = window.TEMBARI_HOST_ACTIVE !== false;
let time = 0;
let owed = 0;
let sinceSync = 0;
let sinceSave = 0;
let sinceHeard = 0;
const pressed = new Map<string, number>();

const keeping = createKeeping(() => showToast('New discoveries could not be saved. Ask a grown-up to check storage.'));
const sounds = createSounds(() => active);
const painting = createPainting(surface);
/**
 * Looked up at each call, because `jEnsure` is put on the engine only further down and a script
 * may replace it.
 */
const camera = createCamera(() => engine.jEnsure());
const touch = createTouch({ tapSlides: 20, onCancel: camera.stop });

function showToast(text: string) {
  const toast = byId('journey-toast');
  toast.textContent = text;
  toast.hidden = false;
  setTimeout(() => (toast.hidden = true), 6000);
}

/** Opens the rooms around the window, and closes those that were left behind. */
function jEnsure() {
  const { left, right, top, bottom } = seen(opensAt);
  for (let column = Math.floor(left / JWIDTH); column * JWIDTH < right; column++) {
    for (let row = Math.floor(top / JHEIGHT); row * JHEIGHT < bottom; row++) {
      if (!chunks.has(`${column},${row}`)) keeping.open(column, row);
    }
  }
  const away = seen(closesAt);
  for (const [key, chunk] of chunks) {
    // The gap between the two distances keeps a room at the border from opening and closing with
    // each small pan. A room with a toy in hand stays; others are written before they go.
    if (isRoomIn(chunk, away) || chunk.bodies.some(({ held }) => held)) continue;
    engine.jWriteChunk(chunk);
    chunks.delete(key);
  }
}

function jResize() {
  const { clientWidth: width, clientHeight: height } = root;
  // With no real size the scale could be 0, and whatever divides by it would break.
  if (width < 2 || height < 2) return;
  // Even in a flat window half a room can be seen.
  const scale = Math.min(width / 420, height / 500, 1.35);
  // For 840 by 500 pixels the scale is the least of 2, 1 and 1.35, so 1. What one room leaves free
  // across is halved into `pad`, which centres it.
  Object.assign(view, { width, height, scale, dpr: Math.min(window.devicePixelRatio || 1, 2), pad: Math.max(0, (width - JWIDTH * scale) / 2) });
  field.width = Math.round(width * view.dpr);
  field.height = Math.round(height * view.dpr);
  painting.resize();
  engine.jEnsure();
  engine.jDraw();
}

const squeezeOf = (id: string) => {
  // A swing that dies away: 1 at the press, about -0.5 after 0.14 seconds, and cut at 0.9, where
  // little is left. The -9 makes a thing that was never pressed count as long past.
  const since = time - (pressed.get(id) ?? -9);
  return since < 0.9 ? Math.exp(-5 * since) * Math.cos(since * 22) : 0;
};

const jDraw = () => painting.draw(time, squeezeOf);

function stepGarden(seconds: number) {
  // Always the same step: a slow phone plays the same game.
  owed = Math.min(owed + seconds, 3 * stepTime);
  const moving = [...chunks.values()].filter((chunk) => isRoomIn(chunk, seen(80)) && keeping.isAwake(chunk));
  // After a frame of 0.02 seconds one step runs and about 0.0033 stay owed; after 0.2 only three
  // steps run. The tiny allowance keeps a rounding error from costing a step.
  while (owed >= stepTime - 1e-6) {
    owed -= stepTime;
    // Gathered anew for each step from the open rooms, also those that stand still, with x turned
    // into garden units so that a swirl can reach over its room's border. The copy leaves the
    // room's own swirl as it is.
    const winds = [...chunks.values()].filter(({ swirl }) => swirl.power > 0.05).map(({ x, swirl }) => ({ ...swirl, x: x + swirl.x }));
    for (const chunk of moving) {
      engine.stepJourneyChunk(chunk, stepTime, winds);
      endRain(chunk);
      hearChunk(chunk);
      keepBodiesInside(keeping.roomsAround(chunk), chunk);
    }
  }
  return moving;
}

function jPause() {
  touch.letGo();
  camera.stop();
  calmAll();
  sounds.hush();
}

function jShowGestureHint() {
  // A kept place other than the start means that the child has explored before, so no hint is
  // shown.
  if (keeping.journey.x || keeping.journey.offset) return;
  const hint = element('button', { id: 'journey-hint', 'aria-label': 'Drag an apple, or drag empty ground to explore. Dismiss hint' }, '☝ ↔ ↕');
  touch.answer(hint, { tap: () => hint.remove() });
  window.addEventListener('pointerdown', () => hint.remove(), { once: true, capture: true });
  root.append(hint);
}

function applyMuted() {
  const { muted } = keeping.scene;
  sounds.setMuted(muted);
  byId('journey-mute').textContent = muted ? '🔇' : '🔊';
}

/** A scene that an older edition kept may be more than this one can draw: then the child begins in the garden, and its rooms stay. */
function openJourney() {
  try {
    openScene();
  } catch {
    keeping.forget();
    openScene();
  }
}

function openScene() {
  // The place must be set before `jResize`, which opens the rooms around it.
  Object.assign(view, { cameraX: keeping.journey.x, offset: keeping.journey.offset });
  applyMuted();
  engine.jResize();
  const { startPlace } = page.PLAYROOM_CONFIG ?? {};
  if (startPlace && startPlace in JPLACES) camera.showPlace(startPlace);
  if (!engine.wonderHasNearbyPlay()) engine.wonderGardenView();
  engine.jShowGestureHint();
  engine.jDraw();
}

const hits = createHitButtons(
  byId('journey-hits'),
  touch,
  ({ chunk, body, control }) => {
    // Browsers may hold back sound until a person does something, so it is woken within the tap.
    sounds.wake();
    if (body) play(chunk, body);
    else press(chunk, control!);
  },
  keeping.isAwake,
);

function play(chunk: JourneyChunk, body: JourneyBody) {
  keeping.played(chunk);
  touchBody(chunk, body);
}

function press(chunk: JourneyChunk, control: JourneyChunk['controls'][number]) {
  keeping.played(chunk);
  pressed.set(control.id, time);
  touchControl(chunk, control);
}

Object.assign(engine, {
  openJourney, jResize, jEnsure, jDraw, jPause, jShowGestureHint, jBindInput,
  jRecoverNearbyTools: () => jRecoverNearbyTools(keeping.isAwake, keeping.roomsAround),
  jRemember: keeping.jRemember,
  jWriteChunk: keeping.jWriteChunk,
  jSyncButtons: hits.jSyncButtons,
  jSound: sounds.jSound,
  jAmbient: sounds.jAmbient,
  jWorldSource: sounds.jWorldSource,
  wonderGardenView: camera.wonderGardenView,
  wonderHasNearbyPlay: camera.wonderHasNearbyPlay,
} satisfies PageParts);

function save() {
  // Writing the rooms also refreshes their records in memory, which `jRemember` then stores with
  // the scene; the other way round it would store older ones.
  keeping.writeAll();
  engine.jRemember();
}

const colours = ['#e4604e', '#f6c450', '#5b8fd6', '#6fae5c', '#a88cd3', '#f2a0b4'];

const hands = engine.jBindInput(field, {
  touch,
  mayPlay: () => active,
  isAwake: keeping.isAwake,
  roomsAround: keeping.roomsAround,
  landed: sounds.wake,
  played: keeping.played,
  tapBody: play,
  tapControl: press,
  touchAir,
  // A `catalogId` of 8 takes colour 2, since 8 % 6 is 2, so the same thing paints in the same
  // colour each time. The stroke lies a little below its centre.
  paintAt: (body, x, y) => painting.stroke(x, y + body.r * 0.8, colours[body.catalogId! % colours.length]!, time),
  pan: camera.pan,
  stop: camera.stop,
  glide: camera.glide,
});

function addButton(id: string, label: string, inside: Node | string, className: string, act: () => void) {
  const button = element('button', { id, 'aria-label': label, class: className }, inside);
  touch.answer(button, { tap: () => {
    sounds.wake();
    act();
  } });
  root.append(button);
}

const isHindi = /^hi/i.test(page.PLAYROOM_CONFIG?.language ?? '');
addButton('wonder-garden-reset', 'Return to the garden', isHindi ? '🌻 Bageecha' : '🌻 Garden', '', () => engine.wonderGardenView());
addButton('wonder-toys', 'Bring the garden tools here', drawing(basketIcon), 'play-object', () => engine.jSound(engine.jRecoverNearbyTools() ? 'shine' : 'wood'));

const trail = Object.keys(JPLACES);
addButton('journey-trail', 'Go on to the next place', drawing(mapIcon), 'play-object', () => {
  const centre = { x: view.cameraX + (view.width / 2 - view.pad) / view.scale, y: view.offset + view.height / view.scale / 2 };
  // Away from the nine places this is -1, so the next one is the first, the garden; from the last,
  // 8 + 1 wraps round to 0 as well.
  const here = trail.findIndex((place) => JPLACES[place]!.join() === `${Math.floor(centre.x / JWIDTH)},${Math.floor(centre.y / JHEIGHT)}`);
  camera.travelTo(trail[(here + 1) % trail.length]!, reducedMotion());
});

touch.answer(byId('journey-start'), {
  tap() {
    // Comes before the jump, since a glide still running would carry the view away from the start
    // again.
    engine.jPause();
    Object.assign(view, { cameraX: 0, offset: 0 });
    engine.jEnsure();
  },
});
touch.answer(byId('journey-mute'), {
  tap() {
    keeping.scene.muted = !keeping.scene.muted;
    applyMuted();
    if (!keeping.scene.muted) engine.jSound('drip');
    engine.jRemember();
  },
});

const running = frames((seconds) => {
  time += seconds;
  // Camera first, then toys, then the picture, so that what is drawn is where things are in this
  // very frame.
  camera.step(seconds);
  hands.scrollAtEdge(seconds);
  const moving = stepGarden(seconds);
  engine.jDraw();
  sinceSync += seconds;
  sinceSave += seconds;
  // The unseen buttons follow once the hand is still.
  if (sinceSync > 0.35 && !hands.isHeld()) {
    // The time goes on counting while a finger is down, so after a long hold they follow in the
    // first frame without it.
    sinceSync = 0;
    engine.jSyncButtons();
  }
  sinceHeard += seconds;
  if (sinceHeard > 0.15) {
    sinceHeard = 0;
    hearAmbience(moving);
  }
  if (sinceSave > savesEvery) {
    sinceSave = 0;
    keeping.writeRound();
    if (keeping.hasMovedOn()) engine.jRemember();
  }
  return active;
});

window.playroomLifecycle = (next) => {
  if (active && !next) {
    // Hands are let go and the camera is stopped before anything is written, so the place that is
    // kept is the last one.
    engine.jPause();
    save();
  }
  active = next;
  if (!active) return;
  // Meanwhile it may have been muted elsewhere.
  applyMuted();
  running.wake();
};
window.addEventListener('blur', touch.letGo);
document.addEventListener('contextmenu', (event) => event.preventDefault());

let isOpen = false;
whenSized(root, () => {
  if (isOpen) return engine.jResize();
  // Only the first size opens the garden; later ones just fit it to the window.
  isOpen = true;
  engine.openJourney();
});
running.wake();
