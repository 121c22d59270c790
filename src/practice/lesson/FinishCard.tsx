/*
 * Draws the closing card of a finished practice: a medal with scattered confetti and a star, a
 * heading, and an invitation to show someone a word. It takes no props and keeps no state, so it
 * looks the same after every practice.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { C } from '../../ui/theme';

export function FinishCard() {
  // The picture is decoration and hidden from screen readers, which go straight to the heading.
  // The medal has no delay, and the rising after values bring in the pieces one by one, with the
  // star last.
  return (
    <View style={styles.finish}>
      <View aria-hidden style={styles.picture}>
        <Arrives style={styles.medal}>
          <View style={styles.seam}>
            <Icon name="sparkles" size={44} color={C.paper} />
          </View>
        </Arrives>
        <Arrives after={160} style={[styles.place, { left: 6, top: 26 }]}>
          <View style={[styles.piece, { backgroundColor: C.coral, transform: [{ rotate: '24deg' }] }]} />
        </Arrives>
        <Arrives after={240} style={[styles.place, { right: 2, top: 62 }]}>
          <View style={[styles.piece, { backgroundColor: '#F0B429', transform: [{ rotate: '-32deg' }] }]} />
        </Arrives>
        <Arrives after={320} style={[styles.place, { left: 14, bottom: 14 }]}>
          <View style={[styles.piece, { backgroundColor: '#5FB78D', transform: [{ rotate: '70deg' }] }]} />
        </Arrives>
        <Arrives after={420} style={[styles.place, { right: 10, top: -6 }]}>
          <Icon name="star" size={36} color="#F0B429" />
        </Arrives>
      </View>
      <LargeText size={29} accessibilityRole="header">
        Practice complete
      </LargeText>
      <Card style={styles.card}>
        <Icon name="chatbubble-ellipses-outline" size={26} color={C.accent} />
        <LargeText size={16} font="strong" style={styles.fill}>
          Show someone a word you tried.
        </LargeText>
      </Card>
    </View>
  );
}

/**
 * The picture has a fixed size because the pieces are placed absolutely against its edges; another
 * width or height would shift them around the medal. With its padding the medal is 82 + 7 + 7 = 96
 * wide, which leaves 40 on either side of the 176 for the confetti.
 */
const styles = StyleSheet.create({
  finish: { alignItems: 'center', gap: 12 },
  picture: { width: 176, height: 116, alignItems: 'center', justifyContent: 'center' },
  medal: { borderRadius: 30, padding: 7, paddingBottom: 12, backgroundColor: '#4F3DAE' },
  seam: {
    width: 82,
    height: 82,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.accent,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: '#A899EC',
  },
  place: { position: 'absolute' },
  piece: { width: 22, height: 12, borderRadius: 6 },
  card: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', borderRadius: 28, borderWidth: 0 },
  fill: { flex: 1, textAlign: 'left' },
});
