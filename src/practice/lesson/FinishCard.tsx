import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { C, F, s } from '../../ui/theme';

export const FinishCard = () => (
  <View style={styles.finish}>
    <View aria-hidden style={styles.picture}>
      <View style={styles.medal}>
        <Icon name="sparkles" size={58} color={C.paper} />
      </View>
      <View style={[styles.piece, { left: 8, top: 30, backgroundColor: C.coral, transform: [{ rotate: '24deg' }] }]} />
      <View style={[styles.piece, { right: 2, top: 74, backgroundColor: '#F0B429', transform: [{ rotate: '-32deg' }] }]} />
      <View style={[styles.piece, { left: 22, bottom: 10, backgroundColor: '#5FB78D', transform: [{ rotate: '70deg' }] }]} />
      <View style={styles.star}>
        <Icon name="star" size={34} color="#F0B429" />
      </View>
    </View>
    <AppText accessibilityRole="header" style={styles.title}>
      Practice complete
    </AppText>
    <Card style={styles.card}>
      <Icon name="chatbubble-ellipses-outline" size={26} color={C.accent} />
      <AppText style={[s.body, styles.fill]}>Show someone a word you tried.</AppText>
    </Card>
  </View>
);

const styles = StyleSheet.create({
  finish: { alignItems: 'center', gap: 16, paddingTop: 8 },
  picture: { width: 190, height: 160, alignItems: 'center', justifyContent: 'center' },
  medal: { width: 112, height: 112, borderRadius: 34, alignItems: 'center', justifyContent: 'center', backgroundColor: C.accent, transform: [{ rotate: '-8deg' }] },
  piece: { position: 'absolute', width: 22, height: 12, borderRadius: 6 },
  star: { position: 'absolute', right: 18, top: 0 },
  title: { fontFamily: F.display, fontSize: 28, lineHeight: 36, textAlign: 'center' },
  card: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
});
