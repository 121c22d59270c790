import type { Recordings } from './recordings';
import type { Store } from './store';
import type { Readings } from './storyReadings';

/** What the subjects of one running service share. Several run side by side in tests, so nothing lives in a module. */
export interface Service {
  store: Store;
  recordings: Recordings;
  readings: Readings;
  /** The date that the families live in; tests may move it. */
  now: () => Date;
  /** What children will say next, in the order that tests gave it. */
  transcripts: string[];
  /** What the service currently publishes to every app. */
  settings: {
    voiceDisclosureVersion: string;
    readingVoiceDisclosureVersion: string;
    /** The installed versions of the nursery progress function. */
    nurseryVersions: number[];
    /** Off: finished activities stay unconfirmed. */
    confirmCompletions: boolean;
    /** On: the service wants to know how the questions of class activities went. */
    observations: boolean;
    /** Stories that no longer stand on the shelf of all families. */
    withdrawnStories: string[];
    /** Stories whose recording comes with a published identity, and so without marked words. */
    publishedStories: string[];
    /** On: Little Vivu Ziruvu is open to every family. */
    moonGarden: boolean;
  };
}

export const publishableKey = 'sb_publishable_tembari_local_service';
