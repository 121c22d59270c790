/** A browser reads what a visit begins with, and every other screen when it is wanted. */
const first = require.context('../../src/routes', true, /^\.\/(_layout|index|welcome|\(tabs\)\/(_layout|index))(\.web)?\.tsx$/, 'sync');
const others = require.context('../../src/routes', true, /\.tsx$/, 'lazy');
const beginning = first.keys();

/** The page knows which parts a script shares with others. They come before it: a script that is there can be run. */
const loadScript = globalThis.__loadBundleAsync;
globalThis.__loadBundleAsync = async (script) => {
  const { folder, parts, users } = globalThis.sharedParts ?? {};
  const wanted = users?.[script.split('/').pop()];
  if (wanted) {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: script }));
    await Promise.all(wanted.map((part) => loadScript(folder + parts[part])));
  }
  return loadScript(script);
};

const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));
/** Where most families go first. */
const likely = /little-activities|this-week|nursery\/|learn|dadova-ravidivi|all-weeks/;

export function inPieces(files) {
  const loaded = {};
  const read = async (file) => (loaded[file] ??= await others(file));

  /** With one screen open, the others come one by one, so that they open without a wait. */
  let begun = false;
  async function readAhead() {
    if (begun || globalThis.navigator?.connection?.saveData) return;
    begun = true;
    const rest = files.filter((file) => !beginning.includes(file));
    for (const file of [...rest.filter((one) => likely.test(one)), ...rest.filter((one) => !likely.test(one))]) {
      await wait(150);
      await read(file).catch(() => undefined);
    }
  }

  const routes = (file) => {
    if (beginning.includes(file)) return first(file);
    if (loaded[file]) return loaded[file];
    return read(file).then(
      (screen) => {
        void wait(1500).then(readAhead);
        return screen;
      },
      // A network that fails for a while must not end the visit.
      () => wait(1000).then(() => routes(file)),
    );
  };
  return Object.assign(routes, { keys: () => files });
}
