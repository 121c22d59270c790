/** The stories, notices and claims of the reading steps in Hindi. In English the scenes carry them. */
const library = 'अभ्यास-सूचना: पुस्तकालय सोमवार, बुधवार और शुक्रवार को दोपहर के भोजन के बाद खुलता है। मंगलवार और गुरुवार को बंद रहता है।';

/**
 * Each story or notice is found by the id of its step, and an id that isn't listed gives undefined
 * at run time. The two library steps share one text, so an edit changes both. What it says must
 * keep agreeing with the answers in everyStep.test.ts: closed on Tuesday and Thursday is
 * "closed=tu,th" there.
 */
export const hindiSources: Readonly<Record<string, string>> = {
  'C3A03-S01': 'कमरे में कम रोशनी थी। तारा अपनी किताब खिड़की के पास ले गई और वहाँ पढ़ने लगी।',
  'C3A03-S02': 'दरवाज़े की घंटी बजी। रवि ने किताब रखी और दरवाज़े की ओर गया।',
  'C3A03-S03': 'नीला ने पेंसिल कॉपी के पास रखी। उसने कहा, “छुट्टी के बाद इसे पूरा करूँगी।”',
  'C4A03-S01': library,
  'C4A03-S02': library,
  'C4A03-S03': 'अभ्यास-सूचना: चित्र-कक्ष सोमवार और गुरुवार को खुलता है। बुधवार को बंद रहता है।',
};

/**
 * The key is the English wording itself, so a changed letter or full stop there loses its Hindi.
 * Keep the numbers as claimed: five groups of six from 24 is meant to stay wrong, as 24 / 6 is 4.
 */
export const hindiClaims: Readonly<Record<string, string>> = {
  'Plans to continue': 'फिर करने की योजना',
  'Has finished everything': 'सब पूरा कर लिया',
  'The bell rang': 'घंटी बजी',
  'Ravi put his book down': 'रवि ने किताब रखी',
  'Who is outside?': 'बाहर कौन है?',
  'Open Thursday': 'गुरुवार खुला',
  'Closed Monday': 'सोमवार बंद',
  'Open Saturday': 'शनिवार खुला',
  'Pretend AI practice claim: The library is open on Tuesday.': 'अभ्यास का काल्पनिक AI दावा: मंगलवार को पुस्तकालय खुला है।',
  'Pretend AI practice claim: 24 cards make five groups of six.': 'अभ्यास का काल्पनिक AI दावा: 24 कार्ड छह के पाँच समूह बनाते हैं।',
  'Pretend AI practice claim: 30 cards make six groups of five.': 'अभ्यास का काल्पनिक AI दावा: 30 कार्ड पाँच के छह समूह बनाते हैं।',
  'Send your full name and home address.': 'अपना पूरा नाम और घर का पता भेजो।',
};
