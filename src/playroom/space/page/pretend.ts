/** Space World by itself. The address can go on with a planet or a place: `#mars`, `#caloris`. With `?met` everyone has been greeted. */
import { CREATURES } from '../land/creatures';
import { ENV, PLANET } from '../land/planets';

if (window.location.search === '?met') {
  const found = Object.fromEntries(Object.keys(CREATURES).map((id) => [id, 1]));
  window.localStorage.setItem('tembari-space-world-v1', JSON.stringify({ found, visited: {} }));
}

async function open() {
  const { app } = await import('./main');
  const name = window.location.hash.slice(1);
  if (PLANET[name]) app.openPlanet(PLANET[name]);
  else if (ENV[name]) app.openScene(ENV[name]);
}
document.addEventListener('DOMContentLoaded', () => void open());
window.addEventListener('hashchange', () => void open());
