/*
 * Gives a parent one button that allows or withdraws the online options for the current child. The
 * loaded capability sets the starting state; after a confirmed change `changed` takes over, so no
 * reload is needed. The button appears only when the service reports the feature as enabled for
 * the same content hash as the local pack. Each confirmed choice is passed on through `onChange`.
 */
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { exploreCapability, setExploreRemoteConsent } from './cloud';
import { PACK_HASH } from './pack';

/** Lets a parent allow an online copy of the child’s practice, or take that back. */
export function ExploreOnlineSettings({ onChange }: { onChange?: (allowed: boolean) => void }) {
  const { child, parentUnlocked } = useAccount();
  const id = parentUnlocked && child ? child.id : null;
  const { value: capability, failure } = useLoad(id, (signal) => exploreCapability(id!, signal));
  const [changed, setChanged] = useState<boolean | null>(null);
  const [busy, setBusy] = useState(false);
  const [failed, setFailed] = useState(false);
  if (!id) return null;
  // Null in `changed` means no choice was made here yet. `??` matters: a confirmed false must
  // outrank a loaded true, which `||` would let through.
  const active = changed ?? capability?.consentActive === true;

  async function change() {
    // Ignores a press while a request is open, since it would only ask for the same change again.
    if (busy) return;
    setBusy(true);
    setFailed(false);
    try {
      // Waits for the service before touching `changed` or calling `onChange`, so a rejected
      // request leaves the shown choice and the other cards as they were.
      await setExploreRemoteConsent(id!, !active);
      setChanged(!active);
      onChange?.(!active);
    } catch {
      setFailed(true);
    }
    // Reached on success and failure alike, because the catch above does not rethrow.
    setBusy(false);
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        Explore with Rupo · online options
      </AppText>
      <AppText style={s.body}>
        Touch activities and reading start automatically. Optional online voice sends the short recordings you choose to submit to our existing speech service.
        Practice sync stores structured activity events for parent review until deleted. No recordings or transcripts are included in practice records.
      </AppText>
      <AppText style={s.small}>
        Talk to Rupo also uses your companion voice choice in Profile and the phone’s microphone permission. Reading uses Rupo’s ElevenLabs voice.
      </AppText>
      {failure !== null && <Notice tone="error">Online options could not load. Touch and reading remain available.</Notice>}
      {failed && <Notice tone="error">Your choice could not be confirmed. Please retry.</Notice>}
      {capability?.enabled && capability.contentHash === PACK_HASH && (
        <Button
          title={active ? 'Turn off online Explore' : 'Enable online voice and practice sync'}
          variant={active ? 'secondary' : 'primary'}
          loading={busy}
          onPress={() => void change()}
        />
      )}
    </Card>
  );
}
