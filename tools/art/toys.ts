/** The toys of Deruvozo Rera are painted on canvases, so that a browser has to draw them. */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import { chosenBrowser } from '../chromium';
import { root } from '../project';

declare const words: string[];
declare const paintToy: (word: string, side: number, moments: object[]) => string;

const touchSeconds = 1.15;

/** Every toy at rest, followed by the given number of moments of one touch. */
export async function paintedToys(side: number, moments: number) {
  const [bundle] = (await build({
    root,
    configFile: false,
    logLevel: 'warn',
    build: { write: false, lib: { entry: join(root, 'tools/art/toyEasel.ts'), formats: ['iife'], name: 'easel' } },
  })) as Rolldown.RolldownOutput[];
  const window = await chromium.launch(chosenBrowser());
  try {
    const page = await window.newPage();
    await page.addScriptTag({ content: bundle!.output[0].code });
    const touch = Array.from({ length: moments }, (_, index) => {
      const passed = index / (moments - 1);
      return { pulse: Math.sin(Math.PI * passed), clock: 1 + passed * touchSeconds };
    });
    const painted = await page.evaluate(([side, touch]) => words.map((word) => ({ word, picture: paintToy(word, side, touch) })), [side, touch] as const);
    const width = side * (moments + 1);
    return painted.map(({ word, picture }) => ({
      name: word,
      svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${side}" viewBox="0 0 ${width} ${side}"><image width="${width}" height="${side}" href="${picture}"/></svg>`,
    }));
  } finally {
    await window.close();
  }
}
