/*
 * Puts the workshop together and keeps it running. The works, sparks, camera and sounds come
 * first, then the rooms and their machines, and last the hands, unseen buttons and painting that
 * share them. Each frame moves the camera, advances the world in steps of fixed length, and then
 * paints once. A new window size sets the scale, the canvas and the camera's view together. Much
 * of it is tied by closures that read values set further down, so the frames may start only at the
 * end.
 */
import '../../../lib/page/page.css';
import './style.css';
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { createCamera } from '../../../lib/page/camera';
import { byId, drawing } from '../../../lib/page/element';
import { frames } from '../../../lib/page/frames';
import { reducedMotion } from '../../../lib/page/motion';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { createSceneWriter, readScene } from '../../saves/pageScene';
import { createSparks } from '../drawings/sparks';
import { COLUMN } from '../machine';
import { createRooms } from '../rooms';
import { createWorks } from '../rules/works';
import { createSounds } from '../sounds';
import { furnish } from '../workshop';
import { answerHands } from './hands';
import { createHits } from './hits';
import { createPainting } from './painting';
import { createWays } from './ways';


/** More pixels than this to a pixel of the page only cost time. */
const sharpest = 1.5;
/** Smaller than this, small fingers miss what they aim at; a low window shows one floor at a time. */
const smallest = 0.66;
/** Half a post stands at each end of the workshop: nobody needs to see it. */
const doorpost = 9;
const stepTime = 1 / 60;
/**
 * After a long pause at most 3 steps, or 0.05 seconds, are made up. The world falls behind instead
 * of freezing the page while it catches up.
 */
const mostSteps = 3;

const field = byId<HTMLCanvasElement>('workshop-field');
const surface = field.getContext('2d', { alpha: false })!;
const calm = reducedMotion();
/**
 * Only an explicit false counts as resting. On a page without a host the value is missing, and the
 * workshop is active.
 */
let active = window.TEMBARI_HOST_ACTIVE !== false;
let owed = 0;

const works = createWorks();
const sparks = createSparks();
const camera = createCamera({ x: 0, y: 0 }, {
  hold({ x, y, span, extent }) {
    // Keeps half a view between the middle and each end: seeing 600 of 9 to 1009, the middle stays
    // within 309 and 709. When more is seen than there is, it rests in the centre.
    const within = (at: number, seen: number, from: number, to: number) => (seen >= to - from ? (from + to) / 2 : clamp(at, from + seen / 2, to - seen / 2));
    return { x: within(x, span, doorpost, COLUMN.width * machines.length - doorpost), y: within(y, extent, 0, COLUMN.height) };
  },
  // Sideways it rests on the middle of a room. Up and down it names only the edge of the nearer
  // floor, which `hold` would bring half a view inwards.
  settles: ({ x, y }) => ({ x: (Math.floor(x / COLUMN.width) + 0.5) * COLUMN.width, y: y > COLUMN.height / 2 ? COLUMN.height : 0 }),
  travels: 800,
  ease: smooth,
  glideFades: 260,
  fastest: 3,
  changed: () => {},
});
const sounds = createSounds(
  () => active,
  (x) => {
    const { view } = camera;
    // 0 in the middle of the view and 1 or -1 at its edges. Sounds are at full volume up to 0.9,
    // fade beyond that, and are silent from 1.9 on, almost half a view outside.
    const aside = (x - view.x) / (view.span / 2);
    return { volume: clamp(1.9 - Math.abs(aside), 0, 1), pan: clamp(aside * 0.6, -0.7, 0.7) };
  },
);
const shared = createRooms({ works, sparks, sounds, calm });
const machines = furnish(shared.open);
const touch = createTouch({ tapSlides: 20, onCancel: camera.stop });
const hits = createHits(byId('workshop-hits'), { touch, camera, machines, act: shared.act });
answerHands(field, { touch, camera, machines, calm, begin: sounds.wake, act: shared.act });

const painting = createPainting(surface, { camera, machines, sparks });

function step(seconds: number) {
  camera.step(performance.now());
  owed = Math.min(owed + seconds, mostSteps * stepTime);
  // Rounds to the nearest step, so `owed` may drop a little below 0. At 120 frames a second each
  // frame brings exactly half a step: one frame steps, the next only paints.
  for (; owed >= stepTime / 2; owed -= stepTime) {
    works.step(stepTime);
    shared.update(stepTime);
    for (const room of machines) for (const machine of room) machine.update?.(stepTime);
    sparks.update(stepTime);
  }
  painting.draw();
  hits.follow();
  ways.follow();
  return true;
}

whenSized(document.documentElement, (width, height) => {
  // Pixels of the page to a unit of the workshop. The largest of the three wins, so the view is
  // never taller or wider than the workshop, nor its things too small to hit.
  const scale = Math.max(smallest, height / COLUMN.height, width / (COLUMN.width * machines.length));
  const sharpness = Math.min(sharpest, window.devicePixelRatio || 1);
  field.width = Math.round(width * sharpness);
  field.height = Math.round(height * sharpness);
  camera.resize(width, height, width / scale);
  // The walls are kept as pictures in canvas pixels, so they must be dropped for the new scale
  // before anything is painted.
  painting.sharpen(scale * sharpness);
  // A canvas that changed its size is empty.
  painting.draw();
});

const speaker = 'M4 9.5v5h3.5l4.5 4v-13l-4.5 4Z';
const icon = (lines: string) =>
  drawing(`<svg viewBox="0 0 24 24" fill="none" stroke="#573e2e" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path fill="#573e2e" d="${speaker}"/><path d="${lines}"/></svg>`);
const mute = byId('workshop-mute');
/** Of the other worlds' scene, only the silence is the workshop's, too. */
const storageKey = 'tembari-workshop';
const scene = readScene(storageKey);
const keep = createSceneWriter(storageKey);
/**
 * Brings sound, picture and label in line with `scene.muted`. It also runs once at the start, for
 * the choice that was kept.
 */
function applyMuted() {
  const { muted } = scene;
  sounds.setMuted(muted);
  mute.replaceChildren(icon(muted ? 'M16 9.5l5 5M21 9.5l-5 5' : 'M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11'));
  mute.setAttribute('aria-label', muted ? 'Turn sound on' : 'Turn sound off');
}
touch.answer(mute, {
  tap() {
    scene.muted = !scene.muted;
    applyMuted();
    sounds.wake();
    keep(scene);
  },
});
applyMuted();

/**
 * `step` calls this, so it has to exist before the frames start below.
 */
const ways = createWays({ touch, camera, columns: machines.length, went: sounds.wake });

window.playroomLifecycle = (next) => {
  // The sounds ask for this value each time through the function they were given. Frames go on
  // either way.
  active = next;
  if (!active) sounds.hush();
};
// The app has taken the page's fingers away, too.
window.addEventListener('blur', () => {
  touch.letGo();
  camera.stop();
});
// A long press would otherwise open the browser's menu while a finger holds something.
document.addEventListener('contextmenu', (event) => event.preventDefault());

frames(step).wake();

/** For trying things out. */
export { camera };
