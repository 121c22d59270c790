/*
 * Checks which layout choiceLayout picks for a set of answers and a font scale. The rows lie
 * around its limits: the number of answers, the length and signs of a label, the scale, and a mix
 * of pictured and plain answers.
 */
import { expect, test } from 'vitest';
import { choiceLayout } from './choiceLayout';

/**
 * An empty visual counts as no picture, so the label alone decides.
 */
const texts = (...labels: string[]) => labels.map((label) => ({ label, visual: [] }));
const pictured = (label: string) => ({ label, visual: [{ type: 'text' as const, text: label }] });

test.each([
  ['numbers', texts('12', '७', '6 each', '4 हर एक'), 1.3],
  ['column', texts('12', '7', '6', '4', '5'), 1],
  ['words', texts('cat', 'कुत्ता', 'hippopotam'), 1.3],
  ['column', texts('cat', 'dog', 'cow'), 1.4],
  ['column', texts('a cat', 'dog'), 1],
  ['column', texts('3/4', '1/2'), 1],
  ['pictures', [pictured('cat'), pictured('12')], 1.2],
  ['column', [pictured('cat'), pictured('dog')], 1.3],
  ['column', [pictured('12'), ...texts('7')], 1],
])('%s: %j at %d', (layout, choices, scale) => expect(choiceLayout(choices, scale)).toBe(layout));
