/*
 * Runs the page on which a child moves between a night map and one open island room. The variable
 * active decides which of the two gets the input: choosing an island starts a dive, the end of the
 * dive builds the room, and leaving stores the room's tune before the map comes back. A room that
 * closes lives on in left, still drawn but no longer updated. One frame loop serves both, and a
 * new window size rebuilds the open room. The functions put on window let the app open an island,
 * save, or step back.
 */
import '../../../lib/page/page.css';
import './style.css';
import { GLOW_ISLANDS, type GlowIsland } from '../../../content/explorerWorlds';
import { byId, drawing, element } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { hintPicture, soundPicture, tuneBird } from '../drawings/controls';
import { hintFile, ISLANDS, said, STARTING_CELLS, type Language } from '../land/islands';
import { objectAddress, ROOM_OBJECTS } from '../land/objects';
import { createMemory } from '../rules/memory';
import { rateOf } from '../rules/tune';
import { createMap } from './map';
import { createRoom, type Room } from './room';
import { createSounds } from './sounds';

interface Config {
  startIsland?: string;
  language?: string;
}

const config = (window as Window & { PLAYROOM_CONFIG?: Config }).PLAYROOM_CONFIG ?? {};
/**
 * Anything but the two known codes, a missing language included, falls back to English.
 */
const language: Language = config.language === 'hi' || config.language === 'hinglish' ? config.language : 'en';
/**
 * The cast trusts the order of the ids, so names, ids and element types have to be changed
 * together.
 */
const [scene, roomField, title, hint, guest, link] = ['scene', 'room', 'title', 'hint', 'guest', 'light-link'].map((id) => byId(id)) as [
  HTMLElement, HTMLCanvasElement, HTMLElement, HTMLButtonElement, HTMLButtonElement, HTMLButtonElement,
];
const world = byId('world');
const prompt = scene.querySelector('.prompt')!;
const actions = scene.querySelector('.toy-actions')!;
/**
 * The place in this list is the toy's number, which room.play, the played set and the hints share.
 */
const buttonIds = ['toy-extra-0', 'toy-extra-1', 'toy-extra-2', 'try-toy'];
const helps: Readonly<Record<Language, string>> = { en: 'Swipe to explore. Tap to play.', hi: 'स्वाइप करो। टापू छुओ।', hinglish: 'Swipe karo. Island chhuo.' };

/** More pixels than these only cost time. */
const mostPixels = 2_200_000;

/**
 * Without a word from the app the page counts as awake; only an explicit false puts it to sleep
 * from the start.
 */
let awake = window.TEMBARI_HOST_ACTIVE !== false;
window.playroomLifecycle = (next) => (awake = next);

const calm = reducedMotion();
/**
 * Where the app gives no store, reads find nothing and writes vanish, so the page still runs but
 * remembers nothing afterwards.
 */
const memory = createMemory(window.TembariGlowStore ?? { getItem: () => null, setItem() {} });
const sounds = createSounds(() => awake, memory.read('mute') === true);

interface Active {
  room: Room;
  /** The app opened it, so there was no way here that leads back. */
  fromHome: boolean;
  /** The child has done something in it. */
  touched: boolean;
  played: Set<number>;
}
let active: Active | undefined;
/** A room that one has left, until it is out of sight. */
let left: Room | undefined;
/**
 * Stands in until whenSized reports the real window; openRoom, drawFrame and the resize all go by
 * it.
 */
let size = { width: 1, height: 1, sharpness: 1 };

const touch = createTouch({ tapSlides: Infinity, onCancel() {} });
const map = createMap({
  field: byId('night'),
  touch,
  memory,
  language,
  calm,
  begin: sounds.wake,
  open: travelTo,
  // The height of the touch becomes a step from 0 to 9: halfway up, 0.5 * 9 = 4.5 rounds to step
  // 5.
  ring: (high) => sounds.play('glass', { volume: 0.4, rate: rateOf(Math.round(high * 9)) }),
});

function travelTo(key: GlowIsland) {
  // A room that only opens lets fingers through to the night.
  if (active) return;
  sounds.play('dive', { volume: 0.5 });
  // The room is built when the dive ends, not here. A second choice during a dive replaces the
  // first, callback included, so one room opens.
  map.dive(key, 1, () => showGlowIsland(key, false));
}

/** Gives the toys of a room their pictures; their names are there for those who can't see them. */
function dressGlowObjects(key: string) {
  // The cast admits that a key may have no objects; its buttons then keep their words and get no
  // picture.
  const objects = ROOM_OBJECTS[key as GlowIsland] as (typeof ROOM_OBJECTS)[GlowIsland] | undefined;
  objects?.forEach((object, index) => {
    const button = byId(buttonIds[index]!);
    button.style.backgroundImage = `url("${objectAddress(object)}")`;
    button.setAttribute('aria-label', button.textContent!);
  });
}

