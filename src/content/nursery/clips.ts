import { sha256Utf8 } from '../../lib/sha256';
import type { NurseryActivity, NurseryClips, NurseryCompanion, NurseryLanguage, NurseryRow, NurseryText } from './activity';

/** Names the recording of a line, so that a changed line can never play an old recording. */
export function nurseryClipId(companion: NurseryCompanion, language: NurseryLanguage, text: string): string {
  return `${companion}-${language}-${sha256Utf8(text).slice(0, 14)}`;
}

export function nurseryClips(
  row: Pick<NurseryRow, 'steps' | 'hint'>,
  companion: NurseryCompanion,
): Record<NurseryLanguage, NurseryClips> {
  const clips = (language: NurseryLanguage): NurseryClips => ({
    steps: row.steps.map((step) => nurseryClipId(companion, language, step[language])),
    hint: nurseryClipId(companion, language, row.hint[language]),
  });
  return { en: clips('en'), hinglish: clips('hinglish') };
}

/** Heard before every activity, so it is over soon. */
const welcome: Record<NurseryCompanion, NurseryText> = {
  pelu: { en: 'Hello, I’m Varumi!', hinglish: 'Main Varumi hoon. Saath try karein!' },
  rupo: { en: 'Hello, I’m Rupo!', hinglish: 'Main Rupo hoon. Chalo discover karein!' },
  uvi: { en: 'Hello, I’m Uvi!', hinglish: 'Main Uvi hoon. Saath dhoondhein!' },
};

const sharedLines = {
  demo: { en: 'Watch my hand, then you try!', hinglish: 'Mera haath dekho, phir tum karo!' },
  change: { en: 'Look again. You can change your answer.', hinglish: 'Phir se dekho. Jawab badal lo.' },
  // Heard more often than any other line: short and calm.
  success: { en: 'Yes, well done!', hinglish: 'Wah, shaabaash!' },
  complete: { en: 'Lovely! Tell your grown-up what you tried.', hinglish: 'Bahut badhiya! Ghar mein batao, tumne kya kiya.' },
  lookAgain: { en: 'Look once more before we go on.', hinglish: 'Aage badhne se pehle ek baar phir dekho.' },
} satisfies Record<string, NurseryText>;

type CommonLine = 'welcome' | keyof typeof sharedLines;

/** The lines a companion says in every activity. */
export function nurseryCommonLines(companion: NurseryCompanion): Record<CommonLine, NurseryText> {
  return { welcome: welcome[companion], ...sharedLines };
}

function commonAudio(companion: NurseryCompanion): Record<NurseryLanguage, Record<CommonLine, string>> {
  const lines = Object.entries(nurseryCommonLines(companion));
  const clips = (language: NurseryLanguage) =>
    Object.fromEntries(lines.map(([name, text]) => [name, nurseryClipId(companion, language, text[language])]));
  return { en: clips('en'), hinglish: clips('hinglish') } as Record<NurseryLanguage, Record<CommonLine, string>>;
}

export const NURSERY_COMMON_AUDIO = {
  pelu: commonAudio('pelu'),
  rupo: commonAudio('rupo'),
  uvi: commonAudio('uvi'),
};

export interface NurseryScript {
  readonly text: string;
  readonly companion: NurseryCompanion;
  readonly language: NurseryLanguage;
}

const rampGuess: NurseryText = {
  en: 'Which ramp will be faster? Choose one, or just roll.',
  hinglish: 'Kaunsa ramp zyada tez hoga? Ek chuno, ya bas roll karo.',
};

/**
 * What each clip of these activities says. The whole plan has over a thousand lines to digest, half a second on
 * a slow phone, so the app asks for the one activity that is open.
 */
export function nurseryScripts(activities: readonly NurseryActivity[]): ReadonlyMap<string, NurseryScript> {
  const scripts = new Map<string, NurseryScript>();
  for (const { audio, companion, steps, hint, ...setup } of activities) {
    for (const language of ['en', 'hinglish'] as const) {
      const { steps: stepClips, hint: hintClip } = audio[language];
      stepClips.forEach((clip, index) => scripts.set(clip, { text: steps[index]![language], companion, language }));
      scripts.set(hintClip, { text: hint[language], companion, language });
    }
    if (setup.kind !== 'initial') continue;
    for (const word of [setup.config.cue, ...setup.config.choices]) {
      scripts.set(`nursery-word-${word}`, { text: word, companion, language: 'en' });
    }
  }
  for (const language of ['en', 'hinglish'] as const) {
    scripts.set(`nursery-ramp-guess-${language}`, { text: rampGuess[language], companion: 'rupo', language });
  }
  return scripts;
}
