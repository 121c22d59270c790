/** The system's microphone question takes the app out of the foreground for a moment; screens mark it here. */
const longestMs = 60_000;
const open = new Set<object>();
const listeners = new Set<() => void>();

const notify = () => [...listeners].forEach((listen) => listen());

export const voicePermissionDialogOpen = () => open.size > 0;

export function subscribeVoicePermissionDialog(listen: () => void) {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

/** Gives the function that closes the mark; a mark that nobody closes ends by itself. */
export function beginVoicePermissionDialog(signal: AbortSignal) {
  if (signal.aborted) return () => {};
  const mark = {};
  const close = () => {
    if (!open.delete(mark)) return;
    clearTimeout(timer);
    signal.removeEventListener('abort', close);
    notify();
  };
  const timer = setTimeout(close, longestMs);
  signal.addEventListener('abort', close);
  open.add(mark);
  notify();
  return close;
}
