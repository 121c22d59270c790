import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { useLate } from '../../ui/useLate';

interface VoiceRemarkProps {
  remark: string;
  /** The service is being asked. It mostly answers before anyone would read this. */
  waiting: boolean;
}

/** Why a page is silent, or its words are not marked. */
export function VoiceRemark({ remark, waiting }: VoiceRemarkProps) {
  const late = useLate(700);
  if (waiting && !late) return null;
  return (
    <View style={styles.remark}>
      {waiting && <ActivityIndicator size="small" color={C.accent} />}
      <AppText style={styles.text}>{remark}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  remark: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...s.small, flex: 1 },
});
