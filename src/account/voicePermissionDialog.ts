import { createState } from '../lib/state';

/** The system's question about the microphone or reminders takes the app out of the foreground for a moment; who asks marks it here. */
const longestMs = 60_000;
const { current, change, subscribe } = createState({ open: 0 });

export const voicePermissionDialogOpen = () => current().open > 0;
export const subscribeVoicePermissionDialog = subscribe;

/** Gives the function that closes the mark; a mark that nobody closes ends by itself. */
export function beginVoicePermissionDialog(signal?: AbortSignal) {
  if (signal?.aborted) return () => {};
  let open = true;
  const close = () => {
    if (!open) return;
    open = false;
    clearTimeout(timer);
    signal?.removeEventListener('abort', close);
    change({ open: current().open - 1 });
  };
  const timer = setTimeout(close, longestMs);
  signal?.addEventListener('abort', close);
  change({ open: current().open + 1 });
  return close;
}
