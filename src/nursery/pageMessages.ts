/** What passes between the app and the page that plays one activity. */
import type { NurseryActivity, NurseryLanguage } from '../content/nursery/activity';
import type { FamilyMember } from '../storage/familyNames';

/** The lines every activity of a companion shares, as clip ids. */
export interface CommonClips {
  welcome: string;
  success: string;
  complete: string;
  demo: string;
}

export interface NurseryBootData {
  activity: NurseryActivity;
  age: number | null;
  language: NurseryLanguage;
  commonAudio: CommonClips;
  /** Only the family activity knows the child's people. */
  family: readonly FamilyMember[];
  /** The family wants no playful sounds. What a child makes or has to hear still sounds. */
  muted: boolean;
  /** For a host that goes on by itself: the last round ends the activity without a button. */
  webCompletion?: boolean;
}

export type NurseryResult = readonly (string | number | readonly (string | number)[])[];

/** Each event a page posts, with what it carries. */
export interface NurseryPageEvents {
  'nursery-ready': { instruction: string };
  'nursery-error': object;
  'nursery-audio': { id: string; next?: string };
  'nursery-retry': object;
  'nursery-attempt': object;
  'nursery-complete': { result: NurseryResult };
  'nursery-family': object;
}

export interface NurseryPageEvent<Type extends keyof NurseryPageEvents = keyof NurseryPageEvents> {
  type: Type;
  value: NurseryPageEvents[Type];
  activity: string;
  /** Rises by one with every event of one page load. */
  sequence: number;
}
