/*
 * Turns a snapshot of the child's place in an activity into the words the companion says. The
 * language comes from the activity, and openingOf supplies a first line for the phase. A request
 * for help is answered first; otherwise the phase selects the text, and in questions and kindness
 * the child's answer decides between the task, praise and a hint. Nothing is stored between calls,
 * so the moment must carry all that matters.
 */
import type { TextPair, WeeklyActivity } from '../content/weekly/activity';
import { hasWords } from '../lib/hasWords';
import { mannerLesson } from './mannerLessons';

/**
 * A new phase needs its own case in weeklyNarration, whose switch has no default; openingOf would
 * give it the introduction.
 */
export type WeeklyPhase = 'intro' | 'prayer' | 'learn' | 'questions' | 'away' | 'kindness' | 'save' | 'done';

/** Where the child is in an activity, as far as the companion's words depend on it. */
export interface WeeklyMoment {
  activity: WeeklyActivity;
  buddyName: string;
  phase: WeeklyPhase;
  /**
   * Counted from 0. An index past the last question leaves only the opening, or the teaching when
   * help is asked for.
   */
  question: number;
  /**
   * The place of the chosen answer, null before a choice. 0 is a real choice, so test against null
   * and not for truth.
   */
  selected: number | null;
  help: boolean;
  prayer?: string;
  mannerAnswer: number | null;
  mannerTurn: 'picture' | 'practice';
  modelLine?: string;
  /** Things are dragged into baskets; there is nothing to choose. */
  construction: boolean;
  /**
   * When set, this outranks selected, so a task with nothing to choose can still be judged right
   * or wrong.
   */
  responseOutcome: 'correct' | 'incorrect' | null;
}

/**
 * Fits a line that is nothing but a sum, such as '61 − 20', with either a minus sign or a hyphen.
 * '61 − 20 = 41' doesn't fit.
 */
const bareSum = /^\s*\d+\s*[+−-]\s*\d+\s*$/;

/**
 * One choice without words is enough to replace the whole list with the general line. Closing full
 * stops and dandas are cut before joining, so 'Red.' and 'Blue.' are said as 'Red. Blue' without
 * doubled stops.
 */
function choiceLine(choices: readonly string[], hindi: boolean) {
  if (choices.some((choice) => !hasWords(choice))) return hindi ? 'चित्र वाले विकल्प देखकर एक चुनो।' : 'Look at the picture choices and choose one.';
  return (hindi ? 'तुम चुन सकते हो: ' : 'You can choose: ') + choices.map((choice) => choice.trim().replace(/[.।]+$/, '')).join('. ');
}

/** Said once everything has been tried. */
const partingWords: TextPair = { en: 'You took part and tried. Tell your grown-up one thing you discovered.', hi: 'तुमने भाग लिया और कोशिश की। किसी बड़े को एक सीखी बात बताओ।' };

function openingOf({ phase, buddyName, mannerTurn }: WeeklyMoment): TextPair {
  switch (phase) {
    case 'questions':
      return { en: 'Look at the picture. What do you think?', hi: 'तस्वीर देखो। तुम्हें क्या लगता है?' };
    case 'away':
      return { en: 'Now let’s try it away from the screen. Come back when you’re ready.', hi: 'अब स्क्रीन से दूर कोशिश करें। तैयार होकर वापस आओ।' };
    case 'kindness':
      return mannerTurn === 'practice'
        ? { en: 'My turn first. Then it’s your turn!', hi: 'पहले मेरी बारी। फिर तुम्हारी बारी!' }
        : { en: 'Let’s look at our friends. How can we be kind?', hi: 'अपने दोस्तों को देखो। हम दयालु कैसे बन सकते हैं?' };
    case 'save':
    case 'done':
      return partingWords;
    default:
      return { en: `I’m ${buddyName}. Let’s look, think, and try this together.`, hi: `मैं ${buddyName} हूँ। आओ, साथ देखें, सोचें और कोशिश करें।` };
  }
}

