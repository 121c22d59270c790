/*
 * Opens the world through a shared host, importing its document on demand.
 */
import { OpenWorldScreen } from '../host/OpenWorldScreen';

const load = async () => (await import('./dinosaurWorldDocument')).dinosaurDocument;

export const DinosaurWorldScreen = () => <OpenWorldScreen world="dinosaur-world" document={load} />;
