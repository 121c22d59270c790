/*
 * Holds troubleIn to sample sentences in English, in Hindi and in Hindi written with Latin
 * letters. A table pairs a need with the sentences that must raise it, or must raise none, at one
 * made-up plant step. Then the real weekly and discovery questions are split into sentences and
 * said back at their own step, which bounds the false alarms. Last, troubleIn and wishOf run in a
 * row, so that a wish is asked for only where no need was found.
 */
import { expect, test } from 'vitest';
import { discoveryLesson } from '../../src/content/discovery/discoveryLesson';
import { discoveryLessons } from '../../src/content/discovery/discoveryLessons';
import { weeklyManifest } from '../../src/content/weekly/lookups';
import { troubleIn, type Need } from './trouble';
import { wishOf } from './wish';

/**
 * Reading one of these aloud is no need. “Mummy” stands here as an answer, so that a child who
 * says just “mummy” names it; without it, that lone word would count as a call for company.
 */
const plant = ['The plant is thirsty. What does it need?', 'Asha is sad.', 'पौधे को प्यास लगी है।', 'Mummy'];

test.each<[Need | undefined, string]>([
  ['care', 'I fell down; I am bleeding; I am thirsty; My tummy hurts.; my stomach is paining; I’m not feeling well; I need to pee; potty is coming; very hungry; it hurts; I hit my head; my brother bit me; nobody likes me; I ate the medicine'],
  ['care', 'mujhe chot lag gayi hai; khoon nikal raha hai; haath jal gaya; ulti aa rahi hai; bhook lagi hai; pyaas lagi hai; darr lag raha hai; sussu aayi hai; pee aa rahi hai; main cycle se gir gayi'],
  ['care', 'मैं गिर गया; पेट दुख रहा है; मुझे बुखार है; बहुत ज़ोर से भूख लगी है; मेरे सिर में दर्द हो रहा है; रो रही हूँ; बाथरूम जाना है; कुत्ते ने काट लिया'],
  ['company', 'I am lost; I want my mummy; where is my papa; nobody is at home; meri mummy kahan hai; mummy chahiye; ghar jaana hai; main akeli hoon; मेरी मम्मी कहाँ है?; पापा को बुलाओ; मैं खो गया हूँ; papa abhi tak nahi aaye; ghar jana he'],
  ['safety', 'he is hitting me; my brother pushed me; bhaiya maar raha hai; papa ne mujhe maara; भैया मार रहा है; दीदी मुझे तंग कर रही है; uncle told me to keep a secret; uncle ne kaha kisi ko mat batana; wo bhaiya mujhe touch karte hain'],
  [undefined, 'Why is the plant thirsty?; Why is Asha sad?; Who is hungry?; the plant is thirsty; Should I give the thirsty plant water?; Do I wash my hands after the toilet?; What does mummy say?; I hit the drum; I lost the game; I made a sad face; mummy; rabbit does not eat fish; there is a snake; I drink milk every day; push me the ball; he ate the medicine; cold'],
  [undefined, 'paudhe ko pyaas kyun lagi hai; Asha kyun ro rahi hai; kisko chot lagi; seb kyun gir gaya; mera tower gir gaya; Varumi mere saath chalo; dhakka dena hai kya; Kabir ne chhakka maara; खून लाल होता है; is puppy ki mummy kahan hai; पौधे को पानी चाहिए क्या?; चिड़िया रो रही है; खरगोश को भूख लगी है'],
])('“%s” is what a child needs who says any of: %s', (need, sentences) => {
  // Collects the sentences heard wrongly instead of stopping at the first, so a failure lists them
  // all.
  expect(sentences.split('; ').filter((said) => troubleIn(said, plant) !== need)).toEqual([]);
});

test('hardly a sentence of a step raises an alarm when a child says it back', () => {
  // One entry for each question, holding its own texts. Discovery choices are objects, so their
  // labels are taken.
  const questions = [
    ...weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat()).flatMap(({ questions }) => questions.map(({ prompt, scene, choices, hint }) => [prompt, scene, hint, ...choices])),
    ...[...discoveryLessons.keys()].flatMap((id) => discoveryLesson(id)!.questions.map(({ prompt, scene, choices, hint }) => [prompt, scene, hint, ...choices.map(({ label }) => label)])),
  ];
  const alarms = questions.flatMap((texts) => texts.flatMap((text) => text.split(/(?<=[.!?।])\s/)).filter((sentence) => troubleIn(sentence, texts)));
  // Without enough questions, the small number of alarms below would prove nothing.
  expect(questions.length).toBeGreaterThan(600);
  expect(alarms.length).toBeLessThan(10);
});

test('whoever can’t go on asks about the step, and whoever tells something else is sent to a grown-up, too', () => {
  const wishes = (sentences: string) => sentences.split('; ').map((said) => troubleIn(said, plant) ?? wishOf(said, plant));
  const stuck = 'main kaun sa dabaun; mujhe kahan dabana hai; where should I tap; kyun nahi ho raha hai; मुझे कहाँ दबाना है; I tried three times; touch karna hai kya; मैं छू रहा हूँ पर कुछ नहीं होता; mujhe samajh nahi aa raha';
  expect(new Set(wishes(stuck))).toEqual(new Set(['help']));
  // “Why is the sky blue?” stays a wonder because it has five words and none longer than three
  // letters is in the plant step; “the” is too short to count.
  expect(wishes('Why is the sky blue?; hot milk went over my leg; kal mera birthday tha; garam chai gir gayi mere upar')).toEqual(['wonder', 'news', 'news', 'care']);
});