/**
 * Builds the toy buttons anew for one room. The closures hold on to that room and its played set,
 * so this has to run again whenever active.room is replaced.
 */
function fillActions({ room, played }: Active) {
  actions.replaceChildren(
    ...room.island.toys.map(({ name }, index) => {
      const button = element('button', { id: buttonIds[index] }, said(name, language));
      /** A room that closes is still in sight, but nobody plays in it any more. */
      const begin = () => {
        // Compares rooms rather than asking whether one is open, so a button of an earlier room
        // can't play in its successor.
        if (active?.room !== room) return false;
        sounds.wake();
        active.touched = true;
        played.add(index);
        button.classList.remove('calls');
        return true;
      };
      touch.answer(button, {
        everyTap: room.toys[index]!.everyTap,
        press: sounds.wake,
        // The check comes first: when begin refuses, room.play is never reached.
        tap: () => begin() && room.play(index),
        // A drum stays in its picture: a finger that slid on it would try anew with each tremble, and keep the other hand waiting.
        carry: room.toys[index]!.carry && (() => {
          if (!begin()) return undefined;
          const box = button.getBoundingClientRect();
          // The toy enters the room at the middle of its button, given in window pixels, which
          // room.carry turns into room units. A toy that can't be carried yields undefined here.
          const hold = room.carry(index, { x: box.x + box.width / 2, y: box.y + box.height / 2 });
          return hold && { ...hold, back: () => hold.drop({ x: box.x, y: box.y }) };
        }),
      });
      return button;
    }),
  );
  dressGlowObjects(room.island.key);
}

/**
 * Shows the button of a waiting guest and has the room hum the start of its tune. With no guest
 * the button stays hidden and nothing sounds.
 */
function offerGuest({ room }: Active) {
  const { key } = room.island;
  const from = memory.guestOf(key);
  guest.hidden = !from;
  if (!from) return;
  room.hum(tuneOf(from), ISLANDS[from]);
  guest.replaceChildren(drawing(tuneBird(ISLANDS[from].light)));
  guest.setAttribute('aria-label', language === 'en' ? `A tune from ${said(ISLANDS[from].name, language)}` : `${said(ISLANDS[from].name, language)} ka gaana`);
}

function openRoom(key: GlowIsland) {
  // A hidden element measures 0 high, so the scene has to be visible before this runs;
  // showGlowIsland unhides it first.
  const top = scene.querySelector('header')!.offsetHeight;
  return createRoom({ island: ISLANDS[key], size: { ...size, top }, sounds, memory, calm });
}

/**
 * Makes a room the active one, whether a dive or the app led here. It expects that no other room
 * is active, since it overwrites active without keeping that room's tune.
 */
function showGlowIsland(key: GlowIsland, fromHome: boolean) {
  // The island's place on the screen is handed to the style sheet as --from, in whole pixels.
  const { x, y } = map.onScreen(key);
  scene.style.setProperty('--from', `${Math.round(x)}px ${Math.round(y)}px`);
  scene.classList.remove('closes');
  scene.classList.toggle('opens', !fromHome && !calm);
  scene.hidden = false;
  // A room may still be closing when the next one opens, and its backdrop is released here because
  // the showMap that would have done it was replaced along with its dive.
  left?.forget();
  left = undefined;
  active = { room: openRoom(key), fromHome, touched: false, played: new Set() };
  title.textContent = said(ISLANDS[key].name, language);
  prompt.textContent = '';
  fillActions(active);
  guest.hidden = true;
  if (!fromHome) offerGuest(active);
  title.focus({ preventScroll: true });
}

/** What was played stays with the child, and goes along to the next island. */
function keepToy() {
  if (!active) return;
  const { key } = active.room.island;
  memory.keepTune(key, active.room.tune());
  // A room that was merely looked at doesn't change which tune is carried; a touched one takes
  // over from the island before.
  if (active.touched) memory.write('carry', key);
}

/**
 * Brings the page back to the bare map. It runs at the start, when a room closes and when the dive
 * outwards ends, so it has to bear being called twice in a row.
 */
function showMap() {
  scene.hidden = true;
  world.classList.remove('away');
  left?.forget();
  left = undefined;
  // Rooms plant lights and receive guests, so the map rereads its threads and flowers before it is
  // seen again.
  map.refresh();
  const carried = memory.read('carry');
  link.hidden = !carried;
  if (!carried) return;
  link.replaceChildren(drawing(tuneBird(ISLANDS[carried].light)));
  link.setAttribute('aria-label', language === 'en' ? 'Hear your tune' : 'Apna gaana suno');
}

