/*
 * Shows the Parent Zone card and, once pressed, the sheet that loads the page with the session's
 * token. Without a token the press goes to onGuest instead. The sheet is open exactly while
 * `source` is set, and its retry runs the same opening step again.
 */
import { useState } from 'react';
import { useAccount } from '../account/AccountProvider';
import type { PageSource } from '../platform/PageView';
import { HomeDestinationCard } from './HomeDestinationCard';
import { parentZoneAddress } from './parentZonePage';
import { ParentZoneSheet } from './ParentZoneSheet';

export function ParentZoneButton({ hi, onGuest }: { hi: boolean; onGuest: () => void }) {
  const { session } = useAccount();
  // Null means closed; closing also drops the record that holds the token.
  const [source, setSource] = useState<PageSource | null>(null);
  const open = () => {
    if (!session?.access_token) return onGuest();
    // A new record every time, so that the page loads again with the token of this moment.
    setSource({ uri: parentZoneAddress, headers: { Authorization: `Bearer ${session.access_token}` } });
  };
  return (
    <>
      <HomeDestinationCard
        variant="parent-zone"
        title="Parent Zone"
        description={hi ? 'Doosre parents ke ideas' : 'Ideas from other families'}
        onPress={open}
      />
      {source && <ParentZoneSheet source={source} onRetry={open} onClose={() => setSource(null)} />}
    </>
  );
}
