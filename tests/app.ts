import { join } from 'node:path';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import type { Call } from '../service/dev';
import { startService } from '../service/start';
import { editionFolder } from '../tools/editions';
import { root } from '../tools/project';

export { expect };

interface Fault {
  /** The start of the paths that fail. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
}

/** What a test asks of the service that its own app talks to. */
function serviceAt(address: string) {
  const post = (path: string, data?: object) =>
    fetch(address + path, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(data ?? {}) });
  return {
    address,
    async log(path = '/'): Promise<Call[]> {
      const calls = (await (await fetch(`${address}/dev/log`)).json()) as Call[];
      return calls.filter((call) => call.path.startsWith(path));
    },
    fault: (fault: Fault) => post('/dev/fault', fault),
    set: (settings: object) => post('/dev/set', settings),
    /** What a child will have said into the microphone. */
    hear: (text: string) => post('/dev/transcript', { text }),
    clock: (now: number) => post('/dev/clock', { now }),
  };
}

const opening = 'iframe[srcdoc*="opening-complete"]';

/** Ends the seven letters as soon as they begin: they come at every start and after every sign-in. */
export const passOpenings = (page: Page) =>
  page.addLocatorHandler(page.locator(opening), async () => {
    await page
      .frameLocator(opening)
      .locator('body')
      .evaluate(() => window.ReactNativeWebView?.postMessage('opening-complete'), undefined, { timeout: 2000 })
      .catch(() => undefined);
  });

interface Fixtures {
  service: ReturnType<typeof serviceAt>;
  letters: boolean;
  photograph: (name: string, what?: Page | Locator) => Promise<void>;
}

export const test = base.extend<Fixtures>({
  /** On where a test wants to see the opening to its end. */
  letters: [false, { option: true }],
  // The runner wants to see which fixtures are asked for, even when there are none.
  // eslint-disable-next-line no-empty-pattern
  service: async ({}, provide) => {
    const service = await startService({
      port: 0,
      storyFolder: join(root, '.data/stories'),
      recordingFolder: join(root, '.data/recordings'),
      editions: { phone: editionFolder('phone'), web: editionFolder('web') },
    });
    await provide(serviceAt(service.address));
    await service.close();
  },
  baseURL: ({ service }, provide) => provide(service.address),
  page: async ({ page, letters }, provide) => {
    if (!letters) await passOpenings(page);
    await provide(page);
  },
  /** Into `test-results`, for whoever asks with `PHOTOGRAPHS=1`: hundreds of them keep a small machine busy for minutes. */
  photograph: async ({ page }, provide, info) =>
    provide(async (name, what = page) => {
      if (!process.env.PHOTOGRAPHS) return;
      // What was to come into sight is there.
      await page.waitForTimeout(400);
      await what.screenshot({ path: info.outputPath(`${name}.png`) });
    }),
});

type Family = 'New family' | 'Tara (3 years, Nursery)' | 'Asha (3 years, Nursery)' | 'Kabir (6 years, Class 1)' | 'Administrator';

/** From anywhere outside to the first screen of a family. */
export async function signIn(page: Page, family: Family) {
  await page.goto('/welcome');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: family }).click();
  if (family !== 'New family') await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeVisible();
}

/** The form of a family that is new to the app. */
export async function fillFamily(page: Page) {
  await page.getByLabel('Child’s nickname').fill('Tara');
  await page.getByRole('radio', { name: '3 years' }).click();
  await page.getByRole('radio', { name: 'Nursery' }).click();
  await page.getByLabel('Parent’s phone number').fill('98765 43210');
  await page.getByRole('checkbox', { name: /I’m the parent or guardian/ }).click();
}

/** Loses the calls that match until `lost` is false. Its route stays: one that is taken away can lose what is on its way for good. */
export async function loseCalls(page: Page, calls: string | RegExp) {
  const network = { lost: true };
  await page.route(calls, (route) => (network.lost ? route.abort('internetdisconnected') : route.fallback()));
  return network;
}

const networks = new WeakMap<Page, Awaited<ReturnType<typeof loseCalls>>>();

/** What the app meets without a network: pages that are open stay, and nothing the service has can be reached. */
export async function setNetwork(page: Page, on: boolean) {
  const network = networks.get(page) ?? (await loseCalls(page, /\/(api|auth|rest)\//));
  networks.set(page, network);
  network.lost = !on;
}

/** Nobody leaves a page as soon as they have touched it: a moment later the browser has written what that changed. */
export const aMomentLater = (page: Page) => page.waitForTimeout(1000);

/** Puts the app in the background or brings it back, as a switch to another tab would. */
export const setForeground = (page: Page, front: boolean) =>
  page.evaluate((shown) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: shown ? 'visible' : 'hidden' });
    Object.defineProperty(document, 'hidden', { configurable: true, value: !shown });
    document.dispatchEvent(new Event('visibilitychange'));
  }, front);
