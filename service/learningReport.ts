/*
 * Turns what was kept of a child into the report a parent reads. For each language, the question
 * logs are sorted into skills by the slot of their activity, tallied into tries, and the tally is
 * turned into a state. Talking takes another path: it comes from the journey's lessons and is
 * reported as seen, without being judged. Nothing is stored here, and the moment is passed in, so
 * the same child and moment give the same report.
 */
import { languageManifest } from '../src/content/journey/journey';
import type { JourneyLanguage } from '../src/content/journey/lesson';
import type { Slot } from '../src/content/weekly/activity';
import { activityPlace } from '../src/content/weekly/place';
import type { ChildLearningReport, LanguageReport, ReadingObservation, SkillReport, SkillState } from '../src/parent/learningReport/learningReport';
import type { Child } from './families';
import { finishedLessons } from './journeyProgress';
import { evaluate, type KeptObservation } from './observations';

interface SkillWords {
  label: string;
  tip: string;
}

/**
 * The keys must equal the slots that activityPlace gives, since trials are matched by them. Their
 * order is the order of the skills in the report.
 */
const classSkills: Record<JourneyLanguage, Partial<Record<Slot, SkillWords>>> = {
  'en-IN': {
    numbers: { label: 'Counting and numbers', tip: 'Lay out spoons for everyone at home, and count them together, one touch for each.' },
    notice: { label: 'Looking closely', tip: 'Look at one leaf together. Ask: What do you see? Then wait a little.' },
    pattern: { label: 'What comes next', tip: 'Clap, clap, stamp! Do it twice, and let your child go on.' },
    create: { label: 'Ideas and friends', tip: 'Stop in the middle of a bedtime story and ask: What could they do now?' },
    english: { label: 'English words and sounds', tip: 'Pick a sound, like sss, and find things in the kitchen that start with it.' },
  },
  'hi-IN': {
    hindi: { label: 'Hindi ke shabd aur aawaazein', tip: 'Rasoi mein ek cheez uthaiye aur saath boliye: aam! Phir poochhiye, aa se aur kya hota hai?' },
  },
};
const talkSkill: Record<JourneyLanguage, SkillWords> = {
  'en-IN': { label: 'Talking together', tip: 'Let your child tell one thing about today. Listen to the end before you ask.' },
  'hi-IN': { label: 'Saath baat karna', tip: 'Bachche se aaj ki ek baat suniye. Poori sunne ke baad hi sawaal poochhiye.' },
};

const week = 7 * 86_400_000;
const triesBeforeJudging = 3;

/**
 * A question with an answer adds one to either opportunities or inconclusive, while observations
 * counts single events. Wrong, then a hint, then right makes 1 opportunity, 1 helped, none alone
 * and 3 observations.
 */
interface Tries {
  opportunities: number;
  helped: number;
  inconclusive: number;
  observations: number;
  /** When the child was right at once and without help. */
  alone: number[];
}

/** What the first answer to each question tells, and whether help led to the right one. */
function triesOf(trials: readonly KeptObservation[][]): Tries {
  const tries: Tries = { opportunities: 0, helped: 0, inconclusive: 0, observations: trials.flat().length, alone: [] };
  for (const question of trials) {
    const log = question.map(({ event }) => event);
    const answers = question.filter(({ event }) => event.event_type === 'response_submitted').sort((one, other) => one.event.interaction_seq - other.event.interaction_seq);
    // The whole log goes along, since hints and help are events of their own beside the answers.
    const results = answers.map(({ event }) => evaluate(event, log));
    const [first] = results;
    if (!first) continue;
    // The first answer decides: if it cannot be judged, a later right one does not rescue the
    // question.
    if (first.evaluation_status !== 'resolved' || first.correct === null) {
      tries.inconclusive += 1;
      continue;
    }
    tries.opportunities += 1;
    const right = results.find(({ correct }) => correct);
    // Support counts as help unless it is exactly false, so a null or a text here also keeps the
    // question out of alone.
    const help = right && Object.values(right.support).some((given) => given !== false);
    // The same object means right at the first answer. Right at a later one without help adds to
    // neither count.
    if (help) tries.helped += 1;
    else if (right === first) tries.alone.push(Date.parse(answers[0]!.receipt.committed_at));
  }
  return tries;
}

