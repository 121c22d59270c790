/** Whether this file is whole, as its own manifest tells. */
import { PACK_VERSION, startMark } from '../packDocument';

/**
 * A missing element reads as empty text, which the checks below turn into a failure.
 */
const textOf = (id: string) => document.getElementById(id)?.textContent ?? '';

async function digest(text: string) {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)));
  // Each byte needs two digits, 10 becoming 0a, or the text would not match a full hexadecimal
  // digest.
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

async function isWhole() {
  const manifest = JSON.parse(textOf('playroom-manifest')) as Record<string, unknown>;
  // The code begins after the first mark. Joining the rest with the mark restores later ones, so
  // that a, b and c parted by marks keep b, mark, c. Without a mark the code is empty and the
  // check fails.
  const [, ...rest] = textOf('playroom-code').split(startMark);
  const code = rest.join(startMark);
  return !!code && manifest['version'] === PACK_VERSION && (await digest(code)) === manifest['codeSha256'] && (await digest(textOf('playroom-style'))) === manifest['styleSha256'];
}

export async function jVerifyOffline() {
  const status = document.getElementById('j-offline-status');
  if (!status) return;
  const button = document.getElementById('j-offline-verify') as HTMLButtonElement | null;
  // Held back during the check, so that a second press can't start another.
  if (button) button.disabled = true;
  status.textContent = 'Checking the world and sounds…';
  // An old web view may have no digest at all.
  const whole = await isWhole().catch(() => false);
  status.textContent = whole ? 'The play pack is complete. Everything in it works offline.' : 'The play pack could not be verified. Keep the previous complete file and try again.';
  if (button) button.disabled = false;
}
