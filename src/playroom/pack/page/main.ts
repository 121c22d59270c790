/*
 * Starts the page and runs whichever screen is open. It puts the scene, the flags and the openers
 * on the global playroom, builds the header, picks a first screen and lets one clock step it. Each
 * change of screen passes through show, which quiets the old screen before it sizes and starts the
 * new one. Large worlds put names of their own on the global object when they first run, so
 * openLarge sets the page's openers and lifecycle back afterwards.
 */
import '../../../lib/page/page.css';
import './style.css';
import { post } from '../../../lib/page/bridge';
import { drawing, element } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { isInApp } from '../../../lib/page/host';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { stepWonder } from '../wonder';
import { balloons } from './home/balloons';
import { house } from './home/house';
import { marbles } from './home/marbles';
import { pond } from './home/pond';
import { rain } from './home/rain';
import { song } from './home/song';
import { icons } from './icons';
import { changed, keep, openScene } from './keeping';
import { welcome } from './onboarding';
import { playroom, type LargeWorld } from './page';
import { openPicture, type Picture } from './picture';
import type { Room } from './room';
import { jVerifyOffline } from './selfCheck';
import { createSounds } from './sounds';
import { createStrip } from './strip';
import { blocks } from './worlds/blocks';
import { frogs } from './worlds/frogs';
import { water } from './worlds/water';

/** What is on the screen now. */
interface Screen {
  root: HTMLElement;
  resize?(width: number, height: number): void;
  step?(seconds: number): void;
  /** A world with a page of its own is told when it may run. */
  lifecycle?(active: boolean): void;
}

const app = document.getElementById('app')!;
const config = playroom.PLAYROOM_CONFIG ?? {};
const scene = openScene();
/**
 * The arrow looks changed up at each call, because playroom.changed is only assigned further down.
 */
const room: Room = { scene, wonder: scene.wonder, changed: () => playroom.changed() };
const smallWorlds: Readonly<Record<string, (room: Room, play: typeof sounds.play) => Picture>> = { water, blocks, frogs };
const headerHeight = 68;

const touch = createTouch({ tapSlides: 20, onCancel() {} });
/**
 * Asked through a function, since running and muted are not set yet here and change later.
 */
const sounds = createSounds(() => playroom.running && !playroom.muted);
let screen: Screen | undefined;
/** The large worlds stay as they are while the child is elsewhere. */
const kept = new Map<LargeWorld, Screen>();

/**
 * Waking the sounds belongs inside the tap: browsers let a page begin to sound only after a
 * gesture.
 */
function iconButton(action: string, label: string, icon: string, tap: () => void) {
  const button = element('button', { class: 'icon', 'data-action': action, 'aria-label': label }, drawing(icon));
  touch.answer(button, { tap() {
    sounds.wake();
    tap();
  } });
  return button;
}

const back = iconButton('home', 'Back to the playroom', icons.home, () => playroom.home());
const brand = element('b', { class: 'brand' }, 'temb', element('i', {}, 'a'), 'ri');
const mute = iconButton('mute', 'Mute sounds', icons.loud, switchMute);
const parents = element(
  'dialog', { 'aria-label': 'For parents' },
  element('h2', {}, 'For parents'),
  element('p', {}, 'Everything in this playroom is kept in one file. You can check whether it is complete.'),
  element('button', { id: 'j-offline-verify' }, 'Check the play pack'),
  element('p', { id: 'j-offline-status', role: 'status' }),
  element('button', { class: 'close' }, 'Close'),
);
parents.querySelector('#j-offline-verify')!.addEventListener('click', () => void playroom.jVerifyOffline());
parents.querySelector('.close')!.addEventListener('click', () => parents.close());
const stories = iconButton('stories', 'Story time', icons.stories, () => post({ type: 'stories' }));
/**
 * Inside the app the settings belong to the app, which is sent a message. A page by itself opens
 * its own dialog.
 */
const parent = iconButton('parent', 'Parent settings', icons.parent, () => (playroom.native ? post({ type: 'parent' }) : parents.showModal()));
const header = element('header', {}, back, brand, stories, mute, parent);

