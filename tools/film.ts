/**
 * `npm run film -- PAGE [WIDTHxHEIGHT] [frames=12] [every=100] [after=0] [tap=X,Y@MS …]`: photographs a page as it moves, a frame
 * every 100 ms of its own time, on one sheet in `dist/sheets`. PAGE is a page's name and whatever its `pretend.ts` reads from the
 * address: `space#caloris`. Several sizes give several sheets. `drag=X,Y,X,Y@MS` slides a finger within 100 ms. It also tells how
 * long the page's scripts work for each frame; a phone that costs little takes six times as long, and has 16 ms.
 */
import { chromium } from '@playwright/test';
import { chosenBrowser } from './chromium';
import { contactSheet } from './contactSheet';
import { findPages } from './pages/pages';
import { servePages } from './pages/server';
import { giveUp } from './project';

const [address = '', ...options] = process.argv.slice(2);
const name = address.replace(/[?#].*/, '');
const page = (await findPages()).find((one) => one.name === name) ?? giveUp(`There is no page “${name}”.`);
const sizes = options.flatMap((option) => /^(\d+)x(\d+)$/.exec(option) ?? []).filter((part) => /^\d+$/.test(part)).map(Number);
const number = (key: string, usual: number) => Number(options.find((option) => option.startsWith(`${key}=`))?.slice(key.length + 1) ?? usual);
const [frames, every, after] = [number('frames', 12), number('every', 100), number('after', 0)];
const touches = options.flatMap((option) => {
  const [, kind, points, time] = /^(tap|drag)=([\d,]+)@(\d+)$/.exec(option) ?? [];
  return kind ? [{ points: points!.split(',').map(Number), time: Number(time) }] : [];
});

const server = await servePages(0);
const { port } = server.httpServer!.address() as { port: number };
const args = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--autoplay-policy=no-user-gesture-required'];
const browser = await chromium.launch({ ...chosenBrowser(), args });
try {
  for (let size = 0; size < Math.max(2, sizes.length); size += 2) {
    const [width = 360, height = 800] = sizes.slice(size, size + 2);
    const tab = await browser.newPage({ viewport: { width, height } });
    const devtools = await tab.context().newCDPSession(tab);
    tab.on('pageerror', (error) => console.error(error));
    // From here on the page's time goes on only when it is told to.
    await tab.clock.install({ time: 0 });
    await tab.clock.pauseAt(1);
    await tab.goto(`http://localhost:${port}/${page.html}${address.slice(name.length)}`);
    await tab.waitForTimeout(300);
    let now = 0;
    const shots = [];
    const wait = async (until: number) => {
      while (now < until) {
        const step = Math.min(every, until - now);
        for (const { points, time } of touches) {
          if (time < now || time >= now + step) continue;
          const [x, y, toX = x, toY = y] = points as [number, number, number?, number?];
          await tab.mouse.move(x, y);
          await tab.mouse.down();
          if (points.length > 2) await tab.mouse.move(toX, toY, { steps: 6 });
          await tab.mouse.up();
        }
        await tab.clock.runFor(step);
        now += step;
      }
    };
    for (let frame = 0; frame < frames; frame += 1) {
      await wait(after + frame * every);
      shots.push({ name: `${now} ms`, svg: await tab.screenshot() });
    }
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const work = async () => (await devtools.send('Performance.getMetrics')).metrics.find((metric) => metric.name === 'TaskDuration')!.value * 1000;
    const before = await work();
    for (let second = 0; second < 5; second += 1) await tab.clock.runFor(1000);
    console.log(`${width}x${height}: ${(((await work()) - before) / 300).toFixed(2)} ms of work a frame`);
    await tab.close();
    const shown = Math.min(1, 400 / width, 640 / height);
    const columns = Math.max(1, Math.round(2400 / (width * shown + 24)));
    const title = address.replace(/[^\w-]+/g, '-');
    await contactSheet(`film-${title}-${width}x${height}`, shots, { columns, width: Math.round(width * shown), height: Math.round(height * shown), small: 0 });
  }
} finally {
  await browser.close();
  await server.close();
}
