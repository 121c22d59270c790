import { Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

/** A picture in a frame of its own proportions, cropped to cover it. */
export const ScenePicture = ({ source, style }: { source: ImageSourcePropType; style: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.frame, style]}>
    <Image source={source} resizeMode="cover" fadeDuration={0} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, picture: { position: 'absolute', width: '100%', height: '100%' } });