function showMute() {
  mute.setAttribute('aria-pressed', String(playroom.muted));
  mute.replaceChildren(drawing(playroom.muted ? icons.muted : icons.loud));
}

function switchMute() {
  // A large world has its own way to fall silent and to be heard again.
  const own = screen?.lifecycle && document.getElementById(`${playroom.page}-mute`);
  // Only one of the two branches acts. A click on the world's own button stands in for the toggle
  // here, and the next line reads back whatever scene.muted holds by then.
  if (own) own.click();
  else scene.muted = !scene.muted;
  playroom.muted = scene.muted;
  if (scene.muted) sounds.hush();
  else if (!own) {
    // The bell tells that sound is back. A large world with its own button gets no bell from here.
    sounds.wake();
    sounds.play('bell', 2);
  }
  showMute();
  playroom.changed();
}

/**
 * Makes next the open screen. The old one is told to rest first, while it is still in place, and
 * held touches and sounds end before the new one appears. Showing the screen that is already open
 * neither hides nor removes it.
 */
function show(page: string, next: Screen) {
  screen?.lifecycle?.(false);
  if (screen && screen !== next) {
    // A large world is only hidden, so its state and elements survive. Other screens are removed
    // and built anew when they are opened again.
    if (screen.lifecycle) screen.root.hidden = true;
    else screen.root.remove();
  }
  touch.letGo();
  sounds.hush();
  playroom.page = document.documentElement.dataset['page'] = page;
  playroom.muted = scene.muted;
  showMute();
  back.hidden = page === 'home' || page === 'onboarding';
  screen = next;
  next.root.hidden = false;
  // A large world that was hidden is still in the document and must not be inserted a second time.
  if (!next.root.isConnected) app.prepend(next.root);
  next.resize?.(app.clientWidth, app.clientHeight);
  next.lifecycle?.(playroom.running);
  playroom.changed();
}

/** One picture in the middle, whose land goes on around it. */
function showPicture(page: string, picture: Picture) {
  const { root, width, height, resize, draw } = openPicture(picture, touch, sounds.wake);
  show(page, {
    root: element('div', { class: 'single' }, root),
    // Fits the picture whole and centres it. For 420 by 330 units in a 400 by 800 window, 68
    // pixels go to the header, the unit is 400 / 420 = 0.95, and the picture starts about 277
    // pixels down. At 800 by 600 nothing is set aside, and the height decides with a unit of 1.82.
    resize(across, down) {
      // In a flat window the header stands in the picture's sky.
      const top = across > down ? 0 : headerHeight;
      const unit = Math.min(across / width, (down - top) / height);
      resize(unit);
      Object.assign(root.style, { left: `${(across - width * unit) / 2}px`, top: `${top + Math.max(0, (down - top - height * unit) / 2)}px` });
    },
    step: draw,
  });
}

function home() {
  // The callback names strip before it is declared, which works because it runs only on a touch,
  // when strip exists. The strip itself needs the finished pictures.
  const pictures = [house, pond, balloons, rain, marbles, song].map((picture) => openPicture(picture(room, sounds.play), touch, sounds.wake, () => strip.wander()));
  const strip = createStrip(pictures, touch);
  const way = (name: keyof typeof icons, label: string, open: () => void) => iconButton(name, label, icons[name], open);
  const ways = element(
    'nav', { 'aria-label': 'More to play' },
    way('journey', 'The garden of rooms', () => playroom.openJourney()),
    way('jungle', 'The jungle', () => playroom.openJungle()),
    way('water', 'Water play', () => playroom.openWorld('water')),
    way('blocks', 'Building blocks', () => playroom.openWorld('blocks')),
    way('frogs', 'The frogs’ song', () => playroom.openWorld('frogs')),
  );
  const root = element('div', { class: 'home' }, strip.root, ways);
  show('home', {
    root,
    resize: strip.resize,
    // The wonder moves on only while home is the open screen. It is stepped before the strip, so
    // the pictures draw this frame's state. Several bells in one step still make a single sound.
    step(seconds) {
      const { bells } = stepWonder(scene.wonder, seconds);
      if (bells) sounds.play('bell', 3);
      // With the lantern comes the night.
      root.classList.toggle('night', scene.wonder.lamp);
      strip.step(seconds);
    },
  });
}

