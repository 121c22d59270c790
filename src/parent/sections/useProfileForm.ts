import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { CLASSES } from '../../content/classes';
import { launchClasses } from '../../platform/settings';
import { savedProfile, type ProfileDraft } from '../profileDraft';

export const openClasses = CLASSES.filter(({ id }) => launchClasses.includes(id));
const openClassIds = openClasses.map(({ id }) => id);

/** The parent’s edits over what is saved. A save may get only some of them through, so each stays until all are. */
export function useProfileForm() {
  const account = useAccount();
  const child = account.child?.id;
  const [edit, setEdit] = useState<{ child?: string; fields: Partial<ProfileDraft> }>({ fields: {} });
  // A first save may have made the child and then failed.
  const fields = edit.child === undefined || edit.child === child ? edit.fields : {};
  return {
    draft: { ...savedProfile(account, openClassIds), ...fields },
    change: (part: Partial<ProfileDraft>) => setEdit({ child, fields: { ...fields, ...part } }),
    showSaved: () => setEdit({ fields: {} }),
  };
}

export type ProfileForm = ReturnType<typeof useProfileForm>;
