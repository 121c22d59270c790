/** What the studio says: in English, and in the Hindi form beside it. */
import { capital } from '../../lib/capital';
import type { StoryCoverChoice, StoryLength, StoryRole, StoryTheme } from '../storyChoices';

/**
 * The Hindi form may be missing: the studio builds a one-item tuple when an error brings its own
 * sentence. Whoever shows Words has to cope with an undefined second item. The tuple is readonly
 * so that the "as const" tables below fit it.
 */
export type Words = readonly [english: string, hindi?: string];

/**
 * "as const" keeps the exact keys and texts, and "satisfies" checks each entry against Words
 * without widening the table to Record<string, Words>. A misspelt key is therefore a compile error
 * where it is used. A forgotten Hindi text is not caught, because Words makes it optional.
 */
export const studioWords = {
  title: ['Story Studio', 'कहानी स्टूडियो'],
  close: ['Close Story Studio', 'कहानी स्टूडियो बंद करें'],
  makeNew: ['Make a new story', 'नई कहानी बनाएँ'],
  editing: ['Edit your family story', 'पारिवारिक कहानी बदलें'],
  draft: ['Your story draft', 'कहानी का मसौदा'],
  whereKept: [
    'Your unsaved draft stays on this device until you sign out. Saving sends it to your private family library.',
    'बिना सहेजा मसौदा साइन आउट तक डिवाइस पर रहता है। सहेजने पर वह निजी पारिवारिक पुस्तकालय में जाता है।',
  ],
  ageAndLength: ['Age and story length', 'उम्र और कहानी की लंबाई'],
  cast: ['Who is in your story?', 'कहानी में कौन है?'],
  name: ['Name or nickname', 'नाम या प्यार का नाम'],
  removeCharacter: ['Remove character', 'पात्र हटाएँ'],
  addCharacter: ['Add a character', 'पात्र जोड़ें'],
  theme: ['Story idea', 'कहानी का विचार'],
  ownIdea: ['Describe your idea', 'अपना विचार बताएँ'],
  write: ['Help me write a draft', 'मसौदा लिखने में मदद करें'],
  storyTitle: ['Story title', 'कहानी का नाम'],
  story: ['Your story', 'आपकी कहानी'],
  cover: ['Story cover', 'कहानी का चित्र'],
  suggest: ['Suggest a title and cover', 'नाम और चित्र सुझाएँ'],
  reviewedForChild: ['I reviewed this story for my child', 'मैंने बच्चे के लिए कहानी जाँच ली है'],
  saveChanges: ['Save changes privately', 'बदलाव निजी रूप से सहेजें'],
  saveNew: ['Save to my family library', 'पारिवारिक पुस्तकालय में सहेजें'],
  keepAsNew: ['Keep my edits as a new story', 'बदलाव नई कहानी के रूप में रखें'],
  readSaved: ['Read the saved story', 'सहेजी कहानी पढ़ें'],
  privateByDefault: [
    'Stories are private by default. The public bookshelf currently accepts only its selected stories; the server checks eligibility.',
    'कहानियाँ निजी रहती हैं। सार्वजनिक पुस्तकालय अभी केवल अपनी चुनी कहानियाँ स्वीकार करता है; पात्रता सर्वर जाँचता है।',
  ],
  makePrivate: ['Make the public edition private', 'सार्वजनिक संस्करण निजी करें'],
  saveFirst: [
    'Save your changes first. Public sharing requires the exact saved story shown here.',
    'पहले बदलाव सहेजें। सार्वजनिक साझा करने के लिए यहाँ दिख रही कहानी का सहेजे संस्करण से मिलना ज़रूरी है।',
  ],
  reviewedForAll: ['I reviewed the saved story for public sharing', 'मैंने सार्वजनिक साझा करने के लिए सहेजी कहानी जाँच ली है'],
  publish: ['Publish the saved edition', 'सहेजा संस्करण प्रकाशित करें'],
  bookshelf: ['Your private family bookshelf', 'निजी पारिवारिक पुस्तकालय'],
  read: ['Read with companion', 'साथी के साथ पढ़ें'],
  edit: ['Edit story', 'कहानी बदलें'],
  delete: ['Delete story', 'कहानी हटाएँ'],
  noStories: ['Your first family story can begin here.', 'पहली पारिवारिक कहानी यहीं शुरू हो सकती है।'],
  refresh: ['Refresh family stories', 'पारिवारिक कहानियाँ फिर लोड करें'],
  more: ['More family stories', 'और पारिवारिक कहानियाँ'],

  forParents: ['Story Studio is for parents', 'कहानी स्टूडियो अभिभावकों के लिए है'],
  unlock: [
    'Unlock Parent space to create and manage your private family stories. Your draft stays on this device.',
    'निजी पारिवारिक कहानियाँ बनाने और सँभालने के लिए अभिभावक क्षेत्र खोलें। मसौदा डिवाइस पर रहेगा।',
  ],
  openParentSpace: ['Open Parent space', 'अभिभावक क्षेत्र खोलें'],
  back: ['Back', 'वापस'],
} as const satisfies Record<string, Words>;

