/** What a discovery lesson is made of: an idea to see, to try and to use somewhere new. */
import type { ClassLevel } from '../../account/profileRules';
import type { MediaPath } from '../mediaPath';
import type { VisualPart } from '../visualPart';
import type { WorkshopSpec } from './workshop/spec';

type Pictures = readonly VisualPart[];

/** The companion points while she says a word. */
export interface DiscoveryCue {
  /** What the gesture shows: “count” or “more”, for example. */
  kind: string;
  /** The spoken word, and where it stands in the text of its step. */
  anchor: string;
  at: number;
  endAt: number;
  /** What is meant in the picture: “model”, “group-1” or “unit-0-2”, counted from 0. */
  target: string;
  value?: number;
  /** Where that lies as she sees it. Without it she points beside her. */
  targetPoint?: { x: number; y: number };
}

/** A silent clip of the real thing, beside its photograph. */
export interface DiscoveryFilm {
  src: string;
  poster?: MediaPath;
  caption: string;
  transcript: string;
  title: string;
  artist: string;
  license: string;
  licenseUrl: string;
  source: string;
  changes: string;
}

/** Clues that are answered by pointing at one of a few pictures. Nobody keeps count. */
export interface DiscoveryObservation {
  model: string;
  targets: readonly { object: string; prompt: string; clue: string; feedback: string }[];
  objects: readonly { id: string; label: string; visual: Pictures }[];
  recap: string;
}

export interface DiscoveryTeachingStep {
  title: string;
  text: string;
  cues: readonly DiscoveryCue[];
  /** An invitation to join in; the lesson’s own language is shown. */
  participation: { en: string; hi: string };
  visual: Pictures;
  film?: DiscoveryFilm;
  notice?: string;
  observation?: DiscoveryObservation;
  /** Views to page through. It opens at the third. */
  explorer?: readonly Pictures[];
}

export interface DiscoveryChoice {
  label: string;
  visual: Pictures;
  showLabel?: boolean;
}

export interface DiscoveryQuestion {
  prompt: string;
  /** Emoji or words in place of a picture. */
  scene: string;
  choices: readonly DiscoveryChoice[];
  /** The places of the right choices: just one, unless `multi` is on. */
  answers: readonly number[];
  multi?: boolean;
  hint: string;
  explanation: string;
  /** The idea in a place where nobody has shown it. */
  transfer: boolean;
  visual: Pictures;
}

export interface GuidePicture {
  title: string;
  text: string;
  visual: Pictures;
}

/** Shown as a problem first, and then solved. */
export interface WorkedExample {
  title: string;
  text: string;
  revealedText: string;
  visual: Pictures;
  revealedVisual: Pictures;
}

export interface DiscoveryLesson {
  id: string;
  title: string;
  grade: ClassLevel;
  subject: string;
  language: 'en' | 'hi';
  /** Raised when a place saved earlier would no longer fit. */
  version: number;
  /** A starter teaches before each question, a chapter teaches everything first. */
  kind: 'starter' | 'chapter';
  intro: string;
  goal: string;
  /** Something to do away from the screen, together. */
  away: string;
  teaching: readonly DiscoveryTeachingStep[];
  questions: readonly DiscoveryQuestion[];
  guide?: readonly GuidePicture[];
  worked?: WorkedExample;
  workshop?: WorkshopSpec;
}

/**
 * A lesson as it is written down: its introduction comes from its goal. Children see more than that: by a lesson's id and a
 * step's place, `illustrate.ts`, `review.ts` and `mathsScenes.ts` change pictures and texts, and `teachingModels.ts` lets
 * things move.
 */
export type WrittenLesson = Omit<DiscoveryLesson, 'intro'>;