/**
 * Ends the active room at once, without a dive. keepToy needs active and so comes before it is
 * cleared; showMap then hides the scene.
 */
function closeCardIsland() {
  sounds.hushVoice();
  touch.letGo();
  keepToy();
  active = undefined;
  showMap();
  byId('night').focus({ preventScroll: true });
}

function leaveIsland({ room, fromHome, touched }: Active) {
  const { key } = room.island;
  closeCardIsland();
  // No dive outwards for a room that the app opened and nobody touched, nor where motion is
  // reduced; its backdrop is released straight away.
  if ((fromHome && !touched) || calm) return room.forget();
  // Set after closeCardIsland, whose showMap would otherwise forget this room at once. The scene
  // it has just hidden is shown again for the closing.
  left = room;
  scene.hidden = false;
  scene.classList.remove('opens');
  scene.classList.add('closes');
  map.dive(key, -1, showMap);
}

/**
 * Turns an unknown value from outside into an island key, or undefined if it is not among the
 * starting cells.
 */
const authoredGlowIsland = (key: unknown) => Object.values(STARTING_CELLS).find((island) => island === key);

function endTravel() {
  // endDive drops the dive's callback without calling it, so the map has to be shown by hand when
  // no room is open.
  map.endDive();
  if (!active) showMap();
}

function saveWorld() {
  const { x, y } = map.camera.view;
  memory.write('camera', { x: Math.round(x), y: Math.round(y) });
}

Object.assign(window, {
  TembariGlowInnerOpen(key: unknown) {
    const island = authoredGlowIsland(key);
    if (!island) return false;
    // An island that is already open counts as success and is left as it is, with its toys and
    // played set.
    if (active?.room.island.key === island) return true;
    // Closing keeps the tune of the present room; after that any running dive is cut short, so
    // that its callback can't open a second room later.
    if (active) closeCardIsland();
    endTravel();
    touch.letGo();
    map.lookAt(island);
    showGlowIsland(island, true);
    return true;
  },
  TembariGlowCheckpoint() {
    // In a dive the view is on its way between two places, so the camera is not stored then. The
    // tune is kept in either case.
    if (!map.isDiving()) saveWorld();
    keepToy();
  },
  // Goes back by one stage: out of a room, or else out of a dive. False means that the map was
  // already bare and nothing was done.
  TembariGlowInnerBack() {
    if (active) leaveIsland(active);
    else if (map.isDiving()) endTravel();
    else return false;
    return true;
  },
} satisfies Partial<Window>);

touch.follow(roomField, (start) => {
  if (!active) return undefined;
  sounds.wake();
  active.touched = true;
  return active.room.land(start);
});

hint.append(drawing(hintPicture), language === 'en' ? 'Hint' : 'Sun lo');
touch.answer(hint, {
  tap() {
    if (!active) return;
    sounds.wake();
    const { room, played } = active;
    const fresh = [0, 1, 2, 3].filter((number) => !played.has(number));
    // The first toy not yet played is hinted at, and once all four have had their turn a random
    // one. With 0 and 2 played, fresh is [1, 3] and the hint is for 1.
    const number = fresh[0] ?? Math.floor(Math.random() * 4);
    // A hint counts as played, so tapping again moves on to the next toy.
    played.add(number);
    sounds.say(hintFile(room.island.key, number, language));
    prompt.textContent = said(room.island.toys[number]!.hint, language);
    const button = byId(buttonIds[number]!);
    button.classList.add('calls');
    button.addEventListener('animationend', () => button.classList.remove('calls'), { once: true });
  },
});

touch.answer(guest, {
  tap() {
    if (!active) return;
    sounds.wake();
    active.touched = true;
    const { room } = active;
    const from = memory.guestOf(room.island.key);
    // The bird takes its place from the guest button, which would measure as zero once hidden, so
    // it flies off before the next line.
    if (from) flyOff();
    guest.hidden = true;
    if (!from) return;
    memory.receive(room.island.key, from);
    room.welcome(tuneOf(from), ISLANDS[from]);
  },
});

/** Whoever brought the tune joins those who hear it. */
function flyOff() {
  const { x, y } = guest.getBoundingClientRect();
  const bird = guest.firstElementChild!.cloneNode(true) as SVGSVGElement;
  bird.classList.add('bird');
  scene.append(bird);
  // Gives one keyframe, counted from the button's corner: across to the right, and up as a
  // positive number although y grows downwards.
  const flight = (across: number, up: number, size: number, opacity: number) => ({ transform: `translate(${x + across}px, ${y - up}px) scale(${size})`, opacity });
  bird.animate([flight(0, 0, 1, 1), flight(70, 190, 0.9, 1), flight(-30, 380, 0.5, 0)], { duration: 1900, easing: 'ease-in-out' }).onfinish = () => bird.remove();
}

