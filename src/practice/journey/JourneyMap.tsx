/*
 * Draws the journey's road as one SVG and lays the traveller over it as a separate picture, so
 * that it can arrive anew whenever the completed count changes. `JourneyCover` uses the same
 * drawing with a fixed count of 3 and a fixed place for the traveller.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { Arrives } from '../../ui/lesson/Arrives';
import { journeyMapSvg, mapSize, stones, travellers } from './journeyMap';
import { JourneyPicture } from './JourneyPicture';

const size = 46;

interface JourneyMapProps {
  language: JourneyLanguage;
  /** Unknown until the service has told it. */
  completed: number | undefined;
}

/** The road over the hills, with its traveller on the lesson that comes next. */
export function JourneyMap({ language, completed }: JourneyMapProps) {
  // The completed count is also the index of the next stone: after 3 lessons, `stones[3]` is the
  // fourth. After all ten the index is held at 9, so the traveller stays on the last stone. An
  // unknown count reads as 0 here, but then no traveller is drawn.
  const { x, y } = stones[Math.min(completed ?? 0, stones.length - 1)]!;
  return (
    <View aria-hidden style={styles.map}>
      <SvgXml xml={journeyMapSvg(completed ?? 0)} width="100%" height="100%" />
      {completed !== undefined && (
        <View style={[styles.place, { left: `${(x / mapSize.width) * 100}%`, top: `${(y / mapSize.height) * 100}%` }]}>
          <Arrives key={completed} after={250}>
            <JourneyPicture emoji={travellers[language]} size={size} />
          </Arrives>
        </View>
      )}
    </View>
  );
}

/** The same road as the picture of a card. */
export const JourneyCover = ({ language }: { language: JourneyLanguage }) => (
  <View aria-hidden style={styles.cover}>
    <SvgXml xml={journeyMapSvg(3)} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
    <View style={styles.traveller}>
      <JourneyPicture emoji={travellers[language]} size={70} />
    </View>
  </View>
);

/**
 * The map keeps the drawing's proportions, so a stone's percentages hold at any width. The margins
 * then move the 46 unit picture 23 to the left, to centre it, and 38 up, so that its lower edge
 * lies 8 below the stone's middle.
 */
const styles = StyleSheet.create({
  map: { width: '100%', aspectRatio: mapSize.width / mapSize.height, borderRadius: 26, overflow: 'hidden' },
  cover: { width: '100%', height: '100%' },
  traveller: { position: 'absolute', left: '28%', top: '12%' },
  place: { position: 'absolute', marginLeft: -size / 2, marginTop: -size + 8 },
});
