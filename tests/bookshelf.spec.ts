/*
 * Walks through the bookshelf as a family meets it: finding, saving and reading stories, with the
 * service or the network failing on purpose. Each test signs in as the same child, except the
 * last, which stays outside. The service fixture decides what is published, withdrawn or broken,
 * and loseCalls and setNetwork cut off requests in the browser. Saved copies live in the browser's
 * IndexedDB, which one test damages by hand.
 */
import type { Page } from '@playwright/test';
import { expect, loseCalls, setNetwork, signIn, test } from './app';

const asha = 'Asha (3 years, Nursery)';
/**
 * The id of a story, used in the reader's address and for withdrawing it, not a child's.
 */
const tara = 'e57f28f7-79d6-4870-bd3b-161d14c36147';

/**
 * Exact applies to names given as strings; a pattern ignores it and needs its own ^ and $ to match
 * the whole name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function open(page: Page, story: string) {
  await page.goto(`/reader/${story}?orientationFallback=true`);
  await button(page, 'Story options').click();
}

/** Only a story whose voice is ready keeps it; one whose voice comes later can be updated then. */
async function save(page: Page) {
  await button(page, 'Save story').click();
  // Either label shows that the save is done, so a test may go on to withdraw the story or cut the
  // network.
  await expect(button(page, /^(Words (and voice )?saved|Update saved story)$/)).toBeVisible();
}

test('Asha finds stories by their covers, in both languages, and those of her own family', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/stories');
  for (const title of ['Tara’s Upside-Down Garden', 'Umbrellas for Ducks', 'The Boat That Was Homework']) {
    await expect(button(page, `Read ${title}`)).toBeVisible();
  }
  await page.getByRole('radio', { name: 'Hindi / हिन्दी stories' }).click();
  await expect(button(page, 'Read गोलू हाथी की धीमी छींक')).toBeVisible();
  // The Hindi story is awaited first, so this absence is not just that of a list still loading.
  await expect(button(page, 'Read Umbrellas for Ducks')).toHaveCount(0);

  await page.reload();
  await button(page, 'Family').click();
  await button(page, 'Read आशा की पहली रोटी').click();
  await expect(page.getByText('Your private family story')).toBeVisible();
  await page.goBack();

  await button(page, 'All stories').click();
  await button(page, 'Search the story library').click();
  const search = page.getByRole('textbox', { name: 'Search the story library' });
  await search.fill('हाथी');
  // The search has to drop a Hindi title without the word as well as keep the one that has it.
  await expect(button(page, 'Read तितली का रंगों वाला डिब्बा')).toHaveCount(0);
  await expect(button(page, 'Read गोलू हाथी की धीमी छींक')).toBeVisible();
  await search.fill('zebra');
  await expect(page.getByText('No matching stories')).toBeVisible();
  await button(page, 'Clear search').click();
  await expect(button(page, 'Read तितली का रंगों वाला डिब्बा')).toBeVisible();
});

test('a story that is taken back leaves the shelf, and its copy on the device stays', async ({ page, service }) => {
  await signIn(page, asha);
  await open(page, tara);
  await save(page);
  await service.set({ withdrawnStories: [tara] });
  await page.goto('/stories');
  // Another story in sight proves that the shelf has loaded; without it the next check could pass
  // on an empty page.
  await expect(button(page, 'Read The Boat That Was Homework')).toBeVisible();
  await expect(button(page, /Upside-Down Garden/)).toHaveCount(0);
  await button(page, 'Saved').click();
  // The pattern leaves the middle open, as the label may say that the words alone or the voice too
  // are saved.
  await button(page, /^Read Tara’s Upside-Down Garden, words .*saved$/).click();
  await expect(page.getByLabel('Page 1 of 14', { exact: true })).toBeVisible();
});

test('a library that cannot be reached leaves the stories that are here, and comes back when asked', async ({ page, service }) => {
  await signIn(page, asha);
  // The fault is used up by one call, so the retry below reaches the service.
  await service.fault({ path: '/api/community/stories', status: 503, times: 1 });
  await page.goto('/stories');
  await expect(page.getByText('The latest bookshelf could not load. Your included stories are still here.')).toBeVisible();
  await expect(button(page, 'Read Tara’s Upside-Down Garden')).toBeVisible();
  await button(page, 'Retry stories').click();
  await expect(button(page, 'Read The Boat That Was Homework')).toBeVisible();
  await expect(button(page, 'Retry stories')).toHaveCount(0);
});

