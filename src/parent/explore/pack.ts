/** What names the practice of building sets, and who is offered it. */
import type { ClassLevel } from '../../account/profileRules';
import type { CompanionId } from '../../content/companions';

export const EXPLORE_TOUCH_PREVIEW_ENABLED = true;
export const EXPLORE_CLASSES = ['nursery', 'lkg', 'ukg', 'class-1', 'class-2'] as const satisfies readonly ClassLevel[];
/** The digest of the scenes and their version: a record of other scenes is no record of these. */
export const PACK_HASH = '27d5aa791fc5c35964739474fbaaf3e2e66f1a56fb1f9ced2e4399ae19b06d2e';
export const SKILL_ID = 'C1_COUNT_BUILD_01';

export const isExploreClass = (classId: string): classId is (typeof EXPLORE_CLASSES)[number] => EXPLORE_CLASSES.some((id) => id === classId);

export interface ExploreEntry {
  actor: CompanionId;
  label: string;
  /** The child goes along with somebody else otherwise. */
  explicitOverride: boolean;
}

interface ExploreEntryRequest {
  enabled: boolean;
  ready: boolean;
  owner?: string | null;
  child?: string | null;
  classId: string;
  locale: string;
  available: readonly string[];
  selected: string;
}

export function exploreEntry({ enabled, ready, owner, child, classId, locale, available, selected }: ExploreEntryRequest): ExploreEntry | null {
  if (!enabled || !ready || !owner || !child || !isExploreClass(classId)) return null;
  if ((locale !== 'en' && locale !== 'hi') || !available.includes('rupo')) return null;
  return { actor: 'rupo', label: 'Explore with Rupo', explicitOverride: selected !== 'rupo' };
}
