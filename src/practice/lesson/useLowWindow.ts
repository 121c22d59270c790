import { useWindowDimensions } from 'react-native';

/** The smallest phones: a step is to be seen whole on them too. */
export const useLowWindow = () => useWindowDimensions().height < 740;
