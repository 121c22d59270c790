import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useLoad } from '../../api/useLoad';
import { Icon } from '../../ui/Icon';
import { C } from '../../ui/theme';

async function loadPictures() {
  const [{ activityPictures }, { lockedCardPictures }] = await Promise.all([
    import('../../../generated/media/activityPictures'),
    import('../../../generated/media/lockedCardPictures'),
  ]);
  return { open: activityPictures, locked: lockedCardPictures };
}

/** The pictures of all activities, as data addresses by id; null for the moment that a browser needs to fetch them. */
export const useCardPictures = () => useLoad('pictures', loadPictures).value;

interface NurseryCardArtProps {
  picture: string | undefined;
  /** Given to the activity whose turn it is: its play sign is for a child who reads pictures only. */
  next?: Ref<View>;
}

export const NurseryCardArt = ({ picture, next }: NurseryCardArtProps) => (
  <View aria-hidden style={styles.art}>
    {picture !== undefined && <Image source={{ uri: picture }} resizeMode="cover" fadeDuration={0} style={styles.art} />}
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