/**
 * Opens a large world, building it only the first time. Its styles and body elements are lifted
 * out of the parsed page into one root, which show puts in the document before run, so the script
 * can find them there.
 */
function openLarge(name: LargeWorld) {
  const known = kept.get(name);
  if (known) return show(name, known);
  const { page, run } = playroom.PLAYROOM_WORLDS[name];
  const { head, body } = new DOMParser().parseFromString(page, 'text/html');
  const root = element('div', { class: 'large' }, ...head.querySelectorAll('style'), ...body.children);
  // The empty lifecycle marks this as a large world from the start and gives show something to
  // call until the real one is known.
  const world: Screen = { root, lifecycle() {} };
  show(name, world);
  run();
  // It has put its own names in place of the page's.
  world.lifecycle = window.playroomLifecycle;
  kept.set(name, world);
  Object.assign(playroom, openers);
  window.playroomLifecycle = lifecycle;
}

/**
 * Kept together so that openLarge can put all of them back at once after a world has run.
 */
const openers = {
  home,
  onboarding: () => showPicture('onboarding', welcome(sounds.play, () => playroom.home())),
  openJourney: () => openLarge('journey'),
  openJungle: () => openLarge('jungle'),
  openWorld(name: string) {
    const world = smallWorlds[name];
    // An unknown name leaves the present screen as it is.
    if (world) showPicture(name, world(room, sounds.play));
  },
};

/**
 * Running is set first, because the sounds and the clock read it. On rest, a waiting save is
 * written at once, since a hidden page may not live to see its timer.
 */
function lifecycle(active: boolean) {
  playroom.running = active;
  screen?.lifecycle?.(active);
  if (active) return clock.wake();
  touch.letGo();
  sounds.hush();
  keep();
}

// Must come before start, which opens its screen through these names.
Object.assign(playroom, openers, {
  PLAYROOM_CONFIG: { ...config, scene },
  WORLDS: Object.keys(smallWorlds),
  scene,
  running: window.TEMBARI_HOST_ACTIVE !== false,
  muted: scene.muted,
  native: isInApp(),
  frame: (seconds: number) => screen?.step?.(seconds),
  changed,
  jVerifyOffline,
});
window.playroomLifecycle = lifecycle;
/**
 * The returned flag decides whether the frames go on, which is why lifecycle has to wake the clock
 * when the page becomes active again.
 */
const clock = frames((seconds) => {
  playroom.frame(seconds);
  return playroom.running;
});

// Story time is only a message to the app, so the button has no use elsewhere.
stories.hidden = !playroom.native;
app.append(header, parents);
document.addEventListener('contextmenu', (event) => event.preventDefault());
if (!playroom.native) {
  document.addEventListener('visibilitychange', () => lifecycle(!document.hidden));
  // The event pageshow also comes with a first load. Only a page brought back from the browser's
  // cache is persisted and needs waking.
  window.addEventListener('pagehide', () => lifecycle(false));
  window.addEventListener('pageshow', ({ persisted }) => persisted && lifecycle(true));
}

/**
 * The first match wins: onboarding, then the jungle, a small world, home, and otherwise the
 * journey. With startWorld 'water', an added ?classic still opens water.
 */
function start() {
  const asked = new URLSearchParams(window.location.search);
  const { startWorld = '' } = config;
  if (config.onboarding || asked.has('onboarding')) playroom.onboarding();
  else if (startWorld === 'jungle' || asked.has('jungle')) playroom.openJungle();
  else if (playroom.WORLDS.includes(startWorld)) playroom.openWorld(startWorld);
  else if (startWorld === 'home' || asked.has('classic')) playroom.home();
  else playroom.openJourney();
}
start();
whenSized(app, (width, height) => screen?.resize?.(width, height));
clock.wake();
