/*
 * Shows the garden picture in a rounded card with a title and a question under it, in English or
 * Hindi. The flag picks one language's whole set of words, so the label, title and line can't come
 * from different languages. A screen reader gets the picture as a single image with its label, and
 * the two texts after it.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { ScenePicture } from '../../ui/ScenePicture';
import { C } from '../../ui/theme';
import { gardenDiscovery } from './sheetPictures';

const words = {
  en: {
    label: 'Rabbit places a seed in the soil while Bird watches in their garden.',
    title: 'A little garden adventure',
    line: 'Notice the birds. Where will the seed go?',
  },
  hi: { label: 'खरगोश मिट्टी में बीज रख रहा है। चिड़िया पास में देख रही है।', title: 'आओ, बगीचे में खोजें', line: 'चिड़ियों को देखो। बीज कहाँ जाएगा?' },
};

export function GardenDiscoveryPicture({ hi = false }: { hi?: boolean }) {
  const { label, title, line } = words[hi ? 'hi' : 'en'];
  return (
    <View style={styles.card}>
      <View accessible role="img" aria-label={label}>
        <ScenePicture source={gardenDiscovery} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <AppText translate={false} style={styles.title}>{title}</AppText>
        <AppText translate={false} style={styles.line}>{line}</AppText>
      </View>
    </View>
  );
}

/**
 * The card clips what it holds, so the picture's upper corners follow its radius. The ratio sets
 * the height from the width: 300 wide gives 200 high.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 22, overflow: 'hidden', backgroundColor: C.cream },
  picture: { width: '100%', aspectRatio: 1.5 },
  words: { padding: 14 },
  title: { fontSize: 19, lineHeight: 25, fontWeight: '700' },
  line: { fontSize: 14, lineHeight: 22, color: C.muted },
});
