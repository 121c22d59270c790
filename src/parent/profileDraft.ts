import type { AccountView } from '../account/accountContext';
import type { ClassLevel, ExplorerAge, SelectableCompanion } from '../account/profileRules';

export interface ProfileDraft {
  nickname: string;
  age: ExplorerAge | null;
  classLevel: ClassLevel;
  companion: SelectableCompanion;
}

type Saved = Pick<AccountView, 'child' | 'childAge' | 'savedClassLevel' | 'companion'>;

/** What the form starts with. A child who isn’t saved yet begins in the only class there is to choose, if there is only one. */
export const savedProfile = ({ child, childAge, savedClassLevel, companion }: Saved, openClasses: readonly ClassLevel[]): ProfileDraft => ({
  nickname: child?.nickname ?? '',
  age: childAge,
  classLevel: child || openClasses.length !== 1 ? savedClassLevel : openClasses[0]!,
  companion,
});
