import { base64Bytes } from '../../../lib/base64';

/** The opening's sound. A web view may hold its audio back until the page is touched. */
export function createSound(address: string | undefined) {
  const context = address && 'AudioContext' in window ? new AudioContext() : null;
  let decoded: Promise<AudioBuffer> | null = null;

  async function decode(audio: AudioContext, data: string) {
    return audio.decodeAudioData(base64Bytes(data.slice(data.indexOf(',') + 1)).buffer);
  }

  return {
    /** The sound, once it can really be heard. */
    async ready() {
      if (!context || !address) throw new Error('No sound');
      decoded ??= decode(context, address);
      const [buffer] = await Promise.all([
        decoded.catch((error: unknown) => {
          decoded = null;
          throw error;
        }),
        context.resume(),
      ]);
      return buffer;
    },
    /** Starts it and gives its stop, or nothing when the audio is still held back. */
    start(buffer: AudioBuffer) {
      if (context?.state !== 'running') return null;
      const source = new AudioBufferSourceNode(context, { buffer });
      source.connect(context.destination);
      source.start();
      return () => source.stop();
    },
  };
}
