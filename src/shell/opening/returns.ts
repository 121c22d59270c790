import { voicePermissionDialogOpen } from '../../account/voicePermissionDialog';

/**
 * Follows the states of the app and tells when it comes back. Android says "background" of the system's own questions,
 * too: after "Allow", the child is about to speak.
 */
export function createReturns(first: string | null) {
  let left = first === 'background';
  return (state: string) => {
    const returned = left && state === 'active';
    left = state === 'background' && !voicePermissionDialogOpen();
    return returned;
  };
}
