/*
 * A sheet for tracing a letter or drawing freely, with its inks and buttons. The lines live in a
 * drawing store outside React's state: fingers feed it, the buttons change it, and the pad draws
 * again from its snapshot. The desk is measured first, and the paper's size, the border and the
 * bee's scale follow from that. When a ride is present, the bee flies in a layer above the paper.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFingers } from '../../platform/fingerGround';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { Bee } from './Bee';
import { createDrawing, INKS } from './drawing';
import { Ink } from './Ink';
import { InkPalette } from './InkPalette';
import { PadButtons } from './PadButtons';
import { paperBox } from './paper';
import { TraceGuide, type TracedItem } from './TraceGuide';

interface AlphabetWritingPadProps {
  item: TracedItem;
  hindi?: boolean;
  /** The item's paths are drawn on the paper's own box, not on a letter's. */
  nativePaths?: boolean;
  /** An empty sheet for a picture, and inks to choose from. */
  free?: boolean;
  /** The finished picture on the wall: nobody draws on it. */
  framed?: boolean;
  /**
   * Told once after mounting and then whenever the sheet turns from empty to inked or back, not
   * for every line.
   */
  onInkChange?: (hasInk: boolean) => void;
  /** What stands right above the paper. */
  children?: ReactNode;
}

const shape = paperBox.width / paperBox.height;
const border = { plain: 4, wooden: 8 };

/** The sheet that a finger draws on. It must stand on a `FingerGround`. */
export function AlphabetWritingPad({ item, hindi = false, nativePaths = false, free = false, framed = false, onInkChange, children }: AlphabetWritingPadProps) {
  // One store for the pad's whole life, with the screen's frame clock handed in. Its methods are
  // passed around bare, so they must not depend on `this`.
  const [drawing] = useState(() => createDrawing({ request: requestAnimationFrame, cancel: cancelAnimationFrame }));
  // Lines that are still growing are drawn too, but the guide counts only the finished ones.
  const { lines, ride } = useSyncExternalStore(drawing.subscribe, drawing.current, drawing.current);
  // Marks the choice in the palette. The store is told separately through `takeInk`, so both calls
  // have to stay together.
  const [ink, setInk] = useState<string>(INKS[0].color);
  // Stays 0 until the desk has its layout. Then it is the largest whole height at which the paper
  // fits both ways, but at least 48: if the shape were 0.75, a desk of 300 by 500 would give 400.
  const [height, setHeight] = useState(0);
  useEffect(() => drawing.dispose, [drawing]);

  const hasInk = lines.length > 0;
  // Reads the newest `onInkChange` without being a dependency, so a new callback from the parent
  // does not cause another report.
  const tellInk = useEffectEvent(() => onInkChange?.(hasInk));
  useEffect(() => tellInk(), [hasInk]);

  const paper = useRef<View>(null);
  // Spread on the paper only when it is not framed, so a picture on the wall takes no touches.
  const fingers = useFingers(paper, drawing.fingers);
  const { flat } = useLessonRoom();
  // Also the offset of the bee's layer, which lies outside the frame so that the frame's clipping
  // does not cut the bee. With a border of 4, a width of 308 leaves 300 for the paper, and the
  // bee's scale is taken from that.
  const edge = framed ? border.wooden : border.plain;
  const width = height * shape;
  return (
    <View style={[styles.pad, flat && styles.sideBySide]}>
      {children}
      {free && !framed && (
        <InkPalette
          ink={ink}
          narrow={flat}
          onChoose={(color) => {
            setInk(color);
            drawing.takeInk(color);
          }}
        />
      )}
      <View
        style={[styles.desk, flat && styles.flatDesk]}
        onLayout={({ nativeEvent: { layout } }) => setHeight(Math.max(48, Math.floor(Math.min(layout.height, layout.width / shape))))}
      >
        <View style={{ width, height }}>
          <View style={[styles.frame, framed && styles.wooden, { borderWidth: edge }]}>
            <View
              ref={paper}
              collapsable={false}
              accessible
              accessibilityLabel={free ? 'My drawing paper' : `Writing pad ${item.symbol}`}
              onLayout={({ nativeEvent: { layout } }) => drawing.measure(layout)}
              {...(!framed && fingers)}
              style={[styles.paper, !framed && fingers.style]}
            >
              <View pointerEvents="none" aria-hidden style={StyleSheet.absoluteFill}>
                {!free && <TraceGuide item={item} hindi={hindi} nativePaths={nativePaths} drawn={lines.filter(({ growing }) => !growing).length} />}
                {lines.map((line) => (
                  <Ink key={line.id} {...line} />
                ))}
              </View>
            </View>
          </View>
          <View pointerEvents="none" style={{ position: 'absolute', left: edge, top: edge }}>
            {ride && <Bee ride={ride} scale={(width - 2 * edge) / paperBox.width} />}
          </View>
        </View>
      </View>
      <PadButtons narrow={flat} framed={framed} hasInk={hasInk} onUndo={drawing.undo} onFly={drawing.flyOver} onClear={drawing.clear} />
    </View>
  );
}

/**
 * `flatDesk` has to undo the width and aspect ratio of `desk`: beside the other parts, the desk
 * takes the row's height and whatever width is left.
 */
const styles = StyleSheet.create({
  pad: { flex: 1, justifyContent: 'center', gap: 14 },
  // As high as its paper may get, and lower where there is less room.
  desk: { width: '100%', aspectRatio: shape, flexShrink: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  flatDesk: { width: 'auto', height: '100%', aspectRatio: undefined, flexGrow: 1 },
  frame: { flex: 1, borderRadius: 24, borderColor: C.paper, backgroundColor: '#FFFDF5', overflow: 'hidden', boxShadow: '0 6px 0 rgba(46, 42, 59, 0.09)' },
  wooden: { borderRadius: 10, borderColor: '#BA895F' },
  paper: { flex: 1 },
});
