/** A picture is asked for by its key: a kind, often with a number, as in "train:7". */
export function readPicture(key: string) {
  const [kind, text] = key.split(':') as [string, string | undefined];
  return { kind, text, number: Math.trunc(Number(text)) || 0 };
}

const names: Readonly<Record<string, string>> = {
  fruit: 'apple tree',
  berries: 'plate of berries',
  tower: 'block tower',
  water: 'glass',
  train: 'carriage',
  red: 'red bead',
  blue: 'blue bead',
};

/** What a screen reader says, in English on either page. */
export function pictureName(key: string) {
  const { kind, text } = readPicture(key);
  const name = Object.hasOwn(names, kind) ? names[kind]! : kind;
  return text === undefined ? name : `${name} ${text}`;
}
