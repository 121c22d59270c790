import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { CLASSES } from '../../content/classes';
import { launchClasses } from '../../platform/settings';
import { savedProfile, type ProfileDraft } from '../profileDraft';

export const openClasses = CLASSES.filter(({ id }) => launchClasses.includes(id));
const openClassIds = openClasses.map(({ id }) => id);

/** The parent’s edits over what is saved. Whatever the account confirms anew takes their place. */
export function useProfileForm() {
  const account = useAccount();
  const saved = savedProfile(account, openClassIds);
  const basis = JSON.stringify([account.child?.id, saved]);
  const [edit, setEdit] = useState<{ basis: string; draft: ProfileDraft } | null>(null);
  const draft = edit?.basis === basis ? edit.draft : saved;
  return {
    draft,
    change: (part: Partial<ProfileDraft>) => setEdit({ basis, draft: { ...draft, ...part } }),
    showSaved: () => setEdit(null),
  };
}

export type ProfileForm = ReturnType<typeof useProfileForm>;
