import { post } from '../../lib/page/bridge';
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

/** Tells the app, or keeps by itself, what the page has made of its scene; nothing while it stays the same. */
export function createSceneWriter(storageKey: string) {
  let last = '';
  return (scene: PlayroomSnapshot) => {
    const text = JSON.stringify(scene);
    if (text === last) return;
    last = text;
    if (isInApp()) return post({ type: 'save', scene });
    try {
      localStorage.setItem(storageKey, text);
    } catch {
      // By itself the page may forget.
    }
  };
}
