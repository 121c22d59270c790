/** What screens know about the account, and what they may ask of it. */
import type { Session } from '@supabase/supabase-js';
import type { ProfileLanguage } from '../storage/profileLanguage';
import type { ClassChange, ClassChangeRequest } from './classChanges';
import type { ChildProfile, LearningAccount } from './family';
import type { ClassLevel, ExplorerAge, GoogleProfileForm, LearningStage, SelectableCompanion } from './profileRules';
import type { VoiceConsent, VoiceConsentHeaders, VoicePurpose } from './voiceConsent';
import type { WebConfig } from './webConfig';

export interface ProfileInput {
  nickname: string;
  classLevel: ClassLevel;
  childAge?: number;
  companion?: string;
}

/** Those that return a promise and set `busy` run one at a time; a second one is refused. */
export interface AccountOperations {
  startGoogle(inviteCode?: string): Promise<void>;
  finishGoogle(code: string): Promise<void>;
  saveGoogleProfile(form: GoogleProfileForm): Promise<void>;
  completeParentWelcome(): Promise<void>;
  setLearningStage(stage: LearningStage): Promise<void>;
  /** Throws at once when the settings are locked. */
  setPreviewClass(classLevel: ClassLevel | null): void;
  signOut(): Promise<void>;
  refresh(): Promise<void>;
  saveProfile(input: ProfileInput): Promise<void>;
  setCompanion(companion: string): Promise<void>;
  /** Doesn't set `busy`; its failures reach the caller alone. */
  classChange(action: ClassChange, options?: ClassChangeOptions): Promise<ClassChangeRequest[]>;
  setProfileLanguage(language: ProfileLanguage): Promise<void>;
  voiceConsentState(purpose?: VoicePurpose): Promise<VoiceConsent>;
  setVoiceConsent(grant: boolean, purpose?: VoicePurpose): Promise<void>;
  voiceAuthHeaders(purpose?: VoicePurpose): Promise<VoiceConsentHeaders>;
  /** Reads again what the service publishes: new terms end an old consent. */
  reloadConfig(): Promise<void>;
  lockParent(): void;
  clearError(): void;
}

export interface ClassChangeOptions {
  admin?: boolean;
  requestId?: string;
  classLevel?: ClassLevel;
  confirmed?: boolean;
}

export interface AccountView {
  needsGoogleProfile: boolean;
  childAge: ExplorerAge | null;
  needsParentWelcome: boolean;
  /** The account is settled: signed out, restored, or failed with a sentence to show. */
  ready: boolean;
  /** Set while a signed-in family could not be restored: nothing else can be shown. */
  profileRestoreError: string | null;
  /**
   * The family could not be opened, and stays so through every new try until one succeeds. What the device keeps of its
   * stories is open meanwhile.
   */
  reconnecting: boolean;
  busy: boolean;
  error: string | null;
  deviceCleanupPending: boolean;
  session: Session | null;
  /** Whose things the device shows: the signed-in parent's, or the one's whose session waits to be opened. */
  deviceOwner: string | null;
  /** A new record after every restore. */
  account: LearningAccount | null;
  child: ChildProfile | null;
  classLevel: ClassLevel;
  savedClassLevel: ClassLevel;
  learningStage: LearningStage;
  previewClassLevel: ClassLevel | null;
  companion: SelectableCompanion;
  profileLanguage: ProfileLanguage;
  profileLanguageReady: boolean;
  config: WebConfig | null;
  captchaRequired: boolean;
  parentUnlocked: boolean;
}

export interface AccountContext extends AccountView, AccountOperations {}
