/** The playroom by itself. The address can name a screen, `#water`; `?new` forgets all. The two large worlds have pages of their own. */
if (window.location.search === '?new') window.localStorage.clear();
const worldPage = (name: string) => ({ page: '', run: () => window.location.assign(`/src/playroom/${name}/page/index.html`) });
Object.assign(window, { PLAYROOM_CONFIG: { startWorld: window.location.hash.slice(1) || 'home' }, PLAYROOM_WORLDS: { journey: worldPage('journey'), jungle: worldPage('jungle') } });
