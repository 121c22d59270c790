/** The characters of a text that are no spaces, and where each stands. */
function packed(text: string) {
  const places = Array.from(text, (_, index) => index).filter((index) => !/\s/.test(text[index]!));
  return { places, letters: places.map((place) => text[place]).join('') };
}

/**
 * Where a place of the spoken line stands in a text that is shown. The voice reports one sentence at a time while the text has
 * more, or has less than the whole line; and a line break in one is a space in the other.
 */
export function placeInText(text: string, line: string, at: number) {
  const [shown, spoken] = [packed(text), packed(line)];
  if (!shown.letters || !spoken.letters) return null;
  const [inside, around] = [shown.letters.indexOf(spoken.letters), spoken.letters.indexOf(shown.letters)];
  if (inside < 0 && around < 0) return null;
  const order = spoken.places.findIndex((place) => place >= at) + (inside >= 0 ? inside : -around);
  return shown.places[order] ?? null;
}
