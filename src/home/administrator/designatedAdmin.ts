import * as v from 'valibot';
import { authorizedRequest } from '../../api/client';
import { DESIGNATED_ADMIN_ID } from '../../platform/settings';

/** Whether this parent is the administrator, by the service’s own word. Nobody else’s app ever asks. */
export async function designatedAdminAccess(userId: string | undefined): Promise<boolean> {
  if (userId !== DESIGNATED_ADMIN_ID) return false;
  const capability = v.object({ version: v.literal('designated_admin.v1'), actor_id: v.literal(userId), allowed: v.literal(true) });
  try {
    return v.is(capability, await authorizedRequest('/api/learning/designated-admin/capability'));
  } catch {
    return false;
  }
}
