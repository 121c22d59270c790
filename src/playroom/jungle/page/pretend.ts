/**
 * The jungle by itself. The address can name a place, `#village`, or any spot and zoom, `#1200,3300,0.5`. Before it can stand
 * `?new`, which forgets all, `?met`, which has found everybody, an hour or a weather: `?night&storm`.
 */
const asked = window.location.hash.slice(1);
const words = window.location.search.slice(1).split('&');
if (words.includes('new')) window.localStorage.clear();

void import('./main').then(async () => {
  const [{ showPlace }, jungle, { discovered, state }] = await Promise.all([import('./travel'), import('./jungle'), import('./keeping')]);
  const [x, y, zoom = 0.5] = asked.split(',').map(Number);
  if (asked === 'village') document.getElementById('village-enter')?.click();
  else if (asked) showPlace({ x: x!, y: y!, zoom });
  if (words.includes('met')) for (const { key } of jungle.sites) discovered.add(key);
  const find = <Value>(values: readonly Value[], usual: Value) => values.find((value) => words.includes(String(value))) ?? usual;
  Object.assign(state, { timeOfDay: find(['evening', 'night'], state.timeOfDay), weather: find(['rain', 'storm', 'snow'], state.weather) });
});
