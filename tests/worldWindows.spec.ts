/** A phone may show a page before it has any size, and take its size away while it is covered. */
import { expect, test } from '@playwright/test';
import ourHomePage from '../generated/pages/ourHome';
import rodaviDiviriPage from '../generated/pages/rodaviDiviri';

// The third entry is the element whose inline size and transform change when the child looks
// around.
for (const [name, document, moved] of [['Our Home', ourHomePage, '#house'], ['the paper world', rodaviDiviriPage, '#plane']] as const) {
  test(`${name} opens at its usual place without a window, and stays where the child looked`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.setContent('<style>body { margin: 0 } iframe { border: 0 }</style><iframe></iframe>');
    const frame = page.locator('iframe');
    const resize = (size: string) => frame.evaluate((element, to) => void (element.style.cssText = to), size);
    // Setting srcdoc loads the document afresh, even when the text is the same as before.
    const open = () => frame.evaluate((element: HTMLIFrameElement, text) => void (element.srcdoc = text), document);
    const map = page.frameLocator('iframe').locator(moved);
    // Joined into one string, so that two places can be compared with toBe.
    const place = () => map.evaluate(({ style }) => [style.width, style.height, style.transform].join());
    const upright = 'width: 360px; height: 800px';

    await resize(upright);
    await open();
    await expect(map).toBeVisible();
    const usual = await place();

    // The frame has no size before the page loads. The map can then be attached but not visible,
    // hence the weaker check below.
    await resize('width: 0; height: 0');
    await open();
    await expect(map).toBeAttached();
    await resize(upright);
    await expect.poll(place).toBe(usual);

    // The middle of the 360 by 800 frame, so that the wheel turns over the map.
    await page.mouse.move(180, 400);
    await page.mouse.wheel(70, 0);
    await expect.poll(place).not.toBe(usual);
    const chosen = await place();
    await resize('width: 0; height: 0');
    // Gives the page time to react to its lost size, and below to the regained one. The last check
    // reads once instead of polling, since a poll could pass on a value from before the page had
    // reacted.
    await page.waitForTimeout(100);
    await resize(upright);
    await page.waitForTimeout(100);
    expect(await place()).toBe(chosen);
  });
}
