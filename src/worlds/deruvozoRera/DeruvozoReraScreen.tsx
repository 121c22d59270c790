/*
 * Gives the host screen a loader that imports the page document when called.
 */
import { OpenWorldScreen } from '../host/OpenWorldScreen';

const load = async () => (await import('./deruvozoReraDocument')).deruvozoReraDocument;

export const DeruvozoReraScreen = () => <OpenWorldScreen world="deruvozo-rera" document={load} />;
