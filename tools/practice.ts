/**
 * `npx tsx tools/practice.ts [hinglish]`: no child's screen starts the private practice of building sets yet, so this plays four
 * sessions for an example child and photographs what the parent reads, allows and sends. The sheets lie in `dist/sheets`. The phone
 * edition must have been built with `expansionMenu` on.
 */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { exampleParents } from '../service/families';
import { startService } from '../service/start';
import { emptyJournal, recordState } from '../src/parent/explore/journal';
import { playExplore, type PlayedSet } from '../src/parent/explore/play';
import type { ExploreCheckpoint, ExploreScope } from '../src/parent/explore/record';
import { hinglishUI } from '../src/ui/hinglish/hinglishUI';
import { passOpenings, signIn } from '../tests/app';
import { chosenBrowser } from './chromium';
import { editionFolder } from './editions';
import { root } from './project';

/**
 * This one text both finds the owner's id among the example parents and signs in, so the journal
 * belongs to whoever is looking.
 */
const parent = 'Kabir (6 years, Class 1)';
const scope: ExploreScope = {
  owner: exampleParents[parent],
  child: '00000000-0000-4000-9000-000000000002',
  classId: 'class-1',
  locale: 'en',
  selectedCompanion: 'tavro',
};

/**
 * The order counts: later entries become more recent sessions, and the last has no set played.
 */
const sets: Record<string, PlayedSet[]> = {
  alone: [['picnic', 'park', 'apple', 1], ['play', 'build', 'block', 2], ['garden', 'sunny', 'flower', 3]],
  helped: [['picnic', 'garden', 'banana', 3, 2], ['play', 'roll', 'ball', 2, 2, true]],
  impossible: [['garden', 'shady', 'stone', 2]],
  begun: [],
};
const day = 86_400_000;
/**
 * Places 0 to 3 give sessions that are 4, 3, 2 and 1 days old. Each is recorded into the journal
 * that the ones before it left.
 */
const journal = Object.entries(sets).reduce((kept, [name, played], place) => {
  // Going through JSON gives a copy of its own, which can be altered below without touching the
  // played session.
  const session = JSON.parse(JSON.stringify(playExplore(scope, played, () => Date.now() - (4 - place) * day, name).getSnapshot())) as ExploreCheckpoint;
  // The service has to find out that nobody can move a tenth thing of five.
  if (name === 'impossible') Object.assign(session.replayEvents.find(({ kind }) => kind === 'move')!.payload, { index: 9 });
  return recordState(kept, session);
}, { ...emptyJournal(), consent: true });

/** As the app itself keeps it in a browser. */
async function keepOnDevice(page: Page) {
  const key = `rupo.touch.v2.${scope.owner}.${scope.child}`;
  // The pattern takes line breaks too, so no character is lost. A journal of 4000 characters
  // becomes pieces of 1600, 1600 and 800, under places 0 to 2, and the entry at the bare key says
  // that there are 3.
  const pieces = JSON.stringify(journal).match(/[^]{1,1600}/g)!;
  const texts = [
    ...pieces.map((piece, place) => ['tembari-secure.db', `${key}.0.${place}`, piece] as const),
    ['tembari-secure.db', key, JSON.stringify({ bank: 0, count: pieces.length })] as const,
    ['tembari.db', 'tembari.mobile.app-language.v1', hinglish ? 'hi' : 'en'] as const,
  ];
  // The function runs inside the browser and can't see this file's variables, so the texts go in
  // as an argument.
  await page.evaluate(
    (kept) =>
      new Promise<void>((done, fail) => {
        // Nothing here creates the store, so the app must have opened its database before.
        const opening = indexedDB.open('tembari', 1);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('texts', 'readwrite');
          for (const [file, name, text] of kept) transaction.objectStore('texts').put(text, [file, name]);
          // Only a completed transaction means that every text is kept; the page is loaded anew
          // right after.
          transaction.oncomplete = () => done();
          transaction.onabort = () => fail(transaction.error);
        };
        opening.onerror = () => fail(opening.error);
      }),
    texts,
  );
}

/**
 * The functions above and below read this when they are called, so it must stand before the first
 * call.
 */
const hinglish = process.argv[2] === 'hinglish';
const say = (text: string) => (hinglish ? hinglishUI(text) : text);
const folder = join(root, 'dist/sheets');
await mkdir(folder, { recursive: true });
const service = await startService({ port: 0, editions: { phone: editionFolder('phone') } });
const browser = await chromium.launch(chosenBrowser());
const page = await browser.newPage({ baseURL: service.address, viewport: { width: 360, height: 800 }, hasTouch: true });
await passOpenings(page);
await signIn(page, parent);
// The journal goes in after signing in and before the next page loads, so that the app starts with
// it in place.
await keepOnDevice(page);
await page.goto('/parent?section=progress');

async function photograph(name: string) {
  for (const [width, height] of [[360, 800], [800, 360], [820, 1180]] as const) {
    await page.setViewportSize({ width, height });
    // The content may scroll inside a div and not in the document, so the tallest div tells the
    // height. It is measured after the width is set, since the width decides how lines wrap, and
    // the window then grows until everything fits in one picture.
    const whole = await page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map((part) => part.scrollHeight)));
    await page.setViewportSize({ width, height: whole });
    await page.waitForTimeout(300);
    await page.screenshot({ path: join(folder, `practice-${name}-${width}.png`) });
  }
  // The presses that follow happen at the phone's size again.
  await page.setViewportSize({ width: 360, height: 800 });
}

/**
 * Exact names matter: one button's title here is the beginning of another's, "Turn off online
 * Explore".
 */
const button = (title: string) => page.getByRole('button', { name: say(title), exact: true });
const read = (text: string) => page.getByText(say(text)).first().waitFor();

await read('Paused');
await photograph('kept');
await button('Enable online voice and practice sync').click();
await button('Turn off online Explore').waitFor();
await page.reload();
// The latest session stands first, and has nothing to send yet.
for (const [place, answer] of ['This session stays local.', 'Online save failed; the local record is kept.', 'Practice receipt verified online.'].entries()) {
  // With the newest first, the three answers belong to begun, impossible and helped. Counting by
  // place needs the buttons to stay where they are after each press.
  await button('Sync this practice record').nth(place).click();
  await read(answer);
}
await button('Refresh online practice').click();
await read('first-attempt independent successes');
await photograph('sent');
await button('Turn off online Explore voice and sync').click();
await read('Online Explore is turned off. Saved practice stays available until deleted.');
// The text awaited above shows that turning off has taken effect, so the buttons are counted only
// after it.
console.log(`${await button('Sync this practice record').count()} buttons to send are left. The pictures lie in ${folder}.`);
await browser.close();
await service.close();
