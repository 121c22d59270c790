import { drawing, element } from '../../../lib/page/element';
import type { Place } from '../places';
import { groundArt } from '../streets/ground';
import { airOf, guideSky } from '../streets/street';

const [air, street] = ['air', 'street'].map((id) => document.getElementById(id)!) as [HTMLElement, HTMLElement];

/** The street leads to another of its places. Its light changes gently: the new one is laid over the old. */
export function showStreet(place: Place) {
  street.innerHTML = guideSky(place);
  const before = [...air.children];
  const light = element('div', { style: airOf(place) }, drawing(groundArt));
  air.append(light);
  light.onanimationend = () => before.forEach((old) => old.remove());
}
