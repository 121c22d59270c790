/** What a level sounds like while nothing happens: two low notes that drift against each other, and air. */
import type { Speaker } from '../../../lib/page/speaker';

type Bed = readonly [low: number, high: number, level: number, air?: number, airLevel?: number];

const usual: Bed = [110, 165, 0.03];
const BEDS: Readonly<Record<string, Bed>> = {
  space: [110, 164.8, 0.035],
  mercury: [98, 147, 0.025, 300, 0.012],
  venus: [73, 110, 0.03, 250, 0.05],
  earth: [130.8, 196, 0.025, 700, 0.03],
  mars: [87, 130.8, 0.028, 500, 0.04],
  belt: [123, 185, 0.03],
  jupiter: [65, 98, 0.035, 300, 0.05],
  saturn: [82, 123, 0.035, 400, 0.035],
  uranus: [146.8, 220, 0.03, 900, 0.03],
  neptune: [61.7, 92.5, 0.035, 600, 0.07],
  ocean: [98, 147, 0.03, 500, 0.05],
};

/** Swells from silence; whoever starts it fades it, too. */
export function startBed(speaker: Speaker<never>, kind: string) {
  // A kind without an entry gets the usual bed, which has no air and so no noise at all.
  const [low, high, level, air, airLevel = 0] = BEDS[kind] ?? usual;
  const bed = speaker.sound(
    ({ audio, to, noise }) => {
      const started: AudioScheduledSourceNode[] = [];
      function start<Source extends AudioScheduledSourceNode>(source: Source) {
        source.start();
        started.push(source);
        return source;
      }
      // A slow oscillator, scaled to depth, is added to the parameter's own value, which then
      // sways that far to both sides.
      const swing = (what: AudioParam, frequency: number, depth: number) => start(new OscillatorNode(audio, { frequency })).connect(new GainNode(audio, { gain: depth })).connect(what);

      const soft = new BiquadFilterNode(audio, { type: 'lowpass', frequency: 900 });
      soft.connect(to);
      // The third drone lies just off the octave: 220.55 above a low note of 110. The paces
      // differ, with swells of 20, 12.5 and about 9 seconds, so the mixture keeps changing.
      const drones = [['triangle', low, level, 0.05], ['triangle', high, level, 0.08], ['sine', 2.005 * low, 0.4 * level, 0.11]] as const;
      for (const [type, frequency, gain, pace] of drones) {
        const heard = new GainNode(audio, { gain });
        start(new OscillatorNode(audio, { type, frequency })).connect(heard).connect(soft);
        // At a level of 0.03 the two triangles sway between 0.012 and 0.048.
        swing(heard.gain, pace, 0.6 * level);
      }
      if (air) {
        const around = new BiquadFilterNode(audio, { type: 'bandpass', Q: 0.7, frequency: air });
        start(new AudioBufferSourceNode(audio, { buffer: noise(), loop: true })).connect(around).connect(new GainNode(audio, { gain: airLevel })).connect(to);
        // Half the pitch to either side keeps the band above zero: air at 300 wanders between 150
        // and 450.
        swing(around.frequency, 0.09, air / 2);
      }
      return started;
    },
    { volume: 0.0001 },
  );
  // The speaker may give no bed; then there is nothing to raise, and the caller gets undefined.
  bed?.setVolume(1, 1.2);
  return bed;
}
