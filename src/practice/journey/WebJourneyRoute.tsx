/*
 * Reads the lesson number from the address, rounds it up to its week and redirects if `laterWeek`
 * says so; an id without a lesson number passes null instead.
 */
import { useLocalSearchParams } from 'expo-router';
import { lessonsPerWeek } from '../../content/journey/lesson';
import { laterWeek } from '../../shell/web/appWeeks';
import { WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { LanguageJourneyScreen } from './LanguageJourneyScreen';

export function WebJourneyRoute() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  const lesson = /^lj-v1-(?:en|hi)-(\d+)$/.exec(id);
  return laterWeek(lesson && Math.ceil(Number(lesson[1]) / lessonsPerWeek)) ? <WeekAppRedirect /> : <LanguageJourneyScreen />;
}
