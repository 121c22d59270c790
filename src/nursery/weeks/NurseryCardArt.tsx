import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { activityPictures } from '../../../generated/media/activityPictures';
import { lockedCardPictures } from '../../../generated/media/lockedCardPictures';
import type { NurseryActivity } from '../../content/nursery/activity';
import { Icon } from '../../ui/Icon';
import { C } from '../../ui/theme';

interface NurseryCardArtProps {
  activity: NurseryActivity;
  locked: boolean;
  /** Given to the activity whose turn it is: its play sign is for a child who reads pictures only. */
  next?: Ref<View>;
}

export const NurseryCardArt = ({ activity, locked, next }: NurseryCardArtProps) => (
  <View aria-hidden style={styles.art}>
    <Image source={{ uri: (locked ? lockedCardPictures : activityPictures)[activity.id] }} resizeMode="cover" fadeDuration={0} style={styles.art} />
    {next && (
      <View ref={next} style={styles.play}>
        <Icon name="play" size={22} color={C.paper} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  art: { width: '100%', height: '100%' },
  play: {
    position: 'absolute',
    right: 7,
    bottom: 7,
    width: 40,
    height: 40,
    borderRadius: 20,
    paddingLeft: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.accent,
    borderWidth: 3,
    borderColor: C.paper,
  },
});
