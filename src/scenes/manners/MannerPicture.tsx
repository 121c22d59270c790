/*
 * Shows a picture of a kind habit and, on request, how it changes once the kind thing is done.
 * 'kindness' goes to a picture of its own; the other scenes are cut from two atlas images by the
 * same cell number. The picture of before stays underneath while the one of after is faded in over
 * it. `useDemonstration` drives the fade, tells when the spoken description has to change, and
 * gives the button its replay.
 */
import { Animated, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { mannerOrder, type Manner } from '../../content/weekly/manners';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { AtlasPicture } from '../artwork/AtlasPicture';
import { KindnessPicture } from './KindnessPicture';
import { mannerTexts } from './mannerScenes';
import { useDemonstration } from './useDemonstration';

const after: ImageSourcePropType = require('../../../assets/activities/manners-after.png');
/** Their cells stand in the order of the kind habits. */
const before: ImageSourcePropType = require('../../../assets/activities/manners-before.png');

interface MannerPictureProps {
  scene: Manner | 'kindness';
  language: 'en' | 'hi';
  /** Shows how the kind thing is done: what was turns into what is then. */
  demonstrate?: boolean;
}

/**
 * The choice is made out here so that `MannerScene` gets only a real `Manner`, and so that its
 * hook is not called for 'kindness'.
 */
export const MannerPicture = ({ scene, language, demonstrate = false }: MannerPictureProps) =>
  scene === 'kindness' ? <KindnessPicture language={language} /> : <MannerScene scene={scene} language={language} demonstrate={demonstrate} />;

function MannerScene({ scene, language, demonstrate }: { scene: Manner; language: 'en' | 'hi'; demonstrate: boolean }) {
  // Hooks may not be called conditionally, so this one runs without a demonstration too; then
  // `fade` stays 0 and `isAfter` false, and the label describes the picture of before.
  const { fade, isAfter, replay } = useDemonstration(demonstrate, scene);
  // One number serves both images, so their cells and `mannerOrder` have to keep the same order. A
  // habit moved in only one of them would show the wrong picture under its label.
  const cell = mannerOrder.indexOf(scene);
  return (
    <View style={styles.column}>
      <View accessible role="img" aria-label={mannerTexts[scene][isAfter ? 'after' : 'before'][language]} style={styles.picture}>
        <AtlasPicture source={before} index={cell} />
        {demonstrate && (
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity: fade }]}>
            <AtlasPicture source={after} index={cell} />
          </Animated.View>
        )}
      </View>
      {demonstrate && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={language === 'hi' ? 'फिर से देखो' : 'Watch the kind action again'}
          onPress={replay}
          style={({ pressed }) => [styles.again, pressed && styles.pressed]}
        >
          <AppText translate={false} style={styles.againText}>{language === 'hi' ? 'फिर से देखो' : 'Watch again'}</AppText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  picture: { width: '100%', borderRadius: 22, overflow: 'hidden' },
  again: { minHeight: 48, borderRadius: 14, alignItems: 'center', justifyContent: 'center', backgroundColor: '#E6F3DC' },
  pressed: { opacity: 0.75 },
  againText: { fontSize: 15, fontWeight: '600', color: '#2F5A36' },
});
