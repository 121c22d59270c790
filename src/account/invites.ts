import { initializeAuth } from './authClient';

export const normalizeInvite = (code: string) => code.trim().toUpperCase();

export const validInvite = (code: string) => /^[0-9A-F]{12}$/.test(code);

/** Whether the service knows the code; a family asks before it has signed in. */
export async function checkInvite(code: string) {
  if (!validInvite(code)) return false;
  const { client } = await initializeAuth();
  const { data, error } = await client.rpc('tembari_check_invite', { p_code: code });
  if (error) throw new Error('Could not check the code. Try again or skip.');
  return data === true;
}
