import { useEffect, useState, useSyncExternalStore } from 'react';
import { openKeyValueStore } from '../../platform/keyValueStore';
import { createLanguageSetting, isAppLanguage, type AppLanguage } from '../../ui/appLanguageSetting';

/** The language of the stories on the shelf. Like the interface's it belongs to the device, but each is chosen by itself. */
export type StoryLanguage = AppLanguage;

const key = 'tembari.mobile.story-language.v1';

const load = async (): Promise<StoryLanguage> => ((await openKeyValueStore().get(key)) === 'hi' ? 'hi' : 'en');

async function save(language: StoryLanguage) {
  if (!isAppLanguage(language)) throw new Error('Choose English or Hindi for stories.');
  await openKeyValueStore().set(key, language);
}

export function useStoryLanguage() {
  const [setting] = useState(() => createLanguageSetting(load, save));
  const { language, ready } = useSyncExternalStore(setting.subscribe, setting.current, setting.current);
  useEffect(() => void setting.restore(), [setting]);
  return { language, ready, setLanguage: setting.choose };
}