/**
 * A state's place in this list is its level in the report, so a new order would change the
 * numbers.
 */
const levels: readonly SkillState[] = ['not_assessed', 'getting_to_know', 'practising', 'independent', 'retained'];

function stateOf({ opportunities, inconclusive, alone }: Tries): SkillState {
  if (!opportunities) return inconclusive ? 'getting_to_know' : 'not_assessed';
  if (opportunities < triesBeforeJudging) return 'getting_to_know';
  // Independent needs three right alone and two thirds of the opportunities. 4 of 6 pass, as 12 is
  // not below 12; 4 of 7 give 12 against 14 and stay practising.
  if (alone.length < triesBeforeJudging || alone.length * 3 < opportunities * 2) return 'practising';
  return Math.max(...alone) - Math.min(...alone) >= week ? 'retained' : 'independent';
}

function languageReport({ observations = {}, journeys = {} }: Child, language: JourneyLanguage, now: Date): LanguageReport {
  const trials = Object.values(observations).flatMap((log) => log.trials());
  const skills = Object.entries(classSkills[language]).map(([slot, words]): SkillReport => {
    // The first event speaks for its whole trial. An activity without a known place matches no
    // slot and is left out.
    const tries = triesOf(trials.filter(([first]) => activityPlace(first!.event.activity_id)?.slot === slot));
    const { alone, ...counts } = tries;
    const state = stateOf(tries);
    return { skill: slot, ...words, state, level: levels.indexOf(state), ...counts, independent_successes: alone.length };
  });

  const lessons = languageManifest.lessons.filter((lesson) => lesson.language === language);
  const journey = journeys[language] ?? [];
  const reading = journey.flatMap(({ talked, finished }, index): ReadingObservation[] => {
    // Journey and lessons are paired by position, so a journey must not be longer than the
    // language's list.
    const { id, steps } = lessons[index]!;
    // Whoever talked before the answer was kept has no entry.
    if (!talked) return [];
    // Six days after the finish is still fresh, exactly seven is not.
    const fresh = finished !== undefined && now.getTime() - Date.parse(finished) < week;
    return [{ item_id: id, text: steps.at(-1)!.prompt, observation: talked === 'myself' ? 'alone' : 'helped', fresh }];
  });
  const state = reading.length ? 'observed' : 'not_assessed';
  const untried = { level: 0, opportunities: 0, independent_successes: 0, helped: 0, inconclusive: 0 };
  return {
    language,
    skills: [...skills, { skill: 'talk', ...talkSkill[language], state, ...untried, observations: reading.length }],
    recommendations: skills.filter((skill) => skill.state === 'practising').map(({ tip }) => tip),
    foundations: { note: '', completed: lessons.slice(0, finishedLessons(journey)).map(({ title }) => title), reading },
  };
}

/** What a parent reads about the child’s learning: counted where it was seen, and otherwise not assessed. */
export function learningReport(child: Child, now: Date): ChildLearningReport {
  const weeks = Object.values(child.weeks ?? {});
  const lessons = Object.values(child.journeys ?? {}).flat();
  const finished = weeks.flatMap(({ completed }) => Object.keys(completed)).length + finishedLessons(lessons);
  // Sessions and completed are joined by key: with a and b begun and b completed, b counts once,
  // which gives 2 begun and 1 finished. So finished cannot exceed begun, a report the app would
  // refuse.
  const begun = weeks.flatMap(({ sessions, completed }) => Object.keys({ ...sessions, ...completed })).length + lessons.length;
  return {
    generated_at: now.toISOString(),
    sessions: begun,
    completed_sessions: finished,
    detailed: child.observations !== undefined,
    note: '',
    languages: [languageReport(child, 'en-IN', now), languageReport(child, 'hi-IN', now)],
  };
}
