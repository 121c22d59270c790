/*
 * Turns the app's snapshots, plays and touches into a pose for each frame. A message changes only
 * what is remembered: the snapshot, the state being acted and when it began, and the speech clock.
 * Each step then chooses one act, builds an aim from the resting pose, the act, mouth and gaze,
 * and lets springs carry the current values towards it. Waves are added on top of a copy, so the
 * springs never chase them. The step also says whether the picture has come to rest, which lets
 * the caller stop asking for frames.
 */
import type { Act } from '../acting/act';
import { waveAt } from '../acting/act';
import { storyAct, teachingAct } from '../acting/cues';
import { hearing } from '../acting/hearing';
import { plays } from '../acting/plays';
import { mouthAt, offsetAt } from '../acting/speech';
import { states } from '../acting/states';
import type { CompanionSnapshot, CompanionState, PlayAction, StagePoint } from '../channel';
import type { Mark } from '../rigs/marks';
import { restPose, type Pose } from '../rigs/pose';
import type { Rig } from '../rigs/rig';
import { NativeSpeechClock } from '../speechClock';

type Part = keyof Pose;
const parts = Object.keys(restPose) as Part[];

/** How briskly a part follows, and how much it swings past its aim. */
const springs: readonly (readonly [RegExp, stiffness: number, damping: number])[] = [
  [/^mouth/, 900, 1],
  [/^(look|blink|wink|joy|droop)/, 620, 1],
  [/^(tail|ears|mark)$/, 90, 0.5],
  [/(Out|High)$/, 120, 0.62],
  [/./, 110, 0.72],
];
/**
 * The first pattern that matches wins, so the order of the list matters; the last one matches any
 * name, which is why a spring is always found.
 */
const springOf = Object.fromEntries(
  parts.map((part) => [part, springs.find(([pattern]) => pattern.test(part))!]),
) as unknown as Record<Part, (typeof springs)[number]>;

const allAtZero = () => Object.fromEntries(parts.map((part) => [part, 0])) as unknown as Record<Part, number>;

/**
 * Parts that are held at 0 when there is to be no motion.
 */
const travelling: readonly Part[] = ['lift', 'aside', 'lean'];
const cueSeconds = 2.4;
/** Between two sentences a voice is on its way for a moment only: nobody starts to ponder over that. */
const thinksAfterMs = 300;
const thoughts: readonly CompanionState[] = ['thinking', 'reaction-think'];
/** A reaction is lively at first and then settles. */
const freshSeconds = 3.6;
/** Signs that stay as long as what they stand for. */
const lastingMarks: readonly (Mark | undefined)[] = ['thought', 'sound'];

interface Moment {
  pose: Pose;
  mark?: Mark;
  /** Nothing will change until the next message or touch. */
  settled: boolean;
}

