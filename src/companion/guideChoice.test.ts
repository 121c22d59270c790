/*
 * Checks both results of guideChoice: who guides and who is available.
 */
import { expect, test } from 'vitest';
import { guideChoice } from './guideChoice';

/**
 * Each case overrides parts of this room. Its companion, rupo, is no guide, so without a choice
 * pelu wins as the first guide offered.
 */
const open = { switching: true, narrator: 'pelu', offered: ['rupo', 'pelu', 'tavro'], companion: 'rupo', chosen: undefined };

test.each([
  ['the narrator guides while nobody may switch', { switching: false, companion: 'tavro' }, 'pelu', ['pelu']],
  ['a companion who does not guide gives way to the first who does', {}, 'pelu', ['pelu', 'tavro']],
  ['a choice wins', { chosen: 'tavro' }, 'tavro', ['pelu', 'tavro']],
  ['without an account there is Tavro', { offered: undefined }, 'tavro', ['tavro']],
  ['an account that offers no guide gets Tavro', { offered: ['rupo', 'uvi'] }, 'tavro', []],
])('%s', (_, change, id, available) => expect(guideChoice({ ...open, ...change })).toEqual({ id, available }));
