/*
 * Shows a sheet with one page of trails as picture tiles, a button for free drawing and a pager.
 * The page number both opens the sheet and picks the slice of WRITING_TRAILS. Nothing is
 * remembered here: a press only calls back, and the parent has to answer with a new page or null.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { KidsChoiceGrid } from '../../ui/kids/KidsChoiceGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsPager } from '../../ui/kids/KidsPager';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Screen } from '../../ui/Screen';
import { Sheet } from '../../ui/Sheet';
import { paperBox } from './paper';
import { trailsOnPage } from './writingPractice';
import { WRITING_TRAILS } from './writingTrails';

interface TrailChooserProps {
  /** Null while it is closed. */
  page: number | null;
  onPage: (page: number) => void;
  onTrail: (trail: number) => void;
  onDraw: () => void;
  onClose: () => void;
}

/**
 * Taken by place modulo 3, so place 4 on a page gets the second tint.
 */
const tints = ['#F5E1BA', '#E0EBDD', '#E7E3F4'];

export function TrailChooser({ page, onPage, onTrail, onDraw, onClose }: TrailChooserProps) {
  const { t } = useAppLanguage();
  const { flat } = useLessonRoom();
  // A closed sheet counts as page 0, so the slice below still has a valid start.
  const first = (page ?? 0) * trailsOnPage;
  const choices = WRITING_TRAILS.slice(first, first + trailsOnPage).map(({ id, en, paths }, place) => ({
    id,
    label: t(en),
    tint: tints[place % tints.length],
    art: <TrailPicture paths={paths} />,
    // Reports the index in the whole list, not on the page: the third tile of a page that starts
    // at 6 gives 8.
    onPress: () => onTrail(first + place),
  }));
  return (
    <Sheet visible={page !== null} onRequestClose={onClose}>
      <Screen scroll={false} style={styles.screen} showOrientationHint={false}>
        <KidsHeader title={t('Choose a trail')} onBack={onClose} />
        <KidsChoiceGrid choices={choices} columns={3} />
        <View style={[styles.below, flat && styles.sideBySide]}>
          <View style={flat && styles.half}>
            <Button variant="secondary" title="My picture" icon="color-palette-outline" onPress={onDraw} />
          </View>
          <View style={flat && styles.half}>
            <KidsPager page={page ?? 0} pages={Math.ceil(WRITING_TRAILS.length / trailsOnPage)} onPage={onPage} />
          </View>
        </View>
      </Screen>
    </Sheet>
  );
}

/**
 * The viewBox is the whole paper and its proportions are kept, so a trail appears smaller but not
 * stretched. The paths serve as keys and must differ within a trail.
 */
const TrailPicture = ({ paths }: { paths: readonly string[] }) => (
  <View aria-hidden style={styles.picture}>
    <Svg width="100%" height="100%" viewBox={`0 0 ${paperBox.width} ${paperBox.height}`}>
      {paths.map((path) => (
        <Path key={path} d={path} stroke="#428481" strokeWidth={13} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      ))}
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  screen: { gap: 12, paddingTop: 8, paddingBottom: 12 },
  below: { gap: 12 },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  picture: { width: '94%', height: '94%' },
});