/** What the parent is told once something is done, or could not be. */
export const studioNews = {
  saved: [
    'Saved privately. Companion narration prepares internally, and your companion will speak it in the story.',
    'निजी रूप से सहेजा गया। साथी की आवाज़ भीतर तैयार होगी और कहानी में साथी बोलेगा।',
  ],
  published: ['The saved edition is published.', 'सहेजा संस्करण प्रकाशित हो गया।'],
  madePrivate: ['The public edition is now private.', 'सार्वजनिक संस्करण अब निजी है।'],
  deleted: ['The family story was deleted.', 'पारिवारिक कहानी हटा दी गई।'],
  failed: ['Please try again.', 'फिर कोशिश करें।'],
  libraryFailed: ['Your family library could not load.', 'पारिवारिक पुस्तकालय लोड नहीं हुआ।'],
  draftLost: [
    'Your local draft could not load. Saved family stories are still safe.',
    'स्थानीय मसौदा लोड नहीं हुआ। सहेजी गई कहानियाँ सुरक्षित हैं।',
  ],
  draftNotKept: [
    'This draft could not be saved on your device. Keep this screen open and retry saving.',
    'मसौदा डिवाइस पर नहीं सहेजा गया। स्क्रीन खुली रखें और सहेजने की फिर कोशिश करें।',
  ],
  copyLeft: [
    'Story deleted online. Reopen Saved stories to remove its device copy.',
    'ऑनलाइन कहानी हट गई। डिवाइस की प्रति हटाने के लिए सहेजी कहानियाँ खोलें।',
  ],
} as const satisfies Record<string, Words>;

/**
 * A choice put to the parent before something is replaced or removed, with two answers: keep,
 * which changes nothing, and go, which carries on. All four parts are required, so a question
 * can't be declared without its way out.
 */
export interface Question {
  title: Words;
  body: Words;
  /** Leaves everything as it is. */
  keep: Words;
  /**
   * The answer that goes ahead, worded as the act itself and not as a plain yes: "New story"
   * stands beside "Keep draft", and "Open story" beside the same.
   */
  go: Words;
}

/**
 * The studio object asks none of these itself: its open, write and delete start at once when they
 * are called and nothing else is running. The question therefore has to be answered before the
 * call, above all for open, which also writes the new draft over the one on the device. The delete
 * question borrows its go label from studioWords, so both places say the same; studioWords must
 * stay above this table, because that label is read while the module loads.
 */
