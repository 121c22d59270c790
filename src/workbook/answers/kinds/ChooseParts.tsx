/*
 * Leads through the parts of a step one at a time and hands in all choices together at the end.
 * Choices are kept by part id, so going back shows what was chosen before and lets it be changed.
 * Each part must have a choice before the button leads on, and on the last part the same button
 * submits.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { InSight } from '../../../ui/InSight';
import { useLessonRoom } from '../../../ui/lesson/useLessonRoom';
import { WorkbookObjectPicture } from '../../pictures/WorkbookObjectPicture';
import { AnswerButton, AnswerText, BesidePicture, CheckButton, styles as all, useAnswering, type AnsweringProps } from '../answering';
import { NumberLine } from '../NumberLine';
import { WorkbookChoiceButton } from '../WorkbookChoiceButton';

const texts = {
  // The part number counts from 1, so the caller adds one to the index.
  part: (part: number, of: number) => both(`Part ${part} of ${of}`, `भाग ${part} / ${of}`),
  next: both('Next part', 'अगला भाग'),
  previous: both('Previous part', 'पिछला भाग'),
  check: both('Check my response', 'मेरा जवाब जाँचें'),
};

/** One question after the other, all of them checked together. */
export function ChooseParts({ spec: { parts }, onSubmit }: AnsweringProps) {
  const { hi, disabled } = useAnswering();
  const { low } = useLessonRoom();
  const [index, setIndex] = useState(0);
  const [values, setValues] = useState<Readonly<Record<string, readonly string[]>>>({});
  const part = parts[index];
  // A step without parts shows nothing, and the code below can rely on a part.
  if (!part) return null;

  const { id, choices, correct, max = 1, pointLine, stimulus } = part;
  const chosen = values[id] ?? [];
  // Several choices are allowed as soon as more than one is correct, even where max is left out
  // and falls back to 1.
  const several = correct.length > 1 || max > 1;
  const choose = (choice: string) => {
    // With several allowed, a tap on a chosen card takes it away and a tap on another adds it:
    // ['a'] becomes ['a', 'b'], then ['b'] after tapping “a”. With only one allowed, a tap
    // replaces the choice, and tapping it again leaves it chosen. Nothing stops at max here; the
    // judge turns too many into “not_yet”.
    const others = several ? chosen.filter((other) => other !== choice) : [];
    setValues({ ...values, [id]: several && chosen.includes(choice) ? others : [...others, choice] });
  };
  const cards = (
    <View style={all.row}>
      {choices.map((choice) => (
        <WorkbookChoiceButton
          key={choice.id}
          choice={choice}
          hi={hi}
          selected={chosen.includes(choice.id)}
          // None of four stands alone in a row of its own.
          half={choices.length === 4}
          disabled={disabled}
          onPress={() => choose(choice.id)}
        />
      ))}
    </View>
  );
  const last = index === parts.length - 1;
  return (
    <View style={all.column}>
      <InSight when={index} above>
        <View style={[all.column, low && styles.low]}>
          <AnswerText text={part} look="heading" />
          {parts.length > 1 && <AnswerText text={texts.part(index + 1, parts.length)} look="small" />}
          {pointLine ? (
            <NumberLine points={choices} chosen={chosen[0]} onChoose={choose} hi={hi} disabled={disabled} />
          ) : stimulus ? (
            <BesidePicture
              share={0.45}
              picture={
                <View style={styles.card}>
                  <WorkbookObjectPicture kind={stimulus.kind} color={stimulus.color} size={stimulus.size} vectorOnly={false} />
                </View>
              }
            >
              {cards}
            </BesidePicture>
          ) : (
            cards
          )}
          <CheckButton
            text={last ? texts.check : texts.next}
            icon={last ? undefined : 'arrow-forward'}
            disabled={chosen.length === 0}
            onPress={() => (last ? onSubmit({ values }) : setIndex(index + 1))}
          />
        </View>
      </InSight>
      {index > 0 && <AnswerButton text={texts.previous} icon="arrow-back" variant="ghost" onPress={() => setIndex(index - 1)} />}
    </View>
  );
}

const styles = StyleSheet.create({ low: { gap: 8 }, card: { alignSelf: 'center' } });
