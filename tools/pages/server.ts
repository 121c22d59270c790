/** Serves every page with hot reload. A `pretend.ts` beside a page's html plays the app around it. */
import { existsSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { createServer, type Plugin } from 'vite';
import { root } from '../project';
import { embedMedia } from './embed';
import { findPages, type Page } from './pages';

export async function servePages(port: number) {
  await embedMedia();
  const pages = await findPages();
  const server = await createServer({ root, configFile: false, server: { port, host: 'localhost' }, plugins: [pretendHost(pages)] });
  return server.listen();
}

const pretendHost = (pages: readonly Page[]): Plugin => ({
  name: 'pretend-host',
  transformIndexHtml: {
    order: 'pre',
    handler(carried, { filename }) {
      // A page that the app carries may forbid every script but its own; here its modules come one by one.
      const html = carried.replace(/<meta\s+http-equiv="Content-Security-Policy"[^>]*>/, '');
      const pretend = join(dirname(filename), 'pretend.ts');
      if (!existsSync(pretend)) return html;
      return html.replace(/<head>/, `<head><script type="module" src="/${relative(root, pretend)}"></script>`);
    },
  },
  configureServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      if (request.url !== '/') return next();
      response.setHeader('Content-Type', 'text/html; charset=utf-8');
      response.end(`<title>Pages</title><ul>${pages.map((page) => `<li><a href="/${page.html}">${page.name}</a>`).join('')}</ul>`);
    });
  },
});
