import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { people } from '../../pictures/nursery/people';
import { relativePortrait } from '../../pictures/nursery/relatives';
import type { FamilyMember } from '../../storage/familyNames';

/** A friendly example of such a person, on a disc in the card’s colour: no photo, and never told by the name. */
export const FamilyPortrait = ({ member: { id, color }, size }: { member: FamilyMember; size: number }) => (
  <View aria-hidden style={{ width: size, height: size }}>
    <SvgXml
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><clipPath id="disc"><path d="M0 0H100V50A50 50 0 0 1 0 50Z"/></clipPath></defs><circle cx="50" cy="50" r="50" fill="${color}"/><circle cx="50" cy="50" r="50" fill="#FFFFFF" opacity=".55"/><g clip-path="url(#disc)" stroke-linecap="round" stroke-linejoin="round"><g transform="translate(5 10) scale(.9)">${people[relativePortrait(id) ?? 'guardian']}</g></g></svg>`}
      width={size}
      height={size}
    />
  </View>
);
