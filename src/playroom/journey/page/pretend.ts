/** The garden by itself. The address can name a place, `#wind`, or any room by its column and row, `#3,-2`; `?new` forgets all. */
import { JPLACES } from './journey';

const asked = window.location.hash.slice(1);
if (window.location.search === '?new') window.localStorage.clear();
if (/^-?\d+,-?\d+$/.test(asked)) Object.assign(JPLACES, { asked: asked.split(',').map(Number) });
if (asked) Object.assign(window, { PLAYROOM_CONFIG: { startPlace: asked in JPLACES ? asked : 'asked' } });
void import('./main');
