/** The interface language of this device. It belongs to no account and outlives them all. */
export type AppLanguage = 'en' | 'hi';

export interface AppLanguageState {
  language: AppLanguage;
  /** True once the stored choice was read, or could not be. */
  ready: boolean;
}

export const isAppLanguage = (value: unknown): value is AppLanguage => value === 'en' || value === 'hi';

export function createAppLanguageSetting(load: () => Promise<AppLanguage>, save: (language: AppLanguage) => Promise<void>) {
  let state: AppLanguageState = { language: 'en', ready: false };
  const listeners = new Set<() => void>();
  let choices = 0;
  let saves: Promise<unknown> = Promise.resolve();

  const change = (part: Partial<AppLanguageState>) => {
    state = { ...state, ...part };
    for (const listen of [...listeners]) listen();
  };

  return {
    state: () => state,
    subscribe(listen: () => void) {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
    async restore() {
      const before = choices;
      const language = await load().catch(() => state.language);
      // A choice made while the old one was still being read wins over it.
      change(choices === before ? { language, ready: true } : { ready: true });
    },
    async choose(language: AppLanguage) {
      if (!isAppLanguage(language)) throw new Error('Choose English or Hinglish.');
      choices += 1;
      const saved = saves.then(() => save(language));
      saves = saved.catch(() => undefined);
      await saved;
      change({ language });
    },
  };
}
