/*
 * Lays out the answers of a question as radio buttons and shows which one is picked and how it was
 * judged. The pictures are made first, because `choiceRows` needs to know which answers have one
 * before it chooses a column, a row or a grid. The measured width goes into that choice too, so
 * the list can be arranged anew after its first layout. The pick and the verdict belong to the
 * caller: a press only reports its index through `onChoose`.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { LivelyButton } from '../../ui/lesson/LivelyButton';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { choiceRows } from './choiceRows';
import type { ChoiceTrialState } from './choiceTrial';

interface ActivityChoiceListProps {
  items: readonly string[];
  /**
   * `candidate` is the index that is picked, `submitted` the index that was checked. Either is
   * null when there is none.
   */
  trial: Pick<ChoiceTrialState, 'candidate' | 'submitted'>;
  confirmedCorrect: boolean;
  onChoose: (index: number) => void;
  /** What a screen reader says for an answer. */
  nameOf: (text: string, index: number) => string;
  renderPicture: (index: number) => ReactNode;
  renderText: (text: string, index: number) => ReactNode;
  /** Short answers may stand side by side. */
  compactGrid: boolean;
  /**
   * The least height of an answer, whatever its text or picture needs.
   */
  minTarget: number;
  language: string;
  disabled: boolean;
}

/** The answers of a question. One is picked, and then checked. */
export function ActivityChoiceList({ items, trial, confirmedCorrect, onChoose, nameOf, renderPicture, renderText, compactGrid, minTarget, language, disabled }: ActivityChoiceListProps) {
  // Goes into the choice of rows, so the arrangement may depend on the text size set on the
  // device.
  const { fontScale } = useWindowDimensions();
  const { low } = useLessonRoom();
  // Stays 0 until the first layout, so `choiceRows` has to cope with 0. A layout that reports no
  // width is ignored and the last good one is kept.
  const [width, setWidth] = useState(0);
  // These same nodes are shown further down, so `renderPicture` runs once for each answer in a
  // render.
  const pictures = items.map((_, index) => renderPicture(index));
  const rows = choiceRows({ items, pictured: pictures.map(Boolean), width, fontScale, compactGrid });
  // After a check every answer is closed, the unpicked ones too, until `submitted` is null again.
  const closed = disabled || trial.submitted !== null;
  const beside = rows.kind !== 'column';
  return (
    <View
      role="radiogroup"
      aria-label={language === 'hi' ? 'उत्तर के विकल्प' : 'Answer choices'}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setWidth(nativeEvent.layout.width)}
      style={[styles.list, { gap: low ? 6 : 10 }, beside && styles.beside]}
    >
      {items.map((text, index) => {
        const marked = trial.candidate === index;
        // The pick alone isn't enough. With candidate 2 and nothing submitted, answer 2 is marked
        // but not right; it turns right once submitted is 2 and `confirmedCorrect` is true.
        const right = marked && confirmedCorrect && trial.submitted === index;
        // In a grid each answer takes the share from `choiceRows`. A last one that is to be
        // centred gets 26% on both sides, which leaves 48% of the width for it. In a row all are
        // equally wide, and in a column no style is needed.
        const place = rows.kind === 'grid' ? { width: rows.share, marginHorizontal: rows.centresLast && index === items.length - 1 ? ('26%' as const) : undefined } : rows.kind === 'row' && styles.equal;
        return (
          <View key={index} style={place}>
            <Arrives after={index * 70} style={styles.full}>
              <LivelyButton
                role="radio"
                testID={`activity-choice-${index}`}
                aria-label={nameOf(text, index)}
                aria-checked={marked}
                aria-selected={marked}
                disabled={closed}
                fills
                verdict={trial.submitted === index ? verdicts[confirmedCorrect ? 'right' : 'wrong'] : null}
                onPress={() => onChoose(index)}
                style={[styles.choice, { minHeight: minTarget, padding: low ? 6 : 14 }, beside && styles.middle, marked && styles.marked, right && styles.right]}
              >
                {pictures[index] && <View style={styles.picture}>{pictures[index]}</View>}
                {renderText(text, index)}
                {marked && (
                  <View style={styles.sign}>
                    <Icon name={right ? 'checkmark-circle' : 'radio-button-on'} size={23} color={right ? '#2F7D5B' : C.accent} />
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
 * Kept outside the component, so that a verdict is the same object at every render.
 */
const verdicts = { right: { correct: true }, wrong: { correct: false } };

/**
 * `marked` and `right` both set the border and the background. `right` comes later in the button's
 * style list, so its colours win for a correct answer.
 */
const styles = StyleSheet.create({
  list: { width: '100%' },
  beside: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  equal: { flex: 1 },
  full: { flexGrow: 1 },
  choice: { gap: 8, borderRadius: 24, borderWidth: 2, borderBottomWidth: 6, borderColor: C.line, justifyContent: 'center', backgroundColor: C.paper },
  middle: { alignItems: 'center' },
  marked: { borderColor: C.accent, backgroundColor: C.blue },
  right: { borderColor: '#62B97C', backgroundColor: C.mint },
  picture: { width: '100%', maxWidth: 160, alignSelf: 'center' },
  // On the corner, where no short answer reaches.
  sign: { position: 'absolute', top: -9, right: -7, borderRadius: 12, backgroundColor: C.paper },
});
