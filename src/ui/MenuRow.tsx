/*
 * Builds menus out of labelled sections whose rows either lead somewhere or hold a control. Both
 * kinds of row share one inner layout, with tile, texts and a trailing slot, and differ in what
 * wraps it: a Pressable around the whole row, or a plain View that leaves touches to the control
 * inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon, type IconName } from './Icon';
import { Pressable } from './Pressable';
import { C, F, s } from './theme';

interface MenuRowProps {
  icon: IconName;
  /** Of the tile that the icon stands on. */
  color: string;
  title: string;
  detail?: string;
  onPress: () => void;
}

/**
 * `onPress` is split off here because the shared content never takes it. The spoken name is the
 * title alone, without the detail.
 */
export const MenuRow = ({ onPress, ...row }: MenuRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={row.title}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <MenuRowContent {...row}>
      <Icon name="chevron-forward" size={19} color={C.muted} />
    </MenuRowContent>
  </Pressable>
);

/** A row that holds a control of its own instead of leading somewhere. */
export const MenuSetting = ({ children, ...row }: Omit<MenuRowProps, 'onPress'> & { children: ReactNode }) => (
  <View style={styles.row}>
    <MenuRowContent {...row}>{children}</MenuRowContent>
  </View>
);

/**
 * The texts take all spare width, which pushes `children`, a chevron or a control, to the row's
 * end. A missing detail leaves no empty line behind.
 */
const MenuRowContent = ({ icon, color, title, detail, children }: Omit<MenuRowProps, 'onPress'> & { children: ReactNode }) => (
  <>
    <View style={[styles.tile, { backgroundColor: color }]}>
      <Icon name={icon} size={21} />
    </View>
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      {detail ? <AppText style={s.small}>{detail}</AppText> : null}
    </View>
    {children}
  </>
);

export const MenuSection = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.section}>
    <AppText accessibilityRole="header" style={styles.label}>
      {label}
    </AppText>
    <View style={styles.rows}>{children}</View>
  </View>
);

/**
 * `overflow: 'hidden'` on `rows` clips the background of a pressed first or last row to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  label: { fontFamily: F.strong, fontSize: 14, color: C.muted, paddingHorizontal: 6 },
  rows: { backgroundColor: C.paper, borderRadius: 22, borderWidth: 1, borderColor: C.line, paddingVertical: 5, overflow: 'hidden' },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 13, paddingHorizontal: 13, paddingVertical: 7 },
  pressed: { backgroundColor: C.learning },
  tile: { width: 42, height: 42, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontFamily: F.strong, fontSize: 16, lineHeight: 22 },
});
