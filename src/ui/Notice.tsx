/*
 * A tinted box for a message. An error is also announced as an alert, and a bare string gets its
 * AppText here, since a View can't hold raw text.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from './AppText';
import { C, s } from './theme';

export function Notice({ children, tone = 'info' }: { children?: ReactNode; tone?: 'info' | 'error' }) {
  const error = tone === 'error';
  return (
    <View accessibilityRole={error ? 'alert' : undefined} style={[s.notice, { backgroundColor: error ? '#FCEAE4' : C.blue }]}>
      {typeof children === 'string' ? <AppText style={s.body}>{children}</AppText> : children}
    </View>
  );
}
