/*
 * Puts the online settings, the online report and the local card together for one owner and child,
 * and renders nothing without both or while the parent area is locked. A withdrawal of consent in
 * either online part reaches the local card through the state held here.
 */
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { ExploreCloudReport } from './ExploreCloudReport';
import { ExploreLocalPracticeCard } from './ExploreLocalPracticeCard';
import { ExploreOnlineSettings } from './ExploreOnlineSettings';
import type { ExploreScope } from './record';

/** All that a parent may know and decide about the child’s practice of building sets. */
export function ExplorePracticeReport() {
  const { session, child, classLevel, profileLanguage, companion, parentUnlocked } = useAccount();
  const owner = session?.user.id;
  const family = `${owner}/${child?.id}`;
  const [withdrawn, setWithdrawn] = useState<string | null>(null);
  if (!owner || !child || !parentUnlocked) return null;

  const scope: ExploreScope = { owner, child: child.id, classId: classLevel, locale: profileLanguage, selectedCompanion: companion };
  const practice = [family, profileLanguage, companion].join('/');
  // Remembers which practice was withdrawn, not a bare flag: after a switch of child, language or
  // companion the names differ, and the remounted local card relies on its freshly loaded
  // capability again.
  const follow = (allowed: boolean) => setWithdrawn(allowed ? null : practice);
  return (
    <>
      <ExploreOnlineSettings key={family} onChange={follow} />
      <ExploreCloudReport key={`online/${practice}`} onWithdraw={() => follow(false)} />
      <ExploreLocalPracticeCard key={`here/${practice}`} scope={scope} online={withdrawn !== practice} />
    </>
  );
}
