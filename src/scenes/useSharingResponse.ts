import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { evaluateSharing, type EqualSharingSpec, type Placements } from './equalSharing';
import { answerTo, createSharingResponse } from './sharingResponse';

/** What a board of baskets is given, and what it tells. */
export interface SharingInteraction {
  scopeKey: string;
  placements: Placements;
  onChange: (placements: Placements) => void;
  onDragActive: (active: boolean) => void;
  disabled: boolean;
  /** How the baskets were judged. */
  result?: boolean | null;
}

/** Holds how the child shares the things of the question on the screen; one holder serves all questions of a run. */
export function useSharingResponse(key: string, spec: EqualSharingSpec | null, disabled: boolean, onEdit: () => void) {
  const [holder] = useState(createSharingResponse);
  const { response, dragging } = useSyncExternalStore(holder.subscribe, holder.current, holder.current);
  useLayoutEffect(() => {
    holder.ask({ key, spec, disabled, onEdit });
    return () => holder.ask(null);
  });
  const { placements, checked } = answerTo({ key, spec }, response);
  const interaction: SharingInteraction = {
    scopeKey: key,
    placements,
    onChange: (changed) => holder.change(key, changed),
    onDragActive: (active) => holder.drag(key, active),
    disabled,
  };
  return {
    placements,
    interaction,
    checked,
    complete: spec !== null && evaluateSharing(spec, placements).complete,
    dragging: dragging === key,
    check: () => holder.check(key),
    hydrate: holder.hydrate,
  };
}
