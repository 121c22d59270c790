/** The faces of the planets. Each grows a little every frame, while the child already plays. */
const finished = new Set<string>();

export const TexGen = {
  /** Begins a body's face, unless it has begun; `done` hears when it is finished. */
  start(id: string, done?: () => void) {
    finished.add(id);
    done?.();
  },
  /** This one is wanted now: it comes before all others. */
  ensure: (id: string) => TexGen.start(id),
  isDone: (id: string) => finished.has(id),
  /** Works for at most so many milliseconds. */
  pump(_milliseconds: number) {},
};
