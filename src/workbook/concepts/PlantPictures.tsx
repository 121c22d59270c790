/*
 * Chooses the plant picture for a scene by its mode: places to keep a plant, two windows, a potted
 * plant, or a diagram. Each special mode returns early, and the modes left over share the cutaway
 * diagram at the end. Only PL02 moves there, following the spoken position or standing at one of
 * three fixed moments.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { Sketch } from '../drawing/Sketch';
import { PlantDiagram } from '../pictures/PlantDiagram';
import { WorkbookPlantPicture } from '../pictures/WorkbookPlantPicture';
import type { Drawn } from './drawn';
import { atWindow, places, pottedPlant } from './plantArt';

/**
 * Each id is a key of places, followed by the English and the Hindi name. The bright place stands
 * first because it fills a row of its own.
 */
const placeNames = [
  ['bright', 'Suitable bright place', 'रोशनी वाली सही जगह'],
  ['cupboard', 'Dark cupboard', 'अँधेरी अलमारी'],
  ['drybox', 'Dry closed box', 'सूखा बंद डिब्बा'],
] as const;

/** The moments of the still pictures. */
const stills = [1000, 6000, 12_000] as const;

interface PlantPicturesProps extends Drawn<'plant'> {
  /** Of the places, only the one where the plant is well. */
  small: boolean;
  language: 'en' | 'hi';
  /** How long a lesson has been speaking; null while none does. */
  spokenMs: number | null;
}

/**
 * spokenMs matters only to PL02, and small only to PL03; the other modes draw the same whatever
 * these hold.
 */
export function PlantPictures({ scene: { mode }, small, say, still, language, spokenMs }: PlantPicturesProps) {
  if (mode === 'PL03') {
    if (small) {
      return (
        <View style={[styles.place, styles.bright]}>
          <Sketch art={places.bright} wide={180} high={140} />
        </View>
      );
    }
    return (
      <View style={styles.places}>
        {placeNames.map(([id, en, hi]) => (
          <View key={id} style={[styles.place, id === 'bright' ? styles.bright : styles.dark]}>
            <Sketch art={places[id]} wide={180} high={140} />
            <AppText translate={false} style={[s.body, styles.name]}>
              {say(en, hi)}
            </AppText>
          </View>
        ))}
      </View>
    );
  }
  // Both cards get the same caption and differ only in the flag given to atWindow: A is bright, B
  // is not.
  if (mode === 'PL05') {
    return (
      <View style={styles.windows}>
        {['A', 'B'].map((name) => (
          <View key={name} style={styles.window}>
            <AppText translate={false} style={s.h2}>
              {name}
            </AppText>
            <Sketch art={atWindow(name === 'A')} high={190} />
            <AppText translate={false} style={s.small}>
              {say('Same depicted plant, pot, soil, water and time; light differs.', 'एक जैसे पौधे, गमले, मिट्टी, पानी और समय; रोशनी अलग है।')}
            </AppText>
          </View>
        ))}
      </View>
    );
  }
  if (mode === 'PL06') {
    return (
      <Sketch
        art={pottedPlant}
        high={280}
        label={say('Above-ground plant picture; hidden roots are not shown.', 'मिट्टी के ऊपर दिखाई देता पौधा; छिपी जड़ें नहीं दिखाई गई हैं।')}
      />
    );
  }
  if (mode === 'PL07') return <WorkbookPlantPicture fresh language={language} />;
  // Null means that no lesson is speaking, while 0 is a real position at its start, so the test is
  // against null.
  const moving = mode === 'PL02' && spokenMs !== null;
  // While moving without a still, time is capped at 12 seconds: 4500 stays 4500 and 30000 becomes
  // 12000. Still 1 gives 6000 instead. Still 0 is a valid choice, hence the comparisons with
  // undefined. When nothing moves, elapsed is 0 whichever still is set.
  return (
    <PlantDiagram
      language={language}
      description={say(
        'Plant cutaway: soil, branching parts below ground, a stem and leaves above.',
        'पौधे का कटाव चित्र: मिट्टी, नीचे फैले भाग, ऊपर तना और पत्तियाँ।',
      )}
      transfer={mode === 'PL04'}
      still={still !== undefined}
      elapsed={moving ? (still === undefined ? Math.min(12_000, spokenMs) : stills[still]) : 0}
    />
  );
}

/**
 * The two dark places take 47% each, which leaves 6% for the gap of 12 between them, so they share
 * a row below the full-width bright one.
 */
const styles = StyleSheet.create({
  /** What is compared stands side by side. */
  windows: { flexDirection: 'row', gap: 10 },
  places: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  place: { padding: 10, gap: 6, borderRadius: 20 },
  bright: { width: '100%', backgroundColor: '#FFF6DC' },
  dark: { width: '47%', backgroundColor: '#DEDCE6' },
  name: { textAlign: 'center' },
  window: { flex: 1, padding: 10, gap: 8, borderRadius: 20, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
});
