import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { listen } from '../sandbox/listen';
import type { Settings } from '../settings/Settings';
import { withSettings } from './withSettings';

/** Serves a browser bundle with the settings of one build; paths of the app all show its page. */
export function serveApp(folder: string, settings: Settings, port = 0) {
  const app = new Hono();
  app.use('/:path{.+}', serveStatic({ root: folder }));
  app.get('*', async (c) => {
    const isPage = c.req.header('Accept')?.includes('text/html');
    if (!isPage) return c.notFound();
    return c.html(withSettings(await readFile(`${folder}/index.html`, 'utf8'), settings));
  });
  return listen(app.fetch, port);
}
