/*
 * Takes whole lines through the steps that prepare text for speech, with `spokenText` first for
 * both languages. English lines then go through `respelled` and the speech program, and the sounds
 * it prints are compared. Hindi lines stop at `respelledHindi`, so there it is the spelling that
 * is compared.
 */
import { expect, test } from 'vitest';
import { runEnglishProgram } from './englishProgram';
import { pronunciations, respelled } from './englishWords';
import { respelledHindi } from './hindiWords';
import { spokenText } from './spokenText';

// The expected sounds are often just a piece of what is printed and may run into the next word,
// which shows where one spelling has two readings: `close` ends in s before `to` and in z before
// `your`. In `5/10 and 1/2` the rule for a single part takes 1/2 first, as `one-half`, and the
// general one then makes `5-tenths`.
test.each([
  ['Shh! What is that?', 'sh sh sh pau w'],
  ['Mmm, nice.', 'm m m pau n'],
  ['Sss, says the snake.', 's s s pau s eh z'],
  ['A is for apple.', 'ey ih z f'],
  ['The letter a has a round tummy.', 'ey hh ae z ax r'],
  ['In A one half is red.', 'ih n ey w ah n'],
  ['An AI helper asks Ravi.', 'ae n ey ay hh eh l p er ae s k s r ah v iy'],
  ['A bird is close to a tree.', 'ax b er d ih z k l ow s t'],
  ['Close your eyes.', 'k l ow z y'],
  ['Which shape lives here?', 'l ih v z'],
  ['Can you read what she read?', 'r iy d w ah t sh iy r eh d'],
  ['Naani’s dal', 'n aa n iy z d aa l'],
  ['Hello, Varumi!', 'v ax r uw m iy'],
  ['Cup begins with the /k/ sound.', 'dh ax k ah s aw n d'],
  ['Say /m/ for moon.', 's ey m m m'],
  ['/h/, /a/, /t/.', 'hh ah pau ae pau t ah'],
  ['+ How many now?', 'pau hh aw'],
  ['61 − 20', 's ih k s t iy w ah n m ay n ax s t w eh n t iy'],
  ['Roots → stem', 'r uw t s dh eh n s t eh m'],
  ['12 · 14 · ?', 't w eh l v pau f ao r t iy n'],
  ['14, 25, 36', 'f ao r t iy n pau t w eh n t iy f ay v pau'],
  ['Is it ch or ck?', 'ih z ih t ch ah ao r k ah'],
  ['3 × 4 + 1', 'th r iy t ay m z f ow r p l ah s w ah n'],
  ['¾ of ₹20', 'th r iy k w ao r t er z ah v t w eh n t iy r uw p iy z'],
  ['5/10 and 1/2', 'f ay v t eh n th s ae n d w ah n hh ae f'],
  ['One foot, two __.', 't uw d ae sh'],
  ['12 cm² in 5 cm', 's k w eh r s eh n t'],
])('%s is said as a teacher says it', (line, sounds) => {
  // `-ps` prints the sounds, and `-o none` keeps the program from writing audio.
  const { printed } = runEnglishProgram(['-voice', 'slt', '-add_lex', 'words', '-ps', '-t', respelled(spokenText(line, 'en')), '-o', 'none'], pronunciations);
  expect(printed).toContain(sounds);
});

// Here the whole line must match, marks included. 2½ becomes ढाई because its own rule stands
// before the general one for halves, which would give साढ़े-2. The escape is a nukta, expected on
// the क्या inside the question but not on the one that opens it.
test.each([
  ['कितनी मात्राएँ?', 'कितनी मात्राएं?'],
  ['पहले देखकर बोलो।', 'पैह्ले देख्कर बोलो।'],
  ['यह बहन है, वह मकर।', 'ये बैहन है, वो मकर।'],
  ['पढ़ना और ढूँढ़ते रहना।', 'पढ़्ना और ढूँढ़्ते रैह्ना।'],
  ['क्या तुम जानते हो, मुझे क्या पसंद है?', 'क्या तुम जानते हो, मुझे क्य\u093cा पसंद है?'],
  ['चिड़िया डाल पर बैठी, ऊपर।', 'चिड़िया डाल पर् बैठी, ऊपर।'],
  ['६ ईंटें आईं, १६ नहीं।', 'छे ईंटें आयीं, १६ नहीं।'],
  ['उँगली लुढ़का, मतलब दोपहर!', 'उँग्ली लुढ़्का, मत्लब दोपैहर!'],
  ['Ek din Golu ke ghar kaali billi aayi.', 'एक दिन गोलू के घर काली बिल्ली आई.'],
  ['“Larka kahan hai?” Raja ne poocha.', '“लड़का कहाँ है?” राजा ने पूछा.'],
  ['The cat is here.', 'The cat is here.'],
  ['Pinky ne bachchon ko chhupaya.', 'पिंकी ने बच्चों को छुपाया.'],
  ['तिरपन काँव-काँव चाहते भुजाओं', 'तिर्पन काँव्-काँव चाह्ते भुजायों'],
  ['सिर्फ साफ फूल, दस-दस या छह-छह।', 'सिर्फ़ साफ़ फूल, दस्-दस या छे-छे।'],
  ['खेल खत्म।', 'खेल खतम।'],
  ['एक घोंसला, दो __।', 'एक घोंसला, दो डैश।'],
  ['6 ÷ 2 = 3, ½, 2½, 5/10, ₹20', '6 भागा 2 = 3, आधा, ढाई, 5-बटा-10, 20-रुपये'],
])('%s is written for the Hindi program as it is spoken', (line, spoken) => {
  expect(respelledHindi(spokenText(line, 'hi'))).toBe(spoken);
});
