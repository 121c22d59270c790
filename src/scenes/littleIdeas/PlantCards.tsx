/*
 * Draws a column with a card on how a plant takes in water: an animation, two place labels and a
 * note. When `compares` is set, a second card follows with the same plant picture in two boxes,
 * one for each kind of light. `PlantCards` picks the texts of one language once and hands them
 * down as plain strings, so the small components know nothing of languages. Nothing here keeps
 * state; the props alone decide what is shown.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { C } from '../../ui/theme';
import { TeachingAnimation } from '../teaching/TeachingAnimation';
import { ModelCard, ModelNote, ModelText, ModelTitle, type InLanguage } from './ModelCard';

const plant: ImageSourcePropType = require('../../../assets/activities/plant-cutaway.png');

/**
 * Both languages need the same keys: `words[language]` is read as either block, so a key that only
 * one of them has does not pass the type check where it is used.
 */
const words = {
  en: {
    above: 'Above the soil',
    below: 'Below the soil: roots',
    note: 'The stem and leaves are above. Roots spread below and take in water.',
    title: 'A fair comparison',
    light: 'Light',
    lessLight: 'Less light',
    fair: 'Keep the plant, soil and water the same. Change only the light.',
  },
  hi: {
    above: 'मिट्टी के ऊपर',
    below: 'मिट्टी के नीचे: जड़ें',
    note: 'तना और पत्तियाँ ऊपर हैं। जड़ें नीचे फैलती हैं और पानी लेती हैं।',
    title: 'एक निष्पक्ष तुलना',
    light: 'रोशनी',
    lessLight: 'कम रोशनी',
    fair: 'पौधा, मिट्टी और पानी एक जैसे रखो। सिर्फ रोशनी बदलो।',
  },
};

const Place = ({ name }: { name: string }) => (
  <View style={styles.place}>
    <ModelText style={styles.label}>{name}</ModelText>
  </View>
);

/**
 * Both boxes draw the same picture at the same size, in keeping with the note that only the light
 * may change. The picture is hidden from screen readers, so the label has to say what the box
 * stands for.
 */
const PlantInLight = ({ icon, color, label }: { icon: IconName; color: string; label: string }) => (
  <View style={styles.box}>
    <Icon name={icon} size={23} color={color} />
    <Image source={plant} resizeMode="contain" aria-hidden style={styles.plant} />
    <ModelText style={styles.label}>{label}</ModelText>
  </View>
);

/** How a plant drinks; the older classes also see how one would try what light does. */
export function PlantCards({ compares, language }: InLanguage & { compares: boolean }) {
  const text = words[language];
  return (
    <View style={styles.column}>
      <ModelCard style={styles.scene}>
        <TeachingAnimation kind="plant-water" language={language} />
        <View style={styles.places}>
          <Place name={text.above} />
          <Place name={text.below} />
        </View>
        <ModelNote>{text.note}</ModelNote>
      </ModelCard>
      {compares && (
        <ModelCard style={styles.comparison}>
          <ModelTitle>{text.title}</ModelTitle>
          <View style={styles.boxes}>
            <PlantInLight icon="sunny-outline" color="#B9721F" label={text.light} />
            <PlantInLight icon="moon-outline" color="#5B4494" label={text.lessLight} />
          </View>
          <ModelNote>{text.fair}</ModelNote>
        </ModelCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  scene: { padding: 12, gap: 8 },
  places: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 },
  place: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  label: { fontSize: 12, fontWeight: '700' },
  comparison: { gap: 8 },
  boxes: { flexDirection: 'row', gap: 10 },
  box: { flex: 1, minWidth: 110, alignItems: 'center', gap: 6, padding: 10, borderRadius: 16, backgroundColor: C.paper },
  plant: { width: '100%', height: 70 },
});
