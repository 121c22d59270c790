import { OpenWorldScreen } from '../host/OpenWorldScreen';
import { dinosaurDocument } from './dinosaurWorldDocument';

export const DinosaurWorldScreen = () => <OpenWorldScreen world="dinosaur-world" document={dinosaurDocument} />;