/**
 * The tune a child played on an island, or else the island's own song with 280 milliseconds
 * between notes, so its third note falls at 560.
 */
function tuneOf(key: GlowIsland) {
  const played = memory.tuneOf(key);
  return played.length ? played : ISLANDS[key].song.map((step, index) => ({ step, at: index * 280 }));
}

touch.answer(link, {
  tap() {
    const carried = memory.read('carry');
    if (!carried) return;
    sounds.wake();
    // All notes are scheduled at once, each by its own time in milliseconds from the start of the
    // tune.
    for (const { step, at } of tuneOf(carried)) setTimeout(() => sounds.play(ISLANDS[carried].instrument, { rate: rateOf(step) }), at);
  },
});

const soundButton = byId('map-sound');
function showSound() {
  soundButton.replaceChildren(drawing(soundPicture(sounds.isMuted())));
  const words = { en: ['Turn sound off', 'Turn sound on'], hinglish: ['Awaaz band karo', 'Awaaz chalu karo'] };
  // The label names what a tap will do, not the present state: while muted it offers to turn the
  // sound on. Hindi shares the Hinglish words.
  soundButton.setAttribute('aria-label', words[language === 'en' ? 'en' : 'hinglish'][sounds.isMuted() ? 1 : 0]!);
}
touch.answer(soundButton, {
  tap() {
    sounds.setMuted(!sounds.isMuted());
    memory.write('mute', sounds.isMuted());
    showSound();
    // Played after the switch, so that the new setting already applies to it.
    sounds.play('glass');
  },
});
showSound();

byId('islands').append(
  ...GLOW_ISLANDS.map((key) => {
    const button = element('button', {}, said(ISLANDS[key].name, language));
    touch.hearClicks(button, () => travelTo(key));
    // Moving through these buttons by key brings the focused island into view before it is opened.
    button.addEventListener('focus', () => map.glideTo(key));
    return button;
  }),
);
byId('map-help').textContent = helps[language];

const roomSurface = roomField.getContext('2d', { alpha: false })!;
function drawFrame(seconds: number) {
  // Behind a room that fills the window, the night stands still.
  const covered = !!active && !scene.getAnimations().length;
  world.classList.toggle('away', covered);
  // A dive goes on even behind a room, because it is map.update that brings it to its end and
  // calls what follows.
  if (!covered || map.isDiving()) {
    map.update(seconds);
    map.draw();
  }
  const room = active?.room ?? left;
  if (!room) return;
  // A room that is closing is drawn but stands still: its time, toys and waiting sounds no longer
  // advance.
  if (active) room.update(seconds);
  roomSurface.setTransform(size.sharpness, 0, 0, size.sharpness, 0, 0);
  room.draw(roomSurface);
}

whenSized(document.documentElement, (width, height) => {
  // Pixels per CSS pixel, at most 2. A 400 by 800 window could afford 2.62 and gets 2 if the
  // screen has it; one of 1600 by 1000 gets about 1.17.
  const sharpness = Math.min(2, window.devicePixelRatio || 1, Math.sqrt(mostPixels / (width * height)));
  size = { width, height, sharpness };
  roomField.width = Math.round(width * sharpness);
  roomField.height = Math.round(height * sharpness);
  map.resize(width, height, sharpness);
  if (active) {
    // A room can't change its size, so a new one is made. The tune is stored first because the new
    // room reads it from memory when it is created.
    memory.keepTune(active.room.island.key, active.room.tune());
    active.room.forget();
    active.room = openRoom(active.room.island.key);
    // The old buttons refuse once active.room differs, so they are made anew. What was played
    // stays in active.
    fillActions(active);
  }
  // Setting a canvas's width or height clears it, so it is painted again at once instead of
  // staying blank until the next frame.
  drawFrame(0);
});

// The focus comes back to the night whenever a room closes: only who plays by keys is to see it there.
window.addEventListener('keydown', () => document.documentElement.classList.add('has-keys'), { once: true });
// The app has taken the page's fingers away, too.
window.addEventListener('blur', touch.letGo);
document.addEventListener('contextmenu', (event) => event.preventDefault());

const start = authoredGlowIsland(config.startIsland);
// The view needs a place before it is saved, and showMap then fills in what memory holds.
map.lookAt(start ?? 'pin');
saveWorld();
showMap();
// The app dresses the page once it has loaded, and a room is measured by its words.
if (start) window.addEventListener('load', () => window.TembariGlowInnerOpen!(start), { once: true });
frames((seconds) => {
  drawFrame(seconds);
  return true;
}).wake();
