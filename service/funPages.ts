import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { DISCOVERY_HUB } from '../src/content/discoveryHub';

/**
 * The filter needs `href`, so it runs before `map` drops that field; the page gets no more than it
 * shows.
 */
const games = DISCOVERY_HUB.filter(({ href }) => href.startsWith('/fun')).map(({ id, title, desc }) => ({ id, title, desc }));

/** Stands where the website has its games, and says which one was chosen. */
const page = (chosen = '') => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Fun games</title>
      <style>
        body { margin: 0; min-height: 100vh; display: grid; place-content: center; padding: 24px; box-sizing: border-box; text-align: center; font: 18px/1.5 system-ui, sans-serif; color: #242338; background: #fffcf8; }
        h1 { margin: 0; font-size: 34px; line-height: 1.2; }
      </style>
    </head>
    <body>
      <main>
        <h1>Fun games</h1>
        <p></p>
        <p>The games live on the website and are no part of this local service.</p>
      </main>
      <script type="module">
        const games = ${raw(JSON.stringify(games))};
        const show = () => {
          const game = games.find(({ id }) => id === (${raw(JSON.stringify(chosen))} || location.hash.slice(1)));
          document.querySelector('h1').textContent = game?.title ?? 'Fun games';
          document.querySelector('p').textContent = game?.desc ?? '';
        };
        show();
        addEventListener('hashchange', show);
      </script>
    </body>
  </html>`;

/**
 * At `/` the empty default is falsy, so the hash chooses; at `/snake-quest` a changed hash alters
 * nothing.
 */
export const funPages = new Hono().get('/', (c) => c.html(page())).get('/snake-quest', (c) => c.html(page('snake-quest')));
