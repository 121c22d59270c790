import { StyleSheet, View } from 'react-native';
import type { StepOf } from '../../content/foundation/lesson';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { PracticePanel } from './PracticePanel';
import { useLowWindow } from './useLowWindow';

interface BuildStepProps {
  step: StepOf<'build'>;
  built: readonly number[];
  onAdd: (tile: number) => void;
  onClear: () => void;
}

export function BuildStep({ step: { text, tiles }, built, onAdd, onClear }: BuildStepProps) {
  const { t } = useAppLanguage();
  const low = useLowWindow();
  const flat = useFlatWindow();
  return (
    <PracticePanel color={C.lilac} icon="extension-puzzle-outline" label="Piece it together">
      <View style={[styles.making, flat && styles.sideBySide]}>
        <AppText translate={false} style={styles.word}>
          {text}
        </AppText>
        <View aria-live="polite" style={[styles.answer, low && styles.low, flat && styles.beside, built.length > 0 && styles.begun]}>
          {built.length > 0 ? (
            <AppText translate={false} style={[styles.word, styles.built]}>
              {built.map((tile) => tiles[tile]).join('')}
            </AppText>
          ) : (
            <AppText style={styles.empty}>Your words go here</AppText>
          )}
        </View>
      </View>
      <View style={styles.tray}>
        {tiles.map((tile, index) => {
          const used = built.includes(index);
          return (
            <Pressable
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`${t('Add')} ${tile}`}
              aria-disabled={used}
              disabled={used}
              onPress={() => onAdd(index)}
              style={({ pressed }) => [styles.tile, low && styles.low, used && styles.used, pressed && styles.pressed]}
            >
              <AppText translate={false} style={styles.piece}>
                {tile}
              </AppText>
            </Pressable>
          );
        })}
      </View>
      <Button variant="ghost" icon="refresh" title="Start again" onPress={onClear} />
      <AppText style={[s.small, styles.centre]}>Read your words together.</AppText>
    </PracticePanel>
  );
}

const styles = StyleSheet.create({
  centre: { textAlign: 'center' },
  word: { fontFamily: F.display, fontSize: 44, lineHeight: 56, textAlign: 'center' },
  built: { color: C.accent },
  making: { gap: 10 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  answer: {
    minHeight: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: '#B7A8E6',
    backgroundColor: '#F6F2FF',
  },
  low: { minHeight: 62 },
  beside: { flex: 1 },
  begun: { borderStyle: 'solid', backgroundColor: C.paper },
  empty: { fontSize: 15, lineHeight: 22, color: C.muted },
  tray: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  tile: {
    minWidth: 76,
    minHeight: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    paddingHorizontal: 14,
    backgroundColor: C.paper,
    borderBottomWidth: 5,
    borderBottomColor: '#CDBFF1',
  },
  used: { opacity: 0.35 },
  pressed: { transform: [{ translateY: 3 }] },
  piece: { fontFamily: F.display, fontSize: 36, lineHeight: 46 },
});
