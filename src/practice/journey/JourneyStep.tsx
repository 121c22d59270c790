/*
 * Turns a lesson step into what the child can touch, with one component for each type of step. A
 * choice and a talk step answer at once through `onAnswer`; a building step only sends moves, and
 * its tiles are handed in by the footer of `JourneyLesson`. Nothing is stored or judged here: the
 * chosen option, the laid tiles and the verdict all come in through `play`.
 */
import { StyleSheet, View } from 'react-native';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { PictureText } from '../../scenes/PictureText';
import { Button } from '../../ui/Button';
import { Arrives } from '../../ui/lesson/Arrives';
import { ChoiceButton } from '../../ui/lesson/ChoiceButton';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C, F } from '../../ui/theme';
import { LetterTile, useTileSide } from '../lesson/LetterTile';
import type { JourneyMove, JourneyPlay } from './journeyPlay';
import type { LanguageStep } from './journeyRecords';
import type { JourneyAnswer } from './journeyService';
import { journeyWords } from './journeyWords';

/**
 * Picks the one member of the step union with the given `type`, so each component below sees
 * exactly the fields of its own kind.
 */
type StepOf<Kind extends LanguageStep['type']> = Extract<LanguageStep, { type: Kind }>;

interface StepProps<Kind extends LanguageStep['type']> {
  step: StepOf<Kind>;
  language: JourneyLanguage;
  play: JourneyPlay;
  /** Nothing can be answered now. */
  resting: boolean;
  /**
   * Changes the play without asking for a verdict, such as laying or removing a tile.
   */
  onMove: (move: JourneyMove) => void;
  /**
   * Hands in an answer: an option's index for a choice, a word for a talk step.
   */
  onAnswer: (answer: JourneyAnswer) => void;
}

/** What the child touches on a step. */
export function JourneyStep({ step, ...props }: StepProps<LanguageStep['type']>) {
  // The switch narrows `step` for each component. There is no default, so a new type of step needs
  // its own case, or nothing is returned for it.
  switch (step.type) {
    case 'choice':
      return <Choice step={step} {...props} />;
    case 'build':
      return <Build step={step} {...props} />;
    case 'talk':
      return <Talk step={step} {...props} />;
  }
}

/**
 * Options are keyed by their text, so two equal options in one step would clash. The answer is the
 * option's index, not its text, and `given` is compared with the same index.
 */
function Choice({ step: { options }, language, play: { given, verdict }, resting, onAnswer }: StepProps<'choice'>) {
  const { flat, low } = useLessonRoom();
  // One option of more than 14 characters makes all of them smaller, so that they stay alike. The
  // line height follows: 20 gives 28, and 27 gives 37.8.
  const fontSize = options.some((option) => option.length > 14) ? 20 : 27;
  // Only the touched option changes its look. If option 2 was given, it is `asked` while the
  // verdict is awaited, then `right` or `wrong`; the others stay `open` throughout.
  const lookOf = (index: number) => {
    if (index !== given) return 'open';
    if (!verdict) return 'asked';
    return verdict.correct ? 'right' : 'wrong';
  };
  return (
    <View style={{ gap: flat ? 8 : 12 }}>
      {options.map((option, index) => (
        <ChoiceButton
          key={option}
          place={index}
          look={lookOf(index)}
          verdict={index === given ? verdict : null}
          accessibilityLabel={option}
          aria-disabled={resting}
          disabled={resting}
          onPress={() => onAnswer(index)}
        >
          <PictureText
            text={option}
            language={language === 'hi-IN' ? 'hi' : 'en'}
            pictureSize={low ? 44 : 54}
            style={styles.option}
            textStyle={[styles.optionText, { fontSize, lineHeight: fontSize * 1.4 }]}
          />
        </ChoiceButton>
      ))}
    </View>
  );
}

/**
 * `placed` lists tile indexes in the order they were laid, not letters, so tiles with the same
 * letters stay apart. For the tiles b, o, o, k and `placed` [0, 2], the word shows b and o, and
 * the other o can still be taken from the tray.
 */
