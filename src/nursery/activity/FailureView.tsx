/*
 * Draws the companion in place of an activity, in one of two forms picked by `waiting`: a lone
 * title, or a title with the error sentence and the ways on. With `onRetry` the child may retry or
 * leave; without it, leaving is the single button. It keeps no state, so the caller decides when
 * one form gives way to the other.
 */
import type { NurseryCompanion, NurseryLanguage } from '../../content/nursery/activity';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { s } from '../../ui/theme';
import { CompanionMoment } from './CompanionMoment';

const words = {
  en: { waiting: 'Getting ready…', title: 'Let’s try again', again: 'Try again', week: 'My Week', back: 'Back to My Week' },
  hinglish: { waiting: 'Taiyaar ho rahe hain…', title: 'Phir try karein', again: 'Phir try karo', week: 'Mera Week', back: 'My Week par waapas' },
} as const;

interface FailureViewProps {
  companion: NurseryCompanion;
  language: NurseryLanguage;
  waiting: boolean;
  /**
   * An empty string means that there is no sentence to show.
   */
  error: string;
  /** Absent when only leaving helps. */
  onRetry?: () => void;
  onLeave: () => void;
}

/** Stands in for an activity that is still asked for, or could not open. */
export function FailureView({ companion, language, waiting, error, onRetry, onLeave }: FailureViewProps) {
  const say = words[language];
  // Returns before `error` is looked at, so a sentence left from an earlier try does not show
  // during a new one.
  if (waiting) return <CompanionMoment companion={companion} state="inviting" title={say.waiting} />;
  return (
    <CompanionMoment companion={companion} state="inviting" title={say.title}>
      {error !== '' && <AppText style={[s.body, { textAlign: 'center' }]}>{error}</AppText>}
      {onRetry ? (
        <>
          <Button title={say.again} icon="refresh" onPress={onRetry} />
          <Button title={say.week} icon="grid" variant="ghost" onPress={onLeave} />
        </>
      ) : (
        <Button title={say.back} icon="arrow-back" onPress={onLeave} />
      )}
    </CompanionMoment>
  );
}
