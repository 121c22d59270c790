/** Builds the phone bundle and checks what the generated Android project declares. */
import { mkdtemp, readFile, rm, cp, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root, run } from './project';

// Runs first, so a bundle that fails to build ends the script before a folder is made. CI keeps
// the tool from stopping to ask questions.
await run('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'], { CI: '1' });

// The project is generated beside the sources, never in them.
const folder = await mkdtemp(join(tmpdir(), 'tembari-android-'));
// Whatever fails from here on, the temporary folder is removed at the end.
try {
  for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets']) await cp(join(root, name), join(folder, name), { recursive: true });
  // A link is enough for the packages, which is why prebuild runs with --no-install.
  await symlink(join(root, 'node_modules'), join(folder, 'node_modules'));
  await run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install', folder], { CI: '1' });
  const manifest = await readFile(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');

  // Tags marked for removal are left out. A permission outside android.permission keeps its whole
  // tag as its name, so it is not among the needed ones and is reported below.
  const granted = [...manifest.matchAll(/<uses-permission [^>]*>/g)]
    .filter(([tag]) => !tag.includes('tools:node="remove"'))
    .map(([tag]) => /android:name="android\.permission\.(\w+)"/.exec(tag)?.[1] ?? tag)
    .sort();
  // This is the upper limit of what may be asked for. Three of the names must also be present, so
  // a missing VIBRATE passes, while a missing RECORD_AUDIO is a fault.
  const needed = ['INTERNET', 'MODIFY_AUDIO_SETTINGS', 'POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED', 'RECORD_AUDIO', 'VIBRATE'];
  // Each entry completes the sentence "The Android project …", and they are reported together.
  const faults = [
    ...granted.filter((name) => !needed.includes(name)).map((name) => `asks for ${name}, which nothing uses`),
    ...['INTERNET', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'].filter((name) => !granted.includes(name)).map((name) => `lacks ${name}`),
    ...(manifest.includes('android:scheme="tembari"') ? [] : ['does not answer the tembari scheme']),
    ...(/android:screenOrientation="(?!unspecified)/.test(manifest) ? ['locks the orientation'] : []),
  ];
  if (faults.length) throw new Error(`The Android project ${faults.join('; ')}.`);
  console.log(`Android project: ${granted.join(', ')}`);
} finally {
  // Removes the link to the packages, not the packages themselves.
  await rm(folder, { recursive: true, force: true });
}
