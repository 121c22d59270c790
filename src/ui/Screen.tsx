/*
 * Lays out a whole page: an optional part that stays on top, and content below it that scrolls or
 * fills the rest. Both share one column style, so their side edges line up. When the content key
 * changes, an effect jumps the scroller back to its top and then, if a target child lies too low,
 * glides down to it.
 */
import { useEffect, useRef, type ReactNode, type RefObject } from 'react';
import { Dimensions, ScrollView, StyleSheet, View, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { markStartupStage } from '../lib/startupStages';
import { FingerGround, FingerWindow } from '../platform/fingerGround';
import { useKeyboardHeight } from '../platform/useKeyboardHeight';
import { OrientationHint } from './OrientationHint';
import { bottomPadding, sidePadding } from './screenPadding';
import { C, s } from './theme';

interface ScreenProps {
  children?: ReactNode;
  /** What stays in place above content that scrolls. */
  top?: ReactNode;
  /**
   * False puts the content in a plain view that fills the page. There is no scroller then, so
   * `contentKey` and `target` have no effect.
   */
  scroll?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A new key opens the content at its top. */
  contentKey?: string | number;
  /** What a child comes for: in view as soon as the content opens. */
  target?: RefObject<View | null>;
  surface?: string;
  showOrientationHint?: boolean;
}

/** Left free below a target. */
const targetRoom = 20;

export function Screen({
  children,
  top,
  scroll = true,
  scrollEnabled = true,
  style,
  contentKey,
  target,
  surface = C.cream,
  showOrientationHint = true,
}: ScreenProps) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Above zero, it gives the scroller a bottom margin of this height plus the bottom inset.
  const keyboard = useKeyboardHeight();
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    // Without a key there is neither a jump nor a look for the target, even when one is passed.
    if (contentKey === undefined) return;
    scroller.current?.scrollTo({ y: 0, animated: false });
    // The jump before this is not animated: the position is meant to be measured at offset 0, so
    // that what sticks out below can be used directly as the new offset.
    target?.current?.measureInWindow((_left, top, _width, high) => {
      // A target at 700 that is 100 high, in a window of 760, gives 700 + 100 + 20 - 760 = 60, so
      // the content moves up by 60. Zero or less means that it is in view already.
      const below = top + high + targetRoom - Dimensions.get('window').height;
      if (below > 0) scroller.current?.scrollTo({ y: below, animated: true });
    });
  }, [contentKey, target]);

  // Later entries win: the caller's style may replace the side padding, but its bottom padding
  // only goes into the calculation with the inset, whose result stands last.
  const column = [
    s.screen,
    { paddingHorizontal: sidePadding(width) },
    style,
    { paddingBottom: bottomPadding(StyleSheet.flatten(style)?.paddingBottom, bottom) },
  ];
  const content = (
    <>
      {showOrientationHint && <OrientationHint />}
      {children}
    </>
  );
  // The safe area leaves out the bottom edge because the column pads for that inset itself.
  return (
    <FingerGround style={styles.fill}>
      <SafeAreaView
        edges={['top', 'left', 'right']}
        style={[s.safe, { backgroundColor: surface }]}
        onLayout={() => markStartupStage('first_screen_layout')}
      >
        {top && <View style={[column, styles.top]}>{top}</View>}
        {scroll ? (
          <FingerWindow style={styles.fill}>
            <ScrollView
              ref={scroller}
              scrollEnabled={scrollEnabled}
              keyboardShouldPersistTaps="handled"
              automaticallyAdjustKeyboardInsets
              style={keyboard > 0 && { marginBottom: keyboard + bottom }}
              contentContainerStyle={column}
            >
              {content}
            </ScrollView>
          </FingerWindow>
        ) : (
          <View style={[column, styles.fill]}>{content}</View>
        )}
      </SafeAreaView>
    </FingerGround>
  );
}

/**
 * `top` is applied after the column, so its bottom padding of 8 replaces the one meant for the
 * lower edge of the screen.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, top: { gap: 8, paddingTop: 8, paddingBottom: 8 } });
