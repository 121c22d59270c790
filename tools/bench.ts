/**
 * `npm run bench`: how fast the app answers on a phone that costs little. Measured in Chromium with the processor
 * slowed six times; the size of the phone bundle stands beside it. Work is compared at full speed, which is steadier.
 */
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type Browser, type Frame, type Page } from '@playwright/test';
import { startService } from '../service/start';
import { fingersOn } from '../tests/fingers';
import { chosenBrowser } from './chromium';
import { buildEditions, editionFolder } from './editions';
import { root, run } from './project';

const slowdown = 6;
/** The browser that comes with the packages would keep a page's frames in its own process. */
const apart = '--site-per-process';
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

/** Resolves in the page once a button can be seen and its frame has been drawn. */
const shown = (button: string) => `new Promise((resolve) => {
  requestAnimationFrame(function look() {
    const seen = document.querySelector('[aria-label="${button}"]')?.getClientRects().length;
    requestAnimationFrame(seen ? () => setTimeout(resolve) : look);
  });
})`;

/** How much a visitor's start and first tap give the processor to do, in milliseconds. */
async function visit(browser: Browser, address: string, home = '/') {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, hasTouch: true, baseURL: address });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const work = async () => (await devtools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  await page.goto(home, { waitUntil: 'commit' });
  await page.evaluate(shown('Weekly Activities'));
  const start = await work();
  // The opening ends first.
  await page.waitForTimeout(6000);
  const card = (await page.locator('[aria-label="Weekly Activities"]').boundingBox())!;
  const before = await work();
  const answer = page.evaluate(shown('Continue with Google'));
  await page.touchscreen.tap(card.x + card.width / 2, card.y + card.height / 2);
  await answer;
  const tap = (await work()) - before;
  await context.close();
  return { start, tap };
}

/** Beside an app that has next to nothing, visited in turns: on a busy machine only the quieter visits tell the truth. */
async function compareWithPlainApp(browser: Browser, address: string) {
  const plain = await startService({ port: 0, editions: { phone: editionFolder('plain') } });
  const ours: Awaited<ReturnType<typeof visit>>[] = [];
  const theirs: typeof ours = [];
  const web: typeof ours = [];
  for (let round = 0; round < 10; round++) {
    ours.push(await visit(browser, address));
    theirs.push(await visit(browser, plain.address));
    web.push(await visit(browser, address, '/app'));
  }
  await plain.close();
  const compared = [
    ['A visitor’s start to Home', ours, 'start'],
    ['A visitor’s first tap', ours, 'tap'],
    ['The same start in the web edition', web, 'start'],
    ['The same tap in the web edition', web, 'tap'],
  ] as const;
  for (const [what, visits, part] of compared) {
    const [own, other] = [visits, theirs].map((visits) => visits.map((one) => one[part]).sort((a, b) => a - b)[2]!) as [number, number];
    note(what, `${Math.round(own)} ms of work, ${(own / other).toFixed(2)} times the plain app’s`);
  }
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

/** As on a phone, a world has a process of its own, so that one is slowed and watched. */
async function openWorld(page: Page, address: string) {
  await page.goto(address);
  const element = await page.locator('iframe[srcdoc*="TEMBARI_HOST_ACTIVE"]').elementHandle();
  // Its opening is over.
  await page.getByRole('button', { name: 'Back', exact: true }).waitFor();
  const world = (await element!.contentFrame())!;
  return { world, devtools: await page.context().newCDPSession(world) };
}

type OpenedWorld = Awaited<ReturnType<typeof openWorld>>;

/** A finger drags the world to and fro for a while, or always on to new land. */
async function dragWorld(page: Page, onwards = false) {
  const { width, height } = page.viewportSize()!;
  const finger = await fingersOn(page);
  for (let stroke = 0; stroke < 5; stroke++) {
    const [from, to] = onwards || stroke % 2 ? [0.85, 0.15] : [0.15, 0.85];
    const path = Array.from({ length: 18 }, (_, step) => ({ x: width * (from + ((to - from) * step) / 17), y: height * 0.6 }));
    await finger.rest(1, path.slice(0, 1));
    for (const point of path) {
      await finger.move(1, [point]);
      await page.waitForTimeout(16);
    }
    await finger.lift(1, path.at(-1)!);
  }
}

async function worldFrames(page: Page, name: string, address: string) {
  const { world, devtools } = await openWorld(page, address);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const measured = frameTime(world);
  await dragWorld(page);
  note(`${name}, 95 of 100 frames within`, `${(await measured).toFixed(1)} ms`);
}

/**
 * A phone paints beside the main thread, so only the work of that thread counts. It isn't slowed but multiplied: a busy machine
 * changes that little. A world may move in steps that are longer than a frame.
 */
async function frameWork({ world, devtools }: OpenedWorld, goesOn: () => Promise<unknown>, shortestStep = 0) {
  const slowed = 4;
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await world.evaluate(`let last = window.painted = 0;
    (function count(now) {
      if (now - last >= ${shortestStep}) {
        window.painted += 1;
        last = now;
      }
      requestAnimationFrame(count);
    })(0)`);
  const passed = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return { work: metrics.find((metric) => metric.name === 'TaskDuration')!.value * 1000, frames: await world.evaluate<number>('window.painted') };
  };
  const before = await passed();
  await goesOn();
  const after = await passed();
  return `${((slowed * (after.work - before.work)) / (after.frames - before.frames)).toFixed(1)} ms`;
}

