import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { people } from './nursery/people';

export type Person = keyof typeof people;

/** A friendly example of such a person, on a disc of that colour: no photo, and never told by a name. */
export const PersonPortrait = ({ person, color, size }: { person: Person; color: string; size: number }) => (
  <View aria-hidden style={{ width: size, height: size }}>
    <SvgXml
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><clipPath id="disc"><path d="M0 0H100V50A50 50 0 0 1 0 50Z"/></clipPath></defs><circle cx="50" cy="50" r="50" fill="${color}"/><circle cx="50" cy="50" r="50" fill="#FFFFFF" opacity=".55"/><g clip-path="url(#disc)" stroke-linecap="round" stroke-linejoin="round"><g transform="translate(5 10) scale(.9)">${people[person]}</g></g></svg>`}
      width={size}
      height={size}
    />
  </View>
);
