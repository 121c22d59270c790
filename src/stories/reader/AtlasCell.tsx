import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { C } from '../../ui/theme';
import { cellWindow, type AtlasGrid } from './cellWindow';

interface AtlasCellProps {
  atlas: ImageSourcePropType;
  grid: AtlasGrid;
  index: number;
  /** A new one loads the picture anew. Its frame stays, so that a new scene is there at once. */
  pictureKey: string;
  onError: () => void;
}

/** One scene, cut out of the picture that holds them all and shown as large as its box allows. */
export function AtlasCell({ atlas, grid, index, pictureKey, onError }: AtlasCellProps) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const { window, picture } = cellWindow(frame, index, grid);
  return (
    <View onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)} style={styles.frame}>
      <View style={[styles.window, window]}>
        <Image key={pictureKey} source={atlas} resizeMode="stretch" fadeDuration={0} onError={onError} style={[styles.picture, picture]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // Its colour keeps the place until the picture is there.
  window: { position: 'absolute', overflow: 'hidden', borderRadius: 18, backgroundColor: C.learning },
  picture: { position: 'absolute' },
});
