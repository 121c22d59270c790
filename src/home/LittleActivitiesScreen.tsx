/*
 * Shows the weekly nursery activities, but redirects the family view and the counting collection
 * to /learn.
 */
import { Redirect, useLocalSearchParams } from 'expo-router';
import { NurseryWeeklyActivities } from '../nursery/weeks/NurseryWeeklyActivities';

export function LittleActivitiesScreen() {
  const { view, collection } = useLocalSearchParams();
  if (view === 'family' || collection === 'counting') return <Redirect href="/learn" />;
  return <NurseryWeeklyActivities />;
}
