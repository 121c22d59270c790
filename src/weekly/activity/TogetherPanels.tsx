/*
 * Draws the parts of a weekly activity that follow the questions: trying the idea away from the
 * screen, practising a kind habit, and the closing pages. The panels keep no state. They read the
 * attempt they are given, and the two that react to taps change it by handing a function to move.
 * The room and window size decide whether pictures stand above the words or beside them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';
import { SpokenText } from '../../companion/SpokenText';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { learningScenes } from '../../content/weekly/learningScenes';
import { ChildScene } from '../../scenes/ChildScene';
import { MannerPicture } from '../../scenes/manners/MannerPicture';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { ChoiceButton } from '../../ui/lesson/ChoiceButton';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Pressable } from '../../ui/Pressable';
import { ScenePicture } from '../../ui/ScenePicture';
import { C } from '../../ui/theme';
import type { MannerLesson } from '../mannerLessons';
import { chooseManner, togglePrompt, type Attempt } from './attempt';
import { moments } from './moments';

interface PanelProps {
  activity: WeeklyActivity;
  attempt: Attempt;
  move: (next: (attempt: Attempt) => Attempt) => void;
}

/** A picture and its words. */
function Moment({ source, sign, children }: { source: ImageSourcePropType; sign?: ReactNode; children: ReactNode }) {
  // In a flat room the picture and the words share one row in equal halves; otherwise the picture
  // stands on top. The sign is drawn inside the picture's box, so it can be placed against its
  // corner.
  const { flat } = useLessonRoom();
  return (
    <View style={[styles.panel, flat && styles.beside]}>
      <View style={[styles.moment, flat && styles.half]}>
        <ScenePicture source={source} style={styles.scene} />
        {sign}
      </View>
      <View style={[styles.panel, flat && styles.half]}>{children}</View>
    </View>
  );
}

/** The phone is put down, and the idea is tried with the hands. */
export function AwayPanel({ activity }: { activity: WeeklyActivity }) {
  // The activity's own steps are preferred, and the general picture with the activity's away text
  // steps in only when there are none on record. An empty list still counts as present, because ??
  // looks for null or undefined and not for length.
  const steps = learningScenes(activity.id)?.away;
  const { low } = useLessonRoom();
  return (
    <View style={[styles.panel, !low && styles.aboveFlowers]}>
      <LargeText size={24} accessibilityRole="header">
        Your turn, away from the screen
      </LargeText>
      {steps?.map(({ scene, caption }, index) => (
        <View key={index} style={styles.awayStep}>
          <SpokenText strong>{`${index + 1}. ${caption}`}</SpokenText>
          <ChildScene scene={scene} compact />
        </View>
      )) ?? (
        <Moment
          source={moments.putAway}
          sign={
            <View style={styles.leaf}>
              <Icon name="leaf" size={34} color="#3F8F5F" />
            </View>
          }
        >
          <SpokenText size={20} strong>
            {activity.away}
          </SpokenText>
        </Moment>
      )}
      <LargeText size={15} font="body">
        Try it with a grown-up. Come back when you’re ready.
      </LargeText>
    </View>
  );
}

interface KindnessPanelProps extends PanelProps {
  lesson: MannerLesson;
  buddyName: string;
  busy: boolean;
}

