import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Serves one built edition: its files, and its page for every address that the app itself understands. */
export function edition(folder: string, base = '') {
  const routes = new Hono();
  const cache = (file: string) => (/[.-][0-9a-f]{32}\./.test(file) ? 'public, max-age=31536000, immutable' : 'no-store');
  const options = {
    root: folder,
    rewriteRequestPath: (path: string) => path.slice(base.length) || '/',
    onFound: (file: string, c: { header: (name: string, value: string) => void }) => c.header('Cache-Control', cache(file)),
  };
  routes.get('*', serveStatic(options));
  routes.get('*', async (c, next) => {
    // A missing script must fail as one, not arrive as a page.
    if (/\.\w+$/.test(c.req.path)) return next();
    return serveStatic({ ...options, rewriteRequestPath: undefined, path: 'index.html' })(c, next);
  });
  return routes;
}
