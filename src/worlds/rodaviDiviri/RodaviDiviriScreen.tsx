/*
 * Shows one world, whose document comes through a dynamic import.
 */
import { OpenWorldScreen } from '../host/OpenWorldScreen';

const load = async () => (await import('./rodaviDiviriDocument')).rodaviDiviriDocument;

export const RodaviDiviriScreen = () => <OpenWorldScreen world="rodavi-diviri" document={load} />;
