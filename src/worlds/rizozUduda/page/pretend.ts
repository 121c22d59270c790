/** The page by itself: what it tells the app is written to the console. `?age=6&language=hi` chooses the child. */
import { rizozUdudaSounds } from '../../../../generated/media/rizozUdudaSounds';

const asked = new URLSearchParams(location.search);
window.ReactNativeWebView = { postMessage: (text) => console.info(text) };
window.mathsInitial = { age: Number(asked.get('age') ?? 6), language: asked.get('language') ?? 'en', completed: [3] };
window.pageData = rizozUdudaSounds;