const prayerHelp: TextPair = { en: 'Listen, or say these words with me. A grown-up can read them too.', hi: 'सुनो या मेरे साथ ये शब्द कहो। कोई बड़ा भी पढ़ सकता है।' };
const awayHelp: TextPair = { en: 'Ask a grown-up to try with you. You can point, draw, or say your idea.', hi: 'किसी बड़े को साथ कोशिश करने के लिए बुलाओ। इशारे से, बनाकर या बोलकर बताओ।' };
const nextStep: TextPair = { en: 'Ready? Let’s take the next step.', hi: 'तैयार हो? अगला कदम लें।' };
const lookAgain: TextPair = { en: 'Let’s look again.', hi: 'फिर देखो।' };
const basketTask: TextPair = { en: 'Drag the objects into the baskets. Give everyone a fair share.', hi: 'चीज़ें टोकरियों में खींचकर रखो। सबको बराबर हिस्सा दो।' };
const practiseNow: TextPair = { en: 'Now let’s practise together.', hi: 'अब साथ में अभ्यास करें।' };
const saveLine: TextPair = { en: 'You explored and practised kindness. Finish to keep your place.', hi: 'तुमने खोज की और दयालुता का अभ्यास किया। अपनी प्रगति सहेजो।' };

/** What the companion says now, in the activity's own language; nothing when there is nothing to say. */
export function weeklyNarration(moment: WeeklyMoment): string {
  const { activity, phase, help, selected, mannerAnswer, mannerTurn, modelLine, responseOutcome } = moment;
  const side = activity.language;
  const hindi = side === 'hi';
  const opening = openingOf(moment)[side];
  // The model line replaces the teaching only while learning, and an empty one falls back to it.
  const teaching = (phase === 'learn' && modelLine) || activity.teaching;
  const question = activity.questions[moment.question];
  const lesson = mannerLesson(activity.manner);

  // Stands before the switch, so help also replaces the feedback on an answer already given.
  if (help) {
    if (phase === 'questions') return question?.hint || activity.teaching;
    // While the picture is shown, help gives only the hint; in the practice turn it repeats the
    // model words and the child's part.
    if (phase === 'kindness') return mannerTurn === 'picture' ? lesson.hint[side] : `${lesson.model[side]} ${lesson.practice[side]}`;
    if (phase === 'away') return awayHelp[side];
    if (phase === 'prayer') return prayerHelp[side];
    return phase === 'done' ? activity.parent_prompt[side] : teaching;
  }

  switch (phase) {
    case 'prayer':
      return moment.prayer ?? '';
    case 'intro':
    case 'learn':
      return `${opening}\n${teaching}`;
    case 'questions': {
      if (!question) return opening;
      if (selected !== null || responseOutcome) {
        // With an outcome of 'correct', the explanation is said even if selected differs from the
        // answer. Without an outcome, selected is compared with it.
        const right = responseOutcome ? responseOutcome === 'correct' : selected === question.answer;
        return right ? `${question.explanation} ${nextStep[side]}` : `${lookAgain[side]} ${question.hint}`;
      }
      // The prompt says a bare sum in its own words.
      const scene = activity.id.endsWith('-numbers') && bareSum.test(question.scene) ? '' : question.scene;
      // The filter drops a scene left blank above, which would otherwise put an empty line into
      // the speech.
      return [opening, scene, question.prompt, moment.construction ? basketTask[side] : choiceLine(question.choices, hindi)].filter(Boolean).join('\n');
    }
    case 'away':
      return `${opening}\n${activity.away}`;
    case 'kindness':
      if (mannerTurn === 'practice') return [opening, lesson.model[side], lesson.practice[side]].join('\n');
      // Only null means unanswered, since 0 is the first choice.
      if (mannerAnswer === null) return [opening, lesson.context[side], lesson.prompt[side], choiceLine(lesson.choices[side], hindi)].join('\n');
      // A wrong answer gets the hint alone, without the invitation to practise.
      return mannerAnswer === lesson.answer ? `${lesson.feedback[side]} ${practiseNow[side]}` : lesson.hint[side];
    case 'save':
      return saveLine[side];
    case 'done':
      return `${opening} ${activity.parent_prompt[side]}`;
  }
}
