/** What a record on this device belongs to: the parent's id first, then the child's, then whatever the store adds. */
export type StoreScope = readonly [owner: string, ...rest: string[]];

const controlCharacter = /[\u0000-\u001f]/;

/** Owners also name folders, so the two names that lead out of one are no identifiers. */
export function assertScope(value: unknown, label = 'identifier'): asserts value is string {
  const valid =
    typeof value === 'string' && value.trim() !== '' && value.length <= 200 && !controlCharacter.test(value) && value !== '.' && value !== '..';
  if (!valid) throw new Error(`A valid ${label} is required.`);
}

export function assertFamily(owner: unknown, child: unknown) {
  assertScope(owner, 'parent account');
  assertScope(child, 'child profile');
}
