/** What both speech programs give, made alike: samples of one rate, and when each word is heard. */

export const speechRate = 44_100;

/** In seconds. */
export interface WordTime {
  start: number;
  end: number;
}

export interface Speech {
  samples: Float32Array;
  /** One for each word of the line, in order. */
  words: readonly WordTime[];
}

/** The samples of the wave files that both programs write. */
export function samplesOf(wave: Uint8Array) {
  const header = 44;
  const whole = new Int16Array(wave.buffer.slice(wave.byteOffset + header, wave.byteOffset + wave.byteLength));
  return new Float32Array(whole).map((sample) => sample / 32_768);
}
