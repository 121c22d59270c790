/*
 * Replaces the browser's microphone with a tone from Web Audio, so that a test decides when there
 * is something to hear. The state lives in the page on window.child, and the functions handed to
 * the test read and change it there. The replacement is an init script, so it has to be set up
 * before the app is loaded, and each new document starts counting again. A second helper gives the
 * parent's consent through the app's own screens.
 */
import { expect, type Page } from '@playwright/test';

/** Gives the browser a child at its microphone, who is silent until the test lets it speak. */
export async function childAtMicrophone(page: Page) {
  await page.context().grantPermissions(['microphone']);
  await page.addInitScript(() => {
    // Before the first opening speak does nothing and there are no tracks, so isOpen is false.
    // Each opening replaces both, while opened keeps counting.
    const child = { opened: 0, tracks: [] as MediaStreamTrack[], speak: (_: boolean) => {} };
    navigator.mediaDevices.getUserMedia = async () => {
      const context = new AudioContext();
      const loudness = new GainNode(context, { gain: 0 });
      const voice = new OscillatorNode(context, { frequency: 220 });
      const room = context.createMediaStreamDestination();
      voice.connect(loudness).connect(room);
      voice.start();
      child.opened += 1;
      child.tracks = room.stream.getTracks();
      // The oscillator never stops; only its gain moves between 0 and 0.3, so the track stays live
      // through the silence.
      child.speak = (on) => (loudness.gain.value = on ? 0.3 : 0);
      return room.stream;
    };
    Object.assign(window, { child });
  });
  const child = <Result>(ask: string) => page.evaluate(`window.child.${ask}`) as Promise<Result>;
  return {
    /** How often the microphone was opened. */
    opened: () => child<number>('opened'),
    isOpen: () => child<boolean>('tracks.some(({ readyState }) => readyState === "live")'),
    async speak(milliseconds: number) {
      await child('speak(true)');
      await page.waitForTimeout(milliseconds);
      await child('speak(false)');
    },
  };
}

/** As the parent of the child who is signed in. */
export async function allowVoice(page: Page, purpose: 'Companion voice & chat' | 'Reading practice voice') {
  await page.goto('/parent?section=voice');
  await page.getByRole('button', { name: purpose, exact: true }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: `Enable ${purpose}` }).click();
  await expect(page.getByText(`${purpose} is enabled for this child.`)).toBeVisible();
}
