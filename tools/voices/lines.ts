/** Everything that is spoken from recordings, by the file under `assets/audio` that holds it. */
import { alphabetLines } from '../../src/audio/packaged/alphabetLines';
import { greetingTexts, returnPrompt } from '../../src/companion/home/greetingTexts';
import type { NurseryCompanion, NurseryLanguage } from '../../src/content/nursery/activity';
import { nurseryClipId, nurseryCommonLines } from '../../src/content/nursery/clips';
import { NURSERY_ACTIVITIES } from '../../src/content/nursery/plan';
import { SELECTABLE_COMPANIONS } from '../../src/lib/companionIds';
import { ISLANDS, hintFile } from '../../src/playroom/duradovu/land/islands';
import { letterPages } from '../../src/practice/abc/page/letters';
import { WELCOME_PARTS } from '../../src/welcome/welcomeSequence';
import { toyWords } from '../../src/worlds/deruvozoRera/places';
import type { Speaker, SpokenLanguage } from './voices';

export interface Line {
  file: string;
  text: string;
  speaker: Speaker;
  language: SpokenLanguage;
}

const welcomeLines = WELCOME_PARTS.map(({ id, words }): Line => ({ file: `welcome/${id}`, text: words, speaker: 'pelu', language: 'en' }));

export const letterLines = alphabetLines.map(({ file, ...line }): Line => ({ ...line, file: `alphabet/${file}`, speaker: 'pelu' }));

const bookLines = Object.entries(letterPages).map(([letter, { word }]): Line => ({ file: `abc/uvi${letter}`, text: `${letter} for ${word}`, speaker: 'uvi', language: 'en' }));

/** The letters that dance, and the words that they make. */
const danceLines = [
  ...Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter) => [`letter-${letter.toLowerCase()}`, letter] as const),
  ...toyWords.map((word) => [`en-${word}`, word] as const),
].map(([name, text]): Line => ({ file: `deruvozoRera/${name}`, text, speaker: 'pelu', language: 'en' }));

/** What to do next with each toy of the six islands. */
const islandLines = Object.values(ISLANDS).flatMap(({ key, toys }) =>
  toys.flatMap(({ hint }, toy) =>
    (['en', 'hinglish'] as const).map((written): Line => ({
      file: `duradovu/${hintFile(key, toy, written)}`,
      text: hint[written],
      speaker: 'pelu',
      language: written === 'en' ? 'en' : 'hi',
    })),
  ),
);

/** How companions greet a child at home; these lie beside the other things that belong to companions. */
const greetingLines = SELECTABLE_COMPANIONS.flatMap((speaker) =>
  (['en', 'hi'] as const).flatMap((language): Line[] => {
    const file = `../content/greetings/${speaker}-${language}`;
    return [
      { file, text: greetingTexts[speaker][language], speaker, language },
      { file: `${file}-return`, text: returnPrompt[language], speaker, language },
    ];
  }),
);

interface NurseryLine extends Line {
  key: string;
  speaker: NurseryCompanion;
  written: NurseryLanguage;
}

/** What the app says without asking the service: the activities that open the early weeks, and what companions say in all of them. */
const nurseryTexts = [
  ...NURSERY_ACTIVITIES.filter(({ id }) => id.startsWith('n3-')).map(({ companion, steps, hint }) => ({ companion, texts: [...steps, hint] })),
  ...(['pelu', 'rupo', 'uvi'] as const).map((companion) => ({ companion, texts: Object.values(nurseryCommonLines(companion)) })),
];

export const nurseryLines: readonly NurseryLine[] = [
  ...new Map(
    nurseryTexts.flatMap(({ companion, texts }) =>
      (['en', 'hinglish'] as const).flatMap((written) =>
        texts.map((line): [string, NurseryLine] => {
          const text = line[written];
          const key = nurseryClipId(companion, written, text);
          return [key, { key, file: `nursery/${key}`, text, speaker: companion, written, language: written === 'en' ? 'en' : 'hi' }];
        }),
      ),
    ),
  ).values(),
];

export const lines: readonly Line[] = [...welcomeLines, ...letterLines, ...bookLines, ...danceLines, ...islandLines, ...greetingLines, ...nurseryLines];
