/*
 * Redirects to the address that `activitiesAddress` derives from the route's parameters.
 */
import { Redirect, useLocalSearchParams } from 'expo-router';
import { activitiesAddress } from './activitiesAddress';

export const LittleActivitiesRedirect = () => <Redirect href={activitiesAddress(useLocalSearchParams())} />;
