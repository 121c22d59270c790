/** The first maths lessons ask with the pictures of the first week's number games. */
import type { LearningScene } from '../learningScene';
import type { VisualPart } from '../visualPart';
import { assessmentScene } from '../weekly/learningScenes';
import { weeklyActivity } from '../weekly/lookups';
import type { DiscoveryLesson, DiscoveryQuestion } from './lesson';

const early = new Set(['nursery-maths', 'lkg-maths', 'ukg-maths', 'class-1-maths', 'class-2-maths']);

const picture = (scene: LearningScene, label: string): readonly VisualPart[] => [{ type: 'learning-scene', scene, label }];

/**
 * A weekly scene for the whole question comes first; otherwise the answers may get one picture
 * each. If the weekly activity offers neither, the question stays as written.
 */
function withWeeklyScene(question: DiscoveryQuestion, weekly: string, place: number): DiscoveryQuestion {
  const { scene, choices } = assessmentScene(weekly, place) ?? {};
  if (scene) return { ...question, visual: picture(scene, question.prompt) };
  if (!choices) return question;
  // An answer keeps its own picture wherever it stands.
  const texts = weeklyActivity(weekly)?.activity.questions[place]?.choices ?? [];
  return {
    ...question,
    visual: [],
    choices: question.choices.map((choice) => {
      // Matches by text, not by position. With weekly texts "2", "3", "4", the label "3" finds
      // index 1 and takes that picture. An unknown label gives index -1, hence no picture, and the
      // choice stays unchanged.
      const shown = choices[texts.indexOf(choice.label)];
      return shown ? { ...choice, visual: picture(shown, 'Picture choice') } : choice;
    }),
  };
}

export function addMathsScenes(lesson: DiscoveryLesson): DiscoveryLesson {
  const { id, grade, version, questions } = lesson;
  if (!early.has(id)) return lesson;
  const shares = id === 'class-2-maths';
  return {
    ...lesson,
    version: shares ? 4 : version,
    questions: questions.map((question, place) => {
      // Place 3 is the fourth question, which the weekly scenes don't reach. This added picture
      // goes together with the version 4 set above.
      if (shares && place === 3) return { ...question, visual: picture({ kind: 'share', object: 'block', total: 8, friends: 2 }, question.prompt) };
      return place < 3 ? withWeeklyScene(question, `w1-${grade}-numbers`, place) : question;
    }),
  };
}
