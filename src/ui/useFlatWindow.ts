import { useWindowDimensions } from 'react-native';

/** Whether the window is a phone on its side: things then stand beside each other rather than in a column. */
export function useFlatWindow() {
  const { width, height } = useWindowDimensions();
  return width > height && height < 500;
}
