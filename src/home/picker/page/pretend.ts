/*
 * Lets the picker's page run without the app, by supplying its data and a message bridge that logs
 * to the console.
 */
import { worldPictures } from '../../../../generated/media/worldPictures';
import { worldDestinations } from '../../worldDestinations';
import type { PickerData } from '../messages';

const data: PickerData = {
  language: 'en',
  tiles: worldDestinations.map(({ id, label, spoken }) => ({
    id,
    label: label.en,
    spoken: spoken?.en ?? label.en,
    picture: worldPictures[id] ?? '',
  })),
};
window.pageData = data;
window.ReactNativeWebView = {
  postMessage(text) {
    console.info(text);
    // After a choice the page takes no further taps, so it starts afresh.
    if (text.includes('"open"')) setTimeout(() => window.location.reload(), 600);
  },
};
