/*
 * Renders a card whose button reads the bundled playroom page, checks it against the pack's
 * manifest and stores the result for one owner and child. The status text carries progress,
 * success or the failure's message, while the busy flag drives the button's loading state. Both
 * belong to the mounted card, so a new mount starts at "Not verified" again.
 */
import { useState } from 'react';
import { freeSpace } from '../../platform/freeSpace';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';
import { PLAYROOM_HTML, PLAYROOM_PACK } from './playroomPack';
import { savePlayroomPackReceipt, verifyBundledPlayroom } from './receipt';

const nextPicture = () => new Promise((resolve) => setTimeout(resolve, 50));

/** A parent makes sure here that the play pack in the app is whole. */
export function OfflinePlayroomCard({ owner, child }: { owner: string; child: string }) {
  const [status, setStatus] = useState('Not verified on this device.');
  const [busy, setBusy] = useState(false);
  const free = freeSpace();
  // Zero still counts as a reading and shows "0 MB"; undefined, NaN and Infinity fall to the other
  // text. 1572864000 bytes give 1500 MB.
  const storage = free !== undefined && Number.isFinite(free) ? `Free storage: ${Math.round(free / 1024 ** 2)} MB` : 'Available storage is not reported';

  async function verify() {
    setBusy(true);
    setStatus('Checking the included world and sounds…');
    try {
      // The digest holds everything up, and the parent should see why.
      await nextPicture();
      // Loading and checking come before the save, so a throw from either leaves no receipt
      // written.
      await savePlayroomPackReceipt(owner, child, verifyBundledPlayroom(await PLAYROOM_HTML(), PLAYROOM_PACK, free));
      setStatus('Play assets verified and ready on this device. Internet is still needed to restore your account when opening this app.');
    } catch (failure) {
      setStatus(failure instanceof Error ? failure.message : 'The play pack could not be saved as ready. Please check storage and try again.');
    }
    // Placed after the catch, so the button is released on failure too.
    setBusy(false);
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        Vuziri Rirodiruz offline
      </AppText>
      <AppText style={s.body}>The world and synthesized sounds are included with Tembari. No extra download is needed.</AppText>
      <AppText style={s.small}>{`Included pack: ${Math.round(PLAYROOM_PACK.bytes / 1024)} KB · Download: 0 B · ${storage}`}</AppText>
      <Button title="Make available offline" loading={busy} onPress={() => void verify()} />
      <AppText aria-live="polite" style={s.body}>
        {status}
      </AppText>
      <AppText style={s.small}>Offline app opening is not enabled yet.</AppText>
    </Card>
  );
}
