const sentenceEnds = ['. ', '! ', '? ', '।'];
const isHighSurrogate = (text: string, at: number) => /[\uD800-\uDBFF]/.test(text.charAt(at));

/** Cuts a story into pages, each ending with a sentence where one ends late enough in it. */
export function storyChunks(text: string, longest = 320) {
  const pages: string[] = [];
  let rest = text.trim();
  while (rest.length > longest) {
    const window = rest.slice(0, longest + 1);
    let cut = Math.max(window.lastIndexOf('\n'), ...sentenceEnds.map((end) => window.lastIndexOf(end) + 1));
    if (cut < longest / 3) cut = window.lastIndexOf(' ');
    if (cut < 1) cut = longest;
    // Half a pair is no character. A page always takes something, even from a broken text.
    if (isHighSurrogate(rest, cut - 1)) cut = Math.max(1, cut - 1);
    pages.push(rest.slice(0, cut).trim());
    rest = rest.slice(cut).trim();
  }
  return rest ? [...pages, rest] : pages;
}
