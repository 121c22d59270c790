interface Screen {
  name: string;
}

interface Stack<S extends Screen> {
  routes: readonly S[];
  index: number;
  routeNames: readonly string[];
}

/**
 * The screens that stay, from the bottom up, when the account opens or closes addresses; `first` is a fresh screen
 * of the first open address. Left alone, the router keeps whatever address is still open, so that a family's page
 * could outlive the sign-out, and a child would come back from a check to the middle of an old trail.
 */
export function screensAfterChange<S extends Screen>({ routes, index, routeNames }: Stack<S>, open: readonly string[], first: S): S[] {
  const signedOut = (names: readonly string[]) => names.includes('index');
  const top = routes[index]?.name ?? '';
  const homeOpen = first.name === '(tabs)';
  if (signedOut(routeNames) !== signedOut(open) || !open.includes(top)) return [first];
  // It lets the child in at Home by itself, also where a browser's back button leads to it again.
  if (top === 'access' && homeOpen) return [routes[index]!];
  // Nobody waits any more once Home is open.
  const kept = routes.filter(({ name }) => open.includes(name) && !(homeOpen && name === 'access'));
  // A page that stayed on top during a check has lost the Home beneath it; its way back must not leave the app.
  return homeOpen && !kept.some(({ name }) => name === first.name) ? [first, ...kept] : kept;
}
