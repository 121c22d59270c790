import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, useWindowDimensions, type GestureResponderEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { markStartupStage } from '../lib/startupStages';
import { FingerGround, FingerWindow } from '../platform/fingerGround';
import { ActivityFooter } from './ActivityFooter';
import { Sight } from './InSight';
import { Meadow, skyColor } from './lesson/Meadow';
import { Petals } from './lesson/Petals';
import { useLessonRoom } from './lesson/useLessonRoom';
import { OrientationHint } from './OrientationHint';
import { sidePadding } from './screenPadding';
import { s } from './theme';

interface ActivityScreenProps {
  /** What stays in place above the activity. */
  top: ReactNode;
  /** What has to be said before it. */
  notice?: ReactNode;
  /** The companion that takes part in it. */
  guide: ReactNode;
  /** The buttons below it. */
  footer: ReactNode;
  /** A new key opens the activity at its top. */
  contentKey: string | number;
  /** A new key, for something that was added at its end, brings that into view. */
  endKey?: string | null;
  /** The same for something at its top. */
  topKey?: string | null;
  /** Hears every finger that touches the activity itself. */
  onTouch?: (event: GestureResponderEvent) => void;
  /** The colour of the light that it lies in. */
  sky?: string;
  /** On once there is something to celebrate. */
  festive?: boolean;
  /** The way out, where it asks first. */
  onBack?: () => void;
  children?: ReactNode;
}

/** An activity on its meadow, which scrolls between its top bar and its buttons. */
export function ActivityScreen({ top, notice, guide, footer, contentKey, endKey, topKey, onTouch, sky = skyColor, festive, onBack, children }: ActivityScreenProps) {
  const { width, height } = useWindowDimensions();
  const { low, beside, flat } = useLessonRoom();
  const column = [styles.column, beside && styles.wide, { paddingHorizontal: sidePadding(width) }];
  const scroller = useRef<ScrollView>(null);
  /** What shows of the activity. */
  const window = useRef<View>(null);
  const start = useRef<View>(null);
  const show = (thing: View | null, allBut = 0, above = false) =>
    thing?.measureInWindow((_left, top, _width, high) =>
      window.current?.measureInWindow((_windowLeft, windowTop, _windowWidth, windowHeight) =>
        start.current?.measureInWindow((_startLeft, startTop) => {
          const room = windowHeight - (high - allBut) - 12;
          const hidden = top < windowTop || top - windowTop > room;
          // Of something taller than the window, its beginning.
          if (hidden || above) scroller.current?.scrollTo({ y: Math.max(0, top - startTop - Math.max(0, room)), animated: true });
        }),
      ),
    );
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [contentKey]);
  useEffect(() => {
    if (endKey) scroller.current?.scrollToEnd({ animated: true });
  }, [endKey]);
  useEffect(() => {
    if (topKey) scroller.current?.scrollTo({ y: 0, animated: true });
  }, [topKey]);
  return (
    <FingerGround style={styles.whole}>
      <SafeAreaView edges={['top', 'left', 'right']} style={[s.safe, { backgroundColor: sky }]} onLayout={() => markStartupStage('first_screen_layout')}>
        <View style={[column, { paddingVertical: flat ? 3 : 8 }]}>{top}</View>
        <FingerWindow scroller={scroller} style={styles.whole}>
          <View ref={window} collapsable={false} style={styles.whole}>
            <ScrollView ref={scroller} contentContainerStyle={styles.picture}>
              <View ref={start} collapsable={false} style={[column, styles.notices, { paddingTop: Math.max(0, (height - 900) * 0.45) }]}>
                {!beside && <OrientationHint onBack={onBack} />}
                {notice}
              </View>
              <View style={styles.ground}>
                <Meadow />
                <View style={[column, styles.activity, beside && styles.sideBySide, low && !flat && styles.aboveFlowers]}>
                  <View style={[styles.guide, beside && styles.smaller]}>
                    {guide}
                    {beside && <OrientationHint onBack={onBack} />}
                  </View>
                  <View onTouchStart={onTouch} style={beside && styles.larger}>
                    <Sight value={show}>{children}</Sight>
                  </View>
                </View>
                {festive && <Petals />}
              </View>
            </ScrollView>
          </View>
        </FingerWindow>
        <ActivityFooter>{footer}</ActivityFooter>
      </SafeAreaView>
    </FingerGround>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  column: { width: '100%', maxWidth: 700, alignSelf: 'center' },
  wide: { maxWidth: 1040 },
  picture: { flexGrow: 1 },
  notices: { gap: 10 },
  ground: { flexGrow: 1 },
  activity: { gap: 12, paddingTop: 6, paddingBottom: 20 },
  aboveFlowers: { paddingBottom: 84 },
  guide: { gap: 12 },
  sideBySide: { flexDirection: 'row', gap: 16 },
  smaller: { flex: 1 },
  larger: { flex: 1.3 },
});
