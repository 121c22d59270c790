/*
 * Checks what createCompanionSnapshot lets through and when validateCompanionTiming keeps a list
 * of word timings. Most snapshot cases are compared with the snapshot of a bare companion plus the
 * expected change, so each of them also shows that no other field moved. The timing cases only
 * count the surviving words, because a list is kept whole or emptied.
 */
import { describe, expect, it } from 'vitest';
import { createCompanionSnapshot, validateCompanionTiming, type TeachingCue } from './channel';

/**
 * Takes a plain object so that a case can hold values which CompanionPresentation forbids, such as
 * an unknown state.
 */
const snapshot = (props: object, active?: boolean) => createCompanionSnapshot({ buddyId: 'pelu', ...props }, active);

describe('createCompanionSnapshot', () => {
  it('has a fallback for everything', () => {
    expect(createCompanionSnapshot({ buddyId: 'fox' })).toEqual({
      channel: 'tembari-companion-v1', type: 'update', active: true, buddyId: 'tavro', state: 'idle', text: '',
      position: 0, duration: 0, playing: false, utteranceId: '', reactionKey: '', timing: [], teachingCues: [], storyCues: [],
      storyMode: false, teacherMode: false, assessment: false, helpLevel: 'full', reducedMotion: false, motionStyle: 'expressive',
    });
  });

  // toEqual treats an undefined property like a missing one, so speechEnergy: undefined here means
  // that the field was left out.
  it.each([
    ['a silent line', { playing: true, text: '' }, { playing: false }],
    ['a known reaction', { state: 'reaction-think' }, { state: 'reaction-think' }],
    ['an unknown reaction', { state: 'reaction-yawn' }, { state: 'idle' }],
    ['another case', { state: 'Speaking' }, { state: 'idle' }],
    ['the longest position', { position: 36_000 }, { position: 36_000 }],
    ['a position beyond it', { position: 36_000.5, duration: -1 }, { position: 0, duration: 0 }],
    ['no number', { position: NaN, duration: Infinity }, { position: 0, duration: 0 }],
    ['too much energy', { speechEnergy: 1.5 }, { speechEnergy: undefined }],
    ['a gaze off the stage', { gazeTarget: { x: 0.5, y: 1.2 } }, { gazeTarget: undefined }],
    ['a numeric key', { reactionKey: 7 }, { reactionKey: 7 }],
    ['a long key', { utteranceId: 'a'.repeat(300) }, { utteranceId: 'a'.repeat(120) }],
  ])('bounds %s', (_, props, expected) => expect(snapshot(props)).toEqual({ ...snapshot({}), ...expected }));

  it('is never playing while the stage is away', () => {
    expect(snapshot({ playing: true, text: 'Hi' }, true).playing).toBe(true);
    expect(snapshot({ playing: true, text: 'Hi' }, false).playing).toBe(false);
  });

  it('takes the first hundred cues, then drops the bad ones and the bad fields', () => {
    // The cast admits 'foot', which is not one of the allowed hands: the cue must survive without
    // that field.
    const good = { kind: 'count', at: 0, endAt: 2, hand: 'foot', value: 3 } as unknown as TeachingCue;
    // One bad cue and 119 good ones make 120. The cut to 100 comes first and includes the bad one,
    // which leaves 99; filtering before the cut would leave 100.
    const cues = [{ ...good, endAt: 0 }, ...Array.from({ length: 119 }, () => good)];
    const { teachingCues } = snapshot({ text: 'Hi', teachingCues: cues });
    expect(teachingCues).toHaveLength(99);
    expect(teachingCues[0]).toEqual({ kind: 'count', at: 0, endAt: 2, value: 3 });
  });
});

describe('validateCompanionTiming', () => {
  const word = (at: number, endAt: number, start: number, end: number) => ({ at, endAt, start, end });
  // These offsets count both spaces of 'My  house', so the second word covers 4 to 9. With a
  // single space it would cover 3 to 8, and the same list is refused.
  const two = [word(0, 2, 0, 0.4), word(4, 9, 0.4, 1)];
  it.each([
    ['words that fit', 'My  house', two, 2],
    ['words elsewhere in the text', 'My house', two, 0],
    ['one word too few', 'My  house', two.slice(1), 0],
    ['overlapping words', 'My  house', [word(0, 2, 0, 0.5), word(4, 9, 0.4, 1)], 0],
    ['a word without length', 'My  house', [word(0, 2, 0, 0), word(4, 9, 0.4, 1)], 0],
    ['nothing', 'My  house', undefined, 0],
  ])('%s', (_, text, timing, count) => expect(validateCompanionTiming(text, timing)).toHaveLength(count));
});
