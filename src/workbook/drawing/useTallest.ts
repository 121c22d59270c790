import { useWindowDimensions } from 'react-native';

/** How high a picture may be for a phone held sideways to show it whole. */
export const useTallest = () => useWindowDimensions().height - 155;
