import { relativePortrait } from '../../pictures/nursery/relatives';
import { PersonPortrait } from '../../pictures/PersonPortrait';
import type { FamilyMember } from '../../storage/familyNames';

/** Someone of the family, in the colour of their card. */
export const FamilyPortrait = ({ member: { id, color }, size }: { member: FamilyMember; size: number }) => (
  <PersonPortrait person={relativePortrait(id) ?? 'guardian'} color={color} size={size} />
);
