/** A child's way through the class weeks, as the service keeps it. Every weekly call answers with the whole record. */
import type { ClassLevel } from '../account/profileRules';
import type { TextPair } from '../content/weekly/activity';

export interface JourneyActivity {
  id: string;
  title: string;
  completed: boolean;
}

export interface JourneyWeek {
  number: number;
  unlock_on: string | null;
  published: boolean;
  locked: boolean;
  reason: string | null;
  previous_complete: boolean;
  activities: readonly JourneyActivity[];
  completed: readonly string[];
}

export interface WeeklyJourneyState {
  child_id: string;
  class_level: ClassLevel;
  /** Nothing is stored, and counts are not shown. */
  admin_preview: boolean;
  /** The record comes from the device's own test journey. */
  test_preview?: boolean;
  saved: boolean;
  session_id: string | null;
  server_now: string;
  /** The only clock that opens weeks. */
  today: string;
  timezone: string;
  anchor_on?: string;
  preview_started?: readonly string[];
  completed: readonly string[];
  completed_count: number;
  prayer: {
    today: string;
    required: boolean;
    started: boolean;
    completed: boolean;
    first_time: boolean;
    text: TextPair;
    explanation: TextPair;
  };
  weeks: readonly JourneyWeek[];
}
