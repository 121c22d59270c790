import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { openingSounds } from '../../../generated/media/openingSounds';
import { worldPictures } from '../../../generated/media/worldPictures';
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

export const WorldOpeningIntro = (props: WorldOpeningIntroProps) => <Opening key={props.world} {...props} />;

function Opening({ world, muted = false, onComplete }: WorldOpeningIntroProps) {
  const { language } = useAppLanguage();
  const feedback = useTapFeedback();
  const brand = world === 'tembari';
  // A running opening keeps the language and the quiet that it began with.
  const [html] = useState(() =>
    openingDocument({
      id: world,
      language,
      muted: muted || feedback.muted,
      picture: brand ? undefined : worldPictures[world],
      sound: openingSounds[world],
    }),
  );
  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    // The page may never answer; the child must get in all the same.
    const timer = setTimeout(() => complete(), brand ? 5050 : 2800);
    const states = AppState.addEventListener('change', (state) => {
      if (state !== 'active') complete();
    });
    return () => {
      clearTimeout(timer);
      states.remove();
    };
  }, [brand]);

  return (
    <PageView
      source={{ html }}
      background={brand ? '#fff8ee' : '#253246'}
      style={styles.cover}
      onFail={onComplete}
      onMessage={(message) => {
        if (message === 'opening-complete') onComplete();
      }}
    />
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10 } });
