/*
 * Shows one picture of a gallery at a time, with a caption, two arrows and a pause switch, and
 * moves on by itself while nothing asks it to rest. Position and a change counter sit in one
 * state; an effect sets one timeout per change, and a reason to rest clears it. The counter also
 * goes into the image key, so that each view loads afresh, and the state of that load is passed up
 * under the caller's slot name. A gallery with another key starts again at its first view.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageState, VisualPartOf } from '../content/visualPart';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, F } from '../ui/theme';
import { LearningImage } from './LearningImage';
import { LOCAL_MEDIA_TABLE } from './localMedia';
import { useDiscoveryMediaActivity } from './useDiscoveryMediaActivity';

interface PictureViewsProps {
  gallery: VisualPartOf<'gallery'>;
  /** The pictures belong to a question: their names would give the answer away. */
  assessment?: boolean;
  /** Something else is on show: the views wait. */
  suspended?: boolean;
  /**
   * Without it the picture's button is disabled.
   */
  onOpen?: (picture: VisualPartOf<'image'>) => void;
  /**
   * Handed back unchanged with each image state, so that a caller with several pictures can tell
   * them apart.
   */
  imageSlot?: string;
  onImageState?: (slot: string, state: ImageState) => void;
  maxImageHeight?: number;
}

/**
 * How long a view stays, in milliseconds, counted anew from each change.
 */
const viewMs = 5000;

/** Several views of one subject. They change by themselves while nobody points at them. */
export const DiscoveryPictureViews = (props: PictureViewsProps) => <Views key={props.gallery.key} {...props} />;

function Views({ gallery: { key, views }, assessment = false, suspended = false, onOpen, imageSlot = 'gallery', onImageState, maxImageHeight = 260 }: PictureViewsProps) {
  const { language, t } = useAppLanguage();
  const { active, reducedMotion } = useDiscoveryMediaActivity();
  // Every change of view loads anew, even one that leads back to the same picture.
  const [{ position, change }, setShown] = useState({ position: 0, change: 0 });
  const [paused, setPaused] = useState(false);
  const [hovered, setHovered] = useState(false);
  const [focused, setFocused] = useState(false);
  const count = views.length;
  // Count is added before the remainder because % keeps the sign: from the first of 4 views, a
  // step of -1 gives (0 - 1 + 4) % 4 = 3, the last, while -1 % 4 would stay -1 and find no view.
  // The updater form lets two quick presses both count.
  const turn = (by: number) => setShown((now) => ({ position: (now.position + by + count) % count, change: now.change + 1 }));

  // One reason to rest is enough. A single view must not run either: the timer would lead back to
  // it and load it again each time.
  const runs = active && !reducedMotion && !paused && !suspended && !hovered && !focused && count > 1;
  // A timeout for one step, not an interval: change is among the dependencies, so a view reached
  // by an arrow also gets its full time. The cleanup drops the waiting step as soon as a rest
  // begins or the gallery goes away.
  useEffect(() => {
    if (!runs) return;
    const timer = setTimeout(() => setShown((now) => ({ position: (now.position + 1) % count, change: now.change + 1 })), viewMs);
    return () => clearTimeout(timer);
  }, [runs, count, change]);

  // The gallery needs at least one view: with an empty list nothing stands at position 0, and
  // taking it apart throws.
  const { src, label } = views[position]!;
  // Shared by the picture, the arrows and the switch. Going from one to the next blurs the first
  // before it focuses the second, so the views go on resting.
  const focus = { onFocus: () => setFocused(true), onBlur: () => setFocused(false) };
  const arrow = (sign: string, name: string, by: number) => (
    <Pressable accessibilityRole="button" accessibilityLabel={t(name)} onPress={() => turn(by)} {...focus} style={styles.control}>
      <AppText translate={false} style={styles.sign}>{sign}</AppText>
    </Pressable>
  );
  return (
    <View role="group" aria-label={t('Picture views')} onPointerEnter={() => setHovered(true)} onPointerLeave={() => setHovered(false)} style={styles.gallery}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Look closer at this picture')}
        disabled={!onOpen}
        onPress={() => onOpen?.({ type: 'image', src, label })}
        {...focus}
        style={styles.picture}
      >
        <LearningImage
          source={LOCAL_MEDIA_TABLE.get(src)?.source}
          imageKey={`${key}/${src}/${change}`}
          label={assessment ? t('Picture to explore') : label}
          language={language}
          aspectRatio={1}
          maxHeight={maxImageHeight}
          onStateChange={(state) => onImageState?.(imageSlot, state)}
        />
      </Pressable>
      <AppText translate={false} style={styles.caption}>{label}</AppText>
      <View style={styles.controls}>
        {arrow('←', 'Previous picture view', -1)}
        <AppText style={styles.small}>{`View ${position + 1} of ${count}`}</AppText>
        {arrow('→', 'Next picture view', 1)}
        <Pressable
          accessibilityRole="button"
          disabled={reducedMotion}
          aria-selected={reducedMotion || paused}
          onPress={() => {
            setPaused(!paused);
            // In a browser the button that was pressed keeps the focus, and the views would rest for ever.
            setFocused(false);
          }}
          {...focus}
          style={[styles.control, styles.switch, (reducedMotion || paused) && styles.resting]}
        >
          <AppText style={styles.small}>{reducedMotion ? 'Automatic views off' : paused ? 'Resume views' : 'Pause views'}</AppText>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { width: '100%', gap: 8 },
  picture: { width: '100%', borderRadius: 18, overflow: 'hidden' },
  caption: { fontFamily: F.strong, fontSize: 17, lineHeight: 24, textAlign: 'center' },
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 24, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  sign: { fontFamily: F.strong, fontSize: 20, lineHeight: 26, color: C.accent },
  switch: { paddingHorizontal: 11 },
  // All controls stand in one row on a small phone.
  small: { fontFamily: F.strong, fontSize: 13, lineHeight: 18 },
  resting: { backgroundColor: C.lilac },
});
