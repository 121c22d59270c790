import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ImageState, VisualPart } from '../content/visualPart';
import { AppText } from '../ui/AppText';
import { C } from '../ui/theme';
import { ChildScene } from './ChildScene';
import { LearningImage } from './LearningImage';
import { useLearningLanguage } from './LearningVisual';
import { LOCAL_MEDIA_TABLE } from './localMedia';

interface DiscoveryVisualProps {
  parts?: readonly VisualPart[];
  /** For choices and tiles. */
  compact?: boolean;
  /** The pictures belong to a question: their names would give the answer away. */
  assessment?: boolean;
  /** Names the pictures that must load: this scope, a slash, and the part's place in the list. */
  imageScope?: string;
  onImageState?: (slot: string, state: ImageState) => void;
  maxImageHeight?: number;
}

const compactHeight = 112;
const toExplore = { en: 'Picture to explore', hi: 'चित्र ध्यान से देखो' };

/** What a lesson shows, one part under the other. */
export function DiscoveryVisual({ parts = [], compact = false, assessment = false, imageScope = 'picture', onImageState, maxImageHeight = 260 }: DiscoveryVisualProps) {
  const language = useLearningLanguage();
  if (!parts.length) return null;
  const maxHeight = compact ? Math.min(compactHeight, maxImageHeight) : maxImageHeight;
  return (
    <View style={styles.column}>
      {parts.map((part, index) => {
        if (part.type === 'text') {
          return (
            <AppText key={index} translate={false} style={styles.text}>
              {part.text}
            </AppText>
          );
        }
        const label = assessment ? toExplore[language] : part.label;
        return (
          <View key={index} style={styles.box}>
            {part.type === 'svg' && (
              <View accessible role="img" aria-label={label} style={{ width: '100%', maxHeight, aspectRatio: part.width / part.height }}>
                <View aria-hidden style={styles.fill}>
                  <SvgXml xml={part.xml} width="100%" height="100%" />
                </View>
              </View>
            )}
            {part.type === 'learning-scene' && <ChildScene scene={part.scene} compact={compact} interactive={!compact} />}
            {part.type === 'object-groups' && (
              <ChildScene scene={{ kind: 'groups', groups: part.groups.map((count) => ({ object: part.object, count })) }} compact={compact} />
            )}
            {part.type === 'image' && (
              <LearningImage
                source={LOCAL_MEDIA_TABLE.get(part.src)?.source}
                imageKey={part.src}
                label={label}
                language={language}
                aspectRatio={compact ? 1.25 : 1.5}
                maxHeight={maxHeight}
                onStateChange={(state) => onImageState?.(`${imageScope}/${index}`, state)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 10 },
  text: { fontSize: 18, lineHeight: 27, textAlign: 'center' },
  box: { width: '100%', alignItems: 'center', borderRadius: 18, overflow: 'hidden', backgroundColor: C.paper },
  fill: { width: '100%', height: '100%' },
});
