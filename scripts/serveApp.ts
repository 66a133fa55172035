import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { listen } from '../sandbox/listen';
import type { Settings } from '../settings/Settings';
import { withSettings } from './withSettings';

/** Where `npm run build:web` puts the browser bundle. */
export const webBuild = 'build/web';

/** Serves the browser bundle with the settings of one build; paths of the app all show its page. */
export function serveApp(settings: Settings, { port = 0, folder = webBuild } = {}) {
  const app = new Hono();
  app.use('/:path{.+}', serveStatic({ root: folder }));
  app.get('*', async (c) => {
    const isPage = c.req.header('Accept')?.includes('text/html');
    if (!isPage) return c.notFound();
    return c.html(withSettings(await readFile(`${folder}/index.html`, 'utf8'), settings));
  });
  return listen(app.fetch, port);
}
