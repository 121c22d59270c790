import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { C, F, s } from '../../ui/theme';
import { PageTurn } from './PageTurn';

interface ReadingAreaProps {
  page: number;
  pageCount: number;
  title: string;
  /** Over the page on an upright device. */
  sceneTitle?: string;
  landscape: boolean;
  /** The voice reads: the page stays in view by itself. */
  playing: boolean;
  /** Above the page card, and below it. */
  before: ReactNode;
  after: ReactNode;
  /** The words. */
  children: ReactNode;
}

/** The written side of the book. */
export function ReadingArea({ page, pageCount, title, sceneTitle, landscape, playing, before, after, children }: ReadingAreaProps) {
  const scroller = useRef<ScrollView>(null);
  const [cardTop, setCardTop] = useState(0);
  useEffect(() => {
    scroller.current?.scrollTo({ y: playing ? cardTop : 0, animated: !playing });
  }, [page, playing, cardTop]);
  return (
    <ScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      style={styles.fill}
      contentContainerStyle={[styles.content, landscape && styles.beside]}
    >
      {before}
      {!landscape && (
        <View style={styles.heading}>
          {sceneTitle !== undefined && (
            <AppText translate={false} style={styles.scene}>
              {sceneTitle}
            </AppText>
          )}
          <View
            accessibilityRole="progressbar"
            accessibilityLabel="Reading page"
            aria-valuemin={1}
            aria-valuemax={pageCount}
            aria-valuenow={page + 1}
            style={styles.rail}
          >
            <View style={[styles.read, { width: `${(100 * (page + 1)) / pageCount}%` }]} />
          </View>
        </View>
      )}
      <View onLayout={({ nativeEvent }) => setCardTop(nativeEvent.layout.y)}>
        <PageTurn page={page}>
          <AppText translate={false} accessibilityRole="header" style={[styles.title, landscape && styles.smallTitle]}>
            {title}
          </AppText>
          {children}
        </PageTurn>
      </View>
      {after}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', gap: 18, paddingHorizontal: 22, paddingTop: 12, paddingBottom: 24 },
  beside: { justifyContent: 'center', paddingTop: 4 },
  heading: { gap: 8 },
  scene: { fontFamily: F.strong, fontSize: 15, lineHeight: 22, color: C.accent },
  rail: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: C.line },
  read: { height: 4, borderRadius: 2, backgroundColor: C.accent },
  title: { ...s.small, fontFamily: F.strong, fontSize: 15, lineHeight: 22, marginBottom: 8 },
  smallTitle: { fontSize: 13, lineHeight: 18, marginBottom: 4 },
});
