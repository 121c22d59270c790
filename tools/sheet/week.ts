/**
 * `npm run sheet week CLASS NUMBER`: a class's week as the child will meet it. Each activity is a row: what is taught, then
 * each question with its picture, its answers, and the little idea that its words call.
 */
import type { ClassLevel } from '../../src/account/profileRules';
import { ALL_CLASSES } from '../../src/content/classes';
import type { WeeklyActivity } from '../../src/content/weekly/activity';
import { assessmentScene, learningScenes } from '../../src/content/weekly/learningScenes';
import { littleIdeas, sharedIdea, weeklyModelLine } from '../../src/content/weekly/littleIdeas';
import { PUBLISHED_WEEKS, weeklyActivities } from '../../src/content/weekly/lookups';
import { hasWords } from '../../src/lib/hasWords';
import { storyMotionForActivity } from '../../src/scenes/teaching/motion';
import { assessmentVisualSource } from '../../src/weekly/activity/questionPictures';
import { activityQuestionFamily } from '../../src/weekly/activityFamilies';
import { presentWeeklyActivity } from '../../src/weekly/presentActivity';
import { weeklyArtwork } from '../../src/weekly/weeklyArtwork';
import { beside, framed, height, inner, lineArt, moved, nothing, partsArt, sceneArt, stack, thingsRow, width, words } from '../lessonSheet';
import type { SheetLayout, SheetPicture } from './render';

/**
 * The first picture of an activity: title, picture, teaching text, a note on how the learning step
 * is presented, and what to try away from the screen.
 */
function taught(activity: WeeklyActivity, classId: ClassLevel): SheetPicture {
  const { id, title, teaching, art, away, away_steps: steps = [] } = activity;
  const film = storyMotionForActivity(id);
  const parts = weeklyArtwork(id)?.teaching ?? [];
  const scene = learningScenes(id)?.teaching;
  // The first source that has something wins: a learning scene, then artwork parts, then the
  // activity's own line art.
  const shown = scene ? sceneArt(scene, inner, 130) : parts.length ? partsArt(parts, inner, 130) : lineArt(art, inner);
  // A film outranks little ideas, and these outrank a shared idea. The last text stands when none
  // of them exists.
  const model = film ? `film “${film}” alone` : littleIdeas(activity, classId).length ? 'little ideas, one for each question' : (sharedIdea(id) ?? 'the picture and the teaching text');
  const line = weeklyModelLine(activity);
  // At least 1, because an activity without steps would otherwise divide by zero; `tried` is built
  // even then, though the frame shows `away` instead.
  const step = inner / Math.max(1, steps.length);
  const tried = beside(steps.map(({ caption, scene: shows }, place) => stack([words(`${place + 1}. ${caption}`, { size: 13, room: step - 8 }), sceneArt(shows, step - 8, 80)], 4)), inner);
  return framed(
    id,
    [
      words(title, { size: 21, strong: true }),
      shown,
      words(teaching, { size: 16 }),
      words(`Learning step: ${model}${line && line !== teaching ? `. Spoken: “${line}”` : ''}`, { size: 13, colour: '#8a5a36' }),
      steps.length ? tried : words(away, { size: 14, colour: '#3f8f5f' }),
    ],
    '#f1f7ea',
  );
}

/**
 * One question as a framed picture. `place` counts from 0 and indexes the questions, assessment
 * scenes, artwork and little ideas alike, so these lists must keep the same order; only the
 * heading adds 1.
 */
