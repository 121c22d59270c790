/*
 * Replaces the page's speech synthesis and wraps its media playback, so that tests can ask what is
 * heard without hearing it. An init script does this before the page's own scripts on every load,
 * so it must be called before navigating. The notes live in the page and start empty after each
 * load.
 */
import type { Page } from '@playwright/test';

/** Notes every recording that the page plays, and every line that the device's own voice is given. */
export async function listen(page: Page, deviceVoices: readonly string[] = []) {
  await page.addInitScript((languages) => {
    const played: HTMLMediaElement[] = [];
    const read: string[] = [];
    const play = HTMLMediaElement.prototype.play;
    // A plain function, as `this` must be the clip that is played.
    HTMLMediaElement.prototype.play = function () {
      played.push(this);
      return play.call(this);
    };
    const voices = languages.map((lang) => ({ lang, name: lang, voiceURI: `local ${lang}`, localService: true, default: false }));
    const synthesis = {
      getVoices: () => voices,
      cancel: () => undefined,
      addEventListener: () => undefined,
      removeEventListener: () => undefined,
      speak(line: SpeechSynthesisUtterance) {
        read.push(line.text);
        // Reports start and end soon after, so that a page waiting for a line to finish goes on.
        setTimeout(() => line.onstart?.(new Event('start') as SpeechSynthesisEvent), 10);
        setTimeout(() => line.onend?.(new Event('end') as SpeechSynthesisEvent), 50);
      },
    };
    Object.defineProperty(window, 'speechSynthesis', { value: synthesis });
    // The native property accepts only genuine voices and would throw on the plain objects above.
    Object.defineProperty(SpeechSynthesisUtterance.prototype, 'voice', { writable: true, value: null });
    // Sounds of touches are over in a moment.
    const speaking = () => played.some((clip) => !clip.paused && !clip.ended && clip.duration > 0.6);
    Object.assign(window, { heard: { speaking, read } });
  }, deviceVoices);
  // The question travels as source text, so it can use only its argument and nothing from around
  // it.
  const heard = <Result>(ask: (heard: { speaking(): boolean; read: string[] }) => Result) =>
    page.evaluate(`(${ask.toString()})(window.heard)`) as Promise<Result>;
  return { isSpeaking: () => heard(({ speaking }) => speaking()), readByDevice: () => heard(({ read }) => read) };
}
