/** Bends the pitch of a voice: its periods are cut out one by one and laid closer together or further apart. */

export interface Span {
  from: number;
  to: number;
}

/** How alike the sound is around two places, from -1 to 1. Every third sample tells enough. */
function likeness(samples: Float32Array, one: number, other: number, reach: number) {
  let [both, first, second] = [0, 1e-9, 1e-9];
  for (let offset = -reach; offset < reach; offset += 3) {
    const [a, b] = [samples[one + offset] ?? 0, samples[other + offset] ?? 0];
    both += a * b;
    first += a * a;
    second += b * b;
  }
  return both / Math.sqrt(first * second);
}

/** The same moment of each period within a stretch of voice, found from its loudest one outwards. */
function periodsOf(samples: Float32Array, { from, to }: Span, usual: number) {
  let loudest = from;
  for (let index = from; index < to; index += 1) if (Math.abs(samples[index]!) > Math.abs(samples[loudest]!)) loudest = index;

  const walk = (direction: 1 | -1) => {
    const found: number[] = [];
    let [place, period, spread] = [loudest, usual, 1.5];
    for (;;) {
      let [best, length] = [-1, period];
      for (let tried = Math.round(period / spread); tried <= period * spread; tried += 1) {
        const alike = likeness(samples, place, place + direction * tried, Math.round(period * 0.7));
        if (alike > best) [best, length] = [alike, tried];
      }
      place += direction * length;
      if (place < from || place >= to) return found;
      // The first step finds the period, and the next ones follow it.
      [period, spread] = [length, 1.15];
      found.push(place);
    }
  };
  return [...walk(-1).reverse(), loudest, ...walk(1)];
}

/** `voiced` are the stretches that have a pitch, `usual` is the length of a period there, and `ratio` says how much higher it shall be at a place. */
export function bend(samples: Float32Array, voiced: readonly Span[], usual: number, ratio: (place: number) => number) {
  const marks: { at: number; voiced: boolean }[] = [{ at: 0, voiced: false }];
  const fillUntil = (end: number) => {
    const start = marks.at(-1)!.at;
    const pieces = Math.max(1, Math.round((end - start) / usual));
    for (let piece = 1; piece < pieces; piece += 1) marks.push({ at: Math.round(start + ((end - start) * piece) / pieces), voiced: false });
  };
  for (const span of voiced) {
    const [first, ...others] = periodsOf(samples, span, usual);
    fillUntil(first!);
    marks.push(...[first!, ...others].map((at) => ({ at, voiced: true })));
  }
  fillUntil(samples.length);

  const out = new Float32Array(samples.length);
  const weight = new Float32Array(samples.length);
  let nearest = 1;
  for (let place = marks[1]!.at; place < samples.length; ) {
    while (nearest < marks.length - 2 && marks[nearest + 1]!.at - place <= place - marks[nearest]!.at) nearest += 1;
    const mark = marks[nearest]!;
    const before = mark.at - marks[nearest - 1]!.at;
    const after = (marks[nearest + 1]?.at ?? samples.length) - mark.at;
    const shift = Math.round(place) - mark.at;
    for (let offset = 1 - before; offset < after; offset += 1) {
      const share = 0.5 + 0.5 * Math.cos((Math.PI * offset) / (offset < 0 ? before : after));
      const target = mark.at + offset + shift;
      if (target < 0 || target >= out.length) continue;
      out[target]! += share * samples[mark.at + offset]!;
      weight[target]! += share;
    }
    place += after / (mark.voiced ? ratio(place) : 1);
  }
  return out.map((sample, index) => sample / Math.max(weight[index]!, 0.5));
}
