const code = (letter: string) => letter.charCodeAt(0).toString(16);

/** Takes text with its backslashes in pairs, so that none of them ends up before an escape. */
const escaped = (text: string, escape: (letter: string) => string) =>
  text.replace(/\\([^])|[^\0-\x7f]/g, (found, after: string | undefined) => (after === undefined ? escape(found) : after > '\x7f' ? escape(after) : found));

const inScript = (text: string) => escaped(text, (letter) => `\\u${code(letter).padStart(4, '0')}`);
const inStyle = (text: string) => escaped(text.replace(/[\ud800-\udbff][\udc00-\udfff]/g, (sign) => `\\${sign.codePointAt(0)!.toString(16)} `), (letter) => `\\${code(letter)} `);

/**
 * Writes a page so that it reads the same in plain ASCII: a phone's engine keeps a text at two bytes a character as soon as it
 * holds any other one. Plain text in a script element, which knows no escapes, stays.
 */
export const asciiPage = (html: string) =>
  html.replace(/(<(script|style)\b[^>]*>)([^]*?)(<\/\2>)|[^\0-\x7f]/gu, (found, start?: string, kind?: string, text = '', end = '') => {
    if (!start) return `&#${found.codePointAt(0)};`;
    if (start.includes('type="text/')) return found;
    return start + (kind === 'script' ? inScript(text) : inStyle(text)) + end;
  });
