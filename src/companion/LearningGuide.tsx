/*
 * Shares through React context which companion guides the learning and lets another be picked. The
 * account data and the stored pick go through guideChoice, which settles the id and the list of
 * available ones. A pick is stored only if that list contains it, and the next render passes it
 * through guideChoice again.
 */
import { createContext, use, useState, type ReactNode } from 'react';
import { useAccount } from '../account/AccountProvider';
import { COMPANION_SWITCHING_ENABLED, LEARNING_NARRATOR } from '../account/profileRules';
import { companionById, type CompanionRecord } from '../content/companionPosters';
import { guideChoice } from './guideChoice';

interface LearningGuide {
  id: string;
  available: readonly string[];
  choose: (id: string) => void;
  buddy: CompanionRecord;
}

const Context = createContext<LearningGuide | null>(null);

export function useLearningGuide() {
  const guide = use(Context);
  if (!guide) throw new Error('LearningGuideProvider missing');
  return guide;
}

export function LearningGuideProvider({ children }: { children: ReactNode }) {
  const { session, child, account, companion } = useAccount();
  const [choice, setChoice] = useState<{ owner: string; id: string } | null>(null);
  // Ties a pick to one user and one child. When either changes, the stored owner no longer matches
  // and the old pick is passed over without a reset; it counts again if the same pair comes back
  // before another pick replaces it.
  const owner = `${session?.user.id}/${child?.id}`;
  const { id, available } = guideChoice({
    switching: COMPANION_SWITCHING_ENABLED,
    narrator: LEARNING_NARRATOR,
    offered: account?.entitlement.available_companions,
    companion,
    chosen: choice?.owner === owner ? choice.id : undefined,
  });
  const choose = (wanted: string) => {
    if (COMPANION_SWITCHING_ENABLED && available.includes(wanted)) setChoice({ owner, id: wanted });
  };
  return <Context value={{ id, available, choose, buddy: companionById(id) }}>{children}</Context>;
}
