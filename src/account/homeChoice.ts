/** Where a visitor wanted to go before signing in; taken up once, back on Home. */
import { signInMemory } from '../platform/signInMemory';

export type HomeChoice = 'worlds' | 'activities';

export const rememberHomeChoice = (choice?: HomeChoice | null) => signInMemory.set(choice ?? null);

export function takeHomeChoice(): HomeChoice | null {
  const choice = signInMemory.get();
  signInMemory.set(null);
  return choice === 'worlds' || choice === 'activities' ? choice : null;
}

export const homeChoiceRoute = (choice: HomeChoice) =>
  choice === 'worlds' ? '/dadova-ravidivi?section=worlds' : '/little-activities';
