/** Plays the app around the page: `?id=` chooses an activity, `?hinglish` the language, `?age=` the child, `?web` the short end. */
import { NURSERY_COMMON_AUDIO } from '../../content/nursery/clips';
import { NURSERY_ACTIVITIES, nurseryActivity } from '../../content/nursery/plan';
import type { NurseryBootData } from '../pageMessages';

const wish = new URLSearchParams(location.search);
/**
 * A missing or unknown id falls back to the first activity.
 */
const activity = nurseryActivity(wish.get('id') ?? '') ?? NURSERY_ACTIVITIES[0]!;
const language = wish.has('hinglish') ? 'hinglish' : 'en';
const boot: NurseryBootData = {
  activity,
  language,
  age: Number(wish.get('age') ?? activity.age),
  commonAudio: NURSERY_COMMON_AUDIO[activity.companion][language],
  family: [],
  muted: false,
  webCompletion: wish.has('web'),
};
window.pageData = boot;
window.ReactNativeWebView = {
  postMessage(text) {
    console.info(text);
    // The page's messages are text, so the end is found by its name. The wait of 2.5 seconds
    // leaves the end on screen before the next activity loads.
    if (text.includes('"nursery-complete"')) setTimeout(() => (location.href = `?id=${after()}`), 2500);
  },
};
addEventListener('load', () => window.tembariNurseryActive(true));

/**
 * The remainder leads from the last activity to the first: of five, index 4 gives (4 + 1) % 5 = 0.
 */
const after = () => NURSERY_ACTIVITIES[(NURSERY_ACTIVITIES.indexOf(activity) + 1) % NURSERY_ACTIVITIES.length]!.id;
