/** One spoken word: its offsets in the spoken text and its seconds in the audio. */
export interface WordTiming {
  at: number;
  endAt: number;
  start: number;
  end: number;
}
