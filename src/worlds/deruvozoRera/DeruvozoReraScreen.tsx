import { OpenWorldScreen } from '../host/OpenWorldScreen';
import { deruvozoReraDocument } from './deruvozoReraDocument';

export const DeruvozoReraScreen = () => <OpenWorldScreen world="deruvozo-rera" document={deruvozoReraDocument} />;
