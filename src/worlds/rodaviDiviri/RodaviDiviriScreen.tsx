import { OpenWorldScreen } from '../host/OpenWorldScreen';
import { rodaviDiviriDocument } from './rodaviDiviriDocument';

export const RodaviDiviriScreen = () => <OpenWorldScreen world="rodavi-diviri" document={rodaviDiviriDocument} />;
