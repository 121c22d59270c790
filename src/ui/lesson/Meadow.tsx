import { StyleSheet, View } from 'react-native';
import Svg, { Path, SvgXml } from 'react-native-svg';
import { bush, cloud, leftCorner, rightCorner } from './meadowArt';
import { useLessonRoom } from './useLessonRoom';

export const skyColor = '#E2F1F6';
const grass = '#CFE7BF';
const corner = { width: 170, height: 130 };

/** The calm ground that a lesson lies on, from the companion's hill down to the flowers in front. */
export function Meadow() {
  const { stage, flat } = useLessonRoom();
  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={styles.cloud}>
        <SvgXml xml={cloud} width={96} height={40} />
      </View>
      <View style={{ height: stage.height * 0.74 }} />
      <Svg width="100%" height={26} viewBox="0 0 400 26" preserveAspectRatio="none">
        <Path d="M0 12C50 4 90 4 150 12C230 23 320 22 400 2V27H0Z" fill={grass} />
      </Svg>
      <View style={styles.grass}>
        {!flat && (
          <>
            <SvgXml xml={leftCorner} {...corner} />
            <SvgXml xml={rightCorner} {...corner} />
          </>
        )}
      </View>
    </View>
  );
}

/** What a companion looks over: a bush, unless it is somewhere else. It stands in front of the lower end of its parent. */
export function Bush({ picture = bush }: { picture?: string }) {
  const { stage } = useLessonRoom();
  const width = stage.width * 1.3;
  return (
    <View aria-hidden pointerEvents="none" style={[styles.bush, { left: stage.width * -0.15, bottom: stage.height * -0.12 }]}>
      <SvgXml xml={picture} width={width} height={(width * 48) / 180} />
    </View>
  );
}

const styles = StyleSheet.create({
  cloud: { position: 'absolute', top: 4, right: '12%' },
  grass: { flex: 1, marginTop: -1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', overflow: 'hidden', backgroundColor: grass },
  bush: { position: 'absolute' },
});
