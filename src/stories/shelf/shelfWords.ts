/** What the bookshelf says, in the interface's two forms. */
import type { Shelf } from './shelves';

/**
 * `hi` takes its type from this object, so a key added here is needed there too. `satisfies` asks
 * for a text for each Shelf and keeps it a pair of heading and advice.
 */
const en = {
  title: 'Stories',
  search: 'Search the story library',
  all: 'All stories',
  make: 'Make a family story',
  reading: 'Continue reading',
  goOn: (title: string) => `Continue ${title}`,
  // The two endings below open with a comma, so they fit straight behind this one: "Read The Boat,
  // words saved".
  read: (title: string) => `Read ${title}`,
  voiceSaved: ', words and voice saved',
  wordsSaved: ', words saved',
  noMatch: ['No matching stories', 'Try a different title.'] as [string, string],
  empty: {
    all: ['No stories here yet', 'Choose a different story language.'],
    family: ['No family stories yet', 'Your private stories appear here in the selected language.'],
    saved: ['No saved stories yet', 'Open a story and save it to read here.'],
  } satisfies Record<Shelf, [string, string]>,
};

/**
 * `typeof en` makes a missing or misspelt key a type error, and gives `title` its type in the two
 * functions.
 */
const hi: typeof en = {
  title: 'Kahaaniyaan',
  search: 'Kahaani dhoondho',
  all: 'Sab kahaaniyaan',
  make: 'Family ki kahaani banao',
  reading: 'Aage padho',
  goOn: (title) => `Aage padho ${title}`,
  read: (title) => `Padho ${title}`,
  voiceSaved: ', shabd aur aawaaz saved',
  wordsSaved: ', shabd saved',
  noMatch: ['Koi kahaani nahi mili', 'Koi aur naam dhoondho.'],
  empty: {
    all: ['Abhi yahaan kahaani nahi hai', 'Kahaani ki doosri bhaasha chuno.'],
    family: ['Abhi koi family kahaani nahi hai', 'Is bhaasha ki aapki private kahaaniyaan yahaan dikhti hain.'],
    saved: ['Abhi koi saved kahaani nahi hai', 'Kahaani kholkar save karo, phir use yahaan padho.'],
  },
};

export const shelfWords = { en, hi };
