/*
 * Turns pages with a button on either side of a "2 / 5" counter. The page is held by the caller: a
 * tap reports the wanted page through onPage, and the new page prop then moves the counter and
 * decides which buttons are off.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAppLanguage } from '../AppLanguage';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { IconButton } from '../IconButton';
import { s } from '../theme';

interface KidsPagerProps {
  /** Counted from 0. */
  page: number;
  /**
   * May be 0: the counter then reads "1 / 1", and on page 0 both buttons are off.
   */
  pages: number;
  onPage: (page: number) => void;
}

export function KidsPager({ page, pages, onPage }: KidsPagerProps) {
  const { t } = useAppLanguage();
  const { width, fontScale } = useWindowDimensions();
  // Measures the width in units of text size: 360 points at ×1.3 give about 277, so the words make
  // way for icons; at ×1 they stay.
  const compact = width / fontScale < 300;

  // The target is passed on unchecked. Disabling the button at either end is what keeps -1 or a
  // page past the last from reaching onPage.
  const control = (name: 'arrow-back' | 'arrow-forward', label: string, disabled: boolean, target: number): ReactNode => {
    const turn = { disabled, onPress: () => onPage(target) };
    if (compact) return <IconButton name={name} label={label} {...turn} />;
    return (
      <View style={styles.share}>
        <Button variant="secondary" icon={name} title={label} {...turn} />
      </View>
    );
  };
  return (
    <View style={styles.pager}>
      {control('arrow-back', t('Back'), page === 0, page - 1)}
      <AppText style={s.small}>{`${page + 1} / ${Math.max(1, pages)}`}</AppText>
      {control('arrow-forward', t('Next'), page >= pages - 1, page + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10, minHeight: 48 },
  share: { flex: 1 },
});
