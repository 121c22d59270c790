/*
 * Redirects to the playroom, with the world chosen in the query.
 */
import { Redirect } from 'expo-router';

export default function IslandsRedirect() {
  return <Redirect href="/playroom?world=duradovu" />;
}
