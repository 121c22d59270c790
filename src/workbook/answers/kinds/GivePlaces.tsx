/*
 * Pairs toys with places and hands the result to `onSubmit`; nothing is judged here. One toy is
 * selected at a time, and a tap on a place or on the no-place button writes the answer of that toy
 * into `pairing`. The name under a toy, its fading, its cross and the small guests on the places
 * are all drawn from that one list. The selection doesn't move on by itself, so the next toy has
 * to be tapped before its place. The check button opens once each toy has an answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { AppText } from '../../../ui/AppText';
import { Icon } from '../../../ui/Icon';
import { Pressable } from '../../../ui/Pressable';
import { C, F } from '../../../ui/theme';
import { useFlat } from '../../../ui/useFlat';
import { WorkbookObjectPicture } from '../../pictures/WorkbookObjectPicture';
import { AnswerButton, AnswerText, BesidePicture, CheckButton, useAnswering, type AnsweringProps } from '../answering';

const texts = {
  toy: both('Toy ', 'खिलौना '),
  place: both('Place ', 'जगह '),
  nowhere: both('No place', 'जगह नहीं'),
  // Takes the number the child sees, counted from 1, so the caller adds one to the index:
  // `selected` 0 asks about toy 1.
  choose: (toy: number) => both(`Choose one place for toy ${toy}. A place can be used only once.`, `खिलौना ${toy} के लिए एक जगह चुनो। एक जगह एक बार ही है।`),
  none: both('This toy has no place', 'इस खिलौने की जगह नहीं'),
  check: both('Check the pairs', 'जोड़ियाँ जाँचें'),
};

/**
 * Shares the list with place indexes, which start at 0, so it can't be mistaken for one. It is a
 * real answer and is submitted as such, unlike undefined, which marks a toy still waiting.
 */
const noPlace = -1;
/**
 * Lists the indexes below `many`: 3 gives [0, 1, 2], and 0 gives an empty list.
 */
const count = (many: number) => Array.from({ length: many }, (_, index) => index);

/** Each toy gets a place of its own, or none. Nothing keeps two toys from one place: that is what the child finds out. */
export function GivePlaces({ spec: { stepId, pairCounts: [toys, places] = [0, 0] }, onSubmit }: AnsweringProps) {
  const { say, disabled } = useAnswering();
  // One entry for each toy, at the toy's index. React runs the initializer on the first render
  // only, so the length is settled when the component mounts.
  const [pairing, setPairing] = useState<readonly (number | undefined)[]>(() => count(toys).map(() => undefined));
  const [selected, setSelected] = useState(0);
  // The end of the step id changes only the two pictures; pairing works the same with either set.
  const [toy, place] = stepId.endsWith('S03') ? ['doll', 'seat'] : ['bear', 'mat'];
  // Replaces the entry of the selected toy and keeps the others, so a second tap corrects the
  // first. With `selected` 1, giving place 2 turns [0, undefined, undefined] into [0, 2,
  // undefined].
  const give = (to: number) => setPairing(pairing.map((before, index) => (index === selected ? to : before)));
  // Leaves out the waiting toys but keeps `noPlace`: [2, undefined, -1] becomes [2, -1], which is
  // too short for three toys and keeps the check shut. When it is full, its indexes match the toys
  // again, which the submitted pairing relies on.
  const given = pairing.flatMap((to) => (to === undefined ? [] : [to]));
  // Undefined and `noPlace` must be sorted out before the sum, or a toy without a place would be
  // shown as 0. Place index 0 reads as 1, like the number on the place itself.
  const nameOf = (to: number | undefined) => (to === undefined ? '?' : to === noPlace ? say(texts.nowhere) : `${to + 1}`);
  const flat = useFlat();
  // Built once and shown in one of two spots: between the toys and the places, or beside the
  // picture when the layout is flat.
  const ask = <AnswerText text={texts.choose(selected + 1)} look={flat ? 'small' : 'body'} />;
  return (
    <BesidePicture
      share={2}
      picture={
        <>
          <View style={styles.row}>
            {pairing.map((to, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                accessibilityLabel={`${say(texts.toy)}${index + 1}`}
                aria-selected={index === selected}
                disabled={disabled}
                onPress={() => setSelected(index)}
                style={[styles.toy, index === selected && styles.selected]}
              >
                <View style={[to !== undefined && to !== noPlace && styles.away, disabled && styles.dim]}>
                  <WorkbookObjectPicture kind={toy!} size={70} vectorOnly={false} />
                </View>
                {to === noPlace && (
                  <View style={styles.cross}>
                    <Icon name="close-circle" size={30} color={C.coral} />
                  </View>
                )}
                <AppText translate={false} style={styles.number}>
                  {nameOf(to)}
                </AppText>
              </Pressable>
            ))}
          </View>
          {!flat && ask}
          <View style={styles.row}>
            {count(places).map((index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                accessibilityLabel={`${say(texts.place)}${index + 1}`}
                disabled={disabled}
                onPress={() => give(index)}
                style={({ pressed }) => [styles.place, pressed && styles.pressed]}
              >
                <WorkbookObjectPicture kind={place!} size={76} vectorOnly={false} />
                <View pointerEvents="none" style={styles.guests}>
                  {pairing.map((to, guest) => to === index && <WorkbookObjectPicture key={guest} kind={toy!} size={46} vectorOnly={false} />)}
                </View>
                <AppText translate={false} style={styles.number}>
                  {index + 1}
                </AppText>
              </Pressable>
            ))}
          </View>
        </>
      }
    >
      {flat && ask}
      <AnswerButton text={texts.none} icon="close-circle-outline" variant="secondary" onPress={() => give(noPlace)} />
      <CheckButton text={texts.check} disabled={given.length < toys} onPress={() => onSubmit({ pairing: given })} />
    </BesidePicture>
  );
}

/**
 * A selected toy has border 3 and padding 4, any other border 1 and padding 6. Both add up to 7,
 * so nothing shifts when the selection moves; change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', gap: 4 },
  toy: { alignItems: 'center', minWidth: 84, padding: 6, borderRadius: 20, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  selected: { borderWidth: 3, borderColor: C.accent, padding: 4 },
  /** It sits on its place now. */
  away: { opacity: 0.35 },
  dim: { opacity: 0.65 },
  cross: { position: 'absolute', top: 3, right: 3 },
  place: { alignItems: 'center', minWidth: 84, padding: 4, borderRadius: 20, backgroundColor: '#FFFFFFB0' },
  pressed: { backgroundColor: C.lilac },
  guests: { position: 'absolute', top: 12, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  number: { fontSize: 17, lineHeight: 24, fontFamily: F.strong, textAlign: 'center' },
});
