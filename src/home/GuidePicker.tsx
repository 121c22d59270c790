/** No screen shows this yet. */
import { Image, StyleSheet, View } from 'react-native';
import { COMPANION_SWITCHING_ENABLED } from '../account/profileRules';
import { useLearningGuide } from '../companion/LearningGuide';
import { companionById } from '../content/companionPosters';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, F, s } from '../ui/theme';

/** Who goes along through the learning screens, where a family may choose. */
export function GuidePicker() {
  // Called before the early return, so the order of hooks stays the same whichever way the switch
  // is set.
  const guide = useLearningGuide();
  // With switching turned off there is nothing to press, just a fixed caption that doesn’t depend
  // on the current guide.
  if (!COMPANION_SWITCHING_ENABLED) return <AppText style={styles.caption}>Varumi · Activities & stories</AppText>;
  return (
    <>
      <AppText style={styles.caption}>{`Your learning guide · ${guide.buddy.name}`}</AppText>
      <View style={s.wrap}>
        {['tavro', 'pelu'].map((id) => {
          // Name and picture are looked up from the id, so another guide needs just its id in the
          // list above, provided the lookup knows it.
          const { name, image } = companionById(id);
          const selected = id === guide.id;
          // A guide this profile can’t have stays in the row, but it is faded, can’t be pressed,
          // and says so in its spoken label.
          const missing = !guide.available.includes(id);
          return (
            <Pressable
              key={id}
              accessibilityRole="button"
              accessibilityLabel={`${name} learning guide${missing ? ', unavailable for this profile' : ''}`}
              aria-selected={selected}
              aria-disabled={missing}
              disabled={missing}
              onPress={() => guide.choose(id)}
              style={[styles.guide, selected && styles.selected, missing && styles.missing]}
            >
              <Image aria-hidden source={image} resizeMode="contain" style={styles.poster} />
              <AppText translate={false} style={styles.name}>
                {name}
              </AppText>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

/**
 * Selected and missing are laid over the plain guide style in that order. They set different
 * things, so a guide that is both keeps its accent border and is faded to 0.55 as well.
 */
const styles = StyleSheet.create({
  caption: { fontSize: 12, lineHeight: 18, color: C.muted },
  guide: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  selected: { backgroundColor: C.blue, borderColor: C.accent },
  missing: { opacity: 0.55 },
  poster: { width: 34, height: 40 },
  name: { fontFamily: F.strong, fontSize: 13 },
});
