import type { AddressInfo } from 'node:net';
import { dirname, join } from 'node:path';
import { serve, type ServerType } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { api } from './api';
import { database } from './database';
import { dev } from './dev';
import { edition } from './editions';
import { explorePrivate } from './explorePrivate';
import { funPages } from './funPages';
import { playTogetherPage } from './playTogether';
import { privacyPage } from './privacyPage';
import { createRecordings } from './recordings';
import { limitBodies } from './sentBody';
import type { Service } from './service';
import { signIn } from './signIn';
import { createStore } from './store';
import { createReadings } from './storyReadings';

interface Options {
  /** 0 takes any free port. */
  port: number;
  /** Where families outlive a restart; without it they live as long as the service. */
  dataFile?: string;
  /** Where stories that were read aloud are kept; without it, beside the families. */
  storyFolder?: string;
  /** The same for the companions’ lines. */
  recordingFolder?: string;
  editions?: { phone?: string; web?: string };
}

/** Starts everything that the app's servers would answer, and the app itself, at one address of this machine. */
export async function startService({ port, dataFile, editions = {}, ...folders }: Options) {
  const beside = (folder: string) => dataFile && join(dirname(dataFile), folder);
  const { storyFolder = beside('stories'), recordingFolder = beside('recordings') } = folders;
  const store = createStore(dataFile);
  const { routes: devRoutes, watch, ...set } = dev(store);
  const recordings = createRecordings(recordingFolder);
  const service: Service = { store, recordings, readings: createReadings(storyFolder), ...set };

  const app = new Hono();
  app.onError((error, c) => {
    if (error instanceof SyntaxError) return c.json({ code: 'invalid_json' }, 400);
    console.error(error);
    return c.json({ code: 'internal' }, 500);
  });
  app.use(limitBodies);
  // Whatever a call changed is on the disk before its answer leaves.
  app.use(async (c, next) => {
    await next();
    if (c.req.method !== 'GET') store.save();
  });
  app.route('/dev', devRoutes);

  for (const path of ['/api/*', '/auth/v1/*', '/rest/v1/*', '/functions/v1/*', '/play-together/:file', '/privacy']) app.use(path, watch);
  app.route('/api', api(service));
  app.route('/auth/v1', signIn(service));
  app.route('/rest/v1', database(service));
  app.route('/functions/v1', explorePrivate(service));
  app.get('/privacy', (c) => c.html(privacyPage));
  app.route('/fun', funPages);
  app.get('/play-together/index.html', (c) => c.html(playTogetherPage));
  app.get(
    '/assets/story-covers/*',
    serveStatic({ root: join(import.meta.dirname, '../assets/content/covers'), rewriteRequestPath: (path) => path.slice('/assets/story-covers'.length) }),
  );
  // The app has an address "/auth" of its own.
  for (const path of ['/api/*', '/auth/v1/*', '/rest/v1/*', '/functions/v1/*', '/play-together/:file', '/dev/*']) app.all(path, (c) => c.notFound());

  if (editions.web) {
    for (const path of ['/tembari-app/*', '/assets/tavro-reader/*']) app.use(path, serveStatic({ root: editions.web }));
    app.get('/continue-in-app', serveStatic({ root: editions.web, path: 'tembari-app/continue-in-app.html' }));
    app.route('/app', edition(editions.web, '/app'));
  }
  if (editions.phone) app.route('/', edition(editions.phone));

  const server = await new Promise<ServerType>((resolve, reject) => {
    const started: ServerType = serve({ fetch: app.fetch, hostname: '127.0.0.1', port }, () => resolve(started));
    started.on('error', reject);
  });
  const { port: taken } = server.address() as AddressInfo;

  return {
    address: `http://localhost:${taken}`,
    port: taken,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
