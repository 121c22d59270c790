import { contentsOf, putAt, type Home, type Item } from '../home';
import { stationAt } from '../stations';
import { spots } from '../stores';

/** Beside what is there already; when all the spots are taken, it shares one. */
export function putAtSpot(home: Home, item: Item, key: keyof typeof spots) {
  const { x, y } = stationAt(key);
  const others = contentsOf(home, key).filter((other) => other !== item);
  const places = spots[key].map(([across, down]) => ({ x: x + across, y: y + down }));
  const free = places.find((place) => others.every((other) => Math.abs(other.x - place.x) > 13 || Math.abs(other.y - place.y) > 13));
  const place = free ?? places[others.length % places.length]!;
  putAt(home, item, place.x, place.y, key);
}
