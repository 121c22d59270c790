/*
 * Shows the text of a page in a scroll view and decides what part of it is in view. Layout and
 * scroll callbacks write measurements into the place ref; page turns, the voice, the options, the
 * child's turn and the end of the story then scroll by those numbers. While the voice leads,
 * following it comes before showing the top. During the child's turn the heading, the title, the
 * scene's talk and whatever stands around the page are hidden.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import type { StoryPlayer } from '../../audio/story/storyPlayer';
import type { AuthoredScene } from '../../content/stories/scenes/scenePlan';
import { FingerWindow } from '../../platform/fingerGround';
import { AppText } from '../../ui/AppText';
import { C, F, s } from '../../ui/theme';
import type { ReadingTurn, ReadingTurnState } from '../reading/readingTurn';
import { StoryPassageText } from '../reading/StoryPassageText';
import { StoryReadingTools } from '../reading/StoryReadingTools';
import { useReaderRoom } from '../reading/useReaderRoom';
import { PageTurn } from './PageTurn';
import { SceneTalk } from './SceneTalk';
import type { SpokenPage } from './storyVoice';

interface ReadingAreaProps {
  page: number;
  pageCount: number;
  title: string;
  /** Its title stands over the page on an upright device, and what it asks of the child below. */
  scene?: AuthoredScene;
  /** The child does what the scene offers. */
  onAct: () => void;
  /**
   * Spread into the passage, so its fields become props of the text component.
   */
  words: SpokenPage;
  player: Pick<StoryPlayer, 'current' | 'subscribe'>;
  /** The voice reads: what it says stays in view. */
  playing: boolean;
  /** What follows the story comes into view. */
  finished: boolean;
  /**
   * Wins over the smaller size that a device on its side would get.
   */
  largeText: boolean;
  /** They begin above the page. */
  optionsOpen: boolean;
  /** The child's own reading; missing for whoever can't learn here. */
  aloud?: { turn: ReadingTurn; state: ReadingTurnState };
  /** Around the page. */
  above: ReactNode;
  below: ReactNode;
}

