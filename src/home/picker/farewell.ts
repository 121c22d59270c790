/** After a tap the other bubbles pop one after another, nearest in the list first, and then the tapped world opens. */
const popGap = 145;
const openAfterLastPop = 240;

export function farewell(count: number, tapped: number) {
  const others = Array.from({ length: count }, (_, index) => index).filter((index) => index !== tapped);
  others.sort((a, b) => Math.abs(a - tapped) - Math.abs(b - tapped) || a - b);
  return {
    pops: others.map((index, order) => ({ index, at: order * popGap })),
    openAt: Math.max(0, others.length - 1) * popGap + openAfterLastPop,
  };
}

/** Each pop sounds a step of a pentatonic run, up and down again. */
const semitones = [0, 2, 4, 7, 9, 7, 4, 2, 0];

export const popRate = (step: number) => 2 ** (semitones[step % semitones.length]! / 12);
