import { coverKey, type CoverKey } from '../../src/stories/covers/coverKey';
import type { StoryAge, StoryLanguage, StoryLength, StoryRole, StoryTheme } from '../../src/stories/storyChoices';

export interface StoryWish {
  cast: { name: string; role: StoryRole }[];
  theme: StoryTheme;
  /** The parent's own idea, for the theme "custom". */
  theme_prompt: string;
  language: StoryLanguage;
  age_band: StoryAge;
  length: StoryLength;
}

const joined = (names: string[], and: string) =>
  names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} ${and} ${names.at(-1)}`;

export function makeStory({ cast, language }: StoryWish, _draw: () => number = Math.random): { title: string; text: string; cover_key: CoverKey } {
  const all = joined(cast.map(({ name }) => name.trim()), language === 'hi' ? 'और' : 'and');
  const [title, ...paragraphs] =
    language === 'hi'
      ? [
          'छत वाली बारिश',
          `बारिश का पहला दिन था। छत पर कौन था? ${all}!`,
          'टप! एक बूँद नाक पर गिरी। टप-टप! दो बूँदें चप्पल में गिरीं।',
          'फिर बादल ज़ोर से गरजा, और सब एक ही छाते के नीचे आ गए। छाता छोटा था, पर हँसी बड़ी थी।',
        ]
      : [
          'Rain on the Terrace',
          `It was the first day of rain. Who was on the terrace? ${all}!`,
          'Plip! One drop fell on a nose. Plip, plip! Two drops fell into a slipper.',
          'Then the cloud gave a great big rumble, and everybody came under one umbrella. The umbrella was small, but the laugh was big.',
        ];
  return { title: title!, text: paragraphs.join('\n'), cover_key: 'rain' };
}

/** A name and a picture for a story that somebody has written. */
export function suggestPresentation(text: string, language: StoryLanguage): { title: string; cover_key: CoverKey } {
  return { title: language === 'hi' ? 'हमारी कहानी' : 'Our Story', cover_key: coverKey({ text }) };
}
