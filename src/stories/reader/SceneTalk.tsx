/*
 * Puts a scene's question and its action before the child; either may be absent. A tap on the
 * action tells the parent through onAct and then reveals the response, whose layout is handed to
 * onResponse so that the parent learns where it stands.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import type { AuthoredScene } from '../../content/stories/scenes/scenePlan';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';

interface SceneTalkProps {
  scene: AuthoredScene;
  /** Things to do are for a child whose family is in. */
  mayAct: boolean;
  onAct: () => void;
  /** What comes of it has found its place. */
  onResponse: (event: LayoutChangeEvent) => void;
}

/** What a scene asks of the child: something to think about, something to do. */
export function SceneTalk({ scene: { question, action }, mayAct, onAct, onResponse }: SceneTalkProps) {
  // Belongs to the mounted component and not to the scene, and nothing here sets it back. A parent
  // that moves to another scene has to mount this anew, for example with a key, or the next
  // response would stand there before its tap.
  const [done, setDone] = useState(false);
  const act = () => {
    // Runs at each tap, also after the response is out, so the receiver must bear repeated calls.
    // Setting done again changes nothing.
    onAct();
    setDone(true);
  };
  // The response asks for done but not for mayAct: once revealed, it stays even if the button is
  // taken away.
  return (
    <>
      {question && (
        <View style={styles.question}>
          <Icon name="chatbubble-ellipses-outline" color={C.accent} />
          <AppText translate={false} style={styles.asked}>
            {question}
          </AppText>
        </View>
      )}
      {action && mayAct && (
        <Pressable
          accessibilityRole="button"
          onPress={act}
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
        >
          <Icon name="sparkles" color="#B97A0B" />
          <AppText translate={false} style={styles.label}>
            {action.label}
          </AppText>
        </Pressable>
      )}
      {action && done && (
        <AppText translate={false} accessibilityLiveRegion="polite" onLayout={onResponse} style={styles.response}>
          {action.response}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', gap: 12, alignItems: 'center', borderRadius: 22, padding: 16, backgroundColor: C.learning },
  asked: { ...s.body, flex: 1, fontSize: 18, lineHeight: 27 },
  action: {
    alignSelf: 'flex-start',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 28,
    paddingHorizontal: 20,
    backgroundColor: C.yellow,
  },
  pressed: { transform: [{ scale: 0.96 }] },
  label: { fontFamily: F.strong, fontSize: 17, lineHeight: 24, flexShrink: 1 },
  response: { fontFamily: F.strong, fontSize: 19, lineHeight: 29 },
});
