/*
 * Asks the player to turn the device when the activity wants the other orientation, and offers to
 * stay or leave instead. The route, its params and the window size decide whether it shows, so it
 * comes and goes by itself as the device turns. It keeps no state: the choice to stay is written
 * into the route's params.
 */
import { useGlobalSearchParams, usePathname, useRouter } from 'expo-router';
import { StyleSheet, Text, View, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { canBeTurned } from '../platform/turning';
import { wantedTurn } from './orientation';
import { Pressable } from './Pressable';
import { useClose } from './useClose';

/** `onBack` is for a screen whose way out asks first. */
export function OrientationHint({ onBack, style }: { onBack?: () => void; style?: StyleProp<ViewStyle> }) {
  const path = usePathname();
  // "Keep playing here" sets `orientationFallback` among these params, so the next render passes
  // that choice to `wantedTurn`.
  const params = useGlobalSearchParams();
  const window = useWindowDimensions();
  const router = useRouter();
  const close = useClose();
  const turn = wantedTurn(path, params, window);
  // Returns only after all hooks have run, since React needs the same hooks in each render. Where
  // the device can't be turned, asking would be no use.
  if (!turn || !canBeTurned()) return null;
  return (
    <View style={[styles.hint, style]}>
      <Text style={styles.text}>{`Turn your device ${turn === 'landscape' ? 'sideways' : 'upright'} for this activity.`}</Text>
      <View style={styles.choices}>
        <Pressable accessibilityRole="button" style={styles.choice} onPress={() => router.setParams({ orientationFallback: 'true' })}>
          <Text style={[styles.text, styles.stay]}>Keep playing here</Text>
        </Pressable>
        <Pressable accessibilityRole="button" style={styles.choice} onPress={onBack ?? close}>
          <Text style={styles.text}>Back</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // One row where there is width, which a device on its side has and its height needs.
  hint: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#EEE7F6',
    borderRadius: 16,
    padding: 12,
    columnGap: 18,
    rowGap: 6,
  },
  text: { fontSize: 14, color: '#233B49', textAlign: 'center' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  choice: { minWidth: 48, minHeight: 48, justifyContent: 'center' },
  stay: { fontWeight: 'bold', color: '#5B417E' },
});
