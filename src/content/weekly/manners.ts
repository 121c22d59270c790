import type { TextPair } from './activity';

/** The eight kind habits, by what they are about. Their English sentences also find the lesson that practises them. */
export const manners = {
  include: { en: 'Invite someone who is left out to join your game.', hi: 'जो अकेला रह गया हो, उसे अपने खेल में बुलाओ।' },
  'offer-help': { en: 'Offer to help, and listen if the person says no.', hi: 'मदद के लिए पूछो, और अगर कोई मना करे तो उसकी बात मानो।' },
  please: { en: 'Say “please” when you ask for something.', hi: 'कुछ माँगते समय “प्लीज़” कहो।' },
  'thank-you': { en: 'Say “thank you” when someone helps you.', hi: 'जब कोई मदद करे, तो “थैंक यू” कहो।' },
  listen: { en: 'Let someone finish speaking before you take your turn.', hi: 'पहले दूसरे की बात पूरी सुनो, फिर अपनी बारी लो।' },
  borrow: { en: 'Ask before you borrow someone’s things.', hi: 'किसी की चीज़ लेने से पहले उससे पूछो।' },
  tidy: { en: 'Put shared things back so the next person can find them.', hi: 'सबके काम की चीज़ें वापस उनकी जगह पर रखो, ताकि दूसरों को भी मिल जाएँ।' },
  repair: { en: 'If you hurt someone, say sorry and try to make things right.', hi: 'तुमसे किसी को दुख पहुँचे, तो सॉरी कहो और बात सँभालने की कोशिश करो।' },
} as const satisfies Record<string, TextPair>;

export type Manner = keyof typeof manners;

export const mannerOrder = Object.keys(manners) as readonly Manner[];

/** From the fourth week on a class practises the same six habits, activity by activity. */
const settled: readonly (readonly Manner[])[] = [
  ['please', 'please', 'include', 'include', 'please', 'thank-you'],
  ['thank-you', 'thank-you', 'include', 'thank-you', 'thank-you', 'listen'],
  ['tidy', 'tidy', 'include', 'tidy', 'listen', 'borrow'],
  ['listen', 'listen', 'include', 'include', 'borrow', 'tidy'],
  ['thank-you', 'listen', 'include', 'please', 'tidy', 'repair'],
];

/** The habits go round first, so that the classes of one home practise different ones. */
export const mannerOf = (week: number, classPlace: number, slotPlace: number): TextPair =>
  manners[week > 3 ? settled[classPlace]![slotPlace]! : mannerOrder[(classPlace + slotPlace + (week === 1 ? 0 : 6)) % 8]!];
