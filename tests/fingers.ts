import type { Locator, Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

/** Real fingers on a page, told apart by their numbers. */
export async function fingersOn(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', touchPoints: (Point & { id: number })[], timestamp?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });

  /** Wanders on from where it is. */
  async function move(id: number, path: readonly Point[]) {
    for (const point of path) await touch('touchMove', [{ ...point, id }]);
  }
  /** Lands, wanders along the path and lifts at its end. */
  async function draw(id: number, path: readonly Point[]) {
    await touch('touchStart', [{ ...path[0]!, id }]);
    await move(id, path.slice(1));
    await touch('touchEnd', [{ ...path.at(-1)!, id }]);
  }
  return {
    draw,
    move,
    /** One path right after the other, however slowly the page answers. */
    drawHastily: (id: number, paths: readonly (readonly Point[])[]) =>
      Promise.all(
        paths.flatMap((path) => [
          touch('touchStart', [{ ...path[0]!, id }]),
          ...path.slice(1).map((point) => touch('touchMove', [{ ...point, id }])),
          touch('touchEnd', [{ ...path.at(-1)!, id }]),
        ]),
      ),
    /** Taps on one spot, 150 ms apart by the clock that the page reads, however slow the machine is. */
    async tapBriskly(id: number, at: Point, times: number) {
      const began = Date.now();
      for (let tap = 0; tap < times; tap += 1) {
        const landed = began + 150 * tap;
        await touch('touchStart', [{ ...at, id }], landed / 1000);
        await touch('touchEnd', [{ ...at, id }], (landed + 50) / 1000);
        await page.waitForTimeout(Math.max(100, landed + 150 - Date.now()));
      }
    },
    /** Lands, wanders along the path and stays. */
    async rest(id: number, path: readonly Point[]) {
      await touch('touchStart', [{ ...path[0]!, id }]);
      await move(id, path.slice(1));
    },
    lift: (id: number, at: Point) => touch('touchEnd', [{ ...at, id }]),
    /** The phone takes every touch away. */
    cancel: () => touch('touchCancel', []),
  };
}

export async function middleOf(thing: Locator): Promise<Point> {
  const { x, y, width, height } = (await thing.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}
