import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Icon, type IconName } from '../../ui/Icon';
import { C, F } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { useLowWindow } from './useLowWindow';

interface PracticePanelProps {
  color: string;
  icon: IconName;
  label: string;
  children?: ReactNode;
}

/** The coloured card of a step, headed by what there is to do. */
export function PracticePanel({ color, icon, label, children }: PracticePanelProps) {
  const low = useLowWindow() && styles.low;
  const flat = useFlatWindow() && styles.flat;
  return (
    <View style={[styles.panel, low, flat, { backgroundColor: color }]}>
      <View style={styles.heading}>
        <View style={styles.icon}>
          <Icon name={icon} size={18} />
        </View>
        <AppText style={styles.label}>{label}</AppText>
      </View>
      <View style={[styles.content, low]}>{children}</View>
    </View>
  );
}

/** A quiet remark inside a panel. */
export const PanelTip = ({ icon, children }: { icon?: IconName; children: ReactNode }) => (
  <View style={styles.tip}>
    {icon && <Icon name={icon} size={20} color={C.accent} />}
    <View style={styles.tipText}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  panel: { flexGrow: 1, borderRadius: 28, padding: 18, gap: 16 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  low: { gap: 10 },
  flat: { paddingVertical: 10, gap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  icon: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  label: { flexShrink: 1, fontFamily: F.strong, fontSize: 15, lineHeight: 22 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: 18, padding: 14, backgroundColor: C.paper },
  tipText: { flex: 1 },
});
