import type { Session } from '@supabase/supabase-js';
import { useEffect, useEffectEvent, useRef } from 'react';
import { familyVisit } from './invites';
import { openVisit } from './visitTicket';

/** Holds a visit of "story:…" or "world:…" while it is active; the answer is to be called whenever the child turns a page or plays. */
export function useFamilyVisit(session: Session | null, childId: string | undefined, activity: string, active: boolean) {
  const visit = useRef<ReturnType<typeof openVisit> | null>(null);
  const owner = session?.user.id;
  const call = useEffectEvent((child: string, ticket: string | null) =>
    session ? familyVisit(session, child, activity, ticket) : Promise.resolve(null),
  );

  useEffect(() => {
    if (!active || !owner || !childId) return;
    const opened = openVisit((ticket) => call(childId, ticket));
    visit.current = opened;
    return () => {
      opened.leave();
      visit.current = null;
    };
  }, [active, owner, childId, activity]);

  return () => visit.current?.claim();
}
