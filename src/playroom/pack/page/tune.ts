/** Sings the notes that a child played, one after another. */
const beat = 0.36;

export function createTune(strike: (note: number) => void) {
  let began: number | undefined;
  let sung = 0;
  return {
    begin(time: number) {
      began = time;
      sung = 0;
    },
    stop() {
      began = undefined;
    },
    /** Answers which note of them sounds now, and how wide the mouth is open. */
    follow(notes: readonly number[], time: number) {
      if (began !== undefined && time - began >= beat * sung) {
        const note = notes[sung];
        sung += 1;
        if (note === undefined) began = undefined;
        else strike(note);
      }
      return began === undefined ? { place: -1, open: 0 } : { place: sung - 1, open: Math.abs(Math.sin((Math.PI * (time - began)) / beat)) };
    },
  };
}
