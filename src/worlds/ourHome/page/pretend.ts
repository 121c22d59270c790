/** The house by itself: what it tells the app is written to the console. `?app` plays the app around it. */
import { ourHomeSounds } from '../../../../generated/media/ourHomeSounds';

if (new URLSearchParams(location.search).has('app')) window.ReactNativeWebView = { postMessage: (text) => console.info(text) };
window.pageData = ourHomeSounds;
