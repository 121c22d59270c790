import { Image } from 'react-native';

const wordmark = require('../../assets/branding/wordmark.png');

/** A finished picture: the first screen would otherwise wait for everything that draws outlines. */
export const WordmarkPicture = ({ width, height }: { width: number; height: number }) => (
  <Image accessible accessibilityRole="image" accessibilityLabel="Tembari" source={wordmark} resizeMode="contain" fadeDuration={0} style={{ width, height }} />
);
