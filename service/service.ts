import type { Recordings } from './recordings';
import type { Store } from './store';

/** What the subjects of one running service share. Several run side by side in tests, so nothing lives in a module. */
export interface Service {
  store: Store;
  recordings: Recordings;
  /** The date that the families live in; tests may move it. */
  now: () => Date;
  /** What the service currently publishes to every app. */
  settings: {
    voiceDisclosureVersion: string;
    readingVoiceDisclosureVersion: string;
    /** The installed versions of the nursery progress function. */
    nurseryVersions: number[];
    /** Off: finished activities stay unconfirmed. */
    confirmCompletions: boolean;
  };
}

export const publishableKey = 'sb_publishable_tembari_local_service';
