/*
 * Keeps the app's language choice in the key-value store and hands it to components through a
 * context. One setting at module level joins loading, saving and subscribing, and the provider
 * turns its current state into the translate function that texts use.
 */
import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import { openKeyValueStore } from '../platform/keyValueStore';
import { createLanguageSetting, isAppLanguage, type AppLanguage } from './appLanguageSetting';
import { hinglishUI } from './hinglish/hinglishUI';

/**
 * Another key would leave choices that are already stored unread, and those users back on English.
 */
const key = 'tembari.mobile.app-language.v1';

export async function loadAppLanguage(): Promise<AppLanguage> {
  // Anything but 'hi', a missing value included, counts as English.
  return (await openKeyValueStore().get(key)) === 'hi' ? 'hi' : 'en';
}

export async function saveAppLanguage(language: AppLanguage) {
  if (!isAppLanguage(language)) throw new Error('Choose English or Hinglish.');
  await openKeyValueStore().set(key, language);
}

interface AppLanguageContext {
  language: AppLanguage;
  ready: boolean;
  setLanguage: (language: AppLanguage) => Promise<void>;
  /** The second text is the Hindi form that screens keep beside the English one; the interface never shows it. */
  t: (english: string, alternate?: string) => string;
  translate: (text: string) => string;
}

const unchanged = (text: string) => text;
const Context = createContext<AppLanguageContext>({
  language: 'en',
  ready: true,
  setLanguage: async () => undefined,
  t: unchanged,
  translate: unchanged,
});

export const useAppLanguage = () => use(Context);

const setting = createLanguageSetting(loadAppLanguage, saveAppLanguage);

/** Reads the stored choice. No screen shows before it is known. */
export const restoreAppLanguage = () => void setting.restore();

export function AppLanguageProvider({ children }: { children: ReactNode }) {
  // React compares snapshots by identity, so `current` has to return the same object until
  // something changes.
  const { language, ready } = useSyncExternalStore(setting.subscribe, setting.current, setting.current);
  const translate = language === 'hi' ? hinglishUI : unchanged;
  return <Context value={{ language, ready, setLanguage: setting.choose, t: translate, translate }}>{children}</Context>;
}
