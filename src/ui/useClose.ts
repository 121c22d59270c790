import { useRouter, type Href } from 'expo-router';

/** Back to where the parent came from; a screen opened by its address has no such place. */
export function useClose(otherwise: Href = '/(tabs)') {
  const router = useRouter();
  return () => (router.canGoBack() ? router.back() : router.replace(otherwise));
}
