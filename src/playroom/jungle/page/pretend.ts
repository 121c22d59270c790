/** The jungle by itself. The address can name a place, `#village`, or any spot and zoom, `#1200,3300,0.5`; `?new` forgets all, `?met` has found everybody. */
import { nDiscoverySites } from '../rules/discovery';

const asked = window.location.hash.slice(1);
if (window.location.search === '?new') window.localStorage.clear();

void import('./main').then(async () => {
  const [{ showPlace }, { animals }, { discovered }] = await Promise.all([import('./travel'), import('./jungle'), import('./keeping')]);
  const [x, y, zoom = 0.5] = asked.split(',').map(Number);
  if (asked === 'village') document.getElementById('village-enter')?.click();
  else if (asked) showPlace({ x: x!, y: y!, zoom });
  if (window.location.search === '?met') for (const { key } of nDiscoverySites((await import('./jungle')).animals ?? animals)) discovered.add(key);
});
