/*
 * Shows up to two independent messages: a card with one button that switches between the saved
 * copy and the latest edition, and a notice for a failure. It holds no state, so both follow
 * directly from the props.
 */
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import type { ReaderEdition } from '../readerEdition';

interface EditionNoticesProps {
  edition: ReaderEdition;
  /** Why the library's edition is missing. */
  failure: string | null;
  busy: boolean;
  /**
   * Serves both directions; only the button's title tells them apart, by readingLatest.
   */
  onSwitch: () => void;
}

/** Tells which edition is on show when there is another one. */
export function EditionNotices({ edition: { download, newerAvailable, readingLatest }, failure, busy, onSwitch }: EditionNoticesProps) {
  // With a download at hand, a failure is worded as reading the saved copy and its own text stays
  // hidden.
  return (
    <>
      {newerAvailable && (
        <Card>
          <AppText style={s.body}>
            {readingLatest
              ? 'You’re reading the latest edition. Your saved copy stays on this device until you choose Update saved story.'
              : 'A newer edition is ready. You’re reading the copy saved on this device.'}
          </AppText>
          <Button variant="secondary" title={readingLatest ? 'Return to saved copy' : 'Open latest edition'} disabled={busy} onPress={onSwitch} />
        </Card>
      )}
      {failure !== null && <Notice>{download ? 'You’re reading the copy saved on this device.' : failure}</Notice>}
    </>
  );
}
