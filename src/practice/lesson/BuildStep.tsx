/*
 * Shows a step in which the child pieces a word together from tiles. The component keeps no choice
 * of its own: the caller holds the list of tapped tiles, a tap reports the place of a tile through
 * onAdd, and the new list comes back as a prop. The answer box and the tray are both drawn from
 * that list, so they cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import type { StepOf } from '../../content/foundation/lesson';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { LetterTile, useTileSide } from './LetterTile';
import { PracticePanel } from './PracticePanel';

/**
 * built holds places in tiles, not letters, in the order of tapping. With tiles “b”, “a”, “b”, the
 * list [2, 1] reads “ba”.
 */
interface BuildStepProps {
  step: StepOf<'build'>;
  built: readonly number[];
  onAdd: (tile: number) => void;
  onClear: () => void;
}

export function BuildStep({ step: { text, tiles }, built, onAdd, onClear }: BuildStepProps) {
  const { t } = useAppLanguage();
  const { flat } = useLessonRoom();
  const side = useTileSide(tiles.length);
  // The key on the built word is its length, so each added tile mounts the word anew. The box is a
  // little higher than a tile from the start, and its live region lets a screen reader announce
  // the change.
  return (
    <PracticePanel color={C.lilac} icon="extension-puzzle-outline" label="Piece it together">
      <View style={[styles.making, flat && styles.sideBySide]}>
        <LargeText size={44} translate={false}>
          {text}
        </LargeText>
        <View aria-live="polite" style={[styles.answer, { minHeight: side + 8 }, flat && styles.beside, built.length > 0 && styles.begun]}>
          {built.length > 0 ? (
            <Arrives key={built.length}>
              <LargeText size={44} translate={false} style={styles.built}>
                {built.map((tile) => tiles[tile]).join('')}
              </LargeText>
            </Arrives>
          ) : (
            <LargeText size={15} font="body" style={styles.empty}>
              Your words go here
            </LargeText>
          )}
        </View>
      </View>
      <View style={styles.tray}>
        {tiles.map((tile, index) => {
          // Asked by place, so of two tiles with the same letter only the tapped one is used up.
          // It stays in the tray, disabled, and cannot be added twice.
          const used = built.includes(index);
          return <LetterTile key={index} letters={tile} side={side} label={`${t('Add')} ${tile}`} used={used} disabled={used} onPress={() => onAdd(index)} />;
        })}
      </View>
      <Button variant="ghost" icon="refresh" title="Start again" onPress={onClear} />
      <LargeText size={14} font="body" style={styles.empty}>
        Read your words together.
      </LargeText>
    </PracticePanel>
  );
}

const styles = StyleSheet.create({
  built: { color: C.accent },
  making: { gap: 10 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  answer: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: '#B7A8E6',
    backgroundColor: '#F6F2FF',
  },
  beside: { flex: 1 },
  begun: { borderStyle: 'solid', backgroundColor: C.paper },
  empty: { color: C.muted },
  tray: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
