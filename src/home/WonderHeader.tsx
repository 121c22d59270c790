/** No screen shows this yet. */
import { StyleSheet, View } from 'react-native';
import { WordmarkPicture } from '../pictures/WordmarkPicture';
import { ProfileMenuButton } from '../shell/ProfileMenuButton';

/**
 * Places the wordmark and the profile button at opposite ends of a row. It takes no props, so the
 * wordmark's size is fixed here.
 */
export const WonderHeader = () => (
  <View style={styles.header}>
    <WordmarkPicture width={150} height={40} />
    <ProfileMenuButton />
  </View>
);

const styles = StyleSheet.create({ header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 } });
