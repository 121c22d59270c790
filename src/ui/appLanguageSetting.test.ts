/*
 * Tests the language setting with hand-made load and save functions, so that each test decides
 * when a read ends and which save fails. Covered are a choice during a slow read, a failed save
 * between two good ones, and a read that fails.
 */
import { expect, test } from 'vitest';
import { createLanguageSetting, type AppLanguage } from './appLanguageSetting';

test('a choice made while the stored one is still being read wins', async () => {
  let answer = (_: AppLanguage) => {};
  // Stays open until `answer` is called, which puts the end of the read after the choice.
  const read = new Promise<AppLanguage>((resolve) => (answer = resolve));
  const setting = createLanguageSetting(() => read, async () => undefined);
  // Not awaited yet: restore must note the number of choices before `choose` raises it, or the
  // stored 'hi' would win.
  const restored = setting.restore();
  await setting.choose('en');
  answer('hi');
  await restored;
  expect(setting.current()).toEqual({ language: 'en', ready: true });
});

test('choices are saved in order, and one that fails changes nothing and stops none', async () => {
  const saved: AppLanguage[] = [];
  const setting = createLanguageSetting(
    async () => 'en',
    async (language) => {
      saved.push(language);
      // Only the second save fails. Its choice is rejected before the language changes, and the
      // third still gets its turn.
      if (saved.length === 2) throw new Error('Full');
    },
  );
  const choices = await Promise.allSettled([setting.choose('hi'), setting.choose('en'), setting.choose('hi')]);
  expect(saved).toEqual(['hi', 'en', 'hi']);
  expect(choices.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  expect(setting.current().language).toBe('hi');
});

test('a device that cannot read its setting still starts, in English', async () => {
  // A rejected read falls back to the current language, which is still the initial 'en'.
  const setting = createLanguageSetting(() => Promise.reject(new Error('Locked')), async () => undefined);
  await setting.restore();
  expect(setting.current()).toEqual({ language: 'en', ready: true });
});
