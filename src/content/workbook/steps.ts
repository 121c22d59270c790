/** The workbook's activities and steps as the app uses them, and the editions that records and recordings belong to. */
import type { ClassLevel } from '../../account/profileRules';
import { sha256Utf8 } from '../../lib/sha256';
import { classLabel, isClassId } from '../classes';
import type { BothLanguages } from './bothLanguages';
import { classFiveWorkbook } from './classFive';
import { classFourWorkbook } from './classFour';
import { classThreeWorkbook } from './classThree';
import { classTwoWorkbook } from './classTwo';
import { editions } from './editions';
import { lkgWorkbook } from './lkg';
import {
  narrationOf,
  planOf,
  type FeedbackOutcome,
  type WorkbookLanguage,
  type WorkbookNarrationEntry,
  type WorkbookRole,
} from './narration';
import { nurseryWorkbook } from './nursery';
import { plantWorkbook } from './plants';
import { ukgWorkbook } from './ukg';
import type { WrittenActivity, WrittenStep } from './written';

export interface WorkbookActivity extends Pick<WrittenActivity, 'id' | 'title' | 'goal' | 'prerequisite'> {
  /** As it is shown: “Nursery”, “Class 3”. */
  classLevel: string;
  estimatedMinutes: number;
  stepIds: readonly string[];
}

export interface WorkbookStep extends Pick<WrittenStep, 'setup' | 'onlyTold'> {
  id: string;
  activityId: string;
  classLevel: string;
  /** `feedback` is what is said when an answer isn't clear. */
  speech: Readonly<Record<WorkbookRole, BothLanguages>>;
}

const written: readonly WrittenActivity[] = [
  ...plantWorkbook,
  ...nurseryWorkbook,
  ...lkgWorkbook,
  ...ukgWorkbook,
  ...classTwoWorkbook,
  ...classThreeWorkbook,
  ...classFourWorkbook,
  ...classFiveWorkbook,
];

const stepId = (activity: string, index: number) => `${activity}-S${String(index + 1).padStart(2, '0')}`;

const rows = written.flatMap((activity) => activity.steps.map((step, index) => ({ id: stepId(activity.id, index), activity, step })));

/** The row behind a step; undefined for a step of other content. */
export const writtenStep = (id: string) => rows.find((row) => row.id === id)?.step;

const guessWords = /notice|predict|own idea|own reading/i;
const teachingWords = /teach;|observe, short model/i;

/** A guess, an own idea or a first look: whatever the child answers is kept, never marked. */
export const isUnscored = ({ id, setup = '' }: { id: string; setup?: string }) =>
  !id.startsWith('PL07') && id !== 'UKG03-S03' && (guessWords.test(setup) || teachingWords.test(setup));

/** Nobody has to answer it today. */
export const isForLater = ({ setup }: { setup: string }) => /later|delayed/i.test(setup);

export const isPrediction = (setup: string) => guessWords.test(setup);

const narration = new Map(
  rows.map(({ id, step }): [string, WorkbookNarrationEntry] => [id, narrationOf({ id, ...step }, isUnscored({ id, setup: step.setup }))]),
);

function narrationFor({ id }: { id: string }) {
  const entry = narration.get(id);
  if (!entry) throw new Error('workbook_narration_missing');
  return entry;
}

export const workbookActivities: readonly WorkbookActivity[] = written.map(({ id, level, title, minutes, goal, prerequisite, steps }) => ({
  id,
  classLevel: classLabel(level),
  title,
  estimatedMinutes: minutes,
  goal,
  prerequisite,
  stepIds: steps.map((_, index) => stepId(id, index)),
}));

export const workbookSteps: readonly WorkbookStep[] = rows.map(({ id, activity, step }) => {
  const { prompt, hint, model, feedback } = narrationFor({ id });
  return {
    id,
    activityId: activity.id,
    classLevel: classLabel(activity.level),
    setup: step.setup,
    onlyTold: step.onlyTold,
    speech: { prompt, hint, model, feedback: feedback.uncertain },
  };
});

export function workbookActivity(id: string) {
  const activity = workbookActivities.find((row) => row.id === id);
  if (!activity) throw new Error('unknown_workbook_activity');
  return activity;
}

export const stepsForActivity = (id: string) =>
  workbookActivity(id).stepIds.map((step) => {
    const found = workbookSteps.find((row) => row.id === step);
    if (!found) throw new Error('invalid_workbook_step');
    return found;
  });

export const workbookClassActivities = (classId: ClassLevel | string) =>
  isClassId(classId) ? workbookActivities.filter(({ classLevel }) => classLevel === classLabel(classId)) : [];

/** What `editions` must hold: measured by a tool, so that starting the app costs no digest of everything. */
export const measuredEditions = () => ({
  workbook: sha256Utf8(JSON.stringify(written.map(({ steps, ...activity }) => [activity, steps.map(({ setup, answering, scene }) => ({ setup, answering, scene }))]))),
  narration: sha256Utf8(JSON.stringify([...narration.values()])),
});

export const WORKBOOK_SOURCE_EDITION = editions.workbook;
export const WORKBOOK_EDITION = sha256Utf8(JSON.stringify([editions.workbook, editions.narration]));
export const WORKBOOK_PHRASE_REVISION = 'workbook_phrase_sequence.v1';
export const WORKBOOK_RECORDING_EDITION = sha256Utf8(JSON.stringify([WORKBOOK_EDITION, WORKBOOK_PHRASE_REVISION]));

/** One role of a step as it is played: one recording, or a kind word and then the step's own line. */
export const workbookSpeechPlan = (step: { id: string }, role: WorkbookRole, language: WorkbookLanguage, outcome: FeedbackOutcome = 'uncertain') =>
  planOf(narrationFor(step), role, language, outcome);

export const workbookSpeech = (step: { id: string }, role: WorkbookRole, language: WorkbookLanguage, outcome: FeedbackOutcome = 'uncertain') => {
  const entry = narrationFor(step);
  return (role === 'feedback' ? entry.feedback[outcome] : entry[role])[language];
};

const ownRoles = ['prompt', 'hint', 'model'] as const;

export const workbookUtterances = (step: { id: string }, language: WorkbookLanguage) => {
  const entry = narrationFor(step);
  return [...ownRoles.map((role) => entry[role][language]), ...entry.outcomes.map((outcome) => entry.feedback[outcome][language])];
};

/** Every recording that a step can need, each once. */
export const workbookRecordingTexts = (step: { id: string }, language: WorkbookLanguage) => {
  const entry = narrationFor(step);
  const plans = [
    ...ownRoles.map((role) => planOf(entry, role, language, 'uncertain')),
    ...entry.outcomes.map((outcome) => planOf(entry, 'feedback', language, outcome)),
  ];
  return [...new Set(plans.flatMap(({ segments }) => segments.map(({ text }) => text)))];
};