/** A kind habit: first in a picture, then as a little play with the grown-up. */
export function KindnessPanel({ activity: { language }, attempt: { mannerTurn, mannerAnswer }, lesson, buddyName, busy, move }: KindnessPanelProps) {
  // Before a choice mannerAnswer is null, so this is false then as well as after a wrong answer.
  // The markup tells the two apart by testing for null itself.
  const right = mannerAnswer === lesson.answer;
  const practising = mannerTurn === 'practice';
  const { height } = useWindowDimensions();
  const { flat, low } = useLessonRoom();
  // While there is something to choose, the answers begin on the same screen.
  const small = low && !flat && !practising;
  // The picture grows with the window but not below 200. At a height of 800 it is 216 wide while
  // choosing and 288 while practising; at 700 the choosing width would be 189 and is raised to
  // 200. Beside the words it is a fixed 130, and the style caps it at the room there is.
  const width = flat || small ? 130 : Math.max(200, height * (practising ? 0.36 : 0.27));
  // In a flat row the picture side has flex 0.5 against 1, which gives it a third. Only the chosen
  // answer changes its look. After a wrong one the hint appears and all answers stay open for
  // another try; the right one locks them, as does busy. Each choice is keyed by its text, so the
  // texts of one lesson must differ.
  return (
    <View style={styles.panel}>
      <LargeText size={22} accessibilityRole="header">
        {practising ? 'Let’s try it together.' : 'What could our friend do?'}
      </LargeText>
      <View style={[styles.panel, flat && styles.beside]}>
        <View style={[styles.panel, flat && styles.third, small && styles.beside]}>
          <View style={[styles.picture, { width }]}>
            <MannerPicture scene={lesson.scene} language={language} demonstrate={practising} />
          </View>
          {!practising && (
            <View style={small && styles.words}>
              <SpokenText>{lesson.context[language]}</SpokenText>
            </View>
          )}
        </View>
        <View style={[styles.panel, flat && styles.half]}>
          {practising ? (
            <>
              <View style={styles.card}>
                <LargeText size={14} font="strong">{`${buddyName} shows you`}</LargeText>
                <SpokenText>{lesson.model[language]}</SpokenText>
              </View>
              <View style={styles.card}>
                <SpokenText size={20} strong>
                  {lesson.practice[language]}
                </SpokenText>
                <LargeText size={15} font="body">
                  Say it, point, or act it out with a grown-up. Take your time.
                </LargeText>
              </View>
            </>
          ) : (
            <>
              <SpokenText size={20} strong>
                {lesson.prompt[language]}
              </SpokenText>
              {lesson.choices[language].map((choice, index) => (
                <ChoiceButton
                  key={choice}
                  place={index}
                  look={mannerAnswer !== index ? 'open' : right ? 'right' : 'wrong'}
                  disabled={right || busy}
                  accessibilityLabel={choice}
                  onPress={() => move((now) => chooseManner(now, index))}
                >
                  <SpokenText style={styles.left}>{choice}</SpokenText>
                </ChoiceButton>
              ))}
              {mannerAnswer !== null && (
                <View aria-live="polite" style={styles.card}>
                  <SpokenText>{(right ? lesson.feedback : lesson.hint)[language]}</SpokenText>
                </View>
              )}
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Only tells the child what comes next. Nothing is saved by showing it, and it takes no props, so
 * its words are the same for every activity.
 */
export const SavePanel = () => (
  <Arrives style={styles.card}>
    <Moment source={moments.kept}>
      <LargeText size={22}>You explored and practised kindness.</LargeText>
      <LargeText size={16} font="body">
        Finish to keep your place in this week.
      </LargeText>
    </Moment>
  </Arrives>
);

/**
 * The saved flag separates a finished activity from a preview and changes icon, colour and heading
 * together, so a preview never shows the star. Whether the prompt is open lives in the attempt
 * too, which is why the button sends togglePrompt through move instead of keeping a state of its
 * own.
 */
export function DonePanel({ activity, attempt: { saved, promptOpen }, move }: PanelProps) {
  return (
    <View style={styles.panel}>
      <Arrives style={styles.star}>
        <Icon name={saved ? 'star' : 'eye'} size={64} color={saved ? '#F0B429' : C.accent} />
      </Arrives>
      <LargeText size={26} accessibilityRole="header" aria-live="polite">
        {saved ? 'Activity complete!' : 'Preview complete. Progress was not saved.'}
      </LargeText>
      <View style={styles.card}>
        <Pressable accessibilityRole="button" aria-expanded={promptOpen} onPress={() => move(togglePrompt)} style={styles.opener}>
          <LargeText size={17} font="strong">
            Tell your grown-up
          </LargeText>
          <Icon name={promptOpen ? 'chevron-up' : 'chevron-down'} size={22} />
        </Pressable>
        {promptOpen && <SpokenText>{activity.parent_prompt[activity.language]}</SpokenText>}
      </View>
    </View>
  );
}

/**
 * The fixed aspect ratio gives a scene its height before the picture has loaded: at the full width
 * of 400 it is about 211 high. The leaf hangs 6 and 10 over the picture's corner, so the box
 * around it must not clip.
 */
const styles = StyleSheet.create({
  panel: { gap: 12 },
  // The words at the end of a long page would stand among the flowers.
  aboveFlowers: { paddingBottom: 64 },
  awayStep: { gap: 6 },
  moment: { width: '100%', maxWidth: 400, alignSelf: 'center' },
  scene: { aspectRatio: 360 / 190, borderRadius: 24 },
  leaf: { position: 'absolute', right: -6, bottom: -10, padding: 9, borderRadius: 26, backgroundColor: C.paper },
  picture: { alignSelf: 'center', maxWidth: '100%' },
  beside: { flexDirection: 'row' },
  half: { flex: 1 },
  words: { flex: 1, justifyContent: 'center' },
  third: { flex: 0.5 },
  card: { gap: 8, borderRadius: 26, padding: 16, backgroundColor: C.paper },
  left: { textAlign: 'left' },
  star: { alignItems: 'center' },
  opener: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