test('a cover that failed is tried again without opening its book', async ({ page }) => {
  await signIn(page, asha);
  const cover = /ducks-storybook/;
  const network = await loseCalls(page, cover);
  await page.goto('/stories');
  const again = button(page, /^Picture failed to load/);
  await expect(again).toBeVisible();
  // Listening starts before the tap, as a failure that came sooner would be missed. Only after
  // this second failure are the requests let through.
  const lostAgain = page.waitForEvent('requestfailed', (request) => cover.test(request.url()));
  await again.tap();
  await lostAgain;
  network.lost = false;
  // Two taps within a moment are one.
  await page.waitForTimeout(400);
  await again.tap();
  await expect(again).toHaveCount(0);
  // The same pause as above keeps the tap that opens the book apart from the one that fetched its
  // cover.
  await page.waitForTimeout(400);
  await button(page, 'Read Umbrellas for Ducks').tap();
  await expect(page.getByLabel('Page 1 of 4', { exact: true })).toBeVisible();
});

test('on the road a family reads what it kept, and nothing else; a damaged recording leaves the shelf', async ({ page, service }) => {
  await service.set({ publishedStories: ['bridge-friends'] });
  await signIn(page, asha);
  await open(page, 'bridge-friends');
  await expect(button(page, 'Listen to story')).toBeVisible();
  await save(page);

  // Only calls to the api, auth and rest paths are lost; the page itself can still be opened.
  await setNetwork(page, false);
  await page.goto('/parent');
  await expect(page.getByText('Let’s reconnect.')).toBeVisible();
  await button(page, 'Read stories').click();
  await button(page, 'Saved').click();
  const copy = button(page, 'Read The bridge of little ideas, words and voice saved');
  await copy.click();
  await button(page, 'Listen to story').click();
  await expect(button(page, 'Pause story')).toBeVisible();

  // The family opens around the child who reads.
  await setNetwork(page, true);
  await button(page, 'Close story and return to library').click();
  await expect(copy).toBeVisible();
  await button(page, 'Retry stories').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await page.evaluate(async () => {
    const done = <Result>(request: IDBRequest<Result>) => new Promise<Result>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const files = (await done(indexedDB.open('tembari-downloads'))).transaction('files', 'readonly').objectStore('files');
    // Keys and values both come in key order, so the first of each belong together. That file must
    // be longer than 5000 bytes, or the change below would do nothing.
    const [key, bytes] = [(await done(files.getAllKeys()))[0]!, new Uint8Array(await (await done<Blob[]>(files.getAll()))[0]!.arrayBuffer())];
    // One flipped bit leaves the size as it was, so only a look at the content can tell the
    // damage.
    bytes[5000]! ^= 1;
    // A second transaction is needed: the first is read-only and has ended by the time the bytes
    // are read.
    const changed = (await done(indexedDB.open('tembari-downloads'))).transaction('files', 'readwrite').objectStore('files');
    await done(changed.put(new Blob([bytes]), key));
  });
  await page.goto('/stories');
  await button(page, 'Saved').click();
  await expect(page.getByText('No saved stories yet')).toBeVisible();
});

test('a family that brought many others reads in the garden on the moon', async ({ page, service }) => {
  await service.set({ moonGarden: true });
  await signIn(page, asha);
  await page.goto('/stories');
  await button(page, 'The Seed That Fell Up').click();
  // The page lies at the end of the list, which goes there by itself.
  await expect(button(page, 'Back to stories')).toBeInViewport({ ratio: 1 });
  // Four turns lead from the first page to the last, where the button to finish takes the place of
  // the next one.
  for (let turns = 0; turns < 4; turns += 1) {
    await button(page, 'Next page').click();
    await page.waitForTimeout(360);
  }
  await button(page, 'Finish story').click();
  await expect(button(page, 'The Star That Would Not Open')).toBeVisible();
  await page.getByRole('radio', { name: 'Hindi / हिन्दी stories' }).click();
  await expect(page.getByRole('heading', { name: 'चाँद का बगीचा' })).toBeVisible();
});

test('a visitor who asks for the stories stands at the door', async ({ page }) => {
  await page.goto('/stories');
  // The door is awaited first, since a page still blank would have no heading either.
  await expect(button(page, 'Weekly Activities')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Stories' })).toHaveCount(0);
});
