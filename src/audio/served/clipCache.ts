/** Keeps the clips that were used last, up to a number and a size. */
export function createClipCache<Clip extends { bytes: Uint8Array }>({ entries, bytes }: { entries: number; bytes: number }) {
  const clips = new Map<string, Clip>();
  let held = 0;

  const remove = (key: string) => {
    held -= clips.get(key)?.bytes.length ?? 0;
    clips.delete(key);
  };

  return {
    get: (key: string) => clips.get(key),
    /** Also marks a clip that is there already as the one used last. */
    keep(key: string, clip: Clip) {
      remove(key);
      clips.set(key, clip);
      held += clip.bytes.length;
      for (const oldest of clips.keys()) if (clips.size > entries || held > bytes) remove(oldest);
    },
    clear() {
      clips.clear();
      held = 0;
    },
  };
}
