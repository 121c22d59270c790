/** What a parent is told about a child's counting. */
import type { PracticeLanguage } from '../../ui/PracticeLanguages';
import type { CountingAttempt } from './attempt';
import type { CountingScene } from './scenes';

/**
 * Each entry is a whole sentence, as observation() strings the chosen ones together with spaces.
 */
interface ObservationWords {
  done: Record<CountingScene, (count: number) => string>;
  heard: string;
  /**
   * Said when nothing is placed or tapped and the prompt was not played either.
   */
  untouched: string;
  hint: string;
  noHint: string;
  replay: string;
  earlier: Record<CountingScene, string>;
  earlierHint: string;
  earlierNoHint: string;
}

/**
 * The type asks for every sentence in every language, so a forgotten one does not compile.
 */
const words: Readonly<Record<PracticeLanguage, ObservationWords>> = {
  en: {
    done: {
      parcels: (count) => `Loaded ${count} of 3 parcels.`,
      cups: (count) => `Gave one cup to ${count} of 3 guests.`,
      // One tap reads "1 time", three read "3 times". A count of 0 does not come here, since
      // observation() picks another sentence for it.
      drums: (count) => `Tapped the drum ${count} ${count === 1 ? 'time' : 'times'}.`,
    },
    heard: 'Played the prompt or beat demonstration.',
    untouched: 'No placement or tap recorded yet.',
    hint: 'Used the activity hint.',
    noHint: 'No in-app hint used.',
    replay: 'Latest replay.',
    earlier: {
      parcels: 'Earlier, loaded all three parcels.',
      cups: 'Earlier, gave one cup to all three guests.',
      drums: 'Earlier, tapped the drum exactly three times.',
    },
    earlierHint: 'Used the hint that round.',
    earlierNoHint: 'No in-app hint used that round.',
  },
  hi: {
    done: {
      parcels: (count) => `नाव पर 3 में से ${count} डिब्बे रखे।`,
      cups: (count) => `3 में से ${count} मेहमानों को एक-एक कप दिया।`,
      drums: (count) => `ढोल ${count} बार बजाया।`,
    },
    heard: 'निर्देश या ताल का नमूना चलाया।',
    untouched: 'अभी रखने या बजाने की बारी दर्ज नहीं हुई।',
    hint: 'गतिविधि का संकेत लिया।',
    noHint: 'ऐप का संकेत नहीं लिया।',
    replay: 'यह दोबारा खेलने की बारी थी।',
    earlier: {
      parcels: 'पहले नाव पर तीनों डिब्बे रखे।',
      cups: 'पहले तीनों मेहमानों को एक-एक कप दिया।',
      drums: 'पहले ढोल ठीक तीन बार बजाया।',
    },
    earlierHint: 'उस बारी में संकेत लिया।',
    earlierNoHint: 'उस बारी में ऐप का संकेत नहीं लिया।',
  },
  hinglish: {
    done: {
      parcels: (count) => `Naav par 3 mein se ${count} parcels rakhe.`,
      cups: (count) => `3 mein se ${count} guests ko ek-ek cup diya.`,
      drums: (count) => `Dhol ${count} baar bajaya.`,
    },
    heard: 'Prompt ya taal ka demo chalaaya.',
    untouched: 'Abhi rakhne ya bajane ki baari darj nahi hui.',
    hint: 'Activity ka hint liya.',
    noHint: 'App ka hint nahi liya.',
    replay: 'Yeh replay ki baari thi.',
    earlier: {
      parcels: 'Pehle naav par teenon parcels rakhe.',
      cups: 'Pehle teenon guests ko ek-ek cup diya.',
      drums: 'Pehle dhol theek teen baar bajaya.',
    },
    earlierHint: 'Us baari mein hint liya.',
    earlierNoHint: 'Us baari mein app ka hint nahi liya.',
  },
};

/**
 * Goes from the present round to the earlier success. Two parcels placed in an unchecked second
 * round without a hint, after a first round solved without one, read: "Loaded 2 of 3 parcels.
 * Latest replay. Earlier, loaded all three parcels. No in-app hint used that round."
 */
export function observation(scene: CountingScene, attempt: CountingAttempt, language: PracticeLanguage) {
  const say = words[language];
  const { placed, taps, heard, hinted, checked, round, firstSuccess } = attempt;
  // Drums have nothing to place, so their taps are counted.
  const count = scene === 'drums' ? taps : placed.length;
  // What was done outweighs what was heard: the prompt is mentioned only while the count is 0.
  const sentences = [count > 0 ? say.done[scene](count) : heard ? say.heard : say.untouched];
  // A used hint is told at once, but its absence only after the check, because until then it may
  // still be asked for.
  if (hinted) sentences.push(say.hint);
  else if (checked) sentences.push(say.noHint);
  if (round > 1) sentences.push(say.replay);
  // A success of the present round is already told by the first sentence, so only one from a round
  // before is added.
  if (firstSuccess && firstSuccess.round < round) {
    // The hint belongs to the round of that success, not to the present one.
    sentences.push(say.earlier[scene], firstSuccess.hinted ? say.earlierHint : say.earlierNoHint);
  }
  return sentences.join(' ');
}
