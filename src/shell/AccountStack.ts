import { withLayoutContext } from 'expo-router';
import { createNativeStackNavigator, type NativeStackNavigationEventMap, type NativeStackNavigationOptions } from 'expo-router/build/react-navigation/native-stack';
import type { ParamListBase, Router, StackNavigationState } from 'expo-router/react-navigation';
import { createElement, type ComponentProps } from 'react';
import { screensAfterChange } from './screensAfterChange';

type State = StackNavigationState<ParamListBase>;
const { Navigator } = createNativeStackNavigator();

type StackAction = { type: string; payload?: { name?: string } };

/** Both Homes answer to "/", and only one of them is open: whoever wants Home gets to the first open screen. */
function towardsOpenHome(payload: { name?: string }, routeNames: readonly string[]) {
  const { name } = payload;
  const closedHome = (name === 'index' || name === '(tabs)') && !routeNames.includes(name);
  return closedHome ? { ...payload, name: routeNames[0], params: undefined } : payload;
}

/** The router's stack with rules of our own: what stays open after a change of the account, one Home, one copy of each place. */
function accountRules<Action extends StackAction>(router: Router<State, Action>): Partial<Router<State, Action>> {
  return {
    getStateForRouteNamesChange(state, options) {
      const first = router.getInitialState(options).routes[0]!;
      const routes = screensAfterChange(state, options.routeNames, first);
      return { ...state, routeNames: options.routeNames, routes, preloadedRoutes: [], index: routes.length - 1 };
    },
    getStateForAction(state, action, options) {
      if (!action.payload) return router.getStateForAction(state, action, options);
      const payload = towardsOpenHome(action.payload, state.routeNames);
      const holds = (routes: readonly { name: string }[]) => routes.some(({ name }) => name === payload.name);
      // A screen that was prepared is kept until it is opened.
      if (action.type === 'PRELOAD' && holds(state.preloadedRoutes)) return state;
      // To navigate is to go back to a place that is already open; `push` is there for a second copy.
      const back = action.type === 'NAVIGATE' && holds(state.routes) ? { ...payload, pop: true } : payload;
      return router.getStateForAction(state, { ...action, payload: back }, options);
    },
  };
}

export const AccountStack = withLayoutContext<NativeStackNavigationOptions, typeof Navigator, State, NativeStackNavigationEventMap>(
  (props: ComponentProps<typeof Navigator>) => createElement(Navigator, { ...props, UNSTABLE_router: accountRules }),
);
