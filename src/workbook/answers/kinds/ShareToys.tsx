/*
 * Lets a child lay four toys on two mats in any split and then say how many there are altogether.
 * Each tap adds a mat number to `allocation`, and from this list come the pile that is left, the
 * toys on each mat and whether the total may be asked. The question about the total takes up its
 * room but stays hidden and untouchable until the last toy is laid. Split and total are submitted
 * together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { InSight } from '../../../ui/InSight';
import { Pressable } from '../../../ui/Pressable';
import { C } from '../../../ui/theme';
import { useFlat } from '../../../ui/useFlat';
import { WorkbookObjectPicture } from '../../pictures/WorkbookObjectPicture';
import { AnswerButton, AnswerText, BesidePicture, CheckButton, styles as all, useAnswering, type AnsweringProps } from '../answering';

const texts = {
  here: both('Put next toy here', 'अगला खिलौना यहाँ रखो'),
  total: both('How many toys altogether now?', 'अब कुल कितने खिलौने हैं?'),
  check: both('Check my groups', 'मेरे समूह जाँचें'),
  again: both('Place them again', 'फिर से रखो'),
};

/**
 * Sets the pile, the end of laying and the limit in `put`, so these can't drift apart.
 */
const toys = 4;

/**
 * Draws both the pile and the toys on a mat. The minimum height keeps the pile's row open when its
 * last toy has gone, so the mats below don't jump. On a mat the z-index falls from `count` to 1,
 * which puts earlier toys in front of later ones.
 */
const Toys = ({ count, size, onMat = false }: { count: number; size: number; onMat?: boolean }) => (
  <View pointerEvents="none" aria-hidden style={[styles.toys, { minHeight: size }, onMat && styles.onMat]}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={onMat && [styles.close, { zIndex: count - index }]}>
        <WorkbookObjectPicture kind="toy" size={size} vectorOnly={false} />
      </View>
    ))}
  </View>
);

/** Toys are laid on two mats, however the child likes, and then counted. */
export function ShareToys({ spec, onSubmit }: AnsweringProps) {
  const { disabled } = useAnswering();
  // One entry for each toy laid, naming its mat, in the order of laying. [0, 1, 1] means one toy
  // on the first mat, two on the second and 4 - 3 = 1 still in the pile.
  const [allocation, setAllocation] = useState<readonly number[]>([]);
  const [total, setTotal] = useState<string>();
  const flat = useFlat();
  const placed = allocation.length === toys;
  // Works on the state as it is when the update runs, because quick taps can arrive before the
  // next render. Checking the length in here, and not only through `disabled`, keeps a fifth toy
  // out.
  const put = (mat: number) => setAllocation((before) => (before.length < toys ? [...before, mat] : before));
  return (
    <BesidePicture
      share={2}
      level
      picture={
        <>
          <Toys count={toys - allocation.length} size={60} />
          <View style={all.row}>
            {[0, 1].map((mat) => (
              <View key={mat} style={styles.place}>
                {/* The button below says the same to those who can't see the mat. */}
                <Pressable aria-hidden everyTap disabled={disabled || placed} onPress={() => put(mat)} style={[styles.mat, flat && styles.low]}>
                  <WorkbookObjectPicture kind="mat" size={92} vectorOnly={false} />
                  <Toys count={allocation.filter((own) => own === mat).length} size={48} onMat />
                </Pressable>
                <AnswerButton text={texts.here} icon="arrow-up-circle-outline" everyTap disabled={placed} onPress={() => put(mat)} />
              </View>
            ))}
          </View>
        </>
      }
    >
      {/* It has its room from the start: nothing may move under a finger that is still laying toys. */}
      <InSight when={placed}>
        <View aria-hidden={!placed} pointerEvents={placed ? 'auto' : 'none'} style={[all.column, !placed && styles.unasked]}>
          <AnswerText text={texts.total} look="heading" />
          <View style={all.row}>
            {spec.parts[0]?.choices.map((choice) => (
              <AnswerButton
                key={choice.id}
                text={choice}
                chosen={total === choice.id}
                disabled={!placed}
                onPress={() => setTotal(choice.id)}
                style={[all.share, flat && styles.quarter]}
              />
            ))}
          </View>
        </View>
      </InSight>
      <CheckButton
        text={texts.check}
        disabled={!placed || !total}
        onPress={() => total && onSubmit({ allocation, values: { total: [total] } })}
      />
      <AnswerButton
        text={texts.again}
        icon="refresh-outline"
        variant="ghost"
        onPress={() => {
          setAllocation([]);
          // The old total must go along with the toys. Otherwise it would still be chosen when the
          // fourth toy is laid again, and the check would open without the question being
          // answered.
          setTotal(undefined);
        }}
      />
    </BesidePicture>
  );
}

/**
 * `wrap-reverse` fills the lowest row first, so the first two toys are in front. A toy of size 48
 * with margins of -3 takes 42 of the mat's 92: two need 84 and fit, a third would need 126 and
 * wraps. The top margin of -23 lets the rows overlap.
 */
const styles = StyleSheet.create({
  toys: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'center', gap: 4 },
  place: { flex: 1, minWidth: 130, gap: 8 },
  mat: { height: 132, alignItems: 'center', justifyContent: 'flex-end', borderRadius: 22, backgroundColor: C.paper },
  low: { height: 108 },
  /** Two sit in front and two behind, where the mat is narrower. */
  onMat: { position: 'absolute', bottom: 25, width: 92, gap: 0 },
  close: { marginTop: -23, marginHorizontal: -3 },
  quarter: { flexBasis: '40%' },
  unasked: { opacity: 0 },
});
