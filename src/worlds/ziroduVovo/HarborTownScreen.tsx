/*
 * Shows the harbour page in a stage and keeps its sound setting for the signed-in child. The
 * stored scene and the page load separately, and the stage gets its HTML only when both are there.
 * Messages from the page come back as text, are parsed, and then signal readiness, leave the
 * screen or save the scene.
 */
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { loadHarbor, saveHarbor } from '../../storage/playroom';
import { useAppLanguage } from '../../ui/AppLanguage';
import { WorldStage } from '../host/WorldStage';
import { readHarborMessage, readHarborScene, type HarborScene } from './scene';

export function HarborTownScreen() {
  const { session, child } = useAccount();
  const { language } = useAppLanguage();
  const [attempt, setAttempt] = useState(0);
  const [owner, childId] = [session?.user.id, child?.id];
  // Account, child and attempt together form the key, so a change of child or a retry asks for the
  // record again. JSON keeps the two ids apart, whatever characters they contain.
  const scope = `${JSON.stringify([owner, childId])}/${attempt}`;
  // Without a record, or with one that can't be read, the harbour begins with its sounds.
  const { value: stored, loading } = useLoad(scope, async () => (owner && childId ? loadHarbor(owner, childId) : null));
  const page = useLoad(`${attempt}`, () => import('./harborDocument'));

  return (
    <WorldStage
      world="harbor-town"
      html={loading || !page.value ? null : page.value.harborDocument(stored, language)}
      missing={page.failure !== null}
      visit={`${scope} ${language}`}
      quiet={loading ? null : readHarborScene(stored).muted}
      asksPage
      opening="Opening Zirodu Vovo"
      failure="Zirodu Vovo couldn’t open."
      onRetry={() => setAttempt(attempt + 1)}
      onMessage={(text, { ready, leave }) => {
        const message = readHarborMessage(text);
        if (message?.type === 'world-ready') ready();
        if (message?.type === 'exit') leave();
        // Nothing is written without both ids, nor over a stored scene that is marked `newer`.
        if (message?.type !== 'harbor-save' || !owner || !childId || readHarborScene(stored).newer) return;
        // Only a literal true mutes; other values are stored as false.
        const scene: HarborScene = { version: 1, muted: message.scene.muted === true };
        // The next change of the sound writes again.
        saveHarbor(owner, childId, scene).catch(() => undefined);
      }}
    />
  );
}
