/*
 * Shows the result of a worked example: two friends side by side with two apples each, over a note
 * that tells how four were given out. The apples and the note are fixed separately, so other
 * numbers must be changed in both.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';
import { PicnicArtwork } from '../artwork/ActivityObjectArtwork';
import { ModelNote, ModelText } from './ModelCard';

export const SharingCard = () => (
  <Card>
    <View style={styles.friends}>
      {[1, 2].map((friend) => (
        <View key={friend} style={styles.friend}>
          <View style={styles.apples}>
            <PicnicArtwork kind="apple" size={52} />
            <PicnicArtwork kind="apple" size={52} />
          </View>
          <ModelText style={s.label}>{`Friend ${friend}`}</ModelText>
        </View>
      ))}
    </View>
    <ModelNote>Give four apples to two friends, one at a time. Both friends get two.</ModelNote>
  </Card>
);

/**
 * Both friends take half of the row; two apples of 52 and their gap need 108 in each half.
 */
const styles = StyleSheet.create({
  friends: { flexDirection: 'row', gap: 12 },
  friend: { flex: 1, alignItems: 'center', gap: 6 },
  apples: { flexDirection: 'row', gap: 4 },
});
