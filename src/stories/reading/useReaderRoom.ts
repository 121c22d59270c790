import { useWindowDimensions } from 'react-native';

/** How the open book uses its window. */
export function useReaderRoom() {
  const { width, height, fontScale } = useWindowDimensions();
  const landscape = width > height;
  return {
    landscape,
    /** Where the pages keep the size of a book. */
    tablet: Math.min(width, height) >= 600,
    /** Large letters on a small phone. */
    tiny: fontScale >= 1.3 && height < 700,
    /** A phone held sideways. */
    flat: landscape && height < 500,
  };
}
