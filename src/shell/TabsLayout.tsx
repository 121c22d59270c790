/*
 * Lays out four tabs on a cream background without the navigator's header; the custom bar gets
 * only the navigation state and decides from the current route's name whether to show.
 */
import { Tabs } from 'expo-router/js-tabs';
import { C } from '../ui/theme';
import { TembariTabBar } from './TembariTabBar';

export function TabsLayout() {
  return (
    <Tabs
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: C.cream } }}
      tabBar={({ state }) => <TembariTabBar state={state} />}
    >
      <Tabs.Screen name="index" options={{ title: 'Home' }} />
      <Tabs.Screen name="explore" options={{ title: 'Activities' }} />
      <Tabs.Screen name="class" options={{ title: 'Read & Learn' }} />
      <Tabs.Screen name="stories" options={{ title: 'Stories' }} />
    </Tabs>
  );
}
