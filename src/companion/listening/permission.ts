import { beginVoicePermissionDialog } from '../../account/voicePermissionDialog';
import { appIsActive, onAppActive } from '../../platform/appState';
import { askForMicrophone } from '../../platform/microphone';
import { turnCancelled, within, type ListeningTurn } from './turn';

type Asker = Pick<ListeningTurn, 'signal' | 'says'>;

const answersWithinMs = 60_000;
const returnsWithinMs = 2000;

async function appReturned({ signal, says }: Asker) {
  if (appIsActive()) return;
  let forget = () => {};
  try {
    await within({ signal, says, limitMs: returnsWithinMs }, () => new Promise<void>((resolve) => (forget = onAppActive((active) => active && resolve()))));
  } catch {
    throw turnCancelled(says.cancelled);
  } finally {
    forget();
  }
}

/** Lets the system ask the family. Its question takes the app out of the foreground for a moment, which is no leaving. */
export async function askPermission(asker: Asker) {
  const endDialog = beginVoicePermissionDialog(asker.signal);
  try {
    const allowed = await within({ ...asker, limitMs: answersWithinMs }, askForMicrophone);
    await appReturned(asker);
    return allowed;
  } finally {
    endDialog();
  }
}
