/** No screen shows this yet. */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { EXPLORER_WORLDS } from '../../content/explorerWorlds';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { ExplorerWorldArt } from './ExplorerWorldArt';

/**
 * Only the words that differ by language here are kept in this table, and they are shown with
 * translate off, being already in the right language. A further app language needs its own entry,
 * or words[language] finds nothing.
 */
const words = {
  en: { open: 'Open Dadova Ravidivi', title: 'A world of wonder' },
  hi: { open: 'Dadova Ravidivi kholein', title: 'Nayi discoveries ki duniya' },
} as const;

/** The way to the playroom’s worlds, which look out of the card. */
export function LittleExplorerEntry({ white = false }: { white?: boolean }) {
  // The whole card is one button. The worlds inside are pictures without presses of their own, so
  // a touch on any of them opens the same '/dadova-ravidivi' route and no world is handed along.
  const router = useRouter();
  const { language } = useAppLanguage();
  // Gives both the title and the label for screen readers. The worlds further down lean in turn by
  // their index: 0 by -4 degrees, 1 by 4, 2 by -4 again.
  const say = words[language];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={say.open}
      accessibilityHint="Choose an explorer world to play"
      onPress={() => router.push('/dadova-ravidivi')}
      style={({ pressed }) => [s.card, white ? styles.white : styles.green, pressed && styles.pressed]}
    >
      <AppText translate={false} style={s.eyebrow}>
        DADOVA RAVIDIVI
      </AppText>
      <View style={styles.heading}>
        <AppText translate={false} style={styles.title}>
          {say.title}
        </AppText>
        <View style={styles.badge}>
          <Icon name="sparkles" size={18} />
        </View>
      </View>
      <View style={styles.worlds}>
        {EXPLORER_WORLDS.map(({ id }, index) => (
          <View key={id} style={[styles.world, { transform: [{ rotate: index % 2 ? '4deg' : '-4deg' }] }]}>
            <ExplorerWorldArt world={id} height={64} />
          </View>
        ))}
      </View>
      <AppText style={s.small}>Pour water. Follow animals. Visit planets. Make things move.</AppText>
      <View style={styles.action}>
        <AppText style={styles.actionText}>Choose your world</AppText>
        <Icon name="arrow-forward" size={18} color={C.paper} />
      </View>
    </Pressable>
  );
}

/**
 * Order matters in these styles. Green or white follows s.card in the list, so its two colours
 * win, and s.row is spread first so that justifyContent after it holds. The worlds share their row
 * equally through flex, however many EXPLORER_WORLDS has.
 */
const styles = StyleSheet.create({
  green: { backgroundColor: '#E4EEDC', borderColor: '#D1DEC4' },
  white: { backgroundColor: '#FFFFFF', borderColor: '#D9E2E8' },
  pressed: { opacity: 0.85 },
  heading: { ...s.row, justifyContent: 'space-between' },
  title: { flex: 1, fontFamily: F.display, fontSize: 23, lineHeight: 30, letterSpacing: -0.5, color: C.ink },
  badge: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center', backgroundColor: C.yellow },
  worlds: { flexDirection: 'row', gap: 6 },
  world: { flex: 1 },
  action: { ...s.row, justifyContent: 'space-between', minHeight: 48, borderRadius: 16, paddingHorizontal: 16, backgroundColor: '#426F59' },
  actionText: { fontFamily: F.strong, fontSize: 16, color: C.paper },
});
