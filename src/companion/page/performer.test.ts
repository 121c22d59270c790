/*
 * Runs the performer without a page: a made-up clock moves one sixtieth of a second per frame, and
 * the poses that come back are searched for their extremes. Chance is fixed at 0.3, so blinks and
 * glances come at the same moments in each run. The checks give ranges rather than exact curves,
 * except where reduced motion demands one unchanging pose.
 */
import { describe, expect, it } from 'vitest';
import { companionStates, createCompanionSnapshot, PLAY_ACTIONS, type CompanionPresentation } from '../channel';
import { pelu } from '../rigs/pelu';
import type { Pose } from '../rigs/pose';
import { createPerformer } from './performer';

/** Plays for some seconds at sixty frames each and gives every pose. */
function stage(first: Partial<CompanionPresentation>) {
  let time = 0;
  // Each message is built from the first props plus its own; what an earlier message changed is
  // not carried over.
  const snapshot = (props: Partial<CompanionPresentation>) => createCompanionSnapshot({ buddyId: 'pelu', ...first, ...props });
  const performer = createPerformer(pelu, snapshot({}), () => time, () => 0.3);
  const run = (seconds: number) =>
    Array.from({ length: Math.round(seconds * 60) }, () => {
      // The clock must move before the step, because the performer reads the time itself and takes
      // the seconds only for its springs.
      time += 1000 / 60;
      return performer.step(1 / 60);
    });
  return { performer, run, tell: (props: Partial<CompanionPresentation>) => performer.receive(snapshot(props)) };
}

const most = (poses: { pose: Pose }[], part: keyof Pose) => Math.max(...poses.map(({ pose }) => pose[part]));

describe('a companion on its stage', () => {
  it('stands really still when motion is reduced, in every state and after every play', () => {
    const { performer, run, tell } = stage({ reducedMotion: true });
    for (const state of companionStates) {
      tell({ state });
      // Two seconds let the springs come to rest and cover the 300 ms by which a thinking state is
      // put off.
      run(2);
      const moments = run(1);
      expect(moments.every(({ settled }) => settled), state).toBe(true);
      expect(new Set(moments.map(({ pose }) => JSON.stringify(pose))).size, state).toBe(1);
      expect(moments[0]!.pose, state).toMatchObject({ lift: 0, aside: 0, lean: 0 });
    }
    for (const action of PLAY_ACTIONS) {
      performer.play(action);
      // Nothing is settled while a play lasts, so these seven seconds have to outlast the longest
      // one.
      expect(most(run(7), 'lift'), action).toBe(0);
      expect(run(1).every(({ settled }) => settled), action).toBe(true);
    }
  });

  it('lives otherwise: it blinks, looks about and breathes', () => {
    // The first blink is due after 1800 ms, and with 0.3 as chance the next follow about 3.2
    // seconds apart, so ten seconds hold several.
    const moments = stage({}).run(10);
    expect(most(moments, 'blink')).toBeGreaterThan(0.8);
    expect(new Set(moments.map(({ pose }) => pose.lookX.toFixed(1))).size).toBeGreaterThan(2);
    expect(moments.some(({ settled }) => settled)).toBe(false);
  });

  it('watches what the child does, and looks up at the child in between', () => {
    // The target gives lookX (0.9 - 0.5) * 2 = 0.8 and lookY (1 - 0.4) * 2 = 1.2. With 0.3 as
    // chance, a look up lasts 850 ms and a look at the work 1680 ms.
    const moments = stage({ state: 'reaction-listen', gazeTarget: { x: 0.9, y: 1 } }).run(20);
    const share = (seen: (pose: Pose) => boolean) => moments.filter(({ pose }) => seen(pose)).length / moments.length;
    expect(share(({ lookX, lookY }) => lookX > 0.6 && lookY > 0.9)).toBeGreaterThan(0.5);
    expect(share(({ lookX, lookY }) => Math.abs(lookX) < 0.1 && Math.abs(lookY) < 0.1)).toBeGreaterThan(0.1);
  });

  it('listens to a child with its whole body, and the more the louder the child is', () => {
    // Without a speechEnergy the plain state is played; with one, hearing takes over and the gaze
    // target is left aside.
    const listening = (speechEnergy?: number) => stage({ state: 'reaction-listen', gazeTarget: { x: 0.9, y: 1 }, speechEnergy }).run(6).at(-1)!.pose;
    const [waiting, whisper, shout] = [listening(), listening(0.1), listening(0.9)];
    expect(whisper.mark).toBeGreaterThan(waiting.mark + 0.3);
    for (const part of ['ears', 'lean', 'wide', 'mark'] as const) expect(shout[part], part).toBeGreaterThan(whisper[part]);
    expect(Math.abs(shout.lookX)).toBeLessThan(0.1);
  });

  it('jumps for a right answer, and then stands', () => {
    const { run, tell } = stage({ state: 'reaction-listen' });
    run(1);
    tell({ state: 'reaction-approve' });
    expect(most(run(1), 'lift')).toBeGreaterThan(30);
    run(1);
    expect(most(run(3), 'lift')).toBeLessThan(1);
  });

  it('speaks with the voice and falls silent with it', () => {
    // The only word ends at 0.4 of 2 seconds, so the mouth has to close while the snapshot still
    // says that the voice plays.
    const line = { state: 'speaking', text: 'Papa', timing: [{ at: 0, endAt: 4, start: 0, end: 0.4 }], duration: 2 };
    const { run, tell } = stage(line);
    tell({ playing: true, position: 0.01 });
    expect(most(run(0.4), 'mouthOpen')).toBeGreaterThan(0.6);
    run(1);
    expect(most(run(1), 'mouthOpen')).toBeLessThan(0.05);
  });

  it('talks on from one sentence to the next, and ponders only when the voice is long in coming', () => {
    const { run, tell } = stage({ state: 'speaking', playing: true, position: 0.1, duration: 2 });
    const thoughts = (seconds: number) => most(run(seconds), 'mark');
    run(1);
    tell({ state: 'reaction-think', playing: false });
    // 0.28 seconds are 17 frames, about 283 ms, and so just under the 300 ms after which pondering
    // begins.
    expect(thoughts(0.28)).toBe(0);
    tell({ state: 'speaking', playing: true, position: 0 });
    expect(thoughts(1)).toBe(0);
    tell({ state: 'reaction-think', playing: false });
    expect(thoughts(1)).toBeGreaterThan(0.5);
  });

  it('shows where to look while teaching, never while the child answers', () => {
    // The cue's range is in letters of the text, not in seconds: 0 to 5 spans the whole of
    // "Three".
    const cue = { kind: 'count', at: 0, endAt: 5, hand: 'right' as const, targetPoint: { x: 0.95, y: 0.3 } };
    const line = { state: 'speaking', text: 'Three', duration: 2, playing: true, position: 0.1, teachingCues: [cue] };
    const pointing = (props: Partial<CompanionPresentation>) => most(stage({ ...line, ...props }).run(0.4), 'rightPoint');
    expect(pointing({})).toBeGreaterThan(0.6);
    expect(pointing({ assessment: true })).toBe(0);
    expect(pointing({ helpLevel: 'independent' })).toBe(0);
  });
});
