/** A browser reads what a visit begins with, and all other screens in a second piece when one of them is wanted. */
const first = require.context('../../src/routes', true, /^\.\/(_layout|index|welcome|\(tabs\)\/(_layout|index))(\.web)?\.tsx$/, 'sync');
const beginning = first.keys();

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 1000));

export function inTwoPieces(files) {
  const routes = (file) => {
    if (beginning.includes(file)) return first(file);
    const others = import('./others');
    // Once it is there, a screen opens without a wait.
    const { ctx } = others._result;
    if (ctx) return ctx(file);
    return others.then(
      (loaded) => loaded.ctx(file),
      // A network that fails for a while must not end the visit.
      () => aMoment().then(() => routes(file)),
    );
  };
  return Object.assign(routes, { keys: () => files });
}
