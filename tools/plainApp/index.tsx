/*
 * Draws a scrolling column of picture cards, each of which leads to the same welcome screen. One
 * list feeds them all, and a card's title serves as its key, its spoken label and its caption. The
 * styles let the cards share whatever height the screen has to spare.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/**
 * Each picture has a require of its own with the path written out, because the bundler finds
 * assets by reading literal paths.
 */
const cards = [
  ['Worlds', require('../../assets/home/worlds.webp')],
  ['Weekly Activities', require('../../assets/home/activities.webp')],
  ['Play Together', require('../../assets/home/together.webp')],
  ['Learning Zone', require('../../assets/content/learning/write.webp')],
  ['Parent Zone', require('../../assets/home/parent-zone.webp')],
] as const;

/** Home’s pieces without what makes them the app’s: no account, no language, no opening, no sounds. */
export default function PlainHome() {
  const router = useRouter();
  return (
    <SafeAreaView style={styles.safe}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.title}>Plain</Text>
        {cards.map(([title, picture]) => (
          <Pressable key={title} accessibilityRole="button" accessibilityLabel={title} onPress={() => router.push('/welcome')} style={styles.card}>
            <View style={styles.fill}>
              <Image source={picture} resizeMode="cover" style={styles.picture} />
            </View>
            <View style={styles.caption}>
              <Text style={styles.title}>{title}</Text>
              <Ionicons name="chevron-forward" size={22} />
            </View>
          </Pressable>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The picture lies absolutely in its box, so its own size can't push the caption away, and the
 * card's hidden overflow rounds its corners. Five cards of 148 with their gaps and padding need
 * 796, and a lower screen scrolls.
 */
const styles = StyleSheet.create({
  safe: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { flexGrow: 1, padding: 12, gap: 8 },
  card: { flex: 1, minHeight: 148, borderRadius: 18, overflow: 'hidden', backgroundColor: '#EDF5F3' },
  fill: { flex: 1 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  caption: { minHeight: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  title: { fontFamily: 'Jakarta-ExtraBold', fontSize: 22 },
});
