/*
 * Puts the playroom together and keeps it running. The views get `app` and call back into it; its
 * methods swap `level`, start a transition and have the controls filled again, while each frame
 * updates and draws whatever level is current. `app` and `touch` refer to constants made farther
 * down, so their functions may be called only once those exist. Sizes live in one shared object
 * that the window's changes write and the views read through `app`.
 */
import '../../../lib/page/page.css';
import './style.css';
import { byId, drawing } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { isInApp } from '../../../lib/page/host';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch, type Point } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import type { App } from '../app';
import { createBeltView } from '../belt/beltView';
import { icon, type IconName } from '../drawings/icons';
import { TexGen } from '../globe/textures';
import { PLANET, PLANETS } from '../land/planets';
import { createPlanetView } from '../planet/planetView';
import { createStore } from '../rules/discoveries';
import { createScene } from '../scene/scene';
import { createSound } from '../sounds/sound';
import { createSystemView } from '../system/systemView';
import { answerHands } from './hands';
import { createHud, placeAfter, type Level } from './hud';
import { createTransition } from './transition';

/** More pixels than this to a pixel of the page only cost time. */
const SpaceDrawingBudget = { pixelRatio: 1.5 };

const field = byId<HTMLCanvasElement>('cv');
const surface = field.getContext('2d', { alpha: false })!;
const transition = createTransition(field);
const store = createStore(() => window.localStorage);
const touch = createTouch({ tapSlides: Infinity, onCancel: () => level.view.stop?.() });
/**
 * Stands at one pixel until the page has been measured. The getters of `app` read it each time, so
 * a view sees a new size without being told.
 */
const size = { vw: 1, vh: 1, dpr: 1 };
/**
 * Only an explicit false silences the page at the start: where no host sets the value, it counts
 * as active. The host can change it later through `playroomLifecycle`.
 */
let active = window.TEMBARI_HOST_ACTIVE !== false;
window.playroomLifecycle = (next) => (active = next);

const sound = createSound({ mayHear: () => active });
const middle = (): Point => ({ x: size.vw / 2, y: size.vh / 2 });

export const app: App = {
  get vw() {
    return size.vw;
  },
  get vh() {
    return size.vh;
  },
  get dpr() {
    return size.dpr;
  },
  get scene() {
    return level.mode === 'scene' ? level.view : undefined;
  },
  store,
  sound,
  calm: reducedMotion(),
  zoomBlock: 0,
  isTouched: () => hands.isTouched(),
  isChanging: transition.isRunning,
  openPlanet(planet, from = middle()) {
    // Has to come before the level is replaced, since `app.scene` would no longer lead to the
    // scene that is still sounding.
    app.scene?.stopBed();
    transition.start('in', from);
    showPlanet(planet.id);
    hud.showName(planet.name);
  },
  // Opens a place from any level, also straight from another scene. The new level is assigned
  // before `hud.fill`, which reads it, and the scene is returned so that a landing can settle it
  // at the chosen spot.
  openScene(place, from = middle()) {
    app.scene?.stopBed();
    transition.start('in', from, PLANET[place.planet]!.glow);
    const scene = createScene(app, place);
    level = { mode: 'scene', view: scene };
    sound.ambient(place.id === 'ocean' ? 'ocean' : place.planet);
    sound.whoosh(false);
    hud.fill();
    scene.startBed();
    return scene;
  },
  // One step up: from a scene to its planet, from a planet or the belt to the map. On the map
  // there is only the tap sound, and during a transition the level stays as it is.
  back() {
    app.scene?.stopBed();
    if (transition.isRunning()) return;
    sound.tap();
    if (level.mode === 'system') return;
    transition.start('out', middle());
    // The planet starts at 0.6 of its growth and, at 2.2 a second, is full after about 0.18
    // seconds instead of 0.45.
    if (level.mode === 'scene') showPlanet(level.view.env.planet, 0.6);
    else showMap();
  },
  home() {
    app.scene?.stopBed();
    // Already on the map, it brings the view back to its usual fit without a transition.
    if (level.mode === 'system') return views.system.fit?.();
    transition.start('out', middle());
    showMap();
  },
  nextPlace() {
    if (app.scene) app.openScene(placeAfter(app.scene.env));
  },
  showName: (text) => hud.showName(text),
  stickerFly: (id, x, y) => hud.stickerFly(id, x, y),
  celebrateUI: () => hud.celebrateUI(),
};

