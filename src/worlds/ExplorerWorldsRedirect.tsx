import { Redirect } from 'expo-router';

/** Places that became worlds of the Worlds menu. */
export const ExplorerWorldsRedirect = () => <Redirect href="/dadova-ravidivi?section=worlds" />;
