/*
 * Lets a child build an amount for each part of a step, by adding and removing pictured objects or
 * by picking a number. The amounts sit in one list in the order of the parts, and each button
 * changes a single entry of it. Checking turns the list into values keyed by part id, with each
 * count as text, because the judge compares it with choice ids: counts of 2 and 8 for tens and
 * ones become ['2'] and ['8'].
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { inks } from '../../../pictures/palette';
import { path } from '../../../pictures/shapes';
import { InSight } from '../../../ui/InSight';
import { C } from '../../../ui/theme';
import { bead, beadTones, tenBeads } from '../../drawing/marks';
import { Sketch } from '../../drawing/Sketch';
import { starPath } from '../../pictures/objects/star';
import { AnswerButton, AnswerText, styles as all, useAnswering, type AnsweringProps } from '../answering';

const texts = {
  add: both('Add one', 'एक जोड़ो'),
  remove: both('Remove one', 'एक हटाओ'),
  check: both('Check what I built', 'जो बनाया उसे जाँचें'),
};

/**
 * Holds for the pictured objects only; an amount picked as a number may be larger, such as 28.
 */
const most = 10;

/**
 * The size serves both as the drawing's own units and as its size on screen. The height is also
 * the least height of the row, so the buttons below don't move when the first object appears or
 * the last one goes.
 */
const counters = {
  'ten-bundle': { wide: 86, high: 60, art: tenBeads({ width: 86, height: 57, left: 11, top: 21, apart: 22 }) },
  star: { wide: 35, high: 35, art: path(starPath(17.5, 19, 17), inks.honey[2]) + path(starPath(16.8, 18.2, 13), inks.honey[1]) },
  dot: { wide: 35, high: 35, art: bead(17.5, 17.5, 16, beadTones.peach) },
};

/** Amounts are put together piece by piece. */
export function BuildCounts({ spec: { parts, buildObjects = [] }, onSubmit }: AnsweringProps) {
  const { disabled } = useAnswering();
  // Made once, from the parts of the first render, so another step needs a remount. A part left
  // untouched is handed in as “0”, which counts as an answer and not as a missing one.
  const [counts, setCounts] = useState<readonly number[]>(() => parts.map(() => 0));
  // Works on the latest counts and not on those of the last render, so two quick taps on “add”
  // give 2 and not 1. The floor of 0 holds for whatever change is asked for.
  const change = (part: number, to: (count: number) => number) =>
    setCounts((before) => before.map((own, index) => (index === part ? Math.max(0, to(own)) : own)));
  return (
    <View style={all.column}>
      {parts.map((part, index) => {
        const count = counts[index]!;
        // Objects are matched to parts by place; a part without an entry is built from dots. For
        // “number” the choice ids are turned into numbers, so they have to be numeric.
        const object = buildObjects[index] ?? 'dot';
        return (
          // The first is begun with what is to be built still in sight.
          <InSight key={part.id} when={index === 0 && !disabled}>
            <View style={styles.panel}>
              <AnswerText text={part} look="heading" />
              {object === 'number' ? (
                <View style={all.row}>
                  {part.choices.map((choice) => (
                    <AnswerButton key={choice.id} text={choice} chosen={count === Number(choice.id)} onPress={() => change(index, () => Number(choice.id))} style={all.share} />
                  ))}
                </View>
              ) : (
                <>
                  <View pointerEvents="none" style={[styles.counters, { minHeight: counters[object].high }]}>
                    {Array.from({ length: count }, (_, place) => (
                      <Sketch key={place} {...counters[object]} width={counters[object].wide} height={counters[object].high} />
                    ))}
                  </View>
                  <View style={all.row}>
                    <AnswerButton
                      text={texts.add}
                      icon="add-circle-outline"
                      everyTap
                      disabled={count === most}
                      onPress={() => change(index, (before) => Math.min(most, before + 1))}
                      style={all.share}
                    />
                    <AnswerButton
                      text={texts.remove}
                      icon="remove-circle-outline"
                      variant="secondary"
                      everyTap
                      disabled={count === 0}
                      onPress={() => change(index, (before) => before - 1)}
                      style={all.share}
                    />
                  </View>
                </>
              )}
            </View>
          </InSight>
        );
      })}
      <AnswerButton
        text={texts.check}
        icon="checkmark-circle-outline"
        onPress={() => onSubmit({ values: Object.fromEntries(parts.map(({ id }, index) => [id, [`${counts[index]}`]])) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10, padding: 12, borderRadius: 22, backgroundColor: C.paper },
  counters: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
});