function asked(activity: WeeklyActivity, classId: ClassLevel, place: number): SheetPicture {
  const { id, questions } = activity;
  const { prompt, scene, choices, answer, hint, event } = questions[place]!;
  const entry = assessmentScene(id, place);
  const art = weeklyArtwork(id)?.questions[place];
  const source = assessmentVisualSource(entry, { event: event !== undefined, artwork: (art?.visual.length ?? 0) > 0, authored: scene !== '' });
  // Functions, not finished pictures, so that only the chosen source is drawn. The `!` marks rely
  // on this: without an event, building the `event` picture would throw. For 3 birds and 2
  // arriving, that row holds five.
  const shown = {
    semantic: () => sceneArt(entry!.scene!, inner),
    event: () => stack([thingsRow(Array<string>(event!.initial + event!.arriving).fill('bird'), inner, 40), words(`${event!.initial} birds, ${event!.arriving} fly in`, { size: 13, colour: '#777' })]),
    artwork: () => partsArt(art!.visual, inner),
    authored: () => lineArt(scene, inner),
    empty: () => nothing,
  }[source]();
  // A sharing scene shows no row of answers, though they are still built below.
  const shares = entry?.scene?.kind === 'share';
  // With four choices, each column is a quarter of the inner width less 8, which leaves a gap
  // between the boxes.
  const column = inner / choices.length - 8;
  // Once an assessment entry exists, the artwork's choices are ignored, even for a choice the
  // entry has no picture for; that one falls back to its text.
  const pictureOf = (index: number) => {
    const own = entry?.choices?.[index];
    const parts = entry ? [] : (art?.choices[index] ?? []);
    return own ? sceneArt(own, column, 90) : parts.length ? partsArt(parts, column, 90) : null;
  };
  const answers = choices.map((choice, index) => {
    const pictured = pictureOf(index);
    // A pictured choice keeps its text only if it contains words; without a picture the text
    // always stays, or the box would be empty.
    const text = pictured && !hasWords(choice) ? nothing : lineArt(choice, column, 15, 46);
    const { art: both, high } = stack([pictured ?? nothing, text], 4);
    // The box is 14 higher than its content, which moves down 7 to leave equal space above and
    // below. The right answer has the thicker, green border.
    return { art: `<rect width="${column}" height="${high + 14}" rx="10" fill="#fff" stroke="${index === answer ? '#46a093' : '#ddd'}" stroke-width="${index === answer ? 4 : 2}"/>${moved(0, 7, both)}`, high: high + 14 };
  });
  // The empty object covers a question without a little idea, whose last line then stays blank.
  const { model, numberKind } = littleIdeas(activity, classId)[place] ?? {};
  return framed(`${place + 1} · ${activityQuestionFamily(id, place) ?? 'answers at a tap'} · ${source}`, [
    shown,
    ...(source !== 'authored' && scene && scene !== prompt ? [words(`heard, too: ${scene}`, { size: 13, colour: '#777' })] : []),
    words(prompt, { size: 19, strong: true }),
    shares ? nothing : beside(answers, inner),
    words(`Hint: ${hint}`, { size: 14, colour: '#777' }),
    words(model || numberKind ? `Little idea before: ${model?.kind ?? numberKind}` : '', { size: 15, colour: '#b94860', strong: true }),
  ]);
}

/**
 * Skips the runtime, the script and the sheet's name; class and week follow, and both may be left
 * out.
 */
const [, , , wantedClass, wantedWeek] = process.argv;
/**
 * No class means all classes, while an unknown one matches nothing and gives an empty sheet.
 */
const classes = ALL_CLASSES.filter(({ id }) => !wantedClass || id === wantedClass);
const weeks = wantedWeek ? [Number(wantedWeek)] : PUBLISHED_WEEKS;

export const layout: SheetLayout = { columns: 4, width, height, small: 0 };
export default classes.flatMap(({ id: classId }) =>
  weeks.flatMap((week) =>
    weeklyActivities(classId, week).flatMap((written) => {
      // Both kinds of picture take the presented activity, not the written one. Three questions
      // make four pictures, which is one full row of the four columns.
      const activity = presentWeeklyActivity(written, classId);
      return [taught(activity, classId), ...activity.questions.map((_, place) => asked(activity, classId, place))];
    }),
  ),
);
