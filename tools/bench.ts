/**
 * `npm run bench`: how fast the app answers on a phone that costs little. Measured in Chromium with the processor
 * slowed six times; the size of the phone bundle stands beside it.
 */
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type Browser, type Frame, type Page } from '@playwright/test';
import { startService } from '../service/start';
import { browser as installed } from './chromium';
import { buildEditions, editionFolder } from './editions';
import { root, run } from './project';

const slowdown = 6;
const rows: [what: string, value: string][] = [];
const note = (what: string, value: string) => {
  rows.push([what, value]);
  console.log(`${what.padEnd(44)}${value}`);
};

async function timed(what: string, work: () => Promise<unknown>) {
  const start = performance.now();
  await work();
  note(what, `${Math.round(performance.now() - start)} ms`);
}

const middle = (values: readonly number[]) => Math.round([...values].sort((a, b) => a - b)[values.length >> 1]!);

/** A visitor's first start, several times over. On a busy machine only the work that the app's page did is steady. */
async function visitorStart(browser: Browser, address: string) {
  const times: number[] = [];
  const work: number[] = [];
  for (let round = 0; round < 7; round++) {
    const context = await browser.newContext({ viewport: { width: 360, height: 800 }, baseURL: address });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    const start = performance.now();
    await page.goto('/');
    await page.getByRole('button', { name: 'Weekly Activities', includeHidden: true }).waitFor();
    times.push(performance.now() - start);
    const { metrics } = await devtools.send('Performance.getMetrics');
    work.push(metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000);
    await context.close();
  }
  note('A visitor’s start to Home', `${middle(times)} ms, ${middle(work)} of them work`);
}

/** How long 95 of 100 frames take at most, watched over three seconds. */
const frameTime = (page: Page | Frame) =>
  page.evaluate<number>(`new Promise((resolve) => {
    const times = [];
    let last = performance.now();
    requestAnimationFrame(function step(now) {
      times.push(now - last);
      last = now;
      if (times.length < 180) requestAnimationFrame(step);
      else resolve(times.slice(5).sort((a, b) => a - b)[166]);
    });
  })`);

/** A world has a process of its own, so that one is slowed and timed, while a finger drags the world to and fro. */
async function worldFrames(page: Page, name: string, address: string) {
  await page.goto(address);
  await page.getByRole('button', { name: 'Back', exact: true }).waitFor();
  const element = await page.locator('iframe[srcdoc*="TEMBARI_HOST_ACTIVE"]').elementHandle();
  const world = (await element!.contentFrame())!;
  const devtools = await page.context().newCDPSession(world);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const measured = frameTime(world);
  const { width, height } = page.viewportSize()!;
  await page.mouse.move(width / 2, height * 0.6);
  await page.mouse.down();
  for (let step = 0; step < 90; step++) {
    await page.mouse.move(width * (0.5 + 0.4 * Math.sin(step / 9)), height * 0.6);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
  note(`${name}, 95 of 100 frames within`, `${(await measured).toFixed(1)} ms`);
}

await buildEditions(['phone']);
await run('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'], { CI: '1' });
const bundles = join(root, 'dist/android/_expo/static/js/android');
for (const file of await readdir(bundles)) note('Phone bundle', `${((await stat(join(bundles, file))).size / 2 ** 20).toFixed(1)} MB`);

const service = await startService({ port: 0, editions: { phone: editionFolder('phone') } });
const browser = await chromium.launch({ ...installed(), args: ['--autoplay-policy=no-user-gesture-required'] });
try {
  await visitorStart(browser, service.address);
  const page = await browser.newPage({ viewport: { width: 360, height: 800 }, hasTouch: true, baseURL: service.address });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const button = (name: string) => page.getByRole('button', { name, includeHidden: true });

  await page.goto('/');
  await page.getByRole('button', { name: 'Worlds' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Asha (3 years, Nursery)' }).click();
  await page.getByRole('heading', { name: 'Worlds' }).waitFor();
  const picker = page.frameLocator('iframe[srcdoc*="worlds-catalog"]');
  await picker.locator('.world-tile').first().waitFor();
  note('Worlds menu, 95 of 100 frames within', `${(await frameTime(page)).toFixed(1)} ms`);

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await button('Weekly Activities').waitFor();
  const card = page.locator('[data-testid^=nursery-card]').first();
  await timed('A tap on Home to the weekly activities', async () => {
    await page.getByRole('button', { name: 'Weekly Activities' }).click();
    await card.waitFor();
  });
  await timed('A tap on a card to its activity', async () => {
    await card.click();
    await page.frameLocator('iframe[srcdoc*="nursery"]').locator('.scene').waitFor();
  });
  await worldFrames(page, 'Our Home', '/our-home');
  await worldFrames(page, 'Deruvozo Rera', '/deruvozo-rera');
} finally {
  await browser.close();
  await service.close();
}
