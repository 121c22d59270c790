import { createQueue } from '../lib/ownedQueue';
import { createState } from '../lib/state';

/** The interface language of this device. It belongs to no account and outlives them all. */
export type AppLanguage = 'en' | 'hi';

interface AppLanguageState {
  language: AppLanguage;
  /** True once the stored choice was read, or could not be. */
  ready: boolean;
}

export const isAppLanguage = (value: unknown): value is AppLanguage => value === 'en' || value === 'hi';

export function createLanguageSetting(load: () => Promise<AppLanguage>, save: (language: AppLanguage) => Promise<void>) {
  const { current, change, subscribe } = createState<AppLanguageState>({ language: 'en', ready: false });
  const enqueue = createQueue();
  let choices = 0;

  return {
    current,
    subscribe,
    async restore() {
      const before = choices;
      const language = await load().catch(() => current().language);
      // A choice made while the old one was still being read wins over it.
      change(choices === before ? { language, ready: true } : { ready: true });
    },
    async choose(language: AppLanguage) {
      choices += 1;
      await enqueue(() => save(language));
      change({ language });
    },
  };
}
