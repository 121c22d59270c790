/*
 * Keeps this route working by sending it on to /workbook.
 */
import { Redirect } from 'expo-router';

export default function PlantWaterRedirect() {
  return <Redirect href="/workbook" />;
}
