import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { NurseryActivity } from '../../content/nursery/activity';
import { Icon } from '../../ui/Icon';
import { C } from '../../ui/theme';
import { nurseryCoverSvg } from '../covers';

interface NurseryCardArtProps {
  activity: NurseryActivity;
  locked: boolean;
  /** Marks the activity whose turn it is, for a child who reads pictures only. */
  next?: boolean;
}

export const NurseryCardArt = ({ activity, locked, next = false }: NurseryCardArtProps) => (
  <View aria-hidden style={styles.art}>
    <View style={[styles.art, locked && styles.locked]}>
      <SvgXml xml={nurseryCoverSvg(activity)} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
    </View>
    {next && (
      <View style={styles.play}>
        <Icon name="play" size={22} color={C.paper} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  art: { width: '100%', height: '100%' },
  locked: { opacity: 0.5 },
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
