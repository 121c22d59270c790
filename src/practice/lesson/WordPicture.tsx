import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { FoundationWord } from '../../content/foundation/lesson';
import { practiceWordArt } from '../../pictures/practiceWordArt';
import { C } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { useLowWindow } from './useLowWindow';

export function WordPicture({ word }: { word: FoundationWord }) {
  const low = useLowWindow();
  const flat = useFlatWindow();
  const picture = practiceWordArt(word);
  return (
    picture && (
      <View style={[styles.plate, low && styles.low, flat && styles.flat]}>
        <View role="img" aria-label={word.text} testID="foundation-word-picture" style={styles.picture}>
          <SvgXml xml={picture} width="100%" height="100%" />
        </View>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  plate: {
    alignSelf: 'center',
    width: 168,
    height: 168,
    borderRadius: 84,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.paper,
  },
  low: { width: 140, height: 140 },
  flat: { width: 116, height: 116, borderRadius: 24 },
  picture: { width: 112, height: 112 },
});
