/** No screen shows this yet. */
import { useRouter } from 'expo-router';
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { companionById } from '../../content/companionPosters';
import { EXPLORE_TOUCH_PREVIEW_ENABLED, exploreEntry } from '../../parent/explore/pack';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';

/**
 * The const assertion keeps ids, colours and routes as literal types. That is what lets hints[id]
 * be looked up below without a cast, so a third card also needs its own entry in hints, and its
 * label and detail need a text for each language.
 */
const cards = [
  {
    id: 'rupo',
    label: { en: 'Explore with Rupo', hi: 'Rupo ke saath explore karo' },
    detail: { en: 'Count, sort & discover', hi: 'Gino, chhaanto aur discover karo' },
    color: C.mint,
    route: '/explore-rupo',
  },
  {
    id: 'uvi',
    label: { en: 'Play with Uvi', hi: 'Uvi ke saath khelo' },
    detail: { en: 'Pictures, puzzles & ideas', hi: 'Pictures, puzzles aur ideas' },
    color: C.lilac,
    route: '/uvi',
  },
] as const;

/**
 * Asks exploreEntry about the whole account situation and reduces the answer to yes or no: null
 * means closed. The result changes only the spoken hint; the card can be pressed either way.
 */
function useRupoOpen() {
  const { ready, session, child, classLevel, profileLanguage, companion, account } = useAccount();
  // While the account is still missing, its parts go in as undefined and the companion list falls
  // back to 'tavro' alone, so there is a list to look in from the first render.
  const entry = exploreEntry({
    enabled: EXPLORE_TOUCH_PREVIEW_ENABLED,
    ready,
    owner: session?.user.id,
    child: child?.id,
    classId: classLevel,
    locale: profileLanguage,
    available: account?.entitlement.available_companions ?? ['tavro'],
    selected: companion,
  });
  return entry !== null;
}

/** Two companions who have something to discover. */
export function HomeDiscoveryCards({ white = false }: { white?: boolean }) {
  const router = useRouter();
  const { language } = useAppLanguage();
  const { width, fontScale } = useWindowDimensions();
  const rupoOpen = useRupoOpen();
  // Either condition is enough. A window 360 wide at normal text size keeps the cards side by
  // side, 340 stacks them, and so does 360 with text scaled to 1.5. Exactly 350 and exactly 1.3
  // still count as side by side.
  const stacked = width < 350 || fontScale > 1.3;
  // The keys must match the card ids. Rupo’s hint depends on rupoOpen because the press leads to
  // his page even when exploreEntry gives nothing, and a listener should not be promised
  // discoveries there.
  const hints = { rupo: rupoOpen ? 'Open Rupo’s discoveries' : 'Open Rupo’s page to check availability', uvi: 'Open Uvi’s discoveries' };
  return (
    <View style={stacked ? styles.stack : styles.row}>
      {cards.map(({ id, label, detail, color, route }) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          accessibilityLabel={label[language]}
          accessibilityHint={hints[id]}
          onPress={() => router.push(route)}
          style={({ pressed }) => [styles.card, stacked ? styles.flat : styles.tall, { backgroundColor: white ? C.paper : color }, pressed && styles.pressed]}
        >
          <Image aria-hidden source={companionById(id).image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
          <View style={stacked && styles.words}>
            <AppText translate={false} style={[styles.label, !stacked && styles.centred]}>
              {label[language]}
            </AppText>
            <AppText translate={false} style={[styles.detail, !stacked && styles.centred]}>
              {detail[language]}
            </AppText>
          </View>
          <View style={styles.badge}>
            <Icon name="arrow-forward" size={14} />
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * In a row, tall gives both cards an equal share through flex; stacked cards take the full width,
 * and there words fills what the picture leaves free. The badge is placed absolutely, so it takes
 * no room from either layout.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  stack: { gap: 12 },
  card: { padding: 12, borderRadius: 24, borderWidth: 1, borderColor: '#D9E3DB' },
  tall: { flex: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', gap: 6 },
  flat: { minHeight: 104, flexDirection: 'row', alignItems: 'center', gap: 14 },
  pressed: { opacity: 0.8 },
  companion: { width: 68, height: 68 },
  words: { flex: 1 },
  label: { fontFamily: F.strong, fontSize: 15, lineHeight: 21, color: C.ink },
  detail: { fontFamily: F.body, fontSize: 11, lineHeight: 16, color: C.muted },
  centred: { textAlign: 'center' },
  badge: { position: 'absolute', top: 8, right: 8, width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
});
