/**
 * Holds the invite card's wording in English and Hinglish, and builds the message that is shared.
 * Both languages must carry the same keys, because the card picks a language and then reads any of
 * them. The reward is a pair of strings shown one after the other, so the first keeps its trailing
 * space. The message names the code twice: after the lead-in for reading, and as ref in the link.
 */
export const inviteWords = {
  en: {
    title: 'Invite a family',
    reward: ['50 families unlock ', 'surprise stories'],
    unlocked: 'Vivu Ziruvu unlocked',
    qualified: 'Qualified',
    pending: 'Pending',
    share: 'Share invite',
    copied: 'Invite copied. Paste it in a message.',
    retry: 'Retry invites',
    how: 'How do rewards work?',
    hide: 'Hide details',
    details: 'A new family verifies their email and plays or reads on two different days. Their invite counts after seven days.',
    leadIn: 'Join our family on Tembari! Use code ',
  },
  hi: {
    title: 'Family ko bulao',
    reward: ['50 families par ', 'surprise kahaniyaan'],
    unlocked: 'Vivu Ziruvu khul gaya',
    qualified: 'Jud gaye',
    pending: 'Intezaar mein',
    share: 'Invite bhejo',
    copied: 'Invite copy ho gaya. Message mein paste karein.',
    retry: 'Phir se koshish',
    how: 'Rewards kaise milte hain?',
    hide: 'Band karein',
    details: 'Nayi family email verify kare aur do alag din khele ya kahani padhe. Saat din baad invite count hoga.',
    leadIn: 'Tembari mein hamaare saath juden! Code ',
  },
} as const;

/** What another family gets to read; the link opens their app with the code filled in. */
export const inviteMessage = (language: keyof typeof inviteWords, code: string) =>
  `${inviteWords[language].leadIn}${code}\ntembari://auth?mode=signup&ref=${code}`;
