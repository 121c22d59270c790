/*
 * Lets one fixed family ask whether it is the administrator and move a child of its own straight
 * to another class. Both routes pass the same gate first, which answers 403 to other signed-in
 * families.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { CLASS_LEVELS } from '../src/account/profileRules';
import { moveToClass } from './classChanges';
import { childOf, exampleParents } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

const anyClass = v.picklist(CLASS_LEVELS);
const classSwitch = v.object({ child_id: v.string(), previous_class: anyClass, class_level: anyClass, confirmed: v.literal(true) });

/** What one parent alone may do, without the way that class changes take otherwise. */
export function designatedAdmin({ store }: Service) {
  const routes = new Hono();
  const administrator = (authorization?: string) => {
    const { family } = signedIn(store, authorization);
    // Both conditions must hold: the id of the example administrator and the admin flag on the
    // family.
    if (family.id !== exampleParents.Administrator || !family.admin) throw new Refusal(403, 'forbidden', 'This needs an administrator.');
    return family;
  };

  routes.get('/capability', (c) => {
    const { id } = administrator(c.req.header('Authorization'));
    return c.json({ version: 'designated_admin.v1', actor_id: id, allowed: true });
  });

  routes.post('/class-switch', async (c) => {
    const family = administrator(c.req.header('Authorization'));
    const { child_id: id, previous_class: previous, class_level: next } = v.parse(classSwitch, await c.req.json());
    const child = childOf(family, id);
    // The caller names the class it last saw. If it sends class-1 while the child is already in
    // class-2, the newer class stays and the answer is 409.
    if (child.classLevel !== previous) throw new Refusal(409, 'class_changed', 'The class has changed meanwhile. Refresh the saved profile.');
    moveToClass(child, next);
    return c.json({ saved: true });
  });

  return routes;
}
