import type { AccountView } from '../account/accountContext';
import type { ClassLevel, ExplorerAge } from '../account/profileRules';

export interface ProfileDraft {
  nickname: string;
  age: ExplorerAge | null;
  classLevel: ClassLevel;
}

type Saved = Pick<AccountView, 'child' | 'childAge' | 'savedClassLevel'>;

/** What the form starts with. A child who isn’t saved yet begins in the only class there is to choose, if there is only one. */
export const savedProfile = ({ child, childAge, savedClassLevel }: Saved, openClasses: readonly ClassLevel[]): ProfileDraft => ({
  nickname: child?.nickname ?? '',
  age: childAge,
  classLevel: child || openClasses.length !== 1 ? savedClassLevel : openClasses[0]!,
});
