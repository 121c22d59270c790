/*
 * Frames the pages of the class journey: header, status of the journey, the page's own content and
 * a hill at the bottom. The status is always put above the children and doesn't replace them, so
 * each page must itself cope with a journey that has no state yet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Screen } from '../../ui/Screen';
import { JourneyHeader } from './JourneyHeader';
import { schoolHill } from './schoolHill';
import type { ShownJourney } from './useShownJourney';
import { WeeklyPageStatus } from './WeeklyPageStatus';

interface JourneyPageProps {
  title: string;
  journey: ShownJourney;
  children: ReactNode;
}

/** A page of the class journey. Like every page of a picture book it ends on firm ground. */
export function JourneyPage({ title, journey, children }: JourneyPageProps) {
  // The hill is left out below a height of 600, where it would take room from the content.
  const { height } = useWindowDimensions();
  return (
    <Screen style={styles.page}>
      <JourneyHeader title={title} />
      <WeeklyPageStatus journey={journey} />
      {children}
      {height >= 600 && (
        <View aria-hidden style={styles.end}>
          <View style={styles.hill}>
            <SvgXml xml={schoolHill} width="100%" height="100%" />
          </View>
        </View>
      )}
    </Screen>
  );
}

/**
 * `flexGrow` on both page and end pushes the hill to the bottom when there is little content. The
 * gap of 14 is undone by a margin of -14 in WeeklyPageStatus, so the two must change together.
 */
const styles = StyleSheet.create({
  page: { maxWidth: 560, gap: 14, flexGrow: 1 },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
  hill: { aspectRatio: 360 / 132 },
});