export const studioQuestions = {
  startNew: {
    title: ['Keep or replace your draft?', 'मसौदा रखें या बदलें?'],
    body: ['Starting a new story replaces the unsaved draft on this device.', 'नई कहानी शुरू करने से डिवाइस का बिना सहेजा मसौदा बदलेगा।'],
    keep: ['Keep draft', 'मसौदा रखें'],
    go: ['New story', 'नई कहानी'],
  },
  writeOver: {
    title: ['Replace the current text?', 'मौजूदा कहानी बदलें?'],
    body: [
      'A new generated draft will replace the text below. Your saved story stays unchanged until you save.',
      'नया मसौदा नीचे की कहानी बदलेगा। सहेजी कहानी तब बदलेगी जब आप सहेजेंगे।',
    ],
    keep: ['Keep text', 'कहानी रखें'],
    go: ['Make new draft', 'नया मसौदा बनाएँ'],
  },
  openOther: {
    title: ['Replace your open draft?', 'खुला मसौदा बदलें?'],
    body: ['Open this saved story in the editor?', 'यह सहेजी कहानी संपादक में खोलें?'],
    keep: ['Keep draft', 'मसौदा रखें'],
    go: ['Open story', 'कहानी खोलें'],
  },
  delete: {
    title: ['Delete this family story?', 'यह पारिवारिक कहानी हटाएँ?'],
    body: [
      'This permanently removes the saved story from your family library.',
      'इससे सहेजी गई कहानी पारिवारिक पुस्तकालय से हमेशा के लिए हट जाएगी।',
    ],
    keep: ['Keep story', 'कहानी रखें'],
    go: studioWords.delete,
  },
} as const satisfies Record<string, Question>;

/**
 * Roles, themes, covers and lengths share one flat set of keys, such as kid, courage, kite and
 * short. A key that stood in two of these groups would get the same words in both, so a new one
 * that means something else needs a name of its own.
 */
export type ChoiceKey = StoryRole | StoryTheme | StoryCoverChoice | StoryLength;

/**
 * Record over ChoiceKey makes the compiler ask for each key and refuse unknown ones: a new role or
 * cover in the choices won't compile until it has its Hindi word here. That is why choiceWords can
 * look a key up without a fallback, and its Hindi half is filled although Words allows it to be
 * missing. For example, maternal_grandmother gives "Maternal grandmother" from the key and नानी
 * from this table. Lookup goes by key, so the order and the blank lines are for the reader alone.
 */
const choicesInHindi: Readonly<Record<ChoiceKey, string>> = {
  kid: 'बच्चा',
  sibling: 'भाई या बहन',
  mother: 'माँ',
  father: 'पापा',
  paternal_grandfather: 'दादा',
  paternal_grandmother: 'दादी',
  maternal_grandfather: 'नाना',
  maternal_grandmother: 'नानी',
  paternal_relative: 'पापा के परिवार से',
  maternal_relative: 'माँ के परिवार से',
  other: 'अन्य',

  kindness: 'दयालुता',
  adventure: 'रोमांच',
  bedtime: 'सोने के समय',
  courage: 'साहस',
  friendship: 'दोस्ती',
  family: 'परिवार',
  custom: 'अपना विचार',

  auto: 'अपने आप चुनें',
  moon: 'चाँद',
  rocket: 'रॉकेट',
  kite: 'पतंग',
  garden: 'बगीचा',
  rain: 'बारिश',
  frog: 'मेंढक',
  forest: 'जंगल',
  rabbit: 'खरगोश',
  elephant: 'हाथी',
  lion: 'शेर',
  bird: 'पक्षी',
  ocean: 'समुद्र',
  boat: 'नाव',
  bridge: 'पुल',
  hat: 'टोपी',
  window: 'खिड़की',
  train: 'रेलगाड़ी',
  balloon: 'गुब्बारा',
  turtle: 'कछुआ',
  sun: 'सूरज',
  butterfly: 'तितली',

  short: 'छोटी',
  medium: 'मध्यम',
  long: 'लंबी',
};

/** The English name comes from the key: "paternal_grandfather" is a “Paternal grandfather”. */
export const choiceWords = (key: ChoiceKey): Words => [capital(key).replaceAll('_', ' '), choicesInHindi[key]];
