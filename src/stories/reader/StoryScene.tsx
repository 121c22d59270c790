/*
 * Chooses the picture for a page in a fixed order: a cell of the plan's atlas, then a single
 * drawing named by the scene, then the cover. A picture that fails reports back, and the cover
 * with a retry button takes its place. One identity string ties this together: it marks what
 * failed, tells the transition when the picture is a new one, and forms part of the key that loads
 * it again.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { AuthoredScenePlan } from '../../content/stories/scenes/scenePlan';
import { atlasGridOf, sceneForPage } from '../../content/stories/scenes/scenePlans';
import type { StoryRecord } from '../../content/stories/story';
import { storySceneAtlases } from '../../content/stories/storyPictures';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { StoryCover } from '../covers/StoryCover';
import { AtlasCell } from './AtlasCell';
import { InlineScene } from './InlineScene';
import { StorySceneTransition } from './StorySceneTransition';

interface StorySceneProps {
  plan: AuthoredScenePlan | null;
  page: number;
  /** Stands in for the cover while no story is given. */
  fallback: ImageSourcePropType;
  title: string;
  story?: StoryRecord;
}

/** The picture of a page: its scene, or the story's cover where there is none. Fills its box. */
export function StoryScene({ plan, page, fallback, title, story }: StorySceneProps) {
  const { t } = useAppLanguage();
  // Keeps the identity that failed instead of a flag. Turning to another scene thus shows that
  // scene at once with nothing to reset, and coming back finds the failure still noted unless
  // another has replaced it.
  const [failed, setFailed] = useState<string | null>(null);
  const [attempt, setAttempt] = useState(0);

  const match = sceneForPage(plan, page);
  const scene = match?.scene;
  // Only the file name counts: 'scenes/pond/frog.png' becomes 'frog.png'. Without an image this is
  // undefined and the cover is used.
  const drawing = scene?.image?.split('/').at(-1);
  const atlas = plan && storySceneAtlases[plan.atlas];
  // Plan key k, scene index 2 and atlas a give 'k:2:a'. Pages within one scene share it, so
  // turning between them neither replays the transition nor reloads the picture.
  const identity = [plan?.key || title, match?.index ?? 'cover', plan?.atlas || drawing || 'cover'].join(':');
  const broken = failed === identity;
  // The attempt makes the key differ after a retry, 'k:2:a/0' and then 'k:2:a/1', though the
  // identity stays the same. So the picture is tried afresh without a transition as if the scene
  // had changed.
  const key = `${identity}/${attempt}`;
  const fail = () => setFailed(identity);
  const retry = () => {
    setFailed(null);
    setAttempt(attempt + 1);
  };

  const label = broken
    ? t(`Cover illustration for ${title}; scene image unavailable`, `${title} का मुखपृष्ठ; दृश्य का चित्र उपलब्ध नहीं है`)
    : (scene?.alt ?? t(`Cover illustration for ${title}`, `${title} का मुखपृष्ठ`));
  // Built even when a scene is found, since InlineScene takes it as its children and a broken
  // picture falls back to it.
  const cover = story ? <StoryCover story={story} style={styles.cover} /> : <Image source={fallback} resizeMode="contain" fadeDuration={0} style={styles.whole} />;
  let picture = cover;
  if (!broken && match && atlas) picture = <AtlasCell pictureKey={key} atlas={atlas} grid={atlasGridOf(plan)} index={match.index} onError={fail} />;
  else if (!broken && drawing)
    picture = (
      <InlineScene key={key} name={drawing} onError={fail}>
        {cover}
      </InlineScene>
    );
  return (
    <View style={styles.column}>
      <StorySceneTransition identity={identity}>
        <View accessible accessibilityRole="image" accessibilityLabel={label} testID="story-scene" style={styles.column}>
          {picture}
        </View>
      </StorySceneTransition>
      {broken && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Retry this story illustration', 'कहानी का चित्र फिर खोलें')}
          onPress={retry}
          style={styles.retry}
        >
          <AppText style={styles.retryText}>{t('Scene image unavailable · Retry illustration', 'दृश्य का चित्र उपलब्ध नहीं · फिर कोशिश करें')}</AppText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  whole: { width: '100%', height: '100%' },
  cover: { width: '100%', height: '100%', borderRadius: 18, backgroundColor: 'transparent' },
  retry: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  retryText: { fontFamily: F.strong, fontSize: 12, color: C.accent, textAlign: 'center' },
});