function Build({ step: { tiles }, language, play: { placed, verdict }, resting, onMove }: StepProps<'build'>) {
  // The size is worked out from the number of tiles and shared by the word and the tray, so a tile
  // does not change size when it moves.
  const side = useTileSide(tiles.length);
  const words = journeyWords[language];
  // Null until there is a verdict. It comes last in the row's styles, so its colours win over the
  // plain ones.
  const mark = verdict && (verdict.correct ? styles.right : styles.wrong);
  // The row for the word is always at least a tile plus 22 high, so the tray below does not jump
  // when the first tile is laid. Its dashed border turns solid at that moment.
  return (
    <Arrives style={[styles.panel, styles.build]}>
      <View style={[styles.word, { minHeight: side + 22 }, placed.length > 0 && styles.begun, mark]}>
        {placed.length > 0 ? (
          placed.map((tile) => (
            <Arrives key={tile}>
              <LetterTile
                letters={tiles[tile]!}
                side={side}
                label={`${words.remove} ${tiles[tile]}`}
                verdict={verdict}
                disabled={resting}
                onPress={() => onMove({ type: 'remove', tile })}
              />
            </Arrives>
          ))
        ) : (
          <LargeText size={15} font="body" style={styles.quiet}>
            {words.empty}
          </LargeText>
        )}
      </View>
      <View style={styles.tray}>
        {tiles.map((letters, tile) => {
          // A used tile stays in the tray, disabled, so the others keep their places and no index
          // can be laid twice. That also keeps the tile keys in the word unique.
          const used = placed.includes(tile);
          return (
            <LetterTile
              key={tile}
              letters={letters}
              side={side}
              label={letters}
              used={used}
              disabled={resting || used}
              onPress={() => onMove({ type: 'place', tile })}
            />
          );
        })}
      </View>
      <Button variant="ghost" icon="refresh" title="Start again" disabled={resting} onPress={() => onMove({ type: 'clear' })} />
    </Arrives>
  );
}

/**
 * The mission happens away from the screen, so the child or a grown-up reports how it went. Both
 * buttons count as an answer; they differ only in the value sent, `together` or `myself`.
 */
function Talk({ step: { mission, hint }, language, resting, onAnswer }: StepProps<'talk'>) {
  // A flat room gets smaller text and spacing, and the two buttons side by side, to save height.
  const { flat } = useLessonRoom();
  const words = journeyWords[language];
  return (
    <Arrives style={[styles.panel, styles.mission, { padding: flat ? 12 : 18, gap: flat ? 8 : 12 }]}>
      <LargeText size={flat ? 17 : 20} font="strong" translate={false}>
        {mission}
      </LargeText>
      <LargeText size={15} font="body" translate={false} style={styles.quiet}>
        {hint}
      </LargeText>
      <View style={[styles.tries, flat && styles.sideBySide]}>
        <Button title={words.together} icon="people" disabled={resting} onPress={() => onAnswer('together')} />
        <Button variant="secondary" title={words.myself} icon="happy-outline" disabled={resting} onPress={() => onAnswer('myself')} />
      </View>
      <LargeText size={12} font="body" style={styles.quiet}>
        {words.observed}
      </LargeText>
    </Arrives>
  );
}

/**
 * `right` and `wrong` change colours only, while `begun` changes only the border's style, so they
 * can be combined in any order.
 */
const styles = StyleSheet.create({
  option: { flexWrap: 'nowrap', justifyContent: 'space-between', columnGap: 8, paddingLeft: 8 },
  optionText: { fontFamily: F.display },
  panel: { borderRadius: 32, borderWidth: 5, borderColor: C.paper, backgroundColor: C.lilac, boxShadow: '0 6px 0 rgba(46, 42, 59, 0.09)' },
  build: { padding: 14, gap: 14 },
  mission: { backgroundColor: C.yellow },
  word: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 24,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: '#B7A8E6',
    backgroundColor: '#F6F2FF',
  },
  begun: { borderStyle: 'solid' },
  right: { borderColor: '#62B97C', backgroundColor: C.mint },
  wrong: { borderColor: '#EFB49B', backgroundColor: C.peach },
  quiet: { color: C.muted },
  tries: { gap: 10 },
  sideBySide: { flexDirection: 'row', justifyContent: 'center' },
  tray: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
