/*
 * Turns a list of lesson parts into one column. Galleries and texts are handled in the loop
 * itself; the other types go through draw, which picks a component by the part's type and hands on
 * the limits for height, touch and naming. Pictures that have to load report their state under a
 * slot made of the scope and the part's index. Drawings held as SVG text have nothing to load and
 * report nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ImageState, VisualPart, VisualPartOf } from '../content/visualPart';
import { learningObjectKind } from '../pictures/pictureKinds';
import { AppText } from '../ui/AppText';
import { C } from '../ui/theme';
import { hasActivityArtwork } from './artwork/sheets';
import { ChildScene } from './ChildScene';
import { CountedGroups } from './CountedGroups';
import { DiscoveryPictureViews } from './DiscoveryPictureViews';
import { FractionStrip } from './FractionStrip';
import { LearningImage } from './LearningImage';
import { useLearningLanguage } from './LearningVisual';
import { LOCAL_MEDIA_TABLE } from './localMedia';
import { PlaceValueCards } from './PlaceValueCards';
import { SoundingObjects } from './SoundingObjects';
import type { SharingInteraction } from './useSharingResponse';

interface DiscoveryVisualProps {
  parts?: readonly VisualPart[];
  /** For choices and tiles. */
  compact?: boolean;
  /** A small picture of what is to come: nothing in it is touched. */
  preview?: boolean;
  /** The pictures belong to a question: their names would give the answer away. */
  assessment?: boolean;
  /** Names the pictures that must load: this scope, a slash, and the part's place in the list. */
  imageScope?: string;
  /**
   * Called for galleries and for images that load. Other parts never call it, nor does an image
   * whose table entry is SVG text, so a caller that waits for their slots would wait for ever.
   */
  onImageState?: (slot: string, state: ImageState) => void;
  maxImageHeight?: number;
  /**
   * Handed on to learning scenes; the other parts don't get it.
   */
  sharingInteraction?: SharingInteraction;
}

const toExplore = { en: 'Picture to explore', hi: 'चित्र ध्यान से देखो' };

interface DrawnPictureProps {
  xml: string;
  label: string;
  aspectRatio: number;
  maxHeight: number;
}

/**
 * For a screen reader this is one picture with one label, and the drawing inside is hidden. With a
 * ratio of 2 and a maxHeight of 112, the width stops at 224.
 */
const DrawnPicture = ({ xml, label, aspectRatio, maxHeight }: DrawnPictureProps) => (
  // A lower drawing is narrower, too: what reaches over its edge would be seen beside it.
  <View accessible role="img" aria-label={label} style={{ width: '100%', maxHeight, maxWidth: maxHeight * aspectRatio, aspectRatio }}>
    <View aria-hidden style={styles.fill}>
      <SvgXml xml={xml} width="100%" height="100%" />
    </View>
  </View>
);

/** The things of a drawing, where each of them has artwork of its own. */
const artworkOf = ({ objectItems = [] }: VisualPartOf<'svg'>) => {
  const kinds = objectItems.map(learningObjectKind);
  // The length is checked because every() is true for an empty list. One thing without artwork is
  // enough for null, and then the part's own SVG is drawn as a whole.
  return kinds.length > 0 && kinds.every(hasActivityArtwork) ? kinds : null;
};

/** What a lesson shows, one part under the other. */
export function DiscoveryVisual({ parts = [], compact = false, preview = false, assessment = false, imageScope = 'picture', onImageState, maxImageHeight = 260, sharingInteraction }: DiscoveryVisualProps) {
  const language = useLearningLanguage();
  // This has to stay below the hook: returning before it would change the number of hooks between
  // an empty and a filled list, which React doesn't allow.
  if (!parts.length) return null;
  // Infinity leaves the caller's limit to stand alone. Preview is asked before compact: with the
  // default of 260, a preview gets 240 even if it is compact too, a compact picture 112 and a full
  // one 260. A lower limit from the caller wins over all of these.
  const maxHeight = Math.min(maxImageHeight, preview ? 240 : compact ? 112 : Infinity);
  // Both small forms are only looked at, so it also decides below whether things answer to a
  // touch.
  const small = compact || preview;

  const draw = (part: Exclude<VisualPart, { type: 'gallery' | 'text' }>, slot: string): ReactNode => {
    // Used by drawings, sounding objects, fraction strips and loaded images. Scenes, place-value
    // cards and counted groups don't receive it.
    const label = assessment ? toExplore[language] : part.label;
    switch (part.type) {
      case 'learning-scene':
        return (
          <View style={styles.whole}>
            <ChildScene scene={part.scene} compact={small} choice={compact && assessment} interactive={!small} sharingInteraction={sharingInteraction} />
          </View>
        );
      case 'place-value':
        return <PlaceValueCards digits={part.digits} places={part.places} />;
      case 'object-groups':
        // Another picture begins with nothing counted.
        return <CountedGroups key={`${part.object}/${part.groups.join()}`} {...part} compact={compact} interactive={!small} />;
      case 'svg': {
        const kinds = artworkOf(part);
        // The part's SVG is left aside here, and each thing is drawn by itself. A compact thing is
        // 80 at most, but a caller's limit of 60 makes it 60.
        if (kinds) return <SoundingObjects kinds={kinds} label={label} size={Math.min(compact ? 80 : 116, maxHeight)} interactive={!small} />;
        return <DrawnPicture xml={part.xml} label={label} aspectRatio={part.width / part.height} maxHeight={maxHeight} />;
      }
      case 'fraction-strip': {
        const { num, den } = part;
        return <FractionStrip num={num} den={den} caption={part.label} label={assessment ? label : `${label}: ${num} of ${den} equal parts coloured`} />;
      }
      case 'image': {
        // A source that isn't in the table is not skipped: LearningImage then gets no source,
        // shows its message and reports an error for the slot.
        const media = LOCAL_MEDIA_TABLE.get(part.src);
        // An entry holds either SVG text or a source to load. Both kinds carry width and height,
        // which a preview below uses for the picture's own ratio in place of a fixed one.
        if (media && 'xml' in media) return <DrawnPicture xml={media.xml} label={label} aspectRatio={media.width / media.height} maxHeight={maxHeight} />;
        return (
          <LearningImage
            source={media?.source}
            imageKey={part.src}
            label={label}
            language={language}
            aspectRatio={preview && media ? media.width / media.height : compact ? 1.25 : 1.5}
            maxHeight={maxHeight}
            onStateChange={(state) => onImageState?.(slot, state)}
          />
        );
      }
    }
  };

  return (
    <View style={styles.column}>
      {parts.map((part, index) => {
        // The index counts all parts, texts included, so with the default scope the third part is
        // "picture/2" whatever stands before it.
        const slot = `${imageScope}/${index}`;
        if (part.type === 'gallery') return <DiscoveryPictureViews key={index} gallery={part} assessment={assessment} maxImageHeight={maxHeight} imageSlot={slot} onImageState={onImageState} />;
        if (part.type === 'text') {
          return (
            <AppText key={index} translate={false} style={styles.text}>
              {part.text}
            </AppText>
          );
        }
        return (
          <View key={index} style={[styles.box, assessment && !compact && (part.type === 'image' || part.type === 'svg') && styles.framed]}>
            {draw(part, slot)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 10 },
  text: { fontSize: 18, lineHeight: 27, textAlign: 'center' },
  box: { width: '100%', alignItems: 'center', borderRadius: 24, overflow: 'hidden', backgroundColor: C.paper },
  framed: { padding: 8 },
  whole: { width: '100%' },
  fill: { width: '100%', height: '100%' },
});