const views = { system: createSystemView(app), planet: createPlanetView(app), belt: createBeltView(app) };
let level: Level = { mode: 'system', view: views.system };

function showMap() {
  level = { mode: 'system', view: views.system };
  views.system.enter();
  hud.fill();
}

/**
 * The belt has a view of its own, which takes neither a planet nor a growth.
 */
function showPlanet(id: string, grown?: number) {
  const planet = PLANET[id]!;
  if (planet.type === 'belt') {
    level = { mode: 'belt', view: views.belt, planet };
    views.belt.enter();
  } else {
    level = { mode: 'planet', view: views.planet, planet };
    views.planet.enter(planet, grown);
  }
  hud.fill();
}

/** Called in every touch: a browser lets nothing sound before one. */
function wakeSound() {
  sound.resume();
  // Asked for again at each touch, because a scene can be opened from the address before any touch
  // has allowed sound.
  app.scene?.startBed();
}

/**
 * The level is handed over as a function, because `level` is assigned anew with each change and a
 * copy would go stale.
 */
const hud = createHud({ touch, app, level: () => level, wakeSound });
const hands = answerHands(field, {
  touch,
  app,
  view: () => level.view,
  begin() {
    hud.interact();
    wakeSound();
    views.system.endOpening();
  },
});

function answer(id: string, name: IconName, act: () => void) {
  const button = byId(id);
  button.append(drawing(icon(name)));
  touch.answer(button, { tap: act });
}

answer('b-home', 'home', () => {
  sound.tap();
  app.home();
});
answer('b-back', 'back', app.back);
answer('b-sound', 'sound', () => {
  // Comes first, so that the tap that confirms unmuting can be heard.
  wakeSound();
  sound.setMuted(!sound.isMuted());
  showSound();
  if (!sound.isMuted()) sound.tap();
});
// The two steps undo each other: 1.35 times 1 / 1.35 is 1.
for (const [id, name, times] of [['z-in', 'plus', 1.35], ['z-out', 'minus', 1 / 1.35]] as const) {
  answer(id, name, () => {
    wakeSound();
    sound.tap();
    hands.zoomBy(times);
  });
}
answer('z-fit', 'fit', () => {
  sound.tap();
  level.view.fit?.();
});

function showSound() {
  const muted = sound.isMuted();
  const button = byId('b-sound');
  button.replaceChildren(drawing(icon(muted ? 'mute' : 'sound')));
  // The label names what a press will do, while `aria-pressed` tells how things are now: pressed
  // means that sound is on.
  button.setAttribute('aria-label', muted ? 'Turn sound on' : 'Turn sound off');
  button.setAttribute('aria-pressed', String(!muted));
}

function drawFrame(seconds: number) {
  TexGen.pump(4);
  level.view.update(seconds);
  // Set in every frame, so that views draw in pixels of the page whatever the canvas holds. The
  // transition comes last because it lies over the level.
  surface.setTransform(size.dpr, 0, 0, size.dpr, 0, 0);
  level.view.draw(surface);
  transition.draw(surface, size.vw, size.vh, seconds);
}

whenSized(document.documentElement, (width, height) => {
  size.vw = width;
  size.vh = height;
  // A screen with a ratio of 3 is held to 1.5: a page 400 wide gets a canvas of 600.
  size.dpr = Math.min(SpaceDrawingBudget.pixelRatio, window.devicePixelRatio || 1);
  field.width = Math.round(width * size.dpr);
  field.height = Math.round(height * size.dpr);
  document.body.classList.toggle('narrow', width < 700);
  document.body.classList.toggle('short', height < 500);
  level.view.resize?.();
  // A canvas that changed its size is empty.
  drawFrame(0);
});

// The app has taken the page's fingers away, too.
window.addEventListener('blur', () => {
  touch.letGo();
  level.view.stop?.();
});
document.addEventListener('contextmenu', (event) => event.preventDefault());

document.documentElement.classList.toggle('in-app', isInApp());
store.load();
for (const { id, type } of PLANETS) if (type !== 'belt') TexGen.start(id);
for (const id of ['ceres', 'vesta', 'psyche']) TexGen.start(id);
// Must be set before `showMap`, which fills the tools and picks the play or pause button by it.
views.system.paused = app.calm;
showSound();
showMap();
drawFrame(0);
byId('hud').hidden = false;
frames((seconds) => {
  drawFrame(seconds);
  return true;
}).wake();
