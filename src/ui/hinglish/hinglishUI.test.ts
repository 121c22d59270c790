/*
 * Runs hinglishUI over pairs of input and expected text: fixed rows, sentences with a name or
 * number in them, and texts that must come back unchanged.
 */
import { expect, test } from 'vitest';
import { hinglishUI } from './hinglishUI';

// A table hit keeps the spaces around the text, as ' Back ' shows, while a pattern hit returns it
// trimmed, as ' Read Stories ' shows. 'constructor' stays as it is because the tables are asked
// for their own keys only, not for inherited ones.
test.each([
  ['Back', 'Waapas'],
  [' Back ', ' Waapas '],
  ['यह शब्द सुनो।', 'Yeh word suno.'],
  // A row wins over the first pattern.
  ['Read & Write', 'Padho aur likho'],
  ['Read again', 'Phir se padho'],
  [' Read Stories ', 'Stories padho'],
  ['Read a story', 'Read a story'],
  ['Read it with Varumi', 'Varumi ke saath padho'],
  ['Read with Varumi', 'Varumi ke saath padho'],
  ['Words saved ', 'Words save ho gaye '],
  ['Week 12', 'Week 12'],
  ['Begin with Varumi', 'Varumi ke saath shuru karo'],
  ['3 of 5 completed', '5 mein se 3 poori'],
  ['2 remaining · 4 activities', '2 baaki · 4 activities'],
  ['Read privacy notice', 'privacy notice padho'],
  // Nobody wrote these.
  ['5 years', '5 years'],
  ['Week twelve', 'Week twelve'],
  ['3 of 5 completed.', '3 of 5 completed.'],
  ['Let\'s play', 'Let\'s play'],
  ['constructor', 'constructor'],
  ['', ''],
])('%j becomes %j', (english, hinglish) => expect(hinglishUI(english)).toBe(hinglish));
