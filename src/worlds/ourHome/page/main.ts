/*
 * Builds the house from clock, sound, scene, camera and controls, and ties them together. The
 * parts call one another through arrow functions, because many of them are declared further down
 * and exist only once the whole module has run. A change to the house goes through changed(),
 * which paints and then wakes the frame loop; the loop advances the clock, moves the camera and
 * paints again if the clock reports changes. When the host makes the page inactive, touches,
 * selection, running tools and sound all end.
 */
import '../../../lib/page/page.css';
import './style.css';
import './motions.css';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { followHost, tellHost } from '../../../lib/page/host';
import { createPageClock } from '../../../lib/page/pageClock';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { createHome } from '../home';
import { soundingLoops } from '../loops';
import { dropHidden } from '../rules/hand';
import { switchAllOff } from '../rules/heldTools';
import { startBlinking } from './blinking';
import { showControls } from './controls';
import { answerHands } from './hands';
import { answerKeys } from './keys';
import { createLoad } from './load';
import { createHouseCamera } from './navigation';
import { createScene } from './scene';
import { createSoundscape } from './soundscape';

const house = document.getElementById('scene')!;
const clock = createPageClock();
const soundscape = createSoundscape({
  recordings: pageData<Readonly<Record<string, string>> | undefined>() ?? {},
  isActive: () => isActive(),
  loops: () => soundingLoops(home, camera.view, load.isSliding() ? load.item() : undefined),
});
const home = createHome(clock, {
  sound: soundscape.play,
  puff: (x, y, kind) => scene.puff(x, y, kind),
  jolt: (station) => scene.jolt(station),
  greet: (animal) => scene.greet(animal),
  say: (text) => void (document.getElementById('status')!.textContent = text),
  visit,
});
const scene = createScene(home);
const camera = createHouseCamera(() => {
  scene.look(camera.view);
  controls.markRoom();
  soundscape.refresh();
});
const touch = createTouch({ tapSlides: 40, onCancel: () => {} });
const controls = showControls({
  touch,
  currentRoom: camera.room,
  visit,
  unlock: soundscape.unlock,
  mute: soundscape.mute,
});

/** Longer steps would let a phone that has stalled burn the dinner. */
const loop = frames(
  (seconds) => {
    // The loop counts in seconds, the clock in milliseconds: the longest step of 0.09 becomes 90.
    const milliseconds = seconds * 1000;
    const changes = clock.advance(milliseconds);
    // The clock has to advance first, so that the camera travels by the time of this frame and not
    // of the last.
    camera.step(clock.now());
    hands.scrollAtEdge(seconds);
    if (changes) paint();
    return clock.isBusy() || camera.isTravelling() || !!load.item();
  },
  0.09,
  0,
);

const wake = () => {
  if (isActive()) loop.wake();
};

function paint() {
  // What is hidden is let go before the scene reads the house, so the painting shows the result.
  dropHidden(home);
  scene.paint();
  soundscape.refresh();
}

function changed() {
  paint();
  wake();
}

function visit(room: number) {
  // An unknown room number gives no name: then nothing is said and the camera stays.
  const name = camera.visit(room, clock.now());
  if (name) home.say(name);
  wake();
}

const isActive = followHost((active) => {
  document.documentElement.classList.toggle('paused', !active);
  loop.rest();
  if (active) soundscape.refresh();
  else {
    touch.letGo();
    // The selection goes before the final changed(), which still paints once although the loop
    // stays at rest while inactive.
    home.selected = undefined;
    switchAllOff(home);
    soundscape.suspend();
  }
  changed();
});
const load = createLoad({ home, scene, camera, soundscape, changed });
const hands = answerHands(house, { touch, load, home, scene, camera, soundscape, isActive, changed, wake });
answerKeys(house, { home, scene, camera, soundscape, isCarrying: () => !!load.item(), closeRooms: controls.closeRooms, visit, changed });
house.addEventListener('wheel', camera.wheel, { passive: true });
startBlinking(house, isActive);

document.documentElement.classList.toggle('paused', !isActive());
whenSized(house, camera.fitWindow);
paint();
tellHost('world-ready');
wake();