/** Plays one companion: takes what the app says and gives the pose of every frame. */
export function createPerformer(rig: Rig, first: CompanionSnapshot, now: () => number, random: () => number = Math.random) {
  const clock = new NativeSpeechClock(now);
  const home: Pose = { ...restPose, ...rig.habit };
  // Starts in the first state's pose, so that a companion doesn't spring into place when it
  // appears.
  const value = { ...home, ...states[first.state].pose };
  const speed = allAtZero();
  const swing = allAtZero();
  let snapshot = first;
  // The state being played. It lags behind the snapshot's while a thinking state is put off.
  let acted = { state: first.state, since: now() };
  let thinksAt = Infinity;
  let play: { action: PlayAction; since: number } | undefined;
  let finger: StagePoint | undefined;
  // Remembers when a cue was first reached, so that it plays once and not again after its time is
  // up.
  let storyCue: { at: number; since: number } | undefined;
  let blinkAt = now() + 1800;
  let glance = { away: false, x: 0, y: 0, until: 0 };
  let mark: Mark | undefined = states[first.state].mark;

  // Reduced motion and the still style win over the rest, and calm wins over the teacher's 0.8.
  const liveliness = () =>
    snapshot.reducedMotion || snapshot.motionStyle === 'still' ? 0 : snapshot.motionStyle === 'calm' ? 0.35 : snapshot.teacherMode ? 0.8 : 1;

  function begin(state: CompanionState) {
    acted = { state, since: now() };
    thinksAt = Infinity;
    // The new sign grows from nothing instead of taking over the size of the old one.
    value.mark = 0;
    if (liveliness() > 0) speed.squash -= 3.5;
  }

  /** With a child's voice in her ear, nothing else counts. */
  const hears = () => snapshot.state === 'reaction-listen' && !snapshot.playing && snapshot.speechEnergy !== undefined;

  /** What is played now, and since when. */
  function currentAct(time: number, said: number): { act: Act; since: number } {
    // A play goes before all else, even a voice. Once its seconds are up it is cleared, since a
    // step can't be settled while one is set.
    if (play && time - play.since < plays[play.action].seconds * 1000) return { act: plays[play.action], since: play.since };
    play = undefined;
    if (snapshot.playing) {
      // While the child answers alone, nobody points at the answer.
      const teaching = snapshot.helpLevel === 'independent' || snapshot.assessment ? undefined : snapshot.teachingCues.find(({ at, endAt }) => said >= at && said < endAt);
      if (teaching) {
        const { pose, ...rest } = teachingAct(teaching);
        const { lookX, lookY, turn } = pose;
        // At help level "cue" the companion only looks and turns towards the target; the pointing
        // and the sign of the full act are left out.
        return { act: snapshot.helpLevel === 'cue' ? { pose: { ...states.speaking.pose, lookX, lookY, turn } } : { pose, ...rest }, since: acted.since };
      }
      // The last cue in the list that the voice has reached. After its 2.4 seconds the state's own
      // act returns, until a cue with another position is reached.
      const cue = snapshot.storyCues.filter(({ at }) => said >= at).pop();
      if (cue && storyCue?.at !== cue.at) storyCue = { at: cue.at, since: time };
      if (cue && storyCue && time - storyCue.since < cueSeconds * 1000) return { act: storyAct(cue), since: storyCue.since };
    }
    // Without liveliness the energy is taken as 0, so that a changing voice level doesn't move the
    // body.
    if (hears()) return { act: hearing(liveliness() > 0 ? snapshot.speechEnergy! : 0), since: acted.since };
    return { act: states[acted.state], since: acted.since };
  }

  function lookAround(aim: Pose, time: number) {
    if (hears() && !finger) return;
    const watched = finger ?? snapshot.gazeTarget;
    if (time > glance.until) {
      // Whoever watches a child at work looks up at the child in between.
      const away = watched ? !glance.away : random() < 0.4;
      // A look up from the work lasts 700 to 1200 ms, any other look 900 to 3500 ms.
      const rests = watched && away ? 700 + random() * 500 : 900 + random() * 2600;
      glance = { away, x: away ? random() * 1.2 - 0.6 : 0, y: away ? random() * 0.7 - 0.4 : 0, until: time + rests };
    }
    if (watched) {
      const up = glance.away && !finger;
      // The middle of the stage's width and 0.4 of its height mean straight ahead: a point at x
      // 0.75, y 0.9 gives lookX 0.5 and lookY 1.
      aim.lookX = up ? 0 : (watched.x - 0.5) * 2;
      aim.lookY = up ? 0 : (watched.y - 0.4) * 2;
      aim.turn = aim.lookX * 0.5;
      aim.nod += aim.lookY * 0.4;
      return;
    }
    aim.lookX += glance.x;
    aim.lookY += glance.y;
    aim.turn += glance.x * 0.35;
  }

  function aimAt(time: number): { aim: Pose; act: Act; since: number } {
    const lively = liveliness();
    const seconds = clock.heardTime;
    const { act, since } = currentAct(time, offsetAt(snapshot.text, snapshot.timing, seconds, snapshot.duration));
    const aim: Pose = { ...home, ...act.pose };
    if (snapshot.playing && !clock.paused) {
      const [open, wide] = mouthAt(snapshot.text, snapshot.timing, seconds);
      // An energy of 0.5 opens the mouth to 0.7 of its shape; without motion that is cut by a
      // further 0.6.
      aim.mouthOpen = open * (snapshot.speechEnergy === undefined ? 1 : 0.4 + snapshot.speechEnergy * 0.6) * (lively === 0 ? 0.6 : 1);
      aim.mouthWide = wide;
      aim.smile = Math.max(0.35, aim.smile * 0.8);
    } else if (snapshot.text !== '' && /^(speaking|storytelling)$/.test(snapshot.state)) {
      aim.mouthOpen = 0;
    }
    if (finger) aim.joy = Math.max(aim.joy, 0.42);
    if (lively === 0) {
      // Leaving here skips gaze, blinking and breathing, while the mouth and the joy at a finger
      // set above still count.
      for (const part of travelling) aim[part] = 0;
      return { aim, act, since };
    }
    lookAround(aim, time);
    if (time > blinkAt) {
      // The lids are aimed shut for some 120 ms; the next blink is due 2.2 to 5.6 seconds later.
      aim.blink = 1;
      if (time > blinkAt + 120) blinkAt = time + 2200 + random() * 3400;
    }
    const fresh = (time - since) / 1000 < freshSeconds;
    // The sign is still the previous frame's here, since a step sets it after aiming.
    if (!fresh && !lastingMarks.includes(mark)) aim.mark = 0;
    aim.squash += Math.sin(time / 620) * 0.07 * lively;
    return { aim, act, since };
  }

  function follow(aim: Pose, seconds: number, calm: boolean): boolean {
    let moving = false;
    for (const part of parts) {
      const [, stiffness, damping] = springOf[part];
      // Calm movement gets softer springs and full damping, so that no part swings past its aim.
      const pull = calm ? Math.min(stiffness, 200) : stiffness;
      const drag = 2 * Math.sqrt(pull) * (calm ? 1 : damping);
      // Four small steps per frame keep the stiff springs steady; speed comes first, and the value
      // moves with the new speed.
      for (let step = 0; step < 4; step++) {
        speed[part] += (pull * (aim[part] - value[part]) - drag * speed[part]) * (seconds / 4);
        value[part] += speed[part] * (seconds / 4);
      }
      // These parts move in larger units: lift snaps to its aim within 0.24, a blink within 0.004.
      // Without the snap, rest would be approached but not reached exactly.
      const size = /(Out|High|lift|aside)$/.test(part) ? 60 : 1;
      if (Math.abs(aim[part] - value[part]) < size * 0.004 && Math.abs(speed[part]) < size * 0.02) {
        value[part] = aim[part];
        speed[part] = 0;
      } else moving = true;
    }
    return moving;
  }

  return {
    receive(next: CompanionSnapshot) {
      // A new key replays a reaction even if the state is the same. This and the comparisons below
      // need the old snapshot, so it is replaced after them.
      const again = next.reactionKey !== snapshot.reactionKey;
      if (next.state === acted.state && !again) thinksAt = Infinity;
      else if (!thoughts.includes(next.state)) begin(next.state);
      else if (next.state !== snapshot.state || again) thinksAt = now() + thinksAfterMs;
      if (next.utteranceId !== snapshot.utteranceId || next.text !== snapshot.text) storyCue = undefined;
      snapshot = next;
      clock.update(next.position, next.duration, next.playing);
    },
    play(action: PlayAction) {
      play = { action, since: now() };
      value.mark = 0;
    },
    /** A finger on the stage: the companion notices at once. */
    touch(point: StagePoint | undefined) {
      if (point && !finger && liveliness() > 0) speed.squash += 6;
      finger = point;
    },
    step(seconds: number): Moment {
      const time = now();
      // A pending start is dropped by any message for another kind of state, so the snapshot's
      // state is a thinking one here.
      if (time >= thinksAt) begin(snapshot.state);
      const lively = liveliness();
      const { aim, act, since } = aimAt(time);
      const moving = follow(aim, seconds, lively === 0);
      const elapsed = (time - since) / 1000;
      // After 3.6 seconds an act with a sign swings at a quarter of its strength, unless it is a
      // play.
      const energy = lively * (act.mark && elapsed > freshSeconds && !play ? 0.25 : 1);
      const wanted = allAtZero();
      if (energy > 0) for (const wave of act.waves ?? []) wanted[wave.part] += waveAt(wave, elapsed) * energy;
      const pose = { ...value };
      for (const part of parts) {
        // At sixty frames a second a third of the gap closes per frame; the limit of 1 keeps a
        // frame longer than 50 ms from overshooting.
        swing[part] = lively === 0 ? 0 : swing[part] + (wanted[part] - swing[part]) * Math.min(1, seconds * 20);
        pose[part] += swing[part];
      }
      // An act without a sign leaves the old one set, so that it can shrink with its picture
      // intact.
      if (act.mark) mark = act.mark;
      return { pose, mark, settled: lively === 0 && !moving && !snapshot.playing && !play && thinksAt === Infinity };
    },
  };
}

export type Performer = ReturnType<typeof createPerformer>;
