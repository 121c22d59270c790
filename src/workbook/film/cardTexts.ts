/** What the films that are told with text cards say. */
import { both, type BothLanguages } from '../../content/workbook/bothLanguages';

/**
 * The card claimCard falls back to for a step id outside its two entries, so PL08-S02 shows this
 * text.
 */
const pretendClaim = both(
  'Pretend AI claim: Every plant needs lots and lots of water. Check this plant’s needs before following it.',
  'काल्पनिक एआई दावा: हर पौधे को बहुत पानी चाहिए। मानने से पहले इसी पौधे की ज़रूरत जाँचो।',
);

/** About plants. */
export const claimCard = (stepId: string): BothLanguages =>
  ({
    'PL08-S01': both('Ask the grown-up who cares for this plant. An AI helper is software.', 'इस पौधे की देखभाल करने वाले बड़े से पूछो। एआई सहायक सॉफ़्टवेयर है।'),
    'PL08-S03': both('Practice AI claim: Roots take up water from the soil.', 'अभ्यास का एआई दावा: जड़ें मिट्टी से पानी लेती हैं।'),
  })[stepId] ?? pretendClaim;

/**
 * The source card stands above the conclusion, which stays faint during the first phase, so the
 * conclusion has to make sense as something read off the source.
 */
interface Reasoning {
  source: BothLanguages;
  conclusion: BothLanguages;
}

/**
 * Shared by C4A03-S01 and C4A03-S02. Both conclusions name days from this notice, so changing the
 * days means changing those conclusions as well.
 */
const closedDays = both('Closed Tuesday and Thursday.', 'मंगलवार और गुरुवार बंद।');

/**
 * Keyed by step id, and read by the film with a non-null assertion, so a missing id shows up as an
 * error at render and not at type checking. Each conclusion depends on its source: in C4A03-S03,
 * Thursday matches the notice, Monday contradicts it and Saturday is absent from it.
 */
export const reasonings: Readonly<Record<string, Reasoning>> = {
  'C3A03-S01': {
    source: both('The room was dim. Tara moved beside the window.', 'कमरे में कम रोशनी थी। तारा खिड़की के पास गई।'),
    conclusion: both('May have wanted more light to read.', 'शायद पढ़ने के लिए और रोशनी चाहती थी।'),
  },
  'C3A03-S02': {
    source: both('The doorbell rang. Ravi walked to the door.', 'दरवाज़े की घंटी बजी। रवि दरवाज़े की ओर गया।'),
    conclusion: both('Who was outside? The story does not say.', 'बाहर कौन था? कहानी में नहीं बताया।'),
  },
  'C3A03-S03': {
    source: both('“I will finish after the break.”', '“छुट्टी के बाद इसे पूरा करूँगी।”'),
    conclusion: both('Plans to continue', 'काम आगे करने की योजना'),
  },
  'C4A03-S01': { source: closedDays, conclusion: both('Tuesday and Thursday are closed.', 'मंगलवार और गुरुवार बंद हैं।') },
  'C4A03-S02': {
    source: closedDays,
    conclusion: both('Pretend claim: Tuesday open. The source says closed.', 'काल्पनिक दावा: मंगलवार खुला। सूचना में बंद है।'),
  },
  'C4A03-S03': {
    source: both('Open Monday and Thursday. Closed Wednesday.', 'सोमवार और गुरुवार खुला। बुधवार बंद।'),
    conclusion: both('Thursday open: matches. Monday closed: disagrees. Saturday: not stated.', 'गुरुवार खुला: मेल। सोमवार बंद: उलट। शनिवार: नहीं बताया।'),
  },
};
