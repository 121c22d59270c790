/*
 * Puts a question between a first press and the removal itself, with all wording supplied by the
 * caller. After an attempt the question closes only if `onRemove` resolves to true, so a failure
 * leaves it open for another try.
 */
import { useState } from 'react';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { s } from '../../ui/theme';

interface RecordRemovalProps {
  manage: string;
  question: string;
  remove: string;
  keep: string;
  /**
   * Held by the caller; while true, the keep button is disabled so that the question can't be
   * dismissed halfway through a removal.
   */
  working: boolean;
  /** True when the records are gone. */
  onRemove: () => Promise<boolean>;
}

/** Asks once more before records are removed for good. */
export function RecordRemoval({ manage, question, remove, keep, working, onRemove }: RecordRemovalProps) {
  const [open, setOpen] = useState(false);
  if (!open) return <Button title={manage} variant="ghost" onPress={() => setOpen(true)} />;
  return (
    <>
      <AppText style={s.body}>{question}</AppText>
      <Button title={remove} variant="danger" loading={working} onPress={() => void onRemove().then((gone) => setOpen(!gone))} />
      <Button title={keep} variant="secondary" disabled={working} onPress={() => setOpen(false)} />
    </>
  );
}
