/*
 * Draws one large pressable tile: a picture in a tinted frame, with the title and a chevron below
 * or beside it. The variant picks colours and picture from a single table, and the permitted
 * variants are that table's keys, so a caller cannot ask for a look that has no entry. The
 * window's size decides the layout: landscape puts the picture left of the caption, portrait puts
 * it on top. What a press does is left to the caller.
 */
import { Image, StyleSheet, View, useWindowDimensions, type ImageSourcePropType } from 'react-native';
import { AppText } from '../ui/AppText';
import { Icon } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { F } from '../ui/theme';

interface Look {
  card: string;
  text: string;
  frame: string;
  picture: ImageSourcePropType;
  fit?: 'contain';
}

/**
 * `satisfies` checks each entry but keeps the literal keys. Annotating this as Record<string,
 * Look> instead would widen HomeDestination to string.
 */
const looks = {
  worlds: { card: '#edf5f3', text: '#174b4b', frame: '#e3f0f3', picture: require('../../assets/home/worlds.webp') },
  activities: { card: '#fff2dc', text: '#633b1c', frame: '#f6d59a', picture: require('../../assets/home/activities.webp') },
  together: { card: '#f8ecde', text: '#633b1c', frame: '#f4d6af', picture: require('../../assets/home/together.webp') },
  learning: { card: '#eeedf8', text: '#45396c', frame: '#ded7ee', picture: require('../../assets/content/learning/write.webp') },
  'parent-zone': {
    card: '#f3eef9',
    text: '#4e396f',
    frame: '#ece6f7',
    picture: require('../../assets/home/parent-zone.webp'),
    fit: 'contain',
  },
} satisfies Record<string, Look>;

export type HomeDestination = keyof typeof looks;

interface HomeDestinationCardProps {
  variant: HomeDestination;
  title: string;
  /** Heard, not seen. */
  description: string;
  onPress: () => void;
}

export function HomeDestinationCard({ variant, title, description, onPress }: HomeDestinationCardProps) {
  const { width, height } = useWindowDimensions();
  const landscape = width > height;
  const short = height < (landscape ? 350 : 600);
  // A floor, since the card may still grow. A 390 by 844 window is portrait and gets 148; turned
  // to 844 by 390 it gets 84, and a landscape height of 320 gets 70.
  const minHeight = landscape ? (short ? 70 : 84) : short ? 120 : 148;
  // Widened to Look because only one entry has `fit`; reading it from the union of entries would
  // not compile.
  const look: Look = looks[variant];
  return (
    <Pressable
      android_disableSound={false}
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={description}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { minHeight, backgroundColor: look.card, flexDirection: landscape ? 'row' : 'column', opacity: pressed ? 0.86 : 1 },
      ]}
    >
      <View aria-hidden style={[landscape ? styles.leftPicture : styles.topPicture, { backgroundColor: look.frame }]}>
        <Image source={look.picture} resizeMode={look.fit ?? 'cover'} fadeDuration={0} style={styles.picture} />
      </View>
      <View style={[styles.caption, landscape && styles.sideCaption]}>
        <AppText translate={false} style={[styles.title, { color: look.text }]}>
          {title}
        </AppText>
        <Icon name="chevron-forward" size={22} color={look.text} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, width: '100%', borderRadius: 18, overflow: 'hidden' },
  topPicture: { flex: 1, width: '100%' },
  leftPicture: { width: '56%', alignSelf: 'stretch' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  caption: { minHeight: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 16 },
  sideCaption: { flex: 1 },
  title: { flexShrink: 1, fontFamily: F.display, fontSize: 22, letterSpacing: -0.4 },
});
