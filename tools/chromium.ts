import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { giveUp } from './project';

/** The browser that tests and measurements drive: CHROMIUM names it, else the first one on the path. */
export function chromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = process.env.CHROMIUM ? [process.env.CHROMIUM] : names.flatMap((name) => folders.map((folder) => join(folder, name)));
  const found = candidates.find((file) => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
  return found ?? giveUp('The browser tests need Chromium: install it (on Debian: apt-get install chromium) or set CHROMIUM to its path.');
}
