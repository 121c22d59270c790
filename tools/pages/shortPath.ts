/** How many numbers follow each command of a path. */
const sizes: Readonly<Record<string, number>> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };
const number = /[\s,]*([-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?)/y;
const flag = /[\s,]*([01])/y;

function numbersOf(command: string, text: string) {
  const found: number[] = [];
  for (let at = 0; ; ) {
    const isFlag = command === 'a' && [3, 4].includes(found.length % 7);
    const next = isFlag ? flag : number;
    next.lastIndex = at;
    const match = next.exec(text);
    if (!match) return found;
    found.push(Number(match[1]));
    at = next.lastIndex;
  }
}

const written = (value: number, digits: number) => String(+value.toFixed(digits)).replace(/^(-?)0\./, '$1.');

/**
 * The same path in fewer letters: every step is told from the last place, and rounded. What rounding took away is made up for in
 * the next step, so that long outlines still close.
 */
export function shortPath(path: string, digits = 1) {
  let text = '';
  let last = '';
  /** The number before, unless a letter stands between. */
  let before = '';
  /** Where the path really is, and where the rounded one has come. */
  let [x, y, nearX, nearY] = [0, 0, 0, 0];
  let start: readonly [number, number, number, number] = [0, 0, 0, 0];

  function write(command: string, values: readonly string[]) {
    const goesOn = (command === last && command !== 'm' && command !== 'z') || (last === 'm' && command === 'l');
    if (!goesOn) {
      text += command;
      before = '';
    }
    for (const value of values) {
      const joins = before === '' || value.startsWith('-') || (value.startsWith('.') && before.includes('.'));
      text += joins ? value : ` ${value}`;
      before = value;
    }
    last = command;
  }

  for (const [, letter, inside] of path.matchAll(/([a-z])((?:[^a-z]|e)*)/gi)) {
    let command = letter!.toLowerCase();
    const isRelative = letter === command;
    const size = sizes[command]!;
    if (!size) {
      write('z', []);
      [x, y, nearX, nearY] = start;
      continue;
    }
    const all = numbersOf(command, inside!);
    for (let at = 0; at < all.length; at += size) {
      const values = all.slice(at, at + size);
      const [fromX, fromY] = isRelative ? [x, y] : [0, 0];
      const isDown = (index: number) => command === 'v' || (command !== 'h' && (size - index) % 2 === 1);
      const own = command === 'a' ? 5 : 0;
      const steps = values.map((value, index) => {
        if (index < own) return written(value, 2);
        return written(value + (isDown(index) ? fromY - nearY : fromX - nearX), digits);
      });
      if (command !== 'v') [x, nearX] = [fromX + values.at(command === 'h' ? -1 : -2)!, nearX + Number(steps.at(command === 'h' ? -1 : -2))];
      if (command !== 'h') [y, nearY] = [fromY + values.at(-1)!, nearY + Number(steps.at(-1))];
      write(command, steps);
      if (command === 'm') {
        start = [x, y, nearX, nearY];
        command = 'l';
      }
    }
  }
  return text;
}
