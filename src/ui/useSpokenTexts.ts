import { useAppLanguage } from './AppLanguage';

interface SpokenTexts {
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** What a screen reader says about a control, in the interface language. */
export function useSpokenTexts({ accessibilityLabel, accessibilityHint }: SpokenTexts): SpokenTexts {
  const { translate } = useAppLanguage();
  return {
    accessibilityLabel: accessibilityLabel ? translate(accessibilityLabel) : undefined,
    accessibilityHint: accessibilityHint ? translate(accessibilityHint) : undefined,
  };
}
