/*
 * Shows what comes before the questions: a cover on the intro, then the teaching itself.
 * `LearnPanel` tries the kinds of teaching from the most special to the plainest and returns at
 * the first that the activity has: a film, a little idea, a shared idea, a family layout, or just
 * a picture above the text. `TeachingPicture` serves the last two, and the intro when there is no
 * cover.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { SpokenText } from '../../companion/SpokenText';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { learningScenes } from '../../content/weekly/learningScenes';
import { sharedIdea, type LittleIdea } from '../../content/weekly/littleIdeas';
import { ActivityCover } from '../../scenes/artwork/ActivityCover';
import { activityCoverKey } from '../../scenes/artwork/activityCover';
import { ChildScene } from '../../scenes/ChildScene';
import { DiscoveryVisual } from '../../scenes/DiscoveryVisual';
import { WeeklyTeachingModel } from '../../scenes/littleIdeas/WeeklyTeachingModel';
import { PictureText } from '../../scenes/PictureText';
import { storyMotionForActivity } from '../../scenes/teaching/motion';
import { TeachingAnimation } from '../../scenes/teaching/TeachingAnimation';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Card } from '../../ui/Card';
import { LargeText } from '../../ui/lesson/LargeText';
import { Notice } from '../../ui/Notice';
import { activityFamily } from '../activityFamilies';
import { earlyLanguageGuidance } from '../presentActivity';
import { weeklyArtwork } from '../weeklyArtwork';
import { ActivityFamilyLayout } from './ActivityFamilyLayout';

interface StepProps {
  activity: WeeklyActivity;
  classId: string;
  compact: boolean;
}

/** The picture that an activity teaches with. */
function TeachingPicture({ activity: { id, art, language } }: { activity: WeeklyActivity }) {
  // A drawn scene comes first, then artwork made of parts. An activity with neither, or with an
  // empty list of parts, has its `art` text shown as a picture.
  const scene = learningScenes(id)?.teaching;
  if (scene) return <ChildScene scene={scene} interactive />;
  const parts = weeklyArtwork(id)?.teaching ?? [];
  return parts.length ? <DiscoveryVisual parts={parts} /> : <PictureText text={art} large illustrated language={language} />;
}

/**
 * The title is passed on untranslated, so the caller gives it in the language in which it is to be
 * read.
 */
export const IntroTitle = ({ children }: { children: string }) => (
  <LargeText size={26} translate={false} accessibilityRole="header">
    {children}
  </LargeText>
);

export function IntroPanel({ activity }: { activity: WeeklyActivity }) {
  // The cover is as wide as the window less 48 or 0.39 of its height, whichever is smaller, but
  // its limit never falls below 180. At 360 by 800 both give 312; at 800 by 360 the height gives
  // 140.4, so 180 holds.
  const { width, height } = useWindowDimensions();
  return (
    <View style={{ gap: 14 }}>
      <View style={[styles.cover, { maxWidth: Math.max(180, Math.min(width - 48, height * 0.39)) }]}>
        {activityCoverKey(activity) === null ? <TeachingPicture activity={activity} /> : <ActivityCover activity={activity} />}
      </View>
      <LargeText size={17} font="strong">
        Look with me. Then it’s your turn.
      </LargeText>
    </View>
  );
}

interface LearnPanelProps extends StepProps {
  ideas: readonly LittleIdea[];
  /**
   * Counts from 0, while the heading shows it from 1.
   */
  place: number;
}

/** The idea before the questions, in pictures that move. */
export function LearnPanel({ activity, classId, compact, ideas, place }: LearnPanelProps) {
  // A hook has to run at every render, so this stands before the first early return. It is the
  // app's language; the film below takes the activity's own.
  const { language } = useAppLanguage();
  const film = storyMotionForActivity(activity.id);
  // A film takes the whole panel: neither ideas nor the teaching text are shown with it.
  if (film) return <TeachingAnimation kind={film} language={activity.language} />;
  // Undefined when there are no ideas or `place` lies past the last one. The panel then falls
  // through to the kinds below.
  const idea = ideas[place];
  if (idea) {
    return (
      <View style={{ gap: compact ? 4 : 12 }}>
        <LargeText size={14} font="strong">{`Little idea ${place + 1} of ${ideas.length}`}</LargeText>
        <WeeklyTeachingModel activity={activity} grade={classId} {...idea} compact={compact} />
      </View>
    );
  }
  const text = (
    <SpokenText size={compact ? 18 : 20} strong>
      {activity.teaching}
    </SpokenText>
  );
  const shared = sharedIdea(activity.id);
  // Here the model is drawn without an idea of its own. For 'shadow' the teaching text is left
  // out; for other shared ideas it follows in a card, after the guidance if there is any.
  if (shared) {
    const guidance = earlyLanguageGuidance(activity, classId);
    return (
      <View style={{ gap: 12 }}>
        <WeeklyTeachingModel activity={activity} grade={classId} compact={compact} />
        {guidance && <Notice>{guidance}</Notice>}
        {shared !== 'shadow' && <Card>{text}</Card>}
      </View>
    );
  }
  const family = activityFamily(activity.id);
  const picture = <TeachingPicture activity={activity} />;
  // The layout decides whether the picture or the text comes first; without a family the picture
  // does.
  if (family) return <ActivityFamilyLayout family={family} language={language} teaching scene={picture} prompt={text} />;
  return (
    <View style={{ gap: 12 }}>
      {picture}
      {text}
    </View>
  );
}

const styles = StyleSheet.create({ cover: { width: '100%', alignSelf: 'center' } });
