import { post } from '../../lib/page/bridge';
import type { NurseryPageEvent, NurseryPageEvents } from '../pageMessages';

declare global {
  interface Window {
    /** Shared with the error watcher in the page's head, whose events take their turn in the same count. */
    nurserySequence?: number;
  }
}

export function tellHost<Type extends keyof NurseryPageEvents>(activity: string, type: Type, value: NurseryPageEvents[Type]) {
  window.nurserySequence = (window.nurserySequence ?? 0) + 1;
  const event: NurseryPageEvent<Type> = { type, value, activity, sequence: window.nurserySequence };
  post(event);
}
