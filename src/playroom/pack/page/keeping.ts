/** The one scene of all screens: read once, and kept a moment after it changed. */
import { post } from '../../../lib/page/bridge';
import { firstSnapshot } from '../../saves/firstSnapshot';
import { readScene } from '../../saves/pageScene';
import { parseSnapshot } from '../../saves/snapshot';
import { playroom } from './page';

const storageKey = 'tembari-playroom';
const soon = 400;
let waiting: ReturnType<typeof setTimeout> | undefined;

export const openScene = () => parseSnapshot(readScene(storageKey)) ?? firstSnapshot();

export function changed() {
  waiting ??= setTimeout(keep, soon);
}

/** Whatever waits is kept now. */
export function keep() {
  if (waiting === undefined) return;
  clearTimeout(waiting);
  waiting = undefined;
  const { scene, native } = playroom;
  if (native) return post({ type: 'save', scene });
  try {
    localStorage.setItem(storageKey, JSON.stringify(scene));
  } catch {
    // By itself the page may forget.
  }
}
