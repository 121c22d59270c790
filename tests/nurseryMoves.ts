import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Frame, Page } from '@playwright/test';
import type { NurseryActivity } from '../src/content/nursery/activity';
import { NURSERY_COMMON_AUDIO } from '../src/content/nursery/clips';
import { withPageData } from '../src/lib/page/data';
import type { NurseryBootData } from '../src/nursery/pageMessages';

const html = readFileSync(join(import.meta.dirname, '../generated/pages/nursery.html'), 'utf8');

/** Opens the page of one activity by itself, ready to play. */
export async function openActivity(page: Page, activity: NurseryActivity, more: Partial<NurseryBootData> = {}) {
  // A fresh document each time, as on a phone: a reused one no longer captures the pointer.
  await page.goto('about:blank');
  await page.setContent(
    withPageData(html, { activity, age: activity.age, language: 'en', commonAudio: NURSERY_COMMON_AUDIO[activity.companion].en, family: [], ...more }),
  );
  await page.evaluate(() => window.tembariNurseryActive(true));
}

/** Makes the child's next right move with a real pointer; inside the app the activity stands in a frame. */
export async function makeMove(page: Page, frame: Frame = page.mainFrame()) {
  const path = await frame.evaluate(() => window.tembariNextMove());
  if (!path?.length) return page.waitForTimeout(50);
  const box = frame.parentFrame() && (await (await frame.frameElement()).boundingBox());
  const { x: left, y: top } = box ?? { x: 0, y: 0 };
  const [start, ...rest] = path;
  await page.mouse.move(left + start!.x, top + start!.y);
  await page.mouse.down();
  for (const point of rest) await page.mouse.move(left + point.x, top + point.y, { steps: rest.length === 1 ? 3 : 1 });
  await page.mouse.up();
}
