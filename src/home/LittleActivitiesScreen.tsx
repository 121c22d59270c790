import { Redirect, useLocalSearchParams } from 'expo-router';
import { PreparingScreen } from '../shell/PreparingScreen';

export function LittleActivitiesScreen() {
  const { view, collection } = useLocalSearchParams();
  if (view === 'family' || collection === 'counting') return <Redirect href="/learn" />;
  return <PreparingScreen />;
}
