import { useWindowDimensions } from 'react-native';

/** A phone held sideways: one below the other, a picture and the way on don't fit. */
export function useFlat() {
  const { width, height } = useWindowDimensions();
  return width > height && height < 500;
}
