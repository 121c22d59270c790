import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { brandSounds } from '../../../generated/media/brandSounds';
import { useLoad } from '../../api/useLoad';
import { PageView } from '../../platform/PageView';
import { useAppLanguage } from '../../ui/AppLanguage';
import { useTapFeedback } from '../../ui/TapFeedback';
import { openingDocument } from './openingDocument';

interface WorldOpeningIntroProps {
  /** A world's id, or "tembari" for the brand. */
  world: string;
  muted?: boolean;
  /** May be called more than once. */
  onComplete: () => void;
}

/** A browser fetches what only the worlds need when one of them opens. */
async function worldMedia(world: string) {
  const [{ worldPictures }, { openingSounds }] = await Promise.all([
    import('../../../generated/media/worldPictures'),
    import('../../../generated/media/openingSounds'),
  ]);
  return { picture: worldPictures[world], sound: openingSounds[world] };
}

export const WorldOpeningIntro = (props: WorldOpeningIntroProps) => <Opening key={props.world} {...props} />;

function Opening({ world, muted = false, onComplete }: WorldOpeningIntroProps) {
  const { language } = useAppLanguage();
  const feedback = useTapFeedback();
  const brand = world === 'tembari';
  // A running opening keeps the language and the quiet that it began with.
  const [request] = useState({ id: world, language, muted: muted || feedback.muted });
  const loaded = useLoad(brand ? null : world, () => worldMedia(world));
  const media = brand ? { sound: brandSounds[world] } : loaded.value;
  const waiting = media === null;
  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    // The page may never come or never answer; the child must get in all the same.
    const timer = setTimeout(() => complete(), brand ? 5050 : 2800);
    const states = AppState.addEventListener('change', (state) => {
      if (state !== 'active') complete();
    });
    return () => {
      clearTimeout(timer);
      states.remove();
    };
  }, [brand, waiting]);

  const background = brand ? '#fff8ee' : '#253246';
  if (!media) return <View style={[styles.cover, { backgroundColor: background }]} />;
  return (
    <PageView
      source={{ html: openingDocument({ ...request, ...media }) }}
      background={background}
      style={styles.cover}
      onFail={onComplete}
      onMessage={(message) => {
        if (message === 'opening-complete') onComplete();
      }}
    />
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10 } });
