import { useState } from 'react';
import { useLoad } from '../../api/useLoad';
import { withPageData } from '../../lib/page/data';
import { useAppLanguage } from '../../ui/AppLanguage';
import { useTapFeedback } from '../../ui/TapFeedback';
import { readWorldMessage } from './worldMessage';
import { WorldStage } from './WorldStage';

interface OpenWorldScreenProps {
  /** The world's id, also that of its opening. */
  world: string;
  /** Loads its page: Our Home when absent. Every other page begins in the app's language, and its sound button is the app's. */
  document?: () => Promise<string>;
}

const ourHome = async () => (await import('../ourHome/ourHomeDocument')).ourHomeDocument;

/** The whole screen for a world that keeps nothing. */
export function OpenWorldScreen({ world, document }: OpenWorldScreenProps) {
  const { language } = useAppLanguage();
  const feedback = useTapFeedback();
  // Each try begins with the sound as it is then, and keeps its page when the child switches it.
  const [{ attempt, muted }, setVisit] = useState({ attempt: 0, muted: feedback.muted });
  const visit = `${attempt} ${language}`;
  const page = useLoad(visit, async () => (document ? withPageData(await document(), { language, muted }) : ourHome()));

  return (
    <WorldStage
      world={world}
      html={page.value}
      missing={page.failure !== null}
      visit={visit}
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
