/*
 * Connects the app's messages and the child's fingers to one performer and its drawing. A snapshot
 * for a new companion mounts it; later ones go to the same performer, so movement carries on.
 * Frames are drawn until the performer has settled, so whatever changes it has to wake the loop
 * again. Events go back to the app, beginning with "boot", and "ready" follows once a companion
 * has been drawn.
 */
import './style.css';
import { post } from '../../lib/page/bridge';
import { frames } from '../../lib/page/frames';
import { COMPANION_CHANNEL, playCommand, type CompanionSnapshot, type StagePoint } from '../channel';
import type { Rig } from '../rigs/rig';
import type { CompanionEvent } from '../stageEvents';
import { mountFigure } from './figure';
import { createPerformer, type Performer } from './performer';
import { readTouch, type Touch } from './touch';
import { viewOf } from './view';

declare global {
  interface Window {
    TembariCompanion?: { receive(message: string): void };
  }
}

type Message = CompanionSnapshot | ReturnType<typeof playCommand>;
type Cast = Partial<Record<CompanionSnapshot['buddyId'], Rig>>;

const hoverPause = 12_000;

const tell = (event: CompanionEvent) => post({ channel: COMPANION_CHANNEL, ...event });

/** Runs the stage for the companions that this page carries. */
export function startStage(cast: Cast) {
  const svg = document.querySelector('svg')!;
  // Nobody until the first snapshot arrives; plays and touches before that have no effect.
  let onStage: { id: string; performer: Performer; draw: ReturnType<typeof mountFigure> } | undefined;

  const { wake } = frames((seconds) => {
    if (!onStage) return false;
    const { pose, mark, settled } = onStage.performer.step(seconds);
    onStage.draw(pose, mark);
    return !settled;
  });

  function enter(snapshot: CompanionSnapshot) {
    const rig = cast[snapshot.buddyId];
    // Thrown before anything is replaced, so whoever was on stage stays; the caller reports it as
    // an error event.
    if (!rig) throw new Error('This companion has no place on this stage.');
    const performer = createPerformer(rig, snapshot, () => performance.now());
    const draw = mountFigure(svg, rig);
    // A step of no length gives the opening pose, so the figure is drawn before "ready" is told in
    // the next frame.
    const { pose, mark } = performer.step(0);
    draw(pose, mark);
    onStage = { id: snapshot.buddyId, performer, draw };
    requestAnimationFrame(() => tell({ type: 'ready' }));
  }

  function receive(text: string) {
    try {
      const message = JSON.parse(text) as Message;
      if (message.channel !== COMPANION_CHANNEL) return;
      if (message.type === 'play') onStage?.performer.play(message.action);
      else if (onStage?.id === message.buddyId) onStage.performer.receive(message);
      else enter(message);
      // The loop may have stopped at rest, and a message alone draws nothing.
      wake();
    } catch (error) {
      tell({ type: 'error', message: error instanceof Error ? error.message : String(error) });
    }
  }

  // A page may begin without a size, and its first size does not always count as a `resize`.
  new ResizeObserver(() => svg.setAttribute('viewBox', viewOf(window.innerWidth, window.innerHeight))).observe(svg);
  listenToFingers(
    (point) => {
      onStage?.performer.touch(point);
      wake();
    },
    (track) => {
      const meant = readTouch(track);
      if (meant === 'press') return tell({ type: 'press' });
      // The lifted finger is passed on right after this, and that wakes the loop for the play.
      onStage?.performer.play(meant);
      tell({ type: 'play', action: meant, source: 'tap' });
    },
  );

  // Lets the first hover count even just after loading: at 500 ms, 500 + 12000 is past the pause.
  let greeted = -hoverPause;
  document.documentElement.addEventListener('pointerenter', ({ pointerType, timeStamp }) => {
    if (pointerType !== 'mouse' || timeStamp - greeted < hoverPause || !onStage) return;
    greeted = timeStamp;
    onStage.performer.play('wave');
    wake();
    tell({ type: 'play', action: 'wave', source: 'hover' });
  });

  window.addEventListener('error', ({ message }) => tell({ type: 'error', message }));
  // Set before "boot" is told, because the answer to it may come at once.
  window.TembariCompanion = { receive };
  tell({ type: 'boot' });
}

/**
 * Follows the primary pointer from press to release; an empty track means that no finger is down.
 */
function listenToFingers(follow: (point: StagePoint | undefined) => void, done: (track: readonly Touch[]) => void) {
  let track: Touch[] = [];
  const note = (event: PointerEvent) => {
    const point = { x: event.clientX / window.innerWidth, y: event.clientY / window.innerHeight, time: event.timeStamp };
    track.push(point);
    // A finger can slide off the page, so the performer gets a point within 0 and 1 while the
    // track keeps the true one.
    follow({ x: Math.min(1, Math.max(0, point.x)), y: Math.min(1, Math.max(0, point.y)) });
  };
  document.addEventListener('pointerdown', (event) => {
    if (!event.isPrimary) return;
    track = [];
    note(event);
  });
  document.addEventListener('pointermove', (event) => {
    if (track.length > 0 && event.isPrimary) note(event);
  });
  // A finished track gets its last point before it is read; a cancelled one is dropped unread.
  // Either way the companion is told that the finger is gone.
  const leave = (event: PointerEvent, finished: boolean) => {
    if (track.length === 0 || !event.isPrimary) return;
    if (finished) {
      note(event);
      done(track);
    }
    track = [];
    follow(undefined);
  };
  document.addEventListener('pointerup', (event) => leave(event, true));
  document.addEventListener('pointercancel', (event) => leave(event, false));
}
