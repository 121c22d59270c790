import { englishLessons } from './english';
import { hindiLessons } from './hindi';
import { lessonsPerWeek, type JourneyLanguage, type LanguageLesson, type LessonText } from './lesson';

const lessonsOf = (language: JourneyLanguage, texts: readonly LessonText[]) =>
  texts.map(({ title, goal, icon, words, steps }, index): LanguageLesson => {
    const number = index + 1;
    const id = `lj-v1-${language.slice(0, 2)}-${number}`;
    return {
      id,
      language,
      number,
      week: Math.ceil(number / lessonsPerWeek),
      day: (index % lessonsPerWeek) + 1,
      title,
      goal,
      icon,
      words,
      steps: steps.map((step, place) => ({ ...step, id: `${id}-${place}` })),
    };
  });

/** The lessons with their answers. The app itself is told them by the service, which keeps the answers to itself. */
export const languageManifest = {
  version: 'language-journey-v1',
  total_weeks: 48,
  published_weeks: 2,
  lessons_per_week: lessonsPerWeek,
  lessons: [...lessonsOf('en-IN', englishLessons), ...lessonsOf('hi-IN', hindiLessons)],
} as const;
