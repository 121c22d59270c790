/*
 * Gives the steps of a lesson their common frame: a card in the step's colour, with an icon and a
 * heading above whatever the step passes as children. PanelTip is a smaller row to be nested among
 * those children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';

interface PracticePanelProps {
  color: string;
  icon: IconName;
  label: string;
  /**
   * May be left out; the card then holds its heading alone.
   */
  children?: ReactNode;
}

/** The coloured card of a step, headed by what there is to do and as large as what it holds. */
export function PracticePanel({ color, icon, label, children }: PracticePanelProps) {
  const { low } = useLessonRoom();
  // Colour and gap are set here and not in the style sheet, because they depend on the step and on
  // the room. In a low room the gap shrinks from 14 to 8.
  return (
    <Arrives style={[styles.panel, { backgroundColor: color, padding: 14, gap: low ? 8 : 14 }]}>
      <View style={styles.heading}>
        <View style={styles.icon}>
          <Icon name={icon} size={18} />
        </View>
        <LargeText size={15} font="strong" style={styles.label}>
          {label}
        </LargeText>
      </View>
      {children}
    </Arrives>
  );
}

/** A quiet remark inside a panel. */
export const PanelTip = ({ icon, children }: { icon?: IconName; children: ReactNode }) => (
  <View style={styles.tip}>
    {icon && <Icon name={icon} size={20} color={C.accent} />}
    <View style={styles.tipText}>{children}</View>
  </View>
);

/**
 * The heading may shrink and the tip text takes the width its icon leaves, so long or enlarged
 * text wraps within the card instead of running over its edge.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: 32, borderWidth: 5, borderColor: C.paper, boxShadow: '0 6px 0 rgba(46, 42, 59, 0.09)' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  icon: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  label: { flexShrink: 1 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: 18, paddingVertical: 10, paddingHorizontal: 14, backgroundColor: C.paper },
  tipText: { flex: 1 },
});
