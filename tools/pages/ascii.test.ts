/*
 * Runs each escaped script beside its untouched source and compares the values, so that meaning
 * counts and not spelling. The page test instead fixes the exact escapes.
 */
import { expect, test } from 'vitest';
import { asciiPage } from './ascii';

const run = (code: string) => new Function(`return ${/<script>([^]*)<\/script>/.exec(asciiPage(`<script>${code}</script>`))![1]}`)();

test.each([
  ['a text', '"नमस्ते ’ 🦊 \\\\é \\n"'],
  ['a template', '`é${1 + 1}—\\`🦊`'],
  ['names', '({ अ: 1, "é": 2 })'],
  ['JSON', '({"picture": "🦊", "word": "\\"आम\\""})'],
  ['a pattern', '"a—b🦊🦊é".match(/[—–]b(?:🦊)+\\é?/)[0]'],
  ['a pattern of whole signs', '"a—b🦊🦊é".match(/[—–]b[🦊🐻]+/u)[0]'],
])('%s in a script stays what it was', (_, code) => {
  expect(run(code)).toEqual(new Function(`return ${code}`)());
});

test('words and styles are escaped each in their own way, and plain text stays', () => {
  // The fox leaves two blanks before the 1: a style escape swallows the first as its end, and the
  // second is the text's own.
  const page = asciiPage('<style>q::before{content:"“अ🦊 1"}</style><p title="आ">é 🦊</p><script type="text/plain">é</script>');
  expect(page).toBe(
    '<style>q::before{content:"\\201c \\905 \\1f98a  1"}</style><p title="&#2310;">&#233; &#129418;</p><script type="text/plain">é</script>',
  );
});
