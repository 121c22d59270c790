/*
 * Renders the shared world screen, told to open the world `our-home`.
 */
import { OpenWorldScreen } from '../host/OpenWorldScreen';

export const OurHomeScreen = () => <OpenWorldScreen world="our-home" />;
