import { useState } from 'react';
import { withPageData } from '../../lib/page/data';
import { useAppLanguage } from '../../ui/AppLanguage';
import { useTapFeedback } from '../../ui/TapFeedback';
import { ourHomeDocument } from '../ourHome/ourHomeDocument';
import { readWorldMessage } from './worldMessage';
import { WorldStage } from './WorldStage';

interface OpenWorldScreenProps {
  /** The world's id, also that of its opening. */
  world: string;
  /** Our Home when absent. Every other page begins in the app's language, and its sound button is the app's. */
  document?: string;
}

/** The whole screen for a world that keeps nothing. */
export function OpenWorldScreen({ world, document }: OpenWorldScreenProps) {
  const { language } = useAppLanguage();
  const feedback = useTapFeedback();
  // Each try begins with the sound as it is then, and keeps its page when the child switches it.
  const [{ attempt, muted }, setVisit] = useState({ attempt: 0, muted: feedback.muted });

  return (
    <WorldStage
      world={world}
      html={document === undefined ? ourHomeDocument : withPageData(document, { language, muted })}
      visit={`${attempt} ${language}`}
      allowAudioAutoplay={world === 'deruvozo-rera'}
      onRetry={() => setVisit({ attempt: attempt + 1, muted: feedback.muted })}
      onMessage={(text, { ready, leave }) => {
        const message = readWorldMessage(text);
        if (message?.type === 'world-ready') ready();
        if (message?.type === 'exit') leave();
        if (message?.type === 'world-mute' && document !== undefined && message.muted !== feedback.muted) feedback.toggle();
      }}
    />
  );
}
