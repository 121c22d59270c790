import { ChildDestinationBar, type ChildDestination } from './ChildDestinationBar';

const destinationOf: Record<string, ChildDestination> = { explore: 'activities', stories: 'stories' };

interface TembariTabBarProps {
  state: { index: number; routes: readonly { name: string }[] };
}

/** Home is a place of its own and shows no bar. */
export function TembariTabBar({ state }: TembariTabBarProps) {
  const tab = state.routes[state.index]?.name ?? 'index';
  return tab === 'index' ? null : <ChildDestinationBar current={destinationOf[tab]} />;
}
