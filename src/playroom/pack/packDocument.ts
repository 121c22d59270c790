/**
 * How the playroom's pack is laid out. Its garden of rooms and its jungle are those that the app opens by themselves: they are put
 * in here, so that a phone carries them once. The page build and the app make the same text, and the digest tells whether they do.
 */
import { scriptJson } from '../../lib/page/json';

export const PACK_VERSION = 'dadova-ravidivis-discovery-v8';
const startMark = '/*PACK_START*/';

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

/** What stands in the next such element, and what follows it. */
function cut(text: string, name: 'script' | 'style' | 'body') {
  const from = text.indexOf('>', text.indexOf(`<${name}`)) + 1;
  const to = text.indexOf(`</${name}>`, from);
  return [text.slice(from, to), text.slice(to)] as const;
}

function partsOf(page: string) {
  const [code, afterCode] = cut(page, 'script');
  const [style, afterStyle] = cut(afterCode, 'style');
  const [body] = cut(afterStyle, 'body');
  return { code, style, body: body.trim() };
}

/** Each page keeps its names to itself. A world runs when it is opened for the first time. */
const alone = (code: string) => `function(){"use strict";${code}\n}`;

function world(name: string, page: string) {
  const { code, style, body } = partsOf(page);
  return `window.PLAYROOM_WORLDS.${name}={style:${scriptJson(style)},body:${scriptJson(body)},run:${alone(code)}};\n`;
}

export function packParts({ playroom, journey, jungle }: PackPages) {
  const { code, style } = partsOf(playroom);
  return { style, code: `\nwindow.PLAYROOM_WORLDS={};\n${world('jungle', jungle)}${world('journey', journey)}(${alone(code)})();\n` };
}

export function packDocument(pages: PackPages, manifest: PackManifest) {
  const { style, code } = packParts(pages);
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<title>Tembari</title>
<style id="playroom-style">${style}</style></head>
<body><div id="app"></div>
<script id="playroom-manifest" type="application/json">${JSON.stringify(manifest)}</script>
<script id="playroom-code">/*PLAYROOM_CONFIG*/
${startMark}${code}</script>
</body>
</html>
`;
}
