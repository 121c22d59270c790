/*
 * Checks how running help takes over a companion's stage: what it shows while the child is
 * thinking, listening or being answered, that inactive help changes nothing, and that touches go
 * to the help.
 */
import { expect, test, vi } from 'vitest';
import { withActivityHelp, type ActivityHelpPresentation } from './activityHelp';
import type { CompanionPresentation } from './channel';

const stage = { buddyId: 'pelu', state: 'happy', text: 'Find the sun.', playing: true, teacherMode: true, onPress: vi.fn(), onPlay: vi.fn() };
/**
 * The table below never calls this action, which is why the last test can count exactly two calls
 * on the shared mock.
 */
const help: ActivityHelpPresentation = { key: 'step', buddy: 'pelu', active: true, phase: 'thinking', message: '', volume: null, reply: '', action: vi.fn() };
const speech = { text: 'Look up!', position: 1, duration: 2, words: [], playing: true };

// The first case expects playing to be undefined although the stage is playing: help without
// speech must also silence the stage's own line.
test.each<[Partial<ActivityHelpPresentation>, Partial<CompanionPresentation>]>([
  [{}, { state: 'reaction-think', text: '', playing: undefined, utteranceId: 'help/step/' }],
  [{ phase: 'listening', volume: 0.4 }, { state: 'reaction-listen', text: '', speechEnergy: 0.4 }],
  [{ speech }, { state: 'speaking', text: 'Look up!', position: 1, playing: true, utteranceId: 'help/step/Look up!' }],
  [{ active: false }, { state: 'happy', text: 'Find the sun.' }],
])('help that is %j shows on the stage as %j', (change, shown) => {
  // teacherMode comes from the stage and has to survive in each case.
  expect(withActivityHelp(stage, { ...help, ...change })).toMatchObject({ ...shown, teacherMode: true });
});

test('while help runs, every touch belongs to it', () => {
  const taken = withActivityHelp(stage, help);
  taken.onPress();
  taken.onPlay();
  expect(help.action).toHaveBeenCalledTimes(2);
  expect(stage.onPress).not.toHaveBeenCalled();
});
