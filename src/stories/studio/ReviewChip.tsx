import { Chip } from '../../ui/Chip';
import { Icon } from '../../ui/Icon';
import { C } from '../../ui/theme';

interface ReviewChipProps {
  label: string;
  reviewed: boolean;
  onPress: () => void;
}

/** The parent’s word that the story was read. Every change of the story takes it back. */
export const ReviewChip = ({ label, reviewed, onPress }: ReviewChipProps) => (
  <Chip
    label={label}
    selected={reviewed}
    picture={<Icon name={reviewed ? 'checkmark-circle' : 'ellipse-outline'} size={22} color={reviewed ? C.paper : C.muted} />}
    onPress={onPress}
  />
);
