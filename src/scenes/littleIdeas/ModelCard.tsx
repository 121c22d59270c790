/*
 * Gives the lesson cards one frame and one way to set text. Titles and notes are built on
 * ModelText, so a change there reaches them too. A style passed to the frame comes after the
 * frame's own and wins, which is how NumberCard tightens its spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';

/**
 * These values are also the keys of the cards' word tables, so another language needs an entry in
 * each table.
 */
export interface InLanguage {
  language: 'en' | 'hi';
}

/** The frame that all models share. */
export const ModelCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => <Card style={[styles.card, style]}>{children}</Card>;

/** A text of the lesson, already in the lesson’s language. */
export const ModelText = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <AppText translate={false} style={style}>{children}</AppText>
);

export const ModelTitle = ({ children }: { children: ReactNode }) => <ModelText style={styles.title}>{children}</ModelText>;
export const ModelNote = ({ children }: { children: ReactNode }) => <ModelText style={s.small}>{children}</ModelText>;

const styles = StyleSheet.create({ card: { padding: 14, gap: 10 }, title: { fontSize: 16, lineHeight: 23, fontWeight: '700' } });
