/*
 * Leads through a list of clues, one at a time, over the same row of pictures. The place in the
 * list and the last picture tapped are the whole state, and both are gone when the component
 * unmounts. A tap is compared with the object of the current clue; a match closes the pictures and
 * brings the button to the next clue. After the last clue the recap takes the place of the prompt,
 * and the round can begin again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DiscoveryObservation as Observation } from '../content/discovery/lesson';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { Button } from '../ui/Button';
import { LargeText } from '../ui/lesson/LargeText';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { C } from '../ui/theme';

/** Clues that a child answers by pointing at a picture, with a grown-up beside it. Nothing of it is kept. */
export function DiscoveryObservation({ observation: { model, targets, objects, recap } }: { observation: Observation }) {
  // Runs from 0 to the number of targets, one past the last. With three targets, places 0 to 2 are
  // clues and 3 is the recap.
  const [place, setPlace] = useState(0);
  const [picked, setPicked] = useState('');
  // Undefined once the clues are through, and at once if there are no targets. The rest of the
  // component takes that as the sign for the recap.
  const clue = targets[place];
  // The check for undefined comes first, because at the recap there is no clue whose object could
  // be read.
  const found = clue !== undefined && picked === clue.object;
  // The pick has to be cleared along with the move. Otherwise, if the next clue asked for the same
  // object, it would count as found before the child had pointed at anything.
  const turnTo = (next: number) => {
    setPlace(next);
    setPicked('');
  };
  return (
    <View style={styles.panel}>
      <LargeText size={14} font="body" translate={false}>{model}</LargeText>
      <LargeText size={18} font="strong" translate={false}>{clue ? clue.prompt : recap}</LargeText>
      <View style={styles.row}>
        {objects.map(({ id, label, visual }) => {
          // A wrong pick stays marked until another picture is tapped, which simply replaces it.
          // No tries are counted.
          const chosen = picked === id;
          return (
            <View key={id} style={styles.share}>
              <LivelyButton
                fills
                aria-label={label}
                aria-selected={chosen}
                disabled={!clue || found}
                verdict={chosen ? (found ? right : wrong) : null}
                onPress={() => setPicked(id)}
                style={[styles.object, chosen && styles.chosen, chosen && found && styles.found]}
              >
                <DiscoveryVisual parts={visual} compact maxImageHeight={72} />
                <LargeText size={15} font="strong" translate={false} maxFontSizeMultiplier={1}>{label}</LargeText>
              </LivelyButton>
            </View>
          );
        })}
      </View>
      {clue && (
        <View aria-live="polite" style={styles.notice}>
          <LargeText size={15} font="strong">{found ? clue.feedback : picked ? `Try again. ${clue.clue}` : 'Your turn. Point to one picture.'}</LargeText>
        </View>
      )}
      {found && <Button title={place === 0 ? 'Try a different clue' : 'What did we notice?'} onPress={() => turnTo(place + 1)} />}
      {!clue && <Button variant="ghost" title="Try these clues again" onPress={() => turnTo(0)} />}
      <LargeText size={12} font="body" style={styles.foot}>Practice together · These taps are not an independent check.</LargeText>
    </View>
  );
}

/**
 * Kept outside the component so that each render passes the same objects. They stand below it but
 * are read only when it renders, after the module has loaded.
 */
const right = { correct: true };
const wrong = { correct: false };

/**
 * Found is applied after chosen, so its green border wins over the accent.
 */
const styles = StyleSheet.create({
  panel: { gap: 6, borderRadius: 20, padding: 8, backgroundColor: C.learning },
  row: { flexDirection: 'row', gap: 8 },
  share: { flex: 1 },
  object: { alignItems: 'center', justifyContent: 'flex-end', gap: 4, minHeight: 84, padding: 6, borderRadius: 18, borderWidth: 3, borderColor: C.line, backgroundColor: C.paper },
  chosen: { borderColor: C.accent },
  found: { borderColor: '#62B97C', backgroundColor: C.mint },
  notice: { borderRadius: 14, paddingVertical: 6, paddingHorizontal: 10, backgroundColor: C.blue },
  foot: { color: C.muted },
});
