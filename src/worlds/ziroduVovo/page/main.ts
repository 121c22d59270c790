/*
 * Builds the harbour page and runs it. The frame loop gathers time, then moves the camera and the
 * harbour and paints; hands and keys change the same harbour between those steps and ask for an
 * early picture. The parts refer to one another through closures, so several are named before they
 * are made and may be called only once the setup has passed them. When the host puts the page to
 * rest, the loop, the touches, the camera and the sound stop and the state is saved.
 */
import '../../../lib/page/page.css';
import './style.css';
import { clamp } from '../../../lib/clamp';
import { post } from '../../../lib/page/bridge';
import { createCamera } from '../../../lib/page/camera';
import { pageData } from '../../../lib/page/data';
import { frames } from '../../../lib/page/frames';
import { followHost, isInApp, tellHost } from '../../../lib/page/host';
import { createMapView } from '../../../lib/page/mapView';
import { reducedMotion } from '../../../lib/page/motion';
import { sharpenStamps } from '../../../lib/page/stamps';
import { createTouch } from '../../../lib/page/touch';
import { whenSized } from '../../../lib/page/whenSized';
import { prepareGround, sharpenGround } from '../drawings/ground';
import { paintScene } from '../drawings/scene';
import { HEIGHT, WIDTH } from '../land/lines';
import { block, createHarbor } from '../rules/harbor';
import { stepHarbor } from '../rules/stepHarbor';
import type { HarborBoot } from '../scene';
import { answerHands } from './hands';
import { createKeeping } from './keeping';
import { answerKeys } from './keys';
import { createSoundbox } from './soundbox';
import { prepareTools } from './tools';

/** Seconds: the harbour moves 34 times a second at most, and never further at once than the longest step. */
const shortest = 0.029;
const longest = 0.075;
const entry = { x: 151, y: 337 };

const boot = pageData<HarborBoot | null | undefined>() ?? null;
const field = document.querySelector<HTMLCanvasElement>('#harbor')!;
const surface = field.getContext('2d', { alpha: false })!;

/**
 * The clock is read at the time of a save, which lets keeping exist before the harbour that
 * reports its changes to it.
 */
const keeping = createKeeping(boot, () => harbor.clock);
const soundbox = createSoundbox(() => isActive() && !keeping.isMuted());
const harbor = createHarbor({ sound: soundbox.sound, tone: soundbox.tone, changed: keeping.change }, reducedMotion());

const camera = createCamera(entry, { hold: ({ x, y }) => ({ x, y }), travels: 650, glideFades: 1000 / 7, glideRests: 0.009, fastest: 1.35, changed() {} });
const view = createMapView(field, {
  camera,
  // An upright window of 390 by 844 wants 844 / 730 = 1.16, but its width allows 390 / 384 = 1.02
  // at most, so 1.02 it is.
  scaleOf: (width, height) => (width < height ? clamp(height / 730, width / 450, width / 384) : clamp(height / 440, 0.58, 1.65)),
  zooms: { start: 1, least: 0.68, most: 2.5 },
});

function districtsIn({ left, right, top, bottom }: ReturnType<typeof view.bounds>) {
  const found = [];
  // Rounding down also finds districts west and north of the origin: from -100 to 900 across, the
  // columns are -1, 0 and 1.
  for (let row = Math.floor(top / HEIGHT); row * HEIGHT < bottom; row++) {
    for (let column = Math.floor(left / WIDTH); column * WIDTH < right; column++) found.push(block(harbor, column, row));
  }
  return found;
}

function paint() {
  awaited = false;
  // The rules look for stalls, offices and ferries in near, so it has to follow the view at every
  // picture.
  harbor.near = districtsIn(view.bounds(80, 145));
  paintScene(surface, harbor, view, hands.fingers());
}

let passed = 0;
/** A finger or a key has moved something since the last picture. */
let awaited = false;
const loop = frames(
  (seconds) => {
    passed += seconds;
    // At 60 frames a second the first frame brings 0.017 and waits, the second brings 0.033 and
    // moves the harbour by both together.
    if (passed < shortest) {
      if (awaited) paint();
      return true;
    }
    camera.step(performance.now());
    hands.scrollAtEdge(passed);
    stepHarbor(harbor, passed);
    passed = 0;
    paint();
    // Land is painted before it comes into view, a layer at a time.
    prepareGround(districtsIn(view.bounds(240, 200)));
    if (keeping.isDue() && !hands.isHeld()) keeping.save();
    return true;
  },
  longest,
  0,
  250,
);

function changed() {
  keeping.saveSoon();
  // While active, several changes within a frame share one picture. At rest no frame would come,
  // so it is painted at once.
  if (isActive()) awaited = true;
  else paint();
}

function played() {
  if (harbor.played) return;
  harbor.played = true;
  post({ type: 'world-play' });
}

const touch = createTouch({ tapSlides: Infinity, onCancel: keeping.saveSoon });
const isActive = followHost((active) => {
  if (active) return loop.wake();
  loop.rest();
  // Time left over from before the rest must not count towards the first step after it.
  passed = 0;
  touch.letGo();
  camera.stop();
  keeping.save();
  soundbox.suspend();
});

function leave() {
  // Without a change, save returns early. Marked like this, an old record is rewritten on leaving
  // even if the sound was never switched.
  keeping.change();
  keeping.save();
  tellHost('exit');
  if (!isInApp() && history.length > 1) history.back();
}
window.TembariHostBack = leave;

prepareTools({
  touch,
  language: boot?.language ?? 'en',
  isMuted: keeping.isMuted,
  back: leave,
  center() {
    camera.stop();
    view.zoomTo(1);
    camera.lookAt(entry.x, entry.y);
    changed();
  },
  switchSound() {
    // Switched first, because the soundbox asks whether it is muted before the bell may be heard.
    keeping.switchSound();
    if (keeping.isMuted()) soundbox.suspend();
    else soundbox.sound('bell');
  },
});

const hands = answerHands(field, {
  touch,
  harbor,
  camera,
  view,
  mayPlay: isActive,
  unlock: soundbox.wake,
  played,
  changed,
  lifted() {
    if (isInApp() && !hands.isHeld()) keeping.save();
  },
});
answerKeys(field, { harbor, camera, played, changed });

// Comes after hands is made, since painting reads the fingers from it.
whenSized(field, (width, height) => {
  view.fitWindow(width, height);
  sharpenStamps(view.sharpness() * 1.5);
  sharpenGround(view.sharpness());
  paint();
});
tellHost('world-ready');
if (isActive()) loop.wake();
