/*
 * Checks the scripts sent to a page mostly by running them and looking at which functions they
 * call with which values. `heard` builds a page that has just the named functions and returns the
 * calls in order.
 */
import { expect, test } from 'vitest';
import { tellActive, tellChunk, tellInsets } from './pageCalls';

/** Runs a call as the page would, with what the page has defined. */
function heard(script: string, names: readonly string[]) {
  const calls: unknown[][] = [];
  const page = Object.fromEntries(names.map((name) => [name, (...values: unknown[]) => calls.push([name, ...values])]));
  // The parameter takes the name `window`, so the script reaches this page and needs no browser.
  new Function('window', script)(page);
  return calls;
}

test('a page hears each call once, by the name that it knows', () => {
  expect(heard(tellActive(false), ['playroomLifecycle', 'TembariHostLifecycle'])).toEqual([['TembariHostLifecycle', false]]);
  expect(heard(tellActive(true), ['playroomLifecycle'])).toEqual([['playroomLifecycle', true]]);
  expect(heard(tellActive(true), [])).toEqual([]);
});

test('what a page kept comes back as it was, and never ends the script around it', () => {
  // A closing tag inside an inline script would end it early, hence the check for `<`.
  const value = { html: '</script><script>', line: 'a\u2028b' };
  expect(tellChunk('"1"', value)).not.toContain('<');
  expect(heard(tellChunk('"1"', value), ['playroomChunkReceived'])).toEqual([['playroomChunkReceived', '"1"', value]]);
  expect(heard(tellChunk('k', undefined), ['playroomChunkReceived'])).toEqual([['playroomChunkReceived', 'k', null]]);
});

test('insets are whole pixels', () => {
  // 23.6 rounds up, 0.4 down, and -2 is held at 0.
  expect(tellInsets({ top: 23.6, right: 0, bottom: 0.4, left: -2 }).match(/-?\d+px/g)).toEqual(['24px', '0px', '0px', '0px']);
});
