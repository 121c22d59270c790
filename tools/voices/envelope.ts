/**
 * `npx tsx tools/voices/envelope.ts`: measures how loud the companion preview's recording is from moment to moment, for the
 * mouth to follow. Run it after that recording has changed.
 */
import { createHash } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { chosenBrowser } from '../chromium';
import { root } from '../project';

/**
 * In seconds. It sets the length of each measured part and is also written into the result, so
 * that values and timing stay together.
 */
const step = 0.08;
const recording = await readFile(join(root, 'assets/content/greetings/tavro-en.mp3'));

const player = await chromium.launch(chosenBrowser());
const page = await player.newPage();
// Only a browser here reads MP3.
const loudness = await page.evaluate(
  async ([sound, seconds]) => {
    // The recording crosses into the page as base64 text; `atob` gives one character for each
    // byte, and its code is that byte.
    const bytes = Uint8Array.from(atob(sound), (letter) => letter.charCodeAt(0));
    const rate = 24_000;
    // Decoding resamples to the context's rate, so `rate` holds whatever rate the MP3 has. Only
    // the first channel is measured.
    const samples = (await new OfflineAudioContext(1, 1, rate).decodeAudioData(bytes.buffer)).getChannelData(0);
    // 24,000 × 0.08 makes 1920 samples a part.
    const size = rate * seconds;
    return Array.from({ length: Math.ceil(samples.length / size) }, (_, place) => {
      const part = samples.subarray(place * size, (place + 1) * size);
      // The root of the mean square. The last part may be shorter than `size`, so it is divided by
      // its own length and doesn't seem quieter.
      return Math.sqrt(part.reduce((sum, value) => sum + value * value, 0) / part.length);
    });
  },
  [recording.toString('base64'), step] as const,
);
await player.close();

const loudest = Math.max(...loudness);
/**
 * Relative to the loudest part, which becomes 1.
 */
const energy = loudness.map((value) => Number((value / loudest).toFixed(3)));
await writeFile(
  join(root, 'src/parent/companion/previewSpeech.ts'),
  `/** How loud the preview’s recording is, one value a step; written by \`tools/voices/envelope.ts\`. */
export const PREVIEW_SPEECH_ENVELOPE = {
  step: ${step},
  energy: [
${energy.map((value, place) => (place % 16 ? ' ' : '    ') + value + (place % 16 === 15 || place === energy.length - 1 ? ',\n' : ',')).join('')}  ],
  sourceSha256: '${createHash('sha256').update(recording).digest('hex')}',
  source: 'existing tavro-en.mp3 recording; RMS envelope; no voice generation',
} as const;
`,
);
