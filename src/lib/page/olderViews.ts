/**
 * A phone whose web view was last updated years ago lacks functions that pages call, and build tools only put their syntax into
 * older words. The page build makes this the first module of every page.
 */
function add(owner: object, functions: Record<string, unknown>) {
  for (const [name, value] of Object.entries(functions)) if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

add(Object, { hasOwn: (thing: object, key: PropertyKey) => Object.prototype.hasOwnProperty.call(thing, key) });

add(Array.prototype, {
  at(this: unknown[], place: number) {
    return this[place < 0 ? this.length + place : place];
  },
  findLast(this: unknown[], fits: (value: unknown, place: number, all: unknown[]) => boolean) {
    for (let place = this.length - 1; place >= 0; place -= 1) if (fits(this[place], place, this)) return this[place];
  },
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  toSorted(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
    return [...this].sort(compare);
  },
  toSpliced(this: unknown[], start: number, removed: number, ...added: unknown[]) {
    return [...this.slice(0, start), ...added, ...this.slice(start + removed)];
  },
});

/** With one radius for all corners. */
function roundRect(this: CanvasPath, x: number, y: number, width: number, height: number, radius: number) {
  const round = Math.min(radius, width / 2, height / 2);
  this.moveTo(x + round, y);
  this.arcTo(x + width, y, x + width, y + height, round);
  this.arcTo(x + width, y + height, x, y + height, round);
  this.arcTo(x, y + height, x, y, round);
  this.arcTo(x, y, x + width, y, round);
  this.closePath();
}
add(CanvasRenderingContext2D.prototype, { roundRect });
add(Path2D.prototype, { roundRect });
