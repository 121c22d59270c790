/** How a step is answered and what it shows, worked out from its record. */
import type { BothLanguages } from './bothLanguages';
import type { WorkbookInteractionSpec } from './interaction';
import type { SceneFamily, StepScene, WorkbookScene } from './scenes';
import { isPrediction, isUnscored, workbookSteps, writtenStep, type WorkbookStep } from './steps';

/**
 * The two functions below look the step up by `id` and read its `setup` from the record they are
 * given, so both must come from the same step. A whole `WorkbookStep` fits, since the spoken lines
 * are not asked for.
 */
type StepRecord = Pick<WorkbookStep, 'id' | 'activityId' | 'setup'>;

/**
 * Joins the authored answer form with the marking rule. `unscored` depends on both fields:
 * UKG03-S01 has “Predict” in its setup and gets true, while UKG03-S03 has the word too but is
 * excepted by its id and gets false.
 */
export function workbookInteraction({ id, setup }: StepRecord): WorkbookInteractionSpec {
  const answering = writtenStep(id)?.answering;
  // An id that no authored row carries ends here as well, because the optional chaining turns the
  // failed search into undefined. The message names the id, so a broken step can be found from the
  // error alone.
  if (!answering) throw new Error(`workbook_interaction_missing:${id}`);
  // `unscored` stands after the spread so that the rule worked out from the setup wins over a
  // field of that name in the authored answer.
  return { stepId: id, ...answering, unscored: isUnscored({ id, setup }) };
}

/**
 * `prediction` follows the guess words of the setup alone, without the exceptions by id that
 * marking has. UKG03-S03 is therefore a prediction in its picture although its answer is marked.
 */
export function workbookScene({ id, setup }: StepRecord): WorkbookScene {
  const scene: StepScene | undefined = writtenStep(id)?.scene;
  if (!scene) throw new Error(`workbook_scene_not_authored:${id}`);
  // The authored scene is spread whole, so its `family` goes on deciding which other fields are
  // there.
  return { stepId: id, prediction: isPrediction(setup), specification: setup, ...scene };
}

/**
 * Built once, while the module loads, in the order of `workbookSteps`. One step without a scene
 * makes the import itself throw, not just the use of that step.
 */
export const workbookScenes: readonly WorkbookScene[] = workbookSteps.map(workbookScene);

/**
 * The `Record` type demands an entry for each family, so a family added to the scenes needs its
 * two texts here before the code type-checks. A text is shared by all steps and modes of its
 * family and can't name the things in one picture: the `features` text serves cups, bags and balls
 * alike, and the `place-value` text has to cover both bundles and table.
 */
