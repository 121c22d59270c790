/*
 * Reads the saved place once, hands it to the caller, and then saves the place whenever its
 * content changes. Saving waits until the read has succeeded or failed, so the starting state
 * can’t overwrite a record before it is seen. After a failed read the keeper may find an earlier
 * place while saving, and that is resumed in the same way.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { FamilyScope } from '../account/family';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import type { DiscoveryStep } from '../content/discovery/steps';
import { loadDiscoveryDraft, saveDiscoveryDraft } from '../storage/discoveryDrafts';
import { createPlaceKeeper } from './placeKeeper';
import { normalizeDiscoveryDraft, type DiscoveryDraft } from './savedPlace';

interface SavedPlaceOptions {
  family: FamilyScope | null;
  lesson: DiscoveryLesson;
  steps: readonly DiscoveryStep[];
  /** Where the child is now. */
  place: DiscoveryDraft;
  onResume: (place: DiscoveryDraft) => void;
}

/** Brings a child back to where it stopped, and keeps every change from then on. */
export function useSavedPlace({ family, lesson, steps, place, onResume }: SavedPlaceOptions) {
  const valid = (stored: unknown) => normalizeDiscoveryDraft(stored, lesson, steps);
  // Made at the first render and kept, so it stays bound to the family and lesson of that render.
  // Without a family nothing is read or saved.
  const [keeper] = useState(() => {
    if (!family) return null;
    const scope = [family.owner, family.child, lesson.id] as const;
    return createPlaceKeeper({ read: () => loadDiscoveryDraft(...scope), write: (draft, updater) => saveDiscoveryDraft(...scope, draft, updater), valid });
  });
  const [loaded, setLoaded] = useState(keeper === null);
  const [notice, setNotice] = useState('');
  // Calls the newest onResume without making the effects run again when that function changes.
  const resume = useEffectEvent(onResume);

  useEffect(() => {
    let here = true;
    // Resuming and setting loaded happen together, so the first save already sees the resumed
    // place. Nothing happens once the screen is gone.
    const show = (found: DiscoveryDraft | null, message = '') => {
      if (!here) return;
      if (found) resume(found);
      setNotice(message);
      setLoaded(true);
    };
    keeper?.open().then(show, () => show(null, 'Your saved place could not be loaded. You can still explore.'));
    return () => void (here = false);
  }, [keeper]);

  // A place that would be refused on reading is not saved either.
  const draft = valid(place);
  // Text compares by content, so a render that changes nothing in the draft starts no save.
  const text = loaded && draft ? JSON.stringify(draft) : null;
  useEffect(() => {
    if (!keeper || text === null) return;
    // Set to false once a newer place is on its way, so a late answer can’t move the child back or
    // show an old notice.
    let latest = true;
    keeper.keep(JSON.parse(text) as DiscoveryDraft).then(
      (earlier) => latest && earlier && resume(earlier),
      () => latest && setNotice('Your place could not be saved on this device. Keep this activity open to continue.'),
    );
    return () => void (latest = false);
  }, [keeper, text]);

  return { loaded, notice };
}
