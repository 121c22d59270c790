/*
 * Shows the bar of a running activity: a way back, the companion who speaks, its name with the
 * title, and a pause button. The voice state decides both the companion's mood and what it is
 * given to say, while the bar itself keeps no state. The same parts stand in a row or, with
 * `beside`, in a narrow column.
 */
import { StyleSheet, View } from 'react-native';
import type { VoicePlace } from '../../audio/lesson/voicePlace';
import { CompanionStage } from '../../companion/CompanionStage';
import type { NurseryActivity, NurseryLanguage } from '../../content/nursery/activity';
import { NURSERY_COMMON_AUDIO } from '../../content/nursery/clips';
import { nurseryBuddy } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { IconButton } from '../../ui/IconButton';
import { C, F, s } from '../../ui/theme';
import type { NurseryVoiceState } from './nurseryVoice';

const words = {
  en: { back: 'Back to activities', pause: 'Pause activity' },
  hinglish: { back: 'Activities par waapas', pause: 'Khel roko' },
} as const;

interface ActivityHeaderProps {
  activity: NurseryActivity;
  language: NurseryLanguage;
  /**
   * Only adds a mark behind the companion's name.
   */
  preview: boolean;
  voice: NurseryVoiceState & { place: VoicePlace };
  /** In a column, where the window has no height to spare. */
  beside: boolean;
  onBack: () => void;
  onPause: () => void;
}

export function ActivityHeader({ activity: { companion, title }, language, preview, voice, beside, onBack, onPause }: ActivityHeaderProps) {
  const { id, text, words: timing, place, playing } = voice;
  // A clip whose id begins with "nursery-cue-" does not count as speech: the companion keeps its
  // inviting look, although `playing` is still passed on as true.
  const speaking = playing && !id.startsWith('nursery-cue-');
  // The success clip differs by companion and language, so both are needed to find its id. This
  // alone makes nobody happy: once the clip stops, `speaking` is false and the look goes back to
  // inviting.
  const praising = id === NURSERY_COMMON_AUDIO[companion][language].success;
  return (
    <View style={beside ? styles.column : styles.row}>
      <IconButton name="arrow-back" label={words[language].back} onPress={onBack} />
      <CompanionStage
        buddyId={companion}
        state={speaking ? (praising ? 'happy' : 'speaking') : 'inviting'}
        teacherMode
        text={text}
        timing={timing}
        voice={place}
        playing={playing}
        utteranceId={id}
        style={styles.companion}
      />
      <View style={!beside && styles.names}>
        <AppText translate={false} style={[s.small, beside && styles.centred]}>{`${nurseryBuddy(companion)}${preview ? ' · Preview' : ''}`}</AppText>
        <AppText translate={false} accessibilityRole="header" numberOfLines={beside ? 3 : 2} style={[styles.title, beside && styles.smallTitle]}>
          {title[language]}
        </AppText>
      </View>
      <IconButton name="pause-outline" label={words[language].pause} onPress={onPause} />
    </View>
  );
}

/**
 * Later entries of a style list win, so `smallTitle` must follow `title` to shrink it in the
 * column. In the row, `names` takes all the width left over and keeps the pause button at the far
 * end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingVertical: 4 },
  column: { width: 96, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10, paddingLeft: 8 },
  companion: { width: 72, height: 72, minHeight: 0, borderRadius: 36, backgroundColor: C.yellow },
  names: { flex: 1 },
  title: { fontFamily: F.display, fontSize: 18, lineHeight: 23, color: C.ink },
  smallTitle: { fontSize: 13, lineHeight: 17, textAlign: 'center' },
  centred: { textAlign: 'center' },
});
