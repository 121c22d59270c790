/*
 * Draws the bottom bar that takes a child between four places, and draws nothing while learning
 * access is closed. One table gives each tab its id, its two labels, its icon and its route, and
 * the caller's `current` must be one of the ids in that table. A press goes through the router,
 * except on the tab that is already selected.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { homeChoiceRoute } from '../account/homeChoice';
import { useLearningAccess } from '../account/learningAccess';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Icon } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { C, F } from '../ui/theme';

/**
 * `as const` keeps the ids and icon names as literals, which the id type below is built from. The
 * keys `en` and `hi` have to match the app's languages, since a label is looked up by `language`.
 */
const destinations = [
  { id: 'home', en: 'Home', hi: 'Ghar', icon: 'home', route: '/(tabs)' },
  { id: 'worlds', en: 'Worlds', hi: 'Duniyaan', icon: 'planet', route: homeChoiceRoute('worlds') },
  { id: 'activities', en: 'Activities', hi: 'Khel', icon: 'shapes', route: homeChoiceRoute('activities') },
  { id: 'stories', en: 'Stories', hi: 'Kahaniyaan', icon: 'book', route: '/stories' },
] as const;

export type ChildDestination = (typeof destinations)[number]['id'];

export function ChildDestinationBar({ current }: { current?: ChildDestination }) {
  // The hooks all run before the early return, so their order stays the same when access opens or
  // closes.
  const open = useLearningAccess();
  const { language } = useAppLanguage();
  const { width, fontScale } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const router = useRouter();
  if (!open) return null;

  // Four items at 19% fit one row and grow to fill it. On a narrow screen with large text, say 360
  // wide at a font scale of 2, a basis of 44% leaves room for only two side by side, so the bar
  // wraps into two rows.
  const basis = width < 380 && fontScale > 1.5 ? '44%' : '19%';
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 5) }]}>
      <View accessibilityRole="tablist" style={styles.row}>
        {destinations.map(({ id, icon, route, ...labels }) => {
          // Without a `current` no id matches, so no tab is selected and each press navigates.
          const selected = id === current;
          const go = () => {
            if (!selected) router.navigate(route);
          };
          return (
            <Pressable
              key={id}
              testID={`child-nav-${id}`}
              accessibilityRole="tab"
              accessibilityLabel={labels[language]}
              aria-selected={selected}
              onPress={go}
              style={({ pressed }) => [styles.item, { flexBasis: basis }, selected && styles.selected, pressed && styles.pressed]}
            >
              <Icon name={selected ? icon : `${icon}-outline`} size={21} color={selected ? '#5D46B2' : '#5C576B'} />
              <AppText translate={false} style={[styles.label, selected && styles.selectedLabel]}>
                {labels[language]}
              </AppText>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: C.paper, borderTopWidth: 1, borderTopColor: C.line, paddingTop: 4, paddingHorizontal: 5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 3, width: '100%', maxWidth: 680, alignSelf: 'center' },
  item: { minHeight: 48, flexGrow: 1, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: '#EEE8FF' },
  pressed: { opacity: 0.7 },
  label: { fontFamily: F.strong, fontSize: 12, lineHeight: 17, textAlign: 'center', color: '#514C5D' },
  selectedLabel: { color: '#503B9A' },
});
