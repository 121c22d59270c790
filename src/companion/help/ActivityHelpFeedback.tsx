import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { spokenRange } from '../../audio/lesson/wordTiming';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { useActivityHelpPresentation, type ActivityHelpPresentation } from '../activityHelp';
import { ThinkingBalls, VoiceBars } from './HelpSigns';

/** What a companion is doing about a child's question, and its last answer. On small phones it can take the place of something else. */
export function ActivityHelpFeedback({ buddyId, otherwise }: { buddyId: string; otherwise?: ReactNode }) {
  const { flat } = useLessonRoom();
  const help = useActivityHelpPresentation(buddyId);
  if (!help) return otherwise;
  return (
    // As tall from the beginning as an answer needs: nothing below moves away from under a finger.
    <View testID="activity-help-inline" style={[styles.box, { minHeight: flat ? 64 : 104 }]}>
      <Sign {...help} />
      <View style={styles.words}>
        <LargeText size={help.reply ? 13 : 16} font="body" translate={false} aria-live="polite" style={[styles.text, help.reply !== '' && styles.quiet]}>
          {help.message}
        </LargeText>
        {help.reply !== '' && <Reply {...help} />}
      </View>
    </View>
  );
}

/** The answer, with the word that is being said. */
function Reply({ reply, speech }: ActivityHelpPresentation) {
  const word = speech?.text === reply ? spokenRange(speech.words, speech.position) : null;
  return (
    <LargeText size={17} font="strong" translate={false} numberOfLines={3} style={styles.text}>
      {reply.slice(0, word?.at ?? 0)}
      <Text style={styles.said}>{word && reply.slice(word.at, word.endAt)}</Text>
      {reply.slice(word?.endAt ?? 0)}
    </LargeText>
  );
}

/** For those who can't read. */
function Sign({ phase, reply, active, volume, issue }: ActivityHelpPresentation) {
  if (issue) return <EmojiPicture emoji="👨‍👩‍👧" size={52} />;
  if (phase === 'listening') return <VoiceBars volume={volume ?? 0} />;
  return active && !reply && <ThinkingBalls />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 26,
    borderWidth: 4,
    borderColor: C.paper,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: C.blue,
  },
  words: { flex: 1, gap: 2 },
  text: { textAlign: 'left' },
  quiet: { color: C.muted },
  said: { color: C.accent },
});
