import { useEffect, useState, useSyncExternalStore } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { familyScope } from '../../account/family';
import type { NurseryActivity } from '../../content/nursery/activity';
import { createNurseryVoice } from './nurseryVoice';

/** The voice of one activity, for as long as its screen stands; another child or language brings another screen. */
export function useNurseryNarration(activity: NurseryActivity, active: boolean) {
  const account = useAccount();
  const [voice] = useState(() => createNurseryVoice(activity, familyScope(account)));
  useEffect(() => {
    voice.setActive(active);
    return () => voice.setActive(false);
  }, [voice, active]);
  const state = useSyncExternalStore(voice.subscribe, voice.current, voice.current);
  return { ...state, place: voice.place, play: voice.play, playAfterwards: voice.playAfterwards, stop: voice.stop };
}
