/*
 * Runs sentences in English, Hindi and Hinglish through exploreIntent and compares the whole plan,
 * so an extra slot fails a case as much as a missing one. Each row gives the text, the intent, the
 * slots and, where needed, changes to a common context. A separate test covers text over the
 * length limit.
 */
import { expect, test } from 'vitest';
import { exploreIntent, type ExploreIntentContext } from './intents';

test.each<[string, string, object, Partial<ExploreIntentContext>?]>([
  ['two apples', 'choose', { object: 'apple', target: 2 }],
  ['Do seb', 'choose', { object: 'apple', target: 2 }],
  ['what do we do', 'clarify', {}],
  ['what do we do, दो', 'choose', { target: 2 }],
  ['bananas and apples', 'clarify', {}],
  ['garden', 'choose', { place: 'garden' }],
  ['garden gathering, a stone', 'choose', { scene: 'garden', object: 'stone' }],
  ['play corner with a ball', 'choose', { scene: 'play', object: 'ball' }],
  ['four', 'clarify', {}],
  ['zero', 'clarify', {}],
  ['10', 'clarify', {}],
  ['stop again', 'finish', {}],
  ['help', 'hint', {}],
  ['ho gaya', 'submit', {}],
  ['ho  gaya', 'clarify', {}],
  ['done two three', 'clarify', {}],
  ['put three', 'choose', { target: 3 }],
  ['put three', 'voice_set', { target: 3 }, { step: 'build' }],
  ['put zero', 'voice_set', { target: 0 }, { step: 'build' }],
  ['help me put two', 'voice_set', { target: 2 }, { step: 'build' }],
  ['put two three', 'clarify', {}, { step: 'build' }],
  ['rolling', 'choose', { place: 'roll' }, { scene: 'play' }],
  ['rabbit and apple', 'choose', { guest: 'rabbit' }, { scene: undefined }],
  ['एक चिड\u093cिया', 'choose', { guest: 'bird', target: 1 }],
])('“%s” is taken as %s %j', (text, intent, slots, change = {}) => {
  // The change is spread last, so { scene: undefined } really takes the picnic away, and “rabbit
  // and apple” yields a guest but no object.
  const plan = exploreIntent(text, { revision: 4, scene: 'picnic', step: 'object', maxTarget: 3, ...change });
  expect(plan).toEqual({ revision: 4, slots, intent, connector: intent === 'clarify' ? 'repair' : 'continue' });
});

test('a speech is no command', () => {
  // 601 letters are one more than allowed.
  expect(() => exploreIntent('x'.repeat(601), { revision: 1, maxTarget: 3 })).toThrow('Use one short command');
});
