/** How numbers up to one hundred are said. */
import { capital } from '../../lib/capital';

/**
 * Zero holds the first place, so that the index is the number itself.
 */
const small =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(' ');
/**
 * Begins at twenty, so the index is the tens digit less two: 42 gives 4 - 2 = 2, forty.
 */
const tens = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');

/**
 * Lists all hundred words, as they are not put together from tens and ones. The space at the end
 * of a row keeps its last word apart from the next row's first when the text is split.
 */
const hindi = (
  'एक दो तीन चार पाँच छह सात आठ नौ दस ' +
  'ग्यारह बारह तेरह चौदह पंद्रह सोलह सत्रह अठारह उन्नीस बीस ' +
  'इक्कीस बाईस तेईस चौबीस पच्चीस छब्बीस सत्ताईस अट्ठाईस उनतीस तीस ' +
  'इकतीस बत्तीस तैंतीस चौंतीस पैंतीस छत्तीस सैंतीस अड़तीस उनतालीस चालीस ' +
  'इकतालीस बयालीस तैंतालीस चवालीस पैंतालीस छियालीस सैंतालीस अड़तालीस उनचास पचास ' +
  'इक्यावन बावन तिरपन चौवन पचपन छप्पन सत्तावन अट्ठावन उनसठ साठ ' +
  'इकसठ बासठ तिरसठ चौंसठ पैंसठ छियासठ सड़सठ अड़सठ उनहत्तर सत्तर ' +
  'इकहत्तर बहत्तर तिहत्तर चौहत्तर पचहत्तर छिहत्तर सतहत्तर अठहत्तर उन्नासी अस्सी ' +
  'इक्यासी बयासी तिरासी चौरासी पचासी छियासी सत्तासी अट्ठासी नवासी नब्बे ' +
  'इक्यानवे बानवे तिरानवे चौरानवे पंचानवे छियानवे सत्तानवे अट्ठानवे निन्यानवे सौ'
).split(' ');

function english(count: number) {
  if (count === 100) return 'one hundred';
  if (count < 20) return small[count]!;
  const ones = count % 10;
  // A round number such as 20 leaves no ones and gets no hyphen.
  return tens[Math.floor(count / 10) - 2]! + (ones ? `-${small[ones]}` : '');
}

/** The line for a count from 1 to 100. */
export function numberLine(count: number, inHindi: boolean) {
  // This list begins at one, hence the step back: 42 is at index 41.
  if (inHindi) return `${hindi[count - 1]}।`;
  const words = english(count);
  return `${capital(words)}.`;
}
