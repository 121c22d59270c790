import type { CompanionId } from '../../content/companions';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import type { WorkbookClip, WorkbookSequence } from './clip';

export interface WorkbookProgress {
  playing: boolean;
  /** Within the clip that sounds. */
  positionMs: number;
  /** Left out where there is only one clip. */
  segmentIndex?: number;
}

/** When the callback throws, the playback ends with that error. */
export type OnWorkbookProgress = (progress: WorkbookProgress) => void;

/** How a session speaks. */
export interface WorkbookAudio {
  loadSaved(text: string, language: WorkbookLanguage, companion: CompanionId, signal: AbortSignal): Promise<WorkbookClip>;
  /** Settles when the clip has been heard, has failed or was stopped. */
  play(clip: WorkbookClip, signal: AbortSignal, onProgress: OnWorkbookProgress): Promise<void>;
  playSequence?(sequence: WorkbookSequence, signal: AbortSignal, onProgress: OnWorkbookProgress): Promise<void>;
  /** False when there was nothing to pause. */
  pause(): boolean | Promise<boolean>;
  resume(): boolean | Promise<boolean>;
  stop(): void;
}
