/*
 * Tells the visitor that this page is not part of their journey, beside or below a picture, and
 * offers one button that leads to the root address. The button replaces this screen instead of
 * opening another on top, so going back doesn't end here again.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { Empty } from '../ui/Empty';
import { ScenePicture } from '../ui/ScenePicture';
import { Screen } from '../ui/Screen';
import { useFlat } from '../ui/useFlat';

const crossroads = require('../../assets/moments/crossroads.webp');

export function NotFoundScreen() {
  const router = useRouter();
  // In the flat layout the picture and the text both get `flex: 1` and share the row equally;
  // otherwise they stand one above the other.
  const flat = useFlat();
  return (
    <Screen style={styles.screen}>
      <View style={[styles.lost, flat && styles.beside]}>
        <ScenePicture source={crossroads} style={[styles.picture, flat && styles.half]} />
        <View style={flat && styles.half}>
          <Empty
            title="Let’s find your way back."
            body="This page is not part of your current journey."
            action="Open Tembari"
            onPress={() => router.replace('/')}
          />
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center' },
  lost: { gap: 16 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  picture: { aspectRatio: 360 / 190, borderRadius: 28 },
});
