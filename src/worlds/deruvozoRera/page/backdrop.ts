import { element } from '../../../lib/page/element';
import type { Place } from '../places';
import { groundArt } from '../streets/ground';
import { guideSky, lightOf } from '../streets/street';

const [air, street] = ['air', 'street'].map((id) => document.getElementById(id)!) as [HTMLElement, HTMLElement];

/** As one picture: hundreds of shapes in the page would be gone through for every toy that moves. */
const picture = (svg: string) => element('img', { src: `data:image/svg+xml,${encodeURIComponent(svg)}`, alt: '' });

/** The street leads to another of its places. Its light changes gently: the new one is laid over the old. */
export function showStreet(place: Place) {
  street.replaceChildren(picture(guideSky(place)));
  const { grass, colours } = lightOf(place);
  const before = [...air.children];
  const light = element('div', { style: colours }, picture(groundArt(grass)));
  air.append(light);
  light.onanimationend = () => before.forEach((old) => old.remove());
}
