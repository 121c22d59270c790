/*
 * Shows a companion's round picture with a short text and one button, stacked in a column, or side
 * by side in the flat layout. The caller supplies the text and all of the button's props, so where
 * the button leads is decided outside.
 */
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { companionById } from '../content/companionPosters';
import type { CompanionId } from '../content/companions';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { s } from '../ui/theme';
import { useFlat } from '../ui/useFlat';

interface CompanionNoteProps {
  companion: CompanionId;
  /**
   * Shown with translation switched off, so it has to come in the child's language already.
   */
  body: string;
  /** Where the child goes on from here. */
  way: ComponentProps<typeof Button>;
}

/** A companion says why there is nothing to do here, and leads to where there is. */
export function CompanionNote({ companion, body, way }: CompanionNoteProps) {
  const flat = useFlat();
  return (
    <View style={[styles.note, flat && styles.beside]}>
      <View style={[styles.poster, flat && styles.small]}>
        <Image aria-hidden source={companionById(companion).image} style={styles.picture} resizeMode="contain" />
      </View>
      <View style={flat && styles.fill}>
        <AppText translate={false} style={styles.body}>
          {body}
        </AppText>
        <Button {...way} />
      </View>
    </View>
  );
}

/**
 * The radius of 110 is half of the poster's 220, which makes a circle. At the small size of 180 it
 * is more than half, and the shape is still a circle.
 */
const styles = StyleSheet.create({
  note: { alignSelf: 'center', width: '100%', maxWidth: 412, gap: 24 },
  beside: { maxWidth: 600, flexDirection: 'row', alignItems: 'center' },
  poster: { alignSelf: 'center', width: 220, height: 220, borderRadius: 110, overflow: 'hidden', backgroundColor: '#FFF0CF' },
  small: { width: 180, height: 180 },
  picture: { width: '100%', height: '100%' },
  fill: { flex: 1 },
  body: { ...s.body, textAlign: 'center', marginBottom: 22 },
});
