/*
 * Sets its children as a centred line of text on a rounded, see-through white ground.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../ui/AppText';
import { F } from '../ui/theme';

/** Says what can be done with a picture. */
export const Instruction = ({ children }: { children: ReactNode }) => <AppText style={styles.line}>{children}</AppText>;

/**
 * Overflow is hidden because iOS otherwise paints a text's background past its round corners.
 */
const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    overflow: 'hidden',
    fontFamily: F.body,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    backgroundColor: '#FFFFFFB3',
  },
});
