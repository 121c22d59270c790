/*
 * Draws a picture, a title and three labelled buttons in one scrolling column. The buttons come
 * from a list of titles, each of which is key, spoken label and visible text at once, so no two
 * may be equal.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export default function PlainWelcome() {
  return (
    <SafeAreaView style={styles.safe}>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={require('../../assets/home/worlds.webp')} resizeMode="contain" style={styles.picture} />
        <Text style={styles.title}>Big wonder. Little steps.</Text>
        {['Continue with Google', 'Have a referral code?', 'English / Hinglish'].map((title) => (
          <Pressable key={title} accessibilityRole="button" accessibilityLabel={title} style={styles.button}>
            <Ionicons name="heart" size={17} />
            <Text style={styles.text}>{title}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The picture's box is 240 high whatever its image measures, and contain fits the whole image
 * inside. The font names must be among those that the layout loads before it shows any screen.
 */
const styles = StyleSheet.create({
  safe: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { flexGrow: 1, padding: 12, gap: 14 },
  picture: { width: '100%', height: 240 },
  title: { fontFamily: 'Jakarta-ExtraBold', fontSize: 30, textAlign: 'center' },
  button: { minHeight: 56, borderRadius: 18, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 9, backgroundColor: '#EEEEEE' },
  text: { fontFamily: 'Jakarta-Bold', fontSize: 16 },
});
