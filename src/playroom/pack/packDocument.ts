/**
 * How the playroom's pack is laid out. Its garden of rooms and its jungle are those that the app opens by themselves: they are put
 * in here, so that a phone carries them once. The page build and the app make the same text, and the digest tells whether they do.
 */
import { scriptJson } from '../../lib/page/json';

export const PACK_VERSION = 'dadova-ravidivis-discovery-v8';
export const startMark = '/*PACK_START*/';

export interface PackManifest {
  version: string;
  codeSha256: string;
  styleSha256: string;
  bytes: number;
  downloadBytes: number;
  soundSource: string;
}

/** The texts of the built pages. */
export interface PackPages {
  playroom: string;
  journey: string;
  jungle: string;
}

const [scriptTag, styleTag] = ['<script type="module" crossorigin>', '<style rel="stylesheet" crossorigin>'];

/** Not a letter of a page is left out, so that none can change unseen. */
function cut(page: string) {
  const start = page.indexOf(scriptTag);
  const end = page.indexOf('</script>', start);
  return { code: page.slice(start + scriptTag.length, end), rest: page.slice(0, start) + page.slice(end + '</script>'.length) };
}

/** Each page keeps its names to itself. A world runs when it is opened for the first time. */
const alone = (code: string) => `function(){"use strict";${code}\n}`;

function world(name: string, page: string) {
  const { code, rest } = cut(page);
  return `window.PLAYROOM_WORLDS.${name}={page:${scriptJson(rest)},run:${alone(code)}};\n`;
}

export function packParts({ playroom, journey, jungle }: PackPages) {
  const { code, rest } = cut(playroom);
  const [head = '', styled = ''] = rest.split(styleTag);
  const [style = '', body = ''] = styled.split('</style>');
  return { head, style, body, code: `\nwindow.PLAYROOM_WORLDS={};\n${world('jungle', jungle)}${world('journey', journey)}(${alone(code)})();\n` };
}

export function packDocument(pages: PackPages, manifest: PackManifest) {
  const { head, style, body, code } = packParts(pages);
  const scripts = `<script id="playroom-manifest" type="application/json">${JSON.stringify(manifest)}</script>
    <script id="playroom-code">/*PLAYROOM_CONFIG*/
${startMark}${code}</script>`;
  return `${head}<style id="playroom-style">${style}</style>${body.split('</body>').join(`${scripts}\n  </body>`)}`;
}
