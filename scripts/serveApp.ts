import { readdir, readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { listen } from '../sandbox/listen';
import type { Settings } from '../settings/Settings';
import { withSettings } from './withSettings';

const scripts = '_expo/static/js/web';

/** The parts that a build loads first. They are asked for with the page, not one after the other. */
const firstParts: Record<Settings['BUILD_PROFILE'], string[]> = {
  sg: ['VandeloApp', 'en'],
  my: ['VandeloApp', 'en'],
  th: ['VandeloApp', 'th'],
  orl: ['OrlentaApp'],
};

/** Serves a browser bundle with the settings of one build; paths of the app all show its page. */
export function serveApp(folder: string, settings: Settings, port = 0) {
  const app = new Hono();
  app.use('/:path{.+}', serveStatic({ root: folder }));
  app.get('*', async (c) => {
    const isPage = c.req.header('Accept')?.includes('text/html');
    if (!isPage) return c.notFound();
    const page = withSettings(await readFile(`${folder}/index.html`, 'utf8'), settings);
    const files = await readdir(`${folder}/${scripts}`);
    const links = files
      .filter((file) =>
        firstParts[settings.BUILD_PROFILE].some((part) => file.startsWith(`${part}-`)),
      )
      .map((file) => `<link rel="preload" as="script" href="/${scripts}/${file}">`);
    return c.html(page.replace('</head>', `${links.join('')}</head>`));
  });
  return listen(app.fetch, port);
}
