/** The street by itself: what it tells the app is written to the console. */
import { deruvozoReraSounds } from '../../../../generated/media/deruvozoReraSounds';
import { deruvozoReraVoices } from '../../../../generated/media/deruvozoReraVoices';

window.ReactNativeWebView = { postMessage: (text) => console.info(text) };
window.pageData = { clips: { ...deruvozoReraSounds, ...deruvozoReraVoices } };
