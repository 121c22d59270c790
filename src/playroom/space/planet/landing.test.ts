import { expect, test } from 'vitest';
import { PLANET } from '../land/planets';
import { resolvePlace } from './landing';

test.each([
  ['mercury', 31, 163, 'caloris'],
  ['mars', -20, -178, 'olympus'],
  // Around the pole the nearest place may lie on the other side of the map.
  ['mars', 85, 179, 'mpolar'],
  ['earth', -10, 175, 'ocean'],
  // Saturn's rings are touched, never landed on from its clouds.
  ['saturn', 0, -40, 'cloudstorm'],
])('a touch on %s at %d, %d leads to %s', (planet, lat, lon, place) => {
  expect(resolvePlace(PLANET[planet]!, lat, lon).id).toBe(place);
});
