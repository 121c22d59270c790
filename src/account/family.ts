/** The parent's learning account as the service sends it. Services add fields, so unknown ones pass through. */
import type { Session } from '@supabase/supabase-js';
import * as v from 'valibot';

const childProfile = v.looseObject({
  id: v.pipe(v.string(), v.uuid()),
  parent_id: v.string(),
  nickname: v.string(),
  avatar: v.string(),
  grade: v.pipe(v.number(), v.integer()),
});
export type ChildProfile = v.InferOutput<typeof childProfile>;

const entitlement = v.looseObject({
  is_admin: v.fallback(v.optional(v.boolean()), undefined),
  available_companions: v.fallback(v.optional(v.array(v.string())), undefined),
});

/** Every child must be this parent's own, and no two may share an id. */
export const learningAccount = (owner: string) =>
  v.pipe(
    v.looseObject({
      entitlement,
      children: v.array(childProfile),
      learning_child_id: v.nullable(v.string()),
      username: v.nullable(v.string()),
    }),
    v.check(({ children }) => children.every((child) => child.parent_id === owner)),
    v.check(({ children }) => new Set(children.map((child) => child.id)).size === children.length),
  );

export type LearningAccount = v.InferOutput<ReturnType<typeof learningAccount>>;

export const learningChild = ({ children, learning_child_id }: Pick<LearningAccount, 'children' | 'learning_child_id'>) =>
  children.find((child) => child.id === learning_child_id) ?? null;

/** Whose things a screen reads and keeps. */
export interface FamilyScope {
  owner: string;
  child: string;
}

export const familyScope = ({ session, child }: { session: Session | null; child: ChildProfile | null }): FamilyScope | null =>
  session && child ? { owner: session.user.id, child: child.id } : null;
