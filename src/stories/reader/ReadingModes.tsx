/*
 * Two half-width buttons mirror the mode they are given and report a tap through onChange. No
 * state is held here, so the highlight moves only once the parent passes the new mode back.
 */
import { StyleSheet, View } from 'react-native';
import type { ReadingMode } from '../../audio/story/storyPassages';
import { Button } from '../../ui/Button';

interface ReadingModesProps {
  mode: ReadingMode;
  companionName: string;
  /**
   * Must bear a repeat: a tap on the story button reports 'story' even when that is the mode
   * already, while 'companion' is reported only as a change.
   */
  onChange: (mode: ReadingMode) => void;
}

/** The whole story in one go, or part by part with the companion. */
export const ReadingModes = ({ mode, companionName, onChange }: ReadingModesProps) => (
  <View style={styles.modes}>
    <View style={styles.half}>
      <Button variant={mode === 'story' ? 'primary' : 'secondary'} icon="book-outline" title="Normal story" onPress={() => onChange('story')} />
    </View>
    <View style={styles.half}>
      <Button
        variant={mode === 'companion' ? 'primary' : 'secondary'}
        title={`Read with ${companionName}`}
        onPress={() => mode !== 'companion' && onChange('companion')}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({ modes: { flexDirection: 'row', gap: 10 }, half: { flex: 1 } });
