import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../ui/AppText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { F } from '../ui/theme';

/** Says what can be done with a picture. */
export function Instruction({ children }: { children: ReactNode }) {
  const { grow } = useLessonRoom();
  return <AppText style={[styles.line, { fontSize: 15 * grow, lineHeight: 22 * grow }]}>{children}</AppText>;
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    overflow: 'hidden',
    fontFamily: F.body,
    textAlign: 'center',
    backgroundColor: '#FFFFFFB3',
  },
});
