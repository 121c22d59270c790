import { isInApp } from '../../lib/page/host';
import { firstSnapshot } from './firstSnapshot';
import type { PlayroomSnapshot } from './snapshot';

/** The scene that a page begins with: the one it was given, or by itself what it kept under its own name. */
export function readScene(storageKey: string): PlayroomSnapshot {
  const given = (window as { PLAYROOM_CONFIG?: { scene?: PlayroomSnapshot | null } }).PLAYROOM_CONFIG?.scene;
  if (given || isInApp()) return given ?? firstSnapshot();
  try {
    return (JSON.parse(localStorage.getItem(storageKey) ?? 'null') as PlayroomSnapshot | null) ?? firstSnapshot();
  } catch {
    return firstSnapshot();
  }
}
