import { withLayoutContext } from 'expo-router';
import { createNativeStackNavigator, type NativeStackNavigationEventMap, type NativeStackNavigationOptions } from 'expo-router/build/react-navigation/native-stack';
import type { ParamListBase, Router, StackNavigationState } from 'expo-router/react-navigation';
import { createElement, type ComponentProps } from 'react';
import { screensAfterChange } from './screensAfterChange';

type State = StackNavigationState<ParamListBase>;
const { Navigator } = createNativeStackNavigator();

/** The router's stack with two rules of our own: what stays open after a change of the account, and one copy of each place. */
function accountRules<Action extends { type: string; payload?: object }>(router: Router<State, Action>): Partial<Router<State, Action>> {
  return {
    getStateForRouteNamesChange(state, options) {
      const first = router.getInitialState(options).routes[0]!;
      const routes = screensAfterChange(state, options.routeNames, first);
      return { ...state, routeNames: options.routeNames, routes, preloadedRoutes: [], index: routes.length - 1 };
    },
    getStateForAction(state, action, options) {
      // To navigate is to go back to a place that is already open; `push` is there for a second copy.
      const back = action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
      return router.getStateForAction(state, back, options);
    },
  };
}

export const AccountStack = withLayoutContext<NativeStackNavigationOptions, typeof Navigator, State, NativeStackNavigationEventMap>(
  (props: ComponentProps<typeof Navigator>) => createElement(Navigator, { ...props, UNSTABLE_router: accountRules }),
);
