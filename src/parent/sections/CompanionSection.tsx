/*
 * Shows the companion chooser when COMPANION_SWITCHING_ENABLED is true, and otherwise a fixed card
 * of text.
 */
import { COMPANION_SWITCHING_ENABLED } from '../../account/profileRules';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';
import { CompanionChooser } from '../companion/CompanionChooser';
import type { ProfileForm } from './useProfileForm';

interface CompanionSectionProps {
  form: ProfileForm;
  onMessage: (message: string | null) => void;
}

/**
 * All props pass straight on to the chooser; the fixed card reads neither the form nor onMessage.
 */
export const CompanionSection = (props: CompanionSectionProps) =>
  COMPANION_SWITCHING_ENABLED ? (
    <CompanionChooser {...props} />
  ) : (
    <Card>
      <AppText style={s.h2}>Learning with Varumi</AppText>
      <AppText style={s.body}>Varumi leads activities and stories. Explore with Rupo and play with Uvi in their own spaces.</AppText>
    </Card>
  );
