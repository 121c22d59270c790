/*
 * Draws the answers to one question as cards and hands each tap on to the lesson's run. The run
 * holds which places are selected and how they were judged, so nothing is remembered here and the
 * cards are drawn afresh from it. The layout found from the choices and the font scale decides
 * between column, words, numbers and pictures, and the room on the screen then adjusts sizes and
 * spacing. Pictures report their loading back to the lesson, and the cards stay closed to taps
 * until it calls them ready.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DiscoveryQuestion } from '../content/discovery/lesson';
import { hasWords } from '../lib/hasWords';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { useLearningLanguage } from '../scenes/LearningVisual';
import { PictureText } from '../scenes/PictureText';
import { useAppLanguage } from '../ui/AppLanguage';
import { Icon } from '../ui/Icon';
import { Arrives } from '../ui/lesson/Arrives';
import { LargeText } from '../ui/lesson/LargeText';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C, F } from '../ui/theme';
import { choiceLayout, wordSize } from './choiceLayout';
import { choose } from './run';
import type { LessonRun } from './useLessonRun';

interface ChoicesProps {
  question: DiscoveryQuestion;
  lesson: LessonRun;
  /**
   * Limits the height of the pictures inside the cards. Choices with words alone take no notice of
   * it.
   */
  pictureHeight: number;
}

/**
 * Made once outside the component, so a card gets the same object on every render and a comparison
 * by reference sees no new verdict.
 */
const verdicts = { correct: { correct: true }, incorrect: { correct: false } };

/** The answers of a question. They are chosen here, and checked by the button below. */
export function Choices({ question, lesson: { run, move, pictures }, pictureHeight }: ChoicesProps) {
  const { width, fontScale } = useWindowDimensions();
  const { low, roomy, flat } = useLessonRoom();
  const { t } = useAppLanguage();
  const language = useLearningLanguage();
  const { choices, multi = false } = question;
  const layout = choiceLayout(choices, fontScale);
  const column = layout === 'column';
  // Written alike, or the largest would look like the right one.
  const short = choices.every(({ label }) => label.length < 12);
  // On a phone held sideways the fourth in a column would lie out of sight.
  const paired = column && flat && short && choices.length > 3;
  // The width is divided by the font scale because enlarged text leaves less room: a window 390
  // wide at scale 1.5 counts as 260. In other layouts this is false, which a style list skips.
  const fitted = layout === 'words' && { fontSize: wordSize(choices, width / fontScale, roomy ? 26 : 21) };
  // A paired column keeps its letters and rows but wraps at 48% a card, so four answers stand two
  // by two instead of one below the other.
  return (
    <View role={multi ? 'group' : 'radiogroup'} aria-label={t('Answer choices')} style={[{ gap: low ? 6 : 10 }, (!column || paired) && styles.beside]}>
      {choices.map(({ label, visual, showLabel = false }, place) => {
        // A choice is known by its place, not its label, so two equal labels stay apart. The order
        // of the choices must not change while the step is open, or the selection would move to
        // other answers.
        const chosen = run.selected.includes(place);
        // The outcome belongs to the whole selection: with several answers allowed, all chosen
        // cards turn right together. Cards that were not chosen show no verdict.
        const right = chosen && run.outcome === 'correct';
        // There are letters for eight choices, places 0 to 7, so place 2 is C. The badge in a
        // column and the spoken name of a choice without a picture both use them.
        const letter = 'ABCDEFGH'[place];
        // A choice with at least one visual part is drawn as a picture. Unless its label is to be
        // shown, it is read out by number, place 0 as Picture 1, so that the label does not give
        // the answer away.
        const pictured = visual.length > 0;
        // A wrong answer leaves the cards open for another try, and only a correct one closes
        // them. The tap works on the run that move passes in, not on the one this render was drawn
        // from. A new picture scope is a new key, so the pictures are mounted again and load anew.
        return (
          <View key={place} style={layout === 'pictures' || paired ? styles.half : !column && styles.equal}>
            <Arrives after={place * 70} style={styles.full}>
              <LivelyButton
                role={multi ? 'checkbox' : 'radio'}
                testID={`discovery-choice-${place}`}
                aria-label={pictured && !showLabel ? t(`Picture ${place + 1}`) : label}
                aria-checked={chosen}
                aria-selected={chosen}
                disabled={run.outcome === 'correct' || !pictures.ready}
                fills
                verdict={chosen && run.outcome ? verdicts[run.outcome] : null}
                onPress={() => move((now) => choose(now, place, question))}
                style={[styles.choice, { minHeight: low ? 58 : roomy ? 92 : 64, padding: pictured ? 6 : layout === 'words' ? 4 : 8 }, column && styles.row, chosen && styles.chosen, right && styles.right]}
              >
                {column && (
                  <View aria-hidden style={styles.badge}>
                    <LargeText size={16} font="strong" translate={false} style={styles.letter}>{letter}</LargeText>
                  </View>
                )}
                {pictured ? (
                  <View style={styles.content}>
                    <DiscoveryVisual key={pictures.scope} parts={visual} compact assessment maxImageHeight={pictureHeight} imageScope={`choice-${place}`} onImageState={pictures.report} />
                    {showLabel && <LargeText size={16} font="strong" translate={false}>{label}</LargeText>}
                  </View>
                ) : (
                  <View style={styles.content}>
                    <PictureText text={label} illustrated language={language} assessmentLabel={t(`Choice ${letter}`)} large={layout === 'numbers'} pictureSize={hasWords(label) ? 34 : low ? 44 : roomy ? 84 : 62} textStyle={[styles.text, short ? styles.short : styles.long, roomy && styles.roomy, fitted]} />
                  </View>
                )}
                {chosen && (
                  <View style={styles.sign}>
                    <Icon name={right ? 'checkmark-circle' : multi ? 'checkbox' : 'radio-button-on'} size={24} color={right ? '#2F7D5B' : C.accent} />
                  </View>
                )}
              </LivelyButton>
            </Arrives>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Where these are combined the later entry wins: right follows chosen and turns its blue to mint,
 * and the fitted word size comes last, over short, long and roomy.
 */
const styles = StyleSheet.create({
  beside: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  equal: { flex: 1 },
  half: { width: '48%' },
  full: { flexGrow: 1 },
  choice: { gap: 8, alignItems: 'center', justifyContent: 'center', borderRadius: 24, borderWidth: 2, borderBottomWidth: 6, borderColor: C.line, backgroundColor: C.paper },
  row: { flexDirection: 'row' },
  chosen: { borderColor: C.accent, backgroundColor: C.blue },
  right: { borderColor: '#62B97C', backgroundColor: C.mint },
  badge: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center', backgroundColor: C.lilac },
  letter: { color: C.purple },
  content: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 4 },
  text: { textAlign: 'center' },
  long: { fontSize: 17, lineHeight: 23 },
  short: { fontFamily: F.strong, fontSize: 21, lineHeight: 30 },
  roomy: { fontSize: 26, lineHeight: 36 },
  // On the corner, where no short answer reaches.
  sign: { position: 'absolute', top: -9, right: -7, borderRadius: 12, backgroundColor: C.paper },
});
