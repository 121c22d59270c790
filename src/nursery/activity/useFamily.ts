import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryActivity } from '../../content/nursery/activity';
import { loadFamilyNames, type FamilyMember } from '../../storage/familyNames';

const nobody: readonly FamilyMember[] = [];

/** The people whom the family activity greets, read again at every arrival; null until they are known. Other activities need nobody. */
export function useFamily({ kind }: NurseryActivity) {
  const { session, child } = useAccount();
  const [family, setFamily] = useState<readonly FamilyMember[] | null>(kind === 'family' ? null : nobody);
  const [owner, childId] = [session?.user.id, child?.id];
  useFocusEffect(
    useCallback(() => {
      if (kind !== 'family' || !owner || !childId) return;
      let left = false;
      loadFamilyNames(owner, childId).then(
        (names) => !left && setFamily(names),
        () => !left && setFamily((known) => known ?? nobody),
      );
      return () => {
        left = true;
      };
    }, [kind, owner, childId]),
  );
  return family;
}
