/*
 * Walks through weekly activities in a real Chromium window of a chosen size and saves a picture
 * of their challenges, against a service that it starts itself. One page signs in as the example
 * child Kabir, then takes activities off a shared list until it is empty. For each one it sets the
 * child's class and the clock, opens the activity, steps through the models and answers the
 * challenges. A failure is logged and pictured, and the walk goes on with the next activity.
 */
import { chromium } from '@playwright/test';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { startService } from '/work/trees/scenes/service/start';
import { editionFolder } from '/work/trees/scenes/tools/editions';
import { weeklyManifest } from '/work/trees/scenes/src/content/weekly/lookups';
import { passOpenings } from '/work/trees/scenes/tests/app';
/**
 * The pattern is a regular expression for activity ids, and the default matches any id. The digits
 * of the third argument are the challenge indexes to photograph, so 012 means the first three.
 */
const [, , pattern = '.', size = '360x800', only = '012'] = process.argv;
const [width, height] = size.split('x').map(Number) as [number, number];
const out = `/work/trees/scenes.tmp/walk-${size}`; mkdirSync(out, { recursive: true });
/**
 * Port 0 lets the system pick a free port, so the address is known only from the started service.
 */
const service = await startService({ port: 0, storyFolder: '/work/trees/scenes/.data/stories', editions: { phone: editionFolder('phone'), web: editionFolder('web') } });
const browser = await chromium.launch({ executablePath: '/opt/browser/chromium', args: ['--autoplay-policy=no-user-gesture-required','--disable-quic','--disable-background-networking','--disable-component-update','--disable-sync'] });
const all = weeklyManifest.weeks.flatMap((w) => Object.values(w.classes).flat()).filter((a) => new RegExp(pattern).test(a!.id)) as any[];
const work = async () => {
  const context = await browser.newContext({ baseURL: service.address, viewport: { width, height }, hasTouch: true, deviceScaleFactor: 1 });
  const page = await context.newPage(); await passOpenings(page); page.setDefaultTimeout(25000);
  await page.goto('/welcome'); await page.getByRole('button', { name: 'Continue with Google' }).click({ timeout: 60000 }); await page.getByRole('button', { name: 'Kabir (6 years, Class 1)' }).click(); await page.getByRole('button', { name: 'Open profile menu' }).waitFor({ timeout: 60000 });
  for (let a; (a = all.shift()); ) {
    try {
      // Drops the week in front and the last part behind: w1-class-1-count would give class-1.
      const classId = a.id.replace(/^w\d-/, '').replace(/-\w+$/, '');
      const post = (path: string, data: object) => fetch(service.address + path, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(data) });
      // 864e5 milliseconds are one day, so the service's clock is set eight days ahead.
      await post('/dev/set', { classes: { Kabir: classId } }); await post('/dev/clock', { now: Date.now() + 8 * 864e5 });
      await page.goto('/activity/' + a.id);
      const press = (name: RegExp) => page.getByRole('button', { name }).last().click();
      await press(/Let’s explore/);
      const ready = page.getByRole('button', { name: /ready to learn|Next little model|Let me try/ });
      await ready.first().waitFor();
      if (await page.getByRole('button', { name: /ready to learn/ }).count()) await press(/ready to learn/);
      for (let i = 0; i < 6; i++) {
        const next = page.getByRole('button', { name: /Next little model|Let me try/ }).last();
        // The name is read before the click, because the click may replace the button.
        const name = await next.textContent(); await next.click();
        if (/try/.test(name ?? '')) break;
      }
      for (const [i, q] of a.questions.entries()) {
        await page.waitForTimeout(2600);
        if (only.includes(String(i))) await page.screenshot({ path: join(out, `${a.id}-${i}.png`) });
        // The last digit ends the walk: with 012, challenge 2 is photographed but not answered.
        if (Number(only.at(-1)) <= i) break;
        if (await page.getByTestId('activity-choice-0').count()) {
          await page.getByTestId(`activity-choice-${q.answer}`).click(); await press(/Check my answer/);
        } else {
          // The things are dealt out in turn: with two baskets, things 0, 1, 2 and 3 go to baskets
          // 1, 2, 1 and 2.
          const things = await page.getByRole('button', { name: /^(grape|apple) \d+$/ }).all(); const baskets = a.id.startsWith('w1') ? 2 : 3;
          for (const [k, thing] of things.entries()) {
            const f = (await thing.boundingBox())!; const t = (await page.getByLabel(`Basket ${(k % baskets) + 1}`, { exact: true }).boundingBox())!;
            await page.mouse.move(f.x + f.width / 2, f.y + f.height / 2); await page.mouse.down(); await page.mouse.move(t.x + t.width / 2, t.y + t.height / 2, { steps: 4 }); await page.mouse.up(); await page.waitForTimeout(60);
          }
          await page.waitForTimeout(700); await page.screenshot({ path: join(out, `${a.id}-${i}-shared.png`) });
          await press(/Check our baskets/); await page.waitForTimeout(250); await page.screenshot({ path: join(out, `${a.id}-${i}-checked.png`) });
        }
        await press(/Next little challenge|away from the screen/);
      }
      console.log('ok', a.id);
    } catch (e) { console.log('FAILED', a.id, String(e).slice(0, 300)); await page.screenshot({ path: join(out, `${a.id}-failed.png`) }); }
  }
  await context.close();
};
await work();
await browser.close(); await service.close(); process.exit(0);
