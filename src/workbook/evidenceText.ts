/** A journey's title and what a child did in it, as a parent reads them. */
import { both, type BothLanguages } from '../content/workbook/bothLanguages';
import type { WorkbookLanguage } from '../content/workbook/narration';
import type { WorkbookActivity } from '../content/workbook/steps';
import type { EvidenceCode, WorkbookEvidence } from './session/evidence';

/**
 * Keyed by activity id. The type lets an id be missing without complaint, so an activity left out
 * of this table shows its own title to Hindi readers too.
 */
const hindiTitles: Readonly<Record<string, string>> = {
  PL01: 'पौधे को ध्यान से देखें',
  PL02: 'जड़ें और पानी का रास्ता',
  PL03: 'सही देखभाल चुनें',
  PL04: 'नए चित्र पर आज़माएँ',
  PL05: 'समान, अलग और सही तुलना',
  PL06: 'पौधे में दिखने वाली बातें',
  PL07: 'बाद में फिर जाँचें',
  PL08: 'एआई सहायक की बात जाँचें',
  NUR01: 'मिलता हुआ चित्र खोजें',
  NUR02: 'एक और दो: छूकर गिनें',
  NUR03: 'काम वाला चित्र खोजें',
  LKG01: 'हर खिलौने की एक जगह',
  LKG02: 'एक बात देखकर समूह बनाएँ',
  LKG03: 'सुनें और कहानी का क्रम बनाएँ',
  UKG01: 'सही चीज़ तक पहुँचाने वाला संकेत',
  UKG02: 'चार खिलौने, दो जगह',
  UKG03: 'मोड़ें, खोलें और देखें',
  C2A01: 'दस के समूह से गिनें',
  C2A02: 'पढ़ें, करें और जाँचें',
  C2A03: 'चित्र से क्या पता चलता है?',
  C3A01: 'शुरुआत से लंबाई मापें',
  C3A02: 'चित्र के संकेत का मतलब पढ़ें',
  C3A03: 'कहानी से कारण खोजें',
  C4A01: 'बराबर हिस्सों की जाँच',
  C4A02: 'तुलना में एक बात बदलें',
  C4A03: 'सूचना से सारांश जाँचें',
  C5A01: 'ज़रूरत और बची चीज़ों की योजना',
  C5A02: 'बदलाव दिखना और कारण जानना',
  C5A03: 'सहायक की बात खुद जाँचें',
};

/**
 * Hindi tries the table first, and an id with no entry falls through to the title passed in. For
 * another language the table is never consulted, so PL01 gives the first entry above in Hindi and
 * its own title otherwise.
 */
export const workbookTitle = ({ id, title }: Pick<WorkbookActivity, 'id' | 'title'>, language: WorkbookLanguage) =>
  (language === 'hi' && hindiTitles[id]) || title;

/**
 * Typed by EvidenceCode, so a new code fails type checking until it has wording here.
 * workbookEvidenceText relies on that and looks codes up with no fallback.
 */
const codes: Readonly<Record<EvidenceCode, BothLanguages>> = {
  Unscored: both('Idea or observation, without a correctness score', 'विचार या अवलोकन; सही-गलत अंक नहीं'),
  I: both('Target shown on this item without a hint', 'इस सवाल में बिना संकेत के लक्ष्य दिखा'),
  H1: both('Hint supported the response', 'संकेत के बाद जवाब'),
  M: both('Model or correction supported the response', 'मॉडल या सुधार की मदद मिली'),
  N: both('No observed response on this item', 'इस सवाल का प्रमाण दर्ज नहीं'),
  U: both('Response not clear enough to judge', 'जवाब अभी स्पष्ट नहीं'),
  A: both('Adult content help supported the response', 'बड़े की मदद से जवाब'),
};

const attempts = both('attempts', 'प्रयास');
const earlierTeaching = both('earlier teaching recorded', 'पहले पढ़ाया गया था');
const parentReported = both('parent-reported observation', 'अभिभावक द्वारा बताया गया');
const companionHelp = both('companion explanation recorded', 'साथी की समझाने में मदद मिली');
const adultHelp = both('adult help recorded', 'बड़े की मदद दर्ज है');

export const workbookEvidenceText = (entry: WorkbookEvidence, language: WorkbookLanguage) =>
  [
    codes[entry.code][language],
    `${entry.attempts} ${attempts[language]}`,
    entry.earlierTeaching && earlierTeaching[language],
    entry.parentReported && parentReported[language],
    entry.companionContentHelp && companionHelp[language],
    entry.adultContentHelp && adultHelp[language],
  ]
    .filter(Boolean)
    .join(' · ');

/**
 * No type is declared here, but indexing by the evidence result in workbookResultText makes strict
 * type checking reject a result value that has no key.
 */
const results = {
  target: both('target shown', 'लक्ष्य दिखा'),
  not_yet: both('target not yet shown', 'अभी लक्ष्य नहीं दिखा'),
  unscored: both('unscored', 'बिना सही-गलत अंक'),
  unobserved: both('unobserved', 'प्रमाण नहीं मिला'),
  uncertain: both('uncertain', 'स्पष्ट नहीं'),
};

export const workbookResultText = (result: WorkbookEvidence['result'], language: WorkbookLanguage) => results[result][language];
