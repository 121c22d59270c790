/** Eight digits that change with any character of a text, leaving out the white space around it. */
export function storyTextFingerprint(text: string) {
  let hash = 0x811c9dc5;
  for (const character of text.trim()) hash = Math.imul(hash ^ character.codePointAt(0)!, 0x01000193);
  return (hash >>> 0).toString(16).padStart(8, '0');
}

export const pagesFingerprint = (pages: readonly string[]) => storyTextFingerprint(pages.join('\n\n'));
