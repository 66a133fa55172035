import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { listen } from '../sandbox/listen';
import type { Settings } from '../settings/Settings';
import { firstParts, readParts } from './readParts';
import { withSettings } from './withSettings';

/** Serves a browser bundle with the settings of one build; paths of the app all show its page. */
export function serveApp(folder: string, settings: Settings, port = 0) {
  const app = new Hono();
  app.use('/:path{.+}', serveStatic({ root: folder }));
  app.get('*', async (c) => {
    const isPage = c.req.header('Accept')?.includes('text/html');
    if (!isPage) return c.notFound();
    const page = withSettings(await readFile(`${folder}/index.html`, 'utf8'), settings);
    // Asked for with the page, not one after the other.
    const first = readParts(folder, firstParts[settings.BUILD_PROFILE]);
    const links = first.map(({ file }) => `<link rel="preload" as="script" href="/${file}">`);
    return c.html(page.replace('</head>', `${links.join('')}</head>`));
  });
  return listen(app.fetch, port);
}
