/** The browser that tests and measurements drive. */
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { giveUp, root } from './project';

/** How to launch it: CHROMIUM names it, else it is the one that a package carries, else the first one on the path. */
export function chosenBrowser() {
  if (process.env.CHROMIUM) {
    return isProgram(process.env.CHROMIUM) ? { executablePath: process.env.CHROMIUM } : giveUp(`There is no browser at CHROMIUM=${process.env.CHROMIUM}.`);
  }
  // Everybody tests with the same one, where it runs.
  if (process.platform === 'linux' && process.arch === 'x64') return carriedBrowser();
  const folders = (process.env.PATH ?? '').split(delimiter);
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];
  const installed = names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
  return installed ? { executablePath: installed } : giveUp('The browser tests need Chromium: install it, or set CHROMIUM to the path of a browser like it.');
}

function isProgram(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** It comes with the libraries and the font that a bare machine lacks. Unpacked inside its package, it goes when that is replaced. */
function carriedBrowser() {
  const parcel = join(root, 'node_modules/@sparticuz/chromium');
  const folder = join(parcel, 'unpacked');
  if (!existsSync(folder)) {
    // Whoever starts meanwhile must find the whole browser or none.
    const begun = `${folder}-${process.pid}`;
    const unpack = (name: string) => brotliDecompressSync(readFileSync(join(parcel, 'bin', name)));
    mkdirSync(begun);
    for (const name of ['al2023', 'fonts', 'swiftshader']) execFileSync('tar', ['-x', '--no-same-owner', '-C', begun], { input: unpack(`${name}.tar.br`) });
    writeFileSync(join(begun, 'fonts.conf'), fonts);
    writeFileSync(join(begun, 'chromium'), unpack('chromium.br'), { mode: 0o755 });
    try {
      renameSync(begun, folder);
    } catch (error) {
      rmSync(begun, { recursive: true });
      if (!existsSync(folder)) throw error;
    }
  }
  return {
    executablePath: join(folder, 'chromium'),
    env: { ...process.env, LD_LIBRARY_PATH: join(folder, 'lib'), FONTCONFIG_FILE: join(folder, 'fonts.conf') },
  };
}

const fonts = `<?xml version="1.0"?>
<!DOCTYPE fontconfig SYSTEM "fonts.dtd">
<fontconfig>
  <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
  <dir prefix="relative">fonts</dir>
</fontconfig>
`;
