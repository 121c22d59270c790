/*
 * Checks which messages from the companion's page are accepted and what is left of them
 * afterwards.
 */
import { expect, test } from 'vitest';
import { parseCompanionEvent } from './stageEvents';

const event = (fields: object) => JSON.stringify({ channel: 'tembari-companion-v1', ...fields });

// Unknown keys are dropped and long error texts cut to 240 characters. Everything else is refused
// with undefined, never an exception: broken JSON, another channel, or data that is no string.
test.each([
  [event({ type: 'ready', extra: 1 }), { type: 'ready' }],
  [event({ type: 'play', action: 'pat', source: 'tap' }), { type: 'play', action: 'pat', source: 'tap' }],
  [event({ type: 'play', action: 'bite', source: 'tap' }), undefined],
  [event({ type: 'play', action: 'pat', source: 'script' }), undefined],
  [event({ type: 'error', message: 'x'.repeat(500) }), { type: 'error', message: 'x'.repeat(240) }],
  [event({ type: 'error' }), undefined],
  [event({ type: 'ready', extra: 'x'.repeat(2048) }), undefined],
  [JSON.stringify({ channel: 'another', type: 'ready' }), undefined],
  ['[]', undefined],
  ['{', undefined],
  [{ type: 'ready' }, undefined],
])('%.60s', (data, expected) => expect(parseCompanionEvent(data)).toEqual(expected));