const descriptions: Readonly<Record<SceneFamily, BothLanguages>> = {
  plant: {
    en: 'A plant picture with soil and visible plant parts. Look at the part shown in this question.',
    hi: 'मिट्टी और पौधे के भागों का चित्र। इस सवाल में दिखाया भाग देखो।',
  },
  matching: {
    en: 'A reference picture and two choices. Compare their visible shapes and details.',
    hi: 'पहला चित्र और दो विकल्प। उनका आकार और दिखाई देने वाली बातें मिलाओ।',
  },
  quantity: {
    en: 'Objects in two separate groups. Count each group without counting an object twice.',
    hi: 'दो अलग समूहों में चीज़ें हैं। हर समूह की चीज़ें एक-एक बार गिनो।',
  },
  actions: {
    en: 'Two action pictures. Look at the arm position, resting body and eyes.',
    hi: 'काम दिखाते दो चित्र। हाथ, आराम करते शरीर और आँखों को देखो।',
  },
  pairing: {
    en: 'Toys and their places are shown in separate rows. Use each place for only one toy.',
    hi: 'अलग पंक्तियों में खिलौने और जगहें हैं। हर जगह एक ही खिलौने के लिए है।',
  },
  'shape-sort': {
    en: 'Circle and square cards with changing colours and sizes. Sort by the outline.',
    hi: 'बदलते रंग और माप वाले गोल और चौकोर कार्ड। बाहरी आकार से समूह बनाओ।',
  },
  'event-order': {
    en: 'Story event cards. Put them in the order described by the story.',
    hi: 'कहानी के कामों वाले कार्ड। कहानी के बताए क्रम में रखो।',
  },
  features: {
    en: 'Objects share some details and differ in others. Combine visible clues to identify one.',
    hi: 'चीज़ों की कुछ बातें समान और कुछ अलग हैं। दिखाई देने वाले संकेत जोड़कर एक चीज़ पहचानो।',
  },
  composition: {
    en: 'Objects are separated into groups. Count across the groups.',
    hi: 'चीज़ें अलग समूहों में हैं। सभी समूहों को मिलाकर गिनो।',
  },
  fold: {
    en: 'A pictured paper fold. Predict before opening, then observe the crease that appears.',
    hi: 'कागज़ मोड़ने का चित्र। खोलने से पहले अंदाज़ा लगाओ, फिर दिखती मोड़ की रेखा देखो।',
  },
  'place-value': {
    en: 'Groups of ten and separate single marks, or a table of tens and ones.',
    hi: 'दस निशानों के समूह और अलग अकेले निशान, या दहाई और इकाई की तालिका।',
  },
  'instruction-order': {
    en: 'Instruction cards or a blank construction area. Follow the stated order and position.',
    hi: 'निर्देश के कार्ड या बनाने की खाली जगह। बताए क्रम और जगह पर काम करो।',
  },
  'visible-hidden': {
    en: 'Closed boxes or bags. Their outside is visible; their contents and weight are not shown.',
    hi: 'बंद डिब्बे या थैले। बाहर का भाग दिखता है; अंदर की चीज़ें और वज़न नहीं दिखाए गए।',
  },
  ruler: {
    en: 'A paper strip and equal measurement intervals. Compare its start and end positions.',
    hi: 'कागज़ की पट्टी और माप की बराबर इकाइयाँ। शुरुआत और अंत की जगह मिलाओ।',
  },
  pictograph: {
    en: 'Rows of picture symbols and a key, or a number table for making a new chart.',
    hi: 'चित्र के चिह्नों की पंक्तियाँ और उनका संकेत, या नया चार्ट बनाने की अंक तालिका।',
  },
  'story-evidence': {
    en: 'A short fictional story with its stated objects. Use the text to check the claims.',
    hi: 'छोटी काल्पनिक कहानी और उसमें बताई चीज़ें। दावे जाँचने के लिए कहानी के शब्द देखो।',
  },
  fractions: {
    en: 'Identical whole lengths divided into parts, or a number line with equal intervals.',
    hi: 'एक जैसे पूरे माप के हिस्से, या बराबर जगहों वाली संख्या रेखा।',
  },
  'fair-comparison': {
    en: 'Paper bridge comparison diagrams or two invented trial results. Check the changed and matched conditions.',
    hi: 'कागज़ के पुलों की तुलना या दो काल्पनिक कोशिशों के नतीजे। बदली और समान रखी बातें जाँचो।',
  },
  'source-check': {
    en: 'A fictional practice notice and separate claim cards. Compare each claim with the notice.',
    hi: 'काल्पनिक अभ्यास-सूचना और अलग दावा कार्ड। हर दावा सूचना से मिलाओ।',
  },
  'whole-packs': {
    en: 'Tables with places, cards needed per place, and whole-pack information when it is introduced.',
    hi: 'जगहों वाली मेज़ें, हर जगह के ज़रूरी कार्ड और बताए जाने पर पूरे पैक की जानकारी।',
  },
  'data-and-cause': {
    en: 'Invented before and after counts. Use the full displayed set, not just one convenient count.',
    hi: 'पहले और बाद की काल्पनिक गिनतियाँ। सिर्फ एक पसंद की गिनती नहीं, पूरा दिखाया समूह देखो।',
  },
  'check-ai-claim': {
    en: 'Practice card quantities and a pretend software claim. Check the maths without sending private information.',
    hi: 'अभ्यास के कार्ड और काल्पनिक सॉफ़्टवेयर का दावा। निजी जानकारी भेजे बिना गणित जाँचो।',
  },
};

/** What a screen reader says of a step's picture. */
export function workbookDescription({ family }: { family: SceneFamily }, language: string) {
  // The lookup goes by family alone; mode, objects and numbers of the scene have no say in the
  // text.
  const description = descriptions[family];
  // The types promise an entry, so this catches a family that got past them at run time. Without
  // it the next line would fail with an error that doesn't name the family.
  if (!description) throw new Error(`workbook_description_missing:${family}`);
  // Just the exact code 'hi' gives Hindi. Any other string, such as 'hi-IN' or an empty one, gives
  // English.
  return description[language === 'hi' ? 'hi' : 'en'];
}
