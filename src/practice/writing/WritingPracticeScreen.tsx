/*
 * Runs the practice screen, either with a trail to follow or with free drawing. The playWriting
 * reducer holds the trail, the free and framed flags and the open panel. Buttons send it actions,
 * and the header, name and main button are derived anew from its state on each render. Only the
 * presence of ink lives apart, reported by the pad through onInkChange.
 */
import { useLocalSearchParams } from 'expo-router';
import { useReducer, useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { LargeText } from '../../ui/lesson/LargeText';
import { Petals } from '../../ui/lesson/Petals';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { PracticeGround } from '../PracticeGround';
import { AlphabetWritingPad } from './AlphabetWritingPad';
import { PictureHook } from './PictureHook';
import { TrailChooser } from './TrailChooser';
import { playWriting, writingStart } from './writingPractice';
import { WRITING_TRAILS } from './writingTrails';

/** Lines and shapes to follow, or an empty sheet for a picture. Nothing is judged or kept. */
export function WritingPracticeScreen() {
  const { mode } = useLocalSearchParams<{ mode?: string }>();
  const { t } = useAppLanguage();
  const { width, height } = useWindowDimensions();
  // Needs both a landscape shape and some room: 800 by 360 is wide, 1024 by 1366 is not. A wide
  // screen moves the name and the main button from above and below the paper to a column beside
  // it.
  const wide = width > height && width >= 580;
  const { flat } = useLessonRoom();
  // The mode is read for the first state only, so a later change of the route parameter does not
  // switch a screen that is already mounted.
  const [play, move] = useReducer(playWriting, mode, writingStart);
  const [hasInk, setHasInk] = useState(false);
  const close = useClose('/read-speak');
  const { free, framed, panel } = play;
  // Relies on the reducer to keep the index inside the list; the exclamation mark only quiets the
  // type check.
  const trail = WRITING_TRAILS[play.trail]!;
  const last = play.trail === WRITING_TRAILS.length - 1;

  // Framing and drawing more send the same action. On the last trail the title changes but the
  // action is still 'next', so the reducer settles what follows.
  const action = free ? (
    <Button
      title={framed ? 'Draw more' : 'Frame my picture'}
      icon={framed ? 'pencil' : 'image-outline'}
      disabled={!hasInk}
      onPress={() => move({ type: 'frame' })}
    />
  ) : (
    <Button title={last ? 'Choose a trail' : 'Next trail'} icon="arrow-forward" onPress={() => move({ type: 'next' })} />
  );
  const name = !free && (
    <LargeText size={wide ? 24 : 22} accessibilityRole="header">
      {trail.en}
    </LargeText>
  );
  // While the picture is framed, back sends 'frame', like the Draw more button, instead of leaving
  // the screen.
  const header = (
    <KidsHeader
      titleBelow
      title={t(free ? 'My picture' : 'Lines & shapes')}
      onBack={framed ? () => move({ type: 'frame' }) : close}
      onHelp={() => move({ type: 'help' })}
    >
      <IconButton name="grid-outline" label={t('Choose a trail')} onPress={() => move({ type: 'choose' })} />
    </KidsHeader>
  );
  // The pad's key changes with the trail and with free drawing, which mounts a fresh pad without
  // the old ink. Framing is left out of the key, so the same pad stays mounted. The panel is one
  // value, a page number for the chooser or 'help', so the two can't be open together.
  return (
    <>
      <PracticeGround header={header} footer={!wide && action} maxWidth={wide ? 940 : 650}>
        <View style={[styles.body, wide && styles.sideBySide]}>
          <View style={[styles.fill, framed && styles.wall]}>
            <AlphabetWritingPad
              key={free ? 'free' : trail.id}
              item={trail}
              nativePaths
              free={free}
              framed={framed}
              onInkChange={setHasInk}
            >
              {framed ? !flat && <PictureHook /> : !wide && name}
            </AlphabetWritingPad>
          </View>
          {wide && (
            <View style={styles.side}>
              {name}
              {action}
            </View>
          )}
        </View>
        {framed && <Petals />}
      </PracticeGround>
      <TrailChooser
        page={typeof panel === 'number' ? panel : null}
        onPage={(page) => move({ type: 'page', page })}
        onTrail={(chosen) => move({ type: 'trail', trail: chosen })}
        onDraw={() => move({ type: 'draw' })}
        onClose={() => move({ type: 'close' })}
      />
      <KidsHelp visible={panel === 'help'} onClose={() => move({ type: 'close' })}>
        <AppText style={s.body}>{free ? 'Draw with your finger. The little bee follows your lines.' : trail.prompt}</AppText>
      </KidsHelp>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  wall: { borderRadius: 32, paddingHorizontal: 14, backgroundColor: '#F8E2C2' },
  body: { flex: 1, gap: 10 },
  sideBySide: { flexDirection: 'row', alignItems: 'stretch', gap: 16 },
  side: { width: '28%', minWidth: 160, justifyContent: 'center', gap: 16 },
});
