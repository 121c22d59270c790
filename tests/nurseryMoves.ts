import type { Frame, Page } from '@playwright/test';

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
