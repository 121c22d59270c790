/** Everything on this device that belongs to a parent and goes when the parent does. */
import { clearDailyGreetings } from '../storage/dailyGreetings';
import { clearDiscoveryDrafts } from '../storage/discoveryDrafts';
import { clearFamilyNames } from '../storage/familyNames';
import { cancelLearningReminder } from '../storage/learningReminder';
import { clearPlayroom } from '../storage/playroom';
import { clearProfileLanguages } from '../storage/profileLanguage';
import { clearOwnerData } from '../storage/storyStore';
import { clearStartupChildHint } from './startupHint';

/**
 * Each entry takes the parent's id and clears or cancels its own part, so they can be run as one
 * list without knowing the stores. New storage kept per parent needs its clearing function here to
 * go with the rest.
 */
export const clearOwnerStores: readonly ((owner: string) => Promise<void>)[] = [
  cancelLearningReminder,
  clearProfileLanguages,
  clearDiscoveryDrafts,
  clearDailyGreetings,
  clearStartupChildHint,
  clearFamilyNames,
  clearOwnerData,
  clearPlayroom,
];
