/**
 * `npx tsx tools/phones.ts`: takes the picture at the top of the README, three phones side by side. On the first is Asha's Home, on
 * the second her seed has become a flower, and on the third a gear has opened the theatre of the mice.
 */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { fingersOn, middleOf } from '../tests/fingers';
import { chosenBrowser } from './chromium';
import { buildEditions, editionFolder } from './editions';
import { root } from './project';

await buildEditions(['phone']);
// They read files that a fresh clone has only now.
const { startService } = await import('../service/start');
const { passOpenings, signIn } = await import('../tests/app');
const { makeMove } = await import('../tests/nurseryMoves');

const service = await startService({ port: 0, editions: { phone: editionFolder('phone') } });
const browser = await chromium.launch(chosenBrowser());
const page = await browser.newPage({ baseURL: service.address, viewport: { width: 360, height: 800 }, deviceScaleFactor: 2, hasTouch: true });
const button = (name: string) => page.getByRole('button', { name, exact: true });
const shots: Buffer[] = [];

/** Once all that comes into sight is there. */
async function photograph() {
  await page.waitForTimeout(2000);
  shots.push(await page.screenshot());
}

await passOpenings(page);
await signIn(page, 'Asha (3 years, Nursery)');
// Nothing lies over it any more.
await button('Weekly Activities').click({ trial: true });
await photograph();

await button('Weekly Activities').click();
await button('Rain & Grow').click();
const stage = page.locator('iframe[srcdoc*="tembariNurseryActive"]');
const garden = (await (await stage.elementHandle())!.contentFrame())!;
// Petals fall when it is done. They stay in the air, each time in the same places.
await garden.addStyleTag({ content: '.petals i { animation-play-state: paused }' });
await garden.evaluate(() => void (Math.random = () => 0.3));
while (!(await garden.getByText('You did it!').isVisible())) await makeMove(page, garden);
await garden.evaluate(() => document.querySelector('.petals')!.getAnimations({ subtree: true }).forEach((fall) => (fall.currentTime = 900)));
await photograph();

await page.goto('/playroom?world=mechanical');
await button('Back').click({ trial: true });
const thing = (name: string) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]').getByRole('button', { name });
const [top, below] = [await middleOf(thing('The gear that the mouse turns')), await middleOf(thing('The gear that lifts the curtain'))];
await (await fingersOn(page)).draw(1, [{ x: top.x, y: below.y }, { x: (top.x + below.x) / 2, y: below.y + 30 }, { x: below.x + 6, y: top.y - 9 }]);
await thing('The little theatre: open').waitFor();
await photograph();

await page.setViewportSize({ width: 700, height: 500 });
await page.setContent(`
  <style>
    body { display: inline-flex; gap: 20px; margin: 0 }
    img { width: 200px; border: 5px solid #7a6f9466; border-radius: 27px }
  </style>
  ${shots.map((shot) => `<img src="data:image/png;base64,${shot.toString('base64')}">`).join('')}`);
const phones = await page.locator('body').screenshot({ omitBackground: true });
await sharp(phones).webp({ quality: 82, effort: 6 }).toFile(join(root, 'docs/phones.webp'));
await browser.close();
await service.close();