/** Worlds on a canvas. Some begin with a map: `arrive` goes where most is to see. */
async function canvasWork(service: string, name: string, address: string, shortestStep = 0, arrive?: (world: Frame) => Promise<void>) {
  const args = [apart, '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--enable-gpu-rasterization'];
  const painter = await chromium.launch({ ...chosenBrowser(), args });
  try {
    const page = await painter.newPage({ viewport: { width: 360, height: 800 }, hasTouch: true, baseURL: service });
    await page.goto('/welcome');
    await page.getByRole('button', { name: 'Continue with Google' }).click();
    await page.getByRole('button', { name: 'Asha (3 years, Nursery)' }).click();
    await page.getByRole('button', { name: 'Open profile menu' }).waitFor();
    const opened = await openWorld(page, address);
    await arrive?.(opened.world);
    // The first touch opens the sound, once.
    await page.mouse.click(180, 700);
    await page.waitForTimeout(2000);
    note(`${name}, work a frame over new land`, await frameWork(opened, () => dragWorld(page, true), shortestStep));
  } finally {
    await painter.close();
  }
}

/** The app hides these buttons, as children travel by touching the planets. */
async function landAtVolcano(world: Frame) {
  for (const name of ['Fly to Venus', 'Land at Volcano Land']) {
    await world.getByRole('button', { name, includeHidden: true }).dispatchEvent('click');
    // By then the planets have their faces, too.
    await world.waitForTimeout(12_000);
  }
}

/** The paper world where most animals stir, with the phone on its side. */
async function forestWork(page: Page) {
  await page.setViewportSize({ width: 800, height: 360 });
  const opened = await openWorld(page, '/rodavi-diviri');
  await opened.world.locator('#field').focus();
  for (let step = 0; step < 19; step++) await page.keyboard.press('ArrowRight');
  // They have all begun.
  await page.waitForTimeout(3000);
  note('Rodavi Diviri, work a frame in the forest', await frameWork(opened, () => page.waitForTimeout(5000)));
}

await buildEditions(['phone', 'web', 'plain']);
await run('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'], { CI: '1' });
const scripts = [
  ['Phone bundle', join(root, 'dist/android/_expo/static/js/android')],
  ['Script that a browser starts with', join(editionFolder('phone'), '_expo/static/js/web')],
  ['Script that the web edition starts with', join(editionFolder('web'), '_expo/static/js/web')],
] as const;
for (const [what, folder] of scripts) {
  const entry = (await readdir(folder)).find((file) => file.startsWith('entry'))!;
  note(what, `${((await stat(join(folder, entry))).size / 2 ** 20).toFixed(1)} MB`);
}

const service = await startService({ port: 0, editions: { phone: editionFolder('phone'), web: editionFolder('web') } });
const browser = await chromium.launch({ ...chosenBrowser(), args: [apart, '--autoplay-policy=no-user-gesture-required'] });
try {
  await compareWithPlainApp(browser, service.address);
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
  // A child looks before it taps.
  await page.waitForTimeout(3000);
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
  await forestWork(page);
  await canvasWork(service.address, 'Dinosaur World', '/dinosaur-world');
  await canvasWork(service.address, 'Zirodu Vovo', '/harbor-town', 29);
  await canvasWork(service.address, 'Roza Vudid', '/playroom?world=jungle');
  await canvasWork(service.address, 'Space World', '/playroom?world=space', 0, landAtVolcano);
  await canvasWork(service.address, 'Dazaro Vudur', '/playroom?place=water');
  await canvasWork(service.address, 'Mechanical World', '/playroom?world=mechanical');
  await canvasWork(service.address, 'Duradovu', '/playroom?world=duradovu&island=pin');
} finally {
  await browser.close();
  await service.close();
}
