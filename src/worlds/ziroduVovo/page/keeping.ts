import { post } from '../../../lib/page/bridge';
import { isInApp } from '../../../lib/page/host';
import { readHarborScene, type HarborBoot, type HarborScene } from '../scene';

const standaloneKey = 'tembari.harbor.v1';
const settles = 220;
const seconds = 4;

function readStandalone(): unknown {
  try {
    return JSON.parse(localStorage.getItem(standaloneKey) ?? 'null');
  } catch {
    return null;
  }
}

const isCurrent = (record: unknown): record is HarborScene => typeof record === 'object' && !!record && 'version' in record && record.version === 1;

/** Keeps the sound as the child left it: with the app, or in the browser when the page is open by itself. */
export function createKeeping(boot: HarborBoot | null, clock: () => number) {
  const record = boot ? boot.scene : isInApp() ? null : readStandalone();
  let muted = false;
  let saved: boolean | undefined = false;
  if (isCurrent(record)) {
    const { muted: quiet, legacy } = readHarborScene(record);
    muted = quiet;
    // An old record is written anew at the first save.
    saved = legacy || boot?.replaceLegacyScene ? undefined : quiet;
  }
  let changed = false;
  let lastSave = 0;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function save() {
    clearTimeout(waiting);
    if (!changed) return;
    if (muted !== saved) {
      const scene: HarborScene = { version: 1, muted };
      lastSave = clock();
      if (isInApp()) post({ type: 'harbor-save', scene });
      else {
        try {
          localStorage.setItem(standaloneKey, JSON.stringify(scene));
        } catch {
          // The browser may have no room now; a later frame tries again.
          return;
        }
      }
      saved = muted;
    }
    changed = false;
  }

  return {
    isMuted: () => muted,
    switchSound() {
      muted = !muted;
      changed = true;
      save();
    },
    change: () => void (changed = true),
    /** After the last of several changes. */
    saveSoon() {
      changed = true;
      clearTimeout(waiting);
      waiting = setTimeout(save, settles);
    },
    save,
    isDue: () => changed && clock() - lastSave > seconds,
  };
}