/** The written side of the book. */
export function ReadingArea(props: ReadingAreaProps) {
  const { page, pageCount, title, scene, onAct, words, player, playing, finished, largeText, optionsOpen, aloud, above, below } = props;
  const { landscape, flat } = useReaderRoom();
  // Comparing with true also covers a missing aloud, for which the optional chain gives undefined.
  const isTurn = aloud?.state.open === true;
  /** The voice leads through the page, and doesn't just help with a word. */
  const follows = playing && !isTurn && !aloud?.state.helped;
  const scroller = useRef<ScrollView>(null);
  // Kept in a ref because these change with scrolling and layout, and none of them should cause a
  // render. The values card and below are tops within the content, text is the passage's top
  // within the card, and shown is the scroll offset.
  const place = useRef({ view: 0, content: 0, card: 0, below: 0, text: 0, textHeight: 0, shown: 0, line: { y: 0, height: 0 }, ending: false });

  function scrollTo(y: number, animated: boolean) {
    const { view, content } = place.current;
    // Notes the target at once, cut to what can be reached, so that checks made before the next
    // scroll event already count with it. With a content of 1000 and a view of 600, asking for 500
    // notes 400.
    place.current.shown = Math.min(y, Math.max(0, content - view));
    scroller.current?.scrollTo({ y, animated });
  }
  // An effect event sees the current value of follows without making the page effect run again
  // when it changes. With the voice leading, the page jumps to its card; otherwise it glides to
  // the top.
  const showPage = useEffectEvent(() => (follows ? scrollTo(place.current.card, false) : scrollTo(0, true)));
  useEffect(() => showPage(), [page]);
  useEffect(() => {
    if (follows) showPage();
  }, [follows]);

  // Entering or leaving the child's turn changes what stands above the text, so the old offset no
  // longer fits.
  const toTop = useEffectEvent(() => scrollTo(0, false));
  useEffect(() => toTop(), [isTurn]);

  // Opening the options must not pull the page away from the words that the voice is reading.
  const showOptions = useEffectEvent(() => {
    if (optionsOpen && !follows) scrollTo(0, true);
  });
  useEffect(() => showOptions(), [optionsOpen]);

  // Only a mark: the scroll waits for the next layout of the lower part, when its position is
  // known.
  useEffect(() => void (place.current.ending = finished), [finished]);

  /** A page may be longer than the window: the line that is being read comes to its middle. */
  function followWord(part: number) {
    const { view, card, text, textHeight, shown } = place.current;
    // The part is a share of the text's height. With a view of 600, card 100, text 30 and a height
    // of 1000, a part of 0.5 gives 100 + 30 + 500 - 300 = 330. A part of 0 would give -170, so the
    // card's top, 100, is the limit.
    const top = Math.max(card, card + text + part * textHeight - view / 2);
    // Small differences are ignored, so the text doesn't creep with each word.
    if (Math.abs(top - shown) > 20) scrollTo(top, true);
  }

  /** What was asked for comes into view, with its beginning if it doesn't fit. */
  function show({ y, height }: { y: number; height: number }, part: 'card' | 'below' = 'card') {
    const { view, shown } = place.current;
    const top = place.current[part] + y;
    // The smaller offset wins. In a view of 600, something 80 high at 700 needs 700 + 80 + 12 -
    // 600 = 192, which shows all of it. At a height of 700 the sum would be 812, so 700 is taken
    // and its beginning shows.
    const wanted = Math.min(top, top + height + 12 - view);
    // Scrolls down only; what lies higher than the current offset doesn't move the page back.
    if (wanted > shown) scrollTo(wanted, true);
  }

  /** An open microphone takes room below: the line that is read to it stays in view. */
  function measureView(height: number) {
    // Stored first, because show reckons with the new height.
    place.current.view = height;
    if (isTurn) show(place.current.line);
  }

  // Shared by the plain passage and the reading tools, so both get the same voice, size and
  // measuring.
  const passage = {
    ...words,
    player,
    speaking: playing,
    onSpoken: follows ? followWord : undefined,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => void Object.assign(place.current, { text: layout.y, textHeight: layout.height }),
    style: largeText ? styles.largeText : landscape ? styles.smallText : styles.text,
  };
  return (
    <FingerWindow style={styles.fill}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => measureView(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => void (place.current.content = height)}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => void (place.current.shown = nativeEvent.contentOffset.y)}
        style={styles.fill}
        contentContainerStyle={[styles.content, landscape && styles.beside]}
      >
        {!isTurn && above}
        {!landscape && !isTurn && (
          <View style={styles.heading}>
            {scene && (
              <AppText translate={false} style={styles.scene}>
                {scene.title}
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
        <View
          onLayout={({ nativeEvent }) => {
            place.current.card = nativeEvent.layout.y;
            // The card moves when something above it changes height; the voice's page goes along
            // without animation.
            if (follows) scrollTo(nativeEvent.layout.y, false);
          }}
          style={isTurn ? landscape && !flat && styles.besidePicture : styles.card}
        >
          <PageTurn page={page}>
            {!isTurn && (
              <AppText translate={false} accessibilityRole="header" style={[styles.title, landscape && styles.smallTitle]}>
                {title}
              </AppText>
            )}
            {aloud ? (
              <StoryReadingTools
                {...aloud}
                {...passage}
                onLineLayout={({ nativeEvent }) => void (place.current.line = nativeEvent.layout)}
                onHelpLayout={({ nativeEvent }) => show(nativeEvent.layout)}
              />
            ) : (
              <StoryPassageText {...passage} />
            )}
          </PageTurn>
        </View>
        <View
          onLayout={({ nativeEvent }) => {
            place.current.below = nativeEvent.layout.y;
            if (place.current.ending) scrollTo(nativeEvent.layout.y, true);
            // Cleared after one layout, so later changes in height don't pull the reader down
            // again.
            place.current.ending = false;
          }}
          style={styles.below}
        >
          {scene && !isTurn && (
            <SceneTalk
              key={page}
              scene={scene}
              mayAct={aloud !== undefined}
              onAct={onAct}
              onResponse={({ nativeEvent }) => show(nativeEvent.layout, 'below')}
            />
          )}
          {!isTurn && below}
        </View>
      </ScrollView>
    </FingerWindow>
  );
}

/**
 * The automatic margins above the card and below the last part can only share spare height because
 * the content grows to fill the window.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', gap: 18, paddingHorizontal: 22, paddingTop: 12, paddingBottom: 24 },
  beside: { paddingTop: 4 },
  heading: { gap: 8 },
  scene: { fontFamily: F.strong, fontSize: 15, lineHeight: 22, color: C.accent },
  rail: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: C.line },
  read: { height: 4, borderRadius: 2, backgroundColor: C.accent },
  // The words stand in the middle of the room that a short page leaves, with whatever belongs to them below.
  card: { marginTop: 'auto' },
  besidePicture: { marginTop: 70 },
  below: { marginBottom: 'auto', gap: 18 },
  title: { ...s.small, fontFamily: F.strong, fontSize: 15, lineHeight: 22, marginBottom: 8 },
  smallTitle: { fontSize: 13, lineHeight: 18, marginBottom: 4 },
  text: { fontSize: 22, lineHeight: 35 },
  smallText: { fontSize: 18, lineHeight: 28 },
  largeText: { fontSize: 28, lineHeight: 43 },
});
